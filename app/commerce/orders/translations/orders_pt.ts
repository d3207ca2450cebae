<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>DeskSaleDialog</name>
    <message>
        <source>Registrar inscripción presencial</source>
        <translation>Registrar inscrição presencial</translation>
    </message>
    <message>
        <source>El alumno pagó en la sucursal. Se crea una orden PENDIENTE; validala abajo (Validar pago) para inscribirlo con la vigencia del plan del producto.</source>
        <translation>O aluno pagou na unidade. É criado um pedido PENDENTE; valide-o abaixo (Validar pagamento) para inscrevê-lo com a vigência do plano do produto.</translation>
    </message>
    <message>
        <source>Registrar</source>
        <translation>Registrar</translation>
    </message>
    <message>
        <source>No se pudieron cargar los productos</source>
        <translation>Não foi possível carregar os produtos</translation>
    </message>
    <message>
        <source>Alumno existente</source>
        <translation>Aluno existente</translation>
    </message>
    <message>
        <source>Alumno nuevo</source>
        <translation>Aluno novo</translation>
    </message>
    <message>
        <source>Elegir alumno…</source>
        <translation>Escolher aluno…</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>E-mail</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Nome</translation>
    </message>
    <message>
        <source>Apellido</source>
        <translation>Sobrenome</translation>
    </message>
    <message>
        <source>Producto</source>
        <translation>Produto</translation>
    </message>
    <message>
        <source>No hay productos publicados para inscribir</source>
        <translation>Não há produtos publicados para inscrever</translation>
    </message>
    <message>
        <source>Elegir curso o programa</source>
        <translation>Escolher curso ou programa</translation>
    </message>
    <message>
        <source>Referencia / nota (opcional)</source>
        <translation>Referência / nota (opcional)</translation>
    </message>
    <message>
        <source>Nro. de recibo, caja, aclaración...</source>
        <translation>Nº do recibo, caixa, observação...</translation>
    </message>
    <message>
        <source>Elegí un alumno o creá uno nuevo.</source>
        <translation>Escolha um aluno ou crie um novo.</translation>
    </message>
    <message>
        <source>Publicá un curso o programa primero.</source>
        <translation>Publique primeiro um curso ou programa.</translation>
    </message>
    <message>
        <source>El alumno ya pagó en línea. Se crea una orden PENDIENTE; validala para inscribirlo con la vigencia del plan del producto.</source>
        <translation>O aluno já pagou online. É criado um pedido PENDENTE; valide-o para inscrevê-lo com a vigência do plano do produto.</translation>
    </message>
    <message>
        <source>Inscribir al alumno</source>
        <translation>Inscrever o aluno</translation>
    </message>
    <message>
        <source>Teléfono inválido o incompleto.</source>
        <translation>Telefone inválido ou incompleto.</translation>
    </message>
</context>
<context>
    <name>DeskSaleState</name>
    <message>
        <source>Ese email ya tiene cuenta en Tavello. Le enviamos una invitación: cuando la acepte, registrá la inscripción eligiéndolo como alumno existente.</source>
        <translation>Esse e-mail já tem conta no Tavello. Enviamos um convite: quando a pessoa aceitar, registre a inscrição escolhendo-a como aluno existente.</translation>
    </message>
    <message>
        <source>Ese email ya tiene cuenta en Tavello y quedó invitado, pero el mail no salió. Puede aceptar desde la app, en Vínculos; después registrás la inscripción.</source>
        <translation>Esse e-mail já tem conta no Tavello e foi convidado, mas o e-mail não saiu. A pessoa pode aceitar no app, em Vínculos; depois registre a inscrição.</translation>
    </message>
    <message>
        <source>Inscripción presencial registrada como orden pendiente. Validá el pago abajo para dar de alta al alumno.</source>
        <translation>Inscrição presencial registrada como pedido pendente. Valide o pagamento abaixo para inscrever o aluno.</translation>
    </message>
