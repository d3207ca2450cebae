/*
 * Keeps the roles a user may act in and the active one in step: the list is never empty, and a new
 * list that lacks the active role replaces it by its first. A role begun with beginAs() joins
 * later lists, unless Master is there, which stands alone.
 */
#include "rolecontext.h"

void RoleContext::setAvailableRoles(const QList<Role> &roles)
{
    m_availableRoles = roles;
    if (m_begunAs && !roles.contains(*m_begunAs))
        m_availableRoles.append(*m_begunAs);
    if (roles.contains(Roles::Master))
        m_availableRoles = {Roles::Master};
    else
        m_availableRoles.removeAll(Roles::Guest);
    if (m_availableRoles.isEmpty())
        m_availableRoles = {Roles::Guest};
    if (!m_availableRoles.contains(m_activeRole))
        m_activeRole = m_availableRoles.first();
    Q_EMIT changed();
}

void RoleContext::setActiveRole(Role role)
{
    m_activeRole = role;
    Q_EMIT changed();
}

void RoleContext::beginAs(Role role)
{
    m_begunAs = role;
    // This comes before setActiveRole(), because it may itself choose another active role.
    setAvailableRoles(m_availableRoles);
    setActiveRole(role);
}

void RoleContext::giveUp(Role role)
{
    if (m_begunAs == role)
        m_begunAs.reset();
}

void RoleContext::clear()
{
    m_begunAs.reset();
    m_availableRoles = {Roles::Guest};
    m_activeRole = Roles::Guest;
}

#include "moc_rolecontext.cpp"
