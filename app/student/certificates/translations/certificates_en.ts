<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>CertificatesScreen</name>
    <message>
        <source>Certificados</source>
        <translation>Certificates</translation>
    </message>
    <message>
        <source>Los que ya tenés, y lo que te falta para los próximos.</source>
        <translation>The ones you have, and what&apos;s left for the next ones.</translation>
    </message>
    <message>
        <source>No se pudieron cargar tus certificados</source>
        <translation>Your certificates couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Buscar por título o institución</source>
        <translation>Search by title or institution</translation>
    </message>
    <message>
        <source>No se pudo ver cuánto te falta</source>
        <translation>How much you still need couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Todavía no tenés certificados</source>
        <translation>You have no certificates yet</translation>
    </message>
    <message>
        <source>Cuando apruebes un curso que certifica, lo vas a encontrar acá.</source>
        <translation>When you pass a course that gives a certificate, you&apos;ll find it here.</translation>
    </message>
    <message>
        <source>En camino</source>
        <translation>In progress</translation>
    </message>
    <message>
        <source>Emitidos</source>
        <translation>Issued</translation>
    </message>
    <message>
        <source>Otros certificados</source>
        <translation>Other certificates</translation>
    </message>
    <message>
        <source>Ningún certificado coincide con la búsqueda</source>
        <translation>No certificate matches the search</translation>
    </message>
    <message>
        <source>Borrar la búsqueda</source>
        <translation>Clear the search</translation>
    </message>
</context>
</TS>
