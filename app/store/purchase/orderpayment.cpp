/*
 * Keeps the payment of one order current and lets the buyer settle it, on the provider's page or
 * by reporting a transfer. show() takes in a whole payment, while ask() updates only status fields
 * of the one already held. A timer repeats ask() once the page was opened or while the order is in
 * process; a new day, a return to the app or a notification leads to follow(), which turns
 * differences into news. payOnline() and report() reread the order through isAsShown() first, so
 * neither starts from a state the buyer hasn't seen.
 */
#include "orderpayment.h"

#include "backendclient.h"
#include "begunwork.h"
#include "checkout.h"
#include "clock.h"
#include "fields.h"
#include "notificationsstore.h"
#include "once.h"
#include "outside.h"
#include "ownorders.h"
#include "salerefusals.h"
#include "snackbars.h"

using namespace std::chrono_literals;

OrderPaymentState::OrderPaymentState()
{
    m_poll.setInterval(6s);
    // poll() restarts the timer once its answer is in, so a slow answer delays the next round
    // instead of piling up requests.
    m_poll.setSingleShot(true);
    connect(&m_poll, &QTimer::timeout, this, [this] { runDetached(poll()); });
    const auto followSoon = [this] {
        // Without an order there is nothing to reread, and during a report send() rereads and
        // changes the order itself.
        if (!m_payment.order().id.isEmpty() && !m_reporting.busy)
            runDetached(follow());
    };
    connect(&shared<Today>(), &Today::changed, this, followSoon);
    // Who comes back from their bank may have been away for long.
    whenBack(this, followSoon);
    // It may be confirmed, cancelled or paid elsewhere, or be theirs by now: nobody should pay it twice.
    connect(&shared<NotificationsStore>(), &NotificationsStore::arrived, this, [=](const Notification &notification) {
        if (notification.type.startsWith("order_") || notification.type.startsWith("access_"))
            followSoon();
    });
}

void OrderPaymentState::show(const OrderPayment &payment)
{
    m_payment = payment;
    // They may transfer to an account after they have closed this.
    const QString place = "accounts:" + payment.order().id;
    // An order that awaits no payment gets its mark emptied. If it still waits but its accounts
    // are gone, neither branch runs: the old mark stays, and takesReport() can still hold.
    if (!payment.order().awaitsPayment())
        shared<BegunWork>().keep(place, {});
    else if (!payment.destinations().isEmpty())
        shared<BegunWork>().keep(place, {{"shown", true}});
    m_hasShownAccounts = !shared<BegunWork>().at(place).isEmpty();
    m_waiting &= payment.order().awaitsPayment();
    // Without the check for a running timer, each reread would put the count back to 100 and push
    // the next round away by 6 seconds.
    if (payment.order().isInProcess() && !m_poll.isActive())
        startPolling();
    Q_EMIT changed();
}

Task<> OrderPaymentState::refresh()
{
    show(co_await whileShown(loadOrderPayment(m_payment.order())));
}

Task<> OrderPaymentState::follow()
{
    // A copy, because refresh() overwrites m_payment through show().
    const OrderPayment shown = m_payment;
    try {
        co_await refresh();
    } catch (const std::exception &) {
        co_return; // what is asked for next says it
    }
    if (const auto news = m_payment.newsSince(shown)) {
        m_news = news;
        Q_EMIT changed();
    }
}

Task<bool> OrderPaymentState::isAsShown()
{
    const OrderPayment shown = m_payment;
    co_await refresh();
    // The new state is on display before this throws, so a second press compares against it and
    // can pass.
    if (const auto news = m_payment.newsSince(shown))
        throw Refusal(news);
    co_return m_payment.isPayable();
}

// An in-person order without any ways to pay takes a report only if accounts were once shown for
// it.
bool OrderPaymentState::takesReport() const
{
    // Nobody could have ordered without a way to pay: it was there, and may have been used before it went.
    const bool hasLostAccounts = m_payment.ways.isEmpty() && m_payment.order().paymentMethod != "in_person";
    return m_payment.order().isUnpaid() && (m_hasShownAccounts || hasLostAccounts);
}

void OrderPaymentState::setPayment(const OrderPayment &payment)
{
    // The same order set again is ignored, even with other contents: it would overwrite what was
    // reread since.
    if (payment.order().id != m_payment.order().id)
        show(payment);
}

void OrderPaymentState::startPolling()
{
    // 100 rounds with 6 seconds before each make at least ten minutes of polling.
    m_pollsLeft = 100;
    m_poll.start();
}

Task<> OrderPaymentState::poll()
{
    co_await ask(true);
    // With one round left the count drops to 0 and the timer stays off, even if the payment is
    // still awaited.
    if (--m_pollsLeft > 0 && (m_waiting || m_payment.order().isInProcess()))
        m_poll.start();
}

