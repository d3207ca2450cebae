<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt" sourcelanguage="es">
<context>
    <name>Dates</name>
    <message>
        <source>d &apos;de&apos; MMMM &apos;de&apos; yyyy</source>
        <translation>d &apos;de&apos; MMMM &apos;de&apos; yyyy</translation>
    </message>
</context>
<context>
    <name>Outside</name>
    <message>
        <source>¿Reemplazar el archivo?</source>
        <translation>Substituir o arquivo?</translation>
    </message>
    <message>
        <source>Reemplazar</source>
        <translation>Substituir</translation>
    </message>
    <message>
        <source>Ya existe &quot;%1&quot;. Si lo reemplazás, se pierde lo que hay en él.</source>
        <translation>&quot;%1&quot; já existe. Se você o substituir, o conteúdo dele será perdido.</translation>
    </message>
</context>
<context>
    <name>UpdateGate</name>
    <message>
        <source>No se pudo descargar la actualización. Probá de nuevo.</source>
        <translation>Não foi possível baixar a atualização. Tente de novo.</translation>
    </message>
    <message>
        <source>No se pudo comprobar quién firmó la actualización, así que no se instaló.</source>
        <translation>Não foi possível verificar quem assinou a atualização, por isso ela não foi instalada.</translation>
    </message>
    <message>
        <source>No se pudo abrir el instalador de la actualización.</source>
        <translation>Não foi possível abrir o instalador da atualização.</translation>
    </message>
</context>
</TS>
