<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>ArticleStepEditor</name>
    <message>
        <source>Escribí el contenido del artículo...</source>
        <translation>Escreva o conteúdo do artigo...</translation>
    </message>
</context>
<context>
    <name>AssignmentStepEditor</name>
    <message>
        <source>Título del trabajo práctico</source>
        <translation>Título do trabalho prático</translation>
    </message>
    <message>
        <source>Sin título, los alumnos no lo ven.</source>
        <translation>Sem título, os alunos não o veem.</translation>
    </message>
    <message>
        <source>Consigna</source>
        <translation>Enunciado</translation>
    </message>
    <message>
        <source>Qué hay que entregar y cómo se corrige…</source>
        <translation>O que entregar e como será corrigido…</translation>
    </message>
    <message>
        <source>Fecha de entrega</source>
        <translation>Data de entrega</translation>
    </message>
    <message>
        <source>Sin límite</source>
        <translation>Sem limite</translation>
    </message>
    <message>
        <source>Por fecha</source>
        <translation>Por data</translation>
    </message>
    <message>
        <source>Por tiempo de acceso</source>
        <translation>Por tempo de acesso</translation>
    </message>
    <message>
        <source>Hasta el</source>
        <translation>Até</translation>
    </message>
    <message>
        <source>Días desde que empieza</source>
        <translation>Dias a partir do início</translation>
    </message>
    <message>
        <source>Ingresá un número de días.</source>
        <translation>Digite um número de dias.</translation>
    </message>
    <message>
        <source>Puede seguir sin entregar</source>
        <translation>Pode seguir sem entregar</translation>
    </message>
    <message>
        <source>Los alumnos avanzan en el curso y lo entregan después.</source>
        <translation>Os alunos avançam no curso e entregam depois.</translation>
    </message>
    <message>
        <source>Obligatorio para el certificado</source>
        <translation>Obrigatório para o certificado</translation>
    </message>
    <message>
        <source>Material descargable</source>
        <translation>Material para baixar</translation>
    </message>
    <message>
        <source>Guardar trabajo práctico</source>
        <translation>Salvar trabalho prático</translation>
    </message>
    <message>
        <source>Cambios sin guardar</source>
        <translation>Alterações não salvas</translation>
    </message>
    <message>
        <source>Guardado</source>
        <translation>Salvo</translation>
    </message>
    <message>
        <source>Trabajo práctico guardado en el curso.</source>
        <translation>Trabalho prático salvo no curso.</translation>
    </message>
    <message numerus="yes">
        <source>%n días desde que empieza</source>
        <translation>
            <numerusform>%n dia a partir do início</numerusform>
            <numerusform>%n dias a partir do início</numerusform>
        </translation>
    </message>
    <message>
        <source>Los alumnos tienen que aprobarlo para terminar el curso y recibir el certificado.</source>
        <translation>Os alunos precisam ser aprovados nele para terminar o curso e receber o certificado.</translation>
    </message>
</context>
<context>
    <name>ChapterEditor</name>
    <message>
        <source>Nombre del capítulo</source>
        <translation>Nome do capítulo</translation>
    </message>
    <message>
        <source>Por ejemplo, Primeros pasos</source>
        <translation>Por exemplo, Primeiros passos</translation>
    </message>
    <message>
        <source>Imagen del capítulo</source>
        <translation>Imagem do capítulo</translation>
    </message>
    <message>
        <source>En el Store se ve detrás de sus pasos. PNG, JPG o WEBP, hasta 3 MB.</source>
        <translation>Na Store aparece atrás das suas etapas. PNG, JPG ou WEBP, até 3 MB.</translation>
    </message>
    <message>
        <source>Capítulo</source>
        <translation>Capítulo</translation>
    </message>
    <message>
        <source>Eliminar capítulo</source>
        <translation>Excluir capítulo</translation>
    </message>
    <message>
        <source>Imagen quitada</source>
        <translation>Imagem removida</translation>
    </message>
</context>
<context>
    <name>ChapterPictureState</name>
    <message>
        <source>La imagen del capítulo no se guardó.</source>
        <translation>A imagem do capítulo não foi salva.</translation>
    </message>
