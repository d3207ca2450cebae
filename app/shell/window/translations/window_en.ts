<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>ScreenLoader</name>
    <message>
        <source>Esta pantalla todavía no está disponible.</source>
        <translation>This screen is not available yet.</translation>
    </message>
    <message>
        <source>Volver</source>
        <translation>Back</translation>
    </message>
</context>
<context>
    <name>WindowTitleBar</name>
    <message>
        <source>Minimizar</source>
        <translation>Minimize</translation>
    </message>
    <message>
        <source>Restaurar</source>
        <translation>Restore</translation>
    </message>
    <message>
        <source>Maximizar</source>
        <translation>Maximize</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
</context>
</TS>
