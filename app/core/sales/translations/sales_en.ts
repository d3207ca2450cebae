<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>AccessExtension</name>
    <message>
        <source>Todavía no se puede extender: la opción se habilita cerca del vencimiento.</source>
        <translation>It can&apos;t be extended yet: the option opens close to the end.</translation>
    </message>
    <message>
        <source>Pasó el plazo para extender el acceso.</source>
        <translation>The time to extend the access has passed.</translation>
    </message>
    <message>
        <source>Este plan ya no ofrece extensión de acceso.</source>
        <translation>This plan no longer offers access extensions.</translation>
    </message>
    <message>
        <source>No tenés una inscripción activa en este producto.</source>
        <translation>You have no active enrolment in this product.</translation>
    </message>
    <message>
        <source>Esa opción ya no está disponible.</source>
        <translation>That option is no longer available.</translation>
    </message>
    <message>
        <source>Ya usaste la extensión sin costo disponible.</source>
        <translation>You have used the free extension.</translation>
    </message>
    <message>
        <source>Ya tenés una solicitud esperando respuesta.</source>
        <translation>You already have a request waiting for an answer.</translation>
    </message>
    <message>
        <source>Esa opción tiene costo: se paga como una compra.</source>
        <translation>That option has a price: it is paid like a purchase.</translation>
    </message>
    <message>
        <source>Sin costo</source>
        <translation>Free</translation>
    </message>
    <message>
        <source>No se pudo completar la operación.</source>
        <translation>The operation couldn&apos;t be completed.</translation>
    </message>
    <message>
        <source>No tenés permiso para esta acción.</source>
        <translation>You aren&apos;t allowed to do this.</translation>
    </message>
    <message>
        <source>Necesitás verificar tu identidad (2FA) para hacer este cambio.</source>
        <translation>You need to verify your identity (2FA) to make this change.</translation>
    </message>
    <message>
        <source>Agregá al menos una opción de extensión.</source>
        <translation>Add at least one extension option.</translation>
    </message>
    <message>
        <source>Revisá las opciones: duración entre 1 y 1200 y precio válido.</source>
        <translation>Check the options: a length between 1 and 1200 and a valid price.</translation>
    </message>
    <message>
        <source>Hasta 8 opciones por plan.</source>
        <translation>Up to 8 options per plan.</translation>
    </message>
    <message>
        <source>La ventana debe estar entre 0 y 180 días.</source>
        <translation>The window must be between 0 and 180 days.</translation>
    </message>
    <message>
        <source>El máximo sin costo debe estar entre 1 y 50 (vacío = sin límite).</source>
        <translation>The maximum of free ones must be between 1 and 50 (empty = no limit).</translation>
    </message>
    <message>
        <source>Esta solicitud ya fue resuelta.</source>
        <translation>This request has already been decided.</translation>
    </message>
