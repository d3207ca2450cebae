#include "institutionroster.h"

#include "backendclient.h"

Task<QList<RosterEntry>> loadInstitutionRoster(QString institutionId)
{
    QList<RosterEntry> roster;
    const QJsonValue answer = co_await backend().call("list_org_users", {{"p_org", institutionId}});
    for (const QJsonValue &row : answer.toArray()) {
        const QString email = row["email"].toString(), name = row["full_name"].toString().trimmed();
        roster.append({
            .id = row["user_id"].toString(),
            .email = email,
            .name = name.isEmpty() ? email : name,
            .registered = row["is_registered"].toBool(),
        });
    }
    co_return roster;
}

#include "moc_institutionroster.cpp"
