#include "orgfeaturesstore.h"

#include "backendclient.h"
#include "fields.h"

OrgFeaturesStore::OrgFeaturesStore()
{
    follow();
}

Task<> OrgFeaturesStore::load()
{
    try {
        const QStringList keys =
            textsOf(co_await whileNewest(m_load, backend().call("org_features", {{"p_org", organizationId()}})));
        m_keys = QSet<QString>(keys.begin(), keys.end());
        Q_EMIT changed();
    } catch (const std::exception &error) {
        qWarning().noquote() << "[FEATURES] org_features falló:" << error.what();
    }
}

void OrgFeaturesStore::clear()
{
    OrganisationStore::clear();
    m_keys.reset();
}
