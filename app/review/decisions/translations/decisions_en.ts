<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>CourseDecisions</name>
    <message>
        <source>No tenés permisos para revisar este curso, o ya no existe.</source>
        <translation>You are not allowed to review this course, or it no longer exists.</translation>
    </message>
    <message>
        <source>Curso aprobado. Ya podés importarlo al catálogo.</source>
        <translation>Course approved. You can now import it into the catalogue.</translation>
    </message>
    <message>
        <source>No se pudo aprobar el curso: %1</source>
        <translation>The course couldn&apos;t be approved: %1</translation>
    </message>
    <message>
        <source>Curso devuelto al instructor con feedback.</source>
        <translation>Course sent back to the instructor with feedback.</translation>
    </message>
    <message>
        <source>No se pudo rechazar el curso: %1</source>
        <translation>The course couldn&apos;t be sent back: %1</translation>
    </message>
    <message>
        <source>No tenés permisos para cambiar este curso, o ya no existe.</source>
        <translation>You are not allowed to change this course, or it no longer exists.</translation>
    </message>
    <message>
        <source>Instructor desasignado del curso.</source>
        <translation>The course no longer has an instructor.</translation>
    </message>
    <message>
        <source>Instructor asignado al curso.</source>
        <translation>Instructor assigned to the course.</translation>
    </message>
    <message>
        <source>No se pudo asignar el instructor: %1</source>
        <translation>The instructor couldn&apos;t be assigned: %1</translation>
    </message>
    <message>
        <source>La propuesta ya no está pendiente: la retiró el instructor o la respondió otra persona.</source>
        <translation>The offer is no longer pending: the instructor has withdrawn it, or somebody else has answered it.</translation>
    </message>
    <message>
        <source>No tenés permisos para responder esta propuesta.</source>
        <translation>You are not allowed to answer this offer.</translation>
    </message>
    <message>
        <source>Propuesta aceptada. El curso queda para revisión.</source>
        <translation>Offer accepted. The course now waits for its review.</translation>
    </message>
    <message>
        <source>No se pudo aceptar la propuesta: %1</source>
        <translation>The offer couldn&apos;t be accepted: %1</translation>
    </message>
    <message>
        <source>Propuesta rechazada.</source>
        <translation>Offer declined.</translation>
    </message>
    <message>
        <source>No se pudo rechazar la propuesta: %1</source>
        <translation>The offer couldn&apos;t be declined: %1</translation>
    </message>
    <message>
        <source>Préstamo de &quot;%1&quot; terminado.</source>
        <translation>The loan of &quot;%1&quot; has ended.</translation>
    </message>
    <message numerus="yes">
        <source>%n alumnos tienen acceso vigente al curso, sea por inscripción directa, por un programa o por una carrera que lo incluye. Devolverlo ahora los dejaría sin acceso. Esperá a que terminen o resolvé esos accesos antes de terminar el préstamo.</source>
        <translation>
            <numerusform>%n student has access to the course, by their own enrolment or by a programme or degree that includes it. Giving it back now would leave them without it. Wait until they finish, or settle their access before you end the loan.</numerusform>
            <numerusform>%n students have access to the course, by their own enrolment or by a programme or degree that includes it. Giving it back now would leave them without it. Wait until they finish, or settle their access before you end the loan.</numerusform>
        </translation>
    </message>
    <message>
        <source>Hay alumnos con acceso vigente al curso, sea por inscripción directa, por un programa o por una carrera que lo incluye. Devolverlo ahora los dejaría sin acceso. Esperá a que terminen o resolvé esos accesos antes de terminar el préstamo.</source>
        <translation>There are students with access to the course, by their own enrolment or by a programme or degree that includes it. Giving it back now would leave them without it. Wait until they finish, or settle their access before you end the loan.</translation>
    </message>
    <message>
        <source>No se pudo terminar el préstamo: %1</source>
        <translation>The loan couldn&apos;t be ended: %1</translation>
    </message>
    <message numerus="yes">
        <source>No se puede eliminar: %n alumnos tienen acceso vigente, sea por inscripción directa, por un programa o por una carrera que lo incluye. Resolvé esos accesos primero.</source>
        <translation>
            <numerusform>It can&apos;t be deleted: %n student has access, by their own enrolment or by a programme or degree that includes it. Settle their access first.</numerusform>
            <numerusform>It can&apos;t be deleted: %n students have access, by their own enrolment or by a programme or degree that includes it. Settle their access first.</numerusform>
        </translation>
    </message>
    <message>
        <source>No se puede eliminar: el curso tiene acceso vigente, sea por inscripción directa, por un programa o por una carrera que lo incluye. Resolvé esos accesos primero.</source>
        <translation>It can&apos;t be deleted: students have access to the course, by their own enrolment or by a programme or degree that includes it. Settle their access first.</translation>
    </message>
    <message>
        <source>Curso &quot;%1&quot; eliminado definitivamente.</source>
        <translation>Course &quot;%1&quot; deleted for good.</translation>
    </message>
    <message>
        <source>No se pudo eliminar el curso: %1</source>
        <translation>The course couldn&apos;t be deleted: %1</translation>
    </message>
    <message>
        <source>Curso aprobado. Ya podés publicarlo desde el catálogo.</source>
        <translation>Course approved. You can now publish it from the catalogue.</translation>
    </message>
    <message>
        <source>Importar</source>
        <translation>Import</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>Publicado</source>
        <translation>Published</translation>
    </message>
    <message>
        <source>Contenido externo</source>
        <translation>External content</translation>
    </message>
    <message>
        <source>Instructor: sin asignar</source>
        <translation>Instructor: nobody</translation>
    </message>
    <message>
        <source>Instructor: otra persona</source>
        <translation>Instructor: somebody else</translation>
    </message>
    <message>
        <source>Carpetas sincronizadas que usa: %1</source>
        <translation>Synced folders in use: %1</translation>
    </message>
    <message>
        <source>Contenido: otro que el que revisaste</source>
        <translation>Content: not what you reviewed</translation>
    </message>
