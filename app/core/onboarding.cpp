/*
 * Reads single columns of a person's row in profiles. An empty user id, a missing row and a
 * BackendError all end as a value without content, which the callers turn into false or an empty
 * text.
 */
#include "onboarding.h"

#include "backendclient.h"

static Task<QJsonValue> profileValue(QString userId, QString column)
{
    if (userId.isEmpty())
        co_return QJsonValue();
    try {
        const QJsonArray profiles = co_await backend().from("profiles").select(column).eq("id", userId).rows();
        co_return profiles[0][column];
    } catch (const BackendError &) {
        co_return QJsonValue();
    }
}

Task<bool> fetchOnboardingCompleted(QString userId)
{
    co_return (co_await profileValue(userId, "onboarding_completed")).toBool();
}

Task<QString> fetchIntendedRole(QString userId)
{
    co_return (co_await profileValue(userId, "intended_role")).toString();
}
