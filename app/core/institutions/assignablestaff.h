#pragma once

#include "task.h"

#include <QQmlEngine>

/// Somebody who can be in charge of an institution's courses.
struct StaffOption {
    Q_GADGET
    QML_VALUE_TYPE(staffOption)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString label MEMBER label)

public:
    QString id; ///< of the user
    QString label; ///< the name with the e-mail address, or that alone

    bool operator==(const StaffOption &) const = default;
};

/// Its instructors and coordinators, and those administrators who teach.
Task<QList<StaffOption>> loadAssignableStaff(QString institutionId);
