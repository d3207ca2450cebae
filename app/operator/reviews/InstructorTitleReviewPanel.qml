import QtQuick
import Tavello
import Tavello.Operator

/// Says how many instructors' titles wait for the operator, and leads to them. Without any title it takes no space.
Column {
    id: panel

    readonly property int pending: TitleReviews.pending
    readonly property bool known: pending + TitleReviews.reviewed > 0

    width: parent?.width ?? 0
    visible: known || TitleReviews.reading.failure !== ""
    spacing: 12
    Component.onCompleted: TitleReviews.reload()

    Component {
        id: titles

        InstructorTitlesDialog {}
    }
    LoadFailureNotice {
        title: qsTr("No se pudieron cargar los títulos de instructor")
        reading: TitleReviews.reading
        onRetryRequested: TitleReviews.reload()
    }
    Rectangle {
        width: parent.width
        height: open.height + 16
        visible: panel.known
        radius: Theme.radius
        color: Theme.surfaceColor
        border.width: 1
        border.color: Theme.borderColor

        SvgIcon {
            id: sign
            x: 16
            anchors.verticalCenter: parent.verticalCenter
            size: 18
            name: "badge-check"
            color: Theme.mutedTextColor
        }
        Label {
            id: name
            anchors.left: sign.right
            anchors.leftMargin: 10
            anchors.verticalCenter: parent.verticalCenter
            text: qsTr("Títulos de instructor")
            weight: Font.DemiBold
        }
        Label {
            anchors.left: name.right
            anchors.leftMargin: 12
            anchors.right: open.left
            anchors.rightMargin: 12
            anchors.verticalCenter: parent.verticalCenter
            text: panel.pending > 0 ? qsTr("%n esperan tu revisión", "", panel.pending) : qsTr("Ninguno espera tu revisión")
            size: 13
            weight: panel.pending > 0 ? Font.DemiBold : Font.Normal
            color: panel.pending > 0 ? Theme.warningTextColor : Theme.mutedTextColor
            elide: Text.ElideRight
        }
        Button {
            id: open
            anchors.right: parent.right
            anchors.rightMargin: 8
            anchors.verticalCenter: parent.verticalCenter
            kind: panel.pending > 0 ? Button.Tonal : Button.Text
            size: 13
            text: panel.pending > 0 ? qsTr("Revisar") : qsTr("Ver revisados (%1)").arg(TitleReviews.reviewed)
            onClicked: {
                TitleReviews.reviewedShown = panel.pending === 0;
                Dialogs.showAppDialog(panel, titles, {});
            }
        }
    }
}
