#include "orderpayment.h"

#include "backendclient.h"
#include "clock.h"
#include "fields.h"
#include "notificationsstore.h"
#include "once.h"
#include "outside.h"
#include "snackbars.h"

using namespace std::chrono_literals;

OrderPaymentState::OrderPaymentState()
{
    m_poll.setInterval(6s);
    connect(&m_poll, &QTimer::timeout, this, [this] {
        if (++m_polls > 100)
            m_poll.stop();
        else
            runDetached(ask(true));
    });
    connect(&shared<Today>(), &Today::changed, this, [this] {
        if (!m_order.id.isEmpty() && !m_reporting.busy)
            runDetached(follow());
    });
    // It may be confirmed, cancelled or paid elsewhere: nobody should pay it twice.
    connect(&shared<NotificationsStore>(), &NotificationsStore::arrived, this, [this](const Notification &notification) {
        if (notification.type.startsWith("order_") && !m_reporting.busy)
            runDetached(follow());
    });
}

Task<> OrderPaymentState::follow()
{
    try {
        co_await whileShown(refresh());
    } catch (const std::exception &) {
        co_return; // what is asked for next says it
    }
    if (!m_order.awaitsPayment()) {
        m_poll.stop();
        m_waiting = false;
    }
    Q_EMIT changed();
}

Task<bool> OrderPaymentState::refresh()
{
    const QList<Order> orders = co_await whileShown(loadOwnOrders());
    const auto order = std::ranges::find(orders, m_order.id, &Order::id);
    if (order == orders.end())
        co_return false;
    m_order = *order;
    co_return true;
}

void OrderPaymentState::setOrder(const Order &order)
{
    if (order.id == m_order.id)
        return;
    m_order = order;
    Q_EMIT changed();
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
    } catch (const std::exception &error) {
        if (mayBeDone(error))
            throw;
        failure = std::current_exception();
    }
    co_await ask(true);
    if (status() != "paid")
        std::rethrow_exception(failure);
}

Task<> OrderPaymentState::openCheckout()
{
    const QUrl page = co_await whileShown(createOnlineCheckout(m_order.id));
    if (!outside().openWebPage(page))
        throw Refusal([] { return tr("No se pudo abrir el navegador."); });
    m_waiting = true;
    m_polls = 0;
    m_poll.start();
}

void OrderPaymentState::check()
{
    act(m_online, [this] { return ask(false); });
}

Task<> OrderPaymentState::ask(bool quietly)
{
    QString status;
    try {
        status = co_await whileShown(checkOnlinePayment(m_order.id));
    } catch (const std::exception &) {
        if (!quietly)
            throw;
        co_return;
    }
    if (status == "paid") {
        m_poll.stop();
        m_waiting = false;
        m_order.status = status;
        Q_EMIT changed();
    } else if (!quietly) {
        snackBars().show(tr("Todavía no recibimos la confirmación del pago."));
    }
}

void OrderPaymentState::report(const QString &reference)
{
    act(m_reporting, [=, this] { return send(reference.trimmed()); });
}

Task<> OrderPaymentState::send(QString reference)
{
    const auto report = [=, this]() -> Task<> {
        if (m_order.paymentMethod == "in_person" && m_order.status == "pending") {
            co_await whileShown(
                backend().call("change_my_order_payment_method", {{"p_order_id", m_order.id}, {"p_method", "bank_transfer"}}));
            m_order.paymentMethod = "bank_transfer";
        }
        co_await whileShown(backend().call("report_payment", {{"p_order_id", m_order.id}, {"p_reference", orNull(reference)}}));
        m_order.status = "payment_reported";
        m_order.paymentReference = reference;
    };
    const auto isReported = [=, this]() -> Task<bool> {
        if (!co_await refresh())
            co_return false;
        const bool isSame = reference.isEmpty() || m_order.paymentReference == reference;
        co_return m_order.status == "paid" || (m_order.status == "payment_reported" && isSame);
    };
    try {
        co_await orderRefusals.explain(decideOnce("report payment " + m_order.id, report, isReported));
    } catch (const BackendError &error) {
        if (!says(error, "order_expired"))
            throw;
        keepLateReference(m_order.id, reference);
        m_order.status = "expired";
        m_order.paymentReference = reference;
    }
}

#include "moc_orderpayment.cpp"
