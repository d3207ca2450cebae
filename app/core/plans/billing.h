#pragma once

#include "task.h"

#include <QDateTime>
#include <QJsonObject>
#include <QQmlEngine>

/// How an institution pays for its plan, and what happens when it doesn't.
struct BillingStatus {
    bool hasSubscription = false; ///< by card
    QString subscriptionPlan;
    QString status; ///< active, trialing, past_due, unpaid or canceled
    QString interval; ///< month or year
    QDateTime currentPeriodEnd;
    bool cancelAtPeriodEnd = false;
    bool managedByContract = false;
    bool suspended = false;
    QDateTime suspendedAt;
    QDateTime archivedAt;
    QDateTime archiveAt;
    QDateTime decisionAt;
    // Ends: the last moment that is still within, so that their day is the last one.
    QDateTime graceEndsAt;
    QDateTime paidThrough;
    QDateTime studentsAccessUntil;
    QDateTime renewalDueAt;

    bool isLive() const;
    bool isPastDue() const { return hasSubscription && (status == "past_due" || status == "unpaid"); }

    bool operator==(const BillingStatus &) const = default;
};

BillingStatus parseBillingStatus(const QJsonObject &answer);
/// An end that the backend gives as the first moment behind it.
QDateTime parseDeadline(const QJsonValue &value);
Task<BillingStatus> loadBillingStatus(QString institutionId);

/// Asks a function of the platform's billing. Refusals are for billingErrorText(); what they are about is in their details.
Task<QJsonObject> invokeBillingFunction(QString function, QJsonObject body);
QString billingErrorText(const std::exception &error);
