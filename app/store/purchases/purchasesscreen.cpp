/*
 * Keeps the student's own orders in m_all and shows those that the filter lets through. reload()
 * replaces the orders, and readMore() then fetches contents, withdrawals, access and, for orders
 * that await payment, whether they may still be paid. Each answer ends in show(), which works out
 * the access anew, filters and emits changed(). Cancelling and hiding share change(), which
 * compares the order with its present state before it sends anything, and reloads afterwards.
 */
#include "purchasesscreen.h"

#include "backendclient.h"
#include "clock.h"
#include "fields.h"
#include "formrow.h"
#include "names.h"
#include "notificationsstore.h"
#include "once.h"
#include "ornothing.h"
#include "ownaccess.h"
#include "ownorders.h"
#include "receipt.h"
#include "salerefusals.h"
#include "savefile.h"
#include "snackbars.h"
#include "states.h"

QString Purchase::withdrawalText() const
{
    if (withdrawalCode.isEmpty())
        return {};
    // Any status but accepted and rejected reads as still under review.
    const char *text = withdrawalStatus == "accepted" ? QT_TRANSLATE_NOOP("Purchase", "Arrepentimiento aceptado · %1")
        : withdrawalStatus == "rejected"              ? QT_TRANSLATE_NOOP("Purchase", "Arrepentimiento rechazado · %1")
                                                      : QT_TRANSLATE_NOOP("Purchase", "Arrepentimiento en revisión · %1");
    return QCoreApplication::translate("Purchase", text).arg(withdrawalCode);
}

// The first case that applies wins: what happened to a payment comes before why the order
// shouldn't be paid, and that before what became of the access.
QString Purchase::note() const
{
    const auto say = [](const char *text) { return QCoreApplication::translate("Purchase", text); };
    if (order.isInProcess())
        return say(QT_TRANSLATE_NOOP("Purchase", "Mercado Pago todavía está revisando tu pago: no pagues de nuevo."));
    if (order.isRejected())
        return say(QT_TRANSLATE_NOOP("Purchase", "Mercado Pago rechazó el último pago: no se te cobró."));
    if (order.isPaidInVain())
        return say(
            QT_TRANSLATE_NOOP("Purchase", "Pagaste esta orden cuando ya no valía. “Ver el pago” dice a quién escribirle."));
    // An obstacle that is unknown or empty is passed over. The hint to report a transfer is added
    // only to an unpaid order that isn't to be paid in person.
    if (obstacle && !obstacle->isEmpty())
        return joined({*obstacle,
                          order.isUnpaid() && order.paymentMethod != "in_person"
                              ? say(QT_TRANSLATE_NOOP("Purchase", "Si ya transferiste, avisá en “Ver el pago”."))
                              : QString()},
            "\n");
    if (takenAway)
        return say(QT_TRANSLATE_NOOP("Purchase", "La institución te quitó el acceso: consultale el motivo."));
    return withdrawalStatus == "rejected" && !resolutionNote.isEmpty() ? resolutionNote : shut.text();
}

bool Purchase::isPayable() const
{
    // Until check() has its answer the obstacle has no value, and the order isn't payable; only a
    // known, empty text allows it.
    return order.isUnpaid() && obstacle && obstacle->isEmpty();
}

bool Purchase::canCancel() const
{
    // The status alone isn't enough: a pending order whose payment is in process, or that was paid
    // in vain, can't be cancelled.
    return (order.status == "pending" || order.status == "expired") && order.paymentMethod != "courtesy" &&
        !order.isInProcess() && !order.isPaidInVain();
}

static Task<QJsonValue> loadContents(QList<Order> orders)
{
    QJsonArray ids;
    for (const Order &order : std::as_const(orders)) {
        if (order.productKind != "course")
            ids.append(order.id);
    }
    // With nothing but courses there is nothing to ask, and the caller gets a null value.
    if (ids.isEmpty())
        co_return QJsonValue();
    co_return co_await backend().call("my_order_contents", {{"p_order_ids", ids}});
}

// The newest come first because readMore() takes the first row it finds for an order as its latest
// request.
static Task<QJsonArray> loadWithdrawals()
{
    co_return co_await backend()
        .from("withdrawal_requests")
        .select("id, code, order_id, organization_id, user_id, user_email, reason, channel, status, requested_at, resolved_at, "
                "resolution_note, access_revoked")
        .eq("user_id", backend().currentUserId())
        .order("requested_at", TableQuery::Descending)
        .rows();
}

