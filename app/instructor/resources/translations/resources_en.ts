<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>OneDrive</name>
    <message>
        <source>Cuenta de Microsoft</source>
        <translation>Microsoft account</translation>
    </message>
    <message>
        <source>Microsoft no devolvió el enlace.</source>
        <translation>Microsoft didn&apos;t return the link.</translation>
    </message>
    <message>
        <source>No se pudo conectar. Probá de nuevo.</source>
        <translation>Couldn&apos;t connect. Try again.</translation>
    </message>
    <message>
        <source>La conexión con OneDrive todavía no está habilitada.</source>
        <translation>The connection to OneDrive isn&apos;t available yet.</translation>
    </message>
    <message>
        <source>Solo los instructores pueden conectar OneDrive.</source>
        <translation>Only instructors can connect OneDrive.</translation>
    </message>
    <message>
        <source>Esta acción pide la verificación en dos pasos. Activala en tu perfil.</source>
        <translation>This action asks for two-step verification. Turn it on in your profile.</translation>
    </message>
    <message>
        <source>Demasiados intentos seguidos. Esperá un momento.</source>
        <translation>Too many attempts in a row. Wait a moment.</translation>
    </message>
    <message>
        <source>OneDrive no está conectado.</source>
        <translation>OneDrive isn&apos;t connected.</translation>
    </message>
    <message>
        <source>Microsoft pidió volver a conectar la cuenta. Tocá &quot;Volver a conectar&quot;.</source>
        <translation>Microsoft asks you to connect the account again. Click &quot;Connect again&quot;.</translation>
    </message>
    <message>
        <source>Esa carpeta ya no está en tu OneDrive.</source>
        <translation>That folder is no longer in your OneDrive.</translation>
    </message>
    <message>
        <source>Este archivo viene de OneDrive: se cambia en OneDrive.</source>
        <translation>This file comes from OneDrive: change it there.</translation>
    </message>
    <message>
        <source>Microsoft no respondió. Probá de nuevo en un momento.</source>
        <translation>Microsoft didn&apos;t answer. Try again in a moment.</translation>
    </message>
    <message>
        <source>No se pudo completar. Probá de nuevo.</source>
        <translation>It couldn&apos;t be completed. Try again.</translation>
    </message>
</context>
<context>
    <name>OneDriveFolderDialog</name>
    <message>
        <source>Elegí la carpeta de OneDrive</source>
        <translation>Choose the OneDrive folder</translation>
    </message>
    <message>
        <source>Tavello solo lee esa carpeta y lo que tiene adentro. Nunca escribe ni borra en tu OneDrive.</source>
        <translation>Tavello only reads that folder and what is inside it. It never writes or deletes in your OneDrive.</translation>
    </message>
    <message>
        <source>Usar todo OneDrive</source>
        <translation>Use all of OneDrive</translation>
    </message>
    <message>
        <source>Usar &quot;%1&quot;</source>
        <translation>Use &quot;%1&quot;</translation>
    </message>
    <message numerus="yes">
        <source>Esta carpeta no tiene subcarpetas. Tiene %n archivos.</source>
        <translation>
            <numerusform>This folder has no subfolders. It has %n file.</numerusform>
            <numerusform>This folder has no subfolders. It has %n files.</numerusform>
        </translation>
    </message>
    <message>
        <source>Esta carpeta está vacía.</source>
        <translation>This folder is empty.</translation>
    </message>
    <message>
        <source>Se muestran las primeras 1000.</source>
        <translation>The first 1000 are shown.</translation>
    </message>
