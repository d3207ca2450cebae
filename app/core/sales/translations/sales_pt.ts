<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>AccessExtension</name>
    <message>
        <source>Todavía no se puede extender: la opción se habilita cerca del vencimiento.</source>
        <translation>Ainda não dá para estender: a opção é liberada perto do vencimento.</translation>
    </message>
    <message>
        <source>Pasó el plazo para extender el acceso.</source>
        <translation>O prazo para estender o acesso passou.</translation>
    </message>
    <message>
        <source>Este plan ya no ofrece extensión de acceso.</source>
        <translation>Este plano não oferece mais extensão de acesso.</translation>
    </message>
    <message>
        <source>No tenés una inscripción activa en este producto.</source>
        <translation>Você não tem uma inscrição ativa neste produto.</translation>
    </message>
    <message>
        <source>Esa opción ya no está disponible.</source>
        <translation>Essa opção não está mais disponível.</translation>
    </message>
    <message>
        <source>Ya usaste la extensión sin costo disponible.</source>
        <translation>Você já usou a extensão sem custo disponível.</translation>
    </message>
    <message>
        <source>Ya tenés una solicitud esperando respuesta.</source>
        <translation>Você já tem uma solicitação aguardando resposta.</translation>
    </message>
    <message>
        <source>Esa opción tiene costo: se paga como una compra.</source>
        <translation>Essa opção tem custo: é paga como uma compra.</translation>
    </message>
    <message>
        <source>Sin costo</source>
        <translation>Sem custo</translation>
    </message>
    <message>
        <source>No se pudo completar la operación.</source>
        <translation>Não foi possível concluir a operação.</translation>
    </message>
    <message>
        <source>No tenés permiso para esta acción.</source>
        <translation>Você não tem permissão para esta ação.</translation>
    </message>
    <message>
        <source>Necesitás verificar tu identidad (2FA) para hacer este cambio.</source>
        <translation>Você precisa verificar sua identidade (2FA) para fazer esta alteração.</translation>
    </message>
    <message>
        <source>Agregá al menos una opción de extensión.</source>
        <translation>Adicione ao menos uma opção de extensão.</translation>
    </message>
    <message>
        <source>Revisá las opciones: duración entre 1 y 1200 y precio válido.</source>
        <translation>Confira as opções: duração entre 1 e 1200 e preço válido.</translation>
    </message>
    <message>
        <source>Hasta 8 opciones por plan.</source>
        <translation>Até 8 opções por plano.</translation>
    </message>
    <message>
        <source>La ventana debe estar entre 0 y 180 días.</source>
        <translation>A janela deve estar entre 0 e 180 dias.</translation>
    </message>
    <message>
        <source>El máximo sin costo debe estar entre 1 y 50 (vacío = sin límite).</source>
        <translation>O máximo sem custo deve estar entre 1 e 50 (vazio = sem limite).</translation>
    </message>
    <message>
        <source>Esta solicitud ya fue resuelta.</source>
        <translation>Esta solicitação já foi decidida.</translation>
    </message>
