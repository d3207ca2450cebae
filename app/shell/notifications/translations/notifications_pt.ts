<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>ContactInvitationAcceptDialog</name>
    <message>
        <source>¿Aceptar la invitación de %1?</source>
        <translation>Aceitar o convite de %1?</translation>
    </message>
    <message>
        <source>Vas a quedar como alumno de esta institución: va a poder inscribirte en sus cursos y ver tu actividad en ellos.</source>
        <translation>Você será aluno desta instituição: ela poderá inscrever você nos cursos dela e ver sua atividade neles.</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>Aceitar</translation>
    </message>
</context>
<context>
    <name>InvitationDialogs</name>
    <message>
        <source>%1 te invitó a ser su alumno</source>
        <translation>%1 convidou você para ser aluno</translation>
    </message>
    <message>
        <source>Vas a quedar como alumno de esta institución: va a poder inscribirte en sus cursos y ver tu actividad en ellos. Si no la reconocés, rechazá la invitación.</source>
        <translation>Você será aluno desta instituição: ela poderá inscrever você nos cursos dela e ver sua atividade neles. Se não a reconhece, recuse o convite.</translation>
    </message>
    <message>
        <source>Rechazar</source>
        <translation>Recusar</translation>
    </message>
    <message>
        <source>Más tarde</source>
        <translation>Mais tarde</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>Aceitar</translation>
    </message>
    <message>
        <source>%1 te invitó a sumarte</source>
        <translation>%1 convidou você para participar</translation>
    </message>
    <message>
        <source>%1 quiere que trabajes ahí como %2. Para responder, primero completá tu registro de instructor: lleva unos minutos.</source>
        <translation>%1 quer que você trabalhe lá como %2. Para responder, primeiro complete seu registro de instrutor: leva alguns minutos.</translation>
    </message>
    <message>
        <source>Registrarme</source>
        <translation>Registrar-me</translation>
    </message>
    <message>
        <source>Ahora no</source>
        <translation>Agora não</translation>
    </message>
    <message>
        <source>Al terminar el registro, aceptás la invitación de %1.</source>
        <translation>Ao terminar o cadastro, você aceita o convite de %1.</translation>
    </message>
</context>
<context>
    <name>NoticePreferences</name>
    <message>
        <source>Instituciones nuevas</source>
        <translation>Instituições novas</translation>
    </message>
    <message>
        <source>Planes por vencer</source>
        <translation>Planos por vencer</translation>
    </message>
    <message>
        <source>Planes vencidos</source>
        <translation>Planos vencidos</translation>
    </message>
    <message>
        <source>Mensajes nuevos</source>
        <translation>Mensagens novas</translation>
    </message>
    <message>
        <source>Ingresos de administradores</source>
        <translation>Acessos de administradores</translation>
    </message>
    <message>
        <source>Qué querés recibir</source>
        <translation>O que você quer receber</translation>
    </message>
    <message>
        <source>Elegí los tipos de aviso que te interesan.</source>
        <translation>Escolha os tipos de aviso que interessam a você.</translation>
    </message>
</context>
<context>
    <name>NotificationBell</name>
    <message>
        <source>Notificaciones</source>
        <translation>Notificações</translation>
    </message>
    <message numerus="yes">
        <source>%n sin leer</source>
        <translation>
            <numerusform>%n não lida</numerusform>
            <numerusform>%n não lidas</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>NotificationInbox</name>
    <message>
        <source>eliminar la notificación</source>
        <translation>excluir a notificação</translation>
    </message>
    <message>
        <source>No se pudo eliminar la notificación. %1</source>
        <translation>Não foi possível excluir a notificação. %1</translation>
    </message>
    <message>
        <source>la institución</source>
        <translation>uma instituição</translation>
    </message>
    <message>
        <source>Esta invitación ya no espera respuesta.</source>
        <translation>Este convite já não espera resposta.</translation>
    </message>
</context>
<context>
    <name>NotificationInboxItem</name>
    <message>
        <source>Sin leer: %1</source>
        <translation>Não lida: %1</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Excluir</translation>
    </message>
