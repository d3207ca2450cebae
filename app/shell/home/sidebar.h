#pragma once

#include "permissions.h"
#include "role.h"

#include <QHash>
#include <functional>

/// A line of the home screen's sidebar: a section, or the header of a group of them.
struct SidebarItem {
    Q_GADGET
    QML_VALUE_TYPE(sidebarItem)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString iconName MEMBER iconName)
    Q_PROPERTY(QString label MEMBER label)
    Q_PROPERTY(bool inGroup MEMBER inGroup)
    Q_PROPERTY(bool shown MEMBER shown)
    Q_PROPERTY(bool isGroup MEMBER isGroup)
    Q_PROPERTY(bool open MEMBER open)
    Q_PROPERTY(bool selected MEMBER selected)
    Q_PROPERTY(int badge MEMBER badge)
    Q_PROPERTY(bool locked MEMBER locked)
    Q_PROPERTY(QString lockReason MEMBER lockReason)

public:
    QString id; ///< a section's key, or a group's name
    QString iconName;
    QString label;
    bool inGroup = false;
    bool shown = true; ///< false in a closed group
    bool isGroup = false;
    bool open = false;
    bool selected = false;
    int badge = 0;
    bool locked = false;
    QString lockReason;

    bool operator==(const SidebarItem &) const = default;
};

/// What the sidebar is made from.
struct SidebarState {
    Role role = Roles::Guest;
    QString section;
    QString highlight; ///< the section that stands for it in the sidebar
    QString statsTab = "general";
    QHash<QString, bool> groups; ///< those that the person has opened or closed
    bool collapsed = false;
    bool byKeyboard = false; ///< which a group keeps when it opens: the next key leads to what is in it
    bool premiumStudent = false;
    bool hasOnlyOrdered = false; ///< without a student's menu there is no other way to the orders
    int invitations = 0;
    int pendingDrafts = 0;
    int pendingOffers = 0; ///< courses that instructors offer the institution
    std::function<PermissionDecision(const QStringList &keys)> permission = permissionDecisionForKeys;
};

QList<SidebarItem> buildSidebarEntries(const SidebarState &state);

/// What a click on an item does. Opening groups and tabs are written to the state at once.
struct SidebarTap {
    QString section; ///< to go to; empty to stay
    bool afresh = false; ///< the section begins anew, even when it is the one shown
    bool comingSoon = false; ///< there is no such section yet
    PermissionDecision lock; ///< to be explained, when it is locked
    QString lockTitle;
};

SidebarTap tapSidebarItem(SidebarState &state, const QString &id);
