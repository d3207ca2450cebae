#pragma once

#include "screenstate.h"

#include <QQmlEngine>

/// Checks a code of the person's authenticator app.
class AuthenticatorCode : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool busy MEMBER m_busy NOTIFY changed)
    Q_PROPERTY(QString errorText MEMBER m_errorText NOTIFY changed)
    /// The app that is being added. Without one the code comes from the account's own.
    Q_PROPERTY(QString factorId MEMBER m_factorId)

public:
    bool busy() const { return m_busy; }
    const QString &errorText() const { return m_errorText; }

    Q_INVOKABLE void verify(const QString &code) { runDetached(check(code.trimmed())); }
    /// To begin anew.
    Q_INVOKABLE void reset() { fail({}); }

Q_SIGNALS:
    /// The last one: the screen goes on from here, and stays busy until it is closed.
    void verified();
    /// There is another try.
    void failed();
    /// The code was of no use; the next one is another.
    void refused();
    /// The account has no app that could show a code.
    void missingApp();

private:
    Task<> check(QString code);
    void fail(const QString &text);

    bool m_busy = false;
    QString m_errorText;
    QString m_factorId;
};
