#pragma once

#include "billing.h"
#include "screenstate.h"

#include <QQmlEngine>

/// Takes an institution out of service and brings it back. Nothing of it is deleted.
class InstitutionStatusState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Action changing READ changing NOTIFY changed)
    /// Of the institution that was looked at: its service is suspended since it wasn't paid.
    Q_PROPERTY(bool unpaid MEMBER m_unpaid NOTIFY changed)
    /// It pays by card: nobody notes its payments here.
    Q_PROPERTY(bool paysByCard MEMBER m_paysByCard NOTIFY changed)
    /// What to do about that before it is taken out of service; empty when there is nothing to do.
    Q_PROPERTY(QString cardText READ cardText NOTIFY changed)
    /// Until when its students get in all the same; empty when they don't.
    Q_PROPERTY(QString studentsUntil MEMBER m_studentsUntil NOTIFY changed)

public:
    enum Change { Suspend, Resume, Close };
    Q_ENUM(Change)

    const Action &changing() const { return m_changing; }
    QString cardText() const;
    Q_INVOKABLE void look(const QString &institutionId);
    /// The reason is kept with it.
    Q_INVOKABLE void change(Change what, const QString &institutionId, const QString &name, const QString &reason);

Q_SIGNALS:
    /// The institution may stand differently now, also when it failed.
    void tried(bool done);
    /// It is open again, but its students only get in once its payment is noted.
    void paymentMissing(const QString &institutionId);

private:
    Task<> apply(Change what, QString institutionId, QString name, QString reason);
    static Task<> send(Change what, QString institutionId, QString reason);
    void show(const BillingStatus &billing);
    /// Refuses when it stands otherwise by now than the question before it said.
    Task<> requireSeenPayment(Change what, QString institutionId);

    Action m_changing;
    Reading m_looking;
    bool m_unpaid = false;
    bool m_paysByCard = false;
    QString m_studentsUntil;
};
