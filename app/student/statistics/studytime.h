#pragma once

#include <QDate>
#include <QMap>
#include <optional>

/// Minutes of study by day.
using StudyDays = QMap<QDate, int>;

/// Of the last 30 days, today included.
int minutesOfMonth(const StudyDays &days, const QDate &today);

/// How many days on end up to today have some study, at most a year.
int studyStreak(const StudyDays &days, const QDate &today);

/// By how many percent the last seven days differ from the seven before; nothing when there was no study then.
std::optional<int> weeklyChange(const StudyDays &days, const QDate &today);

/// "1 h 5 min".
QString studyTimeText(int minutes);
