<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>InstitutionBillingCard</name>
    <message>
        <source>Facturación del plan</source>
        <translation>Plan billing</translation>
    </message>
    <message>
        <source>No se pudo leer la facturación</source>
        <translation>The billing couldn&apos;t be read</translation>
    </message>
    <message>
        <source>Plan asignado a mano. Con la fecha cargada, 7 días después del vencimiento la institución se suspende sola. Mensual admite cursos, programas y carreras de hasta 3 meses.</source>
        <translation>Plan assigned by hand. With the date set, the institution is suspended by itself 7 days after it. Monthly allows courses, programmes and degrees of up to 3 months.</translation>
    </message>
    <message>
        <source>Mensual</source>
        <translation>Monthly</translation>
    </message>
    <message>
        <source>Anual</source>
        <translation>Yearly</translation>
    </message>
    <message>
        <source>Pagado hasta…</source>
        <translation>Paid until…</translation>
    </message>
    <message>
        <source>Pagado hasta (inclusive)</source>
        <translation>Paid until (inclusive)</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Save</translation>
    </message>
    <message>
        <source>Suspender la institución</source>
        <translation>Suspend the institution</translation>
    </message>
    <message>
        <source>Pasaron más de 7 días desde esa fecha: la institución se suspende apenas la guardes.</source>
        <translation>More than 7 days have gone by since that date: the institution is suspended as soon as you save it.</translation>
    </message>
    <message>
        <source>Guardar y suspender</source>
        <translation>Save and suspend</translation>
    </message>
    <message>
        <source>Paga el plan %1, pero tiene asignado otro: valen los límites del asignado, y la tarjeta sigue pagando %1.</source>
        <translation>It pays for the %1 plan but has been assigned another one: the limits of the assigned plan apply, and the card goes on paying for %1.</translation>
    </message>
</context>
<context>
    <name>InstitutionBillingState</name>
    <message>
        <source>anual</source>
        <translation>yearly</translation>
    </message>
    <message>
        <source>mensual</source>
        <translation>monthly</translation>
    </message>
    <message>
        <source>Paga con tarjeta por Stripe (%1, estado: %2). El período lo maneja Stripe; último período cobrado hasta el %3.</source>
        <translation>Pays by card through Stripe (%1, status: %2). Stripe manages the period; last period charged until %3.</translation>
    </message>
    <message>
        <source>Paga con tarjeta por Stripe (%1, estado: %2). El período lo maneja Stripe.</source>
        <translation>Pays by card through Stripe (%1, status: %2). Stripe manages the period.</translation>
    </message>
    <message>
        <source>SUSPENDIDA desde el %1</source>
        <translation>SUSPENDED since %1</translation>
    </message>
    <message>
        <source>SUSPENDIDA</source>
        <translation>SUSPENDED</translation>
    </message>
    <message>
        <source>alumnos hasta el %1</source>
        <translation>students until %1</translation>
    </message>
    <message>
        <source>ARCHIVADA</source>
        <translation>ARCHIVED</translation>
    </message>
    <message>
        <source>se archiva el %1</source>
        <translation>archived on %1</translation>
    </message>
    <message>
        <source>Tiene publicados cursos, programas o carreras de más de 3 meses: solo puede ser anual.</source>
        <translation>It has published courses, programmes or degrees of more than 3 months: it can only be yearly.</translation>
    </message>
    <message>
        <source>La institución paga por Stripe: el período lo maneja Stripe.</source>
        <translation>The institution pays through Stripe: Stripe manages the period.</translation>
    </message>
    <message>
        <source>Solo un operador puede hacer esto.</source>
        <translation>Only the platform&apos;s operator can do this.</translation>
    </message>
    <message>
        <source>Elegí la fecha &quot;pagado hasta&quot;.</source>
        <translation>Choose the &quot;paid until&quot; date.</translation>
    </message>
    <message>
        <source>Facturación guardada: %1, pagado hasta el %2.</source>
        <translation>Billing saved: %1, paid until %2.</translation>
    </message>
