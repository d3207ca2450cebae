<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>AssignContentDialog</name>
    <message>
        <source>Asignar contenido</source>
        <translation>Atribuir conteúdo</translation>
    </message>
    <message>
        <source>Asignar</source>
        <translation>Atribuir</translation>
    </message>
    <message>
        <source>La institución no tiene cursos ni programas publicados para asignar.</source>
        <translation>A instituição não tem cursos nem programas publicados para atribuir.</translation>
    </message>
    <message>
        <source>Contenido a asignar a %1:</source>
        <translation>Conteúdo a atribuir a %1:</translation>
    </message>
    <message>
        <source>Curso o programa</source>
        <translation>Curso ou programa</translation>
    </message>
    <message>
        <source>Medio de pago</source>
        <translation>Meio de pagamento</translation>
    </message>
    <message>
        <source>Transferencia bancaria</source>
        <translation>Transferência bancária</translation>
    </message>
    <message>
        <source>Pago presencial / en sucursal</source>
        <translation>Pagamento presencial / na unidade</translation>
    </message>
    <message>
        <source>Cortesía / Sin cargo</source>
        <translation>Cortesia / sem custo</translation>
    </message>
    <message>
        <source>&quot;%1&quot; no tiene plan de precios: sin precio no se puede cobrar. Asignalo como cortesía o asignale un plan al producto.</source>
        <translation>&quot;%1&quot; não tem plano de preços: sem preço não dá para cobrar. Atribua como cortesia ou dê um plano ao produto.</translation>
    </message>
    <message>
        <source>La orden nace pendiente: el acceso se otorga al validar el pago en Órdenes.</source>
        <translation>O pedido começa como pendente: o acesso é dado quando o pagamento for validado em Pedidos.</translation>
    </message>
    <message>
        <source>Sin cargo (monto $0). Elegí la vigencia del acceso:</source>
        <translation>Sem custo (valor $0). Escolha a duração do acesso:</translation>
    </message>
    <message>
        <source>Duración</source>
        <translation>Duração</translation>
    </message>
    <message>
        <source>Unidad</source>
        <translation>Unidade</translation>
    </message>
    <message>
        <source>días</source>
        <translation>dias</translation>
    </message>
    <message>
        <source>semanas</source>
        <translation>semanas</translation>
    </message>
    <message>
        <source>meses</source>
        <translation>meses</translation>
    </message>
    <message>
        <source>años</source>
        <translation>anos</translation>
    </message>
    <message>
        <source>Motivo (obligatorio)</source>
        <translation>Motivo (obrigatório)</translation>
    </message>
    <message>
        <source>Beca, convenio, compensación...</source>
        <translation>Bolsa, convênio, compensação...</translation>
    </message>
</context>
<context>
    <name>AssignContentState</name>
    <message>
        <source>No se pudo cargar el catálogo: %1</source>
        <translation>Não foi possível carregar o catálogo: %1</translation>
    </message>
    <message>
        <source>Elegí el medio de pago.</source>
        <translation>Escolha o meio de pagamento.</translation>
    </message>
    <message>
        <source>El motivo de la cortesía es obligatorio.</source>
        <translation>O motivo da cortesia é obrigatório.</translation>
    </message>
    <message>
        <source>Ingresá una duración válida (número mayor a 0).</source>
        <translation>Informe uma duração válida (número maior que 0).</translation>
    </message>
    <message>
        <source>Cortesía otorgada: %1 ya tiene acceso a &quot;%2&quot;.</source>
        <translation>Cortesia concedida: %1 já tem acesso a &quot;%2&quot;.</translation>
    </message>
    <message>
        <source>Orden creada (transferencia bancaria). El acceso se otorga al validar el pago en Órdenes.</source>
        <translation>Pedido criado (transferência bancária). O acesso é concedido ao validar o pagamento em Pedidos.</translation>
    </message>
    <message>
        <source>Orden creada (pago presencial / en sucursal). El acceso se otorga al validar el pago en Órdenes.</source>
        <translation>Pedido criado (pagamento presencial / na unidade). O acesso é concedido ao validar o pagamento em Pedidos.</translation>
    </message>
    <message>
        <source>Cortesía otorgada: %1 entra a &quot;%2&quot; el %3.</source>
        <translation>Cortesia concedida: %1 entra em “%2” em %3.</translation>
    </message>
