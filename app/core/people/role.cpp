#include "role.h"

static const char *const codes[] = {"", "student", "instructor", "coordinator", "org_admin", "master"};

std::optional<Role> parseRoleCode(const QString &code)
{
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

#include "moc_role.cpp"
