#pragma once

#include "accessextension.h"
#include "learningproduct.h"
#include "order.h"
#include "releaseinfo.h"
#include "storeproduct.h"

/// What is known of a person and a product that can be bought.
struct PurchaseFacts {
    StoreProduct product;
    bool isEnrolled = false;
    LearningProduct place; ///< where they can study it now; empty when they can't
    Order openOrder;
    ReleaseInfo release;
    AccessExtensionOffer extension;
    bool acceptsInPerson = false;
    bool isWithdrawn = false; ///< an order was refused: it isn't sold any more
    bool isBusy = false; ///< an order or enrolment is being made

    bool isOpen() const { return !place.id.isEmpty(); }
};

/// What a product's page offers then: its main button, its badge and its price.
struct ProductOffer {
    Q_GADGET
    QML_VALUE_TYPE(productOffer)
    Q_PROPERTY(QString action READ actionName)
    Q_PROPERTY(QString text READ text)
    Q_PROPERTY(QString iconName READ iconName)
    Q_PROPERTY(bool enabled MEMBER isEnabled)
    Q_PROPERTY(bool busy MEMBER isBusy)
    Q_PROPERTY(QString badge MEMBER badge)
    Q_PROPERTY(QString price MEMBER price)
    Q_PROPERTY(bool canExtend MEMBER canExtend)
    Q_PROPERTY(bool canPayInPerson MEMBER canPayInPerson)

public:
    enum Action { Unavailable, Enrolled, Reserved, Enroll, Buy, Reserve, Pay, Reported, Notify };

    Action action = Unavailable;
    bool isFree = false;
    bool isBusy = false;
    bool isEnabled = false;
    QString badge; ///< of the person's state or the product's date; may be empty
    QString price; ///< may be empty
    bool canExtend = false; ///< with a second button
    bool canPayInPerson = false; ///< with a button of its own

    /// unavailable, enrolled, reserved, enroll, buy, reserve, pay, reported or notify.
    QString actionName() const;
    QString text() const;
    QString iconName() const;
};

ProductOffer offerOf(const PurchaseFacts &facts);
