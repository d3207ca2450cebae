import QtQuick
import Tavello

/// Where the person works and as what, and what they may need at any time.
FocusScope {
    implicitHeight: 64

    Row {
        x: 24
        anchors.verticalCenter: parent.verticalCenter
        visible: HomeShell.failure === ""
        spacing: 4

        InstitutionChooser {
            maximumWidth: Math.min(328, tools.x - role.width - 32)
        }
        RoleChooser { id: role }
    }
    Row {
        id: tools
        anchors.right: parent.right
        anchors.rightMargin: 20
        anchors.verticalCenter: parent.verticalCenter
        spacing: 4

        TextSizeButton {
            anchors.verticalCenter: parent.verticalCenter
            text: qsTr("Texto más chico")
            letterSize: 13
            waiting: FontScaleStore.step === FontScaleStore.Small
            onClicked: FontScaleStore.smaller()
        }
        TextSizeButton {
            anchors.verticalCenter: parent.verticalCenter
            text: qsTr("Texto más grande")
            letterSize: 18
            waiting: FontScaleStore.step === FontScaleStore.Large
            onClicked: FontScaleStore.larger()
        }
        Item {
            width: 8
            height: 1
        }
        NotificationBell {
            anchors.verticalCenter: parent.verticalCenter
        }
        Item {
            width: 8
            height: 1
        }
        AccountMenu {
            anchors.verticalCenter: parent.verticalCenter
        }
    }
}
