<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>LeaveQuestion</name>
    <message>
        <source>Hay cambios sin guardar</source>
        <translation>Há alterações não salvas</translation>
    </message>
    <message>
        <source>Si salís ahora, se pierden.</source>
        <translation>Se você sair agora, elas se perdem.</translation>
    </message>
    <message>
        <source>Salir sin guardar</source>
        <translation>Sair sem salvar</translation>
    </message>
    <message>
        <source>Seguir editando</source>
        <translation>Continuar editando</translation>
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
    <name>SuspendedInstitutionNotices</name>
    <message>
        <source>%1 tiene el servicio suspendido. Sus cursos vuelven cuando se reactive: no se borró nada.</source>
        <translation>%1 está com o serviço suspenso. Os cursos voltam quando for reativada: nada foi apagado.</translation>
    </message>
    <message>
        <source>%1 tiene el servicio suspendido y tu acceso a sus cursos está bloqueado.</source>
        <translation>%1 está com o serviço suspenso e o seu acesso aos cursos está bloqueado.</translation>
    </message>
    <message>
        <source>%1 tiene el servicio suspendido. Por ahora podés seguir con tus cursos.</source>
        <translation>%1 está com o serviço suspenso. Por enquanto, você pode continuar com os seus cursos.</translation>
    </message>
    <message>
        <source>%1 tiene el servicio suspendido. Podés seguir con tus cursos hasta el %2.</source>
        <translation>%1 está com o serviço suspenso. Você pode continuar com os seus cursos até %2.</translation>
    </message>
</context>
</TS>
