<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>Billing</name>
    <message>
        <source>Hay un pago pendiente de la suscripción anterior. Regularizalo desde &quot;Facturación&quot;.</source>
        <translation>Há um pagamento pendente da assinatura anterior. Regularize-o em &quot;Faturamento&quot;.</translation>
    </message>
    <message>
        <source>La institución ya tiene una suscripción. Usá &quot;Cambiar a este plan&quot; o &quot;Facturación&quot;.</source>
        <translation>A instituição já tem uma assinatura. Use &quot;Mudar para este plano&quot; ou &quot;Faturamento&quot;.</translation>
    </message>
    <message>
        <source>El plan de esta institución se gestiona por contrato. Escribinos para cambiarlo.</source>
        <translation>O plano desta instituição é gerido por contrato. Escreva para nós para alterá-lo.</translation>
    </message>
    <message>
        <source>El cobro en línea todavía no está habilitado. Escribinos y lo resolvemos.</source>
        <translation>A cobrança online ainda não está habilitada. Escreva para nós e resolvemos.</translation>
    </message>
    <message>
        <source>Ese plan no está disponible para contratar en línea.</source>
        <translation>Esse plano não está disponível para contratação online.</translation>
    </message>
    <message>
        <source>Todavía no hay datos de facturación para esta institución.</source>
        <translation>Ainda não há dados de faturamento para esta instituição.</translation>
    </message>
    <message>
        <source>No hay una suscripción activa. Si hay un pago pendiente, regularizalo desde &quot;Facturación&quot;.</source>
        <translation>Não há uma assinatura ativa. Se houver um pagamento pendente, regularize-o em &quot;Faturamento&quot;.</translation>
    </message>
    <message>
        <source>Ya tenés ese plan con esa facturación.</source>
        <translation>Você já tem esse plano com esse faturamento.</translation>
    </message>
    <message>
        <source>El uso actual supera los topes de ese plan.</source>
        <translation>O uso atual ultrapassa os limites desse plano.</translation>
    </message>
    <message>
        <source>El plan mensual admite cursos, programas y carreras de hasta 3 meses. Hay publicados de mayor duración: elegí el plan anual o cambiá su duración.</source>
        <translation>O plano mensal permite cursos, programas e cursos superiores de até 3 meses. Há publicados de maior duração: escolha o plano anual ou mude a duração deles.</translation>
    </message>
    <message>
        <source>Solo un administrador de la institución puede hacer esto.</source>
        <translation>Só um administrador da instituição pode fazer isto.</translation>
    </message>
    <message>
        <source>Stripe rechazó la operación. Revisá el medio de pago en &quot;Facturación&quot; y probá de nuevo.</source>
        <translation>O Stripe recusou a operação. Verifique o meio de pagamento em &quot;Faturamento&quot; e tente de novo.</translation>
    </message>
    <message>
        <source>Respuesta inválida del servidor.</source>
        <translation>Resposta inválida do servidor.</translation>
    </message>
</context>
<context>
    <name>PlatformPlan</name>
    <message>
        <source>Personalizado</source>
        <translation>Personalizado</translation>
    </message>
    <message>
        <source>%1/mes</source>
        <translation>%1/mês</translation>
    </message>
</context>
</TS>
