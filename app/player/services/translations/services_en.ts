<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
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
        <translation>This assignment has already been approved.</translation>
    </message>
    <message>
        <source>Este trabajo ya fue calificado.</source>
        <translation>This assignment has already been graded.</translation>
    </message>
    <message>
        <source>Se agotaron las reentregas permitidas para este trabajo.</source>
        <translation>There are no resubmissions left for this assignment.</translation>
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
        <source>No se pudo abrir la entrega.</source>
        <translation>The submission couldn&apos;t be opened.</translation>
    </message>
    <message>
        <source>Ya podés preparar la nueva entrega.</source>
        <translation>You can now prepare the new submission.</translation>
    </message>
    <message>
        <source>No se pudo empezar otra entrega.</source>
        <translation>Another submission couldn&apos;t be started.</translation>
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
    <message>
        <source>%1 Actualizamos la pantalla.</source>
        <translation>%1 We have refreshed the screen.</translation>
    </message>
</context>
<context>
    <name>QuizAttemptState</name>
    <message>
        <source>No te quedan intentos para este cuestionario.</source>
        <translation>You have no attempts left for this quiz.</translation>
    </message>
    <message>
        <source>No se pudieron enviar tus respuestas. Probá de nuevo.</source>
        <translation>Your answers couldn&apos;t be sent. Try again.</translation>
    </message>
</context>
<context>
    <name>StudentQuiz</name>
    <message>
        <source>Todavía no llegaste a este cuestionario en el curso. Completá los pasos anteriores para poder enviarlo.</source>
        <translation>You haven&apos;t reached this quiz in the course yet. Complete the steps before it to hand it in.</translation>
    </message>
</context>
</TS>
