<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>Certificate</name>
    <message>
        <source>Curso</source>
        <translation>Course</translation>
    </message>
    <message>
        <source>Programa</source>
        <translation>Programme</translation>
    </message>
    <message>
        <source>Carrera</source>
        <translation>Degree</translation>
    </message>
    <message>
        <source>Bundle</source>
        <translation>Bundle</translation>
    </message>
    <message>
        <source>Certificación externa</source>
        <translation>External certification</translation>
    </message>
    <message>
        <source>Iniciá sesión de nuevo.</source>
        <translation>Sign in again.</translation>
    </message>
    <message>
        <source>No tenés permiso para hacer esto.</source>
        <translation>You aren&apos;t allowed to do this.</translation>
    </message>
    <message>
        <source>Esta acción pide la verificación en dos pasos. Activala en tu perfil.</source>
        <translation>This action asks for two-step verification. Turn it on in your profile.</translation>
    </message>
    <message>
        <source>El alumno no está inscripto en eso en tu institución.</source>
        <translation>The student isn&apos;t enrolled in that at your institution.</translation>
    </message>
    <message>
        <source>El alumno no está vinculado a tu institución.</source>
        <translation>The student isn&apos;t linked to your institution.</translation>
    </message>
    <message>
        <source>Completá el título y quién lo emite.</source>
        <translation>Fill in the title and who issues it.</translation>
    </message>
    <message>
        <source>Elegí un archivo o un enlace (uno de los dos).</source>
        <translation>Choose a file or a link (one of the two).</translation>
    </message>
    <message>
        <source>La dirección tiene que empezar con https:// y no llevar espacios.</source>
        <translation>The address has to begin with https:// and have no spaces.</translation>
    </message>
    <message>
        <source>El archivo no se pudo asociar. Subilo de nuevo.</source>
        <translation>The file couldn&apos;t be attached. Upload it again.</translation>
    </message>
    <message>
        <source>Escribí el motivo (al menos 10 caracteres).</source>
        <translation>Write the reason (at least 10 characters).</translation>
    </message>
    <message>
        <source>Ese certificado ya estaba revocado.</source>
        <translation>That certificate was already revoked.</translation>
    </message>
    <message>
        <source>El certificado no existe.</source>
        <translation>The certificate doesn&apos;t exist.</translation>
    </message>
    <message>
        <source>Tipo de certificado inválido.</source>
        <translation>Invalid kind of certificate.</translation>
    </message>
    <message>
        <source>No se pudo completar. Probá de nuevo.</source>
        <translation>It couldn&apos;t be completed. Try again.</translation>
    </message>
</context>
</TS>
