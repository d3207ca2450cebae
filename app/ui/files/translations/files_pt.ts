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
    <name>FilePreviewDialog</name>
    <message>
        <source>%1 · %2 de %3</source>
        <translation>%1 · %2 de %3</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Fechar</translation>
    </message>
    <message>
        <source>Descargar</source>
        <translation>Baixar</translation>
    </message>
    <message>
        <source>El texto sigue. Descargalo para verlo entero.</source>
        <translation>O texto continua. Baixe-o para ver tudo.</translation>
    </message>
    <message>
        <source>El archivo todavía se está procesando.</source>
        <translation>O arquivo ainda está sendo processado.</translation>
    </message>
    <message>
        <source>Este tipo de archivo (.%1) no tiene vista previa.
Descargalo para abrirlo con su programa.</source>
        <translation>Este tipo de arquivo (.%1) não tem prévia.
Baixe-o para abrir com o programa dele.</translation>
    </message>
    <message>
        <source>El archivo es muy grande para la vista previa (%1).
Descargalo para abrirlo.</source>
        <translation>O arquivo é grande demais para a prévia (%1).
Baixe-o para abrir.</translation>
    </message>
    <message>
        <source>No se pudo abrir la imagen.</source>
        <translation>Não foi possível abrir a imagem.</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Tentar de novo</translation>
    </message>
    <message>
        <source>Alejar</source>
        <translation>Diminuir o zoom</translation>
    </message>
    <message>
        <source>Acercar</source>
        <translation>Aumentar o zoom</translation>
    </message>
    <message>
        <source>Anterior</source>
        <translation>Anterior</translation>
    </message>
    <message>
        <source>Siguiente</source>
        <translation>Próximo</translation>
    </message>
</context>
<context>
    <name>FilePreviewState</name>
    <message>
        <source>No se pudo abrir la vista previa. Revisá tu conexión.</source>
        <translation>Não foi possível abrir a prévia. Verifique sua conexão.</translation>
    </message>
    <message>
        <source>No se pudo abrir la vista previa.</source>
        <translation>Não foi possível abrir a prévia.</translation>
    </message>
</context>
<context>
    <name>Files</name>
    <message>
        <source>Mostrar</source>
        <translation>Mostrar</translation>
    </message>
</context>
<context>
    <name>MoveToFolderDialog</name>
    <message>
        <source>Mover a…</source>
        <translation>Mover para…</translation>
    </message>
    <message>
        <source>Mover</source>
        <translation>Mover</translation>
    </message>
</context>
<context>
    <name>NameDialog</name>
    <message>
        <source>Guardar</source>
        <translation>Salvar</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Nome</translation>
    </message>
</context>
<context>
    <name>Outside</name>
    <message>
        <source>¿Reemplazar el archivo?</source>
        <translation>Substituir o arquivo?</translation>
    </message>
    <message>
        <source>Reemplazar</source>
        <translation>Substituir</translation>
    </message>
    <message>
        <source>Ya existe &quot;%1&quot;. Si lo reemplazás, se pierde lo que hay en él.</source>
        <translation>&quot;%1&quot; já existe. Se você o substituir, o conteúdo dele será perdido.</translation>
    </message>
</context>
<context>
    <name>PdfView</name>
    <message>
        <source>No se pudo mostrar esta página.</source>
        <translation>Não foi possível mostrar esta página.</translation>
    </message>
</context>
</TS>