</context>
<context>
    <name>AdminOrder</name>
    <message>
        <source>No tenés permisos para registrar inscripciones en esta institución.</source>
        <translation>Você não tem permissão para registrar inscrições nesta instituição.</translation>
    </message>
    <message>
        <source>El alumno seleccionado no existe.</source>
        <translation>O aluno selecionado não existe.</translation>
    </message>
    <message>
        <source>Esa persona todavía no aceptó a tu institución. Invitala desde Base de usuarios y registrá la inscripción cuando acepte.</source>
        <translation>Essa pessoa ainda não aceitou a sua instituição. Convide-a na Base de usuários e registre a inscrição quando ela aceitar.</translation>
    </message>
    <message>
        <source>El producto no existe o no pertenece a una institución.</source>
        <translation>O produto não existe ou não pertence a uma instituição.</translation>
    </message>
    <message>
        <source>Elegí exactamente un curso, un programa o un bundle.</source>
        <translation>Escolha exatamente um curso, um programa ou um pacote.</translation>
    </message>
    <message>
        <source>El producto no tiene plan de precios: solo se puede asignar como cortesía.</source>
        <translation>O produto não tem plano de preços: só pode ser dado como cortesia.</translation>
    </message>
    <message>
        <source>El producto es gratuito: no hay pago que registrar. Usá cortesía para otorgar el acceso.</source>
        <translation>O produto é gratuito: não há pagamento para registrar. Use a cortesia para dar o acesso.</translation>
    </message>
    <message>
        <source>El motivo de la cortesía es obligatorio.</source>
        <translation>O motivo da cortesia é obrigatório.</translation>
    </message>
    <message>
        <source>La duración de la cortesía es inválida.</source>
        <translation>A duração da cortesia é inválida.</translation>
    </message>
    <message>
        <source>Medio de pago inválido.</source>
        <translation>Meio de pagamento inválido.</translation>
    </message>
    <message>
        <source>Ya hay una orden de este producto que espera su pago: %1, %2. Validala en Órdenes si es lo que pagó; si no, cancelala y registrá otra.</source>
        <translation>Já há um pedido deste produto aguardando pagamento: %1, %2. Valide-o em Pedidos se for o que pagou; se não, cancele-o e registre outro.</translation>
    </message>
    <message numerus="yes">
        <source>%n alumnos tienen su acceso reservado o en pausa: lo perderían.</source>
        <translation>
            <numerusform>%n aluno tem o acesso reservado ou em pausa e o perderia.</numerusform>
            <numerusform>%n alunos têm o acesso reservado ou em pausa e o perderiam.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n compras esperan su pago: para validarlo vas a tener que asignarle un plan de nuevo.</source>
        <translation>
            <numerusform>%n compra espera o pagamento: para validá-lo você vai precisar atribuir um plano de novo.</numerusform>
            <numerusform>%n compras esperam o pagamento: para validá-lo você vai precisar atribuir um plano de novo.</numerusform>
        </translation>
    </message>
    <message>
        <source>Ya tiene acceso por más tiempo: esta cortesía no lo alargaría.</source>
        <translation>Já tem acesso por mais tempo: esta cortesia não o estenderia.</translation>
    </message>
    <message numerus="yes">
        <source>%n compras tienen un pago por validar o en proceso: se quedarían sin acceso. Validalas o cancelalas en Órdenes.</source>
        <translation>
            <numerusform>%n compra tem um pagamento a validar ou em processamento: ficaria sem acesso. Valide-a ou cancele-a em Pedidos.</numerusform>
            <numerusform>%n compras têm um pagamento a validar ou em processamento: ficariam sem acesso. Valide-as ou cancele-as em Pedidos.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n compras esperan su pago: si alguien ya transfirió, vas a tener que devolverle el pago.</source>
        <translation>
            <numerusform>%n compra espera o pagamento: se já transferiram, você vai precisar reembolsar o pagamento.</numerusform>
            <numerusform>%n compras esperam o pagamento: se alguém já transferiu, você vai precisar reembolsar o pagamento.</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>AssignableProduct</name>
    <message>
        <source>Plan &quot;%1&quot;: %2 — acceso de por vida.</source>
        <translation>Plano &quot;%1&quot;: %2 — acesso vitalício.</translation>
    </message>
    <message>
        <source>Plan &quot;%1&quot;: %2 — vigencia %3 desde el alta.</source>
        <translation>Plano &quot;%1&quot;: %2 — vigência de %3 a partir da inscrição.</translation>
    </message>
    <message>
        <source>Todavía no está a la venta: se habilita el %1.</source>
        <translation>Ainda não está à venda: abre em %1.</translation>
    </message>
    <message>
        <source>Preventa del plan &quot;%1&quot;: %2 — vigencia %3 desde el %4.</source>
        <translation>Pré-venda do plano &quot;%1&quot;: %2 — acesso por %3 a partir de %4.</translation>
    </message>
    <message>
        <source>El precio cambió mientras completabas el formulario. Revisalo y confirmá de nuevo.</source>
        <translation>O preço mudou enquanto você preenchia o formulário. Confira e confirme de novo.</translation>
    </message>
