<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>ArticleStepEditor</name>
    <message>
        <source>Escribí el contenido del artículo...</source>
        <translation>Write the article&apos;s content...</translation>
    </message>
</context>
<context>
    <name>AssignmentStepEditor</name>
    <message>
        <source>Título del trabajo práctico</source>
        <translation>Title of the assignment</translation>
    </message>
    <message>
        <source>Sin título, los alumnos no lo ven.</source>
        <translation>Without a title students don&apos;t see it.</translation>
    </message>
    <message>
        <source>Consigna</source>
        <translation>Instructions</translation>
    </message>
    <message>
        <source>Qué hay que entregar y cómo se corrige…</source>
        <translation>What to hand in and how it is graded…</translation>
    </message>
    <message>
        <source>Fecha de entrega</source>
        <translation>Deadline</translation>
    </message>
    <message>
        <source>Sin límite</source>
        <translation>No limit</translation>
    </message>
    <message>
        <source>Por fecha</source>
        <translation>By date</translation>
    </message>
    <message>
        <source>Por tiempo de acceso</source>
        <translation>By time of access</translation>
    </message>
    <message>
        <source>Hasta el</source>
        <translation>Until</translation>
    </message>
    <message>
        <source>Días desde que empieza</source>
        <translation>Days from the start</translation>
    </message>
    <message>
        <source>Ingresá un número de días.</source>
        <translation>Enter a number of days.</translation>
    </message>
    <message>
        <source>Puede seguir sin entregar</source>
        <translation>Can go on without handing in</translation>
    </message>
    <message>
        <source>Los alumnos avanzan en el curso y lo entregan después.</source>
        <translation>Students go on with the course and hand it in later.</translation>
    </message>
    <message>
        <source>Obligatorio para el certificado</source>
        <translation>Required for the certificate</translation>
    </message>
    <message>
        <source>Material descargable</source>
        <translation>Material to download</translation>
    </message>
    <message>
        <source>Guardar trabajo práctico</source>
        <translation>Save assignment</translation>
    </message>
    <message>
        <source>Cambios sin guardar</source>
        <translation>Unsaved changes</translation>
    </message>
    <message>
        <source>Guardado</source>
        <translation>Saved</translation>
    </message>
    <message>
        <source>Trabajo práctico guardado en el curso.</source>
        <translation>Assignment saved in the course.</translation>
    </message>
    <message numerus="yes">
        <source>%n días desde que empieza</source>
        <translation>
            <numerusform>%n day after starting</numerusform>
            <numerusform>%n days after starting</numerusform>
        </translation>
    </message>
    <message>
        <source>Los alumnos tienen que aprobarlo para terminar el curso y recibir el certificado.</source>
        <translation>Students have to pass it to finish the course and get the certificate.</translation>
    </message>
</context>
<context>
    <name>ChapterEditor</name>
    <message>
        <source>Nombre del capítulo</source>
        <translation>Chapter name</translation>
    </message>
    <message>
        <source>Por ejemplo, Primeros pasos</source>
        <translation>For example, First steps</translation>
    </message>
    <message>
        <source>Imagen del capítulo</source>
        <translation>Chapter image</translation>
    </message>
    <message>
        <source>En el Store se ve detrás de sus pasos. PNG, JPG o WEBP, hasta 3 MB.</source>
        <translation>The Store shows it behind its steps. PNG, JPG or WEBP, up to 3 MB.</translation>
    </message>
    <message>
        <source>Capítulo</source>
        <translation>Chapter</translation>
    </message>
    <message>
        <source>Eliminar capítulo</source>
        <translation>Delete chapter</translation>
    </message>
    <message>
        <source>Imagen quitada</source>
        <translation>Image removed</translation>
    </message>
</context>
<context>
    <name>ChapterPictureState</name>
    <message>
        <source>La imagen del capítulo no se guardó.</source>
        <translation>The chapter&apos;s image wasn&apos;t saved.</translation>
    </message>
