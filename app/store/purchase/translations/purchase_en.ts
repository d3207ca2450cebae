<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>AccessExtensionDialog</name>
    <message>
        <source>Extender el acceso</source>
        <translation>Extend access</translation>
    </message>
    <message>
        <source>Continuar al pago</source>
        <translation>Continue to payment</translation>
    </message>
    <message>
        <source>Pedir la extensión</source>
        <translation>Ask for the extension</translation>
    </message>
    <message>
        <source>Extender ahora</source>
        <translation>Extend now</translation>
    </message>
    <message>
        <source>Tu acceso termina el %1.</source>
        <translation>Your access ends on %1.</translation>
    </message>
    <message>
        <source>Tu acceso terminó el %1. Podés extenderlo hasta el %2.</source>
        <translation>Your access ended on %1. You can extend it until %2.</translation>
    </message>
    <message>
        <source>Tu acceso terminó el %1.</source>
        <translation>Your access ended on %1.</translation>
    </message>
    <message>
        <source>Pediste %1 más. La institución todavía no respondió.</source>
        <translation>You asked for %1 more. The institution hasn&apos;t answered yet.</translation>
    </message>
    <message>
        <source>Ya la usaste.</source>
        <translation>You have used it.</translation>
    </message>
    <message>
        <source>La institución la tiene que aprobar.</source>
        <translation>The institution has to approve it.</translation>
    </message>
    <message>
        <source>Se aplica en el momento.</source>
        <translation>It applies at once.</translation>
    </message>
    <message>
        <source>Ir a Compras</source>
        <translation>Go to Purchases</translation>
    </message>
    <message>
        <source>Ya tenés una extensión esperando el pago. La encontrás en Compras.</source>
        <translation>You already have an extension waiting for its payment. You&apos;ll find it in Purchases.</translation>
    </message>
    <message>
        <source>Tenés una compra de este producto sin terminar. Completala o cancelala en Compras.</source>
        <translation>You have an unfinished purchase of this product. Complete it or cancel it in Purchases.</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
</context>
<context>
    <name>BuyerData</name>
    <message>
        <source>Tenés que aceptar el tratamiento de datos para continuar.</source>
        <translation>You have to accept the use of your data to continue.</translation>
    </message>
</context>
<context>
    <name>BuyerDataDialog</name>
    <message>
        <source>¿Querés recibir novedades de %1?</source>
        <translation>Would you like to hear from %1?</translation>
    </message>
    <message>
        <source>Tus datos para la compra</source>
        <translation>Your data for the purchase</translation>
    </message>
    <message>
        <source>%1 los necesita para inscribirte. Te los pedimos una sola vez.</source>
        <translation>%1 needs it to enrol you. We ask only once.</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Save</translation>
    </message>
    <message>
        <source>Guardar y continuar</source>
        <translation>Save and continue</translation>
    </message>
    <message>
        <source>Documento</source>
        <translation>ID document</translation>
    </message>
    <message>
        <source>Pasaporte</source>
        <translation>Passport</translation>
    </message>
    <message>
        <source>Número de documento</source>
        <translation>Document number</translation>
    </message>
    <message>
        <source>Domicilio</source>
        <translation>Address</translation>
    </message>
    <message>
        <source>Ciudad</source>
        <translation>City</translation>
    </message>
    <message>
        <source>Provincia</source>
        <translation>State or province</translation>
    </message>
    <message>
        <source>Código postal</source>
        <translation>Postcode</translation>
    </message>
    <message>
        <source>Acepto que %1 use estos datos para gestionar mi inscripción.</source>
        <translation>I agree that %1 uses this data to manage my enrolment.</translation>
    </message>
    <message>
        <source>Quiero recibir novedades y ofertas de %1.</source>
        <translation>I want to receive news and offers from %1.</translation>
    </message>
    <message>
        <source>Te lo preguntamos una sola vez. Tu compra sigue igual con cualquier respuesta.</source>
        <translation>We only ask you once. Your purchase goes on with either answer.</translation>
    </message>
