<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>QuizOverviewCard</name>
    <message>
        <source>Mejor resultado: %1 %</source>
        <translation>Best result: %1%</translation>
    </message>
    <message numerus="yes">
        <source>%n intentos</source>
        <translation>
            <numerusform>%n attempt</numerusform>
            <numerusform>%n attempts</numerusform>
        </translation>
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
        <source>Responder</source>
        <translation>Take quiz</translation>
    </message>
    <message>
        <source>Hacer de nuevo</source>
        <translation>Take it again</translation>
    </message>
    <message>
        <source>No te quedan intentos</source>
        <translation>You have no attempts left</translation>
    </message>
</context>
<context>
    <name>QuizQuestionCard</name>
    <message>
        <source>Podés elegir más de una opción.</source>
        <translation>You can choose more than one.</translation>
    </message>
    <message>
        <source>Respuesta libre: no suma puntos.</source>
        <translation>Free answer: it isn&apos;t graded.</translation>
    </message>
    <message>
        <source>Escribí un número</source>
        <translation>Write a number</translation>
    </message>
    <message>
        <source>Escribí tu respuesta</source>
        <translation>Write your answer</translation>
    </message>
</context>
<context>
    <name>QuizResult</name>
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
    <message>
        <source>Se cortó la conexión antes de que llegara el resultado. Tu mejor resultado hasta ahora es %1 %.</source>
        <translation>The connection was lost before the result arrived. Your best result so far is %1%.</translation>
    </message>
    <message>
        <source>Estas preguntas no llevan puntaje.</source>
        <translation>These questions aren&apos;t graded.</translation>
    </message>
    <message>
        <source>Obtuviste %1 %</source>
        <translation>You got %1%</translation>
    </message>
    <message>
        <source>%1 de %2 respuestas correctas</source>
        <translation>%1 of %2 answers correct</translation>
    </message>
    <message>
        <source>Se aprueba con %1 %</source>
        <translation>%1% to pass</translation>
    </message>
    <message>
        <source>No te quedan intentos.</source>
        <translation>You have no attempts left.</translation>
    </message>
    <message numerus="yes">
        <source>Te quedan %n intentos.</source>
        <translation>
            <numerusform>You have %n attempt left.</numerusform>
            <numerusform>You have %n attempts left.</numerusform>
        </translation>
    </message>
    <message>
        <source>El paso ya figura como completado en tu curso.</source>
        <translation>The step now counts as completed in your course.</translation>
    </message>
    <message>
        <source>correcta</source>
        <translation>correct</translation>
    </message>
    <message>
        <source>incorrecta</source>
        <translation>incorrect</translation>
    </message>
    <message>
        <source>Volver a intentar</source>
        <translation>Try again</translation>
    </message>
    <message>
        <source>Volver</source>
        <translation>Back</translation>
    </message>
</context>
<context>
    <name>QuizScreen</name>
    <message>
        <source>¿Enviar tus respuestas?</source>
        <translation>Send your answers?</translation>
    </message>
    <message numerus="yes">
        <source>Te quedan %n preguntas sin responder.</source>
        <translation>
            <numerusform>%n question still has no answer.</numerusform>
            <numerusform>%n questions still have no answer.</numerusform>
        </translation>
    </message>
    <message>
        <source>Enviar</source>
        <translation>Send</translation>
    </message>
    <message>
        <source>Volver</source>
        <translation>Back</translation>
    </message>
    <message>
        <source>Se aprueba con %1 %</source>
        <translation>%1% to pass</translation>
    </message>
    <message>
        <source>Intentos: %1 de %2</source>
        <translation>Attempts: %1 of %2</translation>
    </message>
    <message>
        <source>Intentos sin límite</source>
        <translation>Unlimited attempts</translation>
    </message>
    <message>
        <source>Mejor resultado: %1 %</source>
        <translation>Best result: %1%</translation>
    </message>
    <message>
        <source>No se pudo cargar el cuestionario</source>
        <translation>The quiz couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Este cuestionario todavía no tiene preguntas.</source>
        <translation>This quiz has no questions yet.</translation>
    </message>
    <message>
        <source>Aprobaste este cuestionario y ya usaste todos los intentos.</source>
        <translation>You passed this quiz and have used all attempts.</translation>
    </message>
    <message>
        <source>No te quedan intentos para este cuestionario.</source>
        <translation>You have no attempts left for this quiz.</translation>
    </message>
    <message>
        <source>Se cortó la conexión mientras enviábamos tus respuestas</source>
        <translation>The connection was lost while your answers were being sent</translation>
    </message>
    <message>
        <source>Enviar respuestas</source>
        <translation>Send answers</translation>
    </message>
    <message numerus="yes">
        <source>%n preguntas sin responder</source>
        <translation>
            <numerusform>%n question without an answer</numerusform>
            <numerusform>%n questions without an answer</numerusform>
        </translation>
    </message>
    <message>
        <source>Cuestionario</source>
        <translation>Quiz</translation>
    </message>
    <message>
        <source>Ya aprobaste este cuestionario con %1 %. Si enviás otras respuestas, usás un intento más.</source>
        <translation>You&apos;ve already passed this quiz with %1%. Sending other answers uses one more attempt.</translation>
    </message>
    <message>
        <source>Este es tu último intento.</source>
        <translation>This is your last attempt.</translation>
    </message>
    <message>
        <source>Tus respuestas siguen acá. Si el intento ya se registró, al volver a enviarlas ves su resultado y no gastás otro.</source>
        <translation>Your answers are still here. If the attempt was recorded already, sending them again shows its result and uses no other one.</translation>
    </message>
</context>
<context>
    <name>QuizSitting</name>
    <message>
        <source>No te quedan intentos para este cuestionario.</source>
        <translation>You have no attempts left for this quiz.</translation>
    </message>
    <message>
        <source>No se pudieron enviar tus respuestas. Probá de nuevo.</source>
        <translation>Your answers couldn&apos;t be sent. Try again.</translation>
    </message>
    <message>
        <source>Se cortó la conexión mientras enviábamos tus respuestas</source>
        <translation>The connection was lost while your answers were being sent</translation>
    </message>
</context>
<context>
    <name>QuizzesScreen</name>
    <message>
        <source>Cuestionarios</source>
        <translation>Quizzes</translation>
    </message>
    <message>
        <source>Los cuestionarios de lo que estás cursando, con tus resultados.</source>
        <translation>The quizzes of your courses, with your results.</translation>
    </message>
    <message numerus="yes">
        <source>%n cuestionarios</source>
        <translation>
            <numerusform>%n quiz</numerusform>
            <numerusform>%n quizzes</numerusform>
        </translation>
    </message>
    <message>
        <source>No se pudieron cargar tus cuestionarios</source>
        <translation>Your quizzes couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Refresh</translation>
    </message>
    <message>
        <source>No hay cuestionarios</source>
        <translation>There are no quizzes</translation>
    </message>
    <message>
        <source>Acá están los de los cursos que podés abrir.</source>
        <translation>Here are those of the courses that you can open.</translation>
    </message>
</context>
</TS>