</context>
<context>
    <name>InstitutionPlanTab</name>
    <message>
        <source>Error al cargar el catálogo de planes</source>
        <translation>The plan catalogue couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Plan Operadora</source>
        <translation>Operator&apos;s plan</translation>
    </message>
    <message>
        <source>Esta institución opera la plataforma Tavello. El plan Operadora solo se asigna desde la base de datos y no se puede modificar desde acá.</source>
        <translation>This institution runs the Tavello platform. The operator&apos;s plan is assigned in the database alone and can&apos;t be changed here.</translation>
    </message>
    <message>
        <source>Plan actual: %1</source>
        <translation>Current plan: %1</translation>
    </message>
    <message>
        <source>Cambiar plan a:</source>
        <translation>Change plan to:</translation>
    </message>
    <message>
        <source>%1 (%2)  ·  %3</source>
        <translation>%1 (%2)  ·  %3</translation>
    </message>
    <message>
        <source>Sin plan (quitar plan)</source>
        <translation>No plan (remove it)</translation>
    </message>
    <message>
        <source>Congela la gestión del admin hasta asignar un plan nuevo. Alumnos y datos intactos.</source>
        <translation>Freezes the administrators&apos; management until a new plan is assigned. Students and data stay as they are.</translation>
    </message>
    <message>
        <source>Comparación</source>
        <translation>Comparison</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Aplicar cambio de plan</source>
        <translation>Apply plan change</translation>
    </message>
    <message>
        <source>Quitar plan</source>
        <translation>Remove plan</translation>
    </message>
    <message>
        <source>Confirmar cambio de plan</source>
        <translation>Confirm plan change</translation>
    </message>
    <message>
        <source>Aplicar</source>
        <translation>Apply</translation>
    </message>
    <message>
        <source>Alguien más cambió el plan mientras tanto. Revisalo antes de cambiarlo.</source>
        <translation>Somebody else changed the plan meanwhile. Check it before you change it.</translation>
    </message>
    <message>
        <source>La tabla tvlo_plans está vacía</source>
        <translation>The tvlo_plans table is empty</translation>
    </message>
    <message>
        <source>Corré la migración 20260703170000_tvlo_plans.sql en el SQL Editor de Supabase para crear y seedear el catálogo.</source>
        <translation>Run the migration 20260703170000_tvlo_plans.sql in Supabase&apos;s SQL Editor to create and seed the catalogue.</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Try again</translation>
    </message>
    <message>
        <source>Todas las funciones están habilitadas.</source>
        <translation>All features are enabled.</translation>
    </message>
    <message>
        <source>Funciones incluidas</source>
        <translation>Included features</translation>
    </message>
</context>
<context>
    <name>PlanCatalogueCard</name>
    <message>
        <source>INACTIVO</source>
        <translation>INACTIVE</translation>
    </message>
    <message>
        <source>Editar</source>
        <translation>Edit</translation>
    </message>
    <message>
        <source>Editar %1</source>
        <translation>Edit %1</translation>
    </message>
    <message>
        <source>Mensual: %1   ·   Anual (por mes): %2</source>
        <translation>Monthly: %1   ·   Yearly (per month): %2</translation>
    </message>
</context>
<context>
    <name>PlanCatalogueScreen</name>
    <message>
        <source>Planes de la plataforma</source>
        <translation>Platform plans</translation>
    </message>
    <message>
        <source>Catálogo comercial de la plataforma. Cuota vacía = ilimitado; precio 0 = personalizado.</source>
        <translation>What the platform sells. An empty limit is unlimited; a price of 0 is agreed case by case.</translation>
    </message>
    <message>
        <source>Error al cargar los planes</source>
        <translation>The plans couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Sincronizar precios con Stripe</source>
        <translation>Sync prices with Stripe</translation>
    </message>
    <message>
        <source>Plan %1 actualizado.</source>
        <translation>Plan %1 updated.</translation>
    </message>
    <message>
        <source>Precios en Stripe</source>
        <translation>Prices at Stripe</translation>
    </message>
    <message>
        <source>No hubo precios para sincronizar.</source>
        <translation>There were no prices to sync.</translation>
    </message>
    <message>
        <source>No se pudieron sincronizar los precios</source>
        <translation>The prices couldn&apos;t be synced</translation>
    </message>
    <message>
        <source>No hay planes</source>
        <translation>There are no plans</translation>
    </message>
    <message>
        <source>El catálogo de planes de la plataforma está vacío. Los planes nuevos se crean en la base de datos.</source>
        <translation>The platform&apos;s plan catalogue is empty. New plans are made in the database.</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Try again</translation>
    </message>
