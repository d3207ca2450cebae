<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>DeleteFolderDialog</name>
    <message>
        <source>Eliminar carpeta</source>
        <translation>Delete folder</translation>
    </message>
    <message numerus="yes">
        <source>%n videos</source>
        <translation>
            <numerusform>%n video</numerusform>
            <numerusform>%n videos</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n subcarpetas</source>
        <translation>
            <numerusform>%n subfolder</numerusform>
            <numerusform>%n subfolders</numerusform>
        </translation>
    </message>
    <message>
        <source>¿Eliminar la carpeta &quot;%1&quot;? Está vacía.</source>
        <translation>Delete the folder &quot;%1&quot;? It is empty.</translation>
    </message>
    <message>
        <source>Eliminar todo</source>
        <translation>Delete everything</translation>
    </message>
    <message>
        <source>Conservar los videos: pasan a &quot;%1&quot;</source>
        <translation>Keep the videos: they go to &quot;%1&quot;</translation>
    </message>
    <message>
        <source>Eliminar también los videos. No se puede deshacer.</source>
        <translation>Delete the videos as well. This can&apos;t be undone.</translation>
    </message>
    <message>
        <source>Los videos usados en contenido publicado no se borran: se conservan.</source>
        <translation>Videos used in published content aren&apos;t deleted: they stay.</translation>
    </message>
    <message>
        <source>La carpeta &quot;%3&quot; tiene %1 y %2.</source>
        <translation>The folder &quot;%3&quot; has %1 and %2.</translation>
    </message>
    <message>
        <source>La carpeta &quot;%2&quot; tiene %1.</source>
        <translation>The folder &quot;%2&quot; has %1.</translation>
    </message>
    <message>
        <source>Estos están asignados a un curso, y su paso quedará sin video:</source>
        <translation>These are used in a course, and their step will be left without a video:</translation>
    </message>
</context>
<context>
    <name>DeleteVideosDialog</name>
    <message>
        <source>No se puede eliminar</source>
        <translation>It can&apos;t be deleted</translation>
    </message>
    <message>
        <source>Eliminar video</source>
        <translation>Delete video</translation>
    </message>
    <message>
        <source>Eliminar videos</source>
        <translation>Delete videos</translation>
    </message>
    <message>
        <source>¿Eliminar &quot;%1&quot;? Esta acción no se puede deshacer.</source>
        <translation>Delete &quot;%1&quot;? This can&apos;t be undone.</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Delete</translation>
    </message>
    <message numerus="yes">
        <source>Eliminar %n videos</source>
        <translation>
            <numerusform>Delete %n video</numerusform>
            <numerusform>Delete %n videos</numerusform>
        </translation>
    </message>
    <message>
        <source>Video en uso</source>
        <translation>Video in use</translation>
    </message>
    <message numerus="yes">
        <source>Vas a eliminar %n videos de forma permanente (de la biblioteca y del servidor de video). Esta acción no se puede deshacer.</source>
        <translation>
            <numerusform>You&apos;re about to delete %n video for good (from the library and the video server). This can&apos;t be undone.</numerusform>
            <numerusform>You&apos;re about to delete %n videos for good (from the library and the video server). This can&apos;t be undone.</numerusform>
        </translation>
    </message>
    <message>
        <source>Forzar borrado</source>
        <translation>Force deletion</translation>
    </message>
    <message>
        <source>Este video está asociado a:</source>
        <translation>This video is used in:</translation>
    </message>
    <message>
        <source>Estos están asignados a un curso, y su paso quedará sin video:</source>
        <translation>These are used in a course, and their step will be left without a video:</translation>
    </message>
    <message>
        <source>Si forzás el borrado:
• El video se eliminará del servidor de video y de la biblioteca.
• El paso del curso quedará vacío (sin video asignado).
• Podrás asignar otro video al paso más tarde.</source>
        <translation>If you force the deletion:
• The video is deleted from the video server and the library.
• The course&apos;s step is left empty (without a video).
• You can give the step another video later.</translation>
    </message>
    <message numerus="yes">
        <source>%n no se van a eliminar: están en contenido publicado o en cursos de una institución, y el borrado está bloqueado para proteger a los alumnos.</source>
        <translation>
            <numerusform>%n won&apos;t be deleted: it&apos;s in published content or in an institution&apos;s course, and deleting it is locked to protect the students.</numerusform>
            <numerusform>%n won&apos;t be deleted: they&apos;re in published content or in an institution&apos;s courses, and deleting them is locked to protect the students.</numerusform>
        </translation>
    </message>
    <message>
        <source>El curso es de la institución y sus alumnos usan este video, por eso no se puede eliminar desde tu biblioteca. Podés:
