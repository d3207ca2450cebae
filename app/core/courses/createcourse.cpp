#include "createcourse.h"

#include "backendclient.h"
#include "coursesstore.h"
#include "once.h"

#include <QCoreApplication>

namespace {
struct Texts {
    Q_DECLARE_TR_FUNCTIONS(CreateCourse)
};
}

Task<> createCourse(QJsonObject course)
{
    co_await makeRow(backend().from("courses").select("id"), course, Texts::tr("crear el curso"));
    runDetached(shared<CoursesStore>().refresh(course.value("id").toString()));
}
