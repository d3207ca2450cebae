<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>DeltaHtml</name>
    <message>
        <source>Contenido no disponible.</source>
        <translation>Conteúdo não disponível.</translation>
    </message>
    <message>
        <source>Contenido no soportado aún en esta versión.</source>
        <translation>Esta versão ainda não pode mostrar este conteúdo.</translation>
    </message>
    <message>
        <source>Contenido no disponible</source>
        <translation>Conteúdo não disponível</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Tentar de novo</translation>
    </message>
    <message>
        <source>Ver video</source>
        <translation>Ver vídeo</translation>
    </message>
    <message>
        <source>Cargando imagen…</source>
        <translation>Carregando imagem…</translation>
    </message>
</context>
</TS>