</context>
<context>
    <name>OrderCase</name>
    <message>
        <source>el alumno</source>
        <translation>o aluno</translation>
    </message>
    <message>
        <source>&quot;%1&quot; está retirado por Tavello: %2 no podría abrirlo. Validá el pago cuando vuelva, o cancelá la orden.</source>
        <translation>&quot;%1&quot; foi retirado pelo Tavello: %2 não poderia abri-lo. Valide o pagamento quando voltar, ou cancele o pedido.</translation>
    </message>
    <message>
        <source>%1 tiene bloqueado el acceso a tu institución: no va a poder entrar a &quot;%2&quot;. Restaurale el acceso antes de validar, o cancelá la orden.</source>
        <translation>O acesso de %1 à sua instituição está bloqueado: não vai poder entrar em “%2”. Restaure o acesso antes de confirmar, ou cancele o pedido.</translation>
    </message>
    <message>
        <source>%1 ya tiene &quot;%2&quot; por lo menos por el mismo tiempo: este pago no le da nada. Devolvéselo si lo recibiste, y cancelá la orden.</source>
        <translation>%1 já tem &quot;%2&quot; pelo menos pelo mesmo tempo: este pagamento não lhe dá nada. Reembolse-o se você o recebeu, e cancele o pedido.</translation>
    </message>
    <message>
        <source>Confirmás que tu institución ya recibió el pago de %1.</source>
        <translation>Você confirma que sua instituição já recebeu o pagamento de %1.</translation>
    </message>
    <message>
        <source>Confirmás que la transferencia de %1 ya está acreditada en la cuenta de tu institución.</source>
        <translation>Você confirma que a transferência de %1 já foi creditada na conta da sua instituição.</translation>
    </message>
    <message>
        <source>Confirmás que la transferencia de %1 con la referencia &quot;%2&quot; ya está acreditada en la cuenta de tu institución.</source>
        <translation>Você confirma que a transferência de %1 com a referência &quot;%2&quot; já foi creditada na conta da sua instituição.</translation>
    </message>
    <message>
        <source>Esto alarga el acceso de %1 a &quot;%2&quot;. ¿Continuar?</source>
        <translation>Isso prolonga o acesso de %1 a &quot;%2&quot;. Continuar?</translation>
    </message>
    <message>
        <source>Esto inscribe a %1 en &quot;%2&quot;, que se abre el %3. ¿Continuar?</source>
        <translation>Isso inscreve %1 em &quot;%2&quot;, que abre em %3. Continuar?</translation>
    </message>
    <message>
        <source>Hay un pago en línea en proceso: si se acredita, la orden se valida sola.</source>
        <translation>Há um pagamento online em processamento: se for creditado, o pedido se valida sozinho.</translation>
    </message>
    <message>
        <source>%1 informó que ya pagó.</source>
        <translation>%1 informou que já pagou.</translation>
    </message>
    <message>
        <source>%1 informó que ya pagó, con la referencia &quot;%2&quot;.</source>
        <translation>%1 informou que já pagou, com a referência &quot;%2&quot;.</translation>
    </message>
    <message>
        <source>Hay un pago en línea en proceso: si se acredita después, %1 habrá pagado de más y se lo tenés que devolver.</source>
        <translation>Há um pagamento online em processamento: se for creditado depois, %1 terá pago a mais e você terá de reembolsar.</translation>
    </message>
    <message>
        <source>%1 pagó %2 en línea por &quot;%3&quot; cuando la orden ya había vencido: no tiene el acceso.</source>
        <translation>%1 pagou %2 online por &quot;%3&quot; quando o pedido já tinha vencido: não tem o acesso.</translation>
    </message>
    <message>
        <source>%1 pagó %2 en línea por &quot;%3&quot; cuando la orden ya estaba cancelada: no tiene el acceso.</source>
        <translation>%1 pagou %2 online por &quot;%3&quot; quando o pedido já estava cancelado: não tem o acesso.</translation>
    </message>
    <message>
        <source>Devolvele el pago desde tu cuenta de Mercado Pago, o dale el tiempo que pagó como cortesía en Base de usuarios.</source>
        <translation>Reembolse pela sua conta do Mercado Pago, ou dê o tempo pago como cortesia em Base de usuários.</translation>
    </message>
    <message>
        <source>Devolvele el pago desde tu cuenta de Mercado Pago, o inscribilo y validá la orden nueva con este pago.</source>
        <translation>Reembolse pela sua conta do Mercado Pago, ou inscreva o aluno e valide o novo pedido com este pagamento.</translation>
    </message>
    <message>
        <source>Mercado Pago le devolvió el pago de %1 a %2 (%3). Si conserva el acceso a &quot;%4&quot; y no lo paga de otra forma, quitáselo en Base de usuarios.</source>
        <translation>O Mercado Pago reembolsou %1 a %2 (%3). Se a pessoa mantém o acesso a &quot;%4&quot; e não paga de outra forma, retire-o em Base de usuários.</translation>
    </message>
    <message>
        <source>Mercado Pago no aceptó el pago (%1): no se cobró nada, y no hay nada que devolver. %2 puede pagar de nuevo.</source>
        <translation>O Mercado Pago não aceitou o pagamento (%1): nada foi cobrado, e não há nada a reembolsar. %2 pode pagar de novo.</translation>
    </message>
    <message>
        <source>Mercado Pago no pudo dar por pagada esta orden (%1). Fijate en tu cuenta de Mercado Pago cuánto llegó: si son los %2, validala; si no, devolvelo y cancelá la orden.</source>
        <translation>O Mercado Pago não conseguiu dar este pedido como pago (%1). Veja na sua conta do Mercado Pago quanto chegou: se forem %2, valide o pedido; se não, reembolse e cancele o pedido.</translation>
    </message>
    <message>
        <source>Mercado Pago avisó algo de este pago (%1). Fijate en tu cuenta de Mercado Pago cómo quedó.</source>
        <translation>O Mercado Pago avisou algo sobre este pagamento (%1). Veja na sua conta do Mercado Pago como ele ficou.</translation>
    </message>
    <message>
        <source>%1 ya pagó en línea, y hay que revisar ese pago.</source>
        <translation>%1 já pagou online, e é preciso revisar esse pagamento.</translation>
    </message>
    <message>
        <source>Es el pago de %1 por &quot;%2&quot;.</source>
        <translation>É o pagamento de %1 por &quot;%2&quot;.</translation>
    </message>
    <message>
        <source>¿Cancelar la orden de %1 por &quot;%2&quot; sin inscribir al alumno? Si ya transfirió, resolvé la devolución por fuera de la plataforma.</source>
        <translation>Cancelar o pedido de %1 por &quot;%2&quot; sem inscrever o aluno? Se a transferência já foi feita, resolva o reembolso fora da plataforma.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; se quedó sin cursos: este pago no le da nada a %2. Validalo cuando los tenga, o cancelá la orden.</source>
        <translation>&quot;%1&quot; ficou sem cursos: este pagamento não dá nada a %2. Valide-o quando tiver cursos, ou cancele o pedido.</translation>
    </message>
    <message>
        <source>Este pago no le alarga nada a %1: ya no tiene el acceso a &quot;%2&quot;, o lo tiene por más tiempo. Devolvéselo si lo recibiste, y cancelá la orden.</source>
        <translation>Este pagamento não prolonga nada para %1: já não tem acesso a &quot;%2&quot;, ou o tem por mais tempo. Reembolse-o se você o recebeu, e cancele o pedido.</translation>
    </message>
    <message>
        <source>%1 ya lo tiene hasta el %2, y con este pago hasta el %3.</source>
        <translation>%1 já tem acesso até %2, e com este pagamento até %3.</translation>
    </message>
    <message>
        <source>El acceso de %1 a &quot;%2&quot; está suspendido: reactivalo antes de validar, o cancelá la orden.</source>
        <translation>O acesso de %1 a “%2” está suspenso: reative-o antes de confirmar, ou cancele o pedido.</translation>
    </message>
    <message>
        <source>Esto inscribe a %1 en &quot;%2&quot; y le da acceso inmediato. ¿Continuar?</source>
        <translation>Isto inscreve %1 em &quot;%2&quot; e dá acesso imediato. Continuar?</translation>
    </message>
    <message>
        <source>&quot;%1&quot; se eliminó: este pago no le da nada a %2. Devolvéselo si lo recibiste, y cancelá la orden.</source>
        <translation>&quot;%1&quot; foi excluído: este pagamento não dá nada a %2. Reembolse-o se você o recebeu, e cancele o pedido.</translation>
    </message>
