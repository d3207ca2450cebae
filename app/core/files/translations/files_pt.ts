<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>Files</name>
    <message>
        <source>No hay lugar en el disco.</source>
        <translation>Não há espaço no disco.</translation>
    </message>
    <message>
        <source>No se puede escribir en %1.</source>
        <translation>Não é possível gravar em %1.</translation>
    </message>
</context>
</TS>
