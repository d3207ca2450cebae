/*
 * Reads what the current institution uses and what its plan allows, and answers from both whether
 * a limit is reached. readUsage() asks for the figures and for each limit key, and returns only
 * when it has everything, so m_usage is replaced as a whole. PlanLimitGate passes the store's
 * changes on to a control.
 */
#include "institutionusagestore.h"

#include "backendclient.h"
#include "institutioncontextstore.h"
#include "platformplan.h"

bool planLimitReached(std::optional<double> used, std::optional<int> limit)
{
    // A limit below 1 is never reached. With a limit of 500, 499 still leaves room and 500
    // doesn't.
    return used && limit && *limit >= 1 && *used >= *limit;
}

static Task<std::optional<int>> readLimit(QString institutionId, QString key)
{
    const QJsonValue answer = co_await backend().call("org_limit", {{"p_org", institutionId}, {"p_limit", key}});
    // Null is an answer, that there is no limit. Anything else that isn't a number fails the whole
    // reading.
    if (answer.isNull())
        co_return std::nullopt;
    if (!answer.isDouble())
        throw std::runtime_error("The limit is no number");
    co_return answer.toInt();
}

static Task<InstitutionUsage> readUsage(QString institutionId)
{
    // All at once.
    auto figures = backend().call("org_usage", {{"p_org", institutionId}});
    std::vector<std::pair<QString, Task<std::optional<int>>>> limits;
    for (const QString &key : planLimitKeys)
        limits.emplace_back(key, readLimit(institutionId, key));

    InstitutionUsage usage;
    QJsonObject used;
    try {
        used = (co_await figures).toObject();
    } catch (const BackendError &error) {
        // Then `used` stays empty, so nothing counts as reached, while the limits are read all the
        // same.
        if (!error.isMissing()) // a backend that doesn't count it
            throw;
    }
    for (auto figure = used.begin(); figure != used.end(); ++figure) {
        if (figure->isDouble())
            usage.used.insert(figure.key(), figure->toDouble());
    }
    for (auto &[key, task] : limits) {
        // A key without a limit gets no entry, which isReached() takes as room left.
        if (const std::optional<int> limit = co_await task)
            usage.limits.insert(key, *limit);
    }
    co_return usage;
}

InstitutionUsageStore::InstitutionUsageStore()
    : InstitutionStore([this] { return readUsage(institutionId()); }, [this](const InstitutionUsage &usage) { m_usage = usage; })
{
    follow();

    // Another plan has other limits.
    const auto plan = [] {
        const UserInstitution &now = shared<InstitutionContextStore>().current();
        return std::pair(now.id, now.planCode);
    };
    connect(&shared<InstitutionContextStore>(), &InstitutionContextStore::changed, this, [this, plan, known = plan()]() mutable {
        // The exchange stores the new pair before comparing, so each change is measured against
        // the one before. Only another plan of the same institution reloads here, such as MW1
        // becoming MW2; another id doesn't.
        const auto before = std::exchange(known, plan());
        if (before.first == known.first && before.second != known.second)
            reload();
    });
}

std::optional<int> InstitutionUsageStore::studentCount() const
{
    const auto students = m_usage.used.constFind("max_students");
    return students == m_usage.used.constEnd() ? std::nullopt : std::optional(qRound(*students));
}

bool InstitutionUsageStore::isReached(const QString &key) const
{
    const auto &[used, limits] = m_usage;
    // Looked up first, since [] would give 0 for an unknown key.
    return used.contains(key) && limits.contains(key) && planLimitReached(used[key], limits[key]);
}

void InstitutionUsageStore::clear()
{
    InstitutionStore::clear();
    m_usage = {};
}

PlanLimitGate::PlanLimitGate(QObject *parent) : QObject(parent)
{
    connect(&shared<InstitutionUsageStore>(), &InstitutionUsageStore::changed, this, &PlanLimitGate::changed);
}

#include "moc_institutionusagestore.cpp"
