/*
 * Lists the person's roles as rows, turns them on and off and stores the one to begin in. m_roles
 * is the source of everything shown: update() rebuilds the rows from it and tells of the change.
 * turnRole() and saveDefault() work alike: they start the write, put the new value into m_roles at
 * once, and settle it after the answer. A role that was turned off may also take the default with
 * it, which moveDefault() then replaces.
 */
#include "rolescard.h"

#include "applocalecontroller.h"
#include "backendclient.h"
#include "navigator.h"
#include "once.h"
#include "rolecontext.h"
#include "snackbars.h"

// Meant for the two kinds that are switched in the profile itself. turnRole() leaves before
// writing for NewInstructor and Institution, which would otherwise get the student column.
static const char *enabledColumn(const RoleRow &row)
{
    return row.kind == RoleRow::Instructor ? "instructor_role_enabled" : "student_role_enabled";
}

QList<RoleRow> roleRows(const RoleRecords &roles)
{
    QList<RoleRow> rows;
    // The id is the kind's number, so the student row is "2"; membership rows replace it below.
    // The reference that is returned holds only until the next row is added.
    const auto add = [&rows](RoleRow::Kind kind, Role role, bool on = false) -> RoleRow & {
        return rows.emplaceBack(
            RoleRow{.kind = kind, .id = QString::number(kind), .name = RoleContext::nameOf(role), .on = on, .role = role});
    };
    bool teaches = false;
    bool administers = false;
    for (const QJsonValue &membership : roles.memberships) {
        const std::optional<Role> role = parseRoleCode(membership["role"].toString());
        // Unknown codes are skipped, and so are student memberships, as the student role has a row
        // of its own below.
        if (!role || role == Roles::Student)
            continue;
        teaches |= role == Roles::Instructor;
        administers |= role == Roles::InstitutionAdmin;
        RoleRow &row = add(RoleRow::Membership, *role, membership["is_role_active"].toBool());
        row.institution = membership["organizations"]["name"].toString();
        row.institutionId = membership["organization_id"].toString();
        // Institution and role together, because one person can hold several roles in the same
        // institution. The id stays the same across rebuilds, which m_turning relies on.
        row.id = row.institutionId + ':' + roleCode(*role);
    }
    // Somebody unregistered is offered the registration. Somebody registered gets a switch of
    // their own only while no membership is for teaching; otherwise the membership rows do that. A
    // missing column counts as on.
    if (!roles.registeredInstructor)
        add(RoleRow::NewInstructor, Roles::Instructor);
    else if (!teaches)
        add(RoleRow::Instructor, Roles::Instructor, roles.profile["instructor_role_enabled"].toBool(true));
    add(RoleRow::Student, Roles::Student, roles.student && roles.profile["student_role_enabled"].toBool(true)).possible =
        roles.student;
    add(RoleRow::Institution, Roles::InstitutionAdmin).another = administers;
    return rows;
}

static QList<Role> usableRoles(const RoleRecords &roles)
{
    return decideUserRoles(roles).available;
}

QList<Role> defaultRoleChoices(const RoleRecords &roles)
{
    QList<Role> choices = usableRoles(roles);
    // The fixed order lets an index mean the same role in defaultChoices(), defaultIndex() and
    // changeDefault().
    std::sort(choices.begin(), choices.end(), [](Role a, Role b) { return roleCode(a) < roleCode(b); });
    return choices;
}

QString institutionWithoutPlan(const RoleRecords &roles)
{
    for (const QJsonValue &membership : roles.memberships) {
        const QJsonValue institution = membership["organizations"];
        if (membership["role"] == QJsonValue("org_admin") && institution["plan_code"].toString().trimmed().isEmpty())
            return institution["name"].toString();
    }
    return {};
}

RolesCardState::RolesCardState()
{
    // The rows hold names already translated, so another language means building them again.
    connect(&shared<AppLocaleController>(), &AppLocaleController::changed, this, &RolesCardState::update);
}

void RolesCardState::setStored(const RoleRecords &roles)
{
    m_roles = roles;
    update();
}

void RolesCardState::update()
{
    QList<RoleRow> rows = roleRows(m_roles);
    // Fresh rows know nothing of writes under way, so that is put back from m_turning. An id seen
    // for the first time gets an idle entry.
    for (RoleRow &row : rows)
        row.saving = m_turning[row.id].busy;
    m_rows.set(rows);
    Q_EMIT changed();
}

QStringList RolesCardState::defaultChoices() const
{
    QStringList names;
    for (const Role role : defaultRoleChoices(m_roles))
        names.append(RoleContext::nameOf(role));
    return names;
}

int RolesCardState::defaultIndex() const
{
    const std::optional<Role> role = parseRoleCode(m_roles.profile.value("default_role").toString());
    // indexOf() gives -1 as well when the stored role is no longer among the choices.
    return role ? int(defaultRoleChoices(m_roles).indexOf(*role)) : -1;
}

void RolesCardState::apply(const RoleRow &row, bool on)
{
    if (row.kind == RoleRow::Membership) {
        for (QJsonValueRef membership : m_roles.memberships) {
            // toObject() makes a copy, so the changed object has to be assigned back to the array.
            QJsonObject changed = membership.toObject();
            if (changed.value("organization_id").toString() == row.institutionId &&
                changed.value("role").toString() == roleCode(row.role)) {
                changed["is_role_active"] = on;
                membership = changed;
            }
        }
    } else {
        m_roles.profile[QLatin1String(enabledColumn(row))] = on;
    }
}

