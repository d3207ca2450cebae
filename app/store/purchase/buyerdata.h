#pragma once

#include "screenstate.h"

#include <QJsonObject>
#include <QQmlEngine>

/// What an institution still has to know of a buyer.
struct BuyerDataStatus {
    Q_GADGET
    QML_VALUE_TYPE(buyerDataStatus)

public:
    bool isExempt = false;
    QStringList missing; ///< phone, identification, address, city, province, postal_code, whatsapp
    bool hasConsent = true;
    bool hasDecidedMarketing = true;

    QStringList wanted() const { return isExempt ? QStringList() : missing; }
    bool needsForm() const { return !wanted().isEmpty() || !hasDecidedMarketing; }
    /// Whatever is answered then, the purchase goes on.
    bool asksOnlyForMarketing() const { return wanted().isEmpty() && !hasDecidedMarketing; }
    bool needsConsent() const { return !asksOnlyForMarketing() && !hasConsent; }

    bool operator==(const BuyerDataStatus &) const = default;
};

BuyerDataStatus parseBuyerDataStatus(const QJsonValue &answer);
Task<BuyerDataStatus> loadBuyerDataStatus(QString institutionId);

/// Asks a buyer for what is missing.
class BuyerDataState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString institutionId MEMBER m_institutionId)
    Q_PROPERTY(BuyerDataStatus status MEMBER m_status NOTIFY changed)
    Q_PROPERTY(QStringList missing READ missing NOTIFY changed)
    Q_PROPERTY(bool onlyMarketing READ onlyMarketing NOTIFY changed)
    Q_PROPERTY(bool needsConsent READ needsConsent NOTIFY changed)
    Q_PROPERTY(bool asksMarketing READ asksMarketing NOTIFY changed)
    /// What still has to be said, by field and as data_consent, once somebody wanted to save.
    Q_PROPERTY(QVariantMap problems READ problems NOTIFY changed)
    Q_PROPERTY(Action saving READ saving NOTIFY changed)

public:
    QStringList missing() const { return m_status.wanted(); }
    bool onlyMarketing() const { return m_status.asksOnlyForMarketing(); }
    bool needsConsent() const { return m_status.needsConsent(); }
    bool asksMarketing() const { return !m_status.hasDecidedMarketing; }
    QVariantMap problems() const;
    const Action &saving() const { return m_saving; }

    /// `texts` are the consents as they were shown, by data_consent and marketing.
    Q_INVOKABLE void save(const QJsonObject &fields, bool consent, bool marketing, const QJsonObject &texts);

Q_SIGNALS:
    void saved();

private:
    Task<> send(QJsonObject fields, bool consent, bool marketing, QJsonObject texts);
    Task<> submit(QJsonObject parameters);

    QString m_institutionId;
    BuyerDataStatus m_status;
    QStringList m_problems;
    Action m_saving;
};
