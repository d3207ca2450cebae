#pragma once

#include "releaseinfo.h"

// What a product costs before it opens is a mere number in the currency of its plan. Nobody may buy it under another one: the
// presale ends before the currency changes, whoever changes it and wherever.

/// A product that a change of currency is about.
struct PricedProduct {
    QString kind; ///< course, program or bundle; careers open at once
    QString id;
    QString name;
};

/// Thrown where presales would end, which the person is asked about first.
struct PresalesEnd : std::exception {
    explicit PresalesEnd(QString text) : text(std::move(text)) {}
    const char *what() const noexcept override { return "presales end"; }

    QString text; ///< which ones, and why
};

/// Does `change`, after which these products are sold in `currency`; without one they aren't sold at all. Gives its answer.
Task<QJsonObject> changeCurrency(std::function<Task<QList<PricedProduct>>()> products, QString currency, bool presalesMayEnd,
    std::function<Task<QJsonObject>()> change);

/// Sets when a product opens and how it is sold until then. Refuses a presale in another currency than its plan has. Gives how
/// many people's access it has moved.
Task<int> setRelease(QString kind, ReleaseInfo release);
