<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>CourseActions</name>
    <message>
        <source>¿Mover &quot;%1&quot; a la papelera?</source>
        <translation>Move &quot;%1&quot; to the trash?</translation>
    </message>
    <message>
        <source>Mover a la papelera</source>
        <translation>Move to trash</translation>
    </message>
    <message>
        <source>Desasociar no está disponible</source>
        <translation>Removing it isn&apos;t available</translation>
    </message>
    <message>
        <source>Todavía no se puede sacar un curso de su institución. No cambió nada.</source>
        <translation>A course can&apos;t be taken out of its institution yet. Nothing has changed.</translation>
    </message>
    <message>
        <source>Todavía no se puede sacar un curso de %1. No cambió nada.</source>
        <translation>A course can&apos;t be taken out of %1 yet. Nothing has changed.</translation>
    </message>
    <message>
        <source>Restaurar</source>
        <translation>Restore</translation>
    </message>
    <message>
        <source>Mover a la papelera…</source>
        <translation>Move to trash…</translation>
    </message>
    <message>
        <source>Cancelar envío</source>
        <translation>Withdraw offer</translation>
    </message>
    <message>
        <source>Abrir</source>
        <translation>Open</translation>
    </message>
    <message>
        <source>Ver alumnos</source>
        <translation>View students</translation>
    </message>
    <message>
        <source>Mover a carpeta…</source>
        <translation>Move to folder…</translation>
    </message>
    <message>
        <source>Transferir a institución…</source>
        <translation>Transfer to an institution…</translation>
    </message>
    <message>
        <source>Compartir</source>
        <translation>Share</translation>
    </message>
    <message>
        <source>Desasociar de la institución</source>
        <translation>Remove from the institution</translation>
    </message>
    <message>
        <source>Archivar</source>
        <translation>Archive</translation>
    </message>
    <message>
        <source>El curso pasará a Papelera. Los alumnos inscriptos mantendrán acceso hasta vencer su plazo. Solo el instructor puede recuperarlo desde la pestaña Papelera.</source>
        <translation>The course goes to the Trash. Enrolled students keep their access until it ends. Only the instructor can recover it, from the Trash tab.</translation>
    </message>
    <message>
        <source>¿Recuperar &quot;%1&quot; de la Papelera?</source>
        <translation>Recover &quot;%1&quot; from the Trash?</translation>
    </message>
    <message>
        <source>Volverá a Archivados y podrás restaurarlo desde ahí.</source>
        <translation>It goes back to Archived, where you can restore it.</translation>
    </message>
    <message>
        <source>Recuperar de papelera</source>
        <translation>Recover from the trash</translation>
    </message>
</context>
<context>
    <name>CourseFolders</name>
    <message>
        <source>No se guardó el cambio en tus carpetas.</source>
        <translation>The change to your folders wasn&apos;t saved.</translation>
    </message>
    <message>
        <source>renombrar la carpeta</source>
        <translation>rename the folder</translation>
    </message>
    <message>
        <source>crear la carpeta</source>
        <translation>create the folder</translation>
    </message>
    <message>
        <source>eliminar la carpeta</source>
        <translation>delete the folder</translation>
    </message>
    <message>
        <source>ordenar los cursos</source>
        <translation>arrange the courses</translation>
    </message>
</context>
<context>
    <name>CourseGroupFrame</name>
    <message numerus="yes">
        <source>%n cursos</source>
        <translation>
            <numerusform>%n course</numerusform>
            <numerusform>%n courses</numerusform>
        </translation>
    </message>
    <message>
        <source>Fuera del Store</source>
        <translation>Not in the Store</translation>
    </message>
