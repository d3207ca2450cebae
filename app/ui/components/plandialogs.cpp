/*
 * Turns a permission decision into text, with the missing features in one line and the plan that
 * unlocks them in a second, and signals a lock for it.
 */
#include "plandialogs.h"

QString planGateDenialText(const PermissionDecision &decision)
{
    QStringList labels;
    for (const PlanFeature &feature : decision.missingFeatures)
        labels.append(feature.label);
    const QString missing = labels.join(" · ");
    return decision.planName.isEmpty()
        ? missing
        : missing + '\n' + PlanDialogs::tr("Se desbloquea con el plan %1.").arg(decision.planName);
}

QString planGateMessage(const PermissionDecision &decision)
{
    return decision.missingFeatures.isEmpty() ? PlanDialogs::tr("Tu plan no incluye esta acción.")
                                              : planGateDenialText(decision);
}

void PlanDialogs::showLock(const PermissionDecision &decision, const QString &title)
{
    // A refusal without missing features signals no lock; otherwise the first label stands in for
    // an empty title.
    if (!decision.missingFeatures.isEmpty())
        Q_EMIT locked(decision, title.isEmpty() ? decision.missingFeatures.first().label : title);
}

#include "moc_plandialogs.cpp"
