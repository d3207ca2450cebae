#pragma once

#include "releaseinfo.h"

// What a product costs before it opens is a mere number in the currency of its plan.

/// A product that a change of currency is about.
struct PricedProduct {
    QString kind; ///< course, program or bundle; careers open at once
    QString id;
    QString name;
};

/// Stores by `write` that products are sold in `currency`, and gives its answer. Refuses while one of them has a presale in another
/// one. What has no plan, or isn't in the store, loses its presale with it: no screen could end it.
Task<QJsonObject> sellIn(QList<PricedProduct> products, QString currency, std::function<Task<QJsonObject>()> write);

/// Sets when a product opens and how it is sold until then. Refuses a presale in another currency than its plan has. Gives how
/// many people's access it has moved.
Task<int> setRelease(QString kind, ReleaseInfo release);
