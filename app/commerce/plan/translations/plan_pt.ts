<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>PlanBanner</name>
    <message>
        <source>La institución está archivada por falta de pago. Los datos se conservan y se recupera pagando un plan.</source>
        <translation>A instituição está arquivada por falta de pagamento. Os dados são mantidos e, ao pagar um plano, ela volta a funcionar.</translation>
    </message>
    <message>
        <source>A partir del %1 la Operadora puede decidir conservar o eliminar la información.</source>
        <translation>A partir de %1, a operadora pode decidir manter ou excluir as informações.</translation>
    </message>
    <message>
        <source>Servicio suspendido por falta de pago desde el %1: la institución no vende y el equipo no accede a los contenidos.</source>
        <translation>Serviço suspenso por falta de pagamento desde %1: a instituição não vende e a equipe não acessa os conteúdos.</translation>
    </message>
    <message>
        <source>Servicio suspendido por falta de pago: la institución no vende y el equipo no accede a los contenidos.</source>
        <translation>Serviço suspenso por falta de pagamento: a instituição não vende e a equipe não acessa os conteúdos.</translation>
    </message>
    <message>
        <source>Los alumnos ya inscriptos pueden cursar hasta el %1.</source>
        <translation>Os alunos já inscritos podem estudar até %1.</translation>
    </message>
    <message>
        <source>Si no se regulariza, el %1 la institución se archiva.</source>
        <translation>Se não for regularizado, em %1 a instituição será arquivada.</translation>
    </message>
    <message>
        <source>Al pagar se reactiva de inmediato.</source>
        <translation>Ao pagar, é reativada imediatamente.</translation>
    </message>
    <message>
        <source>Regularizar pago</source>
        <translation>Regularizar pagamento</translation>
    </message>
    <message>
        <source>No se pudo cobrar el plan. Tenés hasta el %1 para actualizar el medio de pago; después se suspende el servicio.</source>
        <translation>Não foi possível cobrar o plano. Você tem até %1 para atualizar o meio de pagamento; depois o serviço é suspenso.</translation>
    </message>
    <message>
        <source>No se pudo cobrar el plan. Actualizá el medio de pago; si no, se suspende el servicio.</source>
        <translation>Não foi possível cobrar o plano. Atualize o meio de pagamento; caso contrário, o serviço é suspenso.</translation>
    </message>
    <message>
        <source>Actualizar medio de pago</source>
        <translation>Atualizar meio de pagamento</translation>
    </message>
    <message>
        <source>El período pagado del plan venció el %1.</source>
        <translation>O período pago do plano venceu em %1.</translation>
    </message>
    <message>
        <source>Tenés hasta el %1 para pagarlo; después se suspende el servicio.</source>
        <translation>Você tem até %1 para pagá-lo; depois o serviço é suspenso.</translation>
    </message>
    <message>
        <source>Después se suspende el servicio.</source>
        <translation>Depois o serviço é suspenso.</translation>
    </message>
    <message>
        <source>Escribinos para renovarlo.</source>
        <translation>Escreva para nós para renová-lo.</translation>
    </message>
    <message>
        <source>Podés pagarlo con tarjeta abajo o escribirnos.</source>
        <translation>Você pode pagá-lo com cartão abaixo ou escrever para nós.</translation>
    </message>
    <message>
        <source>Suscripción anual cancelada: el plan sigue activo hasta el %1.</source>
        <translation>Assinatura anual cancelada: o plano continua ativo até %1.</translation>
    </message>
    <message>
        <source>Suscripción mensual cancelada: el plan sigue activo hasta el %1.</source>
        <translation>Assinatura mensal cancelada: o plano continua ativo até %1.</translation>
    </message>
    <message>
        <source>Suscripción anual: se renueva automáticamente el %1. Revisá que el medio de pago esté vigente.</source>
        <translation>Assinatura anual: renova-se automaticamente em %1. Verifique se o meio de pagamento está válido.</translation>
    </message>
    <message>
        <source>Suscripción anual activa. Próximo cobro: %1.</source>
        <translation>Assinatura anual ativa. Próxima cobrança: %1.</translation>
    </message>
    <message>
        <source>Suscripción mensual activa. Próximo cobro: %1.</source>
        <translation>Assinatura mensal ativa. Próxima cobrança: %1.</translation>
    </message>
    <message>
        <source>Suscripción activa.</source>
        <translation>Assinatura ativa.</translation>
    </message>
    <message>
        <source>Facturación</source>
        <translation>Faturamento</translation>
    </message>
    <message>
        <source>Tu plan anual vence el %1. Coordiná la renovación antes de esa fecha para no interrumpir el servicio.</source>
        <translation>Seu plano anual vence em %1. Combine a renovação antes dessa data para não interromper o serviço.</translation>
    </message>
    <message>
        <source>Plan anual pagado hasta el %1.</source>
        <translation>Plano anual pago até %1.</translation>
    </message>
    <message>
        <source>Plan mensual pagado hasta el %1.</source>
        <translation>Plano mensal pago até %1.</translation>
    </message>
    <message>
        <source>Plan pagado hasta el %1.</source>
        <translation>Plano pago até %1.</translation>
    </message>
    <message>
        <source>La suscripción terminó. Contratá un plan para volver a vender.</source>
        <translation>A assinatura terminou. Contrate um plano para voltar a vender.</translation>
    </message>
