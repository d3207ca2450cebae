#pragma once

#include "permissions.h"
#include "screenstate.h"
#include "shared.h"

#include <QJSValue>

/// The features that are missing and the plan that has them; empty for a decision without any.
QString planGateDenialText(const PermissionDecision &decision);

/// Why an action of the institution is refused.
QString planGateMessage(const PermissionDecision &decision);

/// Tells the person when that is because of the institution's plan, its limits or what it may sell. False for any other
/// error, which the caller has to explain.
bool handlePlanLimitError(const std::exception &error);

/// Tells the person that their institution's plan is in the way. PlanDialogHost shows it.
class PlanDialogs : public FlowOwner {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON

public:
    static PlanDialogs *create(QQmlEngine *, QJSEngine *) { return &shared<PlanDialogs>(); }

    /// The key is that of the reached limit, such as max_students. It may be empty.
    Q_INVOKABLE void showLimit(const QString &limitKey) { Q_EMIT limitReached(limitKey); }
    /// Begins to add what such a limit counts, or says that it is reached.
    Q_INVOKABLE void addWithin(const QString &limitKey, const QJSValue &add);
    /// Nothing when no feature is missing. Without a title it is that of the first one.
    Q_INVOKABLE void showLock(const PermissionDecision &decision, const QString &title = {});

    Q_INVOKABLE static QString message(const PermissionDecision &decision) { return planGateMessage(decision); }

Q_SIGNALS:
    void limitReached(const QString &limitKey);
    void locked(const PermissionDecision &decision, const QString &title);
    /// Another plan may help.
    void refusedByRule(const QString &text, bool offersPlans);

private:
    friend PlanDialogs &shared<PlanDialogs>();
    PlanDialogs() = default;

    Action m_counting;
};
