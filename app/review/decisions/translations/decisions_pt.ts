<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>CourseDecisions</name>
    <message>
        <source>No tenés permisos para revisar este curso, o ya no existe.</source>
        <translation>Você não tem permissão para revisar este curso, ou ele não existe mais.</translation>
    </message>
    <message>
        <source>Curso aprobado. Ya podés importarlo al catálogo.</source>
        <translation>Curso aprovado. Já pode importá-lo para o catálogo.</translation>
    </message>
    <message>
        <source>No se pudo aprobar el curso: %1</source>
        <translation>Não foi possível aprovar o curso: %1</translation>
    </message>
    <message>
        <source>Curso devuelto al instructor con feedback.</source>
        <translation>Curso devolvido ao instrutor com feedback.</translation>
    </message>
    <message>
        <source>No se pudo rechazar el curso: %1</source>
        <translation>Não foi possível devolver o curso: %1</translation>
    </message>
    <message>
        <source>No tenés permisos para cambiar este curso, o ya no existe.</source>
        <translation>Você não tem permissão para mudar este curso, ou ele não existe mais.</translation>
    </message>
    <message>
        <source>Instructor desasignado del curso.</source>
        <translation>Instrutor removido do curso.</translation>
    </message>
    <message>
        <source>Instructor asignado al curso.</source>
        <translation>Instrutor atribuído ao curso.</translation>
    </message>
    <message>
        <source>No se pudo asignar el instructor: %1</source>
        <translation>Não foi possível atribuir o instrutor: %1</translation>
    </message>
    <message>
        <source>La propuesta ya no está pendiente: la retiró el instructor o la respondió otra persona.</source>
        <translation>A proposta não está mais pendente: o instrutor a retirou ou outra pessoa respondeu.</translation>
    </message>
    <message>
        <source>No tenés permisos para responder esta propuesta.</source>
        <translation>Você não tem permissão para responder esta proposta.</translation>
    </message>
    <message>
        <source>Propuesta aceptada. El curso queda para revisión.</source>
        <translation>Proposta aceita. O curso fica para revisão.</translation>
    </message>
    <message>
        <source>No se pudo aceptar la propuesta: %1</source>
        <translation>Não foi possível aceitar a proposta: %1</translation>
    </message>
    <message>
        <source>Propuesta rechazada.</source>
        <translation>Proposta recusada.</translation>
    </message>
    <message>
        <source>No se pudo rechazar la propuesta: %1</source>
        <translation>Não foi possível recusar a proposta: %1</translation>
    </message>
    <message>
        <source>Préstamo de &quot;%1&quot; terminado.</source>
        <translation>Empréstimo de &quot;%1&quot; encerrado.</translation>
    </message>
    <message numerus="yes">
        <source>%n alumnos tienen acceso vigente al curso, sea por inscripción directa, por un programa o por una carrera que lo incluye. Devolverlo ahora los dejaría sin acceso. Esperá a que terminen o resolvé esos accesos antes de terminar el préstamo.</source>
        <translation>
            <numerusform>%n aluno tem acesso vigente ao curso, por inscrição direta, por um programa ou por um curso superior que o inclui. Devolvê-lo agora o deixaria sem acesso. Espere até que termine ou resolva esse acesso antes de encerrar o empréstimo.</numerusform>
            <numerusform>%n alunos têm acesso vigente ao curso, por inscrição direta, por um programa ou por um curso superior que o inclui. Devolvê-lo agora os deixaria sem acesso. Espere até que terminem ou resolva esses acessos antes de encerrar o empréstimo.</numerusform>
        </translation>
    </message>
    <message>
        <source>Hay alumnos con acceso vigente al curso, sea por inscripción directa, por un programa o por una carrera que lo incluye. Devolverlo ahora los dejaría sin acceso. Esperá a que terminen o resolvé esos accesos antes de terminar el préstamo.</source>
        <translation>Há alunos com acesso vigente ao curso, por inscrição direta, por um programa ou por um curso superior que o inclui. Devolvê-lo agora os deixaria sem acesso. Espere até que terminem ou resolva esses acessos antes de encerrar o empréstimo.</translation>
    </message>
    <message>
        <source>No se pudo terminar el préstamo: %1</source>
        <translation>Não foi possível encerrar o empréstimo: %1</translation>
    </message>
    <message numerus="yes">
        <source>No se puede eliminar: %n alumnos tienen acceso vigente, sea por inscripción directa, por un programa o por una carrera que lo incluye. Resolvé esos accesos primero.</source>
        <translation>
            <numerusform>Não pode ser excluído: %n aluno tem acesso vigente, por inscrição direta, por um programa ou por um curso superior que o inclui. Resolva esse acesso primeiro.</numerusform>
            <numerusform>Não pode ser excluído: %n alunos têm acesso vigente, por inscrição direta, por um programa ou por um curso superior que o inclui. Resolva esses acessos primeiro.</numerusform>
        </translation>
    </message>
    <message>
        <source>No se puede eliminar: el curso tiene acceso vigente, sea por inscripción directa, por un programa o por una carrera que lo incluye. Resolvé esos accesos primero.</source>
        <translation>Não pode ser excluído: o curso tem acesso vigente, por inscrição direta, por um programa ou por um curso superior que o inclui. Resolva esses acessos primeiro.</translation>
    </message>
    <message>
        <source>Curso &quot;%1&quot; eliminado definitivamente.</source>
        <translation>Curso &quot;%1&quot; excluído definitivamente.</translation>
    </message>
    <message>
        <source>No se pudo eliminar el curso: %1</source>
        <translation>Não foi possível excluir o curso: %1</translation>
    </message>
    <message>
        <source>Curso aprobado. Ya podés publicarlo desde el catálogo.</source>
        <translation>Curso aprovado. Já pode publicá-lo pelo catálogo.</translation>
    </message>
    <message>
        <source>Importar</source>
        <translation>Importar</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>Publicado</source>
        <translation>Publicado</translation>
    </message>
    <message>
        <source>Contenido externo</source>
        <translation>Conteúdo externo</translation>
    </message>
    <message>
        <source>Instructor: sin asignar</source>
        <translation>Instrutor: ninguém</translation>
    </message>
    <message>
        <source>Instructor: otra persona</source>
        <translation>Instrutor: outra pessoa</translation>
    </message>
    <message>
        <source>Carpetas sincronizadas que usa: %1</source>
        <translation>Pastas sincronizadas que usa: %1</translation>
    </message>
    <message>
        <source>Contenido: otro que el que revisaste</source>
        <translation>Conteúdo: diferente do que você revisou</translation>
    </message>