</context>
<context>
    <name>CourseBuilderScreen</name>
    <message>
        <source>Enviar a revisión</source>
        <translation>Enviar para revisão</translation>
    </message>
    <message>
        <source>Tu institución lo revisa antes de publicarlo. Hasta que responda, no vas a poder editarlo.</source>
        <translation>Sua instituição o revisa antes de publicar. Até que responda, você não poderá editá-lo.</translation>
    </message>
    <message>
        <source>Descartar los cambios</source>
        <translation>Descartar alterações</translation>
    </message>
    <message>
        <source>El curso queda como está publicado. Lo que cambiaste en el borrador se pierde.</source>
        <translation>O curso fica como está publicado. O que você alterou no rascunho se perde.</translation>
    </message>
    <message>
        <source>Volver</source>
        <translation>Voltar</translation>
    </message>
    <message>
        <source>No se pudo abrir el curso</source>
        <translation>Não foi possível abrir o curso</translation>
    </message>
    <message>
        <source>Guardado</source>
        <translation>Salvo</translation>
    </message>
    <message>
        <source>Guardando…</source>
        <translation>Salvando…</translation>
    </message>
    <message>
        <source>Cambios sin guardar</source>
        <translation>Alterações não salvas</translation>
    </message>
    <message>
        <source>Vista previa</source>
        <translation>Prévia</translation>
    </message>
    <message>
        <source>Editar en un borrador</source>
        <translation>Editar em um rascunho</translation>
    </message>
    <message>
        <source>Más acciones</source>
        <translation>Mais ações</translation>
    </message>
    <message>
        <source>Guardar ahora</source>
        <translation>Salvar agora</translation>
    </message>
    <message>
        <source>Deshacer</source>
        <translation>Desfazer</translation>
    </message>
    <message>
        <source>Rehacer</source>
        <translation>Refazer</translation>
    </message>
    <message>
        <source>Tu institución pidió cambios</source>
        <translation>Sua instituição pediu alterações</translation>
    </message>
    <message>
        <source>«%1» también cambió en otro lugar</source>
        <translation>“%1” também mudou em outro lugar</translation>
    </message>
    <message>
        <source>Elegí qué versión queda. Hasta entonces no se guarda nada.</source>
        <translation>Escolha qual versão fica. Até lá nada é salvo.</translation>
    </message>
    <message>
        <source>Dejar la mía</source>
        <translation>Manter a minha</translation>
    </message>
    <message>
        <source>Usar la otra</source>
        <translation>Usar a outra</translation>
    </message>
    <message>
        <source>Tus últimos cambios no se guardaron</source>
        <translation>Suas últimas alterações não foram salvas</translation>
    </message>
    <message>
        <source>El curso entró en revisión mientras escribías. Tus últimos cambios se guardan cuando se pueda volver a editar.</source>
        <translation>O curso entrou em revisão enquanto você escrevia. Suas últimas alterações serão salvas quando for possível editar de novo.</translation>
    </message>
    <message>
        <source>Empezá por el primer paso</source>
        <translation>Comece pela primeira etapa</translation>
    </message>
    <message>
        <source>Este curso todavía no tiene contenido</source>
        <translation>Este curso ainda não tem conteúdo</translation>
    </message>
    <message>
        <source>Un curso tiene capítulos, y cada capítulo, pasos: videos, artículos, trabajos prácticos y más.</source>
        <translation>Um curso tem capítulos, e cada capítulo, etapas: vídeos, artigos, trabalhos práticos e mais.</translation>
    </message>
    <message>
        <source>Este curso es de contenido fijo y tiene alumnos: podés cambiar lo que dice cada paso, pero no agregar, quitar ni mover.</source>
        <translation>Este curso tem conteúdo fixo e alunos: você pode mudar o que cada etapa diz, mas não adicionar, remover nem mover.</translation>
    </message>
    <message>
        <source>Configuración del curso</source>
        <translation>Configurações do curso</translation>
    </message>
    <message>
        <source>Transferir a institución</source>
        <translation>Transferir para instituição</translation>
    </message>
    <message>
        <source>Crear tu institución</source>
        <translation>Criar sua instituição</translation>
    </message>
    <message>
        <source>Le ofreciste este curso a una institución. Hasta que responda no se puede editar.</source>
        <translation>Você ofereceu este curso a uma instituição. Ele não pode ser editado até que ela responda.</translation>
    </message>
    <message>
        <source>Cancelar envío</source>
        <translation>Cancelar envio</translation>
    </message>
    <message>
        <source>Presentación en el Store</source>
        <translation>Apresentação na Store</translation>
    </message>
    <message>
        <source>Este curso está en la papelera. Para editarlo, recuperalo en «Mis cursos».</source>
        <translation>Este curso está na lixeira. Para editá-lo, recupere-o em “Meus cursos”.</translation>
    </message>
    <message>
        <source>Este curso está archivado. Para editarlo, restauralo en «Mis cursos».</source>
        <translation>Este curso está arquivado. Para editá-lo, restaure-o em “Meus cursos”.</translation>
    </message>
    <message>
        <source>Tus últimos cambios se guardan cuando el curso se pueda volver a editar.</source>
        <translation>Suas últimas alterações são salvas quando o curso puder ser editado de novo.</translation>
    </message>
    <message>
        <source>El curso queda como está publicado. Se pierde lo que cambiaste en el borrador, y lo que haya cambiado %1.</source>
        <translation>O curso continua como está publicado. O que você alterou no rascunho será perdido, e também o que %1 tiver alterado.</translation>
    </message>
    <message>
        <source>otra persona</source>
        <translation>outra pessoa</translation>
    </message>
    <message>
        <source>El curso está publicado. Tus últimos cambios se guardan en cuanto lo edites en un borrador.</source>
        <translation>O curso está publicado. Suas últimas alterações serão salvas assim que você o editar em um rascunho.</translation>
    </message>
    <message>
        <source>Agregar paso</source>
        <translation>Nova etapa</translation>
    </message>
    <message>
        <source>Este curso es de contenido fijo y ya tiene alumnos: el borrador solo se puede enviar con los capítulos y pasos que están publicados.</source>
        <translation>Este curso tem conteúdo fixo e já tem alunos: o rascunho só pode ser enviado com os capítulos e etapas que estão publicados.</translation>
    </message>
    <message>
        <source>Volver a los publicados</source>
        <translation>Voltar aos publicados</translation>
    </message>
