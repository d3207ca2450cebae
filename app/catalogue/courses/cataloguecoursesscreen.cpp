#include "cataloguecoursesscreen.h"

#include "catalogueentry.h"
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

void CatalogueCoursesScreenState::remove(const CatalogueCourse &course)
{
    act(m_removing, [this, course]() -> Task<> {
        shared<CoursesStore>().showWritten(co_await whileShown(removeFromCatalogue(course.id)));
        snackBars().show(tr("\"%1\" volvió al pool de aprobados.").arg(course.name), SnackBars::Success);
    });
}

#include "moc_cataloguecoursesscreen.cpp"
