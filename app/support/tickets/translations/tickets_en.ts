<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>Conversation</name>
    <message>
        <source>Conversación</source>
        <translation>Conversation</translation>
    </message>
</context>
<context>
    <name>InstitutionSupportScreen</name>
    <message>
        <source>Soporte</source>
        <translation>Support</translation>
    </message>
    <message>
        <source>Seleccioná una institución.</source>
        <translation>Choose an institution.</translation>
    </message>
    <message>
        <source>Tickets de tus alumnos y los datos de contacto que ven en su Soporte.</source>
        <translation>Your students&apos; tickets, and the contact details that they see in their Support.</translation>
    </message>
    <message>
        <source>No se pudieron cargar los tickets.</source>
        <translation>The tickets couldn&apos;t be loaded.</translation>
    </message>
    <message>
        <source>No hay tickets en esta vista.</source>
        <translation>There are no tickets in this view.</translation>
    </message>
    <message>
        <source>Datos de contacto</source>
        <translation>Contact details</translation>
    </message>
    <message>
        <source>Sin responder</source>
        <translation>Unanswered</translation>
    </message>
    <message>
        <source>Esperando al alumno</source>
        <translation>Waiting for the student</translation>
    </message>
    <message>
        <source>Cerrados</source>
        <translation>Closed</translation>
    </message>
    <message>
        <source>Todos</source>
        <translation>All</translation>
    </message>
</context>
<context>
    <name>NewTicketDialog</name>
    <message>
        <source>Nuevo ticket</source>
        <translation>New ticket</translation>
    </message>
    <message>
        <source>Te responde la institución. Te avisamos cuando haya novedades.</source>
        <translation>The institution will answer you. We&apos;ll let you know when there is news.</translation>
    </message>
    <message>
        <source>Enviar</source>
        <translation>Send</translation>
    </message>
    <message>
        <source>Institución</source>
        <translation>Institution</translation>
    </message>
    <message>
        <source>Tema</source>
        <translation>Topic</translation>
    </message>
    <message>
        <source>No se pudieron cargar tus compras</source>
        <translation>Your purchases couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Compra</source>
        <translation>Purchase</translation>
    </message>
    <message>
        <source>Ninguna de tus compras en esta institución admite arrepentimiento: se puede pedir dentro de los 14 días.</source>
        <translation>You can&apos;t withdraw from any of your purchases at this institution: that is possible within 14 days.</translation>
    </message>
    <message>
        <source>Asunto</source>
        <translation>Subject</translation>
    </message>
    <message>
        <source>¿Por qué te arrepentiste?</source>
        <translation>Why did you change your mind?</translation>
    </message>
    <message>
        <source>Mensaje</source>
        <translation>Message</translation>
    </message>
    <message>
        <source>Elegí la compra</source>
        <translation>Choose the purchase</translation>
    </message>
    <message>
        <source>Arrepentirme de una compra</source>
        <translation>Withdraw from a purchase</translation>
    </message>
</context>
<context>
    <name>NewTicketState</name>
    <message>
        <source>Elegí la institución.</source>
        <translation>Choose the institution.</translation>
    </message>
    <message>
        <source>Elegí la compra.</source>
        <translation>Choose the purchase.</translation>
    </message>
    <message>
        <source>Contanos el motivo con al menos 10 caracteres.</source>
        <translation>Tell us why, in at least 10 characters.</translation>
    </message>
</context>
<context>
    <name>StudentSupportScreen</name>
    <message>
        <source>Soporte</source>
        <translation>Support</translation>
    </message>
    <message>
        <source>Escribiles a las instituciones donde estudiás.</source>
        <translation>Write to the institutions where you study.</translation>
    </message>
    <message>
        <source>No se pudieron cargar tus tickets</source>
        <translation>Your tickets couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Todavía no tenés a quién escribirle</source>
        <translation>There is nobody to write to yet</translation>
    </message>
    <message>
        <source>Cuando te inscribas en un curso vas a poder consultar a su institución.</source>
        <translation>When you enrol in a course you&apos;ll be able to ask its institution.</translation>
    </message>
    <message>
        <source>Tus tickets</source>
        <translation>Your tickets</translation>
    </message>
    <message>
        <source>Todavía no abriste ninguno.</source>
        <translation>You haven&apos;t opened any yet.</translation>
    </message>
