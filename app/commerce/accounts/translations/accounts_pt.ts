<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>AccountChecks</name>
    <message>
        <source>Requerido</source>
        <translation>Obrigatório</translation>
    </message>
    <message>
        <source>CBU/CVU requerido</source>
        <translation>CBU/CVU obrigatório</translation>
    </message>
    <message>
        <source>El CBU/CVU debe tener 22 dígitos</source>
        <translation>O CBU/CVU deve ter 22 dígitos</translation>
    </message>
    <message>
        <source>El CBU/CVU debe contener solo dígitos</source>
        <translation>O CBU/CVU deve conter apenas dígitos</translation>
    </message>
    <message>
        <source>CBU/CVU inválido (primer dígito verificador no coincide)</source>
        <translation>CBU/CVU inválido (o primeiro dígito verificador não confere)</translation>
    </message>
    <message>
        <source>CBU/CVU inválido (segundo dígito verificador no coincide)</source>
        <translation>CBU/CVU inválido (o segundo dígito verificador não confere)</translation>
    </message>
    <message>
        <source>El CUIT/CUIL debe tener 11 dígitos</source>
        <translation>O CUIT/CUIL deve ter 11 dígitos</translation>
    </message>
    <message>
        <source>El CUIT/CUIL debe contener solo dígitos</source>
        <translation>O CUIT/CUIL deve conter apenas dígitos</translation>
    </message>
    <message>
        <source>CUIT/CUIL inválido</source>
        <translation>CUIT/CUIL inválido</translation>
    </message>
    <message>
        <source>CUIT/CUIL inválido (dígito verificador no coincide)</source>
        <translation>CUIT/CUIL inválido (o dígito verificador não confere)</translation>
    </message>
    <message>
        <source>IBAN requerido</source>
        <translation>IBAN obrigatório</translation>
    </message>
    <message>
        <source>El IBAN debe tener entre 15 y 34 caracteres</source>
        <translation>O IBAN deve ter entre 15 e 34 caracteres</translation>
    </message>
    <message>
        <source>Formato de IBAN inválido</source>
        <translation>Formato de IBAN inválido</translation>
    </message>
    <message>
        <source>El IBAN de %1 debe tener %2 caracteres</source>
        <translation>O IBAN de %1 deve ter %2 caracteres</translation>
    </message>
    <message>
        <source>IBAN inválido (checksum no coincide)</source>
        <translation>IBAN inválido (o checksum não confere)</translation>
    </message>
    <message>
        <source>BIC/SWIFT requerido</source>
        <translation>BIC/SWIFT obrigatório</translation>
    </message>
    <message>
        <source>BIC/SWIFT debe tener 8 u 11 caracteres</source>
        <translation>BIC/SWIFT deve ter 8 ou 11 caracteres</translation>
    </message>
    <message>
        <source>Formato de BIC/SWIFT inválido</source>
        <translation>Formato de BIC/SWIFT inválido</translation>
    </message>
