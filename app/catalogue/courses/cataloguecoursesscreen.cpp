#include "cataloguecoursesscreen.h"

#include "catalogueentry.h"
#include "enrolment.h"
#include "releaseinfo.h"
#include "snackbars.h"

CatalogueCoursesScreenState::CatalogueCoursesScreenState()
{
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

static Task<Consequences> describeRemoval(CatalogueCourse course)
{
    Consequences said;
    said["1 act"] = CatalogueCoursesScreenState::tr(
        "¿Sacar \"%1\" del catálogo? Se desactivará la publicación, el plan asignado y el enlace de invitación. El curso "
        "vuelve al pool de aprobados; podés reincorporarlo después.")
                        .arg(course.name);
    try {
        if (const int students = co_await countActiveEnrolments(course.id); students > 0)
            said["2 students"] = CatalogueCoursesScreenState::tr("%n alumnos inscriptos mantienen el acceso.", nullptr, students);
    } catch (const std::exception &) {
        said.unknown = std::current_exception();
        said["2 students"] =
            CatalogueCoursesScreenState::tr("No se pudo comprobar cuántos alumnos tiene. Los inscriptos mantienen el acceso.");
    }
    try {
        if ((co_await shared<ReleaseInfoCache>().getNewest("course", course.id)).canReserve())
            said["3 presale"] = CatalogueCoursesScreenState::tr("También termina su preventa.");
    } catch (const std::exception &) {
        said.unknown = std::current_exception();
        said["3 presale"] = CatalogueCoursesScreenState::tr("Si está en preventa, también termina.");
    }
    co_return std::move(said);
}

void CatalogueCoursesScreenState::askToRemove(const CatalogueCourse &course)
{
    read(m_asking, describeRemoval(course), [this, course](const Consequences &said) {
        m_said = said;
        m_removing.clearFailure();
        Q_EMIT changed();
        Q_EMIT removalAsked(course);
    });
}

void CatalogueCoursesScreenState::remove(const CatalogueCourse &course)
{
    act(m_removing, [this, course]() -> Task<> {
        requireSaid(m_said, co_await whileShown(describeRemoval(course)));
        shared<CoursesStore>().showWritten(co_await whileShown(removeFromCatalogue(course.id)));
        snackBars().show(tr("\"%1\" volvió al pool de aprobados.").arg(course.name), SnackBars::Success);
    });
}

#include "moc_cataloguecoursesscreen.cpp"
