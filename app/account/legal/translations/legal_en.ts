<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>BirthDate</name>
    <message>
        <source>Completá tu fecha de nacimiento.</source>
        <translation>Choose your full date of birth.</translation>
    </message>
    <message>
        <source>Esa fecha no existe.</source>
        <translation>That date doesn&apos;t exist.</translation>
    </message>
    <message>
        <source>Tenés que ser mayor de %1 años.</source>
        <translation>You must be at least %1 years old.</translation>
    </message>
</context>
<context>
    <name>BirthDateGateState</name>
    <message>
        <source>Tenés que ser mayor de %1 años para usar la app.</source>
        <translation>You must be at least %1 years old to use the app.</translation>
    </message>
</context>
<context>
    <name>BirthDateScreen</name>
    <message>
        <source>Tu fecha de nacimiento</source>
        <translation>Your date of birth</translation>
    </message>
    <message>
        <source>Para usar Tavello tenés que ser mayor de %1 años. Se carga una sola vez.</source>
        <translation>You must be at least %1 years old to use Tavello. We ask only once.</translation>
    </message>
    <message>
        <source>Continuar</source>
        <translation>Continue</translation>
    </message>
</context>
<context>
    <name>LegalCopy</name>
    <message>
        <source>Copia guardada.</source>
        <translation>Copy saved.</translation>
    </message>
    <message>
        <source>No se pudo guardar la copia.</source>
        <translation>The copy couldn&apos;t be saved.</translation>
    </message>
</context>
<context>
    <name>LegalCopyButton</name>
    <message>
        <source>Guardar copia en PDF</source>
        <translation>Save a PDF copy</translation>
    </message>
</context>
<context>
    <name>LegalDocumentDialog</name>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>Ver en la web</source>
        <translation>View on the web</translation>
    </message>
    <message>
        <source>Este documento no está disponible en la app.</source>
        <translation>This document isn&apos;t available in the app.</translation>
    </message>
</context>
<context>
    <name>LegalDocumentsScreen</name>
    <message>
        <source>Leí y acepto los Términos de uso.</source>
        <translation>I have read and accept the Terms of Use.</translation>
    </message>
    <message>
        <source>Leí la Política de privacidad y entiendo cómo se tratan mis datos.</source>
        <translation>I have read the Privacy Policy and understand how my data is handled.</translation>
    </message>
    <message>
        <source>Leí y acepto la Política de monitoreo.</source>
        <translation>I have read and accept the Monitoring Policy.</translation>
    </message>
    <message>
        <source>Leí y acepto este documento.</source>
        <translation>I have read and accept this document.</translation>
    </message>
    <message>
        <source>Antes de continuar</source>
        <translation>Before you continue</translation>
    </message>
    <message>
        <source>Para usar Tavello tenés que leer y aceptar estos documentos. Podés descargar cada uno en PDF y, al aceptar, te mandamos una copia a tu email.</source>
        <translation>To use Tavello you need to read and accept these documents. You can download each one as a PDF, and when you accept we email you a copy.</translation>
    </message>
    <message>
        <source>Este documento todavía no está en tu idioma: se muestra en inglés.</source>
        <translation>This document isn&apos;t available in your language yet: it is shown in English.</translation>
    </message>
    <message>
        <source>Leé el documento hasta el final para poder aceptarlo.</source>
        <translation>Read the document to the end to be able to accept it.</translation>
    </message>
    <message>
        <source>Aceptar y continuar</source>
        <translation>Accept and continue</translation>
    </message>
    <message>
        <source>Siguiente</source>
        <translation>Next</translation>
    </message>
</context>
</TS>
