#include "createcourse.h"

#include "backendclient.h"
#include "coursesstore.h"

#include <QCoreApplication>

namespace {
struct Texts {
    Q_DECLARE_TR_FUNCTIONS(CreateCourse)
};
}

Task<> createCourse(QJsonObject course)
{
    const QString id = course["id"].toString(), action = Texts::tr("crear el curso");
    bool exists = false;
    try {
        requireAffectedRows(co_await backend().from("courses").select("id").insert(course), action);
    } catch (const BackendError &error) {
        exists = error.code == "23505";
        if (!exists)
            throw;
    }
    if (exists) {
        QJsonObject values;
        for (const char *key : {"name", "description", "content_model", "assigned_instructor_id"}) {
            if (course.contains(QLatin1String(key)))
                values[QLatin1String(key)] = course[QLatin1String(key)];
        }
        requireAffectedRows(co_await backend().from("courses").select("id").eq("id", id).update(values), action);
    }
    runDetached(shared<CoursesStore>().refresh(id));
}
