#pragma once

#include <QDateTime>
#include <QJsonValue>

/// A date-time of the backend; invalid when there is none or nobody can read it.
QDateTime parseTimestamp(const QJsonValue &value);

/// The same, with the current time in place of an invalid one.
QDateTime parseTimestampOrNow(const QJsonValue &value);

/// What the program writes as `updated_at`: now, but later than it was, also where this computer's clock is behind.
QString changeTime(const QJsonValue &last = {});

/// DD/MM/YYYY as the date-time itself says it, in whatever time zone it is.
QString formatDateDayMonthYear(const QDateTime &time);

/// DD/MM/YYYY where the user is.
QString formatLocalDate(const QDateTime &time);

/// The last moment of what ends then: until midnight means until the day before.
QDateTime lastMomentBefore(const QDateTime &end);

/// DD/MM/YYYY of the last day of what ends then, where the user is.
QString formatLastDay(const QDateTime &end);

/// DD/MM/YYYY HH:MM where the user is.
QString formatLocalDateTime(const QDateTime &time);

/// "5 de marzo de 2027" where the user is.
QString formatLongDate(const QDateTime &time);

/// "5 mar 2027" where the user is.
QString formatShortDate(const QDateTime &time);
