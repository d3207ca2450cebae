<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>AssignmentCard</name>
    <message>
        <source>No cumple los requisitos. Volvé a entregarlo.</source>
        <translation>It doesn&apos;t meet the requirements. Hand it in again.</translation>
    </message>
    <message>
        <source>Obligatorio</source>
        <translation>Required</translation>
    </message>
    <message>
        <source>Ver en el curso</source>
        <translation>View in the course</translation>
    </message>
    <message>
        <source>Entregar</source>
        <translation>Hand in</translation>
    </message>
    <message>
        <source>Ver entrega</source>
        <translation>View submission</translation>
    </message>
    <message>
        <source>Entregado el %1</source>
        <translation>Handed in on %1</translation>
    </message>
</context>
<context>
    <name>AssignmentSubmissionScreen</name>
    <message>
        <source>Trabajos prácticos</source>
        <translation>Assignments</translation>
    </message>
    <message>
        <source>Ver en el curso</source>
        <translation>View in the course</translation>
    </message>
    <message>
        <source>Consigna</source>
        <translation>Instructions</translation>
    </message>
    <message>
        <source>Este trabajo no tiene una consigna escrita.</source>
        <translation>This assignment has no written instructions.</translation>
    </message>
    <message>
        <source>Materiales</source>
        <translation>Materials</translation>
    </message>
    <message>
        <source>No se pudieron cargar los materiales</source>
        <translation>The materials couldn&apos;t be loaded</translation>
    </message>
</context>
<context>
    <name>AssignmentSubmissionState</name>
    <message>
        <source>No tenés acceso a este curso.</source>
        <translation>You don&apos;t have access to this course.</translation>
    </message>
    <message>
        <source>Ya entregaste: esperá la devolución del instructor.</source>
        <translation>You have already handed it in: wait for the instructor&apos;s feedback.</translation>
    </message>
    <message>
        <source>Este trabajo ya está aprobado.</source>
        <translation>You have already passed this assignment.</translation>
    </message>
    <message>
        <source>Este trabajo ya fue calificado.</source>
        <translation>This assignment has already been graded.</translation>
    </message>
    <message>
        <source>Se agotaron las reentregas permitidas para este trabajo.</source>
        <translation>You have no resubmissions left for this assignment.</translation>
    </message>
    <message>
        <source>Subí al menos un archivo antes de entregar.</source>
        <translation>Upload at least one file before you hand it in.</translation>
    </message>
    <message>
        <source>Todavía no llegaste a este trabajo práctico en el curso. Completá los pasos anteriores para poder entregarlo.</source>
        <translation>You haven&apos;t reached this assignment in the course yet. Complete the steps before it to hand it in.</translation>
    </message>
    <message>
        <source>El estado de la entrega cambió.</source>
        <translation>The submission has changed.</translation>
    </message>
    <message>
        <source>El trabajo práctico ya no existe.</source>
        <translation>The assignment no longer exists.</translation>
    </message>
    <message>
        <source>Esta entrega ya no existe.</source>
        <translation>This submission no longer exists.</translation>
    </message>
    <message>
        <source>Esta entrega no es tuya.</source>
        <translation>This submission isn&apos;t yours.</translation>
    </message>
    <message>
        <source>%1 Actualizamos la pantalla.</source>
        <translation>%1 We have refreshed the screen.</translation>
    </message>
    <message>
        <source>No se pudo abrir la entrega.</source>
        <translation>The submission couldn&apos;t be opened.</translation>
    </message>
    <message>
        <source>No se pudo empezar otra entrega.</source>
        <translation>Another submission couldn&apos;t be started.</translation>
    </message>
    <message>
        <source>Ya podés preparar la nueva entrega.</source>
        <translation>You can now prepare the new submission.</translation>
    </message>
    <message>
        <source>No se pudo subir el archivo.</source>
        <translation>The file couldn&apos;t be uploaded.</translation>
    </message>
    <message>
        <source>Elegí un archivo para entregar</source>
        <translation>Choose a file to hand in</translation>
    </message>
    <message>
        <source>Se agregó el archivo.</source>
        <translation>The file has been added.</translation>
    </message>
    <message>
        <source>No se pudo retomar la subida.</source>
        <translation>The upload couldn&apos;t be resumed.</translation>
    </message>
    <message>
        <source>Se completó la subida.</source>
        <translation>The upload is complete.</translation>
    </message>
    <message>
        <source>No se pudo quitar el archivo.</source>
        <translation>The file couldn&apos;t be removed.</translation>
    </message>
    <message>
        <source>Esta entrega ya se envió: no se puede cambiar.</source>
        <translation>This has already been handed in: it can&apos;t be changed.</translation>
    </message>
    <message>
        <source>Se quitó el archivo.</source>
        <translation>The file has been removed.</translation>
    </message>
    <message>
        <source>No se pudo abrir el archivo.</source>
        <translation>The file couldn&apos;t be opened.</translation>
    </message>
    <message>
        <source>No se pudo enviar la entrega.</source>
        <translation>It couldn&apos;t be handed in.</translation>
    </message>
    <message>
        <source>Esta entrega ya se había enviado.</source>
        <translation>This had already been handed in.</translation>
    </message>
    <message>
        <source>Enviaste tu entrega.</source>
        <translation>You have handed it in.</translation>
    </message>
</context>
<context>
    <name>AssignmentTexts</name>
    <message>
        <source>Se habilita más adelante en el curso</source>
        <translation>Opens later in the course</translation>
    </message>
    <message>
        <source>Se habilita cuando completes “%1”</source>
        <translation>Opens when you complete “%1”</translation>
    </message>
