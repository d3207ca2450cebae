#pragma once

#include "catalogueproduct.h"
#include "task.h"

// One rule for all that an institution sells: without a plan nothing is published, and only what is published can be in the
// store. Each write holds the rule by itself, since a colleague may change the same product at the same moment.

/// Thrown where the institution has yet to accept the terms that the store has now.
struct StoreTermsRequired : std::exception {
    explicit StoreTermsRequired(QString institutionId) : institutionId(std::move(institutionId)) {}
    const char *what() const noexcept override { return "store terms required"; }

    QString institutionId;
};

// Each gives the row that was written, in its newest form; of a course what the CoursesStore has.

/// Without a plan it is also withdrawn from sale.
Task<QJsonObject> assignPlan(CatalogueProduct product, QString planId);
/// Stores a product's plan by `write`, and gives its answer. Refuses one in another currency than the product's presale has.
Task<QJsonObject> sellUnder(CatalogueProduct product, QString planId, std::function<Task<QJsonObject>()> write);
/// What else a product loses with its plan: its presale, and the way to validate what was ordered. Empty when it's neither.
Task<QString> tellPlanLoss(QString kind, QString productId);
/// The first time it gets the link by which it can be found.
Task<QJsonObject> setPublished(CatalogueProduct product, bool published);
Task<QJsonObject> setStoreVisible(CatalogueProduct product, bool visible);

/// False also when nobody knows.
Task<bool> hasAcceptedStoreTerms(QString institutionId);
Task<> acceptStoreTerms(QString institutionId, QString version);

/// The link that others open a published product with.
Task<QString> loadShareLink(CatalogueProduct product);
