/*
 * Reads and changes institutions, their plans and their administrators in the backend, for the
 * operator's screens. Loading, updating, changing a plan, assigning, removing and the search by
 * address each await requireOperator before they use an answer or write. Changes of plan or
 * administrator then read the present state and decide by it whether to refuse, to do nothing or
 * to write. Administrators are organization_members rows with the org_admin role; removal only
 * clears is_active, so assigning has to look for an old row first.
 */
#include "institutionservices.h"

#include "backendclient.h"
#include "clock.h"
#include "dates.h"
#include "fields.h"
#include "names.h"
#include "once.h"
#include "operatorguard.h"
#include "plancodes.h"
#include "platformplancatalogue.h"
#include "reading.h"

namespace {
struct Texts {
    Q_DECLARE_TR_FUNCTIONS(InstitutionServices)
};

const QString adminRole = "org_admin";

InstitutionAdmin parseAdmin(const QJsonObject &row)
{
    // The person's profile comes nested in the membership row. Without one this is an empty
    // object, and the e-mail stays empty while the id still comes from the membership.
    const QJsonObject profile = row["profiles"].toObject();
    return {
        .id = textOf(row["user_id"]),
        .email = profile["email"].toString(),
        .name = shownName(profile["full_name"].toString()),
        .joinedAt = parseTimestampOrNow(row["joined_at"]),
        .active = row["is_active"].toBool(true),
    };
}

InstitutionDetail parseInstitution(const QJsonObject &row)
{
    return {
        .id = required(row, "id"),
        .publicId = row["public_id"].toString(),
        .name = row["name"].toString(),
        .description = row["description"].toString(),
        .website = row["website_url"].toString(),
        .email = row["email"].toString(),
        .phone = row["phone"].toString(),
        .address = row["address"].toString(),
        .planCode = planCodeForTier(row["plan_code"].toString(), row["plan"].toString()),
        .active = row["is_active"].toBool(true),
    };
}

// Empty also when no institution has this id, so callers can't tell that from having no plan.
Task<QString> planOf(QString institutionId)
{
    const auto row = co_await backend().from("organizations").select("plan_code,plan").eq("id", institutionId).maybeRow();
    co_return row ? planCodeForTier((*row)["plan_code"].toString(), (*row)["plan"].toString()) : QString();
}

// Selects exactly the columns that it writes; the keys of `values` must therefore be column names
// of organizations.
Task<> write(QString institutionId, QJsonObject values)
{
    co_await changeRow(backend().from("organizations").select(values.keys().join(',')).eq("id", institutionId), values,
        Texts::tr("actualizar la institución"));
}

// The filter by role keeps other memberships of the same person out of reach. Callers add what
// they select, then read or change the row.
TableQuery adminship(const QString &institutionId, const QString &userId)
{
    return backend()
        .from("organization_members")
        .eq("organization_id", institutionId)
        .eq("user_id", userId)
        .eq("role", adminRole);
}
}

QString InstitutionAdmin::joinedDay() const
{
    return formatLocalDate(joinedAt);
}

QString InstitutionDetail::title() const
{
    return shownName(name);
}

bool InstitutionDetail::runsPlatform() const
{
    return isOperatorPlanCode(planCode);
}

int InstitutionDetail::activeAdmins() const
{
    return std::ranges::count(admins, true, &InstitutionAdmin::active);
}

// Counts only the others: with A active and B inactive it is true for A and false for B. It goes
// by the loaded list, so deactivateInstitutionAdmin asks the backend again.
bool InstitutionDetail::isLastAdmin(const QString &userId) const
{
    return std::ranges::none_of(admins, [&](const InstitutionAdmin &admin) { return admin.active && admin.id != userId; });
}

Task<InstitutionDetail> loadInstitutionDetail(QString institutionId)
{
    const Task<> allowed = requireOperator();
    const auto view = backend().call("get_organization_admin_view", {{"p_org_id", institutionId}});
    const auto admins = backend()
                            .from("organization_members")
                            .select("user_id,joined_at,is_active,profiles:user_id(email,full_name)")
                            .eq("organization_id", institutionId)
                            .eq("role", adminRole)
                            .order("joined_at")
                            .rows();
    // A refusal has to come out before either answer is looked at.
    co_await allowed;
    const QJsonArray rows = (co_await view).toArray();
    // The view answers with a list, which is empty for an unknown id.
    if (rows.isEmpty())
        throw Refusal([] { return Texts::tr("No existe la institución."); });
    InstitutionDetail detail = parseInstitution(rows.first().toObject());
    // Administrators aren't part of the view's row; they come from their own query, inactive ones
    // included, in order of joining.
    detail.admins = parseRows(co_await admins, parseAdmin);
    co_return detail;
}

Task<> updateInstitution(QString institutionId, QHash<QString, QString> texts)
{
    co_await requireOperator();
    QJsonObject values;
    // A blank name is written as an empty text, whereas the other columns go through orNull.
    // Columns that the caller leaves out keep their value.
    for (const auto &[column, text] : texts.asKeyValueRange())
        values[column] = column == "name" ? QJsonValue(text.trimmed()) : orNull(text.trimmed());
    if (!values.isEmpty())
        co_await write(institutionId, values);
}

