/*
 * Loads the student's assignments, again whenever their access changes or a grading notice
 * arrives, and sums them up by course for the course choice.
 */
#include "assignmentsscreen.h"

#include "notificationsstore.h"
#include "ownaccess.h"
#include "studentlearning.h"

AssignmentsScreenState::AssignmentsScreenState()
{
    connect(&shared<StudentLearning>(), &StudentLearning::accessChanged, this, &AssignmentsScreenState::reload);
    whenNotified({"assignment_graded", "assignment_not_accepted"}, this, [this] { reload(); });
    reload();
}

void AssignmentsScreenState::reload()
{
    read(m_reading, loadMyAssignments(), [this](const QList<Assignment> &assignments) {
        m_assignments = assignments;
        QList<CourseWork> courses;
        for (const Assignment &assignment : std::as_const(m_assignments)) {
            // Only the last course is compared, so the assignments must come grouped by course: A,
            // A, B gives two entries, while A, B, A would give three.
            if (courses.isEmpty() || courses.last().courseId != assignment.courseId)
                courses.append({assignment.courseId, assignment.courseName});
            ++courses.last().total;
            courses.last().done += assignment.latest.status == "approved";
        }
        m_choice.set(courses, shared<OwnAccess>().facts().open);
    });
}

#include "moc_assignmentsscreen.cpp"
