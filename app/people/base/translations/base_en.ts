<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>ContactEditorDialog</name>
    <message>
        <source>Agregar usuario</source>
        <translation>Add user</translation>
    </message>
    <message>
        <source>Editar usuario</source>
        <translation>Edit user</translation>
    </message>
    <message>
        <source>Se agenda el contacto: no se crea una cuenta ni se genera contraseña. Para darle acceso, usá &quot;Generar credenciales&quot; desde la fila del usuario.</source>
        <translation>This saves a contact: no account or password is created. To give them access, use &quot;Generate credentials&quot; in the user&apos;s row.</translation>
    </message>
    <message>
        <source>Podés corregir los datos mientras la persona no se haya registrado.</source>
        <translation>You can correct the data as long as the person hasn&apos;t registered.</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Save</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>Email</translation>
    </message>
    <message>
        <source>El teléfono es obligatorio.</source>
        <translation>The phone number is required.</translation>
    </message>
    <message>
        <source>Al cambiar el mail, la invitación que se envió al mail anterior deja de funcionar. Después mandá la invitación de nuevo.</source>
        <translation>When the email changes, the invitation that was sent to the old one stops working. Send the invitation again afterwards.</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>First name</translation>
    </message>
    <message>
        <source>Apellido</source>
        <translation>Last name</translation>
    </message>
    <message>
        <source>Teléfono</source>
        <translation>Phone</translation>
    </message>
    <message>
        <source>nombre@ejemplo.com</source>
        <translation>name@example.com</translation>
    </message>
</context>
<context>
    <name>ContactEditorState</name>
    <message>
        <source>El email es obligatorio.</source>
        <translation>The email is required.</translation>
    </message>
    <message>
        <source>Email inválido.</source>
        <translation>Invalid email.</translation>
    </message>
</context>
<context>
    <name>ContactInvitation</name>
    <message>
        <source>El contacto no tiene teléfono cargado.</source>
        <translation>The contact has no phone number.</translation>
    </message>
    <message>
        <source>No tenés permiso sobre este contacto.</source>
        <translation>You may not do this with this contact.</translation>
    </message>
    <message>
        <source>El contacto ya está registrado.</source>
        <translation>The contact has already registered.</translation>
    </message>
    <message>
        <source>El contacto no existe.</source>
        <translation>The contact doesn&apos;t exist.</translation>
    </message>
    <message>
        <source>No se pudo enviar el email.</source>
        <translation>The email couldn&apos;t be sent.</translation>
    </message>
    <message>
        <source>El envío por email todavía no está configurado. Usá &quot;Copiar enlace&quot;.</source>
        <translation>Sending by email isn&apos;t set up yet. Use &quot;Copy link&quot;.</translation>
    </message>
    <message>
        <source>Hoy ya no se pueden mandar más emails desde la plataforma. Usá &quot;Copiar enlace&quot; o probá mañana.</source>
        <translation>No more emails can be sent from the platform today. Use &quot;Copy link&quot; or try tomorrow.</translation>
    </message>
    <message>
        <source>Mandaste muchas invitaciones seguidas. Esperá un rato o usá &quot;Copiar enlace&quot;.</source>
        <translation>You have sent many invitations in a row. Wait a while or use &quot;Copy link&quot;.</translation>
    </message>
    <message>
        <source>Llegaste al tope diario de invitaciones por email. Mañana se renueva; mientras tanto usá &quot;Copiar enlace&quot;.</source>
        <translation>You have reached today&apos;s limit of invitations by email. It starts anew tomorrow; use &quot;Copy link&quot; until then.</translation>
    </message>
    <message>
        <source>Canal de invitación inválido.</source>
        <translation>Invalid way of inviting.</translation>
    </message>
    <message>
        <source>No se pudo enviar la invitación.</source>
        <translation>The invitation couldn&apos;t be sent.</translation>
    </message>
    <message>
        <source>Se cortó la conexión y no sabemos si el email salió. Si no le llega, mandale otro.</source>
        <translation>The connection was lost, and we don&apos;t know whether the email went out. If it doesn&apos;t arrive, send another one.</translation>
    </message>