</context>
<context>
    <name>CourseBuilderScreenState</name>
    <message>
        <source>Capítulo eliminado</source>
        <translation>Capítulo excluído</translation>
    </message>
    <message>
        <source>Paso eliminado</source>
        <translation>Etapa excluída</translation>
    </message>
    <message>
        <source>Deshacer</source>
        <translation>Desfazer</translation>
    </message>
    <message>
        <source>Todavía hay cambios sin guardar. Guardalos y volvé a enviarlo.</source>
        <translation>Ainda há alterações não salvas. Salve-as e envie de novo.</translation>
    </message>
    <message>
        <source>Enviado a revisión</source>
        <translation>Enviado para revisão</translation>
    </message>
    <message>
        <source>El curso todavía no está aprobado: se edita sin borrador.</source>
        <translation>O curso ainda não foi aprovado: é editado sem rascunho.</translation>
    </message>
    <message>
        <source>Este curso ya tiene un borrador. Volvé a abrirlo para verlo.</source>
        <translation>Este curso já tem um rascunho. Abra-o de novo para vê-lo.</translation>
    </message>
    <message>
        <source>Este curso es de contenido fijo y tiene alumnos: no se pueden agregar, quitar ni mover capítulos o pasos.</source>
        <translation>Este curso tem conteúdo fixo e alunos: não é possível adicionar, remover nem mover capítulos ou etapas.</translation>
    </message>
    <message>
        <source>Este borrador ya no existe.</source>
        <translation>Este rascunho não existe mais.</translation>
    </message>
    <message>
        <source>El borrador cambió de estado. Volvé a abrir el curso.</source>
        <translation>O estado do rascunho mudou. Abra o curso de novo.</translation>
    </message>
    <message>
        <source>No tenés permiso para hacer esto en este curso.</source>
        <translation>Você não tem permissão para fazer isto neste curso.</translation>
    </message>
    <message>
        <source>Elegí un video</source>
        <translation>Escolha um vídeo</translation>
    </message>
    <message>
        <source>Videos (%1)</source>
        <translation>Vídeos (%1)</translation>
    </message>
    <message>
        <source>El curso cambió de estado mientras tanto. No se envió nada.</source>
        <translation>O curso mudou de estado nesse meio-tempo. Nada foi enviado.</translation>
    </message>
    <message>
        <source>Un video nuevo todavía se está subiendo: por ahora queda el anterior.</source>
        <translation>Um vídeo novo ainda está sendo enviado: por enquanto fica o anterior.</translation>
    </message>
    <message>
        <source>«%1» sigue en el curso: cambió en otro lugar mientras lo eliminabas.</source>
        <translation>“%1” continua no curso: foi alterado em outro lugar enquanto você o excluía.</translation>
    </message>
    <message>
        <source>«%1» se eliminó en otro lugar.</source>
        <translation>“%1” foi excluído em outro lugar.</translation>
    </message>
    <message>
        <source>Cambios de otra persona, o de otra ventana</source>
        <translation>Alterações de outra pessoa, ou de outra janela</translation>
    </message>
    <message>
        <source>Quedó la otra versión</source>
        <translation>Ficou a outra versão</translation>
    </message>
    <message>
        <source>Quedó tu versión</source>
        <translation>Ficou a sua versão</translation>
    </message>
    <message>
        <source>El borrador ya no está: se descartó o se publicó en otro lugar.</source>
        <translation>O rascunho não está mais aqui: foi descartado ou publicado em outro lugar.</translation>
    </message>
    <message>
        <source>El borrador tiene los capítulos y pasos publicados</source>
        <translation>O rascunho tem os capítulos e etapas publicados</translation>
    </message>
