<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>PlanButton</name>
    <message>
        <source>Sin plan asignado</source>
        <translation>Sem plano atribuído</translation>
    </message>
    <message>
        <source>(plan inactivo)</source>
        <translation>(plano inativo)</translation>
    </message>
    <message>
        <source>Cargando planes…</source>
        <translation>Carregando planos…</translation>
    </message>
    <message>
        <source>Plan sin cargar</source>
        <translation>Plano não carregado</translation>
    </message>
    <message>
        <source>Plan de precios</source>
        <translation>Plano de preços</translation>
    </message>
    <message>
        <source>Sin plan asignado (deja de venderse)</source>
        <translation>Sem plano atribuído (deixa de ser vendido)</translation>
    </message>
    <message>
        <source>Eliminado: %1</source>
        <translation>Excluído: %1</translation>
    </message>
</context>
<context>
    <name>PlanChooser</name>
    <message>
        <source>Plan de precios</source>
        <translation>Plano de preços</translation>
    </message>
    <message>
        <source>Sin plan asignado</source>
        <translation>Sem plano atribuído</translation>
    </message>
    <message>
        <source>(plan inactivo)</source>
        <translation>(plano inativo)</translation>
    </message>
    <message>
        <source>Cargando planes…</source>
        <translation>Carregando planos…</translation>
    </message>
    <message>
        <source>Plan sin cargar</source>
        <translation>Plano não carregado</translation>
    </message>
    <message>
        <source>Sin plan asignado (deja de venderse)</source>
        <translation>Sem plano atribuído (deixa de ser vendido)</translation>
    </message>
    <message>
        <source>Eliminado: %1</source>
        <translation>Excluído: %1</translation>
    </message>
