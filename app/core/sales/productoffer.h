#pragma once

#include "accessextension.h"
#include "order.h"
#include "productaccess.h"
#include "releaseinfo.h"

/// What is known of a person and a product that can be bought.
struct PurchaseFacts {
    StoreProduct product;
    ProductAccess access;
    Order openOrder;
    Order endedOrder; ///< nobody pays it any more, though the service may still take it for open: it can be bought anew
    ReleaseInfo release;
    AccessExtensionOffer extension;
    bool acceptsInPerson = false;
    bool isEmpty = false; ///< a program or bundle that holds no course
    bool isWithdrawn = false; ///< it isn't sold any more
    bool isBusy = false; ///< an order or enrolment is being made
};

/// What can be offered to them then: the page's main button, its badge, and at which price.
struct ProductOffer {
    Q_GADGET
    QML_VALUE_TYPE(productOffer)
    Q_PROPERTY(QString action READ actionName)
    Q_PROPERTY(QString text READ text)
    Q_PROPERTY(QString iconName READ iconName)
    Q_PROPERTY(bool isFree MEMBER isFree)
    Q_PROPERTY(bool enabled MEMBER isEnabled)
    Q_PROPERTY(bool busy MEMBER isBusy)
    Q_PROPERTY(QString badge MEMBER badge)
    Q_PROPERTY(QString reason MEMBER reason)
    Q_PROPERTY(QString price MEMBER price)
    Q_PROPERTY(QString period MEMBER period)
    Q_PROPERTY(QString priceLine MEMBER priceLine)
    Q_PROPERTY(bool canExtend MEMBER canExtend)
    Q_PROPERTY(bool canPayInPerson MEMBER canPayInPerson)

public:
    enum Action { Unavailable, Shut, Enrolled, Reserved, Ask, Enroll, Buy, Reserve, Pay, Reported, Processing, Notify };

    Action action = Unavailable;
    bool isFree = false;
    bool isBusy = false;
    bool isEnabled = false;
    QString badge; ///< of the person's state or the product's date; may be empty
    QString reason; ///< why nothing can be done, and whom to ask; may be empty
    QString price; ///< "US$ 48", or what is told of a presale; empty where nothing is to be paid, or the institution hides it
    QString period; ///< for which time; empty before it opens
    QString priceLine; ///< both together
    bool canExtend = false; ///< with a second button
    bool canPayInPerson = false; ///< with a button of its own

    /// unavailable, shut, enrolled, reserved, ask, enroll, buy, reserve, pay, reported, processing or notify.
    QString actionName() const;
    /// They have it, and nothing is sold to them.
    bool isTheirs() const { return action == Enrolled || action == Reserved; }
    QString text() const;
    QString iconName() const;
};

ProductOffer offerOf(const PurchaseFacts &facts);

/// When the access ends that the open order, or a new one without it, gives; invalid when it never does.
QDateTime endOfBought(const PurchaseFacts &facts);
/// Whether the open order, or a new one without it, gives them no day that they don't have anyhow.
bool givesNothing(const PurchaseFacts &facts);
/// They have it already, and get it until a later day.
bool lengthens(const PurchaseFacts &facts);
/// Why nobody should pay the open order any more. Empty when they should.
QString pointlessPaymentText(const PurchaseFacts &facts);
