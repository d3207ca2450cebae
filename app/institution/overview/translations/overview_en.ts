<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>OverviewScreen</name>
    <message>
        <source>Institución</source>
        <translation>Institution</translation>
    </message>
    <message>
        <source>Vista general de tu institución</source>
        <translation>Your institution at a glance</translation>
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
        <source>Cursos publicados</source>
        <translation>Published courses</translation>
    </message>
    <message>
        <source>Personal activo</source>
        <translation>Active staff</translation>
    </message>
    <message>
        <source>Alumnos inscriptos</source>
        <translation>Enrolled students</translation>
    </message>
    <message>
        <source>Plan actual</source>
        <translation>Current plan</translation>
    </message>
    <message>
        <source>Uso del plan %1</source>
        <translation>Use of the %1 plan</translation>
    </message>
    <message>
        <source>No se pudo leer el uso del plan</source>
        <translation>The plan&apos;s use couldn&apos;t be read</translation>
    </message>
    <message>
        <source>Accesos rápidos</source>
        <translation>Shortcuts</translation>
    </message>
    <message>
        <source>Contenido propio</source>
        <translation>Own content</translation>
    </message>
    <message>
        <source>Contenido externo</source>
        <translation>External content</translation>
    </message>
    <message>
        <source>Configuración</source>
        <translation>Settings</translation>
    </message>
    <message>
        <source>Sin plan</source>
        <translation>No plan</translation>
    </message>
</context>
<context>
    <name>OverviewState</name>
    <message>
        <source>Ilimitado</source>
        <translation>Unlimited</translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation>Courses</translation>
    </message>
    <message>
        <source>Administradores</source>
        <translation>Administrators</translation>
    </message>
    <message>
        <source>Coordinadores</source>
        <translation>Coordinators</translation>
    </message>
    <message>
        <source>Instructores</source>
        <translation>Instructors</translation>
    </message>
    <message>
        <source>Alumnos</source>
        <translation>Students</translation>
    </message>
</context>
</TS>
