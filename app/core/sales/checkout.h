#pragma once

#include "order.h"
#include "storeproduct.h"
#include "task.h"

/// What the product costs now, and for how long, which may differ from what the person has seen. Without a plan it isn't sold
/// any more.
Task<StoreProduct> loadWithPriceOfNow(StoreProduct product);

/// Begins a purchase, or goes on with the one that is under way. Refusals are said by the error. The method is
/// bank_transfer or in_person.
Task<Order> startOrder(StoreProduct product, QString method);
/// The same for more time with a product that one has.
Task<Order> startExtensionOrder(StoreProduct product, QString extensionId, QString currency, QString method);

/// The page on which the payment provider takes the payment.
Task<QUrl> createOnlineCheckout(QString orderId);
/// The order's status as the provider's word has made it.
Task<QString> checkOnlinePayment(QString orderId);
