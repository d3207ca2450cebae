<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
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
        <translation>This image can&apos;t be shown.</translation>
    </message>
    <message>
        <source>No se pudo encontrar esta imagen.</source>
        <translation>This image couldn&apos;t be found.</translation>
    </message>
    <message>
        <source>No se pudo cargar la imagen.</source>
        <translation>The image couldn&apos;t be loaded.</translation>
    </message>
    <message>
        <source>Imagen</source>
        <translation>Image</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Try again</translation>
    </message>
    <message>
        <source>Ancho de la imagen</source>
        <translation>Width of the image</translation>
    </message>
    <message>
        <source>Arrastrá para cambiar el tamaño</source>
        <translation>Drag to change the size</translation>
    </message>
</context>
<context>
    <name>LinkDialog</name>
    <message>
        <source>Editar enlace</source>
        <translation>Edit link</translation>
    </message>
    <message>
        <source>Insertar enlace</source>
        <translation>Insert link</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>Text</translation>
    </message>
    <message>
        <source>Texto visible</source>
        <translation>Visible text</translation>
    </message>
    <message>
        <source>Enlace</source>
        <translation>Link</translation>
    </message>
    <message>
        <source>Solo se aceptan enlaces http, https o mailto.</source>
        <translation>Only http, https and mailto links are accepted.</translation>
    </message>
    <message>
        <source>Quitar enlace</source>
        <translation>Remove link</translation>
    </message>
</context>
<context>
    <name>RichTextField</name>
    <message>
        <source>La imagen pesa más de 8 MB. Reducila y probá de nuevo.</source>
        <translation>The image is larger than 8 MB. Make it smaller and try again.</translation>
    </message>
</context>
<context>
    <name>RichTextMenu</name>
    <message>
        <source>Agregar al diccionario</source>
        <translation>Add to the dictionary</translation>
    </message>
    <message>
        <source>Omitir</source>
        <translation>Ignore</translation>
    </message>
    <message>
        <source>Cortar</source>
        <translation>Cut</translation>
    </message>
    <message>
        <source>Copiar</source>
        <translation>Copy</translation>
    </message>
    <message>
        <source>Pegar</source>
        <translation>Paste</translation>
    </message>
    <message>
        <source>Seleccionar todo</source>
        <translation>Select all</translation>
    </message>
</context>
<context>
    <name>RichTextToolbar</name>
    <message>
        <source>Formato</source>
        <translation>Format</translation>
    </message>
    <message>
        <source>Deshacer</source>
        <translation>Undo</translation>
    </message>
    <message>
        <source>Rehacer</source>
        <translation>Redo</translation>
    </message>
    <message>
        <source>Tipo de párrafo</source>
        <translation>Kind of paragraph</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>Text</translation>
    </message>
    <message>
        <source>Título 1</source>
        <translation>Heading 1</translation>
    </message>
    <message>
        <source>Título 2</source>
        <translation>Heading 2</translation>
    </message>
    <message>
        <source>Título 3</source>
        <translation>Heading 3</translation>
    </message>
    <message>
        <source>Tamaño de letra</source>
        <translation>Text size</translation>
    </message>
    <message>
        <source>Chica</source>
        <translation>Small</translation>
    </message>
    <message>
        <source>Normal</source>
        <translation>Normal</translation>
    </message>
    <message>
        <source>Grande</source>
        <translation>Large</translation>
    </message>
    <message>
        <source>Muy grande</source>
        <translation>Very large</translation>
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
        <source>Quitar formato</source>
        <translation>Clear formatting</translation>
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
        <source>Insertar enlace</source>
        <translation>Insert link</translation>
    </message>
    <message>
        <source>Insertar imagen (PNG, JPG o WEBP, hasta 8 MB)</source>
        <translation>Insert an image (PNG, JPG or WEBP, up to 8 MB)</translation>
    </message>
    <message>
        <source>Insertar video de mis videos</source>
        <translation>Insert a video of mine</translation>
    </message>
    <message>
        <source>Insertar video externo (Vimeo, Wistia, Drive)</source>
        <translation>Insert an external video (Vimeo, Wistia, Drive)</translation>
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
