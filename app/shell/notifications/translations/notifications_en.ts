<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>ContactInvitationAcceptDialog</name>
    <message>
        <source>¿Aceptar la invitación de %1?</source>
        <translation>Accept the invitation of %1?</translation>
    </message>
    <message>
        <source>Vas a quedar como alumno de esta institución: va a poder inscribirte en sus cursos y ver tu actividad en ellos.</source>
        <translation>You&apos;ll be a student of this institution: it can enrol you in its courses and see what you do in them.</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>Accept</translation>
    </message>
</context>
<context>
    <name>InvitationDialogs</name>
    <message>
        <source>%1 te invitó a ser su alumno</source>
        <translation>%1 invited you to be their student</translation>
    </message>
    <message>
        <source>Vas a quedar como alumno de esta institución: va a poder inscribirte en sus cursos y ver tu actividad en ellos. Si no la reconocés, rechazá la invitación.</source>
        <translation>You&apos;ll be a student of this institution: it can enrol you in its courses and see what you do in them. If you don&apos;t know it, decline the invitation.</translation>
    </message>
    <message>
        <source>Rechazar</source>
        <translation>Decline</translation>
    </message>
    <message>
        <source>Más tarde</source>
        <translation>Later</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>Accept</translation>
    </message>
    <message>
        <source>%1 te invitó a sumarte</source>
        <translation>%1 invited you to join</translation>
    </message>
    <message>
        <source>%1 quiere que trabajes ahí como %2. Para responder, primero completá tu registro de instructor: lleva unos minutos.</source>
        <translation>%1 would like you to work there as %2. To answer, complete your registration as an instructor first: it takes a few minutes.</translation>
    </message>
    <message>
        <source>Registrarme</source>
        <translation>Register</translation>
    </message>
    <message>
        <source>Ahora no</source>
        <translation>Not now</translation>
    </message>
    <message>
        <source>Al terminar el registro, aceptás la invitación de %1.</source>
        <translation>When you finish registering, you accept the invitation from %1.</translation>
    </message>
</context>
<context>
    <name>NoticePreferences</name>
    <message>
        <source>Instituciones nuevas</source>
        <translation>New institutions</translation>
    </message>
    <message>
        <source>Planes por vencer</source>
        <translation>Plans about to expire</translation>
    </message>
    <message>
        <source>Planes vencidos</source>
        <translation>Expired plans</translation>
    </message>
    <message>
        <source>Mensajes nuevos</source>
        <translation>New messages</translation>
    </message>
    <message>
        <source>Ingresos de administradores</source>
        <translation>Administrators signing in</translation>
    </message>
    <message>
        <source>Qué querés recibir</source>
        <translation>What you want to receive</translation>
    </message>
    <message>
        <source>Elegí los tipos de aviso que te interesan.</source>
        <translation>Choose the kinds of notification that interest you.</translation>
    </message>
</context>
<context>
    <name>NotificationBell</name>
    <message>
        <source>Notificaciones</source>
        <translation>Notifications</translation>
    </message>
    <message numerus="yes">
        <source>%n sin leer</source>
        <translation>
            <numerusform>%n unread</numerusform>
            <numerusform>%n unread</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>NotificationInbox</name>
    <message>
        <source>eliminar la notificación</source>
        <translation>delete the notification</translation>
    </message>
    <message>
        <source>No se pudo eliminar la notificación. %1</source>
        <translation>The notification couldn&apos;t be deleted. %1</translation>
    </message>
    <message>
        <source>la institución</source>
        <translation>the institution</translation>
    </message>
    <message>
        <source>Esta invitación ya no espera respuesta.</source>
        <translation>This invitation isn&apos;t waiting for an answer any more.</translation>
    </message>
</context>
<context>
    <name>NotificationInboxItem</name>
    <message>
        <source>Sin leer: %1</source>
        <translation>Unread: %1</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Delete</translation>
    </message>
