<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>InstructorPublicProfile</name>
    <message>
        <source>Curso</source>
        <translation>Curso</translation>
    </message>
    <message>
        <source>Instructor</source>
        <translation>Instrutor</translation>
    </message>
</context>
<context>
    <name>UserNames</name>
    <message>
        <source>Usuario desconocido</source>
        <translation>Usuário desconhecido</translation>
    </message>
</context>
</TS>
