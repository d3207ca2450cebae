#pragma once

#include "extensionsettings.h"
#include "presale.h"
#include "pricingplan.h"

// A pricing plan as the service keeps it, for who edits it.

Task<PricingPlan> loadPricingPlan(QString id);
Task<PlanExtensionSettings> loadPlanExtension(QString planId);
/// What is sold under a plan.
Task<QList<PricedProduct>> loadProductsOf(QString planId);

Task<> createPricingPlan(QString id, QJsonObject values);
/// Refuses to write a price when somebody has changed its `currency` since.
Task<> updatePricingPlan(QString id, QString currency, QJsonObject values);
Task<> savePlanExtensions(QString planId, PlanExtensionSettings settings);

/// That somebody else has changed a plan's currency.
Refusal otherCurrency(const QString &currency);
QString pricingPlanSaveErrorText(const std::exception &error);