void OrderPaymentState::payOnline()
{
    act(m_online, [this] { return unlessPaid(openCheckout()); });
}

Task<> OrderPaymentState::unlessPaid(Task<> step)
{
    std::exception_ptr failure;
    try {
        co_await std::move(step);
        co_return;
    } catch (const BackendError &error) {
        if (mayBeDone(error))
            throw;
        // A catch block can't contain co_await, so the failure is kept and thrown below, once the
        // order has been reread.
        failure = std::current_exception();
    }
    co_await ask(true);
    co_await follow();
    // If the order needs no payment any more, the failure is dropped: what the buyer wanted has
    // been settled, or follow() has shown why not.
    if (m_payment.isPayable())
        std::rethrow_exception(failure);
}

Task<> OrderPaymentState::openCheckout()
{
    if (!co_await isAsShown())
        co_return;
    const QUrl page = co_await whileShown(createOnlineCheckout(m_payment.order().id));
    if (!outside().openWebPage(page))
        throw Refusal([] { return tr("No se pudo abrir el navegador."); });
    // Set only after the browser took the page, so a failed start leaves nobody waiting.
    m_waiting = true;
    startPolling();
}

void OrderPaymentState::check()
{
    act(m_online, [this] { return ask(false); });
}

Task<> OrderPaymentState::ask(bool quietly)
{
    QString status;
    try {
        status = co_await whileShown(checkOnlinePayment(m_payment.order().id));
        // Whether the provider has refused it, or is still looking at it, stands in the order alone.
        if (const Order now = co_await whileShown(findOwnOrder(m_payment.order().id)); !now.id.isEmpty()) {
            m_payment.facts.openOrder.status = now.status;
            m_payment.facts.openOrder.gatewayStatus = now.gatewayStatus;
        }
    } catch (const std::exception &) {
        if (!quietly)
            throw;
        co_return;
    }
    // A check that says paid outweighs the status just copied from the order.
    if (status == "paid")
        m_payment.facts.openOrder.status = status;
    m_waiting &= m_payment.order().awaitsPayment();
    if (!quietly && m_payment.isPayable())
        snackBars().show(tr("Todavía no recibimos la confirmación del pago."));
    Q_EMIT changed();
}

void OrderPaymentState::report(const QString &reference)
{
    act(m_reporting, [=, this] { return send(reference.trimmed()); });
}

void OrderPaymentState::keepReference(const QString &reference)
{
    keepLateReference(m_payment.order().id, reference);
    m_payment.facts.openOrder.paymentReference = reference;
}

Task<> OrderPaymentState::send(QString reference)
{
    if (!co_await isAsShown()) {
        if (status() != "paid" && status() != "payment_reported")
            keepReference(reference);
        const bool lacksReference = status() == "payment_reported" && m_payment.order().paymentReference.isEmpty();
        // A cancelled order, for example, ends here with its reference kept, while an expired one
        // has it kept and is reported as well.
        if (status() != "expired" && status() != "pending" && !lacksReference) // which the service may take all the same
            co_return;
    }
    const QString id = m_payment.order().id;
    const auto report = [=, this]() -> Task<> {
        if (m_payment.order().paymentMethod == "in_person") {
            co_await whileShown(
                backend().call("change_my_order_payment_method", {{"p_order_id", id}, {"p_method", "bank_transfer"}}));
            // Noted at once, so that running this again after a failed report doesn't change the
            // method twice.
            m_payment.facts.openOrder.paymentMethod = "bank_transfer";
        }
        co_await whileShown(backend().call("report_payment", {{"p_order_id", id}, {"p_reference", orNull(reference)}}));
        m_payment.facts.openOrder.status = "payment_reported";
        m_payment.facts.openOrder.paymentReference = reference;
    };
    const auto isReported = [=, this]() -> Task<bool> {
        co_await refresh();
        // Without a reference any report counts as this one. With one, the stored reference must
        // match, or a correction would pass for already sent.
        const bool isSame = reference.isEmpty() || m_payment.order().paymentReference == reference;
        co_return status() == "paid" || (status() == "payment_reported" && isSame);
    };
    try {
        co_await orderRefusals.explain(decideOnce("report payment " + id, report, isReported));
    } catch (const BackendError &error) {
        // A refusal is swallowed only if the order has expired or is no longer unpaid; the
        // reference is then kept instead of being lost with the report.
        if (!error.isRefusal() || (m_payment.order().isUnpaid() && !says(error, "order_expired")))
            throw;
        if (says(error, "order_expired"))
            m_payment.facts.openOrder.status = "expired";
        keepReference(reference);
    }
}

#include "moc_orderpayment.cpp"
