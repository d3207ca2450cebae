<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>AuthenticatorCode</name>
    <message>
        <source>Ingresá los 6 dígitos del código.</source>
        <translation>Informe os 6 dígitos do código.</translation>
    </message>
    <message>
        <source>Demasiados intentos. Esperá unos minutos antes de reintentar.</source>
        <translation>Muitas tentativas. Espere alguns minutos antes de tentar de novo.</translation>
    </message>
</context>
<context>
    <name>SessionEndedOverlay</name>
    <message>
        <source>Tu sesión terminó</source>
        <translation>Sua sessão terminou</translation>
    </message>
    <message>
        <source>Puede que hayas entrado desde otro dispositivo. Volvé a iniciar sesión para seguir.</source>
        <translation>Talvez você tenha entrado em outro dispositivo. Entre de novo para continuar.</translation>
    </message>
    <message>
        <source>Iniciar sesión</source>
        <translation>Entrar</translation>
    </message>
</context>
<context>
    <name>SignOutButton</name>
    <message>
        <source>Cerrar sesión</source>
        <translation>Sair</translation>
    </message>
</context>
<context>
    <name>StepUpDialog</name>
    <message>
        <source>Tu cuenta no tiene una app de autenticación activa.</source>
        <translation>Sua conta não tem um app de autenticação ativo.</translation>
    </message>
</context>
</TS>