</context>
<context>
    <name>PlanCard</name>
    <message>
        <source>Tu plan actual</source>
        <translation>Seu plano atual</translation>
    </message>
    <message>
        <source>Ver todo</source>
        <translation>Ver tudo</translation>
    </message>
    <message>
        <source>Consultar</source>
        <translation>Consultar</translation>
    </message>
    <message>
        <source>Contratar</source>
        <translation>Contratar</translation>
    </message>
    <message>
        <source>Pagar con tarjeta</source>
        <translation>Pagar com cartão</translation>
    </message>
    <message>
        <source>Regularizá el pago primero</source>
        <translation>Regularize o pagamento primeiro</translation>
    </message>
    <message>
        <source>Pasar a anual</source>
        <translation>Mudar para anual</translation>
    </message>
    <message>
        <source>Pasar a mensual</source>
        <translation>Mudar para mensal</translation>
    </message>
    <message>
        <source>Cambiar a este plan</source>
        <translation>Mudar para este plano</translation>
    </message>
    <message>
        <source>Ya lo pagás</source>
        <translation>Você já paga por ele</translation>
    </message>
</context>
<context>
    <name>PlanDetailDialog</name>
    <message>
        <source>Plan %1</source>
        <translation>Plano %1</translation>
    </message>
    <message>
        <source>Sin funciones habilitadas.</source>
        <translation>Sem recursos habilitados.</translation>
    </message>
    <message>
        <source>Cuotas %1</source>
        <translation>Cotas %1</translation>
    </message>
</context>
<context>
    <name>PlanPaymentDialog</name>
    <message>
        <source>Pago del plan %1</source>
        <translation>Pagamento do plano %1</translation>
    </message>
    <message>
        <source>Se abrió Stripe en el navegador. Completá el pago ahí; esta pantalla se actualiza sola cuando se confirma.</source>
        <translation>O Stripe foi aberto no navegador. Conclua o pagamento lá; esta tela se atualiza sozinha quando for confirmado.</translation>
    </message>
</context>
<context>
    <name>PlatformPlanScreen</name>
    <message>
        <source>Cambiar al plan %1</source>
        <translation>Mudar para o plano %1</translation>
    </message>
    <message>
        <source>Confirmar cambio</source>
        <translation>Confirmar mudança</translation>
    </message>
    <message>
        <source>Elegí el plan para tu institución. Se paga con tarjeta a través de Stripe y se activa apenas se confirma el pago. Enterprise se contrata por contacto directo.</source>
        <translation>Escolha o plano da sua instituição. O pagamento é com cartão pelo Stripe e ele é ativado assim que for confirmado. O Enterprise é contratado por contato direto.</translation>
    </message>
    <message>
        <source>Elegí el plan para tu institución. La contratación es por contacto directo: te respondemos a la brevedad.</source>
        <translation>Escolha o plano da sua instituição. A contratação é por contato direto: respondemos em breve.</translation>
    </message>
    <message>
        <source>No se pudieron cargar los planes</source>
        <translation>Não foi possível carregar os planos</translation>
    </message>
    <message>
        <source>Ver planes anuales</source>
        <translation>Ver planos anuais</translation>
    </message>
    <message>
        <source>Entendido</source>
        <translation>Entendi</translation>
    </message>
    <message>
        <source>Contactar para contratar</source>
        <translation>Entrar em contato para contratar</translation>
    </message>
    <message>
        <source>Copiar mensaje</source>
        <translation>Copiar mensagem</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Fechar</translation>
    </message>
    <message>
        <source>Mensaje copiado al portapapeles.</source>
        <translation>Mensagem copiada para a área de transferência.</translation>
    </message>
    <message>
        <source>Mensual</source>
        <translation>Mensal</translation>
    </message>
    <message>
        <source>Anual</source>
        <translation>Anual</translation>
    </message>
    <message>
        <source>ahorrá %1 %</source>
        <translation>economize %1%</translation>
    </message>
    <message>
        <source>Anual: cursos, programas y carreras sin límite de duración.</source>
        <translation>Anual: cursos, programas e cursos superiores sem limite de duração.</translation>
    </message>
    <message>
        <source>Mensual: cursos, programas y carreras de hasta 3 meses. Para duraciones mayores, plan anual.</source>
        <translation>Mensal: cursos, programas e cursos superiores de até 3 meses. Para durações maiores, plano anual.</translation>
    </message>
    <message>
        <source>No hay planes disponibles</source>
        <translation>Não há planos disponíveis</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Tentar de novo</translation>
    </message>
    <message>
        <source>Plan de la institución</source>
        <translation>Plano da instituição</translation>
    </message>
    <message>
        <source>No se pudo abrir el programa de correo. Escribinos a %1 con este mensaje:</source>
        <translation>Não foi possível abrir o programa de e-mail. Escreva para %1 com esta mensagem:</translation>
    </message>
    <message>
        <source>El catálogo de planes no está cargado todavía. Escribinos a %1 y te asesoramos.</source>
        <translation>O catálogo de planos ainda não foi carregado. Escreva para %1 e ajudamos você.</translation>
    </message>
    <message>
        <source>Elegí el plan para tu institución.</source>
        <translation>Escolha o plano da sua instituição.</translation>
    </message>
    <message>
        <source>No se pudo leer cómo paga tu institución: por ahora los planes se contratan por mail</source>
        <translation>Não foi possível ler como a sua instituição paga: por enquanto os planos são contratados por e-mail</translation>
    </message>
