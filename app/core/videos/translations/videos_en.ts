<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>VideoChanges</name>
    <message>
        <source>Este curso tiene cambios en revisión: el contenido se edita en el borrador (o descartalo o aprobalo primero).</source>
        <translation>This course has changes under review: its content is edited in the draft (or discard or approve the draft first).</translation>
    </message>
    <message>
        <source>No se pudo eliminar el video.</source>
        <translation>The video couldn&apos;t be deleted.</translation>
    </message>
    <message>
        <source>El video se eliminó, pero el curso «%1» todavía lo nombra en un paso.</source>
        <translation>The video was deleted, but the course “%1” still names it in a step.</translation>
    </message>
    <message>
        <source>No se pudo guardar el contenido: sin permisos para editar este curso.</source>
        <translation>The content couldn&apos;t be saved: you aren&apos;t allowed to edit this course.</translation>
    </message>
</context>
<context>
    <name>VideoProcessing</name>
    <message>
        <source>El procesamiento del video falló.</source>
        <translation>The video couldn&apos;t be processed.</translation>
    </message>
</context>
<context>
    <name>VideoTransfer</name>
    <message>
        <source>No hay espacio de almacenamiento suficiente para este video. Liberá espacio o pedí que amplíen tu cuota.</source>
        <translation>There isn&apos;t enough storage for this video. Free some space or ask for a larger quota.</translation>
    </message>
    <message>
        <source>Llegaste al máximo de subidas por hora. Esperá unos minutos y reintentá.</source>
        <translation>You have reached the limit of uploads per hour. Wait a few minutes and try again.</translation>
    </message>
    <message>
        <source>Tenés varias subidas sin terminar. Esperá a que terminen o eliminalas y reintentá.</source>
        <translation>You have several unfinished uploads. Wait until they are done, or delete them, and try again.</translation>
    </message>
    <message>
        <source>El archivo es demasiado grande.</source>
        <translation>The file is too large.</translation>
    </message>
    <message>
        <source>No se pudo leer el tamaño del archivo.</source>
        <translation>The file&apos;s size couldn&apos;t be read.</translation>
    </message>
    <message>
        <source>La carpeta de destino ya no existe.</source>
        <translation>The target folder no longer exists.</translation>
    </message>
    <message>
        <source>La carpeta de destino no es tuya.</source>
        <translation>The target folder isn&apos;t yours.</translation>
    </message>
    <message>
        <source>El curso ya no existe.</source>
        <translation>The course no longer exists.</translation>
    </message>
    <message>
        <source>No tenés permiso para subir videos a este curso.</source>
        <translation>You may not upload videos to this course.</translation>
    </message>
    <message>
        <source>No se pudo verificar tu espacio de almacenamiento. Reintentá en unos minutos.</source>
        <translation>Your storage couldn&apos;t be checked. Try again in a few minutes.</translation>
    </message>
    <message>
        <source>No se pudo iniciar la subida (error %1).</source>
        <translation>The upload couldn&apos;t begin (error %1).</translation>
    </message>
    <message>
        <source>No se pudo iniciar la subida (%1).</source>
        <translation>The upload couldn&apos;t begin (%1).</translation>
    </message>
    <message>
        <source>El servidor no devolvió los datos de subida. Actualizá la app o reintentá más tarde.</source>
        <translation>The server didn&apos;t send the upload&apos;s details. Update the app or try again later.</translation>
    </message>
    <message>
        <source>Endpoint de subida no permitido.</source>
        <translation>Upload address not allowed.</translation>
    </message>
    <message>
        <source>el servidor de video respondió %1.</source>
        <translation>the video server answered %1.</translation>
    </message>
    <message>
        <source>la autorización de subida venció o no es válida. Reintentá la subida.</source>
        <translation>its authorisation has expired or isn&apos;t valid. Retry the upload.</translation>
    </message>
    <message>
        <source>la subida ya no existe en el servidor. Reintentá la subida.</source>
        <translation>the upload no longer exists on the server. Retry the upload.</translation>
    </message>
    <message>
        <source>el archivo es demasiado grande para el servidor de video.</source>
        <translation>the file is too large for the video server.</translation>
    </message>
    <message>
        <source>el servidor de video no tiene más lugar.</source>
        <translation>the video server is full.</translation>
    </message>
    <message>
        <source>No se pudo %1: %2</source>
        <translation>Couldn&apos;t %1: %2</translation>
    </message>
    <message>
        <source>crear la subida</source>
        <translation>begin the upload</translation>
    </message>
    <message>
        <source>El servidor de video no devolvió la dirección de la subida.</source>
        <translation>The video server didn&apos;t say where to upload to.</translation>
    </message>
    <message>
        <source>El servidor de video devolvió una dirección no permitida.</source>
        <translation>The video server answered with an address that isn&apos;t allowed.</translation>
    </message>
    <message>
        <source>retomar la subida</source>
        <translation>resume the upload</translation>
    </message>
    <message>
        <source>El servidor de video respondió un estado de subida inválido.</source>
        <translation>The video server reported an invalid upload status.</translation>
    </message>
    <message>
        <source>subir el video</source>
        <translation>upload the video</translation>
    </message>
    <message>
        <source>El servidor de video no avanza con la subida.</source>
        <translation>The video server makes no progress with the upload.</translation>
    </message>
    <message>
        <source>No se pudo iniciar la subida (respuesta inválida).</source>
        <translation>The upload couldn&apos;t begin (invalid answer).</translation>
    </message>
    <message>
        <source>El archivo está vacío.</source>
        <translation>The file is empty.</translation>
    </message>
    <message>
        <source>El archivo cambió mientras se subía.</source>
        <translation>The file changed while it was being uploaded.</translation>
    </message>
</context>
<context>
    <name>VideoUploadQueue</name>
    <message>
        <source>No se pudo leer el archivo local.</source>
        <translation>The file on this computer couldn&apos;t be read.</translation>
    </message>
    <message>
        <source>El archivo está vacío.</source>
        <translation>The file is empty.</translation>
    </message>
</context>
</TS>
