#pragma once

#include "inbox.h"
#include "rows.h"
#include "screenstate.h"

/// One assignment: where each student stands, what was asked of them, and how the course grades it.
class StudentWorkPageState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(InboxCourse course MEMBER m_course NOTIFY changed)
    Q_PROPERTY(InboxAssignment assignment MEMBER m_assignment NOTIFY changed)

    Q_PROPERTY(QAbstractItemModel *students READ students CONSTANT)
    Q_PROPERTY(int filter READ filter WRITE setFilter NOTIFY changed)
    Q_PROPERTY(int shownCount READ shownCount NOTIFY changed)
    /// How many students pass each filter.
    Q_PROPERTY(QList<int> counts READ counts NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)

    /// Of the statement and the scale.
    Q_PROPERTY(Reading briefReading READ briefReading NOTIFY changed)
    Q_PROPERTY(GradingScale scale MEMBER m_scale NOTIFY changed)
    Q_PROPERTY(QJsonArray statement MEMBER m_statement NOTIFY changed)
    Q_PROPERTY(QString plainStatement MEMBER m_plainStatement NOTIFY changed)

public:
    StudentWorkPageState();

    Q_INVOKABLE void open(const InboxCourse &course, const InboxAssignment &assignment);
    Q_INVOKABLE void reload();
    Q_INVOKABLE void reloadBrief();

    QAbstractItemModel *students() { return &m_students; }
    const Reading &reading() const { return m_reading; }
    const Reading &briefReading() const { return m_briefReading; }
    int filter() const { return m_filter; }
    void setFilter(int filter);
    int shownCount() const { return int(m_students.all().size()); }
    QList<int> counts() const;
    /// Once after a decision: the row of the next one who waits for theirs, or -1.
    Q_INVOKABLE int takeNext();

private:
    void take(const Submission &submission);
    void show();

    InboxCourse m_course;
    InboxAssignment m_assignment;
    QList<StudentWork> m_all;
    Rows<StudentWork> m_students;
    QString m_decidedId; ///< the last student with a decision
    StudentWork::Filter m_filter = StudentWork::All;
    Reading m_reading;

    Reading m_briefReading;
    GradingScale m_scale;
    QJsonArray m_statement;
    QString m_plainStatement;
};
