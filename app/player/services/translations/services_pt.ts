<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>AssignmentSubmissionState</name>
    <message>
        <source>No tenés acceso a este curso.</source>
        <translation>Você não tem acesso a este curso.</translation>
    </message>
    <message>
        <source>Ya entregaste: esperá la devolución del instructor.</source>
        <translation>Você já entregou: espere a devolutiva do instrutor.</translation>
    </message>
    <message>
        <source>Este trabajo ya está aprobado.</source>
        <translation>Este trabalho já foi aprovado.</translation>
    </message>
    <message>
        <source>Este trabajo ya fue calificado.</source>
        <translation>Este trabalho já foi avaliado.</translation>
    </message>
    <message>
        <source>Se agotaron las reentregas permitidas para este trabajo.</source>
        <translation>As reentregas permitidas para este trabalho se esgotaram.</translation>
    </message>
    <message>
        <source>Subí al menos un archivo antes de entregar.</source>
        <translation>Envie pelo menos um arquivo antes de entregar.</translation>
    </message>
    <message>
        <source>Todavía no llegaste a este trabajo práctico en el curso. Completá los pasos anteriores para poder entregarlo.</source>
        <translation>Você ainda não chegou a este trabalho prático no curso. Conclua as etapas anteriores para poder entregá-lo.</translation>
    </message>
    <message>
        <source>El estado de la entrega cambió.</source>
        <translation>O estado da entrega mudou.</translation>
    </message>
    <message>
        <source>El trabajo práctico ya no existe.</source>
        <translation>O trabalho prático não existe mais.</translation>
    </message>
    <message>
        <source>Esta entrega ya no existe.</source>
        <translation>Esta entrega não existe mais.</translation>
    </message>
    <message>
        <source>Esta entrega no es tuya.</source>
        <translation>Esta entrega não é sua.</translation>
    </message>
    <message>
        <source>No se pudo abrir la entrega.</source>
        <translation>Não foi possível abrir a entrega.</translation>
    </message>
    <message>
        <source>Ya podés preparar la nueva entrega.</source>
        <translation>Você já pode preparar a nova entrega.</translation>
    </message>
    <message>
        <source>No se pudo empezar otra entrega.</source>
        <translation>Não foi possível começar outra entrega.</translation>
    </message>
    <message>
        <source>No se pudo subir el archivo.</source>
        <translation>Não foi possível enviar o arquivo.</translation>
    </message>
    <message>
        <source>Elegí un archivo para entregar</source>
        <translation>Escolha um arquivo para entregar</translation>
    </message>
    <message>
        <source>Se agregó el archivo.</source>
        <translation>O arquivo foi adicionado.</translation>
    </message>
    <message>
        <source>No se pudo retomar la subida.</source>
        <translation>Não foi possível retomar o envio.</translation>
    </message>
    <message>
        <source>Se completó la subida.</source>
        <translation>O envio foi concluído.</translation>
    </message>
    <message>
        <source>No se pudo quitar el archivo.</source>
        <translation>Não foi possível remover o arquivo.</translation>
    </message>
    <message>
        <source>Esta entrega ya se envió: no se puede cambiar.</source>
        <translation>Esta entrega já foi enviada: não pode ser alterada.</translation>
    </message>
    <message>
        <source>Se quitó el archivo.</source>
        <translation>O arquivo foi removido.</translation>
    </message>
    <message>
        <source>No se pudo abrir el archivo.</source>
        <translation>Não foi possível abrir o arquivo.</translation>
    </message>
    <message>
        <source>No se pudo enviar la entrega.</source>
        <translation>Não foi possível enviar a entrega.</translation>
    </message>
    <message>
        <source>Esta entrega ya se había enviado.</source>
        <translation>Esta entrega já havia sido enviada.</translation>
    </message>
    <message>
        <source>Enviaste tu entrega.</source>
        <translation>Você enviou sua entrega.</translation>
    </message>
    <message>
        <source>%1 Actualizamos la pantalla.</source>
        <translation>%1 Atualizamos a tela.</translation>
    </message>
</context>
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
