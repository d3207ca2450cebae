<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>CourseActions</name>
    <message>
        <source>¿Mover &quot;%1&quot; a la papelera?</source>
        <translation>Mover &quot;%1&quot; para a lixeira?</translation>
    </message>
    <message>
        <source>Mover a la papelera</source>
        <translation>Mover para a lixeira</translation>
    </message>
    <message>
        <source>Desasociar no está disponible</source>
        <translation>Desassociar não está disponível</translation>
    </message>
    <message>
        <source>Todavía no se puede sacar un curso de su institución. No cambió nada.</source>
        <translation>Ainda não é possível tirar um curso da instituição. Nada mudou.</translation>
    </message>
    <message>
        <source>Todavía no se puede sacar un curso de %1. No cambió nada.</source>
        <translation>Ainda não é possível tirar um curso de %1. Nada mudou.</translation>
    </message>
    <message>
        <source>Restaurar</source>
        <translation>Restaurar</translation>
    </message>
    <message>
        <source>Mover a la papelera…</source>
        <translation>Mover para a lixeira…</translation>
    </message>
    <message>
        <source>Cancelar envío</source>
        <translation>Cancelar envio</translation>
    </message>
    <message>
        <source>Abrir</source>
        <translation>Abrir</translation>
    </message>
    <message>
        <source>Ver alumnos</source>
        <translation>Ver alunos</translation>
    </message>
    <message>
        <source>Mover a carpeta…</source>
        <translation>Mover para pasta…</translation>
    </message>
    <message>
        <source>Transferir a institución…</source>
        <translation>Transferir para instituição…</translation>
    </message>
    <message>
        <source>Compartir</source>
        <translation>Compartilhar</translation>
    </message>
    <message>
        <source>Desasociar de la institución</source>
        <translation>Desassociar da instituição</translation>
    </message>
    <message>
        <source>Archivar</source>
        <translation>Arquivar</translation>
    </message>
    <message>
        <source>El curso pasará a Papelera. Los alumnos inscriptos mantendrán acceso hasta vencer su plazo. Solo el instructor puede recuperarlo desde la pestaña Papelera.</source>
        <translation>O curso irá para a Lixeira. Os alunos inscritos manterão o acesso até o fim do prazo. Só o instrutor pode recuperá-lo, na aba Lixeira.</translation>
    </message>
    <message>
        <source>¿Recuperar &quot;%1&quot; de la Papelera?</source>
        <translation>Recuperar &quot;%1&quot; da Lixeira?</translation>
    </message>
    <message>
        <source>Volverá a Archivados y podrás restaurarlo desde ahí.</source>
        <translation>Voltará para Arquivados, e você poderá restaurá-lo de lá.</translation>
    </message>
    <message>
        <source>Recuperar de papelera</source>
        <translation>Recuperar da lixeira</translation>
    </message>
</context>
<context>
    <name>CourseFolders</name>
    <message>
        <source>No se guardó el cambio en tus carpetas.</source>
        <translation>A mudança nas suas pastas não foi salva.</translation>
    </message>
    <message>
        <source>renombrar la carpeta</source>
        <translation>renomear a pasta</translation>
    </message>
    <message>
        <source>crear la carpeta</source>
        <translation>criar a pasta</translation>
    </message>
    <message>
        <source>eliminar la carpeta</source>
        <translation>excluir a pasta</translation>
    </message>
    <message>
        <source>ordenar los cursos</source>
        <translation>ordenar os cursos</translation>
    </message>
</context>
<context>
    <name>CourseGroupFrame</name>
    <message numerus="yes">
        <source>%n cursos</source>
        <translation>
            <numerusform>%n curso</numerusform>
            <numerusform>%n cursos</numerusform>
        </translation>
    </message>
    <message>
        <source>Fuera del Store</source>
        <translation>Fora da Store</translation>
    </message>
