#pragma once

#include "screenstate.h"

/// The account at the payment provider into which students pay online.
struct PaymentGateway {
    Q_GADGET
    QML_VALUE_TYPE(paymentGateway)
    Q_PROPERTY(QString account READ account)
    Q_PROPERTY(QString currency MEMBER currency)
    Q_PROPERTY(bool isActive MEMBER isActive)

public:
    QString displayName;
    QString externalAccountId;
    QString currency;
    bool isActive = false;

    const QString &account() const { return displayName.isEmpty() ? externalAccountId : displayName; }

    bool operator==(const PaymentGateway &) const = default;
};

/// Connects the institution's account at the payment provider. That happens in the browser, which doesn't say when it is done.
class MercadoPagoState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(PaymentGateway gateway MEMBER m_gateway NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(bool authorisationStarted MEMBER m_authorisationStarted NOTIFY changed)
    Q_PROPERTY(QString country MEMBER m_country NOTIFY changed)
    /// As {text, value}. The last one stands for all where the provider isn't.
    Q_PROPERTY(QVariantList countries READ countries CONSTANT)
    Q_PROPERTY(Action connecting READ connecting NOTIFY changed)
    Q_PROPERTY(Action disconnecting READ disconnecting NOTIFY changed)

public:
    MercadoPagoState() { reload(); }

    Q_INVOKABLE void reload();
    Q_INVOKABLE void connectAccount();
    /// For who comes back from the browser.
    Q_INVOKABLE void checkConnected();
    Q_INVOKABLE void disconnectAccount();

    QVariantList countries() const;
    const Reading &reading() const { return m_reading; }
    const Action &connecting() const { return m_connecting; }
    const Action &disconnecting() const { return m_disconnecting; }

private:
    PaymentGateway m_gateway;
    Reading m_reading;
    bool m_authorisationStarted = false;
    QString m_country = "AR";
    Action m_connecting;
    Action m_disconnecting;
};
