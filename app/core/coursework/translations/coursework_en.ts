<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>Assignment</name>
    <message>
        <source>Vencimiento a confirmar</source>
        <translation>Deadline to be confirmed</translation>
    </message>
    <message>
        <source>Sin fecha límite</source>
        <translation>No deadline</translation>
    </message>
    <message>
        <source>Venció el %1</source>
        <translation>Was due on %1</translation>
    </message>
    <message>
        <source>Vence el %1</source>
        <translation>Due on %1</translation>
    </message>
    <message numerus="yes">
        <source>Venció hace %n días</source>
        <translation>
            <numerusform>Was due %n day ago</numerusform>
            <numerusform>Was due %n days ago</numerusform>
        </translation>
    </message>
    <message>
        <source>Vence hoy</source>
        <translation>Due today</translation>
    </message>
    <message>
        <source>Vence mañana</source>
        <translation>Due tomorrow</translation>
    </message>
    <message numerus="yes">
        <source>Vence en %n días</source>
        <translation>
            <numerusform>Due in %n day</numerusform>
            <numerusform>Due in %n days</numerusform>
        </translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Course</translation>
    </message>
    <message>
        <source>Trabajo práctico</source>
        <translation>Assignment</translation>
    </message>
    <message>
        <source>Venció hoy a las %1</source>
        <translation>Was due today at %1</translation>
    </message>
    <message>
        <source>Vence hoy a las %1</source>
        <translation>Due today at %1</translation>
    </message>
    <message>
        <source>Vence mañana a las %1</source>
        <translation>Due tomorrow at %1</translation>
    </message>
</context>
<context>
    <name>CourseTree</name>
    <message>
        <source>Capítulo %1</source>
        <translation>Chapter %1</translation>
    </message>
    <message>
        <source>Paso %1</source>
        <translation>Step %1</translation>
    </message>
</context>
<context>
    <name>Quiz</name>
    <message>
        <source>Todavía no llegaste a este cuestionario en el curso. Completá los pasos anteriores para poder enviarlo.</source>
        <translation>You haven&apos;t reached this quiz in the course yet. Complete the steps before it to send your answers.</translation>
    </message>
    <message>
        <source>El cuestionario cambió mientras lo respondías. Revisá las preguntas y volvé a enviar: no gastaste ningún intento.</source>
        <translation>The quiz changed while you were answering it. Check the questions and send again: you haven&apos;t used an attempt.</translation>
    </message>
    <message>
        <source>Tu intento quedó registrado</source>
        <translation>Your attempt was recorded</translation>
    </message>
    <message>
        <source>¡Aprobaste!</source>
        <translation>You passed!</translation>
    </message>
    <message>
        <source>No aprobaste</source>
        <translation>You didn&apos;t pass</translation>
    </message>
</context>
<context>
    <name>Submission</name>
    <message>
        <source>Formato incorrecto</source>
        <translation>Wrong format</translation>
    </message>
    <message>
        <source>Faltan archivos</source>
        <translation>Files are missing</translation>
    </message>
    <message>
        <source>Archivo ilegible o dañado</source>
        <translation>A file is damaged or can&apos;t be read</translation>
    </message>
    <message>
        <source>No corresponde a la consigna</source>
        <translation>Doesn&apos;t answer the task</translation>
    </message>
    <message>
        <source>Otro motivo</source>
        <translation>Another reason</translation>
    </message>
    <message>
        <source>Motivo: %1</source>
        <translation>Reason: %1</translation>
    </message>
</context>
</TS>
