#include "orgfeaturesstore.h"

#include "backendclient.h"
#include "fields.h"

OrgFeaturesStore::OrgFeaturesStore() : OrganisationStore("[FEATURES] org_features falló:")
{
    follow();
}

Task<> OrgFeaturesStore::load()
{
    const QStringList keys =
        textsOf(co_await whileNewest(m_load, backend().call("org_features", {{"p_org", organizationId()}})));
    m_keys = QSet<QString>(keys.begin(), keys.end());
    Q_EMIT changed();
}

void OrgFeaturesStore::clear()
{
    OrganisationStore::clear();
    m_keys.reset();
}
