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
<context>
    <name>ProductKinds</name>
    <message>
        <source>Programa</source>
        <translation>Program</translation>
    </message>
    <message>
        <source>Carrera</source>
        <translation>Degree</translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Course</translation>
    </message>
</context>
<context>
    <name>ProductRow</name>
    <message>
        <source>Acciones</source>
        <translation>Actions</translation>
    </message>
</context>
<context>
    <name>ProductShelf</name>
    <message>
        <source>Ver todo</source>
        <translation>See all</translation>
    </message>
    <message>
        <source>Anterior</source>
        <translation>Previous</translation>
    </message>
    <message>
        <source>Siguiente</source>
        <translation>Next</translation>
    </message>
</context>
</TS>
