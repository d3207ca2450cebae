<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>ComposedProduct</name>
    <message>
        <source>Creado el %1</source>
        <translation>Criado em %1</translation>
    </message>
    <message>
        <source>%1, actualizado el %2</source>
        <translation>%1, atualizado em %2</translation>
    </message>
</context>
<context>
    <name>ComposedProductCard</name>
    <message>
        <source>Editar</source>
        <translation>Editar</translation>
    </message>
    <message>
        <source>Presentación en el Store</source>
        <translation>Apresentação na Store</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Excluir</translation>
    </message>
    <message>
        <source>Certificado</source>
        <translation>Certificado</translation>
    </message>
</context>
<context>
    <name>Composition</name>
    <message>
        <source>guardar</source>
        <translation>salvar</translation>
    </message>
    <message>
        <source>eliminar el programa</source>
        <translation>excluir o programa</translation>
    </message>
    <message>
        <source>eliminar la carrera</source>
        <translation>excluir o curso superior</translation>
    </message>
    <message>
        <source>eliminar el bundle</source>
        <translation>excluir o pacote</translation>
    </message>
    <message>
        <source>desvincular el curso</source>
        <translation>desvincular o curso</translation>
    </message>
    <message>
        <source>desvincular el programa</source>
        <translation>desvincular o programa</translation>
    </message>
    <message>
        <source>quitar el contenido</source>
        <translation>remover o conteúdo</translation>
    </message>
    <message>
        <source>reordenar los cursos</source>
        <translation>reordenar os cursos</translation>
    </message>
    <message>
        <source>reordenar los programas</source>
        <translation>reordenar os programas</translation>
    </message>
    <message>
        <source>reordenar el contenido</source>
        <translation>reordenar o conteúdo</translation>
    </message>
    <message>
        <source>El curso de prerequisito debe estar vinculado al mismo programa.</source>
        <translation>O curso exigido precisa estar vinculado ao mesmo programa.</translation>
    </message>
    <message>
        <source>El curso de prerequisito debe estar antes en el programa.</source>
        <translation>O curso exigido precisa vir antes no programa.</translation>
    </message>
    <message>
        <source>guardar el prerequisito</source>
        <translation>salvar o pré-requisito</translation>
    </message>
    <message>
        <source>Ya existe un programa con ese nombre.</source>
        <translation>Já existe um programa com esse nome.</translation>
    </message>
    <message>
        <source>Ya existe una carrera con ese nombre.</source>
        <translation>Já existe um curso superior com esse nome.</translation>
    </message>
    <message>
        <source>La duración debe estar entre 1 y 240.</source>
        <translation>A duração deve ficar entre 1 e 240.</translation>
    </message>
    <message>
        <source>El tipo no corresponde al nivel académico elegido.</source>
        <translation>O tipo não corresponde ao nível acadêmico escolhido.</translation>
    </message>
    <message>
        <source>Solo se agregan programas y cursos de la institución.</source>
        <translation>Só é possível adicionar programas e cursos da instituição.</translation>
    </message>
    <message>
        <source>El bundle tiene alumnos: el tipo de contenido ya no se cambia.</source>
        <translation>O pacote tem alunos: o tipo de conteúdo não pode mais ser alterado.</translation>
    </message>
    <message>
        <source>Bundle fijo y publicado: no se agregan ni se quitan contenidos. El orden sí se puede cambiar.</source>
        <translation>Pacote fixo e publicado: não se adicionam nem se retiram conteúdos. A ordem pode ser alterada.</translation>
    </message>
    <message>
        <source>Ya está en el bundle.</source>
        <translation>Já está no pacote.</translation>
    </message>
    <message>
        <source>Ese curso ya requiere este: ninguno de los dos se podría empezar.</source>
        <translation>Esse curso já exige este: nenhum dos dois poderia ser iniciado.</translation>
    </message>
    <message numerus="yes">
        <source>%n de ellos lo pagaron.</source>
        <translation>
            <numerusform>%n deles pagou por isso.</numerusform>
            <numerusform>%n deles pagaram por isso.</numerusform>
        </translation>
    </message>
    <message>
        <source>&quot;%1&quot; ya no está disponible.</source>
        <translation>&quot;%1&quot; não está mais disponível.</translation>
    </message>