</context>
<context>
    <name>AssignedProductRow</name>
    <message>
        <source>Inscripción %1</source>
        <translation>Inscrição: %1</translation>
    </message>
    <message>
        <source>Inscripto: %1</source>
        <translation>Inscrito: %1</translation>
    </message>
    <message>
        <source>Sin vencimiento</source>
        <translation>Sem vencimento</translation>
    </message>
    <message>
        <source>Fin: %1</source>
        <translation>Fim: %1</translation>
    </message>
    <message>
        <source>Vence: %1</source>
        <translation>Vence: %1</translation>
    </message>
    <message>
        <source>Reactivar acceso</source>
        <translation>Reativar acesso</translation>
    </message>
    <message>
        <source>Suspender acceso</source>
        <translation>Suspender acesso</translation>
    </message>
    <message>
        <source>Quitar acceso</source>
        <translation>Remover acesso</translation>
    </message>
</context>
<context>
    <name>AssignedProducts</name>
    <message>
        <source>este contenido</source>
        <translation>este conteúdo</translation>
    </message>
    <message>
        <source>Quitar acceso</source>
        <translation>Remover acesso</translation>
    </message>
    <message>
        <source>El alumno deja de acceder a &quot;%1&quot; y la inscripción queda dada de baja. Para devolverle el acceso, asignáselo de nuevo.</source>
        <translation>O aluno perde o acesso a &quot;%1&quot; e a inscrição é cancelada. Para devolver o acesso, atribua de novo.</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remover</translation>
    </message>
    <message>
        <source>Suspender acceso</source>
        <translation>Suspender acesso</translation>
    </message>
    <message>
        <source>El alumno no va a poder entrar a &quot;%1&quot; hasta que lo reactives. El plazo de acceso sigue corriendo.</source>
        <translation>O aluno não vai poder entrar em &quot;%1&quot; até você reativar. O prazo de acesso continua correndo.</translation>
    </message>
    <message>
        <source>Suspender</source>
        <translation>Suspender</translation>
    </message>
    <message>
        <source>Reactivar acceso</source>
        <translation>Reativar acesso</translation>
    </message>
    <message>
        <source>El alumno vuelve a acceder a &quot;%1&quot; hasta su fecha de fin.</source>
        <translation>O aluno volta a acessar &quot;%1&quot; até a data de fim.</translation>
    </message>
    <message>
        <source>Reactivar</source>
        <translation>Reativar</translation>
    </message>
    <message>
        <source>Motivo (opcional, no lo ve el alumno)</source>
        <translation>Motivo (opcional, o aluno não vê)</translation>
    </message>
    <message>
        <source>Contenido asignado</source>
        <translation>Conteúdo atribuído</translation>
    </message>
    <message>
        <source>Asignar contenido</source>
        <translation>Atribuir conteúdo</translation>
    </message>
    <message>
        <source>Cursos activos</source>
        <translation>Cursos ativos</translation>
    </message>
    <message>
        <source>Este alumno no tiene cursos activos en la institución.</source>
        <translation>Este aluno não tem cursos ativos na instituição.</translation>
    </message>
    <message>
        <source>Cursos finalizados</source>
        <translation>Cursos finalizados</translation>
    </message>
    <message>
        <source>La inscripción en &quot;%1&quot; queda dada de baja, pero el alumno sigue accediendo por &quot;%2&quot;.</source>
        <translation>A inscrição em &quot;%1&quot; é cancelada, mas o aluno continua tendo acesso por &quot;%2&quot;.</translation>
    </message>
    <message>
        <source>La inscripción en &quot;%1&quot; queda suspendida, pero el alumno sigue accediendo por &quot;%2&quot;.</source>
        <translation>A inscrição em &quot;%1&quot; fica suspensa, mas o aluno continua tendo acesso por &quot;%2&quot;.</translation>
    </message>
</context>
<context>
    <name>StudentActionsButton</name>
    <message>
        <source>Volver a sumar a la institución</source>
        <translation>Voltar a incluir na instituição</translation>
    </message>
    <message>
        <source>Restaurar acceso a la formación</source>
        <translation>Restaurar acesso à formação</translation>
    </message>
    <message>
        <source>Motivo</source>
        <translation>Motivo</translation>
    </message>
    <message>
        <source>Mínimo %1 caracteres. Queda registrado.</source>
        <translation>Mínimo de %1 caracteres. Fica registrado.</translation>
    </message>
    <message>
        <source>Acciones</source>
        <translation>Ações</translation>
    </message>
    <message>
        <source>Bloquear acceso a la formación</source>
        <translation>Bloquear acesso à formação</translation>
    </message>
    <message>
        <source>%1 pierde el acceso a los cursos, programas y carreras de esta institución hasta que lo restaures. Sus compras no se borran.</source>
        <translation>%1 perde o acesso aos cursos, programas e cursos superiores desta instituição até você restaurar. As compras não são apagadas.</translation>
    </message>
    <message>
        <source>Bloquear</source>
        <translation>Bloquear</translation>
    </message>
    <message>
        <source>%1 recupera el acceso a lo que compró en esta institución y vuelve a figurar en Usuarios.</source>
        <translation>%1 recupera o acesso ao que comprou nesta instituição e volta a aparecer em Usuários.</translation>
    </message>
    <message>
        <source>%1 recupera el acceso a lo que compró en esta institución.</source>
        <translation>%1 recupera o acesso ao que comprou nesta instituição.</translation>
    </message>
    <message>
        <source>Restaurar</source>
        <translation>Restaurar</translation>
    </message>
    <message>
        <source>Quitar de la institución</source>
        <translation>Remover da instituição</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remover</translation>
    </message>
    <message>
        <source>%1 pierde el acceso a todo lo que compró en esta institución y deja de figurar en Usuarios. Su cuenta no se borra. Para revertirlo, agregá su email en la base de usuarios.</source>
        <translation>%1 perde o acesso a tudo o que comprou nesta instituição e deixa de aparecer em Usuários. A conta não é apagada. Para reverter, adicione o e-mail da pessoa à base de usuários.</translation>
    </message>