</context>
<context>
    <name>CourseBuilderScreen</name>
    <message>
        <source>Enviar a revisión</source>
        <translation>Send for review</translation>
    </message>
    <message>
        <source>Tu institución lo revisa antes de publicarlo. Hasta que responda, no vas a poder editarlo.</source>
        <translation>Your institution reviews it before publishing. Until it answers you can&apos;t edit it.</translation>
    </message>
    <message>
        <source>Descartar los cambios</source>
        <translation>Discard changes</translation>
    </message>
    <message>
        <source>El curso queda como está publicado. Lo que cambiaste en el borrador se pierde.</source>
        <translation>The course stays as it is published. What you changed in the draft is lost.</translation>
    </message>
    <message>
        <source>Volver</source>
        <translation>Back</translation>
    </message>
    <message>
        <source>No se pudo abrir el curso</source>
        <translation>The course couldn&apos;t be opened</translation>
    </message>
    <message>
        <source>Guardado</source>
        <translation>Saved</translation>
    </message>
    <message>
        <source>Guardando…</source>
        <translation>Saving…</translation>
    </message>
    <message>
        <source>Cambios sin guardar</source>
        <translation>Unsaved changes</translation>
    </message>
    <message>
        <source>Vista previa</source>
        <translation>Preview</translation>
    </message>
    <message>
        <source>Editar en un borrador</source>
        <translation>Edit in a draft</translation>
    </message>
    <message>
        <source>Más acciones</source>
        <translation>More actions</translation>
    </message>
    <message>
        <source>Guardar ahora</source>
        <translation>Save now</translation>
    </message>
    <message>
        <source>Deshacer</source>
        <translation>Undo</translation>
    </message>
    <message>
        <source>Rehacer</source>
        <translation>Redo</translation>
    </message>
    <message>
        <source>Tu institución pidió cambios</source>
        <translation>Your institution asked for changes</translation>
    </message>
    <message>
        <source>«%1» también cambió en otro lugar</source>
        <translation>“%1” was also changed elsewhere</translation>
    </message>
    <message>
        <source>Elegí qué versión queda. Hasta entonces no se guarda nada.</source>
        <translation>Choose which version stays. Until then nothing is saved.</translation>
    </message>
    <message>
        <source>Dejar la mía</source>
        <translation>Keep mine</translation>
    </message>
    <message>
        <source>Usar la otra</source>
        <translation>Use the other one</translation>
    </message>
    <message>
        <source>Tus últimos cambios no se guardaron</source>
        <translation>Your last changes weren&apos;t saved</translation>
    </message>
    <message>
        <source>El curso entró en revisión mientras escribías. Tus últimos cambios se guardan cuando se pueda volver a editar.</source>
        <translation>The course went to review while you were writing. Your last changes will be saved once it can be edited again.</translation>
    </message>
    <message>
        <source>Empezá por el primer paso</source>
        <translation>Start with the first step</translation>
    </message>
    <message>
        <source>Este curso todavía no tiene contenido</source>
        <translation>This course has no content yet</translation>
    </message>
    <message>
        <source>Un curso tiene capítulos, y cada capítulo, pasos: videos, artículos, trabajos prácticos y más.</source>
        <translation>A course has chapters, and each chapter has steps: videos, articles, assignments and more.</translation>
    </message>
    <message>
        <source>Este curso es de contenido fijo y tiene alumnos: podés cambiar lo que dice cada paso, pero no agregar, quitar ni mover.</source>
        <translation>This course has fixed content and students: you can change what each step says, but not add, remove or move any.</translation>
    </message>
    <message>
        <source>Configuración del curso</source>
        <translation>Course settings</translation>
    </message>
    <message>
        <source>Transferir a institución</source>
        <translation>Transfer to an institution</translation>
    </message>
    <message>
        <source>Crear tu institución</source>
        <translation>Create your institution</translation>
    </message>
    <message>
        <source>Le ofreciste este curso a una institución. Hasta que responda no se puede editar.</source>
        <translation>You offered this course to an institution. It can&apos;t be edited until the institution answers.</translation>
    </message>
    <message>
        <source>Cancelar envío</source>
        <translation>Withdraw offer</translation>
    </message>
    <message>
        <source>Presentación en el Store</source>
        <translation>Presentation in the Store</translation>
    </message>
    <message>
        <source>Este curso está en la papelera. Para editarlo, recuperalo en «Mis cursos».</source>
        <translation>This course is in the trash. To edit it, recover it in “My courses”.</translation>
    </message>
    <message>
        <source>Este curso está archivado. Para editarlo, restauralo en «Mis cursos».</source>
        <translation>This course is archived. To edit it, restore it in “My courses”.</translation>
    </message>
    <message>
        <source>Tus últimos cambios se guardan cuando el curso se pueda volver a editar.</source>
        <translation>Your latest changes are saved once the course can be edited again.</translation>
    </message>
    <message>
        <source>El curso queda como está publicado. Se pierde lo que cambiaste en el borrador, y lo que haya cambiado %1.</source>
        <translation>The course stays as it is published. What you changed in the draft is lost, and so is whatever %1 changed.</translation>
    </message>
    <message>
        <source>otra persona</source>
        <translation>somebody else</translation>
    </message>
    <message>
        <source>El curso está publicado. Tus últimos cambios se guardan en cuanto lo edites en un borrador.</source>
        <translation>The course is published. Your last changes are saved as soon as you edit it in a draft.</translation>
    </message>
    <message>
        <source>Agregar paso</source>
        <translation>Add step</translation>
    </message>
    <message>
        <source>Este curso es de contenido fijo y ya tiene alumnos: el borrador solo se puede enviar con los capítulos y pasos que están publicados.</source>
        <translation>This course has fixed content and already has students: the draft can only be sent with the chapters and steps that are published.</translation>
    </message>
    <message>
        <source>Volver a los publicados</source>
        <translation>Go back to the published ones</translation>
    </message>
