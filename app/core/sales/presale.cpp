#include "presale.h"

#include "applog.h"
#include "backendclient.h"
#include "fields.h"
#include "money.h"
#include "pricingplan.h"
#include "reading.h"
#include "refusedanswer.h"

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

struct Presale {
    PricedProduct product;
    ReleaseInfo info;
};

Task<QList<Presale>> presalesOf(QList<PricedProduct> products)
{
    products.removeIf([](const PricedProduct &product) { return product.kind == "career"; });
    std::vector<Task<ReleaseInfo>> readings; // of one kind they go out together
    for (const PricedProduct &product : std::as_const(products))
        readings.push_back(shared<ReleaseInfoCache>().getNewest(product.kind, product.id));
    QList<Presale> presales;
    for (qsizetype at = 0; at < products.size(); ++at) {
        if (const ReleaseInfo info = co_await std::move(readings[at]); info.presaleEnabled && info.presalePrice)
            presales.append({products[at], info});
    }
    co_return presales;
}

Task<int> send(QString kind, ReleaseInfo release)
{
    const QJsonValue from =
        release.accessFrom.isValid() ? QJsonValue(release.accessFrom.toUTC().toString(Qt::ISODateWithMs)) : QJsonValue();
    const QJsonValue price = release.presaleEnabled && release.presalePrice ? QJsonValue(*release.presalePrice) : QJsonValue();
    const QJsonObject answer = requireObject(co_await backend().call("set_product_release",
        {{"p_type", kind}, {"p_id", release.productId}, {"p_access_from", from}, {"p_presale_enabled", release.presaleEnabled},
            {"p_presale_price", price}, {"p_show_price", release.showPrice}}));
    shared<ReleaseInfoCache>().forget(kind, release.productId);
    refusals.check(answer);
    co_return answer["moved"].toInt();
}

Task<int> end(Presale presale)
{
    presale.info.presaleEnabled = false;
    return send(presale.product.kind, presale.info);
}

Task<QString> currencyOf(QString kind, QString productId)
{
    auto product = backend().from(kind + 's').select("pricing_plans:pricing_plan_id(currency)").eq("id", productId);
    const QJsonObject row = co_await product.row();
    co_return textOf(row["pricing_plans"].toObject()["currency"]);
}
}

Task<QJsonObject> changeCurrency(std::function<Task<QList<PricedProduct>>()> products, QString currency, bool presalesMayEnd,
    std::function<Task<QJsonObject>()> change)
{
    QList<Presale> ending;
    QStringList staying, names;
    for (const Presale &presale : co_await presalesOf(co_await products())) {
        if (presale.info.planPrice && presale.info.currency == currency) {
            staying.append(presale.product.id);
            continue;
        }
        ending.append(presale);
        names.append(
            QString("• %1: %2").arg(presale.product.name, formatMoneyAmount(presale.info.currency, *presale.info.presalePrice)));
    }
    if (!ending.isEmpty() && !presalesMayEnd) {
        throw PresalesEnd(Texts::tr(
            "El precio de preventa está en otra moneda, así que la preventa termina:\n\n%1\n\nDespués podés permitir la "
            "compra anticipada con un precio en %2.")
                .arg(names.join('\n'), currencySymbolFor(currency)));
    }
    QStringList lost;
    QJsonObject answer;
    std::exception_ptr refusal;
    try {
        for (const Presale &presale : std::as_const(ending)) {
            lost.append(presale.product.name);
            co_await end(presale);
        }
        answer = co_await change();
    } catch (const std::exception &error) {
        if (mayBeDone(error) && lost.isEmpty())
            throw;
        if (mayBeDone(error)) { // the old price must not come back under a new currency
            throw Refusal([said = errorUserText(error), lost = lost.join(", ")] {
                return said + ' ' +
                    Texts::tr(
                        "La preventa puede haber terminado: %1. Fijate en qué moneda quedó el plan y si se permite la compra "
                        "anticipada.")
                        .arg(lost);
            });
        }
        refusal = std::current_exception();
    }
    if (refusal) {
        for (const Presale &presale : std::as_const(ending)) {
            try {
                co_await setRelease(presale.product.kind, presale.info);
                lost.removeOne(presale.product.name);
            } catch (const std::exception &) {
                // It is told below.
            }
        }
        if (lost.isEmpty())
            std::rethrow_exception(refusal);
        throw Refusal([lost = lost.join(", ")] {
            return Texts::tr("El cambio no se guardó, pero la preventa terminó y no se pudo reponer: %1. Permití la compra "
                             "anticipada de nuevo.")
                .arg(lost);
        });
    }
    // A colleague may have begun one meanwhile, or changed the currency, too.
    try {
        for (const Presale &presale : co_await presalesOf(co_await products())) {
            if (!staying.contains(presale.product.id) || presale.info.currency != currency)
                co_await end(presale);
        }
    } catch (const std::exception &error) {
        debugLog("PRESALE", error.what());
    }
    co_return answer;
}

Task<int> setRelease(QString kind, ReleaseInfo release)
{
    const auto changed = [&]() -> Task<bool> {
        co_return release.presaleEnabled && (co_await currencyOf(kind, release.productId)) != release.currency;
    };
    const auto refuse = [] {
        shared<PricingPlansStore>().reload();
        throw Refusal([] {
            return Texts::tr("La moneda del plan cambió mientras tanto. Poné el precio de prelanzamiento en la moneda nueva.");
        });
    };
    if (co_await changed())
        refuse();
    const int moved = co_await send(kind, release);
    if (co_await changed()) {
        release.presaleEnabled = false;
        co_await send(kind, release);
        refuse();
    }
    co_return moved;
}
