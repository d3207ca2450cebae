// qmllint disable unqualified
import QtQuick
import Tavello
import Tavello.Account

/// Leads somebody who forgot the password to a new one. Gives the sign-in screen the address back.
ScrollView {
    id: screen

    property alias email: wizard.email

    padding: Math.max(88, (height - column.height) / 2)
    maximumWidth: 360
    Keys.onEscapePressed: wizard.leave()

    PasswordRecoveryWizardState {
        id: wizard
        onCaptchaNeeded: captcha.open()
        onStepUpNeeded: stepUp.open()
        onFinished: email => Navigator.pop(email)
    }
    CaptchaDialog {
        id: captcha
        onFinished: token => wizard.captchaFinished(token)
    }
    PasswordStepUpDialog {
        id: stepUp
        form: wizard
    }
    BrandHeader {
        parent: screen
        x: 32
        y: 28
    }

    component Hint: Label {
        width: parent?.width ?? 0
        color: Theme.mutedTextColor
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
    }
    component MainButton: Button {
        width: parent?.width ?? 0
        implicitHeight: 44
        busy: wizard.action.busy
    }

    Column {
        id: column
        width: parent.width
        spacing: 20

        Column {
            width: parent.width
            spacing: 6

            Label {
                width: parent.width
                text: qsTr("Recuperar contraseña")
                size: 30
                weight: Font.Bold
                font.letterSpacing: -0.8
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
                Accessible.role: Accessible.Heading
            }
            Hint {
                text: qsTr("Paso %1 de 3").arg(wizard.step + 1)
                size: 12
                font.weight: Font.DemiBold
            }
        }
        Loader {
            width: parent.width
            focus: true
            sourceComponent: [emailStep, codeStep, passwordStep][wizard.step]
        }
        Notice {
            visible: text !== ""
            kind: Notice.Error
            text: wizard.action.failure
        }
        Button {
            anchors.horizontalCenter: parent.horizontalCenter
            kind: Button.Text
            text: qsTr("Volver al inicio de sesión")
            waiting: wizard.action.busy
            onClicked: wizard.leave()
        }
    }

    Component {
        id: emailStep

        Column {
            spacing: 20

            Hint {
                text: qsTr("Ingresá tu email y te mandamos un código de 8 dígitos para crear una contraseña nueva.")
            }
            TextField {
                width: parent.width
                label: qsTr("Email")
                placeholderText: qsTr("nombre@ejemplo.com")
                iconName: "mail"
                inputMethodHints: Qt.ImhEmailCharactersOnly
                enabled: !wizard.action.busy
                text: wizard.email
                refusal: wizard.action.problemOf("email")
                onTextChanged: wizard.email = text
                onAccepted: wizard.requestCode()
                Component.onCompleted: forceActiveFocus()
            }
            MainButton {
                text: qsTr("Enviar código")
                onClicked: wizard.requestCode()
            }
        }
    }
    Component {
        id: codeStep

        Column {
            spacing: 20

            Hint {
                text: qsTr("Si existe una cuenta con ese email, vas a recibir un código en los próximos minutos.")
            }
            MailedCodeField {
                id: code
                width: parent.width
                enabled: !wizard.action.busy
                onTextChanged: wizard.code = text
                onAccepted: wizard.verifyCode()
                Component.onCompleted: forceActiveFocus()
            }
            MainButton {
                text: qsTr("Verificar código")
                onClicked: wizard.verifyCode()
            }
            Button {
                anchors.horizontalCenter: parent.horizontalCenter
                kind: Button.Text
                text: wizard.secondsToWait > 0 ? qsTr("Reenviar código en %1s").arg(wizard.secondsToWait) : qsTr("Reenviar código")
                accent: wizard.secondsToWait > 0 ? Theme.mutedTextColor : Theme.accentColor
                enabled: wizard.secondsToWait === 0
                waiting: wizard.action.busy
                onClicked: {
                    code.forceActiveFocus(); // this button waits now
                    wizard.requestCode();
                }
            }
        }
    }
    Component {
        id: passwordStep

        Column {
            spacing: 20

            NewPasswordFields {
                form: wizard
            }
            MainButton {
                text: qsTr("Guardar contraseña")
                onClicked: wizard.savePassword()
            }
        }
    }
}
