<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>FileBrowser</name>
    <message>
        <source>Carpeta superior</source>
        <translation>Parent folder</translation>
    </message>
    <message>
        <source>Carpeta</source>
        <translation>Folder</translation>
    </message>
    <message>
        <source>Tipo de archivo</source>
        <translation>File type</translation>
    </message>
    <message>
        <source>Lugares</source>
        <translation>Places</translation>
    </message>
    <message>
        <source>Archivos</source>
        <translation>Files</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
</context>
<context>
    <name>FileDialog</name>
    <message>
        <source>Guardar</source>
        <translation>Save</translation>
    </message>
    <message>
        <source>Elegir carpeta</source>
        <translation>Choose folder</translation>
    </message>
    <message>
        <source>Abrir</source>
        <translation>Open</translation>
    </message>
</context>
<context>
    <name>FileDialogState</name>
    <message>
        <source>Carpeta personal</source>
        <translation>Home</translation>
    </message>
    <message>
        <source>Escritorio</source>
        <translation>Desktop</translation>
    </message>
    <message>
        <source>Documentos</source>
        <translation>Documents</translation>
    </message>
    <message>
        <source>Descargas</source>
        <translation>Downloads</translation>
    </message>
    <message>
        <source>Imágenes</source>
        <translation>Images</translation>
    </message>
    <message>
        <source>Videos</source>
        <translation>Videos</translation>
    </message>
    <message>
        <source>No se puede ver esta carpeta.</source>
        <translation>This folder can&apos;t be read.</translation>
    </message>
    <message>
        <source>Esta carpeta está vacía.</source>
        <translation>This folder is empty.</translation>
    </message>
    <message>
        <source>No hay archivos de este tipo en esta carpeta.</source>
        <translation>There are no files of this type in this folder.</translation>
    </message>
    <message>
        <source>Esa carpeta no existe.</source>
        <translation>That folder doesn&apos;t exist.</translation>
    </message>
    <message>
        <source>Ese archivo no existe.</source>
        <translation>That file doesn&apos;t exist.</translation>
    </message>
    <message>
        <source>No podés guardar en esa carpeta.</source>
        <translation>You can&apos;t save in that folder.</translation>
    </message>
</context>
<context>
    <name>FilePreviewDialog</name>
    <message>
        <source>%1 · %2 de %3</source>
        <translation>%1 · %2 of %3</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>Descargar</source>
        <translation>Download</translation>
    </message>
    <message>
        <source>El texto sigue. Descargalo para verlo entero.</source>
        <translation>The text goes on. Download it to see all of it.</translation>
    </message>
    <message>
        <source>El archivo todavía se está procesando.</source>
        <translation>The file is still being processed.</translation>
    </message>
    <message>
        <source>Este tipo de archivo (.%1) no tiene vista previa.
Descargalo para abrirlo con su programa.</source>
        <translation>This type of file (.%1) has no preview.
Download it to open it with its program.</translation>
    </message>
    <message>
        <source>El archivo es muy grande para la vista previa (%1).
Descargalo para abrirlo.</source>
        <translation>The file is too large for the preview (%1).
Download it to open it.</translation>
    </message>
    <message>
        <source>No se pudo abrir la imagen.</source>
        <translation>The image couldn&apos;t be opened.</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Try again</translation>
    </message>
    <message>
        <source>Alejar</source>
        <translation>Zoom out</translation>
    </message>
    <message>
        <source>Acercar</source>
        <translation>Zoom in</translation>
    </message>
    <message>
        <source>Anterior</source>
        <translation>Previous</translation>
    </message>
    <message>
        <source>Siguiente</source>
        <translation>Next</translation>
    </message>
</context>
<context>
    <name>FilePreviewState</name>
    <message>
        <source>No se pudo abrir la vista previa. Revisá tu conexión.</source>
        <translation>The preview couldn&apos;t be opened. Check your connection.</translation>
    </message>
    <message>
        <source>No se pudo abrir la vista previa.</source>
        <translation>The preview couldn&apos;t be opened.</translation>
    </message>
</context>
<context>
    <name>Files</name>
    <message>
        <source>Mostrar</source>
        <translation>Show</translation>
    </message>
</context>
<context>
    <name>MoveToFolderDialog</name>
    <message>
        <source>Mover a…</source>
        <translation>Move to…</translation>
    </message>
    <message>
        <source>Mover</source>
        <translation>Move</translation>
    </message>
</context>
<context>
    <name>NameDialog</name>
    <message>
        <source>Guardar</source>
        <translation>Save</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
</context>
<context>
    <name>Outside</name>
    <message>
        <source>¿Reemplazar el archivo?</source>
        <translation>Replace the file?</translation>
    </message>
    <message>
        <source>Reemplazar</source>
        <translation>Replace</translation>
    </message>
    <message>
        <source>Ya existe &quot;%1&quot;. Si lo reemplazás, se pierde lo que hay en él.</source>
        <translation>&quot;%1&quot; already exists. If you replace it, what is in it is lost.</translation>
    </message>
</context>
<context>
    <name>PdfView</name>
    <message>
        <source>No se pudo mostrar esta página.</source>
        <translation>This page couldn&apos;t be shown.</translation>
    </message>
</context>
</TS>
