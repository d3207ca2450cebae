<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>DeltaHtml</name>
    <message>
        <source>Contenido no disponible.</source>
        <translation>Conteúdo não disponível.</translation>
    </message>
    <message>
        <source>Contenido no soportado aún en esta versión.</source>
        <translation>Conteúdo ainda não suportado nesta versão.</translation>
    </message>
    <message>
        <source>Contenido no disponible</source>
        <translation>Conteúdo não disponível</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Tentar de novo</translation>
    </message>
    <message>
        <source>Ver video</source>
        <translation>Ver vídeo</translation>
    </message>
    <message>
        <source>Cargando imagen…</source>
        <translation>Carregando imagem…</translation>
    </message>
</context>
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
        <source>No pudimos encontrar esta imagen.</source>
        <translation>Não conseguimos encontrar esta imagem.</translation>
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
        <translation>Tentar novamente</translation>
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
