<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>ForumBubble</name>
    <message>
        <source>Vos</source>
        <translation>Você</translation>
    </message>
    <message>
        <source>Instructor</source>
        <translation>Instrutor</translation>
    </message>
    <message>
        <source>No se envió</source>
        <translation>Não enviada</translation>
    </message>
    <message>
        <source>Enviando…</source>
        <translation>Enviando…</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Tentar de novo</translation>
    </message>
    <message>
        <source>Más opciones</source>
        <translation>Mais opções</translation>
    </message>
    <message>
        <source>Editar</source>
        <translation>Editar</translation>
    </message>
    <message>
        <source>Eliminar consulta</source>
        <translation>Excluir pergunta</translation>
    </message>
    <message>
        <source>Volver a mostrar</source>
        <translation>Mostrar de novo</translation>
    </message>
    <message>
        <source>Ocultar</source>
        <translation>Ocultar</translation>
    </message>
</context>
<context>
    <name>ForumDeletion</name>
    <message>
        <source>¿Eliminar esta consulta?</source>
        <translation>Excluir esta pergunta?</translation>
    </message>
    <message>
        <source>Los alumnos dejan de verla y no se puede recuperar. Quienes moderan el foro todavía la pueden leer.</source>
        <translation>Os alunos deixam de vê-la e não é possível recuperá-la. Quem modera o fórum ainda pode lê-la.</translation>
    </message>
    <message>
        <source>Eliminar consulta</source>
        <translation>Excluir pergunta</translation>
    </message>
</context>
<context>
    <name>ForumFile</name>
    <message>
        <source>Descargando…</source>
        <translation>Baixando…</translation>
    </message>
    <message>
        <source>Mostrar en la carpeta</source>
        <translation>Mostrar na pasta</translation>
    </message>
    <message>
        <source>Descargar · %1</source>
        <translation>Baixar · %1</translation>
    </message>
</context>
<context>
    <name>ForumPicture</name>
    <message>
        <source>No se pudo cargar %1.</source>
        <translation>Não foi possível carregar %1.</translation>
    </message>
    <message>
        <source>Ampliar</source>
        <translation>Ampliar</translation>
    </message>
</context>
<context>
    <name>ForumPostContent</name>
    <message>
        <source>Este mensaje está oculto.</source>
        <translation>Esta mensagem está oculta.</translation>
    </message>
</context>
<context>
    <name>ForumThreadView</name>
    <message>
        <source>Volver</source>
        <translation>Voltar</translation>
    </message>
    <message>
        <source>Foro</source>
        <translation>Fórum</translation>
    </message>
    <message>
        <source>Marcar como resuelta</source>
        <translation>Marcar como resolvida</translation>
    </message>
    <message>
        <source>Reabrir</source>
        <translation>Reabrir</translation>
    </message>
    <message>
        <source>Abrir en el foro del curso</source>
        <translation>Abrir no fórum do curso</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Atualizar</translation>
    </message>
    <message>
        <source>No tenés acceso a esta consulta</source>
        <translation>Você não tem acesso a esta pergunta</translation>
    </message>
    <message>
        <source>El foro de este curso está desactivado</source>
        <translation>O fórum deste curso está desativado</translation>
    </message>
    <message>
        <source>No encontramos esta consulta</source>
        <translation>Não encontramos esta pergunta</translation>
    </message>
    <message numerus="yes">
        <source>Se muestran las últimas %n respuestas.</source>
        <translation>
            <numerusform>Aparece a última resposta.</numerusform>
            <numerusform>Aparecem as últimas %n respostas.</numerusform>
        </translation>
    </message>
    <message>
        <source>Esta consulta está resuelta.</source>
        <translation>Esta pergunta está resolvida.</translation>
    </message>
    <message>
        <source>Esta consulta está cerrada.</source>
        <translation>Esta pergunta está encerrada.</translation>
    </message>
    <message>
        <source>El foro de este curso está desactivado.</source>
        <translation>O fórum deste curso está desativado.</translation>
    </message>
    <message>
        <source>No se pudieron cargar los archivos de los mensajes.</source>
        <translation>Não foi possível carregar os arquivos das mensagens.</translation>
    </message>
    <message>
        <source>Esta consulta está oculta: nadie la puede responder.</source>
        <translation>Esta pergunta está oculta: ninguém pode respondê-la.</translation>
    </message>
    <message numerus="yes">
        <source>%n mensajes más</source>
        <translation>
            <numerusform>mais %n mensagem</numerusform>
            <numerusform>mais %n mensagens</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>ForumVideo</name>
    <message>
        <source>Reproducir %1</source>
        <translation>Reproduzir %1</translation>
    </message>
    <message>
        <source>No se pudo cargar el video. Hacé clic para probar de nuevo.</source>
        <translation>Não foi possível carregar o vídeo. Clique para tentar de novo.</translation>
    </message>
    <message>
        <source>Ampliar</source>
        <translation>Ampliar</translation>
    </message>
</context>
<context>
    <name>ForumVideoDialog</name>
    <message>
        <source>Restaurar</source>
        <translation>Restaurar</translation>
    </message>
    <message>
        <source>Maximizar</source>
        <translation>Maximizar</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Fechar</translation>
    </message>
</context>
</TS>
