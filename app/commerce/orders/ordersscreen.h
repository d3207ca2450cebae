#pragma once

#include "orderqueries.h"
#include "releaseinfo.h"
#include "rows.h"
#include "screenstate.h"
#include "shownrows.h"

/// Why paying an order would open nothing.
struct OrderObstacles {
    QString orderId;
    bool isBlocked = false; ///< its buyer
    bool isWithdrawn = false; ///< its product
};

/// What people bought from the institution. Those who wait for a payment to be confirmed come first.
class OrdersScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString institutionId READ institutionId NOTIFY changed)
    Q_PROPERTY(ShownList *orders READ orders CONSTANT)
    /// How many there are by their status; all of them under an empty one.
    Q_PROPERTY(QVariantMap counts MEMBER m_counts NOTIFY counted)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *withdrawals READ withdrawals CONSTANT)
    Q_PROPERTY(int withdrawalCount READ withdrawalCount NOTIFY changed)
    Q_PROPERTY(Reading withdrawalReading READ withdrawalReading NOTIFY changed)
    /// Confirming or cancelling an order, or answering a withdrawal.
    Q_PROPERTY(Action deciding READ deciding NOTIFY changed)

public:
    OrdersScreenState();

    Q_INVOKABLE void reload();
    Q_INVOKABLE void confirm(const Order &order, const ReleaseInfo &release = {});
    /// Finds out what the question before it has to say.
    Q_INVOKABLE void lookForObstacles(const Order &order);
    Q_INVOKABLE void cancel(const Order &order);
    Q_INVOKABLE void accept(const WithdrawalRequest &request, const QString &note, bool revokeAccess);
    Q_INVOKABLE void reject(const WithdrawalRequest &request, const QString &reason);
    /// The next one whose payment was reported, behind an order: what the person wants to look at after a decision. Empty when
    /// there is none.
    Q_INVOKABLE QString nextReported(const QString &orderId) const;
    /// What a person is asked before an order is confirmed, of a product that may open later.
    Q_INVOKABLE QString confirmationText(const Order &order, const ReleaseInfo &release) const;

    const QString &institutionId() const { return m_institutionId; }
    ShownList *orders() { return &m_orders; }
    const Reading &reading() const { return m_reading; }
    QAbstractItemModel *withdrawals() { return &m_withdrawals; }
    int withdrawalCount() const { return int(m_withdrawals.all().size()); }
    const Reading &withdrawalReading() const { return m_withdrawalReading; }
    const Action &deciding() const { return m_deciding; }

Q_SIGNALS:
    void counted();
    /// The order is as the person wanted it.
    void decided(const QString &orderId);

private:
    void count();
    void followInstitution();
    Task<> decide(Order order, QString procedure, QString status, QString done);
    Task<> renew(QString orderId);
    Task<> answer(WithdrawalRequest request, bool accept, QString note, bool revokeAccess);

    QString m_institutionId;
    ShownRows<Order> m_orders;
    QVariantMap m_counts;
    Reading m_reading;
    Rows<WithdrawalRequest> m_withdrawals;
    Reading m_withdrawalReading;
    Action m_deciding;
    Reading m_looking;
    OrderObstacles m_obstacles;
};
