<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>ResourceFileDialog</name>
    <message>
        <source>Elegir imagen de Recursos</source>
        <translation>Escolher imagem em Recursos</translation>
    </message>
    <message>
        <source>Elegir de Recursos</source>
        <translation>Escolher de Recursos</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancelar</translation>
    </message>
    <message>
        <source>Subir aquí</source>
        <translation>Enviar aqui</translation>
    </message>
    <message>
        <source>Agregar (%1)</source>
        <translation>Adicionar (%1)</translation>
    </message>
    <message>
        <source>Agregar</source>
        <translation>Adicionar</translation>
    </message>
    <message>
        <source>No hay imágenes en esta carpeta. Subí una con &quot;Subir aquí&quot;.</source>
        <translation>Não há imagens nesta pasta. Envie uma com &quot;Enviar aqui&quot;.</translation>
    </message>
    <message>
        <source>Esta carpeta está vacía. Subí archivos con &quot;Subir aquí&quot;.</source>
        <translation>Esta pasta está vazia. Envie arquivos com &quot;Enviar aqui&quot;.</translation>
    </message>
    <message>
        <source>Acá no hay archivos para elegir.</source>
        <translation>Não há arquivos para escolher aqui.</translation>
    </message>
</context>
<context>
    <name>ResourceFolderDialog</name>
    <message>
        <source>Elegir carpeta de Recursos</source>
        <translation>Escolher pasta de Recursos</translation>
    </message>
    <message>
        <source>Usar esta carpeta</source>
        <translation>Usar esta pasta</translation>
    </message>
    <message>
        <source>Esta carpeta está vacía.</source>
        <translation>Esta pasta está vazia.</translation>
    </message>
    <message>
        <source>Todavía no tenés carpetas en Recursos.</source>
        <translation>Você ainda não tem pastas em Recursos.</translation>
    </message>
    <message>
        <source>Abrí la carpeta que querés usar.</source>
        <translation>Abra a pasta que você quer usar.</translation>
    </message>
    <message>
        <source>Esta carpeta ya está en el paso.</source>
        <translation>Esta pasta já está na etapa.</translation>
    </message>
    <message numerus="yes">
        <source>%n archivos</source>
        <translation>
            <numerusform>%n arquivo</numerusform>
            <numerusform>%n arquivos</numerusform>
        </translation>
    </message>
    <message>
        <source>Vacía</source>
        <translation>Vazia</translation>
    </message>
    <message>
        <source>%2: %1, con sus subcarpetas.</source>
        <translation>%2: %1, com as subpastas.</translation>
    </message>
</context>
<context>
    <name>ResourcePicker</name>
    <message>
        <source>Subir a Recursos</source>
        <translation>Enviar para Recursos</translation>
    </message>
    <message>
        <source>Imágenes</source>
        <translation>Imagens</translation>
    </message>
</context>
<context>
    <name>ResourcePickerList</name>
    <message>
        <source>Esta carpeta está vacía.</source>
        <translation>Esta pasta está vazia.</translation>
    </message>
    <message>
        <source>Recursos</source>
        <translation>Recursos</translation>
    </message>
    <message>
        <source>Archivos</source>
        <translation>Arquivos</translation>
    </message>
    <message>
        <source>Procesándose</source>
        <translation>Em processamento</translation>
    </message>
    <message>
        <source>Vista previa</source>
        <translation>Prévia</translation>
    </message>
</context>
<context>
    <name>ResourceUploads</name>
    <message>
        <source>Archivo subido.</source>
        <translation>Arquivo enviado.</translation>
    </message>
    <message>
        <source>Archivo subido a %1.</source>
        <translation>Arquivo enviado para %1.</translation>
    </message>
    <message numerus="yes">
        <source>%n archivos subidos.</source>
        <translation>
            <numerusform>%n arquivo enviado.</numerusform>
            <numerusform>%n arquivos enviados.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n archivos subidos a %1.</source>
        <translation>
            <numerusform>%n arquivo enviado para %1.</numerusform>
            <numerusform>%n arquivos enviados para %1.</numerusform>
        </translation>
    </message>
</context>
</TS>
