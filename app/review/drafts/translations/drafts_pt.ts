<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>ChangeList</name>
    <message>
        <source>Nombre</source>
        <translation>Nome</translation>
    </message>
    <message>
        <source>Descripción</source>
        <translation>Descrição</translation>
    </message>
    <message>
        <source>Modalidad</source>
        <translation>Modalidade</translation>
    </message>
    <message>
        <source>Sincrónico</source>
        <translation>Síncrono</translation>
    </message>
    <message>
        <source>Híbrido</source>
        <translation>Híbrido</translation>
    </message>
    <message>
        <source>Asincrónico</source>
        <translation>Assíncrono</translation>
    </message>
    <message>
        <source>(sin descripción)</source>
        <translation>(sem descrição)</translation>
    </message>
    <message numerus="yes">
        <source>Cambios de ficha (%n campos)</source>
        <translation>
            <numerusform>Alterações na ficha (%n campo)</numerusform>
            <numerusform>Alterações na ficha (%n campos)</numerusform>
        </translation>
    </message>
    <message>
        <source>Esto es lo que ven los alumnos en el curso. Se aplica al aprobar.</source>
        <translation>É o que os alunos veem no curso. Vale a partir da aprovação.</translation>
    </message>
    <message>
        <source>Antes</source>
        <translation>Antes</translation>
    </message>
    <message>
        <source>Ahora</source>
        <translation>Agora</translation>
    </message>
    <message>
        <source>Archivos y enlaces del curso</source>
        <translation>Arquivos e links do curso</translation>
    </message>
    <message>
        <source>Se agrega: %1</source>
        <translation>Adicionado: %1</translation>
    </message>
    <message>
        <source>Se quita: %1</source>
        <translation>Removido: %1</translation>
    </message>
    <message>
        <source>Enlace: %1</source>
        <translation>Link: %1</translation>
    </message>
    <message>
        <source>Archivo: %1</source>
        <translation>Arquivo: %1</translation>
    </message>
    <message>
        <source>archivo</source>
        <translation>arquivo</translation>
    </message>
</context>
<context>
    <name>DraftReviewScreen</name>
    <message>
        <source>¿Aprobar este borrador?</source>
        <translation>Aprovar este rascunho?</translation>
    </message>
    <message>
        <source>Aprobar</source>
        <translation>Aprovar</translation>
    </message>
    <message>
        <source>Rechazar con feedback</source>
        <translation>Devolver com feedback</translation>
    </message>
    <message>
        <source>El borrador vuelve al instructor con tu feedback. Quedará editable para que corrija y reenvíe a revisión.</source>
        <translation>O rascunho volta ao instrutor com seu feedback. Ele poderá corrigir e reenviar para revisão.</translation>
    </message>
    <message>
        <source>Feedback al instructor</source>
        <translation>Feedback para o instrutor</translation>
    </message>
    <message>
        <source>Explicá qué hay que cambiar...</source>
        <translation>Explique o que precisa mudar...</translation>
    </message>
    <message>
        <source>Rechazar</source>
        <translation>Devolver</translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Curso</translation>
    </message>
    <message>
        <source>Instructor: %1</source>
        <translation>Instrutor: %1</translation>
    </message>
    <message>
        <source>Enviado: %1</source>
        <translation>Enviado: %1</translation>
    </message>
    <message>
        <source>Volver a Cambios pendientes</source>
        <translation>Voltar a Alterações pendentes</translation>
    </message>
    <message>
        <source>No se pudo abrir el borrador</source>
        <translation>Não foi possível abrir o rascunho</translation>
    </message>
    <message>
        <source>El instructor volvió a enviar este borrador</source>
        <translation>O instrutor enviou este rascunho de novo</translation>
    </message>
    <message>
        <source>Todavía no se decidió nada. Esto es lo que manda ahora.</source>
        <translation>Nada foi decidido ainda. Isto é o que ele envia agora.</translation>
    </message>
    <message>
        <source>Este borrador incluye la ficha del curso, pero no se pudo cargar el curso publicado para compararla. Recargá antes de aprobar.</source>
        <translation>Este rascunho inclui a ficha do curso, mas não foi possível carregar o curso publicado para compará-la. Recarregue antes de aprovar.</translation>
    </message>
    <message>
        <source>No se pudo cargar el curso publicado para compararlo. Recargá antes de aprobar.</source>
        <translation>Não foi possível carregar o curso publicado para compará-lo. Recarregue antes de aprovar.</translation>
    </message>
    <message>
        <source>Recargar</source>
        <translation>Recarregar</translation>
    </message>
    <message>
        <source>No se pudieron leer los archivos y enlaces del curso: puede haber cambios que acá no se ven.</source>
        <translation>Não foi possível ler os arquivos e links do curso: pode haver alterações que não aparecem aqui.</translation>
    </message>
    <message>
        <source>Versión actual</source>
        <translation>Versão atual</translation>
    </message>
    <message>
        <source>Borrador propuesto</source>
        <translation>Rascunho proposto</translation>
    </message>
    <message>
        <source>Capítulos y pasos</source>
        <translation>Capítulos e etapas</translation>
    </message>
    <message>
        <source>Capítulo %1</source>
        <translation>Capítulo %1</translation>
    </message>
    <message numerus="yes">
        <source>%n pasos</source>
        <translation>
            <numerusform>%n etapa</numerusform>
            <numerusform>%n etapas</numerusform>
        </translation>
    </message>
    <message>
        <source>El borrador no tiene capítulos.</source>
        <translation>O rascunho não tem capítulos.</translation>
    </message>
    <message>
        <source>La versión publicada no tiene capítulos.</source>
        <translation>A versão publicada não tem capítulos.</translation>
    </message>
    <message>
        <source>No se pudo cargar la versión publicada.</source>
        <translation>Não foi possível carregar a versão publicada.</translation>
    </message>
    <message>
        <source>Seleccioná un paso para ver su contenido.</source>
        <translation>Selecione uma etapa para ver o conteúdo.</translation>
    </message>
    <message>
        <source>Los cambios pasarán a la versión publicada y los alumnos los verán.</source>
        <translation>As alterações vão para a versão publicada e os alunos vão vê-las.</translation>
    </message>
    <message>
        <source>Los pasos eliminados se borran junto con el progreso de los alumnos que los completaron.</source>
        <translation>As etapas removidas são excluídas junto com o progresso dos alunos que as concluíram.</translation>
    </message>
    <message>
        <source>Esta acción es irreversible.</source>
        <translation>Esta ação é irreversível.</translation>
    </message>
