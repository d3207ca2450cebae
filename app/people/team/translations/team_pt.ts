<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>CreateInstructorDialog</name>
    <message>
        <source>Crear nuevo instructor</source>
        <translation>Criar novo instrutor</translation>
    </message>
    <message>
        <source>Crear cuenta</source>
        <translation>Criar conta</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>E-mail</translation>
    </message>
    <message>
        <source>Teléfono inválido o incompleto.</source>
        <translation>Telefone inválido ou incompleto.</translation>
    </message>
    <message>
        <source>Rol</source>
        <translation>Papel</translation>
    </message>
</context>
<context>
    <name>DataRequestSettingsScreen</name>
    <message>
        <source>Identificación</source>
        <translation>Identificação</translation>
    </message>
    <message>
        <source>DNI, pasaporte o documento de identidad del país, tipo y número.</source>
        <translation>RG, passaporte ou documento de identidade do país, tipo e número.</translation>
    </message>
    <message>
        <source>Dirección</source>
        <translation>Endereço</translation>
    </message>
    <message>
        <source>Calle y número.</source>
        <translation>Rua e número.</translation>
    </message>
    <message>
        <source>Localidad</source>
        <translation>Cidade</translation>
    </message>
    <message>
        <source>Provincia</source>
        <translation>Estado ou província</translation>
    </message>
    <message>
        <source>Código postal</source>
        <translation>CEP</translation>
    </message>
    <message>
        <source>WhatsApp de contacto</source>
        <translation>WhatsApp de contato</translation>
    </message>
    <message>
        <source>Se guarda como dato de contacto declarado. NO se verifica (eso requiere la API de WhatsApp Business).</source>
        <translation>É guardado como dado de contato declarado. NÃO é verificado (isso requer a API do WhatsApp Business).</translation>
    </message>
    <message>
        <source>Solicitud de datos</source>
        <translation>Solicitação de dados</translation>
    </message>
    <message>
        <source>Qué datos exige tu institución al alumno. Se piden una sola vez, en su primera compra; quien ya compró antes no queda bloqueado.</source>
        <translation>Quais dados sua instituição exige do aluno. São pedidos uma única vez, na primeira compra; quem já comprou antes não fica bloqueado.</translation>
    </message>
    <message>
        <source>No se pudo cargar la configuración.</source>
        <translation>Não foi possível carregar a configuração.</translation>
    </message>
    <message>
        <source>Cada campo obligatorio agrega fricción al checkout y reduce la conversión. Pedí solo lo que tu institución realmente necesita.</source>
        <translation>Cada campo obrigatório dificulta o checkout e reduz a conversão. Peça só o que sua instituição realmente precisa.</translation>
    </message>
    <message>
        <source>Siempre obligatorios</source>
        <translation>Sempre obrigatórios</translation>
    </message>
    <message>
        <source>Estos datos se piden siempre y no se pueden desactivar. Nombre, apellido y email salen de la cuenta del alumno; el teléfono de contacto (el real, donde se comunica la persona) se pide si falta.</source>
        <translation>Estes dados são sempre pedidos e não podem ser desativados. Nome, sobrenome e e-mail vêm da conta do aluno; o telefone de contato (o real, onde a pessoa atende) é pedido se faltar.</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Nome</translation>
    </message>
    <message>
        <source>Apellido</source>
        <translation>Sobrenome</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>E-mail</translation>
    </message>
    <message>
        <source>Teléfono de contacto</source>
        <translation>Telefone de contato</translation>
    </message>
    <message>
        <source>Obligatorio</source>
        <translation>Obrigatório</translation>
    </message>
    <message>
        <source>Los demás datos no se pueden cambiar desde tu cuenta</source>
        <translation>Os demais dados não podem ser alterados pela sua conta</translation>
    </message>
    <message>
        <source>Trabajás en la administración de varias instituciones, y este ajuste solo se puede cambiar con una cuenta que administre únicamente %1.</source>
        <translation>Você trabalha na administração de várias instituições, e este ajuste só pode ser alterado por uma conta que administre unicamente %1.</translation>
    </message>
    <message>
        <source>Configurables</source>
        <translation>Configuráveis</translation>
    </message>
    <message>
        <source>Se piden en la primera compra junto con el consentimiento de tratamiento de datos. Los datos quedan en la base de TU institución — no modifican el perfil global de Tavello del alumno.</source>
        <translation>São pedidos na primeira compra junto com o consentimento de tratamento de dados. Os dados ficam na base da SUA instituição — não alteram o perfil global do aluno no Tavello.</translation>
    </message>
    <message>
        <source>Selfie (foto de rostro)</source>
        <translation>Selfie (foto do rosto)</translation>
    </message>
    <message>
        <source>Pronto</source>
        <translation>Em breve</translation>
    </message>
    <message>
        <source>Dato BIOMÉTRICO: se guardaría en el almacenamiento de tu institución, consumiendo tu cuota, visible para los admins del panel y conservada hasta que la institución la borre. No disponible todavía: requiere almacenamiento de archivos por institución, infraestructura que Tavello aún no tiene. Su creación es una decisión aparte.</source>
        <translation>Dado BIOMÉTRICO: seria guardado no armazenamento da sua instituição, consumindo sua cota, visível para os administradores do painel e conservado até que a instituição o apague. Ainda não disponível: requer armazenamento de arquivos por instituição, infraestrutura que o Tavello ainda não tem. Sua criação é uma decisão à parte.</translation>
    </message>
