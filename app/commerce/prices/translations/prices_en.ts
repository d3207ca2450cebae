<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>ExtensionRequestRow</name>
    <message>
        <source>Rechazar extensión</source>
        <translation>Decline extension</translation>
    </message>
    <message>
        <source>Motivo para el alumno (opcional)</source>
        <translation>Reason for the student (optional)</translation>
    </message>
    <message>
        <source>Rechazar</source>
        <translation>Decline</translation>
    </message>
    <message>
        <source>%1 · +%2 sin costo</source>
        <translation>%1 · +%2 free of charge</translation>
    </message>
    <message>
        <source>Pedida el %1</source>
        <translation>Requested on %1</translation>
    </message>
    <message>
        <source>vence el %1</source>
        <translation>ends on %1</translation>
    </message>
    <message>
        <source>Aprobada</source>
        <translation>Approved</translation>
    </message>
    <message>
        <source>nuevo vencimiento %1</source>
        <translation>new end %1</translation>
    </message>
    <message>
        <source>Rechazada</source>
        <translation>Declined</translation>
    </message>
    <message>
        <source>Aprobar</source>
        <translation>Approve</translation>
    </message>
</context>
<context>
    <name>ExtensionRequestsDialog</name>
    <message>
        <source>Solicitudes de extensión</source>
        <translation>Extension requests</translation>
    </message>
    <message>
        <source>No se pudieron cargar las solicitudes.</source>
        <translation>The requests couldn&apos;t be loaded.</translation>
    </message>
    <message>
        <source>No hay solicitudes de extensión.</source>
        <translation>There are no extension requests.</translation>
    </message>
</context>
<context>
    <name>ExtensionRequestsState</name>
    <message>
        <source>No se pudo resolver: %1</source>
        <translation>It couldn&apos;t be decided: %1</translation>
    </message>
    <message>
        <source>Otra persona ya la aprobó.</source>
        <translation>Somebody else has already approved it.</translation>
    </message>
    <message>
        <source>Otra persona ya la rechazó.</source>
        <translation>Somebody else has already declined it.</translation>
    </message>
</context>
<context>
    <name>ExtensionSettings</name>
    <message>
        <source>Extensión: la duración de cada opción va de 1 a 1200.</source>
        <translation>Extension: the length of each option goes from 1 to 1200.</translation>
    </message>
    <message>
        <source>Extensión: el precio de cada opción debe ser 0 o más.</source>
        <translation>Extension: the price of each option must be 0 or more.</translation>
    </message>
    <message>
        <source>Extensión: agregá al menos una opción.</source>
        <translation>Extension: add at least one option.</translation>
    </message>
    <message>
        <source>Extensión: los días de la ventana van de 0 a 180.</source>
        <translation>Extension: the days of the window go from 0 to 180.</translation>
    </message>
    <message>
        <source>Extensión: el máximo sin costo va de 1 a 50 (vacío = sin límite).</source>
        <translation>Extension: the maximum of free ones goes from 1 to 50 (empty = no limit).</translation>
    </message>
