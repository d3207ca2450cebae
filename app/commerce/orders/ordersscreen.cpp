/*
 * Keeps the orders and open withdrawal requests of the current institution and carries out what
 * staff decide about them. Lists are reloaded when the institution or the day changes, or when a
 * notification tells of a sale, a reported payment or a withdrawal. Each decision first loads the
 * item again and compares it with what staff were shown, then sends the decision once and works
 * out whether it was theirs or somebody else's that counted. Rows are updated in place, with a
 * full reload where a reading under way could bring back older data.
 */
#include "ordersscreen.h"

#include "applocalecontroller.h"
#include "backendclient.h"
#include "clock.h"
#include "formrow.h"
#include "institutioncontextstore.h"
#include "notificationsstore.h"
#include "once.h"
#include "plandialogs.h"
#include "salerefusals.h"
#include "snackbars.h"
#include "states.h"

/// As the bank's list may write it.
static QString spellingsOf(const Order &order)
{
    // For 42000 this yields "42000.00" and "42000,00", and the two locales add the forms with
    // grouped thousands. An amount copied from a bank statement is thus found however it is
    // written.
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
    // Comes after the connections, so that the first change of the list is already counted.
    // Without a current institution it does nothing, and the store's signal starts the first load.
    followInstitution();
}

/// Of a payment that came for an order that had ended: its buyer has got the product since.
static bool isSettled(const Order &stray, const QList<Order> &orders)
{
    // Only a paid order created after the stray one counts, for the same buyer and product. An
    // earlier purchase doesn't settle a payment that came in vain.
    return std::ranges::any_of(orders, [&stray](const Order &order) {
        return order.status == "paid" && order.studentId == stray.studentId && order.productId == stray.productId &&
            order.createdAt > stray.createdAt;
    });
}

void OrdersScreenState::count()
{
    // The empty key holds the total, next to one entry for each status that occurs.
    QHash<QString, int> found{{"", m_orders.total()}};
    QList<Order> stray;
    // Goes through the whole list and not just the rows shown, so a search doesn't change the
    // counts or hide a stray payment.
    for (const Order &order : m_orders.all()) {
        ++found[order.status];
        if (order.isPaidInVain() && !isSettled(order, m_orders.all()))
            stray.append(order);
    }
    QVariantMap counts;
    for (const auto &[status, count] : found.asKeyValueRange())
        counts[status] = count;
    // The list also changes in ways that touch neither result, such as a search; counted() is kept
    // for real differences.
    if (m_counts == counts && m_strayPayments == stray)
        return;
    m_counts = counts;
    m_strayPayments = stray;
    Q_EMIT counted();
}

void OrdersScreenState::followInstitution()
{
    const QString current = shared<InstitutionContextStore>().current().id;
    if (std::exchange(m_institutionId, current) == current)
        return;
    // Emptied before the reload, so that rows of the previous institution don't stand under the
    // new one while it loads.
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
    // Not awaited, so orders and withdrawals are read side by side and one can fail without the
    // other.
    readOrders();
    read(m_withdrawalReading, loadOpenWithdrawals(m_institutionId),
        [this](const QList<WithdrawalRequest> &requests) { m_withdrawals.set(requests); });
}

Task<> OrdersScreenState::readOrders()
{
    co_await readPages(m_reading, m_orders, OrderPages(m_institutionId), parseOrder);
    // After a failed reading the search target is kept for the next one. After a good one it is
    // cleared, so later reloads don't move the list again.
    if (m_reading.failure().isEmpty() && !m_sought.isEmpty())
        m_orders.reveal(std::exchange(m_sought, {}));
}

void OrdersScreenState::reveal(const QString &email, const QString &productId)
{
    // DeskSaleState's signals carry this same pair. Asking for an order that awaits payment rules
    // out an earlier, finished purchase of the same product.
    m_sought = {{"studentEmail", email}, {"productId", productId}, {"awaitsPayment", true}};
    reload();
}

QString OrdersScreenState::nextReported(const QString &orderId) const
{
    // Follows the list as shown, filter included, and doesn't wrap around. With A reported, B
    // pending and C reported, A leads to C and C to an empty string. An id that isn't shown gives
    // an empty string too.
    const QList<Order> orders = m_orders.shown();
    auto next = std::ranges::find(orders, orderId, &Order::id);
    if (next != orders.end())
        ++next;
    next = std::find_if(next, orders.end(), [](const Order &order) { return order.status == "payment_reported"; });
    return next == orders.end() ? QString() : next->id;
}

