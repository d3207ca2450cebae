#pragma once

#include "plandecisions.h"

/// A plan on offer, as its card shows it.
struct OfferedPlan {
    Q_GADGET
    QML_VALUE_TYPE(offeredPlan)
    Q_PROPERTY(PlatformPlan plan MEMBER plan)
    Q_PROPERTY(bool isCurrent MEMBER isCurrent)
    Q_PROPERTY(QString badge MEMBER badge)
    Q_PROPERTY(PlanCardAction action MEMBER action)
    Q_PROPERTY(QString priceText MEMBER priceText)
    Q_PROPERTY(QString referenceText MEMBER referenceText)
    Q_PROPERTY(QString billingText MEMBER billingText)
    Q_PROPERTY(QList<PlanQuotaLine> quotas MEMBER quotas)
    Q_PROPERTY(QString featuresTitle MEMBER featuresTitle)
    Q_PROPERTY(QStringList features MEMBER features)

public:
    PlatformPlan plan;
    bool isCurrent = false; ///< the one that holds, which may be another one than is paid
    QString badge;
    PlanCardAction action;
    QString priceText;
    QString referenceText; ///< struck through
    QString billingText;
    QList<PlanQuotaLine> quotas;
    QString featuresTitle;
    QStringList features;

    bool operator==(const OfferedPlan &) const = default;
};

/// The plans in their order, each with what it has more than the one before. What they are to an institution is still to be said.
QList<OfferedPlan> describePlans(const QList<PlatformPlan> &plans, const QList<PlanFeature> &features, bool annual);

QList<PlanQuotaLine> quotasOf(const PlatformPlan &plan);
/// Everything that a plan has, each {title, text}.
QVariantList featuresOf(const PlatformPlan &plan, const QList<PlanFeature> &all);
/// How much it allows of something, such as "max_courses".
QString quotaText(const PlatformPlan &plan, const QString &limit, const QString &unit = {});
