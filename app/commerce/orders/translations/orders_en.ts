<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>DeskSaleDialog</name>
    <message>
        <source>Registrar inscripción presencial</source>
        <translation>Record an in-person enrolment</translation>
    </message>
    <message>
        <source>El alumno pagó en la sucursal. Se crea una orden PENDIENTE; validala abajo (Validar pago) para inscribirlo con la vigencia del plan del producto.</source>
        <translation>The student has paid at your office. This makes a PENDING order; confirm its payment below to enrol them for as long as the product&apos;s plan says.</translation>
    </message>
    <message>
        <source>Registrar</source>
        <translation>Record</translation>
    </message>
    <message>
        <source>No se pudieron cargar los productos</source>
        <translation>The products couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Alumno existente</source>
        <translation>Existing student</translation>
    </message>
    <message>
        <source>Alumno nuevo</source>
        <translation>New student</translation>
    </message>
    <message>
        <source>Elegir alumno…</source>
        <translation>Choose a student…</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>Email</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>First name</translation>
    </message>
    <message>
        <source>Apellido</source>
        <translation>Last name</translation>
    </message>
    <message>
        <source>Producto</source>
        <translation>Product</translation>
    </message>
    <message>
        <source>No hay productos publicados para inscribir</source>
        <translation>There are no published products</translation>
    </message>
    <message>
        <source>Elegir curso o programa</source>
        <translation>Choose a course or programme</translation>
    </message>
    <message>
        <source>Referencia / nota (opcional)</source>
        <translation>Reference / note (optional)</translation>
    </message>
    <message>
        <source>Nro. de recibo, caja, aclaración...</source>
        <translation>Receipt number, till, remark...</translation>
    </message>
    <message>
        <source>Elegí un alumno o creá uno nuevo.</source>
        <translation>Choose a student or create a new one.</translation>
    </message>
    <message>
        <source>Publicá un curso o programa primero.</source>
        <translation>Publish a course or programme first.</translation>
    </message>
    <message>
        <source>El alumno ya pagó en línea. Se crea una orden PENDIENTE; validala para inscribirlo con la vigencia del plan del producto.</source>
        <translation>The student has already paid online. A PENDING order is made; confirm it to enrol them for the time of the product&apos;s plan.</translation>
    </message>
    <message>
        <source>Inscribir al alumno</source>
        <translation>Enrol the student</translation>
    </message>
    <message>
        <source>Teléfono inválido o incompleto.</source>
        <translation>Invalid or incomplete phone number.</translation>
    </message>
</context>
<context>
    <name>DeskSaleState</name>
    <message>
        <source>Ese email ya tiene cuenta en Tavello. Le enviamos una invitación: cuando la acepte, registrá la inscripción eligiéndolo como alumno existente.</source>
        <translation>That email already has a Tavello account. We have sent an invitation: once they accept it, record the enrolment by choosing them as an existing student.</translation>
    </message>
    <message>
        <source>Ese email ya tiene cuenta en Tavello y quedó invitado, pero el mail no salió. Puede aceptar desde la app, en Vínculos; después registrás la inscripción.</source>
        <translation>That email already has a Tavello account and has been invited, but the email wasn&apos;t sent. They can accept in the app, under My institutions; then record the enrolment.</translation>
    </message>
    <message>
        <source>Inscripción presencial registrada como orden pendiente. Validá el pago abajo para dar de alta al alumno.</source>
        <translation>In-person enrolment recorded as a pending order. Confirm its payment below to enrol the student.</translation>
    </message>