</context>
<context>
    <name>OrdersScreen</name>
    <message>
        <source>Validar pago y dar de alta</source>
        <translation>Validar pagamento e inscrever</translation>
    </message>
    <message>
        <source>Validar y dar de alta</source>
        <translation>Validar e inscrever</translation>
    </message>
    <message>
        <source>Volver</source>
        <translation>Voltar</translation>
    </message>
    <message>
        <source>Cancelar orden</source>
        <translation>Cancelar pedido</translation>
    </message>
    <message>
        <source>Órdenes</source>
        <translation>Pedidos</translation>
    </message>
    <message>
        <source>No se pudieron cargar las órdenes</source>
        <translation>Não foi possível carregar os pedidos</translation>
    </message>
    <message>
        <source>No hay una institución activa.</source>
        <translation>Não há uma instituição ativa.</translation>
    </message>
    <message>
        <source>Sin órdenes en este estado.</source>
        <translation>Nenhum pedido neste estado.</translation>
    </message>
    <message>
        <source>Todavía no hay órdenes.</source>
        <translation>Ainda não há pedidos.</translation>
    </message>
    <message>
        <source>Seleccioná tu institución para ver sus órdenes.</source>
        <translation>Selecione sua instituição para ver os pedidos.</translation>
    </message>
    <message>
        <source>Probá con otro filtro.</source>
        <translation>Tente outro filtro.</translation>
    </message>
    <message>
        <source>Cuando un alumno compre un curso o programa tuyo por transferencia, la orden aparece acá.</source>
        <translation>Quando um aluno comprar um curso ou programa seu por transferência, o pedido aparece aqui.</translation>
    </message>
    <message>
        <source>Limpiar</source>
        <translation>Limpar</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Atualizar</translation>
    </message>
    <message>
        <source>No se pudieron leer los pedidos de arrepentimiento: corre un plazo legal</source>
        <translation>Não foi possível ler as solicitações de desistência: há um prazo legal correndo</translation>
    </message>
    <message>
        <source>Pedidos de arrepentimiento (%1)</source>
        <translation>Solicitações de desistência (%1)</translation>
    </message>
    <message>
        <source>Ver pedidos</source>
        <translation>Ver solicitações</translation>
    </message>
    <message>
        <source>Buscar importe, referencia o alumno…</source>
        <translation>Buscar valor, referência ou aluno…</translation>
    </message>
    <message>
        <source>Todas</source>
        <translation>Todos</translation>
    </message>
    <message>
        <source>Pago reportado</source>
        <translation>Pagamento informado</translation>
    </message>
    <message>
        <source>Pendientes</source>
        <translation>Pendentes</translation>
    </message>
    <message>
        <source>Pagadas</source>
        <translation>Pagos</translation>
    </message>
    <message>
        <source>Vencidas</source>
        <translation>Vencidos</translation>
    </message>
    <message>
        <source>Canceladas</source>
        <translation>Cancelados</translation>
    </message>
    <message>
        <source>Devueltas</source>
        <translation>Reembolsados</translation>
    </message>
    <message>
        <source>Importe</source>
        <translation>Valor</translation>
    </message>
    <message>
        <source>Referencia</source>
        <translation>Referência</translation>
    </message>
    <message>
        <source>Revisar: %1</source>
        <translation>Verificar: %1</translation>
    </message>
    <message>
        <source>Alumno</source>
        <translation>Aluno</translation>
    </message>
    <message>
        <source>Producto</source>
        <translation>Produto</translation>
    </message>
    <message>
        <source>Fecha</source>
        <translation>Data</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>Inscripción presencial</source>
        <translation>Inscrição presencial</translation>
    </message>
    <message>
        <source>Vence %1</source>
        <translation>Vence %1</translation>
    </message>
    <message>
        <source>Sin referencia</source>
        <translation>Sem referência</translation>
    </message>
    <message>
        <source>Cuando te llegue la transferencia, validá el pago: el alumno queda inscripto en el momento.</source>
        <translation>Quando a transferência chegar, valide o pagamento: o aluno é inscrito na hora.</translation>
    </message>
    <message>
        <source>Validar</source>
        <translation>Validar</translation>
    </message>
    <message>
        <source>Alumno sin datos de perfil</source>
        <translation>Aluno sem dados de perfil</translation>
    </message>
    <message>
        <source>Revisar pago en línea</source>
        <translation>Revisar pagamento online</translation>
    </message>
    <message>
        <source>Inscribir al alumno</source>
        <translation>Inscrever o aluno</translation>
    </message>
    <message>
        <source>Validar pago</source>
        <translation>Validar pagamento</translation>
    </message>
    <message numerus="yes">
        <source>%n pagos en línea llegaron a órdenes canceladas o vencidas</source>
        <translation>
            <numerusform>%n pagamento online chegou a um pedido cancelado ou vencido</numerusform>
            <numerusform>%n pagamentos online chegaram a pedidos cancelados ou vencidos</numerusform>
        </translation>
    </message>
    <message>
        <source>Revisar</source>
        <translation>Revisar</translation>
    </message>
    <message>
        <source>Revisar: pagada fuera de término</source>
        <translation>Revisar: pago fora do prazo</translation>
    </message>
