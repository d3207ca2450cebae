/*
 * Copies the shared store's plans into a screen's list, counts the waiting extension requests and
 * takes a plan out of use. The store's changed signal leads to show(), which renews the list and
 * tells the view. considerRemoval() has to run before remove(): it keeps the plan that
 * removalText() describes and remove() deactivates.
 */
#include "pricingplansscreen.h"

#include "backendclient.h"
#include "extensionrequests.h"
#include "institutioncontextstore.h"
#include "notificationsstore.h"
#include "once.h"
#include "snackbars.h"
#include "storeproduct.h"

PricingPlansScreenState::PricingPlansScreenState()
{
    connect(&shared<PricingPlansStore>(), &PricingPlansStore::changed, this, &PricingPlansScreenState::show);
    whenNotified({"access_extension_request"}, this, [this] { countRequests(); });
    // Plans the store already holds appear at once; reload() then asks for newer ones.
    show();
    reload();
}

void PricingPlansScreenState::show()
{
    m_plans.set(shared<PricingPlansStore>().plans());
    Q_EMIT changed();
}

bool PricingPlansScreenState::offersExtensions() const
{
    return std::ranges::any_of(m_plans.all(), &PricingPlan::extensionEnabled);
}

void PricingPlansScreenState::reload()
{
    // Without an institution there is nothing to ask for, and the list stays as it is.
    if (shared<InstitutionContextStore>().current().id.isEmpty())
        return;
    shared<PricingPlansStore>().reload();
    countRequests();
}

void PricingPlansScreenState::countRequests()
{
    read(m_counting, loadAccessExtensionRequests(shared<InstitutionContextStore>().current().id, true),
        [this](const QList<AccessExtensionRequest> &requests) { m_pendingRequests = int(requests.size()); });
}

static Task<int> countProductsOf(QString planId)
{
    std::vector<Task<int>> counts; // they go out together
    for (const char *kind : {"course", "program", "bundle", "career"})
        counts.push_back(publishedProducts(kind).eq("pricing_plan_id", planId).count());
    // Counts of 2, 0, 1 and 0 for the four kinds give 3.
    int sum = 0;
    for (Task<int> &count : counts)
        sum += co_await std::move(count);
    co_return sum;
}

void PricingPlansScreenState::considerRemoval(const PricingPlan &plan)
{
    m_removed = plan;
    // The count for the plan considered before must not be shown for this one. At 0, removalText()
    // stays empty until the new count arrives.
    m_productCount = 0;
    read(m_countingProducts, countProductsOf(plan.id), [this](int count) { m_productCount = count; });
}

QString PricingPlansScreenState::removalText() const
{
    if (m_productCount == 0)
        return {};
    return tr("%n productos se siguen vendiendo con él, por %1. Para que cambien de precio, asignales otro plan en Catálogo.", "",
        m_productCount)
        .arg(m_removed.termsText());
}

void PricingPlansScreenState::remove()
{
    act(
        m_removing,
        [this]() -> Task<> {
            // The row is kept and only marked inactive, so products that point to it still find
            // it.
            co_await whileShown(changeRow(backend().from("pricing_plans").eq("id", m_removed.id), {{"is_active", false}},
                tr("eliminar el plan de precios")));
            snackBars().show(tr("Plan \"%1\" eliminado.").arg(m_removed.name));
            reload();
        },
        [](const std::exception &error) { return tr("No se pudo eliminar: %1").arg(errorUserText(error)); });
}

#include "moc_pricingplansscreen.cpp"
