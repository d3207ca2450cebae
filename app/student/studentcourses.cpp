/*
 * Narrows the shared StudentLearning's courses by name and institution for a QML model. A change
 * of the source or of either filter ends in show(), which starts again from the full list, so
 * widening a filter brings rows back.
 */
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

void StudentCoursesState::setInstitutionId(const QString &id)
{
    m_institutionId = id;
    show();
}

QVariantList StudentCoursesState::institutions() const
{
    // The map has the name as its key, which sorts the choices and lists each name once.
    QMap<QString, QString> ids;
    for (const LearningItem &course : m_learning.allCourses()) {
        if (!course.institutionName.isEmpty())
            ids.insert(course.institutionName, course.institutionId);
    }
    QVariantList choices{QVariantMap{{"text", tr("Todas las instituciones")}, {"value", ""}}};
    for (const auto &[name, id] : ids.asKeyValueRange())
        choices.append(QVariantMap{{"text", name}, {"value", id}});
    return choices;
}

void StudentCoursesState::show()
{
    QList<LearningItem> courses = m_learning.allCourses();
    // An empty query is contained in every name, and an empty institution id skips its test.
    courses.removeIf([this](const LearningItem &course) {
        return !course.productName.contains(m_query, Qt::CaseInsensitive) ||
            (!m_institutionId.isEmpty() && course.institutionId != m_institutionId);
    });
    m_courses.set(courses);
    Q_EMIT changed();
}

#include "moc_studentcourses.cpp"
