<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>Pager</name>
    <message>
        <source>Página anterior</source>
        <translation>Previous page</translation>
    </message>
    <message>
        <source>Página siguiente</source>
        <translation>Next page</translation>
    </message>
    <message>
        <source>%L1–%L2 de %L3</source>
        <translation>%L1–%L2 of %L3</translation>
    </message>
</context>
<context>
    <name>ReorderHandle</name>
    <message>
        <source>%1, lugar %2 de %3</source>
        <translation>%1, place %2 of %3</translation>
    </message>
    <message>
        <source>Mover %1</source>
        <translation>Move %1</translation>
    </message>
    <message>
        <source>Arrastralo, o levantalo con Espacio y movelo con las flechas</source>
        <translation>Drag it, or lift it with Space and move it with the arrow keys</translation>
    </message>
</context>
<context>
    <name>TableHeading</name>
    <message>
        <source>Orden descendente</source>
        <translation>Descending order</translation>
    </message>
    <message>
        <source>Orden ascendente</source>
        <translation>Ascending order</translation>
    </message>
</context>
<context>
    <name>TableRow</name>
    <message>
        <source>Acciones</source>
        <translation>Actions</translation>
    </message>
</context>
<context>
    <name>UploadRow</name>
    <message>
        <source>En cola</source>
        <translation>Waiting</translation>
    </message>
    <message>
        <source>Subiendo %1 %</source>
        <translation>Uploading %1%</translation>
    </message>
    <message>
        <source>Procesando…</source>
        <translation>Processing…</translation>
    </message>
    <message>
        <source>Listo</source>
        <translation>Ready</translation>
    </message>
    <message>
        <source>No se pudo subir</source>
        <translation>Couldn&apos;t be uploaded</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Try again</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remove</translation>
    </message>
</context>
</TS>
