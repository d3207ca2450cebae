<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>ForumCourseList</name>
    <message>
        <source>Todavía no hay foros</source>
        <translation>There are no forums yet</translation>
    </message>
    <message>
        <source>Cada curso trae el suyo.</source>
        <translation>Each course comes with its own.</translation>
    </message>
</context>
<context>
    <name>ForumCourseRow</name>
    <message>
        <source>Cursos</source>
        <translation>Courses</translation>
    </message>
    <message>
        <source>Foro desactivado</source>
        <translation>Forum switched off</translation>
    </message>
    <message numerus="yes">
        <source>%n sin respuesta</source>
        <translation>
            <numerusform>%n unanswered</numerusform>
            <numerusform>%n unanswered</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n consultas</source>
        <translation>
            <numerusform>%n question</numerusform>
            <numerusform>%n questions</numerusform>
        </translation>
    </message>
    <message>
        <source>Sin consultas</source>
        <translation>No questions</translation>
    </message>
</context>
<context>
    <name>ForumModeratorsPanel</name>
    <message>
        <source>Moderadores del foro</source>
        <translation>Forum moderators</translation>
    </message>
    <message>
        <source>Pueden ocultar mensajes, ordenar las consultas y marcarlas como resueltas.</source>
        <translation>They can hide messages, sort questions and mark them as resolved.</translation>
    </message>
    <message>
        <source>Por ahora lo moderan solo quienes dictan el curso.</source>
        <translation>For now only those who teach the course moderate it.</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remove</translation>
    </message>
    <message>
        <source>Agregar moderadores</source>
        <translation>Add moderators</translation>
    </message>
    <message>
        <source>Buscar por nombre o mail</source>
        <translation>Search by name or email</translation>
    </message>
    <message>
        <source>Personal de la institución</source>
        <translation>Institution staff</translation>
    </message>
    <message>
        <source>Alumno</source>
        <translation>Student</translation>
    </message>
    <message>
        <source>Participó en el foro</source>
        <translation>Took part in the forum</translation>
    </message>
    <message>
        <source>Agregar</source>
        <translation>Add</translation>
    </message>
    <message>
        <source>No encontramos a nadie más que pueda moderar.</source>
        <translation>We found nobody else who could moderate.</translation>
    </message>
</context>
<context>
    <name>ForumQuestionCard</name>
    <message>
        <source>Vos</source>
        <translation>You</translation>
    </message>
</context>
<context>
    <name>ForumQuestionList</name>
    <message>
        <source>Ver más</source>
        <translation>Show more</translation>
    </message>
    <message numerus="yes">
        <source>%n consultas en todos tus foros</source>
        <translation>
            <numerusform>%n question in all your forums</numerusform>
            <numerusform>%n questions in all your forums</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>ForumQuestionRow</name>
    <message>
        <source>Más opciones</source>
        <translation>More options</translation>
    </message>
    <message>
        <source>Eliminar consulta</source>
        <translation>Delete question</translation>
    </message>
</context>
<context>
    <name>ForumQuestionText</name>
    <message>
        <source>Este mensaje está oculto.</source>
        <translation>This message is hidden.</translation>
    </message>
</context>
<context>
    <name>ForumReplyCount</name>
    <message numerus="yes">
        <source>%n mensajes más</source>
        <translation>
            <numerusform>%n more message</numerusform>
            <numerusform>%n more messages</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>ForumsScreen</name>
    <message>
        <source>Mis consultas</source>
        <translation>My questions</translation>
    </message>
    <message>
        <source>Abiertas</source>
        <translation>Open</translation>
    </message>
    <message>
        <source>Resueltas</source>
        <translation>Resolved</translation>
    </message>
    <message>
        <source>Por curso</source>
        <translation>By course</translation>
    </message>
    <message>
        <source>Foro</source>
        <translation>Forum</translation>
    </message>
    <message>
        <source>Foros</source>
        <translation>Forums</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Refresh</translation>
    </message>
    <message>
        <source>Buscar en los foros</source>
        <translation>Search the forums</translation>
    </message>
</context>
<context>
    <name>StaffQuestionFeed</name>
    <message>
        <source>No hay consultas abiertas</source>
        <translation>There are no open questions</translation>
    </message>
    <message>
        <source>Todavía no hay consultas resueltas</source>
        <translation>There are no resolved questions yet</translation>
    </message>
    <message>
        <source>No encontramos consultas con “%1”</source>
        <translation>We found no questions with “%1”</translation>
    </message>
    <message>
        <source>Borrar la búsqueda</source>
        <translation>Clear the search</translation>
    </message>
</context>
<context>
    <name>StudentQuestionPanel</name>
    <message>
        <source>No encontramos consultas con “%1”</source>
        <translation>We found no questions with “%1”</translation>
    </message>
    <message>
        <source>Todavía no hiciste consultas</source>
        <translation>You haven&apos;t asked anything yet</translation>
    </message>
    <message>
        <source>Preguntá en el foro de tu curso: te responden quienes lo dictan y tus compañeros.</source>
        <translation>Ask in your course&apos;s forum: those who teach it and your classmates answer.</translation>
    </message>
    <message>
        <source>Hacer una consulta</source>
        <translation>Ask a question</translation>
    </message>
    <message>
        <source>Borrar la búsqueda</source>
        <translation>Clear the search</translation>
    </message>
</context>
</TS>
