/*
 * Fills the operator's home page with three separate reads, each with its own Reading, so that
 * every part shows its own progress.
 */
#include "operatorhome.h"

#include "clientinstitutions.h"
#include "fields.h"

void OperatorHomeState::load()
{
    read(m_institutions, clientInstitutions().select("id").eq("is_active", true).count(),
        [this](int count) { m_institutionCount = count; });
    // The page is kept for its counts, so a single row is enough.
    read(
        m_users, loadOperatorUsersPage({.status = "active", .limit = 1}), [this](const UsersPage &page) { m_userCounts = page; });
    // Unlike the count above, this doesn't filter by is_active.
    read(m_recentReading,
        clientInstitutions()
            .select("id,public_id,name,plan_code,plan,created_at")
            .order("created_at", TableQuery::Descending)
            .limit(5)
            .rows(),
        [this](const QJsonArray &rows) { m_recent.set(parseRows(rows, parseListedInstitution)); });
}

#include "moc_operatorhome.cpp"
