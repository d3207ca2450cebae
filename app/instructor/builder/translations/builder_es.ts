<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>AssignmentStepEditor</name>
    <message numerus="yes">
        <source>%n días desde que empieza</source>
        <translation>
            <numerusform>%n día desde que empieza</numerusform>
            <numerusform>%n días desde que empieza</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>CourseOutlineList</name>
    <message numerus="yes">
        <source>Se eliminan también sus %n pasos, con lo que los alumnos hicieron en ellos.</source>
        <translation>
            <numerusform>Se elimina también su %n paso, con lo que los alumnos hicieron en él.</numerusform>
            <numerusform>Se eliminan también sus %n pasos, con lo que los alumnos hicieron en ellos.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n pasos</source>
        <translation>
            <numerusform>%n paso</numerusform>
            <numerusform>%n pasos</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>CourseStorePreview</name>
    <message numerus="yes">
        <source>%n clases</source>
        <translation>
            <numerusform>%n clase</numerusform>
            <numerusform>%n clases</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>StepFiles</name>
    <message numerus="yes">
        <source>%n archivos</source>
        <translation>
            <numerusform>%n archivo</numerusform>
            <numerusform>%n archivos</numerusform>
        </translation>
    </message>
</context>
</TS>
