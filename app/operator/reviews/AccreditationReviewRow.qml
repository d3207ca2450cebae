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
        color: dark ? "#1E1B18" : "#FBF8F2"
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
    component Decision: Button {
        required property string status

        anchors.bottom: parent.bottom
        enabled: !item.review.deciding.busy
        Accessible.name: text + ": " + item.entry.company
        onClicked: item.review.decide(item.row.id, status)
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
    Row {
        width: parent.width
        spacing: 8

        TextField {
            width: parent.width - decisions.width - 8
            enabled: !item.deciding
            label: qsTr("Nota para la institución (opcional, la ve el admin)")
            text: item.row.note
            onTextEdited: item.review.writeNote(item.row.id, text)
        }
        Row {
            id: decisions
            anchors.bottom: parent.bottom
            spacing: 8

            // The first of them: as it comes and goes the others stay under the pointer.
            Decision {
                status: "pending"
                visible: item.entry.reviewStatus !== "pending"
                kind: Button.Text
                text: qsTr("Pendiente")
            }
            Decision {
                status: "rejected"
                kind: Button.Outlined
                text: qsTr("No verificado")
                contentColor: Theme.errorTextColor
            }
            Decision {
                status: "verified"
                kind: Button.Tonal
                busy: item.deciding
                text: qsTr("Verificado")
            }
        }
    }
    ErrorLine {
        text: item.review.decided === item.row.id ? item.review.deciding.failure : ""
    }
}