</context>
<context>
    <name>OrdersScreenState</name>
    <message>
        <source>Orden cancelada.</source>
        <translation>Pedido cancelado.</translation>
    </message>
    <message>
        <source>Arrepentimiento aceptado. Recordá hacer la devolución.</source>
        <translation>Desistência aceita. Lembre-se de fazer o reembolso.</translation>
    </message>
    <message>
        <source>Arrepentimiento rechazado.</source>
        <translation>Desistência recusada.</translation>
    </message>
    <message>
        <source>El acceso NO se quitó: lo sostiene otra compra paga o es una extensión. Ajustalo a mano si corresponde.</source>
        <translation>O acesso NÃO foi retirado: outra compra paga o mantém ou é uma extensão. Ajuste-o manualmente se for o caso.</translation>
    </message>
    <message>
        <source>Otro admin ya lo resolvió.</source>
        <translation>Outro administrador já o resolveu.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ya no tiene plan de precios, y sin él no se sabe cuánto dura el acceso. Asignale uno en Catálogo y volvé a validar el pago.</source>
        <translation>&quot;%1&quot; não tem mais plano de preços, e sem ele não se sabe quanto dura o acesso. Atribua um no Catálogo e valide o pagamento de novo.</translation>
    </message>
    <message>
        <source>Pago validado: %1 tiene más tiempo de acceso.</source>
        <translation>Pagamento validado: %1 tem mais tempo de acesso.</translation>
    </message>
    <message>
        <source>Pago validado: %1 quedó inscripto y entra el %2.</source>
        <translation>Pagamento confirmado: %1 está inscrito e entra em %2.</translation>
    </message>
    <message>
        <source>Otro admin ya lo aceptó.</source>
        <translation>Outro administrador já aceitou.</translation>
    </message>
    <message>
        <source>Otro admin ya lo rechazó.</source>
        <translation>Outro administrador já recusou.</translation>
    </message>
    <message>
        <source>La orden cambió de estado (¿otro admin la procesó?): ahora está en &quot;%1&quot;.</source>
        <translation>O status do pedido mudou (outro administrador o processou?): agora está em “%1”.</translation>
    </message>
    <message>
        <source>Pago validado: %1 quedó inscripto.</source>
        <translation>Pagamento validado: %1 foi inscrito.</translation>
    </message>
    <message>
        <source>Arrepentimiento aceptado. Si el pago te llegó, recordá devolverlo.</source>
        <translation>Desistência aceita. Se o pagamento chegou, lembre-se de reembolsá-lo.</translation>
    </message>
