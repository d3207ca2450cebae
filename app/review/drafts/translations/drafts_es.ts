<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>ChangeList</name>
    <message numerus="yes">
        <source>Cambios de ficha (%n campos)</source>
        <translation>
            <numerusform>Cambios de ficha (%n campo)</numerusform>
            <numerusform>Cambios de ficha (%n campos)</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>DraftReviewScreen</name>
    <message numerus="yes">
        <source>%n pasos</source>
        <translation>
            <numerusform>%n paso</numerusform>
            <numerusform>%n pasos</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>StepSummary</name>
    <message numerus="yes">
        <source>%n preguntas.</source>
        <translation>
            <numerusform>%n pregunta.</numerusform>
            <numerusform>%n preguntas.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n archivos para descargar.</source>
        <translation>
            <numerusform>%n archivo para descargar.</numerusform>
            <numerusform>%n archivos para descargar.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n carpetas para descargar.</source>
        <translation>
            <numerusform>%n carpeta para descargar.</numerusform>
            <numerusform>%n carpetas para descargar.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Fecha límite: %n días desde que el alumno accede.</source>
        <translation>
            <numerusform>Fecha límite: %n día desde que el alumno accede.</numerusform>
            <numerusform>Fecha límite: %n días desde que el alumno accede.</numerusform>
        </translation>
    </message>
</context>
</TS>
