<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>CreateOwnCourseDialog</name>
    <message>
        <source>Sin asignar</source>
        <translation>Unassigned</translation>
    </message>
    <message>
        <source>Crear curso propio</source>
        <translation>Create your own course</translation>
    </message>
    <message>
        <source>Crear y configurar</source>
        <translation>Create and set up</translation>
    </message>
    <message>
        <source>Título del curso</source>
        <translation>Course title</translation>
    </message>
    <message>
        <source>Descripción (opcional)</source>
        <translation>Description (optional)</translation>
    </message>
    <message>
        <source>Instructor asignado (opcional)</source>
        <translation>Instructor in charge (optional)</translation>
    </message>
    <message>
        <source>No se pudieron cargar los instructores. Podés asignarlo después.</source>
        <translation>The instructors couldn&apos;t be loaded. You can choose one later.</translation>
    </message>
    <message>
        <source>Cargando…</source>
        <translation>Loading…</translation>
    </message>
</context>
<context>
    <name>OwnContentScreen</name>
    <message>
        <source>Contenido propio</source>
        <translation>Own content</translation>
    </message>
    <message>
        <source>Cursos creados por la institución o cedidos por instructores. Revisalos, aprobalos y luego importalos al catálogo para venderlos.</source>
        <translation>Courses created by the institution or transferred to it by instructors. Review and approve them, then import them into the catalogue to sell them.</translation>
    </message>
    <message>
        <source>Crear curso propio</source>
        <translation>Create your own course</translation>
    </message>
    <message>
        <source>No se pudieron cargar los cursos</source>
        <translation>The courses couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Elegí una institución para ver su contenido propio.</source>
        <translation>Choose an institution to see its own content.</translation>
    </message>
    <message>
        <source>Ningún curso coincide con la búsqueda.</source>
        <translation>No course matches the search.</translation>
    </message>
    <message>
        <source>Todavía no hay contenido propio. Creá tu primer curso.</source>
        <translation>There is no content of your own yet. Create your first course.</translation>
    </message>
    <message>
        <source>Ver todos</source>
        <translation>Show all</translation>
    </message>
    <message>
        <source>Estado de la revisión</source>
        <translation>Review status</translation>
    </message>
    <message>
        <source>Todos los estados</source>
        <translation>All statuses</translation>
    </message>
    <message>
        <source>En revisión</source>
        <translation>In review</translation>
    </message>
    <message>
        <source>Cambios pedidos</source>
        <translation>Changes requested</translation>
    </message>
    <message>
        <source>Borrador</source>
        <translation>Draft</translation>
    </message>
    <message>
        <source>Aprobado</source>
        <translation>Approved</translation>
    </message>
    <message>
        <source>No se pudieron cargar los instructores</source>
        <translation>The instructors couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Sin asignar</source>
        <translation>Unassigned</translation>
    </message>
    <message>
        <source>(instructor inactivo)</source>
        <translation>(inactive instructor)</translation>
    </message>
    <message>
        <source>Instructor: %1</source>
        <translation>Instructor: %1</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Delete</translation>
    </message>
    <message>
        <source>Cargando instructores…</source>
        <translation>Loading instructors…</translation>
    </message>
    <message>
        <source>Instructor</source>
        <translation>Instructor</translation>
    </message>
    <message>
        <source>Todos los instructores</source>
        <translation>All instructors</translation>
    </message>
</context>
<context>
    <name>OwnContentScreenState</name>
    <message>
        <source>No se pudo crear el curso: %1</source>
        <translation>The course couldn&apos;t be created: %1</translation>
    </message>
    <message>
        <source>El título debe tener al menos 3 caracteres.</source>
        <translation>The title needs at least 3 characters.</translation>
    </message>
</context>
</TS>