</context>
<context>
    <name>DataRequestSettingsState</name>
    <message>
        <source>No tenés permiso sobre la institución.</source>
        <translation>Você não tem permissão sobre a instituição.</translation>
    </message>
    <message>
        <source>No se pudo guardar (sin permiso sobre la institución).</source>
        <translation>Não foi possível salvar (sem permissão sobre a instituição).</translation>
    </message>
    <message>
        <source>Clave de configuración no permitida: %1</source>
        <translation>Chave de configuração não permitida: %1</translation>
    </message>
    <message>
        <source>No se pudo guardar la configuración: %1</source>
        <translation>Não foi possível salvar a configuração: %1</translation>
    </message>
</context>
<context>
    <name>JoinRequestCard</name>
    <message>
        <source>Usuario</source>
        <translation>Usuário</translation>
    </message>
    <message>
        <source>Quiere unirse como %1</source>
        <translation>Quer entrar como %1</translation>
    </message>
    <message>
        <source>Enviada el %1</source>
        <translation>Enviada em %1</translation>
    </message>
    <message>
        <source>Mensaje: “%1”</source>
        <translation>Mensagem: “%1”</translation>
    </message>
    <message>
        <source>Rechazar</source>
        <translation>Recusar</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>Aceitar</translation>
    </message>
