/*
 * Works out which pending orders and products nobody could pay for any more, or only in fewer
 * ways, if an institution gave up an account, online payment or payment at its counter. Each of
 * the three searches first settles which currencies are affected, then add() collects the orders
 * and products of each into one Unpayable. Its text() words the warning, and requireSeenUnpayable
 * compares what a person was shown with what holds now.
 */
#include "unpayable.h"

#include "allrows.h"
#include "backendclient.h"
#include "clock.h"
#include "fields.h"
#include "formrow.h"
#include "names.h"
#include "order.h"
#include "ornothing.h"
#include "paymentways.h"
#include "storeproduct.h"

namespace {
// Gives the functions outside Unpayable a tr() with the same translation context.
struct Texts {
    Q_DECLARE_TR_FUNCTIONS(Unpayable)
};

// Shows three names at most and counts the rest: five names give "A · B · C · y 2 más".
QString namesOf(const QStringList &all)
{
    constexpr qsizetype most = 3;
    QStringList names = all.mid(0, most);
    if (all.size() > most)
        names.append(Texts::tr("y %n más", "", int(all.size() - most)));
    return names.join(" · ");
}

// The parameters are values, not references, because a coroutine goes on after its caller's
// arguments may be gone.
Task<QStringList> loadOrders(QString institutionId, QString currency, bool isCounter)
{
    auto waiting = backend().from("orders").select(
        "id, organization_id, status, gateway_status, course_id, program_id, bundle_id, courses(name), "
        "programs(name), bundles(name), student:profiles!orders_user_id_fkey(full_name, email)");
    waiting.eq("organization_id", institutionId).eq("currency", currency).eq("status", "pending");
    // Orders to be paid in person don't depend on an account or on online payment, so they count
    // only when the counter is what goes away.
    if (!isCounter)
        waiting.neq("payment_method", "in_person");
    // Leaves out orders that have expired by the service's clock; those without an expiry still
    // wait.
    waiting.anyOf("expires_at.is.null,expires_at.gt." + Clock::ofService().toUTC().toString(Qt::ISODate));
    QStringList orders;
    for (const Order &order : parseRows(co_await allRows(waiting), parseOrder)) {
        if (order.isInProcess()) // it was paid
            continue;
        orders.append(joined({order.name(), order.buyer()}, ", "));
    }
    co_return orders;
}

// Free plans are left out, as they need no way of paying.
TableQuery pricedPlans(const QString &institutionId)
{
    return backend().from("pricing_plans").select("id, currency").eq("organization_id", institutionId).gt("price", 0);
}

Task<QStringList> loadSoldCurrencies(QString institutionId)
{
    QStringList currencies;
    // There is one entry per plan, so the same currency can come several times and is reduced to
    // one below.
    for (const QJsonValue &plan : co_await allRows(pricedPlans(institutionId)))
        currencies.append(textOf(plan["currency"]));
    currencies.removeDuplicates();
    co_return std::move(currencies);
}

Task<QStringList> loadProducts(QString institutionId, QString currency)
{
    // Goes from the plans in this currency to the published products that use them. Careers aren't
    // asked for.
    QStringList plans, products;
    for (const QJsonValue &plan : co_await allRows(pricedPlans(institutionId).eq("currency", currency)))
        plans.append(plan["id"].toString());
    std::vector<Task<QJsonArray>> readings; // they go out together
    for (const char *kind : {"course", "program", "bundle"})
        readings.push_back(allRowsWith(publishedProducts(kind).select("id, name"), "pricing_plan_id", plans));
    // Awaited in the order in which they were started, so courses are listed first, then programs,
    // then bundles.
    for (Task<QJsonArray> &reading : readings) {
        for (const QJsonValue &product : co_await std::move(reading))
            products.append(shownName(product["name"].toString()));
    }
    co_return std::move(products);
}
}

QString Unpayable::text() const
{
    if (isEmpty())
        return {};
    // The case with both ways left has to be tested before the cases with one, which would
    // otherwise catch it.
    const QString loss = isCounter ? Texts::tr("En %1 solo se puede pagar en la institución. Sin eso, nadie va a poder pagar:")
        : isPaidOnline && isPaidThere
        ? Texts::tr("Es la única cuenta que cobra en %1. Solo en línea o en la institución se van a poder pagar:")
        : isPaidOnline ? Texts::tr("Es la única cuenta que cobra en %1. Solo en línea se van a poder pagar:")
        : isPaidThere  ? Texts::tr("Es la única cuenta que cobra en %1. Solo en la institución se van a poder pagar:")
                       : Texts::tr("Es la única cuenta que cobra en %1. Sin ella, nadie va a poder pagar:");
    QStringList lines{loss.arg(currencies.join(", "))};
    // tr() fills in %n with the full count and arg() then puts the names at %1, so with five
    // orders the line says 5 though it names three.
    if (!orders.isEmpty())
        lines.append(Texts::tr("%n compras que esperan su pago: %1", "", int(orders.size())).arg(namesOf(orders)));
    if (!products.isEmpty())
        lines.append(Texts::tr("%n productos a la venta: %1", "", int(products.size())).arg(namesOf(products)));
    return lines.join("\n\n");
}

