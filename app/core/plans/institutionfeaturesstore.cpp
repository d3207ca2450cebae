/*
 * Reads the permission keys of the current institution's plan through org_features and keeps them
 * as a set; clearing drops the set, so "not read" stays apart from "read and empty".
 */
#include "institutionfeaturesstore.h"

#include "backendclient.h"
#include "fields.h"

InstitutionFeaturesStore::InstitutionFeaturesStore()
    : InstitutionStore([this] { return backend().call("org_features", {{"p_org", institutionId()}}); },
          [this](const QJsonValue &answer) {
              const QStringList keys = textsOf(answer);
              m_keys = QSet<QString>(keys.begin(), keys.end());
          })
{
    follow();
}

void InstitutionFeaturesStore::clear()
{
    InstitutionStore::clear();
    m_keys.reset();
}

#include "moc_institutionfeaturesstore.cpp"
