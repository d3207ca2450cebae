<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>InstitutionInvitationsScreen</name>
    <message>
        <source>Vínculos</source>
        <translation>My institutions</translation>
    </message>
    <message>
        <source>Instituciones que te invitaron a sumarte como alumno o a su equipo.</source>
        <translation>Institutions that invited you to join as a student or as part of their team.</translation>
    </message>
    <message>
        <source>No se pudieron cargar las invitaciones para trabajar</source>
        <translation>The invitations to work couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>No tenés invitaciones pendientes</source>
        <translation>You have no pending invitations</translation>
    </message>
</context>
<context>
    <name>InstitutionInvitationsState</name>
    <message>
        <source>No se pudo rechazar: %1</source>
        <translation>It couldn&apos;t be declined: %1</translation>
    </message>
    <message>
        <source>Invitación rechazada.</source>
        <translation>Invitation declined.</translation>
    </message>
    <message>
        <source>la institución</source>
        <translation>the institution</translation>
    </message>
    <message>
        <source>%1 no tiene lugar para sumar a nadie como %2 en este momento. Avisale y probá de nuevo más tarde.</source>
        <translation>%1 has no room for another %2 at the moment. Let them know and try again later.</translation>
    </message>
    <message>
        <source>Te uniste a %1.</source>
        <translation>You joined %1.</translation>
    </message>
    <message>
        <source>Te uniste a %1. Para trabajar ahí, elegí arriba el rol %2.</source>
        <translation>You joined %1. To work there, choose the %2 role at the top.</translation>
    </message>
</context>
<context>
    <name>InstitutionLinksScreen</name>
    <message>
        <source>Vínculos</source>
        <translation>My institutions</translation>
    </message>
    <message>
        <source>Instituciones a las que estás vinculado, solicitudes y buscador.</source>
        <translation>The institutions you work with, your requests, and a search.</translation>
    </message>
    <message>
        <source>No se pudieron cargar tus vínculos</source>
        <translation>Your institutions couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Mis vinculaciones</source>
        <translation>Active</translation>
    </message>
    <message>
        <source>Solicitudes</source>
        <translation>Requests</translation>
    </message>
    <message>
        <source>Buscar institución</source>
        <translation>Find an institution</translation>
    </message>
</context>
<context>
    <name>InstitutionLinksState</name>
    <message>
        <source>Solicitud enviada.</source>
        <translation>Request sent.</translation>
    </message>
    <message>
        <source>Solicitud cancelada.</source>
        <translation>Request cancelled.</translation>
    </message>
    <message>
        <source>Invitación rechazada.</source>
        <translation>Invitation declined.</translation>
    </message>
    <message>
        <source>Te desvinculaste de %1.</source>
        <translation>You left %1.</translation>
    </message>
</context>
<context>
    <name>InstitutionRow</name>
    <message>
        <source>Sin nombre</source>
        <translation>No name</translation>
    </message>
</context>
<context>
    <name>InstitutionSearch</name>
    <message>
        <source>Buscar institución por nombre</source>
        <translation>Find an institution by name</translation>
    </message>
    <message>
        <source>No se pudo buscar</source>
        <translation>The search failed</translation>
    </message>
    <message>
        <source>Mostrando las primeras 20 coincidencias. Si no ves la tuya, escribí el nombre más completo.</source>
        <translation>Showing the first 20 matches. If you don&apos;t see yours, type more of its name.</translation>
    </message>
    <message>
        <source>No se encontraron instituciones.</source>
        <translation>No institutions found.</translation>
    </message>
    <message>
        <source>Ingresá al menos 2 caracteres para buscar.</source>
        <translation>Type at least 2 characters to search.</translation>
    </message>
    <message>
        <source>Ya estás vinculado</source>
        <translation>Already joined</translation>
    </message>
    <message>
        <source>Solicitud pendiente</source>
        <translation>Request pending</translation>
    </message>
    <message>
        <source>Solicitar vinculación</source>
        <translation>Ask to join</translation>
    </message>
    <message>
        <source>Solicitar vinculación a %1</source>
        <translation>Ask to join %1</translation>
    </message>
    <message>
        <source>Mensaje opcional para el admin de la institución</source>
        <translation>Optional message for the institution&apos;s administrator</translation>
    </message>
    <message>
        <source>Enviar solicitud</source>
        <translation>Send request</translation>
    </message>
