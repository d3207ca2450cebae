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
        <translation>A instituição ainda não tem acreditações.</translation>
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
        <source>Nota para la institución (opcional, el admin la ve si queda no verificada)</source>
        <translation>Nota para a instituição (opcional, o admin a vê se ficar não verificada)</translation>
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
        <source>Cambió mientras la revisabas. Mirá cómo quedó y volvé a decidir.</source>
        <translation>Ela mudou enquanto você a revisava. Veja como ficou e decida de novo.</translation>
    </message>
</context>
<context>
    <name>InstructorTitleRow</name>
    <message>
        <source>Instructor</source>
        <translation>Instrutor</translation>
    </message>
    <message>
        <source>Nota para el instructor (opcional, la ve en su perfil si queda no verificado)</source>
        <translation>Nota para o instrutor (opcional, ele a vê no perfil se ficar não verificado)</translation>
    </message>
</context>
<context>
    <name>InstructorTitlesButton</name>
    <message>
        <source>Revisar títulos de instructor (%1)</source>
        <translation>Revisar títulos de instrutor (%1)</translation>
    </message>
    <message>
        <source>Títulos de instructor</source>
        <translation>Títulos de instrutor</translation>
    </message>
</context>
<context>
    <name>InstructorTitlesDialog</name>
    <message>
        <source>Títulos de instructor</source>
        <translation>Títulos de instrutor</translation>
    </message>
    <message>
        <source>Lo que el instructor muestra bajo su nombre en la ventana del curso. Revisalo contra sus badges, su matrícula o la web del fabricante. Verificado = lleva la tilde. No verificado = no se muestra. Si el instructor lo cambia, vuelve a pendiente.</source>
        <translation>O que o instrutor mostra abaixo do nome na janela do curso. Confira com os badges, o registro profissional ou o site do fabricante. Verificado = leva o selo. Não verificado = não aparece. Se o instrutor o mudar, volta a pendente.</translation>
    </message>
    <message numerus="yes">
        <source>%n pendientes</source>
        <translation>
            <numerusform>%n pendente</numerusform>
            <numerusform>%n pendentes</numerusform>
        </translation>
    </message>
    <message>
        <source>No hay títulos pendientes.</source>
        <translation>Não há títulos pendentes.</translation>
    </message>
    <message>
        <source>Ocultar revisados</source>
        <translation>Ocultar revisados</translation>
    </message>
    <message>
        <source>Ver revisados (%1)</source>
        <translation>Ver revisados (%1)</translation>
    </message>
</context>
<context>
    <name>ReviewAnswer</name>
    <message>
        <source>Pendiente</source>
        <translation>Pendente</translation>
    </message>
    <message>
        <source>No verificado</source>
        <translation>Não verificado</translation>
    </message>
    <message>
        <source>Verificado</source>
        <translation>Verificado</translation>
    </message>
</context>
<context>
    <name>TitleReviews</name>
    <message>
        <source>Instructor</source>
        <translation>Instrutor</translation>
    </message>
    <message>
        <source>No se pudo guardar la revisión de %1: %2</source>
        <translation>Não foi possível salvar a revisão de %1: %2</translation>
    </message>
    <message>
        <source>Título verificado: %1 ya se ve con la tilde.</source>
        <translation>Título verificado: %1 já aparece com o selo.</translation>
    </message>
    <message>
        <source>Título marcado como no verificado: no se muestra.</source>
        <translation>Título marcado como não verificado: não aparece.</translation>
    </message>
    <message>
        <source>Título devuelto a pendiente.</source>
        <translation>Título voltou a pendente.</translation>
    </message>
    <message>
        <source>ya no muestra ningún título.</source>
        <translation>já não mostra nenhum título.</translation>
    </message>
    <message>
        <source>cambió mientras tanto. Fijate cómo está ahora.</source>
        <translation>mudou enquanto isso. Veja como está agora.</translation>
    </message>
    <message>
        <source>otra persona ya la decidió. Está entre los revisados.</source>
        <translation>outra pessoa já decidiu. Está entre os revisados.</translation>
    </message>
</context>
</TS>