</context>
<context>
    <name>CourseDocument</name>
    <message>
        <source>Sin título</source>
        <translation>Sem título</translation>
    </message>
    <message>
        <source>Este curso ya no existe, o no tenés permiso para verlo.</source>
        <translation>Este curso não existe mais, ou você não tem permissão para vê-lo.</translation>
    </message>
    <message>
        <source>No se pudo leer el contenido del curso.</source>
        <translation>Não foi possível ler o conteúdo do curso.</translation>
    </message>
    <message>
        <source>No se pudo guardar el contenido: sin permisos para editar este curso.</source>
        <translation>Não foi possível salvar o conteúdo: sem permissão para editar este curso.</translation>
    </message>
    <message>
        <source>Lo último que cambiaste en «%1» también cambió en otro lugar. Abrilo para elegir qué versión queda.</source>
        <translation>O que você alterou por último em “%1” também mudou em outro lugar. Abra para escolher qual versão fica.</translation>
    </message>
    <message>
        <source>Abrir</source>
        <translation>Abrir</translation>
    </message>
    <message>
        <source>Todavía no se pudieron leer tus videos, y los alumnos no pueden ver los que agregaste.</source>
        <translation>Ainda não foi possível ler seus vídeos, e os alunos não podem ver os que você adicionou.</translation>
    </message>
    <message>
        <source>enviar el curso a revisión</source>
        <translation>enviar o curso para revisão</translation>
    </message>
    <message>
        <source>descartar el borrador</source>
        <translation>descartar o rascunho</translation>
    </message>
    <message>
        <source>Archivos y enlaces del curso</source>
        <translation>Arquivos e links do curso</translation>
    </message>
    <message>
        <source>El curso cambió en este momento. Revisalo y volvé a intentarlo.</source>
        <translation>O curso acabou de mudar. Confira e tente de novo.</translation>
    </message>
    <message>
        <source>Configuración del curso</source>
        <translation>Configurações do curso</translation>
    </message>
    <message>
        <source>[imagen]</source>
        <translation>[imagem]</translation>
    </message>
    <message>
        <source>[grabación]</source>
        <translation>[gravação]</translation>
    </message>
</context>
<context>
    <name>CourseFilesState</name>
    <message>
        <source>Paso %1</source>
        <translation>Etapa %1</translation>
    </message>
</context>
<context>
    <name>CourseMaterialEditor</name>
    <message>
        <source>Archivos del curso</source>
        <translation>Arquivos do curso</translation>
    </message>
    <message>
        <source>Título</source>
        <translation>Título</translation>
    </message>
    <message>
        <source>Dirección</source>
        <translation>Endereço</translation>
    </message>
    <message>
        <source>Tiene que empezar con https://</source>
        <translation>Precisa começar com https://</translation>
    </message>
    <message>
        <source>Descripción</source>
        <translation>Descrição</translation>
    </message>
    <message>
        <source>Quitar enlace</source>
        <translation>Remover link</translation>
    </message>
    <message>
        <source>Agregar enlace</source>
        <translation>Adicionar link</translation>
    </message>
    <message>
        <source>La carpeta &quot;%2&quot; deja de estar en el paso &quot;%1&quot; y en la pestaña Archivos. La carpeta y sus archivos siguen en Recursos.</source>
        <translation>A pasta &quot;%2&quot; deixa de estar na etapa &quot;%1&quot; e na aba Arquivos. A pasta e seus arquivos continuam em Recursos.</translation>
    </message>
    <message>
        <source>&quot;%2&quot; deja de estar en el paso &quot;%1&quot; y en la pestaña Archivos. El archivo sigue en Recursos.</source>
        <translation>&quot;%2&quot; deixa de estar na etapa &quot;%1&quot; e na aba Arquivos. O arquivo continua em Recursos.</translation>
    </message>
    <message>
        <source>Quitar del paso</source>
        <translation>Remover da etapa</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remover</translation>
    </message>
    <message>
        <source>Archivos de los pasos</source>
        <translation>Arquivos das etapas</translation>
    </message>
    <message>
        <source>Buscar por archivo o paso</source>
        <translation>Buscar por arquivo ou etapa</translation>
    </message>
    <message>
        <source>Ningún archivo coincide.</source>
        <translation>Nenhum arquivo corresponde.</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Nome</translation>
    </message>
    <message>
        <source>archivo</source>
        <translation>arquivo</translation>
    </message>
    <message>
        <source>Paso</source>
        <translation>Etapa</translation>
    </message>
    <message>
        <source>Quitar %1</source>
        <translation>Remover %1</translation>
    </message>
    <message>
        <source>Buscar enlaces</source>
        <translation>Buscar links</translation>
    </message>
    <message>
        <source>Ningún enlace coincide.</source>
        <translation>Nenhum link corresponde.</translation>
    </message>
    <message>
        <source>Enlace %1</source>
        <translation>Link %1</translation>
    </message>
    <message>
        <source>Sin enlaces</source>
        <translation>Nenhum link</translation>
    </message>
    <message>
        <source>Sin título, los alumnos no lo ven.</source>
        <translation>Sem título, os alunos não o veem.</translation>
    </message>
    <message>
        <source>Enlaces</source>
        <translation>Links</translation>
    </message>
    <message>
        <source>Carpeta quitada</source>
        <translation>Pasta removida</translation>
    </message>
    <message>
        <source>Archivo quitado</source>
        <translation>Arquivo removido</translation>
    </message>
    <message>
        <source>Enlace quitado</source>
        <translation>Link removido</translation>
    </message>
