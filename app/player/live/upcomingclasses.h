#pragma once

#include "screenstate.h"

#include <QDateTime>
#include <QQmlEngine>

/// A class that somebody will give live.
struct UpcomingClass {
    Q_GADGET
    QML_VALUE_TYPE(upcomingClass)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString instructor MEMBER instructor)
    Q_PROPERTY(QString course MEMBER course)
    Q_PROPERTY(QString dayText READ dayText)
    Q_PROPERTY(QString timeText READ timeText)
    Q_PROPERTY(int minutes MEMBER minutes)

public:
    QString title;
    QString instructor;
    QString course;
    QDateTime start;
    int minutes = 0;

    QString dayText() const;
    QString timeText() const { return start.toString("HH:mm"); }
};

/// The live classes that come next. No backend has any yet: there are samples beside the local one, and nothing elsewhere.
class UpcomingClasses : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QList<UpcomingClass> all READ all NOTIFY changed)

public:
    UpcomingClasses();

    QList<UpcomingClass> all() const;
};
