/*
 * Looks up the institutions of one user, with roles and payment state, and picks the one that the
 * user works in. start() and refresh() run m_lookUp, which gets an Answer from ask() and hands it
 * to show(). ask() changes no member, so check() can call it too and compare before it refreshes.
 * An operator gets the list of all institutions, with roles where there is a membership. While the
 * current institution is unpaid and the user is its staff, a timer calls check() every 20 seconds.
 */
#include "institutioncontextstore.h"

#include "allrows.h"
#include "backendclient.h"
#include "billing.h"
#include "ornothing.h"

static UserInstitution parseInstitution(const QJsonValue &row)
{
    // A missing is_active counts as active; only an explicit false closes the institution.
    return {
        .id = row["id"].toString(),
        .name = row["name"].toString(),
        .plan = row["plan"].toString(),
        .planCode = row["plan_code"].toString(),
        .active = row["is_active"].toBool(true),
    };
}

QList<UserInstitution> parseMemberships(const QJsonArray &rows)
{
    QList<UserInstitution> institutions;
    for (const QJsonValue &row : rows) {
        const UserInstitution institution = parseInstitution(row["organizations"]);
        // A row that comes without its institution gives an empty id and is left out.
        if (institution.id.isEmpty())
            continue;
        // Two rows for the same institution, as instructor and as coordinator, become one entry
        // with both roles, at the place of the first row.
        auto known = std::find_if(institutions.begin(), institutions.end(), [&](auto &one) { return one.id == institution.id; });
        if (known == institutions.end())
            known = institutions.insert(institutions.end(), institution);
        known->roles.append(row["role"].toString());
    }
    return institutions;
}

static QList<UserInstitution> allWithRoles(const QJsonArray &rows, const QList<UserInstitution> &memberships)
{
    QList<UserInstitution> institutions;
    for (const QJsonValue &row : rows) {
        institutions.append(parseInstitution(row));
        for (const UserInstitution &membership : memberships) {
            if (membership.id == institutions.last().id)
                institutions.last().roles = membership.roles;
        }
    }
    return institutions;
}

struct InstitutionContextStore::Answer {
    bool isOperator = false;
    QString intendedRole;
    QList<UserInstitution> institutions;
};

static bool isStaffOf(const UserInstitution &institution)
{
    return institution.roles.contains("org_admin") || institution.roles.contains("coordinator");
}

/// What can't be read keeps nobody out: then it stays as it was known.
static Task<bool> isUnpaid(UserInstitution institution)
{
    // Staff come first, so a coordinator who also teaches is judged by the billing status.
    if (isStaffOf(institution)) {
        const auto billing = co_await unlessItFails("BILLING", "org_billing_status", loadBillingStatus(institution.id));
        co_return billing ? billing->suspended : institution.unpaid;
    }
    // Who doesn't teach there isn't concerned, and an inactive institution admits nobody anyway,
    // so neither costs a call.
    if (!institution.active || !institution.roles.contains("instructor"))
        co_return false;
    // Only staff may read how an institution pays. Whoever teaches is told where the service is suspended.
    auto answer = backend().call("my_suspended_institutions", {{"p_role", "teacher"}});
    const auto suspended = co_await unlessItFails("BILLING", "my_suspended_institutions", std::move(answer));
    const auto isMeant = [&institution](const QJsonValue &row) { return row["organization_id"] == institution.id; };
    co_return suspended ? std::ranges::any_of(suspended->toArray(), isMeant) : institution.unpaid;
}

Task<InstitutionContextStore::Answer> InstitutionContextStore::ask(QString userId, QList<UserInstitution> known)
{
    static const QString columns = "id,name,plan,plan_code,is_active";
    auto profile = backend().from("profiles").select("is_master,intended_role").eq("id", userId).maybeRow();
    auto memberships = backend()
                           .from("organization_members")
                           .select("role,organizations(" + columns + ')')
                           .eq("user_id", userId)
                           .eq("is_active", true)
                           .order("joined_at")
                           .rows();
    const QJsonObject flags = (co_await profile).value_or(QJsonObject());
    Answer answer{flags["is_master"].toBool(), flags["intended_role"].toString(), parseMemberships(co_await memberships)};
    std::vector<Task<bool>> unpaid; // they are asked for together
    for (UserInstitution &institution : answer.institutions) {
        // The last known value is set before isUnpaid() gets its copy, because that is what it
        // falls back on when its call fails.
        const auto before = std::ranges::find(known, institution.id, &UserInstitution::id);
        institution.unpaid = before != known.end() && before->unpaid;
        unpaid.push_back(isUnpaid(institution));
    }
    // The tasks were added in the order of the institutions, so index i pairs them. The operator's
    // longer list may replace these only afterwards.
    for (size_t i = 0; i < unpaid.size(); ++i)
        answer.institutions[i].unpaid = co_await unpaid[i];
    if (answer.isOperator) {
        const QJsonArray rows = co_await allRows(backend().from("organizations").select(columns), {"name", "id"});
        answer.institutions = allWithRoles(rows, answer.institutions);
    }
    co_return answer;
}

