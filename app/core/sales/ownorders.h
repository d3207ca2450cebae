#pragma once

#include "order.h"
#include "task.h"

// The orders of the signed-in person.

/// The newest first, without what they have hidden.
Task<QList<Order>> loadOwnOrders();
/// An empty one when it isn't there.
Task<Order> findOwnOrder(QString id);
/// The one that waits for its payment, or whose time is up without the service having ended it; an empty one when there is none.
Task<Order> findOpenOrder(QString kind, QString productId);

/// What a buyer says of a transfer that came after the order's time. The backend doesn't take it, and it is with the order here
/// all the same: they need it to be told where their money is.
void keepLateReference(const QString &orderId, const QString &reference);
