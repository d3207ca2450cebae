/*
 * Converts between the Role enum, the backend's codes and the words that people read. Both tables
 * are indexed by the enum's value, so a new role needs its entry at the same place in each.
 */
#include "role.h"

#include <QCoreApplication>

static const char *const codes[] = {"", "student", "instructor", "coordinator", "org_admin", "master"};

std::optional<Role> parseRoleCode(const QString &code)
{
    // Begins after Guest, so an empty code gives nothing instead of Guest.
    for (int role = Roles::Student; role <= Roles::Master; ++role) {
        if (code == QLatin1String(codes[role]))
            return Role(role);
    }
    return {};
}

QString roleCode(Role role)
{
    return codes[role];
}

bool isStaff(Role role)
{
    return role == Roles::InstitutionAdmin || role == Roles::Coordinator;
}

QString roleText(const QString &code)
{
    static const char *const texts[]{QT_TRANSLATE_NOOP("Role", "Invitado"), QT_TRANSLATE_NOOP("Role", "Alumno"),
        QT_TRANSLATE_NOOP("Role", "Instructor"), QT_TRANSLATE_NOOP("Role", "Coordinador"),
        QT_TRANSLATE_NOOP("Role", "Administrador"), QT_TRANSLATE_NOOP("Role", "Operador")};
    const std::optional<Role> role = parseRoleCode(code);
    // "org_admin" is 4 and gives "Administrador"; "" and "guest" parse to nothing and take the
    // text at 0.
    return role || code.isEmpty() || code == "guest" ? QCoreApplication::translate("Role", texts[role.value_or(Roles::Guest)])
                                                     : code;
}

#include "moc_role.cpp"
