#pragma once

#include "role.h"

#include <QCoreApplication>

/// A section in the sidebar, or a group of them.
struct MenuEntry {
    /// When a group is open.
    enum class Opening {
        ByHand,
        ByHandOrSection, ///< it can't be closed over the section shown
        BySectionUntilHand,
    };

    QString id; ///< a section's key, or the group's name
    const char *iconName = nullptr;
    const char *label = nullptr;
    QStringList alsoOn = {}; ///< further sections that it stands for
    QList<MenuEntry> entries = {}; ///< of a group
    Opening opening = Opening::ByHand;
    QString landing = {}; ///< where opening the group leads
    QStringList permissions = {}; ///< of a group, when not those of its sections; one of them is enough
    bool openAtFirst = false;
    bool comingSoon = false;
};

/// The sidebar's menu of each role.
class SidebarMenus {
    Q_DECLARE_TR_FUNCTIONS(SidebarMenus)

public:
    static const QList<MenuEntry> &of(Role role);
};
