/*
 * Looks up one person by e-mail address and asks them to join the current institution. search()
 * leaves its result in m_found, and invite() takes the id from there, so a search has to have
 * found somebody first. An invitation that was sent clears the address and the search; one that
 * failed leaves both.
 */
#include "staffsearch.h"

#include "backendclient.h"
#include "fields.h"
#include "institutioncontextstore.h"
#include "memberships.h"
#include "names.h"
#include "role.h"
#include "snackbars.h"
#include "staffmember.h"
#include "withinplan.h"

QString StaffCandidate::roleText() const
{
    return ::roleText(role);
}

static Task<StaffCandidate> findUserByEmail(QString email)
{
    QJsonValue answer;
    try {
        answer = co_await backend().call("org_admin_find_user_by_email", {{"p_email", email}});
    } catch (const BackendError &error) {
        // PT403 leaves the answer null, just as an empty result has no first row: the id stays
        // empty, the e-mail is the one searched for and the role is student.
        if (error.code != "PT403")
            throw;
    }
    const QJsonValue row = answer[0];
    co_return StaffCandidate{
        .id = textOf(row["id"]),
        .name = shownName(row["full_name"].toString()),
        .email = row["email"].toString(email),
        .role = row["default_role"].toString("student"),
    };
}

void StaffSearchState::search()
{
    const QString email = m_email.trimmed().toLower();
    if (email.isEmpty())
        return;
    m_searching.forget();
    read(m_searching, findUserByEmail(email), [this](const StaffCandidate &found) { m_found = found; });
}

void StaffSearchState::clear()
{
    m_email.clear();
    m_searching.forget();
    Q_EMIT changed();
}

void StaffSearchState::invite(const QString &message)
{
    act(m_inviting, [this, message]() -> Task<> {
        co_await whileShown(
            withinPlan(inviteUserToInstitution(m_found.id, shared<InstitutionContextStore>().current().id, message)));
        snackBars().show(tr("Solicitud enviada."));
        clear();
    });
}

#include "moc_staffsearch.cpp"
