#pragma once

#include "role.h"
#include "task.h"

#include <QJsonArray>
#include <QJsonObject>

/// The section that somebody begins with in a role.
QString landingSection(Role role);

/// What decides which roles somebody may act in: rows as the backend has them.
struct RoleRecords {
    Q_GADGET
    QML_VALUE_TYPE(roleRecords)

public:
    QJsonObject profile;
    QJsonArray memberships; ///< in institutions, with their `organizations`
    bool registeredInstructor = false;
    bool student = false; ///< has or had something to learn: of an institution, or through an enrolment

    bool operator==(const RoleRecords &) const = default;
};

/// Throws when any of it can't be read.
Task<RoleRecords> loadRoleRecords(QString userId);

/// What somebody can act as.
struct UserRoles {
    QList<Role> available;
    Role first = Roles::Guest; ///< to begin with
    bool premiumStudent = false;
    bool hasOrdered = false;

    bool operator==(const UserRoles &) const = default;
};

UserRoles decideUserRoles(const RoleRecords &records);

/// Throws when it can't be read: nobody must be taken for a guest because of a lost connection.
Task<UserRoles> readUserRoles(QString userId);