• Moverlo a otra carpeta (no afecta al curso).
• Reemplazarlo en el paso del curso desde el constructor y recién ahí eliminarlo.</source>
        <translation>The course belongs to the institution and its students use this video, so it can&apos;t be deleted from your library. You can:
• Move it to another folder (the course isn&apos;t affected).
• Replace it in the course editor, and then delete it.</translation>
    </message>
    <message>
        <source>Mientras el contenido esté publicado, el video no se puede eliminar: hay alumnos que lo compraron o pueden comprarlo. Podés:
• Moverlo a otra carpeta (no afecta al curso).
• Despublicar el contenido y recién ahí eliminarlo.</source>
        <translation>While the content is published the video can&apos;t be deleted: students have bought it or can buy it. You can:
• Move it to another folder (the course isn&apos;t affected).
• Unpublish the content, and delete it then.</translation>
    </message>
</context>
<context>
    <name>FolderImport</name>
    <message>
        <source>No se encontró la carpeta &quot;%1&quot;.</source>
        <translation>The folder &quot;%1&quot; wasn&apos;t found.</translation>
    </message>
    <message>
        <source>Elegí una carpeta, no la raíz de un disco.</source>
        <translation>Choose a folder, not a whole disk.</translation>
    </message>
    <message>
        <source>La carpeta no tiene videos (.mp4, .mov o .webm).</source>
        <translation>The folder has no videos (.mp4, .mov or .webm).</translation>
    </message>
    <message>
        <source>No se pudo crear la carpeta &quot;%1&quot;.</source>
        <translation>The folder &quot;%1&quot; couldn&apos;t be created.</translation>
    </message>
    <message>
        <source>El archivo &quot;%1&quot; supera el límite de 2 GB (tamaño: %2 MB).</source>
        <translation>The file &quot;%1&quot; is over the limit of 2 GB (size: %2 MB).</translation>
    </message>
</context>
<context>
    <name>ImportFolderDialog</name>
    <message>
        <source>Importar carpeta</source>
        <translation>Import folder</translation>
    </message>
    <message numerus="yes">
        <source>Importar %n videos</source>
        <translation>
            <numerusform>Import %n video</numerusform>
            <numerusform>Import %n videos</numerusform>
        </translation>
    </message>
    <message>
        <source>Crear carpetas</source>
        <translation>Create folders</translation>
    </message>
    <message numerus="yes">
        <source>%n videos para subir (%1)</source>
        <translation>
            <numerusform>%n video to upload (%1)</numerusform>
            <numerusform>%n videos to upload (%1)</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n ya están en tu biblioteca y se saltean</source>
        <translation>
            <numerusform>%n is already in your library and is skipped</numerusform>
            <numerusform>%n are already in your library and are skipped</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n se están subiendo ahora y se saltean</source>
        <translation>
            <numerusform>%n is being uploaded now and is skipped</numerusform>
            <numerusform>%n are being uploaded now and are skipped</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n quedaron a medias y se suben de nuevo</source>
        <translation>
            <numerusform>%n was left unfinished and is uploaded again</numerusform>
            <numerusform>%n were left unfinished and are uploaded again</numerusform>
        </translation>
    </message>
    <message>
        <source>Superan 2 GB y no se suben:</source>
        <translation>Over 2 GB, so not uploaded:</translation>
    </message>
    <message>
        <source>No se pudieron leer:</source>
        <translation>These couldn&apos;t be read:</translation>
    </message>
    <message>
        <source>&quot;%1&quot; se crea con la misma estructura que en tu computadora.</source>
        <translation>&quot;%1&quot; is created with the same structure as on your computer.</translation>
    </message>
    <message numerus="yes">
        <source>y %n más</source>
        <translation>
            <numerusform>and %n more</numerusform>
            <numerusform>and %n more</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n carpetas, dentro de %1</source>
        <translation>
            <numerusform>%n folder, in %1</numerusform>
            <numerusform>%n folders, in %1</numerusform>
        </translation>
    </message>
    <message>
        <source>Los videos se suben de a uno. Dejá la app abierta y que la computadora no se suspenda hasta que termine. Si se corta, volvé a importar la misma carpeta en el mismo lugar: saltea lo que ya se subió.</source>
        <translation>Videos are uploaded one by one. Leave the app open, and don&apos;t let the computer sleep until it&apos;s done. If it&apos;s interrupted, import the same folder to the same place again: what was already uploaded is skipped.</translation>
    </message>
