<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>OperatorHomeScreen</name>
    <message>
        <source>Inicio</source>
        <translation>Início</translation>
    </message>
    <message>
        <source>Vista general de la plataforma</source>
        <translation>Visão geral da plataforma</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Atualizar</translation>
    </message>
    <message>
        <source>No se pudo contar</source>
        <translation>Não foi possível contar</translation>
    </message>
    <message>
        <source>Instituciones activas</source>
        <translation>Instituições ativas</translation>
    </message>
    <message>
        <source>Excluye operadoras</source>
        <translation>Exclui operadoras</translation>
    </message>
    <message>
        <source>Usuarios activos</source>
        <translation>Usuários ativos</translation>
    </message>
    <message>
        <source>Operadores, personal, alumnos e instructores</source>
        <translation>Operadores, equipe, alunos e instrutores</translation>
    </message>
    <message>
        <source>En línea ahora</source>
        <translation>Online agora</translation>
    </message>
    <message>
        <source>Con la app abierta</source>
        <translation>Com o app aberto</translation>
    </message>
    <message>
        <source>Instituciones recientes</source>
        <translation>Instituições recentes</translation>
    </message>
    <message>
        <source>Instituciones</source>
        <translation>Instituições</translation>
    </message>
    <message>
        <source>No se pudieron cargar las instituciones recientes</source>
        <translation>Não foi possível carregar as instituições recentes</translation>
    </message>
    <message>
        <source>Todavía no hay instituciones creadas.</source>
        <translation>Ainda não há instituições criadas.</translation>
    </message>
    <message>
        <source>Accesos rápidos</source>
        <translation>Atalhos</translation>
    </message>
    <message>
        <source>Planes de la plataforma</source>
        <translation>Planos da plataforma</translation>
    </message>
    <message>
        <source>Sin nombre</source>
        <translation>Sem nome</translation>
    </message>
    <message>
        <source>Sin plan</source>
        <translation>Sem plano</translation>
    </message>
</context>
</TS>
