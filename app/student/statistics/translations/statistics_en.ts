<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>StudentStatisticsScreen</name>
    <message>
        <source>Estadísticas</source>
        <translation>Statistics</translation>
    </message>
    <message>
        <source>No se pudo cargar lo que estás cursando</source>
        <translation>What you&apos;re learning couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Tu tiempo de estudio</source>
        <translation>Your study time</translation>
    </message>
    <message>
        <source>Esto es un ejemplo: el tiempo de cada día todavía no se registra.</source>
        <translation>This is an example: the time of each day isn&apos;t recorded yet.</translation>
    </message>
    <message>
        <source>El tiempo de cada día todavía no se registra. Cuánto video viste en total está en Inicio.</source>
        <translation>The time of each day isn&apos;t recorded yet. How much video you have watched in total is on the home page.</translation>
    </message>
    <message>
        <source>Hoy</source>
        <translation>Today</translation>
    </message>
    <message>
        <source>%1 % que la semana anterior</source>
        <translation>%1% on last week</translation>
    </message>
    <message>
        <source>Últimos 30 días</source>
        <translation>Last 30 days</translation>
    </message>
    <message>
        <source>Días seguidos</source>
        <translation>Days in a row</translation>
    </message>
    <message>
        <source>%1 h</source>
        <translation>%1 h</translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation>Courses</translation>
    </message>
    <message>
        <source>Todavía no estás cursando nada</source>
        <translation>You aren&apos;t learning anything yet</translation>
    </message>
    <message>
        <source>%1 %</source>
        <translation>%1%</translation>
    </message>
    <message>
        <source>Entregas</source>
        <translation>Submissions</translation>
    </message>
    <message>
        <source>No se pudieron cargar tus trabajos prácticos</source>
        <translation>Your assignments couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Trabajos prácticos</source>
        <translation>Assignments</translation>
    </message>
    <message>
        <source>Aprobados</source>
        <translation>Passed</translation>
    </message>
    <message>
        <source>En corrección</source>
        <translation>Being graded</translation>
    </message>
    <message>
        <source>Tus cursos no tienen trabajos prácticos.</source>
        <translation>Your courses have no assignments.</translation>
    </message>
    <message>
        <source>Trabajo práctico</source>
        <translation>Assignment</translation>
    </message>
    <message>
        <source>Nota</source>
        <translation>Grade</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>Carreras, programas y bundles</source>
        <translation>Degrees, programmes and bundles</translation>
    </message>
    <message>
        <source>No se pudieron cargar tus bundles</source>
        <translation>Your bundles couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Capítulos</source>
        <translation>Chapters</translation>
    </message>
    <message>
        <source>Cuánto te falta de cada capítulo está dentro de cada curso.</source>
        <translation>How much of each chapter is left is shown in each course.</translation>
    </message>
    <message>
        <source>Pasos completados</source>
        <translation>Steps completed</translation>
    </message>
</context>
<context>
    <name>StudyTime</name>
    <message>
        <source>%1 min</source>
        <translation>%1 min</translation>
    </message>
    <message>
        <source>%1 h</source>
        <translation>%1 h</translation>
    </message>
    <message>
        <source>%1 h %2 min</source>
        <translation>%1 h %2 min</translation>
    </message>
</context>
</TS>
