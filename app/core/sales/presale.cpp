/*
 * Sets when products open and how they are sold until then, and keeps a presale price from being
 * taken for an amount in another currency. Both entry points write through send(): setRelease()
 * for one product, after comparing currencies, and sellIn() around a change of currency that its
 * caller supplies. sellIn() reads all releases first, then refuses or ends presales, then runs the
 * write, and brings the presales back if that write surely failed.
 */
#include "presale.h"

#include "backendclient.h"
#include "fields.h"
#include "money.h"
#include "pricingplan.h"
#include "reading.h"
#include "refusedanswer.h"
#include "storeproduct.h"

namespace {
struct Texts {
    Q_DECLARE_TR_FUNCTIONS(Presale)
};

const RefusalTexts refusals{"Presale",
    {
        {"has_active_students",
            QT_TRANSLATE_NOOP(
                "Presale", "Ya hay alumnos con acceso a este contenido: no se le puede poner una fecha de acceso futura.")},
        {"presale_price_required",
            QT_TRANSLATE_NOOP(
                "Presale", "Poné el precio de prelanzamiento (mayor que cero). Con un plan gratuito no hay preventa.")},
        {"not_authorized",
            QT_TRANSLATE_NOOP("Presale", "Solo un administrador o coordinador de la institución puede cambiarlo.")},
        {"mfa_required", QT_TRANSLATE_NOOP("Presale", "Esta acción pide la verificación en dos pasos. Activala en tu perfil.")},
        {"not_found", QT_TRANSLATE_NOOP("Presale", "Ese contenido ya no existe.")},
    },
    QT_TRANSLATE_NOOP("Presale", "No se pudo completar. Probá de nuevo.")};

Task<int> send(QString kind, ReleaseInfo release)
{
    const QJsonValue from =
        release.accessFrom.isValid() ? QJsonValue(release.accessFrom.toUTC().toString(Qt::ISODateWithMs)) : QJsonValue();
    // The price goes out only with an enabled presale and is null otherwise. The release itself
    // keeps its price, which is how sellIn() can send the same one again to restore a presale.
    const QJsonValue price = release.presaleEnabled && release.presalePrice ? QJsonValue(*release.presalePrice) : QJsonValue();
    const QJsonObject answer = requireObject(co_await backend().call("set_product_release",
        {{"p_type", kind}, {"p_id", release.productId}, {"p_access_from", from}, {"p_presale_enabled", release.presaleEnabled},
            {"p_presale_price", price}, {"p_show_price", release.showPrice}}));
    // Forgotten before the answer is checked, so that a refusal drops the cached release too.
    shared<ReleaseInfoCache>().forget(kind, release.productId);
    refusals.check(answer);
    co_return answer["moved"].toInt();
}

Task<QString> currencyOf(QString kind, QString productId)
{
    // The plural of the kind names the table: "course" is read from "courses".
    auto product = backend().from(kind + 's').select("pricing_plans:pricing_plan_id(currency)").eq("id", productId);
    const QJsonObject row = co_await product.row();
    co_return textOf(row["pricing_plans"].toObject()["currency"]);
}

/// The catalogue shows when it opens, and ends its presale.
Task<bool> isInStore(PricedProduct product)
{
    auto shown = publishedProducts(product.kind).select("id").eq("id", product.id).eq("store_visible", true);
    co_return (co_await shown.maybeRow()).has_value();
}
}

Task<QJsonObject> sellIn(QList<PricedProduct> products, QString currency, std::function<Task<QJsonObject>()> write)
{
    products.removeIf([](const PricedProduct &product) { return product.kind == "career"; });
    std::vector<Task<ReleaseInfo>> readings; // of one kind they go out together
    for (const PricedProduct &product : std::as_const(products))
        readings.push_back(shared<ReleaseInfoCache>().getNewest(product.kind, product.id));
    QStringList names;
    QList<std::pair<QString, ReleaseInfo>> ending;
    for (qsizetype at = 0; at < products.size(); ++at) {
        const PricedProduct &product = products[at];
        const ReleaseInfo info = co_await std::move(readings[at]);
        // Left alone: what has no presale, or has one under a plan already in the target currency.
        // A USD presale passes by when the target is USD and goes on below when it is ARS.
        if (!info.presaleEnabled || !info.presalePrice || (info.planPrice && info.currency == currency))
            continue;
        if (info.planPrice && co_await isInStore(product))
            names.append(product.name + " (" + formatMoneyAmount(info.currency, *info.presalePrice) + ')');
        else
            ending.append({product.kind, info});
    }
    // Nothing has been written up to here, so this refusal leaves the products as they were.
    if (!names.isEmpty())
        throw Refusal([names = names.join(", "), currency] {
            return Texts::tr(
                "Para pasar a %1 terminá antes la preventa: %2. Se termina en el Catálogo, quitando \"Permitir compra "
                "anticipada\".")
                .arg(currency, names);
        });
    const auto sendAll = [&ending](bool enabled) -> Task<> {
        for (auto &[kind, info] : ending) {
            info.presaleEnabled = enabled;
            co_await send(kind, info);
        }
    };
    co_await sendAll(false);
    std::exception_ptr refusal;
    try {
        co_return co_await write();
    } catch (const std::exception &error) {
        // If the write may have gone through after all, bringing the presales back could put old
        // prices under the new currency.
        if (mayBeDone(error))
            throw;
        // Kept for later because a handler can't contain co_await; the presales are restored
        // outside it.
        refusal = std::current_exception();
    }
    co_await sendAll(true);
    std::rethrow_exception(refusal);
}

Task<int> setRelease(QString kind, ReleaseInfo release)
{
    // The plan's currency is read afresh only for an enabled presale, so ending one works whatever
    // the currency is by now.
    if (release.presaleEnabled && (co_await currencyOf(kind, release.productId)) != release.currency) {
        shared<PricingPlansStore>().reload();
        throw Refusal([] {
            return Texts::tr("La moneda del plan cambió mientras tanto. Poné el precio de prelanzamiento en la moneda nueva.");
        });
    }
    co_return co_await send(kind, release);
}