</context>
<context>
    <name>DeleteCourseQuestion</name>
    <message>
        <source>¿Eliminar &quot;%1&quot; definitivamente?</source>
        <translation>Excluir &quot;%1&quot; definitivamente?</translation>
    </message>
    <message>
        <source>Esta acción NO se puede deshacer. Se borra el curso y todo su contenido (capítulos, pasos, videos). Si tiene alumnos activos, no se podrá eliminar.</source>
        <translation>Esta ação NÃO pode ser desfeita. O curso é apagado com todo o seu conteúdo (capítulos, etapas, vídeos). Se tiver alunos ativos, não poderá ser excluído.</translation>
    </message>
    <message numerus="yes">
        <source>Ahora %n alumnos tienen acceso.</source>
        <translation>
            <numerusform>Agora %n aluno tem acesso.</numerusform>
            <numerusform>Agora %n alunos têm acesso.</numerusform>
        </translation>
    </message>
    <message>
        <source>Ahora ningún alumno tiene acceso.</source>
        <translation>Agora nenhum aluno tem acesso.</translation>
    </message>
    <message>
        <source>No se pudo comprobar si hay alumnos con acceso.</source>
        <translation>Não foi possível verificar se há alunos com acesso.</translation>
    </message>
    <message>
        <source>Contando los alumnos con acceso…</source>
        <translation>Contando os alunos com acesso…</translation>
    </message>
    <message>
        <source>Eliminar definitivamente</source>
        <translation>Excluir definitivamente</translation>
    </message>
</context>
<context>
    <name>ReviewedCourseRow</name>
    <message>
        <source>Rechazar</source>
        <translation>Devolver</translation>
    </message>
    <message>
        <source>Evolutivo</source>
        <translation>Evolutivo</translation>
    </message>
    <message>
        <source>Fijo</source>
        <translation>Fixo</translation>
    </message>
    <message>
        <source>Feedback enviado: %1</source>
        <translation>Feedback enviado: %1</translation>
    </message>
    <message>
        <source>Revisar</source>
        <translation>Revisar</translation>
    </message>
    <message>
        <source>Configurar</source>
        <translation>Configurar</translation>
    </message>
    <message>
        <source>Asignar instructor</source>
        <translation>Atribuir instrutor</translation>
    </message>
    <message>
        <source>Aprobar</source>
        <translation>Aprovar</translation>
    </message>
    <message>
        <source>Instructor asignado</source>
        <translation>Instrutor responsável</translation>
    </message>
</context>
<context>
    <name>SendBackQuestion</name>
    <message>
        <source>Rechazar curso</source>
        <translation>Devolver curso</translation>
    </message>
    <message>
        <source>El curso vuelve al instructor con tu feedback y queda bloqueado hasta que lo reenvíe corregido.</source>
        <translation>O curso volta ao instrutor com seu feedback e fica bloqueado até que ele o reenvie corrigido.</translation>
    </message>
    <message>
        <source>Feedback (mínimo 10 caracteres)</source>
        <translation>Feedback (mínimo 10 caracteres)</translation>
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
        <source>Está publicado: se retira de la venta con el rechazo, y se vuelve a publicar desde el catálogo una vez aprobado. Los alumnos inscriptos mantienen el acceso y ven las correcciones a medida que se hacen.</source>
        <translation>Está publicado: a rejeição o retira da venda, e ele volta a ser publicado pelo catálogo depois de aprovado. Os alunos inscritos mantêm o acesso e veem as correções à medida que são feitas.</translation>
    </message>
</context>
</TS>
