<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>CatalogueCourseRow</name>
    <message>
        <source>Instructor: %1</source>
        <translation>Instructor: %1</translation>
    </message>
    <message>
        <source>Cargando…</source>
        <translation>Loading…</translation>
    </message>
    <message>
        <source>Ver curso</source>
        <translation>View course</translation>
    </message>
    <message>
        <source>Quitar del catálogo</source>
        <translation>Remove from the catalogue</translation>
    </message>
    <message>
        <source>Certificado</source>
        <translation>Certificate</translation>
    </message>
</context>
<context>
    <name>CatalogueCoursesScreen</name>
    <message>
        <source>Quitar del catálogo</source>
        <translation>Remove from the catalogue</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remove</translation>
    </message>
    <message>
        <source>Cursos del catálogo de venta. Asigná plan de precios y publicá en el Store privado o público.</source>
        <translation>Courses of the sales catalogue. Assign a pricing plan and publish privately or in the public Store.</translation>
    </message>
    <message>
        <source>No se pudieron cargar los cursos</source>
        <translation>The courses couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Elegí una institución para gestionar el catálogo de cursos.</source>
        <translation>Choose an institution to manage its catalogue of courses.</translation>
    </message>
    <message>
        <source>El catálogo está vacío</source>
        <translation>The catalogue is empty</translation>
    </message>
    <message>
        <source>Ningún curso coincide con &quot;%1&quot;</source>
        <translation>No courses match &quot;%1&quot;</translation>
    </message>
    <message>
        <source>Ir a Contenido propio</source>
        <translation>Go to Own content</translation>
    </message>
    <message>
        <source>Ingresar contenido</source>
        <translation>Add content</translation>
    </message>
    <message>
        <source>Propio</source>
        <translation>Own</translation>
    </message>
    <message>
        <source>Externo</source>
        <translation>External</translation>
    </message>
    <message>
        <source>No se pudieron cargar los planes de precios</source>
        <translation>The pricing plans couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Buscar curso por nombre…</source>
        <translation>Search courses by name…</translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation>Courses</translation>
    </message>
    <message numerus="yes">
        <source>%n cursos aprobados ya se pueden importar.</source>
        <translation>
            <numerusform>%n approved course can be imported now.</numerusform>
            <numerusform>%n approved courses can be imported now.</numerusform>
        </translation>
    </message>
    <message>
        <source>Los cursos entran al catálogo una vez aprobados. Creá uno en &quot;Contenido propio&quot;.</source>
        <translation>Courses enter the catalogue once they are approved. Create one in &quot;Own content&quot;.</translation>
    </message>
    <message>
        <source>Limpiar</source>
        <translation>Clear</translation>
    </message>
    <message>
        <source>Importar cursos</source>
        <translation>Import courses</translation>
    </message>
</context>
<context>
    <name>CatalogueCoursesScreenState</name>
    <message>
        <source>&quot;%1&quot; volvió al pool de aprobados.</source>
        <translation>&quot;%1&quot; is back among the approved ones.</translation>
    </message>
    <message>
        <source>¿Sacar &quot;%1&quot; del catálogo? Se desactivará la publicación, el plan asignado y el enlace de invitación. El curso vuelve al pool de aprobados; podés reincorporarlo después.</source>
        <translation>Remove &quot;%1&quot; from the catalogue? Its publication, its plan and its invitation link end. The course goes back to the approved ones, and you can import it again later.</translation>
    </message>
    <message numerus="yes">
        <source>%n alumnos inscriptos mantienen el acceso.</source>
        <translation>
            <numerusform>%n enrolled student keeps access.</numerusform>
            <numerusform>%n enrolled students keep their access.</numerusform>
        </translation>
    </message>
    <message>
        <source>No se pudo comprobar cuántos alumnos tiene. Los inscriptos mantienen el acceso.</source>
        <translation>How many students it has couldn&apos;t be checked. Those who are enrolled keep their access.</translation>
    </message>
</context>
<context>
    <name>CatalogueEntry</name>
    <message>
        <source>quitar el curso del catálogo</source>
        <translation>remove the course from the catalogue</translation>
    </message>
</context>
<context>
    <name>CourseImportState</name>
    <message>
        <source>No se pudo importar: %1</source>
        <translation>It couldn&apos;t be imported: %1</translation>
    </message>
    <message>
        <source>los cursos ya no están aprobados, o no tenés permisos.</source>
        <translation>the courses are no longer approved, or you have no permission.</translation>
    </message>
    <message numerus="yes">
        <source>%n cursos importados al catálogo.</source>
        <translation>
            <numerusform>%n course imported into the catalogue.</numerusform>
            <numerusform>%n courses imported into the catalogue.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n ya no están aprobados.</source>
        <translation>
            <numerusform>%n is no longer approved.</numerusform>
            <numerusform>%n are no longer approved.</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>ImportCoursesDialog</name>
    <message>
        <source>Importar contenido externo al catálogo</source>
        <translation>Import external content into the catalogue</translation>
    </message>
    <message>
        <source>Importar contenido propio al catálogo</source>
        <translation>Import own content into the catalogue</translation>
    </message>
    <message>
        <source>Importar seleccionados</source>
        <translation>Import selected</translation>
    </message>
    <message>
        <source>No hay cursos aprobados pendientes de incorporar.</source>
        <translation>There are no approved courses left to import.</translation>
    </message>
    <message>
        <source>Buscar curso por nombre…</source>
        <translation>Search courses by name…</translation>
    </message>
    <message>
        <source>Instructor: %1</source>
        <translation>Instructor: %1</translation>
    </message>
    <message numerus="yes">
        <source>%n seleccionados</source>
        <translation>
            <numerusform>%n selected</numerusform>
            <numerusform>%n selected</numerusform>
        </translation>
    </message>
    <message>
        <source>No se pudieron cargar los cursos</source>
        <translation>The courses couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Cargando…</source>
        <translation>Loading…</translation>
    </message>
</context>
</TS>