</context>
<context>
    <name>PlanCatalogueScreenState</name>
    <message>
        <source>Admins %1 · Coordinadores %2 · Instructores %3 · Cursos %4 · Alumnos %5 · Video %6 GB · Archivos %7 GB</source>
        <translation>Administrators %1 · Coordinators %2 · Instructors %3 · Courses %4 · Students %5 · Video %6 GB · Files %7 GB</translation>
    </message>
    <message>
        <source>%1: sin precio en línea</source>
        <translation>%1: no online price</translation>
    </message>
    <message>
        <source>anual</source>
        <translation>yearly</translation>
    </message>
    <message>
        <source>mensual</source>
        <translation>monthly</translation>
    </message>
    <message>
        <source>creado</source>
        <translation>created</translation>
    </message>
    <message>
        <source>reemplazado</source>
        <translation>replaced</translation>
    </message>
    <message>
        <source>sin cambios</source>
        <translation>unchanged</translation>
    </message>
    <message>
        <source>Solo un operador puede hacer esto.</source>
        <translation>Only the platform&apos;s operator can do this.</translation>
    </message>
    <message>
        <source>Stripe rechazó la operación. Probá de nuevo en unos minutos.</source>
        <translation>Stripe refused the operation. Try again in a few minutes.</translation>
    </message>
    <message>
        <source>%1 %2: %3 (%4)</source>
        <translation>%1 %2: %3 (%4)</translation>
    </message>
</context>
<context>
    <name>PlanChangeState</name>
    <message>
        <source>Sin plan</source>
        <translation>No plan</translation>
    </message>
    <message>
        <source>Alumnos ilimitados</source>
        <translation>Unlimited students</translation>
    </message>
    <message>
        <source>Hasta %1 alumnos</source>
        <translation>Up to %1 students</translation>
    </message>
    <message>
        <source>, almacenamiento ilimitado</source>
        <translation>, unlimited storage</translation>
    </message>
    <message>
        <source>, %1 GB video</source>
        <translation>, %1 GB of video</translation>
    </message>
    <message>
        <source>Administradores</source>
        <translation>Administrators</translation>
    </message>
    <message>
        <source>Coordinadores</source>
        <translation>Coordinators</translation>
    </message>
    <message>
        <source>Instructores</source>
        <translation>Instructors</translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation>Courses</translation>
    </message>
    <message>
        <source>Alumnos</source>
        <translation>Students</translation>
    </message>
    <message>
        <source>Almacenamiento de video</source>
        <translation>Video storage</translation>
    </message>
    <message>
        <source>Almacenamiento de archivos</source>
        <translation>File storage</translation>
    </message>
    <message>
        <source>Ilimitado</source>
        <translation>Unlimited</translation>
    </message>
    <message>
        <source>%1 GB</source>
        <translation>%1 GB</translation>
    </message>
    <message>
        <source>Funciones</source>
        <translation>Features</translation>
    </message>
    <message>
        <source>Vas a cambiar el plan de %1 de %2 a %3. Los contenidos y alumnos se mantienen; los límites y funciones se ajustan al nuevo plan. ¿Continuar?</source>
        <translation>You are about to change the plan of %1 from %2 to %3. Contents and students stay; limits and features follow the new plan. Continue?</translation>
    </message>
    <message>
        <source>Plan quitado — la institución quedó sin plan.</source>
        <translation>Plan removed: the institution has no plan now.</translation>
    </message>
    <message>
        <source>Plan actualizado a %1</source>
        <translation>Plan changed to %1</translation>
    </message>
    <message>
        <source>Vas a dejar a %1 sin plan (%2 → Sin plan). El admin pierde gestión (secciones bloqueadas), los cursos dejan de venderse y de poder publicarse, los alumnos inscriptos conservan acceso. Los datos no se borran; al asignar un plan todo vuelve. ¿Continuar?</source>
        <translation>You are about to leave %1 without a plan (%2 → No plan). Its administrators lose the management sections, courses are no longer sold and can&apos;t be published, enrolled students keep their access. No data is deleted; with a new plan everything comes back. Continue?</translation>
    </message>
    <message>
        <source>La institución paga %1 con tarjeta: eso no cambia, y lo sigue pagando hasta que cambie o cancele la suscripción en su Plan de la institución.</source>
        <translation>The institution pays for %1 by card: that doesn&apos;t change, and it goes on paying until it changes or cancels the subscription in its Institution plan.</translation>
    </message>
    <message>
        <source>Paga con tarjeta</source>
        <translation>Pays by card</translation>
    </message>
