<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>PlanBanner</name>
    <message>
        <source>La institución está archivada por falta de pago. Los datos se conservan y se recupera pagando un plan.</source>
        <translation>The institution is archived for lack of payment. Its data is kept, and paying for a plan restores it.</translation>
    </message>
    <message>
        <source>A partir del %1 la Operadora puede decidir conservar o eliminar la información.</source>
        <translation>From %1 the operator may decide to keep or delete the data.</translation>
    </message>
    <message>
        <source>Servicio suspendido por falta de pago desde el %1: la institución no vende y el equipo no accede a los contenidos.</source>
        <translation>Service suspended for lack of payment since %1: the institution can&apos;t sell and its team can&apos;t access the content.</translation>
    </message>
    <message>
        <source>Servicio suspendido por falta de pago: la institución no vende y el equipo no accede a los contenidos.</source>
        <translation>Service suspended for lack of payment: the institution can&apos;t sell and its team can&apos;t access the content.</translation>
    </message>
    <message>
        <source>Los alumnos ya inscriptos pueden cursar hasta el %1.</source>
        <translation>Enrolled students can go on until %1.</translation>
    </message>
    <message>
        <source>Si no se regulariza, el %1 la institución se archiva.</source>
        <translation>Unless it is paid, the institution is archived on %1.</translation>
    </message>
    <message>
        <source>Al pagar se reactiva de inmediato.</source>
        <translation>Paying reactivates it at once.</translation>
    </message>
    <message>
        <source>Regularizar pago</source>
        <translation>Settle the payment</translation>
    </message>
    <message>
        <source>No se pudo cobrar el plan. Tenés hasta el %1 para actualizar el medio de pago; después se suspende el servicio.</source>
        <translation>The plan couldn&apos;t be charged. You have until %1 to update the payment method; then the service is suspended.</translation>
    </message>
    <message>
        <source>No se pudo cobrar el plan. Actualizá el medio de pago; si no, se suspende el servicio.</source>
        <translation>The plan couldn&apos;t be charged. Update the payment method, or the service is suspended.</translation>
    </message>
    <message>
        <source>Actualizar medio de pago</source>
        <translation>Update the payment method</translation>
    </message>
    <message>
        <source>El período pagado del plan venció el %1.</source>
        <translation>The plan was paid until %1.</translation>
    </message>
    <message>
        <source>Tenés hasta el %1 para pagarlo; después se suspende el servicio.</source>
        <translation>You have until %1 to pay it; then the service is suspended.</translation>
    </message>
    <message>
        <source>Después se suspende el servicio.</source>
        <translation>Then the service is suspended.</translation>
    </message>
    <message>
        <source>Escribinos para renovarlo.</source>
        <translation>Write to us to renew it.</translation>
    </message>
    <message>
        <source>Podés pagarlo con tarjeta abajo o escribirnos.</source>
        <translation>You can pay it by card below, or write to us.</translation>
    </message>
    <message>
        <source>Suscripción anual cancelada: el plan sigue activo hasta el %1.</source>
        <translation>Yearly subscription cancelled: the plan stays active until %1.</translation>
    </message>
    <message>
        <source>Suscripción mensual cancelada: el plan sigue activo hasta el %1.</source>
        <translation>Monthly subscription cancelled: the plan stays active until %1.</translation>
    </message>
    <message>
        <source>Suscripción anual: se renueva automáticamente el %1. Revisá que el medio de pago esté vigente.</source>
        <translation>Yearly subscription: it renews itself on %1. Check that the payment method is valid.</translation>
    </message>
    <message>
        <source>Suscripción anual activa. Próximo cobro: %1.</source>
        <translation>Yearly subscription active. Next charge: %1.</translation>
    </message>
    <message>
        <source>Suscripción mensual activa. Próximo cobro: %1.</source>
        <translation>Monthly subscription active. Next charge: %1.</translation>
    </message>
    <message>
        <source>Suscripción activa.</source>
        <translation>Subscription active.</translation>
    </message>
    <message>
        <source>Facturación</source>
        <translation>Billing</translation>
    </message>
    <message>
        <source>Tu plan anual vence el %1. Coordiná la renovación antes de esa fecha para no interrumpir el servicio.</source>
        <translation>Your yearly plan ends on %1. Arrange its renewal before then to keep the service going.</translation>
    </message>
    <message>
        <source>Plan anual pagado hasta el %1.</source>
        <translation>Yearly plan paid until %1.</translation>
    </message>
    <message>
        <source>Plan mensual pagado hasta el %1.</source>
        <translation>Monthly plan paid until %1.</translation>
    </message>
    <message>
        <source>Plan pagado hasta el %1.</source>
        <translation>Plan paid until %1.</translation>
    </message>
    <message>
        <source>La suscripción terminó. Contratá un plan para volver a vender.</source>
        <translation>The subscription has ended. Subscribe to a plan to sell again.</translation>
    </message>