</context>
<context>
    <name>AdminOrder</name>
    <message>
        <source>No tenés permisos para registrar inscripciones en esta institución.</source>
        <translation>You aren&apos;t allowed to record enrolments at this institution.</translation>
    </message>
    <message>
        <source>El alumno seleccionado no existe.</source>
        <translation>The selected student doesn&apos;t exist.</translation>
    </message>
    <message>
        <source>Esa persona todavía no aceptó a tu institución. Invitala desde Base de usuarios y registrá la inscripción cuando acepte.</source>
        <translation>That person hasn&apos;t accepted your institution yet. Invite them in User base and record the enrolment once they accept.</translation>
    </message>
    <message>
        <source>El producto no existe o no pertenece a una institución.</source>
        <translation>The product doesn&apos;t exist or doesn&apos;t belong to an institution.</translation>
    </message>
    <message>
        <source>Elegí exactamente un curso, un programa o un bundle.</source>
        <translation>Choose exactly one course, programme or bundle.</translation>
    </message>
    <message>
        <source>El producto no tiene plan de precios: solo se puede asignar como cortesía.</source>
        <translation>The product has no pricing plan: it can only be given as a courtesy.</translation>
    </message>
    <message>
        <source>El producto es gratuito: no hay pago que registrar. Usá cortesía para otorgar el acceso.</source>
        <translation>The product is free: there is no payment to record. Give access as a courtesy.</translation>
    </message>
    <message>
        <source>El motivo de la cortesía es obligatorio.</source>
        <translation>A courtesy needs a reason.</translation>
    </message>
    <message>
        <source>La duración de la cortesía es inválida.</source>
        <translation>The length of the courtesy is invalid.</translation>
    </message>
    <message>
        <source>Medio de pago inválido.</source>
        <translation>Invalid payment method.</translation>
    </message>
    <message>
        <source>Ya hay una orden de este producto que espera su pago: %1, %2. Validala en Órdenes si es lo que pagó; si no, cancelala y registrá otra.</source>
        <translation>An order for this product already awaits payment: %1, %2. Confirm it in Orders if that is what they paid; if not, cancel it and record another one.</translation>
    </message>
    <message numerus="yes">
        <source>%n alumnos tienen su acceso reservado o en pausa: lo perderían.</source>
        <translation>
            <numerusform>%n student has reserved or paused access and would lose it.</numerusform>
            <numerusform>%n students have reserved or paused access and would lose it.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n compras esperan su pago: para validarlo vas a tener que asignarle un plan de nuevo.</source>
        <translation>
            <numerusform>%n purchase is waiting for its payment: to confirm it you will have to give this a plan again.</numerusform>
            <numerusform>%n purchases are waiting for their payment: to confirm it you will have to give this a plan again.</numerusform>
        </translation>
    </message>
    <message>
        <source>Ya tiene acceso por más tiempo: esta cortesía no lo alargaría.</source>
        <translation>They already have access for longer: this courtesy wouldn&apos;t extend it.</translation>
    </message>
    <message numerus="yes">
        <source>%n compras tienen un pago por validar o en proceso: se quedarían sin acceso. Validalas o cancelalas en Órdenes.</source>
        <translation>
            <numerusform>%n purchase has a payment to confirm or in process: it would be left without access. Confirm or cancel it in Orders.</numerusform>
            <numerusform>%n purchases have a payment to confirm or in process: they would be left without access. Confirm or cancel them in Orders.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n compras esperan su pago: si alguien ya transfirió, vas a tener que devolverle el pago.</source>
        <translation>
            <numerusform>%n purchase is waiting for its payment: if the buyer has already transferred it, you will have to refund them.</numerusform>
            <numerusform>%n purchases are waiting for their payment: if anybody has already transferred it, you will have to refund them.</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>AssignableProduct</name>
    <message>
        <source>Plan &quot;%1&quot;: %2 — acceso de por vida.</source>
        <translation>Plan &quot;%1&quot;: %2 — lifetime access.</translation>
    </message>
    <message>
        <source>Plan &quot;%1&quot;: %2 — vigencia %3 desde el alta.</source>
        <translation>Plan &quot;%1&quot;: %2 — valid for %3 from the enrolment.</translation>
    </message>
    <message>
        <source>Todavía no está a la venta: se habilita el %1.</source>
        <translation>Not on sale yet: it opens on %1.</translation>
    </message>
    <message>
        <source>Preventa del plan &quot;%1&quot;: %2 — vigencia %3 desde el %4.</source>
        <translation>Presale of the plan &quot;%1&quot;: %2 — access for %3 from %4.</translation>
    </message>
    <message>
        <source>El precio cambió mientras completabas el formulario. Revisalo y confirmá de nuevo.</source>
        <translation>The price changed while you were filling in the form. Check it and confirm again.</translation>
    </message>
