#pragma once

#include "order.h"
#include "task.h"

struct ReceiptNames {
    QString institution;
    QString buyer;
    QString buyerEmail;
};

/// A page that says what was bought, by whom and how it was paid. It is in Spanish whatever the program speaks.
QByteArray buildReceipt(const Order &order, const ReceiptNames &names);

/// The same with the names looked up; one that can't be is left open.
Task<QByteArray> makeReceipt(Order order);
