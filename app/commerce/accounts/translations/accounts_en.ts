<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>AccountChecks</name>
    <message>
        <source>Requerido</source>
        <translation>Required</translation>
    </message>
    <message>
        <source>CBU/CVU requerido</source>
        <translation>CBU/CVU required</translation>
    </message>
    <message>
        <source>El CBU/CVU debe tener 22 dígitos</source>
        <translation>The CBU/CVU must have 22 digits</translation>
    </message>
    <message>
        <source>El CBU/CVU debe contener solo dígitos</source>
        <translation>The CBU/CVU must have digits only</translation>
    </message>
    <message>
        <source>CBU/CVU inválido (primer dígito verificador no coincide)</source>
        <translation>Invalid CBU/CVU (the first check digit doesn&apos;t match)</translation>
    </message>
    <message>
        <source>CBU/CVU inválido (segundo dígito verificador no coincide)</source>
        <translation>Invalid CBU/CVU (the second check digit doesn&apos;t match)</translation>
    </message>
    <message>
        <source>El CUIT/CUIL debe tener 11 dígitos</source>
        <translation>The CUIT/CUIL must have 11 digits</translation>
    </message>
    <message>
        <source>El CUIT/CUIL debe contener solo dígitos</source>
        <translation>The CUIT/CUIL must have digits only</translation>
    </message>
    <message>
        <source>CUIT/CUIL inválido</source>
        <translation>Invalid CUIT/CUIL</translation>
    </message>
    <message>
        <source>CUIT/CUIL inválido (dígito verificador no coincide)</source>
        <translation>Invalid CUIT/CUIL (the check digit doesn&apos;t match)</translation>
    </message>
    <message>
        <source>IBAN requerido</source>
        <translation>IBAN required</translation>
    </message>
    <message>
        <source>El IBAN debe tener entre 15 y 34 caracteres</source>
        <translation>The IBAN must have between 15 and 34 characters</translation>
    </message>
    <message>
        <source>Formato de IBAN inválido</source>
        <translation>Invalid IBAN format</translation>
    </message>
    <message>
        <source>El IBAN de %1 debe tener %2 caracteres</source>
        <translation>An IBAN of %1 must have %2 characters</translation>
    </message>
    <message>
        <source>IBAN inválido (checksum no coincide)</source>
        <translation>Invalid IBAN (the checksum doesn&apos;t match)</translation>
    </message>
    <message>
        <source>BIC/SWIFT requerido</source>
        <translation>BIC/SWIFT required</translation>
    </message>
    <message>
        <source>BIC/SWIFT debe tener 8 u 11 caracteres</source>
        <translation>BIC/SWIFT must have 8 or 11 characters</translation>
    </message>
    <message>
        <source>Formato de BIC/SWIFT inválido</source>
        <translation>Invalid BIC/SWIFT format</translation>
    </message>
