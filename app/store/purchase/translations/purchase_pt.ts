<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>AccessExtensionDialog</name>
    <message>
        <source>Extender el acceso</source>
        <translation>Estender o acesso</translation>
    </message>
    <message>
        <source>Continuar al pago</source>
        <translation>Continuar para o pagamento</translation>
    </message>
    <message>
        <source>Pedir la extensión</source>
        <translation>Pedir a extensão</translation>
    </message>
    <message>
        <source>Extender ahora</source>
        <translation>Estender agora</translation>
    </message>
    <message>
        <source>Tu acceso termina el %1.</source>
        <translation>Seu acesso termina em %1.</translation>
    </message>
    <message>
        <source>Tu acceso terminó el %1. Podés extenderlo hasta el %2.</source>
        <translation>Seu acesso terminou em %1. Você pode estendê-lo até %2.</translation>
    </message>
    <message>
        <source>Tu acceso terminó el %1.</source>
        <translation>Seu acesso terminou em %1.</translation>
    </message>
    <message>
        <source>Pediste %1 más. La institución todavía no respondió.</source>
        <translation>Você pediu mais %1. A instituição ainda não respondeu.</translation>
    </message>
    <message>
        <source>Ya la usaste.</source>
        <translation>Você já usou.</translation>
    </message>
    <message>
        <source>La institución la tiene que aprobar.</source>
        <translation>A instituição precisa aprovar.</translation>
    </message>
    <message>
        <source>Se aplica en el momento.</source>
        <translation>É aplicada na hora.</translation>
    </message>
    <message>
        <source>Ir a Compras</source>
        <translation>Ir para Compras</translation>
    </message>
    <message>
        <source>Ya tenés una extensión esperando el pago. La encontrás en Compras.</source>
        <translation>Você já tem uma extensão aguardando o pagamento. Ela está em Compras.</translation>
    </message>
    <message>
        <source>Tenés una compra de este producto sin terminar. Completala o cancelala en Compras.</source>
        <translation>Você tem uma compra deste produto não concluída. Conclua ou cancele em Compras.</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Fechar</translation>
    </message>
</context>
<context>
    <name>BuyerData</name>
    <message>
        <source>Tenés que aceptar el tratamiento de datos para continuar.</source>
        <translation>Você precisa aceitar o tratamento de dados para continuar.</translation>
    </message>
</context>
<context>
    <name>BuyerDataDialog</name>
    <message>
        <source>¿Querés recibir novedades de %1?</source>
        <translation>Quer receber novidades de %1?</translation>
    </message>
    <message>
        <source>Tus datos para la compra</source>
        <translation>Seus dados para a compra</translation>
    </message>
    <message>
        <source>%1 los necesita para inscribirte. Te los pedimos una sola vez.</source>
        <translation>%1 precisa deles para inscrever você. Pedimos uma única vez.</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Salvar</translation>
    </message>
    <message>
        <source>Guardar y continuar</source>
        <translation>Salvar e continuar</translation>
    </message>
    <message>
        <source>Documento</source>
        <translation>Documento</translation>
    </message>
    <message>
        <source>Pasaporte</source>
        <translation>Passaporte</translation>
    </message>
    <message>
        <source>Número de documento</source>
        <translation>Número do documento</translation>
    </message>
    <message>
        <source>Domicilio</source>
        <translation>Endereço</translation>
    </message>
    <message>
        <source>Ciudad</source>
        <translation>Cidade</translation>
    </message>
    <message>
        <source>Provincia</source>
        <translation>Estado ou província</translation>
    </message>
    <message>
        <source>Código postal</source>
        <translation>CEP</translation>
    </message>
    <message>
        <source>Acepto que %1 use estos datos para gestionar mi inscripción.</source>
        <translation>Aceito que %1 use estes dados para gerenciar minha inscrição.</translation>
    </message>
    <message>
        <source>Quiero recibir novedades y ofertas de %1.</source>
        <translation>Quero receber novidades e ofertas de %1.</translation>
    </message>
    <message>
        <source>Te lo preguntamos una sola vez. Tu compra sigue igual con cualquier respuesta.</source>
        <translation>Só perguntamos uma vez. Sua compra continua com qualquer resposta.</translation>
    </message>