</context>
<context>
    <name>PartPickerDialog</name>
    <message>
        <source>Agregar cursos al programa</source>
        <translation>Adicionar cursos ao programa</translation>
    </message>
    <message>
        <source>Agregar programas</source>
        <translation>Adicionar programas</translation>
    </message>
    <message>
        <source>Agregar al bundle</source>
        <translation>Adicionar ao pacote</translation>
    </message>
    <message>
        <source>Agregar (%1)</source>
        <translation>Adicionar (%1)</translation>
    </message>
    <message>
        <source>Agregar</source>
        <translation>Adicionar</translation>
    </message>
    <message>
        <source>Buscar por nombre…</source>
        <translation>Buscar por nome…</translation>
    </message>
    <message>
        <source>Todos</source>
        <translation>Todos</translation>
    </message>
    <message>
        <source>Propios + Cesión</source>
        <translation>Próprios + cessão</translation>
    </message>
    <message>
        <source>Préstamo</source>
        <translation>Empréstimo</translation>
    </message>
    <message>
        <source>Programas y cursos</source>
        <translation>Programas e cursos</translation>
    </message>
    <message>
        <source>Programas de formación</source>
        <translation>Programas de formação</translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation>Cursos</translation>
    </message>
    <message>
        <source>No se pudieron cargar los cursos.</source>
        <translation>Não foi possível carregar os cursos.</translation>
    </message>
    <message>
        <source>No se pudo cargar la lista</source>
        <translation>Não foi possível carregar a lista</translation>
    </message>
    <message>
        <source>No hay cursos que coincidan con el filtro.</source>
        <translation>Nenhum curso corresponde ao filtro.</translation>
    </message>
    <message>
        <source>Nada para agregar.</source>
        <translation>Nada para adicionar.</translation>
    </message>
    <message>
        <source>Todos los cursos aprobados de la institución ya están vinculados a este programa, o todavía no hay cursos aprobados.</source>
        <translation>Todos os cursos aprovados da instituição já estão vinculados a este programa, ou ainda não há cursos aprovados.</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Nome</translation>
    </message>
    <message>
        <source>Tipo</source>
        <translation>Tipo</translation>
    </message>
    <message>
        <source>Programa</source>
        <translation>Programa</translation>
    </message>
    <message>
        <source>Cesión</source>
        <translation>Cessão</translation>
    </message>
    <message>
        <source>En catálogo</source>
        <translation>No catálogo</translation>
    </message>
    <message>
        <source>Institucional</source>
        <translation>Institucional</translation>
    </message>
    <message>
        <source>Duración</source>
        <translation>Duração</translation>
    </message>
    <message>
        <source>Ver todos</source>
        <translation>Ver todos</translation>
    </message>
    <message>
        <source>No hay cursos disponibles.</source>
        <translation>Não há cursos disponíveis.</translation>
    </message>
    <message>
        <source>No hay programas disponibles.</source>
        <translation>Não há programas disponíveis.</translation>
    </message>
    <message>
        <source>Creá programas desde la pestaña &quot;Programas&quot; antes de asociarlos.</source>
        <translation>Crie programas em &quot;Programas&quot; antes de associá-los.</translation>
    </message>
