<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>Certificate</name>
    <message>
        <source>Curso</source>
        <translation>Course</translation>
    </message>
    <message>
        <source>Programa</source>
        <translation>Program</translation>
    </message>
    <message>
        <source>Carrera</source>
        <translation>Degree</translation>
    </message>
    <message>
        <source>Bundle</source>
        <translation>Bundle</translation>
    </message>
    <message>
        <source>Certificación externa</source>
        <translation>External certification</translation>
    </message>
</context>
</TS>
