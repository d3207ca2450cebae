import QtQuick
import Tavello
import Tavello.Account

/// Takes the mailed code that opens a new account.
AccountPage {
    id: screen

    property alias email: state.email
    /// The code has just been sent.
    property bool afterSignUp: false

    maximumWidth: 360
    hasBack: true
    backEnabled: !state.action.busy
    onBack: Navigator.pop()
    Component.onCompleted: {
        if (afterSignUp)
            state.startCountdown();
    }

    EmailVerificationScreenState {
        id: state
    }

    SvgIcon {
        anchors.horizontalCenter: parent.horizontalCenter
        size: 44
        name: "mail"
        color: Theme.accentTextColor
    }
    PageTitle {
        topPadding: 16
        bottomPadding: 20
        size: 30
        text: qsTr("Activá tu cuenta")
    }
    Column {
        width: parent.width
        spacing: 16

        Notice {
            visible: !screen.afterSignUp
            kind: Notice.Warning
            text: qsTr("Tu cuenta todavía no está activada. Ingresá el código que te llegó por email; si no lo tenés, pedí uno nuevo.")
        }
        Label {
            width: parent.width
            text: screen.afterSignUp ? qsTr("Te enviamos un código a %1. Ingresalo para activar tu cuenta.").arg(state.email) : state.email
            size: 13
            color: Theme.mutedTextColor
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
        }
        MailedCodeField {
            id: code
            width: parent.width
            focus: true
            enabled: !state.action.busy
            onTextChanged: state.code = text
            onAccepted: state.verify()
        }
        Notice {
            visible: text !== ""
            kind: Notice.Error
            text: state.action.failure
        }
        Button {
            width: parent.width
            implicitHeight: 44
            text: qsTr("Verificar código")
            busy: state.action.busy
            onClicked: state.verify()
        }
        Column {
            width: parent.width

            Button {
                anchors.horizontalCenter: parent.horizontalCenter
                kind: Button.Text
                text: state.secondsToWait > 0 ? qsTr("Reenviar código en %1s").arg(state.secondsToWait) : qsTr("Reenviar código")
                accent: state.secondsToWait > 0 ? Theme.mutedTextColor : Theme.accentColor
                enabled: state.secondsToWait === 0
                waiting: state.action.busy
                onClicked: {
                    code.forceActiveFocus(); // this button waits now
                    state.resend();
                }
            }
            Button {
                anchors.horizontalCenter: parent.horizontalCenter
                kind: Button.Text
                accent: Theme.mutedTextColor
                text: qsTr("Volver al inicio de sesión")
                waiting: state.action.busy
                onClicked: Navigator.replaceAll("SignInScreen.qml", {email: state.email})
            }
        }
    }
}