</context>
<context>
    <name>BuyerDataState</name>
    <message>
        <source>Ingresá un teléfono válido.</source>
        <translation>Digite um telefone válido.</translation>
    </message>
    <message>
        <source>Ingresá un WhatsApp válido.</source>
        <translation>Digite um WhatsApp válido.</translation>
    </message>
    <message>
        <source>Ingresá tu número de documento.</source>
        <translation>Digite o número do seu documento.</translation>
    </message>
    <message>
        <source>Ingresá tu domicilio.</source>
        <translation>Digite seu endereço.</translation>
    </message>
    <message>
        <source>Ingresá tu ciudad.</source>
        <translation>Digite sua cidade.</translation>
    </message>
    <message>
        <source>Ingresá tu provincia.</source>
        <translation>Digite seu estado.</translation>
    </message>
    <message>
        <source>Ingresá tu código postal.</source>
        <translation>Digite seu CEP.</translation>
    </message>
    <message>
        <source>Tenés que aceptar el tratamiento de datos para continuar.</source>
        <translation>Você precisa aceitar o tratamento de dados para continuar.</translation>
    </message>
</context>
<context>
    <name>OrderPaymentState</name>
    <message>
        <source>No se pudo abrir el navegador.</source>
        <translation>Não foi possível abrir o navegador.</translation>
    </message>
    <message>
        <source>Todavía no recibimos la confirmación del pago.</source>
        <translation>Ainda não recebemos a confirmação do pagamento.</translation>
    </message>
</context>
<context>
    <name>PayeeCard</name>
    <message>
        <source>Copiar</source>
        <translation>Copiar</translation>
    </message>
    <message>
        <source>Copiamos los datos de la cuenta.</source>
        <translation>Copiamos os dados da conta.</translation>
    </message>
    <message>
        <source>Copiar %1</source>
        <translation>Copiar %1</translation>
    </message>
    <message>
        <source>Copiado: %1</source>
        <translation>Copiado: %1</translation>
    </message>