</context>
<context>
    <name>NotificationWording</name>
    <message>
        <source>Extendiste tu acceso</source>
        <translation>Você estendeu seu acesso</translation>
    </message>
    <message>
        <source>Tu acceso a %1 se extendió.</source>
        <translation>Seu acesso a %1 foi estendido.</translation>
    </message>
    <message>
        <source>%1 te dio acceso a %2.</source>
        <translation>%1 deu a você acesso a %2.</translation>
    </message>
    <message>
        <source>Tu compra está confirmada</source>
        <translation>Sua compra está confirmada</translation>
    </message>
    <message>
        <source>Ya podés empezar %1.</source>
        <translation>Você já pode começar %1.</translation>
    </message>
    <message>
        <source>Se canceló tu orden</source>
        <translation>Seu pedido foi cancelado</translation>
    </message>
    <message>
        <source>%1 canceló tu orden de %2.</source>
        <translation>%1 cancelou seu pedido de %2.</translation>
    </message>
    <message>
        <source>Tu orden venció</source>
        <translation>Seu pedido venceu</translation>
    </message>
    <message>
        <source>Venció el plazo para pagar %1.</source>
        <translation>Venceu o prazo para pagar %1.</translation>
    </message>
    <message>
        <source>Trabajo práctico</source>
        <translation>Trabalho prático</translation>
    </message>
    <message>
        <source>No se aceptó tu entrega</source>
        <translation>Sua entrega não foi aceita</translation>
    </message>
    <message>
        <source>%1, de %2: volvé a entregarlo.</source>
        <translation>%1, de %2: entregue de novo.</translation>
    </message>
    <message>
        <source>%1, de %2: mirá el detalle y volvé a entregarlo.</source>
        <translation>%1, de %2: veja os detalhes e entregue de novo.</translation>
    </message>
    <message>
        <source>Aprobaste un trabajo</source>
        <translation>Você foi aprovado em um trabalho</translation>
    </message>
    <message>
        <source>%1, de %2.</source>
        <translation>%1, de %2.</translation>
    </message>
    <message>
        <source>%1, de %2. Nota: %3.</source>
        <translation>%1, de %2. Nota: %3.</translation>
    </message>
    <message>
        <source>Tenés un trabajo para corregir</source>
        <translation>Você tem um trabalho para corrigir</translation>
    </message>
    <message>
        <source>%1, de %2, tiene observaciones.</source>
        <translation>%1, de %2, tem observações.</translation>
    </message>
    <message>
        <source>No aprobaste un trabajo</source>
        <translation>Você não foi aprovado em um trabalho</translation>
    </message>
    <message>
        <source>Tu acceso está por vencer</source>
        <translation>Seu acesso está para vencer</translation>
    </message>
    <message>
        <source>Tenés acceso a %1 hasta el %2. Podés extenderlo.</source>
        <translation>Você tem acesso a %1 até %2. Pode estendê-lo.</translation>
    </message>
    <message>
        <source>Tenés acceso a %1 hasta el %2.</source>
        <translation>Você tem acesso a %1 até %2.</translation>
    </message>
    <message>
        <source>Tu acceso venció</source>
        <translation>Seu acesso venceu</translation>
    </message>
    <message>
        <source>Tu acceso a %1 terminó el %2.</source>
        <translation>Seu acesso a %1 terminou em %2.</translation>
    </message>
    <message>
        <source>Aprobaron tu extensión</source>
        <translation>Sua extensão foi aprovada</translation>
    </message>
    <message>
        <source>No aprobaron tu extensión</source>
        <translation>Sua extensão não foi aprovada</translation>
    </message>
    <message>
        <source>Tu acceso a %1 no se extendió.</source>
        <translation>Seu acesso a %1 não foi estendido.</translation>
    </message>
    <message>
        <source>Tu acceso a %1 no se extendió: %2</source>
        <translation>Seu acesso a %1 não foi estendido: %2</translation>
    </message>
    <message>
        <source>Recuperaste tu acceso</source>
        <translation>Você recuperou seu acesso</translation>
    </message>
    <message>
        <source>Ya podés volver a entrar a tus cursos.</source>
        <translation>Você já pode voltar aos seus cursos.</translation>
    </message>
    <message>
        <source>Ya podés volver a entrar a los cursos de %1.</source>
        <translation>Você já pode voltar aos cursos de %1.</translation>
    </message>
    <message>
        <source>Tenés un certificado nuevo</source>
        <translation>Você tem um certificado novo</translation>
    </message>
    <message>
        <source>Ya está listo el de %1.</source>
        <translation>O de %1 já está pronto.</translation>
    </message>
    <message>
        <source>Respondieron tu ticket n.º %1</source>
        <translation>Seu ticket n.º %1 foi respondido</translation>
    </message>
    <message>
        <source>Se cerró tu ticket n.º %1</source>
        <translation>Seu ticket n.º %1 foi encerrado</translation>
    </message>
    <message>
        <source>Consulta nueva en %1</source>
        <translation>Pergunta nova em %1</translation>
    </message>
    <message>
        <source>Mensaje nuevo en %1</source>
        <translation>Mensagem nova em %1</translation>
    </message>
    <message>
        <source>%1 mensajes nuevos en %2</source>
        <translation>%1 mensagens novas em %2</translation>
    </message>
    <message>
        <source>Te respondieron en %1</source>
        <translation>Responderam a você em %1</translation>
    </message>
    <message>
        <source>%1 respuestas nuevas en %2</source>
        <translation>%1 respostas novas em %2</translation>
    </message>
    <message>
        <source>Te invitaron a una institución</source>
        <translation>Convidaram você para uma instituição</translation>
    </message>
    <message>
        <source>Una institución quiere sumarte como alumno.</source>
        <translation>Uma instituição quer você como aluno.</translation>
    </message>
    <message>
        <source>%1 quiere sumarte como alumno.</source>
        <translation>%1 quer você como aluno.</translation>
    </message>
    <message>
        <source>Recibiste un regalo</source>
        <translation>Você ganhou um presente</translation>
    </message>
    <message>
        <source>%1 se abre el %2.</source>
        <translation>%1 abre em %2.</translation>
    </message>
    <message>
        <source>Tu reserva está confirmada</source>
        <translation>Sua reserva está confirmada</translation>
    </message>
