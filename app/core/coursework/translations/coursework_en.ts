<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>Submission</name>
    <message>
        <source>Formato incorrecto</source>
        <translation>Wrong format</translation>
    </message>
    <message>
        <source>Faltan archivos</source>
        <translation>Files are missing</translation>
    </message>
    <message>
        <source>Archivo ilegible o dañado</source>
        <translation>A file is damaged or can&apos;t be read</translation>
    </message>
    <message>
        <source>No corresponde a la consigna</source>
        <translation>Doesn&apos;t answer the task</translation>
    </message>
    <message>
        <source>Otro motivo</source>
        <translation>Another reason</translation>
    </message>
    <message>
        <source>Entregado</source>
        <translation>Handed in</translation>
    </message>
    <message>
        <source>En revisión</source>
        <translation>In review</translation>
    </message>
    <message>
        <source>Aprobado</source>
        <translation>Passed</translation>
    </message>
    <message>
        <source>Desaprobado</source>
        <translation>Failed</translation>
    </message>
    <message>
        <source>A corregir</source>
        <translation>To be corrected</translation>
    </message>
    <message>
        <source>Devuelto</source>
        <translation>Returned</translation>
    </message>
    <message>
        <source>Sin entregar</source>
        <translation>Not handed in</translation>
    </message>
    <message>
        <source>Motivo: %1</source>
        <translation>Reason: %1</translation>
    </message>
</context>
</TS>
