<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>ContinueCard</name>
    <message>
        <source>Seguí donde quedaste</source>
        <translation>Pick up where you left off</translation>
    </message>
    <message>
        <source>Continuar</source>
        <translation>Continue</translation>
    </message>
    <message>
        <source>Empezar</source>
        <translation>Start</translation>
    </message>
    <message>
        <source>Para empezar</source>
        <translation>To start</translation>
    </message>
    <message>
        <source>%1 % de los pasos</source>
        <translation>%1% of the steps</translation>
    </message>
</context>
<context>
    <name>StudentHomeScreen</name>
    <message>
        <source>Hola, %1</source>
        <translation>Hello, %1</translation>
    </message>
    <message>
        <source>Inicio</source>
        <translation>Home</translation>
    </message>
    <message>
        <source>No se pudo cargar lo que estás cursando</source>
        <translation>What you&apos;re learning couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Estás cursando</source>
        <translation>In progress</translation>
    </message>
    <message>
        <source>Horas de estudio</source>
        <translation>Study time</translation>
    </message>
    <message>
        <source>De video visto</source>
        <translation>Video watched</translation>
    </message>
    <message>
        <source>Trabajos prácticos</source>
        <translation>Assignments</translation>
    </message>
    <message>
        <source>aprobados</source>
        <translation>passed</translation>
    </message>
    <message numerus="yes">
        <source>%n en corrección</source>
        <translation>
            <numerusform>%n being graded</numerusform>
            <numerusform>%n being graded</numerusform>
        </translation>
    </message>
    <message>
        <source>Todavía no estás cursando nada</source>
        <translation>You aren&apos;t learning anything yet</translation>
    </message>
    <message>
        <source>En el Store hay cursos, programas y carreras para empezar.</source>
        <translation>The Store has courses, programmes and degrees to start with.</translation>
    </message>
    <message>
        <source>Cursos en marcha</source>
        <translation>Courses in progress</translation>
    </message>
    <message numerus="yes">
        <source>Ver los %n</source>
        <translation>
            <numerusform>See all %n</numerusform>
            <numerusform>See all %n</numerusform>
        </translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Refresh</translation>
    </message>
    <message>
        <source>No se pudo ver dónde quedaste</source>
        <translation>Where you left off couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>aprobado</source>
        <translation>passed</translation>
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
        <source>No se pudieron leer</source>
        <translation>They couldn&apos;t be read</translation>
    </message>
</context>
</TS>
