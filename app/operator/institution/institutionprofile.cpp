/*
 * Feeds the editable texts of an institution, keyed by the column names that updateInstitution
 * writes.
 */
#include "institutionprofile.h"

void InstitutionProfileState::setDetail(const InstitutionDetail &detail)
{
    // A detail without an id holds no institution to edit.
    if (detail.id.isEmpty())
        return;
    m_detail = detail;
    take(detail.id,
        {{"name", detail.name}, {"description", detail.description}, {"website_url", detail.website}, {"email", detail.email},
            {"phone", detail.phone}, {"address", detail.address}});
}

#include "moc_institutionprofile.cpp"
