#pragma once

#include "platformplan.h"
#include "shared.h"
#include "userstore.h"

/// What the platform sells to institutions, as far as the signed-in user may see it.
class PlatformPlanCatalogue : public UserStore {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool loaded READ loaded NOTIFY changed)

public:
    static PlatformPlanCatalogue *create(QQmlEngine *, QJSEngine *) { return &shared<PlatformPlanCatalogue>(); }

    /// Both read their table once, or again for a refresh. Their failures reach the caller.
    Task<QList<PlatformPlan>> loadPlans(bool refresh = false);
    Task<QList<PlanFeature>> loadFeatures(bool refresh = false);

    /// Fills the catalogue for the questions below.
    void load() { m_lookUp.run(); }
    bool loaded() const { return m_plans && m_features; }

    QList<PlatformPlan> plans() const { return m_plans.value_or(QList<PlatformPlan>()); }
    QList<PlanFeature> features() const { return m_features.value_or(QList<PlanFeature>()); }
    std::optional<PlatformPlan> find(const QString &code) const;
    /// The plan's label, or the code itself while there is none.
    Q_INVOKABLE QString displayName(const QString &code) const;

protected:
    void clear() override;

private:
    friend PlatformPlanCatalogue &shared<PlatformPlanCatalogue>();
    PlatformPlanCatalogue();

    Task<bool> readAll();

    LookUp m_lookUp;
    std::optional<QList<PlatformPlan>> m_plans;
    std::optional<QList<PlanFeature>> m_features;
};
