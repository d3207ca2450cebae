<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>ForumAttachments</name>
    <message>
        <source>Imágenes</source>
        <translation>Imagens</translation>
    </message>
    <message>
        <source>Elegí una imagen</source>
        <translation>Escolha uma imagem</translation>
    </message>
    <message>
        <source>Elegí archivos para adjuntar</source>
        <translation>Escolha arquivos para anexar</translation>
    </message>
    <message>
        <source>Videos</source>
        <translation>Vídeos</translation>
    </message>
    <message>
        <source>Elegí un video</source>
        <translation>Escolha um vídeo</translation>
    </message>
</context>
<context>
    <name>ForumCategoryMenu</name>
    <message>
        <source>General</source>
        <translation>Geral</translation>
    </message>
    <message>
        <source>Nueva categoría</source>
        <translation>Nova categoria</translation>
    </message>
</context>
<context>
    <name>ForumComposer</name>
    <message>
        <source>Enviar</source>
        <translation>Enviar</translation>
    </message>
    <message>
        <source>Arrastrá para cambiar el alto</source>
        <translation>Arraste para mudar a altura</translation>
    </message>
    <message>
        <source>Escribí tu mensaje…</source>
        <translation>Escreva sua mensagem…</translation>
    </message>
    <message>
        <source>Archivos</source>
        <translation>Arquivos</translation>
    </message>
    <message>
        <source>Adjuntar archivos</source>
        <translation>Anexar arquivos</translation>
    </message>
    <message>
        <source>Imagen</source>
        <translation>Imagem</translation>
    </message>
    <message>
        <source>Insertar una imagen</source>
        <translation>Inserir uma imagem</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Vídeo</translation>
    </message>
    <message>
        <source>Adjuntar un video</source>
        <translation>Anexar um vídeo</translation>
    </message>
    <message>
        <source>Dictar</source>
        <translation>Ditar</translation>
    </message>
    <message>
        <source>Dictar con la voz</source>
        <translation>Ditar por voz</translation>
    </message>
    <message>
        <source>Este sistema no ofrece dictado por voz.</source>
        <translation>Este sistema não oferece ditado por voz.</translation>
    </message>
    <message>
        <source>Control + Enter</source>
        <translation>Control + Enter</translation>
    </message>
    <message>
        <source>Nota de voz</source>
        <translation>Nota de voz</translation>
    </message>
    <message>
        <source>Voz</source>
        <translation>Voz</translation>
    </message>
    <message>
        <source>Grabar una nota de voz</source>
        <translation>Gravar uma nota de voz</translation>
    </message>
</context>
<context>
    <name>ForumOutbox</name>
    <message>
        <source>Escribí algo o agregá un archivo.</source>
        <translation>Escreva algo ou adicione um arquivo.</translation>
    </message>
    <message>
        <source>No se pudo enviar.</source>
        <translation>Não foi possível enviar.</translation>
    </message>
    <message>
        <source>La consulta se cerró mientras escribías: tu respuesta no se envió.</source>
        <translation>A pergunta foi encerrada enquanto você escrevia: sua resposta não foi enviada.</translation>
    </message>
    <message>
        <source>Copiar respuesta</source>
        <translation>Copiar resposta</translation>
    </message>
</context>
<context>
    <name>ForumPostEditor</name>
    <message>
        <source>Editar mensaje</source>
        <translation>Editar mensagem</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Salvar</translation>
    </message>
    <message>
        <source>Ya pasó el tiempo para editar este mensaje.</source>
        <translation>O tempo para editar esta mensagem acabou.</translation>
    </message>
    <message>
        <source>Podés editarlo hasta las %1.</source>
        <translation>Você pode editá-la até as %1.</translation>
    </message>
</context>
<context>
    <name>ForumQuestionComposer</name>
    <message>
        <source>El foro está desactivado: activalo para que se pueda escribir.</source>
        <translation>O fórum está desativado: ative-o para que se possa escrever.</translation>
    </message>
    <message>
        <source>El foro de este curso está desactivado.</source>
        <translation>O fórum deste curso está desativado.</translation>
    </message>
    <message>
        <source>Nueva publicación</source>
        <translation>Nova publicação</translation>
    </message>
    <message>
        <source>Nueva consulta</source>
        <translation>Nova pergunta</translation>
    </message>
    <message>
        <source>Para responder, usá el botón de cada consulta.</source>
        <translation>Para responder, use o botão de cada pergunta.</translation>
    </message>
    <message>
        <source>Para seguir una consulta tuya, respondé en ella.</source>
        <translation>Para continuar uma pergunta sua, responda nela.</translation>
    </message>
    <message>
        <source>Escribí un aviso o una consulta para el curso…</source>
        <translation>Escreva um aviso ou uma pergunta para o curso…</translation>
    </message>
    <message>
        <source>¿Qué querés preguntar?</source>
        <translation>O que você quer perguntar?</translation>
    </message>
    <message>
        <source>Publicar</source>
        <translation>Publicar</translation>
    </message>
    <message>
        <source>Preguntar</source>
        <translation>Perguntar</translation>
    </message>
    <message>
        <source>General</source>
        <translation>Geral</translation>
    </message>
    <message>
        <source>Categoría</source>
        <translation>Categoria</translation>
    </message>
</context>
<context>
    <name>ForumReplyComposer</name>
    <message>
        <source>Agregá más información…</source>
        <translation>Adicione mais informações…</translation>
    </message>
    <message>
        <source>Escribí una respuesta…</source>
        <translation>Escreva uma resposta…</translation>
    </message>
    <message>
        <source>Agregar</source>
        <translation>Adicionar</translation>
    </message>
    <message>
        <source>Responder</source>
        <translation>Responder</translation>
    </message>
    <message>
        <source>La consulta se cerró mientras escribías: tu respuesta no se envió.</source>
        <translation>A pergunta foi encerrada enquanto você escrevia: sua resposta não foi enviada.</translation>
    </message>
</context>
<context>
    <name>ForumTextTools</name>
    <message>
        <source>Formato</source>
        <translation>Formato</translation>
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
        <source>Enlace</source>
        <translation>Link</translation>
    </message>
    <message>
        <source>Video de mis videos</source>
        <translation>Vídeo dos meus vídeos</translation>
    </message>
</context>
</TS>
