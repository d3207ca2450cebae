<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>AdmissionForm</name>
    <message>
        <source>Antes de corregir: ¿la entrega está en condiciones de ser revisada?</source>
        <translation>Antes de corrigir: a entrega está em condições de ser revisada?</translation>
    </message>
    <message>
        <source>Aceptar y pasar a revisión</source>
        <translation>Aceitar e passar para revisão</translation>
    </message>
    <message>
        <source>No aceptar</source>
        <translation>Não aceitar</translation>
    </message>
    <message>
        <source>Vuelve al alumno sin corregir. Si le quedan intentos, puede reentregar.</source>
        <translation>Volta para o aluno sem correção. Se ainda tiver tentativas, ele pode entregar de novo.</translation>
    </message>
    <message>
        <source>Motivo</source>
        <translation>Motivo</translation>
    </message>
    <message>
        <source>Contá qué pasó (obligatorio con &quot;Otro motivo&quot;).</source>
        <translation>Conte o que aconteceu (obrigatório com &quot;Outro motivo&quot;).</translation>
    </message>
    <message>
        <source>Detalle para el alumno (opcional).</source>
        <translation>Detalhe para o aluno (opcional).</translation>
    </message>
    <message>
        <source>No aceptar y devolver</source>
        <translation>Não aceitar e devolver</translation>
    </message>
</context>
<context>
    <name>Correction</name>
    <message>
        <source>No tenés permiso para corregir este trabajo práctico.</source>
        <translation>Você não tem permissão para corrigir este trabalho prático.</translation>
    </message>
    <message>
        <source>Indicá por qué no se acepta la entrega.</source>
        <translation>Indique por que a entrega não é aceita.</translation>
    </message>
    <message>
        <source>Ingresá la nota.</source>
        <translation>Informe a nota.</translation>
    </message>
    <message>
        <source>La nota tiene que estar entre 0 y 100.</source>
        <translation>A nota tem que estar entre 0 e 100.</translation>
    </message>
    <message>
        <source>Elegí un resultado válido.</source>
        <translation>Escolha um resultado válido.</translation>
    </message>
    <message>
        <source>La entrega ya no existe.</source>
        <translation>A entrega já não existe.</translation>
    </message>
    <message>
        <source>Contá por qué no se acepta la entrega.</source>
        <translation>Conte por que a entrega não é aceita.</translation>
    </message>
    <message>
        <source>Elegí el resultado.</source>
        <translation>Escolha o resultado.</translation>
    </message>
    <message>
        <source>No se pudo guardar la corrección de %1. %2</source>
        <translation>Não foi possível salvar a correção de %1. %2</translation>
    </message>
    <message>
        <source>Entrega aceptada.</source>
        <translation>Entrega aceita.</translation>
    </message>
    <message>
        <source>Entrega devuelta al alumno.</source>
        <translation>Entrega devolvida ao aluno.</translation>
    </message>
    <message>
        <source>Calificado: %1.</source>
        <translation>Avaliado: %1.</translation>
    </message>
    <message>
        <source>Subir corrección</source>
        <translation>Enviar correção</translation>
    </message>
    <message>
        <source>Archivo de corrección subido.</source>
        <translation>O arquivo de correção foi enviado.</translation>
    </message>
    <message>
        <source>No se pudo subir la corrección para %1. %2</source>
        <translation>Não foi possível enviar a correção de %1. %2</translation>
    </message>
    <message>
        <source>No se pudo quitar el archivo: puede que ya se haya subido. %1</source>
        <translation>Não foi possível remover o arquivo: talvez já tenha sido enviado. %1</translation>
    </message>
    <message>
        <source>Archivo de la entrega</source>
        <translation>Arquivo da entrega</translation>
    </message>
    <message>
        <source>Archivo de corrección</source>
        <translation>Arquivo de correção</translation>
    </message>
    <message>
        <source>Otra persona ya había aceptado esta entrega, y puede estar corrigiéndola.</source>
        <translation>Outra pessoa já tinha aceitado esta entrega e pode estar corrigindo.</translation>
    </message>
    <message>
        <source>El estado de la entrega cambió mientras la corregías.</source>
        <translation>O estado da entrega mudou enquanto você a corrigia.</translation>
    </message>
    <message>
        <source>Esperá a que termine de subir %1.</source>
        <translation>Espere o envio de %1 terminar.</translation>
    </message>
