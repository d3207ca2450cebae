#pragma once

#include "institutionservices.h"
#include "platformplan.h"
#include "screenstate.h"

/// Two plans side by side, in words.
struct PlanComparisonRow {
    Q_GADGET
    QML_VALUE_TYPE(planComparisonRow)
    Q_PROPERTY(QString label MEMBER label)
    Q_PROPERTY(QString before MEMBER before)
    Q_PROPERTY(QString after MEMBER after)

public:
    QString label;
    QString before;
    QString after;
};

/// An institution's platform plan, as the operator changes it.
class PlanChangeState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(InstitutionDetail institution MEMBER m_institution WRITE setInstitution NOTIFY changed)
    /// The code of the plan that is to be; empty for none.
    Q_PROPERTY(QString selected MEMBER m_selected NOTIFY changed)
    Q_PROPERTY(bool differs READ differs NOTIFY changed)
    Q_PROPERTY(QList<PlatformPlan> offered READ offered NOTIFY changed)
    Q_PROPERTY(bool catalogueEmpty READ isCatalogueEmpty NOTIFY changed)
    Q_PROPERTY(QString currentText READ currentText NOTIFY changed)
    Q_PROPERTY(QList<PlanComparisonRow> comparison READ comparison NOTIFY changed)
    /// What is to be answered before the change.
    Q_PROPERTY(QString question READ question NOTIFY changed)
    /// Of an institution with the operator's own plan.
    Q_PROPERTY(QStringList operatorFeatures READ operatorFeatures NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action changing READ changing NOTIFY changed)

public:
    PlanChangeState() { load(); }

    Q_INVOKABLE void load();
    /// Finds out what the question before apply() has to say.
    Q_INVOKABLE void lookAtPayment();
    Q_INVOKABLE void apply();

    /// "Profesional (MW2)", or that there is no plan.
    Q_INVOKABLE static QString nameOf(const QString &code);
    Q_INVOKABLE static QString capacityOf(const PlatformPlan &plan);

    void setInstitution(const InstitutionDetail &institution);
    bool differs() const { return m_selected != m_institution.planCode; }
    QList<PlatformPlan> offered() const;
    static bool isCatalogueEmpty();
    QString currentText() const;
    QList<PlanComparisonRow> comparison() const;
    QString question() const;
    QStringList operatorFeatures() const;
    const Reading &reading() const { return m_reading; }
    const Action &changing() const { return m_changing; }

Q_SIGNALS:
    void applied(const QString &text);
    /// Somebody else has given it another plan meanwhile.
    void outdated();

private:
    Task<> write(InstitutionDetail institution, QString planCode);

    InstitutionDetail m_institution;
    QString m_selected;
    QString m_paidPlan; ///< by card; empty for none
    Reading m_reading;
    Reading m_looking;
    Action m_changing;
};