</context>
<context>
    <name>Checkout</name>
    <message>
        <source>El curso ya no está disponible.</source>
        <translation>The course is no longer available.</translation>
    </message>
    <message>
        <source>Este curso no requiere pago.</source>
        <translation>This course is free.</translation>
    </message>
    <message>
        <source>El programa ya no está disponible.</source>
        <translation>The programme is no longer available.</translation>
    </message>
    <message>
        <source>Este programa no requiere pago.</source>
        <translation>This programme is free.</translation>
    </message>
    <message>
        <source>El bundle ya no está disponible.</source>
        <translation>The bundle is no longer available.</translation>
    </message>
    <message>
        <source>Este bundle no requiere pago.</source>
        <translation>This bundle is free.</translation>
    </message>
    <message>
        <source>Con el plan mensual, los cursos, programas y carreras pueden durar hasta 3 meses. Para ofrecer duraciones mayores, la institución tiene que pasar al plan anual (Plan de la institución).</source>
        <translation>With the monthly plan, courses, programmes and degrees can last up to 3 months. To offer longer ones, the institution has to change to the yearly plan (Institution plan).</translation>
    </message>
    <message>
        <source>No existe el acceso de por vida: toda inscripción tiene fecha de fin.</source>
        <translation>There is no lifetime access: every enrolment has an end date.</translation>
    </message>
    <message>
        <source>Todavía no está a la venta: se habilita en su fecha de acceso.</source>
        <translation>It isn&apos;t on sale yet: it opens on its access date.</translation>
    </message>
    <message>
        <source>La institución no tiene un plan activo: por ahora no puede vender ni inscribir.</source>
        <translation>The institution has no active plan: for now it can&apos;t sell or enrol anybody.</translation>
    </message>
    <message>
        <source>Mercado Pago todavía no está habilitado en Tavello para ese país. Mientras tanto podés cobrar por transferencia.</source>
        <translation>Mercado Pago isn&apos;t available in Tavello for that country yet. Meanwhile you can be paid by transfer.</translation>
    </message>
    <message>
        <source>Mercado Pago no opera en ese país. Cobrá por transferencia.</source>
        <translation>Mercado Pago doesn&apos;t work in that country. Charge by transfer.</translation>
    </message>
    <message>
        <source>La institución no tiene Mercado Pago conectado.</source>
        <translation>The institution hasn&apos;t connected Mercado Pago.</translation>
    </message>
    <message>
        <source>La orden ya no está pendiente. Actualizá la pantalla.</source>
        <translation>The order is no longer pending. Refresh the page.</translation>
    </message>
    <message>
        <source>El producto no tiene precio.</source>
        <translation>The product has no price.</translation>
    </message>
    <message>
        <source>Esa orden no es tuya.</source>
        <translation>That order isn&apos;t yours.</translation>
    </message>
    <message>
        <source>Mercado Pago no respondió. Probá de nuevo en un momento.</source>
        <translation>Mercado Pago didn&apos;t answer. Try again in a moment.</translation>
    </message>
    <message>
        <source>La institución no tiene cuenta habilitada en %1.</source>
        <translation>The institution has no account for payments in %1.</translation>
    </message>
    <message>
        <source>crear la orden</source>
        <translation>create the order</translation>
    </message>
    <message>
        <source>La extensión de acceso no está disponible.</source>
        <translation>The access can&apos;t be extended at the moment.</translation>
    </message>
    <message>
        <source>Iniciá sesión para comprar.</source>
        <translation>Sign in to buy.</translation>
    </message>
    <message>
        <source>Iniciá sesión para continuar.</source>
        <translation>Sign in to continue.</translation>
    </message>
    <message>
        <source>Este producto está en %1 y la cuenta de Mercado Pago de la institución cobra en %2.</source>
        <translation>This product is priced in %1, and the institution&apos;s Mercado Pago account takes payments in %2.</translation>
    </message>
    <message>
        <source>Mercado Pago no devolvió el enlace de pago.</source>
        <translation>Mercado Pago didn&apos;t return the payment link.</translation>
    </message>
    <message>
        <source>La institución tiene el servicio suspendido por falta de pago. Un administrador puede regularizarlo en Plan de la institución.</source>
        <translation>The institution&apos;s service is suspended for lack of payment. An administrator can settle it in Institution plan.</translation>
    </message>
    <message>
        <source>La institución tiene bloqueado el acceso de esta persona: pagar no lo abre.</source>
        <translation>The institution has blocked this person&apos;s access: paying doesn&apos;t open it.</translation>
    </message>
    <message>
        <source>La institución pausó este acceso: se reactiva, no se vuelve a pagar.</source>
        <translation>The institution has paused this access: it is resumed, not paid for again.</translation>
    </message>
    <message>
        <source>Esta persona ya tiene acceso, y pagarlo ahora no lo alarga.</source>
        <translation>This person has access already, and paying now doesn&apos;t make it longer.</translation>
    </message>
    <message>
        <source>El producto está retirado: por ahora no se abre a nadie.</source>
        <translation>The product has been withdrawn: for now it opens to nobody.</translation>
    </message>
    <message>
        <source>No tiene cursos: se vende cuando los tenga.</source>
        <translation>It has no courses: it is sold once it does.</translation>
    </message>
    <message>
        <source>Ya no hay un acceso que extender.</source>
        <translation>There is no access left to extend.</translation>
    </message>