</context>
<context>
    <name>StudentCertificatesTab</name>
    <message>
        <source>Certificados</source>
        <translation>Certificados</translation>
    </message>
    <message>
        <source>Agregar certificado</source>
        <translation>Adicionar certificado</translation>
    </message>
    <message>
        <source>Se otorgan solos según el certificado de cada curso, programa o bundle. Acá podés emitirlos a mano o cargar uno de otra entidad (archivo o enlace a su portal). El alumno los ve en Certificados.</source>
        <translation>São concedidos automaticamente conforme o certificado de cada curso, programa ou pacote. Aqui você pode emiti-los à mão ou carregar um de outra entidade (arquivo ou link do portal). O aluno os vê em Certificados.</translation>
    </message>
    <message>
        <source>No se pudieron leer los certificados</source>
        <translation>Não foi possível ler os certificados</translation>
    </message>
    <message>
        <source>Este alumno todavía no tiene certificados en tu institución</source>
        <translation>Este aluno ainda não tem certificados na sua instituição</translation>
    </message>
</context>
<context>
    <name>StudentDataEditDialog</name>
    <message>
        <source>Editar datos de la ficha</source>
        <translation>Editar dados da ficha</translation>
    </message>
    <message>
        <source>Estás editando la copia de TU institución. El perfil global de Tavello del alumno no se modifica.</source>
        <translation>Você está editando a cópia da SUA instituição. O perfil global do aluno no Tavello não é alterado.</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Salvar</translation>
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
        <source>Teléfono de contacto</source>
        <translation>Telefone de contato</translation>
    </message>
    <message>
        <source>WhatsApp de contacto (no verificado)</source>
        <translation>WhatsApp de contato (não verificado)</translation>
    </message>
    <message>
        <source>Dirección</source>
        <translation>Endereço</translation>
    </message>
    <message>
        <source>Localidad</source>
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
        <source>Tipo</source>
        <translation>Tipo</translation>
    </message>
    <message>
        <source>Nº de identificación</source>
        <translation>Nº de identificação</translation>
    </message>
</context>
<context>
    <name>StudentDataState</name>
    <message>
        <source>No se pudieron guardar los datos: %1</source>
        <translation>Não foi possível salvar os dados: %1</translation>
    </message>
    <message>
        <source>Datos de la ficha guardados.</source>
        <translation>Dados da ficha salvos.</translation>
    </message>
    <message>
        <source>No se pudieron guardar los datos: no tenés permiso, o la ficha ya no existe.</source>
        <translation>Não foi possível salvar os dados: você não tem permissão, ou a ficha não existe mais.</translation>
    </message>
    <message>
        <source>Exportar datos del alumno</source>
        <translation>Exportar dados do aluno</translation>
    </message>
    <message>
        <source>Datos exportados (sin biométricos).</source>
        <translation>Dados exportados (sem biométricos).</translation>
    </message>
    <message>
        <source>No se pudo exportar:</source>
        <translation>Não foi possível exportar:</translation>
    </message>
    <message>
        <source>No se pudieron cargar los datos de la ficha: %1</source>
        <translation>Não foi possível carregar os dados da ficha: %1</translation>
    </message>
    <message>
        <source>Falta el número.</source>
        <translation>Falta o número.</translation>
    </message>
