<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>ProductProgressCard</name>
    <message numerus="yes">
        <source>%n aprobados</source>
        <translation>
            <numerusform>%n aprovado</numerusform>
            <numerusform>%n aprovados</numerusform>
        </translation>
    </message>
</context>
</TS>
