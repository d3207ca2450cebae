<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>Files</name>
    <message>
        <source>No hay lugar en el disco.</source>
        <translation>There is no room on the disk.</translation>
    </message>
    <message>
        <source>No se puede escribir en %1.</source>
        <translation>%1 can&apos;t be written.</translation>
    </message>
</context>
</TS>