</context>
<context>
    <name>MercadoPagoConnectionCard</name>
    <message>
        <source>Desconectar Mercado Pago</source>
        <translation>Desconectar o Mercado Pago</translation>
    </message>
    <message>
        <source>Los alumnos dejan de ver &quot;Pagar con Mercado Pago&quot;. Los pagos ya acreditados no se tocan, pero los que estén en curso (el alumno abrió el pago y todavía no pagó) ya no se confirman solos: si se pagan, los validás a mano en Órdenes. Lo mismo si conectás otra cuenta. Podés volver a conectarla cuando quieras.</source>
        <translation>Os alunos deixam de ver &quot;Pagar com Mercado Pago&quot;. Os pagamentos já creditados não mudam, mas os que estão em andamento (o aluno abriu o pagamento e ainda não pagou) já não se confirmam sozinhos: se forem pagos, você os valida à mão em Pedidos. O mesmo se conectar outra conta. Você pode conectá-la de novo quando quiser.</translation>
    </message>
    <message>
        <source>Desconectar</source>
        <translation>Desconectar</translation>
    </message>
    <message>
        <source>No se pudo ver si Mercado Pago está conectado</source>
        <translation>Não foi possível ver se o Mercado Pago está conectado</translation>
    </message>
    <message>
        <source>Cuenta %1</source>
        <translation>Conta %1</translation>
    </message>
    <message>
        <source>cobra en %1</source>
        <translation>recebe em %1</translation>
    </message>
    <message>
        <source>Los alumnos pagan con tarjeta, débito o dinero en cuenta y la inscripción se activa sola. El dinero entra directo a tu cuenta.</source>
        <translation>Os alunos pagam com cartão, débito ou saldo em conta e a inscrição se ativa sozinha. O dinheiro entra direto na sua conta.</translation>
    </message>
    <message>
        <source>Conectá la cuenta de Mercado Pago de la institución para que los alumnos paguen en línea y queden inscriptos al instante, sin confirmar transferencias a mano. El dinero entra directo a tu cuenta; Tavello no cobra comisión.</source>
        <translation>Conecte a conta do Mercado Pago da instituição para que os alunos paguem online e fiquem inscritos na hora, sem confirmar transferências à mão. O dinheiro entra direto na sua conta; o Tavello não cobra comissão.</translation>
    </message>
    <message>
        <source>Solo se ofrece en productos con precio en %1.</source>
        <translation>Só é oferecido em produtos com preço em %1.</translation>
    </message>
    <message>
        <source>Autorizá en la página de Mercado Pago que se abrió. Cuando te diga &quot;Listo&quot;, volvé y tocá &quot;Ya conecté&quot;.</source>
        <translation>Autorize na página do Mercado Pago que se abriu. Quando disser &quot;Pronto&quot;, volte e clique em &quot;Já conectei&quot;.</translation>
    </message>
    <message>
        <source>Mercado Pago no opera en tu país (por ejemplo, Bolivia). Cobrá por transferencia cargando tus datos bancarios abajo.</source>
        <translation>O Mercado Pago não opera no seu país (por exemplo, Bolívia). Receba por transferência cadastrando seus dados bancários abaixo.</translation>
    </message>
    <message>
        <source>País de la cuenta</source>
        <translation>País da conta</translation>
    </message>
    <message>
        <source>Conectar Mercado Pago</source>
        <translation>Conectar o Mercado Pago</translation>
    </message>
    <message>
        <source>Ya conecté</source>
        <translation>Já conectei</translation>
    </message>
    <message>
        <source>Cómo conectarlo</source>
        <translation>Como conectar</translation>
    </message>
