pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Account

/// Turns the second step of the account's sign-in on and off.
Flow {
    id: section

    readonly property bool wide: width > 560

    function turnOff() {
        Dialogs.ask(section, {
            title: qsTr("¿Desactivar la verificación en dos pasos?"),
            text: qsTr("Tu cuenta va a quedar protegida solo con la contraseña. Para confirmar te vamos a pedir un código de tu app de autenticación."),
            acceptText: qsTr("Desactivar"),
            danger: true
        }, () => twoStep.turnOff());
    }

    width: parent?.width ?? 0
    spacing: 16

    TwoStepVerificationSectionState {
        id: twoStep
        onEnrolmentStarted: (enrolment.createObject(section) as Dialog).open()
        onCodeAsked: stepUp.open()
    }

    Row {
        width: section.wide ? section.width - button.width - section.spacing : section.width
        spacing: 14

        SvgIcon {
            size: 24
            name: twoStep.active ? "shield-check" : "shield"
            color: twoStep.active ? Theme.successTextColor : Theme.mutedTextColor
        }
        Column {
            width: parent.width - 38
            spacing: 4

            Label {
                width: parent.width
                text: twoStep.active ? qsTr("Activada") : qsTr("Desactivada")
                weight: Font.DemiBold
                color: twoStep.active ? Theme.successTextColor : Theme.textColor
            }
            Label {
                width: parent.width
                text: twoStep.active ? qsTr("Cada vez que inicies sesión te pedimos, además de tu contraseña, el código de 6 dígitos de tu app de autenticación.") : qsTr("Sumá un segundo paso al iniciar sesión: además de tu contraseña, te vamos a pedir un código de 6 dígitos de una app de autenticación (Duo Mobile, Google Authenticator o Microsoft Authenticator). Recomendado para administradores e instructores.")
                size: 13
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
            }
        }
    }
    Button {
        id: button
        text: twoStep.active ? qsTr("Desactivar") : qsTr("Activar")
        kind: twoStep.active ? Button.Outlined : Button.Filled
        contentColor: twoStep.active ? Theme.errorTextColor : Theme.textOnAccentColor
        busy: twoStep.action.busy
        onClicked: twoStep.active ? section.turnOff() : twoStep.startEnrolment()
    }

    StepUpDialog {
        id: stepUp
        title: qsTr("Confirmá con tu código")
        text: qsTr("Ingresá el código de 6 dígitos que muestra tu app de autenticación para desactivar la verificación en dos pasos.")
        acceptText: qsTr("Desactivar")
        onVerified: twoStep.codeChecked(true)
        onRejected: twoStep.codeChecked(false)
    }
    Component {
        id: enrolment

        TotpEnrolmentDialog {
            section: twoStep
            onVerified: twoStep.enrolmentFinished(true)
            onRejected: twoStep.enrolmentFinished(false)
            onClosed: destroy()
        }
    }
}
