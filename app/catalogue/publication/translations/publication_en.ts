<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>PlanButton</name>
    <message>
        <source>Sin plan asignado</source>
        <translation>No plan assigned</translation>
    </message>
    <message>
        <source>(plan inactivo)</source>
        <translation>(inactive plan)</translation>
    </message>
    <message>
        <source>Cargando planes…</source>
        <translation>Loading plans…</translation>
    </message>
    <message>
        <source>Plan sin cargar</source>
        <translation>Plan not loaded</translation>
    </message>
    <message>
        <source>Plan de precios</source>
        <translation>Pricing plan</translation>
    </message>
    <message>
        <source>Sin plan asignado (deja de venderse)</source>
        <translation>No plan assigned (no longer sold)</translation>
    </message>
    <message>
        <source>Eliminado: %1</source>
        <translation>Deleted: %1</translation>
    </message>
</context>
<context>
    <name>PlanChooser</name>
    <message>
        <source>Plan de precios</source>
        <translation>Pricing plan</translation>
    </message>
    <message>
        <source>Sin plan asignado</source>
        <translation>No plan assigned</translation>
    </message>
    <message>
        <source>(plan inactivo)</source>
        <translation>(inactive plan)</translation>
    </message>
    <message>
        <source>Cargando planes…</source>
        <translation>Loading plans…</translation>
    </message>
    <message>
        <source>Plan sin cargar</source>
        <translation>Plan not loaded</translation>
    </message>
    <message>
        <source>Sin plan asignado (deja de venderse)</source>
        <translation>No plan assigned (no longer sold)</translation>
    </message>
    <message>
        <source>Eliminado: %1</source>
        <translation>Deleted: %1</translation>
    </message>
