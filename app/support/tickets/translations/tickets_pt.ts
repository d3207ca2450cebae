<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>Conversation</name>
    <message>
        <source>Conversación</source>
        <translation>Conversa</translation>
    </message>
</context>
<context>
    <name>InstitutionSupportScreen</name>
    <message>
        <source>Soporte</source>
        <translation>Suporte</translation>
    </message>
    <message>
        <source>Seleccioná una institución.</source>
        <translation>Selecione uma instituição.</translation>
    </message>
    <message>
        <source>Tickets de tus alumnos y los datos de contacto que ven en su Soporte.</source>
        <translation>Tickets dos seus alunos e os dados de contato que eles veem no Suporte.</translation>
    </message>
    <message>
        <source>No se pudieron cargar los tickets.</source>
        <translation>Não foi possível carregar os tickets.</translation>
    </message>
    <message>
        <source>No hay tickets en esta vista.</source>
        <translation>Não há tickets nesta visão.</translation>
    </message>
    <message>
        <source>Datos de contacto</source>
        <translation>Dados de contato</translation>
    </message>
    <message>
        <source>Sin responder</source>
        <translation>Sem resposta</translation>
    </message>
    <message>
        <source>Esperando al alumno</source>
        <translation>Aguardando o aluno</translation>
    </message>
    <message>
        <source>Cerrados</source>
        <translation>Fechados</translation>
    </message>
    <message>
        <source>Todos</source>
        <translation>Todos</translation>
    </message>
</context>
<context>
    <name>NewTicketDialog</name>
    <message>
        <source>Nuevo ticket</source>
        <translation>Novo ticket</translation>
    </message>
    <message>
        <source>Te responde la institución. Te avisamos cuando haya novedades.</source>
        <translation>A instituição vai responder. Avisamos quando houver novidades.</translation>
    </message>
    <message>
        <source>Enviar</source>
        <translation>Enviar</translation>
    </message>
    <message>
        <source>Institución</source>
        <translation>Instituição</translation>
    </message>
    <message>
        <source>Tema</source>
        <translation>Tema</translation>
    </message>
    <message>
        <source>No se pudieron cargar tus compras</source>
        <translation>Não foi possível carregar suas compras</translation>
    </message>
    <message>
        <source>Compra</source>
        <translation>Compra</translation>
    </message>
    <message>
        <source>Ninguna de tus compras en esta institución admite arrepentimiento: se puede pedir dentro de los 14 días.</source>
        <translation>Nenhuma das suas compras nesta instituição admite desistência: ela pode ser pedida em até 14 dias.</translation>
    </message>
    <message>
        <source>Asunto</source>
        <translation>Assunto</translation>
    </message>
    <message>
        <source>¿Por qué te arrepentiste?</source>
        <translation>Por que você desistiu?</translation>
    </message>
    <message>
        <source>Mensaje</source>
        <translation>Mensagem</translation>
    </message>
    <message>
        <source>Elegí la compra</source>
        <translation>Escolha a compra</translation>
    </message>
    <message>
        <source>Arrepentirme de una compra</source>
        <translation>Desistir de uma compra</translation>
    </message>
</context>
<context>
    <name>NewTicketState</name>
    <message>
        <source>Elegí la institución.</source>
        <translation>Escolha a instituição.</translation>
    </message>
    <message>
        <source>Elegí la compra.</source>
        <translation>Escolha a compra.</translation>
    </message>
    <message>
        <source>Contanos el motivo con al menos 10 caracteres.</source>
        <translation>Conte o motivo com pelo menos 10 caracteres.</translation>
    </message>
</context>
<context>
    <name>StudentSupportScreen</name>
    <message>
        <source>Soporte</source>
        <translation>Suporte</translation>
    </message>
    <message>
        <source>Escribiles a las instituciones donde estudiás.</source>
        <translation>Escreva para as instituições onde você estuda.</translation>
    </message>
    <message>
        <source>No se pudieron cargar tus tickets</source>
        <translation>Não foi possível carregar seus tickets</translation>
    </message>
    <message>
        <source>Todavía no tenés a quién escribirle</source>
        <translation>Você ainda não tem para quem escrever</translation>
    </message>
    <message>
        <source>Cuando te inscribas en un curso vas a poder consultar a su institución.</source>
        <translation>Quando você se inscrever em um curso, poderá consultar a instituição.</translation>
    </message>
    <message>
        <source>Tus tickets</source>
        <translation>Seus tickets</translation>
    </message>
    <message>
        <source>Todavía no abriste ninguno.</source>
        <translation>Você ainda não abriu nenhum.</translation>
    </message>
