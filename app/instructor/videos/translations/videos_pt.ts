<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>DeleteFolderDialog</name>
    <message>
        <source>Eliminar carpeta</source>
        <translation>Excluir pasta</translation>
    </message>
    <message numerus="yes">
        <source>%n videos</source>
        <translation>
            <numerusform>%n vídeo</numerusform>
            <numerusform>%n vídeos</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n subcarpetas</source>
        <translation>
            <numerusform>%n subpasta</numerusform>
            <numerusform>%n subpastas</numerusform>
        </translation>
    </message>
    <message>
        <source>¿Eliminar la carpeta &quot;%1&quot;? Está vacía.</source>
        <translation>Excluir a pasta &quot;%1&quot;? Está vazia.</translation>
    </message>
    <message>
        <source>Eliminar todo</source>
        <translation>Excluir tudo</translation>
    </message>
    <message>
        <source>Conservar los videos: pasan a &quot;%1&quot;</source>
        <translation>Manter os vídeos: vão para &quot;%1&quot;</translation>
    </message>
    <message>
        <source>Eliminar también los videos. No se puede deshacer.</source>
        <translation>Excluir também os vídeos. Não pode ser desfeito.</translation>
    </message>
    <message>
        <source>Los videos usados en contenido publicado no se borran: se conservan.</source>
        <translation>Os vídeos usados em conteúdo publicado não são excluídos: são mantidos.</translation>
    </message>
    <message>
        <source>La carpeta &quot;%3&quot; tiene %1 y %2.</source>
        <translation>A pasta &quot;%3&quot; tem %1 e %2.</translation>
    </message>
    <message>
        <source>La carpeta &quot;%2&quot; tiene %1.</source>
        <translation>A pasta &quot;%2&quot; tem %1.</translation>
    </message>
    <message>
        <source>Estos están asignados a un curso, y su paso quedará sin video:</source>
        <translation>Estes estão atribuídos a um curso, e a etapa ficará sem vídeo:</translation>
    </message>
</context>
<context>
    <name>DeleteVideosDialog</name>
    <message>
        <source>No se puede eliminar</source>
        <translation>Não é possível excluir</translation>
    </message>
    <message>
        <source>Eliminar video</source>
        <translation>Excluir vídeo</translation>
    </message>
    <message>
        <source>Eliminar videos</source>
        <translation>Excluir vídeos</translation>
    </message>
    <message>
        <source>¿Eliminar &quot;%1&quot;? Esta acción no se puede deshacer.</source>
        <translation>Excluir &quot;%1&quot;? Esta ação não pode ser desfeita.</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Excluir</translation>
    </message>
    <message numerus="yes">
        <source>Eliminar %n videos</source>
        <translation>
            <numerusform>Excluir %n vídeo</numerusform>
            <numerusform>Excluir %n vídeos</numerusform>
        </translation>
    </message>
    <message>
        <source>Video en uso</source>
        <translation>Vídeo em uso</translation>
    </message>
    <message numerus="yes">
        <source>Vas a eliminar %n videos de forma permanente (de la biblioteca y del servidor de video). Esta acción no se puede deshacer.</source>
        <translation>
            <numerusform>Você vai excluir %n vídeo de forma permanente (da biblioteca e do servidor de vídeo). Esta ação não pode ser desfeita.</numerusform>
            <numerusform>Você vai excluir %n vídeos de forma permanente (da biblioteca e do servidor de vídeo). Esta ação não pode ser desfeita.</numerusform>
        </translation>
    </message>
    <message>
        <source>Forzar borrado</source>
        <translation>Forçar exclusão</translation>
    </message>
    <message>
        <source>Este video está asociado a:</source>
        <translation>Este vídeo está associado a:</translation>
    </message>
    <message>
        <source>Estos están asignados a un curso, y su paso quedará sin video:</source>
        <translation>Estes estão atribuídos a um curso, e a etapa ficará sem vídeo:</translation>
    </message>
    <message>
        <source>Si forzás el borrado:
