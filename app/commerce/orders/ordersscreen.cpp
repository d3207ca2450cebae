#include "ordersscreen.h"

#include "applocalecontroller.h"
#include "backendclient.h"
#include "checkout.h"
#include "clock.h"
#include "institutioncontextstore.h"
#include "notificationsstore.h"
#include "once.h"
#include "plandialogs.h"
#include "productaccess.h"
#include "snackbars.h"
#include "withdrawnproducts.h"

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

/// As the bank's list may write it.
static QString spellingsOf(const Order &order)
{
    const QString plain = QString::number(order.amount, 'f', 2);
    return QStringList{order.amountText(), plain, QString(plain).replace('.', ','), localeOf("es").toString(order.amount, 'f', 2),
        localeOf("en").toString(order.amount, 'f', 2)}
        .join(' ');
}

OrdersScreenState::OrdersScreenState()
    : m_orders({.searched = {&Order::studentName, &Order::studentEmail, &Order::paymentReference, &Order::productName,
                    spellingsOf, &Order::shortId}})
{
    connect(&m_orders, &ShownList::changed, this, &OrdersScreenState::count);
    connect(&shared<InstitutionContextStore>(), &InstitutionContextStore::changed, this, &OrdersScreenState::followInstitution);
    connect(&shared<Today>(), &Today::changed, this, &OrdersScreenState::reload);
    whenNotified({"order_payment_reported", "order_sale", "withdrawal_requested"}, this, [this] { reload(); });
    followInstitution();
}

