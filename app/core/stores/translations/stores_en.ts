<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>BegunWork</name>
    <message>
        <source>Textos sin enviar</source>
        <translation>Texts not sent yet</translation>
    </message>
</context>
</TS>
