/*
 * Turns rows of the profiles table into students and judges whether an enrolment still runs.
 * Loading passes through the same parsing that other callers can use directly, so the fallbacks
 * for the name are alike everywhere. The two predicates take the moment as a parameter, which lets
 * a caller judge a whole list by one reading of the clock.
 */
#include "studentprofile.h"

#include "backendclient.h"
#include "fields.h"
#include "names.h"
#include "reading.h"

StudentProfile parseStudentProfile(const QJsonObject &row)
{
    StudentProfile profile{
        .id = required(row, "id"),
        .name = shownName(row["full_name"].toString()),
        .firstName = row["first_name"].toString().trimmed(),
        .lastName = row["last_name"].toString().trimmed(),
        .email = row["email"].toString(),
        .phone = row["phone"].toString().trimmed(),
        .avatarUrl = row["avatar_url"].toString().trimmed(),
    };
    // The full name goes first, then first and last name, then the e-mail address. With just the
    // last name "Paz" the join gives " Paz", hence the trimming; with neither it leaves an empty
    // text.
    if (profile.name.isEmpty())
        profile.name = (profile.firstName + ' ' + profile.lastName).trimmed();
    if (profile.name.isEmpty())
        profile.name = profile.email;
    return profile;
}

Task<StudentProfile> loadStudentProfile(QString userId)
{
    std::optional<QJsonObject> row;
    if (!userId.isEmpty())
        row = co_await backend()
                  .from("profiles")
                  .select("id, email, full_name, first_name, last_name, avatar_url, phone")
                  .eq("id", userId)
                  .maybeRow();
    // An empty id ends here too, without a question to the service.
    if (!row)
        throw Refusal([] { return QCoreApplication::translate("StudentProfile", "No se encontró el perfil del alumno."); });
    co_return parseStudentProfile(*row);
}

bool isInForce(const Enrolment &enrolment, const QDateTime &now)
{
    return (enrolment.status == "approved" || enrolment.status == "suspended") &&
        (!enrolment.endsAt.isValid() || enrolment.endsAt > now);
}

bool hasEnded(const Enrolment &enrolment, const QDateTime &now)
{
    // An end equal to `now` has passed, as isInForce() wants a later one. A cancelled enrolment
    // has ended even if its end lies ahead.
    return enrolment.status == "expired" || enrolment.status == "cancelled" ||
        (enrolment.endsAt.isValid() && enrolment.endsAt <= now);
}

#include "moc_studentprofile.cpp"
