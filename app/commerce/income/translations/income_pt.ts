<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>IncomeScreen</name>
    <message>
        <source>Registro de ingresos</source>
        <translation>Registro de receitas</translation>
    </message>
    <message>
        <source>Ingresos reales de la institución — órdenes pagas del checkout y cobros manuales.</source>
        <translation>Receitas reais da instituição: pedidos pagos do checkout e cobranças manuais.</translation>
    </message>
    <message>
        <source>No se pudieron cargar los ingresos</source>
        <translation>Não foi possível carregar as receitas</translation>
    </message>
    <message>
        <source>Gestionar en Órdenes</source>
        <translation>Gerenciar em Pedidos</translation>
    </message>
    <message>
        <source>Ingresos del mes</source>
        <translation>Receitas do mês</translation>
    </message>
    <message>
        <source>Alumnos activos pagos</source>
        <translation>Alunos ativos pagantes</translation>
    </message>
    <message>
        <source>Pagos pendientes</source>
        <translation>Pagamentos pendentes</translation>
    </message>
    <message>
        <source>Productos más vendidos</source>
        <translation>Produtos mais vendidos</translation>
    </message>
    <message>
        <source>Sin ventas concretadas</source>
        <translation>Sem vendas concluídas</translation>
    </message>
    <message>
        <source>El desglose aparece cuando hay órdenes pagas.</source>
        <translation>O detalhamento aparece quando há pedidos pagos.</translation>
    </message>
    <message numerus="yes">
        <source>%n ventas</source>
        <translation>
            <numerusform>%n venda</numerusform>
            <numerusform>%n vendas</numerusform>
        </translation>
    </message>
    <message>
        <source>Facturación</source>
        <translation>Faturamento</translation>
    </message>
    <message>
        <source>Sin ingresos registrados</source>
        <translation>Sem receitas registradas</translation>
    </message>
    <message>
        <source>Acá van a aparecer las compras del Store y los cobros manuales que registre la gestión.</source>
        <translation>Aqui vão aparecer as compras da Store e as cobranças manuais registradas pela gestão.</translation>
    </message>
    <message>
        <source>Fecha</source>
        <translation>Data</translation>
    </message>
    <message>
        <source>Alumno</source>
        <translation>Aluno</translation>
    </message>
    <message>
        <source>Concepto</source>
        <translation>Item</translation>
    </message>
    <message>
        <source>Origen</source>
        <translation>Origem</translation>
    </message>
    <message>
        <source>Monto</source>
        <translation>Valor</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>Estadísticas de ventas</source>
        <translation>Estatísticas de vendas</translation>
    </message>
</context>
<context>
    <name>IncomeScreenState</name>
    <message>
        <source>(producto eliminado)</source>
        <translation>(produto excluído)</translation>
    </message>
    <message>
        <source>%1 que ahora no podés ver</source>
        <translation>%1 que você não pode ver agora</translation>
    </message>
</context>
</TS>
