<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>CourseOfferRow</name>
    <message>
        <source>No se pudo comprobar si usa carpetas sincronizadas.</source>
        <translation>It couldn&apos;t be checked whether it uses synced folders.</translation>
    </message>
    <message numerus="yes">
        <source>Usa %n carpetas sincronizadas: lo que el instructor cambie o borre en ellas les llega a los alumnos. Si aceptás, la institución asume ese riesgo.</source>
        <translation>
            <numerusform>It uses a synced folder: what the instructor changes or deletes there reaches the students. If you accept, the institution takes that risk.</numerusform>
            <numerusform>It uses %n synced folders: what the instructor changes or deletes there reaches the students. If you accept, the institution takes that risk.</numerusform>
        </translation>
    </message>
    <message>
        <source>Cargando…</source>
        <translation>Loading…</translation>
    </message>
    <message>
        <source>Instructor: %1</source>
        <translation>Instructor: %1</translation>
    </message>
    <message>
        <source>Sin vencimiento</source>
        <translation>No end date</translation>
    </message>
    <message>
        <source>Vence el %1</source>
        <translation>Ends on %1</translation>
    </message>
    <message numerus="yes">
        <source>Cupo máximo: %n alumnos</source>
        <translation>
            <numerusform>At most %n student</numerusform>
            <numerusform>At most %n students</numerusform>
        </translation>
    </message>
    <message>
        <source>Rechazar</source>
        <translation>Decline</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>Accept</translation>
    </message>
    <message>
        <source>No se pudo leer el curso que te proponen.</source>
        <translation>The course you are being offered couldn&apos;t be read.</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Try again</translation>
    </message>
</context>
<context>
    <name>ExternalContentScreen</name>
    <message>
        <source>Contenido externo</source>
        <translation>External content</translation>
    </message>
    <message>
        <source>Cursos prestados por instructores externos asociados. Cada préstamo tiene vencimiento y cupo de alumnos definido.</source>
        <translation>Courses on loan from external instructors. Each loan has an end date and a number of places.</translation>
    </message>
    <message>
        <source>No se pudieron cargar los cursos</source>
        <translation>The courses couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>No se puede terminar el préstamo</source>
        <translation>The loan can&apos;t be ended</translation>
    </message>
    <message>
        <source>Entendido</source>
        <translation>Got it</translation>
    </message>
    <message>
        <source>Propuestas pendientes (%1)</source>
        <translation>Pending offers (%1)</translation>
    </message>
    <message>
        <source>Cursos prestados</source>
        <translation>Courses on loan</translation>
    </message>
    <message>
        <source>No hay cursos prestados. Cuando aceptes una propuesta de préstamo, el curso aparece acá.</source>
        <translation>There are no courses on loan. When you accept an offer of a loan, the course appears here.</translation>
    </message>
    <message>
        <source>Elegí una institución para ver su contenido externo.</source>
        <translation>Choose an institution to see its external content.</translation>
    </message>
    <message>
        <source>Instructor externo</source>
        <translation>External instructor</translation>
    </message>
    <message>
        <source>Instructor: %1</source>
        <translation>Instructor: %1</translation>
    </message>
    <message>
        <source>Cargando…</source>
        <translation>Loading…</translation>
    </message>
    <message>
        <source>Préstamo sin vencimiento</source>
        <translation>Loan without an end date</translation>
    </message>
    <message>
        <source>Vence %1</source>
        <translation>Ends %1</translation>
    </message>
    <message>
        <source>No se pudo comprobar el cupo</source>
        <translation>The number of places couldn&apos;t be checked</translation>
    </message>
    <message>
        <source>Cupo: %1/%2 alumnos</source>
        <translation>Places: %1 of %2 students</translation>
    </message>
    <message>
        <source>Cupo: %1 alumnos (sin límite de cupo)</source>
        <translation>Places: %1 students (no limit)</translation>
    </message>
    <message>
        <source>Terminar préstamo</source>
        <translation>End the loan</translation>
    </message>
    <message>
        <source>¿Terminar el préstamo de &quot;%1&quot;?</source>
        <translation>End the loan of &quot;%1&quot;?</translation>
    </message>
    <message>
        <source>El curso vuelve al instructor y deja de estar disponible para la institución. Solo se puede terminar si no hay alumnos activos.</source>
        <translation>The course goes back to the instructor and is no longer available to the institution. The loan can only end when there are no active students.</translation>
    </message>
    <message>
        <source>¿Rechazar la propuesta?</source>
        <translation>Decline the offer?</translation>
    </message>
    <message>
        <source>El instructor será notificado. El curso no ingresa a la institución.</source>
        <translation>The instructor will be told. The course doesn&apos;t come to the institution.</translation>
    </message>
    <message>
        <source>Rechazar</source>
        <translation>Decline</translation>
    </message>
</context>
</TS>
