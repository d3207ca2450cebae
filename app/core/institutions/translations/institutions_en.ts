<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>Accreditation</name>
    <message>
        <source>Centro de formación autorizado por %1 para dictar su capacitación oficial.</source>
        <translation>Training centre authorised by %1 to deliver its official training.</translation>
    </message>
    <message>
        <source>%1 reconoce a esta institución como %2.</source>
        <translation>%1 recognises this institution as %2.</translation>
    </message>
</context>
<context>
    <name>InstitutionImages</name>
    <message>
        <source>La imagen es demasiado grande. Elegí una más liviana.</source>
        <translation>The image is too large. Choose a smaller one.</translation>
    </message>
    <message>
        <source>No se pudo guardar la imagen. Probá de nuevo.</source>
        <translation>The image couldn&apos;t be saved. Try again.</translation>
    </message>
</context>
<context>
    <name>InstitutionRoster</name>
    <message>
        <source>Producto</source>
        <translation>Product</translation>
    </message>
</context>
<context>
    <name>Memberships</name>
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
    <message>
        <source>Es el único administrador de la institución: no se puede desvincular.</source>
        <translation>This is the institution&apos;s only administrator and can&apos;t be removed.</translation>
    </message>
    <message>
        <source>La solicitud ya había sido aprobada.</source>
        <translation>The request had already been approved.</translation>
    </message>
    <message>
        <source>La solicitud ya había sido rechazada.</source>
        <translation>The request had already been declined.</translation>
    </message>
    <message>
        <source>La solicitud ya había sido retirada.</source>
        <translation>The request had already been withdrawn.</translation>
    </message>
    <message>
        <source>enviar la solicitud</source>
        <translation>send the request</translation>
    </message>
</context>
</TS>
