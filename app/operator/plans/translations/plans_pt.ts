<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>InstitutionBillingCard</name>
    <message>
        <source>Facturación del plan</source>
        <translation>Faturamento do plano</translation>
    </message>
    <message>
        <source>No se pudo leer la facturación</source>
        <translation>Não foi possível ler o faturamento</translation>
    </message>
    <message>
        <source>Plan asignado a mano. Con la fecha cargada, 7 días después del vencimiento la institución se suspende sola. Mensual admite cursos, programas y carreras de hasta 3 meses.</source>
        <translation>Plano atribuído manualmente. Com a data informada, a instituição é suspensa automaticamente 7 dias após o vencimento. O mensal admite cursos, programas e cursos superiores de até 3 meses.</translation>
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
        <source>Pagado hasta…</source>
        <translation>Pago até…</translation>
    </message>
    <message>
        <source>Pagado hasta (inclusive)</source>
        <translation>Pago até (inclusive)</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Salvar</translation>
    </message>
    <message>
        <source>Suspender la institución</source>
        <translation>Suspender a instituição</translation>
    </message>
    <message>
        <source>Pasaron más de 7 días desde esa fecha: la institución se suspende apenas la guardes.</source>
        <translation>Passaram mais de 7 dias desde essa data: a instituição é suspensa assim que você salvar.</translation>
    </message>
    <message>
        <source>Guardar y suspender</source>
        <translation>Salvar e suspender</translation>
    </message>
    <message>
        <source>Paga el plan %1, pero tiene asignado otro: valen los límites del asignado, y la tarjeta sigue pagando %1.</source>
        <translation>Paga o plano %1, mas tem outro atribuído: valem os limites do atribuído, e o cartão continua pagando %1.</translation>
    </message>
</context>
<context>
    <name>InstitutionBillingState</name>
    <message>
        <source>anual</source>
        <translation>anual</translation>
    </message>
    <message>
        <source>mensual</source>
        <translation>mensal</translation>
    </message>
    <message>
        <source>Paga con tarjeta por Stripe (%1, estado: %2). El período lo maneja Stripe; último período cobrado hasta el %3.</source>
        <translation>Paga com cartão pelo Stripe (%1, status: %2). O Stripe controla o período; último período cobrado até %3.</translation>
    </message>
    <message>
        <source>Paga con tarjeta por Stripe (%1, estado: %2). El período lo maneja Stripe.</source>
        <translation>Paga com cartão pelo Stripe (%1, status: %2). O Stripe controla o período.</translation>
    </message>
    <message>
        <source>SUSPENDIDA desde el %1</source>
        <translation>SUSPENSA desde %1</translation>
    </message>
    <message>
        <source>SUSPENDIDA</source>
        <translation>SUSPENSA</translation>
    </message>
    <message>
        <source>alumnos hasta el %1</source>
        <translation>alunos até %1</translation>
    </message>
    <message>
        <source>ARCHIVADA</source>
        <translation>ARQUIVADA</translation>
    </message>
    <message>
        <source>se archiva el %1</source>
        <translation>será arquivada em %1</translation>
    </message>
    <message>
        <source>Tiene publicados cursos, programas o carreras de más de 3 meses: solo puede ser anual.</source>
        <translation>Tem cursos, programas ou cursos superiores publicados com mais de 3 meses: só pode ser anual.</translation>
    </message>
    <message>
        <source>La institución paga por Stripe: el período lo maneja Stripe.</source>
        <translation>A instituição paga pelo Stripe: o Stripe controla o período.</translation>
    </message>
    <message>
        <source>Solo un operador puede hacer esto.</source>
        <translation>Só o operador da plataforma pode fazer isto.</translation>
    </message>
    <message>
        <source>Elegí la fecha &quot;pagado hasta&quot;.</source>
        <translation>Escolha a data &quot;pago até&quot;.</translation>
    </message>
    <message>
        <source>Facturación guardada: %1, pagado hasta el %2.</source>
        <translation>Faturamento salvo: %1, pago até %2.</translation>
    </message>