</context>
<context>
    <name>MercadoPagoConnectionCard</name>
    <message>
        <source>Desconectar Mercado Pago</source>
        <translation>Disconnect Mercado Pago</translation>
    </message>
    <message>
        <source>Los alumnos dejan de ver &quot;Pagar con Mercado Pago&quot;. Los pagos ya acreditados no se tocan, pero los que estén en curso (el alumno abrió el pago y todavía no pagó) ya no se confirman solos: si se pagan, los validás a mano en Órdenes. Lo mismo si conectás otra cuenta. Podés volver a conectarla cuando quieras.</source>
        <translation>Students no longer see &quot;Pay with Mercado Pago&quot;. Payments already credited aren&apos;t affected, but those under way (the student opened the payment and hasn&apos;t paid yet) are no longer confirmed automatically: if they are paid, you confirm them by hand in Orders. The same applies if you connect another account. You can connect it again whenever you want.</translation>
    </message>
    <message>
        <source>Desconectar</source>
        <translation>Disconnect</translation>
    </message>
    <message>
        <source>No se pudo ver si Mercado Pago está conectado</source>
        <translation>Whether Mercado Pago is connected couldn&apos;t be checked</translation>
    </message>
    <message>
        <source>Cuenta %1</source>
        <translation>Account %1</translation>
    </message>
    <message>
        <source>cobra en %1</source>
        <translation>takes payments in %1</translation>
    </message>
    <message>
        <source>Los alumnos pagan con tarjeta, débito o dinero en cuenta y la inscripción se activa sola. El dinero entra directo a tu cuenta.</source>
        <translation>Students pay by card or from their Mercado Pago balance and are enrolled automatically. The money goes straight into your account.</translation>
    </message>
    <message>
        <source>Conectá la cuenta de Mercado Pago de la institución para que los alumnos paguen en línea y queden inscriptos al instante, sin confirmar transferencias a mano. El dinero entra directo a tu cuenta; Tavello no cobra comisión.</source>
        <translation>Connect the institution&apos;s Mercado Pago account so that students pay online and are enrolled at once, without confirming transfers by hand. The money goes straight into your account; Tavello takes no commission.</translation>
    </message>
    <message>
        <source>Solo se ofrece en productos con precio en %1.</source>
        <translation>It is only offered for products with a price in %1.</translation>
    </message>
    <message>
        <source>Autorizá en la página de Mercado Pago que se abrió. Cuando te diga &quot;Listo&quot;, volvé y tocá &quot;Ya conecté&quot;.</source>
        <translation>Authorise it on the Mercado Pago page that has opened. When it says &quot;Done&quot;, come back and click &quot;I&apos;ve connected it&quot;.</translation>
    </message>
    <message>
        <source>Mercado Pago no opera en tu país (por ejemplo, Bolivia). Cobrá por transferencia cargando tus datos bancarios abajo.</source>
        <translation>Mercado Pago doesn&apos;t operate in your country (Bolivia, for example). Get paid by transfer: add your bank details below.</translation>
    </message>
    <message>
        <source>País de la cuenta</source>
        <translation>Country of the account</translation>
    </message>
    <message>
        <source>Conectar Mercado Pago</source>
        <translation>Connect Mercado Pago</translation>
    </message>
    <message>
        <source>Ya conecté</source>
        <translation>I&apos;ve connected it</translation>
    </message>
    <message>
        <source>Cómo conectarlo</source>
        <translation>How to connect it</translation>
    </message>
