<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>HttpClient</name>
    <message>
        <source>No se pudo leer el archivo.</source>
        <translation>Não foi possível ler o arquivo.</translation>
    </message>
    <message>
        <source>La transferencia se canceló.</source>
        <translation>A transferência foi cancelada.</translation>
    </message>
</context>
</TS>