</context>
<context>
    <name>CourseOutlineList</name>
    <message>
        <source>Eliminar capítulo</source>
        <translation>Excluir capítulo</translation>
    </message>
    <message numerus="yes">
        <source>Se eliminan también sus %n pasos, con lo que los alumnos hicieron en ellos.</source>
        <translation>
            <numerusform>Sua %n etapa também é excluída, com o que os alunos fizeram nela.</numerusform>
            <numerusform>Suas %n etapas também são excluídas, com o que os alunos fizeram nelas.</numerusform>
        </translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Excluir</translation>
    </message>
    <message>
        <source>Capítulos y pasos</source>
        <translation>Capítulos e etapas</translation>
    </message>
    <message>
        <source>Capítulo %1</source>
        <translation>Capítulo %1</translation>
    </message>
    <message>
        <source>Paso %1</source>
        <translation>Etapa %1</translation>
    </message>
    <message numerus="yes">
        <source>%n pasos</source>
        <translation>
            <numerusform>%n etapa</numerusform>
            <numerusform>%n etapas</numerusform>
        </translation>
    </message>
    <message>
        <source>Incompleto</source>
        <translation>Incompleto</translation>
    </message>
    <message>
        <source>Mostrar los pasos</source>
        <translation>Mostrar as etapas</translation>
    </message>
    <message>
        <source>Ocultar los pasos</source>
        <translation>Ocultar as etapas</translation>
    </message>
    <message>
        <source>Agregar paso</source>
        <translation>Nova etapa</translation>
    </message>
    <message>
        <source>Agregar capítulo</source>
        <translation>Novo capítulo</translation>
    </message>
    <message>
        <source>Archivos y enlaces del curso</source>
        <translation>Arquivos e links do curso</translation>
    </message>
    <message>
        <source>Se mueven con Alt y las flechas</source>
        <translation>Movem-se com Alt e as setas</translation>
    </message>
    <message>
        <source>Vista previa en el Store</source>
        <translation>Prévia na Store</translation>
    </message>
    <message>
        <source>%1, lugar %2 de %3</source>
        <translation>%1, lugar %2 de %3</translation>
    </message>
</context>
<context>
    <name>CourseStorePreview</name>
    <message>
        <source>Vista previa en el Store</source>
        <translation>Prévia na Store</translation>
    </message>
    <message>
        <source>Editar la presentación</source>
        <translation>Editar a apresentação</translation>
    </message>
    <message>
        <source>En su página</source>
        <translation>Na sua página</translation>
    </message>
    <message>
        <source>Falta el banner horizontal.</source>
        <translation>Falta o banner horizontal.</translation>
    </message>
    <message numerus="yes">
        <source>%n clases</source>
        <translation>
            <numerusform>%n aula</numerusform>
            <numerusform>%n aulas</numerusform>
        </translation>
    </message>
    <message>
        <source>Inscribirme</source>
        <translation>Inscrever-me</translation>
    </message>
    <message>
        <source>En el Store</source>
        <translation>Na Store</translation>
    </message>
    <message>
        <source>Falta el póster.</source>
        <translation>Falta o pôster.</translation>
    </message>
    <message>
        <source>En las listas de cursos</source>
        <translation>Nas listas de cursos</translation>
    </message>
    <message>
        <source>Falta el ícono.</source>
        <translation>Falta o ícone.</translation>
    </message>
    <message>
        <source>Instructor</source>
        <translation>Instrutor</translation>
    </message>
    <message>
        <source>Qué vas a aprender</source>
        <translation>O que você vai aprender</translation>
    </message>
    <message>
        <source>Requisitos</source>
        <translation>Requisitos</translation>
    </message>
    <message>
        <source>Contenido</source>
        <translation>Conteúdo</translation>
    </message>
    <message>
        <source>Todavía no hay capítulos.</source>
        <translation>Ainda não há capítulos.</translation>
    </message>
    <message>
        <source>Capítulo %1</source>
        <translation>Capítulo %1</translation>
    </message>
</context>
<context>
    <name>DownloadStepEditor</name>
    <message>
        <source>Archivos</source>
        <translation>Arquivos</translation>
    </message>
    <message>
        <source>Descripción</source>
        <translation>Descrição</translation>
    </message>
    <message>
        <source>Qué contienen los archivos y para qué sirven…</source>
        <translation>O que os arquivos contêm e para que servem…</translation>
    </message>
</context>
<context>
    <name>LiveClassStepEditor</name>
    <message>
        <source>Título de la clase</source>
        <translation>Título da aula</translation>
    </message>
    <message>
        <source>Duración en minutos</source>
        <translation>Duração em minutos</translation>
    </message>
    <message>
        <source>Entre 15 y 480 minutos.</source>
        <translation>Entre 15 e 480 minutos.</translation>
    </message>
    <message>
        <source>Qué van a ver / resolver en la clase…</source>
        <translation>O que vão ver / resolver na aula…</translation>
    </message>
    <message>
        <source>Ej: Repaso de la unidad 3</source>
        <translation>Ex.: Revisão da unidade 3</translation>
    </message>
    <message>
        <source>Descripción / agenda (opcional)</source>
        <translation>Descrição / pauta (opcional)</translation>
    </message>
    <message>
        <source>Permitir grabación de la clase</source>
        <translation>Permitir a gravação da aula</translation>
    </message>
    <message>
        <source>A esta clase todavía no se entra desde Tavello: contales a tus alumnos cómo participar. Si la das en Zoom, Meet o Teams, usá una videoconferencia: su enlace queda en el curso.</source>
        <translation>Ainda não dá para entrar nesta aula pelo Tavello: conte aos seus alunos como participar. Se você a dá no Zoom, Meet ou Teams, use uma videoconferência: o link dela fica no curso.</translation>
    </message>
