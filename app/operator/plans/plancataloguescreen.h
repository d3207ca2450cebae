#pragma once

#include "platformplan.h"
#include "screenstate.h"

/// What the platform sells to institutions, for whoever sets the prices.
class PlanCatalogueScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QList<PlatformPlan> plans MEMBER m_plans NOTIFY changed)
    Q_PROPERTY(QList<PlanFeature> features MEMBER m_features NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action syncing READ syncing NOTIFY changed)

public:
    PlanCatalogueScreenState() { load(); }

    Q_INVOKABLE void load();
    /// Brings the prices at the payment provider in line with the plans.
    Q_INVOKABLE void syncPrices();

    Q_INVOKABLE static QString quotasText(const PlatformPlan &plan);
    /// By name, where the catalogue has one.
    Q_INVOKABLE QStringList featureNames(const PlatformPlan &plan) const;

    const Reading &reading() const { return m_reading; }
    const Action &syncing() const { return m_syncing; }

Q_SIGNALS:
    /// What became of each price, a line each.
    void pricesSynced(const QStringList &lines);

private:
    Task<> sync();

    QList<PlatformPlan> m_plans;
    QList<PlanFeature> m_features;
    Reading m_reading;
    Action m_syncing;
};

struct PlansAndFeatures {
    QList<PlatformPlan> plans;
    QList<PlanFeature> features;
};

/// As they are now: colleagues change them, too.
Task<PlansAndFeatures> loadPlansAndFeatures();
/// Its name, or the code that nobody has named.
QString planFeatureName(const QList<PlanFeature> &features, const QString &code);
/// One price of the provider's in words: "MW2 anual: USD 948 (reemplazado)".
QString describePriceSync(const QJsonObject &result);
