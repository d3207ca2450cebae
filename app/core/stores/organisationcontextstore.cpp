/*
 * Finds out which institutions the user belongs to and with which roles, and keeps one of them as
 * the current one. start() and refresh() run the look-up, in which ask() fetches an answer and
 * show() stores it; its success is passed on as organisationsChanged. The attempt takes its user
 * from m_userId, which therefore has to be set before run(). The choice of the current institution
 * outlasts a refresh, as show() finds it again by its id.
 */
#include "organisationcontextstore.h"

#include "backendclient.h"

static UserOrganisation parseOrganisation(const QJsonValue &row)
{
    return {
        .id = row["id"].toString(),
        .name = row["name"].toString(),
        .plan = row["plan"].toString(),
        .planCode = row["plan_code"].toString(),
    };
}

// Merges the rows by institution: two rows for the same id, one as instructor and one as
// coordinator, give one entry with both roles. The entries keep the order in which their
// institutions first appear, and a row without an institution's id is passed over.
QList<UserOrganisation> parseMemberships(const QJsonArray &rows)
{
    QList<UserOrganisation> organisations;
    for (const QJsonValue &row : rows) {
        const UserOrganisation organisation = parseOrganisation(row["organizations"]);
        if (organisation.id.isEmpty())
            continue;
        auto known = std::find_if(
            organisations.begin(), organisations.end(), [&](auto &one) { return one.id == organisation.id; });
        // The iterator is taken from insert(), as the old one may no longer be valid once the list
        // has grown.
        if (known == organisations.end())
            known = organisations.insert(organisations.end(), organisation);
        known->roles.append(row["role"].toString());
    }
    return organisations;
}

// Gives an entry for every row, with roles only where the user is a member too; the others keep an
// empty list of roles.
static QList<UserOrganisation> allWithRoles(const QJsonArray &rows, const QList<UserOrganisation> &memberships)
{
    QList<UserOrganisation> organisations;
    for (const QJsonValue &row : rows) {
        organisations.append(parseOrganisation(row));
        for (const UserOrganisation &membership : memberships) {
            if (membership.id == organisations.last().id)
                organisations.last().roles = membership.roles;
        }
    }
    return organisations;
}

struct OrganisationContextStore::Answer {
    bool isOperator = false;
    QString intendedRole;
    QList<UserOrganisation> organisations;
};

// The id is taken by value, since the coroutine goes on after the call while clear() or start()
// may change m_userId.
Task<OrganisationContextStore::Answer> OrganisationContextStore::ask(QString userId)
{
    static const QString columns = "id,name,plan,plan_code";
    auto profile = backend().from("profiles").select("is_master,intended_role").eq("id", userId).maybeRow();
    auto memberships = backend()
                           .from("organization_members")
                           .select("role,organizations(" + columns + ')')
                           .eq("user_id", userId)
                           .eq("is_active", true)
                           .order("joined_at")
                           .rows();
    // A user without a profile row is no operator and has no intended role.
    const QJsonObject flags = (co_await profile).value_or(QJsonObject());
    Answer answer{flags["is_master"].toBool(), flags["intended_role"].toString(), parseMemberships(co_await memberships)};
    // An operator's list is widened from their memberships to whatever institutions the table
    // gives them, and the memberships then serve only to fill in the roles.
    if (answer.isOperator) {
        const QJsonArray rows = co_await backend().from("organizations").select(columns).order("name").rows();
        answer.organisations = allWithRoles(rows, answer.organisations);
    }
    co_return answer;
}

/// Where the user is an administrator, else the first one.
static UserOrganisation firstChoice(const QList<UserOrganisation> &organisations)
{
    const auto administered = std::find_if(
        organisations.begin(), organisations.end(), [](auto &one) { return one.roles.contains("org_admin"); });
    // value(0) gives an empty institution when the list is empty, where first() must not be
    // called.
    return administered == organisations.end() ? organisations.value(0) : *administered;
}

OrganisationContextStore::OrganisationContextStore()
    : m_lookUp(this, [this] { return ask(m_userId); }, [this](const Answer &answer) { show(answer); })
{
    connect(&m_lookUp, &LookUp::succeeded, this, &OrganisationContextStore::organisationsChanged);
}

// A repeated start for the same user reads nothing new but waits for the attempt kept in
// m_loading. Another user, or a failure of the last attempt, begins a new one.
Task<> OrganisationContextStore::start(QString userId)
{
    if (userId.isEmpty())
        co_return;
    if (userId != m_userId || !failure().isEmpty()) {
        stop();
        m_userId = userId;
        m_loading = m_lookUp.run();
    }
    co_await m_loading;
}

Task<> OrganisationContextStore::refresh()
{
    if (m_userId.isEmpty())
        co_return;
    m_loading = m_lookUp.run();
    co_await m_loading;
}

void OrganisationContextStore::show(const Answer &answer)
{
    m_isOperator = answer.isOperator;
    m_intendedRole = answer.intendedRole;
    m_organisations.set(answer.organisations);
    // The chosen institution is looked up anew, so that its name, plan and roles are those of this
    // answer; if it is no longer listed, the current one becomes empty. An operator gets no first
    // choice and starts without a current institution.
    if (!m_current.id.isEmpty())
        m_current = find(m_current.id);
    else if (!m_isOperator)
        m_current = firstChoice(answer.organisations);
}

UserOrganisation OrganisationContextStore::find(const QString &id) const
{
    for (const UserOrganisation &organisation : all()) {
        if (organisation.id == id)
            return organisation;
    }
    return {};
}

// Coordinators count here as well, whereas firstChoice() looks for org_admin alone.
QStringList OrganisationContextStore::administered() const
{
    QStringList ids;
    for (const UserOrganisation &organisation : all()) {
        if (organisation.roles.contains("org_admin") || organisation.roles.contains("coordinator"))
            ids.append(organisation.id);
    }
    return ids;
}

// Gives the best access over all institutions with a plan code. OwnPlan ends the search, while
// InstitutionsPlan is only noted, because a later entry may still be better: a coordinator of one
// institution who is org_admin of the next gets OwnPlan, in either order.
OrganisationContextStore::PlanAccess OrganisationContextStore::planAccessOf(const QList<UserOrganisation> &organisations)
{
    PlanAccess access = NoPlan;
    for (const UserOrganisation &organisation : organisations) {
        if (organisation.planCode.isEmpty())
            continue;
        if (organisation.roles.contains("org_admin"))
            return OwnPlan;
        if (organisation.roles.contains("instructor") || organisation.roles.contains("coordinator"))
            access = InstitutionsPlan;
    }
    return access;
}

// An id that isn't in the list leaves no institution selected.
void OrganisationContextStore::select(const QString &id)
{
    m_current = find(id);
    Q_EMIT changed();
}

void OrganisationContextStore::clear()
{
    m_userId.clear();
    m_organisations.set({});
    m_current = {};
    m_isOperator = false;
    m_intendedRole.clear();
}