</context>
<context>
    <name>PlanEditorDialog</name>
    <message>
        <source>Editar %1 (%2)</source>
        <translation>Edit %1 (%2)</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Save</translation>
    </message>
    <message>
        <source>No se pudo leer el plan</source>
        <translation>The plan couldn&apos;t be read</translation>
    </message>
    <message>
        <source>Por mes (%1)</source>
        <translation>Per month (%1)</translation>
    </message>
    <message>
        <source>Por mes, pago anual (%1)</source>
        <translation>Per month, paid yearly (%1)</translation>
    </message>
    <message>
        <source>Ambos son precios mensuales. El total anual se calcula como el segundo × 12.</source>
        <translation>Both are monthly prices. The yearly total is the second × 12.</translation>
    </message>
    <message>
        <source>Cuotas — vacío = ilimitado</source>
        <translation>Limits — empty = unlimited</translation>
    </message>
    <message>
        <source>Ilimitado</source>
        <translation>Unlimited</translation>
    </message>
    <message>
        <source>Funciones</source>
        <translation>Features</translation>
    </message>
    <message>
        <source>Plan activo</source>
        <translation>Active plan</translation>
    </message>
</context>
<context>
    <name>PlanEditorState</name>
    <message>
        <source>Admins</source>
        <translation>Administrators</translation>
    </message>
    <message>
        <source>Coordinadores</source>
        <translation>Coordinators</translation>
    </message>
    <message>
        <source>Instructores</source>
        <translation>Instructors</translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation>Courses</translation>
    </message>
    <message>
        <source>Alumnos</source>
        <translation>Students</translation>
    </message>
    <message>
        <source>Video (GB)</source>
        <translation>Video (GB)</translation>
    </message>
    <message>
        <source>Archivos (GB)</source>
        <translation>Files (GB)</translation>
    </message>
    <message>
        <source>El plan %1 ya no existe.</source>
        <translation>The plan %1 doesn&apos;t exist any more.</translation>
    </message>
    <message>
        <source>Precios inválidos: usá números ≥ 0 (0 = personalizado).</source>
        <translation>Invalid prices: use numbers ≥ 0 (0 = agreed case by case).</translation>
    </message>
    <message>
        <source>Número entero ≥ 0, o vacío para ilimitado.</source>
        <translation>A whole number ≥ 0, or empty for unlimited.</translation>
    </message>
    <message>
        <source>guardar el plan</source>
        <translation>save the plan</translation>
    </message>
    <message>
        <source>Precio por mes</source>
        <translation>Price per month</translation>
    </message>
    <message>
        <source>Precio por mes, con pago anual</source>
        <translation>Price per month, paid yearly</translation>
    </message>
    <message>
        <source>Plan activo</source>
        <translation>Active plan</translation>
    </message>
</context>
</TS>
