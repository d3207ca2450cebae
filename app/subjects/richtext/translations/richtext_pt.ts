<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>EmbedFrame</name>
    <message>
        <source>Eliminar</source>
        <translation>Remover</translation>
    </message>
</context>
<context>
    <name>ExternalVideoDialog</name>
    <message>
        <source>Editar video externo</source>
        <translation>Editar vídeo externo</translation>
    </message>
    <message>
        <source>Insertar video externo</source>
        <translation>Inserir vídeo externo</translation>
    </message>
    <message>
        <source>Insertar</source>
        <translation>Inserir</translation>
    </message>
    <message>
        <source>Pegá la URL del video o el código de inserción</source>
        <translation>Cole o endereço do vídeo ou o código de incorporação</translation>
    </message>
    <message>
        <source>Video de %1 detectado</source>
        <translation>Vídeo do %1 detectado</translation>
    </message>
    <message>
        <source>Solo se permiten videos de Vimeo, Wistia o Google Drive. Verificá la URL.</source>
        <translation>Só são permitidos vídeos do Vimeo, Wistia ou Google Drive. Verifique o endereço.</translation>
    </message>
    <message>
        <source>Copiá la dirección completa. También sirven los enlaces cortos y el código de inserción del proveedor.</source>
        <translation>Copie o endereço completo. Links curtos e o código de incorporação do provedor também servem.</translation>
    </message>
</context>
<context>
    <name>ImageEmbed</name>
    <message>
        <source>No se puede mostrar esta imagen.</source>
        <translation>Não é possível mostrar esta imagem.</translation>
    </message>
    <message>
        <source>No se pudo encontrar esta imagen.</source>
        <translation>Não foi possível encontrar esta imagem.</translation>
    </message>
    <message>
        <source>No se pudo cargar la imagen.</source>
        <translation>Não foi possível carregar a imagem.</translation>
    </message>
    <message>
        <source>Imagen</source>
        <translation>Imagem</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Tentar de novo</translation>
    </message>
    <message>
        <source>Ancho de la imagen</source>
        <translation>Largura da imagem</translation>
    </message>
    <message>
        <source>Arrastrá para cambiar el tamaño</source>
        <translation>Arraste para mudar o tamanho</translation>
    </message>
</context>
<context>
    <name>LinkDialog</name>
    <message>
        <source>Editar enlace</source>
        <translation>Editar link</translation>
    </message>
    <message>
        <source>Insertar enlace</source>
        <translation>Inserir link</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>Aceitar</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>Texto</translation>
    </message>
    <message>
        <source>Texto visible</source>
        <translation>Texto visível</translation>
    </message>
    <message>
        <source>Enlace</source>
        <translation>Link</translation>
    </message>
    <message>
        <source>Solo se aceptan enlaces http, https o mailto.</source>
        <translation>Só são aceitos links http, https ou mailto.</translation>
    </message>
    <message>
        <source>Quitar enlace</source>
        <translation>Remover link</translation>
    </message>
</context>
<context>
    <name>RichTextField</name>
    <message>
        <source>La imagen pesa más de 8 MB. Reducila y probá de nuevo.</source>
        <translation>A imagem tem mais de 8 MB. Reduza-a e tente de novo.</translation>
    </message>
</context>
<context>
    <name>RichTextMenu</name>
    <message>
        <source>Agregar al diccionario</source>
        <translation>Adicionar ao dicionário</translation>
    </message>
    <message>
        <source>Omitir</source>
        <translation>Ignorar</translation>
    </message>
    <message>
        <source>Cortar</source>
        <translation>Recortar</translation>
    </message>
    <message>
        <source>Copiar</source>
        <translation>Copiar</translation>
    </message>
    <message>
        <source>Pegar</source>
        <translation>Colar</translation>
    </message>
    <message>
        <source>Seleccionar todo</source>
        <translation>Selecionar tudo</translation>
    </message>
</context>
<context>
    <name>RichTextToolbar</name>
    <message>
        <source>Formato</source>
        <translation>Formato</translation>
    </message>
    <message>
        <source>Deshacer</source>
        <translation>Desfazer</translation>
    </message>
    <message>
        <source>Rehacer</source>
        <translation>Refazer</translation>
    </message>
    <message>
        <source>Tipo de párrafo</source>
        <translation>Tipo de parágrafo</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>Texto</translation>
    </message>
    <message>
        <source>Título 1</source>
        <translation>Título 1</translation>
    </message>
    <message>
        <source>Título 2</source>
        <translation>Título 2</translation>
    </message>
    <message>
        <source>Título 3</source>
        <translation>Título 3</translation>
    </message>
    <message>
        <source>Tamaño de letra</source>
        <translation>Tamanho da letra</translation>
    </message>
    <message>
        <source>Chica</source>
        <translation>Pequena</translation>
    </message>
    <message>
        <source>Normal</source>
        <translation>Normal</translation>
    </message>
    <message>
        <source>Grande</source>
        <translation>Grande</translation>
    </message>
    <message>
        <source>Muy grande</source>
        <translation>Muito grande</translation>
    </message>
    <message>
        <source>Negrita</source>
        <translation>Negrito</translation>
    </message>
    <message>
        <source>Cursiva</source>
        <translation>Itálico</translation>
    </message>
    <message>
        <source>Subrayado</source>
        <translation>Sublinhado</translation>
    </message>
    <message>
        <source>Quitar formato</source>
        <translation>Limpar formatação</translation>
    </message>
    <message>
        <source>Lista</source>
        <translation>Lista</translation>
    </message>
    <message>
        <source>Lista numerada</source>
        <translation>Lista numerada</translation>
    </message>
    <message>
        <source>Cita</source>
        <translation>Citação</translation>
    </message>
    <message>
        <source>Insertar enlace</source>
        <translation>Inserir link</translation>
    </message>
    <message>
        <source>Insertar imagen (PNG, JPG o WEBP, hasta 8 MB)</source>
        <translation>Inserir uma imagem (PNG, JPG ou WEBP, até 8 MB)</translation>
    </message>
    <message>
        <source>Insertar video de mis videos</source>
        <translation>Inserir um vídeo meu</translation>
    </message>
    <message>
        <source>Insertar video externo (Vimeo, Wistia, Drive)</source>
        <translation>Inserir um vídeo externo (Vimeo, Wistia, Drive)</translation>
    </message>
</context>
<context>
    <name>VideoEmbed</name>
    <message>
        <source>Video no disponible</source>
        <translation>Vídeo indisponível</translation>
    </message>
    <message>
        <source>Video de %1</source>
        <translation>Vídeo do %1</translation>
    </message>
    <message>
        <source>Video externo (referencia incompleta)</source>
        <translation>Vídeo externo (referência incompleta)</translation>
    </message>
    <message>
        <source>Contenido no soportado aún en esta versión.</source>
        <translation>Esta versão ainda não pode mostrar este conteúdo.</translation>
    </message>
    <message>
        <source>Cambiar video</source>
        <translation>Trocar vídeo</translation>
    </message>
</context>
</TS>