</context>
<context>
    <name>MercadoPagoHelpDialog</name>
    <message>
        <source>Tené la cuenta de Mercado Pago de la institución</source>
        <translation>Have the institution&apos;s Mercado Pago account</translation>
    </message>
    <message>
        <source>Idealmente una cuenta a nombre de la institución (no la personal de alguien del equipo), verificada y habilitada para cobrar. Funciona en: %1.</source>
        <translation>Ideally an account in the institution&apos;s name (not the personal one of somebody in the team), verified and enabled to take payments. It works in: %1.</translation>
    </message>
    <message>
        <source>Elegí el país de esa cuenta</source>
        <translation>Choose the country of that account</translation>
    </message>
    <message>
        <source>En esta pantalla, en el selector de país. Tiene que ser el país donde está registrada la cuenta de Mercado Pago.</source>
        <translation>On this screen, in the list of countries. It has to be the country where the Mercado Pago account is registered.</translation>
    </message>
    <message>
        <source>Tocá &quot;Conectar Mercado Pago&quot;</source>
        <translation>Click &quot;Connect Mercado Pago&quot;</translation>
    </message>
    <message>
        <source>Se abre el navegador en la página de Mercado Pago. Iniciá sesión con la cuenta de la institución. Si ya estabas con otra cuenta abierta, cerrá esa sesión primero.</source>
        <translation>The browser opens on the Mercado Pago page. Sign in with the institution&apos;s account. If you were signed in with another account, sign out of it first.</translation>
    </message>
    <message>
        <source>Autorizá a Tavello</source>
        <translation>Authorise Tavello</translation>
    </message>
    <message>
        <source>Mercado Pago te pide permiso para que Tavello cree cobros en tu nombre. Tavello lo usa solo para crear los cobros de tus cursos y consultar esos pagos. Podés quitar el permiso cuando quieras, desde acá (&quot;Desconectar&quot;) o desde tu cuenta de Mercado Pago.</source>
        <translation>Mercado Pago asks you to let Tavello create charges in your name. Tavello uses that only to create the charges for your courses and to look up those payments. You can take the permission back whenever you want, here (&quot;Disconnect&quot;) or in your Mercado Pago account.</translation>
    </message>
    <message>
        <source>Volvé y tocá &quot;Ya conecté&quot;</source>
        <translation>Come back and click &quot;I&apos;ve connected it&quot;</translation>
    </message>
    <message>
        <source>Cuando el navegador diga &quot;Listo: Mercado Pago quedó conectado&quot;, volvé a Tavello. El estado pasa a &quot;Conectado&quot;.</source>
        <translation>When the browser says &quot;Done: Mercado Pago is connected&quot;, come back to Tavello. The status changes to &quot;Connected&quot;.</translation>
    </message>
    <message>
        <source>Revisá la moneda de tus precios</source>
        <translation>Check the currency of your prices</translation>
    </message>
    <message>
        <source>El botón &quot;Pagar con Mercado Pago&quot; aparece solo en los cursos y programas con precio en la moneda de tu cuenta (por ejemplo ARS para Argentina). Lo demás sigue por transferencia.</source>
        <translation>The button &quot;Pay with Mercado Pago&quot; only appears on courses and programmes with a price in your account&apos;s currency (ARS for Argentina, for example). The rest stays with transfers.</translation>
    </message>
    <message>
        <source>Cómo conectar Mercado Pago</source>
        <translation>How to connect Mercado Pago</translation>
    </message>
    <message>
        <source>Entendido</source>
        <translation>Got it</translation>
    </message>
    <message>
        <source>Tus alumnos pagan en línea y quedan inscriptos al instante. El dinero entra directo a la cuenta de la institución: Tavello no lo toca ni cobra comisión. Mercado Pago cobra su propia comisión según tu país y plazo de acreditación.</source>
        <translation>Your students pay online and are enrolled at once. The money goes straight into the institution&apos;s account: Tavello neither touches it nor takes a commission. Mercado Pago takes its own, depending on your country and on how soon you are credited.</translation>
    </message>
    <message>
        <source>¿Tu país no tiene Mercado Pago?</source>
        <translation>No Mercado Pago in your country?</translation>
    </message>
    <message>
        <source>Por ejemplo Bolivia. Cargá los datos bancarios de la institución en &quot;Agregar medio de pago&quot;: el alumno transfiere, avisa desde la app y vos confirmás el pago en Órdenes.</source>
        <translation>Bolivia, for example. Add the institution&apos;s bank details in &quot;Add payment method&quot;: the student makes a transfer, tells you from the app, and you confirm the payment in Orders.</translation>
    </message>
    <message>
        <source>Si algo sale mal</source>
        <translation>If something goes wrong</translation>
    </message>
    <message>
        <source>Si un alumno pagó y no quedó inscripto (por ejemplo, porque se llenó el cupo de tu plan), la orden aparece en Órdenes con &quot;Revisar&quot;. El pago queda registrado: podés darlo de alta a mano o devolver el dinero desde Mercado Pago.</source>
        <translation>If a student has paid and wasn&apos;t enrolled (because your plan is full, for example), the order appears in Orders with &quot;Check&quot;. The payment stays recorded: you can enrol them by hand or refund them from Mercado Pago.</translation>
    </message>
