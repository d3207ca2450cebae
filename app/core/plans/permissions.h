#pragma once

#include "platformplan.h"

#include <QSet>
#include <optional>

/// Whether the plan of the current institution allows something, and what would.
struct PermissionDecision {
    Q_GADGET
    QML_VALUE_TYPE(permissionDecision)
    Q_PROPERTY(bool granted READ granted)
    Q_PROPERTY(bool locked READ locked)
    Q_PROPERTY(QList<PlanFeature> missingFeatures MEMBER missingFeatures)
    Q_PROPERTY(QString planName MEMBER planName)

public:
    /// Locked can be bought with another plan; hidden is not offered at all, or not known yet.
    enum State { Granted, Locked, Hidden };

    State state = Hidden;
    QList<PlanFeature> missingFeatures;
    QString planName; ///< the first plan that has them

    bool granted() const { return state == Granted; }
    bool locked() const { return state == Locked; }
    bool operator==(const PermissionDecision &) const = default;
};

/// One of the keys is enough. There are no features as long as the catalogue of plans isn't loaded.
PermissionDecision decidePermission(const QStringList &keys, const QSet<QString> &enabled,
    const std::optional<QList<PlanFeature>> &features, const QList<PlatformPlan> &plans);

/// The same with what the stores hold of the current institution.
PermissionDecision permissionDecisionForKeys(const QStringList &keys);

/// Follows the decision about one action of the institution, for the control that runs it.
class PermissionGate : public QObject {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Action action MEMBER m_action NOTIFY changed REQUIRED)
    Q_PROPERTY(PermissionDecision decision READ decision NOTIFY changed)

public:
    enum Action { ContentCreateOwnCourse, StaffAddInstructor, UsersAdd, CatalogPublish, CatalogImport };
    Q_ENUM(Action)

    explicit PermissionGate(QObject *parent = nullptr);

    PermissionDecision decision() const { return decisionFor(m_action); }
    static PermissionDecision decisionFor(Action action);

Q_SIGNALS:
    void changed();

private:
    Action m_action = ContentCreateOwnCourse;
};
