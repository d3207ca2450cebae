<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>InstructorPublicProfile</name>
    <message>
        <source>Curso</source>
        <translation>Course</translation>
    </message>
    <message>
        <source>Instructor</source>
        <translation>Instructor</translation>
    </message>
</context>
<context>
    <name>UserNames</name>
    <message>
        <source>Usuario desconocido</source>
        <translation>Unknown user</translation>
    </message>
</context>
</TS>
