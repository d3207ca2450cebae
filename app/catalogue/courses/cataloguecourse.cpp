/*
 * Derives a list of the current institution's approved courses from the shared course store,
 * either those in its catalogue or those outside it. A change of the store or of the institution
 * runs update(), which filters afresh, announces the rows only when they differ and then asks for
 * the instructors' names. The names arrive later under a signal of their own, so the rows stay
 * untouched by them.
 */
#include "cataloguecourse.h"

#include "institutioncontextstore.h"
#include "usernames.h"

static CatalogueCourse catalogueCourse(const Course &course)
{
    CatalogueCourse row{{.id = course.id,
        .kind = "course",
        .name = course.name,
        .description = course.description.trimmed(),
        .institutionId = course.institutionId,
        .pricingPlanId = course.pricingPlanId,
        .isPublished = course.isPublished,
        .storeVisible = course.storeVisible,
        .contentModel = course.contentModel}};
    row.origin = course.origin;
    row.pictureUrl = course.iconUrl;
    row.instructorId = course.assignedInstructorId.isEmpty() ? course.createdBy : course.assignedInstructorId;
    return row;
}

CatalogueCourses::CatalogueCourses(bool inCatalog)
    : m_inCatalog(inCatalog), m_naming(
                                  this, [this] { return shared<UserNames>().fullNames(m_people); },
                                  [this](const QHash<QString, QString> &names) {
                                      // Goes by the ids asked for, not by the answer: an id
                                      // without a name gets an empty entry.
                                      for (const QString &id : std::as_const(m_people))
                                          m_names[id] = names.value(id);
                                      Q_EMIT namesChanged();
                                  })
{
    connect(&shared<CoursesStore>(), &FlowOwner::changed, this, &CatalogueCourses::update);
    connect(&shared<InstitutionContextStore>(), &FlowOwner::changed, this, &CatalogueCourses::update);
    update();
}

void CatalogueCourses::update()
{
    const QString institutionId = shared<InstitutionContextStore>().current().id;
    if (institutionId == m_institutionId && shared<CoursesStore>().all() == m_seen) // at once when it is the same list
        return;
    m_institutionId = institutionId;
    m_seen = shared<CoursesStore>().all();
    QList<CatalogueCourse> courses;
    for (const Course &course : std::as_const(m_seen)) {
        if (course.inCatalog == m_inCatalog && course.isApprovedOf(institutionId))
            courses.append(catalogueCourse(course));
    }
    // The store also changes for courses that this list leaves out; its listeners needn't hear of
    // those.
    if (courses == m_courses)
        return;
    m_courses = courses;
    Q_EMIT coursesChanged();
    askForNames();
}

void CatalogueCourses::askForNames()
{
    QSet<QString> people;
    for (const CatalogueCourse &course : std::as_const(m_courses))
        people.insert(course.instructorId);
    // Courses with neither an instructor nor an author left an empty id here.
    people.remove({});
    QStringList wanted(people.begin(), people.end());
    // A set has no fixed order: unsorted, the same people could look like others and be asked for
    // again.
    wanted.sort();
    if (wanted != m_people) {
        m_people = wanted;
        m_naming.run();
    }
}

#include "moc_cataloguecourse.cpp"