</context>
<context>
    <name>PaymentDialog</name>
    <message>
        <source>¡Pago confirmado!</source>
        <translation>Pagamento confirmado!</translation>
    </message>
    <message>
        <source>Recibimos tu aviso</source>
        <translation>Pagamento informado</translation>
    </message>
    <message>
        <source>Pagar tu compra</source>
        <translation>Pagar sua compra</translation>
    </message>
    <message>
        <source>Pagar por transferencia</source>
        <translation>Pagar por transferência</translation>
    </message>
    <message>
        <source>Pagar más tarde</source>
        <translation>Pagar mais tarde</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Fechar</translation>
    </message>
    <message>
        <source>Ya hice la transferencia</source>
        <translation>Já fiz a transferência</translation>
    </message>
    <message>
        <source>La institución va a revisar la transferencia. Te avisamos apenas confirme el pago.</source>
        <translation>A instituição vai conferir a transferência. Avisamos assim que confirmar o pagamento.</translation>
    </message>
    <message>
        <source>Tu referencia: %1</source>
        <translation>Sua referência: %1</translation>
    </message>
    <message>
        <source>Terminá el pago en tu navegador. Apenas se confirme lo vas a ver acá.</source>
        <translation>Termine o pagamento no navegador. Assim que for confirmado, você vai ver aqui.</translation>
    </message>
    <message>
        <source>Pagá con tarjeta o con dinero en cuenta. Se abre en tu navegador.</source>
        <translation>Pague com cartão ou com saldo em conta. Abre no seu navegador.</translation>
    </message>
    <message>
        <source>Abrir de nuevo</source>
        <translation>Abrir de novo</translation>
    </message>
    <message>
        <source>Pagar con Mercado Pago</source>
        <translation>Pagar com Mercado Pago</translation>
    </message>
    <message>
        <source>Ya pagué</source>
        <translation>Já paguei</translation>
    </message>
    <message>
        <source>O por transferencia</source>
        <translation>Ou por transferência</translation>
    </message>
    <message>
        <source>Transferí el importe a una de estas cuentas.</source>
        <translation>Transfira o valor para uma destas contas.</translation>
    </message>
    <message>
        <source>Transferí el importe a esta cuenta.</source>
        <translation>Transfira o valor para esta conta.</translation>
    </message>
    <message>
        <source>Tenés tiempo hasta el %1</source>
        <translation>Você tem até %1</translation>
    </message>
    <message>
        <source>Número de la transferencia (opcional)</source>
        <translation>Número da transferência (opcional)</translation>
    </message>
    <message>
        <source>Tu compra ya está en Mi formación.</source>
        <translation>Sua compra já está em Minha formação.</translation>
    </message>
    <message>
        <source>Si preferís, también podés pagar ahora.</source>
        <translation>Se preferir, você também pode pagar agora.</translation>
    </message>
    <message>
        <source>Ya no se puede pagar</source>
        <translation>Já não dá para pagar</translation>
    </message>
    <message>
        <source>Tu reserva ya está en Mi formación: se abre el %1.</source>
        <translation>Sua reserva já está em Minha formação: abre em %1.</translation>
    </message>
    <message>
        <source>La orden venció: no transfieras.</source>
        <translation>O pedido venceu: não transfira.</translation>
    </message>
    <message>
        <source>La orden se canceló: no transfieras.</source>
        <translation>O pedido foi cancelado: não transfira.</translation>
    </message>
    <message>
        <source>Si ya transferiste, no vuelvas a pagar: escribile a %1 y pasale estos datos. Si no, podés comprar de nuevo.</source>
        <translation>Se você já transferiu, não pague de novo: escreva para %1 e passe estes dados. Se não, você pode comprar de novo.</translation>
    </message>
    <message>
        <source>Si ya pagaste, escribile a %1 y pasale estos datos.</source>
        <translation>Se você já pagou, escreva para %1 e passe estes dados.</translation>
    </message>
    <message>
        <source>la institución</source>
        <translation>a instituição</translation>
    </message>
    <message>
        <source>Tu orden: %1</source>
        <translation>Seu pedido: %1</translation>
    </message>
    <message>
        <source>Contacto: %1</source>
        <translation>Contato: %1</translation>
    </message>
    <message>
        <source>Escribirle</source>
        <translation>Escrever</translation>
    </message>
    <message>
        <source>Tu pago está en proceso</source>
        <translation>Seu pagamento está em processo</translation>
    </message>
    <message>
        <source>Mercado Pago rechazó el último pago: no se te cobró. Probá con otra tarjeta o de otra forma.</source>
        <translation>O Mercado Pago recusou o último pagamento: você não foi cobrado. Tente com outro cartão ou de outra forma.</translation>
    </message>
    <message>
        <source>Mercado Pago todavía lo está revisando: no pagues de nuevo. Apenas se decida lo vas a ver acá y en Compras.</source>
        <translation>O Mercado Pago ainda está analisando: não pague de novo. Assim que for decidido, você verá aqui e em Compras.</translation>
    </message>
    <message>
        <source>Elegiste pagar en la institución.</source>
        <translation>Você escolheu pagar na instituição.</translation>
    </message>
    <message>
        <source>Tu pago llegó tarde</source>
        <translation>Seu pagamento chegou tarde</translation>
    </message>
    <message>
        <source>Pagaste cuando la orden ya no valía.</source>
        <translation>Você pagou quando o pedido já não valia.</translation>
    </message>
    <message>
        <source>Escribile a %1 para resolverlo, y pasale estos datos.</source>
        <translation>Escreva para %1 para resolver, e passe estes dados.</translation>
    </message>
    <message>
        <source>La institución ya no recibe pagos en persona.</source>
        <translation>A instituição não recebe mais pagamentos presenciais.</translation>
    </message>
    <message>
        <source>Si todavía no le pagaste, podés hacerlo ahora.</source>
        <translation>Se você ainda não pagou, pode pagar agora.</translation>
    </message>
    <message>
        <source>Si todavía no le pagaste, consultale cómo hacerlo.</source>
        <translation>Se você ainda não pagou, pergunte a ela como fazer.</translation>
    </message>
    <message>
        <source>La institución no tiene ahora una cuenta en %1: consultale cómo pagar. Si ya transferiste, avisá igual.</source>
        <translation>A instituição não tem no momento uma conta em %1: pergunte como pagar. Se você já transferiu, avise mesmo assim.</translation>
    </message>
    <message>
        <source>No transfieras. Si ya lo hiciste, avisá igual: %1 lo va a revisar.</source>
        <translation>Não transfira. Se você já transferiu, avise mesmo assim: %1 vai verificar.</translation>
    </message>
</context>
<context>
    <name>PaymentMethodDialog</name>
    <message>
        <source>¿Cómo querés pagar?</source>
        <translation>Como você quer pagar?</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancelar</translation>
    </message>
    <message>
        <source>En la institución</source>
        <translation>Na instituição</translation>
    </message>
    <message>
        <source>Reservás el lugar y pagás en persona.</source>
        <translation>Você reserva o lugar e paga pessoalmente.</translation>
    </message>
    <message>
        <source>Pagar ahora</source>
        <translation>Pagar agora</translation>
    </message>
    <message>
        <source>Te mostramos los datos para hacerlo.</source>
        <translation>Mostramos os dados para o pagamento.</translation>
    </message>