</context>
<context>
    <name>DeleteCourseQuestion</name>
    <message>
        <source>¿Eliminar &quot;%1&quot; definitivamente?</source>
        <translation>Delete &quot;%1&quot; for good?</translation>
    </message>
    <message>
        <source>Esta acción NO se puede deshacer. Se borra el curso y todo su contenido (capítulos, pasos, videos). Si tiene alumnos activos, no se podrá eliminar.</source>
        <translation>This can NOT be undone. The course is deleted with all that it holds (chapters, steps, videos). While it has students it can&apos;t be deleted.</translation>
    </message>
    <message numerus="yes">
        <source>Ahora %n alumnos tienen acceso.</source>
        <translation>
            <numerusform>Now %n student has access.</numerusform>
            <numerusform>Now %n students have access.</numerusform>
        </translation>
    </message>
    <message>
        <source>Ahora ningún alumno tiene acceso.</source>
        <translation>Now no student has access.</translation>
    </message>
    <message>
        <source>No se pudo comprobar si hay alumnos con acceso.</source>
        <translation>It couldn&apos;t be checked whether students have access.</translation>
    </message>
    <message>
        <source>Contando los alumnos con acceso…</source>
        <translation>Counting the students with access…</translation>
    </message>
    <message>
        <source>Eliminar definitivamente</source>
        <translation>Delete for good</translation>
    </message>
</context>
<context>
    <name>ReviewedCourseRow</name>
    <message>
        <source>Rechazar</source>
        <translation>Send back</translation>
    </message>
    <message>
        <source>Evolutivo</source>
        <translation>Evolving</translation>
    </message>
    <message>
        <source>Fijo</source>
        <translation>Fixed</translation>
    </message>
    <message>
        <source>Feedback enviado: %1</source>
        <translation>Feedback sent: %1</translation>
    </message>
    <message>
        <source>Revisar</source>
        <translation>Review</translation>
    </message>
    <message>
        <source>Configurar</source>
        <translation>Set up</translation>
    </message>
    <message>
        <source>Asignar instructor</source>
        <translation>Assign an instructor</translation>
    </message>
    <message>
        <source>Aprobar</source>
        <translation>Approve</translation>
    </message>
    <message>
        <source>Instructor asignado</source>
        <translation>Instructor in charge</translation>
    </message>
</context>
<context>
    <name>SendBackQuestion</name>
    <message>
        <source>Rechazar curso</source>
        <translation>Send the course back</translation>
    </message>
    <message>
        <source>El curso vuelve al instructor con tu feedback y queda bloqueado hasta que lo reenvíe corregido.</source>
        <translation>The course goes back to the instructor with your feedback, and stays blocked until it is sent again.</translation>
    </message>
    <message>
        <source>Feedback (mínimo 10 caracteres)</source>
        <translation>Feedback (at least 10 characters)</translation>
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
        <source>Está publicado: se retira de la venta con el rechazo, y se vuelve a publicar desde el catálogo una vez aprobado. Los alumnos inscriptos mantienen el acceso y ven las correcciones a medida que se hacen.</source>
        <translation>It is published: the rejection takes it off sale, and it is published again from the catalogue once approved. Enrolled students keep their access and see the corrections as they are made.</translation>
    </message>
</context>
</TS>
