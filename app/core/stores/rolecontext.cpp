/*
 * Keeps the available roles and the active one. Master displaces the others, and Guest remains
 * only where there is nothing else.
 */
#include "rolecontext.h"

void RoleContext::setAvailableRoles(const QList<Role> &roles)
{
    m_availableRoles = roles;
    if (roles.contains(Roles::Master))
        m_availableRoles = {Roles::Master};
    else
        m_availableRoles.removeAll(Roles::Guest);
    if (m_availableRoles.isEmpty())
        m_availableRoles = {Roles::Guest};
    // The active role stays if it is still offered; otherwise the first of the list takes over.
    if (!m_availableRoles.contains(m_activeRole))
        m_activeRole = m_availableRoles.first();
    Q_EMIT changed();
}

void RoleContext::setActiveRole(Role role)
{
    m_activeRole = role;
    Q_EMIT changed();
}

void RoleContext::clear()
{
    m_availableRoles = {Roles::Guest};
    m_activeRole = Roles::Guest;
}
