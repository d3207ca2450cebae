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
    <name>CertificateProgressCard</name>
    <message>
        <source>Avance hacia el certificado</source>
        <translation>Progress towards the certificate</translation>
    </message>
    <message numerus="yes">
        <source>%1 de %n cursos</source>
        <translation>
            <numerusform>%1 of %n course</numerusform>
            <numerusform>%1 of %n courses</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%1 de %n pasos</source>
        <translation>
            <numerusform>%1 of %n step</numerusform>
            <numerusform>%1 of %n steps</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%1 de %n trabajos prácticos</source>
        <translation>
            <numerusform>%1 of %n assignment</numerusform>
            <numerusform>%1 of %n assignments</numerusform>
        </translation>
    </message>
    <message>
        <source>Te falta</source>
        <translation>Still to do</translation>
    </message>
    <message>
        <source>En manos de tu instructor</source>
        <translation>With your instructor</translation>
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
        <translation>File from another organisation</translation>
    </message>
    <message>
        <source>Enlace al portal</source>
        <translation>Link to the portal</translation>
    </message>
    <message>
        <source>No se pudo leer lo que cursa el alumno</source>
        <translation>What the student is taking couldn&apos;t be read</translation>
    </message>
    <message>
        <source>Con la plantilla de tu institución. Elegí qué completó:</source>
        <translation>With your institution&apos;s template. Choose what they completed:</translation>
    </message>
    <message>
        <source>%1 no tiene cursos, programas ni carreras en tu institución. Podés cargar un certificado de otra entidad.</source>
        <translation>%1 has no courses, programmes or degrees at your institution. You can add a certificate from another organisation.</translation>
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
</context>
<context>
    <name>GiveCertificateState</name>
    <message>
        <source>Elegí qué completó.</source>
        <translation>Choose what they completed.</translation>
    </message>
    <message>
        <source>Completá este campo.</source>
        <translation>Fill in this field.</translation>
    </message>
    <message>
        <source>El archivo puede pesar hasta 15 MB.</source>
        <translation>The file can be up to 15 MB.</translation>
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
<context>
    <name>ProductCertificateDialog</name>
    <message>
        <source>Certificado · %1</source>
        <translation>Certificate · %1</translation>
    </message>
    <message>
        <source>Certificado</source>
        <translation>Certificate</translation>
    </message>
    <message>
        <source>Guardar certificado</source>
        <translation>Save certificate</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
