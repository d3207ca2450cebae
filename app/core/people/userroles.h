#pragma once

#include "role.h"
#include "task.h"

#include <QJsonArray>
#include <QJsonObject>

/// The section that somebody begins with in a role.
QString landingSection(Role role);

/// The platform's operator first, then by how much a role may do.
QList<Role> sortedByRank(QList<Role> roles);

/// Whether somebody has or had something to learn: as an institution's student or through an enrolment. Throws when it can't be
/// read. `member` saves the questions: the caller knows that they are a student of an institution.
Task<bool> isStudentUser(QString userId, bool member);

/// What somebody can act as.
struct UserRoles {
    QList<Role> available;
    Role first = Roles::Guest; ///< to begin with
    bool premiumStudent = false;
    bool hasOnlyOrdered = false; ///< and isn't a student yet, or has switched that role off

    bool operator==(const UserRoles &) const = default;
};

UserRoles decideUserRoles(const QJsonObject &profile, const QJsonArray &memberships, bool registeredInstructor, bool student);

/// Throws when it can't be read: nobody must be taken for a guest because of a lost connection.
Task<UserRoles> readUserRoles(QString userId);