</context>
<context>
    <name>PlanExtensionFields</name>
    <message>
        <source>No se pudieron cargar las opciones de extensión</source>
        <translation>The extension options couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Permitir extender el acceso</source>
        <translation>Allow extending the access</translation>
    </message>
    <message>
        <source>El alumno inscripto puede sumar tiempo cerca del vencimiento, con costo o sin costo.</source>
        <translation>An enrolled student can add time near the end, for a price or for free.</translation>
    </message>
    <message>
        <source>Tiempo</source>
        <translation>Time</translation>
    </message>
    <message>
        <source>Unidad</source>
        <translation>Unit</translation>
    </message>
    <message>
        <source>Precio (%1)</source>
        <translation>Price (%1)</translation>
    </message>
    <message>
        <source>0 = sin costo</source>
        <translation>0 = free</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remove</translation>
    </message>
    <message>
        <source>Agregar opción</source>
        <translation>Add option</translation>
    </message>
    <message>
        <source>Cuándo se ofrece</source>
        <translation>When it is offered</translation>
    </message>
    <message>
        <source>Días antes del vencimiento</source>
        <translation>Days before the end</translation>
    </message>
    <message>
        <source>Días después del vencimiento</source>
        <translation>Days after the end</translation>
    </message>
    <message>
        <source>Opciones sin costo</source>
        <translation>Free options</translation>
    </message>
    <message>
        <source>Con aprobación</source>
        <translation>With approval</translation>
    </message>
    <message>
        <source>Directa</source>
        <translation>Direct</translation>
    </message>
    <message>
        <source>El alumno la pide y la institución la aprueba en Planes de precios → Solicitudes.</source>
        <translation>The student asks for it and the institution approves it in Pricing plans → Requests.</translation>
    </message>
    <message>
        <source>Se aplica en el acto, sin revisión.</source>
        <translation>It applies at once, without review.</translation>
    </message>
    <message>
        <source>Máximo por alumno</source>
        <translation>Maximum per student</translation>
    </message>
    <message>
        <source>Vacío = sin límite</source>
        <translation>Empty = no limit</translation>
    </message>
    <message>
        <source>Opción de extensión</source>
        <translation>Extension option</translation>
    </message>
</context>
<context>
    <name>PricingPlanCard</name>
    <message>
        <source>Extensión de acceso</source>
        <translation>Access extension</translation>
    </message>
    <message>
        <source>Editar</source>
        <translation>Edit</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Delete</translation>
    </message>
</context>
<context>
    <name>PricingPlanEditorDialog</name>
    <message>
        <source>Nuevo plan</source>
        <translation>New plan</translation>
    </message>
    <message>
        <source>Editar plan</source>
        <translation>Edit plan</translation>
    </message>
    <message>
        <source>Crear</source>
        <translation>Create</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Save</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>Ej: Matrícula Anual Postgrado BIM</source>
        <translation>E.g. Annual Enrolment Postgraduate BIM</translation>
    </message>
    <message>
        <source>Descripción (opcional)</source>
        <translation>Description (optional)</translation>
    </message>
    <message>
        <source>Modalidad</source>
        <translation>Format</translation>
    </message>
    <message>
        <source>Tiempo de acceso</source>
        <translation>Access time</translation>
    </message>
    <message>
        <source>Unidad</source>
        <translation>Unit</translation>
    </message>
    <message>
        <source>Precio</source>
        <translation>Price</translation>
    </message>
    <message>
        <source>Moneda</source>
        <translation>Currency</translation>
    </message>
    <message numerus="yes">
        <source>%n compras de este plan esperan su pago: conservan el precio y el tiempo con que se hicieron.</source>
        <translation>
            <numerusform>%n purchase under this plan awaits payment: it keeps the price and the time it was made with.</numerusform>
            <numerusform>%n purchases under this plan await payment: they keep the price and the time they were made with.</numerusform>
        </translation>
    </message>
    <message>
        <source>Plan &quot;%1&quot; guardado.</source>
        <translation>Plan &quot;%1&quot; saved.</translation>
    </message>
