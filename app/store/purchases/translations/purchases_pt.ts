<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>Purchase</name>
    <message>
        <source>Arrepentimiento aceptado · %1</source>
        <translation>Desistência aceita · %1</translation>
    </message>
    <message>
        <source>Arrepentimiento rechazado · %1</source>
        <translation>Desistência recusada · %1</translation>
    </message>
    <message>
        <source>Arrepentimiento en revisión · %1</source>
        <translation>Desistência em análise · %1</translation>
    </message>
    <message>
        <source>Mercado Pago todavía está revisando tu pago: no pagues de nuevo.</source>
        <translation>O Mercado Pago ainda está analisando seu pagamento: não pague de novo.</translation>
    </message>
    <message>
        <source>Mercado Pago rechazó el último pago: no se te cobró.</source>
        <translation>O Mercado Pago recusou o último pagamento: você não foi cobrado.</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>Referencia</source>
        <translation>Referência</translation>
    </message>
    <message>
        <source>Pagaste esta orden cuando ya no valía. “Ver el pago” dice a quién escribirle.</source>
        <translation>Você pagou este pedido quando ele já não valia. “Ver o pagamento” diz para quem escrever.</translation>
    </message>
    <message>
        <source>Pago recibido</source>
        <translation>Pagamento recebido</translation>
    </message>
    <message>
        <source>La institución te quitó el acceso: consultale el motivo.</source>
        <translation>A instituição retirou seu acesso: pergunte o motivo.</translation>
    </message>
    <message>
        <source>Si ya transferiste, avisá en “Ver el pago”.</source>
        <translation>Se você já transferiu, avise em “Ver o pagamento”.</translation>
    </message>
</context>
<context>
    <name>PurchaseCard</name>
    <message>
        <source>Vence el %1</source>
        <translation>Vence em %1</translation>
    </message>
    <message>
        <source>Referencia %1</source>
        <translation>Referência %1</translation>
    </message>
    <message>
        <source>Ocultar</source>
        <translation>Ocultar</translation>
    </message>
    <message>
        <source>Pagar</source>
        <translation>Pagar</translation>
    </message>
    <message>
        <source>Ver el pago</source>
        <translation>Ver o pagamento</translation>
    </message>
    <message>
        <source>Comprobante</source>
        <translation>Comprovante</translation>
    </message>
    <message>
        <source>Cancelar orden</source>
        <translation>Cancelar pedido</translation>
    </message>
</context>
<context>
    <name>PurchasesScreen</name>
    <message>
        <source>Todavía no tenés compras pagadas</source>
        <translation>Você ainda não tem compras pagas</translation>
    </message>
    <message>
        <source>No tenés pagos pendientes</source>
        <translation>Você não tem pagamentos pendentes</translation>
    </message>
    <message>
        <source>Todavía no compraste nada</source>
        <translation>Você ainda não comprou nada</translation>
    </message>
    <message>
        <source>Compras</source>
        <translation>Compras</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Atualizar</translation>
    </message>
    <message>
        <source>No se pudieron cargar tus compras</source>
        <translation>Não foi possível carregar suas compras</translation>
    </message>
    <message>
        <source>Lo que compres en el Store queda acá, con su pago y su comprobante.</source>
        <translation>O que você comprar na Store fica aqui, com o pagamento e o comprovante.</translation>
    </message>
    <message>
        <source>Ver todas</source>
        <translation>Ver todas</translation>
    </message>
    <message>
        <source>Ir al Store</source>
        <translation>Ir para a Store</translation>
    </message>
    <message>
        <source>Todas</source>
        <translation>Todas</translation>
    </message>
    <message>
        <source>Pagadas</source>
        <translation>Pagas</translation>
    </message>
    <message>
        <source>Pendientes</source>
        <translation>Pendentes</translation>
    </message>
    <message>
        <source>Cancelar la orden</source>
        <translation>Cancelar o pedido</translation>
    </message>
    <message>
        <source>Vas a cancelar la orden de “%1”. Si después lo querés, podés volver a comprarlo.</source>
        <translation>Você vai cancelar o pedido de “%1”. Se depois quiser, pode comprar de novo.</translation>
    </message>
    <message>
        <source>Volver</source>
        <translation>Voltar</translation>
    </message>
    <message>
        <source>Ocultar la compra</source>
        <translation>Ocultar a compra</translation>
    </message>
    <message>
        <source>“%1” ya no va a aparecer en tu lista de compras.</source>
        <translation>“%1” não vai mais aparecer na sua lista de compras.</translation>
    </message>
    <message>
        <source>Ocultar</source>
        <translation>Ocultar</translation>
    </message>
</context>
<context>
    <name>PurchasesScreenState</name>
    <message>
        <source>Guardar comprobante</source>
        <translation>Salvar comprovante</translation>
    </message>
    <message>
        <source>Guardamos el comprobante en %1.</source>
        <translation>Salvamos o comprovante em %1.</translation>
    </message>
    <message>
        <source>No se pudo guardar el comprobante.</source>
        <translation>Não foi possível salvar o comprovante.</translation>
    </message>
    <message>
        <source>Cancelamos la orden.</source>
        <translation>Cancelamos o pedido.</translation>
    </message>
    <message>
        <source>La orden ya no se puede cancelar.</source>
        <translation>O pedido não pode mais ser cancelado.</translation>
    </message>
    <message>
        <source>Ocultamos la compra.</source>
        <translation>Ocultamos a compra.</translation>
    </message>
    <message>
        <source>Esta compra no se puede ocultar.</source>
        <translation>Esta compra não pode ser ocultada.</translation>
    </message>
    <message>
        <source>No se pudo abrir el pago.</source>
        <translation>Não foi possível abrir o pagamento.</translation>
    </message>
</context>
</TS>
