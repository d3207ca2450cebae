/*
 * Reads the signed-in user's row in profiles and hands it to the store through its look-up.
 * Without a session the profile is empty. With a session but no row it still has the user id and
 * the session's email.
 */
#include "currentprofilestore.h"

#include "authclient.h"
#include "backendclient.h"
#include "names.h"

static Task<CurrentProfile> readCurrentProfile()
{
    const std::optional<Session> session = backend().auth().session();
    if (!session)
        co_return CurrentProfile();
    auto query = backend().from("profiles").select("first_name,last_name,full_name,email,phone").eq("id", session->userId);
    const QJsonObject row = (co_await query.maybeRow()).value_or(QJsonObject());
    // The session's email stands in only where the column holds no text, such as null; an empty
    // text stays empty.
    co_return CurrentProfile{
        .userId = session->userId,
        .firstName = shownName(row["first_name"].toString()),
        .lastName = shownName(row["last_name"].toString()),
        .fullName = shownName(row["full_name"].toString()),
        .email = row["email"].toString(session->email),
        .phone = row["phone"].toString().trimmed(),
    };
}

CurrentProfileStore::CurrentProfileStore()
    : m_lookUp(this, readCurrentProfile, [this](const CurrentProfile &profile) { m_profile = profile; })
{
}

Task<bool> hasInstructorProfile()
{
    // Nobody signed in means false, without asking the service.
    const QString userId = backend().currentUserId();
    if (userId.isEmpty())
        co_return false;
    co_return co_await backend().from("instructor_profiles").eq("user_id", userId).count() > 0;
}

#include "moc_currentprofilestore.cpp"
