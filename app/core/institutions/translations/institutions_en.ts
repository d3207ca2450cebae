<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>Memberships</name>
    <message>
        <source>instructor</source>
        <translation>instructor</translation>
    </message>
    <message>
        <source>coordinador</source>
        <translation>coordinator</translation>
    </message>
    <message>
        <source>administrador</source>
        <translation>administrator</translation>
    </message>
    <message>
        <source>No hay usuario autenticado.</source>
        <translation>Nobody is signed in.</translation>
    </message>
    <message>
        <source>aprobar la solicitud</source>
        <translation>approve the request</translation>
    </message>
    <message>
        <source>reactivar la membresía</source>
        <translation>reactivate the membership</translation>
    </message>
    <message>
        <source>rechazar la solicitud</source>
        <translation>decline the request</translation>
    </message>
    <message>
        <source>cancelar la solicitud</source>
        <translation>cancel the request</translation>
    </message>
    <message>
        <source>desvincular al miembro</source>
        <translation>end the membership</translation>
    </message>
    <message>
        <source>Ya hay una solicitud o una invitación pendiente.</source>
        <translation>There is already a pending request or invitation.</translation>
    </message>
</context>
</TS>
