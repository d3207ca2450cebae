#include "studentcourses.h"

StudentCoursesState::StudentCoursesState()
{
    connect(&m_learning, &FlowOwner::changed, this, &StudentCoursesState::show);
    m_learning.reload();
}

void StudentCoursesState::setQuery(const QString &query)
{
    m_query = query;
    show();
}

void StudentCoursesState::setOrganizationId(const QString &id)
{
    m_organizationId = id;
    show();
}

QVariantList StudentCoursesState::institutions() const
{
    QMap<QString, QString> ids;
    for (const LearningItem &course : m_learning.allCourses()) {
        if (!course.organizationName.isEmpty())
            ids.insert(course.organizationName, course.organizationId);
    }
    QVariantList choices{QVariantMap{{"text", tr("Todas las instituciones")}, {"value", ""}}};
    for (const auto &[name, id] : ids.asKeyValueRange())
        choices.append(QVariantMap{{"text", name}, {"value", id}});
    return choices;
}

void StudentCoursesState::show()
{
    QList<LearningItem> courses = m_learning.allCourses();
    courses.removeIf([this](const LearningItem &course) {
        return !course.productName.contains(m_query, Qt::CaseInsensitive)
            || (!m_organizationId.isEmpty() && course.organizationId != m_organizationId);
    });
    m_courses.set(courses);
    Q_EMIT changed();
}
