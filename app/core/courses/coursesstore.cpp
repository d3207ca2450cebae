#include "coursesstore.h"

#include "backenderror.h"
#include "institutioncontextstore.h"

static Course namedCourse(const QJsonObject &row)
{
    Course course = parseCourse(row);
    course.institutionName = shared<InstitutionContextStore>().find(course.institutionId).name;
    return course;
}

CoursesStore::CoursesStore()
    : UserList({.tag = "[CRS]", .table = "courses", .parse = namedCourse, .before = newestFirst(&Course::createdAt)})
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
        throw BackendError(BackendError::Kind::State, {}, context.failure());
    QString mine = QString("created_by.eq.%1,assigned_instructor_id.eq.%1").arg(userId);
    if (const QStringList administered = context.administered(); !administered.isEmpty())
        mine += ",organization_id.in.(" + administered.join(',') + ')';
    co_return co_await readAll(mine);
}

bool CoursesStore::wants(const QJsonObject &row) const
{
    return row["created_by"] == userId() || row["assigned_instructor_id"] == userId() ||
        shared<InstitutionContextStore>().administered().contains(row["organization_id"].toString());
}

void CoursesStore::showWritten(const QJsonObject &row)
{
    upsert(namedCourse(row));
}

QList<Course> CoursesStore::catalogOf(const QString &institutionId) const
{
    QList<Course> courses;
    for (const Course &course : all()) {
        if (course.institutionId == institutionId && course.inCatalog && course.approvalStatus == "approved" &&
            course.lifecycleState == "active")
            courses.append(course);
    }
    return courses;
}

#include "moc_coursesstore.cpp"
