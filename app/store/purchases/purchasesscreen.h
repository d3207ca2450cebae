#pragma once

#include "purchasecheck.h"
#include "rows.h"
#include "screenstate.h"

/// One of a student's own orders, with what belongs to it.
struct Purchase {
    Q_GADGET
    QML_VALUE_TYPE(purchase)
    Q_PROPERTY(Order order MEMBER order)
    Q_PROPERTY(QStringList contents MEMBER contents)
    Q_PROPERTY(QString withdrawalText READ withdrawalText)
    Q_PROPERTY(QString note READ note)
    Q_PROPERTY(bool isPayable READ isPayable)
    Q_PROPERTY(bool takenAway MEMBER takenAway)
    Q_PROPERTY(ProductAccess shut MEMBER shut)
    Q_PROPERTY(bool canCancel READ canCancel)
    Q_PROPERTY(bool canHide READ canHide)

public:
    QString id; ///< of the order
    Order order;
    QStringList contents; ///< the courses of a program or bundle
    std::optional<QString> obstacle; ///< why it shouldn't be paid any more, empty when it should; unknown until it is checked
    bool takenAway = false; ///< the access that was paid
    ProductAccess shut; ///< of what is paid and was paused, blocked, suspended or withdrawn since
    // The newest request to take it back; without a code there is none.
    QString withdrawalCode;
    QString withdrawalStatus; ///< received, accepted or rejected
    QString resolutionNote;

    QString withdrawalText() const;
    /// What became of an online payment, why nobody should pay it, why a withdrawal was refused, or why what is paid can't be
    /// used.
    QString note() const;
    bool isPayable() const;
    bool canCancel() const;
    /// Whoever has to get money back needs to find it.
    bool canHide() const { return order.status == "cancelled" && !order.isPaidInVain(); }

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
    // The order is as it was when the person was asked.
    Q_INVOKABLE void cancel(const Order &order);
    Q_INVOKABLE void hide(const Order &order);

Q_SIGNALS:
    /// Whether and how an order can be paid is known.
    void opened(const OrderPayment &payment);

private:
    void show();
    /// What the list doesn't wait for.
    void readMore(const QList<Order> &orders);
    /// Whether it should still be paid.
    void check(const Order &order);
    Task<> openPayment(Order order);
    /// Afterwards the list is read anew, however it went.
    Task<> change(QString procedure, Order order, QString status, const char *done, const char *refused);
    /// Refuses once when the order isn't any more as it was when the person was asked.
    Task<> requireAsAsked(Order asked);

    QList<Purchase> m_all;
    Rows<Purchase> m_shown;
    QString m_filter = "all";
    Reading m_reading;
    Reading m_readingContents;
    Reading m_readingWithdrawals;
    std::map<QString, Reading> m_checks; ///< by order
    Action m_changing;
    QString m_openingId;
    QJsonObject m_told; ///< how an order stood when that was refused
};
