<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>AssignAdminDialog</name>
    <message>
        <source>Asignar admin</source>
        <translation>Atribuir administrador</translation>
    </message>
    <message>
        <source>Asignar como admin</source>
        <translation>Tornar administrador</translation>
    </message>
    <message>
        <source>Email del usuario</source>
        <translation>E-mail do usuário</translation>
    </message>
</context>
<context>
    <name>AssignAdminState</name>
    <message>
        <source>%1 asignado como admin.</source>
        <translation>%1 agora é administrador.</translation>
    </message>
</context>
<context>
    <name>InstitutionAdminsState</name>
    <message>
        <source>%1 ya no es admin.</source>
        <translation>%1 não é mais administrador.</translation>
    </message>
</context>
<context>
    <name>InstitutionAdminsTab</name>
    <message>
        <source>No podés dejar %1 sin admin — es la institución operadora.</source>
        <translation>Você não pode deixar %1 sem administrador: é a instituição operadora.</translation>
    </message>
    <message>
        <source>Remover admin</source>
        <translation>Remover administrador</translation>
    </message>
    <message>
        <source>%1 es el último admin activo. La institución quedará sin admins. ¿Continuar?</source>
        <translation>%1 é o último administrador ativo. A instituição ficará sem nenhum. Continuar?</translation>
    </message>
    <message>
        <source>¿Remover a %1 como admin de la institución?</source>
        <translation>Remover %1 como administrador da instituição?</translation>
    </message>
    <message>
        <source>Remover</source>
        <translation>Remover</translation>
    </message>
    <message>
        <source>Admins asignados</source>
        <translation>Administradores</translation>
    </message>
    <message>
        <source>Asignar nuevo admin</source>
        <translation>Atribuir outro administrador</translation>
    </message>
    <message>
        <source>Esta institución no tiene admins activos.</source>
        <translation>Esta instituição não tem administradores ativos.</translation>
    </message>
    <message>
        <source>Asigná uno para que pueda operar.</source>
        <translation>Atribua um para que ela possa operar.</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Nome</translation>
    </message>
    <message>
        <source>Miembro desde</source>
        <translation>Membro desde</translation>
    </message>
</context>
<context>
    <name>InstitutionScreen</name>
    <message>
        <source>Institución</source>
        <translation>Instituição</translation>
    </message>
    <message>
        <source>ID: %1</source>
        <translation>ID: %1</translation>
    </message>
    <message>
        <source>Volver a Instituciones</source>
        <translation>Voltar para Instituições</translation>
    </message>
    <message>
        <source>No se pudo cargar la institución</source>
        <translation>Não foi possível carregar a instituição</translation>
    </message>
    <message>
        <source>Operadora</source>
        <translation>Operadora</translation>
    </message>
    <message>
        <source>Información</source>
        <translation>Informações</translation>
    </message>
    <message>
        <source>Admins</source>
        <translation>Administradores</translation>
    </message>
    <message>
        <source>Plan</source>
        <translation>Plano</translation>
    </message>
    <message>
        <source>Alumnos</source>
        <translation>Alunos</translation>
    </message>
    <message>
        <source>Configuración avanzada</source>
        <translation>Configuração avançada</translation>
    </message>
</context>
</TS>
