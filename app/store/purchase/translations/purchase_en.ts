<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>ProductOffer</name>
    <message>
        <source>No disponible</source>
        <translation>Not available</translation>
    </message>
    <message>
        <source>Ya tenés acceso</source>
        <translation>You have access</translation>
    </message>
    <message>
        <source>Inscribirme gratis</source>
        <translation>Enrol for free</translation>
    </message>
    <message>
        <source>Comprar</source>
        <translation>Buy</translation>
    </message>
    <message>
        <source>Reservar ahora</source>
        <translation>Reserve now</translation>
    </message>
    <message>
        <source>Completar el pago</source>
        <translation>Complete the payment</translation>
    </message>
    <message>
        <source>Pago informado</source>
        <translation>Payment reported</translation>
    </message>
    <message>
        <source>Avisarme</source>
        <translation>Tell me</translation>
    </message>
    <message>
        <source>Extender el acceso</source>
        <translation>Extend access</translation>
    </message>
    <message>
        <source>Inscribiendo…</source>
        <translation>Enrolling…</translation>
    </message>
    <message>
        <source>Procesando…</source>
        <translation>Processing…</translation>
    </message>
    <message>
        <source>Reservado · Disponible el %1</source>
        <translation>Reserved · Available on %1</translation>
    </message>
    <message>
        <source>Disponible el %1</source>
        <translation>Available on %1</translation>
    </message>
    <message>
        <source>Tu acceso venció: podés renovarlo</source>
        <translation>Your access has ended: you can renew it</translation>
    </message>
    <message>
        <source>Podés extender tu acceso</source>
        <translation>You can extend your access</translation>
    </message>
</context>
</TS>
