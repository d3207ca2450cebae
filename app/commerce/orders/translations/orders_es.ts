<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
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
