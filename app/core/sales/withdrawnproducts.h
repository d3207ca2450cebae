#pragma once

#include "institutionstore.h"
#include "shared.h"

/// What the platform's operator has taken out of the store: it opens to nobody, and nobody can buy it or be given it.
struct Withdrawn {
    Q_GADGET
    QML_VALUE_TYPE(withdrawn)

public:
    bool isWhole = false; ///< all that the institution has
    QSet<QString> courses;

    Q_INVOKABLE bool holds(const QString &kind, const QString &id) const
    {
        return isWhole || (kind == "course" && courses.contains(id));
    }
};

Task<Withdrawn> loadWithdrawn(QString institutionId);

/// Of the current institution.
class WithdrawnProducts : public InstitutionStore {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(Withdrawn all READ all NOTIFY changed)

public:
    static WithdrawnProducts *create(QQmlEngine *, QJSEngine *) { return &shared<WithdrawnProducts>(); }

    const Withdrawn &all() const { return m_withdrawn; }

protected:
    void clear() override;

private:
    friend WithdrawnProducts &shared<WithdrawnProducts>();
    WithdrawnProducts();

    Withdrawn m_withdrawn;
};
