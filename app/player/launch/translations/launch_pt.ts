<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>CoursePlayer</name>
    <message>
        <source>Este curso todavía no tiene contenido.</source>
        <translation>Este curso ainda não tem conteúdo.</translation>
    </message>
    <message>
        <source>La ventana del curso no respondió.</source>
        <translation>A janela do curso não respondeu.</translation>
    </message>
    <message>
        <source>Esperá unos minutos antes de volver a entrar.</source>
        <translation>Espere alguns minutos antes de entrar de novo.</translation>
    </message>
    <message>
        <source>Se abrió la clase en vivo.</source>
        <translation>A aula ao vivo foi aberta.</translation>
    </message>
    <message>
        <source>No se pudo abrir la clase en vivo.</source>
        <translation>Não foi possível abrir a aula ao vivo.</translation>
    </message>
</context>
<context>
    <name>CoursePlayerHost</name>
    <message>
        <source>Ya no tenés acceso a «%1». Si creés que es un error, consultá a tu institución.</source>
        <translation>Você não tem mais acesso a “%1”. Se achar que é um erro, consulte sua instituição.</translation>
    </message>
    <message>
        <source>No se pudo abrir el curso</source>
        <translation>Não foi possível abrir o curso</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Tentar de novo</translation>
    </message>
    <message>
        <source>Tu acceso terminó</source>
        <translation>Seu acesso terminou</translation>
    </message>
    <message>
        <source>Clase en vivo</source>
        <translation>Aula ao vivo</translation>
    </message>
    <message>
        <source>Todavía no se puede entrar a las clases en vivo desde Tavello. Consultá a tu institución cómo participar.</source>
        <translation>Ainda não é possível entrar nas aulas ao vivo pelo Tavello. Pergunte à sua instituição como participar.</translation>
    </message>
    <message>
        <source>Por ahora no podés entrar a «%1»</source>
        <translation>Por enquanto você não pode entrar em “%1”</translation>
    </message>
</context>
<context>
    <name>PlayerCourse</name>
    <message>
        <source>Verificar en %1</source>
        <translation>Verificar em %1</translation>
    </message>
    <message>
        <source>la web</source>
        <translation>seu site</translation>
    </message>
    <message>
        <source>Con acreditación de %1</source>
        <translation>Com acreditação de %1</translation>
    </message>
    <message>
        <source>Instructor</source>
        <translation>Instrutor</translation>
    </message>
</context>
</TS>
