<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>PurchaseCard</name>
    <message numerus="yes">
        <source>Incluye %n cursos</source>
        <translation>
            <numerusform>Incluye %n curso</numerusform>
            <numerusform>Incluye %n cursos</numerusform>
        </translation>
    </message>
</context>
</TS>
