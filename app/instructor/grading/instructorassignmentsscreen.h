/*
 * Declares the state with two row models, the second holding the assignments of one course in the
 * first. Their pointers stay the same for the life of the state and only the contents change, so
 * the counts are properties of their own, announced by changed().
 */
#pragma once

#include "inbox.h"
#include "rows.h"
#include "screenstate.h"

/// The instructor's courses with assignments, and the assignments of the one that is open.
class InstructorAssignmentsScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QAbstractItemModel *courses READ courses CONSTANT)
    Q_PROPERTY(QAbstractItemModel *assignments READ assignments CONSTANT)
    Q_PROPERTY(int courseCount READ courseCount NOTIFY changed)
    Q_PROPERTY(int assignmentCount READ assignmentCount NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)

public:
    InstructorAssignmentsScreenState();

    QAbstractItemModel *courses() { return &m_courses; }
    QAbstractItemModel *assignments() { return &m_assignments; }
    int courseCount() const { return int(m_courses.all().size()); }
    int assignmentCount() const { return int(m_assignments.all().size()); }
    const Reading &reading() const { return m_reading; }

    Q_INVOKABLE void reload();
    Q_INVOKABLE void openCourse(const QString &id);

private:
    void showAssignments();

    Rows<InboxCourse> m_courses;
    Rows<InboxAssignment> m_assignments;
    // Empty until a course is opened; kept even when a reload no longer brings that course.
    QString m_courseId;
    Reading m_reading;
};