</context>
<context>
    <name>Order</name>
    <message>
        <source>Programa</source>
        <translation>Programme</translation>
    </message>
    <message>
        <source>Bundle</source>
        <translation>Bundle</translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Course</translation>
    </message>
    <message>
        <source>%1 · Extensión de acceso</source>
        <translation>%1 · Access extension</translation>
    </message>
    <message>
        <source>Transferencia bancaria</source>
        <translation>Bank transfer</translation>
    </message>
    <message>
        <source>Pago en mostrador</source>
        <translation>Paid in person</translation>
    </message>
    <message>
        <source>Tarjeta</source>
        <translation>Card</translation>
    </message>
    <message>
        <source>Cortesía</source>
        <translation>Courtesy</translation>
    </message>
    <message>
        <source>Manual</source>
        <translation>Manual</translation>
    </message>
    <message>
        <source>sin pagar</source>
        <translation>not paid</translation>
    </message>
    <message>
        <source>en proceso</source>
        <translation>in progress</translation>
    </message>
    <message>
        <source>en disputa</source>
        <translation>in dispute</translation>
    </message>
    <message>
        <source>rechazado</source>
        <translation>declined</translation>
    </message>
    <message>
        <source>cancelado</source>
        <translation>cancelled</translation>
    </message>
    <message>
        <source>devuelto</source>
        <translation>refunded</translation>
    </message>
    <message>
        <source>contracargo</source>
        <translation>charged back</translation>
    </message>
</context>
<context>
    <name>OrderPayment</name>
    <message>
        <source>La orden ya no está. Actualizá la pantalla.</source>
        <translation>The order isn&apos;t there any more. Refresh the screen.</translation>
    </message>
    <message>
        <source>lo tenés hasta el %1, y pagando hasta el %2</source>
        <translation>you have it until %1, and until %2 if you pay</translation>
    </message>
    <message>
        <source>desde el %1</source>
        <translation>from %1 on</translation>
    </message>
    <message>
        <source>Acceso por %1</source>
        <translation>Access for %1</translation>
    </message>
    <message>
        <source>No hay una cuenta a la que transferir. Si ya lo hiciste, avisá igual.</source>
        <translation>There is no account to transfer to. If you already have, let them know all the same.</translation>
    </message>
    <message>
        <source>Se transfiere a %1. Si ya lo hiciste a otra cuenta, avisá igual.</source>
        <translation>Transfers go to %1. If you have already used another account, let them know all the same.</translation>
    </message>
</context>
<context>
    <name>PaymentDestination</name>
    <message>
        <source>Cuenta bancaria local</source>
        <translation>Local bank account</translation>
    </message>
    <message>
        <source>Cuenta bancaria internacional</source>
        <translation>International bank account</translation>
    </message>
    <message>
        <source>Wallet multi-divisa</source>
        <translation>Multi-currency wallet</translation>
    </message>
    <message>
        <source>Argentina</source>
        <translation>Argentina</translation>
    </message>
    <message>
        <source>Brasil</source>
        <translation>Brazil</translation>
    </message>
    <message>
        <source>Estados Unidos</source>
        <translation>United States</translation>
    </message>
    <message>
        <source>España</source>
        <translation>Spain</translation>
    </message>
    <message>
        <source>Internacional</source>
        <translation>International</translation>
    </message>
    <message>
        <source>Banco</source>
        <translation>Bank</translation>
    </message>
    <message>
        <source>Tipo de cuenta</source>
        <translation>Type of account</translation>
    </message>
    <message>
        <source>Número de cuenta</source>
        <translation>Account number</translation>
    </message>
    <message>
        <source>Alias</source>
        <translation>Alias</translation>
    </message>
    <message>
        <source>IBAN</source>
        <translation>IBAN</translation>
    </message>
    <message>
        <source>BIC / SWIFT</source>
        <translation>BIC / SWIFT</translation>
    </message>
    <message>
        <source>Dirección del banco</source>
        <translation>Address of the bank</translation>
    </message>
    <message>
        <source>Plataforma</source>
        <translation>Platform</translation>
    </message>
    <message>
        <source>Usuario o cuenta</source>
        <translation>User or account</translation>
    </message>
    <message>
        <source>Otro</source>
        <translation>Other</translation>
    </message>
    <message>
        <source>Otro wallet</source>
        <translation>Another wallet</translation>
    </message>
    <message>
        <source>(Sin nombre de banco)</source>
        <translation>(No bank name)</translation>
    </message>
    <message>
        <source>CUIT o identificación fiscal</source>
        <translation>CUIT or tax number</translation>
    </message>
    <message>
        <source>Titular</source>
        <translation>Account holder</translation>
    </message>
    <message>
        <source>Tipo</source>
        <translation>Type</translation>
    </message>
    <message>
        <source>Moneda</source>
        <translation>Currency</translation>
    </message>
    <message>
        <source>Notas</source>
        <translation>Notes</translation>
    </message>