</context>
<context>
    <name>CourseLifecycle</name>
    <message>
        <source>Archivaste &quot;%1&quot;.</source>
        <translation>You archived &quot;%1&quot;.</translation>
    </message>
    <message>
        <source>No se pudo archivar &quot;%1&quot;.</source>
        <translation>&quot;%1&quot; couldn&apos;t be archived.</translation>
    </message>
    <message>
        <source>Restauraste &quot;%1&quot;.</source>
        <translation>You restored &quot;%1&quot;.</translation>
    </message>
    <message>
        <source>No se pudo restaurar &quot;%1&quot;.</source>
        <translation>&quot;%1&quot; couldn&apos;t be restored.</translation>
    </message>
    <message>
        <source>Moviste &quot;%1&quot; a la papelera.</source>
        <translation>You moved &quot;%1&quot; to the trash.</translation>
    </message>
    <message>
        <source>No se pudo mover &quot;%1&quot; a la papelera.</source>
        <translation>&quot;%1&quot; couldn&apos;t be moved to the trash.</translation>
    </message>
    <message>
        <source>Recuperaste &quot;%1&quot;. Está en Archivados.</source>
        <translation>You recovered &quot;%1&quot;. It is in Archived.</translation>
    </message>
    <message>
        <source>No se pudo recuperar &quot;%1&quot;.</source>
        <translation>&quot;%1&quot; couldn&apos;t be recovered.</translation>
    </message>
    <message>
        <source>Envío cancelado. El curso sigue siendo tuyo.</source>
        <translation>Offer withdrawn. The course is still yours.</translation>
    </message>
    <message>
        <source>La institución ya respondió el envío: no se puede cancelar.</source>
        <translation>The institution has already answered the offer: it can&apos;t be withdrawn.</translation>
    </message>
    <message>
        <source>No se pudo cancelar el envío.</source>
        <translation>The offer couldn&apos;t be withdrawn.</translation>
    </message>
    <message>
        <source>archivar el curso</source>
        <translation>archive the course</translation>
    </message>
    <message>
        <source>restaurar el curso</source>
        <translation>restore the course</translation>
    </message>
    <message>
        <source>mover el curso a la papelera</source>
        <translation>move the course to the trash</translation>
    </message>
    <message>
        <source>recuperar el curso</source>
        <translation>recover the course</translation>
    </message>
</context>
<context>
    <name>CourseRow</name>
    <message>
        <source>Propio</source>
        <translation>My own</translation>
    </message>
    <message numerus="yes">
        <source>%n capítulos</source>
        <translation>
            <numerusform>%n chapter</numerusform>
            <numerusform>%n chapters</numerusform>
        </translation>
    </message>
    <message>
        <source>— alumnos</source>
        <translation>— students</translation>
    </message>
    <message numerus="yes">
        <source>%n alumnos</source>
        <translation>
            <numerusform>%n student</numerusform>
            <numerusform>%n students</numerusform>
        </translation>
    </message>
    <message>
        <source>Evolutivo</source>
        <translation>Evolving</translation>
    </message>
    <message>
        <source>Fijo</source>
        <translation>Fixed</translation>
    </message>
</context>
<context>
    <name>CourseTransferDialog</name>
    <message>
        <source>Transferir &quot;%1&quot; a una institución</source>
        <translation>Transfer &quot;%1&quot; to an institution</translation>
    </message>
    <message>
        <source>Todavía no estás en ninguna institución. Cuando una te sume como instructor, vas a poder ofrecerle este curso.</source>
        <translation>You aren&apos;t in any institution yet. Once one adds you as an instructor, you can offer it this course.</translation>
    </message>
    <message>
        <source>Enviar propuesta</source>
        <translation>Send offer</translation>
    </message>
    <message>
        <source>Institución destino</source>
        <translation>Institution</translation>
    </message>
    <message>
        <source>Elegí una institución</source>
        <translation>Choose an institution</translation>
    </message>
    <message>
        <source>Tipo de transferencia</source>
        <translation>Kind of transfer</translation>
    </message>
    <message>
        <source>Préstamo: conservás los derechos y podés retirarlo</source>
        <translation>Loan: you keep the rights and can withdraw it</translation>
    </message>
    <message>
        <source>Cesión de derechos: el contenido pasa a la institución</source>
        <translation>Transfer of rights: the content becomes the institution&apos;s</translation>
    </message>
    <message>
        <source>Tiempo del acuerdo</source>
        <translation>Length of the agreement</translation>
    </message>
    <message>
        <source>Sin límite</source>
        <translation>No limit</translation>
    </message>
    <message>
        <source>Hasta fecha específica</source>
        <translation>Until a date</translation>
    </message>
    <message>
        <source>Vence el</source>
        <translation>Ends on</translation>
    </message>
    <message>
        <source>Duración en meses</source>
        <translation>A number of months</translation>
    </message>
    <message>
        <source>Meses</source>
        <translation>Months</translation>
    </message>
    <message>
        <source>Máximo de alumnos (opcional)</source>
        <translation>Maximum of students (optional)</translation>
    </message>
    <message>
        <source>Notas al administrador (opcional)</source>
        <translation>Notes for the administrator (optional)</translation>
    </message>
    <message>
        <source>Curso enviado. Queda esperando la respuesta de la institución; hasta entonces podés cancelar el envío.</source>
        <translation>Course sent. It is waiting for the institution&apos;s answer; until then you can cancel it.</translation>
    </message>
    <message>
        <source>Buscar una institución</source>
        <translation>Find an institution</translation>
    </message>
