<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>QuizAttempts</name>
    <message>
        <source>Intento %1 · %2 %</source>
        <translation>Attempt %1 · %2%</translation>
    </message>
    <message>
        <source>Aprobada</source>
        <translation>Passed</translation>
    </message>
    <message>
        <source>No aprobada</source>
        <translation>Not passed</translation>
    </message>
    <message>
        <source>%1 de %2 correctas</source>
        <translation>%1 of %2 correct</translation>
    </message>
    <message>
        <source>La respuesta correcta solo la ve quien edita el curso.</source>
        <translation>Only those who edit the course see the correct answer.</translation>
    </message>
    <message>
        <source>%1 %</source>
        <translation>%1%</translation>
    </message>
</context>
<context>
    <name>QuizAttemptsDialog</name>
    <message>
        <source>Cuestionario</source>
        <translation>Quiz</translation>
    </message>
    <message>
        <source>Intentos: %1 de %2</source>
        <translation>Attempts: %1 of %2</translation>
    </message>
    <message>
        <source>Intentos: %1</source>
        <translation>Attempts: %1</translation>
    </message>
    <message>
        <source>Mínimo para aprobar: %1 %</source>
        <translation>Minimum to pass: %1%</translation>
    </message>
    <message>
        <source>No se pudieron cargar los intentos</source>
        <translation>The attempts couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Todavía no respondió este cuestionario.</source>
        <translation>This student hasn&apos;t taken the quiz yet.</translation>
    </message>
</context>
<context>
    <name>ReviewedAnswer</name>
    <message>
        <source>Correcta</source>
        <translation>Correct</translation>
    </message>
    <message>
        <source>Incorrecta</source>
        <translation>Incorrect</translation>
    </message>
    <message>
        <source>No se corrige</source>
        <translation>Not graded</translation>
    </message>
    <message>
        <source>Marcó</source>
        <translation>Chosen</translation>
    </message>
    <message>
        <source>Sin respuesta</source>
        <translation>No answer</translation>
    </message>
</context>
</TS>
