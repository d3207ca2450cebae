import QtQuick
import Tavello

/// One open screen.
FocusScope {
    id: view

    required property int index
    required property route row
    required property bool inFront

    visible: inFront
    focus: inFront

    Loader {
        id: screen

        anchors.fill: parent
        focus: true
        Component.onCompleted: setSource(view.row.screen, view.row.properties)
    }
    Loader {
        anchors.centerIn: parent
        active: screen.status === Loader.Error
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
                visible: view.index > 0
                text: qsTr("Volver")
                onClicked: Navigator.pop()
            }
        }
    }
}
