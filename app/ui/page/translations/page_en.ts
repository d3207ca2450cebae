<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>FilterBar</name>
    <message>
        <source>Limpiar</source>
        <translation>Clear</translation>
    </message>
</context>
<context>
    <name>LoadFailureNotice</name>
    <message>
        <source>Reintentar</source>
        <translation>Try again</translation>
    </message>
</context>
<context>
    <name>LoadFailurePage</name>
    <message>
        <source>Reintentar</source>
        <translation>Try again</translation>
    </message>
</context>
</TS>