// Takes the result by reference, which holds because each caller awaits it at once and keeps the
// object alive. isCounter must be set before the call, as it decides which orders are read.
static Task<> add(Unpayable &lost, QString institutionId, QString currency)
{
    auto reading = loadOrders(institutionId, currency, lost.isCounter);
    const QStringList products = co_await loadProducts(institutionId, currency);
    const QStringList orders = co_await std::move(reading);
    // A currency in which nothing is lost isn't named in the warning.
    if (orders.isEmpty() && products.isEmpty())
        co_return;
    lost.currencies.append(currency);
    lost.orders += orders;
    lost.products += products;
}

static Task<Unpayable> findWithoutAccount(QString institutionId, PaymentDestination account)
{
    PaymentWays ways = co_await loadPaymentWays(institutionId, account.currency);
    // Takes the account out of the list as if it were gone already. If it wasn't in there, or
    // another account remains, nothing is lost: of two accounts one stays, and the result is
    // empty.
    const bool isTaken = ways.destinations.removeIf([&](const PaymentDestination &one) { return one.id == account.id; }) > 0;
    if (!isTaken || !ways.destinations.isEmpty())
        co_return {};
    // Notes which ways remain. The orders and products are collected even then, and text() says
    // that they can be paid only in those ways.
    Unpayable lost{.isPaidOnline = ways.online, .isPaidThere = co_await acceptsInPersonPayment(institutionId)};
    co_await add(lost, institutionId, account.currency);
    co_return std::move(lost);
}

static Task<Unpayable> findWithoutOnline(QString institutionId, QString currency)
{
    Unpayable lost{.isPaidThere = co_await acceptsInPersonPayment(institutionId)};
    // An empty currency stands for every currency in which the institution has a priced plan.
    const QStringList currencies = currency.isEmpty() ? co_await loadSoldCurrencies(institutionId) : QStringList{currency};
    for (const QString &one : currencies) {
        // Where an account takes the currency, a transfer is still possible and nothing is added.
        if ((co_await loadPaymentDestinations(institutionId, one)).isEmpty())
            co_await add(lost, institutionId, one);
    }
    co_return std::move(lost);
}

static Task<Unpayable> findWithoutCounter(QString institutionId)
{
    Unpayable lost{.isCounter = true};
    const QStringList currencies = co_await loadSoldCurrencies(institutionId);
    for (const QString &currency : currencies) {
        // Only currencies without any other way of paying are affected.
        if ((co_await loadPaymentWays(institutionId, currency)).isEmpty())
            co_await add(lost, institutionId, currency);
    }
    co_return std::move(lost);
}

Task<Unpayable> findUnpayableWithoutAccount(QString institutionId, PaymentDestination account)
{
    return orNothing("ORD", findWithoutAccount(institutionId, account));
}

Task<Unpayable> findUnpayableWithoutOnline(QString institutionId, QString currency)
{
    return orNothing("ORD", findWithoutOnline(institutionId, currency));
}

Task<Unpayable> findUnpayableWithoutCounter(QString institutionId)
{
    return orNothing("ORD", findWithoutCounter(institutionId));
}

// Reports only what has been added since: with orders A and B seen and B and C now, the news is C.
// What has gone is ignored. Names are compared, so a new order worded exactly like one already
// seen doesn't count as news.
void requireSeenUnpayable(const Unpayable &seen, const Unpayable &now)
{
    static const FieldNames names{"Unpayable",
        {
            {"orders", QT_TRANSLATE_NOOP("Unpayable", "Compras que tampoco se van a poder pagar")},
            {"products", QT_TRANSLATE_NOOP("Unpayable", "Productos que tampoco se van a poder pagar")},
        }};
    QJsonObject news;
    // The later list is a copy because it is cut down to the new names.
    const auto compare = [&news](const QString &column, const QStringList &before, QStringList after) {
        after.removeIf([&before](const QString &name) { return before.contains(name); });
        if (!after.isEmpty())
            news[column] = namesOf(after);
    };
    compare("orders", seen.orders, now.orders);
    compare("products", seen.products, now.products);
    requireSeen({}, news, names);
}
