#pragma once

#include "task.h"

#include <QDateTime>
#include <QQmlEngine>

/// An institution whose service is suspended, and what that means for somebody who learns or teaches there.
struct SuspendedInstitution {
    Q_GADGET
    QML_VALUE_TYPE(suspendedInstitution)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString lastDay READ lastDay)
    Q_PROPERTY(bool blocked MEMBER blocked)
    Q_PROPERTY(bool taught MEMBER taught)

public:
    QString id;
    QString name;
    QDateTime accessUntil; ///< invalid when no end is set
    bool blocked = false; ///< the student's access has ended
    bool taught = false; ///< the person teaches there

    /// The last day with access, as the user reads it; empty when no end is set.
    QString lastDay() const;

    bool operator==(const SuspendedInstitution &) const = default;
};

SuspendedInstitution parseSuspendedInstitution(const QJsonObject &row);

/// Where the signed-in student learns or has yet to pay for something.
Task<QList<SuspendedInstitution>> loadMySuspendedInstitutions();