</context>
<context>
    <name>CourseBuilderScreenState</name>
    <message>
        <source>Capítulo eliminado</source>
        <translation>Chapter deleted</translation>
    </message>
    <message>
        <source>Paso eliminado</source>
        <translation>Step deleted</translation>
    </message>
    <message>
        <source>Deshacer</source>
        <translation>Undo</translation>
    </message>
    <message>
        <source>Todavía hay cambios sin guardar. Guardalos y volvé a enviarlo.</source>
        <translation>There are still unsaved changes. Save them and send it again.</translation>
    </message>
    <message>
        <source>Enviado a revisión</source>
        <translation>Sent for review</translation>
    </message>
    <message>
        <source>El curso todavía no está aprobado: se edita sin borrador.</source>
        <translation>The course isn&apos;t approved yet: it is edited without a draft.</translation>
    </message>
    <message>
        <source>Este curso ya tiene un borrador. Volvé a abrirlo para verlo.</source>
        <translation>This course already has a draft. Open it again to see it.</translation>
    </message>
    <message>
        <source>Este curso es de contenido fijo y tiene alumnos: no se pueden agregar, quitar ni mover capítulos o pasos.</source>
        <translation>This course has fixed content and students: chapters and steps can&apos;t be added, removed or moved.</translation>
    </message>
    <message>
        <source>Este borrador ya no existe.</source>
        <translation>This draft no longer exists.</translation>
    </message>
    <message>
        <source>El borrador cambió de estado. Volvé a abrir el curso.</source>
        <translation>The draft&apos;s status has changed. Open the course again.</translation>
    </message>
    <message>
        <source>No tenés permiso para hacer esto en este curso.</source>
        <translation>You aren&apos;t allowed to do this in this course.</translation>
    </message>
    <message>
        <source>Elegí un video</source>
        <translation>Choose a video</translation>
    </message>
    <message>
        <source>Videos (%1)</source>
        <translation>Videos (%1)</translation>
    </message>
    <message>
        <source>El curso cambió de estado mientras tanto. No se envió nada.</source>
        <translation>The course&apos;s status changed meanwhile. Nothing was sent.</translation>
    </message>
    <message>
        <source>Un video nuevo todavía se está subiendo: por ahora queda el anterior.</source>
        <translation>A new video is still being uploaded: the previous one stays for now.</translation>
    </message>
    <message>
        <source>«%1» sigue en el curso: cambió en otro lugar mientras lo eliminabas.</source>
        <translation>“%1” is still in the course: it was changed elsewhere while you were deleting it.</translation>
    </message>
    <message>
        <source>«%1» se eliminó en otro lugar.</source>
        <translation>“%1” was deleted elsewhere.</translation>
    </message>
    <message>
        <source>Cambios de otra persona, o de otra ventana</source>
        <translation>Changes by somebody else, or from another window</translation>
    </message>
    <message>
        <source>Quedó la otra versión</source>
        <translation>The other version was kept</translation>
    </message>
    <message>
        <source>Quedó tu versión</source>
        <translation>Your version was kept</translation>
    </message>
    <message>
        <source>El borrador ya no está: se descartó o se publicó en otro lugar.</source>
        <translation>The draft is gone: it was discarded or published elsewhere.</translation>
    </message>
    <message>
        <source>El borrador tiene los capítulos y pasos publicados</source>
        <translation>The draft has the published chapters and steps</translation>
    </message>
