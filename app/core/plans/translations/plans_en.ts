<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>Billing</name>
    <message>
        <source>Hay un pago pendiente de la suscripción anterior. Regularizalo desde &quot;Facturación&quot;.</source>
        <translation>A payment of the last subscription is pending. Settle it under &quot;Billing&quot;.</translation>
    </message>
    <message>
        <source>La institución ya tiene una suscripción. Usá &quot;Cambiar a este plan&quot; o &quot;Facturación&quot;.</source>
        <translation>The institution has a subscription already. Use &quot;Change to this plan&quot; or &quot;Billing&quot;.</translation>
    </message>
    <message>
        <source>El plan de esta institución se gestiona por contrato. Escribinos para cambiarlo.</source>
        <translation>This institution&apos;s plan is managed by contract. Write to us to change it.</translation>
    </message>
    <message>
        <source>El cobro en línea todavía no está habilitado. Escribinos y lo resolvemos.</source>
        <translation>Online payment isn&apos;t available yet. Write to us and we&apos;ll sort it out.</translation>
    </message>
    <message>
        <source>Ese plan no está disponible para contratar en línea.</source>
        <translation>You can&apos;t subscribe to that plan online.</translation>
    </message>
    <message>
        <source>Todavía no hay datos de facturación para esta institución.</source>
        <translation>There is no billing information for this institution yet.</translation>
    </message>
    <message>
        <source>No hay una suscripción activa. Si hay un pago pendiente, regularizalo desde &quot;Facturación&quot;.</source>
        <translation>There is no active subscription. If a payment is pending, settle it under &quot;Billing&quot;.</translation>
    </message>
    <message>
        <source>Ya tenés ese plan con esa facturación.</source>
        <translation>You have that plan with that billing already.</translation>
    </message>
    <message>
        <source>El uso actual supera los topes de ese plan.</source>
        <translation>What is in use exceeds that plan&apos;s limits.</translation>
    </message>
    <message>
        <source>El plan mensual admite cursos, programas y carreras de hasta 3 meses. Hay publicados de mayor duración: elegí el plan anual o cambiá su duración.</source>
        <translation>The monthly plan allows courses, programmes and degrees of up to 3 months. Longer ones are published: choose the yearly plan or change their length.</translation>
    </message>
    <message>
        <source>Solo un administrador de la institución puede hacer esto.</source>
        <translation>Only an administrator of the institution can do this.</translation>
    </message>
    <message>
        <source>Stripe rechazó la operación. Revisá el medio de pago en &quot;Facturación&quot; y probá de nuevo.</source>
        <translation>Stripe refused it. Check the payment method under &quot;Billing&quot; and try again.</translation>
    </message>
    <message>
        <source>Respuesta inválida del servidor.</source>
        <translation>Invalid response from the server.</translation>
    </message>
</context>
<context>
    <name>PlatformPlan</name>
    <message>
        <source>Personalizado</source>
        <translation>Custom</translation>
    </message>
    <message>
        <source>%1/mes</source>
        <translation>%1/month</translation>
    </message>
</context>
</TS>