</context>
<context>
    <name>CorrectionFiles</name>
    <message>
        <source>Archivos de corrección</source>
        <translation>Arquivos de correção</translation>
    </message>
    <message>
        <source>Todavía no subiste archivos de corrección.</source>
        <translation>Você ainda não enviou arquivos de correção.</translation>
    </message>
    <message>
        <source>Sin archivos de corrección.</source>
        <translation>Sem arquivos de correção.</translation>
    </message>
    <message>
        <source>Quitar archivo de corrección</source>
        <translation>Remover arquivo de correção</translation>
    </message>
    <message>
        <source>¿Quitar &quot;%1&quot;? No se puede deshacer.</source>
        <translation>Remover &quot;%1&quot;? Não é possível desfazer.</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remover</translation>
    </message>
    <message>
        <source>Subir otro archivo</source>
        <translation>Enviar outro arquivo</translation>
    </message>
    <message>
        <source>Subir corrección</source>
        <translation>Enviar correção</translation>
    </message>
</context>
<context>
    <name>DecisionResult</name>
    <message>
        <source>Resultado: %1</source>
        <translation>Resultado: %1</translation>
    </message>
    <message>
        <source>Nota %1 / 100</source>
        <translation>Nota %1 / 100</translation>
    </message>
    <message>
        <source>El alumno puede reentregar si le quedan intentos. Agotarlos NO lo desaprueba: la última entrega queda esperando tu decisión.</source>
        <translation>O aluno pode entregar de novo se ainda tiver tentativas. Esgotá-las NÃO o reprova: a última entrega fica esperando a sua decisão.</translation>
    </message>
</context>
<context>
    <name>GradingForm</name>
    <message>
        <source>Aprobado</source>
        <translation>Aprovado</translation>
    </message>
    <message>
        <source>A corregir</source>
        <translation>A corrigir</translation>
    </message>
    <message>
        <source>Desaprobado</source>
        <translation>Reprovado</translation>
    </message>
    <message>
        <source>Nota</source>
        <translation>Nota</translation>
    </message>
    <message>
        <source>Con esta nota queda: %1</source>
        <translation>Com esta nota fica: %1</translation>
    </message>
    <message>
        <source>Observaciones</source>
        <translation>Observações</translation>
    </message>
    <message>
        <source>Opcional.</source>
        <translation>Opcional.</translation>
    </message>
    <message>
        <source>Recomendado: es lo que el alumno usa para corregir.</source>
        <translation>Recomendado: é o que o aluno usa para corrigir.</translation>
    </message>
    <message>
        <source>Guardar calificación</source>
        <translation>Salvar avaliação</translation>
    </message>
    <message>
        <source>Control + Enter</source>
        <translation>Control + Enter</translation>
    </message>
    <message>
        <source>Ingresá la nota.</source>
        <translation>Informe a nota.</translation>
    </message>
    <message>
        <source>La nota tiene que estar entre 0 y 100.</source>
        <translation>A nota tem que estar entre 0 e 100.</translation>
    </message>
    <message>
        <source>¿Desaprobar a %1?</source>
        <translation>Reprovar %1?</translation>
    </message>
    <message>
        <source>Es definitivo: no va a poder volver a entregar este trabajo.</source>
        <translation>É definitivo: não vai poder entregar este trabalho de novo.</translation>
    </message>
    <message>
        <source>Desaprobar</source>
        <translation>Reprovar</translation>
    </message>
    <message>
        <source>¿Desaprobar a %1 con %2?</source>
        <translation>Reprovar %1 com %2?</translation>
    </message>
</context>
<context>
    <name>GradingScale</name>
    <message>
        <source>Elegí el resultado.</source>
        <translation>Escolha o resultado.</translation>
    </message>
    <message>
        <source>Escala del curso: %1+ aprueba, %2–%3 va a corrección, menos de %2 desaprueba.</source>
        <translation>Escala do curso: %1+ aprova, %2–%3 vai para correção, menos de %2 reprova.</translation>
    </message>
</context>
<context>
    <name>InboxAssignment</name>
    <message>
        <source>Trabajo práctico</source>
        <translation>Trabalho prático</translation>
    </message>
</context>
<context>
    <name>InboxAssignmentsPage</name>
    <message>
        <source>Trabajos prácticos</source>
        <translation>Trabalhos práticos</translation>
    </message>
    <message>
        <source>No se pudo cargar la bandeja</source>
        <translation>Não foi possível carregar a caixa de entrada</translation>
    </message>
    <message>
        <source>Este curso no tiene trabajos prácticos</source>
        <translation>Este curso não tem trabalhos práticos</translation>
    </message>
    <message>
        <source>Trabajo práctico</source>
        <translation>Trabalho prático</translation>
    </message>
    <message>
        <source>Entregas</source>
        <translation>Entregas</translation>
    </message>
    <message>
        <source>Sin entregas todavía</source>
        <translation>Ainda sem entregas</translation>
    </message>
