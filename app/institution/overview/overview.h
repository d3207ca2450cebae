#pragma once

#include "screenstate.h"

/// How much of one of its plan's limits an institution uses.
struct PlanUse {
    Q_GADGET
    QML_VALUE_TYPE(planUse)
    Q_PROPERTY(QString label MEMBER label)
    Q_PROPERTY(QString text MEMBER text)
    Q_PROPERTY(double share MEMBER share)

public:
    QString label;
    QString text; ///< "3 / 10", "— / Ilimitado"
    double share = -1; ///< from 0 to 1; below 0 there is nothing to show

    bool operator==(const PlanUse &) const = default;
};

PlanUse planUseOf(const QString &label, std::optional<double> used, std::optional<int> limit);

/// How the institution stands: its figures and what its plan still has room for.
class OverviewState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString institutionId READ institutionId CONSTANT)
    Q_PROPERTY(QString name READ name NOTIFY changed)
    Q_PROPERTY(QString planName READ planName NOTIFY changed)
    Q_PROPERTY(bool isOperatorsOwn READ isOperatorsOwn NOTIFY changed)
    Q_PROPERTY(Reading courses READ courses NOTIFY changed)
    Q_PROPERTY(Reading staff READ staff NOTIFY changed)
    Q_PROPERTY(int courseCount MEMBER m_courseCount NOTIFY changed)
    Q_PROPERTY(int staffCount MEMBER m_staffCount NOTIFY changed)
    Q_PROPERTY(Reading usage READ usage NOTIFY changed)
    /// Who takes something now, as the plan counts them.
    Q_PROPERTY(QVariant studentCount READ studentCount NOTIFY changed)
    Q_PROPERTY(QList<PlanUse> planUse READ planUse NOTIFY changed)

public:
    OverviewState();

    Q_INVOKABLE void load();

    const QString &institutionId() const { return m_institutionId; }
    QString name() const;
    QString planName() const;
    bool isOperatorsOwn() const;
    const Reading &courses() const { return m_courses; }
    const Reading &staff() const { return m_staff; }
    const Reading &usage() const;
    QVariant studentCount() const;
    QList<PlanUse> planUse() const;

private:
    const QString m_institutionId;
    Reading m_courses, m_staff;
    int m_courseCount = 0, m_staffCount = 0;
};
