<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>AccreditationSeal</name>
    <message>
        <source>Centro autorizado</source>
        <translation>Authorised centre</translation>
    </message>
    <message>
        <source>Verificar en %1</source>
        <translation>Verify at %1</translation>
    </message>
    <message>
        <source>Acreditación verificada por Tavello.</source>
        <translation>Accreditation verified by Tavello.</translation>
    </message>
</context>
<context>
    <name>InstitutionTexts</name>
    <message>
        <source>El nombre de la institución no puede estar vacío.</source>
        <translation>The institution&apos;s name can&apos;t be empty.</translation>
    </message>
    <message>
        <source>El email no tiene un formato válido.</source>
        <translation>The email address is not valid.</translation>
    </message>
    <message>
        <source>Alguien más cambió estos datos mientras los editabas. Revisalos y volvé a guardar.</source>
        <translation>Somebody else changed these details while you were editing them. Check them and save again.</translation>
    </message>
    <message>
        <source>Cambios guardados correctamente</source>
        <translation>Changes saved</translation>
    </message>
</context>
<context>
    <name>InstitutionTextsForm</name>
    <message>
        <source>Alguien más escribió: %1</source>
        <translation>Somebody else wrote: %1</translation>
    </message>
    <message>
        <source>Alguien más lo dejó vacío.</source>
        <translation>Somebody else left it empty.</translation>
    </message>
    <message>
        <source>Nombre de la institución *</source>
        <translation>Institution name *</translation>
    </message>
    <message>
        <source>Descripción</source>
        <translation>Description</translation>
    </message>
    <message>
        <source>Sitio web</source>
        <translation>Website</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>Email</translation>
    </message>
    <message>
        <source>Teléfono</source>
        <translation>Phone</translation>
    </message>
    <message>
        <source>Dirección</source>
        <translation>Address</translation>
    </message>
    <message>
        <source>Guardar cambios</source>
        <translation>Save changes</translation>
    </message>
    <message>
        <source>Cambios sin guardar</source>
        <translation>Unsaved changes</translation>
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
        <translation>Courses and programs</translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation>Courses</translation>
    </message>
    <message>
        <source>Instructor</source>
        <translation>Instructor</translation>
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
        <translation>The account was made with this temporary password. Share it with the user: it isn&apos;t shown again. They will choose one of their own when they first sign in.</translation>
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
    <name>VerifiedAccreditations</name>
    <message>
        <source>la web</source>
        <translation>the website</translation>
    </message>
</context>
</TS>