</context>
<context>
    <name>InboxCourse</name>
    <message>
        <source>Curso</source>
        <translation>Curso</translation>
    </message>
</context>
<context>
    <name>InboxCoursesPage</name>
    <message>
        <source>Trabajos prácticos</source>
        <translation>Trabalhos práticos</translation>
    </message>
    <message>
        <source>Elegí un curso para ver lo que entregaron tus alumnos.</source>
        <translation>Escolha um curso para ver o que seus alunos entregaram.</translation>
    </message>
    <message>
        <source>No se pudo cargar la bandeja</source>
        <translation>Não foi possível carregar a caixa de entrada</translation>
    </message>
    <message>
        <source>Ninguno de tus cursos tiene trabajos prácticos</source>
        <translation>Nenhum dos seus cursos tem trabalhos práticos</translation>
    </message>
    <message>
        <source>Cuando agregues un paso de tipo trabajo práctico a un curso, sus entregas aparecen acá.</source>
        <translation>Quando você adicionar um trabalho prático a um curso, as entregas aparecem aqui.</translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Curso</translation>
    </message>
    <message>
        <source>Trabajos</source>
        <translation>Trabalhos</translation>
    </message>
</context>
<context>
    <name>SampleGradesScreen</name>
    <message>
        <source>Calificaciones</source>
        <translation>Notas</translation>
    </message>
    <message>
        <source>Las entregas de todas tus instituciones en un solo lugar.</source>
        <translation>As entregas de todas as suas instituições em um só lugar.</translation>
    </message>
    <message>
        <source>Esto es un ejemplo</source>
        <translation>Isto é um exemplo</translation>
    </message>
    <message>
        <source>Estas entregas son inventadas y sus botones no hacen nada. Las de tus alumnos están en Trabajos prácticos.</source>
        <translation>Estas entregas são inventadas e seus botões não fazem nada. As dos seus alunos estão em Trabalhos práticos.</translation>
    </message>
    <message>
        <source>Institución</source>
        <translation>Instituição</translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Curso</translation>
    </message>
    <message>
        <source>No hay trabajos prácticos entregados</source>
        <translation>Não há trabalhos práticos entregues</translation>
    </message>
    <message>
        <source>En revisión</source>
        <translation>Em revisão</translation>
    </message>
    <message>
        <source>Pendiente</source>
        <translation>Pendente</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Fechar</translation>
    </message>
    <message>
        <source>Corregir</source>
        <translation>Corrigir</translation>
    </message>
    <message>
        <source>Descargar</source>
        <translation>Baixar</translation>
    </message>
    <message>
        <source>Nota (0-10)</source>
        <translation>Nota (0-10)</translation>
    </message>
    <message>
        <source>Comentarios</source>
        <translation>Comentários</translation>
    </message>
    <message>
        <source>Pedir correcciones</source>
        <translation>Pedir correções</translation>
    </message>
    <message>
        <source>Aprobar</source>
        <translation>Aprovar</translation>
    </message>
</context>
<context>
    <name>SampleGradesScreenState</name>
    <message>
        <source>Todas las instituciones</source>
        <translation>Todas as instituições</translation>
    </message>
    <message>
        <source>Todos los cursos</source>
        <translation>Todos os cursos</translation>
    </message>
</context>
<context>
    <name>StudentWork</name>
    <message>
        <source>Alumno</source>
        <translation>Aluno</translation>
    </message>
