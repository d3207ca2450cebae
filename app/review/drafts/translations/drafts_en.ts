<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>ChangeList</name>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>Descripción</source>
        <translation>Description</translation>
    </message>
    <message>
        <source>Modalidad</source>
        <translation>Format</translation>
    </message>
    <message>
        <source>Sincrónico</source>
        <translation>Live</translation>
    </message>
    <message>
        <source>Híbrido</source>
        <translation>Hybrid</translation>
    </message>
    <message>
        <source>Asincrónico</source>
        <translation>Self-paced</translation>
    </message>
    <message>
        <source>(sin descripción)</source>
        <translation>(no description)</translation>
    </message>
    <message numerus="yes">
        <source>Cambios de ficha (%n campos)</source>
        <translation>
            <numerusform>Changes to the details (%n field)</numerusform>
            <numerusform>Changes to the details (%n fields)</numerusform>
        </translation>
    </message>
    <message>
        <source>Esto es lo que ven los alumnos en el curso. Se aplica al aprobar.</source>
        <translation>This is what students see of the course. It applies once approved.</translation>
    </message>
    <message>
        <source>Antes</source>
        <translation>Before</translation>
    </message>
    <message>
        <source>Ahora</source>
        <translation>Now</translation>
    </message>
    <message>
        <source>Archivos y enlaces del curso</source>
        <translation>Course files and links</translation>
    </message>
    <message>
        <source>Se agrega: %1</source>
        <translation>Added: %1</translation>
    </message>
    <message>
        <source>Se quita: %1</source>
        <translation>Removed: %1</translation>
    </message>
    <message>
        <source>Enlace: %1</source>
        <translation>Link: %1</translation>
    </message>
    <message>
        <source>Archivo: %1</source>
        <translation>File: %1</translation>
    </message>
    <message>
        <source>archivo</source>
        <translation>file</translation>
    </message>
</context>
<context>
    <name>DraftReviewScreen</name>
    <message>
        <source>¿Aprobar este borrador?</source>
        <translation>Approve this draft?</translation>
    </message>
    <message>
        <source>Aprobar</source>
        <translation>Approve</translation>
    </message>
    <message>
        <source>Rechazar con feedback</source>
        <translation>Send back with feedback</translation>
    </message>
    <message>
        <source>El borrador vuelve al instructor con tu feedback. Quedará editable para que corrija y reenvíe a revisión.</source>
        <translation>The draft goes back to the instructor with your feedback, who can correct it and send it again.</translation>
    </message>
    <message>
        <source>Feedback al instructor</source>
        <translation>Feedback for the instructor</translation>
    </message>
    <message>
        <source>Explicá qué hay que cambiar...</source>
        <translation>Explain what has to change...</translation>
    </message>
    <message>
        <source>Rechazar</source>
        <translation>Send back</translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Course</translation>
    </message>
    <message>
        <source>Instructor: %1</source>
        <translation>Instructor: %1</translation>
    </message>
    <message>
        <source>Enviado: %1</source>
        <translation>Sent: %1</translation>
    </message>
    <message>
        <source>Volver a Cambios pendientes</source>
        <translation>Back to Pending changes</translation>
    </message>
    <message>
        <source>No se pudo abrir el borrador</source>
        <translation>The draft couldn&apos;t be opened</translation>
    </message>
    <message>
        <source>El instructor volvió a enviar este borrador</source>
        <translation>The instructor has sent this draft again</translation>
    </message>
    <message>
        <source>Todavía no se decidió nada. Esto es lo que manda ahora.</source>
        <translation>Nothing has been decided yet. This is what they send now.</translation>
    </message>
    <message>
        <source>Este borrador incluye la ficha del curso, pero no se pudo cargar el curso publicado para compararla. Recargá antes de aprobar.</source>
        <translation>This draft includes the course&apos;s details, but the published course couldn&apos;t be loaded to compare them. Reload before you approve.</translation>
    </message>
    <message>
        <source>No se pudo cargar el curso publicado para compararlo. Recargá antes de aprobar.</source>
        <translation>The published course couldn&apos;t be loaded to compare it. Reload before you approve.</translation>
    </message>
    <message>
        <source>Recargar</source>
        <translation>Reload</translation>
    </message>
    <message>
        <source>No se pudieron leer los archivos y enlaces del curso: puede haber cambios que acá no se ven.</source>
        <translation>The course&apos;s files and links couldn&apos;t be read: there may be changes that you don&apos;t see here.</translation>
    </message>
    <message>
        <source>Versión actual</source>
        <translation>Current version</translation>
    </message>
    <message>
        <source>Borrador propuesto</source>
        <translation>Proposed draft</translation>
    </message>
    <message>
        <source>Capítulos y pasos</source>
        <translation>Chapters and steps</translation>
    </message>
    <message>
        <source>Capítulo %1</source>
        <translation>Chapter %1</translation>
    </message>
    <message numerus="yes">
        <source>%n pasos</source>
        <translation>
            <numerusform>%n step</numerusform>
            <numerusform>%n steps</numerusform>
        </translation>
    </message>
    <message>
        <source>El borrador no tiene capítulos.</source>
        <translation>The draft has no chapters.</translation>
    </message>
    <message>
        <source>La versión publicada no tiene capítulos.</source>
        <translation>The published version has no chapters.</translation>
    </message>
    <message>
        <source>No se pudo cargar la versión publicada.</source>
        <translation>The published version couldn&apos;t be loaded.</translation>
    </message>
    <message>
        <source>Seleccioná un paso para ver su contenido.</source>
        <translation>Select a step to see what it holds.</translation>
    </message>
    <message>
        <source>Los cambios pasarán a la versión publicada y los alumnos los verán.</source>
        <translation>The changes go into the published version, and the students will see them.</translation>
    </message>
    <message>
        <source>Los pasos eliminados se borran junto con el progreso de los alumnos que los completaron.</source>
        <translation>Steps that were removed are deleted together with the progress of the students who completed them.</translation>
    </message>
    <message>
        <source>Esta acción es irreversible.</source>
        <translation>This can&apos;t be undone.</translation>
    </message>