</context>
<context>
    <name>CourseTransferDialogState</name>
    <message>
        <source>Ya enviaste este curso. Está esperando la respuesta de la institución.</source>
        <translation>You have already sent this course. It is waiting for the institution&apos;s answer.</translation>
    </message>
    <message>
        <source>Este curso ya está en una institución.</source>
        <translation>This course is already in an institution.</translation>
    </message>
    <message>
        <source>Elegí una institución destino.</source>
        <translation>Choose an institution.</translation>
    </message>
    <message>
        <source>Elegí una fecha de vencimiento.</source>
        <translation>Choose an expiry date.</translation>
    </message>
    <message>
        <source>Ingresá una cantidad de meses válida.</source>
        <translation>Enter a valid number of months.</translation>
    </message>
    <message>
        <source>Máximo de alumnos inválido (dejá vacío si no hay límite).</source>
        <translation>Invalid maximum of students (leave it empty for no limit).</translation>
    </message>
    <message>
        <source>enviar el curso</source>
        <translation>send the course</translation>
    </message>
    <message>
        <source>Todavía hay cambios sin guardar en el curso. Guardalos y volvé a enviarlo.</source>
        <translation>The course still has unsaved changes. Save them and send it again.</translation>
    </message>
    <message>
        <source>Ya enviaste este curso. Está esperando la respuesta de la institución; podés cancelar el envío desde la tarjeta.</source>
        <translation>You have already sent this course. It is waiting for the institution&apos;s answer; you can cancel it from its card.</translation>
    </message>
</context>
<context>
    <name>FolderNameDialog</name>
    <message>
        <source>Nueva carpeta</source>
        <translation>New folder</translation>
    </message>
    <message>
        <source>Renombrar carpeta</source>
        <translation>Rename folder</translation>
    </message>
    <message>
        <source>Crear</source>
        <translation>Create</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Save</translation>
    </message>
    <message>
        <source>Nombre de la carpeta</source>
        <translation>Folder name</translation>
    </message>
