#pragma once

#include "task.h"

#include <QJsonObject>
#include <QQmlEngine>

/// An account or wallet into which buyers pay.
struct PaymentDestination {
    Q_GADGET
    QML_VALUE_TYPE(paymentDestination)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString type MEMBER type)
    Q_PROPERTY(QString title READ title)
    Q_PROPERTY(QString name READ name)
    Q_PROPERTY(QString alias READ alias)
    Q_PROPERTY(QString accountType READ accountType)
    Q_PROPERTY(QString maskedNumber READ maskedNumber)
    Q_PROPERTY(QString accountHolder MEMBER accountHolder)
    Q_PROPERTY(QString currency MEMBER currency)
    Q_PROPERTY(QString notes MEMBER notes)
    Q_PROPERTY(bool isPrimary MEMBER isPrimary)
    Q_PROPERTY(bool isActive MEMBER isActive)
    Q_PROPERTY(QVariantList details READ detailRows)
    Q_PROPERTY(QString copyText READ copyText)

public:
    QString id;
    QString type; ///< bank_local, bank_intl or wallet
    QString countryCode; ///< two letters, or INTL
    QString accountHolder;
    QString holderTaxId;
    QString currency;
    QString notes;
    bool isPrimary = false;
    bool isActive = true;
    QJsonObject details;

    /// "Cuenta bancaria local · Argentina"
    QString title() const;
    /// The bank or wallet, as the institution's list calls it.
    QString name() const;
    QString alias() const { return detail("alias"); }
    QString accountType() const;
    /// Only its last four characters can be read.
    QString maskedNumber() const;
    QString detail(const QString &key) const;
    /// What one needs to pay into it, in the order in which banks ask for it.
    QList<std::pair<QString, QString>> labelledDetails() const;
    QVariantList detailRows() const; ///< the same for QML, as {label, value}
    /// All of it as lines of text.
    QString copyText() const;

    bool operator==(const PaymentDestination &) const = default;
};

/// "Cuenta bancaria local"
QString payoutTypeName(const QString &type);
/// "Argentina"
QString payoutCountryName(const QString &code);

PaymentDestination parsePaymentDestination(const QJsonObject &row);

/// Into which an institution takes a currency now, the main one first.
Task<QList<PaymentDestination>> loadPaymentDestinations(QString institutionId, QString currency);
