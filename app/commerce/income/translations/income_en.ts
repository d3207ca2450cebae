<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>IncomeScreen</name>
    <message>
        <source>Registro de ingresos</source>
        <translation>Income record</translation>
    </message>
    <message>
        <source>Ingresos reales de la institución — órdenes pagas del checkout y cobros manuales.</source>
        <translation>The institution&apos;s actual income: paid orders and payments entered by hand.</translation>
    </message>
    <message>
        <source>No se pudieron cargar los ingresos</source>
        <translation>The income couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Gestionar en Órdenes</source>
        <translation>Manage in Orders</translation>
    </message>
    <message>
        <source>Ingresos del mes</source>
        <translation>Income this month</translation>
    </message>
    <message>
        <source>Alumnos activos pagos</source>
        <translation>Active paying students</translation>
    </message>
    <message>
        <source>Pagos pendientes</source>
        <translation>Pending payments</translation>
    </message>
    <message>
        <source>Productos más vendidos</source>
        <translation>Best-selling products</translation>
    </message>
    <message>
        <source>Sin ventas concretadas</source>
        <translation>No sales yet</translation>
    </message>
    <message>
        <source>El desglose aparece cuando hay órdenes pagas.</source>
        <translation>The breakdown appears once there are paid orders.</translation>
    </message>
    <message numerus="yes">
        <source>%n ventas</source>
        <translation>
            <numerusform>%n sale</numerusform>
            <numerusform>%n sales</numerusform>
        </translation>
    </message>
    <message>
        <source>Facturación</source>
        <translation>Billing</translation>
    </message>
    <message>
        <source>Sin ingresos registrados</source>
        <translation>No income recorded</translation>
    </message>
    <message>
        <source>Acá van a aparecer las compras del Store y los cobros manuales que registre la gestión.</source>
        <translation>Purchases in the Store and payments entered by hand will appear here.</translation>
    </message>
    <message>
        <source>Fecha</source>
        <translation>Date</translation>
    </message>
    <message>
        <source>Alumno</source>
        <translation>Student</translation>
    </message>
    <message>
        <source>Concepto</source>
        <translation>Item</translation>
    </message>
    <message>
        <source>Origen</source>
        <translation>Source</translation>
    </message>
    <message>
        <source>Monto</source>
        <translation>Amount</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>Estadísticas de ventas</source>
        <translation>Sales statistics</translation>
    </message>
</context>
<context>
    <name>IncomeScreenState</name>
    <message>
        <source>(producto eliminado)</source>
        <translation>(deleted product)</translation>
    </message>
    <message>
        <source>%1 que ahora no podés ver</source>
        <translation>%1 that you can&apos;t see now</translation>
    </message>
</context>
</TS>