</context>
<context>
    <name>InstructorCoursesScreen</name>
    <message>
        <source>¿Eliminar la carpeta &quot;%1&quot;?</source>
        <translation>Delete the folder &quot;%1&quot;?</translation>
    </message>
    <message>
        <source>Los cursos no se eliminan: vuelven a la lista principal.</source>
        <translation>The courses aren&apos;t deleted: they go back to the main list.</translation>
    </message>
    <message>
        <source>Eliminar carpeta</source>
        <translation>Delete folder</translation>
    </message>
    <message>
        <source>Los que escribís y los que das en tus instituciones.</source>
        <translation>Those you create and those you teach in your institutions.</translation>
    </message>
    <message>
        <source>No se pudieron cargar tus cursos</source>
        <translation>Your courses couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Nueva carpeta</source>
        <translation>New folder</translation>
    </message>
    <message>
        <source>Nuevo curso</source>
        <translation>New course</translation>
    </message>
    <message>
        <source>Propios</source>
        <translation>My own</translation>
    </message>
    <message>
        <source>De instituciones</source>
        <translation>From institutions</translation>
    </message>
    <message>
        <source>Archivados</source>
        <translation>Archived</translation>
    </message>
    <message>
        <source>Papelera</source>
        <translation>Trash</translation>
    </message>
    <message>
        <source>Para publicar tus cursos, asocialos a una institución o adquirí un plan.</source>
        <translation>To publish your courses, bring them to an institution or get a plan.</translation>
    </message>
    <message>
        <source>No se pudieron cargar tus carpetas</source>
        <translation>Your folders couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Opciones de carpeta</source>
        <translation>Folder options</translation>
    </message>
    <message>
        <source>Renombrar</source>
        <translation>Rename</translation>
    </message>
    <message>
        <source>Carpeta vacía: usá &quot;Mover a carpeta&quot; desde un curso.</source>
        <translation>Empty folder: use &quot;Move to folder&quot; on a course.</translation>
    </message>
    <message>
        <source>No se pudo cargar cómo se venden</source>
        <translation>How they are sold couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Carrera</source>
        <translation>Degree</translation>
    </message>
    <message>
        <source>Programa</source>
        <translation>Programme</translation>
    </message>
    <message>
        <source>Bundle</source>
        <translation>Bundle</translation>
    </message>
    <message>
        <source>Curso individual</source>
        <translation>Single course</translation>
    </message>
    <message>
        <source>Sin formato de venta</source>
        <translation>Not for sale</translation>
    </message>
    <message numerus="yes">
        <source>%n cursos</source>
        <translation>
            <numerusform>%n course</numerusform>
            <numerusform>%n courses</numerusform>
        </translation>
    </message>
    <message>
        <source>No tenés cursos propios</source>
        <translation>You have no courses of your own</translation>
    </message>
    <message>
        <source>No tenés cursos asignados por instituciones</source>
        <translation>You have no courses from institutions</translation>
    </message>
    <message>
        <source>No hay cursos archivados</source>
        <translation>No archived courses</translation>
    </message>
    <message>
        <source>La papelera está vacía</source>
        <translation>The trash is empty</translation>
    </message>
    <message>
        <source>Un curso empieza como borrador tuyo: nadie más lo ve hasta que lo ofrezcas a una institución.</source>
        <translation>A course starts as your draft: nobody else sees it until you offer it to an institution.</translation>
    </message>
    <message>
        <source>Sin carpeta</source>
        <translation>No folder</translation>
    </message>
    <message>
        <source>Mis cursos</source>
        <translation>My courses</translation>
    </message>
    <message>
        <source>Tus cursos están en &quot;De instituciones&quot;.</source>
        <translation>Your courses are in &quot;From institutions&quot;.</translation>
    </message>
    <message>
        <source>Ver los de instituciones</source>
        <translation>See those from institutions</translation>
    </message>
</context>
<context>
    <name>InstructorCoursesScreenState</name>
    <message>
        <source>Sin nombre</source>
        <translation>No name</translation>
    </message>
</context>
<context>
    <name>MoveCourseDialog</name>
    <message>
        <source>Mover &quot;%1&quot; a…</source>
        <translation>Move &quot;%1&quot; to…</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Sin carpeta</source>
        <translation>No folder</translation>
    </message>
</context>
<context>
    <name>NewCourseDialog</name>
    <message>
        <source>Nuevo curso</source>
        <translation>New course</translation>
    </message>
    <message>
        <source>Crear curso</source>
        <translation>Create course</translation>
    </message>
    <message>
        <source>Nombre del curso *</source>
        <translation>Course name *</translation>
    </message>
    <message>
        <source>Código del curso: %1</source>
        <translation>Course code: %1</translation>
    </message>
    <message>
        <source>Descripción</source>
        <translation>Description</translation>
    </message>
    <message>
        <source>Este curso nacerá como borrador personal, con vos como instructor principal. Podrás transferirlo a una institución después, desde la lista de tus cursos.</source>
        <translation>This course begins as a personal draft, with you as its main instructor. You can transfer it to an institution later, from the list of your courses.</translation>
    </message>
</context>
</TS>
