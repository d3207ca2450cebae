<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>QuizAttemptState</name>
    <message>
        <source>No te quedan intentos para este cuestionario.</source>
        <translation>Você não tem mais tentativas para este questionário.</translation>
    </message>
    <message>
        <source>No se pudieron enviar tus respuestas. Probá de nuevo.</source>
        <translation>Não foi possível enviar suas respostas. Tente de novo.</translation>
    </message>
</context>
<context>
    <name>StudentQuiz</name>
    <message>
        <source>Todavía no llegaste a este cuestionario en el curso. Completá los pasos anteriores para poder enviarlo.</source>
        <translation>Você ainda não chegou a este questionário no curso. Conclua as etapas anteriores para poder enviá-lo.</translation>
    </message>
</context>
</TS>
