<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>AssignmentCard</name>
    <message>
        <source>No cumple los requisitos. Volvé a entregarlo.</source>
        <translation>Não atende aos requisitos. Entregue de novo.</translation>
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
        <source>Entregar</source>
        <translation>Entregar</translation>
    </message>
    <message>
        <source>Ver entrega</source>
        <translation>Ver entrega</translation>
    </message>
    <message>
        <source>Entregado el %1</source>
        <translation>Entregue em %1</translation>
    </message>
</context>
<context>
    <name>AssignmentSubmissionScreen</name>
    <message>
        <source>Trabajos prácticos</source>
        <translation>Trabalhos práticos</translation>
    </message>
    <message>
        <source>Ver en el curso</source>
        <translation>Ver no curso</translation>
    </message>
    <message>
        <source>Consigna</source>
        <translation>Enunciado</translation>
    </message>
    <message>
        <source>Este trabajo no tiene una consigna escrita.</source>
        <translation>Este trabalho não tem enunciado.</translation>
    </message>
    <message>
        <source>Materiales</source>
        <translation>Materiais</translation>
    </message>
    <message>
        <source>No se pudieron cargar los materiales</source>
        <translation>Não foi possível carregar os materiais</translation>
    </message>
</context>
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
        <source>%1 Actualizamos la pantalla.</source>
        <translation>%1 Atualizamos a tela.</translation>
    </message>
    <message>
        <source>No se pudo abrir la entrega.</source>
        <translation>Não foi possível abrir a entrega.</translation>
    </message>
    <message>
        <source>No se pudo empezar otra entrega.</source>
        <translation>Não foi possível começar outra entrega.</translation>
    </message>
    <message>
        <source>Ya podés preparar la nueva entrega.</source>
        <translation>Você já pode preparar a nova entrega.</translation>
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
</context>
<context>
    <name>AssignmentTexts</name>
    <message>
        <source>Se habilita más adelante en el curso</source>
        <translation>É liberado mais adiante no curso</translation>
    </message>
    <message>
        <source>Se habilita cuando completes “%1”</source>
        <translation>É liberado quando você concluir “%1”</translation>
    </message>
</context>
<context>
    <name>AssignmentsScreen</name>
    <message>
        <source>Trabajos prácticos</source>
        <translation>Trabalhos práticos</translation>
    </message>
    <message>
        <source>Lo que tenés que entregar en tus cursos, y lo que ya entregaste.</source>
        <translation>O que você precisa entregar nos seus cursos e o que já entregou.</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Atualizar</translation>
    </message>
    <message>
        <source>No se pudieron cargar tus trabajos prácticos</source>
        <translation>Não foi possível carregar seus trabalhos práticos</translation>
    </message>
    <message numerus="yes">
        <source>%n trabajos prácticos</source>
        <translation>
            <numerusform>%n trabalho prático</numerusform>
            <numerusform>%n trabalhos práticos</numerusform>
        </translation>
    </message>
    <message>
        <source>No hay trabajos prácticos</source>
        <translation>Não há trabalhos práticos</translation>
    </message>
    <message>
        <source>Acá están los de los cursos que podés abrir.</source>
        <translation>Aqui estão os dos cursos que você pode abrir.</translation>
    </message>
