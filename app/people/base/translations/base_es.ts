<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>PeopleTable</name>
    <message numerus="yes">
        <source>%n vigentes</source>
        <translation>
            <numerusform>%n vigente</numerusform>
            <numerusform>%n vigentes</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n vencidos</source>
        <translation>
            <numerusform>%n vencido</numerusform>
            <numerusform>%n vencidos</numerusform>
        </translation>
    </message>
</context>
</TS>
