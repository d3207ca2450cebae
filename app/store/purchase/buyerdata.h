#pragma once

#include "screenstate.h"

#include <QJsonObject>
#include <QQmlEngine>

/// What an institution still has to know of a buyer.
struct BuyerDataStatus {
    bool isExempt = false;
    QStringList missing; ///< phone, identification, address, city, province, postal_code, whatsapp
    bool hasConsent = true;
    bool hasDecidedMarketing = true;

    QStringList wanted() const { return isExempt ? QStringList() : missing; }
    bool needsForm() const { return !wanted().isEmpty() || !hasDecidedMarketing; }
    /// Whatever is answered then, the purchase goes on.
    bool asksOnlyForMarketing() const { return wanted().isEmpty() && !hasDecidedMarketing; }
    bool needsConsent() const { return !asksOnlyForMarketing() && !hasConsent; }
};

BuyerDataStatus parseBuyerDataStatus(const QJsonValue &answer);
Task<BuyerDataStatus> loadBuyerDataStatus(QString organizationId);

/// Asks a buyer for what is missing.
class BuyerDataState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString organizationId MEMBER m_organizationId WRITE setOrganizationId)
    Q_PROPERTY(QStringList missing READ missing NOTIFY changed)
    Q_PROPERTY(bool onlyMarketing READ onlyMarketing NOTIFY changed)
    Q_PROPERTY(bool needsConsent READ needsConsent NOTIFY changed)
    Q_PROPERTY(bool asksMarketing READ asksMarketing NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action saving READ saving NOTIFY changed)

public:
    void setOrganizationId(const QString &id);
    QStringList missing() const { return m_status.wanted(); }
    bool onlyMarketing() const { return m_status.asksOnlyForMarketing(); }
    bool needsConsent() const { return m_status.needsConsent(); }
    bool asksMarketing() const { return !m_status.hasDecidedMarketing; }
    const Reading &reading() const { return m_reading; }
    const Action &saving() const { return m_saving; }

    /// `texts` are the consents as they were shown, by data_consent and marketing.
    Q_INVOKABLE void save(const QJsonObject &fields, bool consent, bool marketing, const QJsonObject &texts);

Q_SIGNALS:
    void saved();

private:
    Task<> send(QJsonObject fields, bool consent, bool marketing, QJsonObject texts);

    QString m_organizationId;
    BuyerDataStatus m_status;
    Reading m_reading;
    Action m_saving;
};
