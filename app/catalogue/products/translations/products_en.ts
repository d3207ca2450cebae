<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>ComposedProduct</name>
    <message>
        <source>Creado el %1</source>
        <translation>Created on %1</translation>
    </message>
    <message>
        <source>%1, actualizado el %2</source>
        <translation>%1, updated on %2</translation>
    </message>
</context>
<context>
    <name>ComposedProductCard</name>
    <message>
        <source>Editar</source>
        <translation>Edit</translation>
    </message>
    <message>
        <source>Presentación en el Store</source>
        <translation>Presentation in the Store</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Delete</translation>
    </message>
    <message>
        <source>Certificado</source>
        <translation>Certificate</translation>
    </message>
</context>
<context>
    <name>Composition</name>
    <message>
        <source>guardar</source>
        <translation>save</translation>
    </message>
    <message>
        <source>eliminar el programa</source>
        <translation>delete the programme</translation>
    </message>
    <message>
        <source>eliminar la carrera</source>
        <translation>delete the degree</translation>
    </message>
    <message>
        <source>eliminar el bundle</source>
        <translation>delete the bundle</translation>
    </message>
    <message>
        <source>desvincular el curso</source>
        <translation>remove the course</translation>
    </message>
    <message>
        <source>desvincular el programa</source>
        <translation>remove the programme</translation>
    </message>
    <message>
        <source>quitar el contenido</source>
        <translation>remove the content</translation>
    </message>
    <message>
        <source>reordenar los cursos</source>
        <translation>put the courses in order</translation>
    </message>
    <message>
        <source>reordenar los programas</source>
        <translation>put the programmes in order</translation>
    </message>
    <message>
        <source>reordenar el contenido</source>
        <translation>put the content in order</translation>
    </message>
    <message>
        <source>El curso de prerequisito debe estar vinculado al mismo programa.</source>
        <translation>The required course has to be in the same programme.</translation>
    </message>
    <message>
        <source>El curso de prerequisito debe estar antes en el programa.</source>
        <translation>The required course has to come before it in the programme.</translation>
    </message>
    <message>
        <source>guardar el prerequisito</source>
        <translation>save the requirement</translation>
    </message>
    <message>
        <source>Ya existe un programa con ese nombre.</source>
        <translation>There is already a programme with that name.</translation>
    </message>
    <message>
        <source>Ya existe una carrera con ese nombre.</source>
        <translation>There is already a degree with that name.</translation>
    </message>
    <message>
        <source>La duración debe estar entre 1 y 240.</source>
        <translation>The length has to be between 1 and 240.</translation>
    </message>
    <message>
        <source>El tipo no corresponde al nivel académico elegido.</source>
        <translation>The kind doesn&apos;t fit the chosen academic level.</translation>
    </message>
    <message>
        <source>Solo se agregan programas y cursos de la institución.</source>
        <translation>Only the institution&apos;s programmes and courses can be added.</translation>
    </message>
    <message>
        <source>El bundle tiene alumnos: el tipo de contenido ya no se cambia.</source>
        <translation>The bundle has students: the kind of content can&apos;t be changed any more.</translation>
    </message>
    <message>
        <source>Bundle fijo y publicado: no se agregan ni se quitan contenidos. El orden sí se puede cambiar.</source>
        <translation>This bundle is fixed and published: nothing can be added or removed, but the order can be changed.</translation>
    </message>
    <message>
        <source>Ya está en el bundle.</source>
        <translation>It is in the bundle already.</translation>
    </message>
    <message>
        <source>Ese curso ya requiere este: ninguno de los dos se podría empezar.</source>
        <translation>That course already requires this one: neither could be started.</translation>
    </message>
    <message numerus="yes">
        <source>%n de ellos lo pagaron.</source>
        <translation>
            <numerusform>%n of them paid for it.</numerusform>
            <numerusform>%n of them paid for it.</numerusform>
        </translation>
    </message>
    <message>
        <source>&quot;%1&quot; ya no está disponible.</source>
        <translation>&quot;%1&quot; is no longer available.</translation>
    </message>