</context>
<context>
    <name>LinkedInstitutions</name>
    <message>
        <source>No tenés vinculaciones activas</source>
        <translation>You aren&apos;t in any institution</translation>
    </message>
    <message>
        <source>Buscá una institución para pedirle que te sume a su equipo.</source>
        <translation>Find an institution and ask to join its team.</translation>
    </message>
    <message>
        <source>Buscar institución</source>
        <translation>Find an institution</translation>
    </message>
    <message>
        <source>Por asignación de cursos (%1)</source>
        <translation>Through assigned courses (%1)</translation>
    </message>
    <message>
        <source>Desde %1</source>
        <translation>Since %1</translation>
    </message>
    <message>
        <source>Vínculo activo</source>
        <translation>Active</translation>
    </message>
    <message>
        <source>Salir</source>
        <translation>Leave</translation>
    </message>
    <message>
        <source>Salir de la institución</source>
        <translation>Leave the institution</translation>
    </message>
    <message>
        <source>¿Seguro que querés dejar de estar vinculado a %1? Podés volver a solicitar vinculación más adelante.</source>
        <translation>Are you sure you want to leave %1? You can ask to join again later.</translation>
    </message>
</context>
<context>
    <name>MembershipRequestCard</name>
    <message>
        <source>%1 te invitó como %2</source>
        <translation>%1 invited you as %2</translation>
    </message>
    <message>
        <source>Una institución</source>
        <translation>An institution</translation>
    </message>
    <message>
        <source>Institución</source>
        <translation>Institution</translation>
    </message>
    <message>
        <source>Recibida el %1</source>
        <translation>Received on %1</translation>
    </message>
    <message>
        <source>Enviada el %1</source>
        <translation>Sent on %1</translation>
    </message>
    <message>
        <source>Fecha: %1</source>
        <translation>Date: %1</translation>
    </message>
    <message>
        <source>Mensaje: “%1”</source>
        <translation>Message: “%1”</translation>
    </message>
    <message>
        <source>Motivo: %1</source>
        <translation>Reason: %1</translation>
    </message>
    <message>
        <source>Cancelar solicitud</source>
        <translation>Cancel request</translation>
    </message>
    <message>
        <source>Rechazar</source>
        <translation>Decline</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>Accept</translation>
    </message>
</context>
<context>
    <name>MembershipRequests</name>
    <message>
        <source>No tenés solicitudes</source>
        <translation>You have no requests</translation>
    </message>
    <message>
        <source>Acá vas a ver las que envíes y las invitaciones que recibas.</source>
        <translation>The requests you send and the invitations you receive will appear here.</translation>
    </message>
    <message>
        <source>Invitaciones recibidas pendientes</source>
        <translation>Invitations waiting for your answer</translation>
    </message>
    <message>
        <source>Mis solicitudes enviadas</source>
        <translation>Requests I sent</translation>
    </message>
    <message>
        <source>Histórico (%1)</source>
        <translation>History (%1)</translation>
    </message>
    <message>
        <source>Rechazar invitación</source>
        <translation>Decline invitation</translation>
    </message>
    <message>
        <source>Motivo opcional</source>
        <translation>Optional reason</translation>
    </message>
    <message>
        <source>Rechazar</source>
        <translation>Decline</translation>
    </message>
    <message>
        <source>Cancelar solicitud</source>
        <translation>Cancel request</translation>
    </message>
    <message>
        <source>¿Cancelar tu solicitud a %1?</source>
        <translation>Cancel your request to %1?</translation>
    </message>
    <message>
        <source>la institución</source>
        <translation>the institution</translation>
    </message>
    <message>
        <source>No</source>
        <translation>No</translation>
    </message>
</context>
</TS>
