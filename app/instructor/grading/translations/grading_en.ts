<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>AdmissionForm</name>
    <message>
        <source>Antes de corregir: ¿la entrega está en condiciones de ser revisada?</source>
        <translation>Before you grade it: can this submission be reviewed?</translation>
    </message>
    <message>
        <source>Aceptar y pasar a revisión</source>
        <translation>Accept for review</translation>
    </message>
    <message>
        <source>No aceptar</source>
        <translation>Don&apos;t accept</translation>
    </message>
    <message>
        <source>Vuelve al alumno sin corregir. Si le quedan intentos, puede reentregar.</source>
        <translation>It goes back to the student without a grade. While attempts are left, it can be handed in again.</translation>
    </message>
    <message>
        <source>Motivo</source>
        <translation>Reason</translation>
    </message>
    <message>
        <source>Contá qué pasó (obligatorio con &quot;Otro motivo&quot;).</source>
        <translation>Say what happened (required with &quot;Another reason&quot;).</translation>
    </message>
    <message>
        <source>Detalle para el alumno (opcional).</source>
        <translation>Details for the student (optional).</translation>
    </message>
    <message>
        <source>No aceptar y devolver</source>
        <translation>Don&apos;t accept and send back</translation>
    </message>
</context>
<context>
    <name>Correction</name>
    <message>
        <source>No tenés permiso para corregir este trabajo práctico.</source>
        <translation>You aren&apos;t allowed to grade this assignment.</translation>
    </message>
    <message>
        <source>Indicá por qué no se acepta la entrega.</source>
        <translation>Say why the submission isn&apos;t accepted.</translation>
    </message>
    <message>
        <source>Ingresá la nota.</source>
        <translation>Enter the grade.</translation>
    </message>
    <message>
        <source>La nota tiene que estar entre 0 y 100.</source>
        <translation>The grade has to be from 0 to 100.</translation>
    </message>
    <message>
        <source>Elegí un resultado válido.</source>
        <translation>Choose a valid result.</translation>
    </message>
    <message>
        <source>La entrega ya no existe.</source>
        <translation>This submission no longer exists.</translation>
    </message>
    <message>
        <source>Contá por qué no se acepta la entrega.</source>
        <translation>Say why the submission isn&apos;t accepted.</translation>
    </message>
    <message>
        <source>Elegí el resultado.</source>
        <translation>Choose the result.</translation>
    </message>
    <message>
        <source>No se pudo guardar la corrección de %1. %2</source>
        <translation>Your grading of %1 couldn&apos;t be saved. %2</translation>
    </message>
    <message>
        <source>Entrega aceptada.</source>
        <translation>Submission accepted.</translation>
    </message>
    <message>
        <source>Entrega devuelta al alumno.</source>
        <translation>Submission returned to the student.</translation>
    </message>
    <message>
        <source>Calificado: %1.</source>
        <translation>Graded: %1.</translation>
    </message>
    <message>
        <source>Subir corrección</source>
        <translation>Upload a correction</translation>
    </message>
    <message>
        <source>Archivo de corrección subido.</source>
        <translation>The correction file was uploaded.</translation>
    </message>
    <message>
        <source>No se pudo subir la corrección para %1. %2</source>
        <translation>The correction for %1 couldn&apos;t be uploaded. %2</translation>
    </message>
    <message>
        <source>No se pudo quitar el archivo: puede que ya se haya subido. %1</source>
        <translation>The file couldn&apos;t be removed: it may have been uploaded already. %1</translation>
    </message>
    <message>
        <source>Archivo de la entrega</source>
        <translation>File handed in</translation>
    </message>
    <message>
        <source>Archivo de corrección</source>
        <translation>Correction file</translation>
    </message>
    <message>
        <source>Otra persona ya había aceptado esta entrega, y puede estar corrigiéndola.</source>
        <translation>Somebody else had already accepted this submission, and may be grading it.</translation>
    </message>
    <message>
        <source>El estado de la entrega cambió mientras la corregías.</source>
        <translation>The submission&apos;s status changed while you were grading it.</translation>
    </message>
    <message>
        <source>Esperá a que termine de subir %1.</source>
        <translation>Wait until %1 has been uploaded.</translation>
    </message>
