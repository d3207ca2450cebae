<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>VideoChanges</name>
    <message>
        <source>Este curso tiene cambios en revisión: el contenido se edita en el borrador (o descartalo o aprobalo primero).</source>
        <translation>Este curso tem alterações em revisão: o conteúdo é editado no rascunho (ou descarte/aprove o rascunho primeiro).</translation>
    </message>
    <message>
        <source>No se pudo eliminar el video.</source>
        <translation>Não foi possível excluir o vídeo.</translation>
    </message>
    <message>
        <source>El video se eliminó, pero el curso «%1» todavía lo nombra en un paso.</source>
        <translation>O vídeo foi excluído, mas o curso “%1” ainda o menciona em uma etapa.</translation>
    </message>
    <message>
        <source>No se pudo guardar el contenido: sin permisos para editar este curso.</source>
        <translation>Não foi possível salvar o conteúdo: sem permissão para editar este curso.</translation>
    </message>
</context>
<context>
    <name>VideoProcessing</name>
    <message>
        <source>El procesamiento del video falló.</source>
        <translation>O processamento do vídeo falhou.</translation>
    </message>
</context>
<context>
    <name>VideoTransfer</name>
    <message>
        <source>No hay espacio de almacenamiento suficiente para este video. Liberá espacio o pedí que amplíen tu cuota.</source>
        <translation>Não há espaço suficiente para este vídeo. Libere espaço ou peça o aumento da sua cota.</translation>
    </message>
    <message>
        <source>Llegaste al máximo de subidas por hora. Esperá unos minutos y reintentá.</source>
        <translation>Você chegou ao máximo de envios por hora. Espere alguns minutos e tente de novo.</translation>
    </message>
    <message>
        <source>Tenés varias subidas sin terminar. Esperá a que terminen o eliminalas y reintentá.</source>
        <translation>Você tem vários envios sem terminar. Espere terminarem ou exclua-os e tente de novo.</translation>
    </message>
    <message>
        <source>El archivo es demasiado grande.</source>
        <translation>O arquivo é grande demais.</translation>
    </message>
    <message>
        <source>No se pudo leer el tamaño del archivo.</source>
        <translation>Não foi possível ler o tamanho do arquivo.</translation>
    </message>
    <message>
        <source>La carpeta de destino ya no existe.</source>
        <translation>A pasta de destino não existe mais.</translation>
    </message>
    <message>
        <source>La carpeta de destino no es tuya.</source>
        <translation>A pasta de destino não é sua.</translation>
    </message>
    <message>
        <source>El curso ya no existe.</source>
        <translation>O curso não existe mais.</translation>
    </message>
    <message>
        <source>No tenés permiso para subir videos a este curso.</source>
        <translation>Você não tem permissão para enviar vídeos a este curso.</translation>
    </message>
    <message>
        <source>No se pudo verificar tu espacio de almacenamiento. Reintentá en unos minutos.</source>
        <translation>Não foi possível verificar seu espaço. Tente de novo em alguns minutos.</translation>
    </message>
    <message>
        <source>No se pudo iniciar la subida (error %1).</source>
        <translation>Não foi possível iniciar o envio (erro %1).</translation>
    </message>
    <message>
        <source>No se pudo iniciar la subida (%1).</source>
        <translation>Não foi possível iniciar o envio (%1).</translation>
    </message>
    <message>
        <source>El servidor no devolvió los datos de subida. Actualizá la app o reintentá más tarde.</source>
        <translation>O servidor não devolveu os dados do envio. Atualize o app ou tente mais tarde.</translation>
    </message>
    <message>
        <source>Endpoint de subida no permitido.</source>
        <translation>Endereço de envio não permitido.</translation>
    </message>
    <message>
        <source>el servidor de video respondió %1.</source>
        <translation>o servidor de vídeo respondeu %1.</translation>
    </message>
    <message>
        <source>la autorización de subida venció o no es válida. Reintentá la subida.</source>
        <translation>a autorização do envio venceu ou não é válida. Tente o envio de novo.</translation>
    </message>
    <message>
        <source>la subida ya no existe en el servidor. Reintentá la subida.</source>
        <translation>o envio não existe mais no servidor. Tente o envio de novo.</translation>
    </message>
    <message>
        <source>el archivo es demasiado grande para el servidor de video.</source>
        <translation>o arquivo é grande demais para o servidor de vídeo.</translation>
    </message>
    <message>
        <source>el servidor de video no tiene más lugar.</source>
        <translation>o servidor de vídeo não tem mais espaço.</translation>
    </message>
    <message>
        <source>No se pudo %1: %2</source>
        <translation>Não foi possível %1: %2</translation>
    </message>
    <message>
        <source>crear la subida</source>
        <translation>criar o envio</translation>
    </message>
    <message>
        <source>El servidor de video no devolvió la dirección de la subida.</source>
        <translation>O servidor de vídeo não devolveu o endereço do envio.</translation>
    </message>
    <message>
        <source>El servidor de video devolvió una dirección no permitida.</source>
        <translation>O servidor de vídeo devolveu um endereço não permitido.</translation>
    </message>
    <message>
        <source>retomar la subida</source>
        <translation>retomar o envio</translation>
    </message>
    <message>
        <source>El servidor de video respondió un estado de subida inválido.</source>
        <translation>O servidor de vídeo respondeu um estado de envio inválido.</translation>
    </message>
    <message>
        <source>subir el video</source>
        <translation>enviar o vídeo</translation>
    </message>
    <message>
        <source>El servidor de video no avanza con la subida.</source>
        <translation>O servidor de vídeo não avança com o envio.</translation>
    </message>
    <message>
        <source>No se pudo iniciar la subida (respuesta inválida).</source>
        <translation>Não foi possível iniciar o envio (resposta inválida).</translation>
    </message>
    <message>
        <source>El archivo está vacío.</source>
        <translation>O arquivo está vazio.</translation>
    </message>
    <message>
        <source>El archivo cambió mientras se subía.</source>
        <translation>O arquivo mudou enquanto era enviado.</translation>
    </message>
</context>
<context>
    <name>VideoUploadQueue</name>
    <message>
        <source>No se pudo leer el archivo local.</source>
        <translation>Não foi possível ler o arquivo local.</translation>
    </message>
    <message>
        <source>El archivo está vacío.</source>
        <translation>O arquivo está vazio.</translation>
    </message>
</context>
</TS>