</context>
<context>
    <name>MeetingStepEditor</name>
    <message>
        <source>Elegir la grabación</source>
        <translation>Escolher a gravação</translation>
    </message>
    <message>
        <source>Elegir</source>
        <translation>Escolher</translation>
    </message>
    <message>
        <source>URL de la sala</source>
        <translation>URL da sala</translation>
    </message>
    <message>
        <source>URL inválida. Usá un enlace http:// o https:// de una reunión.</source>
        <translation>URL inválida. Use um link http:// ou https:// de uma reunião.</translation>
    </message>
    <message>
        <source>URL de videoconferencia detectada</source>
        <translation>URL de videoconferência detectada</translation>
    </message>
    <message>
        <source>Reunión de %1 detectada</source>
        <translation>Reunião do %1 detectada</translation>
    </message>
    <message>
        <source>Duración en minutos</source>
        <translation>Duração em minutos</translation>
    </message>
    <message>
        <source>Ingresá un número de minutos.</source>
        <translation>Digite um número de minutos.</translation>
    </message>
    <message>
        <source>Código de acceso (opcional)</source>
        <translation>Código de acesso (opcional)</translation>
    </message>
    <message>
        <source>El de la sala, si tiene</source>
        <translation>O da sala, se houver</translation>
    </message>
    <message>
        <source>Descripción / agenda (opcional)</source>
        <translation>Descrição / pauta (opcional)</translation>
    </message>
    <message>
        <source>Qué van a ver / resolver en la clase…</source>
        <translation>O que vão ver / resolver na aula…</translation>
    </message>
    <message>
        <source>Notas previas al alumno (opcional)</source>
        <translation>Notas prévias para o aluno (opcional)</translation>
    </message>
    <message>
        <source>Qué debe traer / preparar / repasar antes de la clase…</source>
        <translation>O que trazer / preparar / revisar antes da aula…</translation>
    </message>
    <message>
        <source>Grabación de la clase</source>
        <translation>Gravação da aula</translation>
    </message>
    <message>
        <source>No hay grabación asociada. Subí el video a &quot;Mis videos&quot; y después asocialo acá.</source>
        <translation>Não há gravação associada. Envie o vídeo para &quot;Meus vídeos&quot; e depois associe-o aqui.</translation>
    </message>
    <message>
        <source>Grabación asociada (video %1).</source>
        <translation>Gravação associada (vídeo %1).</translation>
    </message>
    <message>
        <source>Asociar grabación</source>
        <translation>Associar gravação</translation>
    </message>
    <message>
        <source>Cambiar</source>
        <translation>Mudar</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remover</translation>
    </message>
    <message>
        <source>Quitar la grabación</source>
        <translation>Remover a gravação</translation>
    </message>
    <message>
        <source>Grabación quitada</source>
        <translation>Gravação removida</translation>
    </message>
</context>
<context>
    <name>QuizQuestionEditor</name>
    <message>
        <source>Pregunta %1</source>
        <translation>Pergunta %1</translation>
    </message>
    <message>
        <source>Tipo de pregunta</source>
        <translation>Tipo de pergunta</translation>
    </message>
    <message>
        <source>Una correcta</source>
        <translation>Uma correta</translation>
    </message>
    <message>
        <source>Varias correctas</source>
        <translation>Várias corretas</translation>
    </message>
    <message>
        <source>Un número</source>
        <translation>Um número</translation>
    </message>
    <message>
        <source>Texto libre, sin nota</source>
        <translation>Texto livre, sem nota</translation>
    </message>
    <message>
        <source>Subir la pregunta</source>
        <translation>Mover a pergunta para cima</translation>
    </message>
    <message>
        <source>Bajar la pregunta</source>
        <translation>Mover a pergunta para baixo</translation>
    </message>
    <message>
        <source>Eliminar la pregunta</source>
        <translation>Excluir a pergunta</translation>
    </message>
    <message>
        <source>Escribí la pregunta…</source>
        <translation>Escreva a pergunta…</translation>
    </message>
    <message>
        <source>La opción %1 es correcta</source>
        <translation>A opção %1 está correta</translation>
    </message>
    <message>
        <source>Opción %1</source>
        <translation>Opção %1</translation>
    </message>
    <message>
        <source>Quitar la opción %1</source>
        <translation>Remover a opção %1</translation>
    </message>
    <message>
        <source>Agregar opción</source>
        <translation>Adicionar opção</translation>
    </message>
    <message>
        <source>Respuesta correcta</source>
        <translation>Resposta correta</translation>
    </message>
    <message>
        <source>Ingresá un número.</source>
        <translation>Digite um número.</translation>
    </message>
    <message>
        <source>Incompleta</source>
        <translation>Incompleta</translation>
    </message>
    <message>
        <source>Marcá con el círculo la opción correcta.</source>
        <translation>Marque com o círculo a opção correta.</translation>
    </message>
    <message>
        <source>Marcá todas las opciones correctas.</source>
        <translation>Marque todas as opções corretas.</translation>
    </message>
    <message>
        <source>%1 (correcta)</source>
        <translation>%1 (correta)</translation>
    </message>
    <message>
        <source>Opción quitada</source>
        <translation>Opção removida</translation>
    </message>
