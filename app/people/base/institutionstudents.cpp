#include "institutionstudents.h"

#include "fields.h"
#include "institutioncontact.h"

static QString productNames(const RosterRow &person)
{
    QStringList names;
    for (const RosterProduct &product : person.products)
        names.append(product.name);
    return names.join('\n');
}

static Task<QJsonValue> loadStudents(QString institutionId)
{
    QJsonArray students;
    for (const QJsonValue row : requireList(co_await loadInstitutionRoster(institutionId))) {
        if (row["is_registered"].toBool() && row["total_enrollments"].toDouble() > 0)
            students.append(row);
    }
    co_return students;
}

InstitutionStudentsState::InstitutionStudentsState()
    : m_students({.searched = {&RosterRow::name, &RosterRow::email, productNames}})
{
}

int InstitutionStudentsState::count(const QString &learning) const
{
    return learning.isEmpty() ? m_students.total() : int(std::ranges::count(m_students.all(), learning, &RosterRow::learning));
}

void InstitutionStudentsState::load()
{
    readPages(m_reading, m_students, Pages(loadStudents(m_institutionId)), parseRosterRow, contactErrorText);
}

#include "moc_institutionstudents.cpp"