</context>
<context>
    <name>BuyerDataState</name>
    <message>
        <source>Ingresá un teléfono válido.</source>
        <translation>Enter a valid phone number.</translation>
    </message>
    <message>
        <source>Ingresá un WhatsApp válido.</source>
        <translation>Enter a valid WhatsApp number.</translation>
    </message>
    <message>
        <source>Ingresá tu número de documento.</source>
        <translation>Enter your ID document&apos;s number.</translation>
    </message>
    <message>
        <source>Ingresá tu domicilio.</source>
        <translation>Enter your address.</translation>
    </message>
    <message>
        <source>Ingresá tu ciudad.</source>
        <translation>Enter your city.</translation>
    </message>
    <message>
        <source>Ingresá tu provincia.</source>
        <translation>Enter your province.</translation>
    </message>
    <message>
        <source>Ingresá tu código postal.</source>
        <translation>Enter your postcode.</translation>
    </message>
    <message>
        <source>Tenés que aceptar el tratamiento de datos para continuar.</source>
        <translation>You have to accept the use of your data to continue.</translation>
    </message>
</context>
<context>
    <name>OrderPaymentState</name>
    <message>
        <source>No se pudo abrir el navegador.</source>
        <translation>The browser couldn&apos;t be opened.</translation>
    </message>
    <message>
        <source>Todavía no recibimos la confirmación del pago.</source>
        <translation>The payment hasn&apos;t been confirmed yet.</translation>
    </message>
</context>
<context>
    <name>PayeeCard</name>
    <message>
        <source>Copiar</source>
        <translation>Copy</translation>
    </message>
    <message>
        <source>Copiamos los datos de la cuenta.</source>
        <translation>The account&apos;s details were copied.</translation>
    </message>
    <message>
        <source>Copiar %1</source>
        <translation>Copy %1</translation>
    </message>
    <message>
        <source>Copiado: %1</source>
        <translation>Copied: %1</translation>
    </message>
