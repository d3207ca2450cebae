/*
 * Creates a course row, after refusing one for an institution that hasn't paid, and then has
 * CoursesStore fetch it.
 */
#include "createcourse.h"

#include "backendclient.h"
#include "coursesstore.h"
#include "fields.h"
#include "institutioncontextstore.h"
#include "once.h"

#include <QCoreApplication>

namespace {
struct Texts {
    Q_DECLARE_TR_FUNCTIONS(CreateCourse)
};
}

Task<> createCourse(QJsonObject course)
{
    InstitutionContextStore &context = shared<InstitutionContextStore>();
    // A personal course has no institution to check.
    if (const QString institution = textOf(course.value("organization_id")); !institution.isEmpty()) {
        // Awaited before find(), whose answer on payment the refusal depends on.
        co_await context.check();
        if (context.find(institution).unpaid) // it would be made, and nobody could open it
            throw Refusal([] { return Texts::tr("La institución tiene el servicio suspendido por falta de pago."); });
    }
    co_await makeRow(backend().from("courses").select("id"), course, Texts::tr("crear el curso"));
    // Not awaited: the course exists by now, and the caller needn't wait for the list.
    runDetached(shared<CoursesStore>().refresh(course.value("id").toString()));
}
