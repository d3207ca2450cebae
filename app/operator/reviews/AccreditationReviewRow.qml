pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Operator

/// An accreditation with the way to its maker's page, and the decision.
Column {
    id: item

    required property accreditationReview row
    required property AccreditationReviewState review

    readonly property accreditation entry: row.entry
    readonly property bool deciding: review.deciding.busy && review.decided === row.id

    component Logo: Rectangle {
        property bool dark: false
        property alias source: picture.source

        width: 96
        height: 64
        radius: Theme.radius
        color: dark ? Theme.darkLogoGround : Theme.lightLogoGround
        border.color: Theme.borderColor

        SizedNetworkImage {
            id: picture
            anchors.fill: parent
            anchors.margins: 8
            fit: NetworkImage.Contain

            Label {
                anchors.centerIn: parent
                text: parent.parent.source.toString() ? qsTr("No se pudo cargar") : "—"
                size: 12
                color: "#8A8278"
            }
        }
    }
    width: parent?.width ?? 0
    spacing: 12

    Divider {}
    Row {
        width: parent.width
        spacing: 12

        Logo { source: item.entry.lightLogoUrl }
        Logo { source: item.entry.darkLogoUrl; dark: true }
        Column {
            width: parent.width - 2 * (96 + 12)
            spacing: 4

            Row {
                width: parent.width
                spacing: 8

                Label {
                    width: Math.min(implicitWidth, parent.width - badge.width - 8)
                    anchors.verticalCenter: parent.verticalCenter
                    text: item.entry.kind
                    weight: Font.Bold
                    elide: Text.ElideRight
                }
                Badge {
                    id: badge
                    kind: "accreditation"
                    code: item.entry.reviewStatus
                }
            }
            Label {
                width: parent.width
                text: item.entry.code ? item.entry.company + " · ID " + item.entry.code : item.entry.company
                size: 13
                wrapMode: Text.Wrap
            }
            Link {
                readonly property bool opens: /^https?:\/\//i.test(text)

                width: Math.min(implicitWidth, parent.width)
                visible: text !== ""
                enabled: opens
                font.underline: opens
                color: opens ? Theme.accentTextColor : Theme.textColor
                text: item.entry.verifyUrl
                size: 13
                wrapMode: Text.WrapAnywhere
                maximumLineCount: 2
                elide: Text.ElideRight
                onClicked: OutsideLinks.open(text)
            }
            Label {
                width: parent.width
                visible: item.row.missing !== ""
                text: qsTr("Incompleta (falta %1): aunque la verifiques, no da el sello hasta que la completen.").arg(item.row.missing)
                size: 12
                color: Theme.readable(Theme.warningColor)
                wrapMode: Text.Wrap
            }
        }
    }
    ReviewAnswer {
        subject: item.entry.company
        status: item.entry.reviewStatus
        noteLabel: qsTr("Nota para la institución (opcional, el admin la ve si queda no verificada)")
        note: item.row.note
        saving: item.deciding
        locked: item.review.deciding.busy
        onNoteEdited: note => item.review.writeNote(item.row.id, note)
        onDecided: status => item.review.decide(item.row.id, status)
    }
    ErrorLine {
        text: item.review.decided === item.row.id ? item.review.deciding.failure : ""
    }
}
