#pragma once

#include "order.h"
#include "screenstate.h"
#include "supportticket.h"

/// A student writes to an institution, or withdraws from a purchase.
class NewTicketState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString institutionId MEMBER m_institutionId NOTIFY changed)
    Q_PROPERTY(QString category MEMBER m_category WRITE setCategory NOTIFY changed)
    /// As {text, value}.
    Q_PROPERTY(QVariantList categories READ categories CONSTANT)
    Q_PROPERTY(bool isWithdrawal READ isWithdrawal NOTIFY changed)
    /// From which the institution's buyer can still withdraw, as {text, value}.
    Q_PROPERTY(QVariantList orders READ orders NOTIFY changed)
    Q_PROPERTY(Reading ordersReading READ ordersReading NOTIFY changed)
    Q_PROPERTY(Action sending READ sending NOTIFY changed)

public:
    void setCategory(const QString &category);
    QVariantList categories() const;
    bool isWithdrawal() const { return m_category == "arrepentimiento"; }
    QVariantList orders() const;
    const Reading &ordersReading() const { return m_ordersReading; }
    const Action &sending() const { return m_sending; }

    Q_INVOKABLE void loadOrders();
    Q_INVOKABLE void send(const QString &subject, const QString &body, const QString &orderId);

Q_SIGNALS:
    void sent(const QString &ticketId);

private:
    Task<> write(QString subject, QString body, QString orderId);

    QString m_institutionId;
    QString m_category = "consulta";
    QList<Order> m_orders;
    Reading m_ordersReading;
    Action m_sending;
};

/// Those that the buyer has withdrawn from, by their ids. After a refusal they may try again.
Task<QStringList> loadWithdrawnOrders();
/// Whether the law lets a buyer change their mind. Fourteen days count from the confirmed payment.
bool isWithdrawable(const Order &order, const QString &institutionId, const QDateTime &now);
