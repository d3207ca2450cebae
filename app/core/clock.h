#pragma once

#include <QDateTime>
#include <chrono>

/// The time, as the whole program reads it.
namespace Clock {

QDateTime now(); ///< the wall clock, in local time
std::chrono::milliseconds steady(); ///< since the program's start; never jumps

}

/// While this lives the clock stands still and moves only when told.
class StoppedClock {
public:
    explicit StoppedClock(const QDateTime &now = QDateTime::currentDateTime());
    ~StoppedClock();

    void advance(std::chrono::milliseconds time);
    void setTime(const QDateTime &now); ///< as when somebody changes the computer's clock
};
