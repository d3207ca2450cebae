<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>ContactEditorDialog</name>
    <message>
        <source>Agregar usuario</source>
        <translation>Adicionar usuário</translation>
    </message>
    <message>
        <source>Editar usuario</source>
        <translation>Editar usuário</translation>
    </message>
    <message>
        <source>Se agenda el contacto: no se crea una cuenta ni se genera contraseña. Para darle acceso, usá &quot;Generar credenciales&quot; desde la fila del usuario.</source>
        <translation>O contato é salvo: não se cria conta nem se gera senha. Para dar acesso, use &quot;Gerar credenciais&quot; na linha do usuário.</translation>
    </message>
    <message>
        <source>Podés corregir los datos mientras la persona no se haya registrado.</source>
        <translation>Você pode corrigir os dados enquanto a pessoa não tiver se registrado.</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Salvar</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>E-mail</translation>
    </message>
    <message>
        <source>El teléfono es obligatorio.</source>
        <translation>O telefone é obrigatório.</translation>
    </message>
    <message>
        <source>Al cambiar el mail, la invitación que se envió al mail anterior deja de funcionar. Después mandá la invitación de nuevo.</source>
        <translation>Ao mudar o e-mail, o convite enviado ao e-mail anterior deixa de funcionar. Depois envie o convite de novo.</translation>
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
        <source>Teléfono</source>
        <translation>Telefone</translation>
    </message>
    <message>
        <source>nombre@ejemplo.com</source>
        <translation>nome@exemplo.com</translation>
    </message>
</context>
<context>
    <name>ContactEditorState</name>
    <message>
        <source>El email es obligatorio.</source>
        <translation>O e-mail é obrigatório.</translation>
    </message>
    <message>
        <source>Email inválido.</source>
        <translation>E-mail inválido.</translation>
    </message>
</context>
<context>
    <name>ContactInvitation</name>
    <message>
        <source>El contacto no tiene teléfono cargado.</source>
        <translation>O contato não tem telefone cadastrado.</translation>
    </message>
    <message>
        <source>No tenés permiso sobre este contacto.</source>
        <translation>Você não tem permissão sobre este contato.</translation>
    </message>
    <message>
        <source>El contacto ya está registrado.</source>
        <translation>O contato já está registrado.</translation>
    </message>
    <message>
        <source>El contacto no existe.</source>
        <translation>O contato não existe.</translation>
    </message>
    <message>
        <source>No se pudo enviar el email.</source>
        <translation>Não foi possível enviar o e-mail.</translation>
    </message>
    <message>
        <source>El envío por email todavía no está configurado. Usá &quot;Copiar enlace&quot;.</source>
        <translation>O envio por e-mail ainda não está configurado. Use &quot;Copiar link&quot;.</translation>
    </message>
    <message>
        <source>Hoy ya no se pueden mandar más emails desde la plataforma. Usá &quot;Copiar enlace&quot; o probá mañana.</source>
        <translation>Hoje não é mais possível enviar e-mails pela plataforma. Use &quot;Copiar link&quot; ou tente amanhã.</translation>
    </message>
    <message>
        <source>Mandaste muchas invitaciones seguidas. Esperá un rato o usá &quot;Copiar enlace&quot;.</source>
        <translation>Você enviou muitos convites seguidos. Espere um pouco ou use &quot;Copiar link&quot;.</translation>
    </message>
    <message>
        <source>Llegaste al tope diario de invitaciones por email. Mañana se renueva; mientras tanto usá &quot;Copiar enlace&quot;.</source>
        <translation>Você atingiu o limite diário de convites por e-mail. Ele se renova amanhã; enquanto isso, use &quot;Copiar link&quot;.</translation>
    </message>
    <message>
        <source>Canal de invitación inválido.</source>
        <translation>Canal de convite inválido.</translation>
    </message>
    <message>
        <source>No se pudo enviar la invitación.</source>
        <translation>Não foi possível enviar o convite.</translation>
    </message>
    <message>
        <source>Se cortó la conexión y no sabemos si el email salió. Si no le llega, mandale otro.</source>
        <translation>A conexão caiu e não sabemos se o e-mail saiu. Se não chegar, envie outro.</translation>
    </message>
