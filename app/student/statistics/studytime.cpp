/*
 * Adds up and compares the minutes in a map sorted by day, and words them for display. The month
 * and the weekly change both rest on minutesBetween(), and a day without an entry counts as zero.
 */
#include "studytime.h"

#include <QCoreApplication>
#include <cmath>

static int minutesBetween(const StudyDays &days, const QDate &first, const QDate &last)
{
    int minutes = 0;
    // Both ends count. The map is sorted, so the walk can stop at the first day after the last.
    for (auto day = days.lowerBound(first); day != days.end() && day.key() <= last; ++day)
        minutes += day.value();
    return minutes;
}

int minutesOfMonth(const StudyDays &days, const QDate &today)
{
    return minutesBetween(days, today.addDays(-29), today);
}

int studyStreak(const StudyDays &days, const QDate &today)
{
    int streak = 0;
    while (streak < 365 && days.value(today.addDays(-streak)) > 0)
        ++streak;
    return streak;
}

std::optional<int> weeklyChange(const StudyDays &days, const QDate &today)
{
    const int now = minutesBetween(days, today.addDays(-6), today);
    const int before = minutesBetween(days, today.addDays(-13), today.addDays(-7));
    // Guards the division below. With 435 minutes now and 285 before, the result is 52.6, rounded
    // to 53.
    if (before == 0)
        return {};
    return int(std::lround(100.0 * (now - before) / before));
}

QString studyTimeText(int minutes)
{
    const int hours = minutes / 60;
    const int rest = minutes % 60;
    if (hours == 0)
        return QCoreApplication::translate("StudyTime", "%1 min").arg(rest);
    return rest == 0 ? QCoreApplication::translate("StudyTime", "%1 h").arg(hours)
                     : QCoreApplication::translate("StudyTime", "%1 h %2 min").arg(hours).arg(rest);
}
