pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Commerce

/// What people bought from the institution. Beside the bank's list one transfer after the other is confirmed: Enter asks, and
/// once it is confirmed the next one that was reported is chosen.
ListPage {
    id: page

    readonly property var statuses: ["payment_reported", "pending", "paid", "expired", "cancelled", "refunded"]
    readonly property string filter: sales.orders.filters.status ?? ""
    /// Opens the withdrawals that wait for an answer.
    property bool withdrawalsFirst: false

    /// What is revealed was just paid at the desk.
    property bool paid: false

    /// Shows a new student's password, which nobody can see again.
    property Dialog toldPassword

    /// Where the keyboard goes once the order that was asked about is decided.
    property string next

    function ask(question: var, run: var) {
        next = "";
        Dialogs.ask(page, Object.assign({rejectText: qsTr("Volver"), progress: Qt.binding(() => sales.deciding)}, question), run).closed.connect(() => {
            if (page?.next)
                table.go(sales.orders.rowOf(page.next));
        });
    }
    function reveal(email: string, productId: string, justPaid: bool) {
        paid = justPaid;
        sales.reveal(email, productId);
    }
    function counted(name: string, status: string): string {
        const count = sales.counts[status] ?? 0;
        return "%1 (%2)".arg(name).arg(sales.orders.complete && sales.reading.loaded ? count.toLocaleString(Qt.locale(AppLocaleController.localeName), "f", 0) : "…");
    }
    function confirm(row: order) {
        sales.consider(row);
        ask({
            title: qsTr("Validar pago y dar de alta"),
            text: Qt.binding(() => sales.confirmationText),
            acceptText: qsTr("Validar y dar de alta"),
            acceptEnabled: Qt.binding(() => sales.confirmable)
        }, () => sales.confirm());
    }
    function cancel(row: order) {
        sales.consider(row);
        ask({
            title: qsTr("Cancelar orden"),
            text: Qt.binding(() => sales.cancellationText),
            acceptText: qsTr("Cancelar orden"),
            danger: true
        }, () => sales.cancel());
    }
    /// An online payment that only people can settle.
    signal review(row: order)
    onReview: row => {
        const enrols = row.isPaidInVain && !row.isExtension;
        Dialogs.ask(page, {
            title: qsTr("Revisar pago en línea"),
            text: sales.reviewText(row),
            acceptText: enrols ? qsTr("Inscribir al alumno") : row.isInProcess ? qsTr("Validar pago") : "",
            rejectText: qsTr("Volver")
        }, () => Qt.callLater(() => enrols ? Dialogs.showAppDialog(page, deskSale, {paidOrder: row}) : page.confirm(row)));
    }
    function open(row: order) {
        // A card that was refused keeps nobody from paying otherwise.
        if (sales.needsReview(row) && (row.isInProcess || !row.awaitsPayment))
            review(row);
        else
            confirm(row);
    }

    title: qsTr("Órdenes")
    subtitle: qsTr("Cuando te llegue la transferencia, validá el pago: el alumno queda inscripto en el momento.")
    reading: sales.reading
    failureTitle: qsTr("No se pudieron cargar las órdenes")
    empty: sales.orders.empty
    skeleton: SkeletonTable {}
    emptyView: EmptyState {
        iconName: sales.orders.narrowed ? "filter" : "shopping-cart"
        title: sales.institutionId === "" ? qsTr("No hay una institución activa.")
            : sales.orders.narrowed ? qsTr("Sin órdenes en este estado.") : qsTr("Todavía no hay órdenes.")
        text: sales.institutionId === "" ? qsTr("Seleccioná tu institución para ver sus órdenes.")
            : sales.orders.narrowed ? qsTr("Probá con otro filtro.") : qsTr("Cuando un alumno compre un curso o programa tuyo por transferencia, la orden aparece acá.")
        actionText: sales.orders.narrowed ? qsTr("Limpiar") : ""
        onActionRequested: sales.orders.showAll()
    }
    actions: [
        IconButton {
            icon.name: "refresh-cw"
            text: qsTr("Actualizar")
            waiting: sales.reading.busy
            onClicked: sales.reload()
        },
        Button {
            visible: sales.institutionId !== ""
            icon.name: "user-plus"
            text: qsTr("Inscripción presencial")
            onClicked: Dialogs.showAppDialog(page, deskSale, {})
        }
    ]
    above: [
        LoadFailureNotice {
            title: qsTr("No se pudieron leer los pedidos de arrepentimiento: corre un plazo legal")
            reading: sales.withdrawalReading
            onRetryRequested: sales.reload()
        },
        Notice {
            width: parent.width
            visible: sales.withdrawalCount > 0
            kind: Notice.Error
            iconName: "undo-2"
            title: qsTr("Pedidos de arrepentimiento (%1)").arg(sales.withdrawalCount)

            Button {
                kind: Button.Outlined
                size: 12
                text: qsTr("Ver pedidos")
                onClicked: Dialogs.showAppDialog(page, withdrawals, {})
            }
        },
        Notice {
            width: parent.width
            visible: sales.strayPayments.length > 0
            kind: Notice.Warning
            title: qsTr("%n pagos en línea llegaron a órdenes canceladas o vencidas", "", sales.strayPayments.length)

            Button {
                kind: Button.Outlined
                size: 12
                text: qsTr("Revisar")
                onClicked: page.review(sales.strayPayments[0])
            }
        },
        FilterBar {
            visible: sales.orders.total > 0 || !sales.reading.loaded
            list: sales.orders
            filtered: false // "Todas" and the field's own cross do that

            SearchField {
                list: sales.orders
                placeholderText: qsTr("Buscar importe, referencia o alumno…")
                take: row => table.open(row)
                Keys.onDownPressed: table.go(0)
            }
            Flow {
                width: Math.min(parent.width, Array.from(children).reduce((sum, chip) => sum + chip.width + spacing, 0))
                spacing: 8

                TabStop {}
                FilterTabChip {
                    text: page.counted(qsTr("Todas"), "")
                    selected: page.filter === ""
                    onClicked: sales.orders.filter("status", "")
                }
                Repeater {
                    model: [qsTr("Pago reportado"), qsTr("Pendientes"), qsTr("Pagadas"), qsTr("Vencidas"), qsTr("Canceladas"), qsTr("Devueltas")]

                    FilterTabChip {
                        required property string modelData
                        required property int index

                        text: page.counted(modelData, page.statuses[index])
                        selected: page.filter === page.statuses[index]
                        onClicked: sales.orders.filter("status", page.statuses[index])
                    }
                }
            }
        }
    ]
    onRetryRequested: sales.reload()

    OrdersScreenState {
        id: sales
        onWithdrawalReadingChanged: {
            if (page.withdrawalsFirst && withdrawalCount > 0) {
                page.withdrawalsFirst = false;
                HomeShell.settle("withdrawalsFirst");
                Dialogs.showAppDialog(page, withdrawals, {});
            }
        }
        onDecided: orderId => page.next = sales.nextReported(orderId)
    }
    Component {
        id: withdrawals

        WithdrawalsDialog { shop: sales }
    }
    Component {
        id: deskSale

        DeskSaleDialog {
            institutionId: sales.institutionId
            onSold: (email, productId, noted) => page.reveal(email, productId, !noted)
            onAlreadyOrdered: (email, productId) => page.reveal(email, productId, false)
            onAccountMade: account => page.toldPassword = Dialogs.showAppDialog(page, password, {account: account})
        }
    }
    Component {
        id: password

        StudentPasswordDialog {}
    }
    Connections {
        target: sales.orders

        /// The order of a desk sale is there.
        function onRevealed(row, order) {
            if (!page.paid)
                table.go(row);
            else if (page.toldPassword?.visible)
                page.toldPassword.closed.connect(() => page && Qt.callLater(page.confirm, order));
            else
                page.confirm(order);
        }
    }
    ListMemory {
        list: sales.orders
        view: table
    }
    DataTable {
        id: table
        anchors.fill: parent
        model: sales.orders
        opens: row => row.awaitsPayment || sales.needsReview(row)
        offersMenu: opens
        onOpened: row => page.open(row)
        buttonWidth: Theme.textSize(80)
        button: RowTextButton {
            visible: row.awaitsPayment && !row.isInProcess
            waiting: sales.deciding.busy
            text: qsTr("Validar")
            Accessible.name: qsTr("Validar pago y dar de alta")
            onClicked: page.confirm(row)
        }
        menu: RowMenu {
            id: menu

            MenuItem { text: qsTr("Validar pago y dar de alta"); icon.name: "check"; enabled: menu.row.awaitsPayment; onTriggered: page.confirm(menu.row) }
            MenuItem { text: qsTr("Revisar pago en línea"); icon.name: "alert-triangle"; enabled: sales.needsReview(menu.row); onTriggered: page.review(menu.row) }
            MenuItem { text: qsTr("Cancelar orden"); icon.name: "x"; danger: true; enabled: menu.row.awaitsPayment; onTriggered: page.cancel(menu.row) }
        }

        PersonColumn { title: qsTr("Alumno"); text: row => row.buyer || qsTr("Alumno sin datos de perfil"); note: row => row.studentName ? row.studentEmail : ""; sortKey: "studentName" }
        BadgeColumn { title: qsTr("Estado"); width: 150; kind: "order"; code: row => row.isInProcess && !row.gatewayIssue ? "in_process" : row.status }
        NumberColumn { title: qsTr("Importe"); width: 100; text: row => row.amountText; sortKey: "amount" }
        TextColumn {
            title: qsTr("Referencia")
            width: 160
            text: row => row.paymentReference || (row.paymentMethod === "bank_transfer" ? qsTr("Sin referencia") : "")
            icon: row => sales.needsReview(row) ? "alert-triangle" : ""
            note: row => row.isPaidInVain ? qsTr("Revisar: pagada fuera de término") : row.gatewayIssue ? qsTr("Revisar: %1").arg(row.gatewayIssue.replace(/_/g, " ")) : row.methodText
        }
        TextColumn { title: qsTr("Producto"); text: row => row.name; note: row => row.kindText }
        TextColumn {
            title: qsTr("Fecha")
            width: 130
            text: row => row.createdDay
            note: row => row.status === "pending" && row.expiresDay ? qsTr("Vence %1").arg(row.expiresDay) : ""
            sortKey: "createdAt"
        }
    }
}
