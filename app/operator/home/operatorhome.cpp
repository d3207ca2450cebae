#include "operatorhome.h"

#include "clientinstitutions.h"
#include "dates.h"
#include "fields.h"
#include "plancodes.h"
#include "platformplancatalogue.h"

static RecentInstitution parseRecentInstitution(const QJsonObject &row)
{
    return {
        .id = textOf(row["id"]),
        .publicId = textOf(row["public_id"]),
        .name = row["name"].toString(OperatorHomeState::tr("Sin nombre")),
        .planCode = planCodeForTier(row["plan_code"].toString(), row["plan"].toString()),
        .createdAt = parseTimestamp(row["created_at"]),
    };
}

QString RecentInstitution::about() const
{
    QStringList facts{publicId,
        planCode.isEmpty() ? OperatorHomeState::tr("Sin plan")
                           : shared<PlatformPlanCatalogue>().displayName(planCode),
        createdAt.isValid() ? formatShortDate(createdAt) : QString()};
    facts.removeAll({});
    return facts.join(" · ");
}

void OperatorHomeState::load()
{
    read(m_institutions, clientInstitutions().select("id").eq("is_active", true).count(),
        [this](int count) { m_institutionCount = count; });
    read(m_users, loadOperatorUsersPage({.status = "active", .limit = 1}),
        [this](const UsersPage &page) { m_userCounts = page; });
    read(m_recentReading,
        clientInstitutions()
            .select("id,public_id,name,plan_code,plan,created_at")
            .order("created_at", TableQuery::Descending)
            .limit(5)
            .rows(),
        [this](const QJsonArray &rows) { m_recent.set(parseRows(rows, parseRecentInstitution)); });
}

#include "moc_operatorhome.cpp"