</context>
<context>
    <name>PlanCard</name>
    <message>
        <source>Tu plan actual</source>
        <translation>Your current plan</translation>
    </message>
    <message>
        <source>Ver todo</source>
        <translation>See all</translation>
    </message>
    <message>
        <source>Consultar</source>
        <translation>Ask us</translation>
    </message>
    <message>
        <source>Contratar</source>
        <translation>Subscribe</translation>
    </message>
    <message>
        <source>Pagar con tarjeta</source>
        <translation>Pay by card</translation>
    </message>
    <message>
        <source>Regularizá el pago primero</source>
        <translation>Settle the payment first</translation>
    </message>
    <message>
        <source>Pasar a anual</source>
        <translation>Change to yearly</translation>
    </message>
    <message>
        <source>Pasar a mensual</source>
        <translation>Change to monthly</translation>
    </message>
    <message>
        <source>Cambiar a este plan</source>
        <translation>Change to this plan</translation>
    </message>
    <message>
        <source>Ya lo pagás</source>
        <translation>You already pay for it</translation>
    </message>
</context>
<context>
    <name>PlanDetailDialog</name>
    <message>
        <source>Plan %1</source>
        <translation>%1 plan</translation>
    </message>
    <message>
        <source>Sin funciones habilitadas.</source>
        <translation>No features enabled.</translation>
    </message>
    <message>
        <source>Cuotas %1</source>
        <translation>%1 quotas</translation>
    </message>
</context>
<context>
    <name>PlanPaymentDialog</name>
    <message>
        <source>Pago del plan %1</source>
        <translation>Payment for the %1 plan</translation>
    </message>
    <message>
        <source>Se abrió Stripe en el navegador. Completá el pago ahí; esta pantalla se actualiza sola cuando se confirma.</source>
        <translation>Stripe has opened in the browser. Complete the payment there; this screen updates itself once it is confirmed.</translation>
    </message>
</context>
<context>
    <name>PlatformPlanScreen</name>
    <message>
        <source>Cambiar al plan %1</source>
        <translation>Change to the %1 plan</translation>
    </message>
    <message>
        <source>Confirmar cambio</source>
        <translation>Confirm change</translation>
    </message>
    <message>
        <source>Elegí el plan para tu institución. Se paga con tarjeta a través de Stripe y se activa apenas se confirma el pago. Enterprise se contrata por contacto directo.</source>
        <translation>Choose your institution&apos;s plan. You pay by card through Stripe, and it becomes active as soon as the payment is confirmed. For Enterprise, contact us directly.</translation>
    </message>
    <message>
        <source>Elegí el plan para tu institución. La contratación es por contacto directo: te respondemos a la brevedad.</source>
        <translation>Choose your institution&apos;s plan. Contact us directly to subscribe: we&apos;ll answer soon.</translation>
    </message>
    <message>
        <source>No se pudieron cargar los planes</source>
        <translation>The plans couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Ver planes anuales</source>
        <translation>See yearly plans</translation>
    </message>
    <message>
        <source>Entendido</source>
        <translation>Got it</translation>
    </message>
    <message>
        <source>Contactar para contratar</source>
        <translation>Contact us to subscribe</translation>
    </message>
    <message>
        <source>Copiar mensaje</source>
        <translation>Copy message</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>Mensaje copiado al portapapeles.</source>
        <translation>Message copied to the clipboard.</translation>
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
        <source>ahorrá %1 %</source>
        <translation>save %1%</translation>
    </message>
    <message>
        <source>Anual: cursos, programas y carreras sin límite de duración.</source>
        <translation>Yearly: courses, programmes and degrees of any length.</translation>
    </message>
    <message>
        <source>Mensual: cursos, programas y carreras de hasta 3 meses. Para duraciones mayores, plan anual.</source>
        <translation>Monthly: courses, programmes and degrees of up to 3 months. For longer ones, take a yearly plan.</translation>
    </message>
    <message>
        <source>No hay planes disponibles</source>
        <translation>There are no plans available</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Try again</translation>
    </message>
    <message>
        <source>Plan de la institución</source>
        <translation>Institution plan</translation>
    </message>
    <message>
        <source>No se pudo abrir el programa de correo. Escribinos a %1 con este mensaje:</source>
        <translation>Your email program couldn&apos;t be opened. Write to %1 with this message:</translation>
    </message>
    <message>
        <source>El catálogo de planes no está cargado todavía. Escribinos a %1 y te asesoramos.</source>
        <translation>The plans aren&apos;t available yet. Write to %1 and we&apos;ll advise you.</translation>
    </message>
    <message>
        <source>Elegí el plan para tu institución.</source>
        <translation>Choose your institution&apos;s plan.</translation>
    </message>
    <message>
        <source>No se pudo leer cómo paga tu institución: por ahora los planes se contratan por mail</source>
        <translation>It couldn&apos;t be read how your institution pays: for now plans are ordered by email</translation>
    </message>
