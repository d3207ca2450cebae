/*
 * Reads suspended institutions from a remote call and turns each row into a value, in the order of
 * the answer.
 */
#include "suspendedinstitution.h"

#include "backendclient.h"
#include "dates.h"
#include "fields.h"

QString SuspendedInstitution::lastDay() const
{
    return formatLastDay(accessUntil);
}

SuspendedInstitution parseSuspendedInstitution(const QJsonObject &row)
{
    // `taught` isn't read here and stays false. `blocked` needs a JSON true: a missing field or a
    // text gives false.
    return {
        .id = row["organization_id"].toString(),
        .name = row["name"].toString(),
        .accessUntil = parseTimestamp(row["access_until"]),
        .blocked = row["blocked"] == true,
    };
}

Task<QList<SuspendedInstitution>> loadMySuspendedInstitutions()
{
    QList<SuspendedInstitution> institutions;
    for (const QJsonValue &row : requireList(co_await backend().call("my_suspended_institutions")))
        institutions.append(parseSuspendedInstitution(row.toObject()));
    co_return std::move(institutions);
}

#include "moc_suspendedinstitution.cpp"
