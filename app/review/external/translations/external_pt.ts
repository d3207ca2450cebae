<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>CourseOfferRow</name>
    <message>
        <source>No se pudo comprobar si usa carpetas sincronizadas.</source>
        <translation>Não foi possível verificar se usa pastas sincronizadas.</translation>
    </message>
    <message numerus="yes">
        <source>Usa %n carpetas sincronizadas: lo que el instructor cambie o borre en ellas les llega a los alumnos. Si aceptás, la institución asume ese riesgo.</source>
        <translation>
            <numerusform>Usa uma pasta sincronizada: o que o instrutor mudar ou apagar nela chega aos alunos. Se aceitar, a instituição assume esse risco.</numerusform>
            <numerusform>Usa %n pastas sincronizadas: o que o instrutor mudar ou apagar nelas chega aos alunos. Se aceitar, a instituição assume esse risco.</numerusform>
        </translation>
    </message>
    <message>
        <source>Cargando…</source>
        <translation>Carregando…</translation>
    </message>
    <message>
        <source>Instructor: %1</source>
        <translation>Instrutor: %1</translation>
    </message>
    <message>
        <source>Sin vencimiento</source>
        <translation>Sem vencimento</translation>
    </message>
    <message>
        <source>Vence el %1</source>
        <translation>Vence em %1</translation>
    </message>
    <message numerus="yes">
        <source>Cupo máximo: %n alumnos</source>
        <translation>
            <numerusform>Vagas: no máximo %n aluno</numerusform>
            <numerusform>Vagas: no máximo %n alunos</numerusform>
        </translation>
    </message>
    <message>
        <source>Rechazar</source>
        <translation>Recusar</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>Aceitar</translation>
    </message>
    <message>
        <source>No se pudo leer el curso que te proponen.</source>
        <translation>Não foi possível ler o curso que lhe propõem.</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Tentar de novo</translation>
    </message>
</context>
<context>
    <name>ExternalContentScreen</name>
    <message>
        <source>Contenido externo</source>
        <translation>Conteúdo externo</translation>
    </message>
    <message>
        <source>Cursos prestados por instructores externos asociados. Cada préstamo tiene vencimiento y cupo de alumnos definido.</source>
        <translation>Cursos emprestados por instrutores externos associados. Cada empréstimo tem vencimento e vagas definidos.</translation>
    </message>
    <message>
        <source>No se pudieron cargar los cursos</source>
        <translation>Não foi possível carregar os cursos</translation>
    </message>
    <message>
        <source>No se puede terminar el préstamo</source>
        <translation>Não é possível encerrar o empréstimo</translation>
    </message>
    <message>
        <source>Entendido</source>
        <translation>Entendi</translation>
    </message>
    <message>
        <source>Propuestas pendientes (%1)</source>
        <translation>Propostas pendentes (%1)</translation>
    </message>
    <message>
        <source>Cursos prestados</source>
        <translation>Cursos emprestados</translation>
    </message>
    <message>
        <source>No hay cursos prestados. Cuando aceptes una propuesta de préstamo, el curso aparece acá.</source>
        <translation>Não há cursos emprestados. Quando você aceitar uma proposta de empréstimo, o curso aparece aqui.</translation>
    </message>
    <message>
        <source>Elegí una institución para ver su contenido externo.</source>
        <translation>Escolha uma instituição para ver o conteúdo externo dela.</translation>
    </message>
    <message>
        <source>Instructor externo</source>
        <translation>Instrutor externo</translation>
    </message>
    <message>
        <source>Instructor: %1</source>
        <translation>Instrutor: %1</translation>
    </message>
    <message>
        <source>Cargando…</source>
        <translation>Carregando…</translation>
    </message>
    <message>
        <source>Préstamo sin vencimiento</source>
        <translation>Empréstimo sem vencimento</translation>
    </message>
    <message>
        <source>Vence %1</source>
        <translation>Vence %1</translation>
    </message>
    <message>
        <source>No se pudo comprobar el cupo</source>
        <translation>Não foi possível verificar as vagas</translation>
    </message>
    <message>
        <source>Cupo: %1/%2 alumnos</source>
        <translation>Vagas: %1/%2 alunos</translation>
    </message>
    <message>
        <source>Cupo: %1 alumnos (sin límite de cupo)</source>
        <translation>Vagas: %1 alunos (sem limite)</translation>
    </message>
    <message>
        <source>Terminar préstamo</source>
        <translation>Encerrar empréstimo</translation>
    </message>
    <message>
        <source>¿Terminar el préstamo de &quot;%1&quot;?</source>
        <translation>Encerrar o empréstimo de &quot;%1&quot;?</translation>
    </message>
    <message>
        <source>El curso vuelve al instructor y deja de estar disponible para la institución. Solo se puede terminar si no hay alumnos activos.</source>
        <translation>O curso volta ao instrutor e deixa de estar disponível para a instituição. Só é possível encerrar se não houver alunos ativos.</translation>
    </message>
    <message>
        <source>¿Rechazar la propuesta?</source>
        <translation>Recusar a proposta?</translation>
    </message>
    <message>
        <source>El instructor será notificado. El curso no ingresa a la institución.</source>
        <translation>O instrutor será avisado. O curso não entra na instituição.</translation>
    </message>
    <message>
        <source>Rechazar</source>
        <translation>Recusar</translation>
    </message>
</context>
</TS>
