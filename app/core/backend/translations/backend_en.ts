<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>HttpClient</name>
    <message>
        <source>No se pudo leer el archivo.</source>
        <translation>The file could not be read.</translation>
    </message>
    <message>
        <source>La transferencia se canceló.</source>
        <translation>The transfer was cancelled.</translation>
    </message>
</context>
</TS>
