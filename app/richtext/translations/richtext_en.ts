<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>DeltaHtml</name>
    <message>
        <source>Contenido no disponible.</source>
        <translation>Content not available.</translation>
    </message>
    <message>
        <source>Contenido no soportado aún en esta versión.</source>
        <translation>This version can&apos;t show this content yet.</translation>
    </message>
    <message>
        <source>Contenido no disponible</source>
        <translation>Content not available</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Retry</translation>
    </message>
    <message>
        <source>Ver video</source>
        <translation>Watch video</translation>
    </message>
    <message>
        <source>Cargando imagen…</source>
        <translation>Loading image…</translation>
    </message>
</context>
<context>
    <name>EmbedFrame</name>
    <message>
        <source>Eliminar</source>
        <translation>Remove</translation>
    </message>
</context>
<context>
    <name>ExternalVideoDialog</name>
    <message>
        <source>Editar video externo</source>
        <translation>Edit external video</translation>
    </message>
    <message>
        <source>Insertar video externo</source>
        <translation>Insert external video</translation>
    </message>
    <message>
        <source>Insertar</source>
        <translation>Insert</translation>
    </message>
    <message>
        <source>Pegá la URL del video o el código de inserción</source>
        <translation>Paste the video&apos;s address or its embed code</translation>
    </message>
    <message>
        <source>Video de %1 detectado</source>
        <translation>%1 video found</translation>
    </message>
    <message>
        <source>Solo se permiten videos de Vimeo, Wistia o Google Drive. Verificá la URL.</source>
        <translation>Only videos from Vimeo, Wistia or Google Drive are allowed. Check the address.</translation>
    </message>
    <message>
        <source>Copiá la dirección completa. También sirven los enlaces cortos y el código de inserción del proveedor.</source>
        <translation>Copy the whole address. Short links and the provider&apos;s embed code work too.</translation>
    </message>
</context>
<context>
    <name>ImageEmbed</name>
    <message>
        <source>No se puede mostrar esta imagen.</source>
        <translation>This picture can&apos;t be shown.</translation>
    </message>
    <message>
        <source>No pudimos encontrar esta imagen.</source>
        <translation>We couldn&apos;t find this picture.</translation>
    </message>
    <message>
        <source>No se pudo cargar la imagen.</source>
        <translation>The picture couldn&apos;t be loaded.</translation>
    </message>
    <message>
        <source>Imagen</source>
        <translation>Picture</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Retry</translation>
    </message>
    <message>
        <source>Ancho de la imagen</source>
        <translation>Width of the picture</translation>
    </message>
    <message>
        <source>Arrastrá para cambiar el tamaño</source>
        <translation>Drag to change the size</translation>
    </message>
</context>
<context>
    <name>VideoEmbed</name>
    <message>
        <source>Video no disponible</source>
        <translation>Video not available</translation>
    </message>
    <message>
        <source>Video de %1</source>
        <translation>%1 video</translation>
    </message>
    <message>
        <source>Video externo (referencia incompleta)</source>
        <translation>External video (incomplete reference)</translation>
    </message>
    <message>
        <source>Contenido no soportado aún en esta versión.</source>
        <translation>This version can&apos;t show this content yet.</translation>
    </message>
    <message>
        <source>Cambiar video</source>
        <translation>Change video</translation>
    </message>
</context>
</TS>
