/*
 * Takes a purchase from its current price to an order and on to online payment.
 * loadWithPriceOfNow() refreshes the product and requireSold() refuses one without a plan or
 * price. Both ways to start an order end in placeOrder(), which settles an ended order before it
 * inserts a new one. The online steps share callCheckout() and need the id of an existing order;
 * placeOrder() uses one of them itself, to learn of a late payment.
 */
#include "checkout.h"

#include "backendclient.h"
#include "config.h"
#include "coursecards.h"
#include "fields.h"
#include "membershipchanges.h"
#include "once.h"
#include "ornothing.h"
#include "ownorders.h"
#include "rolecontext.h"
#include "salerefusals.h"

static QString say(const char *text)
{
    return QCoreApplication::translate("Checkout", text);
}

static Task<Order> placeOrder(PurchaseFacts facts, QJsonObject row)
{
    const QString kind = facts.product.kind, productId = facts.product.id;
    if (const Order &ended = facts.endedOrder; !ended.id.isEmpty()) { // nobody can have two
        // The provider may hold a payment of it that nobody was told of yet.
        co_await unlessItFails("ORD", "pago online", checkOnlinePayment(ended.id));
        // The check above may have failed, so the order is read again in any case. If its status
        // has moved or a payment is in process, that order is the result: callers can get one that
        // isn't new and may not await payment.
        if (Order now = co_await findOwnOrder(ended.id); now.status != ended.status || now.isInProcess())
            co_return std::move(now);
        orderRefusals.check(co_await backend().call("cancel_my_order", {{"p_order_id", ended.id}}));
    }
    row["organization_id"] = facts.product.institutionId;
    row[kind + "_id"] = productId;
    // Filled by whichever lambda succeeds, the insert or the search, and so the result in both
    // cases.
    Order order;
    const auto send = [&]() -> Task<> {
        const QJsonArray rows = co_await backend().from("orders").insert(row);
        order = parseOrder(requireAffectedRows(rows, say(QT_TRANSLATE_NOOP("Checkout", "crear la orden")))[0].toObject());
    };
    const auto isThere = [&]() -> Task<bool> { // also when another window was faster
        order = co_await findOpenOrder(kind, productId);
        co_return order.awaitsPayment();
    };
    std::optional<BackendError> refusal;
    try {
        co_await orderRefusals.explain(detached::decideOnce("buy " + productId, send, isThere));
        // Whoever isn't a student yet finds it in their menu from now on.
        if (!shared<RoleContext>().availableRoles().contains(Roles::Student))
            Q_EMIT shared<MembershipChanges>().changed();
        co_return std::move(order);
    } catch (const BackendError &error) {
        refusal = error;
    }
    // From the most specific to the least: a sale rule's text, then a refused extension, then the
    // error as it came.
    if (const QString text = saleRuleErrorText(*refusal); !text.isEmpty())
        throw Refusal(text);
    // The code may stand in the message or in the hint, so both are searched. A hint is shown to
    // the person as it is.
    if ((refusal->message + refusal->hint).contains("extension_"))
        throw Refusal(refusal->hint.isEmpty() ? say(QT_TRANSLATE_NOOP("Checkout", "La extensión de acceso no está disponible."))
                                              : refusal->hint);
    throw BackendError(*refusal);
}

/// With its plan; an empty one when it isn't sold.
static Task<QJsonObject> loadSoldRow(QString kind, QString productId)
{
    const QString columns =
        "id, organization_id, is_published, pricing_plans:pricing_plan_id(price, currency, access_value, access_unit)";
    if (kind == "course")
        co_return (co_await loadCourseCards({productId})).value(productId);
    // An inactive product gives no row, so it counts as not sold even for somebody with an open
    // order; that exception is for unpublished ones.
    auto sold = backend().from(kind + "s").select(columns).eq("id", productId).eq("is_active", true);
    const QJsonObject row = (co_await sold.maybeRow()).value_or(QJsonObject());
    if (row["is_published"].toBool())
        co_return row;
    // Whoever had it sees it all the same. More time with it is no purchase of it.
    const Order order = co_await findOpenOrder(kind, productId);
    co_return order.awaitsPayment() && !order.isExtension() ? row : QJsonObject();
}

/// The plan as the store shows it: a course's card leaves out for how long it is sold.
static Task<QJsonValue> loadShownPlan(StoreProduct product)
{
    if (product.kind != "course")
        co_return QJsonValue();
    const bool isInvited = product.shareKind == "i";
    const QJsonObject link{
        {"p_kind", isInvited ? "i" : "s"}, {"p_type", product.kind}, {"p_ref", isInvited ? product.shareReference : product.id}};
    // A refused link leaves the plan empty, and loadWithPriceOfNow() then keeps the duration that
    // the product came with. Other errors, such as a lost connection, go on to the caller.
    try {
        co_return (co_await backend().call("store_link_item", link))["card"]["pricing_plans"];
    } catch (const BackendError &error) {
        if (!error.isRefusal())
            throw;
    }
    co_return QJsonValue();
}