</context>
<context>
    <name>PartPickerDialog</name>
    <message>
        <source>Agregar cursos al programa</source>
        <translation>Add courses to the programme</translation>
    </message>
    <message>
        <source>Agregar programas</source>
        <translation>Add programmes</translation>
    </message>
    <message>
        <source>Agregar al bundle</source>
        <translation>Add to the bundle</translation>
    </message>
    <message>
        <source>Agregar (%1)</source>
        <translation>Add (%1)</translation>
    </message>
    <message>
        <source>Agregar</source>
        <translation>Add</translation>
    </message>
    <message>
        <source>Buscar por nombre…</source>
        <translation>Search by name…</translation>
    </message>
    <message>
        <source>Todos</source>
        <translation>All</translation>
    </message>
    <message>
        <source>Propios + Cesión</source>
        <translation>Own + transferred</translation>
    </message>
    <message>
        <source>Préstamo</source>
        <translation>On loan</translation>
    </message>
    <message>
        <source>Programas y cursos</source>
        <translation>Programmes and courses</translation>
    </message>
    <message>
        <source>Programas de formación</source>
        <translation>Training programmes</translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation>Courses</translation>
    </message>
    <message>
        <source>No se pudieron cargar los cursos.</source>
        <translation>The courses couldn&apos;t be loaded.</translation>
    </message>
    <message>
        <source>No se pudo cargar la lista</source>
        <translation>The list couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>No hay cursos que coincidan con el filtro.</source>
        <translation>No course fits the filter.</translation>
    </message>
    <message>
        <source>Nada para agregar.</source>
        <translation>Nothing to add.</translation>
    </message>
    <message>
        <source>Todos los cursos aprobados de la institución ya están vinculados a este programa, o todavía no hay cursos aprobados.</source>
        <translation>All approved courses of the institution are in this programme already, or there are none yet.</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>Tipo</source>
        <translation>Type</translation>
    </message>
    <message>
        <source>Programa</source>
        <translation>Programme</translation>
    </message>
    <message>
        <source>Cesión</source>
        <translation>Transferred</translation>
    </message>
    <message>
        <source>En catálogo</source>
        <translation>In the catalogue</translation>
    </message>
    <message>
        <source>Institucional</source>
        <translation>Institution&apos;s own</translation>
    </message>
    <message>
        <source>Duración</source>
        <translation>Length</translation>
    </message>
    <message>
        <source>Ver todos</source>
        <translation>Show all</translation>
    </message>
    <message>
        <source>No hay cursos disponibles.</source>
        <translation>There are no courses available.</translation>
    </message>
    <message>
        <source>No hay programas disponibles.</source>
        <translation>There are no programmes available.</translation>
    </message>
    <message>
        <source>Creá programas desde la pestaña &quot;Programas&quot; antes de asociarlos.</source>
        <translation>Create programmes under &quot;Programmes&quot; before you add them.</translation>
    </message>
