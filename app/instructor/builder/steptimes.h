#pragma once

#include "clock.h"

#include <QQmlEngine>

/// The times in a step's settings, which are UTC texts, as the days and hours that a person picks.
class StepTimes : public QObject {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON

public:
    Q_INVOKABLE static QDate dayOf(const QString &text) { return read(text).date(); }
    Q_INVOKABLE static QTime timeOf(const QString &text) { return read(text).time(); }
    /// The same time on another day; without one so far it is this hour.
    Q_INVOKABLE static QString atDay(const QString &text, const QDate &day, int hour)
    {
        return write(QDateTime(day, read(text).isValid() ? read(text).time() : QTime(hour, 0)));
    }
    /// Another time on the same day; without one so far it is tomorrow.
    Q_INVOKABLE static QString atTime(const QString &text, const QTime &time)
    {
        const QDate day = read(text).isValid() ? read(text).date() : daysFromNow(1);
        return write(time.isValid() ? QDateTime(day, time) : QDateTime());
    }
    Q_INVOKABLE static QDate daysFromNow(int days) { return Clock::now().date().addDays(days); }
    /// A deadline lasts until its day is over.
    Q_INVOKABLE static QString endOf(const QDate &day) { return write(QDateTime(day, QTime(23, 59, 59))); }

private:
    static QDateTime read(const QString &text) { return QDateTime::fromString(text, Qt::ISODateWithMs).toLocalTime(); }
    static QString write(const QDateTime &time) { return time.isValid() ? time.toUTC().toString(Qt::ISODate) : QString(); }
};
