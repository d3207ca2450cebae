#include "coursesstore.h"

#include "backenderror.h"
#include "institutioncontextstore.h"

const QString CoursesStore::columns =
    "id,name,description,organization_id,created_by,assigned_instructor_id,origin,approval_status,"
    "approval_feedback,lifecycle_state,is_archived,is_published,in_catalog,store_visible,"
    "pricing_plan_id,invite_token,content_model,modality,icon_url,thumbnail_url,poster_url,"
    "title_logo_url,created_at,updated_at";

CoursesStore::CoursesStore()
    : UserList({.tag = "[CRS]",
          .table = "courses",
          .parse = [this](const QJsonObject &row) { return courseOf(row); },
          .before = newestFirst(&Course::createdAt)})
{
    connect(&shared<InstitutionContextStore>(), &InstitutionContextStore::institutionsChanged, this, [this] {
        if (ready())
            reload();
    });
}

Task<QJsonArray> CoursesStore::read()
{
    const QString userId = this->userId();
    InstitutionContextStore &context = shared<InstitutionContextStore>();
    co_await whileShown(context.start(userId));
    if (!context.failure().isEmpty())
        throw Refusal(context.failure());
    Task<QJsonArray> mine = readAll(QString("created_by.eq.%1,assigned_instructor_id.eq.%1").arg(userId));
    const QStringList administered = context.administered();
    QJsonArray colleagues;
    if (!administered.isEmpty())
        colleagues = co_await whileShown(readAll("organization_id.in.(" + administered.join(',') + ')', columns));
    QJsonArray rows = co_await whileShown(std::move(mine));
    std::copy_if(colleagues.cbegin(), colleagues.cend(), std::back_inserter(rows),
        [this](const QJsonValue &row) { return !isMine(row.toObject()); });
    co_return std::move(rows);
}

bool CoursesStore::isMine(const QJsonObject &row) const
{
    return row["created_by"] == userId() || row["assigned_instructor_id"] == userId();
}

Course CoursesStore::courseOf(const QJsonObject &row) const
{
    Course course = parseCourse(row);
    course.institutionName = shared<InstitutionContextStore>().find(course.institutionId).name;
    if (!isMine(row)) {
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

bool CoursesStore::wants(const QJsonObject &row) const
{
    return isMine(row) || shared<InstitutionContextStore>().administered().contains(row["organization_id"].toString());
}

void CoursesStore::showWritten(const QJsonObject &row)
{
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

#include "moc_coursesstore.cpp"