</context>
<context>
    <name>SupportChannelsDialog</name>
    <message>
        <source>Datos de contacto</source>
        <translation>Dados de contato</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Salvar</translation>
    </message>
    <message>
        <source>Datos de contacto guardados.</source>
        <translation>Dados de contato salvos.</translation>
    </message>
    <message>
        <source>No se pudieron leer los datos de contacto.</source>
        <translation>Não foi possível ler os dados de contato.</translation>
    </message>
    <message>
        <source>Lo ven tus alumnos en su Soporte, con enlaces directos a email y WhatsApp. Completá lo que uses; lo vacío no se muestra.</source>
        <translation>Seus alunos veem isto no Suporte, com links diretos para e-mail e WhatsApp. Preencha o que você usa; o que fica vazio não aparece.</translation>
    </message>
    <message>
        <source>Email de soporte</source>
        <translation>E-mail de suporte</translation>
    </message>
    <message>
        <source>WhatsApp</source>
        <translation>WhatsApp</translation>
    </message>
    <message>
        <source>Código de país y número, sin espacios: %1</source>
        <translation>Código do país e número, sem espaços: %1</translation>
    </message>
    <message>
        <source>Dirección</source>
        <translation>Endereço</translation>
    </message>
    <message>
        <source>Calle, número, ciudad</source>
        <translation>Rua, número, cidade</translation>
    </message>
    <message>
        <source>Horario de atención (opcional)</source>
        <translation>Horário de atendimento (opcional)</translation>
    </message>
    <message>
        <source>Lunes a viernes de 9 a 18</source>
        <translation>Segunda a sexta, das 9 às 18</translation>
    </message>
</context>
<context>
    <name>SupportContactCard</name>
    <message>
        <source>La institución no publicó sus datos de contacto.</source>
        <translation>A instituição não publicou seus dados de contato.</translation>
    </message>
    <message>
        <source>Nuevo ticket</source>
        <translation>Novo ticket</translation>
    </message>
    <message numerus="yes">
        <source>%n tickets abiertos</source>
        <translation>
            <numerusform>%n ticket aberto</numerusform>
            <numerusform>%n tickets abertos</numerusform>
        </translation>
    </message>
    <message>
        <source>Arrepentirme de una compra</source>
        <translation>Desistir de uma compra</translation>
    </message>
</context>
<context>
    <name>TicketConversationState</name>
    <message>
        <source>Mensaje nuevo</source>
        <translation>Mensagem nova</translation>
    </message>
</context>
<context>
    <name>TicketDialog</name>
    <message>
        <source>Ticket</source>
        <translation>Ticket</translation>
    </message>
    <message>
        <source>Cerrar el ticket</source>
        <translation>Fechar o ticket</translation>
    </message>
    <message>
        <source>El alumno va a ver que el ticket se cerró. Si necesita algo más, tiene que abrir otro.</source>
        <translation>O aluno vai ver que o ticket foi encerrado. Se precisar de algo mais, terá que abrir outro.</translation>
    </message>
    <message>
        <source>Si después necesitás algo más, vas a tener que abrir otro.</source>
        <translation>Se depois precisar de algo mais, terá que abrir outro.</translation>
    </message>
    <message>
        <source>Listo</source>
        <translation>Pronto</translation>
    </message>
    <message>
        <source>No se pudo cargar la conversación</source>
        <translation>Não foi possível carregar a conversa</translation>
    </message>
    <message>
        <source>Vos</source>
        <translation>Você</translation>
    </message>
    <message>
        <source>Este ticket está cerrado.</source>
        <translation>Este ticket está fechado.</translation>
    </message>
    <message>
        <source>Este ticket está cerrado. Si necesitás algo más, abrí uno nuevo.</source>
        <translation>Este ticket está fechado. Se precisar de algo mais, abra um novo.</translation>
    </message>
    <message>
        <source>Respondele al alumno…</source>
        <translation>Responda ao aluno…</translation>
    </message>
    <message>
        <source>Escribí tu mensaje…</source>
        <translation>Escreva sua mensagem…</translation>
    </message>
    <message>
        <source>Enviar</source>
        <translation>Enviar</translation>
    </message>
    <message>
        <source>El pedido de arrepentimiento sigue sin decidir, y corre un plazo legal: cerrar el ticket no lo responde.</source>
        <translation>A solicitação de desistência continua sem decisão, e corre um prazo legal: fechar o ticket não a responde.</translation>
    </message>
    <message>
        <source>El pedido de arrepentimiento espera tu decisión: corre un plazo legal.</source>
        <translation>A solicitação de desistência aguarda sua decisão: corre um prazo legal.</translation>
    </message>
    <message>
        <source>Ver el pedido</source>
        <translation>Ver a solicitação</translation>
    </message>
</context>
<context>
    <name>TicketRow</name>
    <message>
        <source>Nuevo</source>
        <translation>Novo</translation>
    </message>
</context>
</TS>