</context>
<context>
    <name>WithdrawalAnswerDialog</name>
    <message>
        <source>Aceptar arrepentimiento %1</source>
        <translation>Aceitar a desistência %1</translation>
    </message>
    <message>
        <source>Rechazar arrepentimiento %1</source>
        <translation>Recusar a desistência %1</translation>
    </message>
    <message>
        <source>Solo corresponde si el pedido está fuera del plazo legal o si %1 ya empezó el curso y la ley de su país lo permite. El motivo le llega al alumno.</source>
        <translation>Só cabe se a solicitação estiver fora do prazo legal ou se %1 já começou o curso e a lei do seu país permitir. O motivo chega ao aluno.</translation>
    </message>
    <message>
        <source>La orden de %1 pasa a &quot;Devuelta&quot;. Hacé la devolución de %2 por el mismo medio de pago. Al alumno le llega el aviso.</source>
        <translation>O pedido de %1 passa a &quot;Reembolsado&quot;. Reembolse %2 pelo mesmo meio de pagamento. O aluno é avisado.</translation>
    </message>
    <message>
        <source>La orden de %1 pasa a &quot;Devuelta&quot;. Hacé la devolución por el mismo medio de pago. Al alumno le llega el aviso.</source>
        <translation>O pedido de %1 passa a &quot;Reembolsado&quot;. Faça o reembolso pelo mesmo meio de pagamento. O aluno é avisado.</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>Aceitar</translation>
    </message>
    <message>
        <source>Rechazar</source>
        <translation>Recusar</translation>
    </message>
    <message>
        <source>Volver</source>
        <translation>Voltar</translation>
    </message>
    <message>
        <source>Quitarle el acceso</source>
        <translation>Retirar o acesso</translation>
    </message>
    <message>
        <source>Nota para el alumno (opcional)</source>
        <translation>Nota para o aluno (opcional)</translation>
    </message>
    <message>
        <source>Motivo (obligatorio)</source>
        <translation>Motivo (obrigatório)</translation>
    </message>
    <message>
        <source>Para rechazar hay que escribir el motivo.</source>
        <translation>Para recusar, é preciso escrever o motivo.</translation>
    </message>
    <message>
        <source>La orden de %1 pasa a &quot;Devuelta&quot;. Nadie validó su pago de %2: fijate primero si te llegó y, si es así, devolvelo por el mismo medio. Al alumno le llega el aviso.</source>
        <translation>O pedido de %1 passa a &quot;Reembolsado&quot;. Ninguém validou o pagamento de %2: veja primeiro se ele chegou e, se chegou, reembolse-o pelo mesmo meio. O aluno é avisado.</translation>
    </message>
