#pragma once

#include <QHash>
#include <QJsonObject>
#include <QQmlEngine>

/// One quota of a plan in words, such as "Alumnos" and "500".
struct PlanQuotaLine {
    Q_GADGET
    QML_VALUE_TYPE(planQuotaLine)
    Q_PROPERTY(QString label MEMBER label)
    Q_PROPERTY(QString value MEMBER value)

public:
    QString label;
    QString value;

    bool operator==(const PlanQuotaLine &) const = default;
};

struct PlanMarketingSection {
    Q_GADGET
    QML_VALUE_TYPE(planMarketingSection)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QStringList items MEMBER items)

public:
    QString title;
    QStringList items;

    bool operator==(const PlanMarketingSection &) const = default;
};

/// The sales texts of a plan.
struct PlanMarketing {
    QStringList highlights;
    QList<PlanMarketingSection> sections;
    QList<PlanQuotaLine> cardQuotas; ///< the short ones of the plan's card
    QList<PlanQuotaLine> quotas;

    bool operator==(const PlanMarketing &) const = default;
};

std::optional<PlanMarketing> parsePlanMarketing(const QJsonValue &value);

/// What an institution subscribes to.
struct PlatformPlan {
    Q_GADGET
    QML_VALUE_TYPE(platformPlan)
    Q_PROPERTY(QString code MEMBER code)
    Q_PROPERTY(QString label MEMBER label)
    Q_PROPERTY(QString description MEMBER description)
    Q_PROPERTY(QString currency MEMBER currency)
    Q_PROPERTY(QStringList features MEMBER features)
    Q_PROPERTY(bool isActive MEMBER isActive)
    Q_PROPERTY(QString monthlyPriceText READ monthlyPriceText)
    Q_PROPERTY(QString annualPriceText READ annualPriceText)
    Q_PROPERTY(QString monthlyText READ monthlyText)

public:
    QString code;
    QString label;
    QString description;
    double monthlyPrice = 0; ///< 0 is a price agreed case by case
    double annualPrice = 0; ///< a month when paid yearly
    QString currency;
    QHash<QString, int> limits; ///< by column, such as max_students; without an entry there is no limit
    QStringList features;
    bool isActive = true;
    bool isPublic = true;
    bool contactSales = false;
    int sortOrder = 0;
    std::optional<PlanMarketing> marketing;

    /// "US$ 49", or that it is agreed case by case.
    QString monthlyPriceText() const;
    /// The same for a month when paid yearly.
    QString annualPriceText() const;
    /// "US$ 49/mes", or that it is agreed case by case.
    QString monthlyText() const;

    bool operator==(const PlatformPlan &) const = default;
};

/// A plan feature is also the permission key of what it allows.
struct PlanFeature {
    Q_GADGET
    QML_VALUE_TYPE(planFeature)
    Q_PROPERTY(QString code MEMBER code)
    Q_PROPERTY(QString label MEMBER label)
    Q_PROPERTY(QString description MEMBER description)
    Q_PROPERTY(QString section MEMBER section)
    Q_PROPERTY(bool isActive MEMBER isActive)

public:
    QString code;
    QString label;
    QString description;
    QString section;
    bool isActive = true;
    int sortOrder = 0;

    bool operator==(const PlanFeature &) const = default;
};

/// What an institution's use is counted by: columns of a plan, and the limit keys of the backend.
extern const QStringList planLimitKeys;

/// Both throw when a value has the wrong type.
PlatformPlan parsePlatformPlan(const QJsonObject &row);
PlanFeature parsePlanFeature(const QJsonObject &row);

/// Those that institutions can choose, in the order in which they are shown.
QList<PlatformPlan> offeredPlans(const QList<PlatformPlan> &plans);
