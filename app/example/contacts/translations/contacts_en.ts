<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>ContactsScreen</name>
    <message>
        <source>Contactos</source>
        <translation>Contacts</translation>
    </message>
    <message>
        <source>No se pudieron leer los contactos</source>
        <translation>The contacts couldn&apos;t be read</translation>
    </message>
    <message>
        <source>Ningún contacto coincide</source>
        <translation>No contact matches</translation>
    </message>
    <message>
        <source>Todavía no hay contactos</source>
        <translation>No contacts yet</translation>
    </message>
    <message>
        <source>Buscar por nombre o email</source>
        <translation>Search by name or email</translation>
    </message>
    <message>
        <source>Todos</source>
        <translation>All</translation>
    </message>
    <message>
        <source>Invitados</source>
        <translation>Invited</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>Ciudad</source>
        <translation>City</translation>
    </message>
</context>
</TS>