</context>
<context>
    <name>MercadoPagoState</name>
    <message>
        <source>Argentina</source>
        <translation>Argentina</translation>
    </message>
    <message>
        <source>Brasil</source>
        <translation>Brazil</translation>
    </message>
    <message>
        <source>Chile</source>
        <translation>Chile</translation>
    </message>
    <message>
        <source>Colombia</source>
        <translation>Colombia</translation>
    </message>
    <message>
        <source>México</source>
        <translation>Mexico</translation>
    </message>
    <message>
        <source>Perú</source>
        <translation>Peru</translation>
    </message>
    <message>
        <source>Uruguay</source>
        <translation>Uruguay</translation>
    </message>
    <message>
        <source>Otro país</source>
        <translation>Another country</translation>
    </message>
    <message>
        <source>Mercado Pago no devolvió el enlace.</source>
        <translation>Mercado Pago didn&apos;t return the link.</translation>
    </message>
    <message>
        <source>No se pudo abrir el navegador.</source>
        <translation>The browser couldn&apos;t be opened.</translation>
    </message>
    <message>
        <source>Todavía no figura conectado. Terminá la autorización en el navegador.</source>
        <translation>It isn&apos;t connected yet. Finish the authorisation in the browser.</translation>
    </message>
    <message>
        <source>Mercado Pago conectado.</source>
        <translation>Mercado Pago connected.</translation>
    </message>
    <message>
        <source>Mercado Pago desconectado.</source>
        <translation>Mercado Pago disconnected.</translation>
    </message>
</context>
<context>
    <name>PaymentDestinationCard</name>
    <message>
        <source>Acciones</source>
        <translation>Actions</translation>
    </message>
    <message>
        <source>Editar</source>
        <translation>Edit</translation>
    </message>
    <message>
        <source>Desactivar</source>
        <translation>Deactivate</translation>
    </message>
    <message>
        <source>Activar</source>
        <translation>Activate</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Delete</translation>
    </message>
</context>
<context>
    <name>PaymentDestinationFields</name>
    <message>
        <source>Banco / Billetera *</source>
        <translation>Bank / Wallet *</translation>
    </message>
    <message>
        <source>Banco *</source>
        <translation>Bank *</translation>
    </message>
    <message>
        <source>p. ej. Banco Galicia, Mercado Pago, Ualá</source>
        <translation>e.g. Banco Galicia, Mercado Pago, Ualá</translation>
    </message>
    <message>
        <source>Plataforma *</source>
        <translation>Platform *</translation>
    </message>
    <message>
        <source>Titular *</source>
        <translation>Account holder *</translation>
    </message>
    <message>
        <source>CUIT / CUIL</source>
        <translation>CUIT / CUIL</translation>
    </message>
    <message>
        <source>Identificación fiscal del titular</source>
        <translation>Account holder&apos;s tax number</translation>
    </message>
    <message>
        <source>XX-XXXXXXXX-X (opcional)</source>
        <translation>XX-XXXXXXXX-X (optional)</translation>
    </message>
    <message>
        <source>Tax ID, CUIT, EIN, NIF, etc.</source>
        <translation>Tax ID, CUIT, EIN, NIF, etc.</translation>
    </message>
    <message>
        <source>Tipo de cuenta</source>
        <translation>Type of account</translation>
    </message>
    <message>
        <source>CBU / CVU *</source>
        <translation>CBU / CVU *</translation>
    </message>
    <message>
        <source>22 dígitos sin espacios</source>
        <translation>22 digits without spaces</translation>
    </message>
    <message>
        <source>Alias bancario</source>
        <translation>Bank alias</translation>
    </message>
    <message>
        <source>Identificador en la plataforma *</source>
        <translation>Identifier on the platform *</translation>
    </message>
    <message>
        <source>Email, alias, número de cuenta interno</source>
        <translation>Email, alias, internal account number</translation>
    </message>
    <message>
        <source>IBAN destino</source>
        <translation>Destination IBAN</translation>
    </message>
    <message>
        <source>IBAN *</source>
        <translation>IBAN *</translation>
    </message>
    <message>
        <source>Opcional, útil si el alumno transfiere desde Europa</source>
        <translation>Optional, useful when the student pays from Europe</translation>
    </message>
    <message>
        <source>BIC / SWIFT</source>
        <translation>BIC / SWIFT</translation>
    </message>
    <message>
        <source>BIC / SWIFT *</source>
        <translation>BIC / SWIFT *</translation>
    </message>
    <message>
        <source>Opcional</source>
        <translation>Optional</translation>
    </message>
    <message>
        <source>Dirección del banco</source>
        <translation>Address of the bank</translation>
    </message>
    <message>
        <source>Útil para wires SWIFT</source>
        <translation>Useful for SWIFT wires</translation>
    </message>
    <message>
        <source>Moneda *</source>
        <translation>Currency *</translation>
    </message>
    <message>
        <source>Parece un CVU (billetera virtual / PSP): escribí el nombre de la billetera en &quot;Banco / Billetera&quot; (p. ej. Mercado Pago, Ualá).</source>
        <translation>This looks like a CVU (virtual wallet / PSP): write the wallet&apos;s name in &quot;Bank / Wallet&quot; (e.g. Mercado Pago, Ualá).</translation>
    </message>
    <message>
        <source>Banco detectado: %1</source>
        <translation>Bank found: %1</translation>
    </message>
    <message>
        <source>Usar</source>
        <translation>Use</translation>
    </message>
    <message>
        <source>Notas</source>
        <translation>Notes</translation>
    </message>
    <message>
        <source>Marcar como medio principal</source>
        <translation>Make it the main payment method</translation>
    </message>
    <message>
        <source>Solo un medio por institución puede ser principal</source>
        <translation>Only one payment method of an institution can be the main one</translation>
    </message>