</context>
<context>
    <name>PlatformPlanScreenState</name>
    <message>
        <source>A medida</source>
        <translation>Custom</translation>
    </message>
    <message>
        <source>Ilimitado</source>
        <translation>Unlimited</translation>
    </message>
    <message>
        <source>Consultar</source>
        <translation>Ask us</translation>
    </message>
    <message>
        <source>Precio a medida de tu institución</source>
        <translation>Priced for your institution</translation>
    </message>
    <message>
        <source>%1/mes</source>
        <translation>%1/month</translation>
    </message>
    <message>
        <source>Personalizado</source>
        <translation>Custom</translation>
    </message>
    <message>
        <source>%1 facturado anualmente</source>
        <translation>%1 billed yearly</translation>
    </message>
    <message>
        <source>Facturado mensualmente</source>
        <translation>Billed monthly</translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation>Courses</translation>
    </message>
    <message>
        <source>Instructores</source>
        <translation>Instructors</translation>
    </message>
    <message>
        <source>Alumnos activos</source>
        <translation>Active students</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Video</translation>
    </message>
    <message>
        <source>Incluye:</source>
        <translation>Includes:</translation>
    </message>
    <message>
        <source>Todo lo de %1, más:</source>
        <translation>All of %1, and:</translation>
    </message>
    <message>
        <source>Todo lo de %1, sin topes.</source>
        <translation>All of %1, without limits.</translation>
    </message>
    <message>
        <source>Todo lo de %1.</source>
        <translation>All of %1.</translation>
    </message>
    <message>
        <source>Administradores</source>
        <translation>Administrators</translation>
    </message>
    <message>
        <source>Archivos</source>
        <translation>Files</translation>
    </message>
    <message>
        <source>Se abrió la facturación en el navegador. Al volver, los cambios se ven en unos segundos.</source>
        <translation>Billing has opened in the browser. When you come back, changes show within seconds.</translation>
    </message>
    <message>
        <source>Listo: plan %1 activo.</source>
        <translation>Done: the %1 plan is active.</translation>
    </message>
    <message>
        <source>El plan nuevo cuesta %1 por año.</source>
        <translation>The new plan costs %1 a year.</translation>
    </message>
    <message>
        <source>El plan nuevo cuesta %1 por mes.</source>
        <translation>The new plan costs %1 a month.</translation>
    </message>
    <message>
        <source>Se cobra hoy la diferencia proporcional (o se acredita, si el plan es menor) con el medio de pago guardado.</source>
        <translation>The difference for the time left is charged today (or credited, for a smaller plan) to the saved payment method.</translation>
    </message>
    <message>
        <source>Plan cambiado a %1.</source>
        <translation>Plan changed to %1.</translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Course</translation>
    </message>
    <message>
        <source>Programa</source>
        <translation>Programme</translation>
    </message>
    <message>
        <source>Carrera</source>
        <translation>Degree</translation>
    </message>
    <message>
        <source>Alumnos</source>
        <translation>Students</translation>
    </message>
    <message>
        <source>Coordinadores</source>
        <translation>Coordinators</translation>
    </message>
    <message>
        <source>Cursos activos</source>
        <translation>Active courses</translation>
    </message>
    <message>
        <source>El plan mensual admite hasta 3 meses</source>
        <translation>The monthly plan allows up to 3 months</translation>
    </message>
    <message>
        <source>Con el plan mensual, los cursos, programas y carreras pueden durar hasta 3 meses. Elegí el plan anual (sin límite de duración) o acortá la duración de estos, que están publicados:</source>
        <translation>With the monthly plan courses, programmes and degrees can last up to 3 months. Choose the yearly plan (no limit), or shorten these, which are published:</translation>
    </message>
    <message>
        <source>%1: %2 en uso, el plan permite %3</source>
        <translation>%1: %2 in use, the plan allows %3</translation>
    </message>
    <message>
        <source>No entra en %1</source>
        <translation>It doesn&apos;t fit in %1</translation>
    </message>
    <message>
        <source>Para bajar a este plan primero hay que reducir:</source>
        <translation>To change to this plan, reduce these first:</translation>
    </message>
    <message>
        <source>mi institución</source>
        <translation>my institution</translation>
    </message>
    <message>
        <source>Sin plan</source>
        <translation>No plan</translation>
    </message>
    <message>
        <source>Consulta por plan %1 (%2) — %3</source>
        <translation>Question about the %1 plan (%2) — %3</translation>
    </message>
    <message>
        <source>Hola,