</context>
<context>
    <name>InstitutionStudentsPanel</name>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>Todos</source>
        <translation>Todos</translation>
    </message>
    <message>
        <source>Cursando</source>
        <translation>Cursando</translation>
    </message>
    <message>
        <source>Ex alumnos</source>
        <translation>Ex-alunos</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Atualizar</translation>
    </message>
    <message>
        <source>No se pudo cargar el padrón</source>
        <translation>Não foi possível carregar o cadastro</translation>
    </message>
    <message>
        <source>Buscar por nombre, mail o curso</source>
        <translation>Buscar por nome, e-mail ou curso</translation>
    </message>
    <message>
        <source>Ningún alumno coincide con la búsqueda.</source>
        <translation>Nenhum aluno corresponde à busca.</translation>
    </message>
    <message>
        <source>La institución todavía no tiene alumnos con cursos.</source>
        <translation>A instituição ainda não tem alunos com cursos.</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Nome</translation>
    </message>
    <message>
        <source>Contenido</source>
        <translation>Conteúdo</translation>
    </message>
    <message>
        <source>Antes: %1</source>
        <translation>Antes: %1</translation>
    </message>
    <message>
        <source>Vence</source>
        <translation>Vence</translation>
    </message>
    <message>
        <source>Desde</source>
        <translation>Desde</translation>
    </message>
</context>
<context>
    <name>PeopleTable</name>
    <message>
        <source>Nombre</source>
        <translation>Nome</translation>
    </message>
    <message>
        <source>Contenido</source>
        <translation>Conteúdo</translation>
    </message>
    <message numerus="yes">
        <source>%n vigentes</source>
        <translation>
            <numerusform>%n vigente</numerusform>
            <numerusform>%n vigentes</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n vencidos</source>
        <translation>
            <numerusform>%n vencido</numerusform>
            <numerusform>%n vencidos</numerusform>
        </translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
</context>
<context>
    <name>StudentCredentialsDialog</name>
    <message>
        <source>Generar credenciales</source>
        <translation>Gerar credenciais</translation>
    </message>
    <message>
        <source>Se crea la cuenta y se le envía un código de activación por email. La contraseña temporal no funciona hasta que la persona ingrese ese código.</source>
        <translation>A conta é criada e um código de ativação é enviado por e-mail. A senha temporária não funciona até a pessoa digitar esse código.</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>E-mail</translation>
    </message>
    <message>
        <source>El teléfono es obligatorio.</source>
        <translation>O telefone é obrigatório.</translation>
    </message>
    <message>
        <source>Dirección (opcional)</source>
        <translation>Endereço (opcional)</translation>
    </message>
    <message>
        <source>Tipo</source>
        <translation>Tipo</translation>
    </message>
    <message>
        <source>Pasaporte</source>
        <translation>Passaporte</translation>
    </message>
    <message>
        <source>Identificación (opcional)</source>
        <translation>Identificação (opcional)</translation>
    </message>
</context>
<context>
    <name>StudentCredentialsState</name>
    <message>
        <source>Otra persona corrigió el email: ahora es %1. Si está bien, generá las credenciales de nuevo.</source>
        <translation>Outra pessoa corrigiu o e-mail: agora é %1. Se estiver certo, gere as credenciais de novo.</translation>
    </message>