</context>
<context>
    <name>ProductCertificateSettings</name>
    <message>
        <source>este curso</source>
        <translation>this course</translation>
    </message>
    <message>
        <source>este programa</source>
        <translation>this programme</translation>
    </message>
    <message>
        <source>este bundle</source>
        <translation>this bundle</translation>
    </message>
    <message>
        <source>Certificado oficial emitido por %1 a través de %2, %3.</source>
        <translation>Official certificate issued by %1 through %2, %3.</translation>
    </message>
    <message>
        <source>No se pudo cargar el certificado.</source>
        <translation>The certificate couldn&apos;t be loaded.</translation>
    </message>
    <message>
        <source>El certificado de %1 lo configura la institución (administración o coordinación).</source>
        <translation>The certificate of %1 is set by the institution (administration or coordination).</translation>
    </message>
    <message>
        <source>Qué recibe el alumno al completar %1. Mientras cursa, lo ve en gris en Certificados con lo que le falta.</source>
        <translation>What students get for completing %1. While they study, they see it in grey under Certificates with what is still missing.</translation>
    </message>
    <message>
        <source>Certificado</source>
        <translation>Certificate</translation>
    </message>
    <message>
        <source>Sin certificado</source>
        <translation>No certificate</translation>
    </message>
    <message>
        <source>Lo emite la plataforma</source>
        <translation>Issued by the platform</translation>
    </message>
    <message>
        <source>Con la plantilla de la institución y código de verificación.</source>
        <translation>With the institution&apos;s template and a verification code.</translation>
    </message>
    <message>
        <source>Lo emite otra entidad</source>
        <translation>Issued by another organisation</translation>
    </message>
    <message>
        <source>Al cumplir, el alumno recibe las instrucciones o la web donde sacarlo.</source>
        <translation>Once it is earned, students get the instructions or the website where to obtain it.</translation>
    </message>
    <message>
        <source>La institución no cargó su plantilla de certificado (Certificados › Plantilla).</source>
        <translation>The institution has no certificate template yet (Certificates › Template).</translation>
    </message>
    <message>
        <source>Web donde se descarga (opcional)</source>
        <translation>Website to download it from (optional)</translation>
    </message>
    <message>
        <source>Instrucciones (opcional, hasta 500 caracteres)</source>
        <translation>Instructions (optional, up to 500 characters)</translation>
    </message>
    <message>
        <source>Ej.: ingresá a la web con tu email y descargalo desde Mis certificados.</source>
        <translation>E.g.: sign in to the website with your email and download it under My certificates.</translation>
    </message>
    <message>
        <source>Ente certificador (opcional)</source>
        <translation>Certifying body (optional)</translation>
    </message>
    <message>
        <source>Sin ente certificador</source>
        <translation>No certifying body</translation>
    </message>
    <message>
        <source>%1 · %2 (sin verificar)</source>
        <translation>%1 · %2 (not verified)</translation>
    </message>
    <message>
        <source>Texto que ve el alumno (opcional)</source>
        <translation>Text that students see (optional)</translation>
    </message>
    <message>
        <source>Esta acreditación todavía no está verificada: el alumno ve el texto, sin el logo.</source>
        <translation>This accreditation isn&apos;t verified yet: students see the text without the logo.</translation>
    </message>
    <message>
        <source>Cuándo se otorga</source>
        <translation>When it is awarded</translation>
    </message>
    <message>
        <source>Al aprobar todos los TP obligatorios</source>
        <translation>When all required assignments are passed</translation>
    </message>
    <message numerus="yes">
        <source>Este curso tiene %n TP obligatorios.</source>
        <translation>
            <numerusform>This course has %n required assignment.</numerusform>
            <numerusform>This course has %n required assignments.</numerusform>
        </translation>
    </message>
    <message>
        <source>Este curso no tiene TP obligatorios. Marcalos en el constructor (cada TP › Obligatorio).</source>
        <translation>This course has no required assignments. Mark them in the course editor (each assignment › Required).</translation>
    </message>
    <message>
        <source>Al terminar el curso</source>
        <translation>When the course is finished</translation>
    </message>
    <message>
        <source>Todos los pasos requeridos (los videos con visionado real) y los TP obligatorios aprobados.</source>
        <translation>All required steps (videos actually watched), and the required assignments passed.</translation>
    </message>
    <message>
        <source>Cuando el alumno cumple el criterio de cada curso del programa. Un curso sin certificado propio cuenta al terminarlo.</source>
        <translation>When students meet the criterion of each of the programme&apos;s courses. A course without a certificate of its own counts once it is finished.</translation>
    </message>
    <message>
        <source>Cuando el alumno completa cada curso y cada programa del bundle. Un curso sin certificado propio cuenta al terminarlo.</source>
        <translation>When students complete each course and programme of the bundle. A course without a certificate of its own counts once it is finished.</translation>
    </message>
    <message>
        <source>No se pudieron leer los entes certificadores</source>
        <translation>The certifying bodies couldn&apos;t be read</translation>
    </message>
    <message>
        <source>La institución no cargó acreditaciones. Se cargan en Configuración › Acreditaciones (por ejemplo, Autodesk · Authorized Training Center).</source>
        <translation>The institution has no accreditations yet. Add them under Settings › Accreditations (for example, Autodesk · Authorized Training Center).</translation>
    </message>
</context>
<context>
    <name>ProductCertificateState</name>
    <message>
        <source>Solo la institución (administración o coordinación) configura el certificado.</source>
        <translation>Only the institution (administration or coordination) sets the certificate.</translation>
    </message>
    <message>
        <source>Ingresá con la verificación en dos pasos para cambiar el certificado.</source>
        <translation>Sign in with two-step verification to change the certificate.</translation>
    </message>
    <message>
        <source>Cargá el enlace, las instrucciones o ambos.</source>
        <translation>Fill in the link, the instructions or both.</translation>
    </message>
    <message>
        <source>El enlace tiene que empezar con https://</source>
        <translation>The link must begin with https://</translation>
    </message>
    <message>
        <source>Las instrucciones pueden tener hasta 500 caracteres.</source>
        <translation>The instructions can have up to 500 characters.</translation>
    </message>
    <message>
        <source>El ente certificador es para certificados de otra entidad.</source>
        <translation>A certifying body is for certificates issued by somebody else.</translation>
    </message>
    <message>
        <source>Elegí una de las acreditaciones de la institución.</source>
        <translation>Choose one of the institution&apos;s accreditations.</translation>
    </message>
    <message>
        <source>El texto para el alumno puede tener hasta 200 caracteres.</source>
        <translation>The text for students can have up to 200 characters.</translation>
    </message>
    <message>
        <source>No se pudo guardar el certificado.</source>
        <translation>The certificate couldn&apos;t be saved.</translation>
    </message>
    <message>
        <source>Este curso todavía no tiene TP obligatorios: nadie va a poder cumplir el criterio hasta que marques alguno en el constructor.</source>
        <translation>This course has no required assignments yet: nobody can meet the criterion until you mark one in the course editor.</translation>
    </message>
    <message>
        <source>La institución no cargó su plantilla de certificado (se carga en Certificados). Sin plantilla el certificado sale sin fondo.</source>
        <translation>The institution has no certificate template yet (it is added under Certificates). Without one the certificate has no background.</translation>
    </message>
    <message>
        <source>Certificado guardado.</source>
        <translation>Certificate saved.</translation>
    </message>
</context>
</TS>
