/*
 * Polls how the institution pays every four seconds and emits `ended` with the live, paid-up
 * plan's code, or empty on giving up.
 */
#include "planpaymentwait.h"

#include "billing.h"

using namespace std::chrono_literals;

PlanPaymentWait::PlanPaymentWait()
{
    m_timer.setInterval(4s);
    connect(&m_timer, &QTimer::timeout, this, [this] { runDetached(check()); });
    m_timer.start();
}

Task<> PlanPaymentWait::check()
{
    if (std::exchange(m_checking, true))
        co_return;
    ++m_checks;
    QString active;
    try {
        const BillingStatus billing = co_await whileShown(loadBillingStatus(m_institutionId));
        if (billing.isLive() && !billing.isPastDue())
            active = billing.subscriptionPlan;
    } catch (const std::exception &) {
    }
    m_checking = false;
    // Failed readings count too: 225 checks 4 s apart take 900 s, about a quarter of an hour.
    if (!active.isEmpty() || m_checks >= 225) {
        m_timer.stop();
        Q_EMIT ended(active);
    }
}

#include "moc_planpaymentwait.cpp"
