/*
 * Gathers what decides whether an order can be made or paid, and compares it with what was shown
 * before. loadPurchaseFacts() starts its reads together and then joins them into one
 * PurchaseFacts; loadOrderPayment() adds the ways to pay to that for an existing order, while
 * paymentOf() builds the same from facts already at hand. The OrderPayment methods only derive
 * texts and answers from those facts, without reading anything. loadBuyerFacts() fills a smaller
 * set for somebody else's order.
 */
#include "purchasecheck.h"

#include "backendclient.h"
#include "checkout.h"
#include "dates.h"
#include "fields.h"
#include "formrow.h"
#include "names.h"
#include "ornothing.h"
#include "ownaccess.h"
#include "ownorders.h"
#include "plancodes.h"
#include "productcontents.h"
#include "withdrawnproducts.h"

namespace {
struct Texts {
    Q_DECLARE_TR_FUNCTIONS(OrderPayment)
};

/// Whoever seems to have nothing may have it by what couldn't be read.
ProductAccess accessOrFailure(const StoreProduct &product, const AccessFacts &facts)
{
    // Access that is held counts even if part of the facts couldn't be read. Only when none is
    // found does the stored failure surface, since "has nothing" can't be told from "not read"
    // then.
    const ProductAccess access = accessTo(product, facts);
    if (!access.isHeld() && facts.missing)
        std::rethrow_exception(facts.missing);
    return access;
}

/// An order doesn't say what its program holds, which its buyer may have with something else.
Task<StoreProduct> withCourses(StoreProduct product)
{
    // A product of another kind, or a program that already lists its courses, passes through
    // without a call.
    if (product.kind == "program" && product.courseIds.isEmpty()) {
        auto links = backend().from("program_courses").select("course_id").eq("program_id", product.id);
        for (const QJsonValue &link : co_await links.rows())
            product.courseIds.append(textOf(link["course_id"]));
    }
    co_return std::move(product);
}

Task<QJsonObject> loadSeller(QString institutionId)
{
    // No row becomes an empty object, which lacksPlan() doesn't take for an institution without a
    // plan.
    auto seller = backend().from("organizations").select("accepts_in_person_payment, plan_code, plan").eq("id", institutionId);
    co_return (co_await seller.maybeRow()).value_or(QJsonObject());
}

/// Without a plan an institution can't confirm a payment.
bool lacksPlan(const QJsonObject &seller)
{
    return !seller.isEmpty() && planCodeForTier(textOf(seller["plan_code"]), textOf(seller["plan"])).isEmpty();
}

/// Where the service doesn't say for how long an order is, it is for what is sold now.
Task<Order> withPeriod(Order order, StoreProduct product)
{
    // An order without an id is no order at all, and one that names its unit keeps its own period.
    if (order.id.isEmpty() || !order.accessUnit.isEmpty())
        co_return std::move(order);
    order.accessValue = product.accessValue;
    order.accessUnit = product.accessUnit;
    // More time has a period of its own, so the option replaces the product's values set just
    // above. If the option has no row, the value becomes 0 and doesn't fall back to the product's.
    if (order.isExtension()) {
        const QJsonObject option = (co_await backend()
                                        .from("pricing_plan_extensions")
                                        .select("access_value, access_unit")
                                        .eq("id", order.extensionId)
                                        .maybeRow())
                                       .value_or(QJsonObject());
        order.accessValue = option["access_value"].toInt();
        order.accessUnit = textOf(option["access_unit"]);
    }
    co_return std::move(order);
}
}

