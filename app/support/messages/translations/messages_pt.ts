<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>MessageThreads</name>
    <message>
        <source>Equipo Tavello</source>
        <translation>Equipe Tavello</translation>
    </message>
    <message>
        <source>Administración</source>
        <translation>Administração</translation>
    </message>
</context>
<context>
    <name>MessageThreadsScreen</name>
    <message>
        <source>Mensajes</source>
        <translation>Mensagens</translation>
    </message>
    <message>
        <source>Mensajes con Tavello</source>
        <translation>Fale com o Tavello</translation>
    </message>
    <message>
        <source>Nuevo mensaje</source>
        <translation>Nova mensagem</translation>
    </message>
    <message>
        <source>Todavía no hay mensajes</source>
        <translation>Ainda não há mensagens</translation>
    </message>
    <message>
        <source>Responder</source>
        <translation>Responder</translation>
    </message>
    <message>
        <source>Sobre &quot;%1&quot;</source>
        <translation>Sobre &quot;%1&quot;</translation>
    </message>
    <message>
        <source>Enviar</source>
        <translation>Enviar</translation>
    </message>
    <message>
        <source>Mensaje</source>
        <translation>Mensagem</translation>
    </message>
    <message>
        <source>Sin leer: %1</source>
        <translation>Não lida: %1</translation>
    </message>
    <message>
        <source>Elegí una conversación</source>
        <translation>Escolha uma conversa</translation>
    </message>
    <message>
        <source>Con el equipo de Tavello</source>
        <translation>Com a equipe do Tavello</translation>
    </message>
    <message>
        <source>Esta sección va a estar disponible pronto.</source>
        <translation>Esta seção estará disponível em breve.</translation>
    </message>
    <message>
        <source>Esto es un ejemplo: lo que escribas no le llega a nadie.</source>
        <translation>Isto é um exemplo: o que você escrever não chega a ninguém.</translation>
    </message>
</context>
<context>
    <name>NewThreadDialog</name>
    <message>
        <source>Nuevo mensaje</source>
        <translation>Nova mensagem</translation>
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
        <source>Elegí una institución</source>
        <translation>Escolha uma instituição</translation>
    </message>
    <message>
        <source>Asunto</source>
        <translation>Assunto</translation>
    </message>
    <message>
        <source>Mensaje</source>
        <translation>Mensagem</translation>
    </message>
</context>
</TS>
