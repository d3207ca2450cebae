<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>Pager</name>
    <message>
        <source>Página anterior</source>
        <translation>Página anterior</translation>
    </message>
    <message>
        <source>Página siguiente</source>
        <translation>Próxima página</translation>
    </message>
    <message>
        <source>%L1–%L2 de %L3</source>
        <translation>%L1–%L2 de %L3</translation>
    </message>
</context>
<context>
    <name>ReorderHandle</name>
    <message>
        <source>%1, lugar %2 de %3</source>
        <translation>%1, lugar %2 de %3</translation>
    </message>
    <message>
        <source>Mover %1</source>
        <translation>Mover %1</translation>
    </message>
    <message>
        <source>Arrastralo, o levantalo con Espacio y movelo con las flechas</source>
        <translation>Arraste, ou levante com Espaço e mova com as setas</translation>
    </message>
</context>
<context>
    <name>TableHeading</name>
    <message>
        <source>Orden descendente</source>
        <translation>Ordem decrescente</translation>
    </message>
    <message>
        <source>Orden ascendente</source>
        <translation>Ordem crescente</translation>
    </message>
</context>
<context>
    <name>TableRow</name>
    <message>
        <source>Acciones</source>
        <translation>Ações</translation>
    </message>
</context>
<context>
    <name>UploadRow</name>
    <message>
        <source>En cola</source>
        <translation>Na fila</translation>
    </message>
    <message>
        <source>Subiendo %1 %</source>
        <translation>Enviando %1%</translation>
    </message>
    <message>
        <source>Procesando…</source>
        <translation>Processando…</translation>
    </message>
    <message>
        <source>Listo</source>
        <translation>Pronto</translation>
    </message>
    <message>
        <source>No se pudo subir</source>
        <translation>Não foi possível enviar</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Tentar de novo</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancelar</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remover</translation>
    </message>
</context>
</TS>
