<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>EmptyLearning</name>
    <message>
        <source>Ir al Store</source>
        <translation>Go to the Store</translation>
    </message>
</context>
<context>
    <name>LearningRow</name>
    <message>
        <source>Repasar</source>
        <translation>Review</translation>
    </message>
    <message>
        <source>Empezar</source>
        <translation>Start</translation>
    </message>
    <message>
        <source>Continuar</source>
        <translation>Continue</translation>
    </message>
    <message>
        <source>%1 % de los pasos</source>
        <translation>%1% of the steps</translation>
    </message>
</context>
<context>
    <name>LearningSummaryScreen</name>
    <message>
        <source>Resumen</source>
        <translation>Overview</translation>
    </message>
    <message>
        <source>Todo lo que estás cursando, en un solo lugar.</source>
        <translation>Everything you&apos;re learning, in one place.</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Refresh</translation>
    </message>
    <message>
        <source>Carreras</source>
        <translation>Degrees</translation>
    </message>
    <message>
        <source>Programas</source>
        <translation>Programmes</translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation>Courses</translation>
    </message>
    <message>
        <source>Estás cursando</source>
        <translation>In progress</translation>
    </message>
    <message>
        <source>No estás cursando nada por ahora</source>
        <translation>You aren&apos;t learning anything right now</translation>
    </message>
    <message>
        <source>No se pudo cargar lo que estás cursando</source>
        <translation>What you&apos;re learning couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>En el Store hay cursos, programas y carreras para empezar.</source>
        <translation>The Store has courses, programmes and degrees to start with.</translation>
    </message>
    <message>
        <source>No se pudieron cargar tus bundles</source>
        <translation>Your bundles couldn&apos;t be loaded</translation>
    </message>
</context>
<context>
    <name>StudentCoursesScreen</name>
    <message>
        <source>Cursos</source>
        <translation>Courses</translation>
    </message>
    <message>
        <source>Todavía no tenés cursos</source>
        <translation>You have no courses yet</translation>
    </message>
    <message>
        <source>Cuando te inscribas en uno, lo vas a encontrar acá.</source>
        <translation>Once you enrol in one, you&apos;ll find it here.</translation>
    </message>
    <message>
        <source>No se pudo cargar lo que estás cursando</source>
        <translation>What you&apos;re learning couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Seguí donde quedaste.</source>
        <translation>Pick up where you left off.</translation>
    </message>
    <message>
        <source>Buscar un curso</source>
        <translation>Search for a course</translation>
    </message>
    <message>
        <source>Institución</source>
        <translation>Institution</translation>
    </message>
    <message>
        <source>Todas las instituciones</source>
        <translation>All institutions</translation>
    </message>
    <message>
        <source>Ningún curso coincide</source>
        <translation>No course matches</translation>
    </message>
    <message>
        <source>Probá con otra palabra o con otra institución.</source>
        <translation>Try another word or another institution.</translation>
    </message>
    <message>
        <source>Ver todos</source>
        <translation>Show all</translation>
    </message>
</context>
</TS>
