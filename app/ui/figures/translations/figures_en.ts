<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>BarChart</name>
    <message>
        <source>Todavía no hay datos.</source>
        <translation>There is no data yet.</translation>
    </message>
    <message>
        <source>Gráfico de barras</source>
        <translation>Bar chart</translation>
    </message>
</context>
</TS>
