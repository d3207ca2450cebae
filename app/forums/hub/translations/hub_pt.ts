<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>ForumCourseList</name>
    <message>
        <source>Todavía no hay foros</source>
        <translation>Ainda não há fóruns</translation>
    </message>
    <message>
        <source>Cada curso trae el suyo.</source>
        <translation>Cada curso traz o seu.</translation>
    </message>
</context>
<context>
    <name>ForumCourseRow</name>
    <message>
        <source>Cursos</source>
        <translation>Cursos</translation>
    </message>
    <message>
        <source>Foro desactivado</source>
        <translation>Fórum desativado</translation>
    </message>
    <message numerus="yes">
        <source>%n sin respuesta</source>
        <translation>
            <numerusform>%n sem resposta</numerusform>
            <numerusform>%n sem resposta</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n consultas</source>
        <translation>
            <numerusform>%n pergunta</numerusform>
            <numerusform>%n perguntas</numerusform>
        </translation>
    </message>
    <message>
        <source>Sin consultas</source>
        <translation>Sem perguntas</translation>
    </message>
</context>
<context>
    <name>ForumModeratorsPanel</name>
    <message>
        <source>Moderadores del foro</source>
        <translation>Moderadores do fórum</translation>
    </message>
    <message>
        <source>Pueden ocultar mensajes, ordenar las consultas y marcarlas como resueltas.</source>
        <translation>Podem ocultar mensagens, organizar as perguntas e marcá-las como resolvidas.</translation>
    </message>
    <message>
        <source>Por ahora lo moderan solo quienes dictan el curso.</source>
        <translation>Por enquanto, só quem dá o curso o modera.</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remover</translation>
    </message>
    <message>
        <source>Agregar moderadores</source>
        <translation>Adicionar moderadores</translation>
    </message>
    <message>
        <source>Buscar por nombre o mail</source>
        <translation>Buscar por nome ou e-mail</translation>
    </message>
    <message>
        <source>Personal de la institución</source>
        <translation>Equipe da instituição</translation>
    </message>
    <message>
        <source>Alumno</source>
        <translation>Aluno</translation>
    </message>
    <message>
        <source>Participó en el foro</source>
        <translation>Participou do fórum</translation>
    </message>
    <message>
        <source>Agregar</source>
        <translation>Adicionar</translation>
    </message>
    <message>
        <source>No encontramos a nadie más que pueda moderar.</source>
        <translation>Não encontramos mais ninguém que possa moderar.</translation>
    </message>
</context>
<context>
    <name>ForumQuestionCard</name>
    <message>
        <source>Vos</source>
        <translation>Você</translation>
    </message>
</context>
<context>
    <name>ForumQuestionList</name>
    <message>
        <source>Ver más</source>
        <translation>Ver mais</translation>
    </message>
    <message numerus="yes">
        <source>%n consultas en todos tus foros</source>
        <translation>
            <numerusform>%n pergunta em todos os seus fóruns</numerusform>
            <numerusform>%n perguntas em todos os seus fóruns</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>ForumQuestionRow</name>
    <message>
        <source>Más opciones</source>
        <translation>Mais opções</translation>
    </message>
    <message>
        <source>Eliminar consulta</source>
        <translation>Excluir pergunta</translation>
    </message>
</context>
<context>
    <name>ForumQuestionText</name>
    <message>
        <source>Este mensaje está oculto.</source>
        <translation>Esta mensagem está oculta.</translation>
    </message>
</context>
<context>
    <name>ForumReplyCount</name>
    <message numerus="yes">
        <source>%n mensajes más</source>
        <translation>
            <numerusform>mais %n mensagem</numerusform>
            <numerusform>mais %n mensagens</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>ForumsScreen</name>
    <message>
        <source>Mis consultas</source>
        <translation>Minhas perguntas</translation>
    </message>
    <message>
        <source>Abiertas</source>
        <translation>Abertas</translation>
    </message>
    <message>
        <source>Resueltas</source>
        <translation>Resolvidas</translation>
    </message>
    <message>
        <source>Por curso</source>
        <translation>Por curso</translation>
    </message>
    <message>
        <source>Foro</source>
        <translation>Fórum</translation>
    </message>
    <message>
        <source>Foros</source>
        <translation>Fóruns</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Atualizar</translation>
    </message>
    <message>
        <source>Buscar en los foros</source>
        <translation>Buscar nos fóruns</translation>
    </message>
</context>
<context>
    <name>StaffQuestionFeed</name>
    <message>
        <source>No hay consultas abiertas</source>
        <translation>Não há perguntas abertas</translation>
    </message>
    <message>
        <source>Todavía no hay consultas resueltas</source>
        <translation>Ainda não há perguntas resolvidas</translation>
    </message>
    <message>
        <source>No encontramos consultas con “%1”</source>
        <translation>Não encontramos perguntas com “%1”</translation>
    </message>
    <message>
        <source>Borrar la búsqueda</source>
        <translation>Limpar a busca</translation>
    </message>
</context>
<context>
    <name>StudentQuestionPanel</name>
    <message>
        <source>No encontramos consultas con “%1”</source>
        <translation>Não encontramos perguntas com “%1”</translation>
    </message>
    <message>
        <source>Todavía no hiciste consultas</source>
        <translation>Você ainda não fez perguntas</translation>
    </message>
    <message>
        <source>Preguntá en el foro de tu curso: te responden quienes lo dictan y tus compañeros.</source>
        <translation>Pergunte no fórum do seu curso: quem o ministra e seus colegas respondem.</translation>
    </message>
    <message>
        <source>Hacer una consulta</source>
        <translation>Fazer uma pergunta</translation>
    </message>
    <message>
        <source>Borrar la búsqueda</source>
        <translation>Limpar a busca</translation>
    </message>
</context>
</TS>
