#pragma once

#include "productoffer.h"
#include "task.h"

/// What the product costs now, and for how long, which may differ from what the person has seen. Without a plan it isn't sold
/// any more.
Task<StoreProduct> loadWithPriceOfNow(StoreProduct product);

/// Refuses what isn't sold any more, or costs nothing by now.
void requireSold(const StoreProduct &product);

/// Orders what was read a moment ago, or finds the order that another window has made meanwhile. The method is bank_transfer or
/// in_person.
Task<Order> startOrder(PurchaseFacts facts, QString method);
/// The same for more time with a product that one has.
Task<Order> startExtensionOrder(PurchaseFacts facts, ExtensionOption option, QString method);

/// The page on which the payment provider takes the payment.
Task<QUrl> createOnlineCheckout(QString orderId);
/// The order's status as the provider's word has made it.
Task<QString> checkOnlinePayment(QString orderId);
