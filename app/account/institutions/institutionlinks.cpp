/*
 * Gathers an instructor's institutions and membership requests into one result, and carries out
 * what the person does with them. reload() reads everything anew and deals the requests out to
 * three lists. Requesting, cancelling, rejecting and leaving go through perform() and finish(),
 * which show a message and reload after success. Accepting takes a way of its own, but shares
 * m_acting with them.
 */
#include "institutionlinks.h"

#include "dates.h"
#include "fields.h"
#include "flowuser.h"
#include "institutioninvitations.h"
#include "membershipchanges.h"
#include "snackbars.h"

static Task<InstitutionLinks> loadInstitutionLinks()
{
    const FlowUser user;
    // With nobody signed in the result is empty and the backend isn't asked.
    if (user.id.isEmpty())
        co_return {};
    auto members = backend()
                       .from("organization_members")
                       .select("organization_id, joined_at, organizations(name, logo_url, logo_light_url, logo_dark_url)")
                       .eq("user_id", user.id)
                       .eq("role", "instructor")
                       .eq("is_active", true)
                       .order("joined_at")
                       .rows();
    auto courses = backend()
                       .from("courses")
                       .select("organization_id, organizations(name, logo_url, logo_light_url, logo_dark_url)")
                       .eq("assigned_instructor_id", user.id)
                       .eq("lifecycle_state", "active")
                       .notNull("organization_id")
                       .rows();
    // All three requests are created before the first one is awaited below.
    auto requests = loadMyMembershipRequests();

    InstitutionLinks links;
    QSet<QString> memberOf;
    for (const QJsonValue &row : co_await members) {
        const QString id = textOf(row["organization_id"]);
        // A row without an id or its institution is left out, and isn't noted in memberOf either.
        if (id.isEmpty() || !row["organizations"].isObject())
            continue;
        InstitutionEntry institution = parseInstitutionEntry(id, row["organizations"].toObject());
        institution.isMember = true;
        institution.joinedAt = parseTimestamp(row["joined_at"]);
        links.institutions.append(institution);
        memberOf.insert(id);
    }
    QMap<QString, InstitutionEntry> teachingOnly;
    for (const QJsonValue &row : co_await courses) {
        const QString id = textOf(row["organization_id"]);
        // Members are read first, so an institution where the person both belongs and teaches is
        // listed once, as a membership.
        if (memberOf.contains(id))
            continue;
        // The next line replaces the whole entry, count included, so the count is saved first.
        // Three courses of one institution give 0 + 1, 1 + 1 and 2 + 1. An id not seen yet yields
        // a default entry with 0.
        const int before = teachingOnly.value(id).courses;
        teachingOnly[id] = parseInstitutionEntry(id, row["organizations"].toObject());
        teachingOnly[id].courses = before + 1;
    }
    QList<InstitutionEntry> others = teachingOnly.values();
    // QMap gives its values in the order of their ids, and the stable sort keeps that order among
    // equal names.
    std::ranges::stable_sort(others, {}, &InstitutionEntry::name);
    links.institutions += others;
    links.requests = co_await requests;
    user.check();
    co_return std::move(links);
}

InstitutionLinksState::InstitutionLinksState()
{
    connect(&shared<MembershipChanges>(), &MembershipChanges::changed, this, &InstitutionLinksState::reload);
    reload();
}

void InstitutionLinksState::reload()
{
    read(m_reading, loadInstitutionLinks(), [this](const InstitutionLinks &links) {
        QList<MembershipRequest> invitations, sent, past;
        for (const MembershipRequest &request : links.requests) {
            // An invitation to another kind of work is answered here too.
            if (request.isPending() && request.isInvitation())
                invitations.append(request);
            else if (request.role == "instructor")
                (request.isPending() ? sent : past).append(request);
        }
        m_institutions.set(links.institutions);
        m_invitations.set(invitations);
        m_sent.set(sent);
        m_past.set(past);
    });
}

QStringList InstitutionLinksState::memberOf() const
{
    QStringList ids;
    for (const InstitutionEntry &institution : m_institutions.all()) {
        if (institution.isMember)
            ids.append(institution.id);
    }
    return ids;
}

QStringList InstitutionLinksState::waitingFor() const
{
    // Covers both directions, invitations received and requests sent. An id appears twice if both
    // exist for one institution.
    QStringList ids;
    for (const MembershipRequest &request : m_invitations.all() + m_sent.all())
        ids.append(request.institutionId);
    return ids;
}

Task<> InstitutionLinksState::perform(std::function<Task<>()> change, QString done)
{
    // The function and the text are captured by value, since the caller's copies may be gone while
    // the change is still running.
    return act(m_acting, [this, change, done] { return finish(change, done); });
}

Task<> InstitutionLinksState::finish(std::function<Task<>()> change, QString done)
{
    const FlowUser user;
    // change is a parameter by value and so lives in this coroutine's frame. That matters for
    // lambdas that are coroutines themselves: they read their captures from this object whenever
    // they resume. If the change throws, neither the message nor the reload follows.
    co_await whileShown(change());
    user.check();
    snackBars().show(done);
    reload();
}

void InstitutionLinksState::request(const QString &institutionId, const QString &message)
{
    perform([=]() -> Task<> { co_await sendMembershipRequest(institutionId, message); }, tr("Solicitud enviada."));
}

void InstitutionLinksState::cancel(const QString &requestId)
{
    perform([=] { return cancelMembershipRequest(requestId); }, tr("Solicitud cancelada."));
}

Task<> InstitutionLinksState::sendAcceptance(MembershipRequest invitation)
{
    if (m_acting.busy)
        co_return;
    m_acceptingId = invitation.id;
    // acceptInvitation() shows its own success message, so this doesn't go through perform(),
    // whose finish() would add another.
    co_await act(m_acting, [invitation] { return acceptInvitation(invitation); });
    if (!m_acting.failure().isEmpty())
        snackBars().show(m_acting.failure(), SnackBars::Error);
}

void InstitutionLinksState::reject(const QString &requestId, const QString &reason)
{
    perform(
        [=]() -> Task<> {
            co_await rejectMembershipRequest(requestId, reason);
            // Sent only once the rejection has succeeded, so that other listeners, such as
            // InstitutionInvitationsState, read their lists again.
            Q_EMIT shared<MembershipChanges>().changed();
        },
        tr("Invitación rechazada."));
}

void InstitutionLinksState::leave(const InstitutionEntry &institution)
{
    perform([=]() -> Task<> { co_await deactivateMembership(institution.id, backend().currentUserId(), {"instructor"}); },
        tr("Te desvinculaste de %1.").arg(institution.name));
}

#include "moc_institutionlinks.cpp"
