<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>OperatorHomeScreen</name>
    <message>
        <source>Inicio</source>
        <translation>Home</translation>
    </message>
    <message>
        <source>Vista general de la plataforma</source>
        <translation>Overview of the platform</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Refresh</translation>
    </message>
    <message>
        <source>No se pudo contar</source>
        <translation>Couldn&apos;t be counted</translation>
    </message>
    <message>
        <source>Instituciones activas</source>
        <translation>Active institutions</translation>
    </message>
    <message>
        <source>Excluye operadoras</source>
        <translation>Not counting the operator</translation>
    </message>
    <message>
        <source>Usuarios activos</source>
        <translation>Active users</translation>
    </message>
    <message>
        <source>Operadores, personal, alumnos e instructores</source>
        <translation>Operators, staff, students and instructors</translation>
    </message>
    <message>
        <source>En línea ahora</source>
        <translation>Online now</translation>
    </message>
    <message>
        <source>Con la app abierta</source>
        <translation>With the app open</translation>
    </message>
    <message>
        <source>Instituciones recientes</source>
        <translation>Recent institutions</translation>
    </message>
    <message>
        <source>Instituciones</source>
        <translation>Institutions</translation>
    </message>
    <message>
        <source>No se pudieron cargar las instituciones recientes</source>
        <translation>The recent institutions couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Todavía no hay instituciones creadas.</source>
        <translation>There are no institutions yet.</translation>
    </message>
    <message>
        <source>Accesos rápidos</source>
        <translation>Shortcuts</translation>
    </message>
    <message>
        <source>Planes de la plataforma</source>
        <translation>Platform plans</translation>
    </message>
    <message>
        <source>Sin nombre</source>
        <translation>No name</translation>
    </message>
    <message>
        <source>Sin plan</source>
        <translation>No plan</translation>
    </message>
</context>
</TS>