</context>
<context>
    <name>NotificationWording</name>
    <message>
        <source>Extendiste tu acceso</source>
        <translation>You extended your access</translation>
    </message>
    <message>
        <source>Tu acceso a %1 se extendió.</source>
        <translation>Your access to %1 was extended.</translation>
    </message>
    <message>
        <source>%1 te dio acceso a %2.</source>
        <translation>%1 gave you access to %2.</translation>
    </message>
    <message>
        <source>Tu compra está confirmada</source>
        <translation>Your purchase is confirmed</translation>
    </message>
    <message>
        <source>Ya podés empezar %1.</source>
        <translation>You can start %1 now.</translation>
    </message>
    <message>
        <source>Se canceló tu orden</source>
        <translation>Your order was cancelled</translation>
    </message>
    <message>
        <source>%1 canceló tu orden de %2.</source>
        <translation>%1 cancelled your order of %2.</translation>
    </message>
    <message>
        <source>Tu orden venció</source>
        <translation>Your order expired</translation>
    </message>
    <message>
        <source>Venció el plazo para pagar %1.</source>
        <translation>The time to pay for %1 is over.</translation>
    </message>
    <message>
        <source>Trabajo práctico</source>
        <translation>Assignment</translation>
    </message>
    <message>
        <source>No se aceptó tu entrega</source>
        <translation>Your submission wasn&apos;t accepted</translation>
    </message>
    <message>
        <source>%1, de %2: volvé a entregarlo.</source>
        <translation>%1, of %2: please hand it in again.</translation>
    </message>
    <message>
        <source>%1, de %2: mirá el detalle y volvé a entregarlo.</source>
        <translation>%1, of %2: see the details and hand it in again.</translation>
    </message>
    <message>
        <source>Aprobaste un trabajo</source>
        <translation>You passed an assignment</translation>
    </message>
    <message>
        <source>%1, de %2.</source>
        <translation>%1, of %2.</translation>
    </message>
    <message>
        <source>%1, de %2. Nota: %3.</source>
        <translation>%1, of %2. Grade: %3.</translation>
    </message>
    <message>
        <source>Tenés un trabajo para corregir</source>
        <translation>You have an assignment to correct</translation>
    </message>
    <message>
        <source>%1, de %2, tiene observaciones.</source>
        <translation>%1, of %2, has remarks.</translation>
    </message>
    <message>
        <source>No aprobaste un trabajo</source>
        <translation>You didn&apos;t pass an assignment</translation>
    </message>
    <message>
        <source>Tu acceso está por vencer</source>
        <translation>Your access is about to end</translation>
    </message>
    <message>
        <source>Tenés acceso a %1 hasta el %2. Podés extenderlo.</source>
        <translation>You have access to %1 until %2. You can extend it.</translation>
    </message>
    <message>
        <source>Tenés acceso a %1 hasta el %2.</source>
        <translation>You have access to %1 until %2.</translation>
    </message>
    <message>
        <source>Tu acceso venció</source>
        <translation>Your access has ended</translation>
    </message>
    <message>
        <source>Tu acceso a %1 terminó el %2.</source>
        <translation>Your access to %1 ended on %2.</translation>
    </message>
    <message>
        <source>Aprobaron tu extensión</source>
        <translation>Your extension was approved</translation>
    </message>
    <message>
        <source>No aprobaron tu extensión</source>
        <translation>Your extension wasn&apos;t approved</translation>
    </message>
    <message>
        <source>Tu acceso a %1 no se extendió.</source>
        <translation>Your access to %1 wasn&apos;t extended.</translation>
    </message>
    <message>
        <source>Tu acceso a %1 no se extendió: %2</source>
        <translation>Your access to %1 wasn&apos;t extended: %2</translation>
    </message>
    <message>
        <source>Recuperaste tu acceso</source>
        <translation>You have your access back</translation>
    </message>
    <message>
        <source>Ya podés volver a entrar a tus cursos.</source>
        <translation>You can open your courses again.</translation>
    </message>
    <message>
        <source>Ya podés volver a entrar a los cursos de %1.</source>
        <translation>You can open the courses of %1 again.</translation>
    </message>
    <message>
        <source>Tenés un certificado nuevo</source>
        <translation>You have a new certificate</translation>
    </message>
    <message>
        <source>Ya está listo el de %1.</source>
        <translation>The one for %1 is ready.</translation>
    </message>
    <message>
        <source>Respondieron tu ticket n.º %1</source>
        <translation>Your ticket no. %1 was answered</translation>
    </message>
    <message>
        <source>Se cerró tu ticket n.º %1</source>
        <translation>Your ticket no. %1 was closed</translation>
    </message>
    <message>
        <source>Consulta nueva en %1</source>
        <translation>New question in %1</translation>
    </message>
    <message>
        <source>Mensaje nuevo en %1</source>
        <translation>New message in %1</translation>
    </message>
    <message>
        <source>%1 mensajes nuevos en %2</source>
        <translation>%1 new messages in %2</translation>
    </message>
    <message>
        <source>Te respondieron en %1</source>
        <translation>You got a reply in %1</translation>
    </message>
    <message>
        <source>%1 respuestas nuevas en %2</source>
        <translation>%1 new replies in %2</translation>
    </message>
    <message>
        <source>Te invitaron a una institución</source>
        <translation>You were invited to an institution</translation>
    </message>
    <message>
        <source>Una institución quiere sumarte como alumno.</source>
        <translation>An institution would like you as a student.</translation>
    </message>
    <message>
        <source>%1 quiere sumarte como alumno.</source>
        <translation>%1 would like you as a student.</translation>
    </message>
    <message>
        <source>Recibiste un regalo</source>
        <translation>You received a gift</translation>
    </message>
    <message>
        <source>%1 se abre el %2.</source>
        <translation>%1 opens on %2.</translation>
    </message>
    <message>
        <source>Tu reserva está confirmada</source>
        <translation>Your reservation is confirmed</translation>
    </message>