</context>
<context>
    <name>Publication</name>
    <message>
        <source>Plan asignado al curso.</source>
        <translation>Plano atribuído ao curso.</translation>
    </message>
    <message>
        <source>Plan desasignado del curso.</source>
        <translation>Plano retirado do curso.</translation>
    </message>
    <message>
        <source>Curso publicado en modo privado.</source>
        <translation>Curso publicado de modo privado.</translation>
    </message>
    <message>
        <source>Curso retirado de publicación.</source>
        <translation>Curso retirado de publicação.</translation>
    </message>
    <message>
        <source>Curso ahora visible en el Store público.</source>
        <translation>O curso agora está visível na Store pública.</translation>
    </message>
    <message>
        <source>Curso retirado del Store. Los alumnos inscriptos mantienen acceso.</source>
        <translation>Curso retirado da Store. Os alunos inscritos mantêm o acesso.</translation>
    </message>
    <message>
        <source>Plan asignado al programa.</source>
        <translation>Plano atribuído ao programa.</translation>
    </message>
    <message>
        <source>Plan retirado del programa.</source>
        <translation>Plano retirado do programa.</translation>
    </message>
    <message>
        <source>Programa publicado en modo privado.</source>
        <translation>Programa publicado de modo privado.</translation>
    </message>
    <message>
        <source>Programa retirado de publicación.</source>
        <translation>Programa retirado de publicação.</translation>
    </message>
    <message>
        <source>Programa ahora visible en el Store público.</source>
        <translation>O programa agora está visível na Store pública.</translation>
    </message>
    <message>
        <source>Programa retirado del Store. Los alumnos inscriptos mantienen acceso.</source>
        <translation>Programa retirado da Store. Os alunos inscritos mantêm o acesso.</translation>
    </message>
    <message>
        <source>Plan asignado a la carrera.</source>
        <translation>Plano atribuído ao curso superior.</translation>
    </message>
    <message>
        <source>Plan retirado de la carrera.</source>
        <translation>Plano retirado do curso superior.</translation>
    </message>
    <message>
        <source>Carrera publicada en modo privado.</source>
        <translation>Curso superior publicado de modo privado.</translation>
    </message>
    <message>
        <source>Carrera retirada de publicación.</source>
        <translation>Curso superior retirado de publicação.</translation>
    </message>
    <message>
        <source>Carrera ahora visible en el Store público.</source>
        <translation>O curso superior agora está visível na Store pública.</translation>
    </message>
    <message>
        <source>Carrera retirada del Store. Los alumnos inscriptos mantienen acceso.</source>
        <translation>Curso superior retirado da Store. Os alunos inscritos mantêm o acesso.</translation>
    </message>
    <message>
        <source>Plan asignado al bundle.</source>
        <translation>Plano atribuído ao pacote.</translation>
    </message>
    <message>
        <source>Plan retirado del bundle.</source>
        <translation>Plano retirado do pacote.</translation>
    </message>
    <message>
        <source>Bundle publicado en modo privado.</source>
        <translation>Pacote publicado de modo privado.</translation>
    </message>
    <message>
        <source>Bundle retirado de publicación.</source>
        <translation>Pacote retirado de publicação.</translation>
    </message>
    <message>
        <source>Bundle ahora visible en el Store público.</source>
        <translation>O pacote agora está visível na Store pública.</translation>
    </message>
    <message>
        <source>Bundle retirado del Store. Los alumnos inscriptos mantienen acceso.</source>
        <translation>Pacote retirado da Store. Os alunos inscritos mantêm o acesso.</translation>
    </message>
    <message>
        <source>Asigná un plan de precios antes de publicar el curso.</source>
        <translation>Atribua um plano de preços antes de publicar o curso.</translation>
    </message>
    <message>
        <source>El curso debe estar publicado antes de mostrarlo en el Store.</source>
        <translation>O curso precisa estar publicado antes de aparecer na Store.</translation>
    </message>
    <message>
        <source>Asigná un plan de precios antes de publicar el programa.</source>
        <translation>Atribua um plano de preços antes de publicar o programa.</translation>
    </message>
    <message>
        <source>El programa debe estar publicado antes de mostrarlo en el Store.</source>
        <translation>O programa precisa estar publicado antes de aparecer na Store.</translation>
    </message>
    <message>
        <source>Asigná un plan de precios antes de publicar la carrera.</source>
        <translation>Atribua um plano de preços antes de publicar o curso superior.</translation>
    </message>
    <message>
        <source>La carrera debe estar publicada antes de mostrarla en el Store.</source>
        <translation>O curso superior precisa estar publicado antes de aparecer na Store.</translation>
    </message>
    <message>
        <source>Asigná un plan de precios antes de publicar el bundle.</source>
        <translation>Atribua um plano de preços antes de publicar o pacote.</translation>
    </message>
    <message>
        <source>El bundle debe estar publicado antes de mostrarlo en el Store.</source>
        <translation>O pacote precisa estar publicado antes de aparecer na Store.</translation>
    </message>
    <message>
        <source>cambiar la publicación</source>
        <translation>alterar a publicação</translation>
    </message>
    <message>
        <source>El curso debe estar aprobado antes de publicarse.</source>
        <translation>O curso precisa estar aprovado antes de ser publicado.</translation>
    </message>
    <message>
        <source>El curso no tiene institución asignada.</source>
        <translation>O curso não tem instituição atribuída.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ya no está en el catálogo: otra persona lo retiró.</source>
        <translation>&quot;%1&quot; não está mais no catálogo: outra pessoa o retirou.</translation>
    </message>
    <message>
        <source>También termina su preventa.</source>
        <translation>A pré-venda também termina.</translation>
    </message>
