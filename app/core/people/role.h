#pragma once

#include <QQmlEngine>
#include <optional>

namespace Roles {
Q_NAMESPACE
QML_NAMED_ELEMENT(Role)

/// What somebody acts as.
enum Role { Guest, Student, Instructor, Coordinator, InstitutionAdmin, Master };
Q_ENUM_NS(Role)
}
using Roles::Role;

/// The role of a backend code such as "org_admin". Guests have none.
std::optional<Role> parseRoleCode(const QString &code);
QString roleCode(Role role);
/// Who runs an institution: its administrators and coordinators.
bool isStaff(Role role);
/// What people call the role of a code; guests have an empty one, or "guest". One that came later is called by its code.
QString roleText(const QString &code);
