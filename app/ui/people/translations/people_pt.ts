<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>AccreditationSeal</name>
    <message>
        <source>Centro autorizado</source>
        <translation>Centro autorizado</translation>
    </message>
    <message>
        <source>Verificar en %1</source>
        <translation>Verificar em %1</translation>
    </message>
    <message>
        <source>Acreditación verificada por Tavello.</source>
        <translation>Credenciamento verificado pelo Tavello.</translation>
    </message>
</context>
<context>
    <name>InstitutionTexts</name>
    <message>
        <source>El nombre de la institución no puede estar vacío.</source>
        <translation>O nome da instituição não pode ficar vazio.</translation>
    </message>
    <message>
        <source>El email no tiene un formato válido.</source>
        <translation>O e-mail não tem um formato válido.</translation>
    </message>
    <message>
        <source>Alguien más cambió estos datos mientras los editabas. Revisalos y volvé a guardar.</source>
        <translation>Outra pessoa alterou estes dados enquanto você os editava. Revise-os e salve de novo.</translation>
    </message>
    <message>
        <source>Cambios guardados correctamente</source>
        <translation>Alterações salvas</translation>
    </message>
</context>
<context>
    <name>InstitutionTextsForm</name>
    <message>
        <source>Alguien más escribió: %1</source>
        <translation>Outra pessoa escreveu: %1</translation>
    </message>
    <message>
        <source>Alguien más lo dejó vacío.</source>
        <translation>Outra pessoa deixou vazio.</translation>
    </message>
    <message>
        <source>Nombre de la institución *</source>
        <translation>Nome da instituição *</translation>
    </message>
    <message>
        <source>Descripción</source>
        <translation>Descrição</translation>
    </message>
    <message>
        <source>Sitio web</source>
        <translation>Site</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>E-mail</translation>
    </message>
    <message>
        <source>Teléfono</source>
        <translation>Telefone</translation>
    </message>
    <message>
        <source>Dirección</source>
        <translation>Endereço</translation>
    </message>
    <message>
        <source>Guardar cambios</source>
        <translation>Salvar alterações</translation>
    </message>
    <message>
        <source>Cambios sin guardar</source>
        <translation>Alterações não salvas</translation>
    </message>
</context>
<context>
    <name>InstructorCard</name>
    <message>
        <source>Ver perfil</source>
        <translation>Ver perfil</translation>
    </message>
</context>
<context>
    <name>InstructorProfile</name>
    <message numerus="yes">
        <source>%n videos</source>
        <translation>
            <numerusform>%n vídeo</numerusform>
            <numerusform>%n vídeos</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>InstructorSheet</name>
    <message>
        <source>Reconocimientos</source>
        <translation>Reconhecimentos</translation>
    </message>
    <message>
        <source>Experiencia</source>
        <translation>Experiência</translation>
    </message>
    <message>
        <source>Cursos y programas</source>
        <translation>Cursos e programas</translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation>Cursos</translation>
    </message>
    <message>
        <source>Instructor</source>
        <translation>Instrutor</translation>
    </message>
</context>
<context>
    <name>StudentPasswordDialog</name>
    <message>
        <source>Credenciales de acceso</source>
        <translation>Credenciais de acesso</translation>
    </message>
    <message>
        <source>La cuenta se creó con esta contraseña temporal. Compartila con el usuario — no se vuelve a mostrar. Al entrar por primera vez va a elegir una propia.</source>
        <translation>A conta foi criada com esta senha temporária. Compartilhe-a com o usuário: ela não será mostrada de novo. Ao entrar pela primeira vez, ele vai escolher uma própria.</translation>
    </message>
    <message>
        <source>Contraseña</source>
        <translation>Senha</translation>
    </message>
    <message>
        <source>Además tiene que activar la cuenta con el código de 8 dígitos que le llegó por email. Hasta entonces esta contraseña no inicia sesión.</source>
        <translation>Além disso, ele precisa ativar a conta com o código de 8 dígitos que recebeu por e-mail. Até lá, esta senha não permite entrar.</translation>
    </message>
    <message>
        <source>No se pudo enviar el email con el código de activación. La persona puede pedir uno nuevo desde &quot;Reenviar código&quot;, al intentar iniciar sesión. Hasta activar, esta contraseña no inicia sesión.</source>
        <translation>Não foi possível enviar o e-mail com o código de ativação. A pessoa pode pedir um novo em &quot;Reenviar código&quot;, ao tentar entrar. Até ativar, esta senha não permite entrar.</translation>
    </message>
    <message>
        <source>Copiar y cerrar</source>
        <translation>Copiar e fechar</translation>
    </message>
</context>
<context>
    <name>VerifiedAccreditations</name>
    <message>
        <source>la web</source>
        <translation>seu site</translation>
    </message>
</context>
</TS>
