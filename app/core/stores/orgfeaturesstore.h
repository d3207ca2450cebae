#pragma once

#include "organisationstore.h"
#include "shared.h"

#include <QSet>
#include <optional>

/// The permission keys that the plan of the current institution enables.
class OrgFeaturesStore : public OrganisationStore {
    Q_OBJECT

public:
    OrgFeaturesStore();

    /// Nothing until they have been read.
    const std::optional<QSet<QString>> &keys() const { return m_keys; }

protected:
    void clear() override;

private:
    std::optional<QSet<QString>> m_keys;
};
