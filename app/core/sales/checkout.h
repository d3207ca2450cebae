#pragma once

#include "order.h"
#include "paymentdestination.h"
#include "refusedanswer.h"
#include "storeproduct.h"

/// Why an order can't be made, paid or decided.
extern const RefusalTexts orderRefusals;

/// What the signed-in user has bought, the newest first, without what they have hidden.
Task<QList<Order>> loadOwnOrders();

/// The order of the signed-in user that waits for its payment; an empty one when there is none.
Task<Order> findOpenOrder(QString kind, QString productId);

/// What a buyer says of a transfer that came after the order's time. The backend doesn't take it, and it is with the order here
/// all the same: they need it to be told where their money is.
void keepLateReference(const QString &orderId, const QString &reference);

/// One of the signed-in user; an empty one when it isn't there.
Task<Order> findOwnOrder(QString id);

/// What the product costs now, and for how long, which may differ from what the person has seen. Without a plan it isn't sold
/// any more.
Task<StoreProduct> loadWithPriceOfNow(StoreProduct product);

/// Begins a purchase, or goes on with the one that is under way. Refusals are said by the error. The method is
/// bank_transfer or in_person.
Task<Order> startOrder(StoreProduct product, QString method);
/// The same for more time with a product that one has.
Task<Order> startExtensionOrder(StoreProduct product, QString extensionId, QString currency, QString method);

Task<bool> acceptsInPersonPayment(QString institutionId);

/// How a currency can be paid to an institution now, without going there.
struct PaymentWays {
    QList<PaymentDestination> destinations;
    bool online = false;

    bool isEmpty() const { return destinations.isEmpty() && !online; }
};
Task<PaymentWays> loadPaymentWays(QString institutionId, QString currency);
/// Refuses where there is none, unless it is paid in person.
Task<PaymentWays> requireWayToPay(QString institutionId, QString currency, QString method);

/// The page on which the payment provider takes the payment.
Task<QUrl> createOnlineCheckout(QString orderId);
/// The order's status as the provider's word has made it.
Task<QString> checkOnlinePayment(QString orderId);

/// What a refused sale is called, such as a product that isn't out yet; empty for any other error.
QString saleRuleErrorText(const std::exception &error);
