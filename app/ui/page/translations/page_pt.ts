<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>FilterBar</name>
    <message>
        <source>Limpiar</source>
        <translation>Limpar</translation>
    </message>
</context>
<context>
    <name>LoadFailureNotice</name>
    <message>
        <source>Reintentar</source>
        <translation>Tentar de novo</translation>
    </message>
</context>
<context>
    <name>LoadFailurePage</name>
    <message>
        <source>Reintentar</source>
        <translation>Tentar de novo</translation>
    </message>
</context>
</TS>
