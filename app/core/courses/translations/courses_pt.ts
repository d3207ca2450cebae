<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>CourseOutline</name>
    <message>
        <source>Trabajo práctico sin título</source>
        <translation>Trabalho prático sem título</translation>
    </message>
    <message>
        <source>Paso sin título</source>
        <translation>Etapa sem título</translation>
    </message>
    <message>
        <source>Estos pasos están incompletos:</source>
        <translation>Estas etapas estão incompletas:</translation>
    </message>
</context>
<context>
    <name>CreateCourse</name>
    <message>
        <source>crear el curso</source>
        <translation>criar o curso</translation>
    </message>
</context>
<context>
    <name>NameOf</name>
    <message>
        <source>(curso desconocido)</source>
        <translation>(curso desconhecido)</translation>
    </message>
</context>
</TS>
