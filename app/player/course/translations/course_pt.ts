<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>ChapterCard</name>
    <message>
        <source>Abriendo…</source>
        <translation>Abrindo…</translation>
    </message>
    <message>
        <source>Abrir el capítulo</source>
        <translation>Abrir o capítulo</translation>
    </message>
    <message numerus="yes">
        <source>%1 · %n pasos</source>
        <translation>
            <numerusform>%1 · %n etapa</numerusform>
            <numerusform>%1 · %n etapas</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>CourseNextStep</name>
    <message>
        <source>Llegaste al final</source>
        <translation>Você chegou ao fim</translation>
    </message>
    <message>
        <source>Empezás con</source>
        <translation>Você começa com</translation>
    </message>
    <message>
        <source>Seguís con</source>
        <translation>Você continua com</translation>
    </message>
    <message>
        <source>Ver trabajos prácticos</source>
        <translation>Ver trabalhos práticos</translation>
    </message>
    <message>
        <source>Repasar el curso</source>
        <translation>Rever o curso</translation>
    </message>
    <message>
        <source>Empezar</source>
        <translation>Começar</translation>
    </message>
    <message>
        <source>Continuar</source>
        <translation>Continuar</translation>
    </message>
    <message>
        <source>Tu certificado ya está listo.</source>
        <translation>Seu certificado já está pronto.</translation>
    </message>
    <message>
        <source>Ver certificado</source>
        <translation>Ver certificado</translation>
    </message>
</context>
<context>
    <name>CourseProgress</name>
    <message>
        <source>guardar tu avance</source>
        <translation>salvar seu progresso</translation>
    </message>
</context>
<context>
    <name>CourseProgressCard</name>
    <message>
        <source>Avance del curso: %1</source>
        <translation>Progresso do curso: %1</translation>
    </message>
    <message numerus="yes">
        <source>%n capítulos</source>
        <translation>
            <numerusform>%n capítulo</numerusform>
            <numerusform>%n capítulos</numerusform>
        </translation>
    </message>
    <message>
        <source>Todavía no hay un estado para este curso</source>
        <translation>Ainda não há um status para este curso</translation>
    </message>
    <message>
        <source>Va a aparecer cuando empieces a avanzar.</source>
        <translation>Ele vai aparecer quando você começar a avançar.</translation>
    </message>
    <message>
        <source>Ver trabajos prácticos</source>
        <translation>Ver trabalhos práticos</translation>
    </message>
</context>
<context>
    <name>CourseScreen</name>
    <message>
        <source>Volver</source>
        <translation>Voltar</translation>
    </message>
    <message>
        <source>Ya no tenés acceso a este curso</source>
        <translation>Você não tem mais acesso a este curso</translation>
    </message>
    <message>
        <source>Si creés que es un error, consultá a tu institución.</source>
        <translation>Se você acha que é um erro, consulte a sua instituição.</translation>
    </message>
    <message>
        <source>No se pudo abrir el curso</source>
        <translation>Não foi possível abrir o curso</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Tentar de novo</translation>
    </message>
    <message numerus="yes">
        <source>No se pudo guardar tu avance en los últimos %n pasos. Revisá tu conexión y reintentá.</source>
        <translation>
            <numerusform>Não foi possível salvar o seu progresso na última etapa. Verifique a sua conexão e tente de novo.</numerusform>
            <numerusform>Não foi possível salvar o seu progresso nas últimas %n etapas. Verifique a sua conexão e tente de novo.</numerusform>
        </translation>
    </message>
    <message>
        <source>Contenido del curso</source>
        <translation>Conteúdo do curso</translation>
    </message>
    <message>
        <source>Este curso todavía no tiene contenido.</source>
        <translation>Este curso ainda não tem conteúdo.</translation>
    </message>
    <message>
        <source>No se pudo leer toda la información de este curso.</source>
        <translation>Não foi possível ler todas as informações deste curso.</translation>
    </message>
    <message>
        <source>Tu certificado</source>
        <translation>Seu certificado</translation>
    </message>
    <message>
        <source>Este curso todavía no se abre</source>
        <translation>Este curso ainda não abre</translation>
    </message>
</context>
<context>
    <name>CourseScreenState</name>
    <message numerus="yes">
        <source>Completaste %1 de %n pasos obligatorios</source>
        <translation>
            <numerusform>Você concluiu %1 de %n etapa obrigatória</numerusform>
            <numerusform>Você concluiu %1 de %n etapas obrigatórias</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Completaste %1 de %n pasos</source>
        <translation>
            <numerusform>Você concluiu %1 de %n etapa</numerusform>
            <numerusform>Você concluiu %1 de %n etapas</numerusform>
        </translation>
    </message>
    <message>
        <source>Completaste todos los pasos obligatorios</source>
        <translation>Você concluiu todas as etapas obrigatórias</translation>
    </message>
    <message>
        <source>Completaste todos los pasos</source>
        <translation>Você concluiu todas as etapas</translation>
    </message>
</context>
<context>
    <name>Grading</name>
    <message>
        <source>Aprobado</source>
        <translation>Aprovado</translation>
    </message>
    <message>
        <source>Desaprobado</source>
        <translation>Reprovado</translation>
    </message>
    <message>
        <source>En revisión</source>
        <translation>Em revisão</translation>
    </message>
    <message>
        <source>No completado</source>
        <translation>Não concluído</translation>
    </message>
    <message numerus="yes">
        <source>Faltan %n trabajos prácticos</source>
        <translation>
            <numerusform>Falta %n trabalho prático</numerusform>
            <numerusform>Faltam %n trabalhos práticos</numerusform>
        </translation>
    </message>
    <message>
        <source>En curso</source>
        <translation>Em andamento</translation>
    </message>
    <message>
        <source>Un trabajo práctico obligatorio quedó desaprobado.</source>
        <translation>Um trabalho prático obrigatório foi reprovado.</translation>
    </message>
    <message>
        <source>Entregaste todos los trabajos prácticos obligatorios. Falta la corrección del instructor.</source>
        <translation>Você entregou todos os trabalhos práticos obrigatórios. Falta a correção do instrutor.</translation>
    </message>
    <message>
        <source>Venció tu acceso al curso antes de completarlo.</source>
        <translation>O seu acesso ao curso venceu antes de você concluí-lo.</translation>
    </message>
    <message numerus="yes">
        <source>Venció tu acceso y quedaron %n trabajos prácticos obligatorios sin entregar.</source>
        <translation>
            <numerusform>O seu acesso venceu e ficou %n trabalho prático obrigatório sem entregar.</numerusform>
            <numerusform>O seu acesso venceu e ficaram %n trabalhos práticos obrigatórios sem entregar.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n trabajos prácticos obligatorios sin entregar</source>
        <translation>
            <numerusform>%n trabalho prático obrigatório sem entregar</numerusform>
            <numerusform>%n trabalhos práticos obrigatórios sem entregar</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n esperando corrección</source>
        <translation>
            <numerusform>%n aguardando correção</numerusform>
            <numerusform>%n aguardando correção</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n pasos obligatorios sin completar</source>
        <translation>
            <numerusform>%n etapa obrigatória sem concluir</numerusform>
            <numerusform>%n etapas obrigatórias sem concluir</numerusform>
        </translation>
    </message>
    <message>
        <source>Te queda: %1.</source>
        <translation>Ainda falta: %1.</translation>
    </message>
</context>
</TS>