</context>
<context>
    <name>ProductEditorDialog</name>
    <message>
        <source>Nuevo programa</source>
        <translation>New programme</translation>
    </message>
    <message>
        <source>Nueva carrera</source>
        <translation>New degree</translation>
    </message>
    <message>
        <source>Nuevo bundle</source>
        <translation>New bundle</translation>
    </message>
    <message>
        <source>Editar programa</source>
        <translation>Edit programme</translation>
    </message>
    <message>
        <source>Editar carrera</source>
        <translation>Edit degree</translation>
    </message>
    <message>
        <source>Editar bundle</source>
        <translation>Edit bundle</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Save</translation>
    </message>
    <message>
        <source>Crear</source>
        <translation>Create</translation>
    </message>
    <message>
        <source>Crear y configurar</source>
        <translation>Create and set up</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>Ej: Programa Básico de BIM</source>
        <translation>E.g. Basic BIM Programme</translation>
    </message>
    <message>
        <source>Ej: Maestría en BIM</source>
        <translation>E.g. Master in BIM</translation>
    </message>
    <message>
        <source>Nivel académico</source>
        <translation>Academic level</translation>
    </message>
    <message>
        <source>Tipo de carrera</source>
        <translation>Kind of degree</translation>
    </message>
    <message>
        <source>Elegí un nivel primero</source>
        <translation>Choose a level first</translation>
    </message>
    <message>
        <source>Duración</source>
        <translation>Length</translation>
    </message>
    <message>
        <source>Unidad</source>
        <translation>Unit</translation>
    </message>
    <message>
        <source>Descripción (opcional)</source>
        <translation>Description (optional)</translation>
    </message>
    <message>
        <source>Plan de precios</source>
        <translation>Pricing plan</translation>
    </message>
    <message>
        <source>Acceso: %1</source>
        <translation>Access: %1</translation>
    </message>
    <message>
        <source>Precio: %1</source>
        <translation>Price: %1</translation>
    </message>
    <message>
        <source>Si retirás el plan, el programa baja a no-publicado y deja de aparecer en el Store.</source>
        <translation>Without the plan the programme is no longer published and leaves the Store.</translation>
    </message>
    <message>
        <source>Si retirás el plan, la carrera baja a no-publicada y deja de aparecer en el Store.</source>
        <translation>Without the plan the degree is no longer published and leaves the Store.</translation>
    </message>
    <message>
        <source>Si retirás el plan, el bundle baja a no-publicado y deja de aparecer en el Store.</source>
        <translation>Without the plan the bundle is no longer published and leaves the Store.</translation>
    </message>
    <message>
        <source>Asigná un plan para poder publicar el programa. El plan define el precio y el tiempo de acceso del alumno.</source>
        <translation>Assign a plan to be able to publish the programme. The plan sets the price and how long the student has access.</translation>
    </message>
    <message>
        <source>Asigná un plan para poder publicar la carrera. El plan define el precio y el tiempo de acceso del alumno.</source>
        <translation>Assign a plan to be able to publish the degree. The plan sets the price and how long the student has access.</translation>
    </message>
    <message>
        <source>Asigná un plan para poder publicar el bundle. El plan define el precio y el tiempo de acceso del alumno.</source>
        <translation>Assign a plan to be able to publish the bundle. The plan sets the price and how long the student has access.</translation>
    </message>
    <message>
        <source>Sin plan (no se puede vender)</source>
        <translation>No plan (can&apos;t be sold)</translation>
    </message>
    <message>
        <source>Sin plan asignado</source>
        <translation>No plan assigned</translation>
    </message>
    <message>
        <source>El nombre y la descripción se ven en el Store y en la ficha del programa.</source>
        <translation>The name and the description are shown in the Store and on the programme&apos;s page.</translation>
    </message>
</context>
<context>
    <name>ProductEditorState</name>
    <message>
        <source>Poné un nombre.</source>
        <translation>Enter a name.</translation>
    </message>
    <message>
        <source>El nombre debe tener al menos 3 caracteres.</source>
        <translation>The name needs at least 3 characters.</translation>
    </message>
    <message>
        <source>Ingresá una duración válida (entre 1 y 240).</source>
        <translation>Enter a valid length (between 1 and 240).</translation>
    </message>
    <message>
        <source>Años</source>
        <translation>Years</translation>
    </message>
    <message>
        <source>Semestres</source>
        <translation>Semesters</translation>
    </message>
    <message>
        <source>Cuatrimestres</source>
        <translation>Four-month terms</translation>
    </message>
    <message>
        <source>Meses</source>
        <translation>Months</translation>
    </message>
    <message>
        <source>Comprobando si tiene alumnos…</source>
        <translation>Checking whether it has students…</translation>
    </message>
    <message>
        <source>No se pudo comprobar si tiene alumnos: el tipo de contenido no se cambia por ahora.</source>
        <translation>Whether it has students couldn&apos;t be checked: the kind of content can&apos;t be changed for now.</translation>
    </message>
    <message>
        <source>No se pudo guardar: %1</source>
        <translation>It couldn&apos;t be saved: %1</translation>
    </message>
    <message>
        <source>guardar</source>
        <translation>save</translation>
    </message>
    <message>
        <source>Tiene alumnos: el tipo de contenido ya no se cambia.</source>
        <translation>It has students: the kind of content can&apos;t be changed any more.</translation>
    </message>
