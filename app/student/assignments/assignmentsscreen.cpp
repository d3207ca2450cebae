#include "assignmentsscreen.h"

#include "applog.h"
#include "notificationsstore.h"
#include "studentlearning.h"

QList<Assignment> findNextAssignments(QList<Assignment> assignments, int most)
{
    assignments.removeIf(
        [](const Assignment &assignment) { return !assignment.isToHandIn() || !assignment.courseLock.isEmpty(); });
    std::ranges::stable_sort(assignments, {}, [](const Assignment &assignment) {
        const bool cameBack = !assignment.latest.id.isEmpty() && assignment.latest.status != "draft";
        return std::tuple(!assignment.dueAt.isValid(), assignment.dueAt, !cameBack);
    });
    return assignments.mid(0, most);
}

static Task<std::optional<QList<LearningProduct>>> tryLoadProducts()
{
    try {
        co_return co_await loadMyLearningProducts();
    } catch (const std::exception &error) {
        debugLog("TP", QString("my_learning_products error: ") + error.what());
        co_return {};
    }
}

Task<AssignmentsScreenState::Loaded> AssignmentsScreenState::loadAll()
{
    auto products = tryLoadProducts();
    Loaded loaded;
    loaded.assignments = co_await loadMyAssignments();
    loaded.products = co_await products;
    co_return std::move(loaded);
}

AssignmentsScreenState::AssignmentsScreenState()
{
    connect(&shared<StudentLearning>(), &StudentLearning::accessChanged, this, &AssignmentsScreenState::reload);
    whenNotified({"assignment_graded", "assignment_not_accepted"}, this, [this] { reload(); });
    reload();
}

void AssignmentsScreenState::reload()
{
    read(m_reading, loadAll(), [this](const Loaded &loaded) {
        m_assignments = loaded.assignments;
        if (loaded.products)
            m_products = *loaded.products;
        QList<CourseWork> courses;
        for (const Assignment &assignment : std::as_const(m_assignments)) {
            if (courses.isEmpty() || courses.last().courseId != assignment.courseId)
                courses.append({assignment.courseId, assignment.courseName});
            ++courses.last().total;
            courses.last().done += assignment.latest.status == "approved";
        }
        m_choice.set(courses, m_products);
    });
}

QList<Assignment> AssignmentsScreenState::next() const
{
    return findNextAssignments(m_assignments, 5);
}

#include "moc_assignmentsscreen.cpp"
