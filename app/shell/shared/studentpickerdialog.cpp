/*
 * Loads an institution's roster and then filters it in memory. load() ends with search(), so a
 * query typed while the reading still runs is applied when the roster arrives.
 */
#include "studentpickerdialog.h"

QList<RosterEntry> findInRoster(const QList<RosterEntry> &roster, const QString &text)
{
    const QString wanted = text.trimmed();
    QList<RosterEntry> found;
    for (const RosterEntry &entry : roster) {
        // Blank text is contained in every string, so an empty field gives the first 50 entries in
        // roster order.
        if (found.size() < 50 &&
            (entry.name.contains(wanted, Qt::CaseInsensitive) || entry.email.contains(wanted, Qt::CaseInsensitive)))
            found.append(entry);
    }
    return found;
}

void StudentPickerDialogState::load(const QString &institutionId)
{
    m_institutionId = institutionId;
    read(m_reading, loadInstitutionRoster(institutionId), [this](QList<RosterEntry> roster) {
        roster.removeIf([](const RosterEntry &entry) { return !entry.registered || entry.id.isEmpty(); });
        m_roster = roster;
        search(m_query);
    });
}

void StudentPickerDialogState::search(const QString &query)
{
    m_query = query;
    m_matches.set(findInRoster(m_roster, query));
    Q_EMIT changed();
}

#include "moc_studentpickerdialog.cpp"
