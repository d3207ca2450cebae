import QtQuick
import Tavello

/// Covers every screen once the backend has ended the person's session. What they were writing goes with its screen, so it
/// stands here to be copied.
Dialog {
    id: overlay

    /// Each text by its place in the window, so that they stand here in the same order.
    function keepTyped(item: var, place: string) {
        if (!item.visible || item.password || item.disposable)
            return;
        if (item.canUndo && !item.readOnly)
            LoginSession.keepUnsent(place, item.getText(0, item.length));
        Array.from(item.children).forEach((child, index) => keepTyped(child, place + String.fromCharCode(index + 1)));
    }

    title: LoginSession.suspended ? qsTr("Tu cuenta está suspendida") : qsTr("Tu sesión terminó")
    text: LoginSession.suspended ? qsTr("Tavello la suspendió: no podés entrar ni seguir tus cursos hasta que la reactive. Tu avance, tus entregas y tus compras siguen guardados; lo que no llegaste a enviar, no.")
                                 : qsTr("Puede que hayas entrado desde otro dispositivo. Volvé a iniciar sesión para seguir.")
    iconName: LoginSession.suspended ? "ban" : "log-out"
    acceptText: LoginSession.suspended ? qsTr("Salir") : qsTr("Iniciar sesión")
    acceptEnabled: !surprise.running
    rejectText: ""
    dismissible: false
    closeOnAccept: false
    busy: LoginSession.signingOut
    visible: LoginSession.revoked
    onAboutToShow: keepTyped(parent.Window.contentItem, "")
    onAccepted: LoginSession.signOut()

    /// Whoever is typing as it appears would press its button, and lose the text.
    Timer {
        id: surprise
        interval: 1500
        running: overlay.visible
    }
    TextArea {
        width: parent?.width ?? 0
        visible: LoginSession.unsent !== ""
        label: qsTr("Lo que estabas escribiendo")
        readOnly: true
        maximumLines: 8
        text: LoginSession.unsent
    }
    Button {
        visible: LoginSession.unsent !== ""
        kind: Button.Tonal
        size: 13
        icon.name: "copy"
        text: qsTr("Copiar")
        onClicked: {
            Sharing.copy(LoginSession.unsent);
            SnackBars.show(qsTr("Texto copiado."));
        }
    }
}
