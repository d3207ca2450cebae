#pragma once

#include "order.h"
#include "paymentdestination.h"
#include "storeproduct.h"

/// What a buyer has to pay, and where.
struct StartedOrder {
    Order order;
    QList<PaymentDestination> destinations;
};

/// Whether the person has it already.
Task<bool> hasAccessTo(QString kind, QString productId);

/// The order of the signed-in user that waits for its payment; an empty one when there is none.
Task<Order> findOpenOrder(QString kind, QString productId);

/// Begins a purchase, or goes on with the one that is under way. Refusals are said by the error. The method is
/// bank_transfer or in_person.
Task<StartedOrder> startOrder(StoreProduct product, QString method);
/// The same for more time with a product that one has.
Task<StartedOrder> startExtensionOrder(StoreProduct product, QString extensionId, QString currency, QString method);

Task<bool> acceptsInPersonPayment(QString organizationId);
/// Whether an institution takes payments on the web in a currency.
Task<bool> acceptsOnlinePayment(QString organizationId, QString currency);

/// The page on which the payment provider takes the payment.
Task<QUrl> createOnlineCheckout(QString orderId);
/// The order's status as the provider's word has made it.
Task<QString> checkOnlinePayment(QString orderId);

/// What a refused sale is called, such as a product that isn't out yet; empty for any other error.
QString saleRuleErrorText(const std::exception &error);
