<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>InstitutionContact</name>
    <message>
        <source>No tenés permiso sobre esta institución.</source>
        <translation>You have no permission for this institution.</translation>
    </message>
    <message>
        <source>Ese email ya es un contacto de esta institución.</source>
        <translation>That email is already a contact of this institution.</translation>
    </message>
    <message>
        <source>Email inválido.</source>
        <translation>Invalid email.</translation>
    </message>
    <message>
        <source>Nombre y apellido son obligatorios.</source>
        <translation>First and last name are required.</translation>
    </message>
    <message>
        <source>El contacto no existe.</source>
        <translation>The contact doesn&apos;t exist.</translation>
    </message>
    <message>
        <source>Esta persona ya se registró: sus datos los maneja ella. Desde su ficha podés editar los datos de la institución o quitarla.</source>
        <translation>This person has registered and looks after their own data. On their page you can edit the institution&apos;s data or remove them.</translation>
    </message>
    <message>
        <source>Tiene inscripciones en la institución: es alumno. Para sacarlo usá &quot;Quitar de la institución&quot; desde su ficha.</source>
        <translation>This person has enrolments at the institution and is a student. To take them off, use &quot;Remove from the institution&quot; on their page.</translation>
    </message>
    <message>
        <source>Tiene compras u otra actividad registrada: quitalo de la institución desde su ficha.</source>
        <translation>This person has purchases or other recorded activity: remove them from the institution on their page.</translation>
    </message>
    <message>
        <source>Para editar o eliminar usuarios tenés que activar la verificación en dos pasos (Perfil → Verificación en dos pasos).</source>
        <translation>To edit or delete users you have to turn on two-step verification (Profile → Two-step verification).</translation>
    </message>
    <message>
        <source>Confirmá tu verificación en dos pasos para hacer este cambio.</source>
        <translation>Confirm your two-step verification to make this change.</translation>
    </message>
</context>
<context>
    <name>InstructorPublicProfile</name>
    <message>
        <source>Curso</source>
        <translation>Course</translation>
    </message>
    <message>
        <source>Instructor</source>
        <translation>Instructor</translation>
    </message>
</context>
<context>
    <name>Role</name>
    <message>
        <source>Invitado</source>
        <translation>Guest</translation>
    </message>
    <message>
        <source>Alumno</source>
        <translation>Student</translation>
    </message>
    <message>
        <source>Instructor</source>
        <translation>Instructor</translation>
    </message>
    <message>
        <source>Coordinador</source>
        <translation>Coordinator</translation>
    </message>
    <message>
        <source>Administrador</source>
        <translation>Administrator</translation>
    </message>
    <message>
        <source>Operador</source>
        <translation>Operator</translation>
    </message>
</context>
<context>
    <name>StudentAccount</name>
    <message>
        <source>Diste de alta muchos usuarios seguidos. Esperá un rato y seguí.</source>
        <translation>You have added many users in a row. Wait a while and go on.</translation>
    </message>
    <message>
        <source>El teléfono debe tener formato válido.</source>
        <translation>The phone number must be valid.</translation>
    </message>
    <message>
        <source>No tenés permiso sobre esta institución.</source>
        <translation>You have no permission for this institution.</translation>
    </message>
    <message>
        <source>Completá email, nombre, apellido y teléfono.</source>
        <translation>Fill in email, first name, last name and phone.</translation>
    </message>
    <message>
        <source>Respuesta inválida del servidor.</source>
        <translation>Invalid response from the server.</translation>
    </message>
    <message>
        <source>No se pudo agregar el usuario.</source>
        <translation>The user couldn&apos;t be added.</translation>
    </message>
    <message>
        <source>La cuenta de %1 quedó creada, pero su contraseña temporal no llegó porque se cortó la conexión. Para entrar por primera vez, que toque &quot;¿Olvidaste tu contraseña?&quot; al iniciar sesión.</source>
        <translation>%1&apos;s account was created, but its temporary password got lost when the connection dropped. To get in the first time, they can choose &quot;Forgot your password?&quot; when signing in.</translation>
    </message>
    <message>
        <source>Ese email ya tenía cuenta en Tavello y ya había aceptado a tu institución: quedó como alumno.</source>
        <translation>That email already had a Tavello account and had accepted your institution: they are a student now.</translation>
    </message>
    <message>
        <source>Ese email ya tenía cuenta en Tavello: le enviamos una invitación. Va a quedar como alumno cuando la acepte.</source>
        <translation>That email already had a Tavello account: we sent an invitation. They become a student when they accept it.</translation>
    </message>
    <message>
        <source>Ese email ya tenía cuenta en Tavello: quedó invitado, pero el mail no salió. Puede aceptar la invitación desde la app, en Vínculos.</source>
        <translation>That email already had a Tavello account: they have been invited, but the email wasn&apos;t sent. They can accept in the app, under My institutions.</translation>
    </message>
    <message>
        <source>Email inválido.</source>
        <translation>Invalid email.</translation>
    </message>
</context>
<context>
    <name>UserNames</name>
    <message>
        <source>Usuario desconocido</source>
        <translation>Unknown user</translation>
    </message>
</context>
</TS>