</context>
<context>
    <name>Presale</name>
    <message>
        <source>Ya hay alumnos con acceso a este contenido: no se le puede poner una fecha de acceso futura.</source>
        <translation>Students already have access to this content: it can&apos;t get an access date in the future.</translation>
    </message>
    <message>
        <source>Solo un administrador o coordinador de la institución puede cambiarlo.</source>
        <translation>Only an administrator or coordinator of the institution can change it.</translation>
    </message>
    <message>
        <source>Esta acción pide la verificación en dos pasos. Activala en tu perfil.</source>
        <translation>This action asks for two-step verification. Turn it on in your profile.</translation>
    </message>
    <message>
        <source>Ese contenido ya no existe.</source>
        <translation>That content no longer exists.</translation>
    </message>
    <message>
        <source>No se pudo completar. Probá de nuevo.</source>
        <translation>It couldn&apos;t be completed. Try again.</translation>
    </message>
    <message>
        <source>La moneda del plan cambió mientras tanto. Poné el precio de prelanzamiento en la moneda nueva.</source>
        <translation>The plan&apos;s currency changed in the meantime. Enter the presale price in the new currency.</translation>
    </message>
    <message>
        <source>Poné el precio de prelanzamiento (mayor que cero). Con un plan gratuito no hay preventa.</source>
        <translation>Enter the presale price (above zero). There is no presale with a free plan.</translation>
    </message>
    <message>
        <source>Para pasar a %1 terminá antes la preventa: %2. Se termina en el Catálogo, quitando &quot;Permitir compra anticipada&quot;.</source>
        <translation>To change to %1, end the presale first: %2. It ends in the Catalogue, by switching &quot;Allow buying in advance&quot; off.</translation>
    </message>
</context>
<context>
    <name>PricingPlan</name>
    <message>
        <source>Gratis</source>
        <translation>Free</translation>
    </message>
    <message>
        <source>Acceso vitalicio</source>
        <translation>Lifetime access</translation>
    </message>
    <message>
        <source>Sincrónica</source>
        <translation>Live</translation>
    </message>
    <message>
        <source>Asincrónica</source>
        <translation>Self-paced</translation>
    </message>
    <message>
        <source>Híbrida</source>
        <translation>Hybrid</translation>
    </message>
    <message>
        <source>Presencial</source>
        <translation>In person</translation>
    </message>
    <message>
        <source>Online</source>
        <translation>Online</translation>
    </message>
    <message>
        <source>sin cuenta en %1</source>
        <translation>no account in %1</translation>
    </message>
