/*
 * Loads the published products that an institution can assign, each with a text on its price and
 * with terms that can be compared. loadKind() reads one kind and pairs every row with its release,
 * and parseAssignableProduct() makes a product of the two. The full list joins three kinds, drops
 * the withdrawn ones and sorts by name, while loadWithPriceOfNow() reads a single product again to
 * catch a change since a form was opened.
 */
#include "assignableproduct.h"

#include "allrows.h"
#include "fields.h"
#include "institutioncontextstore.h"
#include "money.h"
#include "names.h"
#include "salerefusals.h"
#include "storeproduct.h"
#include "withdrawnproducts.h"

AssignableProduct parseAssignableProduct(const QString &kind, const QJsonObject &row, const ReleaseInfo &release)
{
    const QString name = textOf(row["name"]).trimmed();
    AssignableProduct product{.id = required(row, "id"), .kind = kind, .name = name.isEmpty() ? "—" : name};
    product.onSale = !release.isPending() || release.canReserve();
    const QJsonObject plan = row["pricing_plans"].toObject();
    const QString currency = plan["currency"].toString().trimmed(), unit = plan["access_unit"].toString();
    bool hasPrice = false;
    // The price may arrive as a number or as text. The flag tells a missing price from a price of
    // 0: the latter still gets a text and terms, while without a price or currency both stay
    // empty.
    const double price = plan["price"].toVariant().toDouble(&hasPrice);
    if (hasPrice && !currency.isEmpty()) {
        const QString title = textOf(plan["name"]);
        // Before the release its presale price applies, if it has one: a plan of 100 with a
        // presale of 80 shows 80 until then, and 100 afterwards.
        const QString amount = formatMoneyAmount(currency, release.isPending() ? release.presalePrice.value_or(price) : price);
        const QString period = accessPeriodText(unit, plan["access_value"].toInt());
        // The order matters: a product that isn't on sale is also pending, so it has to be caught
        // before the presale text.
        product.planText = !product.onSale
            ? QCoreApplication::translate("AssignableProduct", "Todavía no está a la venta: se habilita el %1.")
                  .arg(release.dayText())
            : release.isPending()
            ? QCoreApplication::translate("AssignableProduct", "Preventa del plan \"%1\": %2 — vigencia %3 desde el %4.")
                  .arg(title, amount, period, release.dayText())
            : unit == "lifetime"
            ? QCoreApplication::translate("AssignableProduct", "Plan \"%1\": %2 — acceso de por vida.").arg(title, amount)
            : QCoreApplication::translate("AssignableProduct", "Plan \"%1\": %2 — vigencia %3 desde el alta.")
                  .arg(title, amount, period);
        // The opening day is part of the terms, so a postponed release counts as a change even at
        // the same price.
        product.terms = {amount, period, release.dayText()};
    }
    return product;
}

/// With an id that product alone.
static Task<QList<AssignableProduct>> loadKind(QString kind, QString institutionId, QString id = {})
{
    auto query = publishedProducts(kind)
                     .select("id, name, pricing_plans:pricing_plan_id(name, price, currency, access_value, access_unit)")
                     .eq("organization_id", institutionId);
    if (!id.isEmpty())
        query.eq("id", id);
    const QJsonArray rows = co_await allRows(query);
    std::vector<Task<ReleaseInfo>> releases; // they go out together
    for (const QJsonValue &row : rows)
        releases.push_back(shared<ReleaseInfoCache>().getNewest(kind, textOf(row["id"])));
    QList<AssignableProduct> products;
    // Releases were requested in the order of the rows, so the same index belongs to both.
    for (qsizetype at = 0; at < rows.size(); ++at)
        products.append(parseAssignableProduct(kind, rows[at].toObject(), co_await std::move(releases[at])));
    co_return std::move(products);
}

Task<QList<AssignableProduct>> loadAssignableProducts(QString institutionId)
{
    if (shared<InstitutionContextStore>().find(institutionId).unpaid) // its courses would seem to be gone
        throw Refusal(saleRuleErrorText(BackendError(BackendError::Kind::State, "org_suspended", {})));
    // Started before the courses are awaited, so the three kinds load side by side.
    auto programs = loadKind("program", institutionId), bundles = loadKind("bundle", institutionId);
    QList<AssignableProduct> products = co_await loadKind("course", institutionId);
    products += co_await std::move(programs);
    products += co_await std::move(bundles);
    const Withdrawn withdrawn = co_await loadWithdrawn(institutionId);
    products.removeIf([&withdrawn](const AssignableProduct &product) { return withdrawn.holds(product.kind, product.id); });
    std::ranges::sort(products, nameComesBefore, &AssignableProduct::name);
    co_return std::move(products);
}

Task<AssignableProduct> loadWithPriceOfNow(AssignableProduct product, QString institutionId)
{
    const QList<AssignableProduct> found = co_await loadKind(product.kind, institutionId, product.id);
    // Terms decide, not the text: a plan that was merely renamed leaves the product as the form
    // showed it. So does a product that isn't found or has lost its price.
    if (!found.isEmpty() && !found[0].planText.isEmpty() && found[0].terms != product.terms) {
        product.planText = found[0].planText;
        product.terms = found[0].terms;
        product.onSale = found[0].onSale;
    }
    co_return std::move(product);
}

Refusal priceChangeRefusal()
{
    return Refusal([] {
        return QCoreApplication::translate(
            "AssignableProduct", "El precio cambió mientras completabas el formulario. Revisalo y confirmá de nuevo.");
    });
}

#include "moc_assignableproduct.cpp"
