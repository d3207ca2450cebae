<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>ForumAttachments</name>
    <message>
        <source>Imágenes</source>
        <translation>Images</translation>
    </message>
    <message>
        <source>Elegí una imagen</source>
        <translation>Choose an image</translation>
    </message>
    <message>
        <source>Elegí archivos para adjuntar</source>
        <translation>Choose files to attach</translation>
    </message>
    <message>
        <source>Videos</source>
        <translation>Videos</translation>
    </message>
    <message>
        <source>Elegí un video</source>
        <translation>Choose a video</translation>
    </message>
</context>
<context>
    <name>ForumCategoryMenu</name>
    <message>
        <source>General</source>
        <translation>General</translation>
    </message>
    <message>
        <source>Nueva categoría</source>
        <translation>New category</translation>
    </message>
</context>
<context>
    <name>ForumComposer</name>
    <message>
        <source>Enviar</source>
        <translation>Send</translation>
    </message>
    <message>
        <source>Arrastrá para cambiar el alto</source>
        <translation>Drag to change the height</translation>
    </message>
    <message>
        <source>Escribí tu mensaje…</source>
        <translation>Write your message…</translation>
    </message>
    <message>
        <source>Archivos</source>
        <translation>Files</translation>
    </message>
    <message>
        <source>Adjuntar archivos</source>
        <translation>Attach files</translation>
    </message>
    <message>
        <source>Imagen</source>
        <translation>Image</translation>
    </message>
    <message>
        <source>Insertar una imagen</source>
        <translation>Insert an image</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Video</translation>
    </message>
    <message>
        <source>Adjuntar un video</source>
        <translation>Attach a video</translation>
    </message>
    <message>
        <source>Dictar</source>
        <translation>Dictate</translation>
    </message>
    <message>
        <source>Dictar con la voz</source>
        <translation>Dictate</translation>
    </message>
    <message>
        <source>Este sistema no ofrece dictado por voz.</source>
        <translation>This system offers no voice typing.</translation>
    </message>
    <message>
        <source>Control + Enter</source>
        <translation>Control + Enter</translation>
    </message>
    <message>
        <source>Nota de voz</source>
        <translation>Voice note</translation>
    </message>
    <message>
        <source>Voz</source>
        <translation>Voice</translation>
    </message>
    <message>
        <source>Grabar una nota de voz</source>
        <translation>Record a voice note</translation>
    </message>
</context>
<context>
    <name>ForumOutbox</name>
    <message>
        <source>Escribí algo o agregá un archivo.</source>
        <translation>Write something or add a file.</translation>
    </message>
    <message>
        <source>No se pudo enviar.</source>
        <translation>It couldn&apos;t be sent.</translation>
    </message>
    <message>
        <source>La consulta se cerró mientras escribías: tu respuesta no se envió.</source>
        <translation>The question was closed while you were writing: your reply wasn&apos;t sent.</translation>
    </message>
    <message>
        <source>Copiar respuesta</source>
        <translation>Copy reply</translation>
    </message>
</context>
<context>
    <name>ForumPostEditor</name>
    <message>
        <source>Editar mensaje</source>
        <translation>Edit message</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Save</translation>
    </message>
    <message>
        <source>Ya pasó el tiempo para editar este mensaje.</source>
        <translation>The time to edit this message is over.</translation>
    </message>
    <message>
        <source>Podés editarlo hasta las %1.</source>
        <translation>You can edit it until %1.</translation>
    </message>
</context>
<context>
    <name>ForumQuestionComposer</name>
    <message>
        <source>El foro está desactivado: activalo para que se pueda escribir.</source>
        <translation>The forum is switched off: switch it on so that people can write.</translation>
    </message>
    <message>
        <source>El foro de este curso está desactivado.</source>
        <translation>This course&apos;s forum is switched off.</translation>
    </message>
    <message>
        <source>Nueva publicación</source>
        <translation>New post</translation>
    </message>
    <message>
        <source>Nueva consulta</source>
        <translation>New question</translation>
    </message>
    <message>
        <source>Para responder, usá el botón de cada consulta.</source>
        <translation>To reply, use the button of each question.</translation>
    </message>
    <message>
        <source>Para seguir una consulta tuya, respondé en ella.</source>
        <translation>To follow up on a question of yours, reply to it.</translation>
    </message>
    <message>
        <source>Escribí un aviso o una consulta para el curso…</source>
        <translation>Write an announcement or a question for the course…</translation>
    </message>
    <message>
        <source>¿Qué querés preguntar?</source>
        <translation>What would you like to ask?</translation>
    </message>
    <message>
        <source>Publicar</source>
        <translation>Post</translation>
    </message>
    <message>
        <source>Preguntar</source>
        <translation>Ask</translation>
    </message>
    <message>
        <source>General</source>
        <translation>General</translation>
    </message>
    <message>
        <source>Categoría</source>
        <translation>Category</translation>
    </message>
</context>
<context>
    <name>ForumReplyComposer</name>
    <message>
        <source>Agregá más información…</source>
        <translation>Add more information…</translation>
    </message>
    <message>
        <source>Escribí una respuesta…</source>
        <translation>Write a reply…</translation>
    </message>
    <message>
        <source>Agregar</source>
        <translation>Add</translation>
    </message>
    <message>
        <source>Responder</source>
        <translation>Reply</translation>
    </message>
    <message>
        <source>La consulta se cerró mientras escribías: tu respuesta no se envió.</source>
        <translation>The question was closed while you were writing: your reply wasn&apos;t sent.</translation>
    </message>
</context>
<context>
    <name>ForumTextTools</name>
    <message>
        <source>Formato</source>
        <translation>Format</translation>
    </message>
    <message>
        <source>Negrita</source>
        <translation>Bold</translation>
    </message>
    <message>
        <source>Cursiva</source>
        <translation>Italic</translation>
    </message>
    <message>
        <source>Subrayado</source>
        <translation>Underline</translation>
    </message>
    <message>
        <source>Lista</source>
        <translation>List</translation>
    </message>
    <message>
        <source>Lista numerada</source>
        <translation>Numbered list</translation>
    </message>
    <message>
        <source>Cita</source>
        <translation>Quote</translation>
    </message>
    <message>
        <source>Enlace</source>
        <translation>Link</translation>
    </message>
    <message>
        <source>Video de mis videos</source>
        <translation>Video from my videos</translation>
    </message>
</context>
</TS>
