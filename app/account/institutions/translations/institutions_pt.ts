<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>InstitutionInvitationsScreen</name>
    <message>
        <source>Vínculos</source>
        <translation>Vínculos</translation>
    </message>
    <message>
        <source>Instituciones que te invitaron a sumarte como alumno o a su equipo.</source>
        <translation>Instituições que convidaram você para ser aluno ou fazer parte da equipe.</translation>
    </message>
    <message>
        <source>No se pudieron cargar las invitaciones para trabajar</source>
        <translation>Não foi possível carregar os convites para trabalhar</translation>
    </message>
    <message>
        <source>No tenés invitaciones pendientes</source>
        <translation>Você não tem convites pendentes</translation>
    </message>
</context>
<context>
    <name>InstitutionInvitationsState</name>
    <message>
        <source>No se pudo rechazar: %1</source>
        <translation>Não foi possível recusar: %1</translation>
    </message>
    <message>
        <source>Invitación rechazada.</source>
        <translation>Convite recusado.</translation>
    </message>
    <message>
        <source>la institución</source>
        <translation>a instituição</translation>
    </message>
    <message>
        <source>%1 no tiene lugar para sumar a nadie como %2 en este momento. Avisale y probá de nuevo más tarde.</source>
        <translation>%1 não tem vaga para mais ninguém como %2 no momento. Avise a instituição e tente de novo mais tarde.</translation>
    </message>
    <message>
        <source>Te uniste a %1.</source>
        <translation>Você entrou em %1.</translation>
    </message>
    <message>
        <source>Te uniste a %1. Para trabajar ahí, elegí arriba el rol %2.</source>
        <translation>Você entrou em %1. Para trabalhar lá, escolha o papel %2 no topo.</translation>
    </message>
</context>
<context>
    <name>InstitutionLinksScreen</name>
    <message>
        <source>Vínculos</source>
        <translation>Vínculos</translation>
    </message>
    <message>
        <source>Instituciones a las que estás vinculado, solicitudes y buscador.</source>
        <translation>Instituições às quais você está vinculado, solicitações e busca.</translation>
    </message>
    <message>
        <source>No se pudieron cargar tus vínculos</source>
        <translation>Não foi possível carregar seus vínculos</translation>
    </message>
    <message>
        <source>Mis vinculaciones</source>
        <translation>Meus vínculos</translation>
    </message>
    <message>
        <source>Solicitudes</source>
        <translation>Solicitações</translation>
    </message>
    <message>
        <source>Buscar institución</source>
        <translation>Buscar instituição</translation>
    </message>
</context>
<context>
    <name>InstitutionLinksState</name>
    <message>
        <source>Solicitud enviada.</source>
        <translation>Solicitação enviada.</translation>
    </message>
    <message>
        <source>Solicitud cancelada.</source>
        <translation>Solicitação cancelada.</translation>
    </message>
    <message>
        <source>Invitación rechazada.</source>
        <translation>Convite recusado.</translation>
    </message>
    <message>
        <source>Te desvinculaste de %1.</source>
        <translation>Você saiu de %1.</translation>
    </message>
</context>
<context>
    <name>InstitutionRow</name>
    <message>
        <source>Sin nombre</source>
        <translation>Sem nome</translation>
    </message>
</context>
<context>
    <name>InstitutionSearch</name>
    <message>
        <source>Buscar institución por nombre</source>
        <translation>Buscar instituição pelo nome</translation>
    </message>
    <message>
        <source>No se pudo buscar</source>
        <translation>Não foi possível buscar</translation>
    </message>
    <message>
        <source>Mostrando las primeras 20 coincidencias. Si no ves la tuya, escribí el nombre más completo.</source>
        <translation>Mostrando os primeiros 20 resultados. Se não encontrar a sua, digite o nome mais completo.</translation>
    </message>
    <message>
        <source>No se encontraron instituciones.</source>
        <translation>Nenhuma instituição encontrada.</translation>
    </message>
    <message>
        <source>Ingresá al menos 2 caracteres para buscar.</source>
        <translation>Digite pelo menos 2 caracteres para buscar.</translation>
    </message>
    <message>
        <source>Ya estás vinculado</source>
        <translation>Já vinculado</translation>
    </message>
    <message>
        <source>Solicitud pendiente</source>
        <translation>Solicitação pendente</translation>
    </message>
    <message>
        <source>Solicitar vinculación</source>
        <translation>Solicitar vínculo</translation>
    </message>
    <message>
        <source>Solicitar vinculación a %1</source>
        <translation>Solicitar vínculo com %1</translation>
    </message>
    <message>
        <source>Mensaje opcional para el admin de la institución</source>
        <translation>Mensagem opcional para o administrador da instituição</translation>
    </message>
    <message>
        <source>Enviar solicitud</source>
        <translation>Enviar solicitação</translation>
    </message>