</context>
<context>
    <name>InstitutionPlanTab</name>
    <message>
        <source>Error al cargar el catálogo de planes</source>
        <translation>Erro ao carregar o catálogo de planos</translation>
    </message>
    <message>
        <source>Plan Operadora</source>
        <translation>Plano Operadora</translation>
    </message>
    <message>
        <source>Esta institución opera la plataforma Tavello. El plan Operadora solo se asigna desde la base de datos y no se puede modificar desde acá.</source>
        <translation>Esta instituição opera a plataforma Tavello. O plano Operadora só é atribuído no banco de dados e não pode ser alterado aqui.</translation>
    </message>
    <message>
        <source>Plan actual: %1</source>
        <translation>Plano atual: %1</translation>
    </message>
    <message>
        <source>Cambiar plan a:</source>
        <translation>Mudar plano para:</translation>
    </message>
    <message>
        <source>%1 (%2)  ·  %3</source>
        <translation>%1 (%2)  ·  %3</translation>
    </message>
    <message>
        <source>Sin plan (quitar plan)</source>
        <translation>Sem plano (remover plano)</translation>
    </message>
    <message>
        <source>Congela la gestión del admin hasta asignar un plan nuevo. Alumnos y datos intactos.</source>
        <translation>Congela a gestão do administrador até atribuir um novo plano. Alunos e dados intactos.</translation>
    </message>
    <message>
        <source>Comparación</source>
        <translation>Comparação</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancelar</translation>
    </message>
    <message>
        <source>Aplicar cambio de plan</source>
        <translation>Aplicar mudança de plano</translation>
    </message>
    <message>
        <source>Quitar plan</source>
        <translation>Remover plano</translation>
    </message>
    <message>
        <source>Confirmar cambio de plan</source>
        <translation>Confirmar mudança de plano</translation>
    </message>
    <message>
        <source>Aplicar</source>
        <translation>Aplicar</translation>
    </message>
    <message>
        <source>Alguien más cambió el plan mientras tanto. Revisalo antes de cambiarlo.</source>
        <translation>Outra pessoa alterou o plano enquanto isso. Revise-o antes de alterá-lo.</translation>
    </message>
    <message>
        <source>La tabla tvlo_plans está vacía</source>
        <translation>A tabela tvlo_plans está vazia</translation>
    </message>
    <message>
        <source>Corré la migración 20260703170000_tvlo_plans.sql en el SQL Editor de Supabase para crear y seedear el catálogo.</source>
        <translation>Execute a migração 20260703170000_tvlo_plans.sql no SQL Editor do Supabase para criar e preencher o catálogo.</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Tentar de novo</translation>
    </message>
    <message>
        <source>Todas las funciones están habilitadas.</source>
        <translation>Todos os recursos estão habilitados.</translation>
    </message>
    <message>
        <source>Funciones incluidas</source>
        <translation>Recursos incluídos</translation>
    </message>
</context>
<context>
    <name>PlanCatalogueCard</name>
    <message>
        <source>INACTIVO</source>
        <translation>INATIVO</translation>
    </message>
    <message>
        <source>Editar</source>
        <translation>Editar</translation>
    </message>
    <message>
        <source>Editar %1</source>
        <translation>Editar %1</translation>
    </message>
    <message>
        <source>Mensual: %1   ·   Anual (por mes): %2</source>
        <translation>Mensal: %1   ·   Anual (por mês): %2</translation>
    </message>
</context>
<context>
    <name>PlanCatalogueScreen</name>
    <message>
        <source>Planes de la plataforma</source>
        <translation>Planos da plataforma</translation>
    </message>
    <message>
        <source>Catálogo comercial de la plataforma. Cuota vacía = ilimitado; precio 0 = personalizado.</source>
        <translation>Catálogo comercial da plataforma. Limite vazio = ilimitado; preço 0 = personalizado.</translation>
    </message>
    <message>
        <source>Error al cargar los planes</source>
        <translation>Erro ao carregar os planos</translation>
    </message>
    <message>
        <source>Sincronizar precios con Stripe</source>
        <translation>Sincronizar preços com o Stripe</translation>
    </message>
    <message>
        <source>Plan %1 actualizado.</source>
        <translation>Plano %1 atualizado.</translation>
    </message>
    <message>
        <source>Precios en Stripe</source>
        <translation>Preços no Stripe</translation>
    </message>
    <message>
        <source>No hubo precios para sincronizar.</source>
        <translation>Não houve preços para sincronizar.</translation>
    </message>
    <message>
        <source>No se pudieron sincronizar los precios</source>
        <translation>Não foi possível sincronizar os preços</translation>
    </message>
    <message>
        <source>No hay planes</source>
        <translation>Não há planos</translation>
    </message>
    <message>
        <source>El catálogo de planes de la plataforma está vacío. Los planes nuevos se crean en la base de datos.</source>
        <translation>O catálogo de planos da plataforma está vazio. Os planos novos são criados no banco de dados.</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Tentar de novo</translation>
    </message>
