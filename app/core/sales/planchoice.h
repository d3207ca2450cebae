#pragma once

#include "pricingplan.h"

/// A product that somebody can be enrolled in, with what its plan gives them.
struct ProductPlanChoice {
    Q_GADGET
    QML_VALUE_TYPE(productPlanChoice)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(bool isProgram MEMBER isProgram)
    Q_PROPERTY(bool isBundle MEMBER isBundle)
    Q_PROPERTY(bool hasPlan READ hasPlan)
    Q_PROPERTY(QString summary READ summary)

public:
    QString id;
    QString name;
    bool isProgram = false;
    bool isBundle = false;
    PricingPlan plan; ///< its name, price and length

    bool hasPlan() const { return !plan.currency.isEmpty(); }
    /// "Plan "Curso en pesos": AR$ 42.000 — vigencia 6 meses desde el alta."
    QString summary() const;

    bool operator==(const ProductPlanChoice &) const = default;
};

/// From "id, name, pricing_plans:pricing_plan_id(name, price, currency, access_value, access_unit)".
ProductPlanChoice parsePlanChoiceRow(const QJsonObject &row, bool isProgram, bool isBundle = false);
