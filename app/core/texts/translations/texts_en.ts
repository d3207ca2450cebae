<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>DeltaHtml</name>
    <message>
        <source>Contenido no disponible.</source>
        <translation>Content not available.</translation>
    </message>
    <message>
        <source>Contenido no soportado aún en esta versión.</source>
        <translation>This version can&apos;t show this content yet.</translation>
    </message>
    <message>
        <source>Contenido no disponible</source>
        <translation>Content not available</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Try again</translation>
    </message>
    <message>
        <source>Ver video</source>
        <translation>Watch video</translation>
    </message>
    <message>
        <source>Cargando imagen…</source>
        <translation>Loading image…</translation>
    </message>
</context>
</TS>
