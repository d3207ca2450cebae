#pragma once

#include "institutionstore.h"
#include "shared.h"

/// What the platform's operator has taken out of the store: it opens to nobody, and nobody can buy it or be given it.
struct Withdrawals {
    bool isWhole = false; ///< all that the institution has
    QSet<QString> courses;

    bool holds(const QString &kind, const QString &id) const { return isWhole || (kind == "course" && courses.contains(id)); }
};

Task<Withdrawals> loadWithdrawals(QString institutionId);

/// Of the current institution.
class WithdrawnProducts : public InstitutionStore {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    /// The ids of the courses.
    Q_PROPERTY(QStringList courses READ courses NOTIFY changed)
    Q_PROPERTY(bool whole READ isWhole NOTIFY changed)

public:
    static WithdrawnProducts *create(QQmlEngine *, QJSEngine *) { return &shared<WithdrawnProducts>(); }

    QStringList courses() const { return m_withdrawn.courses.values(); }
    bool isWhole() const { return m_withdrawn.isWhole; }

protected:
    void clear() override;

private:
    friend WithdrawnProducts &shared<WithdrawnProducts>();
    WithdrawnProducts();

    Withdrawals m_withdrawn;
};