</context>
<context>
    <name>ProductAccess</name>
    <message>
        <source>La institución</source>
        <translation>The institution</translation>
    </message>
    <message>
        <source>Tu acceso terminó el %1</source>
        <translation>Your access ended on %1</translation>
    </message>
    <message>
        <source>Tu acceso terminó</source>
        <translation>Your access has ended</translation>
    </message>
    <message>
        <source>Fue retirado y por ahora no se puede abrir</source>
        <translation>It was withdrawn and can&apos;t be opened for now</translation>
    </message>
    <message>
        <source>%1 bloqueó tu acceso: consultale el motivo</source>
        <translation>%1 has blocked your access: ask them why</translation>
    </message>
    <message>
        <source>%1 tiene el servicio suspendido</source>
        <translation>%1’s service is suspended</translation>
    </message>
    <message>
        <source>%1 pausó tu acceso: consultale cuándo lo reactiva</source>
        <translation>%1 has paused your access: ask them when it resumes</translation>
    </message>
    <message>
        <source>Disponible el %1</source>
        <translation>Available on %1</translation>
    </message>
    <message>
        <source>Se abre cuando apruebes %1</source>
        <translation>Opens when you pass %1</translation>
    </message>
    <message>
        <source>el curso anterior</source>
        <translation>the course before it</translation>
    </message>
    <message>
        <source>Disponible hasta el %1</source>
        <translation>Available until %1</translation>
    </message>
    <message>
        <source>Sin fecha de fin</source>
        <translation>No end date</translation>
    </message>
    <message>
        <source>No se pudo ver si ya aprobaste %1. Probá de nuevo.</source>
        <translation>Couldn&apos;t check whether you have already passed %1. Try again.</translation>
    </message>
</context>
<context>
    <name>ProductContents</name>
    <message>
        <source>Video</source>
        <translation>Video</translation>
    </message>
    <message numerus="yes">
        <source>%n videos</source>
        <translation>
            <numerusform>%n video</numerusform>
            <numerusform>%n videos</numerusform>
        </translation>
    </message>
    <message>
        <source>Artículo</source>
        <translation>Article</translation>
    </message>
    <message numerus="yes">
        <source>%n artículos</source>
        <translation>
            <numerusform>%n article</numerusform>
            <numerusform>%n articles</numerusform>
        </translation>
    </message>
    <message>
        <source>Cuestionario</source>
        <translation>Quiz</translation>
    </message>
    <message numerus="yes">
        <source>%n cuestionarios</source>
        <translation>
            <numerusform>%n quiz</numerusform>
            <numerusform>%n quizzes</numerusform>
        </translation>
    </message>
    <message>
        <source>Trabajo práctico</source>
        <translation>Assignment</translation>
    </message>
    <message numerus="yes">
        <source>%n trabajos prácticos</source>
        <translation>
            <numerusform>%n assignment</numerusform>
            <numerusform>%n assignments</numerusform>
        </translation>
    </message>
    <message>
        <source>Descarga</source>
        <translation>Download</translation>
    </message>
    <message numerus="yes">
        <source>%n descargas</source>
        <translation>
            <numerusform>%n download</numerusform>
            <numerusform>%n downloads</numerusform>
        </translation>
    </message>
    <message>
        <source>Clase en vivo</source>
        <translation>Live class</translation>
    </message>
    <message numerus="yes">
        <source>%n clases en vivo</source>
        <translation>
            <numerusform>%n live class</numerusform>
            <numerusform>%n live classes</numerusform>
        </translation>
    </message>
    <message>
        <source>Paso</source>
        <translation>Step</translation>
    </message>
    <message>
        <source>Capítulo %1</source>
        <translation>Chapter %1</translation>
    </message>
    <message>
        <source>Paso %1</source>
        <translation>Step %1</translation>
    </message>
    <message numerus="yes">
        <source>%n pasos</source>
        <translation>
            <numerusform>%n step</numerusform>
            <numerusform>%n steps</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n capítulos</source>
        <translation>
            <numerusform>%n chapter</numerusform>
            <numerusform>%n chapters</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Programa de %n cursos</source>
        <translation>
            <numerusform>Programme of %n course</numerusform>
            <numerusform>Programme of %n courses</numerusform>
        </translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Course</translation>
    </message>
    <message numerus="yes">
        <source>%n programas</source>
        <translation>
            <numerusform>%n programme</numerusform>
            <numerusform>%n programmes</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n cursos</source>
        <translation>
            <numerusform>%n course</numerusform>
            <numerusform>%n courses</numerusform>
        </translation>
    </message>
    <message>
        <source>Incluye %1</source>
        <translation>Includes %1</translation>
    </message>
    <message>
        <source>Curso %1</source>
        <translation>Course %1</translation>
    </message>
    <message numerus="yes">
        <source>%n años</source>
        <translation>
            <numerusform>%n year</numerusform>
            <numerusform>%n years</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n semestres</source>
        <translation>
            <numerusform>%n semester</numerusform>
            <numerusform>%n semesters</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n cuatrimestres</source>
        <translation>
            <numerusform>%n four-month term</numerusform>
            <numerusform>%n four-month terms</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n meses</source>
        <translation>
            <numerusform>%n month</numerusform>
            <numerusform>%n months</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n semanas</source>
        <translation>
            <numerusform>%n week</numerusform>
            <numerusform>%n weeks</numerusform>
        </translation>
    </message>
    <message>
        <source>Grado</source>
        <translation>Undergraduate</translation>
    </message>
    <message>
        <source>Posgrado</source>
        <translation>Postgraduate</translation>
    </message>
    <message>
        <source>Formación continua</source>
        <translation>Continuing education</translation>
    </message>
    <message>
        <source>Certificación</source>
        <translation>Certification</translation>
    </message>
    <message>
        <source>Licenciatura</source>
        <translation>Bachelor&apos;s degree</translation>
    </message>
    <message>
        <source>Ingeniería</source>
        <translation>Engineering</translation>
    </message>
    <message>
        <source>Profesorado</source>
        <translation>Teaching degree</translation>
    </message>
    <message>
        <source>Tecnicatura</source>
        <translation>Technical degree</translation>
    </message>
    <message>
        <source>Especialización</source>
        <translation>Specialisation</translation>
    </message>
    <message>
        <source>Maestría</source>
        <translation>Master&apos;s degree</translation>
    </message>
    <message>
        <source>Doctorado</source>
        <translation>Doctorate</translation>
    </message>
    <message>
        <source>Diplomatura</source>
        <translation>Diploma</translation>
    </message>
    <message>
        <source>Curso de posgrado</source>
        <translation>Postgraduate course</translation>
    </message>
    <message>
        <source>Certificación profesional</source>
        <translation>Professional certification</translation>
    </message>