</context>
<context>
    <name>MercadoPagoHelpDialog</name>
    <message>
        <source>Tené la cuenta de Mercado Pago de la institución</source>
        <translation>Tenha a conta do Mercado Pago da instituição</translation>
    </message>
    <message>
        <source>Idealmente una cuenta a nombre de la institución (no la personal de alguien del equipo), verificada y habilitada para cobrar. Funciona en: %1.</source>
        <translation>De preferência uma conta em nome da instituição (não a pessoal de alguém da equipe), verificada e habilitada para receber. Funciona em: %1.</translation>
    </message>
    <message>
        <source>Elegí el país de esa cuenta</source>
        <translation>Escolha o país dessa conta</translation>
    </message>
    <message>
        <source>En esta pantalla, en el selector de país. Tiene que ser el país donde está registrada la cuenta de Mercado Pago.</source>
        <translation>Nesta tela, no seletor de país. Tem que ser o país onde a conta do Mercado Pago está registrada.</translation>
    </message>
    <message>
        <source>Tocá &quot;Conectar Mercado Pago&quot;</source>
        <translation>Clique em &quot;Conectar o Mercado Pago&quot;</translation>
    </message>
    <message>
        <source>Se abre el navegador en la página de Mercado Pago. Iniciá sesión con la cuenta de la institución. Si ya estabas con otra cuenta abierta, cerrá esa sesión primero.</source>
        <translation>O navegador abre na página do Mercado Pago. Entre com a conta da instituição. Se já estava com outra conta aberta, saia dela primeiro.</translation>
    </message>
    <message>
        <source>Autorizá a Tavello</source>
        <translation>Autorize o Tavello</translation>
    </message>
    <message>
        <source>Mercado Pago te pide permiso para que Tavello cree cobros en tu nombre. Tavello lo usa solo para crear los cobros de tus cursos y consultar esos pagos. Podés quitar el permiso cuando quieras, desde acá (&quot;Desconectar&quot;) o desde tu cuenta de Mercado Pago.</source>
        <translation>O Mercado Pago pede permissão para que o Tavello crie cobranças em seu nome. O Tavello usa isso só para criar as cobranças dos seus cursos e consultar esses pagamentos. Você pode retirar a permissão quando quiser, daqui (&quot;Desconectar&quot;) ou da sua conta do Mercado Pago.</translation>
    </message>
    <message>
        <source>Volvé y tocá &quot;Ya conecté&quot;</source>
        <translation>Volte e clique em &quot;Já conectei&quot;</translation>
    </message>
    <message>
        <source>Cuando el navegador diga &quot;Listo: Mercado Pago quedó conectado&quot;, volvé a Tavello. El estado pasa a &quot;Conectado&quot;.</source>
        <translation>Quando o navegador disser &quot;Pronto: o Mercado Pago ficou conectado&quot;, volte ao Tavello. O estado passa a &quot;Conectado&quot;.</translation>
    </message>
    <message>
        <source>Revisá la moneda de tus precios</source>
        <translation>Confira a moeda dos seus preços</translation>
    </message>
    <message>
        <source>El botón &quot;Pagar con Mercado Pago&quot; aparece solo en los cursos y programas con precio en la moneda de tu cuenta (por ejemplo ARS para Argentina). Lo demás sigue por transferencia.</source>
        <translation>O botão &quot;Pagar com Mercado Pago&quot; aparece só nos cursos e programas com preço na moeda da sua conta (por exemplo ARS para a Argentina). O resto continua por transferência.</translation>
    </message>
    <message>
        <source>Cómo conectar Mercado Pago</source>
        <translation>Como conectar o Mercado Pago</translation>
    </message>
    <message>
        <source>Entendido</source>
        <translation>Entendi</translation>
    </message>
    <message>
        <source>Tus alumnos pagan en línea y quedan inscriptos al instante. El dinero entra directo a la cuenta de la institución: Tavello no lo toca ni cobra comisión. Mercado Pago cobra su propia comisión según tu país y plazo de acreditación.</source>
        <translation>Seus alunos pagam online e ficam inscritos na hora. O dinheiro entra direto na conta da instituição: o Tavello não toca nele nem cobra comissão. O Mercado Pago cobra a própria comissão conforme seu país e o prazo de crédito.</translation>
    </message>
    <message>
        <source>¿Tu país no tiene Mercado Pago?</source>
        <translation>Seu país não tem Mercado Pago?</translation>
    </message>
    <message>
        <source>Por ejemplo Bolivia. Cargá los datos bancarios de la institución en &quot;Agregar medio de pago&quot;: el alumno transfiere, avisa desde la app y vos confirmás el pago en Órdenes.</source>
        <translation>Por exemplo Bolívia. Cadastre os dados bancários da instituição em &quot;Adicionar meio de pagamento&quot;: o aluno transfere, avisa pelo app e você confirma o pagamento em Pedidos.</translation>
    </message>
    <message>
        <source>Si algo sale mal</source>
        <translation>Se algo der errado</translation>
    </message>
    <message>
        <source>Si un alumno pagó y no quedó inscripto (por ejemplo, porque se llenó el cupo de tu plan), la orden aparece en Órdenes con &quot;Revisar&quot;. El pago queda registrado: podés darlo de alta a mano o devolver el dinero desde Mercado Pago.</source>
        <translation>Se um aluno pagou e não ficou inscrito (por exemplo, porque o seu plano lotou), o pedido aparece em Pedidos com &quot;Revisar&quot;. O pagamento fica registrado: você pode inscrevê-lo à mão ou devolver o dinheiro pelo Mercado Pago.</translation>
    </message>