/// Whether what they paid for is still open to them.
static void setAccess(Purchase &purchase, const AccessFacts &facts)
{
    // Both marks are cleared first, because show() runs this again on the same purchases and the
    // early return below must not leave an old mark behind.
    purchase.shut = {};
    purchase.takenAway = false;
    const Order &order = purchase.order;
    const StoreProduct product{.id = order.productId, .kind = order.productKind, .institutionId = order.institutionId};
    const QDateTime end = endOfOwnAccess(product, facts);
    // Only a paid order goes on, and only if its withdrawal wasn't accepted and its access hasn't
    // run out: time that is simply over isn't reported as a loss.
    if (order.status != "paid" || purchase.withdrawalStatus == "accepted" || (end.isValid() && end <= Clock::ofService()))
        return;
    const ProductAccess now = accessTo(product, facts);
    if (now.state > ProductAccess::Ended && !now.isHeld())
        purchase.shut = now;
    // Without any access, a cancelled enrolment in the same product means that it was taken away,
    // unless that enrolment would be over by now anyway. One that was to end tomorrow counts, one
    // that ended yesterday doesn't, and one without an end does.
    purchase.takenAway =
        now.state == ProductAccess::None && std::ranges::any_of(facts.enrolments, [&order](const Enrolment &own) {
            return own.productId == order.productId && own.status == "cancelled" &&
                !(own.endsAt.isValid() && own.endsAt <= Clock::ofService());
        });
}

static bool passes(const QString &filter, const Purchase &purchase)
{
    // A filter other than paid and pending lets everything through, which is how "all" works.
    return filter == "paid" ? purchase.order.status == "paid" : filter != "pending" || purchase.order.awaitsPayment();
}

void PurchasesScreenState::reload()
{
    read(m_reading, loadOwnOrders(), [this](const QList<Order> &orders) {
        // Earlier entries are carried over by id, so that contents, withdrawals and obstacles stay
        // on screen while they are read again. Orders missing from the new list drop out.
        const QList<Purchase> before = std::exchange(m_all, {});
        for (const Order &order : orders) {
            const auto known = std::ranges::find(before, order.id, &Purchase::id);
            Purchase purchase = known == before.end() ? Purchase{.id = order.id} : *known;
            // std::exchange puts the new order in and gives back the old one to compare. If they
            // differ, as when pending has become payment_reported, the old obstacle no longer
            // holds and isPayable() is false until check() answers.
            if (std::exchange(purchase.order, order) != order)
                purchase.obstacle.reset();
            m_all.append(purchase);
        }
        readMore(orders);
        show();
    });
}

void PurchasesScreenState::readMore(const QList<Order> &orders)
{
    shared<OwnAccess>().reload();
    read(m_readingContents, loadContents(orders), [this](const QJsonValue &contents) {
        for (Purchase &purchase : m_all)
            purchase.contents = textsOf(contents[purchase.id]);
        show();
    });
    read(m_readingWithdrawals, loadWithdrawals(), [this](const QJsonArray &withdrawals) {
        for (Purchase &purchase : m_all) {
            const auto newest =
                std::ranges::find_if(withdrawals, [&purchase](const QJsonValue &row) { return row["order_id"] == purchase.id; });
            // A null row means no request, and it overwrites what an earlier read left.
            const QJsonValue row = newest == withdrawals.end() ? QJsonValue() : *newest;
            purchase.withdrawalCode = textOf(row["code"]);
            purchase.withdrawalStatus = textOf(row["status"]);
            purchase.resolutionNote = textOf(row["resolution_note"]).trimmed();
        }
        show();
    });
    for (const Order &order : orders) {
        if (order.awaitsPayment())
            check(order);
    }
}

void PurchasesScreenState::check(const Order &order)
{
    // A std::map keeps its entries in place when others are added, so each check can hold on to
    // its own Reading. The answer looks the purchase up by id, because by then the list may have
    // been replaced or the order be gone.
    read(m_checks[order.id], loadOrderPayment(order), [this, id = order.id](const OrderPayment &payment) {
        const auto purchase = std::ranges::find(m_all, id, &Purchase::id);
        if (purchase != m_all.end())
            purchase->obstacle = payment.obstacle();
        show();
    });
}

PurchasesScreenState::PurchasesScreenState()
{
    // The institution has confirmed a payment, or answered a withdrawal.
    connect(&shared<NotificationsStore>(), &NotificationsStore::arrived, this, &PurchasesScreenState::reload);
    connect(&shared<Today>(), &Today::changed, this, &PurchasesScreenState::reload);
    // This goes to show() and not to reload(), because reload() itself refreshes OwnAccess through
    // readMore(), and the two could set each other off without end.
    connect(&shared<OwnAccess>(), &OwnAccess::changed, this, &PurchasesScreenState::show);
    reload();
}

void PurchasesScreenState::setFilter(const QString &filter)
{
    m_filter = filter;
    show();
}

