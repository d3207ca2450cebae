<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>SubmissionReview</name>
    <message numerus="yes">
        <source>%1 (%n entregas usadas)</source>
        <translation>
            <numerusform>%1 (%n entrega usada)</numerusform>
            <numerusform>%1 (%n entregas usadas)</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>WaitingColumn</name>
    <message numerus="yes">
        <source>%n pendientes</source>
        <translation>
            <numerusform>%n pendiente</numerusform>
            <numerusform>%n pendientes</numerusform>
        </translation>
    </message>
</context>
</TS>
