<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en" sourcelanguage="es">
<context>
    <name>Dates</name>
    <message>
        <source>d &apos;de&apos; MMMM &apos;de&apos; yyyy</source>
        <translation>d MMMM yyyy</translation>
    </message>
</context>
<context>
    <name>Outside</name>
    <message>
        <source>¿Reemplazar el archivo?</source>
        <translation>Replace the file?</translation>
    </message>
    <message>
        <source>Reemplazar</source>
        <translation>Replace</translation>
    </message>
    <message>
        <source>Ya existe &quot;%1&quot;. Si lo reemplazás, se pierde lo que hay en él.</source>
        <translation>&quot;%1&quot; already exists. If you replace it, what is in it is lost.</translation>
    </message>
</context>
<context>
    <name>UpdateGate</name>
    <message>
        <source>No se pudo descargar la actualización. Probá de nuevo.</source>
        <translation>The update couldn&apos;t be downloaded. Please try again.</translation>
    </message>
    <message>
        <source>No se pudo comprobar quién firmó la actualización, así que no se instaló.</source>
        <translation>The signature of the update couldn&apos;t be checked, so it wasn&apos;t installed.</translation>
    </message>
    <message>
        <source>No se pudo abrir el instalador de la actualización.</source>
        <translation>The update&apos;s installer couldn&apos;t be opened.</translation>
    </message>
</context>
</TS>
