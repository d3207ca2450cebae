<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>Assignment</name>
    <message numerus="yes">
        <source>Venció hace %n días</source>
        <translation>
            <numerusform>Venció hace %n día</numerusform>
            <numerusform>Venció hace %n días</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Vence en %n días</source>
        <translation>
            <numerusform>Vence en %n día</numerusform>
            <numerusform>Vence en %n días</numerusform>
        </translation>
    </message>
</context>
</TS>