</context>
<context>
    <name>Publication</name>
    <message>
        <source>Plan asignado al curso.</source>
        <translation>Plan assigned to the course.</translation>
    </message>
    <message>
        <source>Plan desasignado del curso.</source>
        <translation>Plan withdrawn from the course.</translation>
    </message>
    <message>
        <source>Curso publicado en modo privado.</source>
        <translation>Course published privately.</translation>
    </message>
    <message>
        <source>Curso retirado de publicación.</source>
        <translation>Course no longer published.</translation>
    </message>
    <message>
        <source>Curso ahora visible en el Store público.</source>
        <translation>The course is now in the public Store.</translation>
    </message>
    <message>
        <source>Curso retirado del Store. Los alumnos inscriptos mantienen acceso.</source>
        <translation>Course removed from the Store. Enrolled students keep their access.</translation>
    </message>
    <message>
        <source>Plan asignado al programa.</source>
        <translation>Plan assigned to the programme.</translation>
    </message>
    <message>
        <source>Plan retirado del programa.</source>
        <translation>Plan withdrawn from the programme.</translation>
    </message>
    <message>
        <source>Programa publicado en modo privado.</source>
        <translation>Programme published privately.</translation>
    </message>
    <message>
        <source>Programa retirado de publicación.</source>
        <translation>Programme no longer published.</translation>
    </message>
    <message>
        <source>Programa ahora visible en el Store público.</source>
        <translation>The programme is now in the public Store.</translation>
    </message>
    <message>
        <source>Programa retirado del Store. Los alumnos inscriptos mantienen acceso.</source>
        <translation>Programme removed from the Store. Enrolled students keep their access.</translation>
    </message>
    <message>
        <source>Plan asignado a la carrera.</source>
        <translation>Plan assigned to the degree.</translation>
    </message>
    <message>
        <source>Plan retirado de la carrera.</source>
        <translation>Plan withdrawn from the degree.</translation>
    </message>
    <message>
        <source>Carrera publicada en modo privado.</source>
        <translation>Degree published privately.</translation>
    </message>
    <message>
        <source>Carrera retirada de publicación.</source>
        <translation>Degree no longer published.</translation>
    </message>
    <message>
        <source>Carrera ahora visible en el Store público.</source>
        <translation>The degree is now in the public Store.</translation>
    </message>
    <message>
        <source>Carrera retirada del Store. Los alumnos inscriptos mantienen acceso.</source>
        <translation>Degree removed from the Store. Enrolled students keep their access.</translation>
    </message>
    <message>
        <source>Plan asignado al bundle.</source>
        <translation>Plan assigned to the bundle.</translation>
    </message>
    <message>
        <source>Plan retirado del bundle.</source>
        <translation>Plan withdrawn from the bundle.</translation>
    </message>
    <message>
        <source>Bundle publicado en modo privado.</source>
        <translation>Bundle published privately.</translation>
    </message>
    <message>
        <source>Bundle retirado de publicación.</source>
        <translation>Bundle no longer published.</translation>
    </message>
    <message>
        <source>Bundle ahora visible en el Store público.</source>
        <translation>The bundle is now in the public Store.</translation>
    </message>
    <message>
        <source>Bundle retirado del Store. Los alumnos inscriptos mantienen acceso.</source>
        <translation>Bundle removed from the Store. Enrolled students keep their access.</translation>
    </message>
    <message>
        <source>Asigná un plan de precios antes de publicar el curso.</source>
        <translation>Assign a pricing plan before publishing the course.</translation>
    </message>
    <message>
        <source>El curso debe estar publicado antes de mostrarlo en el Store.</source>
        <translation>The course has to be published before it can be shown in the Store.</translation>
    </message>
    <message>
        <source>Asigná un plan de precios antes de publicar el programa.</source>
        <translation>Assign a pricing plan before publishing the programme.</translation>
    </message>
    <message>
        <source>El programa debe estar publicado antes de mostrarlo en el Store.</source>
        <translation>The programme has to be published before it can be shown in the Store.</translation>
    </message>
    <message>
        <source>Asigná un plan de precios antes de publicar la carrera.</source>
        <translation>Assign a pricing plan before publishing the degree.</translation>
    </message>
    <message>
        <source>La carrera debe estar publicada antes de mostrarla en el Store.</source>
        <translation>The degree has to be published before it can be shown in the Store.</translation>
    </message>
    <message>
        <source>Asigná un plan de precios antes de publicar el bundle.</source>
        <translation>Assign a pricing plan before publishing the bundle.</translation>
    </message>
    <message>
        <source>El bundle debe estar publicado antes de mostrarlo en el Store.</source>
        <translation>The bundle has to be published before it can be shown in the Store.</translation>
    </message>
    <message>
        <source>cambiar la publicación</source>
        <translation>change the publication</translation>
    </message>
    <message>
        <source>El curso debe estar aprobado antes de publicarse.</source>
        <translation>The course has to be approved before it is published.</translation>
    </message>
    <message>
        <source>El curso no tiene institución asignada.</source>
        <translation>The course belongs to no institution.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ya no está en el catálogo: otra persona lo retiró.</source>
        <translation>&quot;%1&quot; is no longer in the catalogue: somebody else removed it.</translation>
    </message>
    <message>
        <source>También termina su preventa.</source>
        <translation>Its presale ends as well.</translation>
    </message>