Quiero contratar el plan %1 (%2) para la institución &quot;%3&quot;.

Datos de contacto:
- Institución: %3
- Admin: %4 (%5)
- Plan actual: %6

Gracias.</source>
        <translation>Hello,

I would like the plan %1 (%2) for the institution &quot;%3&quot;.

Contact:
- Institution: %3
- Administrator: %4 (%5)
- Current plan: %6

Thank you.</translation>
    </message>
    <message>
        <source>Para: %1
Asunto: %2</source>
        <translation>To: %1
Subject: %2</translation>
    </message>
    <message>
        <source>Cargando…</source>
        <translation>Loading…</translation>
    </message>
    <message>
        <source>No se pudo abrir el navegador.</source>
        <translation>The browser couldn&apos;t be opened.</translation>
    </message>
    <message>
        <source>Pagás el plan %1 con tarjeta, pero la plataforma dejó a tu institución sin plan. Escribinos a %2.</source>
        <translation>You pay for the %1 plan by card, but the platform has left your institution without a plan. Write to us at %2.</translation>
    </message>
    <message>
        <source>Pagás el plan %1 con tarjeta, pero la plataforma te asignó %2: valen los límites y funciones de %2.</source>
        <translation>You pay for the %1 plan by card, but the platform has assigned you %2: the limits and features of %2 apply.</translation>
    </message>
    <message>
        <source>Tu plan actual</source>
        <translation>Your current plan</translation>
    </message>
    <message>
        <source>El que pagás</source>
        <translation>The one you pay for</translation>
    </message>
    <message>
        <source>Bundle</source>
        <translation>Bundle</translation>
    </message>
    <message>
        <source>Incluye</source>
        <translation>Includes</translation>
    </message>
    <message>
        <source>%1 por año</source>
        <translation>%1 per year</translation>
    </message>
    <message>
        <source>%1 por mes</source>
        <translation>%1 per month</translation>
    </message>
    <message>
        <source>nada con tarjeta</source>
        <translation>nothing by card</translation>
    </message>
    <message>
        <source>%1, anual</source>
        <translation>%1, yearly</translation>
    </message>
    <message>
        <source>%1, mensual</source>
        <translation>%1, monthly</translation>
    </message>
    <message>
        <source>Precio</source>
        <translation>Price</translation>
    </message>
    <message>
        <source>Lo que pagás hoy</source>
        <translation>What you pay today</translation>
    </message>
    <message>
        <source>Funciones</source>
        <translation>Features</translation>
    </message>
    <message>
        <source>Listo: plan %1 activo. En el navegador quedó abierto el pago del plan %2: cerralo sin pagar.</source>
        <translation>Done: the %1 plan is active. The payment of the %2 plan is still open in the browser: close it without paying.</translation>
    </message>
    <message>
        <source>Pediste el cambio a %1. Va a figurar acá cuando se confirme el cobro.</source>
        <translation>You asked to change to %1. It will show here once the charge is confirmed.</translation>
    </message>
</context>
</TS>
