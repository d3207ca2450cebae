<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>MessageThreads</name>
    <message>
        <source>Equipo Tavello</source>
        <translation>Tavello team</translation>
    </message>
    <message>
        <source>Administración</source>
        <translation>Administration</translation>
    </message>
</context>
<context>
    <name>MessageThreadsScreen</name>
    <message>
        <source>Mensajes</source>
        <translation>Messages</translation>
    </message>
    <message>
        <source>Mensajes con Tavello</source>
        <translation>Messages with Tavello</translation>
    </message>
    <message>
        <source>Nuevo mensaje</source>
        <translation>New message</translation>
    </message>
    <message>
        <source>Todavía no hay mensajes</source>
        <translation>No messages yet</translation>
    </message>
    <message>
        <source>Responder</source>
        <translation>Reply</translation>
    </message>
    <message>
        <source>Sobre &quot;%1&quot;</source>
        <translation>About &quot;%1&quot;</translation>
    </message>
    <message>
        <source>Enviar</source>
        <translation>Send</translation>
    </message>
    <message>
        <source>Mensaje</source>
        <translation>Message</translation>
    </message>
    <message>
        <source>Sin leer: %1</source>
        <translation>Unread: %1</translation>
    </message>
    <message>
        <source>Elegí una conversación</source>
        <translation>Choose a conversation</translation>
    </message>
    <message>
        <source>Con el equipo de Tavello</source>
        <translation>With the Tavello team</translation>
    </message>
    <message>
        <source>Esta sección va a estar disponible pronto.</source>
        <translation>This section will be available soon.</translation>
    </message>
    <message>
        <source>Esto es un ejemplo: lo que escribas no le llega a nadie.</source>
        <translation>This is an example: what you write reaches nobody.</translation>
    </message>
</context>
<context>
    <name>NewThreadDialog</name>
    <message>
        <source>Nuevo mensaje</source>
        <translation>New message</translation>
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
        <source>Elegí una institución</source>
        <translation>Choose an institution</translation>
    </message>
    <message>
        <source>Asunto</source>
        <translation>Subject</translation>
    </message>
    <message>
        <source>Mensaje</source>
        <translation>Message</translation>
    </message>
</context>
</TS>
