<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>ProductKinds</name>
    <message>
        <source>Programa</source>
        <translation>Program</translation>
    </message>
    <message>
        <source>Carrera</source>
        <translation>Career</translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Course</translation>
    </message>
</context>
<context>
    <name>ProductProgressCard</name>
    <message numerus="yes">
        <source>%n aprobados</source>
        <translation>
            <numerusform>%n approved</numerusform>
            <numerusform>%n approved</numerusform>
        </translation>
    </message>
</context>
</TS>
