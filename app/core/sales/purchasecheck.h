#pragma once

#include "paymentways.h"
#include "productoffer.h"

// What stands before every order, every payment and every report of one. It reads anew what is offered and what the person has;
// whoever asks compares that with what was shown, by requireSeen() or newsSince(), and asks again where it differs.

/// All that decides what the signed-in person can do with a product, or a failure: half of it could sell them what they have.
/// With an id the order is that one, however it stands, in place of one that waits.
Task<PurchaseFacts> loadPurchaseFacts(StoreProduct product, QString orderId = {});

/// What decides a price, read anew: what it costs, for how long, and from when on.
Task<PurchaseFacts> withTermsOfNow(PurchaseFacts facts);

/// An order as it stands now, with all that decides whether and how it is paid.
struct OrderPayment {
    Q_GADGET
    QML_VALUE_TYPE(orderPayment)
    Q_PROPERTY(Order order READ order)
    Q_PROPERTY(QList<PaymentDestination> destinations READ destinations)
    Q_PROPERTY(bool takesOnline READ takesOnline)
    Q_PROPERTY(bool takesInPerson READ takesInPerson)
    Q_PROPERTY(QString obstacle READ obstacle)
    Q_PROPERTY(QString gives READ gives)
    Q_PROPERTY(QString opensOn READ opensOn)
    Q_PROPERTY(bool isPayable READ isPayable)

public:
    PurchaseFacts facts;
    PaymentWays ways;

    const Order &order() const { return facts.openOrder; }
    const QList<PaymentDestination> &destinations() const { return ways.destinations; }
    bool takesOnline() const { return ways.online; }
    bool takesInPerson() const { return facts.acceptsInPerson; }
    /// Why nobody should pay it any more; empty when they should.
    QString obstacle() const;
    /// What one gets for it: "6 meses", and until when that is for whoever has it already.
    QString gives() const;
    /// The day, where the product opens later.
    QString opensOn() const { return order().isExtension() ? QString() : facts.release.dayText(); }
    bool isPayable() const;

    /// On which other terms than those shown it would be paid; null where they are the same.
    std::function<QString()> newsSince(const OrderPayment &shown) const;
};
Task<OrderPayment> loadOrderPayment(Order order);
/// Of an order that was made a moment ago, from what was read for it.
OrderPayment paymentOf(Order order, const PurchaseFacts &facts, const PaymentWays &ways);

/// What the buyer of an order has of it, for staff of its institution. Whether it opens to them at all, and holds anything, is asked
/// elsewhere.
Task<PurchaseFacts> loadBuyerFacts(Order order);
