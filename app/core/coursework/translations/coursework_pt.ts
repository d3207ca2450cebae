<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>Assignment</name>
    <message>
        <source>Vencimiento a confirmar</source>
        <translation>Prazo a confirmar</translation>
    </message>
    <message>
        <source>Sin fecha límite</source>
        <translation>Sem prazo</translation>
    </message>
    <message>
        <source>Venció el %1</source>
        <translation>Venceu em %1</translation>
    </message>
    <message>
        <source>Vence el %1</source>
        <translation>Vence em %1</translation>
    </message>
    <message numerus="yes">
        <source>Venció hace %n días</source>
        <translation>
            <numerusform>Venceu há %n dia</numerusform>
            <numerusform>Venceu há %n dias</numerusform>
        </translation>
    </message>
    <message>
        <source>Vence hoy</source>
        <translation>Vence hoje</translation>
    </message>
    <message>
        <source>Vence mañana</source>
        <translation>Vence amanhã</translation>
    </message>
    <message numerus="yes">
        <source>Vence en %n días</source>
        <translation>
            <numerusform>Vence em %n dia</numerusform>
            <numerusform>Vence em %n dias</numerusform>
        </translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Curso</translation>
    </message>
    <message>
        <source>Trabajo práctico</source>
        <translation>Trabalho prático</translation>
    </message>
    <message>
        <source>Venció hoy a las %1</source>
        <translation>Venceu hoje às %1</translation>
    </message>
    <message>
        <source>Vence hoy a las %1</source>
        <translation>Vence hoje às %1</translation>
    </message>
    <message>
        <source>Vence mañana a las %1</source>
        <translation>Vence amanhã às %1</translation>
    </message>
</context>
<context>
    <name>CourseTree</name>
    <message>
        <source>Capítulo %1</source>
        <translation>Capítulo %1</translation>
    </message>
    <message>
        <source>Paso %1</source>
        <translation>Etapa %1</translation>
    </message>
</context>
<context>
    <name>Quiz</name>
    <message>
        <source>Todavía no llegaste a este cuestionario en el curso. Completá los pasos anteriores para poder enviarlo.</source>
        <translation>Você ainda não chegou a este questionário no curso. Conclua as etapas anteriores para poder enviá-lo.</translation>
    </message>
    <message>
        <source>El cuestionario cambió mientras lo respondías. Revisá las preguntas y volvé a enviar: no gastaste ningún intento.</source>
        <translation>O questionário mudou enquanto você respondia. Revise as perguntas e envie de novo: você não gastou nenhuma tentativa.</translation>
    </message>
    <message>
        <source>Tu intento quedó registrado</source>
        <translation>Sua tentativa foi registrada</translation>
    </message>
    <message>
        <source>¡Aprobaste!</source>
        <translation>Você foi aprovado!</translation>
    </message>
    <message>
        <source>No aprobaste</source>
        <translation>Você não foi aprovado</translation>
    </message>
</context>
<context>
    <name>Submission</name>
    <message>
        <source>Formato incorrecto</source>
        <translation>Formato incorreto</translation>
    </message>
    <message>
        <source>Faltan archivos</source>
        <translation>Faltam arquivos</translation>
    </message>
    <message>
        <source>Archivo ilegible o dañado</source>
        <translation>Arquivo ilegível ou danificado</translation>
    </message>
    <message>
        <source>No corresponde a la consigna</source>
        <translation>Não corresponde ao enunciado</translation>
    </message>
    <message>
        <source>Otro motivo</source>
        <translation>Outro motivo</translation>
    </message>
    <message>
        <source>Motivo: %1</source>
        <translation>Motivo: %1</translation>
    </message>
</context>
</TS>
