/*
 * Reads whether an institution is withdrawn as a whole and which of its courses are, and holds the
 * answer for the current one, reloading when a notification tells that a course or the store was
 * disabled or enabled.
 */
#include "withdrawnproducts.h"

#include "allrows.h"
#include "backendclient.h"
#include "fields.h"
#include "notificationsstore.h"
#include "ornothing.h"

Task<Withdrawn> loadWithdrawn(QString institutionId)
{
    auto all = backend().from("organizations").select("id").eq("id", institutionId).eq("store_disabled_by_master", true);
    auto some = backend().from("courses").select("id").eq("organization_id", institutionId).eq("master_disabled", true);
    // What the service doesn't tell isn't withdrawn as far as anybody knows.
    auto institutions = orNothing("STR", all.rows()), courses = orNothing("STR", allRows(some));
    // The query matches the institution's row only when its store is disabled, so one row is
    // enough to withdraw everything.
    Withdrawn withdrawn{.isWhole = !(co_await std::move(institutions)).isEmpty()};
    for (const QJsonValue &row : co_await std::move(courses))
        withdrawn.courses.insert(textOf(row["id"]));
    co_return std::move(withdrawn);
}

WithdrawnProducts::WithdrawnProducts()
    : InstitutionStore(
          [this] { return loadWithdrawn(institutionId()); }, [this](const Withdrawn &withdrawn) { m_withdrawn = withdrawn; })
{
    whenNotified({"course_disabled", "course_enabled", "store_disabled", "store_enabled"}, this, [this] { reload(); });
    follow();
}

void WithdrawnProducts::clear()
{
    InstitutionStore::clear();
    m_withdrawn = {};
}

#include "moc_withdrawnproducts.cpp"