</context>
<context>
    <name>InstitutionStudentsPanel</name>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>Todos</source>
        <translation>All</translation>
    </message>
    <message>
        <source>Cursando</source>
        <translation>Studying</translation>
    </message>
    <message>
        <source>Ex alumnos</source>
        <translation>Former students</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Refresh</translation>
    </message>
    <message>
        <source>No se pudo cargar el padrón</source>
        <translation>The users couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Buscar por nombre, mail o curso</source>
        <translation>Search by name, email or course</translation>
    </message>
    <message>
        <source>Ningún alumno coincide con la búsqueda.</source>
        <translation>No student matches the search.</translation>
    </message>
    <message>
        <source>La institución todavía no tiene alumnos con cursos.</source>
        <translation>This institution has no students with courses yet.</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>Contenido</source>
        <translation>Content</translation>
    </message>
    <message>
        <source>Antes: %1</source>
        <translation>Earlier: %1</translation>
    </message>
    <message>
        <source>Vence</source>
        <translation>Ends</translation>
    </message>
    <message>
        <source>Desde</source>
        <translation>Since</translation>
    </message>
</context>
<context>
    <name>PeopleTable</name>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>Contenido</source>
        <translation>Content</translation>
    </message>
    <message numerus="yes">
        <source>%n vigentes</source>
        <translation>
            <numerusform>%n current</numerusform>
            <numerusform>%n current</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n vencidos</source>
        <translation>
            <numerusform>%n expired</numerusform>
            <numerusform>%n expired</numerusform>
        </translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
</context>
<context>
    <name>StudentCredentialsDialog</name>
    <message>
        <source>Generar credenciales</source>
        <translation>Generate credentials</translation>
    </message>
    <message>
        <source>Se crea la cuenta y se le envía un código de activación por email. La contraseña temporal no funciona hasta que la persona ingrese ese código.</source>
        <translation>An account is created and an activation code is sent by email. The temporary password doesn&apos;t work until the person enters that code.</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>Email</translation>
    </message>
    <message>
        <source>El teléfono es obligatorio.</source>
        <translation>The phone number is required.</translation>
    </message>
    <message>
        <source>Dirección (opcional)</source>
        <translation>Address (optional)</translation>
    </message>
    <message>
        <source>Tipo</source>
        <translation>Type</translation>
    </message>
    <message>
        <source>Pasaporte</source>
        <translation>Passport</translation>
    </message>
    <message>
        <source>Identificación (opcional)</source>
        <translation>Identity document (optional)</translation>
    </message>
</context>
<context>
    <name>StudentCredentialsState</name>
    <message>
        <source>Otra persona corrigió el email: ahora es %1. Si está bien, generá las credenciales de nuevo.</source>
        <translation>Somebody else corrected the email: it is %1 now. If that is right, generate the credentials again.</translation>
    </message>