</context>
<context>
    <name>DraftReviewScreenState</name>
    <message>
        <source>El borrador modifica la estructura de un curso fijo con alumnos activos. No se puede aprobar.</source>
        <translation>The draft changes the structure of a fixed course that has students. It can&apos;t be approved.</translation>
    </message>
    <message>
        <source>El borrador ya no está disponible.</source>
        <translation>The draft is no longer available.</translation>
    </message>
    <message>
        <source>El borrador ya no está en revisión.</source>
        <translation>The draft is no longer in review.</translation>
    </message>
    <message>
        <source>El feedback debe tener al menos 10 caracteres.</source>
        <translation>The feedback needs at least 10 characters.</translation>
    </message>
    <message>
        <source>No tenés permisos para revisar este borrador.</source>
        <translation>You are not allowed to review this draft.</translation>
    </message>
    <message>
        <source>El curso todavía no está aprobado.</source>
        <translation>The course has not been approved yet.</translation>
    </message>
    <message>
        <source>El borrador no existe o ya no está disponible.</source>
        <translation>The draft doesn&apos;t exist or is no longer available.</translation>
    </message>
    <message>
        <source>No se pudo aprobar el borrador: %1</source>
        <translation>The draft couldn&apos;t be approved: %1</translation>
    </message>
    <message>
        <source>Borrador rechazado. El instructor recibió tu feedback.</source>
        <translation>Draft sent back. The instructor has your feedback.</translation>
    </message>
    <message>
        <source>No se pudo rechazar el borrador: %1</source>
        <translation>The draft couldn&apos;t be sent back: %1</translation>
    </message>
    <message>
        <source>Borrador aprobado. El curso ya tiene los cambios.</source>
        <translation>Draft approved. The course has the changes now.</translation>
    </message>
