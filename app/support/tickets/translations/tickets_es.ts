<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>SupportContactCard</name>
    <message numerus="yes">
        <source>%n consultas abiertas</source>
        <translation>
            <numerusform>%n consulta abierta</numerusform>
            <numerusform>%n consultas abiertas</numerusform>
        </translation>
    </message>
</context>
</TS>