</context>
<context>
    <name>OrderCase</name>
    <message>
        <source>el alumno</source>
        <translation>the student</translation>
    </message>
    <message>
        <source>&quot;%1&quot; está retirado por Tavello: %2 no podría abrirlo. Validá el pago cuando vuelva, o cancelá la orden.</source>
        <translation>&quot;%1&quot; has been withdrawn by Tavello: %2 couldn&apos;t open it. Confirm the payment when it is back, or cancel the order.</translation>
    </message>
    <message>
        <source>%1 tiene bloqueado el acceso a tu institución: no va a poder entrar a &quot;%2&quot;. Restaurale el acceso antes de validar, o cancelá la orden.</source>
        <translation>%1’s access to your institution is blocked: they won’t be able to enter “%2”. Restore their access before you confirm, or cancel the order.</translation>
    </message>
    <message>
        <source>%1 ya tiene &quot;%2&quot; por lo menos por el mismo tiempo: este pago no le da nada. Devolvéselo si lo recibiste, y cancelá la orden.</source>
        <translation>%1 already has “%2” for at least as long: this payment gives them nothing. Refund it if you have received it, and cancel the order.</translation>
    </message>
    <message>
        <source>Confirmás que tu institución ya recibió el pago de %1.</source>
        <translation>You confirm that your institution has received the payment of %1.</translation>
    </message>
    <message>
        <source>Confirmás que la transferencia de %1 ya está acreditada en la cuenta de tu institución.</source>
        <translation>You confirm that the transfer of %1 is in your institution&apos;s account.</translation>
    </message>
    <message>
        <source>Confirmás que la transferencia de %1 con la referencia &quot;%2&quot; ya está acreditada en la cuenta de tu institución.</source>
        <translation>You confirm that the transfer of %1 with the reference &quot;%2&quot; is in your institution&apos;s account.</translation>
    </message>
    <message>
        <source>Esto alarga el acceso de %1 a &quot;%2&quot;. ¿Continuar?</source>
        <translation>This extends %1&apos;s access to &quot;%2&quot;. Continue?</translation>
    </message>
    <message>
        <source>Esto inscribe a %1 en &quot;%2&quot;, que se abre el %3. ¿Continuar?</source>
        <translation>This enrols %1 in &quot;%2&quot;, which opens on %3. Continue?</translation>
    </message>
    <message>
        <source>Hay un pago en línea en proceso: si se acredita, la orden se valida sola.</source>
        <translation>An online payment is in process: if it is credited, the order is confirmed by itself.</translation>
    </message>
    <message>
        <source>%1 informó que ya pagó.</source>
        <translation>%1 reported that they have paid.</translation>
    </message>
    <message>
        <source>%1 informó que ya pagó, con la referencia &quot;%2&quot;.</source>
        <translation>%1 reported that they have paid, with the reference “%2”.</translation>
    </message>
    <message>
        <source>Hay un pago en línea en proceso: si se acredita después, %1 habrá pagado de más y se lo tenés que devolver.</source>
        <translation>An online payment is in process: if it is credited afterwards, %1 will have paid too much and you have to refund them.</translation>
    </message>
    <message>
        <source>%1 pagó %2 en línea por &quot;%3&quot; cuando la orden ya había vencido: no tiene el acceso.</source>
        <translation>%1 paid %2 online for “%3” when the order had already expired: they don’t have the access.</translation>
    </message>
    <message>
        <source>%1 pagó %2 en línea por &quot;%3&quot; cuando la orden ya estaba cancelada: no tiene el acceso.</source>
        <translation>%1 paid %2 online for “%3” when the order was already cancelled: they don’t have the access.</translation>
    </message>
    <message>
        <source>Devolvele el pago desde tu cuenta de Mercado Pago, o dale el tiempo que pagó como cortesía en Base de usuarios.</source>
        <translation>Refund them from your Mercado Pago account, or give them the time that they paid for as a courtesy in User base.</translation>
    </message>
    <message>
        <source>Devolvele el pago desde tu cuenta de Mercado Pago, o inscribilo y validá la orden nueva con este pago.</source>
        <translation>Refund them from your Mercado Pago account, or enrol them and confirm the new order with this payment.</translation>
    </message>
    <message>
        <source>Mercado Pago le devolvió el pago de %1 a %2 (%3). Si conserva el acceso a &quot;%4&quot; y no lo paga de otra forma, quitáselo en Base de usuarios.</source>
        <translation>Mercado Pago refunded %1 to %2 (%3). If they still have access to “%4” and don’t pay in another way, take it away in User base.</translation>
    </message>
    <message>
        <source>Mercado Pago no aceptó el pago (%1): no se cobró nada, y no hay nada que devolver. %2 puede pagar de nuevo.</source>
        <translation>Mercado Pago didn’t accept the payment (%1): nothing was charged, and there is nothing to refund. %2 can pay again.</translation>
    </message>
    <message>
        <source>Mercado Pago no pudo dar por pagada esta orden (%1). Fijate en tu cuenta de Mercado Pago cuánto llegó: si son los %2, validala; si no, devolvelo y cancelá la orden.</source>
        <translation>Mercado Pago couldn’t take this order as paid (%1). See in your Mercado Pago account how much has arrived: if it is %2, confirm the order; if not, refund it and cancel the order.</translation>
    </message>
    <message>
        <source>Mercado Pago avisó algo de este pago (%1). Fijate en tu cuenta de Mercado Pago cómo quedó.</source>
        <translation>Mercado Pago reported something about this payment (%1). See in your Mercado Pago account how it stands.</translation>
    </message>
    <message>
        <source>%1 ya pagó en línea, y hay que revisar ese pago.</source>
        <translation>%1 has already paid online, and that payment has to be reviewed.</translation>
    </message>
    <message>
        <source>Es el pago de %1 por &quot;%2&quot;.</source>
        <translation>It is %1&apos;s payment for &quot;%2&quot;.</translation>
    </message>
    <message>
        <source>¿Cancelar la orden de %1 por &quot;%2&quot; sin inscribir al alumno? Si ya transfirió, resolvé la devolución por fuera de la plataforma.</source>
        <translation>Cancel %1&apos;s order for &quot;%2&quot; without enrolling the student? If they have already transferred the money, settle the refund outside the platform.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; se quedó sin cursos: este pago no le da nada a %2. Validalo cuando los tenga, o cancelá la orden.</source>
        <translation>&quot;%1&quot; has no courses left: this payment gives %2 nothing. Confirm it once it has some, or cancel the order.</translation>
    </message>
    <message>
        <source>Este pago no le alarga nada a %1: ya no tiene el acceso a &quot;%2&quot;, o lo tiene por más tiempo. Devolvéselo si lo recibiste, y cancelá la orden.</source>
        <translation>This payment gives %1 no more time: they no longer have access to &quot;%2&quot;, or have it for longer. Refund it if you received it, and cancel the order.</translation>
    </message>
    <message>
        <source>%1 ya lo tiene hasta el %2, y con este pago hasta el %3.</source>
        <translation>%1 already has it until %2, and with this payment until %3.</translation>
    </message>
    <message>
        <source>El acceso de %1 a &quot;%2&quot; está suspendido: reactivalo antes de validar, o cancelá la orden.</source>
        <translation>%1’s access to “%2” is suspended: resume it before you confirm, or cancel the order.</translation>
    </message>
    <message>
        <source>Esto inscribe a %1 en &quot;%2&quot; y le da acceso inmediato. ¿Continuar?</source>
        <translation>This enrols %1 in &quot;%2&quot;, with access at once. Go on?</translation>
    </message>
    <message>
        <source>&quot;%1&quot; se eliminó: este pago no le da nada a %2. Devolvéselo si lo recibiste, y cancelá la orden.</source>
        <translation>“%1” was deleted: this payment gives %2 nothing. Refund it if you have received it, and cancel the order.</translation>
    </message>
