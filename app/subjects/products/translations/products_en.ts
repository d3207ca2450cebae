<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>ProductHeroBanner</name>
    <message>
        <source>MÁS</source>
        <translation>MORE</translation>
    </message>
</context>
<context>
    <name>ProductKinds</name>
    <message>
        <source>Programa</source>
        <translation>Programme</translation>
    </message>
    <message>
        <source>Carrera</source>
        <translation>Degree</translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Course</translation>
    </message>
    <message>
        <source>Bundle</source>
        <translation>Bundle</translation>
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
    <name>ProductShareSheet</name>
    <message>
        <source>Compartir</source>
        <translation>Share</translation>
    </message>
    <message>
        <source>No se pudo obtener el enlace. Probá de nuevo.</source>
        <translation>The link couldn&apos;t be obtained. Try again.</translation>
    </message>
    <message>
        <source>Enlace copiado</source>
        <translation>Link copied</translation>
    </message>
    <message>
        <source>Copiar enlace</source>
        <translation>Copy link</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>Email</translation>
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
