/*
 * Loads the courses that the user writes or teaches with all their columns, and those of
 * administered institutions with fewer, and keeps both in one list. isMineByRow() draws the line
 * between the two for reading, for changes that come in and for isMine(). It needs the roles from
 * InstitutionContextStore, so these are loaded before rows are sorted out. courseOf() turns each
 * row into a Course and adds what the row doesn't say.
 */
#include "coursesstore.h"

#include "allrows.h"
#include "institutioncontextstore.h"

const QString CoursesStore::columns =
    "id,name,description,organization_id,created_by,assigned_instructor_id,origin,approval_status,"
    "approval_feedback,lifecycle_state,is_archived,is_published,in_catalog,store_visible,"
    "pricing_plan_id,content_model,modality,icon_url,thumbnail_url,poster_url,"
    "title_logo_url,created_at,updated_at";

CoursesStore::CoursesStore()
    : UserList({.tag = "[CRS]",
          .table = "courses",
          .parse = [this](const QJsonObject &row) { return courseOf(row); },
          .before = newestFirst(&Course::createdAt)})
{
}

/// By the columns that say whose a course is.
static bool isMineByRow(const QJsonObject &row)
{
    // Without this, a signed-out user's empty id would equal the blank teacher of a course that
    // has none.
    const QString user = backend().currentUserId();
    if (user.isEmpty())
        return false;
    const QJsonValue teacher = row["assigned_instructor_id"], institution = row["organization_id"];
    if (teacher == user)
        return true;
    if (row["created_by"] != user)
        return false;
    // The author keeps a course without an institution, and one without a teacher that didn't
    // originate from the institution. Otherwise a role there is needed: somebody who wrote a
    // course of origin "institution" and is by now just a "student" there no longer has it.
    if (institution.toString().isEmpty() || (teacher.toString().isEmpty() && row["origin"] != "institution"))
        return true;
    const QStringList roles = shared<InstitutionContextStore>().find(institution.toString()).roles;
    return std::ranges::any_of(roles, [](const QString &role) { return role != "student" && role != "guest"; });
}

bool CoursesStore::isMine(const Course &course)
{
    return isMineByRow({{"organization_id", course.institutionId}, {"created_by", course.createdBy},
        {"assigned_instructor_id", course.assignedInstructorId}, {"origin", course.origin}});
}

Task<QJsonArray> CoursesStore::read()
{
    const QString userId = this->userId();
    InstitutionContextStore &context = shared<InstitutionContextStore>();
    co_await whileShown(context.start(userId));
    // Without the roles, courses would be missing from the list as if they weren't the user's, so
    // the reading fails instead.
    if (!context.failure().isEmpty())
        throw Refusal(context.failure());
    Task<QJsonArray> mine =
        readAll(QString("created_by.eq.%1,assigned_instructor_id.eq.%1").arg(userId), "*,organizations(name)");
    const QStringList administered = context.administered();
    QJsonArray colleagues;
    if (!administered.isEmpty())
        colleagues = co_await whileShown(readAll("organization_id.in.(" + administered.join(',') + ')', columns));
    QJsonArray rows;
    for (const QJsonValue &row : co_await whileShown(std::move(mine))) {
        // The query also finds what the user once wrote but has no longer. If they administer its
        // institution, it comes in with the colleagues' courses below.
        if (!isMineByRow(row.toObject()))
            continue;
        // Kept before the rows are returned, so that courseOf() finds the name. It also replaces
        // the empty one that courseOf() may have put there.
        m_institutionNames[row["organization_id"].toString()] = row["organizations"]["name"].toString();
        rows.append(row);
    }
    // Own courses of an administered institution come with both queries. They are left out here,
    // because the rows above have all columns.
    std::copy_if(colleagues.cbegin(), colleagues.cend(), std::back_inserter(rows),
        [](const QJsonValue &row) { return !isMineByRow(row.toObject()); });
    co_return std::move(rows);
}

void CoursesStore::clear()
{
    UserList::clear();
    m_institutionNames.clear();
}

Course CoursesStore::courseOf(const QJsonObject &row)
{
    Course course = parseCourse(row);
    course.institutionName = shared<InstitutionContextStore>().find(course.institutionId).name;
    if (course.institutionName.isEmpty() && !course.institutionId.isEmpty()) {
        // The empty name is inserted first, so that further rows of this institution don't ask for
        // a reload again. Until read() brings the name, the course shows none.
        if (!m_institutionNames.contains(course.institutionId)) {
            m_institutionNames.insert(course.institutionId, {});
            reload(); // a change doesn't say it
        }
        course.institutionName = m_institutionNames.value(course.institutionId);
    }
    // What others write loses its contents even when the row has them. For an own course whose row
    // comes without them, those that the list already holds are kept, or a partial row would wipe
    // them.
    if (!isMineByRow(row)) {
        course.chapters = {};
        course.presentation = {};
        course.hasContents = false;
    } else if (const auto known = course.hasContents ? std::nullopt : find(course.id)) {
        course.chapters = known->chapters;
        course.presentation = known->presentation;
        course.hasContents = known->hasContents;
    }
    return course;
}

// Has to let in the same courses as read(), or a change would add or drop what the next reading
// decides differently.
bool CoursesStore::wants(const QJsonObject &row) const
{
    return isMineByRow(row) || shared<InstitutionContextStore>().administered().contains(row["organization_id"].toString());
}

void CoursesStore::showWritten(const QJsonObject &row)
{
    // Goes through courseOf(), so a written row without contents doesn't empty the course in the
    // list.
    upsert(courseOf(row));
}

QList<Course> CoursesStore::catalogOf(const QString &institutionId) const
{
    QList<Course> courses;
    for (const Course &course : all()) {
        if (course.inCatalog && course.isApprovedOf(institutionId))
            courses.append(course);
    }
    return courses;
}

Task<QSet<QString>> loadFormerCourses()
{
    const QString user = backend().currentUserId();
    InstitutionContextStore &context = shared<InstitutionContextStore>();
    const Task<> institutions = context.start(user);
    auto written = backend().from("courses").select("id,organization_id,created_by,assigned_instructor_id,origin");
    // Courses without an institution are left out by the query, since isMineByRow() always gives
    // those to their author.
    const QJsonArray rows = co_await allRows(written.eq("created_by", user).notNull("organization_id"));
    co_await institutions;
    // With roles missing, courses that are still the user's would be taken for former ones.
    if (!context.failure().isEmpty())
        throw Refusal(context.failure());
    QSet<QString> former;
    for (const QJsonValue &row : rows) {
        if (!isMineByRow(row.toObject()))
            former.insert(row["id"].toString());
    }
    co_return former;
}

#include "moc_coursesstore.cpp"
