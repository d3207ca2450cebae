#include "presale.h"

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

Task<QString> currencyOf(QString kind, QString productId)
{
    auto product = backend().from(kind + 's').select("pricing_plans:pricing_plan_id(currency)").eq("id", productId);
    const QJsonObject row = co_await product.row();
    co_return textOf(row["pricing_plans"].toObject()["currency"]);
}
}

Task<> requireNoOtherPresale(QList<PricedProduct> products, QString currency)
{
    products.removeIf([](const PricedProduct &product) { return product.kind == "career"; });
    std::vector<Task<ReleaseInfo>> readings; // of one kind they go out together
    for (const PricedProduct &product : std::as_const(products))
        readings.push_back(shared<ReleaseInfoCache>().getNewest(product.kind, product.id));
    QStringList names;
    for (qsizetype at = 0; at < products.size(); ++at) {
        ReleaseInfo info = co_await std::move(readings[at]);
        if (!info.presaleEnabled || !info.presalePrice)
            continue;
        if (!info.planPrice) {
            info.presaleEnabled = false;
            co_await send(products[at].kind, info);
        } else if (info.currency != currency) {
            names.append(products[at].name + " (" + formatMoneyAmount(info.currency, *info.presalePrice) + ')');
        }
    }
    if (!names.isEmpty())
        throw Refusal([names = names.join(", "), currency] {
            return Texts::tr(
                "Para pasar a %1 terminá antes la preventa: %2. Se termina en el Catálogo, quitando \"Permitir compra "
                "anticipada\".")
                .arg(currency, names);
        });
}

Task<int> setRelease(QString kind, ReleaseInfo release)
{
    if (release.presaleEnabled && (co_await currencyOf(kind, release.productId)) != release.currency) {
        shared<PricingPlansStore>().reload();
        throw Refusal([] {
            return Texts::tr("La moneda del plan cambió mientras tanto. Poné el precio de prelanzamiento en la moneda nueva.");
        });
    }
    co_return co_await send(kind, release);
}
