#pragma once

#include "learningproduct.h"
#include "shared.h"
#include "storeproduct.h"
#include "userstore.h"

/// What the signed-in person can study, whichever way they came by it. The store reads it anew whenever it opens.
class OwnProducts : public UserStore {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QList<LearningProduct> all READ all NOTIFY changed)

public:
    static OwnProducts *create(QQmlEngine *, QJSEngine *) { return &shared<OwnProducts>(); }

    const QList<LearningProduct> &all() const { return m_products; }
    Q_INVOKABLE void reload();

    /// Where somebody who has these studies what the store sells: in itself, or a program in the career or bundle that it came
    /// with. An empty one when they don't have it.
    Q_INVOKABLE static LearningProduct placeOf(const StoreProduct &product, const QList<LearningProduct> &own);

protected:
    void clear() override;

private:
    friend OwnProducts &shared<OwnProducts>();
    OwnProducts();

    Reading m_reading;
    QList<LearningProduct> m_products;
};