</context>
<context>
    <name>StaffAccounts</name>
    <message>
        <source>%1 ya es parte del equipo de tu institución.</source>
        <translation>%1 já faz parte da equipe da sua instituição.</translation>
    </message>
    <message>
        <source>%1 ya pidió sumarse a tu institución: aprobá su solicitud en Solicitudes recibidas.</source>
        <translation>%1 já pediu para entrar na sua instituição: aprove a solicitação em Solicitações recebidas.</translation>
    </message>
    <message>
        <source>Ese email ya tenía cuenta en Tavello: le enviamos una invitación. Se suma al equipo cuando la acepte.</source>
        <translation>Esse e-mail já tinha conta no Tavello: enviamos um convite. A pessoa entra na equipe quando aceitar.</translation>
    </message>
    <message>
        <source>Ese email ya tenía cuenta en Tavello: quedó invitado, pero el mail no salió. Puede aceptar desde la app, en Vínculos.</source>
        <translation>Esse e-mail já tinha conta no Tavello: foi convidado, mas o e-mail não saiu. Pode aceitar pelo app, em Vínculos.</translation>
    </message>
    <message>
        <source>La cuenta queda pendiente de activación: le enviamos a %1 un código. Hasta que lo ingrese, la contraseña no abre sesión.</source>
        <translation>A conta fica pendente de ativação: enviamos um código para %1. Até que seja informado, a senha não inicia sessão.</translation>
    </message>
    <message>
        <source>La cuenta queda pendiente de activación y el mail con el código no salió. La persona puede pedir uno nuevo desde la pantalla de activación del login.</source>
        <translation>A conta fica pendente de ativação e o e-mail com o código não saiu. A pessoa pode pedir um novo na tela de ativação do login.</translation>
    </message>
    <message>
        <source>Diste de alta muchas cuentas seguidas. Esperá un rato y seguí.</source>
        <translation>Você criou muitas contas seguidas. Espere um pouco e continue.</translation>
    </message>
    <message>
        <source>No tenés permiso sobre esta institución.</source>
        <translation>Você não tem permissão sobre esta instituição.</translation>
    </message>
    <message>
        <source>El teléfono debe tener formato válido.</source>
        <translation>O telefone deve ter um formato válido.</translation>
    </message>
    <message>
        <source>No se pudo crear la cuenta.</source>
        <translation>Não foi possível criar a conta.</translation>
    </message>
    <message>
        <source>No se pudo crear la cuenta (%1).</source>
        <translation>Não foi possível criar a conta (%1).</translation>
    </message>
    <message>
        <source>No se pudo regenerar la contraseña.</source>
        <translation>Não foi possível gerar a nova senha.</translation>
    </message>
    <message>
        <source>La cuenta de %1 quedó creada, pero su contraseña no llegó porque se cortó la conexión. Generale una nueva con &quot;Regenerar contraseña&quot;, en su fila.</source>
        <translation>A conta de %1 foi criada, mas a senha não chegou porque a conexão caiu. Gere uma nova com &quot;Gerar nova senha&quot;, na linha da pessoa.</translation>
    </message>
    <message>
        <source>No llegó la respuesta: la contraseña anterior puede haber dejado de servir. Generá otra para pasársela.</source>
        <translation>A resposta não chegou: a senha anterior pode ter deixado de funcionar. Gere outra para repassar.</translation>
    </message>
    <message>
        <source>Ese email ya tenía cuenta en Tavello: quedó invitado. Se suma al equipo cuando acepte, desde el mail o desde la app, en Vínculos.</source>
        <translation>Esse e-mail já tinha conta no Tavello: a pessoa foi convidada. Entra para a equipe quando aceitar, pelo e-mail ou pelo app, em Vínculos.</translation>
    </message>
</context>
<context>
    <name>StaffMember</name>
    <message>
        <source>La contraseña de un administrador solo la cambia esa persona.</source>
        <translation>A senha de um administrador só é alterada por ele mesmo.</translation>
    </message>
    <message>
        <source>Es el único administrador de la institución.</source>
        <translation>É o único administrador da instituição.</translation>
    </message>
    <message>
        <source>Solo un administrador puede cambiar la contraseña de un coordinador.</source>
        <translation>Só um administrador pode mudar a senha de um coordenador.</translation>
    </message>
    <message>
        <source>Solo un administrador puede desvincular a esa persona.</source>
        <translation>Só um administrador pode desvincular essa pessoa.</translation>
    </message>
    <message>
        <source>Tu contraseña la cambiás al iniciar sesión, con &quot;¿Olvidaste tu contraseña?&quot;.</source>
        <translation>Você muda a sua senha ao entrar, com &quot;Esqueceu a senha?&quot;.</translation>
    </message>
