<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>AccountSearch</name>
    <message>
        <source>No existe usuario con ese email en Tavello.</source>
        <translation>Nobody on Tavello has this email address.</translation>
    </message>
    <message>
        <source>Buscar</source>
        <translation>Search</translation>
    </message>
    <message>
        <source>No se pudo buscar</source>
        <translation>The search failed</translation>
    </message>
    <message>
        <source>Tiene una cuenta en Tavello.</source>
        <translation>Has an account on Tavello.</translation>
    </message>
    <message>
        <source>Buscar por email exacto…</source>
        <translation>Search by exact email…</translation>
    </message>
</context>
<context>
    <name>InstitutionServices</name>
    <message>
        <source>actualizar la institución</source>
        <translation>update the institution</translation>
    </message>
    <message>
        <source>El plan Operadora no se puede asignar desde acá. Este plan es exclusivo de la operadora de la plataforma y se asigna desde la base de datos.</source>
        <translation>The operator&apos;s plan can&apos;t be assigned here. It belongs to the platform&apos;s operator alone and is assigned in the database.</translation>
    </message>
    <message>
        <source>El plan Operadora no se puede modificar desde acá.</source>
        <translation>The operator&apos;s plan can&apos;t be changed here.</translation>
    </message>
    <message>
        <source>Plan code inválido: %1</source>
        <translation>Invalid plan code: %1</translation>
    </message>
    <message>
        <source>reactivar al admin</source>
        <translation>make the administrator active again</translation>
    </message>
    <message>
        <source>No podés dejar una operadora sin admin — opera la plataforma, no la consume.</source>
        <translation>The operator&apos;s institution can&apos;t be left without an administrator: it runs the platform.</translation>
    </message>
    <message>
        <source>desvincular al admin</source>
        <translation>remove the administrator</translation>
    </message>
    <message>
        <source>Mientras tanto quedó como el último admin activo: sin esta persona, la institución no tiene quién la administre.</source>
        <translation>Meanwhile they became the last active administrator: without them nobody manages the institution.</translation>
    </message>
    <message>
        <source>No existe la institución.</source>
        <translation>The institution does not exist.</translation>
    </message>
</context>
<context>
    <name>OperatorGuard</name>
    <message>
        <source>No hay usuario autenticado.</source>
        <translation>Nobody is signed in.</translation>
    </message>
    <message>
        <source>Operación solo disponible para operadores.</source>
        <translation>Only operators of the platform can do this.</translation>
    </message>
</context>
</TS>
