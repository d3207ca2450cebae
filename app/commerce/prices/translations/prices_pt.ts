<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>ExtensionRequestRow</name>
    <message>
        <source>Rechazar extensión</source>
        <translation>Recusar extensão</translation>
    </message>
    <message>
        <source>Motivo para el alumno (opcional)</source>
        <translation>Motivo para o aluno (opcional)</translation>
    </message>
    <message>
        <source>Rechazar</source>
        <translation>Recusar</translation>
    </message>
    <message>
        <source>%1 · +%2 sin costo</source>
        <translation>%1 · +%2 sem custo</translation>
    </message>
    <message>
        <source>Pedida el %1</source>
        <translation>Pedida em %1</translation>
    </message>
    <message>
        <source>vence el %1</source>
        <translation>termina em %1</translation>
    </message>
    <message>
        <source>Aprobada</source>
        <translation>Aprovada</translation>
    </message>
    <message>
        <source>nuevo vencimiento %1</source>
        <translation>novo vencimento %1</translation>
    </message>
    <message>
        <source>Rechazada</source>
        <translation>Recusada</translation>
    </message>
    <message>
        <source>Aprobar</source>
        <translation>Aprovar</translation>
    </message>
</context>
<context>
    <name>ExtensionRequestsDialog</name>
    <message>
        <source>Solicitudes de extensión</source>
        <translation>Solicitações de extensão</translation>
    </message>
    <message>
        <source>No se pudieron cargar las solicitudes.</source>
        <translation>Não foi possível carregar as solicitações.</translation>
    </message>
    <message>
        <source>No hay solicitudes de extensión.</source>
        <translation>Não há solicitações de extensão.</translation>
    </message>
</context>
<context>
    <name>ExtensionRequestsState</name>
    <message>
        <source>No se pudo resolver: %1</source>
        <translation>Não foi possível decidir: %1</translation>
    </message>
    <message>
        <source>Otra persona ya la aprobó.</source>
        <translation>Outra pessoa já a aprovou.</translation>
    </message>
    <message>
        <source>Otra persona ya la rechazó.</source>
        <translation>Outra pessoa já a recusou.</translation>
    </message>
</context>
<context>
    <name>ExtensionSettings</name>
    <message>
        <source>Extensión: la duración de cada opción va de 1 a 1200.</source>
        <translation>Extensão: a duração de cada opção vai de 1 a 1200.</translation>
    </message>
    <message>
        <source>Extensión: el precio de cada opción debe ser 0 o más.</source>
        <translation>Extensão: o preço de cada opção deve ser 0 ou mais.</translation>
    </message>
    <message>
        <source>Extensión: agregá al menos una opción.</source>
        <translation>Extensão: adicione ao menos uma opção.</translation>
    </message>
    <message>
        <source>Extensión: los días de la ventana van de 0 a 180.</source>
        <translation>Extensão: os dias da janela vão de 0 a 180.</translation>
    </message>
    <message>
        <source>Extensión: el máximo sin costo va de 1 a 50 (vacío = sin límite).</source>
        <translation>Extensão: o máximo sem custo vai de 1 a 50 (vazio = sem limite).</translation>
    </message>
