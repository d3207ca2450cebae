<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>UserDetail</name>
    <message>
        <source>Suspensión</source>
        <translation>Suspensão</translation>
    </message>
    <message>
        <source>Reactivación</source>
        <translation>Reativação</translation>
    </message>
</context>
<context>
    <name>UserDetailDialog</name>
    <message>
        <source>Suspender cuenta</source>
        <translation>Suspender conta</translation>
    </message>
    <message>
        <source>Reactivar cuenta</source>
        <translation>Reativar conta</translation>
    </message>
    <message>
        <source>%1 pierde el acceso a todos sus cursos en toda la plataforma y se cierran sus sesiones abiertas. No puede volver a entrar hasta que reactives la cuenta. No se borra nada.</source>
        <translation>%1 perde o acesso a todos os seus cursos em toda a plataforma e as sessões abertas são encerradas. Não pode voltar a entrar até que você reative a conta. Nada é apagado.</translation>
    </message>
    <message>
        <source>%1 puede volver a entrar y recupera el acceso a sus cursos.</source>
        <translation>%1 pode voltar a entrar e recupera o acesso aos seus cursos.</translation>
    </message>
    <message>
        <source>Motivo</source>
        <translation>Motivo</translation>
    </message>
    <message>
        <source>Mínimo %1 caracteres. Queda registrado.</source>
        <translation>Mínimo de %1 caracteres. Fica registrado.</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Atualizar</translation>
    </message>
    <message>
        <source>No se pudo actualizar la ficha.</source>
        <translation>Não foi possível atualizar a ficha.</translation>
    </message>
    <message>
        <source>No se pudo cargar la ficha.</source>
        <translation>Não foi possível carregar a ficha.</translation>
    </message>
    <message>
        <source>No se pudo leer el estado de la cuenta.</source>
        <translation>Não foi possível ler o estado da conta.</translation>
    </message>
    <message>
        <source>Resumen</source>
        <translation>Resumo</translation>
    </message>
    <message>
        <source>Sesiones</source>
        <translation>Sessões</translation>
    </message>
    <message>
        <source>Sin sesiones en los últimos 90 días.</source>
        <translation>Sem sessões nos últimos 90 dias.</translation>
    </message>
    <message>
        <source>Inicio</source>
        <translation>Início</translation>
    </message>
    <message>
        <source>Duración</source>
        <translation>Duração</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>Equipo</source>
        <translation>Computador</translation>
    </message>
    <message>
        <source>Sistema</source>
        <translation>Sistema</translation>
    </message>
    <message>
        <source>Pantalla</source>
        <translation>Tela</translation>
    </message>
    <message>
        <source>App</source>
        <translation>App</translation>
    </message>
    <message>
        <source>Ubicación</source>
        <translation>Localização</translation>
    </message>
    <message>
        <source>IP</source>
        <translation>IP</translation>
    </message>
</context>
<context>
    <name>UserDetailState</name>
    <message>
        <source>El motivo tiene que tener al menos 20 caracteres.</source>
        <translation>O motivo precisa ter pelo menos 20 caracteres.</translation>
    </message>
    <message>
        <source>No podés suspender tu propia cuenta.</source>
        <translation>Você não pode suspender a sua própria conta.</translation>
    </message>
    <message>
        <source>La cuenta de un operador no se puede suspender.</source>
        <translation>Uma conta de operador não pode ser suspensa.</translation>
    </message>
    <message>
        <source>La cuenta ya está suspendida.</source>
        <translation>A conta já está suspensa.</translation>
    </message>
    <message>
        <source>La cuenta no está suspendida.</source>
        <translation>A conta não está suspensa.</translation>
    </message>
    <message>
        <source>Hace falta la verificación en dos pasos.</source>
        <translation>É necessária a verificação em duas etapas.</translation>
    </message>
    <message>
        <source>Solo un operador puede hacer esto.</source>
        <translation>Só o operador da plataforma pode fazer isto.</translation>
    </message>
    <message>
        <source>El usuario no existe.</source>
        <translation>O usuário não existe.</translation>
    </message>
    <message>
        <source>Falta indicar si se suspende o se reactiva.</source>
        <translation>Falta indicar se é para suspender ou reativar.</translation>
    </message>
    <message>
        <source>No se pudo completar la operación.</source>
        <translation>Não foi possível concluir a operação.</translation>
    </message>
    <message>
        <source>Cuenta suspendida.</source>
        <translation>Conta suspensa.</translation>
    </message>
    <message>
        <source>Cuenta reactivada.</source>
        <translation>Conta reativada.</translation>
    </message>
    <message>
        <source>Motivo</source>
        <translation>Motivo</translation>
    </message>
</context>
<context>
    <name>UserSummary</name>
    <message>
        <source>Activa</source>
        <translation>Ativa</translation>
    </message>
    <message>
        <source>Suspendida desde %1</source>
        <translation>Suspensa desde %1</translation>
    </message>
    <message>
        <source>Suspendida desde %1 hasta %2</source>
        <translation>Suspensa de %1 até %2</translation>
    </message>
    <message>
        <source>Estado en la plataforma</source>
        <translation>Estado na plataforma</translation>
    </message>
    <message>
        <source>Último movimiento</source>
        <translation>Última movimentação</translation>
    </message>
    <message>
        <source>Institución</source>
        <translation>Instituição</translation>
    </message>
    <message>
        <source>%1 (inactivo)</source>
        <translation>%1 (inativo)</translation>
    </message>
    <message>
        <source>Cuenta</source>
        <translation>Conta</translation>
    </message>
    <message>
        <source>Presencia</source>
        <translation>Presença</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>En línea ahora</source>
        <translation>Online agora</translation>
    </message>
    <message>
        <source>Desconectado</source>
        <translation>Desconectado</translation>
    </message>
    <message>
        <source>Última conexión</source>
        <translation>Última conexão</translation>
    </message>
    <message>
        <source>Duración última sesión</source>
        <translation>Duração da última sessão</translation>
    </message>
    <message>
        <source>Últimos 30 días</source>
        <translation>Últimos 30 dias</translation>
    </message>
    <message numerus="yes">
        <source>%n sesiones</source>
        <translation>
            <numerusform>%n sessão</numerusform>
            <numerusform>%n sessões</numerusform>
        </translation>
    </message>
    <message>
        <source>Alta en Tavello</source>
        <translation>Entrada no Tavello</translation>
    </message>
    <message>
        <source>Compras e instituciones</source>
        <translation>Compras e instituições</translation>
    </message>
    <message>
        <source>Tipo de usuario</source>
        <translation>Tipo de usuário</translation>
    </message>
    <message>
        <source>Invitado (sin cursos ni institución)</source>
        <translation>Convidado (sem cursos nem instituição)</translation>
    </message>
    <message>
        <source>Accesos activos</source>
        <translation>Acessos ativos</translation>
    </message>
    <message>
        <source>%1 (de %2 en total)</source>
        <translation>%1 (de %2 no total)</translation>
    </message>
    <message>
        <source>Equipo</source>
        <translation>Computador</translation>
    </message>
    <message>
        <source>App</source>
        <translation>App</translation>
    </message>
    <message>
        <source>Sistema</source>
        <translation>Sistema</translation>
    </message>
    <message>
        <source>Pantalla</source>
        <translation>Tela</translation>
    </message>
    <message>
        <source>Ubicación</source>
        <translation>Localização</translation>
    </message>
    <message>
        <source>Lugar</source>
        <translation>Lugar</translation>
    </message>
    <message>
        <source>IP</source>
        <translation>IP</translation>
    </message>
</context>
</TS>
