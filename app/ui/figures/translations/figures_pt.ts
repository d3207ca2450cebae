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
<context>
    <name>ProductKinds</name>
    <message>
        <source>Programa</source>
        <translation>Programa</translation>
    </message>
    <message>
        <source>Carrera</source>
        <translation>Carreira</translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Curso</translation>
    </message>
</context>
<context>
    <name>ProductRow</name>
    <message>
        <source>Acciones</source>
        <translation>Ações</translation>
    </message>
</context>
<context>
    <name>ProductShelf</name>
    <message>
        <source>Ver todo</source>
        <translation>Ver tudo</translation>
    </message>
    <message>
        <source>Anterior</source>
        <translation>Anterior</translation>
    </message>
    <message>
        <source>Siguiente</source>
        <translation>Próximo</translation>
    </message>
</context>
</TS>
