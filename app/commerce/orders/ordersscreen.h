#pragma once

#include "ordercase.h"
#include "orderqueries.h"
#include "rows.h"
#include "screenstate.h"
#include "shownrows.h"
#include "withdrawalrequests.h"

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
    // What the person is asked before the order is decided that they consider.
    Q_PROPERTY(QString confirmationText READ confirmationText NOTIFY changed)
    Q_PROPERTY(QString cancellationText READ cancellationText NOTIFY changed)
    /// As far as is known it still waits, and its payment gives the buyer something.
    Q_PROPERTY(bool confirmable READ isConfirmable NOTIFY changed)
    /// Those that were paid online when they had ended, and gave their buyers nothing since.
    Q_PROPERTY(QList<Order> strayPayments MEMBER m_strayPayments NOTIFY counted)

public:
    OrdersScreenState();

    Q_INVOKABLE void reload();
    /// Brings an order that was just made into view, once it is read: the one before it may still stand there as open.
    Q_INVOKABLE void reveal(const QString &email, const QString &productId);
    /// Finds out what the question before confirm() or cancel() has to say. Both refuse when the order isn't any more as it said.
    Q_INVOKABLE void consider(const Order &order);
    Q_INVOKABLE void confirm();
    Q_INVOKABLE void cancel();
    Q_INVOKABLE void accept(const WithdrawalRequest &request, const QString &note, bool revokeAccess);
    Q_INVOKABLE void reject(const WithdrawalRequest &request, const QString &reason);
    /// The next one whose payment was reported, behind an order: what the person wants to look at after a decision. Empty when
    /// there is none.
    Q_INVOKABLE QString nextReported(const QString &orderId) const;
    Q_INVOKABLE static bool needsReview(const Order &order) { return ::needsReview(order); }
    Q_INVOKABLE static QString reviewText(const Order &order) { return ::reviewText(order); }

    const QString &institutionId() const { return m_institutionId; }
    ShownList *orders() { return &m_orders; }
    const Reading &reading() const { return m_reading; }
    QAbstractItemModel *withdrawals() { return &m_withdrawals; }
    int withdrawalCount() const { return int(m_withdrawals.all().size()); }
    const Reading &withdrawalReading() const { return m_withdrawalReading; }
    const Action &deciding() const { return m_deciding; }
    QString confirmationText() const { return m_case.confirmationText(); }
    QString cancellationText() const { return m_case.cancellationText(); }
    bool isConfirmable() const { return m_case.order.awaitsPayment() && m_case.obstacle().isEmpty(); }

Q_SIGNALS:
    void counted();
    /// The order is as the person wanted it.
    void decided(const QString &orderId);

private:
    void count();
    void followInstitution();
    Task<> readOrders();
    Task<> confirmConsidered();
    Task<> cancelConsidered();
    Task<> decide(Order order, QString procedure, QString status, QString done);
    Task<> renew(QString orderId);
    /// Refuses when what was bought, or how much of it was used, has changed since the request was shown. Gives it
    /// as it stands now.
    Task<WithdrawalRequest> requireSeenWithdrawal(WithdrawalRequest request);
    Task<> answer(WithdrawalRequest request, bool accept, QString note, bool revokeAccess);

    QString m_institutionId;
    ShownRows<Order> m_orders;
    QVariantMap m_sought; ///< the order to reveal
    QVariantMap m_counts;
    Reading m_reading;
    Rows<WithdrawalRequest> m_withdrawals;
    Reading m_withdrawalReading;
    QJsonObject m_toldWithdrawal; ///< how one stood when that was refused
    QList<Order> m_strayPayments;
    Action m_deciding;
    Reading m_looking;
    OrderCase m_case;
};
