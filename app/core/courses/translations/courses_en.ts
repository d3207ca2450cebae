<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>CourseOutline</name>
    <message>
        <source>Trabajo práctico sin título</source>
        <translation>Assignment without a title</translation>
    </message>
    <message>
        <source>Estos pasos están incompletos:</source>
        <translation>These steps are incomplete:</translation>
    </message>
    <message>
        <source>Paso %1</source>
        <translation>Step %1</translation>
    </message>
</context>
<context>
    <name>CreateCourse</name>
    <message>
        <source>crear el curso</source>
        <translation>create the course</translation>
    </message>
    <message>
        <source>La institución tiene el servicio suspendido por falta de pago.</source>
        <translation>The institution&apos;s service is suspended for non-payment.</translation>
    </message>
</context>
<context>
    <name>Enrolments</name>
    <message>
        <source>Esa inscripción ya no existe o no es de tu institución.</source>
        <translation>That enrolment no longer exists or isn&apos;t your institution&apos;s.</translation>
    </message>
    <message>
        <source>Esta acción pide la verificación en dos pasos. Activala en tu perfil.</source>
        <translation>This action asks for two-step verification. Turn it on in your profile.</translation>
    </message>
    <message>
        <source>El alumno ya tiene este contenido activo por otra inscripción.</source>
        <translation>The student already has this content through another enrolment.</translation>
    </message>
    <message>
        <source>No podés cambiar tu propio acceso.</source>
        <translation>You can&apos;t change your own access.</translation>
    </message>
    <message>
        <source>No se pudo completar. Probá de nuevo.</source>
        <translation>It couldn&apos;t be completed. Try again.</translation>
    </message>
    <message>
        <source>Esa inscripción ya no está activa. Para devolverle el acceso, asignáselo de nuevo.</source>
        <translation>That enrolment is no longer active. To give the access back, assign it again.</translation>
    </message>
</context>
<context>
    <name>NameOf</name>
    <message>
        <source>(curso desconocido)</source>
        <translation>(unknown course)</translation>
    </message>
</context>
</TS>