</context>
<context>
    <name>UploadSummary</name>
    <message numerus="yes">
        <source>%n en cola</source>
        <translation>
            <numerusform>%n waiting</numerusform>
            <numerusform>%n waiting</numerusform>
        </translation>
    </message>
    <message>
        <source>%1 pendientes</source>
        <translation>%1 to go</translation>
    </message>
    <message numerus="yes">
        <source>%n con error</source>
        <translation>
            <numerusform>%n failed</numerusform>
            <numerusform>%n failed</numerusform>
        </translation>
    </message>
    <message>
        <source>dejá la app abierta</source>
        <translation>leave the app open</translation>
    </message>
    <message>
        <source>Reintentar errores</source>
        <translation>Retry those that failed</translation>
    </message>
    <message>
        <source>Ver errores</source>
        <translation>Show errors</translation>
    </message>
    <message>
        <source>Subiendo &quot;%2&quot; %1 %</source>
        <translation>Uploading &quot;%2&quot; %1%</translation>
    </message>
</context>
<context>
    <name>VideoCourses</name>
    <message>
        <source>Este video no está asignado a ningún curso.</source>
        <translation>No course uses this video.</translation>
    </message>
    <message numerus="yes">
        <source>%n cursos de otras instituciones. Ya no tenés acceso a sus datos, pero el video sigue en uso ahí.</source>
        <translation>
            <numerusform>One course of another institution. You no longer see its details, but the video is still used there.</numerusform>
            <numerusform>%n courses of other institutions. You no longer see their details, but the video is still used there.</numerusform>
        </translation>
    </message>
    <message>
        <source>Todavía no se pudieron leer todos los cursos que lo usan.</source>
        <translation>The courses that use it couldn&apos;t all be read yet.</translation>
    </message>
</context>
<context>
    <name>VideoDetailDialog</name>
    <message>
        <source>Tamaño</source>
        <translation>Size</translation>
    </message>
    <message>
        <source>Subido</source>
        <translation>Uploaded</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>Disponible</source>
        <translation>Available</translation>
    </message>
    <message>
        <source>Asignado a</source>
        <translation>Used in</translation>
    </message>
    <message>
        <source>En uso en %1. Un video que usa un curso de una institución no se puede eliminar; sí se puede mover.</source>
        <translation>In use in %1. A video that an institution&apos;s course uses can&apos;t be deleted; it can be moved.</translation>
    </message>
    <message>
        <source>En uso en %1. No se puede eliminar mientras esté a la venta; sí se puede mover.</source>
        <translation>In use in %1. It can&apos;t be deleted while it is on sale, but it can be moved.</translation>
    </message>
    <message>
        <source>Bloqueado</source>
        <translation>Locked</translation>
    </message>
</context>
<context>
    <name>VideoLibrary</name>
    <message>
        <source>Mis videos</source>
        <translation>My videos</translation>
    </message>
    <message>
        <source>crear la carpeta</source>
        <translation>create the folder</translation>
    </message>
    <message>
        <source>renombrar la carpeta</source>
        <translation>rename the folder</translation>
    </message>
    <message>
        <source>Una carpeta no puede ir dentro de sí misma.</source>
        <translation>A folder can&apos;t go into itself.</translation>
    </message>
    <message>
        <source>mover la carpeta</source>
        <translation>move the folder</translation>
    </message>
    <message>
        <source>eliminar la carpeta</source>
        <translation>delete the folder</translation>
    </message>
    <message>
        <source>renombrar el video</source>
        <translation>rename the video</translation>
    </message>
    <message>
        <source>mover el video</source>
        <translation>move the video</translation>
    </message>
