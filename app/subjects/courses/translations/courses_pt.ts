<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>ContentLabels</name>
    <message numerus="yes">
        <source>%n lecciones</source>
        <translation>
            <numerusform>%n aula</numerusform>
            <numerusform>%n aulas</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n trabajos prácticos</source>
        <translation>
            <numerusform>%n trabalho prático</numerusform>
            <numerusform>%n trabalhos práticos</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n clases en vivo</source>
        <translation>
            <numerusform>%n aula ao vivo</numerusform>
            <numerusform>%n aulas ao vivo</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n cuestionarios</source>
        <translation>
            <numerusform>%n questionário</numerusform>
            <numerusform>%n questionários</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n materiales</source>
        <translation>
            <numerusform>%n material</numerusform>
            <numerusform>%n materiais</numerusform>
        </translation>
    </message>
    <message>
        <source>Nivel inicial</source>
        <translation>Nível iniciante</translation>
    </message>
    <message>
        <source>Nivel intermedio</source>
        <translation>Nível intermediário</translation>
    </message>
    <message>
        <source>Nivel avanzado</source>
        <translation>Nível avançado</translation>
    </message>
    <message>
        <source>%1 h</source>
        <translation>%1 h</translation>
    </message>
</context>
<context>
    <name>ContentModelBadge</name>
    <message>
        <source>Evolutivo</source>
        <translation>Evolutivo</translation>
    </message>
    <message>
        <source>Fijo</source>
        <translation>Fixo</translation>
    </message>
    <message>
        <source>Contenido evolutivo</source>
        <translation>Conteúdo evolutivo</translation>
    </message>
    <message>
        <source>Contenido fijo</source>
        <translation>Conteúdo fixo</translation>
    </message>
    <message>
        <source>Se actualiza con el tiempo: vas a ver lo nuevo mientras tengas acceso.</source>
        <translation>É atualizado com o tempo: você verá as novidades enquanto tiver acesso.</translation>
    </message>
    <message>
        <source>Queda como está publicado: lo que ves al inscribirte es lo que vas a cursar.</source>
        <translation>Fica como foi publicado: o que você vê ao se inscrever é o que vai cursar.</translation>
    </message>
</context>
<context>
    <name>ContentModelSelector</name>
    <message>
        <source>Modelo de contenido</source>
        <translation>Modelo de conteúdo</translation>
    </message>
    <message>
        <source>Fijo</source>
        <translation>Fixo</translation>
    </message>
    <message>
        <source>El contenido no cambia después de publicarlo.</source>
        <translation>O conteúdo não muda depois de publicado.</translation>
    </message>
    <message>
        <source>Evolutivo</source>
        <translation>Evolutivo</translation>
    </message>
    <message>
        <source>Podés sumar y actualizar contenido cuando quieras.</source>
        <translation>Você pode adicionar e atualizar conteúdo quando quiser.</translation>
    </message>
    <message>
        <source>Ya hay alumnos inscriptos: el modelo de contenido no se puede cambiar.</source>
        <translation>Já há alunos inscritos: o modelo de conteúdo não pode ser alterado.</translation>
    </message>
    <message>
        <source>Elegilo con cuidado: cuando el programa tenga alumnos ya no se puede cambiar.</source>
        <translation>Escolha com cuidado: depois que o programa tiver alunos, não poderá ser alterado.</translation>
    </message>
    <message>
        <source>Elegilo con cuidado: cuando la carrera tenga alumnos ya no se puede cambiar.</source>
        <translation>Escolha com cuidado: depois que o curso superior tiver alunos, não poderá ser alterado.</translation>
    </message>
    <message>
        <source>Elegilo con cuidado: cuando el bundle tenga alumnos ya no se puede cambiar.</source>
        <translation>Escolha com cuidado: depois que o pacote tiver alunos, não poderá ser alterado.</translation>
    </message>
    <message>
        <source>Elegilo con cuidado: cuando el curso tenga alumnos ya no se puede cambiar.</source>
        <translation>Escolha com cuidado: depois que o curso tiver alunos, não poderá ser alterado.</translation>
    </message>
