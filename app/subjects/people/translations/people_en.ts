<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>GeneratedCredentialsDialog</name>
    <message>
        <source>Copiar credenciales</source>
        <translation>Copy credentials</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>Email</translation>
    </message>
    <message>
        <source>Credenciales copiadas.</source>
        <translation>Credentials copied.</translation>
    </message>
    <message>
        <source>Credenciales generadas</source>
        <translation>Generated credentials</translation>
    </message>
    <message>
        <source>Compartila de forma segura con el usuario. Al entrar por primera vez va a elegir una contraseña propia.</source>
        <translation>Share it with the user in a safe way. They will choose a password of their own when they first sign in.</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>Contraseña</source>
        <translation>Password</translation>
    </message>
    <message>
        <source>Si se pierde, generá otra con &quot;Regenerar contraseña&quot;, en la fila de esa persona.</source>
        <translation>If it gets lost, make another one with &quot;Regenerate password&quot;, in that person&apos;s row.</translation>
    </message>
</context>
<context>
    <name>InstructorCard</name>
    <message>
        <source>Ver perfil</source>
        <translation>View profile</translation>
    </message>
</context>
<context>
    <name>InstructorProfile</name>
    <message numerus="yes">
        <source>%n videos</source>
        <translation>
            <numerusform>%n video</numerusform>
            <numerusform>%n videos</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>InstructorSheet</name>
    <message>
        <source>Reconocimientos</source>
        <translation>Recognitions</translation>
    </message>
    <message>
        <source>Experiencia</source>
        <translation>Experience</translation>
    </message>
    <message>
        <source>Cursos y programas</source>
        <translation>Courses and programmes</translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation>Courses</translation>
    </message>
    <message>
        <source>Instructor</source>
        <translation>Instructor</translation>
    </message>
    <message>
        <source>Ya lo tenés</source>
        <translation>You have it</translation>
    </message>
    <message>
        <source>Disponible el %1</source>
        <translation>Available on %1</translation>
    </message>
</context>
<context>
    <name>PersonNameFields</name>
    <message>
        <source>Nombre</source>
        <translation>First name</translation>
    </message>
    <message>
        <source>%1 es obligatorio.</source>
        <translation>%1 is required.</translation>
    </message>
    <message>
        <source>Apellido</source>
        <translation>Last name</translation>
    </message>
</context>
<context>
    <name>SocialLinks</name>
    <message>
        <source>Sitio web</source>
        <translation>Website</translation>
    </message>
</context>
<context>
    <name>StudentPasswordDialog</name>
    <message>
        <source>Credenciales de acceso</source>
        <translation>Credentials</translation>
    </message>
    <message>
        <source>La cuenta se creó con esta contraseña temporal. Compartila con el usuario — no se vuelve a mostrar. Al entrar por primera vez va a elegir una propia.</source>
        <translation>The account was created with this temporary password. Share it with the user: it won&apos;t be shown again. They will choose their own when they first sign in.</translation>
    </message>
    <message>
        <source>Contraseña</source>
        <translation>Password</translation>
    </message>
    <message>
        <source>Además tiene que activar la cuenta con el código de 8 dígitos que le llegó por email. Hasta entonces esta contraseña no inicia sesión.</source>
        <translation>They also have to activate the account with the 8-digit code that came by email. Until then this password doesn&apos;t sign in.</translation>
    </message>
    <message>
        <source>No se pudo enviar el email con el código de activación. La persona puede pedir uno nuevo desde &quot;Reenviar código&quot;, al intentar iniciar sesión. Hasta activar, esta contraseña no inicia sesión.</source>
        <translation>The email with the activation code couldn&apos;t be sent. The person can ask for a new one with &quot;Resend code&quot; when they try to sign in. Until the account is activated this password doesn&apos;t sign in.</translation>
    </message>
    <message>
        <source>Copiar y cerrar</source>
        <translation>Copy and close</translation>
    </message>
</context>
<context>
    <name>StudentPickerDialog</name>
    <message>
        <source>Elegí el alumno</source>
        <translation>Choose the student</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Buscar por nombre o mail</source>
        <translation>Search by name or email</translation>
    </message>
    <message>
        <source>No se pudo leer la lista de alumnos.</source>
        <translation>The list of students couldn&apos;t be read.</translation>
    </message>
    <message>
        <source>Ningún alumno coincide.</source>
        <translation>No student matches.</translation>
    </message>
    <message>
        <source>Todavía no hay alumnos registrados.</source>
        <translation>There are no registered students yet.</translation>
    </message>
</context>
<context>
    <name>VerifiedTitleSeal</name>
    <message>
        <source>Título verificado por Tavello</source>
        <translation>Title verified by Tavello</translation>
    </message>
</context>
</TS>
