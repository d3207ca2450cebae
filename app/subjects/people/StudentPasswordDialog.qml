import QtQuick
import Tavello

/// Shows the password of an account that the institution has just made for a student.
GeneratedCredentialsDialog {
    required property studentAccountResult account

    title: qsTr("Credenciales de acceso")
    text: qsTr("La cuenta se creó con esta contraseña temporal. Compartila con el usuario — no se vuelve a mostrar. Al entrar por primera vez va a elegir una propia.")
    email: account.email
    password: account.password
    passwordLabel: qsTr("Contraseña")
    note: account.emailSent ? qsTr("Además tiene que activar la cuenta con el código de 8 dígitos que le llegó por email. Hasta entonces esta contraseña no inicia sesión.")
        : qsTr("No se pudo enviar el email con el código de activación. La persona puede pedir uno nuevo desde \"Reenviar código\", al intentar iniciar sesión. Hasta activar, esta contraseña no inicia sesión.")
    hint: ""
    copyText: qsTr("Copiar y cerrar")
    closesWhenCopied: true
}