</context>
<context>
    <name>LinkedInstitutions</name>
    <message>
        <source>No tenés vinculaciones activas</source>
        <translation>Você não tem vínculos ativos</translation>
    </message>
    <message>
        <source>Buscá una institución para pedirle que te sume a su equipo.</source>
        <translation>Busque uma instituição e peça para entrar na equipe.</translation>
    </message>
    <message>
        <source>Buscar institución</source>
        <translation>Buscar instituição</translation>
    </message>
    <message>
        <source>Por asignación de cursos (%1)</source>
        <translation>Por cursos atribuídos (%1)</translation>
    </message>
    <message>
        <source>Desde %1</source>
        <translation>Desde %1</translation>
    </message>
    <message>
        <source>Vínculo activo</source>
        <translation>Vínculo ativo</translation>
    </message>
    <message>
        <source>Salir</source>
        <translation>Sair</translation>
    </message>
    <message>
        <source>Salir de la institución</source>
        <translation>Sair da instituição</translation>
    </message>
    <message>
        <source>¿Seguro que querés dejar de estar vinculado a %1? Podés volver a solicitar vinculación más adelante.</source>
        <translation>Tem certeza de que quer encerrar seu vínculo com %1? Você pode solicitá-lo de novo mais adiante.</translation>
    </message>
</context>
<context>
    <name>MembershipRequestCard</name>
    <message>
        <source>%1 te invitó como %2</source>
        <translation>%1 convidou você como %2</translation>
    </message>
    <message>
        <source>Una institución</source>
        <translation>Uma instituição</translation>
    </message>
    <message>
        <source>Institución</source>
        <translation>Instituição</translation>
    </message>
    <message>
        <source>Recibida el %1</source>
        <translation>Recebido em %1</translation>
    </message>
    <message>
        <source>Enviada el %1</source>
        <translation>Enviada em %1</translation>
    </message>
    <message>
        <source>Fecha: %1</source>
        <translation>Data: %1</translation>
    </message>
    <message>
        <source>Mensaje: “%1”</source>
        <translation>Mensagem: “%1”</translation>
    </message>
    <message>
        <source>Motivo: %1</source>
        <translation>Motivo: %1</translation>
    </message>
    <message>
        <source>Cancelar solicitud</source>
        <translation>Cancelar solicitação</translation>
    </message>
    <message>
        <source>Rechazar</source>
        <translation>Recusar</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>Aceitar</translation>
    </message>
</context>
<context>
    <name>MembershipRequests</name>
    <message>
        <source>No tenés solicitudes</source>
        <translation>Você não tem solicitações</translation>
    </message>
    <message>
        <source>Acá vas a ver las que envíes y las invitaciones que recibas.</source>
        <translation>As que você enviar e os convites que receber aparecerão aqui.</translation>
    </message>
    <message>
        <source>Invitaciones recibidas pendientes</source>
        <translation>Convites recebidos pendentes</translation>
    </message>
    <message>
        <source>Mis solicitudes enviadas</source>
        <translation>Minhas solicitações enviadas</translation>
    </message>
    <message>
        <source>Histórico (%1)</source>
        <translation>Histórico (%1)</translation>
    </message>
    <message>
        <source>Rechazar invitación</source>
        <translation>Recusar convite</translation>
    </message>
    <message>
        <source>Motivo opcional</source>
        <translation>Motivo opcional</translation>
    </message>
    <message>
        <source>Rechazar</source>
        <translation>Recusar</translation>
    </message>
    <message>
        <source>Cancelar solicitud</source>
        <translation>Cancelar solicitação</translation>
    </message>
    <message>
        <source>¿Cancelar tu solicitud a %1?</source>
        <translation>Cancelar sua solicitação a %1?</translation>
    </message>
    <message>
        <source>la institución</source>
        <translation>uma instituição</translation>
    </message>
    <message>
        <source>No</source>
        <translation>Não</translation>
    </message>
</context>
</TS>
