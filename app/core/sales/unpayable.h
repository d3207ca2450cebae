#pragma once

#include "paymentdestination.h"
#include "task.h"

/// What buyers can't pay as before once an institution has lost its last account of a currency, or takes no money on the spot.
struct Unpayable {
    QStringList currencies;
    QStringList orders; ///< that wait to be paid: "Excel inicial, Ana Pérez"
    QStringList products; ///< on sale
    bool isPaidOnline = false; ///< it can still be paid so
    bool isPaidThere = false; ///< at the institution
    bool isCounter = false; ///< that is what is lost

    bool isEmpty() const { return orders.isEmpty() && products.isEmpty(); }
    /// What to know before that; empty when nobody loses anything.
    QString text() const;
};

Task<Unpayable> findUnpayableWithoutAccount(QString institutionId, PaymentDestination account);
/// Online payments come in one currency, or in all when it is empty.
Task<Unpayable> findUnpayableWithoutOnline(QString institutionId, QString currency);
/// Without payments at the institution.
Task<Unpayable> findUnpayableWithoutCounter(QString institutionId);

/// Refuses when something else can't be paid by now than the person has read.
void requireSeenUnpayable(const Unpayable &seen, const Unpayable &now);
