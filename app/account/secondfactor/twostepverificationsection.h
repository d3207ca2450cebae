#pragma once

#include "authfactors.h"
#include "screenstate.h"

#include <QQmlEngine>

/// Whether the account asks for a second step at sign-in, and the way to change that.
class TwoStepVerificationSectionState : public ScreenState
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool active READ active NOTIFY changed)
    Q_PROPERTY(bool busy MEMBER m_busy NOTIFY changed)
    // Of the app that is being added.
    Q_PROPERTY(QString newFactorId READ newFactorId NOTIFY changed)
    Q_PROPERTY(QString qrCode READ qrCode NOTIFY changed)
    Q_PROPERTY(QString groupedSecret READ groupedSecret NOTIFY changed)

public:
    TwoStepVerificationSectionState();

    bool active() const { return !m_factorId.isEmpty(); }
    const QString &newFactorId() const { return m_enrolment.factorId; }
    QString qrCode() const;
    QString groupedSecret() const;

    Q_INVOKABLE void startEnrolment() { runDetached(enrol()); }
    /// The person proved the new app, or thought better of it.
    Q_INVOKABLE void finishEnrolment(bool verified) { runDetached(finish(verified)); }
    /// To be called once the person has confirmed with a code.
    Q_INVOKABLE void turnOff() { runDetached(remove()); }
    Q_INVOKABLE void copySecret();

Q_SIGNALS:
    /// There is a code to scan.
    void enrolmentStarted();

private:
    Task<> enrol();
    Task<> finish(bool verified);
    Task<> remove();
    Task<> reload();
    void setBusy(bool busy);

    QString m_factorId; ///< of the app in use
    TotpEnrolment m_enrolment;
    bool m_busy = false;
};

/// "ABCD EFGH IJ": a key that is easier to type.
QString formatSecretInGroups(const QString &secret);
