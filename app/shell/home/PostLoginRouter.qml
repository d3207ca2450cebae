import QtQuick
import Tavello

/// Where every signed-in person begins.
FocusScope {
    id: router

    focus: true

    PostLoginRouterState {
        id: state
    }
    BusyIndicator {
        anchors.centerIn: parent
        visible: state.screen.toString() === ""
    }
    ScreenLoader {
        id: view
        anchors.fill: parent
        focus: true
        screen: state.screen
        properties: state.properties
    }
    Connections {
        target: view.item
        ignoreUnknownSignals: true

        function onVerified() {
            state.decide();
        }
        function onPasswordChanged() {
            state.decide();
        }
    }
}