</context>
<context>
    <name>QuizStepEditor</name>
    <message>
        <source>Se aprueba con (%)</source>
        <translation>Aprovação com (%)</translation>
    </message>
    <message>
        <source>Entre 1 y 100.</source>
        <translation>Entre 1 e 100.</translation>
    </message>
    <message>
        <source>Intentos</source>
        <translation>Tentativas</translation>
    </message>
    <message>
        <source>Sin límite</source>
        <translation>Sem limite</translation>
    </message>
    <message>
        <source>Ingresá un número.</source>
        <translation>Digite um número.</translation>
    </message>
    <message>
        <source>Agregar pregunta</source>
        <translation>Adicionar pergunta</translation>
    </message>
    <message>
        <source>Pregunta eliminada</source>
        <translation>Pergunta excluída</translation>
    </message>
</context>
<context>
    <name>StepEditor</name>
    <message>
        <source>Eliminar paso</source>
        <translation>Excluir etapa</translation>
    </message>
    <message>
        <source>Nombre del paso</source>
        <translation>Nome da etapa</translation>
    </message>
    <message>
        <source>Cómo lo ven los alumnos en la lista</source>
        <translation>Como os alunos o veem na lista</translation>
    </message>
    <message>
        <source>Este tipo de paso ya no se edita. Podés moverlo o eliminarlo.</source>
        <translation>Este tipo de etapa não é mais editado. Você pode movê-la ou excluí-la.</translation>
    </message>
    <message>
        <source>Prerequisito</source>
        <translation>Obrigatório</translation>
    </message>
    <message>
        <source>Los alumnos tienen que completarlo para terminar el curso.</source>
        <translation>Os alunos precisam concluí-la para terminar o curso.</translation>
    </message>
    <message>
        <source>Si el curso se hace en orden, los alumnos tienen que entregarlo para seguir.</source>
        <translation>Se o curso for feito em ordem, os alunos precisam entregá-lo para continuar.</translation>
    </message>
</context>
<context>
    <name>StepFiles</name>
    <message>
        <source>Quitar %1</source>
        <translation>Remover %1</translation>
    </message>
    <message>
        <source>Sin archivos</source>
        <translation>Sem arquivos</translation>
    </message>
    <message>
        <source>Carpeta sincronizada</source>
        <translation>Pasta sincronizada</translation>
    </message>
    <message>
        <source>&quot;%2&quot; se agrega al paso con sus subcarpetas (hoy: %1).</source>
        <translation>&quot;%2&quot; é adicionada à etapa com suas subpastas (hoje: %1).</translation>
    </message>
    <message numerus="yes">
        <source>%n archivos</source>
        <translation>
            <numerusform>%n arquivo</numerusform>
            <numerusform>%n arquivos</numerusform>
        </translation>
    </message>
    <message>
        <source>Lo que agregues, cambies o borres en esa carpeta (en Recursos o en tu OneDrive) le llega solo a los alumnos. Si borrás o reemplazás un archivo por error, los alumnos lo pierden o ven la versión nueva: la plataforma no lo retiene.</source>
        <translation>O que você adicionar, alterar ou excluir nessa pasta (em Recursos ou no seu OneDrive) chega sozinho aos alunos. Se você excluir ou substituir um arquivo por engano, os alunos o perdem ou veem a versão nova: a plataforma não o guarda.</translation>
    </message>
    <message>
        <source>Si querés que un archivo no cambie nunca, agregalo como archivo suelto en lugar de usar la carpeta.</source>
        <translation>Se você quer que um arquivo nunca mude, adicione-o como arquivo avulso em vez de usar a pasta.</translation>
    </message>
    <message>
        <source>Usar sincronizada</source>
        <translation>Usar sincronizada</translation>
    </message>
    <message>
        <source>Agregar carpeta sincronizada</source>
        <translation>Adicionar pasta sincronizada</translation>
    </message>
    <message>
        <source>subido antes de Recursos</source>
        <translation>enviado antes de Recursos</translation>
    </message>
    <message>
        <source>procesándose</source>
        <translation>em processamento</translation>
    </message>
    <message>
        <source>Quitar archivo</source>
        <translation>Remover arquivo</translation>
    </message>
    <message>
        <source>&quot;%1&quot; se subió antes de que existiera Recursos: se borra del almacenamiento y los alumnos dejan de verlo. No se puede deshacer.</source>
        <translation>&quot;%1&quot; foi enviado antes de existir Recursos: será excluído do armazenamento e os alunos deixarão de vê-lo. Não é possível desfazer.</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remover</translation>
    </message>
    <message>
        <source>archivo</source>
        <translation>arquivo</translation>
    </message>
    <message>
        <source>Subir archivos</source>
        <translation>Enviar arquivos</translation>
    </message>
    <message>
        <source>Elegir de Recursos</source>
        <translation>Escolher de Recursos</translation>
    </message>
    <message>
        <source>La institución no permite carpetas sincronizadas en sus cursos.</source>
        <translation>A instituição não permite pastas sincronizadas em seus cursos.</translation>
    </message>
    <message>
        <source>Agrega una carpeta de Recursos con sus subcarpetas.</source>
        <translation>Adiciona uma pasta de Recursos com suas subpastas.</translation>
    </message>
    <message>
        <source>Carpeta quitada</source>
        <translation>Pasta removida</translation>
    </message>
    <message>
        <source>Archivo quitado</source>
        <translation>Arquivo removido</translation>
    </message>
