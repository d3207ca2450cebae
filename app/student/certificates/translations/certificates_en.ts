<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>CertificateCard</name>
    <message>
        <source>Revocado: %1</source>
        <translation>Revoked: %1</translation>
    </message>
    <message>
        <source>Revocado</source>
        <translation>Revoked</translation>
    </message>
    <message>
        <source>Código %1</source>
        <translation>Code %1</translation>
    </message>
    <message>
        <source>Descargar PDF</source>
        <translation>Download PDF</translation>
    </message>
    <message>
        <source>Abrir archivo</source>
        <translation>Open file</translation>
    </message>
    <message>
        <source>Ver certificado</source>
        <translation>View certificate</translation>
    </message>
    <message>
        <source>Copiar el código</source>
        <translation>Copy the code</translation>
    </message>
    <message>
        <source>Copiamos el código.</source>
        <translation>Code copied.</translation>
    </message>
</context>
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
        <translation>When you pass a course that certifies, you&apos;ll find it here.</translation>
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
<context>
    <name>OpenedCertificate</name>
    <message>
        <source>Guardar certificado</source>
        <translation>Save certificate</translation>
    </message>
    <message>
        <source>Guardamos el certificado en %1</source>
        <translation>The certificate was saved in %1</translation>
    </message>
    <message>
        <source>No se pudo guardar el certificado.</source>
        <translation>The certificate couldn&apos;t be saved.</translation>
    </message>
    <message>
        <source>No se pudo abrir el certificado.</source>
        <translation>The certificate couldn&apos;t be opened.</translation>
    </message>
</context>
</TS>