</context>
<context>
    <name>PaymentDialog</name>
    <message>
        <source>¡Pago confirmado!</source>
        <translation>Payment confirmed!</translation>
    </message>
    <message>
        <source>Recibimos tu aviso</source>
        <translation>Payment reported</translation>
    </message>
    <message>
        <source>Pagar tu compra</source>
        <translation>Pay for your purchase</translation>
    </message>
    <message>
        <source>Pagar por transferencia</source>
        <translation>Pay by transfer</translation>
    </message>
    <message>
        <source>Pagar más tarde</source>
        <translation>Pay later</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>Ya hice la transferencia</source>
        <translation>I made the transfer</translation>
    </message>
    <message>
        <source>La institución va a revisar la transferencia. Te avisamos apenas confirme el pago.</source>
        <translation>The institution will check the transfer. We&apos;ll tell you as soon as it confirms the payment.</translation>
    </message>
    <message>
        <source>Tu referencia: %1</source>
        <translation>Your reference: %1</translation>
    </message>
    <message>
        <source>Terminá el pago en tu navegador. Apenas se confirme lo vas a ver acá.</source>
        <translation>Finish the payment in your browser. You&apos;ll see it here as soon as it is confirmed.</translation>
    </message>
    <message>
        <source>Pagá con tarjeta o con dinero en cuenta. Se abre en tu navegador.</source>
        <translation>Pay by card or from your account. It opens in your browser.</translation>
    </message>
    <message>
        <source>Abrir de nuevo</source>
        <translation>Open again</translation>
    </message>
    <message>
        <source>Pagar con Mercado Pago</source>
        <translation>Pay with Mercado Pago</translation>
    </message>
    <message>
        <source>Ya pagué</source>
        <translation>I have paid</translation>
    </message>
    <message>
        <source>O por transferencia</source>
        <translation>Or by transfer</translation>
    </message>
    <message>
        <source>Transferí el importe a una de estas cuentas.</source>
        <translation>Transfer the amount to one of these accounts.</translation>
    </message>
    <message>
        <source>Transferí el importe a esta cuenta.</source>
        <translation>Transfer the amount to this account.</translation>
    </message>
    <message>
        <source>Tenés tiempo hasta el %1</source>
        <translation>You have time until %1</translation>
    </message>
    <message>
        <source>Número de la transferencia (opcional)</source>
        <translation>Number of the transfer (optional)</translation>
    </message>
    <message>
        <source>Tu compra ya está en Mi formación.</source>
        <translation>Your purchase is now in My learning.</translation>
    </message>
    <message>
        <source>Si preferís, también podés pagar ahora.</source>
        <translation>If you prefer, you can also pay now.</translation>
    </message>
    <message>
        <source>Ya no se puede pagar</source>
        <translation>It can&apos;t be paid any more</translation>
    </message>
    <message>
        <source>Tu reserva ya está en Mi formación: se abre el %1.</source>
        <translation>Your reservation is in My learning now: it opens on %1.</translation>
    </message>
    <message>
        <source>La orden venció: no transfieras.</source>
        <translation>The order has expired: don&apos;t transfer.</translation>
    </message>
    <message>
        <source>La orden se canceló: no transfieras.</source>
        <translation>The order was cancelled: don&apos;t transfer.</translation>
    </message>
    <message>
        <source>Si ya transferiste, no vuelvas a pagar: escribile a %1 y pasale estos datos. Si no, podés comprar de nuevo.</source>
        <translation>If you have already transferred, don&apos;t pay again: write to %1 and give them these details. If not, you can buy again.</translation>
    </message>
    <message>
        <source>Si ya pagaste, escribile a %1 y pasale estos datos.</source>
        <translation>If you have already paid, write to %1 and give them these details.</translation>
    </message>
    <message>
        <source>la institución</source>
        <translation>the institution</translation>
    </message>
    <message>
        <source>Tu orden: %1</source>
        <translation>Your order: %1</translation>
    </message>
    <message>
        <source>Contacto: %1</source>
        <translation>Contact: %1</translation>
    </message>
    <message>
        <source>Escribirle</source>
        <translation>Write to them</translation>
    </message>
    <message>
        <source>Tu pago está en proceso</source>
        <translation>Your payment is in process</translation>
    </message>
    <message>
        <source>Mercado Pago rechazó el último pago: no se te cobró. Probá con otra tarjeta o de otra forma.</source>
        <translation>Mercado Pago refused the last payment: you weren&apos;t charged. Try another card or another way.</translation>
    </message>
    <message>
        <source>Mercado Pago todavía lo está revisando: no pagues de nuevo. Apenas se decida lo vas a ver acá y en Compras.</source>
        <translation>Mercado Pago is still checking it: don&apos;t pay again. As soon as it is decided you&apos;ll see it here and in Purchases.</translation>
    </message>
    <message>
        <source>Elegiste pagar en la institución.</source>
        <translation>You chose to pay at the institution.</translation>
    </message>
    <message>
        <source>Tu pago llegó tarde</source>
        <translation>Your payment came too late</translation>
    </message>
    <message>
        <source>Pagaste cuando la orden ya no valía.</source>
        <translation>You paid when the order was no longer valid.</translation>
    </message>
    <message>
        <source>Escribile a %1 para resolverlo, y pasale estos datos.</source>
        <translation>Write to %1 to sort it out, and give them these details.</translation>
    </message>
    <message>
        <source>La institución ya no recibe pagos en persona.</source>
        <translation>The institution no longer takes payments in person.</translation>
    </message>
    <message>
        <source>Si todavía no le pagaste, podés hacerlo ahora.</source>
        <translation>If you haven&apos;t paid it yet, you can do so now.</translation>
    </message>
    <message>
        <source>Si todavía no le pagaste, consultale cómo hacerlo.</source>
        <translation>If you haven&apos;t paid it yet, ask it how to.</translation>
    </message>
    <message>
        <source>La institución no tiene ahora una cuenta en %1: consultale cómo pagar. Si ya transferiste, avisá igual.</source>
        <translation>The institution has no account for %1 at the moment: ask them how to pay. If you have already transferred, tell them here all the same.</translation>
    </message>
    <message>
        <source>No transfieras. Si ya lo hiciste, avisá igual: %1 lo va a revisar.</source>
        <translation>Do not transfer. If you already did, report it all the same: %1 will look into it.</translation>
    </message>
</context>
<context>
    <name>PaymentMethodDialog</name>
    <message>
        <source>¿Cómo querés pagar?</source>
        <translation>How do you want to pay?</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>En la institución</source>
        <translation>At the institution</translation>
    </message>
    <message>
        <source>Reservás el lugar y pagás en persona.</source>
        <translation>You reserve your place and pay in person.</translation>
    </message>
    <message>
        <source>Pagar ahora</source>
        <translation>Pay now</translation>
    </message>
    <message>
        <source>Te mostramos los datos para hacerlo.</source>
        <translation>We show you the payment details.</translation>
    </message>
