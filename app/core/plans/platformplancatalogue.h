#pragma once

#include "platformplan.h"
#include "shared.h"
#include "userstore.h"

/// What the platform sells to institutions, as far as the signed-in user may see it.
class PlatformPlanCatalogue : public UserStore {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    /// The plans' names by code. One that isn't there has none, or isn't known yet.
    Q_PROPERTY(QVariantMap names READ names NOTIFY changed)

public:
    static PlatformPlanCatalogue *create(QQmlEngine *, QJSEngine *) { return &shared<PlatformPlanCatalogue>(); }

    /// Both read once, or again for a refresh. Their failures reach the caller.
    Task<QList<PlatformPlan>> loadPlans(bool refresh = false);
    /// Plans and features, for the questions below.
    Task<bool> loadAll(bool refresh = false);

    /// The same, for nobody in particular.
    void load() { m_lookUp.run(); }
    bool loaded() const { return m_plans && m_features; }

    QList<PlatformPlan> plans() const { return m_plans.value_or(QList<PlatformPlan>()); }
    QList<PlanFeature> features() const { return m_features.value_or(QList<PlanFeature>()); }
    std::optional<PlatformPlan> find(const QString &code) const;
    /// The plan's label, or the code itself while there is none.
    QString displayName(const QString &code) const;
    /// What a plan includes, each by its name, or by its code when nobody has named it.
    QStringList featureNames(const PlatformPlan &plan) const;

    QVariantMap names() const;

protected:
    void clear() override;

private:
    friend PlatformPlanCatalogue &shared<PlatformPlanCatalogue>();
    PlatformPlanCatalogue();

    Task<QList<PlanFeature>> loadFeatures(bool refresh);

    LookUp m_lookUp;
    std::optional<QList<PlatformPlan>> m_plans;
    std::optional<QList<PlanFeature>> m_features;
};
