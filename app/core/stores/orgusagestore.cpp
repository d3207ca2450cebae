/*
 * Sets what the current institution uses against the limits of its plan. load() gathers the usage
 * and the limits of planLimitKeys, then publishes both with one signal, which PlanLimitGate passes
 * on.
 */
#include "orgusagestore.h"

#include "backendclient.h"
#include "platformplan.h"

bool planLimitReached(std::optional<double> used, std::optional<int> limit)
{
    // A limit below 1 refuses nothing. With a limit of 30, a use of 29 leaves room and 30 doesn't.
    return used && limit && *limit >= 1 && *used >= *limit;
}

OrgUsageStore::OrgUsageStore() : OrganisationStore("[FEATURES] org_usage falló:")
{
    follow();
}

Task<> OrgUsageStore::load()
{
    // All at once.
    auto usage = backend().call("org_usage", {{"p_org", organizationId()}});
    std::vector<std::pair<QString, Task<std::optional<int>>>> limits;
    for (const QString &key : planLimitKeys)
        limits.emplace_back(key, limit(key));

    // Gathered in locals, so that readers see the old figures between the waits, and keep them if
    // a read throws.
    QHash<QString, double> used;
    const QJsonObject figures = (co_await whileNewest(m_load, std::move(usage))).toObject();
    for (auto figure = figures.begin(); figure != figures.end(); ++figure) {
        if (figure->isDouble())
            used.insert(figure.key(), figure->toDouble());
    }
    QHash<QString, int> known;
    for (auto &[key, task] : limits) {
        // An unlimited key stays out of the map, and isReached() then says no.
        if (const std::optional<int> limit = co_await whileNewest(m_load, std::move(task)))
            known.insert(key, *limit);
    }
    m_used = used;
    m_limits = known;
    Q_EMIT changed();
}

// Both texts are taken by value, as the coroutine may still need them after limit() has returned
// and the store has moved on to another institution.
static Task<std::optional<int>> readLimit(QString organizationId, QString key)
{
    const QJsonValue answer = co_await backend().call("org_limit", {{"p_org", organizationId}, {"p_limit", key}});
    // Null means unlimited and must not turn into a limit of 0.
    co_return answer.isNull() ? std::nullopt : std::optional(answer.toInt());
}

Task<std::optional<int>> OrgUsageStore::limit(const QString &key)
{
    return readLimit(organizationId(), key);
}

bool OrgUsageStore::isReached(const QString &key) const
{
    return m_used.contains(key) && m_limits.contains(key) && planLimitReached(m_used[key], m_limits[key]);
}

void OrgUsageStore::clear()
{
    OrganisationStore::clear();
    m_used.clear();
    m_limits.clear();
}

PlanLimitGate::PlanLimitGate(QObject *parent) : QObject(parent)
{
    connect(&shared<OrgUsageStore>(), &OrgUsageStore::changed, this, &PlanLimitGate::changed);
}