</context>
<context>
    <name>ProductEditorDialog</name>
    <message>
        <source>Nuevo programa</source>
        <translation>Novo programa</translation>
    </message>
    <message>
        <source>Nueva carrera</source>
        <translation>Novo curso superior</translation>
    </message>
    <message>
        <source>Nuevo bundle</source>
        <translation>Novo pacote</translation>
    </message>
    <message>
        <source>Editar programa</source>
        <translation>Editar programa</translation>
    </message>
    <message>
        <source>Editar carrera</source>
        <translation>Editar curso superior</translation>
    </message>
    <message>
        <source>Editar bundle</source>
        <translation>Editar pacote</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Salvar</translation>
    </message>
    <message>
        <source>Crear</source>
        <translation>Criar</translation>
    </message>
    <message>
        <source>Crear y configurar</source>
        <translation>Criar e configurar</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Nome</translation>
    </message>
    <message>
        <source>Ej: Programa Básico de BIM</source>
        <translation>Ex.: Programa Básico de BIM</translation>
    </message>
    <message>
        <source>Ej: Maestría en BIM</source>
        <translation>Ex.: Mestrado em BIM</translation>
    </message>
    <message>
        <source>Nivel académico</source>
        <translation>Nível acadêmico</translation>
    </message>
    <message>
        <source>Tipo de carrera</source>
        <translation>Tipo de curso superior</translation>
    </message>
    <message>
        <source>Elegí un nivel primero</source>
        <translation>Escolha um nível primeiro</translation>
    </message>
    <message>
        <source>Duración</source>
        <translation>Duração</translation>
    </message>
    <message>
        <source>Unidad</source>
        <translation>Unidade</translation>
    </message>
    <message>
        <source>Descripción (opcional)</source>
        <translation>Descrição (opcional)</translation>
    </message>
    <message>
        <source>Plan de precios</source>
        <translation>Plano de preços</translation>
    </message>
    <message>
        <source>Acceso: %1</source>
        <translation>Acesso: %1</translation>
    </message>
    <message>
        <source>Precio: %1</source>
        <translation>Preço: %1</translation>
    </message>
    <message>
        <source>Si retirás el plan, el programa baja a no-publicado y deja de aparecer en el Store.</source>
        <translation>Sem o plano, o programa deixa de estar publicado e sai da Store.</translation>
    </message>
    <message>
        <source>Si retirás el plan, la carrera baja a no-publicada y deja de aparecer en el Store.</source>
        <translation>Sem o plano, o curso superior deixa de estar publicado e sai da Store.</translation>
    </message>
    <message>
        <source>Si retirás el plan, el bundle baja a no-publicado y deja de aparecer en el Store.</source>
        <translation>Sem o plano, o pacote deixa de estar publicado e sai da Store.</translation>
    </message>
    <message>
        <source>Asigná un plan para poder publicar el programa. El plan define el precio y el tiempo de acceso del alumno.</source>
        <translation>Atribua um plano para poder publicar o programa. O plano define o preço e o tempo de acesso do aluno.</translation>
    </message>
    <message>
        <source>Asigná un plan para poder publicar la carrera. El plan define el precio y el tiempo de acceso del alumno.</source>
        <translation>Atribua um plano para poder publicar o curso superior. O plano define o preço e o tempo de acesso do aluno.</translation>
    </message>
    <message>
        <source>Asigná un plan para poder publicar el bundle. El plan define el precio y el tiempo de acceso del alumno.</source>
        <translation>Atribua um plano para poder publicar o pacote. O plano define o preço e o tempo de acesso do aluno.</translation>
    </message>
    <message>
        <source>Sin plan (no se puede vender)</source>
        <translation>Sem plano (não pode ser vendido)</translation>
    </message>
    <message>
        <source>Sin plan asignado</source>
        <translation>Sem plano atribuído</translation>
    </message>
    <message>
        <source>El nombre y la descripción se ven en el Store y en la ficha del programa.</source>
        <translation>O nome e a descrição aparecem na Store e na página do programa.</translation>
    </message>
