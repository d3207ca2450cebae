#pragma once

#include "refusedanswer.h"
#include "task.h"

#include <QDateTime>
#include <QJsonObject>
#include <QQmlEngine>

/// What the procedures for more time refuse with, whoever asks.
extern const RefusalTexts accessExtensionRefusals;

/// One way to get more time with a product.
struct ExtensionOption {
    Q_GADGET
    QML_VALUE_TYPE(extensionOption)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString label MEMBER label)
    Q_PROPERTY(double price MEMBER price)
    Q_PROPERTY(QString priceText READ priceText)
    Q_PROPERTY(bool available MEMBER available)

public:
    QString id;
    QString label; ///< "3 meses"
    int accessValue = 1;
    QString accessUnit = "months";
    double price = 0;
    QString currency;
    bool available = true;

    QString priceText() const;

    bool operator==(const ExtensionOption &) const = default;
};

ExtensionOption parseExtensionOption(const QJsonObject &row);

/// Whether and how the signed-in person can get more time with a product.
struct AccessExtensionOffer {
    Q_GADGET
    QML_VALUE_TYPE(accessExtensionOffer)
    Q_PROPERTY(bool canExtend READ canExtend)
    Q_PROPERTY(bool expired MEMBER expired)
    Q_PROPERTY(bool needsApproval READ needsApproval)
    Q_PROPERTY(QString endDay READ endDay)
    Q_PROPERTY(QString closingDay READ closingDay)
    Q_PROPERTY(QList<ExtensionOption> options MEMBER options)
    Q_PROPERTY(QString pendingRequest MEMBER pendingRequest)
    Q_PROPERTY(QString liveOrderId MEMBER liveOrderId)
    Q_PROPERTY(bool liveOrderIsExtension MEMBER liveOrderIsExtension)

public:
    bool available = false;
    bool eligible = false;
    QString code; ///< why not, such as too_early
    QDateTime endsAt;
    QDateTime closesAt; ///< until when one can still ask
    bool expired = false;
    QString freeMode = "approval"; ///< or direct
    QList<ExtensionOption> options;
    QString pendingRequest; ///< what was asked for and waits for the institution
    QString liveOrderId;
    bool liveOrderIsExtension = false;

    bool canExtend() const { return available && eligible; }
    bool needsApproval() const { return freeMode == "approval"; }
    QString endDay() const;
    QString closingDay() const;

    bool operator==(const AccessExtensionOffer &) const = default;
};

Task<AccessExtensionOffer> loadAccessExtension(QString kind, QString productId);

/// Asks for an option that costs nothing, where the access has this `end`. Gives the new one when it holds at once.
Task<QDateTime> requestAccessExtension(QString kind, QString productId, QString extensionId, QDateTime end);
