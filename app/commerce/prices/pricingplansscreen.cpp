#include "pricingplansscreen.h"

#include "backendclient.h"
#include "extensionrequests.h"
#include "institutioncontextstore.h"
#include "notificationsstore.h"
#include "once.h"
#include "snackbars.h"

PricingPlansScreenState::PricingPlansScreenState()
{
    connect(&shared<PricingPlansStore>(), &PricingPlansStore::changed, this, &PricingPlansScreenState::show);
    whenNotified({"access_extension_request"}, this, [this] { countRequests(); });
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
    int count = 0;
    for (const QString kind : {"course", "program", "bundle", "career"}) {
        auto sold = backend().from(kind + 's').eq("pricing_plan_id", planId).eq("is_published", true);
        if (kind == "course")
            sold.eq("lifecycle_state", "active");
        else
            sold.eq("is_active", true);
        count += co_await sold.count();
    }
    co_return count;
}

void PricingPlansScreenState::countProducts(const PricingPlan &plan)
{
    m_productCount = 0;
    read(m_countingProducts, countProductsOf(plan.id), [this](int count) { m_productCount = count; });
}

static Task<> deactivatePricingPlan(QString id)
{
    co_await changeRow(backend().from("pricing_plans").eq("id", id), {{"is_active", false}},
        PricingPlansScreenState::tr("eliminar el plan de precios"));
}

void PricingPlansScreenState::remove(const PricingPlan &plan)
{
    act(
        m_removing,
        [=, this]() -> Task<> {
            co_await whileShown(deactivatePricingPlan(plan.id));
            snackBars().show(tr("Plan \"%1\" eliminado.").arg(plan.name));
            reload();
        },
        [](const std::exception &error) { return tr("No se pudo eliminar: %1").arg(errorUserText(error)); });
}

#include "moc_pricingplansscreen.cpp"
