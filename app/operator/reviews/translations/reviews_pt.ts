<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>AccreditationReviewPanel</name>
    <message>
        <source>Acreditaciones</source>
        <translation>Acreditações</translation>
    </message>
    <message numerus="yes">
        <source>%n pendientes</source>
        <translation>
            <numerusform>%n pendente</numerusform>
            <numerusform>%n pendentes</numerusform>
        </translation>
    </message>
    <message>
        <source>Revisá cada acreditación (la web del fabricante y, si hace falta, pedile a la institución el certificado o la documentación que corresponda) y marcá cada renglón. Solo los verificados y completos muestran el sello de Centro autorizado en el Store. Si la institución edita un renglón, vuelve a pendiente.</source>
        <translation>Revise cada acreditação (a página do fabricante e, se preciso, peça à instituição o certificado ou a documentação correspondente) e marque cada linha. Só as verificadas e completas mostram o selo de Centro autorizado na Store. Se a instituição edita uma linha, ela volta a pendente.</translation>
    </message>
    <message>
        <source>No se pudieron cargar las acreditaciones</source>
        <translation>Não foi possível carregar as acreditações</translation>
    </message>
    <message>
        <source>La institución no cargó acreditaciones.</source>
        <translation>A instituição não cadastrou acreditações.</translation>
    </message>
</context>
<context>
    <name>AccreditationReviewRow</name>
    <message>
        <source>No se pudo cargar</source>
        <translation>Não foi possível carregar</translation>
    </message>
    <message>
        <source>Incompleta (falta %1): aunque la verifiques, no da el sello hasta que la completen.</source>
        <translation>Incompleta (falta %1): mesmo verificada, não dá o selo até que a completem.</translation>
    </message>
    <message>
        <source>Nota para la institución (opcional, la ve el admin)</source>
        <translation>Nota para a instituição (opcional, o admin a vê)</translation>
    </message>
    <message>
        <source>Pendiente</source>
        <translation>Pendente</translation>
    </message>
    <message>
        <source>No verificado</source>
        <translation>Não verificada</translation>
    </message>
    <message>
        <source>Verificado</source>
        <translation>Verificada</translation>
    </message>
</context>
<context>
    <name>AccreditationReviewState</name>
    <message>
        <source>Acreditación marcada como no verificada.</source>
        <translation>Acreditação marcada como não verificada.</translation>
    </message>
    <message>
        <source>Acreditación devuelta a pendiente.</source>
        <translation>Acreditação devolvida a pendente.</translation>
    </message>
    <message>
        <source>Acreditación verificada: el sello ya se ve en el Store.</source>
        <translation>Acreditação verificada: o selo já aparece na Store.</translation>
    </message>
    <message>
        <source>Acreditación verificada. El sello se va a ver cuando la institución la complete.</source>
        <translation>Acreditação verificada. O selo vai aparecer quando a instituição a completar.</translation>
    </message>
    <message>
        <source>logo claro</source>
        <translation>logo claro</translation>
    </message>
    <message>
        <source>web de verificación</source>
        <translation>página de verificação</translation>
    </message>
    <message>
        <source>La institución la cambió mientras la revisabas. Mirá cómo quedó y volvé a decidir.</source>
        <translation>A instituição a alterou enquanto você a revisava. Veja como ficou e decida de novo.</translation>
    </message>
</context>
</TS>
