<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>StoreProduct</name>
    <message numerus="yes">
        <source>Acceso por %n años</source>
        <translation>
            <numerusform>Acceso anual</numerusform>
            <numerusform>Acceso por %n años</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Acceso por %n meses</source>
        <translation>
            <numerusform>Acceso mensual</numerusform>
            <numerusform>Acceso por %n meses</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Acceso por %n semanas</source>
        <translation>
            <numerusform>Acceso semanal</numerusform>
            <numerusform>Acceso por %n semanas</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Acceso por %n días</source>
        <translation>
            <numerusform>Acceso por %n día</numerusform>
            <numerusform>Acceso por %n días</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n años</source>
        <translation>
            <numerusform>%n año</numerusform>
            <numerusform>%n años</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n meses</source>
        <translation>
            <numerusform>%n mes</numerusform>
            <numerusform>%n meses</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n semanas</source>
        <translation>
            <numerusform>%n semana</numerusform>
            <numerusform>%n semanas</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n días</source>
        <translation>
            <numerusform>%n día</numerusform>
            <numerusform>%n días</numerusform>
        </translation>
    </message>
</context>
</TS>