Task<bool> changeInstitutionPlan(QString institutionId, QString before, QString planCode)
{
    co_await requireOperator();
    // Checked before the catalogue, so that this plan gets its own explanation whether or not the
    // catalogue lists it.
    if (isOperatorPlanCode(planCode)) {
        throw Refusal([] {
            return Texts::tr("El plan Operadora no se puede asignar desde acá. Este plan es exclusivo de la "
                             "operadora de la plataforma y se asigna desde la base de datos.");
        });
    }
    // An empty code means no plan and isn't looked up in the catalogue.
    if (!planCode.isEmpty())
        co_await requirePlatformPlan(planCode);
    const QString now = co_await planOf(institutionId);
    if (isOperatorPlanCode(now))
        throw Refusal([] { return Texts::tr("El plan Operadora no se puede modificar desde acá."); });
    // Say the plan is to go from A to B. If it is B by now, nothing is written and the answer is
    // true; if it is C, somebody else changed it, C stays and the answer is false. Only while it
    // is still A does the write below happen.
    if (now == planCode || now != before)
        co_return now == planCode;
    // Without the tier an institution of before would keep the plan that it names.
    co_await write(institutionId,
        planCode.isEmpty() ? QJsonObject{{"plan_code", QJsonValue::Null}, {"plan", "none"}}
                           : QJsonObject{{"plan_code", planCode}});
    co_return true;
}

Task<> requirePlatformPlan(QString planCode)
{
    const QList<PlatformPlan> plans = co_await shared<PlatformPlanCatalogue>().loadPlans();
    // The code has to match exactly. The refusal copies it, since its text may be made after this
    // coroutine has ended.
    if (std::ranges::find(plans, planCode, &PlatformPlan::code) == plans.end())
        throw Refusal([planCode] { return Texts::tr("Plan code inválido: %1").arg(planCode); });
}

// Three cases: without a membership as administrator one is inserted, an inactive one is switched
// on again and keeps its joined_at, and an active one is left alone.
Task<> assignInstitutionAdmin(QString institutionId, QString userId)
{
    co_await requireOperator();
    const auto before = co_await adminship(institutionId, userId).select("is_active").maybeRow();
    if (!before) {
        // Asks only whether the row exists, whatever its is_active, because that is what the
        // insert brings about.
        const auto isThere = [=]() -> Task<bool> {
            co_return (co_await adminship(institutionId, userId).select("is_active").maybeRow()).has_value();
        };
        const auto send = [=]() -> Task<> {
            co_await backend()
                .from("organization_members")
                .insert(QJsonObject{{"organization_id", institutionId}, {"user_id", userId}, {"role", adminRole},
                    {"is_active", true}, {"joined_at", Clock::now().toUTC().toString(Qt::ISODateWithMs)}});
        };
        // The key names both institution and person, so different assignments don't share one.
        co_await detached::decideOnce("admin " + institutionId + ' ' + userId, send, isThere);
    } else if (!before->value("is_active").toBool()) {
        co_await changeRow(
            adminship(institutionId, userId).select("is_active"), {{"is_active", true}}, Texts::tr("reactivar al admin"));
    }
}

Task<> deactivateInstitutionAdmin(QString institutionId, QString userId, bool evenTheLast)
{
    co_await requireOperator();
    // One row is enough, since it only matters whether another active administrator remains.
    const QJsonArray others = co_await backend()
                                  .from("organization_members")
                                  .select("user_id")
                                  .eq("organization_id", institutionId)
                                  .neq("user_id", userId)
                                  .eq("role", adminRole)
                                  .eq("is_active", true)
                                  .limit(1)
                                  .rows();
    // evenTheLast has no say here: an institution with the operator's plan is refused whenever
    // nobody else is left. The plan is read only in that case.
    if (others.isEmpty() && isOperatorPlanCode(co_await planOf(institutionId))) {
        throw Refusal([] { return Texts::tr("No podés dejar una operadora sin admin — opera la plataforma, no la consume."); });
    }
    // The screen may have shown another administrator who has been removed since, so the caller
    // has to have agreed to losing the last one.
    if (others.isEmpty() && !evenTheLast) {
        throw Refusal([] {
            return Texts::tr(
                "Mientras tanto quedó como el último admin activo: sin esta persona, la institución no tiene quién la administre.");
        });
    }
    // Keeps the row with is_active false, which lets assignInstitutionAdmin bring the person back
    // later.
    co_await changeRow(
        adminship(institutionId, userId).select("is_active"), {{"is_active", false}}, Texts::tr("desvincular al admin"));
}

Task<ProfileMatch> findProfileByEmail(QString email)
{
    co_await requireOperator();
    const QString wanted = email.trimmed();
    // A text without @ can't be an address, so it finds nobody without a query.
    if (!wanted.contains('@'))
        co_return {};
    const auto profiles = [] { return backend().from("profiles").select("id,email,full_name"); };
    // Tries the address as typed and in small letters before the wider search.
    QJsonArray rows = co_await profiles().in("email", {wanted, wanted.toLower()}).rows();
    if (rows.isEmpty()) // one that was stored with capitals; it may end many others, of which only some are answered
        rows = co_await profiles().contains("email", wanted).rows();
    for (const QJsonValue row : rows) {
        // The wider search also brings longer addresses, such as one for mariana when ana is
        // wanted; only equality apart from capitals counts.
        if (row["email"].toString().compare(wanted, Qt::CaseInsensitive) == 0)
            co_return {row["id"].toString(), row["email"].toString(), shownName(row["full_name"].toString())};
    }
    co_return {};
}