</context>
<context>
    <name>OrdersScreen</name>
    <message>
        <source>Validar pago y dar de alta</source>
        <translation>Confirm payment and enrol</translation>
    </message>
    <message>
        <source>Validar y dar de alta</source>
        <translation>Confirm and enrol</translation>
    </message>
    <message>
        <source>Volver</source>
        <translation>Back</translation>
    </message>
    <message>
        <source>Cancelar orden</source>
        <translation>Cancel order</translation>
    </message>
    <message>
        <source>Órdenes</source>
        <translation>Orders</translation>
    </message>
    <message>
        <source>No se pudieron cargar las órdenes</source>
        <translation>The orders couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>No hay una institución activa.</source>
        <translation>No institution is selected.</translation>
    </message>
    <message>
        <source>Sin órdenes en este estado.</source>
        <translation>No orders with this status.</translation>
    </message>
    <message>
        <source>Todavía no hay órdenes.</source>
        <translation>There are no orders yet.</translation>
    </message>
    <message>
        <source>Seleccioná tu institución para ver sus órdenes.</source>
        <translation>Choose your institution to see its orders.</translation>
    </message>
    <message>
        <source>Probá con otro filtro.</source>
        <translation>Try another filter.</translation>
    </message>
    <message>
        <source>Cuando un alumno compre un curso o programa tuyo por transferencia, la orden aparece acá.</source>
        <translation>When a student buys one of your courses or programmes by transfer, the order appears here.</translation>
    </message>
    <message>
        <source>Limpiar</source>
        <translation>Clear</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Refresh</translation>
    </message>
    <message>
        <source>No se pudieron leer los pedidos de arrepentimiento: corre un plazo legal</source>
        <translation>The withdrawal requests couldn&apos;t be read: a legal deadline is running</translation>
    </message>
    <message>
        <source>Pedidos de arrepentimiento (%1)</source>
        <translation>Withdrawal requests (%1)</translation>
    </message>
    <message>
        <source>Ver pedidos</source>
        <translation>View requests</translation>
    </message>
    <message>
        <source>Buscar importe, referencia o alumno…</source>
        <translation>Search amount, reference or student…</translation>
    </message>
    <message>
        <source>Todas</source>
        <translation>All</translation>
    </message>
    <message>
        <source>Pago reportado</source>
        <translation>Payment reported</translation>
    </message>
    <message>
        <source>Pendientes</source>
        <translation>Pending</translation>
    </message>
    <message>
        <source>Pagadas</source>
        <translation>Paid</translation>
    </message>
    <message>
        <source>Vencidas</source>
        <translation>Expired</translation>
    </message>
    <message>
        <source>Canceladas</source>
        <translation>Cancelled</translation>
    </message>
    <message>
        <source>Devueltas</source>
        <translation>Refunded</translation>
    </message>
    <message>
        <source>Importe</source>
        <translation>Amount</translation>
    </message>
    <message>
        <source>Referencia</source>
        <translation>Reference</translation>
    </message>
    <message>
        <source>Revisar: %1</source>
        <translation>Check: %1</translation>
    </message>
    <message>
        <source>Alumno</source>
        <translation>Student</translation>
    </message>
    <message>
        <source>Producto</source>
        <translation>Product</translation>
    </message>
    <message>
        <source>Fecha</source>
        <translation>Date</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>Inscripción presencial</source>
        <translation>In-person enrolment</translation>
    </message>
    <message>
        <source>Vence %1</source>
        <translation>Ends %1</translation>
    </message>
    <message>
        <source>Sin referencia</source>
        <translation>No reference</translation>
    </message>
    <message>
        <source>Cuando te llegue la transferencia, validá el pago: el alumno queda inscripto en el momento.</source>
        <translation>When the transfer arrives, confirm the payment: the student is enrolled at once.</translation>
    </message>
    <message>
        <source>Validar</source>
        <translation>Confirm</translation>
    </message>
    <message>
        <source>Alumno sin datos de perfil</source>
        <translation>Student without profile data</translation>
    </message>
    <message>
        <source>Revisar pago en línea</source>
        <translation>Review online payment</translation>
    </message>
    <message>
        <source>Inscribir al alumno</source>
        <translation>Enrol the student</translation>
    </message>
    <message>
        <source>Validar pago</source>
        <translation>Confirm payment</translation>
    </message>
    <message numerus="yes">
        <source>%n pagos en línea llegaron a órdenes canceladas o vencidas</source>
        <translation>
            <numerusform>%n online payment came for a cancelled or expired order</numerusform>
            <numerusform>%n online payments came for cancelled or expired orders</numerusform>
        </translation>
    </message>
    <message>
        <source>Revisar</source>
        <translation>Review</translation>
    </message>
    <message>
        <source>Revisar: pagada fuera de término</source>
        <translation>Review: paid too late</translation>
    </message>
