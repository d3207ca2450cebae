<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>BarChart</name>
    <message>
        <source>Todavía no hay datos.</source>
        <translation>Ainda não há dados.</translation>
    </message>
    <message>
        <source>Gráfico de barras</source>
        <translation>Gráfico de barras</translation>
    </message>
</context>
</TS>