</context>
<context>
    <name>PlanExtensionFields</name>
    <message>
        <source>No se pudieron cargar las opciones de extensión</source>
        <translation>Não foi possível carregar as opções de extensão</translation>
    </message>
    <message>
        <source>Permitir extender el acceso</source>
        <translation>Permitir estender o acesso</translation>
    </message>
    <message>
        <source>El alumno inscripto puede sumar tiempo cerca del vencimiento, con costo o sin costo.</source>
        <translation>O aluno inscrito pode somar tempo perto do vencimento, com ou sem custo.</translation>
    </message>
    <message>
        <source>Tiempo</source>
        <translation>Tempo</translation>
    </message>
    <message>
        <source>Unidad</source>
        <translation>Unidade</translation>
    </message>
    <message>
        <source>Precio (%1)</source>
        <translation>Preço (%1)</translation>
    </message>
    <message>
        <source>0 = sin costo</source>
        <translation>0 = sem custo</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remover</translation>
    </message>
    <message>
        <source>Agregar opción</source>
        <translation>Adicionar opção</translation>
    </message>
    <message>
        <source>Cuándo se ofrece</source>
        <translation>Quando é oferecida</translation>
    </message>
    <message>
        <source>Días antes del vencimiento</source>
        <translation>Dias antes do vencimento</translation>
    </message>
    <message>
        <source>Días después del vencimiento</source>
        <translation>Dias depois do vencimento</translation>
    </message>
    <message>
        <source>Opciones sin costo</source>
        <translation>Opções sem custo</translation>
    </message>
    <message>
        <source>Con aprobación</source>
        <translation>Com aprovação</translation>
    </message>
    <message>
        <source>Directa</source>
        <translation>Direta</translation>
    </message>
    <message>
        <source>El alumno la pide y la institución la aprueba en Planes de precios → Solicitudes.</source>
        <translation>O aluno pede e a instituição aprova em Planos de preços → Solicitações.</translation>
    </message>
    <message>
        <source>Se aplica en el acto, sin revisión.</source>
        <translation>Aplica-se na hora, sem revisão.</translation>
    </message>
    <message>
        <source>Máximo por alumno</source>
        <translation>Máximo por aluno</translation>
    </message>
    <message>
        <source>Vacío = sin límite</source>
        <translation>Vazio = sem limite</translation>
    </message>
    <message>
        <source>Opción de extensión</source>
        <translation>Opção de extensão</translation>
    </message>
</context>
<context>
    <name>PricingPlanCard</name>
    <message>
        <source>Extensión de acceso</source>
        <translation>Extensão de acesso</translation>
    </message>
    <message>
        <source>Editar</source>
        <translation>Editar</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Excluir</translation>
    </message>
</context>
<context>
    <name>PricingPlanEditorDialog</name>
    <message>
        <source>Nuevo plan</source>
        <translation>Novo plano</translation>
    </message>
    <message>
        <source>Editar plan</source>
        <translation>Editar plano</translation>
    </message>
    <message>
        <source>Crear</source>
        <translation>Criar</translation>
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
        <source>Ej: Matrícula Anual Postgrado BIM</source>
        <translation>Ex.: Matrícula Anual Pós-graduação BIM</translation>
    </message>
    <message>
        <source>Descripción (opcional)</source>
        <translation>Descrição (opcional)</translation>
    </message>
    <message>
        <source>Modalidad</source>
        <translation>Modalidade</translation>
    </message>
    <message>
        <source>Tiempo de acceso</source>
        <translation>Tempo de acesso</translation>
    </message>
    <message>
        <source>Unidad</source>
        <translation>Unidade</translation>
    </message>
    <message>
        <source>Precio</source>
        <translation>Preço</translation>
    </message>
    <message>
        <source>Moneda</source>
        <translation>Moeda</translation>
    </message>
    <message numerus="yes">
        <source>%n compras de este plan esperan su pago: conservan el precio y el tiempo con que se hicieron.</source>
        <translation>
            <numerusform>%n compra deste plano aguarda pagamento: mantém o preço e o tempo com que foi feita.</numerusform>
            <numerusform>%n compras deste plano aguardam pagamento: mantêm o preço e o tempo com que foram feitas.</numerusform>
        </translation>
    </message>
    <message>
        <source>Plan &quot;%1&quot; guardado.</source>
        <translation>Plano &quot;%1&quot; salvo.</translation>
    </message>