</context>
<context>
    <name>Checkout</name>
    <message>
        <source>El curso ya no está disponible.</source>
        <translation>O curso não está mais disponível.</translation>
    </message>
    <message>
        <source>Este curso no requiere pago.</source>
        <translation>Este curso não requer pagamento.</translation>
    </message>
    <message>
        <source>El programa ya no está disponible.</source>
        <translation>O programa não está mais disponível.</translation>
    </message>
    <message>
        <source>Este programa no requiere pago.</source>
        <translation>Este programa não requer pagamento.</translation>
    </message>
    <message>
        <source>El bundle ya no está disponible.</source>
        <translation>O pacote não está mais disponível.</translation>
    </message>
    <message>
        <source>Este bundle no requiere pago.</source>
        <translation>Este pacote não requer pagamento.</translation>
    </message>
    <message>
        <source>Con el plan mensual, los cursos, programas y carreras pueden durar hasta 3 meses. Para ofrecer duraciones mayores, la institución tiene que pasar al plan anual (Plan de la institución).</source>
        <translation>Com o plano mensal, os cursos, programas e cursos superiores podem durar até 3 meses. Para oferecer durações maiores, a instituição precisa passar para o plano anual (Plano da instituição).</translation>
    </message>
    <message>
        <source>No existe el acceso de por vida: toda inscripción tiene fecha de fin.</source>
        <translation>Não existe acesso vitalício: toda inscrição tem data de término.</translation>
    </message>
    <message>
        <source>Todavía no está a la venta: se habilita en su fecha de acceso.</source>
        <translation>Ainda não está à venda: será liberado na sua data de acesso.</translation>
    </message>
    <message>
        <source>La institución no tiene un plan activo: por ahora no puede vender ni inscribir.</source>
        <translation>A instituição não tem um plano ativo: por enquanto não pode vender nem inscrever.</translation>
    </message>
    <message>
        <source>Mercado Pago todavía no está habilitado en Tavello para ese país. Mientras tanto podés cobrar por transferencia.</source>
        <translation>O Mercado Pago ainda não está habilitado no Tavello para esse país. Enquanto isso, você pode cobrar por transferência.</translation>
    </message>
    <message>
        <source>Mercado Pago no opera en ese país. Cobrá por transferencia.</source>
        <translation>O Mercado Pago não opera nesse país. Cobre por transferência.</translation>
    </message>
    <message>
        <source>La institución no tiene Mercado Pago conectado.</source>
        <translation>A instituição não tem o Mercado Pago conectado.</translation>
    </message>
    <message>
        <source>La orden ya no está pendiente. Actualizá la pantalla.</source>
        <translation>O pedido não está mais pendente. Atualize a tela.</translation>
    </message>
    <message>
        <source>El producto no tiene precio.</source>
        <translation>O produto não tem preço.</translation>
    </message>
    <message>
        <source>Esa orden no es tuya.</source>
        <translation>Esse pedido não é seu.</translation>
    </message>
    <message>
        <source>Mercado Pago no respondió. Probá de nuevo en un momento.</source>
        <translation>O Mercado Pago não respondeu. Tente de novo em instantes.</translation>
    </message>
    <message>
        <source>La institución no tiene cuenta habilitada en %1.</source>
        <translation>A instituição não tem conta habilitada em %1.</translation>
    </message>
    <message>
        <source>crear la orden</source>
        <translation>criar o pedido</translation>
    </message>
    <message>
        <source>La extensión de acceso no está disponible.</source>
        <translation>A extensão de acesso não está disponível.</translation>
    </message>
    <message>
        <source>Iniciá sesión para comprar.</source>
        <translation>Entre para comprar.</translation>
    </message>
    <message>
        <source>Iniciá sesión para continuar.</source>
        <translation>Entre para continuar.</translation>
    </message>
    <message>
        <source>Este producto está en %1 y la cuenta de Mercado Pago de la institución cobra en %2.</source>
        <translation>Este produto está em %1 e a conta do Mercado Pago da instituição recebe em %2.</translation>
    </message>
    <message>
        <source>Mercado Pago no devolvió el enlace de pago.</source>
        <translation>O Mercado Pago não devolveu o link de pagamento.</translation>
    </message>
    <message>
        <source>La institución tiene el servicio suspendido por falta de pago. Un administrador puede regularizarlo en Plan de la institución.</source>
        <translation>A instituição está com o serviço suspenso por falta de pagamento. Um administrador pode regularizar em Plano da instituição.</translation>
    </message>
    <message>
        <source>La institución tiene bloqueado el acceso de esta persona: pagar no lo abre.</source>
        <translation>A instituição bloqueou o acesso desta pessoa: pagar não o libera.</translation>
    </message>
    <message>
        <source>La institución pausó este acceso: se reactiva, no se vuelve a pagar.</source>
        <translation>A instituição pausou este acesso: ele é reativado, não se paga de novo.</translation>
    </message>
    <message>
        <source>Esta persona ya tiene acceso, y pagarlo ahora no lo alarga.</source>
        <translation>Esta pessoa já tem acesso, e pagar agora não o prolonga.</translation>
    </message>
    <message>
        <source>El producto está retirado: por ahora no se abre a nadie.</source>
        <translation>O produto foi retirado: por enquanto não abre para ninguém.</translation>
    </message>
    <message>
        <source>No tiene cursos: se vende cuando los tenga.</source>
        <translation>Não tem cursos: é vendido quando tiver.</translation>
    </message>
    <message>
        <source>Ya no hay un acceso que extender.</source>
        <translation>Já não há um acesso para estender.</translation>
    </message>
