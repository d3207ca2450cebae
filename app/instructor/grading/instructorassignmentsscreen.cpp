/*
 * Shows the instructor's courses and the assignments of the one that is open. A reload replaces
 * the courses and then derives the assignments from them, while opening a course only picks from
 * what is already loaded.
 */
#include "instructorassignmentsscreen.h"

#include "correction.h"
#include "studentlearning.h"

InstructorAssignmentsScreenState::InstructorAssignmentsScreenState()
{
    connect(&shared<Corrections>(), &Corrections::decided, this, &InstructorAssignmentsScreenState::reload);
    connect(&shared<Corrections>(), &Corrections::handedIn, this, &InstructorAssignmentsScreenState::reload);
    connect(&shared<StudentLearning>(), &StudentLearning::accessChanged, this, &InstructorAssignmentsScreenState::reload);
    reload();
}

void InstructorAssignmentsScreenState::reload()
{
    read(m_reading, loadInbox(), [this](const QList<InboxCourse> &courses) {
        m_courses.set(courses);
        // The open course's id outlives the reload, so its list is renewed along with the courses.
        showAssignments();
    });
}

void InstructorAssignmentsScreenState::openCourse(const QString &id)
{
    m_courseId = id;
    showAssignments();
    Q_EMIT changed();
}

void InstructorAssignmentsScreenState::showAssignments()
{
    for (const InboxCourse &course : m_courses.all()) {
        if (course.id == m_courseId)
            return m_assignments.set(course.assignments);
    }
    // No course is open, or the open one has gone from the inbox.
    m_assignments.set({});
}

#include "moc_instructorassignmentsscreen.cpp"
