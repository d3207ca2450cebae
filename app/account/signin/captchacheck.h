#pragma once

#include "screenstate.h"

#include <QJsonValue>
#include <QQmlEngine>

/// Proves to the sign-in service that a person is asking: a page with the vendor's challenge gives a token.
class CaptchaCheckState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QUrl address READ address CONSTANT)
    Q_PROPERTY(QString scriptHost READ scriptHost CONSTANT)
    Q_PROPERTY(QString errorText MEMBER m_errorText NOTIFY changed)

public:
    const QString &errorText() const { return m_errorText; }

    static QUrl address();
    static QString scriptHost();
    Q_INVOKABLE static QString page(bool dark);

    /// A message of the page: an object, or its JSON as text.
    Q_INVOKABLE void receive(const QJsonValue &message);
    /// The page itself can't be shown.
    Q_INVOKABLE void giveUp(const QString &reason);
    Q_INVOKABLE void retry();

Q_SIGNALS:
    /// Comes once. Without a token when the check could not start.
    void finished(const QString &token);
    void reloadNeeded();

private:
    void fail(const QString &text);
    void finish(const QString &token);

    QString m_errorText;
    bool m_done = false;
};
