<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>PlayerWindowChannel</name>
    <message>
        <source>Minimizar</source>
        <translation>Minimise</translation>
    </message>
    <message>
        <source>Maximizar</source>
        <translation>Maximise</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>Acá se ven tus clases.</source>
        <translation>Your classes are shown here.</translation>
    </message>
</context>
</TS>
