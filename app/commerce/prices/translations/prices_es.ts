<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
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