</context>
<context>
    <name>Order</name>
    <message>
        <source>Programa</source>
        <translation>Programa</translation>
    </message>
    <message>
        <source>Bundle</source>
        <translation>Pacote</translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Curso</translation>
    </message>
    <message>
        <source>%1 · Extensión de acceso</source>
        <translation>%1 · Extensão de acesso</translation>
    </message>
    <message>
        <source>Transferencia bancaria</source>
        <translation>Transferência bancária</translation>
    </message>
    <message>
        <source>Pago en mostrador</source>
        <translation>Pagamento no balcão</translation>
    </message>
    <message>
        <source>Tarjeta</source>
        <translation>Cartão</translation>
    </message>
    <message>
        <source>Cortesía</source>
        <translation>Cortesia</translation>
    </message>
    <message>
        <source>Manual</source>
        <translation>Manual</translation>
    </message>
    <message>
        <source>sin pagar</source>
        <translation>não pago</translation>
    </message>
    <message>
        <source>en proceso</source>
        <translation>em processamento</translation>
    </message>
    <message>
        <source>en disputa</source>
        <translation>em disputa</translation>
    </message>
    <message>
        <source>rechazado</source>
        <translation>recusado</translation>
    </message>
    <message>
        <source>cancelado</source>
        <translation>cancelado</translation>
    </message>
    <message>
        <source>devuelto</source>
        <translation>reembolsado</translation>
    </message>
    <message>
        <source>contracargo</source>
        <translation>estornado</translation>
    </message>
</context>
<context>
    <name>OrderPayment</name>
    <message>
        <source>La orden ya no está. Actualizá la pantalla.</source>
        <translation>O pedido não está mais aí. Atualize a tela.</translation>
    </message>
    <message>
        <source>lo tenés hasta el %1, y pagando hasta el %2</source>
        <translation>você tem até %1 e, pagando, até %2</translation>
    </message>
    <message>
        <source>desde el %1</source>
        <translation>a partir de %1</translation>
    </message>
    <message>
        <source>Acceso por %1</source>
        <translation>Acesso por %1</translation>
    </message>
    <message>
        <source>No hay una cuenta a la que transferir. Si ya lo hiciste, avisá igual.</source>
        <translation>Não há conta para transferir. Se você já transferiu, avise mesmo assim.</translation>
    </message>
    <message>
        <source>Se transfiere a %1. Si ya lo hiciste a otra cuenta, avisá igual.</source>
        <translation>Transfere-se para %1. Se você já transferiu para outra conta, avise mesmo assim.</translation>
    </message>
</context>
<context>
    <name>PaymentDestination</name>
    <message>
        <source>Cuenta bancaria local</source>
        <translation>Conta bancária local</translation>
    </message>
    <message>
        <source>Cuenta bancaria internacional</source>
        <translation>Conta bancária internacional</translation>
    </message>
    <message>
        <source>Wallet multi-divisa</source>
        <translation>Carteira multimoeda</translation>
    </message>
    <message>
        <source>Argentina</source>
        <translation>Argentina</translation>
    </message>
    <message>
        <source>Brasil</source>
        <translation>Brasil</translation>
    </message>
    <message>
        <source>Estados Unidos</source>
        <translation>Estados Unidos</translation>
    </message>
    <message>
        <source>España</source>
        <translation>Espanha</translation>
    </message>
    <message>
        <source>Internacional</source>
        <translation>Internacional</translation>
    </message>
    <message>
        <source>Banco</source>
        <translation>Banco</translation>
    </message>
    <message>
        <source>Tipo de cuenta</source>
        <translation>Tipo de conta</translation>
    </message>
    <message>
        <source>Número de cuenta</source>
        <translation>Número da conta</translation>
    </message>
    <message>
        <source>Alias</source>
        <translation>Alias</translation>
    </message>
    <message>
        <source>IBAN</source>
        <translation>IBAN</translation>
    </message>
    <message>
        <source>BIC / SWIFT</source>
        <translation>BIC / SWIFT</translation>
    </message>
    <message>
        <source>Dirección del banco</source>
        <translation>Endereço do banco</translation>
    </message>
    <message>
        <source>Plataforma</source>
        <translation>Plataforma</translation>
    </message>
    <message>
        <source>Usuario o cuenta</source>
        <translation>Usuário ou conta</translation>
    </message>
    <message>
        <source>Otro</source>
        <translation>Outro</translation>
    </message>
    <message>
        <source>Otro wallet</source>
        <translation>Outra carteira</translation>
    </message>
    <message>
        <source>(Sin nombre de banco)</source>
        <translation>(Sem nome do banco)</translation>
    </message>
    <message>
        <source>CUIT o identificación fiscal</source>
        <translation>CUIT ou identificação fiscal</translation>
    </message>
    <message>
        <source>Titular</source>
        <translation>Titular</translation>
    </message>
    <message>
        <source>Tipo</source>
        <translation>Tipo</translation>
    </message>
    <message>
        <source>Moneda</source>
        <translation>Moeda</translation>
    </message>
    <message>
        <source>Notas</source>
        <translation>Notas</translation>
    </message>
