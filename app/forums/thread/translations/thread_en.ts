<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>ForumBubble</name>
    <message>
        <source>Vos</source>
        <translation>You</translation>
    </message>
    <message>
        <source>Instructor</source>
        <translation>Instructor</translation>
    </message>
    <message>
        <source>No se envió</source>
        <translation>Not sent</translation>
    </message>
    <message>
        <source>Enviando…</source>
        <translation>Sending…</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Try again</translation>
    </message>
    <message>
        <source>Más opciones</source>
        <translation>More options</translation>
    </message>
    <message>
        <source>Editar</source>
        <translation>Edit</translation>
    </message>
    <message>
        <source>Eliminar consulta</source>
        <translation>Delete question</translation>
    </message>
    <message>
        <source>Volver a mostrar</source>
        <translation>Show again</translation>
    </message>
    <message>
        <source>Ocultar</source>
        <translation>Hide</translation>
    </message>
</context>
<context>
    <name>ForumDeletion</name>
    <message>
        <source>¿Eliminar esta consulta?</source>
        <translation>Delete this question?</translation>
    </message>
    <message>
        <source>Los alumnos dejan de verla y no se puede recuperar. Quienes moderan el foro todavía la pueden leer.</source>
        <translation>Students no longer see it and it can&apos;t be brought back. Those who moderate the forum can still read it.</translation>
    </message>
    <message>
        <source>Eliminar consulta</source>
        <translation>Delete question</translation>
    </message>
</context>
<context>
    <name>ForumFile</name>
    <message>
        <source>Descargando…</source>
        <translation>Downloading…</translation>
    </message>
    <message>
        <source>Mostrar en la carpeta</source>
        <translation>Show in folder</translation>
    </message>
    <message>
        <source>Descargar · %1</source>
        <translation>Download · %1</translation>
    </message>
</context>
<context>
    <name>ForumPicture</name>
    <message>
        <source>No se pudo cargar %1.</source>
        <translation>%1 couldn&apos;t be loaded.</translation>
    </message>
    <message>
        <source>Ampliar</source>
        <translation>Enlarge</translation>
    </message>
</context>
<context>
    <name>ForumPostContent</name>
    <message>
        <source>Este mensaje está oculto.</source>
        <translation>This message is hidden.</translation>
    </message>
</context>
<context>
    <name>ForumThreadView</name>
    <message>
        <source>Volver</source>
        <translation>Back</translation>
    </message>
    <message>
        <source>Foro</source>
        <translation>Forum</translation>
    </message>
    <message>
        <source>Marcar como resuelta</source>
        <translation>Mark as resolved</translation>
    </message>
    <message>
        <source>Reabrir</source>
        <translation>Reopen</translation>
    </message>
    <message>
        <source>Abrir en el foro del curso</source>
        <translation>Open in the course forum</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Refresh</translation>
    </message>
    <message>
        <source>No tenés acceso a esta consulta</source>
        <translation>You have no access to this question</translation>
    </message>
    <message>
        <source>El foro de este curso está desactivado</source>
        <translation>This course&apos;s forum is switched off</translation>
    </message>
    <message>
        <source>No encontramos esta consulta</source>
        <translation>This question couldn&apos;t be found</translation>
    </message>
    <message numerus="yes">
        <source>Se muestran las últimas %n respuestas.</source>
        <translation>
            <numerusform>The newest reply is shown.</numerusform>
            <numerusform>The newest %n replies are shown.</numerusform>
        </translation>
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
        <source>El foro de este curso está desactivado.</source>
        <translation>This course&apos;s forum is switched off.</translation>
    </message>
    <message>
        <source>No se pudieron cargar los archivos de los mensajes.</source>
        <translation>The files of the messages couldn&apos;t be loaded.</translation>
    </message>
    <message>
        <source>Esta consulta está oculta: nadie la puede responder.</source>
        <translation>This question is hidden: nobody can reply to it.</translation>
    </message>
    <message numerus="yes">
        <source>%n mensajes más</source>
        <translation>
            <numerusform>%n more message</numerusform>
            <numerusform>%n more messages</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>ForumVideo</name>
    <message>
        <source>Reproducir %1</source>
        <translation>Play %1</translation>
    </message>
    <message>
        <source>No se pudo cargar el video. Hacé clic para probar de nuevo.</source>
        <translation>The video couldn&apos;t be loaded. Click to try again.</translation>
    </message>
    <message>
        <source>Ampliar</source>
        <translation>Enlarge</translation>
    </message>
</context>
<context>
    <name>ForumVideoDialog</name>
    <message>
        <source>Restaurar</source>
        <translation>Restore</translation>
    </message>
    <message>
        <source>Maximizar</source>
        <translation>Maximise</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
</context>
</TS>
