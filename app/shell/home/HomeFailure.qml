import QtQuick
import Tavello

/// Stands in place of the section when the person's account could not be read.
Item {
    Column {
        anchors.centerIn: parent
        width: Math.min(parent.width - 48, 420)
        spacing: Theme.spaceMedium

        SvgIcon {
            anchors.horizontalCenter: parent.horizontalCenter
            size: 40
            name: "refresh-cw"
            color: Theme.mutedTextColor
        }
        Label {
            width: parent.width
            horizontalAlignment: Text.AlignHCenter
            text: qsTr("No pudimos cargar tu cuenta")
            size: 20
            weight: Font.Bold
            wrapMode: Text.Wrap
            Accessible.role: Accessible.Heading
        }
        Label {
            width: parent.width
            horizontalAlignment: Text.AlignHCenter
            text: HomeShell.failure
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
        Button {
            anchors.horizontalCenter: parent.horizontalCenter
            text: qsTr("Reintentar")
            busy: HomeShell.loading
            onClicked: HomeShell.start()
        }
    }
}
