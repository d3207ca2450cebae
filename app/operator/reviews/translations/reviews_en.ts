<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>AccreditationReviewPanel</name>
    <message>
        <source>Acreditaciones</source>
        <translation>Accreditations</translation>
    </message>
    <message numerus="yes">
        <source>%n pendientes</source>
        <translation>
            <numerusform>%n pending</numerusform>
            <numerusform>%n pending</numerusform>
        </translation>
    </message>
    <message>
        <source>Revisá cada acreditación (la web del fabricante y, si hace falta, pedile a la institución el certificado o la documentación que corresponda) y marcá cada renglón. Solo los verificados y completos muestran el sello de Centro autorizado en el Store. Si la institución edita un renglón, vuelve a pendiente.</source>
        <translation>Check each accreditation (the maker&apos;s page and, if needed, ask the institution for the certificate or other papers) and mark each row. Only verified and complete ones show the Authorized center seal in the Store. A row that the institution edits becomes pending again.</translation>
    </message>
    <message>
        <source>No se pudieron cargar las acreditaciones</source>
        <translation>The accreditations could not be loaded</translation>
    </message>
    <message>
        <source>La institución no cargó acreditaciones.</source>
        <translation>The institution has not added any accreditations.</translation>
    </message>
</context>
<context>
    <name>AccreditationReviewRow</name>
    <message>
        <source>No se pudo cargar</source>
        <translation>Could not be loaded</translation>
    </message>
    <message>
        <source>Incompleta (falta %1): aunque la verifiques, no da el sello hasta que la completen.</source>
        <translation>Incomplete (missing: %1): even when verified, it gives no seal until they complete it.</translation>
    </message>
    <message>
        <source>Nota para la institución (opcional, la ve el admin)</source>
        <translation>Note for the institution (optional, its administrator sees it)</translation>
    </message>
    <message>
        <source>Pendiente</source>
        <translation>Pending</translation>
    </message>
    <message>
        <source>No verificado</source>
        <translation>Not verified</translation>
    </message>
    <message>
        <source>Verificado</source>
        <translation>Verified</translation>
    </message>
</context>
<context>
    <name>AccreditationReviewState</name>
    <message>
        <source>Acreditación marcada como no verificada.</source>
        <translation>Accreditation marked as not verified.</translation>
    </message>
    <message>
        <source>Acreditación devuelta a pendiente.</source>
        <translation>Accreditation set back to pending.</translation>
    </message>
    <message>
        <source>Acreditación verificada: el sello ya se ve en el Store.</source>
        <translation>Accreditation verified: the seal now shows in the Store.</translation>
    </message>
    <message>
        <source>Acreditación verificada. El sello se va a ver cuando la institución la complete.</source>
        <translation>Accreditation verified. The seal will show once the institution completes it.</translation>
    </message>
    <message>
        <source>logo claro</source>
        <translation>light logo</translation>
    </message>
    <message>
        <source>web de verificación</source>
        <translation>verification page</translation>
    </message>
    <message>
        <source>La institución la cambió mientras la revisabas. Mirá cómo quedó y volvé a decidir.</source>
        <translation>The institution changed it while you were reviewing it. See how it is now and decide again.</translation>
    </message>
</context>
</TS>
