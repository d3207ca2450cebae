<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>CreateInstructorDialog</name>
    <message>
        <source>Crear nuevo instructor</source>
        <translation>Create a new instructor</translation>
    </message>
    <message>
        <source>Crear cuenta</source>
        <translation>Create account</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>Email</translation>
    </message>
    <message>
        <source>Teléfono inválido o incompleto.</source>
        <translation>Invalid or incomplete phone number.</translation>
    </message>
    <message>
        <source>Rol</source>
        <translation>Role</translation>
    </message>
</context>
<context>
    <name>DataRequestSettingsScreen</name>
    <message>
        <source>Identificación</source>
        <translation>Identification</translation>
    </message>
    <message>
        <source>DNI, pasaporte o documento de identidad del país, tipo y número.</source>
        <translation>National ID, passport or the country&apos;s identity document, type and number.</translation>
    </message>
    <message>
        <source>Dirección</source>
        <translation>Address</translation>
    </message>
    <message>
        <source>Calle y número.</source>
        <translation>Street and number.</translation>
    </message>
    <message>
        <source>Localidad</source>
        <translation>City</translation>
    </message>
    <message>
        <source>Provincia</source>
        <translation>State or province</translation>
    </message>
    <message>
        <source>Código postal</source>
        <translation>Postcode</translation>
    </message>
    <message>
        <source>WhatsApp de contacto</source>
        <translation>Contact WhatsApp</translation>
    </message>
    <message>
        <source>Se guarda como dato de contacto declarado. NO se verifica (eso requiere la API de WhatsApp Business).</source>
        <translation>Kept as a declared contact detail. It is NOT verified (that needs the WhatsApp Business API).</translation>
    </message>
    <message>
        <source>Solicitud de datos</source>
        <translation>Data requests</translation>
    </message>
    <message>
        <source>Qué datos exige tu institución al alumno. Se piden una sola vez, en su primera compra; quien ya compró antes no queda bloqueado.</source>
        <translation>What your institution requires of students. They are asked only once, at their first purchase; nobody who has bought before is blocked.</translation>
    </message>
    <message>
        <source>No se pudo cargar la configuración.</source>
        <translation>The settings couldn&apos;t be loaded.</translation>
    </message>
    <message>
        <source>Cada campo obligatorio agrega fricción al checkout y reduce la conversión. Pedí solo lo que tu institución realmente necesita.</source>
        <translation>Each required field makes the checkout harder and costs sales. Ask only for what your institution really needs.</translation>
    </message>
    <message>
        <source>Siempre obligatorios</source>
        <translation>Always required</translation>
    </message>
    <message>
        <source>Estos datos se piden siempre y no se pueden desactivar. Nombre, apellido y email salen de la cuenta del alumno; el teléfono de contacto (el real, donde se comunica la persona) se pide si falta.</source>
        <translation>These are always asked for and can&apos;t be turned off. First name, last name and email come from the student&apos;s account; the contact phone (the real one, where the person can be reached) is asked for when it is missing.</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>Apellido</source>
        <translation>Last name</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>Email</translation>
    </message>
    <message>
        <source>Teléfono de contacto</source>
        <translation>Contact phone</translation>
    </message>
    <message>
        <source>Obligatorio</source>
        <translation>Required</translation>
    </message>
    <message>
        <source>Los demás datos no se pueden cambiar desde tu cuenta</source>
        <translation>The other details can&apos;t be changed from your account</translation>
    </message>
    <message>
        <source>Trabajás en la administración de varias instituciones, y este ajuste solo se puede cambiar con una cuenta que administre únicamente %1.</source>
        <translation>You help to run several institutions, and this setting can only be changed from an account that runs nothing but %1.</translation>
    </message>
    <message>
        <source>Configurables</source>
        <translation>Optional</translation>
    </message>
    <message>
        <source>Se piden en la primera compra junto con el consentimiento de tratamiento de datos. Los datos quedan en la base de TU institución — no modifican el perfil global de Tavello del alumno.</source>
        <translation>Asked for at the first purchase, together with the consent to data processing. They stay in YOUR institution&apos;s records — the student&apos;s global Tavello profile doesn&apos;t change.</translation>
    </message>
    <message>
        <source>Selfie (foto de rostro)</source>
        <translation>Selfie (photo of the face)</translation>
    </message>
    <message>
        <source>Pronto</source>
        <translation>Soon</translation>
    </message>
    <message>
        <source>Dato BIOMÉTRICO: se guardaría en el almacenamiento de tu institución, consumiendo tu cuota, visible para los admins del panel y conservada hasta que la institución la borre. No disponible todavía: requiere almacenamiento de archivos por institución, infraestructura que Tavello aún no tiene. Su creación es una decisión aparte.</source>
        <translation>BIOMETRIC data: it would be kept in your institution&apos;s storage, count towards its quota, be visible to its administrators and stay until the institution deletes it. Not available yet: it needs file storage for each institution, which Tavello doesn&apos;t have yet. Building it is a decision of its own.</translation>
    </message>
