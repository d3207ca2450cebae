<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>OverviewScreen</name>
    <message>
        <source>Institución</source>
        <translation>Instituição</translation>
    </message>
    <message>
        <source>Vista general de tu institución</source>
        <translation>Visão geral da sua instituição</translation>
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
        <source>Cursos publicados</source>
        <translation>Cursos publicados</translation>
    </message>
    <message>
        <source>Personal activo</source>
        <translation>Equipe ativa</translation>
    </message>
    <message>
        <source>Alumnos inscriptos</source>
        <translation>Alunos inscritos</translation>
    </message>
    <message>
        <source>Plan actual</source>
        <translation>Plano atual</translation>
    </message>
    <message>
        <source>Uso del plan %1</source>
        <translation>Uso do plano %1</translation>
    </message>
    <message>
        <source>No se pudo leer el uso del plan</source>
        <translation>Não foi possível ler o uso do plano</translation>
    </message>
    <message>
        <source>Accesos rápidos</source>
        <translation>Atalhos</translation>
    </message>
    <message>
        <source>Contenido propio</source>
        <translation>Conteúdo próprio</translation>
    </message>
    <message>
        <source>Contenido externo</source>
        <translation>Conteúdo externo</translation>
    </message>
    <message>
        <source>Configuración</source>
        <translation>Configurações</translation>
    </message>
    <message>
        <source>Sin plan</source>
        <translation>Sem plano</translation>
    </message>
</context>
<context>
    <name>OverviewState</name>
    <message>
        <source>Ilimitado</source>
        <translation>Ilimitado</translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation>Cursos</translation>
    </message>
    <message>
        <source>Administradores</source>
        <translation>Administradores</translation>
    </message>
    <message>
        <source>Coordinadores</source>
        <translation>Coordenadores</translation>
    </message>
    <message>
        <source>Instructores</source>
        <translation>Instrutores</translation>
    </message>
    <message>
        <source>Alumnos</source>
        <translation>Alunos</translation>
    </message>
</context>
</TS>
