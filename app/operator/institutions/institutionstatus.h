#pragma once

#include "billing.h"
#include "screenstate.h"

#include <QQmlEngine>

/// Takes an institution out of service and brings it back. Nothing of it is deleted.
class InstitutionStatusState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Action changing READ changing NOTIFY changed)
    // Of the institution that was looked at.
    /// What to do about its card before it is taken out of service; empty when there is nothing to do.
    Q_PROPERTY(QString cardText READ cardText NOTIFY changed)
    /// What else keeps it shut when it is brought back: it wasn't paid. Empty when it was.
    Q_PROPERTY(QString debtText READ debtText NOTIFY changed)

public:
    enum Change { Suspend, Resume, Close };
    Q_ENUM(Change)

    const Action &changing() const { return m_changing; }
    QString cardText() const;
    QString debtText() const;
    Q_INVOKABLE void look(const QString &institutionId);
    /// The reason is kept with it.
    Q_INVOKABLE void change(Change what, const QString &institutionId, const QString &name, const QString &reason);
    /// Brings it back without a question.
    Q_INVOKABLE void resume(const QString &institutionId, const QString &name);

Q_SIGNALS:
    /// The institution may stand differently now, also when it failed.
    void tried(bool done);
    /// It is open again, but its students only get in once its payment is noted.
    void paymentMissing(const QString &institutionId);

private:
    Task<> apply(Change what, QString institutionId, QString name, QString reason, bool wasAsked);
    static Task<> send(Change what, QString institutionId, QString reason);

    Action m_changing;
    Reading m_looking;
    BillingStatus m_billing;
};