</context>
<context>
    <name>UserBaseScreen</name>
    <message>
        <source>Usuarios activos</source>
        <translation>Active users</translation>
    </message>
    <message>
        <source>Usuarios con contenido vigente en tu institución.</source>
        <translation>Users who can study at your institution now.</translation>
    </message>
    <message>
        <source>Sin usuarios activos</source>
        <translation>No active users</translation>
    </message>
    <message>
        <source>Nadie tiene contenido vigente hoy. Cuando un usuario compre o le asignes contenido, aparece acá.</source>
        <translation>Nobody has access to anything today. Users appear here when they buy something or you give it to them.</translation>
    </message>
    <message>
        <source>Usuarios que tuvieron contenido y se les venció. Siguen en la base con todo su historial.</source>
        <translation>Users whose access has expired. They stay in the user base with all their history.</translation>
    </message>
    <message>
        <source>Sin usuarios no activos</source>
        <translation>No inactive users</translation>
    </message>
    <message>
        <source>Nadie tiene contenido vencido. Los usuarios cuyo acceso expire van a aparecer acá, conservando su historial.</source>
        <translation>Nobody&apos;s access has expired. Users whose access expires will appear here, with their history.</translation>
    </message>
    <message>
        <source>El padrón completo de tu institución: con o sin cuenta, con o sin contenido. Nadie sale de la base.</source>
        <translation>Everybody your institution knows, with or without an account, with or without content. Nobody leaves the user base.</translation>
    </message>
    <message>
        <source>Base de usuarios vacía</source>
        <translation>Your user base is empty</translation>
    </message>
    <message>
        <source>Agregá usuarios a la base de tu institución. También entran solos cuando compran contenido por el Store.</source>
        <translation>Add users to your institution. They also join by themselves when they buy something in the Store.</translation>
    </message>
    <message>
        <source>Eliminar usuario</source>
        <translation>Delete user</translation>
    </message>
    <message>
        <source>¿Eliminar a %1 (%2) de la base de usuarios de la institución? Si se le mandó una invitación, el enlace deja de funcionar. Su cuenta de Tavello, si la tuviera, no se toca.</source>
        <translation>Delete %1 (%2) from the institution&apos;s users? If an invitation was sent, its link stops working. Their Tavello account, if there is one, stays as it is.</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Delete</translation>
    </message>
    <message>
        <source>Sin resultados para &quot;%1&quot; en tu base</source>
        <translation>No results for &quot;%1&quot; in your user base</translation>
    </message>
    <message>
        <source>Sin resultados con estos filtros</source>
        <translation>No results with these filters</translation>
    </message>
    <message>
        <source>Agregar usuario</source>
        <translation>Add user</translation>
    </message>
    <message>
        <source>Importar · Pronto</source>
        <translation>Import · Soon</translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Course</translation>
    </message>
    <message>
        <source>Curso: Todos</source>
        <translation>Course: All</translation>
    </message>
    <message>
        <source>Programa: %1</source>
        <translation>Programme: %1</translation>
    </message>
    <message>
        <source>Carrera: %1</source>
        <translation>Degree: %1</translation>
    </message>
    <message>
        <source>Bundle: %1</source>
        <translation>Bundle: %1</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>Estado: Todos</source>
        <translation>Status: All</translation>
    </message>
    <message>
        <source>Activo</source>
        <translation>Active</translation>
    </message>
    <message>
        <source>No activo</source>
        <translation>Inactive</translation>
    </message>
    <message>
        <source>Vencimiento</source>
        <translation>Expiry</translation>
    </message>
    <message>
        <source>Vencimiento: Todos</source>
        <translation>Expiry: All</translation>
    </message>
    <message>
        <source>Vence en %1 días</source>
        <translation>Expires within %1 days</translation>
    </message>
    <message>
        <source>Abrir ficha</source>
        <translation>Open page</translation>
    </message>
    <message>
        <source>Invitar por email</source>
        <translation>Invite by email</translation>
    </message>
    <message>
        <source>Llegaste al límite de alumnos de tu plan</source>
        <translation>You have reached your plan&apos;s limit of students</translation>
    </message>
    <message>
        <source>Generar credenciales</source>
        <translation>Generate credentials</translation>
    </message>
    <message>
        <source>Invitar por WhatsApp</source>
        <translation>Invite on WhatsApp</translation>
    </message>
    <message>
        <source>Sin teléfono cargado</source>
        <translation>No phone number</translation>
    </message>
    <message>
        <source>Copiar enlace de invitación</source>
        <translation>Copy invitation link</translation>
    </message>
    <message>
        <source>Editar datos</source>
        <translation>Edit data</translation>
    </message>
    <message>
        <source>Usuarios inactivos</source>
        <translation>Inactive users</translation>
    </message>
    <message>
        <source>Base de usuarios</source>
        <translation>User base</translation>
    </message>
    <message>
        <source>No se pudo cargar el padrón</source>
        <translation>The users couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Buscar en tu base por nombre o email…</source>
        <translation>Search your user base by name or email…</translation>
    </message>
    <message>
        <source>Podés agregarlo a tu base, y después invitarlo o crearle una cuenta.</source>
        <translation>You can add them to your user base, and then invite them or create an account for them.</translation>
    </message>
</context>
<context>
    <name>UserBaseScreenState</name>
    <message>
        <source>Enlace de invitación copiado al portapapeles.</source>
        <translation>Invitation link copied to the clipboard.</translation>
    </message>
    <message>
        <source>Invitación enviada por email.</source>
        <translation>Invitation sent by email.</translation>
    </message>
    <message>
        <source>Usuario eliminado.</source>
        <translation>User deleted.</translation>
    </message>
    <message>
        <source>Contacto agendado en la base.</source>
        <translation>Contact added.</translation>
    </message>
    <message>
        <source>Datos actualizados.</source>
        <translation>Data updated.</translation>
    </message>
</context>
</TS>
