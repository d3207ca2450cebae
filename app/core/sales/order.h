#pragma once

#include <QColor>
#include <QDateTime>
#include <QJsonObject>
#include <QQmlEngine>

/// A purchase of a product, or of more time with one.
struct Order {
    Q_GADGET
    QML_VALUE_TYPE(order)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString shortId READ shortId)
    Q_PROPERTY(QString institutionId MEMBER institutionId)
    Q_PROPERTY(QString productKind MEMBER productKind)
    Q_PROPERTY(QString productId MEMBER productId)
    Q_PROPERTY(QString productName MEMBER productName)
    Q_PROPERTY(QString productIconUrl MEMBER productIconUrl)
    Q_PROPERTY(QString kindText READ kindText)
    Q_PROPERTY(QString name READ name)
    Q_PROPERTY(QString status MEMBER status)
    Q_PROPERTY(bool awaitsPayment READ awaitsPayment)
    Q_PROPERTY(bool isExtension READ isExtension)
    Q_PROPERTY(bool isInProcess READ isInProcess)
    Q_PROPERTY(bool isRejected READ isRejected)
    Q_PROPERTY(bool isPaidInVain READ isPaidInVain)
    Q_PROPERTY(double amount MEMBER amount)
    Q_PROPERTY(QString currency MEMBER currency)
    Q_PROPERTY(QString amountText READ amountText)
    Q_PROPERTY(QString periodText READ periodText)
    Q_PROPERTY(QString paymentMethod MEMBER paymentMethod)
    Q_PROPERTY(QString methodText READ methodText)
    Q_PROPERTY(QString paymentReference MEMBER paymentReference)
    Q_PROPERTY(QString gatewayIssue MEMBER gatewayIssue)
    Q_PROPERTY(QString createdDay READ createdDay)
    Q_PROPERTY(QString paidDay READ paidDay)
    Q_PROPERTY(QDateTime createdAt MEMBER createdAt)
    Q_PROPERTY(QString expiresText READ expiresText)
    Q_PROPERTY(QString expiresDay READ expiresDay)
    Q_PROPERTY(QString studentName MEMBER studentName)
    Q_PROPERTY(QString studentEmail MEMBER studentEmail)
    Q_PROPERTY(QString buyer READ buyer)

public:
    QString id; ///< empty: there is none
    QString institutionId;
    QString productKind; ///< course, program or bundle
    QString productId;
    QString productName;
    QString productIconUrl;
    QString extensionId; ///< of more time that was bought
    // For how long it gives access; without a unit nobody says.
    int accessValue = 0;
    QString accessUnit;
    QString status = "pending"; ///< pending, payment_reported, paid, expired, cancelled or refunded
    double amount = 0;
    QString currency = "USD";
    QString paymentMethod = "bank_transfer"; ///< or in_person, mercadopago, stripe, courtesy, manual
    QString paymentReference;
    QString gatewayStatus; ///< of an online payment, as its provider says it
    QString gatewayIssue;
    QDateTime createdAt;
    QDateTime expiresAt;
    QDateTime confirmedAt;
    QString studentId;
    QString studentName;
    QString studentEmail;

    bool awaitsPayment() const { return !id.isEmpty() && (status == "pending" || status == "payment_reported"); }
    bool isExtension() const { return !extensionId.isEmpty(); }
    /// It was paid online, and the provider hasn't decided yet: nobody should pay it again, or cancel it.
    bool isInProcess() const { return status == "pending" && isPaidOnline(); }
    bool isUnpaid() const { return status == "pending" && !isPaidOnline(); }
    /// The last card was refused.
    bool isRejected() const { return status == "pending" && gatewayStatus == "rejected"; }
    /// It was paid online when it had ended.
    bool isPaidInVain() const { return (status == "cancelled" || status == "expired") && isPaidOnline(); }
    /// The part that people are told.
    QString shortId() const { return id.left(8).toUpper(); }
    QString kindText() const;
    /// What was bought, or of which kind it is where that isn't known.
    QString name() const { return productName.isEmpty() ? kindText() : productName; }
    /// Their name, or else their address.
    const QString &buyer() const { return studentName.isEmpty() ? studentEmail : studentName; }
    QString amountText() const;
    /// "6 meses", or "+ 2 meses" of more time; empty when nobody says.
    QString periodText() const;
    /// How it is paid, and how far an online payment is; the backend's own word for what this version doesn't know.
    QString methodText() const;
    QString createdDay() const;
    QString paidDay() const; ///< or when it was made, until it is
    /// Its time is up by the service's clock. The backend may take the payment all the same, or not yet have ended it.
    bool isOverdue() const;
    QString expiresText() const;
    QString expiresDay() const;

    bool operator==(const Order &) const = default;

private:
    bool isPaidOnline() const;
};

Order parseOrder(const QJsonObject &row);

/// What the provider says of an online payment that the buyer has made.
extern const QStringList paidOnlineStates;

/// What a payment method is called on what stays in Spanish; null when this version doesn't know it.
const char *spanishMethodText(const QString &method);
