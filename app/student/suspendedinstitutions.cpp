#include "suspendedinstitutions.h"

#include "applog.h"
#include "backendclient.h"
#include "dates.h"

QString SuspendedInstitution::lastDay() const
{
    // Access until midnight means until the day before.
    return accessUntil.isValid() ? formatLocalDate(accessUntil.addSecs(-60)) : QString();
}

SuspendedInstitution parseSuspendedInstitution(const QJsonObject &row)
{
    return {
        .name = row["name"].toString(),
        .accessUntil = parseTimestamp(row["access_until"]),
        .blocked = row["blocked"] == true,
    };
}

SuspendedInstitutionsState::SuspendedInstitutionsState()
{
    runDetached(load());
}

Task<> SuspendedInstitutionsState::load()
{
    try {
        const QJsonValue answer = co_await whileShown(backend().call("my_suspended_institutions"));
        for (const QJsonValue &row : answer.toArray())
            m_institutions.append(parseSuspendedInstitution(row.toObject()));
        Q_EMIT changed();
    } catch (const std::exception &error) {
        debugLog("BILLING", QString("my_suspended_institutions: ") + error.what());
    }
}
