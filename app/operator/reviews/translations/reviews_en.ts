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
        <translation>Check each accreditation (the manufacturer&apos;s page and, if needed, ask the institution for the certificate or other papers) and mark each row. Only verified and complete ones show the Authorised centre seal in the Store. A row that the institution edits becomes pending again.</translation>
    </message>
    <message>
        <source>No se pudieron cargar las acreditaciones</source>
        <translation>The accreditations couldn&apos;t be loaded</translation>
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
        <translation>It couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>Incompleta (falta %1): aunque la verifiques, no da el sello hasta que la completen.</source>
        <translation>Incomplete (missing: %1): even when verified, it gives no seal until they complete it.</translation>
    </message>
    <message>
        <source>Nota para la institución (opcional, el admin la ve si queda no verificada)</source>
        <translation>Note for the institution (optional, the admin sees it if this isn&apos;t verified)</translation>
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
        <source>Cambió mientras la revisabas. Mirá cómo quedó y volvé a decidir.</source>
        <translation>It changed while you were reviewing it. See how it stands now and decide again.</translation>
    </message>
</context>
<context>
    <name>InstructorTitleRow</name>
    <message>
        <source>Instructor</source>
        <translation>Instructor</translation>
    </message>
    <message>
        <source>Nota para el instructor (opcional, la ve en su perfil si queda no verificado)</source>
        <translation>Note for the instructor (optional, they see it in their profile if this isn&apos;t verified)</translation>
    </message>
</context>
<context>
    <name>InstructorTitlesButton</name>
    <message>
        <source>Revisar títulos de instructor (%1)</source>
        <translation>Review instructor titles (%1)</translation>
    </message>
    <message>
        <source>Títulos de instructor</source>
        <translation>Instructors&apos; titles</translation>
    </message>
</context>
<context>
    <name>InstructorTitlesDialog</name>
    <message>
        <source>Títulos de instructor</source>
        <translation>Instructors&apos; titles</translation>
    </message>
    <message>
        <source>Lo que el instructor muestra bajo su nombre en la ventana del curso. Revisalo contra sus badges, su matrícula o la web del fabricante. Verificado = lleva la tilde. No verificado = no se muestra. Si el instructor lo cambia, vuelve a pendiente.</source>
        <translation>What instructors show under their name in the course&apos;s window. Check it against their badges, their licence or the manufacturer&apos;s website. Verified = it has the check mark. Not verified = it isn&apos;t shown. When the instructor changes it, it is pending again.</translation>
    </message>
    <message numerus="yes">
        <source>%n pendientes</source>
        <translation>
            <numerusform>%n pending</numerusform>
            <numerusform>%n pending</numerusform>
        </translation>
    </message>
    <message>
        <source>No hay títulos pendientes.</source>
        <translation>No titles are pending.</translation>
    </message>
    <message>
        <source>Ocultar revisados</source>
        <translation>Hide reviewed</translation>
    </message>
    <message>
        <source>Ver revisados (%1)</source>
        <translation>Show reviewed (%1)</translation>
    </message>
</context>
<context>
    <name>ReviewAnswer</name>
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
    <name>TitleReviews</name>
    <message>
        <source>Instructor</source>
        <translation>Instructor</translation>
    </message>
    <message>
        <source>No se pudo guardar la revisión de %1: %2</source>
        <translation>The review of %1 couldn&apos;t be saved: %2</translation>
    </message>
    <message>
        <source>Título verificado: %1 ya se ve con la tilde.</source>
        <translation>Title verified: %1 now has the check mark.</translation>
    </message>
    <message>
        <source>Título marcado como no verificado: no se muestra.</source>
        <translation>Title marked as not verified: it isn&apos;t shown.</translation>
    </message>
    <message>
        <source>Título devuelto a pendiente.</source>
        <translation>Title is pending again.</translation>
    </message>
    <message>
        <source>ya no muestra ningún título.</source>
        <translation>they no longer show a title.</translation>
    </message>
    <message>
        <source>cambió mientras tanto. Fijate cómo está ahora.</source>
        <translation>it has changed meanwhile. See how it is now.</translation>
    </message>
    <message>
        <source>otra persona ya la decidió. Está entre los revisados.</source>
        <translation>somebody else has already decided. It is among the reviewed ones.</translation>
    </message>
</context>
</TS>
