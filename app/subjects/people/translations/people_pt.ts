<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>GeneratedCredentialsDialog</name>
    <message>
        <source>Copiar credenciales</source>
        <translation>Copiar credenciais</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>E-mail</translation>
    </message>
    <message>
        <source>Credenciales copiadas.</source>
        <translation>Credenciais copiadas.</translation>
    </message>
    <message>
        <source>Credenciales generadas</source>
        <translation>Credenciais geradas</translation>
    </message>
    <message>
        <source>Compartila de forma segura con el usuario. Al entrar por primera vez va a elegir una contraseña propia.</source>
        <translation>Compartilhe-a com o usuário de forma segura. Ao entrar pela primeira vez, ele vai escolher uma senha própria.</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Fechar</translation>
    </message>
    <message>
        <source>Contraseña</source>
        <translation>Senha</translation>
    </message>
    <message>
        <source>Si se pierde, generá otra con &quot;Regenerar contraseña&quot;, en la fila de esa persona.</source>
        <translation>Se ela se perder, gere outra com &quot;Gerar nova senha&quot;, na linha dessa pessoa.</translation>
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
    <message>
        <source>Ya lo tenés</source>
        <translation>Você já tem</translation>
    </message>
    <message>
        <source>Disponible el %1</source>
        <translation>Disponível em %1</translation>
    </message>
</context>
<context>
    <name>PersonNameFields</name>
    <message>
        <source>Nombre</source>
        <translation>Nome</translation>
    </message>
    <message>
        <source>%1 es obligatorio.</source>
        <translation>%1 é obrigatório.</translation>
    </message>
    <message>
        <source>Apellido</source>
        <translation>Sobrenome</translation>
    </message>
</context>
<context>
    <name>SocialLinks</name>
    <message>
        <source>Sitio web</source>
        <translation>Site</translation>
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
    <name>StudentPickerDialog</name>
    <message>
        <source>Elegí el alumno</source>
        <translation>Escolha o aluno</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancelar</translation>
    </message>
    <message>
        <source>Buscar por nombre o mail</source>
        <translation>Buscar por nome ou e-mail</translation>
    </message>
    <message>
        <source>No se pudo leer la lista de alumnos.</source>
        <translation>Não foi possível ler a lista de alunos.</translation>
    </message>
    <message>
        <source>Ningún alumno coincide.</source>
        <translation>Nenhum aluno corresponde.</translation>
    </message>
    <message>
        <source>Todavía no hay alumnos registrados.</source>
        <translation>Ainda não há alunos cadastrados.</translation>
    </message>
</context>
<context>
    <name>VerifiedTitleSeal</name>
    <message>
        <source>Título verificado por Tavello</source>
        <translation>Título verificado pelo Tavello</translation>
    </message>
</context>
</TS>