</context>
<context>
    <name>ProductEditorState</name>
    <message>
        <source>Poné un nombre.</source>
        <translation>Digite um nome.</translation>
    </message>
    <message>
        <source>El nombre debe tener al menos 3 caracteres.</source>
        <translation>O nome precisa ter pelo menos 3 caracteres.</translation>
    </message>
    <message>
        <source>Ingresá una duración válida (entre 1 y 240).</source>
        <translation>Informe uma duração válida (entre 1 e 240).</translation>
    </message>
    <message>
        <source>Años</source>
        <translation>Anos</translation>
    </message>
    <message>
        <source>Semestres</source>
        <translation>Semestres</translation>
    </message>
    <message>
        <source>Cuatrimestres</source>
        <translation>Quadrimestres</translation>
    </message>
    <message>
        <source>Meses</source>
        <translation>Meses</translation>
    </message>
    <message>
        <source>Comprobando si tiene alumnos…</source>
        <translation>Verificando se tem alunos…</translation>
    </message>
    <message>
        <source>No se pudo comprobar si tiene alumnos: el tipo de contenido no se cambia por ahora.</source>
        <translation>Não foi possível verificar se tem alunos: o tipo de conteúdo não muda por enquanto.</translation>
    </message>
    <message>
        <source>No se pudo guardar: %1</source>
        <translation>Não foi possível salvar: %1</translation>
    </message>
    <message>
        <source>guardar</source>
        <translation>salvar</translation>
    </message>
    <message>
        <source>Tiene alumnos: el tipo de contenido ya no se cambia.</source>
        <translation>Tem alunos: o tipo de conteúdo não pode mais ser alterado.</translation>
    </message>
</context>
<context>
    <name>ProductPartRow</name>
    <message>
        <source>Préstamo</source>
        <translation>Empréstimo</translation>
    </message>
    <message>
        <source>Cesión</source>
        <translation>Cessão</translation>
    </message>
    <message numerus="yes">
        <source>Programa, %n cursos</source>
        <translation>
            <numerusform>Programa, %n curso</numerusform>
            <numerusform>Programa, %n cursos</numerusform>
        </translation>
    </message>
    <message>
        <source>Requiere: %1</source>
        <translation>Exige: %1</translation>
    </message>
    <message>
        <source>Requiere</source>
        <translation>Exige</translation>
    </message>
    <message>
        <source>Quitar del programa</source>
        <translation>Remover do programa</translation>
    </message>
    <message>
        <source>Quitar de la carrera</source>
        <translation>Remover do curso superior</translation>
    </message>
    <message>
        <source>Quitar del bundle</source>
        <translation>Remover do pacote</translation>
    </message>
    <message>
        <source>Cambiar imagen en el programa</source>
        <translation>Trocar a imagem no programa</translation>
    </message>
    <message>
        <source>Subir imagen para el programa</source>
        <translation>Enviar imagem para o programa</translation>
    </message>
    <message>
        <source>Quitar imagen</source>
        <translation>Remover imagem</translation>
    </message>
    <message>
        <source>La imagen de cada curso en &quot;Contenido&quot;, en la ficha del programa. Es opcional: si no cargás una, la tarjeta queda con un degradado. Apaisada (1280 × 720 sugerido), PNG, JPG o WEBP de hasta 3 MB.</source>
        <translation>A imagem de cada curso em &quot;Conteúdo&quot;, na página do programa. É opcional: sem ela, o cartão fica com um degradê. Paisagem (1280 × 720 sugerido), PNG, JPG ou WEBP de até 3 MB.</translation>
    </message>
