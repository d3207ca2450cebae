#pragma once

#include "platformplan.h"
#include "screenstate.h"

/// What an institution gets from its plan.
class InstitutionPlanState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString planCode MEMBER m_planCode NOTIFY changed REQUIRED)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    /// Without a code when the institution has none.
    Q_PROPERTY(PlatformPlan plan READ plan NOTIFY changed)
    /// Agreed by contract: it can't be changed here.
    Q_PROPERTY(bool byContract READ isByContract NOTIFY changed)
    Q_PROPERTY(QList<PlanMarketingSection> included READ included NOTIFY changed)
    Q_PROPERTY(Reading limitReading READ limitReading NOTIFY changed)
    Q_PROPERTY(QList<PlanQuotaLine> limits READ limits NOTIFY changed)

public:
    InstitutionPlanState();

    Q_INVOKABLE void load();
    Q_INVOKABLE void readLimits();

    const Reading &reading() const { return m_reading; }
    PlatformPlan plan() const;
    bool isByContract() const;
    QList<PlanMarketingSection> included() const;
    const Reading &limitReading() const;
    QList<PlanQuotaLine> limits() const;

private:
    QString m_planCode;
    Reading m_reading;
};
