#pragma once

#include "billing.h"
#include "platformplan.h"

/// What an institution is told about its plan, above the plans on offer.
struct PlanBanner {
    Q_GADGET
    QML_VALUE_TYPE(planBanner)
    Q_PROPERTY(QString text MEMBER text)
    Q_PROPERTY(int weight READ weightNumber)
    Q_PROPERTY(QString actionText MEMBER actionText)

public:
    enum Weight { Quiet, Neutral, Warning, Danger };

    QString text; ///< empty: there is nothing to say
    Weight weight = Neutral;
    QString actionText; ///< leads to the provider's billing page

    int weightNumber() const { return weight; }
};

PlanBanner planBannerOf(const BillingStatus &billing, const QDateTime &now);

/// The one button of a plan's card.
struct PlanCardAction {
    Q_GADGET
    QML_VALUE_TYPE(planCardAction)
    Q_PROPERTY(QString text MEMBER text)
    Q_PROPERTY(int kind READ kindNumber)

public:
    enum Kind { Nothing, Contact, Checkout, Change };

    QString text;
    Kind kind = Nothing; ///< what pressing it begins

    int kindNumber() const { return kind; }
    bool operator==(const PlanCardAction &) const = default;
};

PlanCardAction planCardActionOf(const PlatformPlan &plan, const QString &currentCode, const BillingStatus &billing, bool annual);

/// A month with this billing: what is charged, divided by twelve when it is paid yearly. 0 is agreed case by case.
double monthlyPriceOf(const PlatformPlan &plan, bool annual);
/// Whether it is really sold by the year.
bool isBilledYearly(const PlatformPlan &plan, bool annual);
/// What is saved on average by paying yearly, in percent; 0 for nothing.
int yearlySavings(const QList<PlatformPlan> &plans);
