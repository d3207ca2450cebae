/*
 * Reads which permission keys the current institution's plan enables and holds them as a set
 * without duplicates.
 */
#include "orgfeaturesstore.h"

#include "backendclient.h"
#include "fields.h"

OrgFeaturesStore::OrgFeaturesStore()
    : OrganisationStore([this] { return backend().call("org_features", {{"p_org", organizationId()}}); },
          [this](const QJsonValue &answer) {
              const QStringList keys = textsOf(answer);
              m_keys = QSet<QString>(keys.begin(), keys.end());
          })
{
    follow();
}

void OrgFeaturesStore::clear()
{
    OrganisationStore::clear();
    // Not an empty set, which would mean that the plan enables nothing.
    m_keys.reset();
}