</context>
<context>
    <name>NotificationsInboxPanel</name>
    <message>
        <source>Notificaciones</source>
        <translation>Notifications</translation>
    </message>
    <message>
        <source>Marcar todas como leídas</source>
        <translation>Mark all as read</translation>
    </message>
    <message>
        <source>No hay novedades. Lo nuevo va a aparecer acá.</source>
        <translation>Nothing new. News will appear here.</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Try again</translation>
    </message>
    <message>
        <source>Se muestran las 50 más recientes.</source>
        <translation>The 50 most recent ones are shown.</translation>
    </message>
</context>
<context>
    <name>NotificationsPanelScreen</name>
    <message>
        <source>Notificaciones</source>
        <translation>Notifications</translation>
    </message>
    <message>
        <source>%1 sin leer de %2</source>
        <translation>%1 unread of %2</translation>
    </message>
    <message>
        <source>Marcar todas como leídas</source>
        <translation>Mark all as read</translation>
    </message>
    <message>
        <source>Ocultar</source>
        <translation>Hide</translation>
    </message>
    <message>
        <source>Preferencias</source>
        <translation>Preferences</translation>
    </message>
    <message>
        <source>No hay notificaciones.</source>
        <translation>There are no notifications.</translation>
    </message>
</context>
<context>
    <name>PanelNotificationItem</name>
    <message>
        <source>Sin leer: %1</source>
        <translation>Unread: %1</translation>
    </message>
    <message>
        <source>Marcar como no leída</source>
        <translation>Mark as unread</translation>
    </message>
    <message>
        <source>Marcar como leída</source>
        <translation>Mark as read</translation>
    </message>
</context>
<context>
    <name>StudentInvitationsPanel</name>
    <message>
        <source>No se pudieron cargar las invitaciones para estudiar</source>
        <translation>The invitations to study couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>%1 te invitó a ser su alumno</source>
        <translation>%1 invited you to be their student</translation>
    </message>
    <message>
        <source>Podés responder hasta el %1.</source>
        <translation>You can answer until %1.</translation>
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
    <name>StudentInvitationsPanelState</name>
    <message>
        <source>Una institución</source>
        <translation>An institution</translation>
    </message>
    <message>
        <source>Ya sos alumno de %1.</source>
        <translation>You are now a student of %1.</translation>
    </message>
    <message>
        <source>Rechazaste la invitación.</source>
        <translation>You declined the invitation.</translation>
    </message>
    <message>
        <source>La institución no tiene lugar para sumar alumnos en este momento. Avisale y probá de nuevo más tarde.</source>
        <translation>The institution can&apos;t take any more students at the moment. Let them know and try again later.</translation>
    </message>
    <message>
        <source>La invitación ya no está vigente: venció o la institución la retiró.</source>
        <translation>The invitation no longer stands: it expired or the institution withdrew it.</translation>
    </message>
    <message>
        <source>Primero confirmá tu email.</source>
        <translation>Confirm your email first.</translation>
    </message>
    <message>
        <source>Tu sesión venció. Volvé a ingresar.</source>
        <translation>Your session has expired. Sign in again.</translation>
    </message>
    <message>
        <source>No se pudo completar. Probá de nuevo.</source>
        <translation>It couldn&apos;t be completed. Try again.</translation>
    </message>
    <message>
        <source>Ya sos alumno de %1. Para estudiar, elegí arriba el rol Alumno.</source>
        <translation>You are now a student of %1. To study, choose the Student role at the top.</translation>
    </message>
</context>
</TS>