</context>
<context>
    <name>UserBaseScreen</name>
    <message>
        <source>Usuarios activos</source>
        <translation>Usuários ativos</translation>
    </message>
    <message>
        <source>Usuarios con contenido vigente en tu institución.</source>
        <translation>Usuários com conteúdo vigente na sua instituição.</translation>
    </message>
    <message>
        <source>Sin usuarios activos</source>
        <translation>Sem usuários ativos</translation>
    </message>
    <message>
        <source>Nadie tiene contenido vigente hoy. Cuando un usuario compre o le asignes contenido, aparece acá.</source>
        <translation>Ninguém tem conteúdo vigente hoje. Quando um usuário comprar ou você lhe atribuir conteúdo, ele aparece aqui.</translation>
    </message>
    <message>
        <source>Usuarios que tuvieron contenido y se les venció. Siguen en la base con todo su historial.</source>
        <translation>Usuários que tiveram conteúdo e ele venceu. Continuam na base com todo o histórico.</translation>
    </message>
    <message>
        <source>Sin usuarios no activos</source>
        <translation>Sem usuários inativos</translation>
    </message>
    <message>
        <source>Nadie tiene contenido vencido. Los usuarios cuyo acceso expire van a aparecer acá, conservando su historial.</source>
        <translation>Ninguém tem conteúdo vencido. Os usuários cujo acesso expirar vão aparecer aqui, com o histórico.</translation>
    </message>
    <message>
        <source>El padrón completo de tu institución: con o sin cuenta, con o sin contenido. Nadie sale de la base.</source>
        <translation>O cadastro completo da sua instituição: com ou sem conta, com ou sem conteúdo. Ninguém sai da base.</translation>
    </message>
    <message>
        <source>Base de usuarios vacía</source>
        <translation>Base de usuários vazia</translation>
    </message>
    <message>
        <source>Agregá usuarios a la base de tu institución. También entran solos cuando compran contenido por el Store.</source>
        <translation>Adicione usuários à base da sua instituição. Eles também entram sozinhos quando compram conteúdo pela Store.</translation>
    </message>
    <message>
        <source>Eliminar usuario</source>
        <translation>Excluir usuário</translation>
    </message>
    <message>
        <source>¿Eliminar a %1 (%2) de la base de usuarios de la institución? Si se le mandó una invitación, el enlace deja de funcionar. Su cuenta de Tavello, si la tuviera, no se toca.</source>
        <translation>Excluir %1 (%2) da base de usuários da instituição? Se foi enviado um convite, o link deixa de funcionar. A conta Tavello, se houver, não é alterada.</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Excluir</translation>
    </message>
    <message>
        <source>Sin resultados para &quot;%1&quot; en tu base</source>
        <translation>Sem resultados para &quot;%1&quot; na sua base</translation>
    </message>
    <message>
        <source>Sin resultados con estos filtros</source>
        <translation>Sem resultados com estes filtros</translation>
    </message>
    <message>
        <source>Agregar usuario</source>
        <translation>Adicionar usuário</translation>
    </message>
    <message>
        <source>Importar · Pronto</source>
        <translation>Importar · Em breve</translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Curso</translation>
    </message>
    <message>
        <source>Curso: Todos</source>
        <translation>Curso: Todos</translation>
    </message>
    <message>
        <source>Programa: %1</source>
        <translation>Programa: %1</translation>
    </message>
    <message>
        <source>Carrera: %1</source>
        <translation>Curso superior: %1</translation>
    </message>
    <message>
        <source>Bundle: %1</source>
        <translation>Pacote: %1</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>Estado: Todos</source>
        <translation>Status: Todos</translation>
    </message>
    <message>
        <source>Activo</source>
        <translation>Ativo</translation>
    </message>
    <message>
        <source>No activo</source>
        <translation>Inativo</translation>
    </message>
    <message>
        <source>Vencimiento</source>
        <translation>Vencimento</translation>
    </message>
    <message>
        <source>Vencimiento: Todos</source>
        <translation>Vencimento: Todos</translation>
    </message>
    <message>
        <source>Vence en %1 días</source>
        <translation>Vence em %1 dias</translation>
    </message>
    <message>
        <source>Abrir ficha</source>
        <translation>Abrir ficha</translation>
    </message>
    <message>
        <source>Invitar por email</source>
        <translation>Convidar por e-mail</translation>
    </message>
    <message>
        <source>Llegaste al límite de alumnos de tu plan</source>
        <translation>Você atingiu o limite de alunos do seu plano</translation>
    </message>
    <message>
        <source>Generar credenciales</source>
        <translation>Gerar credenciais</translation>
    </message>
    <message>
        <source>Invitar por WhatsApp</source>
        <translation>Convidar por WhatsApp</translation>
    </message>
    <message>
        <source>Sin teléfono cargado</source>
        <translation>Sem telefone cadastrado</translation>
    </message>
    <message>
        <source>Copiar enlace de invitación</source>
        <translation>Copiar link de convite</translation>
    </message>
    <message>
        <source>Editar datos</source>
        <translation>Editar dados</translation>
    </message>
    <message>
        <source>Usuarios inactivos</source>
        <translation>Usuários inativos</translation>
    </message>
    <message>
        <source>Base de usuarios</source>
        <translation>Base de usuários</translation>
    </message>
    <message>
        <source>No se pudo cargar el padrón</source>
        <translation>Não foi possível carregar o cadastro</translation>
    </message>
    <message>
        <source>Buscar en tu base por nombre o email…</source>
        <translation>Buscar na sua base por nome ou e-mail…</translation>
    </message>
    <message>
        <source>Podés agregarlo a tu base, y después invitarlo o crearle una cuenta.</source>
        <translation>Você pode adicionar a pessoa à sua base e depois convidá-la ou criar uma conta para ela.</translation>
    </message>
</context>
<context>
    <name>UserBaseScreenState</name>
    <message>
        <source>Enlace de invitación copiado al portapapeles.</source>
        <translation>Link de convite copiado para a área de transferência.</translation>
    </message>
    <message>
        <source>Invitación enviada por email.</source>
        <translation>Convite enviado por e-mail.</translation>
    </message>
    <message>
        <source>Usuario eliminado.</source>
        <translation>Usuário excluído.</translation>
    </message>
    <message>
        <source>Contacto agendado en la base.</source>
        <translation>Contato salvo na base.</translation>
    </message>
    <message>
        <source>Datos actualizados.</source>
        <translation>Dados atualizados.</translation>
    </message>
</context>
</TS>
