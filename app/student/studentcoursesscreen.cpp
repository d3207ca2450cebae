/*
 * Copies the shared StudentLearning's courses into a searchable list whenever it reports a change,
 * and gathers the institutions' names from that list.
 */
#include "studentcoursesscreen.h"

#include "names.h"

StudentCoursesScreenState::StudentCoursesScreenState()
{
    connect(&m_learning, &FlowOwner::changed, this, &StudentCoursesScreenState::follow);
    m_learning.reload();
}

void StudentCoursesScreenState::follow()
{
    // Set before the signal, so that whoever reads institutions() on it gets the new names.
    m_courses.set(m_learning.allCourses());
    Q_EMIT changed();
}

QStringList StudentCoursesScreenState::institutions() const
{
    QStringList names;
    for (const LearningItem &course : m_courses.all())
        names.append(course.institutionName);
    names.removeAll("");
    names.removeDuplicates();
    std::ranges::sort(names, nameComesBefore);
    return names;
}

#include "moc_studentcoursesscreen.cpp"