</context>
<context>
    <name>ProductPartRow</name>
    <message>
        <source>Préstamo</source>
        <translation>On loan</translation>
    </message>
    <message>
        <source>Cesión</source>
        <translation>Transferred</translation>
    </message>
    <message numerus="yes">
        <source>Programa, %n cursos</source>
        <translation>
            <numerusform>Programme, %n course</numerusform>
            <numerusform>Programme, %n courses</numerusform>
        </translation>
    </message>
    <message>
        <source>Requiere: %1</source>
        <translation>Requires: %1</translation>
    </message>
    <message>
        <source>Requiere</source>
        <translation>Requires</translation>
    </message>
    <message>
        <source>Quitar del programa</source>
        <translation>Remove from the programme</translation>
    </message>
    <message>
        <source>Quitar de la carrera</source>
        <translation>Remove from the degree</translation>
    </message>
    <message>
        <source>Quitar del bundle</source>
        <translation>Remove from the bundle</translation>
    </message>
    <message>
        <source>Cambiar imagen en el programa</source>
        <translation>Change its image in the programme</translation>
    </message>
    <message>
        <source>Subir imagen para el programa</source>
        <translation>Upload an image for the programme</translation>
    </message>
    <message>
        <source>Quitar imagen</source>
        <translation>Remove image</translation>
    </message>
    <message>
        <source>La imagen de cada curso en &quot;Contenido&quot;, en la ficha del programa. Es opcional: si no cargás una, la tarjeta queda con un degradado. Apaisada (1280 × 720 sugerido), PNG, JPG o WEBP de hasta 3 MB.</source>
        <translation>The image of each course under &quot;Contents&quot; on the programme&apos;s page. It is optional: without one the card shows a gradient. Landscape (1280 × 720 suggested), PNG, JPG or WEBP of up to 3 MB.</translation>
    </message>
</context>
<context>
    <name>ProductPartsPanel</name>
    <message>
        <source>Quitar curso</source>
        <translation>Remove course</translation>
    </message>
    <message>
        <source>Quitar programa</source>
        <translation>Remove programme</translation>
    </message>
    <message>
        <source>Quitar del bundle</source>
        <translation>Remove from the bundle</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remove</translation>
    </message>
    <message numerus="yes">
        <source>%n cursos en total, sin repetir</source>
        <translation>
            <numerusform>%n course in all, each counted once</numerusform>
            <numerusform>%n courses in all, each counted once</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n cursos</source>
        <translation>
            <numerusform>%n course</numerusform>
            <numerusform>%n courses</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n programas</source>
        <translation>
            <numerusform>%n programme</numerusform>
            <numerusform>%n programmes</numerusform>
        </translation>
    </message>
    <message>
        <source>Agregar curso</source>
        <translation>Add course</translation>
    </message>
    <message>
        <source>Agregar programa</source>
        <translation>Add programme</translation>
    </message>
    <message>
        <source>Agregar programas o cursos</source>
        <translation>Add programmes or courses</translation>
    </message>
    <message>
        <source>Editar correlatividades</source>
        <translation>Edit requirements</translation>
    </message>
    <message>
        <source>Salir del modo edición de correlatividades</source>
        <translation>Stop editing requirements</translation>
    </message>
    <message>
        <source>Asignar un curso requerido a cada uno</source>
        <translation>Choose the course that each one requires</translation>
    </message>
    <message>
        <source>No se pudo leer el contenido</source>
        <translation>The contents couldn&apos;t be read</translation>
    </message>
    <message>
        <source>Este programa todavía no tiene cursos. Agregá del catálogo.</source>
        <translation>This programme has no courses yet. Add some from the catalogue.</translation>
    </message>
    <message>
        <source>No hay programas asociados a esta carrera.</source>
        <translation>This degree has no programmes.</translation>
    </message>
    <message>
        <source>Sin contenido todavía.</source>
        <translation>Nothing in it yet.</translation>
    </message>
    <message>
        <source>Bundle fijo y publicado: no se agregan ni se quitan contenidos. El orden sí se puede cambiar.</source>
        <translation>This bundle is fixed and published: nothing can be added or removed, but the order can be changed.</translation>
    </message>
    <message>
        <source>Todos</source>
        <translation>All</translation>
    </message>
    <message>
        <source>Propios + Cesión</source>
        <translation>Own + transferred</translation>
    </message>
    <message>
        <source>Préstamo</source>
        <translation>On loan</translation>
    </message>
    <message>
        <source>Quitá el filtro para reordenar.</source>
        <translation>Clear the filter to change the order.</translation>
    </message>
    <message>
        <source>Bundle fijo y publicado: así no se le agrega contenido. Retiralo de publicación con &quot;Privado&quot;, agregalo y volvé a publicarlo.</source>
        <translation>Fixed and published bundle: nothing can be added to it like this. Withdraw it with &quot;Private&quot;, add its content and publish it again.</translation>
    </message>
    <message>
        <source>Quitar imagen</source>
        <translation>Remove image</translation>
    </message>
    <message>
        <source>¿Quitar la imagen de &quot;%1&quot; en el programa? Para volver a usarla vas a tener que elegirla de nuevo.</source>
        <translation>Remove the image of &quot;%1&quot; in the programme? To use it again you will have to choose it anew.</translation>
    </message>
