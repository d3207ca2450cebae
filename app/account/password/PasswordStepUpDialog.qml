import Tavello
import Tavello.Account

/// Asks for the code that the change of a password needs.
StepUpDialog {
    required property NewPasswordState form

    title: qsTr("Verificación en dos pasos")
    text: qsTr("Tu cuenta tiene la verificación en dos pasos activada. Ingresá el código de tu app de autenticación para cambiar la contraseña.")
    acceptText: qsTr("Confirmar")
    onVerified: form.stepUpFinished(true)
    onRejected: form.stepUpFinished(false)
}
