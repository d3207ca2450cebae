import QtQuick
import Tavello
import Tavello.Instructor

/// Waits while the person signs in to their cloud drive in the browser.
Dialog {
    id: dialog

    required property OneDrivePanelState panel
    readonly property bool expired: panel.signIn === OneDrivePanelState.Expired
    readonly property bool done: panel.signIn === OneDrivePanelState.NotSigningIn

    title: qsTr("Conectar OneDrive")
    text: expired ? qsTr("Pasaron 15 minutos y el enlace venció. Cerrá esta ventana y tocá \"Conectar OneDrive\" de nuevo.")
        : qsTr("Iniciá sesión con tu cuenta de Microsoft en el navegador y aceptá. Cuando termines, esta ventana sigue sola.")
    rejectText: expired ? qsTr("Cerrar") : qsTr("Cancelar")
    dismissible: false
    onDoneChanged: {
        if (done)
            close();
    }
    onRejected: panel.stopSignIn()

    BusyIndicator {
        visible: !dialog.expired
    }
}
