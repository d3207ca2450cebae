<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>InstitutionContact</name>
    <message>
        <source>No tenés permiso sobre esta institución.</source>
        <translation>Você não tem permissão sobre esta instituição.</translation>
    </message>
    <message>
        <source>Ese email ya es un contacto de esta institución.</source>
        <translation>Esse e-mail já é um contato desta instituição.</translation>
    </message>
    <message>
        <source>Email inválido.</source>
        <translation>E-mail inválido.</translation>
    </message>
    <message>
        <source>Nombre y apellido son obligatorios.</source>
        <translation>Nome e sobrenome são obrigatórios.</translation>
    </message>
    <message>
        <source>El contacto no existe.</source>
        <translation>O contato não existe.</translation>
    </message>
    <message>
        <source>Esta persona ya se registró: sus datos los maneja ella. Desde su ficha podés editar los datos de la institución o quitarla.</source>
        <translation>Esta pessoa já se registrou e cuida dos próprios dados. Na ficha dela você pode editar os dados da instituição ou removê-la.</translation>
    </message>
    <message>
        <source>Tiene inscripciones en la institución: es alumno. Para sacarlo usá &quot;Quitar de la institución&quot; desde su ficha.</source>
        <translation>Tem inscrições na instituição: é aluno. Para tirá-lo, use &quot;Remover da instituição&quot; na ficha dele.</translation>
    </message>
    <message>
        <source>Tiene compras u otra actividad registrada: quitalo de la institución desde su ficha.</source>
        <translation>Tem compras ou outra atividade registrada: remova-o da instituição na ficha dele.</translation>
    </message>
    <message>
        <source>Para editar o eliminar usuarios tenés que activar la verificación en dos pasos (Perfil → Verificación en dos pasos).</source>
        <translation>Para editar ou excluir usuários você precisa ativar a verificação em duas etapas (Perfil → Verificação em duas etapas).</translation>
    </message>
    <message>
        <source>Confirmá tu verificación en dos pasos para hacer este cambio.</source>
        <translation>Confirme sua verificação em duas etapas para fazer esta alteração.</translation>
    </message>
</context>
<context>
    <name>InstructorPublicProfile</name>
    <message>
        <source>Curso</source>
        <translation>Curso</translation>
    </message>
    <message>
        <source>Instructor</source>
        <translation>Instrutor</translation>
    </message>
</context>
<context>
    <name>Role</name>
    <message>
        <source>Invitado</source>
        <translation>Convidado</translation>
    </message>
    <message>
        <source>Alumno</source>
        <translation>Aluno</translation>
    </message>
    <message>
        <source>Instructor</source>
        <translation>Instrutor</translation>
    </message>
    <message>
        <source>Coordinador</source>
        <translation>Coordenador</translation>
    </message>
    <message>
        <source>Administrador</source>
        <translation>Administrador</translation>
    </message>
    <message>
        <source>Operador</source>
        <translation>Operador</translation>
    </message>
</context>
<context>
    <name>StudentAccount</name>
    <message>
        <source>Diste de alta muchos usuarios seguidos. Esperá un rato y seguí.</source>
        <translation>Você cadastrou muitos usuários seguidos. Espere um pouco e continue.</translation>
    </message>
    <message>
        <source>El teléfono debe tener formato válido.</source>
        <translation>O telefone deve ter um formato válido.</translation>
    </message>
    <message>
        <source>No tenés permiso sobre esta institución.</source>
        <translation>Você não tem permissão sobre esta instituição.</translation>
    </message>
    <message>
        <source>Completá email, nombre, apellido y teléfono.</source>
        <translation>Preencha e-mail, nome, sobrenome e telefone.</translation>
    </message>
    <message>
        <source>Respuesta inválida del servidor.</source>
        <translation>Resposta inválida do servidor.</translation>
    </message>
    <message>
        <source>No se pudo agregar el usuario.</source>
        <translation>Não foi possível adicionar o usuário.</translation>
    </message>
    <message>
        <source>La cuenta de %1 quedó creada, pero su contraseña temporal no llegó porque se cortó la conexión. Para entrar por primera vez, que toque &quot;¿Olvidaste tu contraseña?&quot; al iniciar sesión.</source>
        <translation>A conta de %1 foi criada, mas a senha temporária não chegou porque a conexão caiu. Para entrar pela primeira vez, basta clicar em &quot;Esqueceu a senha?&quot; ao entrar.</translation>
    </message>
    <message>
        <source>Ese email ya tenía cuenta en Tavello y ya había aceptado a tu institución: quedó como alumno.</source>
        <translation>Esse e-mail já tinha conta no Tavello e já tinha aceitado a sua instituição: ficou como aluno.</translation>
    </message>
    <message>
        <source>Ese email ya tenía cuenta en Tavello: le enviamos una invitación. Va a quedar como alumno cuando la acepte.</source>
        <translation>Esse e-mail já tinha conta no Tavello: enviamos um convite. A pessoa fica como aluno quando aceitar.</translation>
    </message>
    <message>
        <source>Ese email ya tenía cuenta en Tavello: quedó invitado, pero el mail no salió. Puede aceptar la invitación desde la app, en Vínculos.</source>
        <translation>Esse e-mail já tinha conta no Tavello: ficou convidado, mas o e-mail não saiu. A pessoa pode aceitar o convite no app, em Vínculos.</translation>
    </message>
    <message>
        <source>Email inválido.</source>
        <translation>E-mail inválido.</translation>
    </message>
</context>
<context>
    <name>UserNames</name>
    <message>
        <source>Usuario desconocido</source>
        <translation>Usuário desconhecido</translation>
    </message>
</context>
</TS>
