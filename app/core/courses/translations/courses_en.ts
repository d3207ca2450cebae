<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>CourseOutline</name>
    <message>
        <source>Trabajo práctico sin título</source>
        <translation>Assignment without a title</translation>
    </message>
    <message>
        <source>Paso sin título</source>
        <translation>Step without a title</translation>
    </message>
    <message>
        <source>Estos pasos están incompletos:</source>
        <translation>These steps are incomplete:</translation>
    </message>
</context>
<context>
    <name>CreateCourse</name>
    <message>
        <source>crear el curso</source>
        <translation>create the course</translation>
    </message>
</context>
<context>
    <name>NameOf</name>
    <message>
        <source>(curso desconocido)</source>
        <translation>(unknown course)</translation>
    </message>
</context>
</TS>
