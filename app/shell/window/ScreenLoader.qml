// qmllint disable unqualified
import QtQuick
import Tavello

/// Shows a screen, or says that it isn't there yet.
FocusScope {
    id: place

    required property url screen
    property var properties: ({})
    property bool canGoBack: false
    readonly property alias item: loader.item

    // Both may change at once.
    function load() {
        if (screen.toString())
            loader.setSource(screen, properties);
    }

    onScreenChanged: Qt.callLater(load)
    Component.onCompleted: Qt.callLater(load)
    // Otherwise Tab begins with the window's first control while nothing in the screen has the keyboard.
    Keys.onTabPressed: nextItemInFocusChain().forceActiveFocus(Qt.TabFocusReason)

    Loader {
        id: loader
        anchors.fill: parent
        focus: true
        // A dialog that goes with the screen before takes the keyboard along. What still waits behind something that the
        // person has to answer first leaves it there.
        onLoaded: {
            if (item instanceof FocusScope)
                item.focus = true;
            if (place.focus && place.visible)
                place.forceActiveFocus();
        }
    }
    Loader {
        anchors.centerIn: parent
        active: loader.status === Loader.Error
        sourceComponent: Column {
            spacing: Theme.space

            Label {
                anchors.horizontalCenter: parent.horizontalCenter
                text: "Tavello"
                size: 28
                weight: Font.Bold
            }
            Label {
                text: qsTr("Esta pantalla todavía no está disponible.")
                color: Theme.mutedTextColor
            }
            Button {
                anchors.horizontalCenter: parent.horizontalCenter
                visible: place.canGoBack
                text: qsTr("Volver")
                onClicked: Navigator.pop()
            }
        }
    }
}
