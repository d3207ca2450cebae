#pragma once

#include "task.h"

#include <QQmlEngine>

/// Somebody in an institution's list of people.
struct RosterEntry {
    Q_GADGET
    QML_VALUE_TYPE(rosterEntry)
    Q_PROPERTY(QString id MEMBER id CONSTANT)
    Q_PROPERTY(QString email MEMBER email CONSTANT)
    Q_PROPERTY(QString name MEMBER name CONSTANT)

public:
    QString id; ///< of the user; empty for somebody who hasn't registered
    QString email;
    QString name; ///< or the e-mail address
    bool registered = false;

    bool operator==(const RosterEntry &) const = default;
};

Task<QList<RosterEntry>> loadInstitutionRoster(QString institutionId);