</context>
<context>
    <name>DraftReviewScreenState</name>
    <message>
        <source>El borrador modifica la estructura de un curso fijo con alumnos activos. No se puede aprobar.</source>
        <translation>O rascunho muda a estrutura de um curso fixo com alunos ativos. Não pode ser aprovado.</translation>
    </message>
    <message>
        <source>El borrador ya no está disponible.</source>
        <translation>O rascunho não está mais disponível.</translation>
    </message>
    <message>
        <source>El borrador ya no está en revisión.</source>
        <translation>O rascunho não está mais em revisão.</translation>
    </message>
    <message>
        <source>El feedback debe tener al menos 10 caracteres.</source>
        <translation>O feedback deve ter pelo menos 10 caracteres.</translation>
    </message>
    <message>
        <source>No tenés permisos para revisar este borrador.</source>
        <translation>Você não tem permissão para revisar este rascunho.</translation>
    </message>
    <message>
        <source>El curso todavía no está aprobado.</source>
        <translation>O curso ainda não foi aprovado.</translation>
    </message>
    <message>
        <source>El borrador no existe o ya no está disponible.</source>
        <translation>O rascunho não existe ou não está mais disponível.</translation>
    </message>
    <message>
        <source>No se pudo aprobar el borrador: %1</source>
        <translation>Não foi possível aprovar o rascunho: %1</translation>
    </message>
    <message>
        <source>Borrador rechazado. El instructor recibió tu feedback.</source>
        <translation>Rascunho devolvido. O instrutor recebeu seu feedback.</translation>
    </message>
    <message>
        <source>No se pudo rechazar el borrador: %1</source>
        <translation>Não foi possível devolver o rascunho: %1</translation>
    </message>
    <message>
        <source>Borrador aprobado. El curso ya tiene los cambios.</source>
        <translation>Rascunho aprovado. O curso já tem as mudanças.</translation>
    </message>
