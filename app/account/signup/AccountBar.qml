import QtQuick
import Tavello

/// The top of the screens around an account: whose program it is, its theme and its language.
Item {
    id: bar

    property bool hasBack: false
    property bool backEnabled: true

    signal back

    x: 24
    y: 20
    width: parent.width - 48
    height: switches.height

    Row {
        anchors.verticalCenter: parent.verticalCenter
        spacing: 8

        IconButton {
            anchors.verticalCenter: parent.verticalCenter
            visible: bar.hasBack
            enabled: bar.backEnabled
            icon.name: "arrow-left"
            text: qsTr("Volver")
            onClicked: bar.back()
        }
        BrandHeader {
            anchors.verticalCenter: parent.verticalCenter
        }
    }
    Row {
        id: switches
        anchors.right: parent.right
        spacing: 8

        ThemeModeSwitch {}
        LanguageSwitch {
            anchors.verticalCenter: parent.verticalCenter
        }
    }
}