</context>
<context>
    <name>PlanCatalogueScreenState</name>
    <message>
        <source>Admins %1 · Coordinadores %2 · Instructores %3 · Cursos %4 · Alumnos %5 · Video %6 GB · Archivos %7 GB</source>
        <translation>Administradores %1 · Coordenadores %2 · Instrutores %3 · Cursos %4 · Alunos %5 · Vídeo %6 GB · Arquivos %7 GB</translation>
    </message>
    <message>
        <source>%1: sin precio en línea</source>
        <translation>%1: sem preço online</translation>
    </message>
    <message>
        <source>anual</source>
        <translation>anual</translation>
    </message>
    <message>
        <source>mensual</source>
        <translation>mensal</translation>
    </message>
    <message>
        <source>creado</source>
        <translation>criado</translation>
    </message>
    <message>
        <source>reemplazado</source>
        <translation>substituído</translation>
    </message>
    <message>
        <source>sin cambios</source>
        <translation>sem alterações</translation>
    </message>
    <message>
        <source>Solo un operador puede hacer esto.</source>
        <translation>Só o operador da plataforma pode fazer isto.</translation>
    </message>
    <message>
        <source>Stripe rechazó la operación. Probá de nuevo en unos minutos.</source>
        <translation>O Stripe recusou a operação. Tente de novo em alguns minutos.</translation>
    </message>
    <message>
        <source>%1 %2: %3 (%4)</source>
        <translation>%1 %2: %3 (%4)</translation>
    </message>
</context>
<context>
    <name>PlanChangeState</name>
    <message>
        <source>Sin plan</source>
        <translation>Sem plano</translation>
    </message>
    <message>
        <source>Alumnos ilimitados</source>
        <translation>Alunos ilimitados</translation>
    </message>
    <message>
        <source>Hasta %1 alumnos</source>
        <translation>Até %1 alunos</translation>
    </message>
    <message>
        <source>, almacenamiento ilimitado</source>
        <translation>, armazenamento ilimitado</translation>
    </message>
    <message>
        <source>, %1 GB video</source>
        <translation>, %1 GB de vídeo</translation>
    </message>
    <message>
        <source>Administradores</source>
        <translation>Administradores</translation>
    </message>
    <message>
        <source>Coordinadores</source>
        <translation>Coordenadores</translation>
    </message>
    <message>
        <source>Instructores</source>
        <translation>Instrutores</translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation>Cursos</translation>
    </message>
    <message>
        <source>Alumnos</source>
        <translation>Alunos</translation>
    </message>
    <message>
        <source>Almacenamiento de video</source>
        <translation>Armazenamento de vídeo</translation>
    </message>
    <message>
        <source>Almacenamiento de archivos</source>
        <translation>Armazenamento de arquivos</translation>
    </message>
    <message>
        <source>Ilimitado</source>
        <translation>Ilimitado</translation>
    </message>
    <message>
        <source>%1 GB</source>
        <translation>%1 GB</translation>
    </message>
    <message>
        <source>Funciones</source>
        <translation>Recursos</translation>
    </message>
    <message>
        <source>Vas a cambiar el plan de %1 de %2 a %3. Los contenidos y alumnos se mantienen; los límites y funciones se ajustan al nuevo plan. ¿Continuar?</source>
        <translation>Você vai mudar o plano de %1 de %2 para %3. Os conteúdos e alunos são mantidos; os limites e recursos se ajustam ao novo plano. Continuar?</translation>
    </message>
    <message>
        <source>Plan quitado — la institución quedó sin plan.</source>
        <translation>Plano removido: a instituição ficou sem plano.</translation>
    </message>
    <message>
        <source>Plan actualizado a %1</source>
        <translation>Plano atualizado para %1</translation>
    </message>
    <message>
        <source>Vas a dejar a %1 sin plan (%2 → Sin plan). El admin pierde gestión (secciones bloqueadas), los cursos dejan de venderse y de poder publicarse, los alumnos inscriptos conservan acceso. Los datos no se borran; al asignar un plan todo vuelve. ¿Continuar?</source>
        <translation>Você vai deixar %1 sem plano (%2 → Sem plano). O administrador perde a gestão (seções bloqueadas), os cursos deixam de ser vendidos e de poder ser publicados, os alunos inscritos mantêm o acesso. Os dados não são apagados; ao atribuir um plano tudo volta. Continuar?</translation>
    </message>
    <message>
        <source>La institución paga %1 con tarjeta: eso no cambia, y lo sigue pagando hasta que cambie o cancele la suscripción en su Plan de la institución.</source>
        <translation>A instituição paga %1 com cartão: isso não muda, e ela continua pagando até mudar ou cancelar a assinatura no Plano da instituição.</translation>
    </message>
    <message>
        <source>Paga con tarjeta</source>
        <translation>Paga com cartão</translation>
    </message>
