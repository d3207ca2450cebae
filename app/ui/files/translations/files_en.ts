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
        <translation>Pictures</translation>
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
    <name>Files</name>
    <message>
        <source>Mostrar</source>
        <translation>Show</translation>
    </message>
</context>
</TS>
