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
<context>
    <name>UpdateGate</name>
    <message>
        <source>No se pudo descargar la actualización. Probá de nuevo.</source>
        <translation>The update could not be downloaded. Please try again.</translation>
    </message>
    <message>
        <source>No se pudo comprobar quién firmó la actualización, así que no se instaló.</source>
        <translation>The signature of the update could not be checked, so it was not installed.</translation>
    </message>
    <message>
        <source>No se pudo abrir el instalador de la actualización.</source>
        <translation>The update&apos;s installer could not be opened.</translation>
    </message>
</context>
</TS>