static Task<> writeRole(RoleRow row, bool on)
{
    if (row.kind == RoleRow::Membership) {
        const auto send = [&]() -> Task<> {
            co_await backend().call(
                "set_my_role_active", {{"p_org_id", row.institutionId}, {"p_role", roleCode(row.role)}, {"p_active", on}});
        };
        // Asks whether the wanted state is already stored, which settles the matter when the
        // answer to the call was lost.
        const auto isSet = [&]() -> Task<bool> {
            auto membership = backend().from("organization_members").select("is_role_active");
            membership.eq("user_id", backend().currentUserId()).eq("organization_id", row.institutionId);
            co_return (co_await membership.eq("role", roleCode(row.role)).row())["is_role_active"] == QJsonValue(on);
        };
        co_return co_await detached::once("role " + row.id, send, isSet);
    }
    auto profile = backend().from("profiles").select("id").eq("id", backend().currentUserId());
    co_await changeRow(profile, {{enabledColumn(row), on}}, RolesCardState::tr("actualizar el rol %1").arg(row.name));
}

static QString roleErrorText(const std::exception &error)
{
    return says(error, "last_role_locked") ? RolesCardState::tr("No podés desactivar tu último rol activo.")
                                           : RolesCardState::tr("No se pudo actualizar el rol: %1").arg(errorUserText(error));
}

Task<> RolesCardState::turnRole(QString id, bool on)
{
    const QList<RoleRow> &rows = m_rows.all();
    const auto found = std::ranges::find(rows, id, &RoleRow::id);
    // Leaves out unknown ids, rows still being saved and switches that already stand as asked.
    if (found == rows.end() || found->saving || found->on == on)
        co_return;
    // A copy, because update() replaces the rows and `found` would no longer be valid.
    const RoleRow row = *found;
    if (row.kind == RoleRow::NewInstructor)
        co_return Q_EMIT instructorAsked();
    if (row.kind == RoleRow::Institution)
        co_return Q_EMIT institutionAsked();
    if (!on && row.role == shared<RoleContext>().activeRole())
        co_return snackBars().show(tr("No podés desactivar tu rol actual."), SnackBars::Error);

    // This reference lives across the co_await; std::map keeps it valid while update() adds
    // entries for other rows.
    Action &turning = m_turning[id];
    // Started before update(), so that the rebuilt row already shows as saving.
    const auto writing = act(turning, [row, on] { return writeRole(row, on); }, roleErrorText);
    apply(row, on);
    update();
    co_await writing;
    // Going back to !on is right because equal values were turned away above: a failed switch from
    // off to on ends at off.
    const QString failure = turning.failure();
    // Again, since the page may have been read anew meanwhile.
    apply(row, failure.isEmpty() ? on : !on);
    update();
    if (!failure.isEmpty())
        co_return snackBars().show(failure, SnackBars::Error);
    if (!on)
        shared<RoleContext>().giveUp(row.role);
    // Comes before moveDefault(), which reads the active role from the same RoleContext.
    syncSession();
    if (!on)
        co_await moveDefault();
}

/// The home goes on in another role by itself when the one in use is gone.
void RolesCardState::syncSession() const
{
    // An empty list isn't passed on, so the session then keeps the roles it had.
    const QList<Role> roles = usableRoles(m_roles);
    if (!roles.isEmpty())
        shared<RoleContext>().setAvailableRoles(roles);
}

Task<> RolesCardState::changeDefault(int index)
{
    const QList<Role> choices = defaultRoleChoices(m_roles);
    // Ignores an index outside the choices, the role already chosen, and a choice made while
    // another is being saved.
    if (index >= 0 && index < choices.size() && index != defaultIndex() && !m_savingDefault.busy)
        co_await saveDefault(choices[index]);
}

static Task<> writeDefaultRole(Role role)
{
    auto profile = backend().from("profiles").select("id").eq("id", backend().currentUserId());
    co_await changeRow(profile, {{"default_role", roleCode(role)}}, RolesCardState::tr("guardar el rol predeterminado"));
}

static QString defaultRoleErrorText(const std::exception &error)
{
    return RolesCardState::tr("No se pudo actualizar el rol predeterminado: %1").arg(errorUserText(error));
}

Task<bool> RolesCardState::saveDefault(Role role)
{
    // Kept as the raw JSON value, so that a null goes back as null and not as some role.
    const QJsonValue before = m_roles.profile.value("default_role");
    const auto writing = act(m_savingDefault, [role] { return writeDefaultRole(role); }, defaultRoleErrorText);
    m_roles.profile["default_role"] = roleCode(role);
    update();
    co_await writing;
    const QString failure = m_savingDefault.failure();
    // Set again after the wait, since setStored() may have replaced m_roles meanwhile.
    m_roles.profile["default_role"] = failure.isEmpty() ? QJsonValue(roleCode(role)) : before;
    update();
    if (!failure.isEmpty())
        snackBars().show(failure, SnackBars::Error);
    co_return failure.isEmpty();
}

/// Whoever turns off the role that they begin in begins in the one in use.
Task<> RolesCardState::moveDefault()
{
    const Role active = shared<RoleContext>().activeRole();
    const bool hadOne = !m_roles.profile.value("default_role").toString().isEmpty();
    // Acts only when a default was chosen and is no longer to be had. If it was the role just
    // turned off, defaultIndex() is now -1 and the active role takes its place, unless that is
    // Guest or Master.
    if (!hadOne || defaultIndex() >= 0 || active == Roles::Guest || active == Roles::Master)
        co_return;
    if (co_await saveDefault(active))
        snackBars().show(tr("Tu rol predeterminado pasó a %1.").arg(RoleContext::nameOf(active)));
}

Task<> RolesCardState::openForm(QString screen)
{
    // Waits until the form is left, so outdated() makes the reading happen after whatever was done
    // there.
    co_await whileShown(shared<Navigator>().pushAndWait(screen));
    Q_EMIT outdated();
}

#include "moc_rolescard.cpp"