</context>
<context>
    <name>VideoLibraryScreen</name>
    <message>
        <source>Subiendo %1 %</source>
        <translation>Uploading %1%</translation>
    </message>
    <message>
        <source>Mis videos</source>
        <translation>My videos</translation>
    </message>
    <message>
        <source>No se pudo cargar tu biblioteca</source>
        <translation>Your library couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Carpeta vacía</source>
        <translation>Empty folder</translation>
    </message>
    <message>
        <source>Aún no hay videos</source>
        <translation>No videos yet</translation>
    </message>
    <message>
        <source>Subí videos sueltos, o una carpeta entera con todo lo que tiene adentro.</source>
        <translation>Upload single videos, or a whole folder with all that is in it.</translation>
    </message>
    <message>
        <source>Importar carpeta</source>
        <translation>Import folder</translation>
    </message>
    <message>
        <source>Seleccionar</source>
        <translation>Select</translation>
    </message>
    <message>
        <source>Nueva subcarpeta</source>
        <translation>New subfolder</translation>
    </message>
    <message>
        <source>Nueva carpeta</source>
        <translation>New folder</translation>
    </message>
    <message>
        <source>Subir videos</source>
        <translation>Upload videos</translation>
    </message>
    <message>
        <source>Seleccionar todo</source>
        <translation>Select all</translation>
    </message>
    <message>
        <source>Mover a carpeta</source>
        <translation>Move to folder</translation>
    </message>
    <message>
        <source>Eliminar (%1)</source>
        <translation>Delete (%1)</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message numerus="yes">
        <source>%n seleccionados</source>
        <translation>
            <numerusform>%n selected</numerusform>
            <numerusform>%n selected</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n bloqueados</source>
        <translation>
            <numerusform>%n locked</numerusform>
            <numerusform>%n locked</numerusform>
        </translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>Formato</source>
        <translation>Format</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>Hay alumnos que lo usan: en %1</source>
        <translation>Students use it: in %1</translation>
    </message>
    <message>
        <source>Ver detalle</source>
        <translation>View details</translation>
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
        <source>Renombrar video</source>
        <translation>Rename video</translation>
    </message>
    <message>
        <source>Ver cursos que lo usan</source>
        <translation>Courses that use it</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Try again</translation>
    </message>
    <message>
        <source>Cancelar subida</source>
        <translation>Cancel upload</translation>
    </message>
    <message>
        <source>¿Cancelar la subida de &quot;%1&quot;?</source>
        <translation>Cancel the upload of &quot;%1&quot;?</translation>
    </message>
    <message>
        <source>Seguir subiendo</source>
        <translation>Keep uploading</translation>
    </message>
    <message>
        <source>Quitar de la lista</source>
        <translation>Remove from the list</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Delete</translation>
    </message>
    <message>
        <source>Entendido</source>
        <translation>Got it</translation>
    </message>
    <message>
        <source>Videos que no se subieron</source>
        <translation>Videos that weren&apos;t uploaded</translation>
    </message>
    <message>
        <source>Fecha</source>
        <translation>Date</translation>
    </message>
    <message>
        <source>Descargar original</source>
        <translation>Download original</translation>
    </message>
    <message>
        <source>Descarga de originales disponible próximamente.</source>
        <translation>Downloading originals will be available soon.</translation>
    </message>
    <message>
        <source>Salteados por estar en contenido publicado:</source>
        <translation>Skipped because they are in published content:</translation>
    </message>