</context>
<context>
    <name>CourseLifecycle</name>
    <message>
        <source>Archivaste &quot;%1&quot;.</source>
        <translation>Você arquivou &quot;%1&quot;.</translation>
    </message>
    <message>
        <source>No se pudo archivar &quot;%1&quot;.</source>
        <translation>Não foi possível arquivar &quot;%1&quot;.</translation>
    </message>
    <message>
        <source>Restauraste &quot;%1&quot;.</source>
        <translation>Você restaurou &quot;%1&quot;.</translation>
    </message>
    <message>
        <source>No se pudo restaurar &quot;%1&quot;.</source>
        <translation>Não foi possível restaurar &quot;%1&quot;.</translation>
    </message>
    <message>
        <source>Moviste &quot;%1&quot; a la papelera.</source>
        <translation>Você moveu &quot;%1&quot; para a lixeira.</translation>
    </message>
    <message>
        <source>No se pudo mover &quot;%1&quot; a la papelera.</source>
        <translation>Não foi possível mover &quot;%1&quot; para a lixeira.</translation>
    </message>
    <message>
        <source>Recuperaste &quot;%1&quot;. Está en Archivados.</source>
        <translation>Você recuperou &quot;%1&quot;. Está em Arquivados.</translation>
    </message>
    <message>
        <source>No se pudo recuperar &quot;%1&quot;.</source>
        <translation>Não foi possível recuperar &quot;%1&quot;.</translation>
    </message>
    <message>
        <source>Envío cancelado. El curso sigue siendo tuyo.</source>
        <translation>Envio cancelado. O curso continua sendo seu.</translation>
    </message>
    <message>
        <source>La institución ya respondió el envío: no se puede cancelar.</source>
        <translation>A instituição já respondeu ao envio: não é possível cancelar.</translation>
    </message>
    <message>
        <source>No se pudo cancelar el envío.</source>
        <translation>Não foi possível cancelar o envio.</translation>
    </message>
    <message>
        <source>archivar el curso</source>
        <translation>arquivar o curso</translation>
    </message>
    <message>
        <source>restaurar el curso</source>
        <translation>restaurar o curso</translation>
    </message>
    <message>
        <source>mover el curso a la papelera</source>
        <translation>mover o curso para a lixeira</translation>
    </message>
    <message>
        <source>recuperar el curso</source>
        <translation>recuperar o curso</translation>
    </message>
</context>
<context>
    <name>CourseRow</name>
    <message>
        <source>Propio</source>
        <translation>Próprio</translation>
    </message>
    <message numerus="yes">
        <source>%n capítulos</source>
        <translation>
            <numerusform>%n capítulo</numerusform>
            <numerusform>%n capítulos</numerusform>
        </translation>
    </message>
    <message>
        <source>— alumnos</source>
        <translation>— alunos</translation>
    </message>
    <message numerus="yes">
        <source>%n alumnos</source>
        <translation>
            <numerusform>%n aluno</numerusform>
            <numerusform>%n alunos</numerusform>
        </translation>
    </message>
    <message>
        <source>Evolutivo</source>
        <translation>Evolutivo</translation>
    </message>
    <message>
        <source>Fijo</source>
        <translation>Fixo</translation>
    </message>
</context>
<context>
    <name>CourseTransferDialog</name>
    <message>
        <source>Transferir &quot;%1&quot; a una institución</source>
        <translation>Transferir &quot;%1&quot; para uma instituição</translation>
    </message>
    <message>
        <source>Todavía no estás en ninguna institución. Cuando una te sume como instructor, vas a poder ofrecerle este curso.</source>
        <translation>Você ainda não está em nenhuma instituição. Quando uma adicionar você como instrutor, poderá oferecer este curso a ela.</translation>
    </message>
    <message>
        <source>Enviar propuesta</source>
        <translation>Enviar proposta</translation>
    </message>
    <message>
        <source>Institución destino</source>
        <translation>Instituição de destino</translation>
    </message>
    <message>
        <source>Elegí una institución</source>
        <translation>Escolha uma instituição</translation>
    </message>
    <message>
        <source>Tipo de transferencia</source>
        <translation>Tipo de transferência</translation>
    </message>
    <message>
        <source>Préstamo: conservás los derechos y podés retirarlo</source>
        <translation>Empréstimo: você mantém os direitos e pode retirá-lo</translation>
    </message>
    <message>
        <source>Cesión de derechos: el contenido pasa a la institución</source>
        <translation>Cessão de direitos: o conteúdo passa para a instituição</translation>
    </message>
    <message>
        <source>Tiempo del acuerdo</source>
        <translation>Duração do acordo</translation>
    </message>
    <message>
        <source>Sin límite</source>
        <translation>Sem limite</translation>
    </message>
    <message>
        <source>Hasta fecha específica</source>
        <translation>Até uma data específica</translation>
    </message>
    <message>
        <source>Vence el</source>
        <translation>Vence em</translation>
    </message>
    <message>
        <source>Duración en meses</source>
        <translation>Duração em meses</translation>
    </message>
    <message>
        <source>Meses</source>
        <translation>Meses</translation>
    </message>
    <message>
        <source>Máximo de alumnos (opcional)</source>
        <translation>Máximo de alunos (opcional)</translation>
    </message>
    <message>
        <source>Notas al administrador (opcional)</source>
        <translation>Notas para o administrador (opcional)</translation>
    </message>
    <message>
        <source>Curso enviado. Queda esperando la respuesta de la institución; hasta entonces podés cancelar el envío.</source>
        <translation>Curso enviado. Está aguardando a resposta da instituição; até lá você pode cancelar o envio.</translation>
    </message>
    <message>
        <source>Buscar una institución</source>
        <translation>Buscar uma instituição</translation>
    </message>