• El video se eliminará del servidor de video y de la biblioteca.
• El paso del curso quedará vacío (sin video asignado).
• Podrás asignar otro video al paso más tarde.</source>
        <translation>Se você forçar a exclusão:
• O vídeo será excluído do servidor de vídeo e da biblioteca.
• A etapa do curso ficará vazia (sem vídeo atribuído).
• Você poderá atribuir outro vídeo à etapa mais tarde.</translation>
    </message>
    <message numerus="yes">
        <source>%n no se van a eliminar: están en contenido publicado o en cursos de una institución, y el borrado está bloqueado para proteger a los alumnos.</source>
        <translation>
            <numerusform>%n não será excluído: está em conteúdo publicado ou em um curso de uma instituição, e a exclusão está bloqueada para proteger os alunos.</numerusform>
            <numerusform>%n não serão excluídos: estão em conteúdo publicado ou em cursos de uma instituição, e a exclusão está bloqueada para proteger os alunos.</numerusform>
        </translation>
    </message>
    <message>
        <source>El curso es de la institución y sus alumnos usan este video, por eso no se puede eliminar desde tu biblioteca. Podés:
• Moverlo a otra carpeta (no afecta al curso).
• Reemplazarlo en el paso del curso desde el constructor y recién ahí eliminarlo.</source>
        <translation>O curso é da instituição e os alunos dela usam este vídeo, por isso ele não pode ser excluído da sua biblioteca. Você pode:
• Movê-lo para outra pasta (não afeta o curso).
• Substituí-lo na etapa do curso, no editor, e só então excluí-lo.</translation>
    </message>
    <message>
        <source>Mientras el contenido esté publicado, el video no se puede eliminar: hay alumnos que lo compraron o pueden comprarlo. Podés:
• Moverlo a otra carpeta (no afecta al curso).
• Despublicar el contenido y recién ahí eliminarlo.</source>
        <translation>Enquanto o conteúdo estiver publicado, o vídeo não pode ser excluído: há alunos que o compraram ou podem comprá-lo. Você pode:
• Movê-lo para outra pasta (não afeta o curso).
• Despublicar o conteúdo e só então excluí-lo.</translation>
    </message>
</context>
<context>
    <name>FolderImport</name>
    <message>
        <source>No se encontró la carpeta &quot;%1&quot;.</source>
        <translation>A pasta &quot;%1&quot; não foi encontrada.</translation>
    </message>
    <message>
        <source>Elegí una carpeta, no la raíz de un disco.</source>
        <translation>Escolha uma pasta, não a raiz de um disco.</translation>
    </message>
    <message>
        <source>La carpeta no tiene videos (.mp4, .mov o .webm).</source>
        <translation>A pasta não tem vídeos (.mp4, .mov ou .webm).</translation>
    </message>
    <message>
        <source>No se pudo crear la carpeta &quot;%1&quot;.</source>
        <translation>Não foi possível criar a pasta &quot;%1&quot;.</translation>
    </message>
    <message>
        <source>El archivo &quot;%1&quot; supera el límite de 2 GB (tamaño: %2 MB).</source>
        <translation>O arquivo &quot;%1&quot; passa do limite de 2 GB (tamanho: %2 MB).</translation>
    </message>
