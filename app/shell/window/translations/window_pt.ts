<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>AlreadyOpenWindow</name>
    <message>
        <source>Tavello ya está abierto, pero no responde</source>
        <translation>O Tavello já está aberto, mas não responde</translation>
    </message>
    <message>
        <source>Esperá un momento. Si sigue igual, cerralo desde el monitor del sistema y volvé a abrirlo.</source>
        <translation>Espere um momento. Se nada mudar, feche-o pelo monitor do sistema e abra-o de novo.</translation>
    </message>
    <message>
        <source>Entendido</source>
        <translation>Entendi</translation>
    </message>
</context>
<context>
    <name>AppLayers</name>
    <message>
        <source>Hay cambios sin guardar</source>
        <translation>Há alterações não salvas</translation>
    </message>
    <message>
        <source>Lo último que cambiaste en %1 todavía no se pudo guardar. Queda en esta computadora y se guarda cuando vuelvas a entrar acá con tu cuenta.</source>
        <translation>O que você alterou por último em %1 ainda não pôde ser salvo. Fica neste computador e será salvo quando você entrar aqui de novo com a sua conta.</translation>
    </message>
    <message>
        <source>Cerrar sesión</source>
        <translation>Sair</translation>
    </message>
    <message>
        <source>Lo último que cambiaste en %1 no está guardado. Si salís ahora, se pierde.</source>
        <translation>O que você alterou por último em %1 não está salvo. Se sair agora, será perdido.</translation>
    </message>
</context>
<context>
    <name>MainWindow</name>
    <message>
        <source>Hay cambios sin guardar</source>
        <translation>Há alterações não salvas</translation>
    </message>
    <message>
        <source>Salir igual</source>
        <translation>Sair mesmo assim</translation>
    </message>
    <message>
        <source>Lo último que cambiaste en %1 no está guardado. Si salís ahora, se pierde.</source>
        <translation>O que você alterou por último em %1 não está salvo. Se sair agora, será perdido.</translation>
    </message>
</context>
<context>
    <name>ScreenLoader</name>
    <message>
        <source>Esta pantalla todavía no está disponible.</source>
        <translation>Esta tela ainda não está disponível.</translation>
    </message>
    <message>
        <source>Volver</source>
        <translation>Voltar</translation>
    </message>
</context>
</TS>