</context>
<context>
    <name>ProductPartsPanel</name>
    <message>
        <source>Quitar curso</source>
        <translation>Remover curso</translation>
    </message>
    <message>
        <source>Quitar programa</source>
        <translation>Remover programa</translation>
    </message>
    <message>
        <source>Quitar del bundle</source>
        <translation>Remover do pacote</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remover</translation>
    </message>
    <message numerus="yes">
        <source>%n cursos en total, sin repetir</source>
        <translation>
            <numerusform>%n curso no total, sem repetir</numerusform>
            <numerusform>%n cursos no total, sem repetir</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n cursos</source>
        <translation>
            <numerusform>%n curso</numerusform>
            <numerusform>%n cursos</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n programas</source>
        <translation>
            <numerusform>%n programa</numerusform>
            <numerusform>%n programas</numerusform>
        </translation>
    </message>
    <message>
        <source>Agregar curso</source>
        <translation>Adicionar curso</translation>
    </message>
    <message>
        <source>Agregar programa</source>
        <translation>Adicionar programa</translation>
    </message>
    <message>
        <source>Agregar programas o cursos</source>
        <translation>Adicionar programas ou cursos</translation>
    </message>
    <message>
        <source>Editar correlatividades</source>
        <translation>Editar pré-requisitos</translation>
    </message>
    <message>
        <source>Salir del modo edición de correlatividades</source>
        <translation>Sair da edição de pré-requisitos</translation>
    </message>
    <message>
        <source>Asignar un curso requerido a cada uno</source>
        <translation>Atribuir a cada um o curso exigido</translation>
    </message>
    <message>
        <source>No se pudo leer el contenido</source>
        <translation>Não foi possível ler o conteúdo</translation>
    </message>
    <message>
        <source>Este programa todavía no tiene cursos. Agregá del catálogo.</source>
        <translation>Este programa ainda não tem cursos. Adicione do catálogo.</translation>
    </message>
    <message>
        <source>No hay programas asociados a esta carrera.</source>
        <translation>Não há programas associados a este curso superior.</translation>
    </message>
    <message>
        <source>Sin contenido todavía.</source>
        <translation>Ainda sem conteúdo.</translation>
    </message>
    <message>
        <source>Bundle fijo y publicado: no se agregan ni se quitan contenidos. El orden sí se puede cambiar.</source>
        <translation>Pacote fixo e publicado: não se adicionam nem se retiram conteúdos. A ordem pode ser alterada.</translation>
    </message>
    <message>
        <source>Todos</source>
        <translation>Todos</translation>
    </message>
    <message>
        <source>Propios + Cesión</source>
        <translation>Próprios + cessão</translation>
    </message>
    <message>
        <source>Préstamo</source>
        <translation>Empréstimo</translation>
    </message>
    <message>
        <source>Quitá el filtro para reordenar.</source>
        <translation>Remova o filtro para reordenar.</translation>
    </message>
    <message>
        <source>Bundle fijo y publicado: así no se le agrega contenido. Retiralo de publicación con &quot;Privado&quot;, agregalo y volvé a publicarlo.</source>
        <translation>Pacote fixo e publicado: assim não dá para adicionar conteúdo. Retire-o da publicação com &quot;Privado&quot;, adicione o conteúdo e publique de novo.</translation>
    </message>
    <message>
        <source>Quitar imagen</source>
        <translation>Remover imagem</translation>
    </message>
    <message>
        <source>¿Quitar la imagen de &quot;%1&quot; en el programa? Para volver a usarla vas a tener que elegirla de nuevo.</source>
        <translation>Remover a imagem de &quot;%1&quot; no programa? Para voltar a usá-la você vai ter que escolhê-la de novo.</translation>
    </message>
