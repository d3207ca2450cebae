#pragma once

#include "authfactors.h"
#include "lookup.h"

#include <QQmlEngine>

/// Whether the account asks for a second step at sign-in, and the way to change that.
class TwoStepVerificationSectionState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool active READ active NOTIFY changed)
    Q_PROPERTY(Action action READ action NOTIFY changed)
    // Of the app that is being added.
    Q_PROPERTY(QString newFactorId READ newFactorId NOTIFY changed)
    Q_PROPERTY(QString qrCode READ qrCode NOTIFY changed)
    Q_PROPERTY(QString groupedSecret READ groupedSecret NOTIFY changed)

public:
    TwoStepVerificationSectionState();

    const Action &action() const { return m_action; }
    bool active() const { return !m_factorId.isEmpty(); }
    const QString &newFactorId() const { return m_enrolment.factorId; }
    QString qrCode() const;
    QString groupedSecret() const;

    Q_INVOKABLE void startEnrolment();
    Q_INVOKABLE void turnOff();
    Q_INVOKABLE void copySecret();

Q_SIGNALS:
    /// There is a code to scan.
    void enrolmentStarted();
    /// The answer to that: the person proved the new app, or thought better of it.
    void enrolmentFinished(bool verified);
    /// It is turned off only by somebody who has the app.
    void codeAsked();
    /// The answer to that.
    void codeChecked(bool right);

private:
    Task<> enrol();
    Task<> remove();
    Task<> actAndTell(Task<> (TwoStepVerificationSectionState::*task)());

    LookUp m_lookUp;
    QString m_factorId; ///< of the app in use
    TotpEnrolment m_enrolment;
    Action m_action;
};

/// "ABCD EFGH IJ": a key that is easier to type.
QString formatSecretInGroups(const QString &secret);