</context>
<context>
    <name>StudentWorkPage</name>
    <message>
        <source>Trabajos prácticos</source>
        <translation>Trabalhos práticos</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Atualizar</translation>
    </message>
    <message>
        <source>Todos</source>
        <translation>Todos</translation>
    </message>
    <message>
        <source>Pendientes de acción</source>
        <translation>Pendentes de ação</translation>
    </message>
    <message>
        <source>Sin entregar</source>
        <translation>Não entregue</translation>
    </message>
    <message>
        <source>Resueltos</source>
        <translation>Resolvidos</translation>
    </message>
    <message>
        <source>No se pudieron cargar las entregas</source>
        <translation>Não foi possível carregar as entregas</translation>
    </message>
    <message>
        <source>Ningún alumno coincide con este filtro</source>
        <translation>Nenhum aluno corresponde a este filtro</translation>
    </message>
    <message>
        <source>Este curso todavía no tiene alumnos inscriptos</source>
        <translation>Este curso ainda não tem alunos inscritos</translation>
    </message>
    <message>
        <source>Cuando alguien se inscriba va a aparecer acá, aunque no haya entregado.</source>
        <translation>Quem se inscrever aparece aqui, mesmo sem ter entregado.</translation>
    </message>
    <message>
        <source>Ver todos</source>
        <translation>Ver todos</translation>
    </message>
    <message>
        <source>Corregir</source>
        <translation>Corrigir</translation>
    </message>
    <message>
        <source>Ver</source>
        <translation>Ver</translation>
    </message>
    <message>
        <source>Alumno</source>
        <translation>Aluno</translation>
    </message>
    <message>
        <source>Entregó</source>
        <translation>Entregou</translation>
    </message>
    <message>
        <source>Fuera de término</source>
        <translation>Fora do prazo</translation>
    </message>
    <message>
        <source>Intentos</source>
        <translation>Tentativas</translation>
    </message>
    <message>
        <source>Nota</source>
        <translation>Nota</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
</context>
<context>
    <name>SubmissionReview</name>
    <message>
        <source>Volver a la bandeja</source>
        <translation>Voltar à caixa de entrada</translation>
    </message>
    <message>
        <source>Entregó</source>
        <translation>Entregou</translation>
    </message>
    <message>
        <source>Fecha límite</source>
        <translation>Prazo</translation>
    </message>
    <message>
        <source>Sin límite</source>
        <translation>Sem prazo</translation>
    </message>
    <message>
        <source>Intento</source>
        <translation>Tentativa</translation>
    </message>
    <message numerus="yes">
        <source>%1 (%n entregas usadas)</source>
        <translation>
            <numerusform>%1 (%n entrega usada)</numerusform>
            <numerusform>%1 (%n entregas usadas)</numerusform>
        </translation>
    </message>
    <message>
        <source>Email</source>
        <translation>E-mail</translation>
    </message>
    <message>
        <source>Entregada fuera de término. La fecha límite de este alumno era el %1.</source>
        <translation>Entregue fora do prazo. O prazo deste aluno era %1.</translation>
    </message>
    <message>
        <source>No se pudo cargar la entrega</source>
        <translation>Não foi possível carregar a entrega</translation>
    </message>
    <message>
        <source>No se pudieron cargar la consigna y la escala del curso</source>
        <translation>Não foi possível carregar o enunciado e a escala do curso</translation>
    </message>
    <message>
        <source>Archivos de la entrega</source>
        <translation>Arquivos da entrega</translation>
    </message>
    <message>
        <source>La entrega no tiene archivos.</source>
        <translation>A entrega não tem arquivos.</translation>
    </message>
    <message>
        <source>Admisión</source>
        <translation>Admissão</translation>
    </message>
    <message>
        <source>Calificación</source>
        <translation>Avaliação</translation>
    </message>
    <message>
        <source>Lo que escribiste y no se envió</source>
        <translation>O que você escreveu e não foi enviado</translation>
    </message>
    <message>
        <source>Copiar</source>
        <translation>Copiar</translation>
    </message>
    <message>
        <source>Descartar</source>
        <translation>Descartar</translation>
    </message>
    <message>
        <source>Consigna</source>
        <translation>Enunciado</translation>
    </message>
    <message>
        <source>Este trabajo práctico no tiene consigna cargada.</source>
        <translation>Este trabalho prático não tem enunciado.</translation>
    </message>
</context>
<context>
    <name>SubmissionReviewState</name>
    <message>
        <source>No se pudo abrir la descarga.</source>
        <translation>Não foi possível abrir o download.</translation>
    </message>
    <message>
        <source>El archivo sigue apareciendo. No se pudo confirmar el borrado: reintentá.</source>
        <translation>O arquivo continua aparecendo. Não foi possível confirmar a exclusão: tente de novo.</translation>
    </message>
    <message>
        <source>Archivo quitado.</source>
        <translation>Arquivo removido.</translation>
    </message>
    <message>
        <source>Esta entrega ya no existe, o ya no tenés permiso para verla.</source>
        <translation>Esta entrega não existe mais, ou você não tem mais permissão para vê-la.</translation>
    </message>
</context>
<context>
    <name>WaitingColumn</name>
    <message>
        <source>Para corregir</source>
        <translation>Para corrigir</translation>
    </message>
    <message numerus="yes">
        <source>%n pendientes</source>
        <translation>
            <numerusform>%n pendente</numerusform>
            <numerusform>%n pendentes</numerusform>
        </translation>
    </message>
</context>
</TS>
