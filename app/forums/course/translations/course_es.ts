<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>CourseForumPart</name>
    <message numerus="yes">
        <source>Ver las %n respuestas</source>
        <translation>
            <numerusform>Ver la respuesta</numerusform>
            <numerusform>Ver las %n respuestas</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>CourseForumScreen</name>
    <message numerus="yes">
        <source>%n consultas</source>
        <translation>
            <numerusform>%n consulta</numerusform>
            <numerusform>%n consultas</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n sin respuesta</source>
        <translation>
            <numerusform>%n sin respuesta</numerusform>
            <numerusform>%n sin respuesta</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>ForumCategoriesDialog</name>
    <message numerus="yes">
        <source>%n consultas</source>
        <translation>
            <numerusform>%n consulta</numerusform>
            <numerusform>%n consultas</numerusform>
        </translation>
    </message>
</context>
</TS>
