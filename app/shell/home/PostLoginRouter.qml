import QtQuick
import Tavello

/// Where every signed-in person begins.
FocusScope {
    focus: true

    PostLoginRouterState {
        id: state
    }
    BusyIndicator {
        anchors.centerIn: parent
        visible: state.screen.toString() === "" && state.failure === ""
    }
    LoadFailurePage {
        anchors.fill: parent
        visible: state.failure !== ""
        title: qsTr("No se pudo cargar tu cuenta")
        text: state.failure
        busy: state.loading
        onRetryRequested: state.decide()
    }
    SignOutButton {
        anchors.horizontalCenter: parent.horizontalCenter
        anchors.bottom: parent.bottom
        anchors.bottomMargin: 32
        visible: state.failure !== ""
    }
    ScreenLoader {
        id: view
        anchors.fill: parent
        focus: true
        visible: state.failure === ""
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