void PurchasesScreenState::show()
{
    for (Purchase &purchase : m_all)
        setAccess(purchase, shared<OwnAccess>().facts());
    // The filter works on a copy. m_all stays whole, so counts() can count for every filter and
    // setFilter() needs no new read.
    QList<Purchase> shown = m_all;
    shown.removeIf([this](const Purchase &purchase) { return !passes(m_filter, purchase); });
    m_shown.set(shown);
    Q_EMIT changed();
}

QVariantMap PurchasesScreenState::counts() const
{
    QVariantMap counts;
    for (const char *filter : {"all", "paid", "pending"})
        counts[filter] = std::ranges::count_if(m_all, [filter](const Purchase &purchase) { return passes(filter, purchase); });
    return counts;
}

void PurchasesScreenState::pay(const Order &order)
{
    // The id serves as a lock too: while one payment is opening, another request is ignored.
    if (m_openingId.isEmpty())
        runDetached(openPayment(order));
}

Task<> PurchasesScreenState::openPayment(Order order)
{
    m_openingId = order.id;
    Q_EMIT changed();
    // The failure is caught here so that the id is cleared below either way; left set, it would
    // block later calls of pay().
    try {
        Q_EMIT opened(co_await whileShown(loadOrderPayment(order)));
    } catch (const std::exception &error) {
        snackBars().show(tr("No se pudo abrir el pago.") + ' ' + errorUserText(error), SnackBars::Error);
    }
    m_openingId.clear();
    Q_EMIT changed();
}

void PurchasesScreenState::saveReceipt(const Order &order)
{
    runDetached(saveFile({.title = tr("Guardar comprobante"),
        .name = "comprobante_" + order.shortId() + ".pdf",
        .content = [order] { return makeReceipt(order); },
        .saved = tr("Guardamos el comprobante en %1."),
        .failed = tr("No se pudo guardar el comprobante.")}));
}

/// Empty when it isn't shown any more.
static Task<QString> statusOf(QString orderId)
{
    const QList<Order> orders = co_await loadOwnOrders();
    const auto order = std::ranges::find(orders, orderId, &Order::id);
    co_return order == orders.end() ? QString() : order->status;
}

Task<> PurchasesScreenState::requireAsAsked(Order asked)
{
    // Reduces an order to the parts worth comparing. A payment in process takes the place of the
    // plain status, so a pending order that goes into process counts as changed.
    const auto standing = [](const Order &order) {
        return QJsonObject{{"id", order.id}, {"status", order.isInProcess() ? "in_process" : order.status},
            {"reference", order.paymentReference}, {"payment", order.isPaidInVain() ? order.methodText() : QString()}};
    };
    static const FieldNames names{"Purchase",
        {{"status", QT_TRANSLATE_NOOP("Purchase", "Estado")}, {"reference", QT_TRANSLATE_NOOP("Purchase", "Referencia")},
            {"payment", QT_TRANSLATE_NOOP("Purchase", "Pago recibido")}},
        [](const QString &column, const QJsonValue &value) {
            return column == "status" ? stateOf("order", value.toString()).text : QString();
        }};
    const Order now = co_await whileShown(findOwnOrder(asked.id));
    // An order that neither awaits payment nor was paid in vain isn't compared; the backend's
    // answer to the request then decides.
    if (now.awaitsPayment() || now.isPaidInVain())
        requireSeenOnce(m_told, standing(asked), standing(now), names);
}

void PurchasesScreenState::cancel(const Order &order)
{
    runDetached(change("cancel_my_order", order, "cancelled", QT_TR_NOOP("Cancelamos la orden."),
        QT_TR_NOOP("La orden ya no se puede cancelar.")));
}

void PurchasesScreenState::hide(const Order &order)
{
    // The empty status is what statusOf() gives once the order has left the list, so being gone is
    // the proof that hiding worked.
    runDetached(
        change("hide_my_order", order, {}, QT_TR_NOOP("Ocultamos la compra."), QT_TR_NOOP("Esta compra no se puede ocultar.")));
}

Task<> PurchasesScreenState::change(QString procedure, Order order, QString status, const char *done, const char *refused)
{
    co_await act(m_changing, [=, this]() -> Task<> {
        co_await requireAsAsked(order);
        const auto send = [&]() -> Task<> {
            if (!(co_await backend().call(procedure, {{"p_order_id", order.id}}))["ok"].toBool())
                throw Refusal([refused] { return tr(refused); });
        };
        // Looks in a freshly read list whether the change has taken effect: "cancelled" after
        // cancelling, no such order after hiding.
        const auto isDone = [&]() -> Task<bool> { co_return co_await statusOf(order.id) == status; };
        // The key joins procedure and order id, so cancelling and hiding the same order count as
        // two different requests.
        co_await orderRefusals.explain(once(procedure + ' ' + order.id, send, isDone));
        snackBars().show(tr(done), SnackBars::Success);
    });
    reload();
}

#include "moc_purchasesscreen.cpp"