</context>
<context>
    <name>DataRequestSettingsState</name>
    <message>
        <source>No tenés permiso sobre la institución.</source>
        <translation>You have no permission over the institution.</translation>
    </message>
    <message>
        <source>No se pudo guardar (sin permiso sobre la institución).</source>
        <translation>It couldn&apos;t be saved (no permission over the institution).</translation>
    </message>
    <message>
        <source>Clave de configuración no permitida: %1</source>
        <translation>Setting not allowed: %1</translation>
    </message>
    <message>
        <source>No se pudo guardar la configuración: %1</source>
        <translation>The settings couldn&apos;t be saved: %1</translation>
    </message>
</context>
<context>
    <name>JoinRequestCard</name>
    <message>
        <source>Usuario</source>
        <translation>User</translation>
    </message>
    <message>
        <source>Quiere unirse como %1</source>
        <translation>Wants to join as %1</translation>
    </message>
    <message>
        <source>Enviada el %1</source>
        <translation>Sent on %1</translation>
    </message>
    <message>
        <source>Mensaje: “%1”</source>
        <translation>Message: “%1”</translation>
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
    <name>StaffAccounts</name>
    <message>
        <source>%1 ya es parte del equipo de tu institución.</source>
        <translation>%1 is already part of your institution&apos;s team.</translation>
    </message>
    <message>
        <source>%1 ya pidió sumarse a tu institución: aprobá su solicitud en Solicitudes recibidas.</source>
        <translation>%1 has already asked to join your institution: approve the request under Requests received.</translation>
    </message>
    <message>
        <source>Ese email ya tenía cuenta en Tavello: le enviamos una invitación. Se suma al equipo cuando la acepte.</source>
        <translation>That email already had a Tavello account: we sent an invitation. The person joins the team on accepting it.</translation>
    </message>
    <message>
        <source>Ese email ya tenía cuenta en Tavello: quedó invitado, pero el mail no salió. Puede aceptar desde la app, en Vínculos.</source>
        <translation>That email already had a Tavello account: the person is invited, but the email wasn&apos;t sent. They can accept in the app, under My institutions.</translation>
    </message>
    <message>
        <source>La cuenta queda pendiente de activación: le enviamos a %1 un código. Hasta que lo ingrese, la contraseña no abre sesión.</source>
        <translation>The account waits to be activated: we sent a code to %1. Until it is entered, the password doesn&apos;t sign in.</translation>
    </message>
    <message>
        <source>La cuenta queda pendiente de activación y el mail con el código no salió. La persona puede pedir uno nuevo desde la pantalla de activación del login.</source>
        <translation>The account waits to be activated, and the email with the code wasn&apos;t sent. The person can ask for a new one on the activation screen when signing in.</translation>
    </message>
    <message>
        <source>Diste de alta muchas cuentas seguidas. Esperá un rato y seguí.</source>
        <translation>You created many accounts in a row. Wait a while and go on.</translation>
    </message>
    <message>
        <source>No tenés permiso sobre esta institución.</source>
        <translation>You have no permission for this institution.</translation>
    </message>
    <message>
        <source>El teléfono debe tener formato válido.</source>
        <translation>The phone number must be valid.</translation>
    </message>
    <message>
        <source>No se pudo crear la cuenta.</source>
        <translation>The account couldn&apos;t be created.</translation>
    </message>
    <message>
        <source>No se pudo crear la cuenta (%1).</source>
        <translation>The account couldn&apos;t be created (%1).</translation>
    </message>
    <message>
        <source>No se pudo regenerar la contraseña.</source>
        <translation>The password couldn&apos;t be regenerated.</translation>
    </message>
    <message>
        <source>La cuenta de %1 quedó creada, pero su contraseña no llegó porque se cortó la conexión. Generale una nueva con &quot;Regenerar contraseña&quot;, en su fila.</source>
        <translation>%1&apos;s account was created, but its password got lost when the connection dropped. Make a new one with &quot;Regenerate password&quot; in their row.</translation>
    </message>
    <message>
        <source>No llegó la respuesta: la contraseña anterior puede haber dejado de servir. Generá otra para pasársela.</source>
        <translation>No answer arrived: the old password may no longer work. Generate another one to pass on.</translation>
    </message>
    <message>
        <source>Ese email ya tenía cuenta en Tavello: quedó invitado. Se suma al equipo cuando acepte, desde el mail o desde la app, en Vínculos.</source>
        <translation>That email already had a Tavello account: they are invited. They join the team when they accept, from the email or in the app, under My institutions.</translation>
    </message>
