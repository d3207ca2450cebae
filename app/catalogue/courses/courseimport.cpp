/*
 * Offers the approved courses outside the catalogue, either lent or the institution's own, and
 * imports the ticked ones. The choice is filtered anew when the courses change or `external` is
 * set. An import first checks the store's terms and stops with a signal if they aren't accepted;
 * otherwise it writes, passes the rows to the shared store and reports how many made it.
 */
#include "courseimport.h"

#include "catalogueentry.h"
#include "institutioncontextstore.h"
#include "publicationrule.h"
#include "snackbars.h"

CourseImportState::CourseImportState()
{
    // No first show() is needed here: `external` is a required property, and setting it fills the
    // list.
    connect(&m_courses, &CatalogueCourses::coursesChanged, this, &CourseImportState::show);
    connect(&m_courses, &CatalogueCourses::namesChanged, this, &CourseImportState::namesChanged);
}

void CourseImportState::setExternal(bool external)
{
    m_external = external;
    show();
}

void CourseImportState::show()
{
    const QStringList origins =
        m_external ? QStringList{"personal_draft_loaned"} : QStringList{"institution", "personal_draft_ceded"};
    QList<CatalogueCourse> courses = m_courses.all();
    courses.removeIf([&origins](const CatalogueCourse &course) { return !origins.contains(course.origin); });
    m_rows.set(courses);
}

void CourseImportState::importTicked()
{
    act(
        m_importing, [this] { return add(); },
        [](const std::exception &error) { return tr("No se pudo importar: %1").arg(errorUserText(error)); });
}

Task<> CourseImportState::add()
{
    // Taken before the first wait, so that ticks changed meanwhile don't alter what is imported.
    const QStringList wanted = m_rows.ticked().ids.values();
    const QString institutionId = shared<InstitutionContextStore>().current().id;
    if (!co_await whileShown(hasAcceptedStoreTerms(institutionId))) {
        Q_EMIT termsAsked(institutionId);
        co_return;
    }
    const QJsonArray added = co_await whileShown(addToCatalogue(wanted));
    for (const QJsonValue &row : added)
        shared<CoursesStore>().showWritten(row.toObject());
    // Also keeps first() below from meeting an empty array.
    if (added.isEmpty())
        throw Refusal([] { return tr("los cursos ya no están aprobados, o no tenés permisos."); });
    // With five ticked and three rows back, the message tells of three imported and two no longer
    // approved.
    const int missing = int(wanted.size() - added.size());
    const QString done = tr("%n cursos importados al catálogo.", "", int(added.size()));
    snackBars().show(missing == 0 ? done : done + ' ' + tr("%n ya no están aprobados.", "", missing), SnackBars::Success);
    Q_EMIT imported(added.first()["id"].toString());
}

#include "moc_courseimport.cpp"
