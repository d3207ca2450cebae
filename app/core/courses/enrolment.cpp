/*
 * Reads enrolments in courses, programs, careers and bundles, which differ in little more than the
 * names of their tables and columns. queryEnrolments() builds these names from the kind, and
 * parseEnrolment() finds the product again under the same name. A student's list at an institution
 * is put together from one query for each kind.
 */
#include "enrolment.h"

#include "backendclient.h"
#include "coursecards.h"
#include "dates.h"
#include "fields.h"

Enrolment parseEnrolment(const QString &kind, const QJsonObject &row)
{
    // The product lies under the alias that queryEnrolments() gives it, for example "courses" for
    // the kind "course".
    const QJsonValue product = row[kind + 's'];
    // The institution joined to the product goes first; one joined to the enrolment itself is used
    // when the product has none.
    const QJsonValue institution = product["organizations"].isObject() ? product["organizations"] : row["organizations"];
    return {
        .id = required(row, "id"),
        .kind = kind,
        .institutionId = textOf(row["organization_id"]),
        .institutionName = institution["name"].toString(),
        .productId = required(row, kind + "_id"),
        .productName = product["name"].toString(),
        .description = product["description"].toString(),
        .thumbnailUrl = product["thumbnail_url"].toString(),
        .iconUrl = product["icon_url"].toString(),
        .chapters = product["chapters"].toArray(),
        .career = kind == "career" ? product.toObject() : QJsonObject(),
        .status = row["status"].toString(),
        .startsAt = parseTimestamp(row["starts_at"]),
        .endsAt = parseTimestamp(row["ends_at"]),
        .enrolledAt = parseTimestamp(row["enrolled_at"]),
    };
}

Task<QList<Enrolment>> queryEnrolments(EnrolmentQuery query)
{
    const QString id = query.kind + "_id";
    const QString institution = query.withInstitution ? ", organizations(name)" : "";
    // For "course" this ends in "course_id, courses:course_id(name, description)": the id itself,
    // then the product it points to, under the alias that parseEnrolment() looks for. With
    // withInstitution, the institution's name goes inside the brackets too.
    const QString columns = "id, organization_id, status, starts_at, ends_at, enrolled_at, " + id + ", " + query.kind +
        "s:" + id + '(' + query.productColumns + institution + ')';

    TableQuery table = backend().from(query.kind + "_enrollments").select(columns);
    // An empty filter is skipped rather than compared with, as it would then match no one instead
    // of everyone.
    if (!query.userId.isEmpty())
        table.eq("user_id", query.userId);
    if (!query.institutionId.isEmpty())
        table.eq("organization_id", query.institutionId);
    if (!query.statuses.isEmpty())
        table.in("status", query.statuses);
    QJsonArray rows = co_await table.order("enrolled_at", TableQuery::Descending).rows();
    // The names are those that parseEnrolment() reads from a course, so one that it starts to read
    // belongs here as well.
    if (query.kind == "course") {
        rows = co_await withCourseCards(rows, {"name", "description", "thumbnail_url", "icon_url", "chapters", "organizations"});
    }

    QList<Enrolment> enrolments;
    for (const QJsonValue &row : std::as_const(rows))
        enrolments.append(parseEnrolment(query.kind, row.toObject()));
    co_return enrolments;
}

Task<QList<Enrolment>> loadStudentEnrolmentsInInstitution(QString userId, QString institutionId)
{
    std::vector<Task<QList<Enrolment>>> kinds; // all at once
    for (const char *kind : {"program", "career", "course", "bundle"}) {
        EnrolmentQuery query{.kind = kind, .userId = userId, .institutionId = institutionId};
        // Added for courses alone; the other kinds get a name and a description, and their
        // pictures stay empty.
        if (query.kind == "course")
            query.productColumns += ", thumbnail_url, icon_url, chapters";
        // The query is passed by value, as this one is gone after each round while the task may
        // still need it.
        kinds.push_back(queryEnrolments(query));
    }
    QList<Enrolment> enrolments;
    // If one kind fails, its exception ends the whole load, so nobody sees part of a list as if it
    // were all.
    for (auto &kind : kinds)
        enrolments += co_await kind;
    // Each kind is sorted by itself, but joined they aren't. Enrolments of the same moment stay in
    // the order of the kinds above.
    std::ranges::stable_sort(enrolments, std::greater(), &Enrolment::enrolledAt);
    co_return std::move(enrolments);
}

// The texts are just marked for translation here. Their context has to be the same "Enrolments"
// that is given first, or the translation isn't found.
const RefusalTexts enrolmentAdminErrorTexts{"Enrolments",
    {
        {"not_found", QT_TRANSLATE_NOOP("Enrolments", "Esa inscripción ya no existe o no es de tu institución.")},
        {"mfa_required",
            QT_TRANSLATE_NOOP("Enrolments", "Esta acción pide la verificación en dos pasos. Activala en tu perfil.")},
        {"invalid_status",
            QT_TRANSLATE_NOOP(
                "Enrolments", "Esa inscripción ya no está activa. Para devolverle el acceso, asignáselo de nuevo.")},
        {"already_active", QT_TRANSLATE_NOOP("Enrolments", "El alumno ya tiene este contenido activo por otra inscripción.")},
        {"own_enrollment", QT_TRANSLATE_NOOP("Enrolments", "No podés cambiar tu propio acceso.")},
    },
    QT_TRANSLATE_NOOP("Enrolments", "No se pudo completar. Probá de nuevo.")};

Task<int> countActiveEnrolments(QString courseId)
{
    // Those who still owe a proof or wait for a review count too; suspended, expired and cancelled
    // enrolments don't.
    auto query =
        backend().from("course_enrollments").eq("course_id", courseId).in("status", {"awaiting_proof", "in_review", "approved"});
    co_return co_await query.count();
}

#include "moc_enrolment.cpp"
