<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>ContentLabels</name>
    <message numerus="yes">
        <source>%n lecciones</source>
        <translation>
            <numerusform>%n lección</numerusform>
            <numerusform>%n lecciones</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n trabajos prácticos</source>
        <translation>
            <numerusform>%n trabajo práctico</numerusform>
            <numerusform>%n trabajos prácticos</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n clases en vivo</source>
        <translation>
            <numerusform>%n clase en vivo</numerusform>
            <numerusform>%n clases en vivo</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n cuestionarios</source>
        <translation>
            <numerusform>%n cuestionario</numerusform>
            <numerusform>%n cuestionarios</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n materiales</source>
        <translation>
            <numerusform>%n material</numerusform>
            <numerusform>%n materiales</numerusform>
        </translation>
    </message>
</context>
</TS>