</context>
<context>
    <name>Presale</name>
    <message>
        <source>Ya hay alumnos con acceso a este contenido: no se le puede poner una fecha de acceso futura.</source>
        <translation>Já há alunos com acesso a este conteúdo: não é possível definir uma data de acesso futura.</translation>
    </message>
    <message>
        <source>Solo un administrador o coordinador de la institución puede cambiarlo.</source>
        <translation>Só um administrador ou coordenador da instituição pode alterá-lo.</translation>
    </message>
    <message>
        <source>Esta acción pide la verificación en dos pasos. Activala en tu perfil.</source>
        <translation>Esta ação pede a verificação em duas etapas. Ative-a no seu perfil.</translation>
    </message>
    <message>
        <source>Ese contenido ya no existe.</source>
        <translation>Esse conteúdo não existe mais.</translation>
    </message>
    <message>
        <source>No se pudo completar. Probá de nuevo.</source>
        <translation>Não foi possível concluir. Tente de novo.</translation>
    </message>
    <message>
        <source>La moneda del plan cambió mientras tanto. Poné el precio de prelanzamiento en la moneda nueva.</source>
        <translation>A moeda do plano mudou nesse meio-tempo. Informe o preço de pré-lançamento na nova moeda.</translation>
    </message>
    <message>
        <source>Poné el precio de prelanzamiento (mayor que cero). Con un plan gratuito no hay preventa.</source>
        <translation>Informe o preço de pré-lançamento (maior que zero). Com um plano gratuito não há pré-venda.</translation>
    </message>
    <message>
        <source>Para pasar a %1 terminá antes la preventa: %2. Se termina en el Catálogo, quitando &quot;Permitir compra anticipada&quot;.</source>
        <translation>Para passar a %1, encerre antes a pré-venda: %2. Ela se encerra no Catálogo, desligando &quot;Permitir compra antecipada&quot;.</translation>
    </message>
</context>
<context>
    <name>PricingPlan</name>
    <message>
        <source>Gratis</source>
        <translation>Grátis</translation>
    </message>
    <message>
        <source>Acceso vitalicio</source>
        <translation>Acesso vitalício</translation>
    </message>
    <message>
        <source>Sincrónica</source>
        <translation>Síncrona</translation>
    </message>
    <message>
        <source>Asincrónica</source>
        <translation>Assíncrona</translation>
    </message>
    <message>
        <source>Híbrida</source>
        <translation>Híbrida</translation>
    </message>
    <message>
        <source>Presencial</source>
        <translation>Presencial</translation>
    </message>
    <message>
        <source>Online</source>
        <translation>Online</translation>
    </message>
    <message>
        <source>sin cuenta en %1</source>
        <translation>sem conta em %1</translation>
    </message>
