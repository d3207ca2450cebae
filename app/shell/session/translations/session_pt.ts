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
    <message>
        <source>Tu cuenta está suspendida</source>
        <translation>A sua conta está suspensa</translation>
    </message>
    <message>
        <source>Tavello la suspendió: no podés entrar ni seguir tus cursos hasta que la reactive. Tu avance, tus entregas y tus compras siguen guardados; lo que no llegaste a enviar, no.</source>
        <translation>O Tavello a suspendeu: você não pode entrar nem continuar os seus cursos até que seja reativada. O seu progresso, as suas entregas e as suas compras continuam salvos; o que você não chegou a enviar, não.</translation>
    </message>
    <message>
        <source>Salir</source>
        <translation>Sair</translation>
    </message>
    <message>
        <source>Lo que estabas escribiendo</source>
        <translation>O que você estava escrevendo</translation>
    </message>
    <message>
        <source>Copiar</source>
        <translation>Copiar</translation>
    </message>
    <message>
        <source>Texto copiado.</source>
        <translation>Texto copiado.</translation>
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
