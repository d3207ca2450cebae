<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>LiveClassesScreen</name>
    <message>
        <source>Clases en vivo</source>
        <translation>Live classes</translation>
    </message>
    <message>
        <source>Las próximas clases de tus cursos.</source>
        <translation>The next classes of your courses.</translation>
    </message>
    <message>
        <source>Esto es un ejemplo</source>
        <translation>This is an example</translation>
    </message>
    <message>
        <source>Estas clases son inventadas. A las de tus cursos entrás desde el curso.</source>
        <translation>These classes are made up. You join those of your courses from the course.</translation>
    </message>
    <message>
        <source>No hay clases en vivo programadas</source>
        <translation>There are no live classes planned</translation>
    </message>
    <message>
        <source>A las clases de tus cursos entrás desde el curso.</source>
        <translation>You join your courses&apos; classes from the course.</translation>
    </message>
    <message>
        <source>Ver mis cursos</source>
        <translation>View my courses</translation>
    </message>
    <message>
        <source>%1 hs</source>
        <translation>%1</translation>
    </message>
    <message>
        <source>%1 min</source>
        <translation>%1 min</translation>
    </message>
    <message>
        <source>Entrar</source>
        <translation>Join</translation>
    </message>
</context>
</TS>