</context>
<context>
    <name>PendingDraftsScreen</name>
    <message>
        <source>Cambios pendientes</source>
        <translation>Pending changes</translation>
    </message>
    <message>
        <source>Borradores enviados por instructores esperando tu revisión. Aprobalos para publicarlos o devolvelos con feedback.</source>
        <translation>Drafts that instructors have sent and that wait for your review. Approve them to publish them, or send them back with feedback.</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Refresh</translation>
    </message>
    <message>
        <source>No se pudieron cargar los cambios pendientes.</source>
        <translation>The pending changes couldn&apos;t be loaded.</translation>
    </message>
    <message>
        <source>No hay cambios pendientes de revisión.</source>
        <translation>No changes wait for review.</translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Course</translation>
    </message>
    <message>
        <source>Instructor: %1</source>
        <translation>Instructor: %1</translation>
    </message>
    <message>
        <source>Enviado el %1</source>
        <translation>Sent on %1</translation>
    </message>
</context>
<context>
    <name>PendingDraftsScreenState</name>
    <message>
        <source>No hay institución activa.</source>
        <translation>No institution is selected.</translation>
    </message>
</context>
<context>
    <name>StepDetail</name>
    <message>
        <source>Prerequisito</source>
        <translation>Required</translation>
    </message>
    <message>
        <source>Vista previa gratuita</source>
        <translation>Free preview</translation>
    </message>
</context>
<context>
    <name>StepSummary</name>
    <message>
        <source>Artículo vacío.</source>
        <translation>Empty article.</translation>
    </message>
    <message>
        <source>Artículo con contenido.</source>
        <translation>Article with content.</translation>
    </message>
    <message>
        <source>Sin video asignado.</source>
        <translation>No video assigned.</translation>
    </message>
    <message>
        <source>Video asociado.</source>
        <translation>Video assigned.</translation>
    </message>
    <message>
        <source>Sin PDF cargado.</source>
        <translation>No PDF uploaded.</translation>
    </message>
    <message>
        <source>PDF: %1</source>
        <translation>PDF: %1</translation>
    </message>
    <message numerus="yes">
        <source>%n preguntas.</source>
        <translation>
            <numerusform>%n question.</numerusform>
            <numerusform>%n questions.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n archivos para descargar.</source>
        <translation>
            <numerusform>%n file to download.</numerusform>
            <numerusform>%n files to download.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n carpetas para descargar.</source>
        <translation>
            <numerusform>%n folder to download.</numerusform>
            <numerusform>%n folders to download.</numerusform>
        </translation>
    </message>
    <message>
        <source>Sin enlace de sala.</source>
        <translation>No link to the room.</translation>
    </message>
    <message>
        <source>Sala configurada.</source>
        <translation>Room set up.</translation>
    </message>
    <message>
        <source>Inicio: %1</source>
        <translation>Start: %1</translation>
    </message>
    <message>
        <source>Clase en vivo sin fecha programada.</source>
        <translation>Live class without a date.</translation>
    </message>
    <message>
        <source>Programada: %1</source>
        <translation>Scheduled: %1</translation>
    </message>
    <message>
        <source>Trabajo práctico sin definir.</source>
        <translation>Assignment not defined yet.</translation>
    </message>
    <message>
        <source>TP: %1</source>
        <translation>Assignment: %1</translation>
    </message>
    <message>
        <source>Fecha límite: por fecha, sin fecha cargada.</source>
        <translation>Deadline: by date, but no date is set.</translation>
    </message>
    <message>
        <source>Fecha límite: %1</source>
        <translation>Deadline: %1</translation>
    </message>
    <message numerus="yes">
        <source>Fecha límite: %n días desde que el alumno accede.</source>
        <translation>
            <numerusform>Deadline: %n day after the student gets access.</numerusform>
            <numerusform>Deadline: %n days after the student gets access.</numerusform>
        </translation>
    </message>
    <message>
        <source>Fecha límite: sin límite.</source>
        <translation>Deadline: none.</translation>
    </message>
    <message>
        <source>Sin enunciado.</source>
        <translation>No instructions.</translation>
    </message>
    <message>
        <source>Enunciado: %1</source>
        <translation>Instructions: %1</translation>
    </message>
    <message>
        <source>Paso de tipo &quot;%1&quot;.</source>
        <translation>Step of type &quot;%1&quot;.</translation>
    </message>
    <message>
        <source>Descripción: %1</source>
        <translation>Description: %1</translation>
    </message>
</context>
</TS>
