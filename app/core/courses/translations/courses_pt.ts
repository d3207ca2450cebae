<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>CourseOutline</name>
    <message>
        <source>Trabajo práctico sin título</source>
        <translation>Trabalho prático sem título</translation>
    </message>
    <message>
        <source>Estos pasos están incompletos:</source>
        <translation>Estas etapas estão incompletas:</translation>
    </message>
    <message>
        <source>Paso %1</source>
        <translation>Etapa %1</translation>
    </message>
</context>
<context>
    <name>CreateCourse</name>
    <message>
        <source>crear el curso</source>
        <translation>criar o curso</translation>
    </message>
    <message>
        <source>La institución tiene el servicio suspendido por falta de pago.</source>
        <translation>O serviço da instituição está suspenso por falta de pagamento.</translation>
    </message>
</context>
<context>
    <name>Enrolments</name>
    <message>
        <source>Esa inscripción ya no existe o no es de tu institución.</source>
        <translation>Essa inscrição não existe mais ou não é da sua instituição.</translation>
    </message>
    <message>
        <source>Esta acción pide la verificación en dos pasos. Activala en tu perfil.</source>
        <translation>Esta ação pede a verificação em duas etapas. Ative-a no seu perfil.</translation>
    </message>
    <message>
        <source>El alumno ya tiene este contenido activo por otra inscripción.</source>
        <translation>O aluno já tem este conteúdo ativo por outra inscrição.</translation>
    </message>
    <message>
        <source>No podés cambiar tu propio acceso.</source>
        <translation>Você não pode alterar o seu próprio acesso.</translation>
    </message>
    <message>
        <source>No se pudo completar. Probá de nuevo.</source>
        <translation>Não foi possível concluir. Tente de novo.</translation>
    </message>
    <message>
        <source>Esa inscripción ya no está activa. Para devolverle el acceso, asignáselo de nuevo.</source>
        <translation>Essa inscrição não está mais ativa. Para devolver o acesso, atribua-o de novo.</translation>
    </message>
</context>
<context>
    <name>NameOf</name>
    <message>
        <source>(curso desconocido)</source>
        <translation>(curso desconhecido)</translation>
    </message>
</context>
</TS>