Task<StoreProduct> loadWithPriceOfNow(StoreProduct product)
{
    // Created before the sold row is awaited, so that both requests overlap.
    auto reading = loadShownPlan(product);
    const QJsonValue plan = (co_await loadSoldRow(product.kind, product.id))["pricing_plans"];
    QJsonValue shown = co_await std::move(reading);
    // For programs and bundles the sold row already includes the duration.
    if (product.kind != "course")
        shown = plan;
    product.hasPlan = plan.isObject();
    // Without a plan the old price stays in the product, so hasPlan has to be looked at before
    // price, as requireSold() does.
    if (product.hasPlan) {
        product.price = plan["price"].toVariant().toDouble();
        product.currency = plan["currency"].toString("USD");
    }
    if (shown.isObject()) {
        product.accessValue = shown["access_value"].toInt();
        product.accessUnit = textOf(shown["access_unit"]);
    }
    co_return std::move(product);
}

void requireSold(const StoreProduct &product)
{
    struct Texts {
        const char *gone, *free;
    };
    static const QHash<QString, Texts> texts{
        {"course",
            {QT_TRANSLATE_NOOP("Checkout", "El curso ya no está disponible."),
                QT_TRANSLATE_NOOP("Checkout", "Este curso no requiere pago.")}},
        {"program",
            {QT_TRANSLATE_NOOP("Checkout", "El programa ya no está disponible."),
                QT_TRANSLATE_NOOP("Checkout", "Este programa no requiere pago.")}},
        {"bundle",
            {QT_TRANSLATE_NOOP("Checkout", "El bundle ya no está disponible."),
                QT_TRANSLATE_NOOP("Checkout", "Este bundle no requiere pago.")}},
    };
    if (!product.hasPlan)
        throw Refusal("not_for_sale", say(texts[product.kind].gone));
    if (product.price <= 0)
        throw Refusal(say(texts[product.kind].free));
}

Task<Order> startOrder(PurchaseFacts facts, QString method)
{
    const StoreProduct &product = facts.product;
    const QString buyerId = backend().currentUserId(); // it may be somebody else by the end
    if (buyerId.isEmpty())
        throw Refusal(say(QT_TRANSLATE_NOOP("Checkout", "Iniciá sesión para comprar.")));
    // Checked again here, so an order can't be started from a product that lost its plan, whatever
    // the caller did before.
    requireSold(product);
    co_return co_await placeOrder(
        facts, {{"user_id", buyerId}, {"amount", product.price}, {"currency", product.currency}, {"payment_method", method}});
}

Task<Order> startExtensionOrder(PurchaseFacts facts, ExtensionOption option, QString method)
{
    const QString buyerId = backend().currentUserId();
    if (buyerId.isEmpty())
        throw Refusal(say(QT_TRANSLATE_NOOP("Checkout", "Iniciá sesión para continuar.")));
    // The amount goes as 0 and the option's price isn't sent: extension_id says what is being
    // bought. requireSold() is left out, since more time can be had with a product that is no
    // longer sold.
    co_return co_await placeOrder(facts,
        {{"user_id", buyerId}, {"amount", 0}, {"currency", option.currency}, {"payment_method", method},
            {"extension_id", option.id}});
}

static Task<QJsonObject> callCheckout(QString orderId, QString action)
{
    std::optional<BackendError> refusal;
    try {
        co_return requireObject(
            co_await orderRefusals.explain(backend().invoke("mp-checkout", {{"action", action}, {"order_id", orderId}})));
    } catch (const BackendError &error) {
        refusal = error;
    }
    // A currency that the answer doesn't name appears as "?" in the text.
    const auto currency = [&refusal](const char *key) { return refusal->body[QLatin1String(key)].toString("?"); };
    if (refusal->code == "currency_mismatch")
        throw Refusal(say(
            QT_TRANSLATE_NOOP("Checkout", "Este producto está en %1 y la cuenta de Mercado Pago de la institución cobra en %2."))
                .arg(currency("product_currency"), currency("account_currency")));
    throw BackendError(*refusal);
}

Task<QUrl> createOnlineCheckout(QString orderId)
{
    // An answer without a link becomes an empty address and goes through the same check as any
    // other.
    const QUrl url((co_await callCheckout(orderId, "create"))["url"].toString());
    if (!config().isSecure(url))
        throw Refusal(say(QT_TRANSLATE_NOOP("Checkout", "Mercado Pago no devolvió el enlace de pago.")));
    co_return QUrl(url);
}

Task<QString> checkOnlinePayment(QString orderId)
{
    // Without a status in the answer the payment counts as still pending, never as made.
    co_return (co_await callCheckout(orderId, "check"))["status"].toString("pending");
}
