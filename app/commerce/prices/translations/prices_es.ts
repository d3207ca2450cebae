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
    <name>PricingPlansScreenState</name>
    <message numerus="yes">
        <source>%n productos se siguen vendiendo con él, por %1. Para que cambien de precio, asignales otro plan en Catálogo.</source>
        <translation>
            <numerusform>%n producto se sigue vendiendo con él, por %1. Para que cambie de precio, asignale otro plan en Catálogo.</numerusform>
            <numerusform>%n productos se siguen vendiendo con él, por %1. Para que cambien de precio, asignales otro plan en Catálogo.</numerusform>
        </translation>
    </message>
</context>
</TS>