</context>
<context>
    <name>PublicationState</name>
    <message>
        <source>No se pudo asignar el plan.</source>
        <translation>Não foi possível atribuir o plano.</translation>
    </message>
    <message>
        <source>No se pudo cambiar la publicación.</source>
        <translation>Não foi possível alterar a publicação.</translation>
    </message>
    <message>
        <source>No se pudo cambiar la visibilidad.</source>
        <translation>Não foi possível alterar a visibilidade.</translation>
    </message>
    <message>
        <source>Enlace copiado al portapapeles</source>
        <translation>Link copiado para a área de transferência</translation>
    </message>
    <message>
        <source>No se pudo generar el enlace. Probá de nuevo.</source>
        <translation>Não foi possível gerar o link. Tente de novo.</translation>
    </message>
    <message>
        <source>Guardado, pero Tavello lo tiene retirado: nadie lo ve ni lo compra hasta que vuelva.</source>
        <translation>Salvo, mas o Tavello o retirou: ninguém o vê nem compra até que volte.</translation>
    </message>
    <message>
        <source>Todavía no tiene cursos: nadie puede comprarlo hasta que los tenga.</source>
        <translation>Ainda não tem cursos: ninguém pode comprá-lo até que tenha.</translation>
    </message>
    <message>
        <source>Está vacío: nadie puede comprarlo. Retiralo de publicación para agregarle contenido.</source>
        <translation>Está vazio: ninguém pode comprá-lo. Retire-o de publicação para adicionar conteúdo.</translation>
    </message>
</context>
<context>
    <name>PublicationSwitches</name>
    <message>
        <source>Privado</source>
        <translation>Privado</translation>
    </message>
    <message>
        <source>Retirar publicación (alumnos inscriptos mantienen acceso)</source>
        <translation>Retirar a publicação (os alunos inscritos mantêm o acesso)</translation>
    </message>
    <message>
        <source>Publicar de manera privada (para quien tenga el enlace)</source>
        <translation>Publicar de forma privada (acessível por link)</translation>
    </message>
    <message>
        <source>Asigná un plan para poder publicar.</source>
        <translation>Atribua um plano para poder publicar.</translation>
    </message>
    <message>
        <source>Store</source>
        <translation>Store</translation>
    </message>
    <message>
        <source>Activá Privado primero.</source>
        <translation>Ative Privado primeiro.</translation>
    </message>
    <message>
        <source>Quitar del Store público (alumnos inscriptos siguen teniendo acceso)</source>
        <translation>Retirar da Store pública (os alunos inscritos continuam com acesso)</translation>
    </message>
    <message>
        <source>Mostrar en el Store público</source>
        <translation>Mostrar na Store pública</translation>
    </message>
    <message>
        <source>Copiar enlace</source>
        <translation>Copiar link</translation>
    </message>
    <message>
        <source>Compartir por WhatsApp</source>
        <translation>Compartilhar por WhatsApp</translation>
    </message>
    <message>
        <source>Su plan está inactivo: elegí otro para poder publicar.</source>
        <translation>O plano está inativo: escolha outro para poder publicar.</translation>
    </message>
    <message>
        <source>Compartir</source>
        <translation>Compartilhar</translation>
    </message>
    <message>
        <source>Asigná un plan de precios para publicar el programa.</source>
        <translation>Atribua um plano de preços para publicar o programa.</translation>
    </message>
</context>
<context>
    <name>StoreTermsDialog</name>
    <message>
        <source>Términos de publicación en el Store público</source>
        <translation>Termos de publicação na Store pública</translation>
    </message>
    <message>
        <source>Acepto los términos</source>
        <translation>Aceito os termos</translation>
    </message>
    <message>
        <source>Rechazar</source>
        <translation>Recusar</translation>
    </message>
    <message>
        <source>Versión %1</source>
        <translation>Versão %1</translation>
    </message>
    <message>
        <source>Desplazate hasta el final para habilitar el botón Acepto.</source>
        <translation>Role até o fim para habilitar o botão de aceite.</translation>
    </message>
</context>
<context>
    <name>StoreTermsState</name>
    <message>
        <source>No hay términos disponibles.</source>
        <translation>Não há termos disponíveis.</translation>
    </message>
    <message>
        <source>No se pudieron cargar los términos. Intentá nuevamente.</source>
        <translation>Não foi possível carregar os termos. Tente de novo.</translation>
    </message>
    <message>
        <source>No se pudo registrar la aceptación: %1</source>
        <translation>Não foi possível registrar a aceitação: %1</translation>
    </message>
</context>
<context>
    <name>WithdrawnBadge</name>
    <message>
        <source>Retirado por Tavello</source>
        <translation>Retirado pelo Tavello</translation>
    </message>
</context>
</TS>