</context>
<context>
    <name>PricingPlanEditorState</name>
    <message>
        <source>guardar el plan de precios</source>
        <translation>save the pricing plan</translation>
    </message>
    <message>
        <source>Ya existe un plan con ese nombre.</source>
        <translation>There is already a plan with that name.</translation>
    </message>
    <message>
        <source>El tiempo de acceso debe estar entre 1 y 1200.</source>
        <translation>The access time must be between 1 and 1200.</translation>
    </message>
    <message>
        <source>El precio no puede ser negativo.</source>
        <translation>The price can&apos;t be negative.</translation>
    </message>
    <message>
        <source>Moneda no soportada.</source>
        <translation>Currency not supported.</translation>
    </message>
    <message>
        <source>No se pudo guardar: %1</source>
        <translation>It couldn&apos;t be saved: %1</translation>
    </message>
    <message>
        <source>El nombre debe tener al menos 3 caracteres.</source>
        <translation>The name needs at least 3 characters.</translation>
    </message>
    <message>
        <source>Ingresá un tiempo de acceso válido (entre 1 y 1200).</source>
        <translation>Enter a valid access time (between 1 and 1200).</translation>
    </message>
    <message>
        <source>Días</source>
        <translation>Days</translation>
    </message>
    <message>
        <source>Semanas</source>
        <translation>Weeks</translation>
    </message>
    <message>
        <source>Meses</source>
        <translation>Months</translation>
    </message>
    <message>
        <source>Años</source>
        <translation>Years</translation>
    </message>
    <message>
        <source>El plan se guardó, pero la extensión no: %1</source>
        <translation>The plan was saved, but not its extension: %1</translation>
    </message>
    <message>
        <source>Para cambiar la moneda tienen que estar a la vista los precios de la extensión.</source>
        <translation>The extension prices have to be in view before the currency can change.</translation>
    </message>
    <message>
        <source>Alguien más cambió la moneda de este plan a %1. Revisá los precios y guardá de nuevo.</source>
        <translation>Somebody else changed this plan&apos;s currency to %1. Check the prices and save again.</translation>
    </message>
    <message>
        <source>No tenés cuenta en %1: nadie lo va a poder pagar.</source>
        <translation>You have no account in %1: nobody can pay it.</translation>
    </message>
</context>
<context>
    <name>PricingPlansScreen</name>
    <message>
        <source>Eliminar plan</source>
        <translation>Delete plan</translation>
    </message>
    <message>
        <source>¿Eliminar el plan &quot;%1&quot;?</source>
        <translation>Delete the plan &quot;%1&quot;?</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Delete</translation>
    </message>
    <message>
        <source>Planes de precios</source>
        <translation>Pricing plans</translation>
    </message>
    <message>
        <source>Seleccioná una institución para gestionar planes.</source>
        <translation>Choose an institution to manage its plans.</translation>
    </message>
    <message>
        <source>Cada plan combina modalidad, tiempo de acceso y precio. Después se asigna a carreras, programas o cursos.</source>
        <translation>Each plan combines format, access time and price. It is then assigned to degrees, programmes or courses.</translation>
    </message>
    <message>
        <source>No se pudieron cargar los planes de precios</source>
        <translation>The pricing plans couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Todavía no creaste planes</source>
        <translation>You haven&apos;t created any plans yet</translation>
    </message>
    <message>
        <source>Cada plan combina modalidad, duración de acceso y precio.</source>
        <translation>Each plan combines format, access time and price.</translation>
    </message>
    <message>
        <source>Crear plan</source>
        <translation>Create plan</translation>
    </message>
    <message>
        <source>Solicitudes de extensión (%1)</source>
        <translation>Extension requests (%1)</translation>
    </message>
    <message>
        <source>Solicitudes de extensión</source>
        <translation>Extension requests</translation>
    </message>
    <message>
        <source>Nuevo plan</source>
        <translation>New plan</translation>
    </message>
</context>
<context>
    <name>PricingPlansScreenState</name>
    <message>
        <source>eliminar el plan de precios</source>
        <translation>delete the pricing plan</translation>
    </message>
    <message>
        <source>Plan &quot;%1&quot; eliminado.</source>
        <translation>Plan &quot;%1&quot; deleted.</translation>
    </message>
    <message>
        <source>No se pudo eliminar: %1</source>
        <translation>It couldn&apos;t be deleted: %1</translation>
    </message>
    <message numerus="yes">
        <source>%n productos se siguen vendiendo con él, por %1. Para que cambien de precio, asignales otro plan en Catálogo.</source>
        <translation>
            <numerusform>%n product goes on being sold under it, for %1. To change its price, give it another plan in Catalogue.</numerusform>
            <numerusform>%n products go on being sold under it, for %1. To change their price, give them another plan in Catalogue.</numerusform>
        </translation>
    </message>
</context>
</TS>