</context>
<context>
    <name>ProductPartsState</name>
    <message numerus="yes">
        <source>%n inscriptos</source>
        <translation>
            <numerusform>%n inscrito</numerusform>
            <numerusform>%n inscritos</numerusform>
        </translation>
    </message>
    <message>
        <source>— inscriptos</source>
        <translation>— inscritos</translation>
    </message>
    <message numerus="yes">
        <source>%n cursos agregados al programa.</source>
        <translation>
            <numerusform>%n curso adicionado ao programa.</numerusform>
            <numerusform>%n cursos adicionados ao programa.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n programas agregados a la carrera.</source>
        <translation>
            <numerusform>%n programa adicionado ao curso superior.</numerusform>
            <numerusform>%n programas adicionados ao curso superior.</numerusform>
        </translation>
    </message>
    <message>
        <source>Agregado al bundle.</source>
        <translation>Adicionado ao pacote.</translation>
    </message>
    <message>
        <source>Se agregaron %1. Error: %2</source>
        <translation>Foram adicionados %1. Erro: %2</translation>
    </message>
    <message>
        <source>No se pudo agregar: %1</source>
        <translation>Não foi possível adicionar: %1</translation>
    </message>
    <message>
        <source>No se pudo guardar la correlatividad: %1</source>
        <translation>Não foi possível salvar o pré-requisito: %1</translation>
    </message>
    <message>
        <source>No se pudo reordenar: %1</source>
        <translation>Não foi possível reordenar: %1</translation>
    </message>
    <message>
        <source>Ninguno</source>
        <translation>Nenhum</translation>
    </message>
    <message>
        <source>este curso</source>
        <translation>este curso</translation>
    </message>
    <message>
        <source>¿Quitar &quot;%1&quot; del programa? El curso sigue disponible en el catálogo de la institución.</source>
        <translation>Remover &quot;%1&quot; do programa? O curso continua disponível no catálogo da instituição.</translation>
    </message>
    <message>
        <source>¿Quitar &quot;%1&quot; de esta carrera? El programa sigue disponible en la institución.</source>
        <translation>Remover &quot;%1&quot; deste curso superior? O programa continua disponível na instituição.</translation>
    </message>
    <message>
        <source>¿Quitar &quot;%1&quot; del bundle?</source>
        <translation>Remover &quot;%1&quot; do pacote?</translation>
    </message>
    <message>
        <source>No se pudo comprobar cuántos alumnos dejan de tener acceso.</source>
        <translation>Não foi possível verificar quantos alunos perdem o acesso.</translation>
    </message>
    <message>
        <source>No se pudo leer en qué carreras se usa.</source>
        <translation>Não foi possível ler em quais cursos superiores é usado.</translation>
    </message>
    <message>
        <source>No está asociado a ninguna carrera.</source>
        <translation>Não está associado a nenhum curso superior.</translation>
    </message>
    <message>
        <source>Se usa en: %1</source>
        <translation>Usado em: %1</translation>
    </message>
    <message numerus="yes">
        <source>El programa tiene %n alumnos inscriptos: dejan de tener acceso a este curso (salvo que lo tengan por otra inscripción).</source>
        <translation>
            <numerusform>O programa tem %n aluno inscrito, que perde o acesso a este curso (a menos que o tenha por outra inscrição).</numerusform>
            <numerusform>O programa tem %n alunos inscritos, que perdem o acesso a este curso (a menos que o tenham por outra inscrição).</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>La carrera tiene %n alumnos inscriptos: dejan de tener acceso a este programa (salvo que lo tengan por otra inscripción).</source>
        <translation>
            <numerusform>O curso superior tem %n aluno inscrito, que perde o acesso a este programa (a menos que o tenha por outra inscrição).</numerusform>
            <numerusform>O curso superior tem %n alunos inscritos, que perdem o acesso a este programa (a menos que o tenham por outra inscrição).</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>El bundle tiene %n alumnos inscriptos: dejan de tener acceso a esto (salvo que lo tengan por otra inscripción).</source>
        <translation>
            <numerusform>O pacote tem %n aluno inscrito, que perde o acesso a isto (a menos que o tenha por outra inscrição).</numerusform>
            <numerusform>O pacote tem %n alunos inscritos, que perdem o acesso a isto (a menos que o tenham por outra inscrição).</numerusform>
        </translation>
    </message>
    <message>
        <source>un curso archivado</source>
        <translation>um curso arquivado</translation>
    </message>
    <message>
        <source>Es de contenido fijo: al inscribirse se les prometió que queda como está publicado.</source>
        <translation>O conteúdo é fixo: na inscrição foi prometido que fica como está publicado.</translation>
    </message>
    <message numerus="yes">
        <source>También lo prometen los bundles fijos que lo incluyen: %n (%1).</source>
        <translation>
            <numerusform>Um pacote fixo que o inclui promete o mesmo: %1.</numerusform>
            <numerusform>%n pacotes fixos que o incluem prometem o mesmo: %1.</numerusform>
        </translation>
    </message>
    <message>
        <source>Deja de ser requisito para %1.</source>
        <translation>Deixa de ser requisito para %1.</translation>
    </message>
    <message numerus="yes">
        <source>%n compras esperan que valides su pago, y cuentan con esto.</source>
        <translation>
            <numerusform>%n compra espera que você valide o pagamento, e conta com isto.</numerusform>
            <numerusform>%n compras esperam que você valide o pagamento, e contam com isto.</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>ProductsScreen</name>
    <message>
        <source>Programas</source>
        <translation>Programas</translation>
    </message>
    <message>
        <source>Los programas agrupan cursos. Abrí uno para ver y ordenar sus cursos.</source>
        <translation>Os programas agrupam cursos. Abra um para ver e ordenar seus cursos.</translation>
    </message>
    <message>
        <source>Nuevo programa</source>
        <translation>Novo programa</translation>
    </message>
    <message>
        <source>Crear programa</source>
        <translation>Criar programa</translation>
    </message>
    <message>
        <source>Todavía no creaste programas</source>
        <translation>Você ainda não criou programas</translation>
    </message>
    <message>
        <source>Los programas agrupan cursos.</source>
        <translation>Os programas agrupam cursos.</translation>
    </message>
    <message>
        <source>No se pudieron cargar los programas</source>
        <translation>Não foi possível carregar os programas</translation>
    </message>
    <message>
        <source>Carreras</source>
        <translation>Cursos superiores</translation>
    </message>
    <message>
        <source>Gestioná las carreras y los programas que las componen. Abrí una para ver y ordenar sus programas.</source>
        <translation>Gerencie os cursos superiores e os programas que os compõem. Abra um para ver e ordenar seus programas.</translation>
    </message>
    <message>
        <source>Nueva carrera</source>
        <translation>Novo curso superior</translation>
    </message>
    <message>
        <source>Crear carrera</source>
        <translation>Criar curso superior</translation>
    </message>
    <message>
        <source>Todavía no creaste carreras</source>
        <translation>Você ainda não criou cursos superiores</translation>
    </message>
    <message>
        <source>Las carreras agrupan programas.</source>
        <translation>Os cursos superiores agrupam programas.</translation>
    </message>
    <message>
        <source>No se pudieron cargar las carreras</source>
        <translation>Não foi possível carregar os cursos superiores</translation>
    </message>
    <message>
        <source>Bundles</source>
        <translation>Pacotes</translation>
    </message>
    <message>
        <source>Programas de formación y cursos sueltos en un solo producto, con un plan de precios (precio y duración del acceso).</source>
        <translation>Programas de formação e cursos avulsos em um só produto, com um plano de preços (preço e duração do acesso).</translation>
    </message>
    <message>
        <source>Nuevo bundle</source>
        <translation>Novo pacote</translation>
    </message>
    <message>
        <source>Crear bundle</source>
        <translation>Criar pacote</translation>
    </message>
    <message>
        <source>Todavía no hay bundles</source>
        <translation>Ainda não há pacotes</translation>
    </message>
    <message>
        <source>Un bundle junta programas y cursos y se vende con un plan de precios.</source>
        <translation>Um pacote reúne programas e cursos e é vendido com um plano de preços.</translation>
    </message>
    <message>
        <source>No se pudieron cargar los bundles</source>
        <translation>Não foi possível carregar os pacotes</translation>
    </message>
    <message>
        <source>Nada coincide con la búsqueda</source>
        <translation>Nada corresponde à busca</translation>
    </message>
    <message>
        <source>Limpiar</source>
        <translation>Limpar</translation>
    </message>
    <message>
        <source>Buscar por nombre…</source>
        <translation>Buscar por nome…</translation>
    </message>
    <message>
        <source>Eliminar programa</source>
        <translation>Excluir programa</translation>
    </message>
    <message>
        <source>Eliminar carrera</source>
        <translation>Excluir curso superior</translation>
    </message>
    <message>
        <source>Eliminar bundle</source>
        <translation>Excluir pacote</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Excluir</translation>
    </message>
    <message>
        <source>No se pudieron cargar los planes de precios</source>
        <translation>Não foi possível carregar os planos de preços</translation>
    </message>
    <message>
        <source>Seleccioná una institución para gestionar programas.</source>
        <translation>Selecione uma instituição para gerenciar programas.</translation>
    </message>
    <message>
        <source>Seleccioná una institución para gestionar carreras.</source>
        <translation>Selecione uma instituição para gerenciar cursos superiores.</translation>
    </message>
    <message>
        <source>Seleccioná una institución para gestionar bundles.</source>
        <translation>Selecione uma instituição para gerenciar pacotes.</translation>
    </message>
