<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>CertificateTemplateCard</name>
    <message>
        <source>No se pudo leer la plantilla</source>
        <translation>The template couldn&apos;t be read</translation>
    </message>
    <message>
        <source>No se pudo cargar</source>
        <translation>It couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Sin plantilla</source>
        <translation>No template</translation>
    </message>
    <message>
        <source>Plantilla</source>
        <translation>Template</translation>
    </message>
    <message>
        <source>Imagen PNG o JPG, A4 horizontal (recomendado 3508 × 2480 px), hasta 5 MB. Con tu logo, firmas y diseño. Dejá libre la franja central: ahí van el nombre del alumno, lo que completó, la fecha y, abajo, el código del certificado.
Cambiarla no modifica los certificados ya emitidos. Sin plantilla salen con un diseño simple y el nombre de la institución.</source>
        <translation>A PNG or JPG image, A4 landscape (3508 × 2480 px recommended), up to 5 MB. With your logo, signatures and design. Leave the middle free: the student&apos;s name, what they completed, the date and, at the bottom, the certificate&apos;s code go there.
Changing it leaves certificates alone that were already issued. Without a template they have a simple design and the institution&apos;s name.</translation>
    </message>
    <message>
        <source>Reemplazar</source>
        <translation>Replace</translation>
    </message>
    <message>
        <source>Subir plantilla</source>
        <translation>Upload template</translation>
    </message>
    <message>
        <source>PDF de ejemplo</source>
        <translation>Sample PDF</translation>
    </message>
    <message>
        <source>Quitar plantilla</source>
        <translation>Remove template</translation>
    </message>
    <message>
        <source>Los próximos certificados salen con un diseño simple y el nombre de la institución. Los ya emitidos no cambian. Para volver a usar esta plantilla vas a tener que subirla de nuevo.</source>
        <translation>The next certificates have a simple design with the institution&apos;s name. Those already issued don&apos;t change. To use this template again you will have to upload it again.</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remove</translation>
    </message>
</context>
<context>
    <name>CertificateTemplateState</name>
    <message>
        <source>Elegí la plantilla</source>
        <translation>Choose the template</translation>
    </message>
    <message>
        <source>Imágenes (*.png *.jpg *.jpeg)</source>
        <translation>Images (*.png *.jpg *.jpeg)</translation>
    </message>
    <message>
        <source>La plantilla puede pesar hasta 5 MB.</source>
        <translation>The template can be up to 5 MB.</translation>
    </message>
    <message>
        <source>Plantilla guardada. Los próximos certificados salen con ella.</source>
        <translation>Template saved. The next certificates will have it.</translation>
    </message>
    <message>
        <source>Guardar certificado</source>
        <translation>Save certificate</translation>
    </message>
    <message>
        <source>Ejemplo guardado en %1</source>
        <translation>Sample saved in %1</translation>
    </message>
    <message>
        <source>No se pudo armar el ejemplo.</source>
        <translation>The sample couldn&apos;t be made.</translation>
    </message>
    <message>
        <source>Plantilla</source>
        <translation>Template</translation>
    </message>
    <message>
        <source>Plantilla: otra, que se subió mientras tanto</source>
        <translation>Template: another one, uploaded meanwhile</translation>
    </message>
</context>
<context>
    <name>GivenCertificatesScreen</name>
    <message>
        <source>Revocar certificado</source>
        <translation>Revoke certificate</translation>
    </message>
    <message>
        <source>Motivo</source>
        <translation>Reason</translation>
    </message>
    <message>
        <source>Revocar</source>
        <translation>Revoke</translation>
    </message>
    <message>
        <source>Certificados</source>
        <translation>Certificates</translation>
    </message>
    <message>
        <source>Agregar certificado</source>
        <translation>Add certificate</translation>
    </message>
    <message>
        <source>No hay una institución seleccionada.</source>
        <translation>No institution is selected.</translation>
    </message>
    <message>
        <source>Emitidos</source>
        <translation>Issued</translation>
    </message>
    <message>
        <source>Buscar por alumno, curso o código</source>
        <translation>Search by student, course or code</translation>
    </message>
    <message>
        <source>Ver revocados</source>
        <translation>Show revoked</translation>
    </message>
    <message>
        <source>Ver certificado</source>
        <translation>View certificate</translation>
    </message>
    <message>
        <source>Alumno</source>
        <translation>Student</translation>
    </message>
    <message>
        <source>Certificado</source>
        <translation>Certificate</translation>
    </message>
    <message>
        <source>Código</source>
        <translation>Code</translation>
    </message>
    <message>
        <source>Fecha</source>
        <translation>Date</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>No se pudieron leer los certificados</source>
        <translation>The certificates couldn&apos;t be read</translation>
    </message>
    <message>
        <source>Ningún certificado coincide con la búsqueda</source>
        <translation>No certificate matches the search</translation>
    </message>
    <message>
        <source>Todavía no hay certificados</source>
        <translation>No certificates yet</translation>
    </message>
    <message>
        <source>En el Catálogo, el menú de cada curso, programa y bundle dice qué certificado da y cuándo. Se otorgan solos al cumplirse. También podés emitir a mano o cargar certificados de otras entidades.</source>
        <translation>In the Catalogue, the menu of each course, programme and bundle says which certificate it gives and when. They are awarded automatically once earned. You can also issue them by hand or add certificates from other organisations.</translation>
    </message>
    <message>
        <source>Todos los certificados están revocados</source>
        <translation>All certificates are revoked</translation>
    </message>
    <message>
        <source>Borrar la búsqueda</source>
        <translation>Clear the search</translation>
    </message>
    <message>
        <source>&quot;%1&quot; de %2 deja de valer. En sus certificados lo va a ver como revocado, con este motivo. Queda registrado quién lo revocó.</source>
        <translation>&quot;%1&quot; of %2 is no longer valid. Among their certificates they will see it as revoked, with this reason. Who revoked it is kept on record.</translation>
    </message>
</context>
<context>
    <name>GivenCertificatesState</name>
    <message>
        <source>Certificado revocado.</source>
        <translation>Certificate revoked.</translation>
    </message>
</context>
</TS>
