/*
 * Decides whether the current institution may do something, from the features of its plan and the
 * catalogue of all plans. decidePermission() is the rule itself and works on its arguments alone;
 * permissionDecisionForKeys() feeds it from the stores, and PermissionGate repeats the question
 * whenever one of those stores changes.
 */
#include "permissions.h"

#include "institutioncontextstore.h"
#include "platformplancatalogue.h"

PermissionDecision decidePermission(const QStringList &keys, const QSet<QString> &enabled,
    const std::optional<QList<PlanFeature>> &features, const QList<PlatformPlan> &plans)
{
    // Comes before the look at the features, so that an enabled key counts even without them.
    if (keys.isEmpty() || std::any_of(keys.begin(), keys.end(), [&](const QString &key) { return enabled.contains(key); }))
        return {PermissionDecision::Granted};

    if (!features)
        return {PermissionDecision::Hidden};

    QList<PlanFeature> missing;
    std::copy_if(features->begin(), features->end(), std::back_inserter(missing),
        [&](const PlanFeature &feature) { return feature.isActive && keys.contains(feature.code); });
    // No active feature stands behind these keys, so no plan could sell them and nothing is held
    // back.
    if (missing.isEmpty())
        return {PermissionDecision::Granted};

    // The plans come in sort order, so the first match is the one named. One missing feature in it
    // is enough, though all of them are reported.
    for (const PlatformPlan &plan : offeredPlans(plans)) {
        for (const PlanFeature &feature : std::as_const(missing)) {
            if (plan.features.contains(feature.code))
                return {PermissionDecision::Locked, missing, plan.label.isEmpty() ? plan.code : plan.label};
        }
    }
    return {PermissionDecision::Hidden};
}

PermissionDecision permissionDecisionForKeys(const QStringList &keys)
{
    const PlatformPlanCatalogue &catalogue = shared<PlatformPlanCatalogue>();
    // Without features this gives Hidden, unless there are no keys at all.
    if (!catalogue.loaded())
        return decidePermission(keys, {}, std::nullopt, {});
    const QString code = shared<InstitutionContextStore>().current().planCode;
    const std::optional<PlatformPlan> plan = catalogue.find(code);
    // A plan that isn't for sale may be unreadable. Then only the service knows what it lacks.
    if (!plan && !code.isEmpty())
        return {PermissionDecision::Granted};
    const QStringList enabled = plan ? plan->features : QStringList();
    return decidePermission(keys, QSet<QString>(enabled.begin(), enabled.end()), catalogue.features(), catalogue.plans());
}

PermissionGate::PermissionGate(QObject *parent) : QObject(parent)
{
    connect(&shared<InstitutionContextStore>(), &InstitutionContextStore::changed, this, &PermissionGate::changed);
    connect(&shared<PlatformPlanCatalogue>(), &PlatformPlanCatalogue::changed, this, &PermissionGate::changed);
}

PermissionDecision PermissionGate::decisionFor(Action action)
{
    // Indexed by Action: the order must be that of the enum, and a new action needs its key at the
    // same place.
    static const char *const keys[] = {
        "content.create_own_course", "staff.add_instructor", "users.add", "catalog.publish", "catalog.import_content"};
    return permissionDecisionForKeys({keys[action]});
}

#include "moc_permissions.cpp"
