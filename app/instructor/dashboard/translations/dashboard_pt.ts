<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>InstructorDashboardScreen</name>
    <message>
        <source>En revisión</source>
        <translation>Em revisão</translation>
    </message>
    <message>
        <source>Hola, %1</source>
        <translation>Olá, %1</translation>
    </message>
    <message>
        <source>Inicio</source>
        <translation>Início</translation>
    </message>
    <message>
        <source>Cursos publicados</source>
        <translation>Cursos publicados</translation>
    </message>
    <message>
        <source>Videos en biblioteca</source>
        <translation>Vídeos na biblioteca</translation>
    </message>
    <message>
        <source>Alumnos activos</source>
        <translation>Alunos ativos</translation>
    </message>
    <message>
        <source>Consultas sin respuesta</source>
        <translation>Perguntas sem resposta</translation>
    </message>
    <message>
        <source>Actividad</source>
        <translation>Atividade</translation>
    </message>
    <message>
        <source>Mis cursos</source>
        <translation>Meus cursos</translation>
    </message>
    <message>
        <source>No se pudieron cargar tus cursos.</source>
        <translation>Não foi possível carregar seus cursos.</translation>
    </message>
    <message>
        <source>Consultas</source>
        <translation>Perguntas</translation>
    </message>
    <message>
        <source>Foros</source>
        <translation>Fóruns</translation>
    </message>
    <message>
        <source>No se pudieron cargar las consultas.</source>
        <translation>Não foi possível carregar as perguntas.</translation>
    </message>
    <message>
        <source>No hay consultas sin responder.</source>
        <translation>Não há perguntas sem resposta.</translation>
    </message>
    <message>
        <source>Todavía no creaste cursos</source>
        <translation>Você ainda não criou cursos</translation>
    </message>
    <message>
        <source>Un curso empieza como borrador tuyo: nadie más lo ve hasta que lo ofrezcas a una institución.</source>
        <translation>Um curso começa como rascunho seu: ninguém mais o vê até você oferecê-lo a uma instituição.</translation>
    </message>
    <message>
        <source>Crear un curso</source>
        <translation>Criar um curso</translation>
    </message>
    <message>
        <source>No se pudieron leer</source>
        <translation>Não foi possível ler</translation>
    </message>
</context>
</TS>