</context>
<context>
    <name>ImportFolderDialog</name>
    <message>
        <source>Importar carpeta</source>
        <translation>Importar pasta</translation>
    </message>
    <message numerus="yes">
        <source>Importar %n videos</source>
        <translation>
            <numerusform>Importar %n vídeo</numerusform>
            <numerusform>Importar %n vídeos</numerusform>
        </translation>
    </message>
    <message>
        <source>Crear carpetas</source>
        <translation>Criar pastas</translation>
    </message>
    <message numerus="yes">
        <source>%n videos para subir (%1)</source>
        <translation>
            <numerusform>%n vídeo para enviar (%1)</numerusform>
            <numerusform>%n vídeos para enviar (%1)</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n ya están en tu biblioteca y se saltean</source>
        <translation>
            <numerusform>%n já está na sua biblioteca e será pulado</numerusform>
            <numerusform>%n já estão na sua biblioteca e serão pulados</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n se están subiendo ahora y se saltean</source>
        <translation>
            <numerusform>%n está sendo enviado agora e será pulado</numerusform>
            <numerusform>%n estão sendo enviados agora e serão pulados</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n quedaron a medias y se suben de nuevo</source>
        <translation>
            <numerusform>%n ficou pela metade e será enviado de novo</numerusform>
            <numerusform>%n ficaram pela metade e serão enviados de novo</numerusform>
        </translation>
    </message>
    <message>
        <source>Superan 2 GB y no se suben:</source>
        <translation>Passam de 2 GB e não são enviados:</translation>
    </message>
    <message>
        <source>No se pudieron leer:</source>
        <translation>Não foi possível ler:</translation>
    </message>
    <message>
        <source>&quot;%1&quot; se crea con la misma estructura que en tu computadora.</source>
        <translation>&quot;%1&quot; é criada com a mesma estrutura do seu computador.</translation>
    </message>
    <message numerus="yes">
        <source>y %n más</source>
        <translation>
            <numerusform>e mais %n</numerusform>
            <numerusform>e mais %n</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n carpetas, dentro de %1</source>
        <translation>
            <numerusform>%n pasta, dentro de %1</numerusform>
            <numerusform>%n pastas, dentro de %1</numerusform>
        </translation>
    </message>
    <message>
        <source>Los videos se suben de a uno. Dejá la app abierta y que la computadora no se suspenda hasta que termine. Si se corta, volvé a importar la misma carpeta en el mismo lugar: saltea lo que ya se subió.</source>
        <translation>Os vídeos são enviados um por um. Deixe o app aberto e não deixe o computador suspender até terminar. Se for interrompido, importe a mesma pasta no mesmo lugar de novo: o que já foi enviado é ignorado.</translation>
    </message>
</context>
<context>
    <name>UploadSummary</name>
    <message numerus="yes">
        <source>%n en cola</source>
        <translation>
            <numerusform>%n na fila</numerusform>
            <numerusform>%n na fila</numerusform>
        </translation>
    </message>
    <message>
        <source>%1 pendientes</source>
        <translation>%1 pendentes</translation>
    </message>
    <message numerus="yes">
        <source>%n con error</source>
        <translation>
            <numerusform>%n com erro</numerusform>
            <numerusform>%n com erro</numerusform>
        </translation>
    </message>
    <message>
        <source>dejá la app abierta</source>
        <translation>deixe o app aberto</translation>
    </message>
    <message>
        <source>Reintentar errores</source>
        <translation>Tentar de novo os erros</translation>
    </message>
    <message>
        <source>Ver errores</source>
        <translation>Ver erros</translation>
    </message>
    <message>
        <source>Subiendo &quot;%2&quot; %1 %</source>
        <translation>Enviando &quot;%2&quot; %1%</translation>
    </message>
</context>
<context>
    <name>VideoCourses</name>
    <message>
        <source>Este video no está asignado a ningún curso.</source>
        <translation>Nenhum curso usa este vídeo.</translation>
    </message>
    <message numerus="yes">
        <source>%n cursos de otras instituciones. Ya no tenés acceso a sus datos, pero el video sigue en uso ahí.</source>
        <translation>
            <numerusform>Um curso de outra instituição. Você não tem mais acesso aos dados, mas o vídeo continua em uso lá.</numerusform>
            <numerusform>%n cursos de outras instituições. Você não tem mais acesso aos dados, mas o vídeo continua em uso lá.</numerusform>
        </translation>
    </message>
    <message>
        <source>Todavía no se pudieron leer todos los cursos que lo usan.</source>
        <translation>Ainda não foi possível ler todos os cursos que o usam.</translation>
    </message>
