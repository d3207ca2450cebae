<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>Unpayable</name>
    <message numerus="yes">
        <source>y %n más</source>
        <translation>
            <numerusform>y %n más</numerusform>
            <numerusform>y %n más</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n compras que esperan su pago: %1</source>
        <translation>
            <numerusform>%n compra que espera su pago: %1</numerusform>
            <numerusform>%n compras que esperan su pago: %1</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n productos a la venta: %1</source>
        <translation>
            <numerusform>%n producto a la venta: %1</numerusform>
            <numerusform>%n productos a la venta: %1</numerusform>
        </translation>
    </message>
</context>
</TS>
