#pragma once

#include "role.h"
#include "shared.h"
#include "userstore.h"

/// The roles that the signed-in user may act in, and the one in use.
class RoleContext : public UserStore {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(Roles::Role activeRole READ activeRole WRITE setActiveRole NOTIFY changed)

public:
    static RoleContext *create(QQmlEngine *, QJSEngine *) { return &shared<RoleContext>(); }

    const QList<Role> &availableRoles() const { return m_availableRoles; }
    void setAvailableRoles(const QList<Role> &roles);

    Role activeRole() const { return m_activeRole; }
    void setActiveRole(Role role);

    /// A role that the person has just chosen to go on in. It stays available until the sign-out, whatever the backend
    /// knows of it.
    Q_INVOKABLE void beginAs(Roles::Role role);
    Q_INVOKABLE static QString nameOf(Roles::Role role) { return roleText(roleCode(role)); }
    /// The person has switched it off.
    void giveUp(Role role);
    std::optional<Role> begunAs() const { return m_begunAs; }

protected:
    void clear() override;

private:
    friend RoleContext &shared<RoleContext>();
    RoleContext() = default;

    QList<Role> m_availableRoles = {Roles::Guest};
    Role m_activeRole = Roles::Guest;
    std::optional<Role> m_begunAs;
};
