import QtQuick
import Tavello

/// Stands in place of a whole page that could not be read.
Item {
    id: failure

    property string iconName: "refresh-cw"
    property string title
    property string text
    /// What helps, where trying again doesn't.
    property string actionText
    /// It is being read again.
    property bool busy: false

    signal retryRequested
    signal actionRequested

    Column {
        anchors.centerIn: parent
        width: Math.min(parent.width - 48, 420)
        spacing: Theme.spaceMedium

        SvgIcon {
            anchors.horizontalCenter: parent.horizontalCenter
            size: 40
            name: failure.iconName
            color: Theme.mutedTextColor
        }
        Label {
            width: parent.width
            horizontalAlignment: Text.AlignHCenter
            text: failure.title
            size: 20
            weight: Font.Bold
            wrapMode: Text.Wrap
            Accessible.role: Accessible.Heading
        }
        Label {
            width: parent.width
            horizontalAlignment: Text.AlignHCenter
            text: failure.text
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
        Button {
            anchors.horizontalCenter: parent.horizontalCenter
            text: failure.actionText || qsTr("Reintentar")
            busy: failure.busy
            onClicked: {
                if (failure.actionText)
                    failure.actionRequested();
                else
                    failure.retryRequested();
            }
        }
    }
}
