/*
 * Ties a store to the current institution: when the id differs from the last one, it calls stop(),
 * takes over the new id and runs the look-up for it.
 */
#include "organisationstore.h"

#include "organisationcontextstore.h"

void OrganisationStore::follow()
{
    connect(&shared<OrganisationContextStore>(), &OrganisationContextStore::changed, this,
        &OrganisationStore::organisationChanged);
    organisationChanged();
}

void OrganisationStore::organisationChanged()
{
    const QString current = shared<OrganisationContextStore>().current().id;
    // The signal also comes when the same institution is selected again, which needs no new
    // reading.
    if (current == m_organizationId)
        return;
    stop();
    m_organizationId = current;
    if (!current.isEmpty())
        m_lookUp.run();
}