</context>
<context>
    <name>ProductAccess</name>
    <message>
        <source>La institución</source>
        <translation>A instituição</translation>
    </message>
    <message>
        <source>Tu acceso terminó el %1</source>
        <translation>O seu acesso terminou em %1</translation>
    </message>
    <message>
        <source>Tu acceso terminó</source>
        <translation>Seu acesso terminou</translation>
    </message>
    <message>
        <source>Fue retirado y por ahora no se puede abrir</source>
        <translation>Foi retirado e por enquanto não pode ser aberto</translation>
    </message>
    <message>
        <source>%1 bloqueó tu acceso: consultale el motivo</source>
        <translation>%1 bloqueou seu acesso: pergunte o motivo</translation>
    </message>
    <message>
        <source>%1 tiene el servicio suspendido</source>
        <translation>%1 está com o serviço suspenso</translation>
    </message>
    <message>
        <source>%1 pausó tu acceso: consultale cuándo lo reactiva</source>
        <translation>%1 pausou seu acesso: pergunte quando será reativado</translation>
    </message>
    <message>
        <source>Disponible el %1</source>
        <translation>Disponível em %1</translation>
    </message>
    <message>
        <source>Se abre cuando apruebes %1</source>
        <translation>Abre quando você for aprovado em %1</translation>
    </message>
    <message>
        <source>el curso anterior</source>
        <translation>o curso anterior</translation>
    </message>
    <message>
        <source>Disponible hasta el %1</source>
        <translation>Disponível até %1</translation>
    </message>
    <message>
        <source>Sin fecha de fin</source>
        <translation>Sem data de término</translation>
    </message>
    <message>
        <source>No se pudo ver si ya aprobaste %1. Probá de nuevo.</source>
        <translation>Não foi possível ver se você já foi aprovado em %1. Tente de novo.</translation>
    </message>
</context>
<context>
    <name>ProductContents</name>
    <message>
        <source>Video</source>
        <translation>Vídeo</translation>
    </message>
    <message numerus="yes">
        <source>%n videos</source>
        <translation>
            <numerusform>%n vídeo</numerusform>
            <numerusform>%n vídeos</numerusform>
        </translation>
    </message>
    <message>
        <source>Artículo</source>
        <translation>Artigo</translation>
    </message>
    <message numerus="yes">
        <source>%n artículos</source>
        <translation>
            <numerusform>%n artigo</numerusform>
            <numerusform>%n artigos</numerusform>
        </translation>
    </message>
    <message>
        <source>Cuestionario</source>
        <translation>Questionário</translation>
    </message>
    <message numerus="yes">
        <source>%n cuestionarios</source>
        <translation>
            <numerusform>%n questionário</numerusform>
            <numerusform>%n questionários</numerusform>
        </translation>
    </message>
    <message>
        <source>Trabajo práctico</source>
        <translation>Trabalho prático</translation>
    </message>
    <message numerus="yes">
        <source>%n trabajos prácticos</source>
        <translation>
            <numerusform>%n trabalho prático</numerusform>
            <numerusform>%n trabalhos práticos</numerusform>
        </translation>
    </message>
    <message>
        <source>Descarga</source>
        <translation>Download</translation>
    </message>
    <message numerus="yes">
        <source>%n descargas</source>
        <translation>
            <numerusform>%n download</numerusform>
            <numerusform>%n downloads</numerusform>
        </translation>
    </message>
    <message>
        <source>Clase en vivo</source>
        <translation>Aula ao vivo</translation>
    </message>
    <message numerus="yes">
        <source>%n clases en vivo</source>
        <translation>
            <numerusform>%n aula ao vivo</numerusform>
            <numerusform>%n aulas ao vivo</numerusform>
        </translation>
    </message>
    <message>
        <source>Paso</source>
        <translation>Etapa</translation>
    </message>
    <message>
        <source>Capítulo %1</source>
        <translation>Capítulo %1</translation>
    </message>
    <message>
        <source>Paso %1</source>
        <translation>Etapa %1</translation>
    </message>
    <message numerus="yes">
        <source>%n pasos</source>
        <translation>
            <numerusform>%n etapa</numerusform>
            <numerusform>%n etapas</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n capítulos</source>
        <translation>
            <numerusform>%n capítulo</numerusform>
            <numerusform>%n capítulos</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Programa de %n cursos</source>
        <translation>
            <numerusform>Programa de %n curso</numerusform>
            <numerusform>Programa de %n cursos</numerusform>
        </translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Curso</translation>
    </message>
    <message numerus="yes">
        <source>%n programas</source>
        <translation>
            <numerusform>%n programa</numerusform>
            <numerusform>%n programas</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n cursos</source>
        <translation>
            <numerusform>%n curso</numerusform>
            <numerusform>%n cursos</numerusform>
        </translation>
    </message>
    <message>
        <source>Incluye %1</source>
        <translation>Inclui %1</translation>
    </message>
    <message>
        <source>Curso %1</source>
        <translation>Curso %1</translation>
    </message>
    <message numerus="yes">
        <source>%n años</source>
        <translation>
            <numerusform>%n ano</numerusform>
            <numerusform>%n anos</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n semestres</source>
        <translation>
            <numerusform>%n semestre</numerusform>
            <numerusform>%n semestres</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n cuatrimestres</source>
        <translation>
            <numerusform>%n quadrimestre</numerusform>
            <numerusform>%n quadrimestres</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n meses</source>
        <translation>
            <numerusform>%n mês</numerusform>
            <numerusform>%n meses</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n semanas</source>
        <translation>
            <numerusform>%n semana</numerusform>
            <numerusform>%n semanas</numerusform>
        </translation>
    </message>
    <message>
        <source>Grado</source>
        <translation>Graduação</translation>
    </message>
    <message>
        <source>Posgrado</source>
        <translation>Pós-graduação</translation>
    </message>
    <message>
        <source>Formación continua</source>
        <translation>Formação continuada</translation>
    </message>
    <message>
        <source>Certificación</source>
        <translation>Certificação</translation>
    </message>
    <message>
        <source>Licenciatura</source>
        <translation>Bacharelado</translation>
    </message>
    <message>
        <source>Ingeniería</source>
        <translation>Engenharia</translation>
    </message>
    <message>
        <source>Profesorado</source>
        <translation>Licenciatura</translation>
    </message>
    <message>
        <source>Tecnicatura</source>
        <translation>Curso superior de tecnologia</translation>
    </message>
    <message>
        <source>Especialización</source>
        <translation>Especialização</translation>
    </message>
    <message>
        <source>Maestría</source>
        <translation>Mestrado</translation>
    </message>
    <message>
        <source>Doctorado</source>
        <translation>Doutorado</translation>
    </message>
    <message>
        <source>Diplomatura</source>
        <translation>Aperfeiçoamento</translation>
    </message>
    <message>
        <source>Curso de posgrado</source>
        <translation>Curso de pós-graduação</translation>
    </message>
    <message>
        <source>Certificación profesional</source>
        <translation>Certificação profissional</translation>
    </message>
