#include "orgusagestore.h"

#include "backendclient.h"
#include "organisationcontextstore.h"
#include "platformplan.h"

bool planLimitReached(std::optional<double> used, std::optional<int> limit)
{
    return used && limit && *limit >= 1 && *used >= *limit;
}

OrgUsageStore::OrgUsageStore()
{
    follow();
}

Task<> OrgUsageStore::load()
{
    // All at once.
    std::vector<std::pair<QString, Task<std::optional<int>>>> limits;
    for (const QString &key : planLimitKeys)
        limits.emplace_back(key, limit(key));
    QHash<QString, double> used;
    try {
        const QJsonValue answer =
            co_await whileNewest(m_load, backend().call("org_usage", {{"p_org", organizationId()}}));
        const QJsonObject figures = answer.toObject();
        for (auto figure = figures.begin(); figure != figures.end(); ++figure) {
            if (figure->isDouble())
                used.insert(figure.key(), figure->toDouble());
        }
    } catch (const std::exception &error) {
        qWarning().noquote() << "[FEATURES] org_usage falló:" << error.what();
    }
    QHash<QString, int> known;
    for (auto &[key, task] : limits) {
        if (const std::optional<int> limit = co_await whileNewest(m_load, std::move(task)))
            known.insert(key, *limit);
    }
    m_used = used;
    m_limits = known;
    Q_EMIT changed();
}

Task<std::optional<int>> OrgUsageStore::limit(QString key)
{
    const QString organizationId = shared<OrganisationContextStore>().current().id;
    if (organizationId.isEmpty())
        co_return 0;
    try {
        const QJsonValue answer = co_await backend().call("org_limit", {{"p_org", organizationId}, {"p_limit", key}});
        if (answer.isNull())
            co_return std::nullopt;
        co_return answer.toInt();
    } catch (const std::exception &error) {
        qWarning().noquote() << "[FEATURES] org_limit(" + key + ") falló:" << error.what();
        co_return 0;
    }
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