/// Where the user is an administrator, else a coordinator, rather where it isn't suspended; else the first one.
static UserInstitution firstChoice(const QList<UserInstitution> &institutions)
{
    const auto weight = [](const UserInstitution &one) {
        // An administrator's institution weighs 4 and a coordinator's 2, with 1 more where it is
        // active and paid: 5, 4, 3 or 2, and 0 without a staff role. A suspended one that the user
        // administers (4) thus still beats a running one that they coordinate (3). Among equals
        // max_element() gives the first.
        return isStaffOf(one) ? 2 + 2 * one.roles.contains("org_admin") + (one.active && !one.unpaid) : 0;
    };
    const auto best = std::ranges::max_element(institutions, {}, weight);
    return best == institutions.end() ? UserInstitution() : *best;
}

InstitutionContextStore::InstitutionContextStore()
    : m_lookUp(this, [this] { return ask(m_userId, m_institutions); }, [this](const Answer &answer) { show(answer); })
{
    connect(&m_lookUp, &LookUp::succeeded, this, &InstitutionContextStore::institutionsChanged);
    m_paymentCheck.setInterval(std::chrono::seconds(20)); // they pay in the browser, or a colleague does
    connect(&m_paymentCheck, &QTimer::timeout, this, [this] { runDetached(check()); });
    // Judged anew at each change, so selecting a paid institution stops the timer.
    connect(this, &UserStore::changed, this, [this] {
        if (m_current.unpaid && isStaffOf(m_current))
            m_paymentCheck.start();
        else
            m_paymentCheck.stop();
    });
}

Task<> InstitutionContextStore::start(QString userId)
{
    if (userId.isEmpty())
        co_return;
    // For the same user without a failure this only awaits m_loading, whether it still runs or has
    // ended. Otherwise m_userId is set after stop(), so that a clear() on the way can't wipe the
    // new id.
    if (userId != m_userId || !failure().isEmpty()) {
        stop();
        m_userId = userId;
        m_loading = m_lookUp.run();
    }
    co_await m_loading;
}

Task<> InstitutionContextStore::refresh()
{
    if (m_userId.isEmpty())
        co_return;
    m_loading = m_lookUp.run();
    co_await m_loading;
}

Task<> InstitutionContextStore::check()
{
    const QString userId = m_userId;
    if (userId.isEmpty() || m_isOperator) // theirs are all there are
        co_return;
    const Answer now = co_await whileShown(ask(userId, m_institutions));
    // The user may have changed while ask() waited; then the answer is somebody else's and is
    // dropped. The comparison includes unpaid, so a payment counts as a difference.
    if (userId == m_userId && now.institutions != m_institutions)
        co_await refresh();
}

void InstitutionContextStore::show(const Answer &answer)
{
    m_isOperator = answer.isOperator;
    m_intendedRole = answer.intendedRole;
    m_institutions = answer.institutions;
    // Taken from the new list by its id, so that roles and payment state are fresh; it becomes
    // empty when the institution is gone.
    m_current = find(m_current.id);
    if (m_isOperator || isStaffOf(m_current))
        return;
    // Also once somebody has become staff elsewhere, or is no longer where they worked.
    const UserInstitution first = firstChoice(answer.institutions);
    // An instructor at A who becomes coordinator at B is moved from A to B; somebody who is staff
    // nowhere stays at A.
    if (m_current.id.isEmpty() || isStaffOf(first))
        m_current = first;
}

UserInstitution InstitutionContextStore::find(const QString &id) const
{
    for (const UserInstitution &institution : all()) {
        if (institution.id == id)
            return institution;
    }
    return {};
}

QStringList InstitutionContextStore::administered() const
{
    QStringList ids;
    for (const UserInstitution &institution : all()) {
        if (isStaffOf(institution))
            ids.append(institution.id);
    }
    return ids;
}

InstitutionContextStore::PlanAccess InstitutionContextStore::planAccessOf(const QList<UserInstitution> &institutions)
{
    PlanAccess access = NoPlan;
    for (const UserInstitution &institution : institutions) {
        if (institution.planCode.isEmpty())
            continue;
        // Nothing outranks this, so the search ends here. InstitutionsPlan only waits for a better
        // one: teaching at A with a plan and administering B with one gives OwnPlan, in either
        // order.
        if (institution.roles.contains("org_admin"))
            return OwnPlan;
        if (institution.roles.contains("instructor") || institution.roles.contains("coordinator"))
            access = InstitutionsPlan;
    }
    return access;
}

void InstitutionContextStore::select(const QString &id)
{
    // An id that isn't in the list leaves no institution selected.
    m_current = find(id);
    Q_EMIT changed();
}

void InstitutionContextStore::clear()
{
    m_userId.clear();
    m_institutions.clear();
    // Without an id left over, show() makes a first choice for the next user instead of looking
    // for this one's.
    m_current = {};
    m_isOperator = false;
    m_intendedRole.clear();
}

#include "moc_institutioncontextstore.cpp"
