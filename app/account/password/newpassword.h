#pragma once

#include "screenstate.h"

#include <QQmlEngine>

/// At least ten characters, a letter and a digit.
bool isAcceptablePassword(const QString &password);

/// Why a temporary password could not be replaced.
QString passwordChangeErrorText(const std::exception &error);

/// A new password, typed twice, for the account that is signed in.
class NewPasswordState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("")
    Q_PROPERTY(QString password MEMBER m_password NOTIFY changed)
    Q_PROPERTY(QString repeated MEMBER m_repeated NOTIFY changed)
    /// What the person asked for last.
    Q_PROPERTY(Action action READ action NOTIFY changed)

public:
    const Action &action() const { return m_action; }
    Q_INVOKABLE void savePassword();

Q_SIGNALS:
    /// The account has an authenticator app: its code is needed first.
    void stepUpNeeded();
    /// The answer to that: whether the person confirmed the change with a code.
    void stepUpFinished(bool verified);

protected:
    explicit NewPasswordState(Action::Say sayRefusal) : m_sayRefusal(sayRefusal) {}

    virtual void passwordSaved() = 0;

    Action m_action;

private:
    Task<> store();
    Task<> confirm();

    const Action::Say m_sayRefusal;
    QString m_password;
    QString m_repeated;
    QString m_unanswered; ///< may have been saved all the same
};
