import QtQuick
import Tavello

/// Covers every screen once the backend has ended the person's session.
Dialog {
    title: qsTr("Tu sesión terminó")
    text: qsTr("Puede que hayas entrado desde otro dispositivo. Volvé a iniciar sesión para seguir.")
    iconName: "log-out"
    acceptText: qsTr("Iniciar sesión")
    rejectText: ""
    dismissible: false
    closeOnAccept: false
    busy: LoginSession.signingOut
    visible: LoginSession.revoked
    onAccepted: LoginSession.signOut()
}
