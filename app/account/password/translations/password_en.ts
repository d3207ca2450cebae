<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>MailedCode</name>
    <message>
        <source>El código no es válido o expiró.</source>
        <translation>The code isn&apos;t valid or has expired.</translation>
    </message>
    <message>
        <source>Tu cuenta ya puede estar activada: volvé al inicio de sesión y entrá con tu contraseña.</source>
        <translation>Your account may already be activated: go back to sign-in and enter your password.</translation>
    </message>
    <message>
        <source>Ese código ya se usó cuando se cortó la conexión. Tocá &quot;Reenviar código&quot; y usá el nuevo.</source>
        <translation>That code was used when the connection was lost. Press &quot;Resend code&quot; and use the new one.</translation>
    </message>
</context>
<context>
    <name>MailedCodeField</name>
    <message>
        <source>Código de 8 dígitos</source>
        <translation>8-digit code</translation>
    </message>
</context>
<context>
    <name>NewPasswordFields</name>
    <message>
        <source>Nueva contraseña</source>
        <translation>New password</translation>
    </message>
    <message>
        <source>Repetir contraseña</source>
        <translation>Repeat password</translation>
    </message>
</context>
<context>
    <name>NewPasswordState</name>
    <message>
        <source>La contraseña nueva tiene que ser distinta de la temporal.</source>
        <translation>The new password must be different from the temporary one.</translation>
    </message>
    <message>
        <source>Esa contraseña es débil o apareció en filtraciones conocidas. Elegí otra.</source>
        <translation>That password is weak or has appeared in known leaks. Choose another one.</translation>
    </message>
    <message>
        <source>Por seguridad, cerrá sesión y volvé a entrar para elegir tu contraseña.</source>
        <translation>For your security, sign out and sign in again to choose your password.</translation>
    </message>
    <message>
        <source>No se pudo guardar la contraseña. Probá de nuevo.</source>
        <translation>The password couldn&apos;t be saved. Please try again.</translation>
    </message>
    <message>
        <source>La contraseña no cumple con los requisitos.</source>
        <translation>The password doesn&apos;t meet the requirements.</translation>
    </message>
    <message>
        <source>Las contraseñas no coinciden</source>
        <translation>The passwords don&apos;t match</translation>
    </message>
    <message>
        <source>Para cambiar la contraseña necesitás el código de tu app de autenticación.</source>
        <translation>To change the password you need the code from your authenticator app.</translation>
    </message>
</context>
<context>
    <name>PasswordRecoveryWizard</name>
    <message>
        <source>Recuperar contraseña</source>
        <translation>Recover password</translation>
    </message>
    <message>
        <source>Paso %1 de 3</source>
        <translation>Step %1 of 3</translation>
    </message>
    <message>
        <source>Volver al inicio de sesión</source>
        <translation>Back to sign-in</translation>
    </message>
    <message>
        <source>Ingresá tu email y te mandamos un código de 8 dígitos para crear una contraseña nueva.</source>
        <translation>Enter your email and we&apos;ll send you an 8-digit code to create a new password.</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>Email</translation>
    </message>
    <message>
        <source>nombre@ejemplo.com</source>
        <translation>name@example.com</translation>
    </message>
    <message>
        <source>Enviar código</source>
        <translation>Send code</translation>
    </message>
    <message>
        <source>Si existe una cuenta con ese email, vas a recibir un código en los próximos minutos.</source>
        <translation>If there is an account with that email, you&apos;ll receive a code in the next few minutes.</translation>
    </message>
    <message>
        <source>Verificar código</source>
        <translation>Verify code</translation>
    </message>
    <message>
        <source>Reenviar código en %1s</source>
        <translation>Resend code in %1s</translation>
    </message>
    <message>
        <source>Reenviar código</source>
        <translation>Resend code</translation>
    </message>
    <message>
        <source>Guardar contraseña</source>
        <translation>Save password</translation>
    </message>
</context>
<context>
    <name>PasswordRecoveryWizardState</name>
    <message>
        <source>Escribí un email válido, como nombre@ejemplo.com.</source>
        <translation>Enter a valid email, such as name@example.com.</translation>
    </message>
    <message>
        <source>No se pudo enviar el código. Probá de nuevo en unos minutos.</source>
        <translation>The code couldn&apos;t be sent. Try again in a few minutes.</translation>
    </message>
    <message>
        <source>No se pudo completar la verificación de seguridad. Intentá de nuevo.</source>
        <translation>The security check couldn&apos;t be completed. Try again.</translation>
    </message>
    <message>
        <source>No se pudo cambiar la contraseña. Probá con otra o intentá de nuevo en unos minutos.</source>
        <translation>The password couldn&apos;t be changed. Try another one, or try again in a few minutes.</translation>
    </message>
</context>
<context>
    <name>PasswordStepUpDialog</name>
    <message>
        <source>Verificación en dos pasos</source>
        <translation>Two-step verification</translation>
    </message>
    <message>
        <source>Tu cuenta tiene la verificación en dos pasos activada. Ingresá el código de tu app de autenticación para cambiar la contraseña.</source>
        <translation>Your account has two-step verification turned on. Enter the code from your authenticator app to change the password.</translation>
    </message>
    <message>
        <source>Confirmar</source>
        <translation>Confirm</translation>
    </message>
</context>
<context>
    <name>TemporaryPasswordChangeScreen</name>
    <message>
        <source>Elegí tu contraseña</source>
        <translation>Choose your password</translation>
    </message>
    <message>
        <source>Tu cuenta se creó con una contraseña temporal. Para seguir, elegí una que solo sepas vos.</source>
        <translation>Your account was created with a temporary password. To continue, choose one that only you know.</translation>
    </message>
    <message>
        <source>Guardar contraseña</source>
        <translation>Save password</translation>
    </message>
    <message>
        <source>Guardamos tu contraseña, pero todavía figura como temporal. Elegí otra.</source>
        <translation>We saved your password, but it still counts as temporary. Choose another one.</translation>
    </message>
</context>
</TS>
