<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>Certificate</name>
    <message>
        <source>Curso</source>
        <translation>Curso</translation>
    </message>
    <message>
        <source>Programa</source>
        <translation>Programa</translation>
    </message>
    <message>
        <source>Carrera</source>
        <translation>Carreira</translation>
    </message>
    <message>
        <source>Bundle</source>
        <translation>Bundle</translation>
    </message>
    <message>
        <source>Certificación externa</source>
        <translation>Certificação externa</translation>
    </message>
</context>
</TS>
