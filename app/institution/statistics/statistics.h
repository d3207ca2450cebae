#pragma once

#include "screenstate.h"
#include "shownrows.h"
#include "statisticsdata.h"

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

/// How an institution's courses do. The person chooses what to see, and sees it once they apply that.
class StatisticsState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(StatisticsFilter selected MEMBER m_selected NOTIFY changed)
    Q_PROPERTY(StatisticsFilter applied MEMBER m_applied NOTIFY changed)
    // Each {text, value}.
    Q_PROPERTY(QVariantList courseChoices MEMBER m_courseChoices NOTIFY changed)
    Q_PROPERTY(QVariantList programChoices MEMBER m_programChoices NOTIFY changed)
    Q_PROPERTY(QVariantList instructorChoices MEMBER m_instructorChoices NOTIFY changed)

    Q_PROPERTY(Reading courses READ courses NOTIFY changed)
    Q_PROPERTY(Reading names READ names NOTIFY changed)
    Q_PROPERTY(Reading students READ students NOTIFY changed)
    Q_PROPERTY(Reading sales READ sales NOTIFY changed)
    Q_PROPERTY(Reading handIns READ handIns NOTIFY changed)
    Q_PROPERTY(Reading questions READ questions NOTIFY changed)

    Q_PROPERTY(ShownList *courseRows READ courseRows CONSTANT)
    Q_PROPERTY(ShownList *gradeRows READ gradeRows CONSTANT)
    Q_PROPERTY(ShownList *instructorRows READ instructorRows CONSTANT)
    Q_PROPERTY(int activeStudents MEMBER m_activeStudents NOTIFY changed)
    Q_PROPERTY(int formerStudents MEMBER m_formerStudents NOTIFY changed)
    Q_PROPERTY(int saleCount MEMBER m_saleCount NOTIFY changed)
    Q_PROPERTY(int handInCount MEMBER m_handInCount NOTIFY changed)
    Q_PROPERTY(int approvedCount MEMBER m_approvedCount NOTIFY changed)
    Q_PROPERTY(int failedCount MEMBER m_failedCount NOTIFY changed)
    Q_PROPERTY(int questionCount MEMBER m_questionCount NOTIFY changed)
    Q_PROPERTY(int resolvedCount MEMBER m_resolvedCount NOTIFY changed)

public:
    StatisticsState();

    const Reading &courses() const;
    const Reading &names() const { return m_namesReading; }
    const Reading &students() const { return m_studentsReading; }
    const Reading &sales() const { return m_salesReading; }
    const Reading &handIns() const { return m_handInsReading; }
    const Reading &questions() const { return m_questionsReading; }

    ShownList *courseRows() { return &m_courseRows; }
    ShownList *gradeRows() { return &m_gradeRows; }
    ShownList *instructorRows() { return &m_instructorRows; }

    Q_INVOKABLE static void reloadCourses();
    /// Reads what isn't there yet.
    Q_INVOKABLE void reload();
    Q_INVOKABLE void choosePeriod(const QString &period, const QDate &from, const QDate &to);
    Q_INVOKABLE void apply();

private:
    void followCourses();
    void count();
    QList<Course> wantedCourses() const;

    const QString m_institutionId;
    StatisticsFilter m_selected, m_applied;
    QVariantList m_courseChoices, m_programChoices, m_instructorChoices;

    QList<Course> m_courses;
    QHash<QString, QString> m_names; ///< of the instructors
    StudentsData m_students;
    QList<SoldProduct> m_sales;
    QList<HandIn> m_handIns;
    QList<AskedQuestion> m_questions;
    Reading m_namesReading, m_studentsReading, m_salesReading, m_handInsReading, m_questionsReading;

    ShownRows<CourseFigures> m_courseRows, m_gradeRows;
    ShownRows<InstructorFigures> m_instructorRows;
    int m_activeStudents = 0, m_formerStudents = 0, m_saleCount = 0;
    int m_handInCount = 0, m_approvedCount = 0, m_failedCount = 0;
    int m_questionCount = 0, m_resolvedCount = 0;
};