</context>
<context>
    <name>CourseDocument</name>
    <message>
        <source>Sin título</source>
        <translation>Untitled</translation>
    </message>
    <message>
        <source>Este curso ya no existe, o no tenés permiso para verlo.</source>
        <translation>This course no longer exists, or you aren&apos;t allowed to see it.</translation>
    </message>
    <message>
        <source>No se pudo leer el contenido del curso.</source>
        <translation>The course&apos;s content couldn&apos;t be read.</translation>
    </message>
    <message>
        <source>No se pudo guardar el contenido: sin permisos para editar este curso.</source>
        <translation>The content couldn&apos;t be saved: you aren&apos;t allowed to edit this course.</translation>
    </message>
    <message>
        <source>Lo último que cambiaste en «%1» también cambió en otro lugar. Abrilo para elegir qué versión queda.</source>
        <translation>What you last changed in “%1” was also changed elsewhere. Open it to choose which version stays.</translation>
    </message>
    <message>
        <source>Abrir</source>
        <translation>Open</translation>
    </message>
    <message>
        <source>Todavía no se pudieron leer tus videos, y los alumnos no pueden ver los que agregaste.</source>
        <translation>Your videos couldn&apos;t be read yet, and students can&apos;t watch the ones you added.</translation>
    </message>
    <message>
        <source>enviar el curso a revisión</source>
        <translation>send the course for review</translation>
    </message>
    <message>
        <source>descartar el borrador</source>
        <translation>discard the draft</translation>
    </message>
    <message>
        <source>Archivos y enlaces del curso</source>
        <translation>Course files and links</translation>
    </message>
    <message>
        <source>El curso cambió en este momento. Revisalo y volvé a intentarlo.</source>
        <translation>The course has just changed. Check it and try again.</translation>
    </message>
    <message>
        <source>Configuración del curso</source>
        <translation>Course settings</translation>
    </message>
    <message>
        <source>[imagen]</source>
        <translation>[picture]</translation>
    </message>
    <message>
        <source>[grabación]</source>
        <translation>[recording]</translation>
    </message>
</context>
<context>
    <name>CourseFilesState</name>
    <message>
        <source>Paso %1</source>
        <translation>Step %1</translation>
    </message>
</context>
<context>
    <name>CourseMaterialEditor</name>
    <message>
        <source>Archivos del curso</source>
        <translation>Course files</translation>
    </message>
    <message>
        <source>Título</source>
        <translation>Title</translation>
    </message>
    <message>
        <source>Dirección</source>
        <translation>Address</translation>
    </message>
    <message>
        <source>Tiene que empezar con https://</source>
        <translation>It has to begin with https://</translation>
    </message>
    <message>
        <source>Descripción</source>
        <translation>Description</translation>
    </message>
    <message>
        <source>Quitar enlace</source>
        <translation>Remove link</translation>
    </message>
    <message>
        <source>Agregar enlace</source>
        <translation>Add link</translation>
    </message>
    <message>
        <source>La carpeta &quot;%2&quot; deja de estar en el paso &quot;%1&quot; y en la pestaña Archivos. La carpeta y sus archivos siguen en Recursos.</source>
        <translation>The folder &quot;%2&quot; is no longer in the step &quot;%1&quot; or in the Files tab. The folder and its files stay in Resources.</translation>
    </message>
    <message>
        <source>&quot;%2&quot; deja de estar en el paso &quot;%1&quot; y en la pestaña Archivos. El archivo sigue en Recursos.</source>
        <translation>&quot;%2&quot; is no longer in the step &quot;%1&quot; or in the Files tab. The file stays in Resources.</translation>
    </message>
    <message>
        <source>Quitar del paso</source>
        <translation>Remove from the step</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remove</translation>
    </message>
    <message>
        <source>Archivos de los pasos</source>
        <translation>Files of the steps</translation>
    </message>
    <message>
        <source>Buscar por archivo o paso</source>
        <translation>Search by file or step</translation>
    </message>
    <message>
        <source>Ningún archivo coincide.</source>
        <translation>No file matches.</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>archivo</source>
        <translation>file</translation>
    </message>
    <message>
        <source>Paso</source>
        <translation>Step</translation>
    </message>
    <message>
        <source>Quitar %1</source>
        <translation>Remove %1</translation>
    </message>
    <message>
        <source>Buscar enlaces</source>
        <translation>Search links</translation>
    </message>
    <message>
        <source>Ningún enlace coincide.</source>
        <translation>No link matches.</translation>
    </message>
    <message>
        <source>Enlace %1</source>
        <translation>Link %1</translation>
    </message>
    <message>
        <source>Sin enlaces</source>
        <translation>No links</translation>
    </message>
    <message>
        <source>Sin título, los alumnos no lo ven.</source>
        <translation>Without a title students don&apos;t see it.</translation>
    </message>
    <message>
        <source>Enlaces</source>
        <translation>Links</translation>
    </message>
    <message>
        <source>Carpeta quitada</source>
        <translation>Folder removed</translation>
    </message>
    <message>
        <source>Archivo quitado</source>
        <translation>File removed</translation>
    </message>
    <message>
        <source>Enlace quitado</source>
        <translation>Link removed</translation>
    </message>
