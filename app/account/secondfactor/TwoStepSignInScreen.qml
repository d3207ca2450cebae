import QtQuick
import Tavello

/// Asks for the second step of a sign-in.
StepCard {
    id: screen

    signal verified

    title: qsTr("Verificación en dos pasos")
    text: qsTr("Ingresá el código de tu app de autenticación")

    AuthenticatorCode {
        id: check
        onVerified: screen.verified()
        onMissingApp: screen.verified()
    }
    AuthenticatorCodeField {
        id: code
        width: parent.width
        check: check
        enabled: !check.busy && !LoginSession.signingOut
        onAccepted: check.verify(text)
        Component.onCompleted: forceActiveFocus()
    }
    Button {
        width: parent.width
        implicitHeight: 44
        text: qsTr("Verificar")
        enabled: !LoginSession.signingOut
        busy: check.busy
        onClicked: check.verify(code.text)
    }
    SignOutButton {
        anchors.horizontalCenter: parent.horizontalCenter
        enabled: !check.busy
    }
}
