/*
 * Keeps the list of put-off assignment steps in the preferences, under a key that contains the
 * user's id, so students who share a computer don't mix theirs.
 */
#include "coursework.h"

#include "applog.h"
#include "backendclient.h"
#include "preferences.h"

/// Empty when nobody is signed in.
static QString ownKey()
{
    const QString userId = backend().currentUserId();
    return userId.isEmpty() ? QString() : "deferred_assignments:" + userId;
}

QSet<QString> loadDeferredSteps()
{
    const QStringList steps = preferences().get<QStringList>(ownKey());
    return {steps.begin(), steps.end()};
}

void deferAssignment(const QString &stepId)
{
    const QString key = ownKey();
    QStringList steps = preferences().get<QStringList>(key);
    // Nothing is written without a user or a step, and no step is listed twice.
    if (key.isEmpty() || stepId.isEmpty() || steps.contains(stepId))
        return;
    preferences().set(key, steps << stepId);
    debugLog("DEFER", "step=" + stepId + " diferido (" + QString::number(steps.size()) + " en total)");
}

#include "moc_coursework.cpp"