</context>
<context>
    <name>CourseOutlineList</name>
    <message>
        <source>Eliminar capítulo</source>
        <translation>Delete chapter</translation>
    </message>
    <message numerus="yes">
        <source>Se eliminan también sus %n pasos, con lo que los alumnos hicieron en ellos.</source>
        <translation>
            <numerusform>Its %n step is deleted too, with what students did in it.</numerusform>
            <numerusform>Its %n steps are deleted too, with what students did in them.</numerusform>
        </translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Delete</translation>
    </message>
    <message>
        <source>Capítulos y pasos</source>
        <translation>Chapters and steps</translation>
    </message>
    <message>
        <source>Capítulo %1</source>
        <translation>Chapter %1</translation>
    </message>
    <message>
        <source>Paso %1</source>
        <translation>Step %1</translation>
    </message>
    <message numerus="yes">
        <source>%n pasos</source>
        <translation>
            <numerusform>%n step</numerusform>
            <numerusform>%n steps</numerusform>
        </translation>
    </message>
    <message>
        <source>Incompleto</source>
        <translation>Incomplete</translation>
    </message>
    <message>
        <source>Mostrar los pasos</source>
        <translation>Show the steps</translation>
    </message>
    <message>
        <source>Ocultar los pasos</source>
        <translation>Hide the steps</translation>
    </message>
    <message>
        <source>Agregar paso</source>
        <translation>Add step</translation>
    </message>
    <message>
        <source>Agregar capítulo</source>
        <translation>Add chapter</translation>
    </message>
    <message>
        <source>Archivos y enlaces del curso</source>
        <translation>Course files and links</translation>
    </message>
    <message>
        <source>Se mueven con Alt y las flechas</source>
        <translation>Alt and the arrow keys move them</translation>
    </message>
    <message>
        <source>Vista previa en el Store</source>
        <translation>Preview in the Store</translation>
    </message>
    <message>
        <source>%1, lugar %2 de %3</source>
        <translation>%1, place %2 of %3</translation>
    </message>
</context>
<context>
    <name>CourseStorePreview</name>
    <message>
        <source>Vista previa en el Store</source>
        <translation>Preview in the Store</translation>
    </message>
    <message>
        <source>Editar la presentación</source>
        <translation>Edit the presentation</translation>
    </message>
    <message>
        <source>En su página</source>
        <translation>On its page</translation>
    </message>
    <message>
        <source>Falta el banner horizontal.</source>
        <translation>The wide banner is missing.</translation>
    </message>
    <message numerus="yes">
        <source>%n clases</source>
        <translation>
            <numerusform>%n lesson</numerusform>
            <numerusform>%n lessons</numerusform>
        </translation>
    </message>
    <message>
        <source>Inscribirme</source>
        <translation>Enrol</translation>
    </message>
    <message>
        <source>En el Store</source>
        <translation>In the Store</translation>
    </message>
    <message>
        <source>Falta el póster.</source>
        <translation>The poster is missing.</translation>
    </message>
    <message>
        <source>En las listas de cursos</source>
        <translation>In course lists</translation>
    </message>
    <message>
        <source>Falta el ícono.</source>
        <translation>The icon is missing.</translation>
    </message>
    <message>
        <source>Instructor</source>
        <translation>Instructor</translation>
    </message>
    <message>
        <source>Qué vas a aprender</source>
        <translation>What you&apos;ll learn</translation>
    </message>
    <message>
        <source>Requisitos</source>
        <translation>Requirements</translation>
    </message>
    <message>
        <source>Contenido</source>
        <translation>Content</translation>
    </message>
    <message>
        <source>Todavía no hay capítulos.</source>
        <translation>There are no chapters yet.</translation>
    </message>
    <message>
        <source>Capítulo %1</source>
        <translation>Chapter %1</translation>
    </message>
</context>
<context>
    <name>DownloadStepEditor</name>
    <message>
        <source>Archivos</source>
        <translation>Files</translation>
    </message>
    <message>
        <source>Descripción</source>
        <translation>Description</translation>
    </message>
    <message>
        <source>Qué contienen los archivos y para qué sirven…</source>
        <translation>What the files contain and what they are for…</translation>
    </message>
</context>
<context>
    <name>LiveClassStepEditor</name>
    <message>
        <source>Título de la clase</source>
        <translation>Title of the class</translation>
    </message>
    <message>
        <source>Duración en minutos</source>
        <translation>Duration in minutes</translation>
    </message>
    <message>
        <source>Entre 15 y 480 minutos.</source>
        <translation>Between 15 and 480 minutes.</translation>
    </message>
    <message>
        <source>Qué van a ver / resolver en la clase…</source>
        <translation>What the class will show or solve…</translation>
    </message>
    <message>
        <source>Ej: Repaso de la unidad 3</source>
        <translation>E.g. Review of unit 3</translation>
    </message>
    <message>
        <source>Descripción / agenda (opcional)</source>
        <translation>Description / agenda (optional)</translation>
    </message>
    <message>
        <source>Permitir grabación de la clase</source>
        <translation>Allow the class to be recorded</translation>
    </message>
    <message>
        <source>A esta clase todavía no se entra desde Tavello: contales a tus alumnos cómo participar. Si la das en Zoom, Meet o Teams, usá una videoconferencia: su enlace queda en el curso.</source>
        <translation>This class can&apos;t be joined from Tavello yet: tell your students how to take part. If you give it on Zoom, Meet or Teams, use a video call: its link stays in the course.</translation>
    </message>
