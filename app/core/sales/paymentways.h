#pragma once

#include "paymentdestination.h"
#include "task.h"

/// How a currency can be paid to an institution now, without going there.
struct PaymentWays {
    QList<PaymentDestination> destinations;
    bool online = false;

    bool isEmpty() const { return destinations.isEmpty() && !online; }
};
Task<PaymentWays> loadPaymentWays(QString institutionId, QString currency);
/// The same for who is about to buy: it refuses where there is none, unless they pay in person.
Task<PaymentWays> requireWaysToPay(QString institutionId, QString currency, QString method);

/// What an institution can be paid in.
struct TakenCurrencies {
    QStringList currencies; ///< the main one first
    bool takesAll = false; ///< since people can also pay there
};
Task<TakenCurrencies> loadTakenCurrencies(QString institutionId);
