<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>QuizOverviewCard</name>
    <message>
        <source>Mejor resultado: %1 %</source>
        <translation>Melhor resultado: %1%</translation>
    </message>
    <message numerus="yes">
        <source>%n intentos</source>
        <translation>
            <numerusform>%n tentativa</numerusform>
            <numerusform>%n tentativas</numerusform>
        </translation>
    </message>
    <message>
        <source>Obligatorio</source>
        <translation>Obrigatório</translation>
    </message>
    <message>
        <source>Ver en el curso</source>
        <translation>Ver no curso</translation>
    </message>
    <message>
        <source>Responder</source>
        <translation>Responder</translation>
    </message>
    <message>
        <source>Hacer de nuevo</source>
        <translation>Fazer de novo</translation>
    </message>
    <message>
        <source>No te quedan intentos</source>
        <translation>Você não tem mais tentativas</translation>
    </message>
</context>
<context>
    <name>QuizQuestionCard</name>
    <message>
        <source>Podés elegir más de una opción.</source>
        <translation>Você pode escolher mais de uma opção.</translation>
    </message>
    <message>
        <source>Respuesta libre: no suma puntos.</source>
        <translation>Resposta livre: não vale pontos.</translation>
    </message>
    <message>
        <source>Escribí un número</source>
        <translation>Escreva um número</translation>
    </message>
    <message>
        <source>Escribí tu respuesta</source>
        <translation>Escreva sua resposta</translation>
    </message>
</context>
<context>
    <name>QuizResult</name>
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
    <message>
        <source>Se cortó la conexión antes de que llegara el resultado. Tu mejor resultado hasta ahora es %1 %.</source>
        <translation>A conexão caiu antes de o resultado chegar. Seu melhor resultado até agora é %1%.</translation>
    </message>
    <message>
        <source>Estas preguntas no llevan puntaje.</source>
        <translation>Estas perguntas não valem pontos.</translation>
    </message>
    <message>
        <source>Obtuviste %1 %</source>
        <translation>Você obteve %1%</translation>
    </message>
    <message>
        <source>%1 de %2 respuestas correctas</source>
        <translation>%1 de %2 respostas corretas</translation>
    </message>
    <message>
        <source>Se aprueba con %1 %</source>
        <translation>Aprovação com %1%</translation>
    </message>
    <message>
        <source>No te quedan intentos.</source>
        <translation>Você não tem mais tentativas.</translation>
    </message>
    <message numerus="yes">
        <source>Te quedan %n intentos.</source>
        <translation>
            <numerusform>Resta %n tentativa.</numerusform>
            <numerusform>Restam %n tentativas.</numerusform>
        </translation>
    </message>
    <message>
        <source>El paso ya figura como completado en tu curso.</source>
        <translation>A etapa já consta como concluída no seu curso.</translation>
    </message>
    <message>
        <source>correcta</source>
        <translation>correta</translation>
    </message>
    <message>
        <source>incorrecta</source>
        <translation>incorreta</translation>
    </message>
    <message>
        <source>Volver a intentar</source>
        <translation>Tentar de novo</translation>
    </message>
    <message>
        <source>Volver</source>
        <translation>Voltar</translation>
    </message>