void OrdersScreenState::count()
{
    QHash<QString, int> found{{"", m_orders.total()}};
    for (const Order &order : m_orders.all())
        ++found[order.status];
    QVariantMap counts;
    for (const auto &[status, count] : found.asKeyValueRange())
        counts[status] = count;
    if (m_counts == counts)
        return;
    m_counts = counts;
    Q_EMIT counted();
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

QString OrdersScreenState::nextReported(const QString &orderId) const
{
    const QList<Order> orders = m_orders.shown();
    auto next = std::ranges::find(orders, orderId, &Order::id);
    if (next != orders.end())
        ++next;
    next = std::find_if(next, orders.end(), [](const Order &order) { return order.status == "payment_reported"; });
    return next == orders.end() ? QString() : next->id;
}

QString OrdersScreenState::confirmationText(const Order &order, const ReleaseInfo &release) const
{
    const bool isProgram = order.productKind == "program";
    const QString what = order.paymentMethod == "bank_transfer" && !order.paymentReference.isEmpty()
        ? tr("Confirmás que la transferencia de %1 con la referencia \"%2\" ya está acreditada en la cuenta de tu institución.")
              .arg(order.amountText(), order.paymentReference)
        : order.paymentMethod == "bank_transfer"
        ? tr("Confirmás que la transferencia de %1 ya está acreditada en la cuenta de tu institución.").arg(order.amountText())
        : tr("Confirmás que tu institución ya recibió el pago de %1.").arg(order.amountText());
    const bool isLookedAt = m_obstacles.orderId == order.id;
    if (isLookedAt && m_obstacles.isWithdrawn)
        return what + ' ' +
            tr("\"%1\" está retirado por Tavello: %2 no podría abrirlo. Validá el pago cuando vuelva, o cancelá la orden.")
                .arg(productOf(order), buyerOf(order));
    if (isLookedAt && m_obstacles.isBlocked)
        return what + ' ' +
            tr("%1 tiene bloqueado el acceso a tu institución: no va a poder entrar a \"%2\". Restaurale el acceso antes de validar, o cancelá la orden.")
                .arg(buyerOf(order), productOf(order));
    if (order.isExtension())
        return what + ' ' + tr("Esto alarga el acceso de %1 a \"%2\". ¿Continuar?").arg(buyerOf(order), productOf(order));
    if (release.isPending())
        return what + ' ' +
            tr("Esto inscribe a %1 en \"%2\", que se abre el %3. ¿Continuar?")
                .arg(buyerOf(order), productOf(order), release.dayText());
    return what + ' ' +
        (isProgram ? tr("Esto inscribe a %1 en el programa \"%2\" y le da acceso inmediato a sus cursos. ¿Continuar?")
                   : tr("Esto inscribe a %1 en el curso \"%2\" y le da acceso inmediato. ¿Continuar?"))
            .arg(buyerOf(order), productOf(order));
}

static Task<OrderObstacles> findObstacles(QString institutionId, Order order)
{
    auto withdrawals = loadWithdrawals(institutionId);
    const bool blocked = co_await isBlocked(institutionId, order.studentId);
    const Withdrawals withdrawn = co_await std::move(withdrawals);
    co_return OrderObstacles{order.id, blocked, withdrawn.holds(order.productKind, order.productId)};
}

void OrdersScreenState::lookForObstacles(const Order &order)
{
    m_obstacles = {};
    read(m_looking, findObstacles(m_institutionId, order), [this](const OrderObstacles &obstacles) { m_obstacles = obstacles; });
}

void OrdersScreenState::confirm(const Order &order, const ReleaseInfo &release)
{
    const QString done = order.isExtension() ? tr("Pago validado: %1 tiene más tiempo de acceso.")
        : release.isPending()                ? tr("Pago validado: %1 quedó inscripto y entra el %2.").arg("%1", release.dayText())
        : order.productKind == "program"     ? tr("Pago validado: %1 quedó inscripto en el programa.")
                                             : tr("Pago validado: %1 quedó inscripto en el curso.");
    act(m_deciding, [=, this] { return decide(order, "confirm_order", "paid", done.arg(buyerOf(order))); });
}

void OrdersScreenState::cancel(const Order &order)
{
    act(m_deciding, [=, this] { return decide(order, "cancel_order", "cancelled", tr("Orden cancelada.")); });
}

Task<> OrdersScreenState::decide(Order order, QString procedure, QString status, QString done)
{
    const auto send = [=, this]() -> Task<> { co_await whileShown(backend().call(procedure, {{"p_order_id", order.id}})); };
    const auto isDone = [=, this]() -> Task<bool> {
        const Order stored = co_await whileShown(loadOrder(order.id));
        m_orders.update(stored);
        if (!stored.awaitsPayment() && stored.status != status)
            throw Refusal([] { return tr("La orden cambió de estado (¿otro admin la procesó?). Ahora ves cómo está."); });
        co_return stored.status == status;
    };
    std::optional<BackendError> refusal;
    bool isMine = false;
    try {
        isMine = co_await whileShown(orderRefusals.explain(decideOnce(procedure + ' ' + order.id, send, isDone)));
    } catch (const BackendError &error) {
        if (error.isOutage())
            throw;
        if (handlePlanLimitError(error))
            co_return;
        refusal = error;
    }
    if (refusal) {
        if (status == "paid" && !co_await whileShown(hasPricingPlan(order)))
            throw Refusal([order] {
                return tr(
                    "\"%1\" ya no tiene plan de precios, y sin él no se sabe cuánto dura el acceso. Asignale uno en Catálogo y "
                    "volvé a validar el pago.")
                    .arg(productOf(order));
            });
        throw BackendError(*refusal);
    }
    co_await whileShown(renew(order.id));
    if (isMine)
        snackBars().show(done, SnackBars::Success);
    else
        snackBars().show(tr("Otro admin ya lo resolvió."), SnackBars::Neutral);
    Q_EMIT decided(order.id);
}

Task<> OrdersScreenState::renew(QString orderId)
{
    try {
        m_orders.update(co_await whileShown(loadOrder(orderId)));
        if (m_reading.busy)
            reload(); // what is on its way may be older
    } catch (const std::exception &) {
        reload();
    }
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
    WithdrawalOutcome outcome;
    const auto send = [&]() -> Task<> { outcome = co_await resolveWithdrawal(request.id, accept, note, revokeAccess); };
    const auto isDone = [&]() -> Task<bool> {
        outcome = co_await loadWithdrawalOutcome(request.id);
        co_return outcome.status != "received";
    };
    const bool isMine = co_await whileShown(decideOnce("withdrawal " + request.id, send, isDone)) &&
        outcome.status == (accept ? "accepted" : "rejected");
    QList<WithdrawalRequest> open = m_withdrawals.all();
    open.removeIf([&request](const WithdrawalRequest &row) { return row.id == request.id; });
    m_withdrawals.set(open);
    if (m_reading.busy || m_withdrawalReading.busy)
        reload(); // what is on its way may be older
    if (isMine) {
        const bool accessStays = accept && revokeAccess && !outcome.accessRevoked;
        QString done = accept ? tr("Arrepentimiento aceptado. Recordá hacer la devolución.") : tr("Arrepentimiento rechazado.");
        if (accessStays)
            done += ' ' +
                tr("El acceso NO se quitó: lo sostiene otra compra paga o es una extensión. Ajustalo a mano si corresponde.");
        snackBars().show(
            SnackBar{.text = done, .look = SnackBar::Success, .duration = std::chrono::seconds(accessStays ? 8 : 4)});
    } else {
        snackBars().show(tr("Otro admin ya lo resolvió."), SnackBars::Neutral);
    }
    if (!request.order.id.isEmpty())
        co_await whileShown(renew(request.order.id));
}

#include "moc_ordersscreen.cpp"
