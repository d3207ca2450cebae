/*
 * Gathers the figures of an institution's overview: published courses, staff, students and how
 * much of the plan is used. load() counts courses and staff itself and keeps both numbers here.
 * Name, plan and usage are fetched from shared stores whenever a getter is called, so the
 * constructor passes the stores' signals on as its own before it loads.
 */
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
    // Both conditions must hold: a published course that is no longer active isn't counted.
    return courses.eq("lifecycle_state", "active").eq("is_published", true).count();
}

static Task<int> countStaff(QString institutionId)
{
    auto members = backend().from("organization_members").select("user_id,role").eq("organization_id", institutionId);
    members.eq("is_active", true).in("role", {"coordinator", "instructor"});
    QSet<QString> people; // who is both stands there twice
    for (const QJsonValue &row : co_await allRows(members, {"user_id", "role"}))
        people.insert(textOf(row["user_id"]));
    co_return int(people.size());
}

PlanUse planUseOf(const QString &label, std::optional<double> used, std::optional<int> limit)
{
    const QString usedText = used ? formatWhole(qRound64(*used)) : "—";
    // The last value is the filled share: 30 of 40 gives 0.75, and 50 of 40 is held at 1. It is -1
    // if there is no share to show, because the use or the limit is unknown or the limit is below
    // 1, which also avoids dividing by zero.
    return {label, usedText + " / " + (limit ? formatWhole(*limit) : OverviewState::tr("Ilimitado")),
        used && limit && *limit >= 1 ? std::clamp(*used / *limit, 0.0, 1.0) : -1};
}

OverviewState::OverviewState() : m_institutionId(shared<InstitutionContextStore>().current().id)
{
    // Without these connections QML wouldn't learn that a getter now returns something else, since
    // no copy is kept here.
    connect(&shared<InstitutionContextStore>(), &InstitutionContextStore::changed, this, &OverviewState::changed);
    connect(&shared<InstitutionUsageStore>(), &InstitutionUsageStore::changed, this, &OverviewState::changed);
    connect(&shared<PlatformPlanCatalogue>(), &PlatformPlanCatalogue::changed, this, &OverviewState::changed);
    load();
}

void OverviewState::load()
{
    if (m_institutionId.isEmpty())
        return;
    // The two counts are read independently, so one can fail while the other still arrives.
    read(m_courses, countPublishedCourses(m_institutionId), [this](int count) { m_courseCount = count; });
    read(m_staff, countStaff(m_institutionId), [this](int count) { m_staffCount = count; });
    // The usage store is shared, so a reading that is already under way is left to finish instead
    // of being started again.
    if (!usage().busy) // as after the sign-in
        shared<InstitutionUsageStore>().reload();
}

QString OverviewState::name() const
{
    return shared<InstitutionContextStore>().current().name;
}

QString OverviewState::planName() const
{
    const QString code = shared<InstitutionContextStore>().current().planCode;
    // Without a plan code there is nothing to look up, and the name stays empty.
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

QVariant OverviewState::studentCount() const
{
    const std::optional<int> students = shared<InstitutionUsageStore>().studentCount();
    // An unknown number becomes an invalid QVariant, which QML sees as undefined and can tell from
    // 0 students.
    return students ? *students : QVariant();
}

QList<PlanUse> OverviewState::planUse() const
{
    const InstitutionUsage &usage = shared<InstitutionUsageStore>().usage();
    QList<PlanUse> uses;
    for (const auto &[key, label] : std::initializer_list<std::pair<const char *, QString>>{{"max_courses", tr("Cursos")},
             {"max_admins", tr("Administradores")}, {"max_coordinators", tr("Coordinadores")},
             {"max_instructors", tr("Instructores")}, {"max_students", tr("Alumnos")}}) {
        // Looked up with constFind() to tell a missing key from a stored 0. A missing use is shown
        // as a dash, a missing limit as unlimited.
        const auto used = usage.used.constFind(key);
        const auto limit = usage.limits.constFind(key);
        uses.append(planUseOf(label, used == usage.used.constEnd() ? std::nullopt : std::optional(*used),
            limit == usage.limits.constEnd() ? std::nullopt : std::optional(*limit)));
    }
    return uses;
}

#include "moc_overview.cpp"
