/*
 * Offers the statistics page its filters, its readings and the counted results. Sources load
 * independently, each with its own Reading, so one can fail or be retried while the others stay.
 * The results are derived from m_data and m_applied and are rebuilt together whenever either
 * changes.
 */
#pragma once

#include "screenstate.h"
#include "shownrows.h"
#include "statisticsfigures.h"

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
    Q_PROPERTY(StatisticsTotals totals READ totals NOTIFY changed)

public:
    StatisticsState();

    const Reading &courses() const;
    const Reading &names() const { return m_namesReading; }
    const Reading &students() const { return m_studentsReading; }
    const Reading &sales() const { return m_salesReading; }
    const Reading &handIns() const { return m_handInsReading; }
    const Reading &questions() const { return m_questionsReading; }

    const StatisticsTotals &totals() const { return m_totals; }
    ShownList *courseRows() { return &m_courseRows; }
    ShownList *gradeRows() { return &m_gradeRows; }
    ShownList *instructorRows() { return &m_instructorRows; }

    // Static because it only passes the request to the shared store.
    Q_INVOKABLE static void reloadCourses();
    /// Reads what isn't there yet.
    Q_INVOKABLE void reload();
    Q_INVOKABLE void choosePeriod(const QString &period, const QDate &from, const QDate &to);
    // Makes the selected filter the applied one and counts again, without reading anything.
    Q_INVOKABLE void apply();

private:
    // Takes over the institution's active courses and reads their instructors' names where one is
    // missing.
    void followCourses();
    void count();

    // Fixed at construction: a later change of institution doesn't reach this object.
    const QString m_institutionId;
    StatisticsFilter m_selected, m_applied;
    QVariantList m_courseChoices, m_programChoices, m_instructorChoices;

    // The raw answers, kept so that a new filter can be counted without another read.
    StatisticsData m_data;
    Reading m_namesReading, m_studentsReading, m_salesReading, m_handInsReading, m_questionsReading;

    // Members of this object, handed to QML as pointers that stay the same; count only replaces
    // their content.
    ShownRows<CourseFigures> m_courseRows, m_gradeRows;
    ShownRows<InstructorFigures> m_instructorRows;
    StatisticsTotals m_totals;
};
