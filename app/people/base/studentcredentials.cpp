/*
 * Makes an account for a person, after checking that a listed contact still has the address held
 * here. load() refreshes that address, and create() runs the check and the creation as one action.
 * The outcome leaves as a signal: created, or refusedByPlan when the plan limit handler took the
 * error.
 */
#include "studentcredentials.h"

#include "institutioncontextstore.h"
#include "institutionusagestore.h"
#include "plandialogs.h"

StudentCredentialsState::StudentCredentialsState() : m_institutionId(shared<InstitutionContextStore>().current().id) {}

void StudentCredentialsState::load()
{
    read(m_reading, loadInstitutionContact(m_contactId), [this](const InstitutionContact &now) {
        m_email = now.email;
        Q_EMIT loaded(now);
    });
}

/// A colleague may have corrected it since the list was read: the account would be somebody else's.
Task<> StudentCredentialsState::requireSameAddress()
{
    if (m_contactId.isEmpty())
        co_return;
    QString now;
    try {
        now = (co_await whileShown(loadInstitutionContact(m_contactId))).email;
    } catch (const BackendError &error) {
        throw Refusal([error] { return contactErrorText(error); });
    }
    if (now.compare(m_email, Qt::CaseInsensitive) == 0)
        co_return;
    // Kept before refusing, so that the next create() compares equal. With A held and B stored,
    // the first try is refused and the second makes the account for B.
    m_email = now;
    throw Refusal([now] {
        return tr("Otra persona corrigió el email: ahora es %1. Si está bien, generá las credenciales de nuevo.").arg(now);
    });
}

void StudentCredentialsState::create(
    const QString &firstName, const QString &lastName, const QString &phone, const QString &address, const QStringList &document)
{
    // Filled before the check starts, so a later change of m_email doesn't reach this attempt. A
    // document with fewer than two entries leaves the rest empty, since value() doesn't fail.
    const NewStudent student{
        .institutionId = m_institutionId,
        .email = m_email,
        .firstName = firstName,
        .lastName = lastName,
        .phone = phone,
        .address = address,
        .identificationType = document.value(0),
        .identificationNumber = document.value(1),
    };
    act(
        m_creating,
        [this, student]() -> Task<> {
            co_await whileShown(requireSameAddress());
            try {
                const StudentAccountResult account = co_await whileShown(createStudentAccount(student));
                if (!account.invited)
                    shared<InstitutionUsageStore>().reload();
                Q_EMIT created(account);
            } catch (const BackendError &error) {
                // False means that it wasn't about the plan, and the error goes on to
                // studentAccountErrorText.
                if (!handlePlanLimitError(error))
                    throw;
                Q_EMIT refusedByPlan();
            }
        },
        studentAccountErrorText);
}

#include "moc_studentcredentials.cpp"
