/*
 * Reads the student's suspended institutions from the backend and keeps them for QML. The look-up
 * runs at construction and again whenever StudentLearning reports changed access.
 */
#include "suspendedinstitutions.h"

#include "backendclient.h"
#include "dates.h"
#include "studentlearning.h"

// An end at 10 May 00:00 becomes 9 May 23:59 and reads as 9 May, while one at 15:00 keeps its own
// day.
QString SuspendedInstitution::lastDay() const
{
    // Access until midnight means until the day before.
    return accessUntil.isValid() ? formatLocalDate(accessUntil.addSecs(-60)) : QString();
}

SuspendedInstitution parseSuspendedInstitution(const QJsonObject &row)
{
    // Only a JSON true blocks; a missing or null column leaves it false.
    return {
        .name = row["name"].toString(),
        .accessUntil = parseTimestamp(row["access_until"]),
        .blocked = row["blocked"] == true,
    };
}

static Task<QList<SuspendedInstitution>> loadMySuspendedInstitutions()
{
    QList<SuspendedInstitution> institutions;
    for (const QJsonValue &row : (co_await backend().call("my_suspended_institutions")).toArray())
        institutions.append(parseSuspendedInstitution(row.toObject()));
    co_return institutions;
}

SuspendedInstitutionsState::SuspendedInstitutionsState()
    : m_lookUp(this, loadMySuspendedInstitutions, [this](const QList<SuspendedInstitution> &found) { m_institutions = found; })
{
    connect(&shared<StudentLearning>(), &StudentLearning::accessChanged, this, [this] { m_lookUp.run(); });
    m_lookUp.run();
}

#include "moc_suspendedinstitutions.cpp"