</context>
<context>
    <name>PublicationState</name>
    <message>
        <source>No se pudo asignar el plan.</source>
        <translation>The plan couldn&apos;t be assigned.</translation>
    </message>
    <message>
        <source>No se pudo cambiar la publicación.</source>
        <translation>The publication couldn&apos;t be changed.</translation>
    </message>
    <message>
        <source>No se pudo cambiar la visibilidad.</source>
        <translation>The visibility couldn&apos;t be changed.</translation>
    </message>
    <message>
        <source>Enlace copiado al portapapeles</source>
        <translation>Link copied to the clipboard</translation>
    </message>
    <message>
        <source>No se pudo generar el enlace. Probá de nuevo.</source>
        <translation>The link couldn&apos;t be made. Try again.</translation>
    </message>
    <message>
        <source>Guardado, pero Tavello lo tiene retirado: nadie lo ve ni lo compra hasta que vuelva.</source>
        <translation>Saved, but Tavello has withdrawn it: nobody sees or buys it until it is back.</translation>
    </message>
    <message>
        <source>Todavía no tiene cursos: nadie puede comprarlo hasta que los tenga.</source>
        <translation>It has no courses yet: nobody can buy it until it does.</translation>
    </message>
    <message>
        <source>Está vacío: nadie puede comprarlo. Retiralo de publicación para agregarle contenido.</source>
        <translation>It is empty: nobody can buy it. Unpublish it to add content.</translation>
    </message>
</context>
<context>
    <name>PublicationSwitches</name>
    <message>
        <source>Privado</source>
        <translation>Private</translation>
    </message>
    <message>
        <source>Retirar publicación (alumnos inscriptos mantienen acceso)</source>
        <translation>Withdraw the publication (enrolled students keep their access)</translation>
    </message>
    <message>
        <source>Publicar de manera privada (para quien tenga el enlace)</source>
        <translation>Publish privately (open to whoever has the link)</translation>
    </message>
    <message>
        <source>Asigná un plan para poder publicar.</source>
        <translation>Assign a plan to be able to publish.</translation>
    </message>
    <message>
        <source>Store</source>
        <translation>Store</translation>
    </message>
    <message>
        <source>Activá Privado primero.</source>
        <translation>Turn on Private first.</translation>
    </message>
    <message>
        <source>Quitar del Store público (alumnos inscriptos siguen teniendo acceso)</source>
        <translation>Remove from the public Store (enrolled students keep their access)</translation>
    </message>
    <message>
        <source>Mostrar en el Store público</source>
        <translation>Show in the public Store</translation>
    </message>
    <message>
        <source>Copiar enlace</source>
        <translation>Copy link</translation>
    </message>
    <message>
        <source>Compartir por WhatsApp</source>
        <translation>Share on WhatsApp</translation>
    </message>
    <message>
        <source>Su plan está inactivo: elegí otro para poder publicar.</source>
        <translation>Its plan is inactive: choose another one to publish it.</translation>
    </message>
    <message>
        <source>Compartir</source>
        <translation>Share</translation>
    </message>
    <message>
        <source>Asigná un plan de precios para publicar el programa.</source>
        <translation>Assign a pricing plan to publish the programme.</translation>
    </message>
</context>
<context>
    <name>StoreTermsDialog</name>
    <message>
        <source>Términos de publicación en el Store público</source>
        <translation>Terms for publishing in the public Store</translation>
    </message>
    <message>
        <source>Acepto los términos</source>
        <translation>I accept the terms</translation>
    </message>
    <message>
        <source>Rechazar</source>
        <translation>Decline</translation>
    </message>
    <message>
        <source>Versión %1</source>
        <translation>Version %1</translation>
    </message>
    <message>
        <source>Desplazate hasta el final para habilitar el botón Acepto.</source>
        <translation>Scroll to the end to be able to accept.</translation>
    </message>
</context>
<context>
    <name>StoreTermsState</name>
    <message>
        <source>No hay términos disponibles.</source>
        <translation>There are no terms available.</translation>
    </message>
    <message>
        <source>No se pudieron cargar los términos. Intentá nuevamente.</source>
        <translation>The terms couldn&apos;t be loaded. Try again.</translation>
    </message>
    <message>
        <source>No se pudo registrar la aceptación: %1</source>
        <translation>The acceptance couldn&apos;t be recorded: %1</translation>
    </message>
</context>
<context>
    <name>WithdrawnBadge</name>
    <message>
        <source>Retirado por Tavello</source>
        <translation>Withdrawn by Tavello</translation>
    </message>
</context>
</TS>
