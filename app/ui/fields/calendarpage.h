#pragma once

#include "rows.h"

#include <QDate>
#include <QQmlEngine>
#include <QQmlParserStatus>

/// A day, a month or a year of a calendar.
struct CalendarCell {
    Q_GADGET
    QML_VALUE_TYPE(calendarCell)
    Q_PROPERTY(QString text MEMBER text)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(bool possible MEMBER possible)
    Q_PROPERTY(bool outside MEMBER outside)
    Q_PROPERTY(bool today MEMBER today)
    Q_PROPERTY(bool chosen MEMBER chosen)
    Q_PROPERTY(bool current MEMBER current)

public:
    QString id; ///< its place
    QDate date; ///< its first day
    QString text;
    QString name; ///< in full
    bool possible = true;
    bool outside = false; ///< of the month before or after
    bool today = false;
    bool chosen = false;
    bool current = false; ///< has the keyboard

    bool operator==(const CalendarCell &) const = default;
};

/// What a calendar shows: the days of a month, the months of a year, or twelve years.
class CalendarPage : public QObject, public QQmlParserStatus {
    Q_OBJECT
    QML_ELEMENT
    Q_INTERFACES(QQmlParserStatus)
    Q_PROPERTY(QDate date MEMBER m_date NOTIFY changed)
    Q_PROPERTY(QDate minimum MEMBER m_minimum NOTIFY changed)
    Q_PROPERTY(QDate maximum MEMBER m_maximum NOTIFY changed)
    /// Where it opens while there is no date.
    Q_PROPERTY(QDate suggestion MEMBER m_suggestion NOTIFY changed)
    Q_PROPERTY(View view MEMBER m_view NOTIFY changed)
    Q_PROPERTY(QString title MEMBER m_title NOTIFY changed)
    Q_PROPERTY(QStringList weekDays MEMBER m_weekDays NOTIFY changed)
    Q_PROPERTY(bool earlier READ hasEarlier NOTIFY changed)
    Q_PROPERTY(bool later READ hasLater NOTIFY changed)
    Q_PROPERTY(bool todayPossible READ isTodayPossible NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *cells READ cells CONSTANT)

public:
    enum View { Days, Months, Years };
    Q_ENUM(View)

    QAbstractItemModel *cells() { return &m_cells; }
    bool hasEarlier() const;
    bool hasLater() const;
    bool isTodayPossible() const;

    /// Moves the keyboard's place. False for a key that doesn't.
    Q_INVOKABLE bool move(int key, int modifiers);
    Q_INVOKABLE void turn(int pages);
    /// Chooses a day, or opens a month or a year.
    Q_INVOKABLE void choose(int place);
    Q_INVOKABLE void chooseToday();
    Q_INVOKABLE void zoomOut();

    void classBegin() override {}
    void componentComplete() override;

Q_SIGNALS:
    void changed();
    void picked(const QString &day); ///< as the program writes dates

private:
    QDate within(const QDate &date) const;
    void goTo(const QDate &date);
    void show();

    QDate m_date;
    QDate m_minimum;
    QDate m_maximum;
    QDate m_suggestion;
    QDate m_current;
    View m_view = Days;
    QString m_title;
    QStringList m_weekDays;
    Rows<CalendarCell> m_cells;
};