</context>
<context>
    <name>ProductsScreenState</name>
    <message>
        <source>¿Eliminar el programa &quot;%1&quot;? Los cursos no se tocan.</source>
        <translation>Excluir o programa &quot;%1&quot;? Os cursos não são alterados.</translation>
    </message>
    <message>
        <source>¿Eliminar la carrera &quot;%1&quot;? Los programas no se tocan.</source>
        <translation>Excluir o curso superior &quot;%1&quot;? Os programas não são alterados.</translation>
    </message>
    <message>
        <source>¿Eliminar &quot;%1&quot;? Los programas y cursos no se tocan.</source>
        <translation>Excluir &quot;%1&quot;? Os programas e cursos não são alterados.</translation>
    </message>
    <message numerus="yes">
        <source>%n alumnos pierden el acceso que les da (no el que tengan por otra compra).</source>
        <translation>
            <numerusform>%n aluno perde o acesso que isto lhe dá (não o que tenha por outra compra).</numerusform>
            <numerusform>%n alunos perdem o acesso que isto lhes dá (não o que tenham por outra compra).</numerusform>
        </translation>
    </message>
    <message>
        <source>No se pudo comprobar cuántos alumnos pierden el acceso.</source>
        <translation>Não foi possível verificar quantos alunos perdem o acesso.</translation>
    </message>
    <message numerus="yes">
        <source>Este programa se usa en %n carreras (%1). Si lo eliminás, se desvincula automáticamente.</source>
        <translation>
            <numerusform>Este programa é usado em %n curso superior (%1). Se você o excluir, ele é desvinculado automaticamente.</numerusform>
            <numerusform>Este programa é usado em %n cursos superiores (%1). Se você o excluir, ele é desvinculado automaticamente.</numerusform>
        </translation>
    </message>
    <message>
        <source>No se pudo comprobar en qué carreras se usa.</source>
        <translation>Não foi possível verificar em quais cursos superiores é usado.</translation>
    </message>
    <message>
        <source>Programa &quot;%1&quot; eliminado.</source>
        <translation>Programa &quot;%1&quot; excluído.</translation>
    </message>
    <message>
        <source>Carrera &quot;%1&quot; eliminada.</source>
        <translation>Curso superior &quot;%1&quot; excluído.</translation>
    </message>
    <message>
        <source>Bundle &quot;%1&quot; eliminado.</source>
        <translation>Pacote &quot;%1&quot; excluído.</translation>
    </message>
    <message>
        <source>No se pudo eliminar: %1</source>
        <translation>Não foi possível excluir: %1</translation>
    </message>
    <message>
        <source>Sale también de los bundles que lo incluyen (%1). Lo conserva quien ya los tiene.</source>
        <translation>Também sai dos pacotes que o incluem (%1). Quem já os tem continua com ele.</translation>
    </message>
    <message>
        <source>No se pudo comprobar qué bundles lo incluyen.</source>
        <translation>Não foi possível verificar quais pacotes o incluem.</translation>
    </message>
</context>
</TS>
