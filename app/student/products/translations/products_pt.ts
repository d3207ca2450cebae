<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>ProductKinds</name>
    <message>
        <source>Programa</source>
        <translation>Programa</translation>
    </message>
    <message>
        <source>Carrera</source>
        <translation>Carreira</translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Curso</translation>
    </message>
</context>
<context>
    <name>ProductProgressCard</name>
    <message>
        <source>%1 de %2 listos</source>
        <translation>%1 de %2 prontos</translation>
    </message>
</context>
</TS>