</context>
<context>
    <name>CourseSettings</name>
    <message>
        <source>Las notas tienen que ser números.</source>
        <translation>As notas precisam ser números.</translation>
    </message>
    <message>
        <source>Las notas van de 0 a 100.</source>
        <translation>As notas vão de 0 a 100.</translation>
    </message>
    <message>
        <source>La nota para aprobar tiene que ser mayor que la de &quot;a corrección&quot;: con %1 y %2 no queda ningún rango para corregir.</source>
        <translation>A nota para aprovar precisa ser maior que a de &quot;a corrigir&quot;: com %1 e %2 não sobra nenhuma faixa para corrigir.</translation>
    </message>
    <message>
        <source>La cantidad de reentregas tiene que ser un número de 0 en adelante.</source>
        <translation>O número de reentregas precisa ser 0 ou mais.</translation>
    </message>
    <message>
        <source>El nombre del curso no puede quedar vacío.</source>
        <translation>O nome do curso não pode ficar vazio.</translation>
    </message>
    <message>
        <source>Guardado en el borrador. Lo aplica el administrador al aprobarlo.</source>
        <translation>Salvo no rascunho. O administrador o aplica ao aprová-lo.</translation>
    </message>
    <message>
        <source>Configuración guardada.</source>
        <translation>Configurações salvas.</translation>
    </message>
    <message>
        <source>guardar la ficha en el borrador</source>
        <translation>salvar os dados no rascunho</translation>
    </message>
    <message>
        <source>Este curso tiene cambios en revisión: la ficha se edita en el borrador (o descartalo o aprobalo primero).</source>
        <translation>Este curso tem alterações em revisão: os dados são editados no rascunho (ou descarte/aprove o rascunho primeiro).</translation>
    </message>
    <message>
        <source>guardar la configuración de calificaciones</source>
        <translation>salvar as configurações de avaliação</translation>
    </message>
    <message>
        <source>Calificaciones guardadas.</source>
        <translation>Avaliação salva.</translation>
    </message>
    <message>
        <source>La escala quedó incoherente: la nota para aprobar tiene que ser mayor que la de &quot;a corrección&quot;.</source>
        <translation>A escala ficou incoerente: a nota para aprovar tem que ser maior que a de &quot;para correção&quot;.</translation>
    </message>
    <message>
        <source>No se pudo guardar el modo de progresión: sin permisos para editar este curso.</source>
        <translation>Não foi possível salvar o modo de progressão: sem permissão para editar este curso.</translation>
    </message>
    <message>
        <source>No se pudo guardar el modo obligatorio: sin permisos para editar este curso.</source>
        <translation>Não foi possível salvar o modo obrigatório: sem permissão para editar este curso.</translation>
    </message>
    <message>
        <source>No se pudo guardar el tipo de contenido: sin permisos para editar este curso.</source>
        <translation>Não foi possível salvar o tipo de conteúdo: sem permissão para editar este curso.</translation>
    </message>
    <message>
        <source>No se pudo guardar la ficha: sin permisos para editar este curso.</source>
        <translation>Não foi possível salvar a ficha: sem permissão para editar este curso.</translation>
    </message>
    <message>
        <source>Ya hay alumnos inscriptos: el modelo de contenido no se puede cambiar.</source>
        <translation>Já há alunos inscritos: o modelo de conteúdo não pode ser alterado.</translation>
    </message>
    <message>
        <source>Guardado. El nombre, la descripción y la modalidad esperan a que se apruebe el borrador; lo demás ya cambió.</source>
        <translation>Salvo. O nome, a descrição e a modalidade aguardam no rascunho a aprovação; o resto já mudou.</translation>
    </message>
    <message>
        <source>Ofreciste este curso a una institución: hasta que responda, o canceles el envío, no cambia nada.</source>
        <translation>Você ofereceu este curso a uma instituição: até que ela responda, ou você cancele o envio, nada muda.</translation>
    </message>