</context>
<context>
    <name>ProductOffer</name>
    <message>
        <source>No disponible</source>
        <translation>Indisponível</translation>
    </message>
    <message>
        <source>Sin acceso</source>
        <translation>Sem acesso</translation>
    </message>
    <message>
        <source>Ya tenés acceso</source>
        <translation>Você já tem acesso</translation>
    </message>
    <message>
        <source>Reservado</source>
        <translation>Reservado</translation>
    </message>
    <message>
        <source>Cómo inscribirme</source>
        <translation>Como me inscrever</translation>
    </message>
    <message>
        <source>Inscribirme gratis</source>
        <translation>Inscrever-me grátis</translation>
    </message>
    <message>
        <source>Comprar</source>
        <translation>Comprar</translation>
    </message>
    <message>
        <source>Reservar ahora</source>
        <translation>Reservar agora</translation>
    </message>
    <message>
        <source>Completar el pago</source>
        <translation>Concluir o pagamento</translation>
    </message>
    <message>
        <source>Pago informado</source>
        <translation>Pagamento informado</translation>
    </message>
    <message>
        <source>Avisarme</source>
        <translation>Avisar-me</translation>
    </message>
    <message>
        <source>Inscribiendo…</source>
        <translation>Inscrevendo…</translation>
    </message>
    <message>
        <source>Procesando…</source>
        <translation>Processando…</translation>
    </message>
    <message>
        <source>Reservado · Disponible el %1</source>
        <translation>Reservado · Disponível em %1</translation>
    </message>
    <message>
        <source>Disponible el %1</source>
        <translation>Disponível em %1</translation>
    </message>
    <message>
        <source>Tu acceso venció: podés renovarlo</source>
        <translation>Seu acesso venceu: você pode renová-lo</translation>
    </message>
    <message>
        <source>Podés extender tu acceso</source>
        <translation>Você pode estender seu acesso</translation>
    </message>
    <message>
        <source>Ya no está a la venta</source>
        <translation>Não está mais à venda</translation>
    </message>
    <message>
        <source>No hace falta: ya lo tenés por más tiempo</source>
        <translation>Não é preciso: você já tem por mais tempo</translation>
    </message>
    <message>
        <source>Pago en proceso</source>
        <translation>Pagamento em processo</translation>
    </message>
    <message>
        <source>No hace falta: ahora es gratis</source>
        <translation>Não precisa: agora é grátis</translation>
    </message>
    <message>
        <source>Por ahora no tiene cursos: vas a poder comprarlo cuando los tenga.</source>
        <translation>Por enquanto não tem cursos: você poderá comprá-lo quando tiver.</translation>
    </message>
    <message>
        <source>Se quedó sin cursos</source>
        <translation>Ficou sem cursos</translation>
    </message>
    <message>
        <source>Ya no tenés el acceso que ibas a extender</source>
        <translation>Você já não tem o acesso que ia estender</translation>
    </message>
    <message>
        <source>Lo tenés hasta el %1</source>
        <translation>Você o tem até %1</translation>
    </message>
    <message>
        <source>Ya no está a la venta. En Compras podés ver tu orden, y avisar si ya transferiste.</source>
        <translation>Não está mais à venda. Em Compras você pode ver seu pedido e avisar se já transferiu.</translation>
    </message>