</context>
<context>
    <name>MeetingStepEditor</name>
    <message>
        <source>Elegir la grabación</source>
        <translation>Choose the recording</translation>
    </message>
    <message>
        <source>Elegir</source>
        <translation>Choose</translation>
    </message>
    <message>
        <source>URL de la sala</source>
        <translation>Address of the room</translation>
    </message>
    <message>
        <source>URL inválida. Usá un enlace http:// o https:// de una reunión.</source>
        <translation>Not a valid address. Use the http:// or https:// link of a meeting.</translation>
    </message>
    <message>
        <source>URL de videoconferencia detectada</source>
        <translation>Video meeting found</translation>
    </message>
    <message>
        <source>Reunión de %1 detectada</source>
        <translation>%1 meeting found</translation>
    </message>
    <message>
        <source>Duración en minutos</source>
        <translation>Duration in minutes</translation>
    </message>
    <message>
        <source>Ingresá un número de minutos.</source>
        <translation>Enter a number of minutes.</translation>
    </message>
    <message>
        <source>Código de acceso (opcional)</source>
        <translation>Passcode (optional)</translation>
    </message>
    <message>
        <source>El de la sala, si tiene</source>
        <translation>The room&apos;s passcode, if it has one</translation>
    </message>
    <message>
        <source>Descripción / agenda (opcional)</source>
        <translation>Description / agenda (optional)</translation>
    </message>
    <message>
        <source>Qué van a ver / resolver en la clase…</source>
        <translation>What the class will show or solve…</translation>
    </message>
    <message>
        <source>Notas previas al alumno (opcional)</source>
        <translation>Notes for students beforehand (optional)</translation>
    </message>
    <message>
        <source>Qué debe traer / preparar / repasar antes de la clase…</source>
        <translation>What to bring, prepare or review before the class…</translation>
    </message>
    <message>
        <source>Grabación de la clase</source>
        <translation>Recording of the class</translation>
    </message>
    <message>
        <source>No hay grabación asociada. Subí el video a &quot;Mis videos&quot; y después asocialo acá.</source>
        <translation>There is no recording yet. Upload the video to &quot;My videos&quot;, then add it here.</translation>
    </message>
    <message>
        <source>Grabación asociada (video %1).</source>
        <translation>Recording: %1.</translation>
    </message>
    <message>
        <source>Asociar grabación</source>
        <translation>Add a recording</translation>
    </message>
    <message>
        <source>Cambiar</source>
        <translation>Change</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remove</translation>
    </message>
    <message>
        <source>Quitar la grabación</source>
        <translation>Remove the recording</translation>
    </message>
    <message>
        <source>Grabación quitada</source>
        <translation>Recording removed</translation>
    </message>
</context>
<context>
    <name>QuizQuestionEditor</name>
    <message>
        <source>Pregunta %1</source>
        <translation>Question %1</translation>
    </message>
    <message>
        <source>Tipo de pregunta</source>
        <translation>Kind of question</translation>
    </message>
    <message>
        <source>Una correcta</source>
        <translation>One right answer</translation>
    </message>
    <message>
        <source>Varias correctas</source>
        <translation>Several right answers</translation>
    </message>
    <message>
        <source>Un número</source>
        <translation>A number</translation>
    </message>
    <message>
        <source>Texto libre, sin nota</source>
        <translation>Free text, not graded</translation>
    </message>
    <message>
        <source>Subir la pregunta</source>
        <translation>Move question up</translation>
    </message>
    <message>
        <source>Bajar la pregunta</source>
        <translation>Move question down</translation>
    </message>
    <message>
        <source>Eliminar la pregunta</source>
        <translation>Delete question</translation>
    </message>
    <message>
        <source>Escribí la pregunta…</source>
        <translation>Write the question…</translation>
    </message>
    <message>
        <source>La opción %1 es correcta</source>
        <translation>Option %1 is right</translation>
    </message>
    <message>
        <source>Opción %1</source>
        <translation>Option %1</translation>
    </message>
    <message>
        <source>Quitar la opción %1</source>
        <translation>Remove option %1</translation>
    </message>
    <message>
        <source>Agregar opción</source>
        <translation>Add option</translation>
    </message>
    <message>
        <source>Respuesta correcta</source>
        <translation>Right answer</translation>
    </message>
    <message>
        <source>Ingresá un número.</source>
        <translation>Enter a number.</translation>
    </message>
    <message>
        <source>Incompleta</source>
        <translation>Incomplete</translation>
    </message>
    <message>
        <source>Marcá con el círculo la opción correcta.</source>
        <translation>Mark the right option with its circle.</translation>
    </message>
    <message>
        <source>Marcá todas las opciones correctas.</source>
        <translation>Mark every right option.</translation>
    </message>
    <message>
        <source>%1 (correcta)</source>
        <translation>%1 (right)</translation>
    </message>
    <message>
        <source>Opción quitada</source>
        <translation>Option removed</translation>
    </message>