</context>
<context>
    <name>SupportChannelsDialog</name>
    <message>
        <source>Datos de contacto</source>
        <translation>Contact details</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Save</translation>
    </message>
    <message>
        <source>Datos de contacto guardados.</source>
        <translation>Contact details saved.</translation>
    </message>
    <message>
        <source>No se pudieron leer los datos de contacto.</source>
        <translation>The contact details couldn&apos;t be read.</translation>
    </message>
    <message>
        <source>Lo ven tus alumnos en su Soporte, con enlaces directos a email y WhatsApp. Completá lo que uses; lo vacío no se muestra.</source>
        <translation>Your students see this in their Support, with direct links to email and WhatsApp. Fill in what you use; what is empty isn&apos;t shown.</translation>
    </message>
    <message>
        <source>Email de soporte</source>
        <translation>Support email</translation>
    </message>
    <message>
        <source>WhatsApp</source>
        <translation>WhatsApp</translation>
    </message>
    <message>
        <source>Código de país y número, sin espacios: %1</source>
        <translation>Country code and number, without spaces: %1</translation>
    </message>
    <message>
        <source>Dirección</source>
        <translation>Address</translation>
    </message>
    <message>
        <source>Calle, número, ciudad</source>
        <translation>Street, number, city</translation>
    </message>
    <message>
        <source>Horario de atención (opcional)</source>
        <translation>Opening hours (optional)</translation>
    </message>
    <message>
        <source>Lunes a viernes de 9 a 18</source>
        <translation>Monday to Friday, 9 to 18</translation>
    </message>
</context>
<context>
    <name>SupportContactCard</name>
    <message>
        <source>La institución no publicó sus datos de contacto.</source>
        <translation>The institution hasn&apos;t published its contact details.</translation>
    </message>
    <message>
        <source>Nuevo ticket</source>
        <translation>New ticket</translation>
    </message>
    <message numerus="yes">
        <source>%n tickets abiertos</source>
        <translation>
            <numerusform>%n open ticket</numerusform>
            <numerusform>%n open tickets</numerusform>
        </translation>
    </message>
    <message>
        <source>Arrepentirme de una compra</source>
        <translation>Withdraw from a purchase</translation>
    </message>
</context>
<context>
    <name>TicketConversationState</name>
    <message>
        <source>Mensaje nuevo</source>
        <translation>New message</translation>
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
        <translation>Close the ticket</translation>
    </message>
    <message>
        <source>El alumno va a ver que el ticket se cerró. Si necesita algo más, tiene que abrir otro.</source>
        <translation>The student will see that the ticket was closed. For anything else they have to open another.</translation>
    </message>
    <message>
        <source>Si después necesitás algo más, vas a tener que abrir otro.</source>
        <translation>If you need anything else later, you&apos;ll have to open another.</translation>
    </message>
    <message>
        <source>Listo</source>
        <translation>Done</translation>
    </message>
    <message>
        <source>No se pudo cargar la conversación</source>
        <translation>The conversation couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Vos</source>
        <translation>You</translation>
    </message>
    <message>
        <source>Este ticket está cerrado.</source>
        <translation>This ticket is closed.</translation>
    </message>
    <message>
        <source>Este ticket está cerrado. Si necesitás algo más, abrí uno nuevo.</source>
        <translation>This ticket is closed. If you need anything else, open a new one.</translation>
    </message>
    <message>
        <source>Respondele al alumno…</source>
        <translation>Answer the student…</translation>
    </message>
    <message>
        <source>Escribí tu mensaje…</source>
        <translation>Write your message…</translation>
    </message>
    <message>
        <source>Enviar</source>
        <translation>Send</translation>
    </message>
    <message>
        <source>El pedido de arrepentimiento sigue sin decidir, y corre un plazo legal: cerrar el ticket no lo responde.</source>
        <translation>The withdrawal request is still undecided, and a legal deadline is running: closing the ticket doesn&apos;t answer it.</translation>
    </message>
    <message>
        <source>El pedido de arrepentimiento espera tu decisión: corre un plazo legal.</source>
        <translation>The withdrawal request awaits your decision: a legal deadline is running.</translation>
    </message>
    <message>
        <source>Ver el pedido</source>
        <translation>See the request</translation>
    </message>
</context>
<context>
    <name>TicketRow</name>
    <message>
        <source>Nuevo</source>
        <translation>New</translation>
    </message>
</context>
</TS>