</context>
<context>
    <name>StaffMember</name>
    <message>
        <source>La contraseña de un administrador solo la cambia esa persona.</source>
        <translation>Only administrators themselves change their password.</translation>
    </message>
    <message>
        <source>Es el único administrador de la institución.</source>
        <translation>This is the institution&apos;s only administrator.</translation>
    </message>
    <message>
        <source>Solo un administrador puede cambiar la contraseña de un coordinador.</source>
        <translation>Only an administrator can change a coordinator&apos;s password.</translation>
    </message>
    <message>
        <source>Solo un administrador puede desvincular a esa persona.</source>
        <translation>Only an administrator can unlink that person.</translation>
    </message>
    <message>
        <source>Tu contraseña la cambiás al iniciar sesión, con &quot;¿Olvidaste tu contraseña?&quot;.</source>
        <translation>You change your password when signing in, with &quot;Forgot your password?&quot;.</translation>
    </message>
</context>
<context>
    <name>StaffScreen</name>
    <message>
        <source>Personal</source>
        <translation>Staff</translation>
    </message>
    <message>
        <source>Gestioná instructores, solicitudes e invitaciones.</source>
        <translation>Manage instructors, requests and invitations.</translation>
    </message>
    <message>
        <source>Personal activo</source>
        <translation>Active staff</translation>
    </message>
    <message>
        <source>Solicitudes recibidas</source>
        <translation>Requests received</translation>
    </message>
    <message>
        <source>Agregar instructor</source>
        <translation>Add instructor</translation>
    </message>
    <message>
        <source>Todavía no hay personal vinculado.</source>
        <translation>There is no staff yet.</translation>
    </message>
    <message>
        <source>Invitá desde &quot;Agregar instructor&quot; o esperá solicitudes.</source>
        <translation>Invite people with &quot;Add instructor&quot;, or wait for requests.</translation>
    </message>
    <message>
        <source>Regenerar contraseña</source>
        <translation>Regenerate password</translation>
    </message>
    <message>
        <source>Se generará una nueva contraseña para %1. La anterior quedará inválida. Asegurate de compartirla de forma segura.</source>
        <translation>A new password will be generated for %1. The old one stops working. Make sure to share it safely.</translation>
    </message>
    <message>
        <source>Regenerar</source>
        <translation>Regenerate</translation>
    </message>
    <message>
        <source>Desvincular</source>
        <translation>Remove</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>Rol</source>
        <translation>Role</translation>
    </message>
    <message>
        <source>Desde</source>
        <translation>Since</translation>
    </message>
    <message>
        <source>No hay solicitudes pendientes.</source>
        <translation>There are no pending requests.</translation>
    </message>
    <message>
        <source>Rechazar solicitud</source>
        <translation>Decline request</translation>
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
        <source>Seleccioná una institución para ver el personal.</source>
        <translation>Choose an institution to see its staff.</translation>
    </message>
    <message>
        <source>No se pudo cargar el personal</source>
        <translation>The staff couldn&apos;t be loaded</translation>
    </message>
</context>
<context>
    <name>StaffScreenState</name>
    <message>
        <source>Solicitud aprobada.</source>
        <translation>Request approved.</translation>
    </message>
    <message>
        <source>Solicitud rechazada.</source>
        <translation>Request declined.</translation>
    </message>
    <message>
        <source>%1 sigue en el equipo: solo un administrador puede desvincular a esa persona.</source>
        <translation>%1 is still on the team: only an administrator can remove that person.</translation>
    </message>
    <message>
        <source>Miembro desvinculado.</source>
        <translation>Member removed.</translation>
    </message>
    <message>
        <source>Email es obligatorio.</source>
        <translation>An email is required.</translation>
    </message>
    <message>
        <source>Email inválido.</source>
        <translation>Invalid email.</translation>
    </message>
    <message>
        <source>Ya es parte del equipo con ese rol.</source>
        <translation>Already on the team in that role.</translation>
    </message>
    <message>
        <source>No se pudo comprobar qué cursos tiene a cargo: %1</source>
        <translation>Which courses they are in charge of couldn&apos;t be checked: %1</translation>
    </message>