</context>
<context>
    <name>ReleaseInfo</name>
    <message>
        <source>Ya está disponible.</source>
        <translation>Já está disponível.</translation>
    </message>
    <message>
        <source>Tenés demasiados avisos pedidos.</source>
        <translation>Você pediu avisos demais.</translation>
    </message>
    <message>
        <source>No se pudo completar. Probá de nuevo.</source>
        <translation>Não foi possível concluir. Tente de novo.</translation>
    </message>
    <message>
        <source>Gratis</source>
        <translation>Grátis</translation>
    </message>
    <message>
        <source>Preventa: %1</source>
        <translation>Pré-venda: %1</translation>
    </message>
    <message>
        <source>%1 · Al lanzamiento: %2</source>
        <translation>%1 · No lançamento: %2</translation>
    </message>
</context>
<context>
    <name>StoreCatalogue</name>
    <message>
        <source>Este enlace no es válido o el producto ya no está disponible.</source>
        <translation>Este link não é válido ou o produto não está mais disponível.</translation>
    </message>
</context>
<context>
    <name>StoreProduct</name>
    <message>
        <source>Carrera</source>
        <translation>Curso superior</translation>
    </message>
    <message>
        <source>Programa</source>
        <translation>Programa</translation>
    </message>
    <message>
        <source>Bundle</source>
        <translation>Pacote</translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Curso</translation>
    </message>
    <message>
        <source>Gratis</source>
        <translation>Grátis</translation>
    </message>
    <message>
        <source>Acceso vitalicio</source>
        <translation>Acesso vitalício</translation>
    </message>
    <message numerus="yes">
        <source>Acceso por %n años</source>
        <translation>
            <numerusform>Acesso por %n ano</numerusform>
            <numerusform>Acesso por %n anos</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Acceso por %n meses</source>
        <translation>
            <numerusform>Acesso por %n mês</numerusform>
            <numerusform>Acesso por %n meses</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Acceso por %n semanas</source>
        <translation>
            <numerusform>Acesso por %n semana</numerusform>
            <numerusform>Acesso por %n semanas</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Acceso por %n días</source>
        <translation>
            <numerusform>Acesso por %n dia</numerusform>
            <numerusform>Acesso por %n dias</numerusform>
        </translation>
    </message>
    <message>
        <source>En vivo</source>
        <translation>Ao vivo</translation>
    </message>
    <message>
        <source>A tu ritmo</source>
        <translation>No seu ritmo</translation>
    </message>
    <message>
        <source>Híbrido</source>
        <translation>Híbrido</translation>
    </message>
    <message>
        <source>Presencial</source>
        <translation>Presencial</translation>
    </message>
    <message>
        <source>Online</source>
        <translation>Online</translation>
    </message>
    <message>
        <source>Acceso de por vida</source>
        <translation>Acesso vitalício</translation>
    </message>
    <message numerus="yes">
        <source>%n años</source>
        <translation>
            <numerusform>%n ano</numerusform>
            <numerusform>%n anos</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n meses</source>
        <translation>
            <numerusform>%n mês</numerusform>
            <numerusform>%n meses</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n semanas</source>
        <translation>
            <numerusform>%n semana</numerusform>
            <numerusform>%n semanas</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n días</source>
        <translation>
            <numerusform>%n dia</numerusform>
            <numerusform>%n dias</numerusform>
        </translation>
    </message>
    <message>
        <source>Asincrónico</source>
        <translation>Assíncrono</translation>
    </message>
    <message>
        <source>Sincrónico</source>
        <translation>Síncrono</translation>
    </message>
</context>
</TS>
