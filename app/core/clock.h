#pragma once

#include <QDateTime>
#include <QTimer>
#include <chrono>

/// The time, as the whole program reads it.
namespace Clock {

QDateTime now(); ///< the wall clock, in local time
std::chrono::milliseconds steady(); ///< since the program's start; never jumps

/// The service's time, by its last answer: this computer's clock may be days wrong. Up to a second behind, so what has just
/// begun there hasn't yet by this. now() as long as the service hasn't said it.
QDateTime ofService();
void setOfService(const QDateTime &time);

}

/// Tells all that is open when another day has begun, also one that the computer has slept into.
class Today : public QObject {
    Q_OBJECT

public:
    Today();
    ~Today() override;

Q_SIGNALS:
    void changed();

private:
    friend class StoppedClock;

    void look();

    QDate m_date;
    QTimer m_minute;
};

/// While this lives the clock stands still and moves only when told.
class StoppedClock {
public:
    explicit StoppedClock(const QDateTime &now = QDateTime::currentDateTime());
    ~StoppedClock();

    void advance(std::chrono::milliseconds time);
    void setTime(const QDateTime &now); ///< as when somebody changes the computer's clock
};
