<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>AuthenticatorCode</name>
    <message>
        <source>Ingresá los 6 dígitos del código.</source>
        <translation>Enter the 6 digits of the code.</translation>
    </message>
    <message>
        <source>Demasiados intentos. Esperá unos minutos antes de reintentar.</source>
        <translation>Too many attempts. Wait a few minutes before you try again.</translation>
    </message>
</context>
<context>
    <name>SessionEndedOverlay</name>
    <message>
        <source>Tu sesión terminó</source>
        <translation>Your session has ended</translation>
    </message>
    <message>
        <source>Puede que hayas entrado desde otro dispositivo. Volvé a iniciar sesión para seguir.</source>
        <translation>You may have signed in on another device. Sign in again to continue.</translation>
    </message>
    <message>
        <source>Iniciar sesión</source>
        <translation>Sign in</translation>
    </message>
    <message>
        <source>Tu cuenta está suspendida</source>
        <translation>Your account is suspended</translation>
    </message>
    <message>
        <source>Tavello la suspendió: no podés entrar ni seguir tus cursos hasta que la reactive. Tu avance, tus entregas y tus compras siguen guardados; lo que no llegaste a enviar, no.</source>
        <translation>Tavello has suspended it: you can&apos;t sign in or go on with your courses until it is reactivated. Your progress, submissions and purchases are kept; anything you hadn&apos;t sent isn&apos;t.</translation>
    </message>
    <message>
        <source>Salir</source>
        <translation>Leave</translation>
    </message>
    <message>
        <source>Lo que estabas escribiendo</source>
        <translation>What you were writing</translation>
    </message>
    <message>
        <source>Copiar</source>
        <translation>Copy</translation>
    </message>
    <message>
        <source>Texto copiado.</source>
        <translation>Text copied.</translation>
    </message>
</context>
<context>
    <name>SignOutButton</name>
    <message>
        <source>Cerrar sesión</source>
        <translation>Sign out</translation>
    </message>
</context>
<context>
    <name>StepUpDialog</name>
    <message>
        <source>Tu cuenta no tiene una app de autenticación activa.</source>
        <translation>Your account has no active authenticator app.</translation>
    </message>
</context>
</TS>