</context>
<context>
    <name>PendingDraftsScreen</name>
    <message>
        <source>Cambios pendientes</source>
        <translation>Alterações pendentes</translation>
    </message>
    <message>
        <source>Borradores enviados por instructores esperando tu revisión. Aprobalos para publicarlos o devolvelos con feedback.</source>
        <translation>Rascunhos enviados por instrutores esperando sua revisão. Aprove para publicar ou devolva com feedback.</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Atualizar</translation>
    </message>
    <message>
        <source>No se pudieron cargar los cambios pendientes.</source>
        <translation>Não foi possível carregar as alterações pendentes.</translation>
    </message>
    <message>
        <source>No hay cambios pendientes de revisión.</source>
        <translation>Não há alterações esperando revisão.</translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Curso</translation>
    </message>
    <message>
        <source>Instructor: %1</source>
        <translation>Instrutor: %1</translation>
    </message>
    <message>
        <source>Enviado el %1</source>
        <translation>Enviado em %1</translation>
    </message>
</context>
<context>
    <name>PendingDraftsScreenState</name>
    <message>
        <source>No hay institución activa.</source>
        <translation>Nenhuma instituição ativa.</translation>
    </message>
</context>
<context>
    <name>StepDetail</name>
    <message>
        <source>Prerequisito</source>
        <translation>Obrigatório</translation>
    </message>
    <message>
        <source>Vista previa gratuita</source>
        <translation>Prévia gratuita</translation>
    </message>
</context>
<context>
    <name>StepSummary</name>
    <message>
        <source>Artículo vacío.</source>
        <translation>Artigo vazio.</translation>
    </message>
    <message>
        <source>Artículo con contenido.</source>
        <translation>Artigo com conteúdo.</translation>
    </message>
    <message>
        <source>Sin video asignado.</source>
        <translation>Sem vídeo atribuído.</translation>
    </message>
    <message>
        <source>Video asociado.</source>
        <translation>Vídeo associado.</translation>
    </message>
    <message>
        <source>Sin PDF cargado.</source>
        <translation>Sem PDF.</translation>
    </message>
    <message>
        <source>PDF: %1</source>
        <translation>PDF: %1</translation>
    </message>
    <message numerus="yes">
        <source>%n preguntas.</source>
        <translation>
            <numerusform>%n pergunta.</numerusform>
            <numerusform>%n perguntas.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n archivos para descargar.</source>
        <translation>
            <numerusform>%n arquivo para baixar.</numerusform>
            <numerusform>%n arquivos para baixar.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n carpetas para descargar.</source>
        <translation>
            <numerusform>%n pasta para baixar.</numerusform>
            <numerusform>%n pastas para baixar.</numerusform>
        </translation>
    </message>
    <message>
        <source>Sin enlace de sala.</source>
        <translation>Sem link da sala.</translation>
    </message>
    <message>
        <source>Sala configurada.</source>
        <translation>Sala configurada.</translation>
    </message>
    <message>
        <source>Inicio: %1</source>
        <translation>Início: %1</translation>
    </message>
    <message>
        <source>Clase en vivo sin fecha programada.</source>
        <translation>Aula ao vivo sem data marcada.</translation>
    </message>
    <message>
        <source>Programada: %1</source>
        <translation>Marcada: %1</translation>
    </message>
    <message>
        <source>Trabajo práctico sin definir.</source>
        <translation>Trabalho prático sem definir.</translation>
    </message>
    <message>
        <source>TP: %1</source>
        <translation>Trabalho prático: %1</translation>
    </message>
    <message>
        <source>Fecha límite: por fecha, sin fecha cargada.</source>
        <translation>Prazo: por data, sem data definida.</translation>
    </message>
    <message>
        <source>Fecha límite: %1</source>
        <translation>Prazo: %1</translation>
    </message>
    <message numerus="yes">
        <source>Fecha límite: %n días desde que el alumno accede.</source>
        <translation>
            <numerusform>Prazo: %n dia desde o acesso do aluno.</numerusform>
            <numerusform>Prazo: %n dias desde o acesso do aluno.</numerusform>
        </translation>
    </message>
    <message>
        <source>Fecha límite: sin límite.</source>
        <translation>Prazo: sem limite.</translation>
    </message>
    <message>
        <source>Sin enunciado.</source>
        <translation>Sem enunciado.</translation>
    </message>
    <message>
        <source>Enunciado: %1</source>
        <translation>Enunciado: %1</translation>
    </message>
    <message>
        <source>Paso de tipo &quot;%1&quot;.</source>
        <translation>Etapa do tipo &quot;%1&quot;.</translation>
    </message>
    <message>
        <source>Descripción: %1</source>
        <translation>Descrição: %1</translation>
    </message>
</context>
</TS>
