<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>AssignAdminDialog</name>
    <message>
        <source>Asignar admin</source>
        <translation>Assign an administrator</translation>
    </message>
    <message>
        <source>Asignar como admin</source>
        <translation>Make administrator</translation>
    </message>
    <message>
        <source>Email del usuario</source>
        <translation>User&apos;s email</translation>
    </message>
</context>
<context>
    <name>AssignAdminState</name>
    <message>
        <source>%1 asignado como admin.</source>
        <translation>%1 is now an administrator.</translation>
    </message>
</context>
<context>
    <name>InstitutionAdminsState</name>
    <message>
        <source>%1 ya no es admin.</source>
        <translation>%1 is no longer an administrator.</translation>
    </message>
</context>
<context>
    <name>InstitutionAdminsTab</name>
    <message>
        <source>No podés dejar %1 sin admin — es la institución operadora.</source>
        <translation>You can&apos;t leave %1 without an administrator: it runs the platform.</translation>
    </message>
    <message>
        <source>Remover admin</source>
        <translation>Remove administrator</translation>
    </message>
    <message>
        <source>%1 es el último admin activo. La institución quedará sin admins. ¿Continuar?</source>
        <translation>%1 is the last active administrator. The institution will have none. Continue?</translation>
    </message>
    <message>
        <source>¿Remover a %1 como admin de la institución?</source>
        <translation>Remove %1 as an administrator of the institution?</translation>
    </message>
    <message>
        <source>Remover</source>
        <translation>Remove</translation>
    </message>
    <message>
        <source>Admins asignados</source>
        <translation>Administrators</translation>
    </message>
    <message>
        <source>Asignar nuevo admin</source>
        <translation>Assign another administrator</translation>
    </message>
    <message>
        <source>Esta institución no tiene admins activos.</source>
        <translation>This institution has no active administrators.</translation>
    </message>
    <message>
        <source>Asigná uno para que pueda operar.</source>
        <translation>Assign one so that it can be managed.</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>Miembro desde</source>
        <translation>Member since</translation>
    </message>
</context>
<context>
    <name>InstitutionScreen</name>
    <message>
        <source>Institución</source>
        <translation>Institution</translation>
    </message>
    <message>
        <source>ID: %1</source>
        <translation>ID: %1</translation>
    </message>
    <message>
        <source>Volver a Instituciones</source>
        <translation>Back to Institutions</translation>
    </message>
    <message>
        <source>No se pudo cargar la institución</source>
        <translation>The institution couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Operadora</source>
        <translation>Operator</translation>
    </message>
    <message>
        <source>Información</source>
        <translation>Information</translation>
    </message>
    <message>
        <source>Admins</source>
        <translation>Administrators</translation>
    </message>
    <message>
        <source>Plan</source>
        <translation>Plan</translation>
    </message>
    <message>
        <source>Alumnos</source>
        <translation>Students</translation>
    </message>
    <message>
        <source>Configuración avanzada</source>
        <translation>Advanced settings</translation>
    </message>
</context>
</TS>
