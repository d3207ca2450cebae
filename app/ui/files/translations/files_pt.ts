<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>FileBrowser</name>
    <message>
        <source>Carpeta superior</source>
        <translation>Pasta superior</translation>
    </message>
    <message>
        <source>Carpeta</source>
        <translation>Pasta</translation>
    </message>
    <message>
        <source>Tipo de archivo</source>
        <translation>Tipo de arquivo</translation>
    </message>
    <message>
        <source>Lugares</source>
        <translation>Locais</translation>
    </message>
    <message>
        <source>Archivos</source>
        <translation>Arquivos</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Nome</translation>
    </message>
</context>
<context>
    <name>FileDialog</name>
    <message>
        <source>Guardar</source>
        <translation>Salvar</translation>
    </message>
    <message>
        <source>Elegir carpeta</source>
        <translation>Escolher pasta</translation>
    </message>
    <message>
        <source>Abrir</source>
        <translation>Abrir</translation>
    </message>
</context>
<context>
    <name>FileDialogState</name>
    <message>
        <source>Carpeta personal</source>
        <translation>Pasta pessoal</translation>
    </message>
    <message>
        <source>Escritorio</source>
        <translation>Área de trabalho</translation>
    </message>
    <message>
        <source>Documentos</source>
        <translation>Documentos</translation>
    </message>
    <message>
        <source>Descargas</source>
        <translation>Downloads</translation>
    </message>
    <message>
        <source>Imágenes</source>
        <translation>Imagens</translation>
    </message>
    <message>
        <source>Videos</source>
        <translation>Vídeos</translation>
    </message>
    <message>
        <source>No se puede ver esta carpeta.</source>
        <translation>Não é possível ver esta pasta.</translation>
    </message>
    <message>
        <source>Esta carpeta está vacía.</source>
        <translation>Esta pasta está vazia.</translation>
    </message>
    <message>
        <source>No hay archivos de este tipo en esta carpeta.</source>
        <translation>Não há arquivos deste tipo nesta pasta.</translation>
    </message>
    <message>
        <source>Esa carpeta no existe.</source>
        <translation>Essa pasta não existe.</translation>
    </message>
    <message>
        <source>Ese archivo no existe.</source>
        <translation>Esse arquivo não existe.</translation>
    </message>
    <message>
        <source>No podés guardar en esa carpeta.</source>
        <translation>Você não pode salvar nessa pasta.</translation>
    </message>
</context>
<context>
    <name>Files</name>
    <message>
        <source>Mostrar</source>
        <translation>Mostrar</translation>
    </message>
</context>
</TS>
