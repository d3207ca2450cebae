<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>OrdersScreen</name>
    <message numerus="yes">
        <source>%n pagos en línea llegaron a órdenes canceladas o vencidas</source>
        <translation>
            <numerusform>%n pago en línea llegó a una orden cancelada o vencida</numerusform>
            <numerusform>%n pagos en línea llegaron a órdenes canceladas o vencidas</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>Withdrawals</name>
    <message numerus="yes">
        <source>Pedido a los %n días del pago</source>
        <translation>
            <numerusform>Pedido a %n día del pago</numerusform>
            <numerusform>Pedido a los %n días del pago</numerusform>
        </translation>
    </message>
</context>
</TS>
