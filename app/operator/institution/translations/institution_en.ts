<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>AssignAdminDialog</name>
    <message>
        <source>Asignar admin</source>
        <translation>Assign admin</translation>
    </message>
    <message>
        <source>Asignar como admin</source>
        <translation>Assign as admin</translation>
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
        <translation>%1 assigned as admin.</translation>
    </message>
</context>
<context>
    <name>InstitutionAdminsState</name>
    <message>
        <source>%1 ya no es admin.</source>
        <translation>%1 is no longer an admin.</translation>
    </message>
</context>
<context>
    <name>InstitutionAdminsTab</name>
    <message>
        <source>No podés dejar %1 sin admin — es la institución operadora.</source>
        <translation>You can&apos;t leave %1 without an admin — it is the operating institution.</translation>
    </message>
    <message>
        <source>Remover admin</source>
        <translation>Remove admin</translation>
    </message>
    <message>
        <source>%1 es el último admin activo. La institución quedará sin admins. ¿Continuar?</source>
        <translation>%1 is the last active admin. The institution will have no admins. Continue?</translation>
    </message>
    <message>
        <source>¿Remover a %1 como admin de la institución?</source>
        <translation>Remove %1 as an admin of the institution?</translation>
    </message>
    <message>
        <source>Remover</source>
        <translation>Remove</translation>
    </message>
    <message>
        <source>Admins asignados</source>
        <translation>Assigned admins</translation>
    </message>
    <message>
        <source>Asignar nuevo admin</source>
        <translation>Assign new admin</translation>
    </message>
    <message>
        <source>Esta institución no tiene admins activos.</source>
        <translation>This institution has no active admins.</translation>
    </message>
    <message>
        <source>Asigná uno para que pueda operar.</source>
        <translation>Assign one so that it can operate.</translation>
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
        <translation>Could not load the institution</translation>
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
        <translation>Admins</translation>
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
