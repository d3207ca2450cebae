/*
 * Gives the program its time, its steady count and its calendar day, and lets a StoppedClock hold
 * and move them by hand. Clock's functions look at the shared `stopped` moment first, so
 * everything that asks them follows it. Today checks the date each minute and tells when it
 * changes.
 */
#include "clock.h"

#include <optional>

namespace {
struct Moment {
    QDateTime wall;
    std::chrono::milliseconds steady;
};
std::optional<Moment> stopped;
std::optional<Moment> ofLastAnswer;
const auto start = std::chrono::steady_clock::now();
// The newest Today; a StoppedClock tells only this one.
Today *calendar = nullptr;
}

QDateTime Clock::now()
{
    return stopped ? stopped->wall : QDateTime::currentDateTime();
}

std::chrono::milliseconds Clock::steady()
{
    return stopped ? stopped->steady
                   : std::chrono::duration_cast<std::chrono::milliseconds>(std::chrono::steady_clock::now() - start);
}

QDateTime Clock::ofService()
{
    // Adds the steady time since the last answer, so changing the desktop's clock has no effect.
    // Told 12:00:00 at 5000 ms, it says 12:00:03 at 8000 ms.
    return ofLastAnswer ? ofLastAnswer->wall.addMSecs((steady() - ofLastAnswer->steady).count()) : now();
}

void Clock::setOfService(const QDateTime &time)
{
    ofLastAnswer = {time, steady()};
}

/// The service's clock may be a little behind this one: what it gives just after midnight may still be yesterday's.
static QDate today()
{
    // At 00:01 this is still yesterday; the new day begins at 00:02.
    return Clock::now().addSecs(-120).date();
}

Today::Today() : m_date(today())
{
    m_minute.setInterval(std::chrono::minutes(1));
    connect(&m_minute, &QTimer::timeout, this, &Today::look);
    m_minute.start();
    calendar = this;
}

Today::~Today()
{
    calendar = nullptr;
}

void Today::look()
{
    const QDate date = today();
    if (std::exchange(m_date, date) != date)
        Q_EMIT changed();
}

StoppedClock::StoppedClock(const QDateTime &now)
{
    // Goes on from the real steady count, so measured spans don't jump when the clock stops.
    stopped = {now, Clock::steady()};
}

StoppedClock::~StoppedClock()
{
    stopped.reset();
}

void StoppedClock::advance(std::chrono::milliseconds time)
{
    stopped->wall = stopped->wall.addMSecs(time.count());
    stopped->steady += time;
    // The minute timer runs in real time and wouldn't notice the move.
    if (calendar)
        calendar->look();
}

// Only the wall time jumps, as when somebody sets the desktop's clock; the steady count stays.
void StoppedClock::setTime(const QDateTime &now)
{
    stopped->wall = now;
    if (calendar)
        calendar->look();
}

#include "moc_clock.cpp"
