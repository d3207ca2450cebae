/*
 * Finds out how an institution can be paid: into its accounts, online or in person.
 * loadPaymentWays() answers for one currency, requireWaysToPay() turns having no way into a
 * refusal, and loadTakenCurrencies() gathers the currencies themselves.
 */
#include "paymentways.h"

#include "applog.h"
#include "backendclient.h"
#include "fields.h"
#include "refusal.h"

static Task<bool> acceptsInPersonPayment(QString institutionId)
{
    if (institutionId.isEmpty())
        co_return false;
    const auto row =
        co_await backend().from("organizations").select("accepts_in_person_payment").eq("id", institutionId).maybeRow();
    co_return row && (*row)["accepts_in_person_payment"].toBool();
}

static Task<bool> acceptsOnlinePayment(QString institutionId, QString currency)
{
    QJsonValue methods;
    try {
        methods = co_await backend().call("org_online_payments", {{"p_org", institutionId}});
    } catch (const BackendError &error) {
        // An outage goes on to the caller, since it says nothing about what the institution
        // accepts. After any other error methods stays null, which reads as an empty array and so
        // as no online payment.
        if (error.isOutage())
            throw;
        debugLog("ORD", error.what()); // one can still pay by transfer
    }
    co_return std::ranges::any_of(methods.toArray(), [&currency](const QJsonValue &method) {
        const QString own = textOf(method["currency"]);
        // A method without a currency takes any.
        return method["type"] == "mercadopago" && (own.isEmpty() || own.compare(currency, Qt::CaseInsensitive) == 0);
    });
}

Task<PaymentWays> loadPaymentWays(QString institutionId, QString currency)
{
    // Asked before the accounts are awaited, so that the two needn't wait for each other.
    auto online = acceptsOnlinePayment(institutionId, currency);
    PaymentWays ways{.destinations = co_await loadPaymentDestinations(institutionId, currency)};
    ways.online = co_await std::move(online);
    co_return std::move(ways);
}

Task<PaymentWays> requireWaysToPay(QString institutionId, QString currency, QString method)
{
    PaymentWays ways = co_await loadPaymentWays(institutionId, currency);
    // Payment in person needs neither an account nor an online method.
    if (method != "in_person" && ways.isEmpty())
        throw Refusal([currency] {
            return QCoreApplication::translate("Checkout", "La institución no tiene cuenta habilitada en %1.").arg(currency);
        });
    co_return std::move(ways);
}

Task<TakenCurrencies> loadTakenCurrencies(QString institutionId)
{
    auto inPerson = acceptsInPersonPayment(institutionId);
    auto online = backend().call("org_online_payments", {{"p_org", institutionId}});
    auto accounts = backend().from("payment_destinations").select("currency").eq("organization_id", institutionId);
    accounts.eq("is_active", true).order("is_primary", TableQuery::Descending).order("sort_order");
    QStringList currencies;
    for (const QJsonValue &account : co_await accounts.rows())
        currencies.append(textOf(account["currency"]));
    const QJsonValue methods = co_await std::move(online);
    bool takesAll = co_await std::move(inPerson);
    for (const QJsonValue &method : methods.toArray()) {
        // An empty currency means that the method takes all of them; it is noted in takesAll and
        // removed from the list below.
        const QString currency = textOf(method["currency"]);
        takesAll |= currency.isEmpty();
        currencies.append(currency);
    }
    currencies.removeAll({});
    // The first of each stays, so the main account's currency leads. Accounts in ARS, USD and ARS
    // with an online method in USD give ARS, USD.
    currencies.removeDuplicates();
    co_return TakenCurrencies{currencies, takesAll};
}
