#include "ordersscreen.h"

#include "applocalecontroller.h"
#include "backendclient.h"
#include "checkout.h"
#include "clock.h"
#include "formrow.h"
#include "institutioncontextstore.h"
#include "names.h"
#include "notificationsstore.h"
#include "once.h"
#include "ornothing.h"
#include "plandialogs.h"
#include "productaccess.h"
#include "purchasecheck.h"
#include "snackbars.h"
#include "states.h"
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

/// Of a payment that came for an order that had ended: its buyer has got the product since.
static bool isSettled(const Order &stray, const QList<Order> &orders)
{
    return std::ranges::any_of(orders, [&stray](const Order &order) {
        return order.status == "paid" && order.studentId == stray.studentId && order.productId == stray.productId &&
            order.createdAt > stray.createdAt;
    });
}

void OrdersScreenState::count()
{
    QHash<QString, int> found{{"", m_orders.total()}};
    const int strayBefore = std::exchange(m_strayPayments, 0);
    for (const Order &order : m_orders.all()) {
        ++found[order.status];
        m_strayPayments += order.isPaidInVain() && !isSettled(order, m_orders.all());
    }
    QVariantMap counts;
    for (const auto &[status, count] : found.asKeyValueRange())
        counts[status] = count;
    if (m_counts == counts && m_strayPayments == strayBefore)
        return;
    m_counts = counts;
    Q_EMIT counted();
}

Order OrdersScreenState::strayPayment() const
{
    for (const Order &order : m_orders.all()) {
        if (order.isPaidInVain() && !isSettled(order, m_orders.all()))
            return order;
    }
    return {};
}

bool OrdersScreenState::needsReview(const Order &order)
{
    return order.isPaidInVain() || !order.gatewayIssue.isEmpty();
}

