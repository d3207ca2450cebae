<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>StudentHomeScreen</name>
    <message numerus="yes">
        <source>%n en corrección</source>
        <translation>
            <numerusform>%n en corrección</numerusform>
            <numerusform>%n en corrección</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Ver los %n</source>
        <translation>
            <numerusform>Ver los %n</numerusform>
            <numerusform>Ver los %n</numerusform>
        </translation>
    </message>
</context>
</TS>
