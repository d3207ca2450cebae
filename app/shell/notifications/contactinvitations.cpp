/*
 * Fetches the offers of institutions to take on the signed-in person as a student, and sends back
 * the yes or no. answerContactInvitation does the sending, for the panel here and for the
 * notification inbox alike: it calls the backend and, on success, emits
 * MembershipChanges::changed. The panel listens to that signal and reads its list again, so an
 * answer given from a notification also updates an open panel. While an answer is under way its id
 * stays in m_busyIds, which blocks a second one.
 */
#include "contactinvitations.h"

#include "dates.h"
#include "fields.h"
#include "flowuser.h"
#include "membershipchanges.h"
#include "once.h"
#include "ornothing.h"
#include "refusedanswer.h"
#include "rolecontext.h"
#include "snackbars.h"

QString ContactInvitation::expiryDate() const
{
    return expiresAt.isValid() ? formatLocalDate(expiresAt) : QString();
}

// Reads rows of the backend's list as well as the payload of a notification, so both have to use
// these three keys. A name of blanks alone counts as missing and gets the general wording.
ContactInvitation parseContactInvitation(const QJsonObject &row)
{
    const QString name = textOf(row["organization_name"]).trimmed();
    return {
        .id = textOf(row["contact_id"]),
        .institutionName = name.isEmpty() ? StudentInvitationsPanelState::tr("Una institución") : name,
        .expiresAt = parseTimestamp(row["expires_at"]),
    };
}

Task<QList<ContactInvitation>> loadMyContactInvitations()
{
    // Created before the wait and checked after it, ahead of any use of the rows.
    const FlowUser user;
    const QJsonValue answer = co_await backend().call("my_contact_invitations");
    user.check();
    QList<ContactInvitation> invitations;
    for (const QJsonValue &row : answer.toArray())
        invitations.append(parseContactInvitation(row.toObject()));
    co_return invitations;
}

// QT_TRANSLATE_NOOP just marks the texts for extraction and leaves them untranslated. The lookup
// at run time needs the same context, which is why the class name is also handed over as the first
// argument.
static const RefusalTexts refusals{"StudentInvitationsPanelState",
    {
        {"PT402",
            QT_TRANSLATE_NOOP("StudentInvitationsPanelState",
                "La institución no tiene lugar para sumar alumnos en este momento. Avisale y probá de nuevo más tarde.")},
        {"invitation_not_found",
            QT_TRANSLATE_NOOP(
                "StudentInvitationsPanelState", "La invitación ya no está vigente: venció o la institución la retiró.")},
        {"email_not_confirmed", QT_TRANSLATE_NOOP("StudentInvitationsPanelState", "Primero confirmá tu email.")},
        {"not_authenticated", QT_TRANSLATE_NOOP("StudentInvitationsPanelState", "Tu sesión venció. Volvé a ingresar.")},
    },
    QT_TRANSLATE_NOOP("StudentInvitationsPanelState", "No se pudo completar. Probá de nuevo.")};

// The invitation is taken by value because the coroutine still uses it after its waits, when the
// caller's object may be gone.
Task<bool> answerContactInvitation(ContactInvitation invitation, bool accepted)
{
    const FlowUser user;
    const char *procedure = accepted ? "accept_contact_invitation" : "decline_contact_invitation";
    const auto send = [&]() -> Task<> { co_await backend().call(procedure, {{"p_contact_id", invitation.id}}); };
    const auto isOpen = [&]() -> Task<QJsonValue> {
        const QList<ContactInvitation> open = co_await loadMyContactInvitations();
        co_return std::ranges::find(open, invitation.id, &ContactInvitation::id) != open.end();
    };
    // One that had expired or was withdrawn before is gone as well.
    const auto isDone = [](const QJsonValue &before, const QJsonValue &now) { return before.toBool() && !now.toBool(); };
    try {
        // The key joins procedure and id, so accepting and declining one invitation are told
        // apart. isDone compares two readings of isOpen: true then false counts as done, false
        // then false does not.
        co_await detached::onceSince(procedure + invitation.id, isOpen, send, isDone);
    } catch (const BackendError &error) {
        snackBars().show(refusals.textFor(error), SnackBars::Error);
        co_return false;
    }
    if (accepted) { // whoever had switched the role off needs it now
        // The filter on false means that a profile with the role already on is not written to. The
        // id is the one held since the start of the flow.
        auto profile = backend().from("profiles").select("id").eq("id", user.id);
        co_await unlessItFails(
            "ROLES", "student_role_enabled", profile.eq("student_role_enabled", false).update({{"student_role_enabled", true}}));
    }
    user.check();
    // Emitted after a refusal too, since the invitation leaves the list either way.
    Q_EMIT shared<MembershipChanges>().changed();
    // Relies on the order of the roles: one above Student gets the hint to switch, as the courses
    // are found under the student role.
    const bool worksNow = shared<RoleContext>().activeRole() > Roles::Student;
    const QString joined = worksNow
        ? StudentInvitationsPanelState::tr("Ya sos alumno de %1. Para estudiar, elegí arriba el rol Alumno.")
        : StudentInvitationsPanelState::tr("Ya sos alumno de %1.");
    snackBars().show(
        accepted ? joined.arg(invitation.institutionName) : StudentInvitationsPanelState::tr("Rechazaste la invitación."));
    co_return true;
}

StudentInvitationsPanelState::StudentInvitationsPanelState()
{
    // Connected before the first reading, and with this as the receiver, so Qt ends the connection
    // with the panel.
    connect(&shared<MembershipChanges>(), &MembershipChanges::changed, this, &StudentInvitationsPanelState::reload);
    reload();
}

void StudentInvitationsPanelState::reload()
{
    read(m_reading, loadMyContactInvitations(),
        [this](const QList<ContactInvitation> &invitations) { m_invitations.set(invitations); });
}

Task<> StudentInvitationsPanelState::send(ContactInvitation invitation, bool accepted)
{
    if (m_busyIds.contains(invitation.id))
        co_return;
    m_busyIds.append(invitation.id);
    Q_EMIT changed();
    // On success MembershipChanges has already started a reload by the time this resumes. That
    // reading may still be on its way, hence the removal by hand below.
    const bool answered = co_await whileShown(answerContactInvitation(invitation, accepted));
    m_busyIds.removeOne(invitation.id);
    if (answered) { // nobody can answer it again until the list is read anew
        QList<ContactInvitation> left = m_invitations.all();
        left.removeIf([&invitation](const ContactInvitation &other) { return other.id == invitation.id; });
        m_invitations.set(left);
    }
    Q_EMIT changed();
    // A successful answer has had its reload through the signal; a failed one emits nothing, so it
    // is asked for here.
    if (!answered) // it may be gone
        reload();
}

#include "moc_contactinvitations.cpp"
