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
        <source>Copiar el código</source>
        <translation>Copy the code</translation>
    </message>
    <message>
        <source>Copiamos el código.</source>
        <translation>Code copied.</translation>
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
</context>
<context>
    <name>GiveCertificateDialog</name>
    <message>
        <source>Agregar certificado · %1</source>
        <translation>Add certificate · %1</translation>
    </message>
    <message>
        <source>Agregar</source>
        <translation>Add</translation>
    </message>
    <message>
        <source>Emitir</source>
        <translation>Issue</translation>
    </message>
    <message>
        <source>Emitir de Tavello</source>
        <translation>Issue from Tavello</translation>
    </message>
    <message>
        <source>Archivo de otra entidad</source>
        <translation>File of another body</translation>
    </message>
    <message>
        <source>Enlace al portal</source>
        <translation>Link to the portal</translation>
    </message>
    <message>
        <source>Con la plantilla de tu institución. Elegí qué completó:</source>
        <translation>With your institution&apos;s template. Choose what they completed:</translation>
    </message>
    <message>
        <source>%1 no tiene cursos, programas ni carreras en tu institución. Podés cargar un certificado de otra entidad.</source>
        <translation>%1 has no courses, programs or degrees at your institution. You can add a certificate of another body.</translation>
    </message>
    <message>
        <source>Ya tiene el certificado.</source>
        <translation>They already have the certificate.</translation>
    </message>
    <message>
        <source>Todavía no cumple el criterio del certificado. Podés emitirlo igual.</source>
        <translation>They don&apos;t meet the certificate&apos;s criterion yet. You can issue it all the same.</translation>
    </message>
    <message>
        <source>Certificación</source>
        <translation>Certification</translation>
    </message>
    <message>
        <source>Emitido por</source>
        <translation>Issued by</translation>
    </message>
    <message>
        <source>Donde el alumno lo obtiene o lo descarga.</source>
        <translation>Where the student gets or downloads it.</translation>
    </message>
    <message>
        <source>Elegir archivo (PDF, PNG o JPG, hasta 15 MB)</source>
        <translation>Choose a file (PDF, PNG or JPG, up to 15 MB)</translation>
    </message>
    <message>
        <source>Nota para el alumno (opcional)</source>
        <translation>Note for the student (optional)</translation>
    </message>
    <message>
        <source>No se pudo leer lo que cursa el alumno</source>
        <translation>What the student takes couldn&apos;t be read</translation>
    </message>
</context>
<context>
    <name>GiveCertificateState</name>
    <message>
        <source>Elegí qué completó.</source>
        <translation>Choose what they completed.</translation>
    </message>
    <message>
        <source>El archivo puede pesar hasta 15 MB.</source>
        <translation>The file can have up to 15 MB.</translation>
    </message>
    <message>
        <source>Elegí el archivo.</source>
        <translation>Choose the file.</translation>
    </message>
    <message>
        <source>La dirección tiene que empezar con https:// y no llevar espacios.</source>
        <translation>The address has to begin with https:// and have no spaces.</translation>
    </message>
    <message>
        <source>Elegí el certificado</source>
        <translation>Choose the certificate</translation>
    </message>
    <message>
        <source>Certificados (*.pdf *.png *.jpg *.jpeg)</source>
        <translation>Certificates (*.pdf *.png *.jpg *.jpeg)</translation>
    </message>
    <message>
        <source>Certificado agregado.</source>
        <translation>Certificate added.</translation>
    </message>
    <message>
        <source>Completá este campo.</source>
        <translation>Fill in this field.</translation>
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
