<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>InstructorDashboardScreen</name>
    <message>
        <source>En revisión</source>
        <translation>In review</translation>
    </message>
    <message>
        <source>Hola, %1</source>
        <translation>Hello, %1</translation>
    </message>
    <message>
        <source>Inicio</source>
        <translation>Home</translation>
    </message>
    <message>
        <source>Cursos publicados</source>
        <translation>Published courses</translation>
    </message>
    <message>
        <source>Videos en biblioteca</source>
        <translation>Videos in the library</translation>
    </message>
    <message>
        <source>Alumnos activos</source>
        <translation>Active students</translation>
    </message>
    <message>
        <source>Consultas sin respuesta</source>
        <translation>Unanswered questions</translation>
    </message>
    <message>
        <source>Actividad</source>
        <translation>Activity</translation>
    </message>
    <message>
        <source>Mis cursos</source>
        <translation>My courses</translation>
    </message>
    <message>
        <source>No se pudieron cargar tus cursos.</source>
        <translation>Your courses couldn&apos;t be loaded.</translation>
    </message>
    <message>
        <source>Consultas</source>
        <translation>Questions</translation>
    </message>
    <message>
        <source>Foros</source>
        <translation>Forums</translation>
    </message>
    <message>
        <source>No se pudieron cargar las consultas.</source>
        <translation>The questions couldn&apos;t be loaded.</translation>
    </message>
    <message>
        <source>No hay consultas sin responder.</source>
        <translation>There are no unanswered questions.</translation>
    </message>
    <message>
        <source>Todavía no creaste cursos</source>
        <translation>You haven&apos;t created any courses yet</translation>
    </message>
    <message>
        <source>Un curso empieza como borrador tuyo: nadie más lo ve hasta que lo ofrezcas a una institución.</source>
        <translation>A course starts as your draft: nobody else sees it until you offer it to an institution.</translation>
    </message>
    <message>
        <source>Crear un curso</source>
        <translation>Create a course</translation>
    </message>
    <message>
        <source>No se pudieron leer</source>
        <translation>They couldn&apos;t be read</translation>
    </message>
</context>
</TS>
