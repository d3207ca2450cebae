#pragma once

#include "order.h"
#include "task.h"

/// A buyer's wish to give back what they bought.
struct WithdrawalRequest {
    Q_GADGET
    QML_VALUE_TYPE(withdrawalRequest)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString code MEMBER code)
    Q_PROPERTY(QString reason MEMBER reason)
    Q_PROPERTY(QString buyer READ buyer)
    Q_PROPERTY(QString facts READ facts)
    Q_PROPERTY(QString amountText READ amountText)
    Q_PROPERTY(bool isUnconfirmed READ isUnconfirmed)
    Q_PROPERTY(QString evidence MEMBER evidence)

public:
    QString id;
    QString code; ///< as people say it
    QString orderId;
    QString email;
    QString reason;
    QString channel = "app"; ///< or web
    QString status = "received"; ///< the others are resolved
    QDateTime requestedAt;
    Order order; ///< without an id when it could not be found
    QString evidence; ///< how much of it they used, in words

    QString buyer() const;
    QString facts() const;
    QString amountText() const { return order.id.isEmpty() ? QString() : order.amountText(); }
    /// Nobody has said that the payment arrived.
    bool isUnconfirmed() const { return !order.id.isEmpty() && order.status != "paid" && !order.confirmedAt.isValid(); }

    bool operator==(const WithdrawalRequest &) const = default;
};

WithdrawalRequest parseWithdrawalRequest(const QJsonObject &row);
/// How much somebody used, and what they accepted when they bought: access at once, or from the day on which what they reserved
/// opened.
QString summariseWithdrawalEvidence(const QJsonObject &evidence, const QDateTime &opened = {});

/// Those that nobody has answered, with their orders and what is known of their use.
Task<QList<WithdrawalRequest>> loadOpenWithdrawals(QString institutionId);
/// The same one as it stands now.
Task<WithdrawalRequest> loadWithdrawal(QString requestId);

struct WithdrawalOutcome {
    QString status; ///< received as long as nobody has decided, then accepted or rejected
    bool accessRevoked = false; ///< it stays when something else gives it too
};
Task<WithdrawalOutcome> resolveWithdrawal(QString requestId, bool accept, QString note, bool revokeAccess);
Task<WithdrawalOutcome> loadWithdrawalOutcome(QString requestId);