</context>
<context>
    <name>ProductPurchase</name>
    <message>
        <source>Ya estabas inscripto en este curso.</source>
        <translation>You were already enrolled in this course.</translation>
    </message>
    <message>
        <source>¡Listo! Ya podés empezar el curso.</source>
        <translation>Done! You can begin the course.</translation>
    </message>
    <message>
        <source>Extendimos tu acceso hasta el %1.</source>
        <translation>We extended your access until %1.</translation>
    </message>
    <message>
        <source>Enviamos tu pedido. La institución te va a responder.</source>
        <translation>We sent your request. The institution will answer you.</translation>
    </message>
    <message>
        <source>Te vamos a avisar el %1.</source>
        <translation>We&apos;ll notify you on %1.</translation>
    </message>
    <message>
        <source>Listo, no te vamos a avisar.</source>
        <translation>Done, we won&apos;t notify you.</translation>
    </message>
    <message>
        <source>Se abre el %1</source>
        <translation>It opens on %1</translation>
    </message>
    <message>
        <source>La orden es de %1, y no del importe que viste. Si no la querés, cancelala en Compras.</source>
        <translation>The order is for %1, not for the amount you saw. If you don&apos;t want it, cancel it in Purchases.</translation>
    </message>
    <message>
        <source>Ya está disponible</source>
        <translation>It is already available</translation>
    </message>
    <message>
        <source>La institución ya no recibe pagos en persona. Elegí otra forma de pagar.</source>
        <translation>The institution doesn&apos;t take payments in person any more. Choose another way to pay.</translation>
    </message>
</context>
<context>
    <name>PurchaseDialogs</name>
    <message>
        <source>Pago presencial</source>
        <translation>Payment in person</translation>
    </message>
    <message>
        <source>Entendido</source>
        <translation>Got it</translation>
    </message>
    <message>
        <source>Más tiempo con “%1”</source>
        <translation>More time with “%1”</translation>
    </message>
    <message>
        <source>Tenés tiempo hasta el %1 para acercarte a la institución y pagar.</source>
        <translation>You have until %1 to go to the institution and pay.</translation>
    </message>
    <message>
        <source>Acercate a la institución para pagar.</source>
        <translation>Go to the institution to pay.</translation>
    </message>
</context>
<context>
    <name>SellerTermsDialog</name>
    <message>
        <source>Antes de comprar</source>
        <translation>Before you buy</translation>
    </message>
    <message>
        <source>Aceptar y continuar</source>
        <translation>Accept and continue</translation>
    </message>
    <message>
        <source>Vende</source>
        <translation>Sold by</translation>
    </message>
    <message>
        <source>La institución todavía no completó sus datos legales.</source>
        <translation>The institution hasn&apos;t completed its legal details yet.</translation>
    </message>
    <message>
        <source>Responsable de la venta</source>
        <translation>Responsible for the sale</translation>
    </message>
    <message>
        <source>%1 es responsable del contenido, el cobro y las devoluciones. Tavello brinda la plataforma.</source>
        <translation>%1 is responsible for the content, the payment and refunds. Tavello provides the platform.</translation>
    </message>
    <message>
        <source>Acepto las condiciones de venta de %1.</source>
        <translation>I accept the terms of sale of %1.</translation>
    </message>
    <message>
        <source>Leer los términos de la plataforma</source>
        <translation>Read the platform&apos;s terms</translation>
    </message>
    <message>
        <source>Quiero que el acceso empiece apenas se confirme el pago.</source>
        <translation>I want access to begin as soon as the payment is confirmed.</translation>
    </message>
    <message>
        <source>Sé que puedo arrepentirme dentro de los 14 días, y acepto perder ese derecho si empiezo el contenido y la ley lo permite.</source>
        <translation>I know that I can withdraw within 14 days, and I accept losing that right if I start the content and the law allows it.</translation>
    </message>
    <message>
        <source>Quiero que el acceso empiece apenas se abra, el %1.</source>
        <translation>I want access to begin as soon as it opens, on %1.</translation>
    </message>
</context>
<context>
    <name>SellerTermsState</name>
    <message>
        <source>Razón social</source>
        <translation>Legal name</translation>
    </message>
    <message>
        <source>Identificación fiscal</source>
        <translation>Tax number</translation>
    </message>
    <message>
        <source>País</source>
        <translation>Country</translation>
    </message>
    <message>
        <source>Domicilio</source>
        <translation>Address</translation>
    </message>
    <message>
        <source>Contacto</source>
        <translation>Contact</translation>
    </message>
    <message>
        <source>No se pudo registrar tu aceptación. Probá de nuevo.</source>
        <translation>Your acceptance couldn&apos;t be recorded. Try again.</translation>
    </message>
    <message>
        <source>Para comprar, marcá las tres casillas.</source>
        <translation>To buy, tick all three boxes.</translation>
    </message>
</context>
</TS>
