#include "ordersscreen.h"

#include "backendclient.h"
#include "institutioncontextstore.h"
#include "plandialogs.h"
#include "snackbars.h"

static QString buyerOf(const Order &order)
{
    return !order.studentName.trimmed().isEmpty() ? order.studentName
        : !order.studentEmail.isEmpty()           ? order.studentEmail
                                                  : OrdersScreenState::tr("el alumno");
}

static QString productOf(const Order &order)
{
    return order.productName.isEmpty() ? order.kindText() : order.productName;
}

OrdersScreenState::OrdersScreenState()
    : m_orders({.searched = {&Order::studentName, &Order::studentEmail, &Order::paymentReference, &Order::productName,
                    &Order::amountText, &Order::shortId}})
{
    connect(&shared<InstitutionContextStore>(), &InstitutionContextStore::changed, this, &OrdersScreenState::followInstitution);
    followInstitution();
}

void OrdersScreenState::followInstitution()
{
    const QString current = shared<InstitutionContextStore>().current().id;
    if (std::exchange(m_institutionId, current) == current)
        return;
    m_orders.set({});
    m_withdrawals.set({});
    m_reading.forget();
    m_withdrawalReading.forget();
    reload();
}

void OrdersScreenState::reload()
{
    if (m_institutionId.isEmpty())
        return void(Q_EMIT changed());
    readPages(m_reading, m_orders, OrderPages(m_institutionId), parseOrder);
    read(m_withdrawalReading, loadOpenWithdrawals(m_institutionId),
        [this](const QList<WithdrawalRequest> &requests) { m_withdrawals.set(requests); });
}

QString OrdersScreenState::nextWaiting(const QString &orderId) const
{
    const QList<Order> orders = m_orders.shown();
    auto next = std::ranges::find(orders, orderId, &Order::id);
    if (next != orders.end())
        ++next;
    next = std::find_if(next, orders.end(), [](const Order &order) { return order.awaitsPayment(); });
    return next == orders.end() ? QString() : next->id;
}

QString OrdersScreenState::confirmationText(const Order &order) const
{
    const bool isProgram = order.productKind == "program";
    const QString what = order.paymentMethod == "bank_transfer"
        ? tr("Confirmás que la transferencia de %1 ya está acreditada en la cuenta de tu institución.").arg(order.amountText())
        : tr("Confirmás que tu institución ya recibió el pago de %1.").arg(order.amountText());
    return what + ' ' +
        (isProgram ? tr("Esto inscribe a %1 en el programa \"%2\" y le da acceso inmediato a sus cursos. ¿Continuar?")
                   : tr("Esto inscribe a %1 en el curso \"%2\" y le da acceso inmediato. ¿Continuar?"))
            .arg(buyerOf(order), productOf(order));
}

void OrdersScreenState::confirm(const Order &order)
{
    const QString done = order.productKind == "program" ? tr("Pago validado: %1 quedó inscripto en el programa.")
                                                        : tr("Pago validado: %1 quedó inscripto en el curso.");
    act(m_deciding, [=, this] { return decide(order, "confirm_order", "paid", done.arg(buyerOf(order))); });
}

void OrdersScreenState::cancel(const Order &order)
{
    act(m_deciding, [=, this] { return decide(order, "cancel_order", "cancelled", tr("Orden cancelada.")); });
}

Task<> OrdersScreenState::decide(Order order, QString procedure, QString status, QString done)
{
    std::exception_ptr failure;
    bool isUnanswered = false, isExplained = false;
    try {
        co_await whileShown(backend().call(procedure, {{"p_order_id", order.id}}));
    } catch (const BackendError &error) {
        isUnanswered = error.isOutage();
        if ((error.message + error.details).contains("invalid_order_status"))
            failure = std::make_exception_ptr(
                Refusal([] { return tr("La orden cambió de estado (¿otro admin la procesó?). Ahora ves cómo está."); }));
        else if (handlePlanLimitError(error))
            isExplained = true;
        else
            failure = std::current_exception();
    }
    // Whatever happened, the row shows what the service has.
    try {
        const Order stored = co_await whileShown(loadOrder(order.id));
        m_orders.update(stored);
        if (m_reading.busy)
            reload(); // what is on its way may be older
        if (isUnanswered && stored.status == status)
            failure = nullptr; // only the answer was lost
    } catch (const BackendError &) {
        if (!failure)
            reload();
    }
    if (failure)
        std::rethrow_exception(failure);
    if (isExplained)
        co_return;
    snackBars().show(done, SnackBars::Success);
    Q_EMIT decided(order.id);
}

void OrdersScreenState::accept(const WithdrawalRequest &request, const QString &note, bool revokeAccess)
{
    act(m_deciding, [=, this] { return answer(request, true, note, revokeAccess); });
}

void OrdersScreenState::reject(const WithdrawalRequest &request, const QString &reason)
{
    act(m_deciding, [=, this] { return answer(request, false, reason, false); });
}

Task<> OrdersScreenState::answer(WithdrawalRequest request, bool accept, QString note, bool revokeAccess)
{
    bool alreadyResolved = false;
    try {
        const bool accessStays = co_await whileShown(resolveWithdrawal(request.id, accept, note, revokeAccess));
        QString done = accept ? tr("Arrepentimiento aceptado. Recordá hacer la devolución.") : tr("Arrepentimiento rechazado.");
        if (accessStays)
            done += ' ' +
                tr("El acceso NO se quitó: lo sostiene otra compra paga o es una extensión. Ajustalo a mano si corresponde.");
        snackBars().show(
            SnackBar{.text = done, .look = SnackBar::Success, .duration = std::chrono::seconds(accessStays ? 8 : 4)});
    } catch (const BackendError &error) {
        if (!error.message.contains("already_resolved"))
            throw;
        alreadyResolved = true;
    }
    QList<WithdrawalRequest> open = m_withdrawals.all();
    open.removeIf([&request](const WithdrawalRequest &row) { return row.id == request.id; });
    m_withdrawals.set(open);
    if (m_reading.busy || m_withdrawalReading.busy)
        reload(); // what is on its way may be older
    if (alreadyResolved)
        snackBars().show(tr("Otro admin ya lo resolvió."), SnackBars::Neutral);
    if (request.order.id.isEmpty())
        co_return;
    try {
        m_orders.update(co_await whileShown(loadOrder(request.order.id)));
    } catch (const BackendError &) {
        reload(); // the answer itself is stored
    }
}

#include "moc_ordersscreen.cpp"
