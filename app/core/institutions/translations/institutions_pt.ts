<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>Accreditation</name>
    <message>
        <source>Centro de formación autorizado por %1 para dictar su capacitación oficial.</source>
        <translation>Centro de treinamento autorizado pela %1 para ministrar seu treinamento oficial.</translation>
    </message>
    <message>
        <source>%1 reconoce a esta institución como %2.</source>
        <translation>%1 reconhece esta instituição como %2.</translation>
    </message>
</context>
<context>
    <name>InstitutionImages</name>
    <message>
        <source>La imagen es demasiado grande. Elegí una más liviana.</source>
        <translation>A imagem é grande demais. Escolha uma mais leve.</translation>
    </message>
    <message>
        <source>No se pudo guardar la imagen. Probá de nuevo.</source>
        <translation>Não foi possível salvar a imagem. Tente de novo.</translation>
    </message>
</context>
<context>
    <name>InstitutionRoster</name>
    <message>
        <source>Producto</source>
        <translation>Produto</translation>
    </message>
</context>
<context>
    <name>Memberships</name>
    <message>
        <source>No hay usuario autenticado.</source>
        <translation>Você não está conectado.</translation>
    </message>
    <message>
        <source>aprobar la solicitud</source>
        <translation>aprovar a solicitação</translation>
    </message>
    <message>
        <source>reactivar la membresía</source>
        <translation>reativar o vínculo</translation>
    </message>
    <message>
        <source>rechazar la solicitud</source>
        <translation>recusar a solicitação</translation>
    </message>
    <message>
        <source>cancelar la solicitud</source>
        <translation>cancelar a solicitação</translation>
    </message>
    <message>
        <source>desvincular al miembro</source>
        <translation>desvincular o membro</translation>
    </message>
    <message>
        <source>Ya hay una solicitud o una invitación pendiente.</source>
        <translation>Já existe uma solicitação ou um convite pendente.</translation>
    </message>
    <message>
        <source>Es el único administrador de la institución: no se puede desvincular.</source>
        <translation>É o único administrador da instituição: não pode ser desvinculado.</translation>
    </message>
    <message>
        <source>La solicitud ya había sido aprobada.</source>
        <translation>A solicitação já tinha sido aprovada.</translation>
    </message>
    <message>
        <source>La solicitud ya había sido rechazada.</source>
        <translation>A solicitação já tinha sido recusada.</translation>
    </message>
    <message>
        <source>La solicitud ya había sido retirada.</source>
        <translation>A solicitação já tinha sido retirada.</translation>
    </message>
    <message>
        <source>enviar la solicitud</source>
        <translation>enviar a solicitação</translation>
    </message>
</context>
</TS>