</context>
<context>
    <name>MercadoPagoState</name>
    <message>
        <source>Argentina</source>
        <translation>Argentina</translation>
    </message>
    <message>
        <source>Brasil</source>
        <translation>Brasil</translation>
    </message>
    <message>
        <source>Chile</source>
        <translation>Chile</translation>
    </message>
    <message>
        <source>Colombia</source>
        <translation>Colômbia</translation>
    </message>
    <message>
        <source>México</source>
        <translation>México</translation>
    </message>
    <message>
        <source>Perú</source>
        <translation>Peru</translation>
    </message>
    <message>
        <source>Uruguay</source>
        <translation>Uruguai</translation>
    </message>
    <message>
        <source>Otro país</source>
        <translation>Outro país</translation>
    </message>
    <message>
        <source>Mercado Pago no devolvió el enlace.</source>
        <translation>O Mercado Pago não devolveu o link.</translation>
    </message>
    <message>
        <source>No se pudo abrir el navegador.</source>
        <translation>Não foi possível abrir o navegador.</translation>
    </message>
    <message>
        <source>Todavía no figura conectado. Terminá la autorización en el navegador.</source>
        <translation>Ainda não consta como conectado. Termine a autorização no navegador.</translation>
    </message>
    <message>
        <source>Mercado Pago conectado.</source>
        <translation>Mercado Pago conectado.</translation>
    </message>
    <message>
        <source>Mercado Pago desconectado.</source>
        <translation>Mercado Pago desconectado.</translation>
    </message>
</context>
<context>
    <name>PaymentDestinationCard</name>
    <message>
        <source>Acciones</source>
        <translation>Ações</translation>
    </message>
    <message>
        <source>Editar</source>
        <translation>Editar</translation>
    </message>
    <message>
        <source>Desactivar</source>
        <translation>Desativar</translation>
    </message>
    <message>
        <source>Activar</source>
        <translation>Ativar</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Excluir</translation>
    </message>
</context>
<context>
    <name>PaymentDestinationFields</name>
    <message>
        <source>Banco / Billetera *</source>
        <translation>Banco / Carteira *</translation>
    </message>
    <message>
        <source>Banco *</source>
        <translation>Banco *</translation>
    </message>
    <message>
        <source>p. ej. Banco Galicia, Mercado Pago, Ualá</source>
        <translation>p. ex. Banco Galicia, Mercado Pago, Ualá</translation>
    </message>
    <message>
        <source>Plataforma *</source>
        <translation>Plataforma *</translation>
    </message>
    <message>
        <source>Titular *</source>
        <translation>Titular *</translation>
    </message>
    <message>
        <source>CUIT / CUIL</source>
        <translation>CUIT / CUIL</translation>
    </message>
    <message>
        <source>Identificación fiscal del titular</source>
        <translation>Identificação fiscal do titular</translation>
    </message>
    <message>
        <source>XX-XXXXXXXX-X (opcional)</source>
        <translation>XX-XXXXXXXX-X (opcional)</translation>
    </message>
    <message>
        <source>Tax ID, CUIT, EIN, NIF, etc.</source>
        <translation>Tax ID, CUIT, EIN, NIF etc.</translation>
    </message>
    <message>
        <source>Tipo de cuenta</source>
        <translation>Tipo de conta</translation>
    </message>
    <message>
        <source>CBU / CVU *</source>
        <translation>CBU / CVU *</translation>
    </message>
    <message>
        <source>22 dígitos sin espacios</source>
        <translation>22 dígitos sem espaços</translation>
    </message>
    <message>
        <source>Alias bancario</source>
        <translation>Alias bancário</translation>
    </message>
    <message>
        <source>Identificador en la plataforma *</source>
        <translation>Identificador na plataforma *</translation>
    </message>
    <message>
        <source>Email, alias, número de cuenta interno</source>
        <translation>E-mail, alias, número de conta interno</translation>
    </message>
    <message>
        <source>IBAN destino</source>
        <translation>IBAN de destino</translation>
    </message>
    <message>
        <source>IBAN *</source>
        <translation>IBAN *</translation>
    </message>
    <message>
        <source>Opcional, útil si el alumno transfiere desde Europa</source>
        <translation>Opcional, útil se o aluno transfere da Europa</translation>
    </message>
    <message>
        <source>BIC / SWIFT</source>
        <translation>BIC / SWIFT</translation>
    </message>
    <message>
        <source>BIC / SWIFT *</source>
        <translation>BIC / SWIFT *</translation>
    </message>
    <message>
        <source>Opcional</source>
        <translation>Opcional</translation>
    </message>
    <message>
        <source>Dirección del banco</source>
        <translation>Endereço do banco</translation>
    </message>
    <message>
        <source>Útil para wires SWIFT</source>
        <translation>Útil para transferências SWIFT</translation>
    </message>
    <message>
        <source>Moneda *</source>
        <translation>Moeda *</translation>
    </message>
    <message>
        <source>Parece un CVU (billetera virtual / PSP): escribí el nombre de la billetera en &quot;Banco / Billetera&quot; (p. ej. Mercado Pago, Ualá).</source>
        <translation>Parece um CVU (carteira virtual / PSP): escreva o nome da carteira em &quot;Banco / Carteira&quot; (p. ex. Mercado Pago, Ualá).</translation>
    </message>
    <message>
        <source>Banco detectado: %1</source>
        <translation>Banco detectado: %1</translation>
    </message>
    <message>
        <source>Usar</source>
        <translation>Usar</translation>
    </message>
    <message>
        <source>Notas</source>
        <translation>Notas</translation>
    </message>
    <message>
        <source>Marcar como medio principal</source>
        <translation>Marcar como meio principal</translation>
    </message>
    <message>
        <source>Solo un medio por institución puede ser principal</source>
        <translation>Só um meio por instituição pode ser o principal</translation>
    </message>
