#include "withdrawnproducts.h"

#include "applog.h"
#include "backendclient.h"
#include "fields.h"
#include "notificationsstore.h"

/// What the service doesn't tell isn't withdrawn as far as anybody knows.
static Task<QJsonArray> orNothing(Task<QJsonArray> reading)
{
    try {
        co_return co_await std::move(reading);
    } catch (const BackendError &error) {
        if (error.isOutage())
            throw;
        debugLog("STR", error.what());
    }
    co_return QJsonArray();
}

Task<Withdrawals> loadWithdrawals(QString institutionId)
{
    auto all = backend().from("organizations").select("id").eq("id", institutionId).eq("store_disabled_by_master", true);
    auto some = backend().from("courses").select("id").eq("organization_id", institutionId).eq("master_disabled", true);
    auto institutions = orNothing(all.rows()), courses = orNothing(some.rows());
    Withdrawals withdrawn{.isWhole = !(co_await std::move(institutions)).isEmpty()};
    for (const QJsonValue &row : co_await std::move(courses))
        withdrawn.courses.insert(textOf(row["id"]));
    co_return std::move(withdrawn);
}

WithdrawnProducts::WithdrawnProducts()
    : InstitutionStore(
          [this] { return loadWithdrawals(institutionId()); }, [this](const Withdrawals &withdrawn) { m_withdrawn = withdrawn; })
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