</context>
<context>
    <name>VideoDetailDialog</name>
    <message>
        <source>Tamaño</source>
        <translation>Tamanho</translation>
    </message>
    <message>
        <source>Subido</source>
        <translation>Enviado</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>Disponible</source>
        <translation>Disponível</translation>
    </message>
    <message>
        <source>Asignado a</source>
        <translation>Usado em</translation>
    </message>
    <message>
        <source>En uso en %1. Un video que usa un curso de una institución no se puede eliminar; sí se puede mover.</source>
        <translation>Em uso em %1. Um vídeo usado por um curso de uma instituição não pode ser excluído; pode ser movido.</translation>
    </message>
    <message>
        <source>En uso en %1. No se puede eliminar mientras esté a la venta; sí se puede mover.</source>
        <translation>Em uso em %1. Não pode ser excluído enquanto estiver à venda, mas pode ser movido.</translation>
    </message>
    <message>
        <source>Bloqueado</source>
        <translation>Bloqueado</translation>
    </message>
</context>
<context>
    <name>VideoLibrary</name>
    <message>
        <source>Mis videos</source>
        <translation>Meus vídeos</translation>
    </message>
    <message>
        <source>crear la carpeta</source>
        <translation>criar a pasta</translation>
    </message>
    <message>
        <source>renombrar la carpeta</source>
        <translation>renomear a pasta</translation>
    </message>
    <message>
        <source>Una carpeta no puede ir dentro de sí misma.</source>
        <translation>Uma pasta não pode ir dentro de si mesma.</translation>
    </message>
    <message>
        <source>mover la carpeta</source>
        <translation>mover a pasta</translation>
    </message>
    <message>
        <source>eliminar la carpeta</source>
        <translation>excluir a pasta</translation>
    </message>
    <message>
        <source>renombrar el video</source>
        <translation>renomear o vídeo</translation>
    </message>
    <message>
        <source>mover el video</source>
        <translation>mover o vídeo</translation>
    </message>