</context>
<context>
    <name>QuizStepEditor</name>
    <message>
        <source>Se aprueba con (%)</source>
        <translation>Passing grade (%)</translation>
    </message>
    <message>
        <source>Entre 1 y 100.</source>
        <translation>Between 1 and 100.</translation>
    </message>
    <message>
        <source>Intentos</source>
        <translation>Attempts</translation>
    </message>
    <message>
        <source>Sin límite</source>
        <translation>No limit</translation>
    </message>
    <message>
        <source>Ingresá un número.</source>
        <translation>Enter a number.</translation>
    </message>
    <message>
        <source>Agregar pregunta</source>
        <translation>Add question</translation>
    </message>
    <message>
        <source>Pregunta eliminada</source>
        <translation>Question deleted</translation>
    </message>
</context>
<context>
    <name>StepEditor</name>
    <message>
        <source>Eliminar paso</source>
        <translation>Delete step</translation>
    </message>
    <message>
        <source>Nombre del paso</source>
        <translation>Step name</translation>
    </message>
    <message>
        <source>Cómo lo ven los alumnos en la lista</source>
        <translation>How students see it in the list</translation>
    </message>
    <message>
        <source>Este tipo de paso ya no se edita. Podés moverlo o eliminarlo.</source>
        <translation>This kind of step can no longer be edited. You can move or delete it.</translation>
    </message>
    <message>
        <source>Prerequisito</source>
        <translation>Required</translation>
    </message>
    <message>
        <source>Los alumnos tienen que completarlo para terminar el curso.</source>
        <translation>Students have to complete it to finish the course.</translation>
    </message>
    <message>
        <source>Si el curso se hace en orden, los alumnos tienen que entregarlo para seguir.</source>
        <translation>If the course is taken in order, students have to hand it in to go on.</translation>
    </message>
</context>
<context>
    <name>StepFiles</name>
    <message>
        <source>Quitar %1</source>
        <translation>Remove %1</translation>
    </message>
    <message>
        <source>Sin archivos</source>
        <translation>No files</translation>
    </message>
    <message>
        <source>Carpeta sincronizada</source>
        <translation>Synced folder</translation>
    </message>
    <message>
        <source>&quot;%2&quot; se agrega al paso con sus subcarpetas (hoy: %1).</source>
        <translation>&quot;%2&quot; is added to the step with its subfolders (today: %1).</translation>
    </message>
    <message numerus="yes">
        <source>%n archivos</source>
        <translation>
            <numerusform>%n file</numerusform>
            <numerusform>%n files</numerusform>
        </translation>
    </message>
    <message>
        <source>Lo que agregues, cambies o borres en esa carpeta (en Recursos o en tu OneDrive) le llega solo a los alumnos. Si borrás o reemplazás un archivo por error, los alumnos lo pierden o ven la versión nueva: la plataforma no lo retiene.</source>
        <translation>Whatever you add, change or delete in that folder (in Resources or in your OneDrive) reaches the students by itself. If you delete or replace a file by mistake, students lose it or see the new version: the platform doesn&apos;t keep it.</translation>
    </message>
    <message>
        <source>Si querés que un archivo no cambie nunca, agregalo como archivo suelto en lugar de usar la carpeta.</source>
        <translation>If a file should never change, add it as a single file instead of using the folder.</translation>
    </message>
    <message>
        <source>Usar sincronizada</source>
        <translation>Use it synced</translation>
    </message>
    <message>
        <source>Agregar carpeta sincronizada</source>
        <translation>Add synced folder</translation>
    </message>
    <message>
        <source>subido antes de Recursos</source>
        <translation>uploaded before Resources</translation>
    </message>
    <message>
        <source>procesándose</source>
        <translation>being processed</translation>
    </message>
    <message>
        <source>Quitar archivo</source>
        <translation>Remove file</translation>
    </message>
    <message>
        <source>&quot;%1&quot; se subió antes de que existiera Recursos: se borra del almacenamiento y los alumnos dejan de verlo. No se puede deshacer.</source>
        <translation>&quot;%1&quot; was uploaded before Resources existed: it is deleted from the storage and students no longer see it. This can&apos;t be undone.</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remove</translation>
    </message>
    <message>
        <source>archivo</source>
        <translation>file</translation>
    </message>
    <message>
        <source>Subir archivos</source>
        <translation>Upload files</translation>
    </message>
    <message>
        <source>Elegir de Recursos</source>
        <translation>Choose from Resources</translation>
    </message>
    <message>
        <source>La institución no permite carpetas sincronizadas en sus cursos.</source>
        <translation>The institution doesn&apos;t allow synced folders in its courses.</translation>
    </message>
    <message>
        <source>Agrega una carpeta de Recursos con sus subcarpetas.</source>
        <translation>Adds a folder of Resources with its subfolders.</translation>
    </message>
    <message>
        <source>Carpeta quitada</source>
        <translation>Folder removed</translation>
    </message>
    <message>
        <source>Archivo quitado</source>
        <translation>File removed</translation>
    </message>
