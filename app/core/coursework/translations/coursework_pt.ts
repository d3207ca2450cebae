<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>Submission</name>
    <message>
        <source>Formato incorrecto</source>
        <translation>Formato incorreto</translation>
    </message>
    <message>
        <source>Faltan archivos</source>
        <translation>Faltam arquivos</translation>
    </message>
    <message>
        <source>Archivo ilegible o dañado</source>
        <translation>Arquivo ilegível ou danificado</translation>
    </message>
    <message>
        <source>No corresponde a la consigna</source>
        <translation>Não corresponde ao enunciado</translation>
    </message>
    <message>
        <source>Otro motivo</source>
        <translation>Outro motivo</translation>
    </message>
    <message>
        <source>Entregado</source>
        <translation>Entregue</translation>
    </message>
    <message>
        <source>En revisión</source>
        <translation>Em revisão</translation>
    </message>
    <message>
        <source>Aprobado</source>
        <translation>Aprovado</translation>
    </message>
    <message>
        <source>Desaprobado</source>
        <translation>Reprovado</translation>
    </message>
    <message>
        <source>A corregir</source>
        <translation>A corrigir</translation>
    </message>
    <message>
        <source>Devuelto</source>
        <translation>Devolvido</translation>
    </message>
    <message>
        <source>Sin entregar</source>
        <translation>Não entregue</translation>
    </message>
    <message>
        <source>Motivo: %1</source>
        <translation>Motivo: %1</translation>
    </message>
</context>
</TS>