void OrdersScreenState::consider(const Order &order)
{
    // Set at once with isRead false, so the question can appear with its cautious wording while
    // the facts load.
    m_case = {.order = order};
    read(m_looking, loadOrderCase(m_institutionId, order), [this](const OrderCase &now) {
        // What the question said of the order itself stays: who has read that is told what is new when they answer.
        const Order asked = m_case.order;
        m_case = now;
        m_case.order = asked;
    });
}

void OrdersScreenState::confirm()
{
    act(m_deciding, [this] { return confirmConsidered(); });
}

Task<> OrdersScreenState::confirmConsidered()
{
    // The copy keeps what staff have read, while m_case takes the present state. If the texts
    // differ, m_case already holds the new one for the next attempt.
    OrderCase question = m_case;
    m_case = co_await whileShown(loadOrderCase(m_institutionId, question.order));
    const Order order = m_case.order;
    m_orders.update(order);
    // Release and gain are taken over, so learning them doesn't count as a change. Obstacles are
    // not, so one that has turned up since still makes the two texts differ.
    if (!std::exchange(question.isRead, true)) { // it has promised nothing yet
        question.release = m_case.release;
        question.gain = m_case.gain;
    }
    if (order.awaitsPayment()) // otherwise the decision tells who was faster
        requireSaid(question.confirmationText(), m_case.confirmationText());
    // Passing "%1" as the first argument puts the placeholder back while the day fills %2. The
    // buyer's name goes in below, the same way for all three sentences.
    const QString done = order.isExtension() ? tr("Pago validado: %1 tiene más tiempo de acceso.")
        : m_case.release.isPending() ? tr("Pago validado: %1 quedó inscripto y entra el %2.").arg("%1", m_case.release.dayText())
                                     : tr("Pago validado: %1 quedó inscripto.");
    co_await decide(order, "confirm_order", "paid", done.arg(buyerOf(order)));
}

void OrdersScreenState::cancel()
{
    act(m_deciding, [this] { return cancelConsidered(); });
}

Task<> OrdersScreenState::cancelConsidered()
{
    // Has to be taken before the order is replaced, or the text would be compared with itself.
    const QString asked = cancellationText();
    m_case.order = co_await whileShown(loadOrder(m_case.order.id));
    m_orders.update(m_case.order);
    if (m_case.order.awaitsPayment())
        requireSaid(asked, cancellationText());
    co_await decide(m_case.order, "cancel_order", "cancelled", tr("Orden cancelada."));
}

Task<> OrdersScreenState::decide(Order order, QString procedure, QString status, QString done)
{
    const auto send = [&]() -> Task<> { co_await backend().call(procedure, {{"p_order_id", order.id}}); };
    // Tells three outcomes apart: the wanted status is true, an order that still waits is false,
    // and any other status is a refusal. Confirming an order that somebody has just cancelled ends
    // in the third, and decided() goes out as well because there is nothing left to decide.
    const auto isDone = [=, this]() -> Task<bool> {
        const Order stored = co_await whileShown(loadOrder(order.id));
        m_orders.update(stored);
        if (!stored.awaitsPayment() && stored.status != status) {
            Q_EMIT decided(order.id);
            throw Refusal([status = stored.status] {
                return tr("La orden cambió de estado (¿otro admin la procesó?): ahora está en \"%1\".")
                    .arg(stateOf("order", status).text);
            });
        }
        co_return stored.status == status;
    };
    // Kept for after the catch block, since C++ allows no co_await inside a handler and the check
    // for a pricing plan needs one.
    std::optional<BackendError> refusal;
    bool isMine = false;
    try {
        isMine = co_await orderRefusals.explain(decideOnce(procedure + ' ' + order.id, send, isDone));
    } catch (const BackendError &error) {
        if (error.isOutage())
            throw;
        if (handlePlanLimitError(error))
            co_return;
        refusal = error;
    }
    if (refusal) {
        const bool isKnown = !orderRefusals.find(*refusal).isEmpty();
        // Asked only when the refusal has no known explanation and a first access was to be given.
        // A missing plan is then named as the cause; otherwise the backend's own error goes on.
        if (!isKnown && status == "paid" && !order.isExtension() && !co_await whileShown(hasPricingPlan(order)))
            throw Refusal([order] {
                return tr(
                    "\"%1\" ya no tiene plan de precios, y sin él no se sabe cuánto dura el acceso. Asignale uno en Catálogo y "
                    "volvé a validar el pago.")
                    .arg(order.name());
            });
        throw BackendError(*refusal);
    }
    // The row shows the decision right away; renew() then replaces it with what is stored.
    order.status = status;
    m_orders.update(order);
    runDetached(renew(order.id)); // nobody has to wait for the rest of it
    if (isMine)
        snackBars().showNow(done, SnackBars::Success); // thirty of them come faster than anybody reads
    else
        snackBars().showNow(tr("Otro admin ya lo resolvió."), SnackBars::Neutral);
    Q_EMIT decided(order.id);
}

