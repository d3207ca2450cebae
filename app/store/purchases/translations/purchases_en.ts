<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>Purchase</name>
    <message>
        <source>Arrepentimiento aceptado · %1</source>
        <translation>Withdrawal accepted · %1</translation>
    </message>
    <message>
        <source>Arrepentimiento rechazado · %1</source>
        <translation>Withdrawal declined · %1</translation>
    </message>
    <message>
        <source>Arrepentimiento en revisión · %1</source>
        <translation>Withdrawal under review · %1</translation>
    </message>
    <message>
        <source>Mercado Pago todavía está revisando tu pago: no pagues de nuevo.</source>
        <translation>Mercado Pago is still checking your payment: don&apos;t pay again.</translation>
    </message>
    <message>
        <source>Mercado Pago rechazó el último pago: no se te cobró.</source>
        <translation>Mercado Pago refused the last payment: you weren&apos;t charged.</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>Referencia</source>
        <translation>Reference</translation>
    </message>
    <message>
        <source>Pagaste esta orden cuando ya no valía. “Ver el pago” dice a quién escribirle.</source>
        <translation>You paid this order when it had already ended. “View payment” says whom to write to.</translation>
    </message>
    <message>
        <source>Pago recibido</source>
        <translation>Payment received</translation>
    </message>
    <message>
        <source>La institución te quitó el acceso: consultale el motivo.</source>
        <translation>The institution took your access away: ask them why.</translation>
    </message>
    <message>
        <source>Si ya transferiste, avisá en “Ver el pago”.</source>
        <translation>If you already transferred, report it in “View payment”.</translation>
    </message>
</context>
<context>
    <name>PurchaseCard</name>
    <message>
        <source>Vence el %1</source>
        <translation>Due by %1</translation>
    </message>
    <message>
        <source>Referencia %1</source>
        <translation>Reference %1</translation>
    </message>
    <message>
        <source>Ocultar</source>
        <translation>Hide</translation>
    </message>
    <message>
        <source>Pagar</source>
        <translation>Pay</translation>
    </message>
    <message>
        <source>Ver el pago</source>
        <translation>View payment</translation>
    </message>
    <message>
        <source>Comprobante</source>
        <translation>Receipt</translation>
    </message>
    <message>
        <source>Cancelar orden</source>
        <translation>Cancel order</translation>
    </message>
</context>
<context>
    <name>PurchasesScreen</name>
    <message>
        <source>Todavía no tenés compras pagadas</source>
        <translation>You have no paid purchases yet</translation>
    </message>
    <message>
        <source>No tenés pagos pendientes</source>
        <translation>You have no pending payments</translation>
    </message>
    <message>
        <source>Todavía no compraste nada</source>
        <translation>You haven&apos;t bought anything yet</translation>
    </message>
    <message>
        <source>Compras</source>
        <translation>Purchases</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Refresh</translation>
    </message>
    <message>
        <source>No se pudieron cargar tus compras</source>
        <translation>Your purchases couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Lo que compres en el Store queda acá, con su pago y su comprobante.</source>
        <translation>What you buy in the Store is kept here, with its payment and receipt.</translation>
    </message>
    <message>
        <source>Ver todas</source>
        <translation>See all</translation>
    </message>
    <message>
        <source>Ir al Store</source>
        <translation>Go to the Store</translation>
    </message>
    <message>
        <source>Todas</source>
        <translation>All</translation>
    </message>
    <message>
        <source>Pagadas</source>
        <translation>Paid</translation>
    </message>
    <message>
        <source>Pendientes</source>
        <translation>Pending</translation>
    </message>
    <message>
        <source>Cancelar la orden</source>
        <translation>Cancel order</translation>
    </message>
    <message>
        <source>Vas a cancelar la orden de “%1”. Si después lo querés, podés volver a comprarlo.</source>
        <translation>You are about to cancel the order of “%1”. If you want it later, you can buy it again.</translation>
    </message>
    <message>
        <source>Volver</source>
        <translation>Back</translation>
    </message>
    <message>
        <source>Ocultar la compra</source>
        <translation>Hide the purchase</translation>
    </message>
    <message>
        <source>“%1” ya no va a aparecer en tu lista de compras.</source>
        <translation>“%1” will no longer appear in your list of purchases.</translation>
    </message>
    <message>
        <source>Ocultar</source>
        <translation>Hide</translation>
    </message>
</context>
<context>
    <name>PurchasesScreenState</name>
    <message>
        <source>Guardar comprobante</source>
        <translation>Save receipt</translation>
    </message>
    <message>
        <source>Guardamos el comprobante en %1.</source>
        <translation>We saved the receipt in %1.</translation>
    </message>
    <message>
        <source>No se pudo guardar el comprobante.</source>
        <translation>The receipt couldn&apos;t be saved.</translation>
    </message>
    <message>
        <source>Cancelamos la orden.</source>
        <translation>We cancelled the order.</translation>
    </message>
    <message>
        <source>La orden ya no se puede cancelar.</source>
        <translation>The order can no longer be cancelled.</translation>
    </message>
    <message>
        <source>Ocultamos la compra.</source>
        <translation>We hid the purchase.</translation>
    </message>
    <message>
        <source>Esta compra no se puede ocultar.</source>
        <translation>This purchase can&apos;t be hidden.</translation>
    </message>
    <message>
        <source>No se pudo abrir el pago.</source>
        <translation>The payment couldn&apos;t be opened.</translation>
    </message>
</context>
</TS>
