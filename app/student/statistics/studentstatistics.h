#pragma once

#include "assignment.h"
#include "rows.h"
#include "screenstate.h"
#include "studytime.h"

/// How much a student has studied and how far they are. How long they studied on which day no backend knows yet: there are
/// samples beside the local one.
class StudentStatisticsState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool hasStudyDays READ hasStudyDays CONSTANT)
    Q_PROPERTY(QString today READ today NOTIFY changed)
    Q_PROPERTY(int streak READ streak CONSTANT)
    /// With its sign, as "+12"; empty when there is nothing to compare with.
    Q_PROPERTY(QString weeklyChangeText READ weeklyChangeText CONSTANT)
    Q_PROPERTY(QString month READ month NOTIFY changed)
    /// The last seven days, today last.
    Q_PROPERTY(QStringList days READ days NOTIFY changed)
    Q_PROPERTY(QList<double> hours READ hours CONSTANT)

    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *assignments READ assignments CONSTANT)
    Q_PROPERTY(int assignmentCount READ assignmentCount NOTIFY changed)
    Q_PROPERTY(int approved READ approved NOTIFY changed)
    Q_PROPERTY(int inReview READ inReview NOTIFY changed)

public:
    StudentStatisticsState();

    Q_INVOKABLE void reload();

    bool hasStudyDays() const { return !m_days.isEmpty(); }
    QString today() const { return studyTimeText(m_days.value(m_today)); }
    int streak() const { return studyStreak(m_days, m_today); }
    QString weeklyChangeText() const;
    QString month() const { return studyTimeText(minutesOfMonth(m_days, m_today)); }
    QStringList days() const;
    QList<double> hours() const;
    const Reading &reading() const { return m_reading; }
    QAbstractItemModel *assignments() { return &m_assignments; }
    int assignmentCount() const { return int(m_assignments.all().size()); }
    int approved() const { return count({"approved"}); }
    int inReview() const { return count({"submitted", "in_review"}); }

private:
    int count(const QStringList &statuses) const;

    const QDate m_today;
    StudyDays m_days;
    Reading m_reading;
    Rows<Assignment> m_assignments;
};
