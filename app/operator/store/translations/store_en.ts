<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>StoreModerationScreen</name>
    <message>
        <source>Desactivar institución</source>
        <translation>Disable institution</translation>
    </message>
    <message>
        <source>Desactivar curso</source>
        <translation>Disable course</translation>
    </message>
    <message>
        <source>(sin nombre)</source>
        <translation>(no name)</translation>
    </message>
    <message>
        <source>Esto retira TODOS los cursos de la institución del Store. Los alumnos inscriptos en cualquiera de ellos pierden acceso.</source>
        <translation>This removes ALL of the institution&apos;s courses from the Store. Students enrolled in any of them lose their access.</translation>
    </message>
    <message>
        <source>Esto retira el curso del Store. Los alumnos inscriptos pierden el acceso, según los términos aceptados por la institución.</source>
        <translation>This removes the course from the Store. Enrolled students lose their access, under the terms that the institution accepted.</translation>
    </message>
    <message>
        <source>Ej: Plagio detectado, denuncia DMCA, contenido engañoso, falta de calidad académica…</source>
        <translation>E.g.: plagiarism found, DMCA notice, misleading content, lack of academic quality…</translation>
    </message>
    <message>
        <source>Desactivar</source>
        <translation>Disable</translation>
    </message>
    <message>
        <source>Moderación del Store</source>
        <translation>Store moderation</translation>
    </message>
    <message>
        <source>Auditá cursos e instituciones publicadas en el Store público. Bloqueá lo que incumpla los términos.</source>
        <translation>Review courses and institutions in the public Store. Block what breaks the terms.</translation>
    </message>
    <message>
        <source>No se pudo leer lo publicado en el Store</source>
        <translation>What is in the Store couldn&apos;t be read</translation>
    </message>
    <message>
        <source>Nada coincide con la búsqueda</source>
        <translation>Nothing matches the search</translation>
    </message>
    <message>
        <source>No hay instituciones con catálogo activo en el Store.</source>
        <translation>No institution has anything in the Store.</translation>
    </message>
    <message>
        <source>No hay cursos publicados en el Store.</source>
        <translation>There are no courses in the Store.</translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation>Courses</translation>
    </message>
    <message>
        <source>Instituciones</source>
        <translation>Institutions</translation>
    </message>
    <message>
        <source>Buscar institución</source>
        <translation>Find an institution</translation>
    </message>
    <message>
        <source>Buscar curso o institución</source>
        <translation>Search course or institution</translation>
    </message>
    <message>
        <source>Desactivados</source>
        <translation>Disabled</translation>
    </message>
    <message>
        <source>No se pudo reactivar: %1</source>
        <translation>It couldn&apos;t be re-enabled: %1</translation>
    </message>
    <message>
        <source>Reactivar</source>
        <translation>Re-enable</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Course</translation>
    </message>
    <message>
        <source>Motivo: %1</source>
        <translation>Reason: %1</translation>
    </message>
    <message>
        <source>Institución</source>
        <translation>Institution</translation>
    </message>
    <message>
        <source>Alumnos</source>
        <translation>Students</translation>
    </message>
    <message numerus="yes">
        <source>%n alumnos</source>
        <translation>
            <numerusform>%n student</numerusform>
            <numerusform>%n students</numerusform>
        </translation>
    </message>
    <message>
        <source>Motivo</source>
        <translation>Reason</translation>
    </message>
    <message>
        <source>Desactivadas</source>
        <translation>Disabled</translation>
    </message>
</context>
<context>
    <name>StoreModerationState</name>
    <message>
        <source>Institución desactivada del Store.</source>
        <translation>Institution removed from the Store.</translation>
    </message>
    <message>
        <source>Institución reactivada en el Store.</source>
        <translation>Institution back in the Store.</translation>
    </message>
    <message>
        <source>Curso desactivado del Store.</source>
        <translation>Course removed from the Store.</translation>
    </message>
    <message>
        <source>Curso reactivado en el Store.</source>
        <translation>Course back in the Store.</translation>
    </message>
    <message>
        <source>Otra persona ya lo desactivó. Motivo: %1</source>
        <translation>Somebody else has already disabled it. Reason: %1</translation>
    </message>
    <message>
        <source>Motivo</source>
        <translation>Reason</translation>
    </message>
</context>
</TS>