</context>
<context>
    <name>QuizScreen</name>
    <message>
        <source>¿Enviar tus respuestas?</source>
        <translation>Enviar suas respostas?</translation>
    </message>
    <message numerus="yes">
        <source>Te quedan %n preguntas sin responder.</source>
        <translation>
            <numerusform>Ainda há %n pergunta sem resposta.</numerusform>
            <numerusform>Ainda há %n perguntas sem resposta.</numerusform>
        </translation>
    </message>
    <message>
        <source>Enviar</source>
        <translation>Enviar</translation>
    </message>
    <message>
        <source>Volver</source>
        <translation>Voltar</translation>
    </message>
    <message>
        <source>Se aprueba con %1 %</source>
        <translation>Aprovação com %1%</translation>
    </message>
    <message>
        <source>Intentos: %1 de %2</source>
        <translation>Tentativas: %1 de %2</translation>
    </message>
    <message>
        <source>Intentos sin límite</source>
        <translation>Tentativas sem limite</translation>
    </message>
    <message>
        <source>Mejor resultado: %1 %</source>
        <translation>Melhor resultado: %1%</translation>
    </message>
    <message>
        <source>No se pudo cargar el cuestionario</source>
        <translation>Não foi possível carregar o questionário</translation>
    </message>
    <message>
        <source>Este cuestionario todavía no tiene preguntas.</source>
        <translation>Este questionário ainda não tem perguntas.</translation>
    </message>
    <message>
        <source>Aprobaste este cuestionario y ya usaste todos los intentos.</source>
        <translation>Você passou neste questionário e já usou todas as tentativas.</translation>
    </message>
    <message>
        <source>No te quedan intentos para este cuestionario.</source>
        <translation>Você não tem mais tentativas para este questionário.</translation>
    </message>
    <message>
        <source>Se cortó la conexión mientras enviábamos tus respuestas</source>
        <translation>A conexão caiu enquanto enviávamos suas respostas</translation>
    </message>
    <message>
        <source>Enviar respuestas</source>
        <translation>Enviar respostas</translation>
    </message>
    <message numerus="yes">
        <source>%n preguntas sin responder</source>
        <translation>
            <numerusform>%n pergunta sem resposta</numerusform>
            <numerusform>%n perguntas sem resposta</numerusform>
        </translation>
    </message>
    <message>
        <source>Cuestionario</source>
        <translation>Questionário</translation>
    </message>
    <message>
        <source>Ya aprobaste este cuestionario con %1 %. Si enviás otras respuestas, usás un intento más.</source>
        <translation>Você já foi aprovado neste questionário com %1%. Se enviar outras respostas, usa mais uma tentativa.</translation>
    </message>
    <message>
        <source>Este es tu último intento.</source>
        <translation>Esta é a sua última tentativa.</translation>
    </message>
    <message>
        <source>Tus respuestas siguen acá. Si el intento ya se registró, al volver a enviarlas ves su resultado y no gastás otro.</source>
        <translation>Suas respostas continuam aqui. Se a tentativa já foi registrada, ao enviá-las de novo você vê o resultado dela e não gasta outra.</translation>
    </message>
</context>
<context>
    <name>QuizSitting</name>
    <message>
        <source>No te quedan intentos para este cuestionario.</source>
        <translation>Você não tem mais tentativas para este questionário.</translation>
    </message>
    <message>
        <source>No se pudieron enviar tus respuestas. Probá de nuevo.</source>
        <translation>Não foi possível enviar suas respostas. Tente de novo.</translation>
    </message>
    <message>
        <source>Se cortó la conexión mientras enviábamos tus respuestas</source>
        <translation>A conexão caiu enquanto enviávamos suas respostas</translation>
    </message>
</context>
<context>
    <name>QuizzesScreen</name>
    <message>
        <source>Cuestionarios</source>
        <translation>Questionários</translation>
    </message>
    <message>
        <source>Los cuestionarios de lo que estás cursando, con tus resultados.</source>
        <translation>Os questionários do que você está cursando, com seus resultados.</translation>
    </message>
    <message numerus="yes">
        <source>%n cuestionarios</source>
        <translation>
            <numerusform>%n questionário</numerusform>
            <numerusform>%n questionários</numerusform>
        </translation>
    </message>
    <message>
        <source>No se pudieron cargar tus cuestionarios</source>
        <translation>Não foi possível carregar seus questionários</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Atualizar</translation>
    </message>
    <message>
        <source>No hay cuestionarios</source>
        <translation>Não há questionários</translation>
    </message>
    <message>
        <source>Acá están los de los cursos que podés abrir.</source>
        <translation>Aqui estão os dos cursos que você pode abrir.</translation>
    </message>
</context>
</TS>
