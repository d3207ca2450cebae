#pragma once

#include "course.h"
#include "statisticsdata.h"

#include <QQmlEngine>

/// What the figures are of.
struct StatisticsFilter {
    Q_GADGET
    QML_VALUE_TYPE(statisticsFilter)
    Q_PROPERTY(QString period MEMBER period)
    Q_PROPERTY(QDate from MEMBER from)
    Q_PROPERTY(QDate to MEMBER to)
    Q_PROPERTY(QString content MEMBER content)
    Q_PROPERTY(QString instructorId MEMBER instructorId)

public:
    QString period = "month"; ///< today, week, month, year or custom
    QDate from, to; ///< of a custom period
    QString content; ///< the id of a course or program; empty for all
    QString instructorId; ///< empty for all

    bool isEverything() const { return content.isEmpty() && instructorId.isEmpty(); }
    bool operator==(const StatisticsFilter &) const = default;
};

/// What has no time counts in every period.
struct TimeSpan {
    QDateTime from, to; ///< both within; an invalid one is no limit

    bool holds(const QDateTime &time) const
    {
        return !time.isValid() || ((!from.isValid() || time >= from) && (!to.isValid() || time <= to));
    }
    bool operator==(const TimeSpan &) const = default;
};

TimeSpan timeSpanOf(const StatisticsFilter &filter, const QDateTime &now);

struct CourseFigures {
    Q_GADGET
    QML_VALUE_TYPE(courseFigures)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(int students MEMBER students)
    Q_PROPERTY(int active MEMBER active)
    Q_PROPERTY(int finished READ finished)
    Q_PROPERTY(QVariant average MEMBER average)
    Q_PROPERTY(int approved MEMBER approved)
    Q_PROPERTY(int failed MEMBER failed)

public:
    QString id;
    QString name;
    int students = 0; ///< who have or had it
    int active = 0;
    QVariant average; ///< of the grades; null without any
    int approved = 0;
    int failed = 0;

    int finished() const { return students - active; }
    bool operator==(const CourseFigures &) const = default;
};

struct InstructorFigures {
    Q_GADGET
    QML_VALUE_TYPE(instructorFigures)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(int courses MEMBER courses)
    Q_PROPERTY(int students MEMBER students)
    Q_PROPERTY(QVariant average MEMBER average)
    Q_PROPERTY(int resolved MEMBER resolved)

public:
    QString id;
    QString name;
    int courses = 0;
    int students = 0; ///< each once
    QVariant average; ///< of the grades in their courses; null without any
    int resolved = 0; ///< questions in their courses

    bool operator==(const InstructorFigures &) const = default;
};

/// Of all chosen courses together.
struct StatisticsTotals {
    Q_GADGET
    QML_VALUE_TYPE(statisticsTotals)
    Q_PROPERTY(int activeStudents MEMBER activeStudents)
    Q_PROPERTY(int formerStudents MEMBER formerStudents)
    Q_PROPERTY(int sales MEMBER sales)
    Q_PROPERTY(int handIns MEMBER handIns)
    Q_PROPERTY(int approved MEMBER approved)
    Q_PROPERTY(int failed MEMBER failed)
    Q_PROPERTY(int questions MEMBER questions)
    Q_PROPERTY(int resolved MEMBER resolved)

public:
    int activeStudents = 0;
    int formerStudents = 0;
    int sales = 0;
    int handIns = 0;
    int approved = 0;
    int failed = 0;
    int questions = 0;
    int resolved = 0;
};

/// What an institution's figures are counted from.
struct StatisticsData {
    QList<Course> courses;
    QHash<QString, QString> names; ///< of the instructors
    StudentsData students;
    QList<SoldProduct> sales;
    QList<HandIn> handIns;
    QList<AskedQuestion> questions;
};

struct StatisticsFigures {
    StatisticsTotals totals;
    QList<CourseFigures> courses, graded; ///< graded are those with hand-ins
    QList<InstructorFigures> instructors;
};

StatisticsFigures countStatistics(const StatisticsData &data, const StatisticsFilter &filter, const QDateTime &now);

const QString &instructorOf(const Course &course);
