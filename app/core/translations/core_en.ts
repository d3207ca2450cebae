<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en" sourcelanguage="es">
<context>
    <name>Outside</name>
    <message>
        <source>Ya existe &quot;%1&quot;. ¿Querés reemplazarlo?</source>
        <translation>&quot;%1&quot; already exists. Do you want to replace it?</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Save</translation>
    </message>
</context>
</TS>
