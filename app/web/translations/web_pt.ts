<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>PlayerWindowChannel</name>
    <message>
        <source>Minimizar</source>
        <translation>Minimizar</translation>
    </message>
    <message>
        <source>Maximizar</source>
        <translation>Maximizar</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Fechar</translation>
    </message>
    <message>
        <source>Acá se ven tus clases.</source>
        <translation>Aqui você vê suas aulas.</translation>
    </message>
</context>
</TS>
