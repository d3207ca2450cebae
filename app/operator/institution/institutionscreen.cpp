/*
 * Loads one institution and replaces the shown detail once it arrives.
 */
#include "institutionscreen.h"

void InstitutionScreenState::reload()
{
    read(m_reading, loadInstitutionDetail(m_institutionId), [this](const InstitutionDetail &detail) { m_detail = detail; });
}

#include "moc_institutionscreen.cpp"
