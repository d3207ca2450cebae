/*
 * Keeps the times of each key's uses in a queue, drops those that have left the window, and counts
 * a new use while fewer than the limit remain.
 */
#include "ratelimit.h"

#include "backenderror.h"
#include "clock.h"

#include <QHash>
#include <QQueue>

bool tryConsumeRateLimit(const QString &key, int most, std::chrono::milliseconds window)
{
    static QHash<QString, QQueue<std::chrono::milliseconds>> uses;
    const auto now = Clock::steady(); // the wall clock could be set ahead to start anew
    QQueue<std::chrono::milliseconds> &times = uses[key];
    while (!times.isEmpty() && now - times.head() > window)
        times.dequeue();
    // A refused try isn't queued, so trying again doesn't prolong the wait.
    if (times.size() >= most)
        return false;
    times.enqueue(now);
    return true;
}

void requireRateLimit(const QString &key, int most, std::chrono::milliseconds window)
{
    if (!tryConsumeRateLimit(key, most, window))
        throw BackendError(BackendError::Kind::Auth, "over_request_rate_limit", "Too many attempts", 429);
}

void requireAuthAttempt()
{
    requireRateLimit("auth", 5, std::chrono::minutes(5));
}
