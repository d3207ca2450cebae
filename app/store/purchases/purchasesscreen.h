#pragma once

#include "checkout.h"
#include "rows.h"
#include "screenstate.h"

/// One of a student's own orders, with what belongs to it.
struct Purchase {
    Q_GADGET
    QML_VALUE_TYPE(purchase)
    Q_PROPERTY(Order order MEMBER order)
    Q_PROPERTY(QStringList contents MEMBER contents)
    Q_PROPERTY(QString withdrawalText READ withdrawalText)
    Q_PROPERTY(QString withdrawalNote READ withdrawalNote)
    Q_PROPERTY(QString pointless MEMBER pointless)
    Q_PROPERTY(bool canCancel READ canCancel)
    Q_PROPERTY(bool canHide READ canHide)

public:
    QString id; ///< of the order
    Order order;
    QStringList contents; ///< the courses of a program or bundle
    QString pointless; ///< why it shouldn't be paid any more; empty when it should
    // The newest request to take it back; without a code there is none.
    QString withdrawalCode;
    QString withdrawalStatus; ///< received, accepted or rejected
    QString resolutionNote;

    QString withdrawalText() const;
    /// Why it was refused.
    QString withdrawalNote() const { return withdrawalStatus == "rejected" ? resolutionNote : QString(); }
    bool canCancel() const;
    bool canHide() const { return order.status == "cancelled"; }

    bool operator==(const Purchase &) const = default;
};

/// What the signed-in student has ordered, the newest first.
class PurchasesScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    /// all, paid or pending.
    Q_PROPERTY(QString filter MEMBER m_filter WRITE setFilter NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *purchases READ purchases CONSTANT)
    /// How many each filter lets through.
    Q_PROPERTY(QVariantMap counts READ counts NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    /// An order is being cancelled or hidden.
    Q_PROPERTY(Action changing READ changing NOTIFY changed)
    /// The order whose payment is about to open.
    Q_PROPERTY(QString openingId MEMBER m_openingId NOTIFY changed)

public:
    PurchasesScreenState();

    void setFilter(const QString &filter);
    QAbstractItemModel *purchases() { return &m_shown; }
    QVariantMap counts() const;
    const Reading &reading() const { return m_reading; }
    const Action &changing() const { return m_changing; }

    Q_INVOKABLE void reload();
    Q_INVOKABLE void pay(const Order &order);
    Q_INVOKABLE void saveReceipt(const Order &order);
    Q_INVOKABLE void cancel(const QString &orderId);
    Q_INVOKABLE void hide(const QString &orderId);

Q_SIGNALS:
    /// Where an order can be paid is known.
    void payable(const Order &order, const QList<PaymentDestination> &destinations, bool takesOnline);

private:
    void show();
    Task<> openPayment(Order order);
    /// Afterwards the list is read anew, however it went.
    Task<> change(QString procedure, QString orderId, QString status, const char *done, const char *refused);

    QList<Purchase> m_all;
    Rows<Purchase> m_shown;
    QString m_filter = "all";
    Reading m_reading;
    Action m_changing;
    QString m_openingId;
};
