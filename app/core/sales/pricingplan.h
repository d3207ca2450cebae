#pragma once

#include "institutionstore.h"
#include "shared.h"

#include <optional>

/// Under what an institution sells its products: for how long, how and for how much.
struct PricingPlan {
    Q_GADGET
    QML_VALUE_TYPE(pricingPlan)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString description MEMBER description)
    Q_PROPERTY(QString modality MEMBER modality)
    Q_PROPERTY(int accessValue MEMBER accessValue)
    Q_PROPERTY(QString accessUnit MEMBER accessUnit)
    Q_PROPERTY(double price MEMBER price)
    Q_PROPERTY(QString currency MEMBER currency)
    Q_PROPERTY(bool extensionEnabled MEMBER extensionEnabled)
    Q_PROPERTY(bool isActive MEMBER isActive)
    Q_PROPERTY(QString obstacle READ obstacle)
    Q_PROPERTY(QString priceText READ priceText)
    Q_PROPERTY(QString durationText READ durationText)
    Q_PROPERTY(QString modalityText READ modalityText)
    Q_PROPERTY(QString termsText READ termsText)

public:
    QString id;
    QString name;
    QString description;
    QString modality;
    int accessValue = 0;
    QString accessUnit; ///< days, weeks, months, years or lifetime
    double price = 0;
    QString currency;
    bool extensionEnabled = false;
    bool isActive = true; ///< otherwise it was deleted: what has it is still sold under it
    bool isPayable = true; ///< the institution has a way to take its currency
    QString extensionFreeMode = "approval"; ///< or direct
    int extensionDaysBefore = 30;
    int extensionDaysAfter = 7;
    std::optional<int> extensionFreeLimit = 1; ///< nothing: as often as wanted

    /// "Gratis" or "US$ 48"
    QString priceText() const;
    /// "6 meses" or "Acceso vitalicio"
    QString durationText() const;
    QString modalityText() const;
    /// "sin cuenta en USD", when nobody can pay it; empty otherwise
    QString obstacle() const;
    /// "US$ 48 / 6 meses"
    QString termsText() const { return priceText() + " / " + durationText(); }

    bool operator==(const PricingPlan &) const = default;
};

/// Refuses a row that lacks what a plan needs.
PricingPlan parsePricingPlan(const QJsonObject &row);

/// Those of the current institution.
class PricingPlansStore : public InstitutionStore {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    /// Those that can be chosen.
    Q_PROPERTY(QList<PricingPlan> plans READ plans NOTIFY changed)
    /// With those that were deleted.
    Q_PROPERTY(QList<PricingPlan> all MEMBER m_all NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)

public:
    static PricingPlansStore *create(QQmlEngine *, QJSEngine *) { return &shared<PricingPlansStore>(); }

    const QList<PricingPlan> &plans() const { return m_plans; }
    /// Also one that was deleted. Without an id when it isn't there, or not read yet.
    Q_INVOKABLE PricingPlan find(const QString &id) const;

protected:
    void clear() override;

private:
    friend PricingPlansStore &shared<PricingPlansStore>();
    PricingPlansStore();

    QList<PricingPlan> m_plans, m_all;
};
