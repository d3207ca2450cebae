<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>ForumCourseRow</name>
    <message numerus="yes">
        <source>%n sin respuesta</source>
        <translation>
            <numerusform>%n sin respuesta</numerusform>
            <numerusform>%n sin respuesta</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n consultas</source>
        <translation>
            <numerusform>%n consulta</numerusform>
            <numerusform>%n consultas</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>ForumQuestionList</name>
    <message numerus="yes">
        <source>%n consultas en todos tus foros</source>
        <translation>
            <numerusform>%n consulta en todos tus foros</numerusform>
            <numerusform>%n consultas en todos tus foros</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>ForumReplyCount</name>
    <message numerus="yes">
        <source>%n mensajes más</source>
        <translation>
            <numerusform>%n mensaje más</numerusform>
            <numerusform>%n mensajes más</numerusform>
        </translation>
    </message>
</context>
</TS>