</context>
<context>
    <name>OneDrivePanel</name>
    <message>
        <source>Cambiar la carpeta de OneDrive</source>
        <translation>Change the OneDrive folder</translation>
    </message>
    <message>
        <source>Se deja de copiar &quot;%1&quot;. Lo copiado que usa algún curso queda en Recursos como archivo normal; lo demás se quita de Recursos. En tu OneDrive no se borra nada.</source>
        <translation>&quot;%1&quot; will no longer be copied. Copies that a course uses stay in Resources as ordinary files; the others are removed from Resources. Nothing is deleted in your OneDrive.</translation>
    </message>
    <message>
        <source>Elegir otra</source>
        <translation>Choose another</translation>
    </message>
    <message>
        <source>Desconectar OneDrive</source>
        <translation>Disconnect OneDrive</translation>
    </message>
    <message>
        <source>Tavello deja de leer tu OneDrive. Lo copiado que usa algún curso queda en Recursos como archivo normal; lo demás se quita de Recursos. En tu OneDrive no se borra nada.</source>
        <translation>Tavello will no longer read your OneDrive. Copies that a course uses stay in Resources as ordinary files; the others are removed from Resources. Nothing is deleted in your OneDrive.</translation>
    </message>
    <message>
        <source>Desconectar</source>
        <translation>Disconnect</translation>
    </message>
    <message>
        <source>No se pudo leer el estado de OneDrive.</source>
        <translation>OneDrive&apos;s status couldn&apos;t be read.</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Try again</translation>
    </message>
    <message>
        <source>OneDrive pide volver a conectar</source>
        <translation>OneDrive asks you to connect again</translation>
    </message>
    <message>
        <source>OneDrive conectado</source>
        <translation>OneDrive connected</translation>
    </message>
    <message>
        <source>Volver a conectar</source>
        <translation>Connect again</translation>
    </message>
    <message>
        <source>Conectar OneDrive</source>
        <translation>Connect OneDrive</translation>
    </message>
    <message>
        <source>Sincronizando %1…</source>
        <translation>Syncing %1…</translation>
    </message>
    <message>
        <source>Revisando…</source>
        <translation>Checking…</translation>
    </message>
    <message numerus="yes">
        <source>%n sin sincronizar</source>
        <translation>
            <numerusform>%n not synced</numerusform>
            <numerusform>%n not synced</numerusform>
        </translation>
    </message>
    <message>
        <source>Elegir carpeta</source>
        <translation>Choose folder</translation>
    </message>
    <message>
        <source>Opciones de OneDrive</source>
        <translation>OneDrive options</translation>
    </message>
    <message>
        <source>Sincronizar ahora</source>
        <translation>Sync now</translation>
    </message>
    <message>
        <source>Ver lo que no se sincronizó</source>
        <translation>See what wasn&apos;t synced</translation>
    </message>
    <message>
        <source>Cambiar carpeta</source>
        <translation>Change folder</translation>
    </message>
    <message>
        <source>Carpeta elegida: %1. Empieza la copia a Recursos.</source>
        <translation>Folder chosen: %1. It is now being copied to Resources.</translation>
    </message>
</context>
<context>
    <name>OneDrivePanelState</name>
    <message>
        <source>No se pudo abrir el navegador.</source>
        <translation>The browser couldn&apos;t be opened.</translation>
    </message>
    <message>
        <source>Sincronizando con OneDrive…</source>
        <translation>Syncing with OneDrive…</translation>
    </message>
    <message>
        <source>OneDrive desconectado.</source>
        <translation>OneDrive disconnected.</translation>
    </message>
</context>
<context>
    <name>OneDriveSignInDialog</name>
    <message>
        <source>Conectar OneDrive</source>
        <translation>Connect OneDrive</translation>
    </message>
    <message>
        <source>Pasaron 15 minutos y el enlace venció. Cerrá esta ventana y tocá &quot;Conectar OneDrive&quot; de nuevo.</source>
        <translation>15 minutes have passed and the link has expired. Close this window and click &quot;Connect OneDrive&quot; again.</translation>
    </message>
    <message>
        <source>Iniciá sesión con tu cuenta de Microsoft en el navegador y aceptá. Cuando termines, esta ventana sigue sola.</source>
        <translation>Sign in with your Microsoft account in the browser and accept. When you are done, this window goes on by itself.</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
</context>
<context>
    <name>OneDriveSkippedDialog</name>
    <message>
        <source>Estos archivos no se pueden sincronizar porque no son formatos admitidos por la plataforma. Se admiten PDF, Word, Excel, PowerPoint, texto, imágenes PNG, JPG y WEBP, DWG, DXF, RVT, RFA, RTE, RFT, IFC, SKP y ZIP. Los videos van en Mis videos.</source>
        <translation>These files can&apos;t be synced because the platform doesn&apos;t accept their formats. It accepts PDF, Word, Excel, PowerPoint, text, PNG, JPG and WEBP images, DWG, DXF, RVT, RFA, RTE, RFT, IFC, SKP and ZIP. Videos belong in My videos.</translation>
    </message>
    <message>
        <source>Estos archivos no se sincronizan porque pesan más de 250 MB.</source>
        <translation>These files aren&apos;t synced because they are larger than 250 MB.</translation>
    </message>
    <message>
        <source>Estos archivos no se sincronizaron porque no queda espacio en tu almacenamiento.</source>
        <translation>These files weren&apos;t synced because your storage is full.</translation>
    </message>
    <message>
        <source>Estos archivos cambiaron en OneDrive, pero los usa un curso de una institución: queda la versión que el curso usa.</source>
        <translation>These files changed in OneDrive, but an institution&apos;s course uses them: the version that the course uses stays.</translation>
    </message>
    <message>
        <source>Estos archivos no se pudieron sincronizar por un error. Se vuelve a intentar solo, una vez por hora.</source>
        <translation>These files couldn&apos;t be synced because of an error. It is tried again by itself, once an hour.</translation>
    </message>
    <message>
        <source>Archivos de OneDrive sin sincronizar</source>
        <translation>OneDrive files that aren&apos;t synced</translation>
    </message>
