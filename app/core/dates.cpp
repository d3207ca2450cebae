#include "dates.h"

#include "applocalecontroller.h"
#include "clock.h"

#include <QCoreApplication>
#include <QLocale>

// Reads the backend's ISO date-times, writes new ones and words them for people. The formatting
// functions build on each other, and an invalid time passes through the numeric ones as an empty
// text.
QDateTime parseTimestamp(const QJsonValue &value)
{
    return QDateTime::fromString(value.toString(), Qt::ISODateWithMs);
}

QDateTime parseTimestampOrNow(const QJsonValue &value)
{
    const QDateTime time = parseTimestamp(value);
    return time.isValid() ? time : Clock::now();
}

QString changeTime(const QJsonValue &last)
{
    const QDateTime before = parseTimestamp(last);
    const QDateTime now = Clock::now();
    // If the last change says 12:00:05.000 and the clock only 12:00:03, this gives 12:00:05.001,
    // so the order of changes holds.
    return (before.isValid() && before >= now ? before.addMSecs(1) : now).toUTC().toString(Qt::ISODateWithMs);
}

QString formatDateDayMonthYear(const QDateTime &time)
{
    return time.isValid() ? time.toString("dd/MM/") + QString::number(time.date().year()) : QString();
}

QString formatLocalDate(const QDateTime &time)
{
    return formatDateDayMonthYear(time.toLocalTime());
}

QDateTime lastMomentBefore(const QDateTime &end)
{
    // An end at 00:00 on 8 March becomes 23:59 on 7 March, which is the day that formatLastDay
    // shows.
    return end.addSecs(-60);
}

QString formatLastDay(const QDateTime &end)
{
    return formatLocalDate(lastMomentBefore(end));
}

QString formatLocalDateTime(const QDateTime &time)
{
    return formatLocalDate(time) + time.toLocalTime().toString(" HH:mm");
}

QString formatLongDate(const QDateTime &time)
{
    const QLocale locale(shared<AppLocaleController>().language());
    return locale.toString(time.toLocalTime(), QCoreApplication::translate("Dates", "d 'de' MMMM 'de' yyyy"));
}

QString formatShortDate(const QDateTime &time)
{
    // Some languages abbreviate months with a dot.
    return QLocale(shared<AppLocaleController>().language()).toString(time.toLocalTime(), "d MMM yyyy").remove('.');
}
