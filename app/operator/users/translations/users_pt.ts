<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>LibraryRepair</name>
    <message>
        <source>No tenés permiso para reparar esta biblioteca.</source>
        <translation>Você não tem permissão para reparar esta biblioteca.</translation>
    </message>
    <message>
        <source>El usuario no tiene perfil de instructor.</source>
        <translation>O usuário não tem perfil de instrutor.</translation>
    </message>
    <message>
        <source>El instructor todavía no tiene una biblioteca de videos.</source>
        <translation>O instrutor ainda não tem uma biblioteca de vídeos.</translation>
    </message>
    <message>
        <source>El servidor de video no devolvió la clave de seguridad. Reintentá en unos minutos.</source>
        <translation>O servidor de vídeo não devolveu a chave de segurança. Tente de novo em alguns minutos.</translation>
    </message>
    <message>
        <source>El servidor de video falló. Reintentá más tarde.</source>
        <translation>O servidor de vídeo falhou. Tente de novo mais tarde.</translation>
    </message>
    <message>
        <source>No se pudo guardar la clave de seguridad.</source>
        <translation>Não foi possível salvar a chave de segurança.</translation>
    </message>
    <message>
        <source>Solicitud inválida.</source>
        <translation>Solicitação inválida.</translation>
    </message>
    <message>
        <source>Sesión inválida. Reingresá.</source>
        <translation>Sessão inválida. Entre de novo.</translation>
    </message>
    <message>
        <source>No se pudo reparar la biblioteca.</source>
        <translation>Não foi possível reparar a biblioteca.</translation>
    </message>
</context>
<context>
    <name>OnlineUsersScreen</name>
    <message>
        <source>Sesiones</source>
        <translation>Sessões</translation>
    </message>
    <message>
        <source>Quiénes tienen Tavello abierto ahora.</source>
        <translation>Quem está com o Tavello aberto agora.</translation>
    </message>
    <message>
        <source>No se pudo actualizar la lista</source>
        <translation>Não foi possível atualizar a lista</translation>
    </message>
    <message>
        <source>No se pudieron cargar las sesiones</source>
        <translation>Não foi possível carregar as sessões</translation>
    </message>
    <message>
        <source>No encontramos a nadie</source>
        <translation>Não encontramos ninguém</translation>
    </message>
    <message>
        <source>Nadie tiene Tavello abierto ahora</source>
        <translation>Ninguém está com o Tavello aberto agora</translation>
    </message>
</context>
<context>
    <name>OperatorUser</name>
    <message>
        <source>Sin nombre</source>
        <translation>Sem nome</translation>
    </message>
    <message>
        <source>%1 min</source>
        <translation>%1 min</translation>
    </message>
    <message>
        <source>%1 h %2 min</source>
        <translation>%1 h %2 min</translation>
    </message>
</context>
<context>
    <name>OperatorUsersScreen</name>
    <message>
        <source>Usuarios</source>
        <translation>Usuários</translation>
    </message>
    <message>
        <source>Todas las cuentas de Tavello, de cualquier institución o de ninguna.</source>
        <translation>Todas as contas do Tavello, de qualquer instituição ou de nenhuma.</translation>
    </message>
    <message>
        <source>No se pudo actualizar la lista</source>
        <translation>Não foi possível atualizar a lista</translation>
    </message>
    <message>
        <source>No se pudieron cargar los usuarios</source>
        <translation>Não foi possível carregar os usuários</translation>
    </message>
    <message>
        <source>Institución</source>
        <translation>Instituição</translation>
    </message>
    <message>
        <source>Institución: Todas</source>
        <translation>Instituição: Todas</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>Estado: Activos</source>
        <translation>Status: Ativos</translation>
    </message>
    <message>
        <source>Estado: Inactivos</source>
        <translation>Status: Inativos</translation>
    </message>
    <message>
        <source>Estado: Todos</source>
        <translation>Status: Todos</translation>
    </message>
    <message>
        <source>Solo en línea</source>
        <translation>Só online</translation>
    </message>
    <message>
        <source>No encontramos a &quot;%1&quot;</source>
        <translation>Não encontramos &quot;%1&quot;</translation>
    </message>
    <message>
        <source>Limpiar filtros</source>
        <translation>Limpar filtros</translation>
    </message>
    <message>
        <source>Instituciones sin leer</source>
        <translation>Instituições não lidas</translation>
    </message>
    <message>
        <source>%L1 en total · %L2 de personal · %L3 alumnos · %L4 invitados · %L5 en línea ahora</source>
        <translation>%L1 no total · %L2 da equipe · %L3 alunos · %L4 convidados · %L5 online agora</translation>
    </message>
    <message>
        <source>No se pudieron cargar los títulos de instructor</source>
        <translation>Não foi possível carregar os títulos de instrutor</translation>
    </message>
    <message>
        <source>No hay usuarios que coincidan con los filtros aplicados</source>
        <translation>Nenhum usuário corresponde aos filtros aplicados</translation>
    </message>
    <message>
        <source>Solo buscamos entre quienes cumplen los filtros.</source>
        <translation>Buscamos apenas entre quem corresponde aos filtros.</translation>
    </message>
    <message>
        <source>Buscar sin filtros</source>
        <translation>Buscar sem filtros</translation>
    </message>
</context>
<context>
    <name>OperatorUsersState</name>
    <message>
        <source>Biblioteca de %1 reparada.</source>
        <translation>Biblioteca de %1 reparada.</translation>
    </message>
    <message>
        <source>La biblioteca de %1 ya estaba en orden.</source>
        <translation>A biblioteca de %1 já estava em ordem.</translation>
    </message>
</context>
<context>
    <name>UserSearch</name>
    <message>
        <source>Buscar nombre o email…</source>
        <translation>Buscar nome ou e-mail…</translation>
    </message>
</context>
<context>
    <name>UsersTable</name>
    <message>
        <source>Reparar biblioteca</source>
        <translation>Reparar biblioteca</translation>
    </message>
    <message>
        <source>Ver ficha</source>
        <translation>Ver ficha</translation>
    </message>
    <message>
        <source>Cuota de almacenamiento</source>
        <translation>Cota de armazenamento</translation>
    </message>
    <message>
        <source>Solo instructores</source>
        <translation>Só instrutores</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Nome</translation>
    </message>
    <message>
        <source>+%1 más</source>
        <translation>+%1 mais</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>Conexión</source>
        <translation>Conexão</translation>
    </message>
    <message>
        <source>En línea</source>
        <translation>Online</translation>
    </message>
    <message>
        <source>Nunca</source>
        <translation>Nunca</translation>
    </message>
    <message>
        <source>Equipo</source>
        <translation>Computador</translation>
    </message>
    <message>
        <source>Sin versión</source>
        <translation>Sem versão</translation>
    </message>
    <message>
        <source>Ubicación</source>
        <translation>Localização</translation>
    </message>
    <message>
        <source>Biblioteca</source>
        <translation>Biblioteca</translation>
    </message>
    <message>
        <source>Sesión: %1</source>
        <translation>Sessão: %1</translation>
    </message>
    <message>
        <source>Rol e institución</source>
        <translation>Papel e instituição</translation>
    </message>
    <message>
        <source>No se pudo actualizar la lista: %1</source>
        <translation>Não foi possível atualizar a lista: %1</translation>
    </message>
</context>
</TS>