</context>
<context>
    <name>StaffSearch</name>
    <message>
        <source>Buscar usuario por email</source>
        <translation>Find a user by email</translation>
    </message>
    <message>
        <source>nombre@ejemplo.com</source>
        <translation>name@example.com</translation>
    </message>
    <message>
        <source>Buscar</source>
        <translation>Search</translation>
    </message>
    <message>
        <source>No se pudo buscar</source>
        <translation>The search failed</translation>
    </message>
    <message>
        <source>Usuario encontrado</source>
        <translation>User found</translation>
    </message>
    <message>
        <source>Rol por defecto: %1</source>
        <translation>Default role: %1</translation>
    </message>
    <message>
        <source>Enviar solicitud de vinculación</source>
        <translation>Send a request to join</translation>
    </message>
    <message>
        <source>Invitar a %1</source>
        <translation>Invite %1</translation>
    </message>
    <message>
        <source>Mensaje opcional para el usuario</source>
        <translation>Optional message for the user</translation>
    </message>
    <message>
        <source>Enviar solicitud</source>
        <translation>Send request</translation>
    </message>
    <message>
        <source>No está entre los vínculos de tu institución.</source>
        <translation>Not linked to your institution.</translation>
    </message>
    <message>
        <source>Si ya tiene cuenta en Tavello, le llega una invitación y se suma al equipo cuando la acepte. Si no, se crea la cuenta: queda pendiente hasta que ingrese el código que le llega por mail.</source>
        <translation>If the person already has a Tavello account, they get an invitation and join the team on accepting it. If not, the account is created and waits until they enter the code that they get by email.</translation>
    </message>
    <message>
        <source>Invitar o crear cuenta</source>
        <translation>Invite or create account</translation>
    </message>
</context>
<context>
    <name>StaffSearchState</name>
    <message>
        <source>Solicitud enviada.</source>
        <translation>Request sent.</translation>
    </message>
</context>
<context>
    <name>UnlinkQuestion</name>
    <message numerus="yes">
        <source>y %n más</source>
        <translation>
            <numerusform>and %n more</numerusform>
            <numerusform>and %n more</numerusform>
        </translation>
    </message>
    <message>
        <source>Desvincular miembro</source>
        <translation>Remove member</translation>
    </message>
    <message>
        <source>¿Dejar la institución? Perdés el acceso a ella hasta que alguien te vuelva a invitar.</source>
        <translation>Leave the institution? You lose access to it until somebody invites you again.</translation>
    </message>
    <message>
        <source>¿Desvincular a %1 de la institución? Podés volver a invitarlo después.</source>
        <translation>Remove %1 from the institution? You can invite them again later.</translation>
    </message>
    <message>
        <source>También deja de administrarla.</source>
        <translation>They also stop being its administrator.</translation>
    </message>
    <message>
        <source>También deja de figurar como alumno: los accesos que ya tiene siguen.</source>
        <translation>They also stop being listed as a student: the access that they have stays.</translation>
    </message>
    <message>
        <source>Desvincular</source>
        <translation>Remove</translation>
    </message>
    <message numerus="yes">
        <source>Seguís a cargo de %n cursos, con sus alumnos y sus trabajos, hasta que los dé otra persona: %1.</source>
        <translation>
            <numerusform>You stay in charge of %n course, with its students and their work, until somebody else teaches it: %1.</numerusform>
            <numerusform>You stay in charge of %n courses, with their students and their work, until somebody else teaches them: %1.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Sigue a cargo de %n cursos, con sus alumnos y sus trabajos, hasta que los dé otra persona: %1.</source>
        <translation>
            <numerusform>They stay in charge of %n course, with its students and their work, until somebody else teaches it: %1.</numerusform>
            <numerusform>They stay in charge of %n courses, with their students and their work, until somebody else teaches them: %1.</numerusform>
        </translation>
    </message>
    <message>
        <source>Asignarlos a otra persona</source>
        <translation>Give them to somebody else</translation>
    </message>
    <message>
        <source>Seguís dando lo que le prestaste o cediste: %1.</source>
        <translation>You go on teaching what you lent or transferred to it: %1.</translation>
    </message>
    <message>
        <source>Sigue dando lo que prestó o cedió a la institución: %1.</source>
        <translation>They go on teaching what they lent or transferred to the institution: %1.</translation>
    </message>
</context>
<context>
    <name>WithinPlan</name>
    <message>
        <source>Llegaste al límite de tu plan.</source>
        <translation>You have reached your plan&apos;s limit.</translation>
    </message>
</context>
</TS>
