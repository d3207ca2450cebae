pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Commerce

/// What the institution earns: this month's figures, every order, and what sells best.
Page {
    title: qsTr("Registro de ingresos")
    subtitle: qsTr("Ingresos reales de la institución — órdenes pagas del checkout y cobros manuales.")
    reading: income.reading
    failureTitle: qsTr("No se pudieron cargar los ingresos")
    skeleton: SkeletonTable {}
    bodySpacing: 32
    actions: Button {
        kind: Button.Outlined
        text: qsTr("Gestionar en Órdenes")
        onClicked: HomeShell.beginSection("org_orders")
    }
    onRetryRequested: income.load()

    IncomeScreenState {
        id: income
    }
    StatTiles {
        width: parent.width

        StatTile { iconName: "trending-up"; label: qsTr("Ingresos del mes"); value: income.monthText }
        StatTile { iconName: "users"; label: qsTr("Alumnos activos pagos"); value: income.studentsText }
        StatTile { iconName: "clock"; label: qsTr("Pagos pendientes"); value: income.waitingText; leads: true; onClicked: HomeShell.beginSection("org_orders") }
    }
    Column {
        width: parent.width
        spacing: 12

        Label { text: qsTr("Estadísticas de ventas"); size: 16; weight: Font.Bold; Accessible.role: Accessible.Heading }
        EmptyState {
            visible: income.bestSellers.length === 0
            title: qsTr("Sin ventas concretadas")
            text: qsTr("El desglose aparece cuando hay órdenes pagas.")
        }
        Card {
            width: parent.width
            visible: income.bestSellers.length > 0
            title: qsTr("Productos más vendidos")
            spacing: 10

            Repeater {
                model: income.bestSellers

                Item {
                    id: line

                    required property bestSeller modelData

                    width: parent.width
                    height: amount.lineCount > 1 ? amount.height : name.height

                    Label { id: name; width: parent.width - 340; text: line.modelData.name; elide: Text.ElideRight; weight: Font.Medium }
                    Label { id: count; x: parent.width - 330; text: qsTr("%n ventas", "", line.modelData.sales); color: Theme.mutedTextColor }
                    Label {
                        id: amount
                        x: count.x + count.width + 16
                        width: parent.width - x
                        horizontalAlignment: Text.AlignRight
                        wrapMode: Text.Wrap
                        text: Theme.evenDigits(line.modelData.amountText)
                        weight: Font.DemiBold
                        Accessible.name: line.modelData.amountText
                    }
                }
            }
        }
    }
    Column {
        width: parent.width
        spacing: 12

        Label { text: qsTr("Facturación"); size: 16; weight: Font.Bold; Accessible.role: Accessible.Heading }
        EmptyState {
            visible: income.orders.empty
            iconName: "shopping-cart"
            title: qsTr("Sin ingresos registrados")
            text: qsTr("Acá van a aparecer las compras del Store y los cobros manuales que registre la gestión.")
        }
        DataTable {
            width: parent.width
            visible: income.orders.count > 0
            model: income.orders
            opens: () => false

            DateColumn { title: qsTr("Fecha"); text: row => row.paidDay }
            TextColumn { title: qsTr("Alumno"); strong: true; text: row => row.buyer; sortKey: "studentName" }
            TextColumn { title: qsTr("Concepto"); text: row => row.name; note: row => row.kindText }
            TextColumn { title: qsTr("Origen"); width: 165; text: row => row.methodText }
            NumberColumn { title: qsTr("Monto"); width: 130; text: row => row.amountText; sortKey: "amount" }
            BadgeColumn { title: qsTr("Estado"); width: 160; kind: "order"; code: row => row.isInProcess ? "in_process" : row.status }
        }
    }
}