</context>
<context>
    <name>ProductOffer</name>
    <message>
        <source>No disponible</source>
        <translation>Not available</translation>
    </message>
    <message>
        <source>Sin acceso</source>
        <translation>No access</translation>
    </message>
    <message>
        <source>Ya tenés acceso</source>
        <translation>You have access</translation>
    </message>
    <message>
        <source>Reservado</source>
        <translation>Reserved</translation>
    </message>
    <message>
        <source>Cómo inscribirme</source>
        <translation>How to enrol</translation>
    </message>
    <message>
        <source>Inscribirme gratis</source>
        <translation>Enrol for free</translation>
    </message>
    <message>
        <source>Comprar</source>
        <translation>Buy</translation>
    </message>
    <message>
        <source>Reservar ahora</source>
        <translation>Reserve now</translation>
    </message>
    <message>
        <source>Completar el pago</source>
        <translation>Complete the payment</translation>
    </message>
    <message>
        <source>Pago informado</source>
        <translation>Payment reported</translation>
    </message>
    <message>
        <source>Avisarme</source>
        <translation>Notify me</translation>
    </message>
    <message>
        <source>Inscribiendo…</source>
        <translation>Enrolling…</translation>
    </message>
    <message>
        <source>Procesando…</source>
        <translation>Processing…</translation>
    </message>
    <message>
        <source>Reservado · Disponible el %1</source>
        <translation>Reserved · Available on %1</translation>
    </message>
    <message>
        <source>Disponible el %1</source>
        <translation>Available on %1</translation>
    </message>
    <message>
        <source>Tu acceso venció: podés renovarlo</source>
        <translation>Your access has ended: you can renew it</translation>
    </message>
    <message>
        <source>Podés extender tu acceso</source>
        <translation>You can extend your access</translation>
    </message>
    <message>
        <source>Ya no está a la venta</source>
        <translation>No longer for sale</translation>
    </message>
    <message>
        <source>No hace falta: ya lo tenés por más tiempo</source>
        <translation>Not needed: you already have it for longer</translation>
    </message>
    <message>
        <source>Pago en proceso</source>
        <translation>Payment in process</translation>
    </message>
    <message>
        <source>No hace falta: ahora es gratis</source>
        <translation>No need to: it&apos;s free now</translation>
    </message>
    <message>
        <source>Por ahora no tiene cursos: vas a poder comprarlo cuando los tenga.</source>
        <translation>It has no courses for now: you can buy it once it does.</translation>
    </message>
    <message>
        <source>Se quedó sin cursos</source>
        <translation>It has no courses left</translation>
    </message>
    <message>
        <source>Ya no tenés el acceso que ibas a extender</source>
        <translation>You no longer have the access you were going to extend</translation>
    </message>
    <message>
        <source>Lo tenés hasta el %1</source>
        <translation>You have it until %1</translation>
    </message>
    <message>
        <source>Ya no está a la venta. En Compras podés ver tu orden, y avisar si ya transferiste.</source>
        <translation>It isn&apos;t sold any more. In Purchases you can see your order, and say if you have already transferred.</translation>
    </message>