</context>
<context>
    <name>StaffScreen</name>
    <message>
        <source>Personal</source>
        <translation>Equipe</translation>
    </message>
    <message>
        <source>Gestioná instructores, solicitudes e invitaciones.</source>
        <translation>Gerencie instrutores, solicitações e convites.</translation>
    </message>
    <message>
        <source>Personal activo</source>
        <translation>Equipe ativa</translation>
    </message>
    <message>
        <source>Solicitudes recibidas</source>
        <translation>Solicitações recebidas</translation>
    </message>
    <message>
        <source>Agregar instructor</source>
        <translation>Adicionar instrutor</translation>
    </message>
    <message>
        <source>Todavía no hay personal vinculado.</source>
        <translation>Ainda não há equipe vinculada.</translation>
    </message>
    <message>
        <source>Invitá desde &quot;Agregar instructor&quot; o esperá solicitudes.</source>
        <translation>Convide em &quot;Adicionar instrutor&quot; ou espere solicitações.</translation>
    </message>
    <message>
        <source>Regenerar contraseña</source>
        <translation>Gerar nova senha</translation>
    </message>
    <message>
        <source>Se generará una nueva contraseña para %1. La anterior quedará inválida. Asegurate de compartirla de forma segura.</source>
        <translation>Será gerada uma nova senha para %1. A anterior deixará de valer. Compartilhe-a de forma segura.</translation>
    </message>
    <message>
        <source>Regenerar</source>
        <translation>Gerar</translation>
    </message>
    <message>
        <source>Desvincular</source>
        <translation>Desvincular</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Nome</translation>
    </message>
    <message>
        <source>Rol</source>
        <translation>Papel</translation>
    </message>
    <message>
        <source>Desde</source>
        <translation>Desde</translation>
    </message>
    <message>
        <source>No hay solicitudes pendientes.</source>
        <translation>Não há solicitações pendentes.</translation>
    </message>
    <message>
        <source>Rechazar solicitud</source>
        <translation>Recusar solicitação</translation>
    </message>
    <message>
        <source>Motivo opcional</source>
        <translation>Motivo opcional</translation>
    </message>
    <message>
        <source>Rechazar</source>
        <translation>Recusar</translation>
    </message>
    <message>
        <source>Seleccioná una institución para ver el personal.</source>
        <translation>Escolha uma instituição para ver a equipe.</translation>
    </message>
    <message>
        <source>No se pudo cargar el personal</source>
        <translation>Não foi possível carregar a equipe</translation>
    </message>
</context>
<context>
    <name>StaffScreenState</name>
    <message>
        <source>Solicitud aprobada.</source>
        <translation>Solicitação aprovada.</translation>
    </message>
    <message>
        <source>Solicitud rechazada.</source>
        <translation>Solicitação recusada.</translation>
    </message>
    <message>
        <source>%1 sigue en el equipo: solo un administrador puede desvincular a esa persona.</source>
        <translation>%1 continua na equipe: só um administrador pode desvincular essa pessoa.</translation>
    </message>
    <message>
        <source>Miembro desvinculado.</source>
        <translation>Membro desvinculado.</translation>
    </message>
    <message>
        <source>Email es obligatorio.</source>
        <translation>O e-mail é obrigatório.</translation>
    </message>
    <message>
        <source>Email inválido.</source>
        <translation>E-mail inválido.</translation>
    </message>
    <message>
        <source>Ya es parte del equipo con ese rol.</source>
        <translation>Já faz parte da equipe com esse papel.</translation>
    </message>
    <message>
        <source>No se pudo comprobar qué cursos tiene a cargo: %1</source>
        <translation>Não foi possível verificar por quais cursos é responsável: %1</translation>
    </message>
