/*
 * Puts together two lists from what the shared stores already hold: agreements offered to the
 * current institution, and loaned courses with their active agreement. Nothing is read from the
 * backend here directly. A change in any of the three stores rebuilds both lists through show(),
 * and reload() only asks two of those stores to read again.
 */
#include "externalcontentscreen.h"

#include "coursedraftsstore.h"
#include "coursesstore.h"
#include "homeshell.h"
#include "institutioncontextstore.h"
#include "reviewedtext.h"

ExternalContentScreenState::ExternalContentScreenState()
{
    for (const UserListStore *store : std::initializer_list<const UserListStore *>{
             &shared<CoursesStore>(), &shared<CourseAgreementsStore>(), &shared<CourseDraftsStore>()})
        connect(store, &FlowOwner::changed, this, &ExternalContentScreenState::show);
    show();
}

Reading ExternalContentScreenState::reading()
{
    const Reading &courses = shared<CoursesStore>().reading(), &agreements = shared<CourseAgreementsStore>().reading();
    // The courses speak until they have loaded, then the agreements do. A failure of courses that
    // had loaded before is reported only once the agreements are there too.
    return courses.loaded && (courses.failure().isEmpty() || !agreements.loaded) ? agreements : courses;
}

void ExternalContentScreenState::reload()
{
    shared<CoursesStore>().reload();
    shared<CourseAgreementsStore>().reload();
}

void ExternalContentScreenState::show()
{
    const QString institution = shared<InstitutionContextStore>().current().id;
    QList<CourseAgreement> offers;
    QHash<QString, CourseAgreement> active;
    for (const CourseAgreement &agreement : shared<CourseAgreementsStore>().all()) {
        // Without a current institution the id is empty, and the check keeps an agreement with an
        // empty institution id from matching it.
        if (agreement.status == "pending" && !institution.isEmpty() && agreement.institutionId == institution)
            offers.append(agreement);
        else if (agreement.status == "active" && !active.contains(agreement.courseId)) // the newest
            active.insert(agreement.courseId, agreement);
    }
    QList<LoanedCourse> loans;
    for (const ReviewedCourse &course : reviewedCourses({"personal_draft_loaned"}))
        loans.append({course.id, course, active.value(course.id)});
    // Both lists are replaced before the signal, so offerCount and loanCount agree with the rows
    // when they are read again.
    m_offers.set(offers);
    m_loans.set(loans);
    Q_EMIT changed();
}

void ExternalContentScreenState::open(const QString &courseId)
{
    // A course that the store doesn't hold still opens, with empty names.
    const Course course = shared<CoursesStore>().find(courseId).value_or(Course());
    beginReview(courseId);
    shared<HomeShell>().open(
        "course_builder", {{"courseId", courseId}, {"courseName", course.name}, {"institutionName", course.institutionName}});
}

#include "moc_externalcontentscreen.cpp"
