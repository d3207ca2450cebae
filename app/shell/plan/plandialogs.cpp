/*
 * Turns refusals that come from the institution's plan into signals of PlanDialogs.
 * handlePlanLimitError() sorts errors that have already happened, while addWithin() looks at the
 * usage counts before anything is added. Both reach the person through the same shared object, and
 * the text functions put the missing features into words.
 */
#include "plandialogs.h"

#include "institutionusagestore.h"
#include "planlimiterror.h"
#include "salerefusals.h"

QString planGateDenialText(const PermissionDecision &decision)
{
    QStringList labels;
    for (const PlanFeature &feature : decision.missingFeatures)
        labels.append(feature.label);
    const QString missing = labels.join(" · ");
    return decision.planName.isEmpty() ? missing
                                       : missing + '\n' + PlanDialogs::tr("Se desbloquea con el plan %1.").arg(decision.planName);
}

QString planGateMessage(const PermissionDecision &decision)
{
    return decision.missingFeatures.isEmpty() ? PlanDialogs::tr("Tu plan no incluye esta acción.") : planGateDenialText(decision);
}

static bool offersPlansForRule(const std::exception &error)
{
    return says(error, "requires_annual_plan") || says(error, "org_suspended") || says(error, "org_cannot_sell");
}

bool handlePlanLimitError(const std::exception &error)
{
    // Sale rules are tried first and end the matter. Only an error without such a text is examined
    // as a plan limit.
    if (const QString rule = saleRuleErrorText(error); !rule.isEmpty()) {
        Q_EMIT shared<PlanDialogs>().refusedByRule(rule, offersPlansForRule(error));
        return true;
    }
    const auto limit = asPlanLimitError(error);
    if (limit) {
        // The refusal shows that the counts held here may be out of date, so they are fetched
        // again without waiting for them.
        shared<InstitutionUsageStore>().reload();
        shared<PlanDialogs>().showLimit(limit->limitKey);
    }
    return limit.has_value();
}

void PlanDialogs::addWithin(const QString &limitKey, const QJSValue &add)
{
    act(m_counting, [=, this]() -> Task<> {
        InstitutionUsageStore &usage = shared<InstitutionUsageStore>();
        if (usage.isReached(limitKey)) // there may be room again
            co_await whileShown(usage.reload());
        // Decided on the fresh counts: the first look only saves a request while there is clearly
        // room.
        if (usage.isReached(limitKey))
            showLimit(limitKey);
        else
            add.call();
    });
}

void PlanDialogs::showLock(const PermissionDecision &decision, const QString &title)
{
    if (!decision.missingFeatures.isEmpty())
        Q_EMIT locked(decision, title.isEmpty() ? decision.missingFeatures.first().label : title);
}

#include "moc_plandialogs.cpp"