Task<> OrdersScreenState::renew(QString orderId)
{
    try {
        m_orders.update(co_await whileShown(loadOrder(orderId)));
        if (m_reading.busy)
            reload(); // what is on its way may be older
    } catch (const std::exception &) {
        // If the single order can't be read, the whole list is read again instead of passing the
        // error on.
        reload();
    }
}

void OrdersScreenState::accept(const WithdrawalRequest &request, const QString &note, bool revokeAccess)
{
    // Copies the arguments, because the references may be gone by the time the action uses them.
    act(m_deciding, [=, this] { return answer(request, true, note, revokeAccess); });
}

void OrdersScreenState::reject(const WithdrawalRequest &request, const QString &reason)
{
    act(m_deciding, [=, this] { return answer(request, false, reason, false); });
}

Task<WithdrawalRequest> OrdersScreenState::requireSeenWithdrawal(WithdrawalRequest request)
{
    static const FieldNames names{
        "OrderCase", {{"amount", "Importe"}, {"status", "Estado"}}, [](const QString &column, const QJsonValue &value) {
            return column == "status" ? stateOf("order", value.toString()).text : QString();
        }};
    const auto valuesOf = [](const WithdrawalRequest &some) {
        return QJsonObject{
            {"id", some.id}, {"amount", some.amountText()}, {"status", some.order.status}, {"evidence", some.evidence}};
    };
    WithdrawalRequest now = co_await whileShown(loadWithdrawal(request.id));
    // The comparison is made only while the request is open. A request that was answered meanwhile
    // goes back as it is, and answer() reports whose decision it was.
    if (now.status == "received") { // otherwise it is told below who was faster
        m_withdrawals.update(now);
        requireSeenOnce(m_toldWithdrawal, valuesOf(request), valuesOf(now), names);
    }
    co_return std::move(now);
}

Task<> OrdersScreenState::answer(WithdrawalRequest request, bool accept, QString note, bool revokeAccess)
{
    request = co_await requireSeenWithdrawal(request);
    WithdrawalOutcome outcome;
    const auto send = [&]() -> Task<> { outcome = co_await resolveWithdrawal(request.id, accept, note, revokeAccess); };
    const auto isDone = [&]() -> Task<bool> {
        outcome = co_await loadWithdrawalOutcome(request.id);
        co_return outcome.status != "received";
    };
    // Being decided isn't enough: if staff accept and the stored outcome is "rejected", the
    // decision was somebody else's.
    const bool isMine =
        co_await decideOnce("withdrawal " + request.id, send, isDone) && outcome.status == (accept ? "accepted" : "rejected");
    QList<WithdrawalRequest> open = m_withdrawals.all();
    // The request leaves the open list whoever has answered it.
    open.removeIf([&request](const WithdrawalRequest &row) { return row.id == request.id; });
    m_withdrawals.set(open);
    if (m_reading.busy || m_withdrawalReading.busy)
        reload(); // what is on its way may be older
    if (isMine) {
        // True only if removing the access was asked for and the outcome says it didn't happen.
        // The message then explains this and stays for 8 seconds instead of 4.
        const bool accessStays = accept && revokeAccess && !outcome.accessRevoked;
        QString done = !accept        ? tr("Arrepentimiento rechazado.")
            : request.isUnconfirmed() ? tr("Arrepentimiento aceptado. Si el pago te llegó, recordá devolverlo.")
                                      : tr("Arrepentimiento aceptado. Recordá hacer la devolución.");
        if (accessStays)
            done += ' ' +
                tr("El acceso NO se quitó: lo sostiene otra compra paga o es una extensión. Ajustalo a mano si corresponde.");
        snackBars().show(
            SnackBar{.text = done, .look = SnackBar::Success, .duration = std::chrono::seconds(accessStays ? 8 : 4)});
    } else {
        snackBars().show(
            outcome.status == "accepted" ? tr("Otro admin ya lo aceptó.") : tr("Otro admin ya lo rechazó."), SnackBars::Neutral);
    }
    // The answer may have changed the order too, so its row is read again. A request without an
    // order has nothing to renew.
    if (!request.order.id.isEmpty())
        co_await whileShown(renew(request.order.id));
}

#include "moc_ordersscreen.cpp"
