<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>AccountSearch</name>
    <message>
        <source>No existe usuario con ese email en Tavello.</source>
        <translation>Não existe usuário com esse e-mail no Tavello.</translation>
    </message>
    <message>
        <source>Buscar</source>
        <translation>Buscar</translation>
    </message>
    <message>
        <source>No se pudo buscar</source>
        <translation>Não foi possível buscar</translation>
    </message>
    <message>
        <source>Tiene una cuenta en Tavello.</source>
        <translation>Tem uma conta no Tavello.</translation>
    </message>
    <message>
        <source>Buscar por email exacto…</source>
        <translation>Buscar pelo e-mail exato…</translation>
    </message>
</context>
<context>
    <name>InstitutionServices</name>
    <message>
        <source>actualizar la institución</source>
        <translation>atualizar a instituição</translation>
    </message>
    <message>
        <source>El plan Operadora no se puede asignar desde acá. Este plan es exclusivo de la operadora de la plataforma y se asigna desde la base de datos.</source>
        <translation>O plano Operadora não pode ser atribuído aqui. É exclusivo da operadora da plataforma e é atribuído no banco de dados.</translation>
    </message>
    <message>
        <source>El plan Operadora no se puede modificar desde acá.</source>
        <translation>O plano Operadora não pode ser alterado aqui.</translation>
    </message>
    <message>
        <source>Plan code inválido: %1</source>
        <translation>Código de plano inválido: %1</translation>
    </message>
    <message>
        <source>reactivar al admin</source>
        <translation>reativar o administrador</translation>
    </message>
    <message>
        <source>No podés dejar una operadora sin admin — opera la plataforma, no la consume.</source>
        <translation>Você não pode deixar uma operadora sem administrador: ela opera a plataforma, não a consome.</translation>
    </message>
    <message>
        <source>desvincular al admin</source>
        <translation>desvincular o administrador</translation>
    </message>
    <message>
        <source>Mientras tanto quedó como el último admin activo: sin esta persona, la institución no tiene quién la administre.</source>
        <translation>Enquanto isso, virou o último administrador ativo: sem essa pessoa, ninguém administra a instituição.</translation>
    </message>
    <message>
        <source>No existe la institución.</source>
        <translation>A instituição não existe.</translation>
    </message>
</context>
<context>
    <name>OperatorGuard</name>
    <message>
        <source>No hay usuario autenticado.</source>
        <translation>Você não está conectado.</translation>
    </message>
    <message>
        <source>Operación solo disponible para operadores.</source>
        <translation>Operação disponível apenas para operadores da plataforma.</translation>
    </message>
</context>
</TS>