</context>
<context>
    <name>StudentDataTab</name>
    <message>
        <source>Datos de la institución</source>
        <translation>Dados da instituição</translation>
    </message>
    <message>
        <source>Exportar CSV</source>
        <translation>Exportar CSV</translation>
    </message>
    <message>
        <source>Editar</source>
        <translation>Editar</translation>
    </message>
    <message>
        <source>Copia de tu institución (capturada en la primera compra o cargada por el personal). Editarla no modifica el perfil global de Tavello del alumno. La exportación nunca incluye datos biométricos.</source>
        <translation>Cópia da sua instituição (obtida na primeira compra ou cadastrada pela equipe). Editá-la não altera o perfil global do aluno no Tavello. A exportação nunca inclui dados biométricos.</translation>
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
        <source>Email</source>
        <translation>E-mail</translation>
    </message>
    <message>
        <source>Teléfono de contacto</source>
        <translation>Telefone de contato</translation>
    </message>
    <message>
        <source>WhatsApp de contacto</source>
        <translation>WhatsApp de contato</translation>
    </message>
    <message>
        <source>%1  (declarado, no verificado)</source>
        <translation>%1  (declarado, não verificado)</translation>
    </message>
    <message>
        <source>Dirección</source>
        <translation>Endereço</translation>
    </message>
    <message>
        <source>Localidad</source>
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
        <source>Identificación</source>
        <translation>Identificação</translation>
    </message>
    <message>
        <source>Sin cargar</source>
        <translation>Não informado</translation>
    </message>
    <message>
        <source>Consentimientos</source>
        <translation>Consentimentos</translation>
    </message>
    <message>
        <source>No se pudieron leer los consentimientos</source>
        <translation>Não foi possível ler os consentimentos</translation>
    </message>
    <message>
        <source>Tratamiento de datos</source>
        <translation>Tratamento de dados</translation>
    </message>
    <message>
        <source>Sin registro</source>
        <translation>Sem registro</translation>
    </message>
    <message>
        <source>Marketing</source>
        <translation>Marketing</translation>
    </message>
    <message>
        <source>Sin decisión registrada</source>
        <translation>Nenhuma decisão registrada</translation>
    </message>
</context>
<context>
    <name>StudentProfile</name>
    <message>
        <source>No se encontró el perfil del alumno.</source>
        <translation>O perfil do aluno não foi encontrado.</translation>
    </message>
</context>
<context>
    <name>StudentProfileScreen</name>
    <message>
        <source>Alumno</source>
        <translation>Aluno</translation>
    </message>
    <message>
        <source>Volver a Usuarios</source>
        <translation>Voltar a Usuários</translation>
    </message>
    <message>
        <source>Motivo: %1</source>
        <translation>Motivo: %1</translation>
    </message>
    <message>
        <source>Desde %1</source>
        <translation>Desde %1</translation>
    </message>
    <message>
        <source>Por %1</source>
        <translation>Por %1</translation>
    </message>
    <message>
        <source>No se pudo leer el estado.</source>
        <translation>Não foi possível ler o estado.</translation>
    </message>
    <message>
        <source>Cursos y suscripciones</source>
        <translation>Cursos e assinaturas</translation>
    </message>
    <message>
        <source>Datos</source>
        <translation>Dados</translation>
    </message>
    <message>
        <source>Historial</source>
        <translation>Histórico</translation>
    </message>
    <message>
        <source>Historial de actividad</source>
        <translation>Histórico de atividade</translation>
    </message>
    <message>
        <source>El historial de actividad del alumno estará disponible próximamente.</source>
        <translation>O histórico de atividade do aluno estará disponível em breve.</translation>
    </message>
    <message>
        <source>No se pudo cargar el detalle del alumno</source>
        <translation>Não foi possível carregar os detalhes do aluno</translation>
    </message>
    <message>
        <source>Certificados</source>
        <translation>Certificados</translation>
    </message>
</context>
<context>
    <name>StudentProfileScreenState</name>
    <message>
        <source>Acceso quitado.</source>
        <translation>Acesso removido.</translation>
    </message>
    <message>
        <source>Acceso suspendido.</source>
        <translation>Acesso suspenso.</translation>
    </message>
    <message>
        <source>Acceso reactivado.</source>
        <translation>Acesso reativado.</translation>
    </message>
    <message>
        <source>Acceso desde</source>
        <translation>Acesso a partir de</translation>
    </message>
    <message>
        <source>Acceso hasta</source>
        <translation>Acesso até</translation>
    </message>
    <message>
        <source>sin vencimiento</source>
        <translation>sem vencimento</translation>
    </message>
    <message>
        <source>ya mismo</source>
        <translation>já</translation>
    </message>
</context>
<context>
    <name>StudentStandingState</name>
    <message>
        <source>Alumno quitado de la institución.</source>
        <translation>Aluno removido da instituição.</translation>
    </message>
    <message>
        <source>Acceso a la formación bloqueado.</source>
        <translation>Acesso à formação bloqueado.</translation>
    </message>
    <message>
        <source>Acceso restaurado.</source>
        <translation>Acesso restaurado.</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
</context>
</TS>
