/*
 * Creates an account for a new member of the team and passes the outcome to the page, which gets
 * the password through the signal. Afterwards it announces the changed membership and has the
 * institution's usage read again in the background.
 */
#include "newinstructor.h"

#include "institutioncontextstore.h"
#include "institutionusagestore.h"
#include "membershipchanges.h"
#include "snackbars.h"
#include "staffaccounts.h"
#include "withinplan.h"

void NewInstructorState::create(
    const QString &email, const QString &firstName, const QString &lastName, const QString &phone, const QString &role)
{
    const NewInstructor person{email, firstName, lastName, phone, role};
    act(
        m_creating,
        [this, person]() -> Task<> {
            const InstructorAccount account =
                co_await whileShown(withinPlan(createInstructorAccount(shared<InstitutionContextStore>().current().id, person)));
            // Without a password the outcome is told in a snack bar. It stays for 20 seconds if
            // the password was lost, since the text then says how to make another, and for 4
            // otherwise.
            if (account.password.isEmpty())
                snackBars().show({.text = account.text(), .duration = std::chrono::seconds(account.passwordLost ? 20 : 4)});
            Q_EMIT created(account.email, account.password, account.text());
            Q_EMIT shared<MembershipChanges>().changed();
            runDetached(shared<InstitutionUsageStore>().reload());
        },
        instructorAccountErrorText);
}

#include "moc_newinstructor.cpp"