</context>
<context>
    <name>VideoLibraryScreen</name>
    <message>
        <source>Subiendo %1 %</source>
        <translation>Enviando %1%</translation>
    </message>
    <message>
        <source>Mis videos</source>
        <translation>Meus vídeos</translation>
    </message>
    <message>
        <source>No se pudo cargar tu biblioteca</source>
        <translation>Não foi possível carregar sua biblioteca</translation>
    </message>
    <message>
        <source>Carpeta vacía</source>
        <translation>Pasta vazia</translation>
    </message>
    <message>
        <source>Aún no hay videos</source>
        <translation>Ainda não há vídeos</translation>
    </message>
    <message>
        <source>Subí videos sueltos, o una carpeta entera con todo lo que tiene adentro.</source>
        <translation>Envie vídeos avulsos, ou uma pasta inteira com tudo o que há nela.</translation>
    </message>
    <message>
        <source>Importar carpeta</source>
        <translation>Importar pasta</translation>
    </message>
    <message>
        <source>Seleccionar</source>
        <translation>Selecionar</translation>
    </message>
    <message>
        <source>Nueva subcarpeta</source>
        <translation>Nova subpasta</translation>
    </message>
    <message>
        <source>Nueva carpeta</source>
        <translation>Nova pasta</translation>
    </message>
    <message>
        <source>Subir videos</source>
        <translation>Enviar vídeos</translation>
    </message>
    <message>
        <source>Seleccionar todo</source>
        <translation>Selecionar tudo</translation>
    </message>
    <message>
        <source>Mover a carpeta</source>
        <translation>Mover para pasta</translation>
    </message>
    <message>
        <source>Eliminar (%1)</source>
        <translation>Excluir (%1)</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancelar</translation>
    </message>
    <message numerus="yes">
        <source>%n seleccionados</source>
        <translation>
            <numerusform>%n selecionado</numerusform>
            <numerusform>%n selecionados</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n bloqueados</source>
        <translation>
            <numerusform>%n bloqueado</numerusform>
            <numerusform>%n bloqueados</numerusform>
        </translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Nome</translation>
    </message>
    <message>
        <source>Formato</source>
        <translation>Formato</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>Hay alumnos que lo usan: en %1</source>
        <translation>Há alunos que o usam: em %1</translation>
    </message>
    <message>
        <source>Ver detalle</source>
        <translation>Ver detalhes</translation>
    </message>
    <message>
        <source>Renombrar</source>
        <translation>Renomear</translation>
    </message>
    <message>
        <source>Renombrar carpeta</source>
        <translation>Renomear pasta</translation>
    </message>
    <message>
        <source>Renombrar video</source>
        <translation>Renomear vídeo</translation>
    </message>
    <message>
        <source>Ver cursos que lo usan</source>
        <translation>Ver cursos que o usam</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Tentar de novo</translation>
    </message>
    <message>
        <source>Cancelar subida</source>
        <translation>Cancelar envio</translation>
    </message>
    <message>
        <source>¿Cancelar la subida de &quot;%1&quot;?</source>
        <translation>Cancelar o envio de &quot;%1&quot;?</translation>
    </message>
    <message>
        <source>Seguir subiendo</source>
        <translation>Continuar enviando</translation>
    </message>
    <message>
        <source>Quitar de la lista</source>
        <translation>Tirar da lista</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Excluir</translation>
    </message>
    <message>
        <source>Entendido</source>
        <translation>Entendi</translation>
    </message>
    <message>
        <source>Videos que no se subieron</source>
        <translation>Vídeos que não foram enviados</translation>
    </message>
    <message>
        <source>Fecha</source>
        <translation>Data</translation>
    </message>
    <message>
        <source>Descargar original</source>
        <translation>Baixar original</translation>
    </message>
    <message>
        <source>Descarga de originales disponible próximamente.</source>
        <translation>O download de originais estará disponível em breve.</translation>
    </message>
    <message>
        <source>Salteados por estar en contenido publicado:</source>
        <translation>Pulados por estarem em conteúdo publicado:</translation>
    </message>
