#pragma once

#include "clock.h"
#include "httpserver.h"

#include <QJsonObject>

namespace server {

/// Lets a test make the next calls of a name fail, wait or break off, and move the clock.
class Control {
public:
    explicit Control(Clock &clock) : m_clock(clock) {}

    /// POST sets a fault or the clock, DELETE takes everything back.
    HttpResponse answer(const HttpRequest &request);
    /// Gives the call to the handler, or does what was asked for in its place.
    void pass(
        const QString &call, const HttpRequest &request, const HttpServer::Answer &answer, const HttpServer::Handler &handler);
    bool isWaiting() const { return !m_faults.isEmpty(); } ///< for a call that it disturbs

private:
    struct Fault {
        QString call;
        qint64 times;
        QJsonObject what;
    };

    Clock &m_clock;
    QList<Fault> m_faults;
    QList<std::function<void()>> m_held;
    QObject m_whileThere;
};

} // namespace server
