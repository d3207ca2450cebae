<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>ChapterCard</name>
    <message>
        <source>Abriendo…</source>
        <translation>Opening…</translation>
    </message>
    <message>
        <source>Abrir el capítulo</source>
        <translation>Open the chapter</translation>
    </message>
    <message numerus="yes">
        <source>%1 · %n pasos</source>
        <translation>
            <numerusform>%1 · %n step</numerusform>
            <numerusform>%1 · %n steps</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>CourseNextStep</name>
    <message>
        <source>Llegaste al final</source>
        <translation>You&apos;ve reached the end</translation>
    </message>
    <message>
        <source>Empezás con</source>
        <translation>First up</translation>
    </message>
    <message>
        <source>Seguís con</source>
        <translation>Up next</translation>
    </message>
    <message>
        <source>Ver trabajos prácticos</source>
        <translation>View assignments</translation>
    </message>
    <message>
        <source>Repasar el curso</source>
        <translation>Review the course</translation>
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
        <source>Tu certificado ya está listo.</source>
        <translation>Your certificate is ready.</translation>
    </message>
    <message>
        <source>Ver certificado</source>
        <translation>View certificate</translation>
    </message>
</context>
<context>
    <name>CourseProgress</name>
    <message>
        <source>guardar tu avance</source>
        <translation>save your progress</translation>
    </message>
</context>
<context>
    <name>CourseProgressCard</name>
    <message>
        <source>Avance del curso: %1</source>
        <translation>Course progress: %1</translation>
    </message>
    <message numerus="yes">
        <source>%n capítulos</source>
        <translation>
            <numerusform>%n chapter</numerusform>
            <numerusform>%n chapters</numerusform>
        </translation>
    </message>
    <message>
        <source>Todavía no hay un estado para este curso</source>
        <translation>There is no status for this course yet</translation>
    </message>
    <message>
        <source>Va a aparecer cuando empieces a avanzar.</source>
        <translation>It will appear as you make progress.</translation>
    </message>
    <message>
        <source>Ver trabajos prácticos</source>
        <translation>View assignments</translation>
    </message>
</context>
<context>
    <name>CourseScreen</name>
    <message>
        <source>Volver</source>
        <translation>Back</translation>
    </message>
    <message>
        <source>Ya no tenés acceso a este curso</source>
        <translation>You no longer have access to this course</translation>
    </message>
    <message>
        <source>Si creés que es un error, consultá a tu institución.</source>
        <translation>If you think this is a mistake, ask your institution.</translation>
    </message>
    <message>
        <source>No se pudo abrir el curso</source>
        <translation>The course couldn&apos;t be opened</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Try again</translation>
    </message>
    <message numerus="yes">
        <source>No se pudo guardar tu avance en los últimos %n pasos. Revisá tu conexión y reintentá.</source>
        <translation>
            <numerusform>Your progress in the last step couldn&apos;t be saved. Check your connection and try again.</numerusform>
            <numerusform>Your progress in the last %n steps couldn&apos;t be saved. Check your connection and try again.</numerusform>
        </translation>
    </message>
    <message>
        <source>Contenido del curso</source>
        <translation>Course content</translation>
    </message>
    <message>
        <source>Este curso todavía no tiene contenido.</source>
        <translation>This course has no content yet.</translation>
    </message>
    <message>
        <source>No se pudo leer toda la información de este curso.</source>
        <translation>Not everything about this course could be read.</translation>
    </message>
    <message>
        <source>Tu certificado</source>
        <translation>Your certificate</translation>
    </message>
    <message>
        <source>Este curso todavía no se abre</source>
        <translation>This course doesn&apos;t open yet</translation>
    </message>
</context>
<context>
    <name>CourseScreenState</name>
    <message numerus="yes">
        <source>Completaste %1 de %n pasos obligatorios</source>
        <translation>
            <numerusform>You&apos;ve completed %1 of %n required step</numerusform>
            <numerusform>You&apos;ve completed %1 of %n required steps</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Completaste %1 de %n pasos</source>
        <translation>
            <numerusform>You&apos;ve completed %1 of %n step</numerusform>
            <numerusform>You&apos;ve completed %1 of %n steps</numerusform>
        </translation>
    </message>
    <message>
        <source>Completaste todos los pasos obligatorios</source>
        <translation>You&apos;ve completed every required step</translation>
    </message>
    <message>
        <source>Completaste todos los pasos</source>
        <translation>You&apos;ve completed every step</translation>
    </message>
</context>
<context>
    <name>Grading</name>
    <message>
        <source>Aprobado</source>
        <translation>Passed</translation>
    </message>
    <message>
        <source>Desaprobado</source>
        <translation>Failed</translation>
    </message>
    <message>
        <source>En revisión</source>
        <translation>In review</translation>
    </message>
    <message>
        <source>No completado</source>
        <translation>Not completed</translation>
    </message>
    <message numerus="yes">
        <source>Faltan %n trabajos prácticos</source>
        <translation>
            <numerusform>%n assignment to go</numerusform>
            <numerusform>%n assignments to go</numerusform>
        </translation>
    </message>
    <message>
        <source>En curso</source>
        <translation>In progress</translation>
    </message>
    <message>
        <source>Un trabajo práctico obligatorio quedó desaprobado.</source>
        <translation>A required assignment was failed.</translation>
    </message>
    <message>
        <source>Entregaste todos los trabajos prácticos obligatorios. Falta la corrección del instructor.</source>
        <translation>You&apos;ve handed in all required assignments. Your instructor still has to grade them.</translation>
    </message>
    <message>
        <source>Venció tu acceso al curso antes de completarlo.</source>
        <translation>Your access ended before you completed the course.</translation>
    </message>
    <message numerus="yes">
        <source>Venció tu acceso y quedaron %n trabajos prácticos obligatorios sin entregar.</source>
        <translation>
            <numerusform>Your access ended with %n required assignment not handed in.</numerusform>
            <numerusform>Your access ended with %n required assignments not handed in.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n trabajos prácticos obligatorios sin entregar</source>
        <translation>
            <numerusform>%n required assignment to hand in</numerusform>
            <numerusform>%n required assignments to hand in</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n esperando corrección</source>
        <translation>
            <numerusform>%n waiting to be graded</numerusform>
            <numerusform>%n waiting to be graded</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n pasos obligatorios sin completar</source>
        <translation>
            <numerusform>%n required step to complete</numerusform>
            <numerusform>%n required steps to complete</numerusform>
        </translation>
    </message>
    <message>
        <source>Te queda: %1.</source>
        <translation>Still to do: %1.</translation>
    </message>
</context>
</TS>
