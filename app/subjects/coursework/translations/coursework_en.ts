<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>SubmissionAttempt</name>
    <message>
        <source>Intento %1</source>
        <translation>Attempt %1</translation>
    </message>
    <message>
        <source>Abierto</source>
        <translation>Open</translation>
    </message>
    <message>
        <source>Cerrado</source>
        <translation>Closed</translation>
    </message>
    <message>
        <source>Nota: %1</source>
        <translation>Grade: %1</translation>
    </message>
    <message>
        <source>Devolución</source>
        <translation>Feedback</translation>
    </message>
    <message>
        <source>No hay comentarios sobre esta entrega.</source>
        <translation>There are no comments on this submission.</translation>
    </message>
    <message>
        <source>Archivos entregados</source>
        <translation>Files handed in</translation>
    </message>
    <message>
        <source>No se entregaron archivos.</source>
        <translation>No files were handed in.</translation>
    </message>
    <message>
        <source>Archivos de corrección</source>
        <translation>Correction files</translation>
    </message>
</context>
<context>
    <name>SubmissionFile</name>
    <message>
        <source>%1 · procesándose</source>
        <translation>%1 · being processed</translation>
    </message>
    <message>
        <source>Abrir</source>
        <translation>Open</translation>
    </message>
    <message>
        <source>Abrir %1</source>
        <translation>Open %1</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remove</translation>
    </message>
    <message>
        <source>Quitar %1</source>
        <translation>Remove %1</translation>
    </message>
    <message>
        <source>%1 · no terminó de subir</source>
        <translation>%1 · hasn&apos;t finished uploading</translation>
    </message>
</context>
<context>
    <name>SubmissionHistory</name>
    <message>
        <source>Entregas anteriores (%1)</source>
        <translation>Earlier submissions (%1)</translation>
    </message>
</context>
</TS>
