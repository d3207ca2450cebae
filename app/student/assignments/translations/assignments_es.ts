<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>AssignmentsScreen</name>
    <message numerus="yes">
        <source>%n trabajos prácticos</source>
        <translation>
            <numerusform>%n trabajo práctico</numerusform>
            <numerusform>%n trabajos prácticos</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>HandInCard</name>
    <message numerus="yes">
        <source>Si hace falta corregir, podés volver a entregar %n veces.</source>
        <translation>
            <numerusform>Si hace falta corregir, podés volver a entregar %n vez.</numerusform>
            <numerusform>Si hace falta corregir, podés volver a entregar %n veces.</numerusform>
        </translation>
    </message>
</context>
</TS>
