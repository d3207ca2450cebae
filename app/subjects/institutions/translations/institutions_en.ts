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
    <name>SuspendedInstitutionNotices</name>
    <message>
        <source>%1 tiene el servicio suspendido. Sus cursos vuelven cuando se reactive: no se borró nada.</source>
        <translation>%1&apos;s service is suspended. Its courses come back once it is reactivated: nothing was deleted.</translation>
    </message>
    <message>
        <source>%1 tiene el servicio suspendido y tu acceso a sus cursos está bloqueado.</source>
        <translation>%1&apos;s service is suspended and your access to its courses is blocked.</translation>
    </message>
    <message>
        <source>%1 tiene el servicio suspendido. Por ahora podés seguir con tus cursos.</source>
        <translation>%1&apos;s service is suspended. You can go on with your courses for now.</translation>
    </message>
    <message>
        <source>%1 tiene el servicio suspendido. Podés seguir con tus cursos hasta el %2.</source>
        <translation>%1&apos;s service is suspended. You can go on with your courses until %2.</translation>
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