</context>
<context>
    <name>PlatformPlanScreenState</name>
    <message>
        <source>A medida</source>
        <translation>Sob medida</translation>
    </message>
    <message>
        <source>Ilimitado</source>
        <translation>Ilimitado</translation>
    </message>
    <message>
        <source>Consultar</source>
        <translation>Consultar</translation>
    </message>
    <message>
        <source>Precio a medida de tu institución</source>
        <translation>Preço sob medida para sua instituição</translation>
    </message>
    <message>
        <source>%1/mes</source>
        <translation>%1/mês</translation>
    </message>
    <message>
        <source>Personalizado</source>
        <translation>Personalizado</translation>
    </message>
    <message>
        <source>%1 facturado anualmente</source>
        <translation>%1 cobrado anualmente</translation>
    </message>
    <message>
        <source>Facturado mensualmente</source>
        <translation>Cobrado mensalmente</translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation>Cursos</translation>
    </message>
    <message>
        <source>Instructores</source>
        <translation>Instrutores</translation>
    </message>
    <message>
        <source>Alumnos activos</source>
        <translation>Alunos ativos</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Vídeo</translation>
    </message>
    <message>
        <source>Incluye:</source>
        <translation>Inclui:</translation>
    </message>
    <message>
        <source>Todo lo de %1, más:</source>
        <translation>Tudo do %1, mais:</translation>
    </message>
    <message>
        <source>Todo lo de %1, sin topes.</source>
        <translation>Tudo do %1, sem limites.</translation>
    </message>
    <message>
        <source>Todo lo de %1.</source>
        <translation>Tudo do %1.</translation>
    </message>
    <message>
        <source>Administradores</source>
        <translation>Administradores</translation>
    </message>
    <message>
        <source>Archivos</source>
        <translation>Arquivos</translation>
    </message>
    <message>
        <source>Se abrió la facturación en el navegador. Al volver, los cambios se ven en unos segundos.</source>
        <translation>O faturamento foi aberto no navegador. Ao voltar, as alterações aparecem em alguns segundos.</translation>
    </message>
    <message>
        <source>Listo: plan %1 activo.</source>
        <translation>Pronto: plano %1 ativo.</translation>
    </message>
    <message>
        <source>El plan nuevo cuesta %1 por año.</source>
        <translation>O novo plano custa %1 por ano.</translation>
    </message>
    <message>
        <source>El plan nuevo cuesta %1 por mes.</source>
        <translation>O novo plano custa %1 por mês.</translation>
    </message>
    <message>
        <source>Se cobra hoy la diferencia proporcional (o se acredita, si el plan es menor) con el medio de pago guardado.</source>
        <translation>A diferença proporcional é cobrada hoje (ou creditada, se o plano for menor) no meio de pagamento salvo.</translation>
    </message>
    <message>
        <source>Plan cambiado a %1.</source>
        <translation>Plano alterado para %1.</translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Curso</translation>
    </message>
    <message>
        <source>Programa</source>
        <translation>Programa</translation>
    </message>
    <message>
        <source>Carrera</source>
        <translation>Curso superior</translation>
    </message>
    <message>
        <source>Alumnos</source>
        <translation>Alunos</translation>
    </message>
    <message>
        <source>Coordinadores</source>
        <translation>Coordenadores</translation>
    </message>
    <message>
        <source>Cursos activos</source>
        <translation>Cursos ativos</translation>
    </message>
    <message>
        <source>El plan mensual admite hasta 3 meses</source>
        <translation>O plano mensal permite até 3 meses</translation>
    </message>
    <message>
        <source>Con el plan mensual, los cursos, programas y carreras pueden durar hasta 3 meses. Elegí el plan anual (sin límite de duración) o acortá la duración de estos, que están publicados:</source>
        <translation>Com o plano mensal, cursos, programas e cursos superiores podem durar até 3 meses. Escolha o plano anual (sem limite de duração) ou encurte a duração destes, que estão publicados:</translation>
    </message>
    <message>
        <source>%1: %2 en uso, el plan permite %3</source>
        <translation>%1: %2 em uso, o plano permite %3</translation>
    </message>
    <message>
        <source>No entra en %1</source>
        <translation>Não cabe no %1</translation>
    </message>
    <message>
        <source>Para bajar a este plan primero hay que reducir:</source>
        <translation>Para passar a este plano, primeiro é preciso reduzir:</translation>
    </message>
    <message>
        <source>mi institución</source>
        <translation>minha instituição</translation>
    </message>
    <message>
        <source>Sin plan</source>
        <translation>Sem plano</translation>
    </message>
    <message>
        <source>Consulta por plan %1 (%2) — %3</source>
        <translation>Consulta sobre o plano %1 (%2) — %3</translation>
    </message>
    <message>
        <source>Hola,