</context>
<context>
    <name>StepFilesState</name>
    <message>
        <source>Subir a Recursos</source>
        <translation>Enviar para Recursos</translation>
    </message>
    <message>
        <source>Recursos</source>
        <translation>Recursos</translation>
    </message>
    <message>
        <source>Archivo quitado.</source>
        <translation>Arquivo removido.</translation>
    </message>
</context>
<context>
    <name>StepStart</name>
    <message>
        <source>Fecha</source>
        <translation>Data</translation>
    </message>
    <message>
        <source>Hora</source>
        <translation>Hora</translation>
    </message>
</context>
<context>
    <name>StepSwitch</name>
    <message>
        <source>Sí</source>
        <translation>Sim</translation>
    </message>
    <message>
        <source>No</source>
        <translation>Não</translation>
    </message>
</context>
<context>
    <name>StepVideos</name>
    <message>
        <source>El paso de «%1» ya tiene otro video, o se eliminó. El tuyo quedó en «Mis videos».</source>
        <translation>A etapa de “%1” já tem outro vídeo, ou foi excluída. O seu ficou em “Meus vídeos”.</translation>
    </message>
</context>
<context>
    <name>VideoArrivalRow</name>
    <message>
        <source>Conectando con servidor…</source>
        <translation>Conectando ao servidor…</translation>
    </message>
    <message>
        <source>No se pudo completar la subida.</source>
        <translation>Não foi possível concluir o envio.</translation>
    </message>
    <message>
        <source>Este video ya no está disponible.</source>
        <translation>Este vídeo não está mais disponível.</translation>
    </message>
    <message>
        <source>El procesamiento falló en el servidor.</source>
        <translation>O processamento falhou no servidor.</translation>
    </message>
    <message>
        <source>Llega al paso cuando el curso se pueda editar.</source>
        <translation>Chega à etapa quando o curso puder ser editado.</translation>
    </message>
</context>
<context>
    <name>VideoStepEditor</name>
    <message>
        <source>Elegir de mis videos</source>
        <translation>Escolher dos meus vídeos</translation>
    </message>
    <message>
        <source>Este paso todavía no tiene video</source>
        <translation>Esta etapa ainda não tem vídeo</translation>
    </message>
    <message>
        <source>Video de %1</source>
        <translation>Vídeo do %1</translation>
    </message>
    <message>
        <source>Video de la biblioteca</source>
        <translation>Vídeo da biblioteca</translation>
    </message>
    <message>
        <source>%1 min</source>
        <translation>%1 min</translation>
    </message>
    <message>
        <source>Cambiar el enlace</source>
        <translation>Alterar o link</translation>
    </message>
    <message>
        <source>Pegar un enlace</source>
        <translation>Colar um link</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remover</translation>
    </message>
    <message>
        <source>Descripción</source>
        <translation>Descrição</translation>
    </message>
    <message>
        <source>Qué se ve en el video, qué hay que hacer después…</source>
        <translation>O que se vê no vídeo, o que fazer depois…</translation>
    </message>
    <message>
        <source>MP4, MOV o WEBM — máximo 2 GB</source>
        <translation>MP4, MOV ou WEBM — máximo de 2 GB</translation>
    </message>
    <message>
        <source>Subir un video</source>
        <translation>Enviar um vídeo</translation>
    </message>
    <message>
        <source>Reemplazar</source>
        <translation>Substituir</translation>
    </message>
    <message>
        <source>Quitar el video</source>
        <translation>Remover o vídeo</translation>
    </message>
    <message>
        <source>Queda hasta que llegue el nuevo.</source>
        <translation>Fica até o novo chegar.</translation>
    </message>
    <message>
        <source>Video quitado</source>
        <translation>Vídeo removido</translation>
    </message>
</context>
</TS>
