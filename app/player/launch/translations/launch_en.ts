<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>CoursePlayer</name>
    <message>
        <source>Este curso todavía no tiene contenido.</source>
        <translation>This course has no content yet.</translation>
    </message>
    <message>
        <source>La ventana del curso no respondió.</source>
        <translation>The course window didn&apos;t respond.</translation>
    </message>
    <message>
        <source>Esperá unos minutos antes de volver a entrar.</source>
        <translation>Wait a few minutes before joining again.</translation>
    </message>
    <message>
        <source>Se abrió la clase en vivo.</source>
        <translation>The live class has opened.</translation>
    </message>
    <message>
        <source>No se pudo abrir la clase en vivo.</source>
        <translation>The live class couldn&apos;t be opened.</translation>
    </message>
</context>
<context>
    <name>CoursePlayerHost</name>
    <message>
        <source>Ya no tenés acceso a «%1». Si creés que es un error, consultá a tu institución.</source>
        <translation>You no longer have access to “%1”. If you think this is a mistake, ask your institution.</translation>
    </message>
    <message>
        <source>No se pudo abrir el curso</source>
        <translation>The course couldn&apos;t be opened</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Try again</translation>
    </message>
    <message>
        <source>Tu acceso terminó</source>
        <translation>Your access has ended</translation>
    </message>
    <message>
        <source>Clase en vivo</source>
        <translation>Live class</translation>
    </message>
    <message>
        <source>Todavía no se puede entrar a las clases en vivo desde Tavello. Consultá a tu institución cómo participar.</source>
        <translation>Live classes can&apos;t be joined from Tavello yet. Ask your institution how to take part.</translation>
    </message>
    <message>
        <source>Por ahora no podés entrar a «%1»</source>
        <translation>You can&apos;t open “%1” for now</translation>
    </message>
</context>
<context>
    <name>PlayerCourse</name>
    <message>
        <source>Verificar en %1</source>
        <translation>Verify at %1</translation>
    </message>
    <message>
        <source>la web</source>
        <translation>the website</translation>
    </message>
    <message>
        <source>Con acreditación de %1</source>
        <translation>Accredited by %1</translation>
    </message>
    <message>
        <source>Instructor</source>
        <translation>Instructor</translation>
    </message>
</context>
</TS>