</context>
<context>
    <name>Withdrawals</name>
    <message>
        <source>Alumno</source>
        <translation>Aluno</translation>
    </message>
    <message>
        <source>pedido el %1</source>
        <translation>pedido em %1</translation>
    </message>
    <message>
        <source>pago confirmado el %1</source>
        <translation>pagamento confirmado em %1</translation>
    </message>
    <message>
        <source>desde la web</source>
        <translation>pela web</translation>
    </message>
    <message>
        <source>desde la app</source>
        <translation>pelo app</translation>
    </message>
    <message>
        <source>Empezó %1 de %2 pasos (%3 min de video)</source>
        <translation>Começou %1 de %2 etapas (%3 min de vídeo)</translation>
    </message>
    <message>
        <source>No empezó el contenido</source>
        <translation>Não começou o conteúdo</translation>
    </message>
    <message>
        <source>Al comprar aceptó acceso inmediato y la pérdida del arrepentimiento si empezaba</source>
        <translation>Ao comprar, aceitou o acesso imediato e a perda do direito de desistir se começasse</translation>
    </message>
    <message>
        <source>Sin constancia de las casillas del checkout</source>
        <translation>Sem registro das caixas do checkout</translation>
    </message>
    <message>
        <source>No se pudo leer cuánto usó del contenido</source>
        <translation>Não foi possível ler quanto usou do conteúdo</translation>
    </message>
    <message numerus="yes">
        <source>Pedido a los %n días del pago</source>
        <translation>
            <numerusform>Solicitada %n dia após o pagamento</numerusform>
            <numerusform>Solicitada %n dias após o pagamento</numerusform>
        </translation>
    </message>
    <message>
        <source>Al comprar aceptó el acceso desde el %1 y la pérdida del arrepentimiento si empezaba</source>
        <translation>Ao comprar, aceitou o acesso a partir de %1 e a perda do direito de desistir se começasse</translation>
    </message>
    <message>
        <source>pago sin validar</source>
        <translation>pagamento não validado</translation>
    </message>
</context>
<context>
    <name>WithdrawalsDialog</name>
    <message>
        <source>Pedidos de arrepentimiento (%1)</source>
        <translation>Solicitações de desistência (%1)</translation>
    </message>
    <message>
        <source>El alumno tiene derecho a arrepentirse dentro del plazo que fija la ley de su país. Si no empezó el curso, la devolución es del total (Términos de la tienda). La devolución la hacés vos, por el mismo medio de pago.</source>
        <translation>O aluno tem o direito de desistir no prazo fixado pela lei do seu país. Se não começou o curso, o reembolso é total (Termos da Store). Quem faz o reembolso é você, pelo mesmo meio de pagamento.</translation>
    </message>
    <message>
        <source>Motivo: %1</source>
        <translation>Motivo: %1</translation>
    </message>
    <message>
        <source>Rechazar</source>
        <translation>Recusar</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>Aceitar</translation>
    </message>
    <message>
        <source>No queda ningún pedido por responder.</source>
        <translation>Não resta nenhuma solicitação para responder.</translation>
    </message>
</context>
</TS>