</context>
<context>
    <name>HandInCard</name>
    <message>
        <source>Tu entrega · intento %1</source>
        <translation>Sua entrega · tentativa %1</translation>
    </message>
    <message>
        <source>Tu entrega</source>
        <translation>Sua entrega</translation>
    </message>
    <message>
        <source>No se pudo cargar tu entrega</source>
        <translation>Não foi possível carregar sua entrega</translation>
    </message>
    <message>
        <source>Entregado el %1</source>
        <translation>Entregue em %1</translation>
    </message>
    <message>
        <source>En manos de tu instructor</source>
        <translation>Com o seu instrutor</translation>
    </message>
    <message>
        <source>Te avisamos cuando haya una devolución.</source>
        <translation>Avisaremos quando houver uma devolutiva.</translation>
    </message>
    <message>
        <source>Hay algo para corregir</source>
        <translation>Há algo para corrigir</translation>
    </message>
    <message>
        <source>Tu entrega volvió sin corregir</source>
        <translation>Sua entrega voltou sem correção</translation>
    </message>
    <message>
        <source>Mirá la devolución, hacé los cambios y volvé a entregar.</source>
        <translation>Veja a devolutiva, faça as alterações e entregue de novo.</translation>
    </message>
    <message>
        <source>No te quedan reentregas</source>
        <translation>Você não pode mais reentregar</translation>
    </message>
    <message>
        <source>Consultá a tu instructor cómo seguir.</source>
        <translation>Pergunte ao seu instrutor como continuar.</translation>
    </message>
    <message>
        <source>Trabajo aprobado</source>
        <translation>Trabalho aprovado</translation>
    </message>
    <message>
        <source>No tenés que hacer nada más.</source>
        <translation>Você não precisa fazer mais nada.</translation>
    </message>
    <message>
        <source>Entrega cerrada</source>
        <translation>Entrega encerrada</translation>
    </message>
    <message>
        <source>Este trabajo ya fue calificado.</source>
        <translation>Este trabalho já foi avaliado.</translation>
    </message>
    <message>
        <source>Archivos</source>
        <translation>Arquivos</translation>
    </message>
    <message>
        <source>Subí tu trabajo en uno o más archivos.</source>
        <translation>Envie seu trabalho em um ou mais arquivos.</translation>
    </message>
    <message>
        <source>No se entregaron archivos.</source>
        <translation>Nenhum arquivo foi entregue.</translation>
    </message>
    <message>
        <source>Subir un archivo</source>
        <translation>Enviar um arquivo</translation>
    </message>
    <message>
        <source>Agregar otro archivo</source>
        <translation>Adicionar outro arquivo</translation>
    </message>
    <message>
        <source>Entregar</source>
        <translation>Entregar</translation>
    </message>
    <message>
        <source>Después de entregar no vas a poder cambiar los archivos.</source>
        <translation>Depois de entregar, você não poderá mudar os arquivos.</translation>
    </message>
    <message>
        <source>Preparar otra entrega</source>
        <translation>Preparar outra entrega</translation>
    </message>
    <message numerus="yes">
        <source>Si hace falta corregir, podés volver a entregar %n veces.</source>
        <translation>
            <numerusform>Se for preciso corrigir, você pode entregar de novo %n vez.</numerusform>
            <numerusform>Se for preciso corrigir, você pode entregar de novo %n vezes.</numerusform>
        </translation>
    </message>
    <message>
        <source>Quitar archivo</source>
        <translation>Remover arquivo</translation>
    </message>
    <message>
        <source>“%1” se borra de tu entrega.</source>
        <translation>“%1” será excluído da sua entrega.</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remover</translation>
    </message>
    <message>
        <source>Se cortó la subida</source>
        <translation>O envio foi interrompido</translation>
    </message>
    <message>
        <source>Retomar</source>
        <translation>Retomar</translation>
    </message>
    <message>
        <source>¿Entregar sin “%1”?</source>
        <translation>Entregar sem “%1”?</translation>
    </message>
    <message>
        <source>Ese archivo no terminó de subir.</source>
        <translation>Esse arquivo não terminou de ser enviado.</translation>
    </message>
    <message>
        <source>Devuelto: no cumple los requisitos</source>
        <translation>Devolvido: não cumpre os requisitos</translation>
    </message>
    <message>
        <source>Es la última vez que podés entregar este trabajo.</source>
        <translation>É a última vez que você pode entregar este trabalho.</translation>
    </message>
    <message>
        <source>Esos archivos no terminaron de subir.</source>
        <translation>Esses arquivos não terminaram de ser enviados.</translation>
    </message>
</context>
<context>
    <name>SubmissionFeedback</name>
    <message>
        <source>Devolución del intento %1</source>
        <translation>Devolutiva da tentativa %1</translation>
    </message>
    <message>
        <source>Devolución</source>
        <translation>Devolutiva</translation>
    </message>
    <message>
        <source>Nota: %1</source>
        <translation>Nota: %1</translation>
    </message>
</context>
</TS>