Task<PurchaseFacts> loadPurchaseFacts(StoreProduct product, QString orderId)
{
    // All of these are started before the first is awaited, so their waiting times overlap. The
    // awaits below follow what needs what: the access check needs the product with its courses,
    // and withPeriod() needs the product's period.
    auto access = shared<OwnAccess>().get({product.institutionId});
    auto priced = loadWithPriceOfNow(product);
    auto order = orderId.isEmpty() ? findOpenOrder(product.kind, product.id) : findOwnOrder(orderId);
    auto withdrawn = loadWithdrawn(product.institutionId);
    auto seller = orNothing("ORD", loadSeller(product.institutionId));
    auto release = orNothing("ORD", shared<ReleaseInfoCache>().getNewest(product.kind, product.id));
    auto extension = orNothing("ORD", loadAccessExtension(product.kind, product.id));
    auto empty = orNothing("ORD", holdsNothing(product.kind, product.id, !orderId.isEmpty()));
    const AccessFacts own = co_await std::move(access);
    PurchaseFacts facts{.product = co_await withCourses(co_await std::move(priced))};
    facts.access = accessOrFailure(facts.product, own);
    facts.openOrder = co_await withPeriod(co_await std::move(order), facts.product);
    facts.release = co_await std::move(release);
    facts.extension = co_await std::move(extension);
    // Has to come after the extension is assigned, which would overwrite it. The end is worked out
    // from the person's own access, not taken from the offer.
    facts.extension.endsAt = endOfOwnAccess(facts.product, own);
    const QJsonObject sellerNow = co_await std::move(seller);
    facts.acceptsInPerson = sellerNow["accepts_in_person_payment"].toBool();
    facts.isEmpty = co_await std::move(empty);
    // An unpaid order for more time has nothing to add to when the access has no valid end.
    const bool hasNothingToExtend =
        facts.openOrder.isUnpaid() && facts.openOrder.isExtension() && !facts.extension.endsAt.isValid();
    // Applies only when no particular order was asked for; with an id the order stays in openOrder
    // whatever its state. It has to be settled before isWithdrawn is worked out below, which looks
    // at openOrder again.
    if (orderId.isEmpty() && (hasNothingToExtend || !facts.openOrder.awaitsPayment())) { // it can be bought anew
        // The extension mustn't point to an order that no longer counts as open. The ids are
        // compared before the exchange, because openOrder is empty after it.
        if (facts.extension.liveOrderId == facts.openOrder.id)
            facts.extension.liveOrderId.clear();
        facts.endedOrder = std::exchange(facts.openOrder, {});
    }
    // Who has ordered something still sees its price, unless it was withdrawn. More time goes by the plan that they have.
    facts.isWithdrawn = (co_await std::move(withdrawn)).isWhole || lacksPlan(sellerNow) ||
        std::ranges::find(own.suspended, product.institutionId, &SuspendedInstitution::id) != own.suspended.end() ||
        (facts.openOrder.awaitsPayment() && !facts.openOrder.isExtension() && !facts.product.hasPlan);
    co_return std::move(facts);
}

Task<PurchaseFacts> withTermsOfNow(PurchaseFacts facts)
{
    // Only the product and its release are read again; access, orders and extension stay as they
    // were passed in. The release is started first so that both reads overlap.
    auto release = orNothing("ORD", shared<ReleaseInfoCache>().getNewest(facts.product.kind, facts.product.id));
    facts.product = co_await loadWithPriceOfNow(facts.product);
    facts.release = co_await std::move(release);
    co_return std::move(facts);
}

OrderPayment paymentOf(Order order, const PurchaseFacts &facts, const PaymentWays &ways)
{
    order.productName = facts.product.name;
    // Does what withPeriod() does, but from the facts and without a call. If the order's
    // extensionId matches an option with an accessValue of 3, it gets 3 and that option's unit;
    // without a match it gets the product's value and unit.
    if (order.accessUnit.isEmpty()) { // the service doesn't say for how long an order is
        const auto option = std::ranges::find(facts.extension.options, order.extensionId, &ExtensionOption::id);
        const bool isKnown = option != facts.extension.options.end();
        order.accessValue = isKnown ? option->accessValue : facts.product.accessValue;
        order.accessUnit = isKnown ? option->accessUnit : facts.product.accessUnit;
    }
    OrderPayment payment{.facts = facts, .ways = ways};
    // Replaces the order in the copy only, so the caller's facts keep theirs.
    payment.facts.openOrder = order;
    return payment;
}

Task<OrderPayment> loadOrderPayment(Order order)
{
    // Started before the facts are awaited, so that both load at the same time. The argument only
    // says what to look up; the order in the result is the one read anew.
    auto ways = loadPaymentWays(order.institutionId, order.currency);
    OrderPayment payment{
        .facts = co_await loadPurchaseFacts(
            {.id = order.productId, .kind = order.productKind, .name = order.productName, .institutionId = order.institutionId},
            order.id)};
    // An empty id means that the order wasn't found again, so there is nothing to pay.
    if (payment.order().id.isEmpty())
        throw Refusal([] { return Texts::tr("La orden ya no está. Actualizá la pantalla."); });
    payment.ways = co_await std::move(ways);
    co_return std::move(payment);
}