</context>
<context>
    <name>AssignmentsScreen</name>
    <message>
        <source>Trabajos prácticos</source>
        <translation>Assignments</translation>
    </message>
    <message>
        <source>Lo que tenés que entregar en tus cursos, y lo que ya entregaste.</source>
        <translation>What you have to hand in for your courses, and what you&apos;ve already handed in.</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Refresh</translation>
    </message>
    <message>
        <source>No se pudieron cargar tus trabajos prácticos</source>
        <translation>Your assignments couldn&apos;t be loaded</translation>
    </message>
    <message numerus="yes">
        <source>%n trabajos prácticos</source>
        <translation>
            <numerusform>%n assignment</numerusform>
            <numerusform>%n assignments</numerusform>
        </translation>
    </message>
    <message>
        <source>No hay trabajos prácticos</source>
        <translation>There are no assignments</translation>
    </message>
    <message>
        <source>Acá están los de los cursos que podés abrir.</source>
        <translation>Here are those of the courses that you can open.</translation>
    </message>
</context>
<context>
    <name>HandInCard</name>
    <message>
        <source>Tu entrega · intento %1</source>
        <translation>Your submission · attempt %1</translation>
    </message>
    <message>
        <source>Tu entrega</source>
        <translation>Your submission</translation>
    </message>
    <message>
        <source>No se pudo cargar tu entrega</source>
        <translation>Your submission couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Entregado el %1</source>
        <translation>Handed in on %1</translation>
    </message>
    <message>
        <source>En manos de tu instructor</source>
        <translation>With your instructor</translation>
    </message>
    <message>
        <source>Te avisamos cuando haya una devolución.</source>
        <translation>We&apos;ll let you know when there&apos;s feedback.</translation>
    </message>
    <message>
        <source>Hay algo para corregir</source>
        <translation>There&apos;s something to correct</translation>
    </message>
    <message>
        <source>Tu entrega volvió sin corregir</source>
        <translation>Your submission came back unreviewed</translation>
    </message>
    <message>
        <source>Mirá la devolución, hacé los cambios y volvé a entregar.</source>
        <translation>Look at the feedback, make the changes and hand in again.</translation>
    </message>
    <message>
        <source>No te quedan reentregas</source>
        <translation>No resubmissions left</translation>
    </message>
    <message>
        <source>Consultá a tu instructor cómo seguir.</source>
        <translation>Ask your instructor how to go on.</translation>
    </message>
    <message>
        <source>Trabajo aprobado</source>
        <translation>Assignment passed</translation>
    </message>
    <message>
        <source>No tenés que hacer nada más.</source>
        <translation>There&apos;s nothing else to do.</translation>
    </message>
    <message>
        <source>Entrega cerrada</source>
        <translation>Submission closed</translation>
    </message>
    <message>
        <source>Este trabajo ya fue calificado.</source>
        <translation>This assignment has already been graded.</translation>
    </message>
    <message>
        <source>Archivos</source>
        <translation>Files</translation>
    </message>
    <message>
        <source>Subí tu trabajo en uno o más archivos.</source>
        <translation>Upload your work as one or more files.</translation>
    </message>
    <message>
        <source>No se entregaron archivos.</source>
        <translation>No files were handed in.</translation>
    </message>
    <message>
        <source>Subir un archivo</source>
        <translation>Upload a file</translation>
    </message>
    <message>
        <source>Agregar otro archivo</source>
        <translation>Add another file</translation>
    </message>
    <message>
        <source>Entregar</source>
        <translation>Hand in</translation>
    </message>
    <message>
        <source>Después de entregar no vas a poder cambiar los archivos.</source>
        <translation>After handing in you can&apos;t change the files.</translation>
    </message>
    <message>
        <source>Preparar otra entrega</source>
        <translation>Prepare another submission</translation>
    </message>
    <message numerus="yes">
        <source>Si hace falta corregir, podés volver a entregar %n veces.</source>
        <translation>
            <numerusform>If something needs correcting, you can hand in again %n time.</numerusform>
            <numerusform>If something needs correcting, you can hand in again %n times.</numerusform>
        </translation>
    </message>
    <message>
        <source>Quitar archivo</source>
        <translation>Remove file</translation>
    </message>
    <message>
        <source>“%1” se borra de tu entrega.</source>
        <translation>“%1” is deleted from your submission.</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remove</translation>
    </message>
    <message>
        <source>Se cortó la subida</source>
        <translation>The upload was interrupted</translation>
    </message>
    <message>
        <source>Retomar</source>
        <translation>Resume</translation>
    </message>
    <message>
        <source>¿Entregar sin “%1”?</source>
        <translation>Hand in without “%1”?</translation>
    </message>
    <message>
        <source>Ese archivo no terminó de subir.</source>
        <translation>That file hasn&apos;t finished uploading.</translation>
    </message>
    <message>
        <source>Devuelto: no cumple los requisitos</source>
        <translation>Returned: it doesn&apos;t meet the requirements</translation>
    </message>
    <message>
        <source>Es la última vez que podés entregar este trabajo.</source>
        <translation>This is the last time you can hand in this assignment.</translation>
    </message>
    <message>
        <source>Esos archivos no terminaron de subir.</source>
        <translation>Those files haven&apos;t finished uploading.</translation>
    </message>
</context>
<context>
    <name>SubmissionFeedback</name>
    <message>
        <source>Devolución del intento %1</source>
        <translation>Feedback on attempt %1</translation>
    </message>
    <message>
        <source>Devolución</source>
        <translation>Feedback</translation>
    </message>
    <message>
        <source>Nota: %1</source>
        <translation>Grade: %1</translation>
    </message>
</context>
</TS>
