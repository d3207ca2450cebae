/*
 * Lists the courses that the current institution made or was ceded, with a search by name and a
 * filter by instructor, and creates new ones. The list is rebuilt from the shared stores whenever
 * courses or drafts change. Creating runs as an action: create() builds the whole row, insert()
 * checks and sends it, and the outcome is told by created(), refusedByPlan() or a failure in
 * m_creating.
 */
#include "owncontentscreen.h"

#include "backendclient.h"
#include "coursedraftsstore.h"
#include "coursesstore.h"
#include "createcourse.h"
#include "fields.h"
#include "homeshell.h"
#include "institutioncontextstore.h"
#include "institutionusagestore.h"
#include "plandialogs.h"
#include "reviewedtext.h"

#include <QUuid>

static const QString section = "org_own_content";

OwnContentScreenState::OwnContentScreenState()
    : m_courses({.searched = {[](const ReviewedCourse &row) { return row.course.name; }},
          .filters = {{"instructor",
              [](const ReviewedCourse &row, const QVariant &id) { return row.course.assignedInstructorId == id; }}}})
{
    connect(&shared<CoursesStore>(), &CoursesStore::changed, this, &OwnContentScreenState::show);
    connect(&shared<CourseDraftsStore>(), &CourseDraftsStore::changed, this, &OwnContentScreenState::show);
    show();
    // Staff are looked up by institution, so without one there is nothing to ask for.
    if (!shared<InstitutionContextStore>().current().id.isEmpty())
        reloadStaff();
}

void OwnContentScreenState::show()
{
    m_courses.set(reviewedCourses({"institution", "personal_draft_ceded"}));
    Q_EMIT changed();
}

void OwnContentScreenState::reloadStaff()
{
    read(m_staffReading, loadAssignableStaff(shared<InstitutionContextStore>().current().id),
        [this](const QList<StaffOption> &staff) { m_staff = staff; });
}

int OwnContentScreenState::openedRow() const
{
    // The row is counted among the rows that shown() gives, not among those handed to set(). It is
    // -1 when the remembered course isn't one of them.
    const QList<ReviewedCourse> rows = m_courses.shown();
    const auto opened = std::ranges::find(rows, shared<HomeShell>().remembered(section), &ReviewedCourse::id);
    return opened == rows.end() ? -1 : int(opened - rows.begin());
}

void OwnContentScreenState::open(const QString &courseId)
{
    const Course course = shared<CoursesStore>().find(courseId).value_or(Course());
    shared<HomeShell>().remember(section, courseId);
    beginReview(courseId);
    shared<HomeShell>().open(
        "course_builder", {{"courseId", courseId}, {"courseName", course.name}, {"institutionName", course.institutionName}});
}

QString OwnContentScreenState::newId()
{
    // The id exists before the course does, so a repeated attempt can send the same one instead of
    // making a second course.
    return QUuid::createUuid().toString(QUuid::WithoutBraces);
}

void OwnContentScreenState::create(
    const QString &id, const QString &name, const QString &description, const QString &instructorId, const QString &contentModel)
{
    // Trimmed here so that the length check in insert() counts what is really stored: "  ab "
    // becomes "ab", has 2 characters and is refused.
    const QString trimmed = name.trimmed();
    // The institution and the user are those of the moment of the call, and a later switch doesn't
    // alter the row being sent.
    const QJsonObject course{{"id", id}, {"organization_id", shared<InstitutionContextStore>().current().id},
        {"origin", "institution"}, {"approval_status", "draft"}, {"created_by", backend().currentUserId()}, {"name", trimmed},
        {"description", orNull(description.trimmed())}, {"assigned_instructor_id", orNull(instructorId)},
        {"content_model", contentModel}, {"chapters", QJsonArray()}};
    act(
        m_creating, [this, course] { return insert(course); },
        [](const std::exception &error) { return tr("No se pudo crear el curso: %1").arg(errorUserText(error)); });
}

// The course is taken by value: the coroutine keeps its own copy, which is needed after the wait
// below.
Task<> OwnContentScreenState::insert(QJsonObject course)
{
    if (course.value("name").toString().size() < 3)
        throw Refusal([] { return tr("El título debe tener al menos 3 caracteres."); }, "name");
    try {
        co_await whileShown(createCourse(course));
    } catch (const BackendError &error) {
        if (!handlePlanLimitError(error))
            throw;
        // A plan limit ends the task without an exception, so m_creating gets no failure from it
        // and created() isn't sent.
        Q_EMIT refusedByPlan();
        co_return;
    }
    // Detached, so that created() doesn't wait for the new usage figures.
    runDetached(shared<InstitutionUsageStore>().reload());
    Q_EMIT created(course.value("id").toString());
}

#include "moc_owncontentscreen.cpp"