QString OrderPayment::obstacle() const
{
    // An order that no longer awaits payment, or is in process, has no obstacle either. An empty
    // text alone therefore doesn't mean that it can be paid, which is why isPayable() also asks
    // for isUnpaid().
    return order().awaitsPayment() && !order().isInProcess() ? pointlessPaymentText(facts) : QString();
}

bool OrderPayment::isPayable() const
{
    return order().isUnpaid() && obstacle().isEmpty();
}

QString OrderPayment::gives() const
{
    // A period of "6 meses" becomes "Acceso por 6 meses", but stays bare for an extension. The
    // second part gives the old and new last day to those whose access gets longer; failing that,
    // the opening day if there is one, and otherwise nothing.
    const QString period = order().periodText();
    return joined({period.isEmpty() || order().isExtension() ? period : Texts::tr("Acceso por %1").arg(period),
        lengthens(facts) ? Texts::tr("lo tenés hasta el %1, y pagando hasta el %2")
                               .arg(formatLastDay(facts.access.until), formatLastDay(endOfBought(facts)))
            : opensOn().isEmpty() ? QString()
                                  : Texts::tr("desde el %1").arg(opensOn())});
}

std::function<QString()> OrderPayment::newsSince(const OrderPayment &shown) const
{
    // The result is also null when either side can't be paid, so a caller has to check isPayable()
    // separately to notice that an order was paid or blocked meanwhile.
    if (!isPayable() || !shown.isPayable())
        return {};
    // Each account is flattened into one text, so a change in any listed detail, such as the
    // holder or the IBAN, makes it differ. Amount and gives() share one entry: a new price, period
    // or end date all change "terms".
    const auto terms = [](const OrderPayment &payment) {
        QJsonArray accounts;
        for (const PaymentDestination &account : payment.destinations())
            accounts.append(joined({account.name(), account.accountHolder, account.detail("account_number"), account.alias(),
                account.detail("iban"), account.detail("bic"), account.detail("identifier")}));
        return QJsonObject{{"terms", joined({payment.order().amountText(), payment.gives()})}, {"accounts", accounts}};
    };
    // Only the accounts are worded here; for the terms the text stays empty.
    const auto say = [](const QString &column, const QJsonValue &value) {
        if (column != "accounts")
            return QString();
        const QStringList names = textsOf(value);
        return names.isEmpty()
            ? Texts::tr("No hay una cuenta a la que transferir. Si ya lo hiciste, avisá igual.")
            : Texts::tr("Se transfiere a %1. Si ya lo hiciste a otra cuenta, avisá igual.").arg(names.join("; "));
    };
    // The leading colons are needed, since the member of the same name would hide the free
    // function.
    return ::newsSince(terms(shown), terms(*this), {.context = nullptr, .say = say});
}

Task<PurchaseFacts> loadBuyerFacts(Order order)
{
    // Not wrapped in orNothing() as in loadPurchaseFacts(), so a failure to read the release fails
    // the whole load.
    auto release = shared<ReleaseInfoCache>().getNewest(order.productKind, order.productId);
    auto access = loadAccessOf(order.studentId);
    PurchaseFacts facts{.product = co_await withCourses({.id = order.productId, .kind = order.productKind})};
    // The product takes over the period of the order, as what was bought counts here and not what
    // is sold now.
    facts.product.accessValue = order.accessValue;
    facts.product.accessUnit = order.accessUnit;
    // Only an order without a unit falls back on the plan sold now. The table name is the kind
    // with an "s", so "program" reads from "programs".
    if (order.accessUnit.isEmpty()) {
        auto sold = backend().from(order.productKind + "s").select("pricing_plans:pricing_plan_id(access_value, access_unit)");
        const QJsonValue plan = (co_await sold.eq("id", order.productId).maybeRow()).value_or(QJsonObject())["pricing_plans"];
        facts.product.accessValue = plan["access_value"].toInt();
        facts.product.accessUnit = textOf(plan["access_unit"]);
    }
    // Has to follow the fallback above, because withPeriod() copies the product's period into an
    // order that has none. For an extension it still reads the option instead.
    facts.openOrder = co_await withPeriod(order, facts.product);
    facts.release = co_await std::move(release);
    const AccessFacts own = co_await std::move(access);
    facts.access = accessTo(facts.product, own);
    facts.extension.endsAt = endOfOwnAccess(facts.product, own);
    co_return std::move(facts);
}

#include "moc_purchasecheck.cpp"
