<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>SubmissionAttempt</name>
    <message>
        <source>Intento %1</source>
        <translation>Tentativa %1</translation>
    </message>
    <message>
        <source>Abierto</source>
        <translation>Aberto</translation>
    </message>
    <message>
        <source>Cerrado</source>
        <translation>Fechado</translation>
    </message>
    <message>
        <source>Nota: %1</source>
        <translation>Nota: %1</translation>
    </message>
    <message>
        <source>Devolución</source>
        <translation>Devolutiva</translation>
    </message>
    <message>
        <source>No hay comentarios sobre esta entrega.</source>
        <translation>Não há comentários sobre esta entrega.</translation>
    </message>
    <message>
        <source>Archivos entregados</source>
        <translation>Arquivos entregues</translation>
    </message>
    <message>
        <source>No se entregaron archivos.</source>
        <translation>Nenhum arquivo foi entregue.</translation>
    </message>
    <message>
        <source>Archivos de corrección</source>
        <translation>Arquivos de correção</translation>
    </message>
</context>
<context>
    <name>SubmissionFile</name>
    <message>
        <source>%1 · procesándose</source>
        <translation>%1 · em processamento</translation>
    </message>
    <message>
        <source>Abrir</source>
        <translation>Abrir</translation>
    </message>
    <message>
        <source>Abrir %1</source>
        <translation>Abrir %1</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remover</translation>
    </message>
    <message>
        <source>Quitar %1</source>
        <translation>Remover %1</translation>
    </message>
    <message>
        <source>%1 · no terminó de subir</source>
        <translation>%1 · não terminou de ser enviado</translation>
    </message>
</context>
<context>
    <name>SubmissionHistory</name>
    <message>
        <source>Entregas anteriores (%1)</source>
        <translation>Entregas anteriores (%1)</translation>
    </message>
</context>
</TS>
