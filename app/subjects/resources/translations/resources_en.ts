<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>ResourceFileDialog</name>
    <message>
        <source>Elegir imagen de Recursos</source>
        <translation>Choose an image from Resources</translation>
    </message>
    <message>
        <source>Elegir de Recursos</source>
        <translation>Choose from Resources</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Subir aquí</source>
        <translation>Upload here</translation>
    </message>
    <message>
        <source>Agregar (%1)</source>
        <translation>Add (%1)</translation>
    </message>
    <message>
        <source>Agregar</source>
        <translation>Add</translation>
    </message>
    <message>
        <source>No hay imágenes en esta carpeta. Subí una con &quot;Subir aquí&quot;.</source>
        <translation>There are no images in this folder. Upload one with &quot;Upload here&quot;.</translation>
    </message>
    <message>
        <source>Esta carpeta está vacía. Subí archivos con &quot;Subir aquí&quot;.</source>
        <translation>This folder is empty. Upload files with &quot;Upload here&quot;.</translation>
    </message>
    <message>
        <source>Acá no hay archivos para elegir.</source>
        <translation>There are no files to choose here.</translation>
    </message>
</context>
<context>
    <name>ResourceFolderDialog</name>
    <message>
        <source>Elegir carpeta de Recursos</source>
        <translation>Choose a Resources folder</translation>
    </message>
    <message>
        <source>Usar esta carpeta</source>
        <translation>Use this folder</translation>
    </message>
    <message>
        <source>Esta carpeta está vacía.</source>
        <translation>This folder is empty.</translation>
    </message>
    <message>
        <source>Todavía no tenés carpetas en Recursos.</source>
        <translation>You have no folders in Resources yet.</translation>
    </message>
    <message>
        <source>Abrí la carpeta que querés usar.</source>
        <translation>Open the folder you want to use.</translation>
    </message>
    <message>
        <source>Esta carpeta ya está en el paso.</source>
        <translation>This folder is already in the step.</translation>
    </message>
    <message numerus="yes">
        <source>%n archivos</source>
        <translation>
            <numerusform>%n file</numerusform>
            <numerusform>%n files</numerusform>
        </translation>
    </message>
    <message>
        <source>Vacía</source>
        <translation>Empty</translation>
    </message>
    <message>
        <source>%2: %1, con sus subcarpetas.</source>
        <translation>%2: %1, with its subfolders.</translation>
    </message>
</context>
<context>
    <name>ResourcePicker</name>
    <message>
        <source>Subir a Recursos</source>
        <translation>Upload to Resources</translation>
    </message>
    <message>
        <source>Imágenes</source>
        <translation>Images</translation>
    </message>
</context>
<context>
    <name>ResourcePickerList</name>
    <message>
        <source>Esta carpeta está vacía.</source>
        <translation>This folder is empty.</translation>
    </message>
    <message>
        <source>Recursos</source>
        <translation>Resources</translation>
    </message>
    <message>
        <source>Archivos</source>
        <translation>Files</translation>
    </message>
    <message>
        <source>Procesándose</source>
        <translation>Being processed</translation>
    </message>
    <message>
        <source>Vista previa</source>
        <translation>Preview</translation>
    </message>
</context>
<context>
    <name>ResourceUploads</name>
    <message>
        <source>Archivo subido.</source>
        <translation>File uploaded.</translation>
    </message>
    <message>
        <source>Archivo subido a %1.</source>
        <translation>File uploaded to %1.</translation>
    </message>
    <message numerus="yes">
        <source>%n archivos subidos.</source>
        <translation>
            <numerusform>%n file uploaded.</numerusform>
            <numerusform>%n files uploaded.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n archivos subidos a %1.</source>
        <translation>
            <numerusform>%n file uploaded to %1.</numerusform>
            <numerusform>%n files uploaded to %1.</numerusform>
        </translation>
    </message>
</context>
</TS>
