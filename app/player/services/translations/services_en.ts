<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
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