</context>
<context>
    <name>PricingPlanEditorState</name>
    <message>
        <source>guardar el plan de precios</source>
        <translation>salvar o plano de preços</translation>
    </message>
    <message>
        <source>Ya existe un plan con ese nombre.</source>
        <translation>Já existe um plano com esse nome.</translation>
    </message>
    <message>
        <source>El tiempo de acceso debe estar entre 1 y 1200.</source>
        <translation>O tempo de acesso deve estar entre 1 e 1200.</translation>
    </message>
    <message>
        <source>El precio no puede ser negativo.</source>
        <translation>O preço não pode ser negativo.</translation>
    </message>
    <message>
        <source>Moneda no soportada.</source>
        <translation>Moeda não suportada.</translation>
    </message>
    <message>
        <source>No se pudo guardar: %1</source>
        <translation>Não foi possível salvar: %1</translation>
    </message>
    <message>
        <source>El nombre debe tener al menos 3 caracteres.</source>
        <translation>O nome precisa ter pelo menos 3 caracteres.</translation>
    </message>
    <message>
        <source>Ingresá un tiempo de acceso válido (entre 1 y 1200).</source>
        <translation>Informe um tempo de acesso válido (entre 1 e 1200).</translation>
    </message>
    <message>
        <source>Días</source>
        <translation>Dias</translation>
    </message>
    <message>
        <source>Semanas</source>
        <translation>Semanas</translation>
    </message>
    <message>
        <source>Meses</source>
        <translation>Meses</translation>
    </message>
    <message>
        <source>Años</source>
        <translation>Anos</translation>
    </message>
    <message>
        <source>El plan se guardó, pero la extensión no: %1</source>
        <translation>O plano foi salvo, mas a extensão não: %1</translation>
    </message>
    <message>
        <source>Para cambiar la moneda tienen que estar a la vista los precios de la extensión.</source>
        <translation>Para mudar a moeda, os preços da extensão precisam estar visíveis.</translation>
    </message>
    <message>
        <source>Alguien más cambió la moneda de este plan a %1. Revisá los precios y guardá de nuevo.</source>
        <translation>Outra pessoa mudou a moeda deste plano para %1. Revise os preços e salve de novo.</translation>
    </message>
    <message>
        <source>No tenés cuenta en %1: nadie lo va a poder pagar.</source>
        <translation>Você não tem conta em %1: ninguém vai poder pagar.</translation>
    </message>
</context>
<context>
    <name>PricingPlansScreen</name>
    <message>
        <source>Eliminar plan</source>
        <translation>Excluir plano</translation>
    </message>
    <message>
        <source>¿Eliminar el plan &quot;%1&quot;?</source>
        <translation>Excluir o plano &quot;%1&quot;?</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Excluir</translation>
    </message>
    <message>
        <source>Planes de precios</source>
        <translation>Planos de preços</translation>
    </message>
    <message>
        <source>Seleccioná una institución para gestionar planes.</source>
        <translation>Selecione uma instituição para gerenciar planos.</translation>
    </message>
    <message>
        <source>Cada plan combina modalidad, tiempo de acceso y precio. Después se asigna a carreras, programas o cursos.</source>
        <translation>Cada plano combina modalidade, tempo de acesso e preço. Depois é atribuído a cursos superiores, programas ou cursos.</translation>
    </message>
    <message>
        <source>No se pudieron cargar los planes de precios</source>
        <translation>Não foi possível carregar os planos de preços</translation>
    </message>
    <message>
        <source>Todavía no creaste planes</source>
        <translation>Você ainda não criou planos</translation>
    </message>
    <message>
        <source>Cada plan combina modalidad, duración de acceso y precio.</source>
        <translation>Cada plano combina modalidade, duração do acesso e preço.</translation>
    </message>
    <message>
        <source>Crear plan</source>
        <translation>Criar plano</translation>
    </message>
    <message>
        <source>Solicitudes de extensión (%1)</source>
        <translation>Solicitações de extensão (%1)</translation>
    </message>
    <message>
        <source>Solicitudes de extensión</source>
        <translation>Solicitações de extensão</translation>
    </message>
    <message>
        <source>Nuevo plan</source>
        <translation>Novo plano</translation>
    </message>
</context>
<context>
    <name>PricingPlansScreenState</name>
    <message>
        <source>eliminar el plan de precios</source>
        <translation>excluir o plano de preços</translation>
    </message>
    <message>
        <source>Plan &quot;%1&quot; eliminado.</source>
        <translation>Plano &quot;%1&quot; excluído.</translation>
    </message>
    <message>
        <source>No se pudo eliminar: %1</source>
        <translation>Não foi possível excluir: %1</translation>
    </message>
    <message numerus="yes">
        <source>%n productos se siguen vendiendo con él, por %1. Para que cambien de precio, asignales otro plan en Catálogo.</source>
        <translation>
            <numerusform>%n produto continua à venda com ele, por %1. Para mudar o preço, atribua outro plano a ele em Catálogo.</numerusform>
            <numerusform>%n produtos continuam à venda com ele, por %1. Para mudar o preço, atribua outro plano a eles em Catálogo.</numerusform>
        </translation>
    </message>
</context>
</TS>