</context>
<context>
    <name>CourseTransferDialogState</name>
    <message>
        <source>Ya enviaste este curso. Está esperando la respuesta de la institución.</source>
        <translation>Você já enviou este curso. Ele aguarda a resposta da instituição.</translation>
    </message>
    <message>
        <source>Este curso ya está en una institución.</source>
        <translation>Este curso já está em uma instituição.</translation>
    </message>
    <message>
        <source>Elegí una institución destino.</source>
        <translation>Escolha uma instituição de destino.</translation>
    </message>
    <message>
        <source>Elegí una fecha de vencimiento.</source>
        <translation>Escolha uma data de vencimento.</translation>
    </message>
    <message>
        <source>Ingresá una cantidad de meses válida.</source>
        <translation>Digite um número de meses válido.</translation>
    </message>
    <message>
        <source>Máximo de alumnos inválido (dejá vacío si no hay límite).</source>
        <translation>Máximo de alunos inválido (deixe vazio se não houver limite).</translation>
    </message>
    <message>
        <source>enviar el curso</source>
        <translation>enviar o curso</translation>
    </message>
    <message>
        <source>Todavía hay cambios sin guardar en el curso. Guardalos y volvé a enviarlo.</source>
        <translation>O curso ainda tem alterações não salvas. Salve-as e envie de novo.</translation>
    </message>
    <message>
        <source>Ya enviaste este curso. Está esperando la respuesta de la institución; podés cancelar el envío desde la tarjeta.</source>
        <translation>Você já enviou este curso. Ele aguarda a resposta da instituição; você pode cancelar o envio no cartão.</translation>
    </message>
</context>
<context>
    <name>FolderNameDialog</name>
    <message>
        <source>Nueva carpeta</source>
        <translation>Nova pasta</translation>
    </message>
    <message>
        <source>Renombrar carpeta</source>
        <translation>Renomear pasta</translation>
    </message>
    <message>
        <source>Crear</source>
        <translation>Criar</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Salvar</translation>
    </message>
    <message>
        <source>Nombre de la carpeta</source>
        <translation>Nome da pasta</translation>
    </message>