</context>
<context>
    <name>OrdersScreenState</name>
    <message>
        <source>Orden cancelada.</source>
        <translation>Order cancelled.</translation>
    </message>
    <message>
        <source>Arrepentimiento aceptado. Recordá hacer la devolución.</source>
        <translation>Withdrawal accepted. Remember to refund the payment.</translation>
    </message>
    <message>
        <source>Arrepentimiento rechazado.</source>
        <translation>Withdrawal declined.</translation>
    </message>
    <message>
        <source>El acceso NO se quitó: lo sostiene otra compra paga o es una extensión. Ajustalo a mano si corresponde.</source>
        <translation>The access was NOT removed: another paid purchase gives it, or it is an extension. Change it by hand if need be.</translation>
    </message>
    <message>
        <source>Otro admin ya lo resolvió.</source>
        <translation>Another administrator has answered it already.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ya no tiene plan de precios, y sin él no se sabe cuánto dura el acceso. Asignale uno en Catálogo y volvé a validar el pago.</source>
        <translation>&quot;%1&quot; no longer has a pricing plan, and without one nobody knows how long the access lasts. Assign one in Catalogue and confirm the payment again.</translation>
    </message>
    <message>
        <source>Pago validado: %1 tiene más tiempo de acceso.</source>
        <translation>Payment confirmed: %1 has more time of access.</translation>
    </message>
    <message>
        <source>Pago validado: %1 quedó inscripto y entra el %2.</source>
        <translation>Payment confirmed: %1 is enrolled and gets in on %2.</translation>
    </message>
    <message>
        <source>Otro admin ya lo aceptó.</source>
        <translation>Another administrator has already accepted it.</translation>
    </message>
    <message>
        <source>Otro admin ya lo rechazó.</source>
        <translation>Another administrator has already rejected it.</translation>
    </message>
    <message>
        <source>La orden cambió de estado (¿otro admin la procesó?): ahora está en &quot;%1&quot;.</source>
        <translation>The order’s status changed (did another administrator process it?): it is now “%1”.</translation>
    </message>
    <message>
        <source>Pago validado: %1 quedó inscripto.</source>
        <translation>Payment confirmed: %1 is enrolled.</translation>
    </message>
    <message>
        <source>Arrepentimiento aceptado. Si el pago te llegó, recordá devolverlo.</source>
        <translation>Withdrawal accepted. If the payment reached you, remember to refund it.</translation>
    </message>
