<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>Certificate</name>
    <message>
        <source>Curso</source>
        <translation>Curso</translation>
    </message>
    <message>
        <source>Programa</source>
        <translation>Programa</translation>
    </message>
    <message>
        <source>Carrera</source>
        <translation>Curso superior</translation>
    </message>
    <message>
        <source>Bundle</source>
        <translation>Pacote</translation>
    </message>
    <message>
        <source>Certificación externa</source>
        <translation>Certificação externa</translation>
    </message>
    <message>
        <source>Iniciá sesión de nuevo.</source>
        <translation>Entre de novo.</translation>
    </message>
    <message>
        <source>No tenés permiso para hacer esto.</source>
        <translation>Você não tem permissão para fazer isso.</translation>
    </message>
    <message>
        <source>Esta acción pide la verificación en dos pasos. Activala en tu perfil.</source>
        <translation>Esta ação pede a verificação em duas etapas. Ative-a no seu perfil.</translation>
    </message>
    <message>
        <source>El alumno no está inscripto en eso en tu institución.</source>
        <translation>O aluno não está inscrito nisso na sua instituição.</translation>
    </message>
    <message>
        <source>El alumno no está vinculado a tu institución.</source>
        <translation>O aluno não está vinculado à sua instituição.</translation>
    </message>
    <message>
        <source>Completá el título y quién lo emite.</source>
        <translation>Preencha o título e quem o emite.</translation>
    </message>
    <message>
        <source>Elegí un archivo o un enlace (uno de los dos).</source>
        <translation>Escolha um arquivo ou um link (um dos dois).</translation>
    </message>
    <message>
        <source>La dirección tiene que empezar con https:// y no llevar espacios.</source>
        <translation>O endereço precisa começar com https:// e não ter espaços.</translation>
    </message>
    <message>
        <source>El archivo no se pudo asociar. Subilo de nuevo.</source>
        <translation>Não foi possível associar o arquivo. Envie-o de novo.</translation>
    </message>
    <message>
        <source>Escribí el motivo (al menos 10 caracteres).</source>
        <translation>Escreva o motivo (pelo menos 10 caracteres).</translation>
    </message>
    <message>
        <source>Ese certificado ya estaba revocado.</source>
        <translation>Esse certificado já estava revogado.</translation>
    </message>
    <message>
        <source>El certificado no existe.</source>
        <translation>O certificado não existe.</translation>
    </message>
    <message>
        <source>Tipo de certificado inválido.</source>
        <translation>Tipo de certificado inválido.</translation>
    </message>
    <message>
        <source>No se pudo completar. Probá de nuevo.</source>
        <translation>Não foi possível concluir. Tente de novo.</translation>
    </message>
</context>
</TS>