</context>
<context>
    <name>PaymentDestinationForm</name>
    <message>
        <source>Nuevo medio de pago</source>
        <translation>New payment method</translation>
    </message>
    <message>
        <source>Editar medio de pago</source>
        <translation>Edit payment method</translation>
    </message>
    <message>
        <source>Crear medio de pago</source>
        <translation>Create payment method</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Save</translation>
    </message>
    <message>
        <source>País</source>
        <translation>Country</translation>
    </message>
    <message>
        <source>Tipo</source>
        <translation>Type</translation>
    </message>
    <message>
        <source>Datos</source>
        <translation>Details</translation>
    </message>
    <message>
        <source>Anterior</source>
        <translation>Back</translation>
    </message>
    <message>
        <source>¿En qué país está la cuenta donde recibís los pagos?</source>
        <translation>In which country is the account where you get paid?</translation>
    </message>
    <message>
        <source>Elegí el tipo de medio para %1.</source>
        <translation>Choose the type of payment method for %1.</translation>
    </message>
    <message>
        <source>Disponible próximamente</source>
        <translation>Available soon</translation>
    </message>
    <message>
        <source>El formulario para &quot;%1&quot; en %2 se habilita en la próxima etapa.

Por ahora podés cargar cuentas bancarias locales de Argentina.</source>
        <translation>The form for &quot;%1&quot; in %2 comes with the next stage.

For now you can add local bank accounts of Argentina.</translation>
    </message>
    <message>
        <source>este tipo</source>
        <translation>this type</translation>
    </message>
    <message>
        <source>este país</source>
        <translation>this country</translation>
    </message>
</context>
<context>
    <name>PaymentDestinationFormState</name>
    <message>
        <source>Cuenta bancaria del país seleccionado. El alumno transfiere desde un banco local.</source>
        <translation>A bank account in the chosen country. The student makes a transfer from a local bank.</translation>
    </message>
    <message>
        <source>Cuenta para recibir transferencias internacionales (SWIFT/IBAN) desde cualquier país.</source>
        <translation>An account for international transfers (SWIFT/IBAN) from any country.</translation>
    </message>
    <message>
        <source>Wise, Global 66, Payoneer, Revolut u otra plataforma de cuentas multi-divisa.</source>
        <translation>Wise, Global 66, Payoneer, Revolut or another platform with multi-currency accounts.</translation>
    </message>
    <message>
        <source>Otro</source>
        <translation>Other</translation>
    </message>
    <message>
        <source>actualizar el medio de pago</source>
        <translation>update the payment method</translation>
    </message>
    <message>
        <source>Ya existe un medio de pago con esos datos.</source>
        <translation>There is already a payment method with these details.</translation>
    </message>
    <message>
        <source>No se pudo crear el medio de pago: %1</source>
        <translation>The payment method couldn&apos;t be created: %1</translation>
    </message>
    <message>
        <source>No se pudo actualizar el medio de pago: %1</source>
        <translation>The payment method couldn&apos;t be updated: %1</translation>
    </message>
    <message>
        <source>Medio de pago creado</source>
        <translation>Payment method created</translation>
    </message>
    <message>
        <source>Medio de pago actualizado</source>
        <translation>Payment method updated</translation>
    </message>
    <message>
        <source>crear el medio de pago</source>
        <translation>create the payment method</translation>
    </message>