</context>
<context>
    <name>WithdrawalAnswerDialog</name>
    <message>
        <source>Aceptar arrepentimiento %1</source>
        <translation>Accept withdrawal %1</translation>
    </message>
    <message>
        <source>Rechazar arrepentimiento %1</source>
        <translation>Decline withdrawal %1</translation>
    </message>
    <message>
        <source>Solo corresponde si el pedido está fuera del plazo legal o si %1 ya empezó el curso y la ley de su país lo permite. El motivo le llega al alumno.</source>
        <translation>Only do this when the request came after the legal deadline, or when %1 has begun the course and the law of their country allows it. The student sees your reason.</translation>
    </message>
    <message>
        <source>La orden de %1 pasa a &quot;Devuelta&quot;. Hacé la devolución de %2 por el mismo medio de pago. Al alumno le llega el aviso.</source>
        <translation>The order of %1 becomes &quot;Refunded&quot;. Refund %2 by the same payment method. The student is notified.</translation>
    </message>
    <message>
        <source>La orden de %1 pasa a &quot;Devuelta&quot;. Hacé la devolución por el mismo medio de pago. Al alumno le llega el aviso.</source>
        <translation>The order of %1 becomes &quot;Refunded&quot;. Refund the payment by the same method. The student is notified.</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>Accept</translation>
    </message>
    <message>
        <source>Rechazar</source>
        <translation>Decline</translation>
    </message>
    <message>
        <source>Volver</source>
        <translation>Back</translation>
    </message>
    <message>
        <source>Quitarle el acceso</source>
        <translation>Remove their access</translation>
    </message>
    <message>
        <source>Nota para el alumno (opcional)</source>
        <translation>Note for the student (optional)</translation>
    </message>
    <message>
        <source>Motivo (obligatorio)</source>
        <translation>Reason (required)</translation>
    </message>
    <message>
        <source>Para rechazar hay que escribir el motivo.</source>
        <translation>To decline it, write the reason.</translation>
    </message>
    <message>
        <source>La orden de %1 pasa a &quot;Devuelta&quot;. Nadie validó su pago de %2: fijate primero si te llegó y, si es así, devolvelo por el mismo medio. Al alumno le llega el aviso.</source>
        <translation>The order of %1 becomes &quot;Refunded&quot;. Nobody has confirmed their payment of %2: check first whether it reached you and, if so, refund it by the same payment method. The student is notified.</translation>
    </message>
