#include "clock.h"

#include <optional>

namespace {
struct Moment {
    QDateTime wall;
    std::chrono::milliseconds steady;
};
std::optional<Moment> stopped;
const auto start = std::chrono::steady_clock::now();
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

StoppedClock::StoppedClock(const QDateTime &now)
{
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
}

void StoppedClock::setTime(const QDateTime &now)
{
    stopped->wall = now;
}