</context>
<context>
    <name>PaymentDestinationForm</name>
    <message>
        <source>Nuevo medio de pago</source>
        <translation>Novo meio de pagamento</translation>
    </message>
    <message>
        <source>Editar medio de pago</source>
        <translation>Editar meio de pagamento</translation>
    </message>
    <message>
        <source>Crear medio de pago</source>
        <translation>Criar meio de pagamento</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Salvar</translation>
    </message>
    <message>
        <source>País</source>
        <translation>País</translation>
    </message>
    <message>
        <source>Tipo</source>
        <translation>Tipo</translation>
    </message>
    <message>
        <source>Datos</source>
        <translation>Dados</translation>
    </message>
    <message>
        <source>Anterior</source>
        <translation>Voltar</translation>
    </message>
    <message>
        <source>¿En qué país está la cuenta donde recibís los pagos?</source>
        <translation>Em que país está a conta onde você recebe os pagamentos?</translation>
    </message>
    <message>
        <source>Elegí el tipo de medio para %1.</source>
        <translation>Escolha o tipo de meio para %1.</translation>
    </message>
    <message>
        <source>Disponible próximamente</source>
        <translation>Disponível em breve</translation>
    </message>
    <message>
        <source>El formulario para &quot;%1&quot; en %2 se habilita en la próxima etapa.

Por ahora podés cargar cuentas bancarias locales de Argentina.</source>
        <translation>O formulário para &quot;%1&quot; em %2 será habilitado na próxima etapa.

Por enquanto você pode cadastrar contas bancárias locais da Argentina.</translation>
    </message>
    <message>
        <source>este tipo</source>
        <translation>este tipo</translation>
    </message>
    <message>
        <source>este país</source>
        <translation>este país</translation>
    </message>
</context>
<context>
    <name>PaymentDestinationFormState</name>
    <message>
        <source>Cuenta bancaria del país seleccionado. El alumno transfiere desde un banco local.</source>
        <translation>Conta bancária do país selecionado. O aluno transfere de um banco local.</translation>
    </message>
    <message>
        <source>Cuenta para recibir transferencias internacionales (SWIFT/IBAN) desde cualquier país.</source>
        <translation>Conta para receber transferências internacionais (SWIFT/IBAN) de qualquer país.</translation>
    </message>
    <message>
        <source>Wise, Global 66, Payoneer, Revolut u otra plataforma de cuentas multi-divisa.</source>
        <translation>Wise, Global 66, Payoneer, Revolut ou outra plataforma de contas multimoeda.</translation>
    </message>
    <message>
        <source>Otro</source>
        <translation>Outro</translation>
    </message>
    <message>
        <source>actualizar el medio de pago</source>
        <translation>atualizar o meio de pagamento</translation>
    </message>
    <message>
        <source>Ya existe un medio de pago con esos datos.</source>
        <translation>Já existe um meio de pagamento com esses dados.</translation>
    </message>
    <message>
        <source>No se pudo crear el medio de pago: %1</source>
        <translation>Não foi possível criar o meio de pagamento: %1</translation>
    </message>
    <message>
        <source>No se pudo actualizar el medio de pago: %1</source>
        <translation>Não foi possível atualizar o meio de pagamento: %1</translation>
    </message>
    <message>
        <source>Medio de pago creado</source>
        <translation>Meio de pagamento criado</translation>
    </message>
    <message>
        <source>Medio de pago actualizado</source>
        <translation>Meio de pagamento atualizado</translation>
    </message>
    <message>
        <source>crear el medio de pago</source>
        <translation>criar o meio de pagamento</translation>
    </message>
