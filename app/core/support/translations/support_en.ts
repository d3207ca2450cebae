<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>Support</name>
    <message>
        <source>No tenés inscripciones en esta institución.</source>
        <translation>You aren&apos;t enrolled at this institution.</translation>
    </message>
    <message>
        <source>El asunto debe tener entre 3 y 120 caracteres.</source>
        <translation>The subject must have between 3 and 120 characters.</translation>
    </message>
    <message>
        <source>Escribí un mensaje (hasta 4000 caracteres).</source>
        <translation>Write a message (up to 4000 characters).</translation>
    </message>
    <message>
        <source>Tenés 5 tickets abiertos con esta institución. Cerrá alguno o esperá la respuesta.</source>
        <translation>You have 5 open tickets with this institution. Close one or wait for the answer.</translation>
    </message>
    <message>
        <source>El ticket está cerrado. Si necesitás algo más, abrí uno nuevo.</source>
        <translation>The ticket is closed. If you need anything else, open a new one.</translation>
    </message>
    <message>
        <source>Ya pasaron los 14 días para arrepentirte de esta compra.</source>
        <translation>The 14 days to withdraw from this purchase have passed.</translation>
    </message>
    <message>
        <source>Esta compra no admite arrepentimiento.</source>
        <translation>You can&apos;t withdraw from this purchase.</translation>
    </message>
    <message>
        <source>Consulta</source>
        <translation>Question</translation>
    </message>
    <message>
        <source>Reclamo</source>
        <translation>Complaint</translation>
    </message>
    <message>
        <source>Pagos</source>
        <translation>Payments</translation>
    </message>
    <message>
        <source>Problema técnico</source>
        <translation>Technical problem</translation>
    </message>
    <message>
        <source>Certificado</source>
        <translation>Certificate</translation>
    </message>
    <message>
        <source>Otro</source>
        <translation>Other</translation>
    </message>
    <message>
        <source>Arrepentimiento de una compra</source>
        <translation>Withdrawal from a purchase</translation>
    </message>
    <message>
        <source>No se pudo completar la operación.</source>
        <translation>The operation couldn&apos;t be completed.</translation>
    </message>
    <message>
        <source>Demasiados mensajes seguidos. Probá más tarde.</source>
        <translation>Too many messages in a row. Try later.</translation>
    </message>
    <message>
        <source>No tenés permiso para esta acción.</source>
        <translation>You aren&apos;t allowed to do this.</translation>
    </message>
    <message>
        <source>Necesitás verificar tu identidad (2FA) para responder.</source>
        <translation>You have to verify your identity (2FA) to answer.</translation>
    </message>
    <message>
        <source>El email no es válido.</source>
        <translation>The email isn&apos;t valid.</translation>
    </message>
    <message>
        <source>El WhatsApp debe tener entre 8 y 15 dígitos, con código de país (ej. 5493624123456).</source>
        <translation>The WhatsApp number needs 8 to 15 digits, with its country code (e.g. 5493624123456).</translation>
    </message>
    <message>
        <source>La dirección admite 200 caracteres y el horario 120.</source>
        <translation>The address can have 200 characters and the opening hours 120.</translation>
    </message>
</context>
</TS>
