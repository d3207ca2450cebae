#pragma once

#include "purchasecheck.h"
#include "screenstate.h"

/// An order that waits for its payment: online with the provider's page, or by a transfer that the buyer reports. Before either
/// it is read anew, and what has changed is shown first.
class OrderPaymentState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(OrderPayment payment READ payment WRITE setPayment NOTIFY changed)
    Q_PROPERTY(QString status READ status NOTIFY changed)
    /// The provider's page was opened: the payment may come any moment.
    Q_PROPERTY(bool waiting MEMBER m_waiting NOTIFY changed)
    /// Whoever was shown an account may have transferred to it, though it is gone by now, or nobody should pay any more.
    Q_PROPERTY(bool takesReport READ takesReport NOTIFY changed)
    /// What has changed since it was opened, while nobody asked for anything.
    Q_PROPERTY(QString news READ news NOTIFY changed)
    Q_PROPERTY(Action online READ online NOTIFY changed)
    Q_PROPERTY(Action reporting READ reporting NOTIFY changed)

public:
    OrderPaymentState();

    const OrderPayment &payment() const { return m_payment; }
    void setPayment(const OrderPayment &payment);
    const QString &status() const { return m_payment.order().status; }
    QString news() const { return m_news ? m_news() : QString(); }
    bool isWaiting() const { return m_waiting; }
    bool takesReport() const;
    const Action &online() const { return m_online; }
    const Action &reporting() const { return m_reporting; }

    Q_INVOKABLE void payOnline();
    Q_INVOKABLE void check();
    Q_INVOKABLE void report(const QString &reference);

private:
    void show(const OrderPayment &payment);
    /// Reads it as it is now.
    Task<> refresh();
    Task<> follow();
    /// Reads it anew. False when it isn't to be paid any more, as is shown then; refuses when it isn't what was shown.
    Task<bool> isAsShown();
    /// What is refused may have been paid meanwhile, on another computer.
    Task<> unlessPaid(Task<> step);
    Task<> openCheckout();
    Task<> ask(bool quietly);
    Task<> send(QString reference);
    void startPolling();
    Task<> poll();
    /// What they say of a transfer that nobody takes any more.
    void keepReference(const QString &reference);

    OrderPayment m_payment;
    std::function<QString()> m_news;
    bool m_hasShownAccounts = false;
    bool m_waiting = false;
    Action m_online;
    Action m_reporting;
    QTimer m_poll;
    int m_pollsLeft = 0;
};
