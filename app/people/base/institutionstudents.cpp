/*
 * Reads an institution's roster page by page into a searchable list, handing isStudent() to the
 * loader to pick the people.
 */
#include "institutionstudents.h"

#include "fields.h"
#include "institutioncontact.h"

static QString productNames(const RosterRow &person)
{
    QStringList names;
    for (const RosterProduct &product : person.products)
        names.append(product.name);
    // One line for each product, so that a single searched text covers all of them.
    return names.join('\n');
}

static bool isStudent(const QJsonObject &person)
{
    return person["is_registered"].toBool() && person["total_enrollments"].toDouble() > 0;
}

InstitutionStudentsState::InstitutionStudentsState()
    : m_students({.searched = {&RosterRow::name, &RosterRow::email, productNames}})
{
}

int InstitutionStudentsState::count(const QString &learning) const
{
    // Counts the rows held by all(), not just those that match the search.
    return learning.isEmpty() ? m_students.total() : int(std::ranges::count(m_students.all(), learning, &RosterRow::learning));
}

void InstitutionStudentsState::load()
{
    readPages(m_reading, m_students, loadInstitutionRoster(m_institutionId, isStudent), parseRosterRow, contactErrorText);
}

#include "moc_institutionstudents.cpp"