</context>
<context>
    <name>ProductPurchase</name>
    <message>
        <source>Ya estabas inscripto en este curso.</source>
        <translation>Você já estava inscrito neste curso.</translation>
    </message>
    <message>
        <source>¡Listo! Ya podés empezar el curso.</source>
        <translation>Pronto! Você já pode começar o curso.</translation>
    </message>
    <message>
        <source>Extendimos tu acceso hasta el %1.</source>
        <translation>Estendemos seu acesso até %1.</translation>
    </message>
    <message>
        <source>Enviamos tu pedido. La institución te va a responder.</source>
        <translation>Enviamos sua solicitação. A instituição vai responder.</translation>
    </message>
    <message>
        <source>Te vamos a avisar el %1.</source>
        <translation>Vamos avisar você em %1.</translation>
    </message>
    <message>
        <source>Listo, no te vamos a avisar.</source>
        <translation>Pronto, não vamos avisar.</translation>
    </message>
    <message>
        <source>Se abre el %1</source>
        <translation>Abre em %1</translation>
    </message>
    <message>
        <source>La orden es de %1, y no del importe que viste. Si no la querés, cancelala en Compras.</source>
        <translation>O pedido é de %1, e não do valor que você viu. Se não quiser, cancele em Compras.</translation>
    </message>
    <message>
        <source>Ya está disponible</source>
        <translation>Já está disponível</translation>
    </message>
    <message>
        <source>La institución ya no recibe pagos en persona. Elegí otra forma de pagar.</source>
        <translation>A instituição não recebe mais pagamentos presenciais. Escolha outra forma de pagar.</translation>
    </message>
</context>
<context>
    <name>PurchaseDialogs</name>
    <message>
        <source>Pago presencial</source>
        <translation>Pagamento presencial</translation>
    </message>
    <message>
        <source>Entendido</source>
        <translation>Entendi</translation>
    </message>
    <message>
        <source>Más tiempo con “%1”</source>
        <translation>Mais tempo com “%1”</translation>
    </message>
    <message>
        <source>Tenés tiempo hasta el %1 para acercarte a la institución y pagar.</source>
        <translation>Você tem até %1 para ir à instituição e pagar.</translation>
    </message>
    <message>
        <source>Acercate a la institución para pagar.</source>
        <translation>Vá à instituição para pagar.</translation>
    </message>
</context>
<context>
    <name>SellerTermsDialog</name>
    <message>
        <source>Antes de comprar</source>
        <translation>Antes de comprar</translation>
    </message>
    <message>
        <source>Aceptar y continuar</source>
        <translation>Aceitar e continuar</translation>
    </message>
    <message>
        <source>Vende</source>
        <translation>Vendido por</translation>
    </message>
    <message>
        <source>La institución todavía no completó sus datos legales.</source>
        <translation>A instituição ainda não completou seus dados legais.</translation>
    </message>
    <message>
        <source>Responsable de la venta</source>
        <translation>Responsável pela venda</translation>
    </message>
    <message>
        <source>%1 es responsable del contenido, el cobro y las devoluciones. Tavello brinda la plataforma.</source>
        <translation>%1 é responsável pelo conteúdo, pela cobrança e pelos reembolsos. O Tavello oferece a plataforma.</translation>
    </message>
    <message>
        <source>Acepto las condiciones de venta de %1.</source>
        <translation>Aceito as condições de venda de %1.</translation>
    </message>
    <message>
        <source>Leer los términos de la plataforma</source>
        <translation>Ler os termos da plataforma</translation>
    </message>
    <message>
        <source>Quiero que el acceso empiece apenas se confirme el pago.</source>
        <translation>Quero que o acesso comece assim que o pagamento for confirmado.</translation>
    </message>
    <message>
        <source>Sé que puedo arrepentirme dentro de los 14 días, y acepto perder ese derecho si empiezo el contenido y la ley lo permite.</source>
        <translation>Sei que posso desistir em até 14 dias, e aceito perder esse direito se eu começar o conteúdo e a lei permitir.</translation>
    </message>
    <message>
        <source>Quiero que el acceso empiece apenas se abra, el %1.</source>
        <translation>Quero que o acesso comece assim que abrir, em %1.</translation>
    </message>
</context>
<context>
    <name>SellerTermsState</name>
    <message>
        <source>Razón social</source>
        <translation>Razão social</translation>
    </message>
    <message>
        <source>Identificación fiscal</source>
        <translation>Identificação fiscal</translation>
    </message>
    <message>
        <source>País</source>
        <translation>País</translation>
    </message>
    <message>
        <source>Domicilio</source>
        <translation>Endereço</translation>
    </message>
    <message>
        <source>Contacto</source>
        <translation>Contato</translation>
    </message>
    <message>
        <source>No se pudo registrar tu aceptación. Probá de nuevo.</source>
        <translation>Não foi possível registrar sua aceitação. Tente de novo.</translation>
    </message>
    <message>
        <source>Para comprar, marcá las tres casillas.</source>
        <translation>Para comprar, marque as três caixas.</translation>
    </message>
</context>
</TS>