</context>
<context>
    <name>PlanEditorDialog</name>
    <message>
        <source>Editar %1 (%2)</source>
        <translation>Editar %1 (%2)</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Salvar</translation>
    </message>
    <message>
        <source>No se pudo leer el plan</source>
        <translation>Não foi possível ler o plano</translation>
    </message>
    <message>
        <source>Por mes (%1)</source>
        <translation>Por mês (%1)</translation>
    </message>
    <message>
        <source>Por mes, pago anual (%1)</source>
        <translation>Por mês, pagamento anual (%1)</translation>
    </message>
    <message>
        <source>Ambos son precios mensuales. El total anual se calcula como el segundo × 12.</source>
        <translation>Ambos são preços mensais. O total anual é o segundo × 12.</translation>
    </message>
    <message>
        <source>Cuotas — vacío = ilimitado</source>
        <translation>Limites — vazio = ilimitado</translation>
    </message>
    <message>
        <source>Ilimitado</source>
        <translation>Ilimitado</translation>
    </message>
    <message>
        <source>Funciones</source>
        <translation>Recursos</translation>
    </message>
    <message>
        <source>Plan activo</source>
        <translation>Plano ativo</translation>
    </message>
</context>
<context>
    <name>PlanEditorState</name>
    <message>
        <source>Admins</source>
        <translation>Administradores</translation>
    </message>
    <message>
        <source>Coordinadores</source>
        <translation>Coordenadores</translation>
    </message>
    <message>
        <source>Instructores</source>
        <translation>Instrutores</translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation>Cursos</translation>
    </message>
    <message>
        <source>Alumnos</source>
        <translation>Alunos</translation>
    </message>
    <message>
        <source>Video (GB)</source>
        <translation>Vídeo (GB)</translation>
    </message>
    <message>
        <source>Archivos (GB)</source>
        <translation>Arquivos (GB)</translation>
    </message>
    <message>
        <source>El plan %1 ya no existe.</source>
        <translation>O plano %1 não existe mais.</translation>
    </message>
    <message>
        <source>Precios inválidos: usá números ≥ 0 (0 = personalizado).</source>
        <translation>Preços inválidos: use números ≥ 0 (0 = personalizado).</translation>
    </message>
    <message>
        <source>Número entero ≥ 0, o vacío para ilimitado.</source>
        <translation>Número inteiro ≥ 0, ou vazio para ilimitado.</translation>
    </message>
    <message>
        <source>guardar el plan</source>
        <translation>salvar o plano</translation>
    </message>
    <message>
        <source>Precio por mes</source>
        <translation>Preço por mês</translation>
    </message>
    <message>
        <source>Precio por mes, con pago anual</source>
        <translation>Preço por mês, no pagamento anual</translation>
    </message>
    <message>
        <source>Plan activo</source>
        <translation>Plano ativo</translation>
    </message>
</context>
</TS>