</context>
<context>
    <name>InstructorCoursesScreen</name>
    <message>
        <source>¿Eliminar la carpeta &quot;%1&quot;?</source>
        <translation>Excluir a pasta &quot;%1&quot;?</translation>
    </message>
    <message>
        <source>Los cursos no se eliminan: vuelven a la lista principal.</source>
        <translation>Os cursos não são excluídos: voltam para a lista principal.</translation>
    </message>
    <message>
        <source>Eliminar carpeta</source>
        <translation>Excluir pasta</translation>
    </message>
    <message>
        <source>Los que escribís y los que das en tus instituciones.</source>
        <translation>Os que você escreve e os que dá nas suas instituições.</translation>
    </message>
    <message>
        <source>No se pudieron cargar tus cursos</source>
        <translation>Não foi possível carregar seus cursos</translation>
    </message>
    <message>
        <source>Nueva carpeta</source>
        <translation>Nova pasta</translation>
    </message>
    <message>
        <source>Nuevo curso</source>
        <translation>Novo curso</translation>
    </message>
    <message>
        <source>Propios</source>
        <translation>Próprios</translation>
    </message>
    <message>
        <source>De instituciones</source>
        <translation>De instituições</translation>
    </message>
    <message>
        <source>Archivados</source>
        <translation>Arquivados</translation>
    </message>
    <message>
        <source>Papelera</source>
        <translation>Lixeira</translation>
    </message>
    <message>
        <source>Para publicar tus cursos, asocialos a una institución o adquirí un plan.</source>
        <translation>Para publicar seus cursos, associe-os a uma instituição ou adquira um plano.</translation>
    </message>
    <message>
        <source>No se pudieron cargar tus carpetas</source>
        <translation>Não foi possível carregar suas pastas</translation>
    </message>
    <message>
        <source>Opciones de carpeta</source>
        <translation>Opções da pasta</translation>
    </message>
    <message>
        <source>Renombrar</source>
        <translation>Renomear</translation>
    </message>
    <message>
        <source>Carpeta vacía: usá &quot;Mover a carpeta&quot; desde un curso.</source>
        <translation>Pasta vazia: use &quot;Mover para pasta&quot; em um curso.</translation>
    </message>
    <message>
        <source>No se pudo cargar cómo se venden</source>
        <translation>Não foi possível carregar como são vendidos</translation>
    </message>
    <message>
        <source>Carrera</source>
        <translation>Curso superior</translation>
    </message>
    <message>
        <source>Programa</source>
        <translation>Programa</translation>
    </message>
    <message>
        <source>Bundle</source>
        <translation>Pacote</translation>
    </message>
    <message>
        <source>Curso individual</source>
        <translation>Curso individual</translation>
    </message>
    <message>
        <source>Sin formato de venta</source>
        <translation>Sem formato de venda</translation>
    </message>
    <message numerus="yes">
        <source>%n cursos</source>
        <translation>
            <numerusform>%n curso</numerusform>
            <numerusform>%n cursos</numerusform>
        </translation>
    </message>
    <message>
        <source>No tenés cursos propios</source>
        <translation>Você não tem cursos próprios</translation>
    </message>
    <message>
        <source>No tenés cursos asignados por instituciones</source>
        <translation>Você não tem cursos atribuídos por instituições</translation>
    </message>
    <message>
        <source>No hay cursos archivados</source>
        <translation>Não há cursos arquivados</translation>
    </message>
    <message>
        <source>La papelera está vacía</source>
        <translation>A lixeira está vazia</translation>
    </message>
    <message>
        <source>Un curso empieza como borrador tuyo: nadie más lo ve hasta que lo ofrezcas a una institución.</source>
        <translation>Um curso começa como rascunho seu: ninguém mais o vê até você oferecê-lo a uma instituição.</translation>
    </message>
    <message>
        <source>Sin carpeta</source>
        <translation>Sem pasta</translation>
    </message>
    <message>
        <source>Mis cursos</source>
        <translation>Meus cursos</translation>
    </message>
    <message>
        <source>Tus cursos están en &quot;De instituciones&quot;.</source>
        <translation>Seus cursos estão em &quot;De instituições&quot;.</translation>
    </message>
    <message>
        <source>Ver los de instituciones</source>
        <translation>Ver os de instituições</translation>
    </message>
</context>
<context>
    <name>InstructorCoursesScreenState</name>
    <message>
        <source>Sin nombre</source>
        <translation>Sem nome</translation>
    </message>
</context>
<context>
    <name>MoveCourseDialog</name>
    <message>
        <source>Mover &quot;%1&quot; a…</source>
        <translation>Mover &quot;%1&quot; para…</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancelar</translation>
    </message>
    <message>
        <source>Sin carpeta</source>
        <translation>Sem pasta</translation>
    </message>
</context>
<context>
    <name>NewCourseDialog</name>
    <message>
        <source>Nuevo curso</source>
        <translation>Novo curso</translation>
    </message>
    <message>
        <source>Crear curso</source>
        <translation>Criar curso</translation>
    </message>
    <message>
        <source>Nombre del curso *</source>
        <translation>Nome do curso *</translation>
    </message>
    <message>
        <source>Código del curso: %1</source>
        <translation>Código do curso: %1</translation>
    </message>
    <message>
        <source>Descripción</source>
        <translation>Descrição</translation>
    </message>
    <message>
        <source>Este curso nacerá como borrador personal, con vos como instructor principal. Podrás transferirlo a una institución después, desde la lista de tus cursos.</source>
        <translation>Este curso começa como um rascunho pessoal, com você como instrutor principal. Depois você pode transferi-lo para uma instituição, na lista dos seus cursos.</translation>
    </message>
</context>
</TS>
