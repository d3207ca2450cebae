#include "studentcredentials.h"

#include "institutioncontextstore.h"
#include "institutionusagestore.h"
#include "plandialogs.h"

StudentCredentialsState::StudentCredentialsState() : m_institutionId(shared<InstitutionContextStore>().current().id) {}

void StudentCredentialsState::create(
    const QString &firstName, const QString &lastName, const QString &phone, const QString &address, const QStringList &document)
{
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
            try {
                const StudentAccountResult account = co_await whileShown(createStudentAccount(student));
                if (!account.invited)
                    shared<InstitutionUsageStore>().reload();
                Q_EMIT created(account);
            } catch (const BackendError &error) {
                if (!handlePlanLimitError(error))
                    throw;
                Q_EMIT refusedByPlan();
            }
        },
        studentAccountErrorText);
}

#include "moc_studentcredentials.cpp"
