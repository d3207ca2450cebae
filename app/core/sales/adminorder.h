#pragma once

#include "task.h"

#include <QString>

/// What an institution gives to one of its people, or has them pay.
struct AdminOrder {
    QString userId;
    QString kind; ///< course, program or bundle
    QString productId;
    QString paymentMethod = "in_person"; ///< or bank_transfer, or courtesy, which gives access at once
    QString reference = {};
    // Of a courtesy.
    QString courtesyReason = {};
    int accessValue = 0;
    QString accessUnit = {}; ///< days, weeks, months or years
};

/// Gives the order's status: paid when there is access now, anything else when the payment waits to be confirmed. Refuses with
/// `order_waits` when the person has an open order of the product.
Task<QString> adminCreateOrder(AdminOrder order);

/// Why it was refused; a limit of the plan is for handlePlanLimitError().
QString adminOrderErrorText(const std::exception &error);

/// How many orders of these products, all of one kind, wait to be paid or confirmed.
Task<int> countOpenOrders(QString kind, QStringList productIds);
/// What staff should know of a product without a plan: how many orders wait, and what it takes to confirm them. Empty when none
/// does, or nobody knows.
Task<QString> tellOpenOrders(QString kind, QString productId);
/// The same before a product is deleted, or the course's loan ends.
Task<QString> tellLostOrders(QString kind, QString productId);
/// Before a product is deleted: refuses while a payment for it waits to be confirmed, by staff or by the provider.
Task<> requireNoUnconfirmedPayments(QString kind, QString productId);
/// The same before a course goes for good, also for who has reserved it or is paused, and for the programs and bundles that it is
/// part of: the service counts only who has access now.
Task<> requireNobodyWaitsFor(QString courseId);
/// How many orders of what is sold under a plan wait to be paid or confirmed.
Task<int> countOpenOrdersOf(QString planId);