</context>
<context>
    <name>ProductPartsState</name>
    <message numerus="yes">
        <source>%n inscriptos</source>
        <translation>
            <numerusform>%n enrolled</numerusform>
            <numerusform>%n enrolled</numerusform>
        </translation>
    </message>
    <message>
        <source>— inscriptos</source>
        <translation>— enrolled</translation>
    </message>
    <message numerus="yes">
        <source>%n cursos agregados al programa.</source>
        <translation>
            <numerusform>%n course added to the programme.</numerusform>
            <numerusform>%n courses added to the programme.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n programas agregados a la carrera.</source>
        <translation>
            <numerusform>%n programme added to the degree.</numerusform>
            <numerusform>%n programmes added to the degree.</numerusform>
        </translation>
    </message>
    <message>
        <source>Agregado al bundle.</source>
        <translation>Added to the bundle.</translation>
    </message>
    <message>
        <source>Se agregaron %1. Error: %2</source>
        <translation>%1 were added. Error: %2</translation>
    </message>
    <message>
        <source>No se pudo agregar: %1</source>
        <translation>It couldn&apos;t be added: %1</translation>
    </message>
    <message>
        <source>No se pudo guardar la correlatividad: %1</source>
        <translation>The requirement couldn&apos;t be saved: %1</translation>
    </message>
    <message>
        <source>No se pudo reordenar: %1</source>
        <translation>The order couldn&apos;t be saved: %1</translation>
    </message>
    <message>
        <source>Ninguno</source>
        <translation>None</translation>
    </message>
    <message>
        <source>este curso</source>
        <translation>this course</translation>
    </message>
    <message>
        <source>¿Quitar &quot;%1&quot; del programa? El curso sigue disponible en el catálogo de la institución.</source>
        <translation>Remove &quot;%1&quot; from the programme? The course stays in the institution&apos;s catalogue.</translation>
    </message>
    <message>
        <source>¿Quitar &quot;%1&quot; de esta carrera? El programa sigue disponible en la institución.</source>
        <translation>Remove &quot;%1&quot; from this degree? The programme stays available at the institution.</translation>
    </message>
    <message>
        <source>¿Quitar &quot;%1&quot; del bundle?</source>
        <translation>Remove &quot;%1&quot; from the bundle?</translation>
    </message>
    <message>
        <source>No se pudo comprobar cuántos alumnos dejan de tener acceso.</source>
        <translation>How many students lose access couldn&apos;t be checked.</translation>
    </message>
    <message>
        <source>No se pudo leer en qué carreras se usa.</source>
        <translation>Which degrees use it couldn&apos;t be read.</translation>
    </message>
    <message>
        <source>No está asociado a ninguna carrera.</source>
        <translation>It isn&apos;t part of any degree.</translation>
    </message>
    <message>
        <source>Se usa en: %1</source>
        <translation>Used in: %1</translation>
    </message>
    <message numerus="yes">
        <source>El programa tiene %n alumnos inscriptos: dejan de tener acceso a este curso (salvo que lo tengan por otra inscripción).</source>
        <translation>
            <numerusform>The programme has %n enrolled student, who loses access to this course (unless another enrolment gives it).</numerusform>
            <numerusform>The programme has %n enrolled students, who lose access to this course (unless another enrolment gives it).</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>La carrera tiene %n alumnos inscriptos: dejan de tener acceso a este programa (salvo que lo tengan por otra inscripción).</source>
        <translation>
            <numerusform>The degree has %n enrolled student, who loses access to this programme (unless another enrolment gives it).</numerusform>
            <numerusform>The degree has %n enrolled students, who lose access to this programme (unless another enrolment gives it).</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>El bundle tiene %n alumnos inscriptos: dejan de tener acceso a esto (salvo que lo tengan por otra inscripción).</source>
        <translation>
            <numerusform>The bundle has %n enrolled student, who loses access to this (unless another enrolment gives it).</numerusform>
            <numerusform>The bundle has %n enrolled students, who lose access to this (unless another enrolment gives it).</numerusform>
        </translation>
    </message>
    <message>
        <source>un curso archivado</source>
        <translation>an archived course</translation>
    </message>
    <message>
        <source>Es de contenido fijo: al inscribirse se les prometió que queda como está publicado.</source>
        <translation>Its content is fixed: they were promised on enrolling that it stays as it is published.</translation>
    </message>
    <message numerus="yes">
        <source>También lo prometen los bundles fijos que lo incluyen: %n (%1).</source>
        <translation>
            <numerusform>A fixed bundle that includes it promises the same: %1.</numerusform>
            <numerusform>%n fixed bundles that include it promise the same: %1.</numerusform>
        </translation>
    </message>
    <message>
        <source>Deja de ser requisito para %1.</source>
        <translation>It is no longer required for %1.</translation>
    </message>
    <message numerus="yes">
        <source>%n compras esperan que valides su pago, y cuentan con esto.</source>
        <translation>
            <numerusform>%n purchase is waiting for you to confirm its payment, and counts on this.</numerusform>
            <numerusform>%n purchases are waiting for you to confirm their payment, and count on this.</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>ProductsScreen</name>
    <message>
        <source>Programas</source>
        <translation>Programmes</translation>
    </message>
    <message>
        <source>Los programas agrupan cursos. Abrí uno para ver y ordenar sus cursos.</source>
        <translation>Programmes are made up of courses. Open one to see its courses and put them in order.</translation>
    </message>
    <message>
        <source>Nuevo programa</source>
        <translation>New programme</translation>
    </message>
    <message>
        <source>Crear programa</source>
        <translation>Create programme</translation>
    </message>
    <message>
        <source>Todavía no creaste programas</source>
        <translation>You haven&apos;t created any programmes yet</translation>
    </message>
    <message>
        <source>Los programas agrupan cursos.</source>
        <translation>Programmes are made up of courses.</translation>
    </message>
    <message>
        <source>No se pudieron cargar los programas</source>
        <translation>The programmes couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Carreras</source>
        <translation>Degrees</translation>
    </message>
    <message>
        <source>Gestioná las carreras y los programas que las componen. Abrí una para ver y ordenar sus programas.</source>
        <translation>Manage the degrees and the programmes that make them up. Open one to see its programmes and put them in order.</translation>
    </message>
    <message>
        <source>Nueva carrera</source>
        <translation>New degree</translation>
    </message>
    <message>
        <source>Crear carrera</source>
        <translation>Create degree</translation>
    </message>
    <message>
        <source>Todavía no creaste carreras</source>
        <translation>You haven&apos;t created any degrees yet</translation>
    </message>
    <message>
        <source>Las carreras agrupan programas.</source>
        <translation>Degrees are made up of programmes.</translation>
    </message>
    <message>
        <source>No se pudieron cargar las carreras</source>
        <translation>The degrees couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Bundles</source>
        <translation>Bundles</translation>
    </message>
    <message>
        <source>Programas de formación y cursos sueltos en un solo producto, con un plan de precios (precio y duración del acceso).</source>
        <translation>Training programmes and single courses in one product, with one pricing plan (price and length of access).</translation>
    </message>
    <message>
        <source>Nuevo bundle</source>
        <translation>New bundle</translation>
    </message>
    <message>
        <source>Crear bundle</source>
        <translation>Create bundle</translation>
    </message>
    <message>
        <source>Todavía no hay bundles</source>
        <translation>There are no bundles yet</translation>
    </message>
    <message>
        <source>Un bundle junta programas y cursos y se vende con un plan de precios.</source>
        <translation>A bundle combines programmes and courses and is sold under one pricing plan.</translation>
    </message>
    <message>
        <source>No se pudieron cargar los bundles</source>
        <translation>The bundles couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Nada coincide con la búsqueda</source>
        <translation>Nothing matches the search</translation>
    </message>
    <message>
        <source>Limpiar</source>
        <translation>Clear</translation>
    </message>
    <message>
        <source>Buscar por nombre…</source>
        <translation>Search by name…</translation>
    </message>
    <message>
        <source>Eliminar programa</source>
        <translation>Delete programme</translation>
    </message>
    <message>
        <source>Eliminar carrera</source>
        <translation>Delete degree</translation>
    </message>
    <message>
        <source>Eliminar bundle</source>
        <translation>Delete bundle</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Delete</translation>
    </message>
    <message>
        <source>No se pudieron cargar los planes de precios</source>
        <translation>The pricing plans couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Seleccioná una institución para gestionar programas.</source>
        <translation>Choose an institution to manage its programmes.</translation>
    </message>
    <message>
        <source>Seleccioná una institución para gestionar carreras.</source>
        <translation>Choose an institution to manage its degrees.</translation>
    </message>
    <message>
        <source>Seleccioná una institución para gestionar bundles.</source>
        <translation>Choose an institution to manage its bundles.</translation>
    </message>
