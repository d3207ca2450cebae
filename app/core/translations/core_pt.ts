<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt" sourcelanguage="es">
<context>
    <name>Outside</name>
    <message>
        <source>Ya existe &quot;%1&quot;. ¿Querés reemplazarlo?</source>
        <translation>&quot;%1&quot; já existe. Deseja substituí-lo?</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Salvar</translation>
    </message>
</context>
</TS>
