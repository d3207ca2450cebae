#pragma once

#include "platformplan.h"
#include "screenstate.h"

/// What the platform sells to institutions, for whoever sets the prices.
class PlanCatalogueScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QList<PlatformPlan> plans READ plans NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action syncing READ syncing NOTIFY changed)

public:
    PlanCatalogueScreenState() { load(); }

    Q_INVOKABLE void load();
    /// Brings the prices at the payment provider in line with the plans.
    Q_INVOKABLE void syncPrices();

    Q_INVOKABLE static QString quotasText(const PlatformPlan &plan);

    QList<PlatformPlan> plans() const;
    const Reading &reading() const { return m_reading; }
    const Action &syncing() const { return m_syncing; }

Q_SIGNALS:
    /// What became of each price, a line each.
    void pricesSynced(const QStringList &lines);

private:
    Task<> sync();

    Reading m_reading;
    Action m_syncing;
};