</context>
<context>
    <name>CorrectionFiles</name>
    <message>
        <source>Archivos de corrección</source>
        <translation>Correction files</translation>
    </message>
    <message>
        <source>Todavía no subiste archivos de corrección.</source>
        <translation>You haven&apos;t uploaded any correction files yet.</translation>
    </message>
    <message>
        <source>Sin archivos de corrección.</source>
        <translation>No correction files.</translation>
    </message>
    <message>
        <source>Quitar archivo de corrección</source>
        <translation>Remove the correction file</translation>
    </message>
    <message>
        <source>¿Quitar &quot;%1&quot;? No se puede deshacer.</source>
        <translation>Remove &quot;%1&quot;? This can&apos;t be undone.</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remove</translation>
    </message>
    <message>
        <source>Subir otro archivo</source>
        <translation>Upload another file</translation>
    </message>
    <message>
        <source>Subir corrección</source>
        <translation>Upload a correction</translation>
    </message>
</context>
<context>
    <name>DecisionResult</name>
    <message>
        <source>Resultado: %1</source>
        <translation>Result: %1</translation>
    </message>
    <message>
        <source>Nota %1 / 100</source>
        <translation>Grade %1 / 100</translation>
    </message>
    <message>
        <source>El alumno puede reentregar si le quedan intentos. Agotarlos NO lo desaprueba: la última entrega queda esperando tu decisión.</source>
        <translation>Students can hand in again while they have attempts left. Using them up does NOT fail them: the last submission waits for your decision.</translation>
    </message>
</context>
<context>
    <name>GradingForm</name>
    <message>
        <source>Aprobado</source>
        <translation>Passed</translation>
    </message>
    <message>
        <source>A corregir</source>
        <translation>To be corrected</translation>
    </message>
    <message>
        <source>Desaprobado</source>
        <translation>Failed</translation>
    </message>
    <message>
        <source>Nota</source>
        <translation>Grade</translation>
    </message>
    <message>
        <source>Con esta nota queda: %1</source>
        <translation>With this grade: %1</translation>
    </message>
    <message>
        <source>Observaciones</source>
        <translation>Remarks</translation>
    </message>
    <message>
        <source>Opcional.</source>
        <translation>Optional.</translation>
    </message>
    <message>
        <source>Recomendado: es lo que el alumno usa para corregir.</source>
        <translation>Recommended: the student goes by it to correct the work.</translation>
    </message>
    <message>
        <source>Guardar calificación</source>
        <translation>Save grade</translation>
    </message>
    <message>
        <source>Control + Enter</source>
        <translation>Control + Enter</translation>
    </message>
    <message>
        <source>Ingresá la nota.</source>
        <translation>Enter the grade.</translation>
    </message>
    <message>
        <source>La nota tiene que estar entre 0 y 100.</source>
        <translation>The grade has to be from 0 to 100.</translation>
    </message>
    <message>
        <source>¿Desaprobar a %1?</source>
        <translation>Fail %1?</translation>
    </message>
    <message>
        <source>Es definitivo: no va a poder volver a entregar este trabajo.</source>
        <translation>This is final: they won&apos;t be able to hand in this assignment again.</translation>
    </message>
    <message>
        <source>Desaprobar</source>
        <translation>Fail</translation>
    </message>
    <message>
        <source>¿Desaprobar a %1 con %2?</source>
        <translation>Fail %1 with %2?</translation>
    </message>
</context>
<context>
    <name>GradingScale</name>
    <message>
        <source>Elegí el resultado.</source>
        <translation>Choose the result.</translation>
    </message>
    <message>
        <source>Escala del curso: %1+ aprueba, %2–%3 va a corrección, menos de %2 desaprueba.</source>
        <translation>The course&apos;s scale: %1+ passes, %2–%3 is to be corrected, less than %2 fails.</translation>
    </message>
</context>
<context>
    <name>InboxAssignment</name>
    <message>
        <source>Trabajo práctico</source>
        <translation>Assignment</translation>
    </message>
