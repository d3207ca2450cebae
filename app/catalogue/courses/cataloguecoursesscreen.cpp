/*
 * Shows the courses of the catalogue and takes one out once its consequences were told. Rows and
 * names come from the filtered list, the state of loading from the shared store. askToRemove()
 * gathers the consequences and leads to the question; remove() gathers them again, writes only
 * past that check, and hands the returned row to the store that the list is built from.
 */
#include "cataloguecoursesscreen.h"

#include "catalogueentry.h"
#include "enrolment.h"
#include "publicationrule.h"
#include "snackbars.h"

CatalogueCoursesScreenState::CatalogueCoursesScreenState()
{
    // The list filled itself in its own constructor, before anything was connected to it, so its
    // first rows have to be fetched here.
    m_rows.set(m_courses.all());
    connect(&m_courses, &CatalogueCourses::coursesChanged, this, [this] { m_rows.set(m_courses.all()); });
    connect(&m_courses, &CatalogueCourses::namesChanged, this, &CatalogueCoursesScreenState::namesChanged);
    connect(&shared<CoursesStore>(), &FlowOwner::changed, this, &FlowOwner::changed);
}

const Reading &CatalogueCoursesScreenState::reading() const
{
    return shared<CoursesStore>().reading();
}

void CatalogueCoursesScreenState::reload()
{
    shared<CoursesStore>().reload();
}

static Task<QString> tellStudents(QString courseId)
{
    const int students = co_await countActiveEnrolments(courseId);
    co_return students == 0 ? QString()
                            : CatalogueCoursesScreenState::tr("%n alumnos inscriptos mantienen el acceso.", nullptr, students);
}

static Task<Consequences> describeRemoval(CatalogueCourse course)
{
    Consequences said;
    said["1 act"] = CatalogueCoursesScreenState::tr(
        "¿Sacar \"%1\" del catálogo? Se desactivará la publicación, el plan asignado y el enlace de invitación. El curso "
        "vuelve al pool de aprobados; podés reincorporarlo después.")
                        .arg(course.name);
    auto lost = tellPlanLoss("course", course.id);
    // Comes with a text of its own for a count that fails, so the question can still be asked
    // without the number.
    co_await said.find("2 students", tellStudents(course.id),
        CatalogueCoursesScreenState::tr("No se pudo comprobar cuántos alumnos tiene. Los inscriptos mantienen el acceso."));
    said["3 plan"] = co_await std::move(lost);
    co_return std::move(said);
}

void CatalogueCoursesScreenState::askToRemove(const CatalogueCourse &course)
{
    consider(describeRemoval(course), [this, course] { Q_EMIT removalAsked(course); });
}

void CatalogueCoursesScreenState::remove(const CatalogueCourse &course)
{
    act(m_removing, [this, course]() -> Task<> {
        // Has to stand before the write: the consequences shown with the question may have grown
        // since.
        co_await requireSaid(describeRemoval(course));
        shared<CoursesStore>().showWritten(co_await whileShown(removeFromCatalogue(course.id)));
        snackBars().show(tr("\"%1\" volvió al pool de aprobados.").arg(course.name), SnackBars::Success);
    });
}

#include "moc_cataloguecoursesscreen.cpp"
