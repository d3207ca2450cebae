#pragma once

#include "checkout.h"
#include "screenstate.h"

/// An order that waits for its payment: online with the provider's page, or by a transfer that the buyer reports.
class OrderPaymentState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Order order MEMBER m_order WRITE setOrder NOTIFY changed)
    Q_PROPERTY(QString status READ status NOTIFY changed)
    Q_PROPERTY(bool takesOnline MEMBER m_takesOnline NOTIFY changed)
    /// The provider's page was opened: the payment may come any moment.
    Q_PROPERTY(bool waiting MEMBER m_waiting NOTIFY changed)
    Q_PROPERTY(Action online READ online NOTIFY changed)
    Q_PROPERTY(Action reporting READ reporting NOTIFY changed)

public:
    OrderPaymentState();

    void setOrder(const Order &order);
    const QString &status() const { return m_order.status; }
    bool isWaiting() const { return m_waiting; }
    const Action &online() const { return m_online; }
    const Action &reporting() const { return m_reporting; }

    Q_INVOKABLE void payOnline();
    Q_INVOKABLE void check();
    Q_INVOKABLE void report(const QString &reference);

private:
    /// Reads the order as it is now. False when it isn't shown to the buyer any more.
    Task<bool> refresh();
    Task<> follow();
    /// What is refused may have been paid meanwhile, on another computer.
    Task<> unlessPaid(Task<> step);
    Task<> openCheckout();
    Task<> ask(bool quietly);
    Task<> send(QString reference);

    Order m_order;
    bool m_takesOnline = false;
    bool m_waiting = false;
    Action m_online;
    Action m_reporting;
    QTimer m_poll;
    int m_polls = 0;
};