</context>
<context>
    <name>CourseSettingsDialog</name>
    <message>
        <source>Configuración del curso</source>
        <translation>Configurações do curso</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Salvar</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Fechar</translation>
    </message>
    <message>
        <source>No se pudo cargar la configuración</source>
        <translation>Não foi possível carregar as configurações</translation>
    </message>
    <message>
        <source>General</source>
        <translation>Geral</translation>
    </message>
    <message>
        <source>Calificaciones</source>
        <translation>Notas</translation>
    </message>
    <message>
        <source>Ahora no se puede cambiar. Si el curso está publicado, empezá un borrador; si está en revisión, esperá la respuesta.</source>
        <translation>Agora não é possível alterar. Se o curso está publicado, comece um rascunho; se está em revisão, espere a resposta.</translation>
    </message>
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
        <source>Asincrónica</source>
        <translation>Assíncrona</translation>
    </message>
    <message>
        <source>Cada alumno avanza a su ritmo.</source>
        <translation>Cada aluno avança no seu ritmo.</translation>
    </message>
    <message>
        <source>Sincrónica</source>
        <translation>Síncrona</translation>
    </message>
    <message>
        <source>Con clases en vivo, en días y horarios fijos.</source>
        <translation>Com aulas ao vivo, em dias e horários fixos.</translation>
    </message>
    <message>
        <source>Híbrida</source>
        <translation>Híbrida</translation>
    </message>
    <message>
        <source>Con clases en vivo y contenido para ver cuando quieran.</source>
        <translation>Com aulas ao vivo e conteúdo para ver quando quiserem.</translation>
    </message>
    <message>
        <source>Cómo se recorre</source>
        <translation>Como o curso é percorrido</translation>
    </message>
    <message>
        <source>Libre</source>
        <translation>Livre</translation>
    </message>
    <message>
        <source>Los alumnos abren los pasos en el orden que quieran.</source>
        <translation>Os alunos abrem as etapas na ordem que quiserem.</translation>
    </message>
    <message>
        <source>En orden</source>
        <translation>Em ordem</translation>
    </message>
    <message>
        <source>Cada paso se abre al completar el anterior.</source>
        <translation>Cada etapa abre quando a anterior é concluída.</translation>
    </message>
    <message>
        <source>En orden, sin adelantar videos</source>
        <translation>Em ordem, sem adiantar os vídeos</translation>
    </message>
    <message>
        <source>Además, los videos se miran enteros.</source>
        <translation>Além disso, os vídeos são assistidos por inteiro.</translation>
    </message>
    <message>
        <source>Cómo se califican los trabajos prácticos</source>
        <translation>Como os trabalhos práticos são avaliados</translation>
    </message>
    <message>
        <source>Por resultado</source>
        <translation>Por resultado</translation>
    </message>
    <message>
        <source>Aprobado, a corregir o desaprobado.</source>
        <translation>Aprovado, a corrigir ou reprovado.</translation>
    </message>
    <message>
        <source>Con nota</source>
        <translation>Com nota</translation>
    </message>
    <message>
        <source>De 0 a 100. La nota decide el resultado.</source>
        <translation>De 0 a 100. A nota decide o resultado.</translation>
    </message>
    <message>
        <source>Nota para aprobar</source>
        <translation>Nota para aprovar</translation>
    </message>
    <message>
        <source>Nota mínima para &quot;a corrección&quot;</source>
        <translation>Nota mínima para &quot;a corrigir&quot;</translation>
    </message>
    <message>
        <source>Reentregas sin límite</source>
        <translation>Reentregas sem limite</translation>
    </message>
    <message>
        <source>Los alumnos pueden volver a entregar un trabajo a corregir todas las veces que haga falta.</source>
        <translation>Os alunos podem entregar de novo um trabalho a corrigir quantas vezes for preciso.</translation>
    </message>
    <message>
        <source>Cantidad de reentregas</source>
        <translation>Número de reentregas</translation>
    </message>
    <message>
        <source>Certificado</source>
        <translation>Certificado</translation>
    </message>
    <message>
        <source>Ofreciste este curso a una institución: hasta que responda, o canceles el envío, no cambia nada.</source>
        <translation>Você ofereceu este curso a uma instituição: até que ela responda, ou você cancele o envio, nada muda.</translation>
    </message>
</context>
<context>
    <name>StepTypes</name>
    <message>
        <source>Video</source>
        <translation>Vídeo</translation>
    </message>
    <message>
        <source>Artículo</source>
        <translation>Artigo</translation>
    </message>
    <message>
        <source>Trabajo práctico</source>
        <translation>Trabalho prático</translation>
    </message>
    <message>
        <source>Cuestionario</source>
        <translation>Questionário</translation>
    </message>
    <message>
        <source>Descargable</source>
        <translation>Download</translation>
    </message>
    <message>
        <source>Clase en vivo</source>
        <translation>Aula ao vivo</translation>
    </message>
    <message>
        <source>Videoconferencia</source>
        <translation>Videoconferência</translation>
    </message>
    <message>
        <source>PDF</source>
        <translation>PDF</translation>
    </message>
    <message>
        <source>Encuesta</source>
        <translation>Pesquisa</translation>
    </message>
    <message>
        <source>Recurso</source>
        <translation>Recurso</translation>
    </message>
</context>
</TS>
