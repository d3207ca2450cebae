#include "singleinstance.h"

#include <QDeadlineTimer>
#include <QDir>
#include <QLocalSocket>
#include <QStandardPaths>
#include <QThread>
#include <sys/file.h>

constexpr auto activationToken = "XDG_ACTIVATION_TOKEN";

static QString ownFile(const QString &name)
{
    return QDir(QStandardPaths::writableLocation(QStandardPaths::RuntimeLocation)).filePath(name);
}

static bool handOver(const QString &link, int patienceMs)
{
    QLocalSocket first;
    first.connectToServer(ownFile("tavello.socket"));
    if (!first.waitForConnected(patienceMs))
        return false;
    // Without the token that the desktop gave this start, Wayland lets no window come to the front.
    first.write(link.toUtf8() + '\n' + qgetenv(activationToken) + '\n');
    return first.waitForReadyRead(patienceMs);
}

SingleInstance::Start SingleInstance::start(const QString &link, int patienceMs)
{
    // Again until the time is up: the first one may be about to listen, or about to end.
    QDeadlineTimer deadline(patienceMs);
    do {
        if (becomeFirst())
            return Start::First;
        if (handOver(link, deadline.remainingTime()))
            return Start::HandedOver;
        QThread::msleep(50);
    } while (!deadline.hasExpired());
    return Start::NoAnswer;
}

bool SingleInstance::becomeFirst()
{
    // The system gives the lock back however the program ends, so nothing of a dead one is in the way.
    m_lock.setFileName(ownFile("tavello.lock"));
    if (!m_lock.open(QIODevice::ReadWrite))
        return true; // two programs are better than none
    if (flock(m_lock.handle(), LOCK_EX | LOCK_NB) != 0) {
        m_lock.close();
        return false;
    }
    connect(&m_server, &QLocalServer::newConnection, this, [this] {
        while (QLocalSocket *later = m_server.nextPendingConnection())
            answer(later);
    });
    listen();
    return true;
}

void SingleInstance::listen()
{
    if (m_server.isListening())
        return;
    QLocalServer::removeServer(ownFile("tavello.socket"));
    m_server.listen(ownFile("tavello.socket"));
}

void SingleInstance::answer(QLocalSocket *later)
{
    connect(later, &QLocalSocket::disconnected, later, &QObject::deleteLater);
    const auto read = [this, later] {
        if (!later->canReadLine())
            return;
        const QString link = QString::fromUtf8(later->readLine()).trimmed();
        if (const QByteArray token = later->readLine().trimmed(); !token.isEmpty())
            qputenv(activationToken, token); // where Qt looks for it
        later->write("\n");
        Q_EMIT startedAgain(link);
    };
    connect(later, &QLocalSocket::readyRead, this, read);
    read();
}
