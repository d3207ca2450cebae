<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>PricingPlanEditorDialog</name>
    <message numerus="yes">
        <source>%n compras de este plan esperan su pago: conservan el precio y el tiempo con que se hicieron.</source>
        <translation>
            <numerusform>%n compra de este plan espera su pago: conserva el precio y el tiempo con que se hizo.</numerusform>
            <numerusform>%n compras de este plan esperan su pago: conservan el precio y el tiempo con que se hicieron.</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>PricingPlansScreen</name>
    <message numerus="yes">
        <source>Hay %n productos a la venta con este plan.</source>
        <translation>
            <numerusform>Hay %n producto a la venta con este plan.</numerusform>
            <numerusform>Hay %n productos a la venta con este plan.</numerusform>
        </translation>
    </message>
</context>
</TS>