</context>
<context>
    <name>PaymentDestinationsScreen</name>
    <message>
        <source>Eliminar medio de pago</source>
        <translation>Excluir meio de pagamento</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Excluir</translation>
    </message>
    <message>
        <source>Medios de pago</source>
        <translation>Meios de pagamento</translation>
    </message>
    <message>
        <source>Medios de pago habilitados para recibir transferencias de tus alumnos.</source>
        <translation>Meios de pagamento habilitados para receber transferências dos seus alunos.</translation>
    </message>
    <message>
        <source>Agregar medio de pago</source>
        <translation>Adicionar meio de pagamento</translation>
    </message>
    <message>
        <source>Cobro en línea</source>
        <translation>Cobrança online</translation>
    </message>
    <message>
        <source>Transferencia</source>
        <translation>Transferência</translation>
    </message>
    <message>
        <source>No se pudieron cargar los medios de pago</source>
        <translation>Não foi possível carregar meios de pagamento</translation>
    </message>
    <message>
        <source>Sin medios de pago</source>
        <translation>Sem meios de pagamento</translation>
    </message>
    <message>
        <source>Agregá el primero para que tus alumnos puedan transferir al inscribirse.</source>
        <translation>Adicione o primeiro para que seus alunos possam transferir ao se inscrever.</translation>
    </message>
    <message>
        <source>¿Seguro que querés eliminar &quot;%1&quot;? No se puede deshacer. Si tiene comprobantes o inscripciones asociadas, no se podrá eliminar.</source>
        <translation>Tem certeza de que deseja excluir &quot;%1&quot;? Não é possível desfazer. Se tiver comprovantes ou inscrições associadas, não será possível excluir.</translation>
    </message>
    <message>
        <source>Es tu única cuenta en %1.</source>
        <translation>É a sua única conta em %1.</translation>
    </message>
</context>
<context>
    <name>PaymentDestinationsScreenState</name>
    <message>
        <source>No hay institución activa.</source>
        <translation>Nenhuma instituição ativa.</translation>
    </message>
    <message>
        <source>actualizar el medio de pago</source>
        <translation>atualizar o meio de pagamento</translation>
    </message>
    <message>
        <source>No se pudo actualizar: %1</source>
        <translation>Não foi possível atualizar: %1</translation>
    </message>
    <message>
        <source>Medio de pago desactivado: los alumnos dejan de verlo.</source>
        <translation>Meio de pagamento desativado: os alunos deixam de vê-lo.</translation>
    </message>
    <message>
        <source>Medio de pago activado.</source>
        <translation>Meio de pagamento ativado.</translation>
    </message>
    <message>
        <source>eliminar el medio de pago</source>
        <translation>excluir o meio de pagamento</translation>
    </message>
    <message>
        <source>Medio de pago eliminado</source>
        <translation>Meio de pagamento excluído</translation>
    </message>
    <message>
        <source>No se puede eliminar este medio de pago porque tiene registros relacionados (comprobantes, inscripciones). Marcalo como inactivo en su lugar.</source>
        <translation>Não é possível excluir este meio de pagamento porque ele tem registros relacionados (comprovantes, inscrições). Marque-o como inativo.</translation>
    </message>
    <message>
        <source>No se pudo eliminar: %1</source>
        <translation>Não foi possível excluir: %1</translation>
    </message>
    <message>
        <source>Era tu única cuenta en %1.</source>
        <translation>Era a sua única conta em %1.</translation>
    </message>
</context>
</TS>