</context>
<context>
    <name>VideoLibraryScreenState</name>
    <message>
        <source>Mis videos</source>
        <translation>Meus vídeos</translation>
    </message>
    <message numerus="yes">
        <source>%n videos movidos.</source>
        <translation>
            <numerusform>%n vídeo movido.</numerusform>
            <numerusform>%n vídeos movidos.</numerusform>
        </translation>
    </message>
    <message>
        <source>Se movieron %1 de %2 videos.</source>
        <translation>Foram movidos %1 de %2 vídeos.</translation>
    </message>
    <message>
        <source>No se pudo verificar qué videos están en cursos publicados; no se eliminó ninguno.</source>
        <translation>Não foi possível verificar quais vídeos estão em cursos publicados; nenhum foi excluído.</translation>
    </message>
    <message>
        <source>%1: en %2</source>
        <translation>%1: em %2</translation>
    </message>
    <message>
        <source>%1: en «%2»</source>
        <translation>%1: em “%2”</translation>
    </message>
    <message>
        <source>Eliminando videos (%1 de %2)…</source>
        <translation>Excluindo vídeos (%1 de %2)…</translation>
    </message>
    <message numerus="yes">
        <source>%n videos eliminados.</source>
        <translation>
            <numerusform>%n vídeo excluído.</numerusform>
            <numerusform>%n vídeos excluídos.</numerusform>
        </translation>
    </message>
    <message>
        <source>Se eliminaron %1 de %2 videos.</source>
        <translation>Foram excluídos %1 de %2 vídeos.</translation>
    </message>
    <message>
        <source>Hay una importación armando carpetas. Esperá a que termine para eliminar.</source>
        <translation>Há uma importação criando pastas. Espere terminar para excluir.</translation>
    </message>
    <message numerus="yes">
        <source>Hay %n subidas en curso hacia esta carpeta. Esperá a que terminen o cancelalas antes de eliminarla.</source>
        <translation>
            <numerusform>Há %n envio em andamento para esta pasta. Espere terminar ou cancele antes de excluí-la.</numerusform>
            <numerusform>Há %n envios em andamento para esta pasta. Espere terminarem ou cancele-os antes de excluí-la.</numerusform>
        </translation>
    </message>
    <message>
        <source>Moviendo videos (%1 de %2)…</source>
        <translation>Movendo vídeos (%1 de %2)…</translation>
    </message>
    <message>
        <source>Carpeta &quot;%1&quot; eliminada.</source>
        <translation>Pasta &quot;%1&quot; excluída.</translation>
    </message>
    <message numerus="yes">
        <source>%n videos movidos a &quot;%1&quot;.</source>
        <translation>
            <numerusform>%n vídeo movido para &quot;%1&quot;.</numerusform>
            <numerusform>%n vídeos movidos para &quot;%1&quot;.</numerusform>
        </translation>
    </message>
    <message>
        <source>Subir videos</source>
        <translation>Enviar vídeos</translation>
    </message>
    <message>
        <source>Videos (%1)</source>
        <translation>Vídeos (%1)</translation>
    </message>
    <message>
        <source>Elegí la carpeta a importar</source>
        <translation>Escolha a pasta para importar</translation>
    </message>
    <message>
        <source>Tu biblioteca todavía no se pudo leer. Reintentá en un momento.</source>
        <translation>Sua biblioteca ainda não pôde ser lida. Tente de novo em um momento.</translation>
    </message>
    <message>
        <source>Ya hay una importación armándose. Esperá a que termine.</source>
        <translation>Já há uma importação em andamento. Espere terminar.</translation>
    </message>
    <message>
        <source>Creando carpetas (%1 de %2)…</source>
        <translation>Criando pastas (%1 de %2)…</translation>
    </message>
    <message numerus="yes">
        <source>%n videos en la cola. Se suben de a uno; dejá la app abierta hasta que termine.</source>
        <translation>
            <numerusform>%n vídeo na fila. Deixe o app aberto até terminar.</numerusform>
            <numerusform>%n vídeos na fila. São enviados um a um; deixe o app aberto até terminar.</numerusform>
        </translation>
    </message>
    <message>
        <source>Carpetas creadas. No había videos nuevos para subir.</source>
        <translation>Pastas criadas. Não havia vídeos novos para enviar.</translation>
    </message>
    <message>
        <source>Preparando…</source>
        <translation>Preparando…</translation>
    </message>
    <message>
        <source>&quot;%1&quot; está en uso en %2.</source>
        <translation>&quot;%1&quot; está em uso em %2.</translation>
    </message>
</context>
<context>
    <name>VideoUsageDialog</name>
    <message>
        <source>Cursos que usan &quot;%1&quot;</source>
        <translation>Cursos que usam &quot;%1&quot;</translation>
    </message>
</context>
<context>
    <name>VideoUse</name>
    <message>
        <source>publicado</source>
        <translation>publicado</translation>
    </message>
    <message>
        <source>en programa publicado</source>
        <translation>em programa publicado</translation>
    </message>
    <message>
        <source>en carrera publicada</source>
        <translation>em curso superior publicado</translation>
    </message>
    <message>
        <source>curso de una institución</source>
        <translation>curso de uma instituição</translation>
    </message>
    <message>
        <source>curso de %1</source>
        <translation>curso de %1</translation>
    </message>
    <message>
        <source>«%1» (%2)</source>
        <translation>“%1” (%2)</translation>
    </message>
    <message>
        <source>Capítulo %1</source>
        <translation>Capítulo %1</translation>
    </message>
    <message>
        <source>Paso %1</source>
        <translation>Etapa %1</translation>
    </message>
</context>
</TS>