</context>
<context>
    <name>ReleaseInfo</name>
    <message>
        <source>Ya está disponible.</source>
        <translation>It is available already.</translation>
    </message>
    <message>
        <source>Tenés demasiados avisos pedidos.</source>
        <translation>You have asked for too many notifications.</translation>
    </message>
    <message>
        <source>No se pudo completar. Probá de nuevo.</source>
        <translation>It couldn&apos;t be completed. Try again.</translation>
    </message>
    <message>
        <source>Gratis</source>
        <translation>Free</translation>
    </message>
    <message>
        <source>Preventa: %1</source>
        <translation>Presale: %1</translation>
    </message>
    <message>
        <source>%1 · Al lanzamiento: %2</source>
        <translation>%1 · From its release: %2</translation>
    </message>
</context>
<context>
    <name>StoreCatalogue</name>
    <message>
        <source>Este enlace no es válido o el producto ya no está disponible.</source>
        <translation>This link isn&apos;t valid, or the product is no longer available.</translation>
    </message>
</context>
<context>
    <name>StoreProduct</name>
    <message>
        <source>Carrera</source>
        <translation>Degree</translation>
    </message>
    <message>
        <source>Programa</source>
        <translation>Programme</translation>
    </message>
    <message>
        <source>Bundle</source>
        <translation>Bundle</translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Course</translation>
    </message>
    <message>
        <source>Gratis</source>
        <translation>Free</translation>
    </message>
    <message>
        <source>Acceso vitalicio</source>
        <translation>Lifetime access</translation>
    </message>
    <message numerus="yes">
        <source>Acceso por %n años</source>
        <translation>
            <numerusform>Access for %n year</numerusform>
            <numerusform>Access for %n years</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Acceso por %n meses</source>
        <translation>
            <numerusform>Access for %n month</numerusform>
            <numerusform>Access for %n months</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Acceso por %n semanas</source>
        <translation>
            <numerusform>Access for %n week</numerusform>
            <numerusform>Access for %n weeks</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Acceso por %n días</source>
        <translation>
            <numerusform>Access for %n day</numerusform>
            <numerusform>Access for %n days</numerusform>
        </translation>
    </message>
    <message>
        <source>En vivo</source>
        <translation>Live</translation>
    </message>
    <message>
        <source>A tu ritmo</source>
        <translation>At your own pace</translation>
    </message>
    <message>
        <source>Híbrido</source>
        <translation>Hybrid</translation>
    </message>
    <message>
        <source>Presencial</source>
        <translation>In person</translation>
    </message>
    <message>
        <source>Online</source>
        <translation>Online</translation>
    </message>
    <message>
        <source>Acceso de por vida</source>
        <translation>Lifetime access</translation>
    </message>
    <message numerus="yes">
        <source>%n años</source>
        <translation>
            <numerusform>%n year</numerusform>
            <numerusform>%n years</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n meses</source>
        <translation>
            <numerusform>%n month</numerusform>
            <numerusform>%n months</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n semanas</source>
        <translation>
            <numerusform>%n week</numerusform>
            <numerusform>%n weeks</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n días</source>
        <translation>
            <numerusform>%n day</numerusform>
            <numerusform>%n days</numerusform>
        </translation>
    </message>
    <message>
        <source>Asincrónico</source>
        <translation>Self-paced</translation>
    </message>
    <message>
        <source>Sincrónico</source>
        <translation>Live</translation>
    </message>
</context>
</TS>
