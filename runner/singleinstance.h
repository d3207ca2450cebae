#pragma once

#include <QFile>
#include <QLocalServer>

/// Lets each user run the program once. A later start hands its link to the first one.
class SingleInstance : public QObject {
    Q_OBJECT

public:
    enum class Start { First, HandedOver, NoAnswer };

    /// Decides what this start is. The link may be empty.
    Start start(const QString &link, int patienceMs = 5000);
    /// This one is about to end: a later start waits for that, and is the first then.
    void leave() { m_server.close(); }
    void listen();

Q_SIGNALS:
    void startedAgain(const QString &link);

private:
    bool becomeFirst();
    void answer(QLocalSocket *later);

    QFile m_lock;
    QLocalServer m_server;
};