</context>
<context>
    <name>PaymentDestinationsScreen</name>
    <message>
        <source>Eliminar medio de pago</source>
        <translation>Delete payment method</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Delete</translation>
    </message>
    <message>
        <source>Medios de pago</source>
        <translation>Payment methods</translation>
    </message>
    <message>
        <source>Medios de pago habilitados para recibir transferencias de tus alumnos.</source>
        <translation>How you receive transfers from your students.</translation>
    </message>
    <message>
        <source>Agregar medio de pago</source>
        <translation>Add payment method</translation>
    </message>
    <message>
        <source>Cobro en línea</source>
        <translation>Online payments</translation>
    </message>
    <message>
        <source>Transferencia</source>
        <translation>Transfer</translation>
    </message>
    <message>
        <source>No se pudieron cargar los medios de pago</source>
        <translation>The payment methods couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Sin medios de pago</source>
        <translation>No payment methods</translation>
    </message>
    <message>
        <source>Agregá el primero para que tus alumnos puedan transferir al inscribirse.</source>
        <translation>Add the first one so that your students can make a transfer when they enrol.</translation>
    </message>
    <message>
        <source>¿Seguro que querés eliminar &quot;%1&quot;? No se puede deshacer. Si tiene comprobantes o inscripciones asociadas, no se podrá eliminar.</source>
        <translation>Are you sure you want to delete &quot;%1&quot;? This can&apos;t be undone. With receipts or enrolments linked to it, it can&apos;t be deleted.</translation>
    </message>
    <message>
        <source>Es tu única cuenta en %1.</source>
        <translation>It&apos;s your only account in %1.</translation>
    </message>
</context>
<context>
    <name>PaymentDestinationsScreenState</name>
    <message>
        <source>No hay institución activa.</source>
        <translation>No institution is selected.</translation>
    </message>
    <message>
        <source>actualizar el medio de pago</source>
        <translation>update the payment method</translation>
    </message>
    <message>
        <source>No se pudo actualizar: %1</source>
        <translation>It couldn&apos;t be updated: %1</translation>
    </message>
    <message>
        <source>Medio de pago desactivado: los alumnos dejan de verlo.</source>
        <translation>Payment method deactivated: students no longer see it.</translation>
    </message>
    <message>
        <source>Medio de pago activado.</source>
        <translation>Payment method activated.</translation>
    </message>
    <message>
        <source>eliminar el medio de pago</source>
        <translation>delete the payment method</translation>
    </message>
    <message>
        <source>Medio de pago eliminado</source>
        <translation>Payment method deleted</translation>
    </message>
    <message>
        <source>No se puede eliminar este medio de pago porque tiene registros relacionados (comprobantes, inscripciones). Marcalo como inactivo en su lugar.</source>
        <translation>This payment method can&apos;t be deleted because other records belong to it (receipts, enrolments). Make it inactive instead.</translation>
    </message>
    <message>
        <source>No se pudo eliminar: %1</source>
        <translation>It couldn&apos;t be deleted: %1</translation>
    </message>
    <message>
        <source>Era tu única cuenta en %1.</source>
        <translation>It was your only account in %1.</translation>
    </message>
</context>
</TS>