</context>
<context>
    <name>Withdrawals</name>
    <message>
        <source>Alumno</source>
        <translation>Student</translation>
    </message>
    <message>
        <source>pedido el %1</source>
        <translation>requested on %1</translation>
    </message>
    <message>
        <source>pago confirmado el %1</source>
        <translation>payment confirmed on %1</translation>
    </message>
    <message>
        <source>desde la web</source>
        <translation>on the web</translation>
    </message>
    <message>
        <source>desde la app</source>
        <translation>in the app</translation>
    </message>
    <message>
        <source>Empezó %1 de %2 pasos (%3 min de video)</source>
        <translation>Has begun %1 of %2 steps (%3 min of video)</translation>
    </message>
    <message>
        <source>No empezó el contenido</source>
        <translation>Hasn&apos;t begun the content</translation>
    </message>
    <message>
        <source>Al comprar aceptó acceso inmediato y la pérdida del arrepentimiento si empezaba</source>
        <translation>When buying, they accepted immediate access and that beginning ends the right to withdraw</translation>
    </message>
    <message>
        <source>Sin constancia de las casillas del checkout</source>
        <translation>No record of what was ticked at the checkout</translation>
    </message>
    <message>
        <source>No se pudo leer cuánto usó del contenido</source>
        <translation>How much of the content they used couldn&apos;t be read</translation>
    </message>
    <message numerus="yes">
        <source>Pedido a los %n días del pago</source>
        <translation>
            <numerusform>Requested %n day after paying</numerusform>
            <numerusform>Requested %n days after paying</numerusform>
        </translation>
    </message>
    <message>
        <source>Al comprar aceptó el acceso desde el %1 y la pérdida del arrepentimiento si empezaba</source>
        <translation>When buying, they accepted access from %1 and that beginning ends the right to withdraw</translation>
    </message>
    <message>
        <source>pago sin validar</source>
        <translation>payment not confirmed</translation>
    </message>
</context>
<context>
    <name>WithdrawalsDialog</name>
    <message>
        <source>Pedidos de arrepentimiento (%1)</source>
        <translation>Withdrawal requests (%1)</translation>
    </message>
    <message>
        <source>El alumno tiene derecho a arrepentirse dentro del plazo que fija la ley de su país. Si no empezó el curso, la devolución es del total (Términos de la tienda). La devolución la hacés vos, por el mismo medio de pago.</source>
        <translation>Students may withdraw within the period set by the law of their country. If they haven&apos;t begun the course, they are refunded in full (terms of the Store). You make the refund yourself, by the same payment method.</translation>
    </message>
    <message>
        <source>Motivo: %1</source>
        <translation>Reason: %1</translation>
    </message>
    <message>
        <source>Rechazar</source>
        <translation>Decline</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>Accept</translation>
    </message>
    <message>
        <source>No queda ningún pedido por responder.</source>
        <translation>Nothing is left to answer.</translation>
    </message>
</context>
</TS>
