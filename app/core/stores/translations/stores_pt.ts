<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>BegunWork</name>
    <message>
        <source>Textos sin enviar</source>
        <translation>Textos não enviados</translation>
    </message>
</context>
</TS>
