<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>QuizAttempts</name>
    <message>
        <source>Intento %1 · %2 %</source>
        <translation>Tentativa %1 · %2%</translation>
    </message>
    <message>
        <source>Aprobada</source>
        <translation>Aprovada</translation>
    </message>
    <message>
        <source>No aprobada</source>
        <translation>Não aprovada</translation>
    </message>
    <message>
        <source>%1 de %2 correctas</source>
        <translation>%1 de %2 corretas</translation>
    </message>
    <message>
        <source>La respuesta correcta solo la ve quien edita el curso.</source>
        <translation>Só quem edita o curso vê a resposta correta.</translation>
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
        <translation>Questionário</translation>
    </message>
    <message>
        <source>Intentos: %1 de %2</source>
        <translation>Tentativas: %1 de %2</translation>
    </message>
    <message>
        <source>Intentos: %1</source>
        <translation>Tentativas: %1</translation>
    </message>
    <message>
        <source>Mínimo para aprobar: %1 %</source>
        <translation>Mínimo para aprovação: %1%</translation>
    </message>
    <message>
        <source>No se pudieron cargar los intentos</source>
        <translation>Não foi possível carregar as tentativas</translation>
    </message>
    <message>
        <source>Todavía no respondió este cuestionario.</source>
        <translation>Ainda não fez este questionário.</translation>
    </message>
</context>
<context>
    <name>ReviewedAnswer</name>
    <message>
        <source>Correcta</source>
        <translation>Correta</translation>
    </message>
    <message>
        <source>Incorrecta</source>
        <translation>Incorreta</translation>
    </message>
    <message>
        <source>No se corrige</source>
        <translation>Não vale nota</translation>
    </message>
    <message>
        <source>Marcó</source>
        <translation>Marcou</translation>
    </message>
    <message>
        <source>Sin respuesta</source>
        <translation>Sem resposta</translation>
    </message>
</context>
</TS>