</context>
<context>
    <name>ResourceUploadNotice</name>
    <message>
        <source>Subiendo %1…</source>
        <translation>Uploading %1…</translation>
    </message>
    <message>
        <source>Subiendo %1 de %2: %3…</source>
        <translation>Uploading %1 of %2: %3…</translation>
    </message>
    <message numerus="yes">
        <source>%n archivos no se subieron</source>
        <translation>
            <numerusform>%n file wasn&apos;t uploaded</numerusform>
            <numerusform>%n files weren&apos;t uploaded</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>y %n más</source>
        <translation>
            <numerusform>and %n more</numerusform>
            <numerusform>and %n more</numerusform>
        </translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Try again</translation>
    </message>
    <message>
        <source>Descartar</source>
        <translation>Dismiss</translation>
    </message>
    <message numerus="yes">
        <source>%n archivos por subir</source>
        <translation>
            <numerusform>%n file to upload</numerusform>
            <numerusform>%n files to upload</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>ResourcesScreen</name>
    <message numerus="yes">
        <source>%n archivos</source>
        <translation>
            <numerusform>%n file</numerusform>
            <numerusform>%n files</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n carpetas</source>
        <translation>
            <numerusform>%n folder</numerusform>
            <numerusform>%n folders</numerusform>
        </translation>
    </message>
    <message>
        <source>copiando desde OneDrive</source>
        <translation>being copied from OneDrive</translation>
    </message>
    <message>
        <source>procesándose</source>
        <translation>being processed</translation>
    </message>
    <message>
        <source>Adjunto del foro</source>
        <translation>Forum attachment</translation>
    </message>
    <message>
        <source>Consulta: %1</source>
        <translation>Question: %1</translation>
    </message>
    <message>
        <source>Recursos</source>
        <translation>Resources</translation>
    </message>
    <message numerus="yes">
        <source>En %n cursos</source>
        <translation>
            <numerusform>In %n course</numerusform>
            <numerusform>In %n courses</numerusform>
        </translation>
    </message>
    <message>
        <source>Tus cursos</source>
        <translation>Your courses</translation>
    </message>
    <message>
        <source>Copia de OneDrive</source>
        <translation>Copy of OneDrive</translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Course</translation>
    </message>
    <message>
        <source>Foro</source>
        <translation>Forum</translation>
    </message>
    <message>
        <source>Se usa en %1. Sacalo del curso y guardá antes de borrarlo.</source>
        <translation>It is used in %1. Remove it from the course and save before you delete it.</translation>
    </message>
    <message>
        <source>Eliminar carpeta</source>
        <translation>Delete folder</translation>
    </message>
    <message>
        <source>Eliminar archivo</source>
        <translation>Delete file</translation>
    </message>
    <message>
        <source>Se elimina &quot;%1&quot; con sus subcarpetas. Los archivos que tenga NO se borran: pasan a Recursos (principal).</source>
        <translation>&quot;%1&quot; will be deleted with its subfolders. Its files are NOT deleted: they move to Resources (top).</translation>
    </message>
    <message>
        <source>&quot;%1&quot; se borra del almacenamiento. No se puede deshacer.</source>
        <translation>&quot;%1&quot; will be deleted from your storage. This can&apos;t be undone.</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Delete</translation>
    </message>
    <message>
        <source>No se pudieron leer tus Recursos</source>
        <translation>Your Resources couldn&apos;t be read</translation>
    </message>
    <message>
        <source>Ningún archivo coincide</source>
        <translation>No file matches</translation>
    </message>
    <message>
        <source>Esta carpeta está vacía</source>
        <translation>This folder is empty</translation>
    </message>
    <message>
        <source>Acá van tus archivos</source>
        <translation>Your files go here</translation>
    </message>
    <message>
        <source>Acá queda todo lo de este curso: lo que subís desde el constructor, las imágenes de la presentación y los adjuntos del foro.</source>
        <translation>Everything of this course is kept here: what you upload in the course editor, the presentation&apos;s images and the forum&apos;s attachments.</translation>
    </message>
    <message>
        <source>PDF, Word, Excel, planos (DWG, RVT, IFC…), imágenes y ZIP. Subilos, ordenalos en carpetas y después agregalos a tus cursos desde el paso Descargable o desde un artículo.</source>
        <translation>PDF, Word, Excel, drawings (DWG, RVT, IFC…), images and ZIP. Upload them, sort them into folders and then add them to your courses from a Download step or an article.</translation>
    </message>
    <message>
        <source>Subir archivos</source>
        <translation>Upload files</translation>
    </message>
    <message>
        <source>Nueva carpeta</source>
        <translation>New folder</translation>
    </message>
    <message>
        <source>Buscar en todos</source>
        <translation>Search all</translation>
    </message>
    <message>
        <source>Lista</source>
        <translation>List</translation>
    </message>
    <message>
        <source>Íconos</source>
        <translation>Icons</translation>
    </message>
    <message>
        <source>No se pudieron leer los adjuntos del foro</source>
        <translation>The forum&apos;s attachments couldn&apos;t be read</translation>
    </message>
    <message>
        <source>Resultados para &quot;%1&quot;</source>
        <translation>Results for &quot;%1&quot;</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>En uso</source>
        <translation>Used in</translation>
    </message>
    <message>
        <source>%1 (borrador)</source>
        <translation>%1 (draft)</translation>
    </message>
    <message>
        <source>Tamaño</source>
        <translation>Size</translation>
    </message>
    <message>
        <source>Subido</source>
        <translation>Uploaded</translation>
    </message>
    <message>
        <source>Vista previa</source>
        <translation>Preview</translation>
    </message>
    <message>
        <source>Abrir</source>
        <translation>Open</translation>
    </message>
    <message>
        <source>Descargar</source>
        <translation>Download</translation>
    </message>
    <message>
        <source>Renombrar</source>
        <translation>Rename</translation>
    </message>
    <message>
        <source>Renombrar carpeta</source>
        <translation>Rename folder</translation>
    </message>
    <message>
        <source>Renombrar archivo</source>
        <translation>Rename file</translation>
    </message>
    <message>
        <source>Mover a…</source>
        <translation>Move to…</translation>
    </message>
    <message>
        <source>Eliminar (se usa en un curso)</source>
        <translation>Delete (used in a course)</translation>
    </message>
    <message>
        <source>Viene de OneDrive: se cambia en OneDrive</source>
        <translation>Comes from OneDrive: change it there</translation>
    </message>
    <message>
        <source>No se puede eliminar</source>
        <translation>It can&apos;t be deleted</translation>
    </message>
    <message>
        <source>Entendido</source>
        <translation>Got it</translation>
    </message>
    <message>
        <source>Crear</source>
        <translation>Create</translation>
    </message>
    <message>
        <source>Una carpeta por curso</source>
        <translation>One folder for each course</translation>
    </message>
    <message>
        <source>Copia de tu OneDrive, de solo lectura</source>
        <translation>Read-only copy of your OneDrive</translation>
    </message>
    <message>
        <source>Descargando %1…</source>
        <translation>Downloading %1…</translation>
    </message>
    <message>
        <source>Recursos (principal)</source>
        <translation>Resources (top level)</translation>
    </message>
    <message>
        <source>Borrar la búsqueda</source>
        <translation>Clear the search</translation>
    </message>
    <message>
        <source>Está en una carpeta sincronizada: deja de verse en %1.</source>
        <translation>It is in a synced folder: it will no longer be seen in %1.</translation>
    </message>
    <message>
        <source>Se usa, entera o en parte, en %1. Sacala del curso y guardá antes de borrarla.</source>
        <translation>It is used, whole or in part, in %1. Take it out of the course and save before deleting it.</translation>
    </message>
</context>
<context>
    <name>ResourcesScreenState</name>
    <message>
        <source>Subir a Recursos</source>
        <translation>Upload to Resources</translation>
    </message>
    <message>
        <source>Ahora se llama &quot;%1&quot;.</source>
        <translation>It is called &quot;%1&quot; now.</translation>
    </message>
    <message>
        <source>Recursos</source>
        <translation>Resources</translation>
    </message>
    <message>
        <source>Movido a %1.</source>
        <translation>Moved to %1.</translation>
    </message>
    <message>
        <source>Archivo eliminado.</source>
        <translation>File deleted.</translation>
    </message>
</context>
</TS>