</context>
<context>
    <name>InboxAssignmentsPage</name>
    <message>
        <source>Trabajos prácticos</source>
        <translation>Assignments</translation>
    </message>
    <message>
        <source>No se pudo cargar la bandeja</source>
        <translation>The inbox couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Este curso no tiene trabajos prácticos</source>
        <translation>This course has no assignments</translation>
    </message>
    <message>
        <source>Trabajo práctico</source>
        <translation>Assignment</translation>
    </message>
    <message>
        <source>Entregas</source>
        <translation>Submissions</translation>
    </message>
    <message>
        <source>Sin entregas todavía</source>
        <translation>Nothing yet</translation>
    </message>
</context>
<context>
    <name>InboxCourse</name>
    <message>
        <source>Curso</source>
        <translation>Course</translation>
    </message>
</context>
<context>
    <name>InboxCoursesPage</name>
    <message>
        <source>Trabajos prácticos</source>
        <translation>Assignments</translation>
    </message>
    <message>
        <source>Elegí un curso para ver lo que entregaron tus alumnos.</source>
        <translation>Choose a course to see what your students handed in.</translation>
    </message>
    <message>
        <source>No se pudo cargar la bandeja</source>
        <translation>The inbox couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Ninguno de tus cursos tiene trabajos prácticos</source>
        <translation>None of your courses has assignments</translation>
    </message>
    <message>
        <source>Cuando agregues un paso de tipo trabajo práctico a un curso, sus entregas aparecen acá.</source>
        <translation>Once you add an assignment to a course, what students hand in appears here.</translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Course</translation>
    </message>
    <message>
        <source>Trabajos</source>
        <translation>Assignments</translation>
    </message>
</context>
<context>
    <name>SampleGradesScreen</name>
    <message>
        <source>Calificaciones</source>
        <translation>Grades</translation>
    </message>
    <message>
        <source>Las entregas de todas tus instituciones en un solo lugar.</source>
        <translation>The submissions of all your institutions in one place.</translation>
    </message>
    <message>
        <source>Esto es un ejemplo</source>
        <translation>This is an example</translation>
    </message>
    <message>
        <source>Estas entregas son inventadas y sus botones no hacen nada. Las de tus alumnos están en Trabajos prácticos.</source>
        <translation>These submissions are made up and their buttons do nothing. Those of your students are in Assignments.</translation>
    </message>
    <message>
        <source>Institución</source>
        <translation>Institution</translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Course</translation>
    </message>
    <message>
        <source>No hay trabajos prácticos entregados</source>
        <translation>No assignments were handed in</translation>
    </message>
    <message>
        <source>En revisión</source>
        <translation>In review</translation>
    </message>
    <message>
        <source>Pendiente</source>
        <translation>Waiting</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>Corregir</source>
        <translation>Grade</translation>
    </message>
    <message>
        <source>Descargar</source>
        <translation>Download</translation>
    </message>
    <message>
        <source>Nota (0-10)</source>
        <translation>Grade (0-10)</translation>
    </message>
    <message>
        <source>Comentarios</source>
        <translation>Comments</translation>
    </message>
    <message>
        <source>Pedir correcciones</source>
        <translation>Ask for corrections</translation>
    </message>
    <message>
        <source>Aprobar</source>
        <translation>Pass</translation>
    </message>
</context>
<context>
    <name>SampleGradesScreenState</name>
    <message>
        <source>Todas las instituciones</source>
        <translation>All institutions</translation>
    </message>
    <message>
        <source>Todos los cursos</source>
        <translation>All courses</translation>
    </message>
</context>
<context>
    <name>StudentWork</name>
    <message>
        <source>Alumno</source>
        <translation>Student</translation>
    </message>
