<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>TotpEnrolmentDialog</name>
    <message>
        <source>Activar verificación en dos pasos</source>
        <translation>Turn on two-step verification</translation>
    </message>
    <message>
        <source>Activar</source>
        <translation>Turn on</translation>
    </message>
    <message>
        <source>1. Escaneá el código</source>
        <translation>1. Scan the code</translation>
    </message>
    <message>
        <source>Escaneá el código con Duo Mobile, Google Authenticator o Microsoft Authenticator.</source>
        <translation>Scan the code with Duo Mobile, Google Authenticator or Microsoft Authenticator.</translation>
    </message>
    <message>
        <source>Código QR para tu app de autenticación</source>
        <translation>QR code for your authenticator app</translation>
    </message>
    <message>
        <source>¿No podés escanearlo? Ingresá esta clave a mano:</source>
        <translation>Can&apos;t scan it? Enter this key by hand:</translation>
    </message>
    <message>
        <source>Clave</source>
        <translation>Key</translation>
    </message>
    <message>
        <source>Copiada</source>
        <translation>Copied</translation>
    </message>
    <message>
        <source>Copiar clave</source>
        <translation>Copy key</translation>
    </message>
    <message>
        <source>2. Ingresá el código</source>
        <translation>2. Enter the code</translation>
    </message>
    <message>
        <source>Escribí el código de 6 dígitos que muestra la app.</source>
        <translation>Type the 6-digit code that the app shows.</translation>
    </message>
</context>
<context>
    <name>TwoStepSignInScreen</name>
    <message>
        <source>Verificación en dos pasos</source>
        <translation>Two-step verification</translation>
    </message>
    <message>
        <source>Ingresá el código de tu app de autenticación</source>
        <translation>Enter the code from your authenticator app</translation>
    </message>
    <message>
        <source>Verificar</source>
        <translation>Verify</translation>
    </message>
</context>
<context>
    <name>TwoStepVerificationSection</name>
    <message>
        <source>Activada</source>
        <translation>On</translation>
    </message>
    <message>
        <source>Desactivada</source>
        <translation>Off</translation>
    </message>
    <message>
        <source>Cada vez que inicies sesión te pedimos, además de tu contraseña, el código de 6 dígitos de tu app de autenticación.</source>
        <translation>Each time you sign in we ask for your password and for the 6-digit code from your authenticator app.</translation>
    </message>
    <message>
        <source>Sumá un segundo paso al iniciar sesión: además de tu contraseña, te vamos a pedir un código de 6 dígitos de una app de autenticación (Duo Mobile, Google Authenticator o Microsoft Authenticator). Recomendado para administradores e instructores.</source>
        <translation>Add a second step to your sign-in: besides your password, we&apos;ll ask for a 6-digit code from an authenticator app (Duo Mobile, Google Authenticator or Microsoft Authenticator). Recommended for administrators and instructors.</translation>
    </message>
    <message>
        <source>Desactivar</source>
        <translation>Turn off</translation>
    </message>
    <message>
        <source>Activar</source>
        <translation>Turn on</translation>
    </message>
    <message>
        <source>¿Desactivar la verificación en dos pasos?</source>
        <translation>Turn off two-step verification?</translation>
    </message>
    <message>
        <source>Tu cuenta va a quedar protegida solo con la contraseña. Para confirmar te vamos a pedir un código de tu app de autenticación.</source>
        <translation>Your account will be protected by the password alone. To confirm, we&apos;ll ask for a code from your authenticator app.</translation>
    </message>
    <message>
        <source>Confirmá con tu código</source>
        <translation>Confirm with your code</translation>
    </message>
    <message>
        <source>Ingresá el código de 6 dígitos que muestra tu app de autenticación para desactivar la verificación en dos pasos.</source>
        <translation>Enter the 6-digit code that your authenticator app shows to turn off two-step verification.</translation>
    </message>
</context>
<context>
    <name>TwoStepVerificationSectionState</name>
    <message>
        <source>No se pudo generar el código QR. Probá de nuevo.</source>
        <translation>The QR code couldn&apos;t be created. Please try again.</translation>
    </message>
    <message>
        <source>Listo: la verificación en dos pasos quedó activada. La próxima vez que inicies sesión te vamos a pedir el código de tu app.</source>
        <translation>Done: two-step verification is on. The next time you sign in we&apos;ll ask for the code from your app.</translation>
    </message>
    <message>
        <source>La verificación en dos pasos quedó desactivada.</source>
        <translation>Two-step verification is off.</translation>
    </message>
</context>
</TS>
