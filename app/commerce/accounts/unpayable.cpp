/*
 * Works out what could no longer be paid by transfer if an account, or online payment, went away:
 * pending orders and published products in one currency. find() first looks whether another
 * account remains and reads orders and products only if none does. text() turns the result into a
 * warning, and requireSeenUnpayable() compares what the user was shown with what holds now.
 */
#include "unpayable.h"

#include "allrows.h"
#include "backendclient.h"
#include "checkout.h"
#include "clock.h"
#include "fields.h"
#include "formrow.h"
#include "names.h"
#include "order.h"
#include "ornothing.h"

namespace {
// Gives the free functions below a tr() with the same translation context as Unpayable.
struct Texts {
    Q_DECLARE_TR_FUNCTIONS(Unpayable)
};

QString namesOf(const QStringList &all)
{
    // Names at most five and counts the rest: of 8 names, five are shown and "y 3 más" follows,
    // while 5 names are shown in full.
    constexpr qsizetype most = 5;
    QStringList names = all.mid(0, most);
    if (all.size() > most)
        names.append(Texts::tr("y %n más", "", int(all.size() - most)));
    return names.join(" · ");
}

Task<QStringList> loadOrders(QString institutionId, QString currency)
{
    auto waiting = backend().from("orders").select(
        "id, organization_id, status, gateway_status, course_id, program_id, bundle_id, courses(name), "
        "programs(name), bundles(name), student:profiles!orders_user_id_fkey(full_name, email)");
    waiting.eq("organization_id", institutionId)
        .eq("currency", currency)
        .eq("status", "pending")
        .neq("payment_method", "in_person");
    // An order without an expiry counts, and one with an expiry only while that lies ahead. In UTC
    // the time ends in Z and needs no offset.
    waiting.anyOf("expires_at.is.null,expires_at.gt." + Clock::now().toUTC().toString(Qt::ISODate));
    QStringList orders;
    for (const Order &order : parseRows(co_await allRows(waiting), parseOrder)) {
        if (order.isInProcess()) // it was paid
            continue;
        orders.append(joined({order.productName.isEmpty() ? order.kindText() : order.productName,
                                 order.studentName.isEmpty() ? order.studentEmail : order.studentName},
            ", "));
    }
    co_return orders;
}

Task<QStringList> loadProducts(QString institutionId, QString currency)
{
    auto priced = backend().from("pricing_plans").select("id").eq("organization_id", institutionId).eq("currency", currency);
    QStringList plans, products;
    // Plans that cost nothing are left out, since their products need no account.
    for (const QJsonValue &plan : co_await allRows(priced.gt("price", 0)))
        plans.append(plan["id"].toString());
    for (const QString kind : {"course", "program", "bundle"}) {
        // With 250 plans this makes three rounds for each kind, of 100, 100 and 50 ids. Without
        // plans nothing is asked, so the filter never gets an empty list.
        for (qsizetype first = 0; first < plans.size(); first += 100) { // they stand in the address
            auto sold = backend().from(kind + 's').select("id, name").in("pricing_plan_id", plans.mid(first, 100));
            sold.eq("is_published", true);
            // Courses are filtered by lifecycle_state, programs and bundles by is_active.
            if (kind == "course")
                sold.eq("lifecycle_state", "active");
            else
                sold.eq("is_active", true);
            for (const QJsonValue &product : co_await allRows(sold))
                products.append(shownName(product["name"].toString()));
        }
    }
    co_return products;
}
}

QString Unpayable::text() const
{
    if (isEmpty())
        return {};
    QStringList lines{Texts::tr("Es la única cuenta que cobra en %1. Quedan sin cuenta:").arg(currency)};
    if (!orders.isEmpty())
        lines.append(Texts::tr("%n compras que esperan su pago: %1", "", int(orders.size())).arg(namesOf(orders)));
    if (!products.isEmpty())
        lines.append(Texts::tr("%n productos a la venta: %1", "", int(products.size())).arg(namesOf(products)));
    // Tells which ways remain, from both down to none, so the case of both has to be tested first.
    lines.append(isPaidOnline && isPaidThere ? Texts::tr("Se van a poder pagar solo en línea o en la institución.")
            : isPaidOnline                   ? Texts::tr("Se van a poder pagar solo en línea.")
            : isPaidThere                    ? Texts::tr("Se van a poder pagar solo en la institución.")
                                             : Texts::tr("Nadie los va a poder pagar hasta que haya otra cuenta en esa moneda."));
    return lines.join("\n\n");
}

static Task<Unpayable> find(QString institutionId, QString currency, QString accountId)
{
    PaymentWays ways = co_await loadPaymentWays(institutionId, currency);
    // An empty accountId stands for giving up online payment instead of an account.
    const bool isOnlineLost = accountId.isEmpty();
    // removeIf() takes the account out of the list, and its count tells whether it was there. If
    // it wasn't, removing it changes nothing for this currency; if others are left, they still
    // take the payments. For online payment the list stays whole, so a single account is enough to
    // return nothing.
    const bool isAccount = isOnlineLost ||
        ways.destinations.removeIf([&](const PaymentDestination &account) { return account.id == accountId; }) > 0;
    if (!isAccount || !ways.destinations.isEmpty())
        co_return {};
    // When online payment is what goes away, it can't count as a way that remains, whatever was
    // loaded.
    Unpayable lost{.currency = currency, .isPaidOnline = ways.online && !isOnlineLost};
    lost.orders = co_await loadOrders(institutionId, currency);
    lost.products = co_await loadProducts(institutionId, currency);
    lost.isPaidThere = co_await acceptsInPersonPayment(institutionId);
    co_return std::move(lost);
}

Task<Unpayable> findUnpayable(QString institutionId, QString currency, QString accountId)
{
    co_return co_await orNothing("ORD", find(institutionId, currency, accountId));
}

void requireSeenUnpayable(const Unpayable &seen, const Unpayable &now)
{
    static const FieldNames names{"Unpayable",
        {
            {"orders", QT_TRANSLATE_NOOP("Unpayable", "Compras que quedan sin cuenta")},
            {"products", QT_TRANSLATE_NOOP("Unpayable", "Productos que quedan sin cuenta")},
        }};
    // Compares the shortened lists, as text() shows them, so it is what the user could read that
    // has to match.
    const auto valuesOf = [](const Unpayable &some) {
        return QJsonObject{{"orders", namesOf(some.orders)}, {"products", namesOf(some.products)}};
    };
    requireSeen(valuesOf(seen), valuesOf(now), names);
}
