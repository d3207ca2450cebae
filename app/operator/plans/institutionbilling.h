#pragma once

#include "billing.h"
#include "formrow.h"
#include "screenstate.h"

/// How an institution pays for its plan. Where it doesn't pay by card, the operator notes until when it has.
class InstitutionBillingState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    /// Is read as soon as it is there.
    Q_PROPERTY(QString institutionId MEMBER m_institutionId WRITE setInstitutionId REQUIRED)
    Q_PROPERTY(bool byCard READ isByCard NOTIFY changed)
    Q_PROPERTY(QString cardText READ cardText NOTIFY changed)
    /// The code of the plan that the card pays; empty without one.
    Q_PROPERTY(QString paidPlan READ paidPlan NOTIFY changed)
    Q_PROPERTY(QString suspensionText READ suspensionText NOTIFY changed)
    Q_PROPERTY(bool yearly MEMBER m_yearly NOTIFY changed)
    Q_PROPERTY(QDate paidThrough MEMBER m_paidThrough NOTIFY changed)
    /// What stands in the form isn't what was read.
    Q_PROPERTY(bool unsaved READ isUnsaved NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action saving READ saving NOTIFY changed)

public:
    Q_INVOKABLE void load();
    Q_INVOKABLE void save(bool maySuspend = false);

    void setInstitutionId(const QString &id);
    bool isByCard() const { return m_status.isLive(); }
    QString cardText() const;
    QString paidPlan() const { return isByCard() ? m_status.subscriptionPlan : QString(); }
    QString suspensionText() const;
    bool isUnsaved() const { return m_reading.loaded && !isByCard() && !m_row.changes(typed()).isEmpty(); }
    const Reading &reading() const { return m_reading; }
    const Action &saving() const { return m_saving; }

Q_SIGNALS:
    void saved(const QString &text);
    /// The days after that date are over, too: it suspends the institution, once the person has agreed to that.
    void suspends();

private:
    Task<> write();
    void show(const BillingStatus &status);
    QJsonObject typed() const;

    QString m_institutionId;
    BillingStatus m_status;
    bool m_yearly = true;
    QDate m_paidThrough;
    FormRow m_row;
    Reading m_reading;
    Action m_saving;
};
