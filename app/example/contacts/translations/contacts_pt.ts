<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>ContactsScreen</name>
    <message>
        <source>Contactos</source>
        <translation>Contatos</translation>
    </message>
    <message>
        <source>No se pudieron leer los contactos</source>
        <translation>Não foi possível ler os contatos</translation>
    </message>
    <message>
        <source>Ningún contacto coincide</source>
        <translation>Nenhum contato encontrado</translation>
    </message>
    <message>
        <source>Todavía no hay contactos</source>
        <translation>Ainda não há contatos</translation>
    </message>
    <message>
        <source>Buscar por nombre o email</source>
        <translation>Buscar por nome ou e-mail</translation>
    </message>
    <message>
        <source>Todos</source>
        <translation>Todos</translation>
    </message>
    <message>
        <source>Invitados</source>
        <translation>Convidados</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Nome</translation>
    </message>
    <message>
        <source>Ciudad</source>
        <translation>Cidade</translation>
    </message>
</context>
</TS>