QString OrdersScreenState::reviewText(const Order &order)
{
    const QString issue = QString(order.gatewayIssue).replace('_', ' ');
    if (order.isPaidInVain())
        return (order.status == "expired"
                       ? tr("%1 pagó %2 en línea por \"%3\" cuando la orden ya había vencido: no tiene el acceso.")
                       : tr("%1 pagó %2 en línea por \"%3\" cuando la orden ya estaba cancelada: no tiene el acceso."))
                   .arg(buyerOf(order), order.amountText(), productOf(order)) +
            "\n\n" +
            (order.isExtension()
                    ? tr("Devolvele el pago desde tu cuenta de Mercado Pago, o dale el tiempo que pagó como cortesía en Base de usuarios.")
                    : tr("Devolvele el pago desde tu cuenta de Mercado Pago, o inscribilo y validá la orden nueva con este pago."));
    if (order.gatewayStatus == "refunded" || order.gatewayStatus == "charged_back")
        return tr(
            "Mercado Pago le devolvió el pago de %1 a %2 (%3). Si conserva el acceso a \"%4\" y no lo paga de otra forma, quitáselo en Base de usuarios.")
            .arg(order.amountText(), buyerOf(order), issue, productOf(order));
    if (order.gatewayStatus == "rejected" || order.gatewayStatus == "cancelled")
        return tr("Mercado Pago no aceptó el pago (%1): no se cobró nada, y no hay nada que devolver. %2 puede pagar de nuevo.")
            .arg(issue, buyerOf(order));
    if (order.awaitsPayment())
        return tr(
            "Mercado Pago no pudo dar por pagada esta orden (%1). Fijate en tu cuenta de Mercado Pago cuánto llegó: si son los %2, validala; si no, devolvelo y cancelá la orden.")
            .arg(issue, order.amountText());
    return tr("Mercado Pago avisó algo de este pago (%1). Fijate en tu cuenta de Mercado Pago cómo quedó.").arg(issue);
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

QString OrderCase::obstacle() const
{
    if (isWithdrawn)
        return OrdersScreenState::tr(
            "\"%1\" está retirado por Tavello: %2 no podría abrirlo. Validá el pago cuando vuelva, o cancelá la orden.")
            .arg(productOf(order), buyerOf(order));
    if (isBlocked)
        return OrdersScreenState::tr(
            "%1 tiene bloqueado el acceso a tu institución: no va a poder entrar a \"%2\". Restaurale el acceso antes de validar, o cancelá la orden.")
            .arg(buyerOf(order), productOf(order));
    if (isPointless)
        return OrdersScreenState::tr(
            "%1 ya tiene \"%2\" por lo menos por el mismo tiempo: este pago no le da nada. Devolvéselo si lo recibiste, y cancelá la orden.")
            .arg(buyerOf(order), productOf(order));
    return {};
}

static QString paymentText(const Order &order)
{
    if (order.paymentMethod != "bank_transfer")
        return OrdersScreenState::tr("Confirmás que tu institución ya recibió el pago de %1.").arg(order.amountText());
    return order.paymentReference.isEmpty()
        ? OrdersScreenState::tr("Confirmás que la transferencia de %1 ya está acreditada en la cuenta de tu institución.")
              .arg(order.amountText())
        : OrdersScreenState::tr(
              "Confirmás que la transferencia de %1 con la referencia \"%2\" ya está acreditada en la cuenta de tu institución.")
              .arg(order.amountText(), order.paymentReference);
}

static QString accessText(const OrderCase &some)
{
    const Order &order = some.order;
    const QString buyer = buyerOf(order), product = productOf(order);
    if (order.isExtension())
        return OrdersScreenState::tr("Esto alarga el acceso de %1 a \"%2\". ¿Continuar?").arg(buyer, product);
    if (some.release.isPending())
        return OrdersScreenState::tr("Esto inscribe a %1 en \"%2\", que se abre el %3. ¿Continuar?")
            .arg(buyer, product, some.release.dayText());
    return (order.productKind == "program"
            ? OrdersScreenState::tr("Esto inscribe a %1 en el programa \"%2\" y le da acceso inmediato a sus cursos. ¿Continuar?")
            : OrdersScreenState::tr("Esto inscribe a %1 en el curso \"%2\" y le da acceso inmediato. ¿Continuar?"))
        .arg(buyer, product);
}

QString OrdersScreenState::confirmationText() const
{
    const QString payment = paymentText(m_case.order), obstacle = m_case.obstacle();
    const QString processing =
        m_case.order.isInProcess() ? tr("Hay un pago en línea en proceso: si se acredita, la orden se valida sola.") : QString();
    const bool isClear = m_case.isRead && obstacle.isEmpty(); // nothing is promised unread
    return joined({processing, isClear ? payment + ' ' + accessText(m_case) : payment, obstacle}, "\n\n");
}

QString OrdersScreenState::cancellationText() const
{
    const Order &order = m_case.order;
    const QString reported = order.paymentReference.isEmpty()
        ? tr("%1 informó que ya pagó.").arg(buyerOf(order))
        : tr("%1 informó que ya pagó, con la referencia \"%2\".").arg(buyerOf(order), order.paymentReference);
    return joined(
        {order.status == "payment_reported" ? reported : QString(),
            order.isInProcess()
                ? tr("Hay un pago en línea en proceso: si se acredita después, %1 pagó por nada y se lo tenés que devolver.")
                      .arg(buyerOf(order))
                : QString(),
            tr("Vas a cancelar esta orden sin inscribir al alumno. Si ya transfirió, resolvé la devolución por fuera de la plataforma. ¿Cancelar la orden de \"%1\"?")
                .arg(productOf(order))},
        "\n\n");
}

static Task<OrderCase> loadCase(QString institutionId, QString orderId)
{
    OrderCase found{.order = co_await loadOrder(orderId)};
    const Order &order = found.order;
    if (!order.awaitsPayment())
        co_return std::move(found);
    auto withdrawals = loadWithdrawals(institutionId);
    auto blocked = orNothing("ORD", isBlocked(institutionId, order.studentId));
    auto pointless = orNothing("ORD", givesNothing(order));
    found.release = co_await orNothing("ORD", shared<ReleaseInfoCache>().getNewest(order.productKind, order.productId));
    found.isWithdrawn = (co_await std::move(withdrawals)).holds(order.productKind, order.productId);
    found.isBlocked = co_await std::move(blocked);
    found.isPointless = co_await std::move(pointless);
    found.isRead = true;
    co_return std::move(found);
}

void OrdersScreenState::consider(const Order &order)
{
    m_case = {.order = order};
    read(m_looking, loadCase(m_institutionId, order.id), [this](const OrderCase &now) {
        // What the question said of the order itself stays: who has read that is told what is new when they answer.
        const Order asked = m_case.order;
        m_case = now;
        m_case.order = asked;
    });
}

static const FieldNames caseNames{"OrdersScreenState",
    {
        {"status", QT_TRANSLATE_NOOP("OrdersScreenState", "Estado")},
        {"amount", QT_TRANSLATE_NOOP("OrdersScreenState", "Importe")},
        {"reference", QT_TRANSLATE_NOOP("OrdersScreenState", "Referencia")},
        {"product", QT_TRANSLATE_NOOP("OrdersScreenState", "Producto")},
        {"opens", QT_TRANSLATE_NOOP("OrdersScreenState", "Se abre el")},
    },
    [](const QString &column, const QJsonValue &value) {
        return column == "status"                              ? stateOf("order", value.toString()).text
            : column == "access" && value.toString().isEmpty() ? OrdersScreenState::tr("Ahora el pago sí le da acceso.")
            : column == "opens" && value.toString().isEmpty()  ? OrdersScreenState::tr("ya está abierto")
                                                               : QString();
    }};

/// What a question says of an order.
static QJsonObject valuesOf(const Order &order)
{
    return {{"status", order.isInProcess() ? "in_process" : order.status}, {"amount", order.amountText()},
        {"reference", order.paymentReference}, {"product", productOf(order)}};
}

static QJsonObject valuesOf(const OrderCase &some)
{
    QJsonObject values = valuesOf(some.order);
    values["access"] = some.obstacle();
    values["opens"] = some.release.dayText();
    return values;
}

void OrdersScreenState::confirm()
{
    act(m_deciding, [this] { return confirmConsidered(); });
}

Task<> OrdersScreenState::confirmConsidered()
{
    OrderCase seen = m_case;
    m_case = co_await whileShown(loadCase(m_institutionId, seen.order.id));
    if (!seen.isRead) // nothing was promised yet
        seen.release = m_case.release;
    const Order order = m_case.order;
    if (order.awaitsPayment()) // otherwise it is told below who was faster
        requireSeen(valuesOf(seen), valuesOf(m_case), caseNames);
    const QString done = order.isExtension() ? tr("Pago validado: %1 tiene más tiempo de acceso.")
        : m_case.release.isPending() ? tr("Pago validado: %1 quedó inscripto y entra el %2.").arg("%1", m_case.release.dayText())
        : order.productKind == "program" ? tr("Pago validado: %1 quedó inscripto en el programa.")
                                         : tr("Pago validado: %1 quedó inscripto en el curso.");
    co_await decide(order, "confirm_order", "paid", done.arg(buyerOf(order)));
}

void OrdersScreenState::cancel()
{
    act(m_deciding, [this] { return cancelConsidered(); });
}

Task<> OrdersScreenState::cancelConsidered()
{
    const Order seen = m_case.order, now = co_await whileShown(loadOrder(seen.id));
    m_case.order = now;
    if (now.awaitsPayment())
        requireSeen(valuesOf(seen), valuesOf(now), caseNames);
    co_await decide(now, "cancel_order", "cancelled", tr("Orden cancelada."));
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

Task<> OrdersScreenState::requireSeenWithdrawal(WithdrawalRequest request)
{
    static const FieldNames names{
        "OrdersScreenState", {{"amount", "Importe"}, {"status", "Estado"}}, [](const QString &column, const QJsonValue &value) {
            return column == "status" ? stateOf("order", value.toString()).text : QString();
        }};
    const auto valuesOf = [](const WithdrawalRequest &some) {
        return QJsonObject{{"amount", some.amountText()}, {"status", some.order.status}, {"evidence", some.evidence}};
    };
    const WithdrawalRequest now = co_await whileShown(loadWithdrawal(request.id));
    if (now.status != "received") // it is told below who was faster
        co_return;
    m_withdrawals.update(now);
    const WithdrawalRequest told = std::exchange(m_toldWithdrawal, now);
    if (told.id != now.id || valuesOf(told) != valuesOf(now))
        requireSeen(valuesOf(request), valuesOf(now), names);
}

Task<> OrdersScreenState::answer(WithdrawalRequest request, bool accept, QString note, bool revokeAccess)
{
    co_await requireSeenWithdrawal(request);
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
        snackBars().show(
            outcome.status == "accepted" ? tr("Otro admin ya lo aceptó.") : tr("Otro admin ya lo rechazó."), SnackBars::Neutral);
    }
    if (!request.order.id.isEmpty())
        co_await whileShown(renew(request.order.id));
}

#include "moc_ordersscreen.cpp"