Quiero contratar el plan %1 (%2) para la institución &quot;%3&quot;.

Datos de contacto:
- Institución: %3
- Admin: %4 (%5)
- Plan actual: %6

Gracias.</source>
        <translation>Olá,

Quero contratar o plano %1 (%2) para a instituição &quot;%3&quot;.

Dados de contato:
- Instituição: %3
- Admin: %4 (%5)
- Plano atual: %6

Obrigado.</translation>
    </message>
    <message>
        <source>Para: %1
Asunto: %2</source>
        <translation>Para: %1
Assunto: %2</translation>
    </message>
    <message>
        <source>Cargando…</source>
        <translation>Carregando…</translation>
    </message>
    <message>
        <source>No se pudo abrir el navegador.</source>
        <translation>Não foi possível abrir o navegador.</translation>
    </message>
    <message>
        <source>Pagás el plan %1 con tarjeta, pero la plataforma dejó a tu institución sin plan. Escribinos a %2.</source>
        <translation>Você paga o plano %1 com cartão, mas a plataforma deixou sua instituição sem plano. Escreva para %2.</translation>
    </message>
    <message>
        <source>Pagás el plan %1 con tarjeta, pero la plataforma te asignó %2: valen los límites y funciones de %2.</source>
        <translation>Você paga o plano %1 com cartão, mas a plataforma atribuiu %2 a você: valem os limites e as funções de %2.</translation>
    </message>
    <message>
        <source>Tu plan actual</source>
        <translation>Seu plano atual</translation>
    </message>
    <message>
        <source>El que pagás</source>
        <translation>O que você paga</translation>
    </message>
    <message>
        <source>Bundle</source>
        <translation>Pacote</translation>
    </message>
    <message>
        <source>Incluye</source>
        <translation>Inclui</translation>
    </message>
    <message>
        <source>%1 por año</source>
        <translation>%1 por ano</translation>
    </message>
    <message>
        <source>%1 por mes</source>
        <translation>%1 por mês</translation>
    </message>
    <message>
        <source>nada con tarjeta</source>
        <translation>nada com cartão</translation>
    </message>
    <message>
        <source>%1, anual</source>
        <translation>%1, anual</translation>
    </message>
    <message>
        <source>%1, mensual</source>
        <translation>%1, mensal</translation>
    </message>
    <message>
        <source>Precio</source>
        <translation>Preço</translation>
    </message>
    <message>
        <source>Lo que pagás hoy</source>
        <translation>O que você paga hoje</translation>
    </message>
    <message>
        <source>Funciones</source>
        <translation>Recursos</translation>
    </message>
    <message>
        <source>Listo: plan %1 activo. En el navegador quedó abierto el pago del plan %2: cerralo sin pagar.</source>
        <translation>Pronto: plano %1 ativo. No navegador ficou aberto o pagamento do plano %2: feche-o sem pagar.</translation>
    </message>
    <message>
        <source>Pediste el cambio a %1. Va a figurar acá cuando se confirme el cobro.</source>
        <translation>Você pediu a mudança para %1. Vai aparecer aqui quando a cobrança for confirmada.</translation>
    </message>
</context>
</TS>
