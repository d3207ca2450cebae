<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>ForumDraft</name>
    <message>
        <source>%1 es demasiado grande: un video puede tener hasta 150 MB.</source>
        <translation>%1 is too large: a video may have up to 150 MB.</translation>
    </message>
    <message>
        <source>%1 es demasiado grande: un archivo puede tener hasta 25 MB.</source>
        <translation>%1 is too large: a file may have up to 25 MB.</translation>
    </message>
    <message>
        <source>Nota de voz</source>
        <translation>Voice note</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Video</translation>
    </message>
    <message>
        <source>Archivo</source>
        <translation>File</translation>
    </message>
    <message>
        <source>%1 es demasiado grande: una imagen puede tener hasta 10 MB.</source>
        <translation>%1 is too large: an image can have up to 10 MB.</translation>
    </message>
    <message>
        <source>Podés agregar hasta %1 imágenes y archivos.</source>
        <translation>You can add up to %1 images and files.</translation>
    </message>
</context>
<context>
    <name>ForumPerson</name>
    <message>
        <source>Usuario</source>
        <translation>User</translation>
    </message>
</context>
<context>
    <name>ForumStore</name>
    <message>
        <source>No tenés permisos para hacer esto.</source>
        <translation>You don&apos;t have permission to do this.</translation>
    </message>
    <message>
        <source>Esta persona no puede moderar el foro.</source>
        <translation>This person can&apos;t moderate the forum.</translation>
    </message>
    <message>
        <source>Este curso no tiene foro.</source>
        <translation>This course has no forum.</translation>
    </message>
    <message>
        <source>Ya pasó el tiempo para editar este mensaje.</source>
        <translation>The time to edit this message is over.</translation>
    </message>
    <message>
        <source>Esta consulta ya tiene respuestas: no se puede eliminar.</source>
        <translation>This question already has replies: it can&apos;t be deleted.</translation>
    </message>
    <message>
        <source>Esta consulta está cerrada.</source>
        <translation>This question is closed.</translation>
    </message>
    <message>
        <source>No encontramos el mensaje: puede que ya no exista.</source>
        <translation>The message couldn&apos;t be found: it may no longer exist.</translation>
    </message>
    <message>
        <source>Lo eliminó quien lo escribió.</source>
        <translation>Its author deleted it.</translation>
    </message>
    <message>
        <source>no se pudo subir.</source>
        <translation>it couldn&apos;t be uploaded.</translation>
    </message>
    <message>
        <source>Tu mensaje se publicó como texto simple: no se pudieron agregar las imágenes ni los adjuntos.</source>
        <translation>Your message was published as plain text: its images and attachments couldn&apos;t be added.</translation>
    </message>
    <message>
        <source>el formato del texto no se pudo guardar (quedó como texto simple)</source>
        <translation>the text&apos;s formatting couldn&apos;t be saved (it stayed plain text)</translation>
    </message>
    <message>
        <source>Tu mensaje se publicó, pero: %1</source>
        <translation>Your message was published, but: %1</translation>
    </message>
    <message>
        <source>Escribí tu consulta.</source>
        <translation>Write your question.</translation>
    </message>
    <message>
        <source>Escribí algo antes de responder.</source>
        <translation>Write something before you reply.</translation>
    </message>
    <message>
        <source>No hay sesión activa.</source>
        <translation>You aren&apos;t signed in.</translation>
    </message>
    <message>
        <source>publicar la respuesta</source>
        <translation>publish the reply</translation>
    </message>
    <message>
        <source>Escribí algo antes de guardar.</source>
        <translation>Write something before you save.</translation>
    </message>
    <message>
        <source>Tu mensaje tiene %L1 caracteres y entran %L2. Acortalo, o envialo en partes.</source>
        <translation>Your message has %L1 characters, and %L2 fit. Shorten it, or send it in parts.</translation>
    </message>
    <message>
        <source>Mensaje en el foro</source>
        <translation>Forum message</translation>
    </message>
</context>
</TS>
