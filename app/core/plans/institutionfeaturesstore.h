#pragma once

#include "institutionstore.h"
#include "shared.h"

#include <QSet>
#include <optional>

/// The permission keys that the plan of the current institution enables.
class InstitutionFeaturesStore : public InstitutionStore {
    Q_OBJECT

public:
    InstitutionFeaturesStore();

    /// Nothing until they have been read.
    const std::optional<QSet<QString>> &keys() const { return m_keys; }

protected:
    void clear() override;

private:
    std::optional<QSet<QString>> m_keys;
};
