/*
 * Fills the picker's list with an institution's roster, read page by page.
 */
#include "studentpickerdialog.h"

void StudentPickerDialogState::load(const QString &institutionId)
{
    m_institutionId = institutionId;
    readPages(m_reading, m_people, loadInstitutionRoster(institutionId), parseRosterRow);
}

#include "moc_studentpickerdialog.cpp"
