<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>LiveClassesScreen</name>
    <message>
        <source>Clases en vivo</source>
        <translation>Aulas ao vivo</translation>
    </message>
    <message>
        <source>Las próximas clases de tus cursos.</source>
        <translation>As próximas aulas dos seus cursos.</translation>
    </message>
    <message>
        <source>Esto es un ejemplo</source>
        <translation>Isto é um exemplo</translation>
    </message>
    <message>
        <source>Estas clases son inventadas. A las de tus cursos entrás desde el curso.</source>
        <translation>Estas aulas são inventadas. Você entra nas dos seus cursos pelo curso.</translation>
    </message>
    <message>
        <source>No hay clases en vivo programadas</source>
        <translation>Não há aulas ao vivo programadas</translation>
    </message>
    <message>
        <source>A las clases de tus cursos entrás desde el curso.</source>
        <translation>Você entra nas aulas dos seus cursos pelo curso.</translation>
    </message>
    <message>
        <source>Ver mis cursos</source>
        <translation>Ver meus cursos</translation>
    </message>
    <message>
        <source>%1 hs</source>
        <translation>%1 h</translation>
    </message>
    <message>
        <source>%1 min</source>
        <translation>%1 min</translation>
    </message>
    <message>
        <source>Entrar</source>
        <translation>Entrar</translation>
    </message>
</context>
</TS>