</context>
<context>
    <name>VideoLibraryScreenState</name>
    <message>
        <source>Mis videos</source>
        <translation>My videos</translation>
    </message>
    <message numerus="yes">
        <source>%n videos movidos.</source>
        <translation>
            <numerusform>%n video moved.</numerusform>
            <numerusform>%n videos moved.</numerusform>
        </translation>
    </message>
    <message>
        <source>Se movieron %1 de %2 videos.</source>
        <translation>%1 of %2 videos were moved.</translation>
    </message>
    <message>
        <source>No se pudo verificar qué videos están en cursos publicados; no se eliminó ninguno.</source>
        <translation>It couldn&apos;t be checked which videos are in published courses; none was deleted.</translation>
    </message>
    <message>
        <source>%1: en %2</source>
        <translation>%1: in %2</translation>
    </message>
    <message>
        <source>%1: en «%2»</source>
        <translation>%1: in “%2”</translation>
    </message>
    <message>
        <source>Eliminando videos (%1 de %2)…</source>
        <translation>Deleting videos (%1 of %2)…</translation>
    </message>
    <message numerus="yes">
        <source>%n videos eliminados.</source>
        <translation>
            <numerusform>%n video deleted.</numerusform>
            <numerusform>%n videos deleted.</numerusform>
        </translation>
    </message>
    <message>
        <source>Se eliminaron %1 de %2 videos.</source>
        <translation>%1 of %2 videos were deleted.</translation>
    </message>
    <message>
        <source>Hay una importación armando carpetas. Esperá a que termine para eliminar.</source>
        <translation>An import is creating folders. Wait until it is done before you delete.</translation>
    </message>
    <message numerus="yes">
        <source>Hay %n subidas en curso hacia esta carpeta. Esperá a que terminen o cancelalas antes de eliminarla.</source>
        <translation>
            <numerusform>%n video is on its way into this folder. Wait until it is there or cancel it before you delete the folder.</numerusform>
            <numerusform>%n videos are on their way into this folder. Wait until they are there or cancel them before you delete the folder.</numerusform>
        </translation>
    </message>
    <message>
        <source>Moviendo videos (%1 de %2)…</source>
        <translation>Moving videos (%1 of %2)…</translation>
    </message>
    <message>
        <source>Carpeta &quot;%1&quot; eliminada.</source>
        <translation>Folder &quot;%1&quot; deleted.</translation>
    </message>
    <message numerus="yes">
        <source>%n videos movidos a &quot;%1&quot;.</source>
        <translation>
            <numerusform>%n video moved to &quot;%1&quot;.</numerusform>
            <numerusform>%n videos moved to &quot;%1&quot;.</numerusform>
        </translation>
    </message>
    <message>
        <source>Subir videos</source>
        <translation>Upload videos</translation>
    </message>
    <message>
        <source>Videos (%1)</source>
        <translation>Videos (%1)</translation>
    </message>
    <message>
        <source>Elegí la carpeta a importar</source>
        <translation>Choose the folder to import</translation>
    </message>
    <message>
        <source>Tu biblioteca todavía no se pudo leer. Reintentá en un momento.</source>
        <translation>Your library couldn&apos;t be read yet. Try again in a moment.</translation>
    </message>
    <message>
        <source>Ya hay una importación armándose. Esperá a que termine.</source>
        <translation>An import is already under way. Wait until it is done.</translation>
    </message>
    <message>
        <source>Creando carpetas (%1 de %2)…</source>
        <translation>Creating folders (%1 of %2)…</translation>
    </message>
    <message numerus="yes">
        <source>%n videos en la cola. Se suben de a uno; dejá la app abierta hasta que termine.</source>
        <translation>
            <numerusform>%n video is waiting. Leave the app open until it is done.</numerusform>
            <numerusform>%n videos are waiting. They go up one by one; leave the app open until it is done.</numerusform>
        </translation>
    </message>
    <message>
        <source>Carpetas creadas. No había videos nuevos para subir.</source>
        <translation>Folders created. There were no new videos to upload.</translation>
    </message>
    <message>
        <source>Preparando…</source>
        <translation>Preparing…</translation>
    </message>
    <message>
        <source>&quot;%1&quot; está en uso en %2.</source>
        <translation>&quot;%1&quot; is in use in %2.</translation>
    </message>
</context>
<context>
    <name>VideoUsageDialog</name>
    <message>
        <source>Cursos que usan &quot;%1&quot;</source>
        <translation>Courses that use &quot;%1&quot;</translation>
    </message>
</context>
<context>
    <name>VideoUse</name>
    <message>
        <source>publicado</source>
        <translation>published</translation>
    </message>
    <message>
        <source>en programa publicado</source>
        <translation>in a published programme</translation>
    </message>
    <message>
        <source>en carrera publicada</source>
        <translation>in a published degree</translation>
    </message>
    <message>
        <source>curso de una institución</source>
        <translation>an institution&apos;s course</translation>
    </message>
    <message>
        <source>curso de %1</source>
        <translation>course of %1</translation>
    </message>
    <message>
        <source>«%1» (%2)</source>
        <translation>“%1” (%2)</translation>
    </message>
    <message>
        <source>Capítulo %1</source>
        <translation>Chapter %1</translation>
    </message>
    <message>
        <source>Paso %1</source>
        <translation>Step %1</translation>
    </message>
</context>
</TS>
