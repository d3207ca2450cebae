<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>QuizOverviewCard</name>
    <message numerus="yes">
        <source>%n intentos</source>
        <translation>
            <numerusform>%n intento</numerusform>
            <numerusform>%n intentos</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>QuizResult</name>
    <message numerus="yes">
        <source>Te quedan %n intentos.</source>
        <translation>
            <numerusform>Te queda %n intento.</numerusform>
            <numerusform>Te quedan %n intentos.</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>QuizScreen</name>
    <message numerus="yes">
        <source>Te quedan %n preguntas sin responder.</source>
        <translation>
            <numerusform>Te queda %n pregunta sin responder.</numerusform>
            <numerusform>Te quedan %n preguntas sin responder.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n preguntas sin responder</source>
        <translation>
            <numerusform>%n pregunta sin responder</numerusform>
            <numerusform>%n preguntas sin responder</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>QuizzesScreen</name>
    <message numerus="yes">
        <source>%n cuestionarios</source>
        <translation>
            <numerusform>%n cuestionario</numerusform>
            <numerusform>%n cuestionarios</numerusform>
        </translation>
    </message>
</context>
</TS>
