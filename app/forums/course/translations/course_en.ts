<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>CourseForumFilters</name>
    <message>
        <source>Mis consultas</source>
        <translation>My questions</translation>
    </message>
    <message>
        <source>Todas</source>
        <translation>All</translation>
    </message>
    <message>
        <source>Sin respuesta</source>
        <translation>Unanswered</translation>
    </message>
</context>
<context>
    <name>CourseForumPart</name>
    <message>
        <source>General</source>
        <translation>General</translation>
    </message>
    <message>
        <source>Categoría</source>
        <translation>Category</translation>
    </message>
    <message numerus="yes">
        <source>Ver las %n respuestas</source>
        <translation>
            <numerusform>Show the reply</numerusform>
            <numerusform>Show all %n replies</numerusform>
        </translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Esta consulta está resuelta.</source>
        <translation>This question is resolved.</translation>
    </message>
    <message>
        <source>Esta consulta está cerrada.</source>
        <translation>This question is closed.</translation>
    </message>
    <message>
        <source>Agregar información</source>
        <translation>Add details</translation>
    </message>
    <message>
        <source>Responder</source>
        <translation>Reply</translation>
    </message>
    <message>
        <source>Marcar como resuelta</source>
        <translation>Mark as resolved</translation>
    </message>
    <message>
        <source>Reabrir</source>
        <translation>Reopen</translation>
    </message>
</context>
<context>
    <name>CourseForumScreen</name>
    <message>
        <source>Volver</source>
        <translation>Back</translation>
    </message>
    <message>
        <source>Foro</source>
        <translation>Forum</translation>
    </message>
    <message numerus="yes">
        <source>%n consultas</source>
        <translation>
            <numerusform>%n question</numerusform>
            <numerusform>%n questions</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n sin respuesta</source>
        <translation>
            <numerusform>%n unanswered</numerusform>
            <numerusform>%n unanswered</numerusform>
        </translation>
    </message>
    <message>
        <source>Buscar en este foro</source>
        <translation>Search this forum</translation>
    </message>
    <message>
        <source>Terminar la búsqueda</source>
        <translation>End the search</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Refresh</translation>
    </message>
    <message>
        <source>Categorías</source>
        <translation>Categories</translation>
    </message>
    <message>
        <source>Moderadores</source>
        <translation>Moderators</translation>
    </message>
    <message>
        <source>Desactivar foro</source>
        <translation>Switch the forum off</translation>
    </message>
    <message>
        <source>Activar foro</source>
        <translation>Switch the forum on</translation>
    </message>
    <message>
        <source>No se pudo cargar el foro</source>
        <translation>The forum couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>No se pudieron cargar los archivos de los mensajes.</source>
        <translation>The files of the messages couldn&apos;t be loaded.</translation>
    </message>
    <message>
        <source>No tenés acceso a este foro</source>
        <translation>You don&apos;t have access to this forum</translation>
    </message>
    <message>
        <source>El foro de este curso está desactivado</source>
        <translation>This course&apos;s forum is switched off</translation>
    </message>
    <message>
        <source>No encontramos consultas con “%1”</source>
        <translation>We found no questions with “%1”</translation>
    </message>
    <message>
        <source>Todas las consultas tienen respuesta</source>
        <translation>Every question has an answer</translation>
    </message>
    <message>
        <source>Todavía no preguntaste nada</source>
        <translation>You haven&apos;t asked anything yet</translation>
    </message>
    <message>
        <source>Todavía no hay consultas en esta categoría</source>
        <translation>There are no questions in this category yet</translation>
    </message>
    <message>
        <source>Todavía no hay consultas</source>
        <translation>There are no questions yet</translation>
    </message>
    <message>
        <source>Publicá un aviso o esperá la primera consulta.</source>
        <translation>Post an announcement or wait for the first question.</translation>
    </message>
    <message>
        <source>Preguntá lo que quieras: te responden quienes dictan el curso y tus compañeros.</source>
        <translation>Ask whatever you like: those who teach the course and your classmates will answer.</translation>
    </message>
    <message>
        <source>Ver todas</source>
        <translation>See all</translation>
    </message>
    <message>
        <source>¿Eliminar la categoría “%1”?</source>
        <translation>Delete the category “%1”?</translation>
    </message>
    <message>
        <source>Sus consultas quedan en el foro como generales.</source>
        <translation>Its questions stay in the forum as general ones.</translation>
    </message>
    <message>
        <source>Eliminar categoría</source>
        <translation>Delete category</translation>
    </message>
    <message>
        <source>El foro está desactivado: los alumnos no lo ven.</source>
        <translation>The forum is switched off: students don&apos;t see it.</translation>
    </message>
</context>
<context>
    <name>ForumCategoriesDialog</name>
    <message>
        <source>Categorías</source>
        <translation>Categories</translation>
    </message>
    <message>
        <source>Todavía no hay categorías: todas las consultas son generales.</source>
        <translation>There are no categories yet: all questions are general.</translation>
    </message>
    <message numerus="yes">
        <source>%n consultas</source>
        <translation>
            <numerusform>%n question</numerusform>
            <numerusform>%n questions</numerusform>
        </translation>
    </message>
    <message>
        <source>Cambiar el nombre de %1</source>
        <translation>Rename %1</translation>
    </message>
    <message>
        <source>Eliminar %1</source>
        <translation>Delete %1</translation>
    </message>
    <message>
        <source>Nueva categoría</source>
        <translation>New category</translation>
    </message>
</context>
<context>
    <name>ForumCategoryNameDialog</name>
    <message>
        <source>Cambiar el nombre</source>
        <translation>Rename</translation>
    </message>
    <message>
        <source>Nueva categoría</source>
        <translation>New category</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Save</translation>
    </message>
    <message>
        <source>Crear</source>
        <translation>Create</translation>
    </message>
    <message>
        <source>Nombre de la categoría</source>
        <translation>Name of the category</translation>
    </message>
</context>
</TS>
