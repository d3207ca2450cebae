#pragma once

#include "task.h"

#include <QObject>
#include <QTimer>

/// Signs in with a code from a mail, within limits. `type` is "signup" or "recovery".
Task<> signInWithMailedCode(QString email, QString code, QString type);

/// Why that failed: only a refusal says something about the code.
QString mailedCodeErrorText(const std::exception &error);

/// How long somebody has to wait before another code is sent.
class MailedCodePause : public QObject {
    Q_OBJECT

public:
    MailedCodePause();

    void start();
    void stop() { m_timer.stop(); }
    int seconds() const { return m_seconds; }

Q_SIGNALS:
    void changed();

private:
    QTimer m_timer;
    int m_seconds = 0;
};