</context>
<context>
    <name>StaffSearch</name>
    <message>
        <source>Buscar usuario por email</source>
        <translation>Buscar usuário por e-mail</translation>
    </message>
    <message>
        <source>nombre@ejemplo.com</source>
        <translation>nome@exemplo.com</translation>
    </message>
    <message>
        <source>Buscar</source>
        <translation>Buscar</translation>
    </message>
    <message>
        <source>No se pudo buscar</source>
        <translation>Não foi possível buscar</translation>
    </message>
    <message>
        <source>Usuario encontrado</source>
        <translation>Usuário encontrado</translation>
    </message>
    <message>
        <source>Rol por defecto: %1</source>
        <translation>Papel padrão: %1</translation>
    </message>
    <message>
        <source>Enviar solicitud de vinculación</source>
        <translation>Enviar solicitação de vínculo</translation>
    </message>
    <message>
        <source>Invitar a %1</source>
        <translation>Convidar %1</translation>
    </message>
    <message>
        <source>Mensaje opcional para el usuario</source>
        <translation>Mensagem opcional para o usuário</translation>
    </message>
    <message>
        <source>Enviar solicitud</source>
        <translation>Enviar solicitação</translation>
    </message>
    <message>
        <source>No está entre los vínculos de tu institución.</source>
        <translation>Não está entre os vínculos da sua instituição.</translation>
    </message>
    <message>
        <source>Si ya tiene cuenta en Tavello, le llega una invitación y se suma al equipo cuando la acepte. Si no, se crea la cuenta: queda pendiente hasta que ingrese el código que le llega por mail.</source>
        <translation>Se já tem conta no Tavello, recebe um convite e entra na equipe quando aceitar. Se não, a conta é criada e fica pendente até que informe o código que recebe por e-mail.</translation>
    </message>
    <message>
        <source>Invitar o crear cuenta</source>
        <translation>Convidar ou criar conta</translation>
    </message>
</context>
<context>
    <name>StaffSearchState</name>
    <message>
        <source>Solicitud enviada.</source>
        <translation>Solicitação enviada.</translation>
    </message>
</context>
<context>
    <name>UnlinkQuestion</name>
    <message numerus="yes">
        <source>y %n más</source>
        <translation>
            <numerusform>e mais %n</numerusform>
            <numerusform>e mais %n</numerusform>
        </translation>
    </message>
    <message>
        <source>Desvincular miembro</source>
        <translation>Desvincular membro</translation>
    </message>
    <message>
        <source>¿Dejar la institución? Perdés el acceso a ella hasta que alguien te vuelva a invitar.</source>
        <translation>Sair da instituição? Você perde o acesso a ela até que alguém convide você de novo.</translation>
    </message>
    <message>
        <source>¿Desvincular a %1 de la institución? Podés volver a invitarlo después.</source>
        <translation>Desvincular %1 da instituição? Você pode convidar de novo depois.</translation>
    </message>
    <message>
        <source>También deja de administrarla.</source>
        <translation>Também deixa de administrá-la.</translation>
    </message>
    <message>
        <source>También deja de figurar como alumno: los accesos que ya tiene siguen.</source>
        <translation>Também deixa de constar como aluno: os acessos que já tem continuam.</translation>
    </message>
    <message>
        <source>Desvincular</source>
        <translation>Desvincular</translation>
    </message>
    <message numerus="yes">
        <source>Seguís a cargo de %n cursos, con sus alumnos y sus trabajos, hasta que los dé otra persona: %1.</source>
        <translation>
            <numerusform>Você continua responsável por %n curso, com seus alunos e trabalhos, até que outra pessoa o dê: %1.</numerusform>
            <numerusform>Você continua responsável por %n cursos, com seus alunos e trabalhos, até que outra pessoa os dê: %1.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Sigue a cargo de %n cursos, con sus alumnos y sus trabajos, hasta que los dé otra persona: %1.</source>
        <translation>
            <numerusform>Continua responsável por %n curso, com seus alunos e trabalhos, até que outra pessoa o dê: %1.</numerusform>
            <numerusform>Continua responsável por %n cursos, com seus alunos e trabalhos, até que outra pessoa os dê: %1.</numerusform>
        </translation>
    </message>
    <message>
        <source>Asignarlos a otra persona</source>
        <translation>Atribuir a outra pessoa</translation>
    </message>
    <message>
        <source>Seguís dando lo que le prestaste o cediste: %1.</source>
        <translation>Você continua dando o que emprestou ou cedeu: %1.</translation>
    </message>
    <message>
        <source>Sigue dando lo que prestó o cedió a la institución: %1.</source>
        <translation>Continua dando o que emprestou ou cedeu à instituição: %1.</translation>
    </message>
</context>
<context>
    <name>WithinPlan</name>
    <message>
        <source>Llegaste al límite de tu plan.</source>
        <translation>Você chegou ao limite do seu plano.</translation>
    </message>
</context>
</TS>