</context>
<context>
    <name>NotificationsInboxPanel</name>
    <message>
        <source>Notificaciones</source>
        <translation>Notificações</translation>
    </message>
    <message>
        <source>Marcar todas como leídas</source>
        <translation>Marcar todas como lidas</translation>
    </message>
    <message>
        <source>No hay novedades. Lo nuevo va a aparecer acá.</source>
        <translation>Nenhuma novidade. O que for novo aparecerá aqui.</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Tentar de novo</translation>
    </message>
    <message>
        <source>Se muestran las 50 más recientes.</source>
        <translation>São mostradas as 50 mais recentes.</translation>
    </message>
</context>
<context>
    <name>NotificationsPanelScreen</name>
    <message>
        <source>Notificaciones</source>
        <translation>Notificações</translation>
    </message>
    <message>
        <source>%1 sin leer de %2</source>
        <translation>%1 não lidas de %2</translation>
    </message>
    <message>
        <source>Marcar todas como leídas</source>
        <translation>Marcar todas como lidas</translation>
    </message>
    <message>
        <source>Ocultar</source>
        <translation>Ocultar</translation>
    </message>
    <message>
        <source>Preferencias</source>
        <translation>Preferências</translation>
    </message>
    <message>
        <source>No hay notificaciones.</source>
        <translation>Não há notificações.</translation>
    </message>
</context>
<context>
    <name>PanelNotificationItem</name>
    <message>
        <source>Sin leer: %1</source>
        <translation>Não lida: %1</translation>
    </message>
    <message>
        <source>Marcar como no leída</source>
        <translation>Marcar como não lida</translation>
    </message>
    <message>
        <source>Marcar como leída</source>
        <translation>Marcar como lida</translation>
    </message>
</context>
<context>
    <name>StudentInvitationsPanel</name>
    <message>
        <source>No se pudieron cargar las invitaciones para estudiar</source>
        <translation>Não foi possível carregar os convites para estudar</translation>
    </message>
    <message>
        <source>%1 te invitó a ser su alumno</source>
        <translation>%1 convidou você para ser aluno</translation>
    </message>
    <message>
        <source>Podés responder hasta el %1.</source>
        <translation>Você pode responder até %1.</translation>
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
    <name>StudentInvitationsPanelState</name>
    <message>
        <source>Una institución</source>
        <translation>Uma instituição</translation>
    </message>
    <message>
        <source>Ya sos alumno de %1.</source>
        <translation>Agora você é aluno de %1.</translation>
    </message>
    <message>
        <source>Rechazaste la invitación.</source>
        <translation>Você recusou o convite.</translation>
    </message>
    <message>
        <source>La institución no tiene lugar para sumar alumnos en este momento. Avisale y probá de nuevo más tarde.</source>
        <translation>A instituição não tem vaga para mais alunos neste momento. Avise e tente de novo mais tarde.</translation>
    </message>
    <message>
        <source>La invitación ya no está vigente: venció o la institución la retiró.</source>
        <translation>O convite não está mais valendo: venceu ou a instituição o retirou.</translation>
    </message>
    <message>
        <source>Primero confirmá tu email.</source>
        <translation>Primeiro confirme seu e-mail.</translation>
    </message>
    <message>
        <source>Tu sesión venció. Volvé a ingresar.</source>
        <translation>Sua sessão venceu. Entre de novo.</translation>
    </message>
    <message>
        <source>No se pudo completar. Probá de nuevo.</source>
        <translation>Não foi possível concluir. Tente de novo.</translation>
    </message>
    <message>
        <source>Ya sos alumno de %1. Para estudiar, elegí arriba el rol Alumno.</source>
        <translation>Agora você é aluno de %1. Para estudar, escolha o papel Aluno no topo.</translation>
    </message>
</context>
</TS>