</context>
<context>
    <name>StepFilesState</name>
    <message>
        <source>Subir a Recursos</source>
        <translation>Upload to Resources</translation>
    </message>
    <message>
        <source>Recursos</source>
        <translation>Resources</translation>
    </message>
    <message>
        <source>Archivo quitado.</source>
        <translation>File removed.</translation>
    </message>
</context>
<context>
    <name>StepStart</name>
    <message>
        <source>Fecha</source>
        <translation>Date</translation>
    </message>
    <message>
        <source>Hora</source>
        <translation>Time</translation>
    </message>
</context>
<context>
    <name>StepSwitch</name>
    <message>
        <source>Sí</source>
        <translation>Yes</translation>
    </message>
    <message>
        <source>No</source>
        <translation>No</translation>
    </message>
</context>
<context>
    <name>StepVideos</name>
    <message>
        <source>El paso de «%1» ya tiene otro video, o se eliminó. El tuyo quedó en «Mis videos».</source>
        <translation>The step of “%1” already has another video, or was deleted. Yours is in “My videos”.</translation>
    </message>
</context>
<context>
    <name>VideoArrivalRow</name>
    <message>
        <source>Conectando con servidor…</source>
        <translation>Waiting for the server…</translation>
    </message>
    <message>
        <source>No se pudo completar la subida.</source>
        <translation>The upload couldn&apos;t be completed.</translation>
    </message>
    <message>
        <source>Este video ya no está disponible.</source>
        <translation>This video is no longer available.</translation>
    </message>
    <message>
        <source>El procesamiento falló en el servidor.</source>
        <translation>The server couldn&apos;t process it.</translation>
    </message>
    <message>
        <source>Llega al paso cuando el curso se pueda editar.</source>
        <translation>It reaches the step once the course can be edited.</translation>
    </message>
</context>
<context>
    <name>VideoStepEditor</name>
    <message>
        <source>Elegir de mis videos</source>
        <translation>Choose from my videos</translation>
    </message>
    <message>
        <source>Este paso todavía no tiene video</source>
        <translation>This step has no video yet</translation>
    </message>
    <message>
        <source>Video de %1</source>
        <translation>%1 video</translation>
    </message>
    <message>
        <source>Video de la biblioteca</source>
        <translation>Library video</translation>
    </message>
    <message>
        <source>%1 min</source>
        <translation>%1 min</translation>
    </message>
    <message>
        <source>Cambiar el enlace</source>
        <translation>Change the link</translation>
    </message>
    <message>
        <source>Pegar un enlace</source>
        <translation>Paste a link</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remove</translation>
    </message>
    <message>
        <source>Descripción</source>
        <translation>Description</translation>
    </message>
    <message>
        <source>Qué se ve en el video, qué hay que hacer después…</source>
        <translation>What the video shows, what to do afterwards…</translation>
    </message>
    <message>
        <source>MP4, MOV o WEBM — máximo 2 GB</source>
        <translation>MP4, MOV or WEBM — 2 GB at most</translation>
    </message>
    <message>
        <source>Subir un video</source>
        <translation>Upload a video</translation>
    </message>
    <message>
        <source>Reemplazar</source>
        <translation>Replace</translation>
    </message>
    <message>
        <source>Quitar el video</source>
        <translation>Remove the video</translation>
    </message>
    <message>
        <source>Queda hasta que llegue el nuevo.</source>
        <translation>It stays until the new one arrives.</translation>
    </message>
    <message>
        <source>Video quitado</source>
        <translation>Video removed</translation>
    </message>
</context>
</TS>
