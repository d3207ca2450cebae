<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>AlreadyOpenWindow</name>
    <message>
        <source>Tavello ya está abierto, pero no responde</source>
        <translation>Tavello is already open, but it isn&apos;t responding</translation>
    </message>
    <message>
        <source>Esperá un momento. Si sigue igual, cerralo desde el monitor del sistema y volvé a abrirlo.</source>
        <translation>Wait a moment. If nothing changes, close it from the system monitor and open it again.</translation>
    </message>
    <message>
        <source>Entendido</source>
        <translation>Got it</translation>
    </message>
</context>
<context>
    <name>AppLayers</name>
    <message>
        <source>Hay cambios sin guardar</source>
        <translation>There are unsaved changes</translation>
    </message>
    <message>
        <source>Lo último que cambiaste en %1 todavía no se pudo guardar. Queda en esta computadora y se guarda cuando vuelvas a entrar acá con tu cuenta.</source>
        <translation>What you last changed in %1 couldn&apos;t be saved yet. It stays on this computer and is saved when you sign in here again.</translation>
    </message>
    <message>
        <source>Cerrar sesión</source>
        <translation>Sign out</translation>
    </message>
    <message>
        <source>Lo último que cambiaste en %1 no está guardado. Si salís ahora, se pierde.</source>
        <translation>Your latest changes to %1 aren&apos;t saved. If you leave now, they&apos;re lost.</translation>
    </message>
</context>
<context>
    <name>MainWindow</name>
    <message>
        <source>Hay cambios sin guardar</source>
        <translation>There are unsaved changes</translation>
    </message>
    <message>
        <source>Salir igual</source>
        <translation>Leave anyway</translation>
    </message>
    <message>
        <source>Lo último que cambiaste en %1 no está guardado. Si salís ahora, se pierde.</source>
        <translation>Your latest changes to %1 aren&apos;t saved. If you leave now, they&apos;re lost.</translation>
    </message>
</context>
<context>
    <name>ScreenLoader</name>
    <message>
        <source>Esta pantalla todavía no está disponible.</source>
        <translation>This screen isn&apos;t available yet.</translation>
    </message>
    <message>
        <source>Volver</source>
        <translation>Back</translation>
    </message>
</context>
</TS>