</context>
<context>
    <name>StudentWorkPage</name>
    <message>
        <source>Trabajos prácticos</source>
        <translation>Assignments</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Refresh</translation>
    </message>
    <message>
        <source>Todos</source>
        <translation>All</translation>
    </message>
    <message>
        <source>Pendientes de acción</source>
        <translation>Waiting for you</translation>
    </message>
    <message>
        <source>Sin entregar</source>
        <translation>Not handed in</translation>
    </message>
    <message>
        <source>Resueltos</source>
        <translation>Done</translation>
    </message>
    <message>
        <source>No se pudieron cargar las entregas</source>
        <translation>The submissions couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Ningún alumno coincide con este filtro</source>
        <translation>No student matches this filter</translation>
    </message>
    <message>
        <source>Este curso todavía no tiene alumnos inscriptos</source>
        <translation>This course has no students yet</translation>
    </message>
    <message>
        <source>Cuando alguien se inscriba va a aparecer acá, aunque no haya entregado.</source>
        <translation>Whoever enrols appears here, even before handing anything in.</translation>
    </message>
    <message>
        <source>Ver todos</source>
        <translation>Show all</translation>
    </message>
    <message>
        <source>Corregir</source>
        <translation>Grade</translation>
    </message>
    <message>
        <source>Ver</source>
        <translation>View</translation>
    </message>
    <message>
        <source>Alumno</source>
        <translation>Student</translation>
    </message>
    <message>
        <source>Entregó</source>
        <translation>Handed in</translation>
    </message>
    <message>
        <source>Fuera de término</source>
        <translation>Late</translation>
    </message>
    <message>
        <source>Intentos</source>
        <translation>Attempts</translation>
    </message>
    <message>
        <source>Nota</source>
        <translation>Grade</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
</context>
<context>
    <name>SubmissionReview</name>
    <message>
        <source>Volver a la bandeja</source>
        <translation>Back to the inbox</translation>
    </message>
    <message>
        <source>Entregó</source>
        <translation>Handed in</translation>
    </message>
    <message>
        <source>Fecha límite</source>
        <translation>Deadline</translation>
    </message>
    <message>
        <source>Sin límite</source>
        <translation>No deadline</translation>
    </message>
    <message>
        <source>Intento</source>
        <translation>Attempt</translation>
    </message>
    <message numerus="yes">
        <source>%1 (%n entregas usadas)</source>
        <translation>
            <numerusform>%1 (%n attempt used)</numerusform>
            <numerusform>%1 (%n attempts used)</numerusform>
        </translation>
    </message>
    <message>
        <source>Email</source>
        <translation>Email</translation>
    </message>
    <message>
        <source>Entregada fuera de término. La fecha límite de este alumno era el %1.</source>
        <translation>Handed in late. This student&apos;s deadline was %1.</translation>
    </message>
    <message>
        <source>No se pudo cargar la entrega</source>
        <translation>The submission couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>No se pudieron cargar la consigna y la escala del curso</source>
        <translation>The instructions and the course&apos;s scale couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Archivos de la entrega</source>
        <translation>Files handed in</translation>
    </message>
    <message>
        <source>La entrega no tiene archivos.</source>
        <translation>No files were handed in.</translation>
    </message>
    <message>
        <source>Admisión</source>
        <translation>Acceptance</translation>
    </message>
    <message>
        <source>Calificación</source>
        <translation>Grading</translation>
    </message>
    <message>
        <source>Lo que escribiste y no se envió</source>
        <translation>What you wrote and didn&apos;t send</translation>
    </message>
    <message>
        <source>Copiar</source>
        <translation>Copy</translation>
    </message>
    <message>
        <source>Descartar</source>
        <translation>Discard</translation>
    </message>
    <message>
        <source>Consigna</source>
        <translation>Instructions</translation>
    </message>
    <message>
        <source>Este trabajo práctico no tiene consigna cargada.</source>
        <translation>This assignment has no instructions.</translation>
    </message>
</context>
<context>
    <name>SubmissionReviewState</name>
    <message>
        <source>No se pudo abrir la descarga.</source>
        <translation>The download couldn&apos;t be opened.</translation>
    </message>
    <message>
        <source>El archivo sigue apareciendo. No se pudo confirmar el borrado: reintentá.</source>
        <translation>The file is still there. We couldn&apos;t confirm that it was deleted: try again.</translation>
    </message>
    <message>
        <source>Archivo quitado.</source>
        <translation>File removed.</translation>
    </message>
    <message>
        <source>Esta entrega ya no existe, o ya no tenés permiso para verla.</source>
        <translation>This submission no longer exists, or you no longer have permission to see it.</translation>
    </message>
</context>
<context>
    <name>WaitingColumn</name>
    <message>
        <source>Para corregir</source>
        <translation>To do</translation>
    </message>
    <message numerus="yes">
        <source>%n pendientes</source>
        <translation>
            <numerusform>%n waiting</numerusform>
            <numerusform>%n waiting</numerusform>
        </translation>
    </message>
</context>
</TS>