</context>
<context>
    <name>ProductsScreenState</name>
    <message>
        <source>¿Eliminar el programa &quot;%1&quot;? Los cursos no se tocan.</source>
        <translation>Delete the programme &quot;%1&quot;? Its courses stay.</translation>
    </message>
    <message>
        <source>¿Eliminar la carrera &quot;%1&quot;? Los programas no se tocan.</source>
        <translation>Delete the degree &quot;%1&quot;? Its programmes stay.</translation>
    </message>
    <message>
        <source>¿Eliminar &quot;%1&quot;? Los programas y cursos no se tocan.</source>
        <translation>Delete &quot;%1&quot;? The programmes and courses stay.</translation>
    </message>
    <message numerus="yes">
        <source>%n alumnos pierden el acceso que les da (no el que tengan por otra compra).</source>
        <translation>
            <numerusform>%n student loses the access that it gives (not what another purchase gives).</numerusform>
            <numerusform>%n students lose the access that it gives (not what another purchase gives).</numerusform>
        </translation>
    </message>
    <message>
        <source>No se pudo comprobar cuántos alumnos pierden el acceso.</source>
        <translation>How many students lose access couldn&apos;t be checked.</translation>
    </message>
    <message numerus="yes">
        <source>Este programa se usa en %n carreras (%1). Si lo eliminás, se desvincula automáticamente.</source>
        <translation>
            <numerusform>This programme is used in %n degree (%1). If you delete it, it is removed there too.</numerusform>
            <numerusform>This programme is used in %n degrees (%1). If you delete it, it is removed there too.</numerusform>
        </translation>
    </message>
    <message>
        <source>No se pudo comprobar en qué carreras se usa.</source>
        <translation>Which degrees use it couldn&apos;t be checked.</translation>
    </message>
    <message>
        <source>Programa &quot;%1&quot; eliminado.</source>
        <translation>Programme &quot;%1&quot; deleted.</translation>
    </message>
    <message>
        <source>Carrera &quot;%1&quot; eliminada.</source>
        <translation>Degree &quot;%1&quot; deleted.</translation>
    </message>
    <message>
        <source>Bundle &quot;%1&quot; eliminado.</source>
        <translation>Bundle &quot;%1&quot; deleted.</translation>
    </message>
    <message>
        <source>No se pudo eliminar: %1</source>
        <translation>It couldn&apos;t be deleted: %1</translation>
    </message>
    <message>
        <source>Sale también de los bundles que lo incluyen (%1). Lo conserva quien ya los tiene.</source>
        <translation>It also leaves the bundles that include it (%1). Whoever already has them keeps it.</translation>
    </message>
    <message>
        <source>No se pudo comprobar qué bundles lo incluyen.</source>
        <translation>It couldn&apos;t be checked which bundles include it.</translation>
    </message>
</context>
</TS>
