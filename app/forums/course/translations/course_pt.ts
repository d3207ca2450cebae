<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>CourseForumFilters</name>
    <message>
        <source>Mis consultas</source>
        <translation>Minhas perguntas</translation>
    </message>
    <message>
        <source>Todas</source>
        <translation>Todas</translation>
    </message>
    <message>
        <source>Sin respuesta</source>
        <translation>Sem resposta</translation>
    </message>
</context>
<context>
    <name>CourseForumPart</name>
    <message>
        <source>General</source>
        <translation>Geral</translation>
    </message>
    <message>
        <source>Categoría</source>
        <translation>Categoria</translation>
    </message>
    <message numerus="yes">
        <source>Ver las %n respuestas</source>
        <translation>
            <numerusform>Ver a resposta</numerusform>
            <numerusform>Ver as %n respostas</numerusform>
        </translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancelar</translation>
    </message>
    <message>
        <source>Esta consulta está resuelta.</source>
        <translation>Esta pergunta está resolvida.</translation>
    </message>
    <message>
        <source>Esta consulta está cerrada.</source>
        <translation>Esta pergunta está encerrada.</translation>
    </message>
    <message>
        <source>Agregar información</source>
        <translation>Adicionar informações</translation>
    </message>
    <message>
        <source>Responder</source>
        <translation>Responder</translation>
    </message>
    <message>
        <source>Marcar como resuelta</source>
        <translation>Marcar como resolvida</translation>
    </message>
    <message>
        <source>Reabrir</source>
        <translation>Reabrir</translation>
    </message>
</context>
<context>
    <name>CourseForumScreen</name>
    <message>
        <source>Volver</source>
        <translation>Voltar</translation>
    </message>
    <message>
        <source>Foro</source>
        <translation>Fórum</translation>
    </message>
    <message numerus="yes">
        <source>%n consultas</source>
        <translation>
            <numerusform>%n pergunta</numerusform>
            <numerusform>%n perguntas</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n sin respuesta</source>
        <translation>
            <numerusform>%n sem resposta</numerusform>
            <numerusform>%n sem resposta</numerusform>
        </translation>
    </message>
    <message>
        <source>Buscar en este foro</source>
        <translation>Buscar neste fórum</translation>
    </message>
    <message>
        <source>Terminar la búsqueda</source>
        <translation>Encerrar a busca</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Atualizar</translation>
    </message>
    <message>
        <source>Categorías</source>
        <translation>Categorias</translation>
    </message>
    <message>
        <source>Moderadores</source>
        <translation>Moderadores</translation>
    </message>
    <message>
        <source>Desactivar foro</source>
        <translation>Desativar fórum</translation>
    </message>
    <message>
        <source>Activar foro</source>
        <translation>Ativar fórum</translation>
    </message>
    <message>
        <source>No se pudo cargar el foro</source>
        <translation>Não foi possível carregar o fórum</translation>
    </message>
    <message>
        <source>No se pudieron cargar los archivos de los mensajes.</source>
        <translation>Não foi possível carregar os arquivos das mensagens.</translation>
    </message>
    <message>
        <source>No tenés acceso a este foro</source>
        <translation>Você não tem acesso a este fórum</translation>
    </message>
    <message>
        <source>El foro de este curso está desactivado</source>
        <translation>O fórum deste curso está desativado</translation>
    </message>
    <message>
        <source>No encontramos consultas con “%1”</source>
        <translation>Não encontramos perguntas com “%1”</translation>
    </message>
    <message>
        <source>Todas las consultas tienen respuesta</source>
        <translation>Todas as perguntas têm resposta</translation>
    </message>
    <message>
        <source>Todavía no preguntaste nada</source>
        <translation>Você ainda não perguntou nada</translation>
    </message>
    <message>
        <source>Todavía no hay consultas en esta categoría</source>
        <translation>Ainda não há perguntas nesta categoria</translation>
    </message>
    <message>
        <source>Todavía no hay consultas</source>
        <translation>Ainda não há perguntas</translation>
    </message>
    <message>
        <source>Publicá un aviso o esperá la primera consulta.</source>
        <translation>Publique um aviso ou espere a primeira pergunta.</translation>
    </message>
    <message>
        <source>Preguntá lo que quieras: te responden quienes dictan el curso y tus compañeros.</source>
        <translation>Pergunte o que quiser: quem dá o curso e seus colegas respondem.</translation>
    </message>
    <message>
        <source>Ver todas</source>
        <translation>Ver todas</translation>
    </message>
    <message>
        <source>¿Eliminar la categoría “%1”?</source>
        <translation>Excluir a categoria “%1”?</translation>
    </message>
    <message>
        <source>Sus consultas quedan en el foro como generales.</source>
        <translation>Suas perguntas ficam no fórum como gerais.</translation>
    </message>
    <message>
        <source>Eliminar categoría</source>
        <translation>Excluir categoria</translation>
    </message>
    <message>
        <source>El foro está desactivado: los alumnos no lo ven.</source>
        <translation>O fórum está desativado: os alunos não o veem.</translation>
    </message>
</context>
<context>
    <name>ForumCategoriesDialog</name>
    <message>
        <source>Categorías</source>
        <translation>Categorias</translation>
    </message>
    <message>
        <source>Todavía no hay categorías: todas las consultas son generales.</source>
        <translation>Ainda não há categorias: todas as perguntas são gerais.</translation>
    </message>
    <message numerus="yes">
        <source>%n consultas</source>
        <translation>
            <numerusform>%n pergunta</numerusform>
            <numerusform>%n perguntas</numerusform>
        </translation>
    </message>
    <message>
        <source>Cambiar el nombre de %1</source>
        <translation>Renomear %1</translation>
    </message>
    <message>
        <source>Eliminar %1</source>
        <translation>Excluir %1</translation>
    </message>
    <message>
        <source>Nueva categoría</source>
        <translation>Nova categoria</translation>
    </message>
</context>
<context>
    <name>ForumCategoryNameDialog</name>
    <message>
        <source>Cambiar el nombre</source>
        <translation>Renomear</translation>
    </message>
    <message>
        <source>Nueva categoría</source>
        <translation>Nova categoria</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Salvar</translation>
    </message>
    <message>
        <source>Crear</source>
        <translation>Criar</translation>
    </message>
    <message>
        <source>Nombre de la categoría</source>
        <translation>Nome da categoria</translation>
    </message>
</context>
</TS>
