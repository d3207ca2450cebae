#include "overview.h"

#include "allrows.h"
#include "fields.h"
#include "institutioncontextstore.h"
#include "institutionusagestore.h"
#include "numbers.h"
#include "plancodes.h"
#include "platformplancatalogue.h"

static Task<int> countPublishedCourses(QString institutionId)
{
    auto courses = backend().from("courses").select("id").eq("organization_id", institutionId);
    return courses.eq("lifecycle_state", "active").eq("is_published", true).count();
}

/// Everybody once, in however many rows they stand.
static Task<int> countPeople(std::vector<Task<QJsonArray>> tables)
{
    QSet<QString> people;
    for (const Task<QJsonArray> &rows : tables) {
        for (const QJsonValue &row : co_await rows)
            people.insert(textOf(row["user_id"]));
    }
    people.remove({});
    co_return int(people.size());
}

static Task<int> countStaff(QString institutionId)
{
    auto members = backend().from("organization_members").select("user_id,role").eq("organization_id", institutionId);
    std::vector<Task<QJsonArray>> tables;
    tables.push_back(allRows(members.eq("is_active", true).in("role", {"coordinator", "instructor"}), {"user_id", "role"}));
    return countPeople(std::move(tables));
}

static Task<int> countInstitutionStudents(QString institutionId)
{
    std::vector<Task<QJsonArray>> tables; // all are asked before the first one answers
    for (const char *kind : {"program", "career", "course", "bundle"}) {
        auto rows = backend().from(kind + QLatin1String("_enrollments")).select("id,user_id");
        tables.push_back(allRows(rows.eq("organization_id", institutionId).eq("status", "approved")));
    }
    return countPeople(std::move(tables));
}

PlanUse planUseOf(const QString &label, std::optional<double> used, std::optional<int> limit)
{
    const QString usedText = used ? formatWhole(qRound64(*used)) : "—";
    return {label, usedText + " / " + (limit ? formatWhole(*limit) : OverviewState::tr("Ilimitado")),
        used && limit && *limit >= 1 ? std::clamp(*used / *limit, 0.0, 1.0) : -1};
}

OverviewState::OverviewState() : m_institutionId(shared<InstitutionContextStore>().current().id)
{
    connect(&shared<InstitutionContextStore>(), &InstitutionContextStore::changed, this, &OverviewState::changed);
    connect(&shared<InstitutionUsageStore>(), &InstitutionUsageStore::changed, this, &OverviewState::changed);
    connect(&shared<PlatformPlanCatalogue>(), &PlatformPlanCatalogue::changed, this, &OverviewState::changed);
    load();
}

void OverviewState::load()
{
    if (m_institutionId.isEmpty())
        return;
    read(m_courses, countPublishedCourses(m_institutionId), [this](int count) { m_courseCount = count; });
    read(m_staff, countStaff(m_institutionId), [this](int count) { m_staffCount = count; });
    read(m_students, countInstitutionStudents(m_institutionId), [this](int count) { m_studentCount = count; });
    shared<InstitutionUsageStore>().reload();
}

QString OverviewState::name() const
{
    return shared<InstitutionContextStore>().current().name;
}

QString OverviewState::planName() const
{
    const QString code = shared<InstitutionContextStore>().current().planCode;
    return code.isEmpty() ? QString() : shared<PlatformPlanCatalogue>().displayName(code);
}

bool OverviewState::isOperatorsOwn() const
{
    return isOperatorPlanCode(shared<InstitutionContextStore>().current().planCode);
}

const Reading &OverviewState::usage() const
{
    return shared<InstitutionUsageStore>().reading();
}

QList<PlanUse> OverviewState::planUse() const
{
    const InstitutionUsage &usage = shared<InstitutionUsageStore>().usage();
    QList<PlanUse> uses;
    for (const auto &[key, label] : std::initializer_list<std::pair<const char *, QString>>{{"max_courses", tr("Cursos")},
             {"max_admins", tr("Administradores")}, {"max_coordinators", tr("Coordinadores")},
             {"max_instructors", tr("Instructores")}, {"max_students", tr("Alumnos")}}) {
        const auto used = usage.used.constFind(key);
        const auto limit = usage.limits.constFind(key);
        uses.append(planUseOf(label, used == usage.used.constEnd() ? std::nullopt : std::optional(*used),
            limit == usage.limits.constEnd() ? std::nullopt : std::optional(*limit)));
    }
    return uses;
}

#include "moc_overview.cpp"
