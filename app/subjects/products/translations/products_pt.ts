<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>ProductHeroBanner</name>
    <message>
        <source>MÁS</source>
        <translation>MAIS</translation>
    </message>
</context>
<context>
    <name>ProductKinds</name>
    <message>
        <source>Programa</source>
        <translation>Programa</translation>
    </message>
    <message>
        <source>Carrera</source>
        <translation>Curso superior</translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Curso</translation>
    </message>
    <message>
        <source>Bundle</source>
        <translation>Pacote</translation>
    </message>
</context>
<context>
    <name>ProductRow</name>
    <message>
        <source>Acciones</source>
        <translation>Ações</translation>
    </message>
</context>
<context>
    <name>ProductShareSheet</name>
    <message>
        <source>Compartir</source>
        <translation>Compartilhar</translation>
    </message>
    <message>
        <source>No se pudo obtener el enlace. Probá de nuevo.</source>
        <translation>Não foi possível obter o link. Tente de novo.</translation>
    </message>
    <message>
        <source>Enlace copiado</source>
        <translation>Link copiado</translation>
    </message>
    <message>
        <source>Copiar enlace</source>
        <translation>Copiar link</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>E-mail</translation>
    </message>
</context>
<context>
    <name>ProductShelf</name>
    <message>
        <source>Ver todo</source>
        <translation>Ver tudo</translation>
    </message>
    <message>
        <source>Anterior</source>
        <translation>Anterior</translation>
    </message>
    <message>
        <source>Siguiente</source>
        <translation>Próximo</translation>
    </message>
</context>
</TS>
