/*
 * Turns the menu of a role into the flat list of lines that the sidebar draws, and works out what
 * a tap on one of them does. Both walk the same menu and judge open groups by the same rule, so a
 * tap toggles what was drawn. Nothing is kept here between calls: a tap writes to the state it is
 * given, and the lines follow when they are built from that state again.
 */
#include "sidebar.h"

#include "config.h"
#include "plandialogs.h"
#include "sections.h"
#include "sidebarmenus.h"

using Opening = MenuEntry::Opening;

namespace {
bool standsFor(const MenuEntry &entry, const QString &section)
{
    // A group stands for whatever its inner entries stand for, so its header can be selected along
    // with one of them.
    return section == entry.id || entry.alsoOn.contains(section) ||
        std::any_of(
            entry.entries.begin(), entry.entries.end(), [&section](const MenuEntry &inner) { return standsFor(inner, section); });
}

/// The institution's menu shows where a course was opened from only at its group.
const QString &compared(const SidebarState &state, bool inGroup)
{
    return isStaff(state.role) && inGroup ? state.section : state.highlight;
}

bool isOpen(const MenuEntry &group, const SidebarState &state)
{
    const auto byHand = state.groups.constFind(group.id);
    const bool known = byHand != state.groups.constEnd();
    // With ByHandOrSection a group closed by hand still shows open while the highlighted section
    // is in it. With BySectionUntilHand the section decides only until the person has opened or
    // closed the group; from then on that choice holds.
    switch (group.opening) {
    case Opening::ByHand:
        return known ? *byHand : group.openAtFirst;
    case Opening::ByHandOrSection:
        return (known && *byHand) || standsFor(group, state.highlight);
    case Opening::BySectionUntilHand:
        return known ? *byHand : standsFor(group, state.highlight);
    }
    return false;
}

QList<MenuEntry> menuOf(const SidebarState &state)
{
    // A copy, so that the appended entry doesn't end up in the static menu that others of the role
    // share.
    QList<MenuEntry> menu = SidebarMenus::of(state.role);
    if (state.hasOnlyOrdered)
        menu.append({"mf_compras", "receipt", QT_TRANSLATE_NOOP("SidebarMenus", "Compras")});
    return menu;
}

bool isOffered(const MenuEntry &entry, const SidebarState &state)
{
    // This entry exists only while there are invitations, whereas "instructor_vinculos" stays and
    // merely loses its badge.
    if (entry.id == "guest_vinculos")
        return state.invitations > 0;
    if (entry.id == "stats")
        return state.role != Roles::Coordinator;
    // No backend has such messages yet.
    if (entry.id == "master_inbox" || entry.id == "org_inbox")
        return config().hasSamples();
    return entry.id != "live" || state.premiumStudent;
}

int badgeOf(const MenuEntry &entry, const SidebarState &state)
{
    if (entry.id == "guest_vinculos" || entry.id == "instructor_vinculos")
        return state.invitations;
    if (entry.id == "org_external_content")
        return state.pendingOffers;
    return entry.id == "org_pending_drafts" ? state.pendingDrafts : 0;
}

/// One of them is enough.
QStringList permissionsOf(const MenuEntry &entry, Role role)
{
    // Keys named by the entry itself replace those of its sections.
    if (!entry.permissions.isEmpty())
        return entry.permissions;
    if (entry.entries.isEmpty())
        return findSection(entry.id, role).permissions;
    QStringList permissions;
    for (const MenuEntry &inner : entry.entries) {
        const QStringList ofSection = permissionsOf(inner, role);
        // One inner section that needs nothing makes the whole group need nothing. Going on with
        // the keys of the others would lock the header in front of a section that every plan has.
        if (ofSection.isEmpty())
            return {};
        permissions += ofSection;
    }
    return permissions;
}

SidebarItem makeItem(const MenuEntry &entry, const SidebarState &state, const PermissionDecision &decision)
{
    return {
        .id = entry.id,
        .iconName = entry.iconName,
        .label = SidebarMenus::tr(entry.label),
        .badge = badgeOf(entry, state),
        .locked = !decision.granted(),
        .lockReason = planGateDenialText(decision),
    };
}
}

QList<SidebarItem> buildSidebarEntries(const SidebarState &state)
{
    QList<SidebarItem> items;
    for (const MenuEntry &entry : menuOf(state)) {
        const PermissionDecision decision = state.permission(permissionsOf(entry, state.role));
        if (!isOffered(entry, state) || decision.state == PermissionDecision::Hidden)
            continue;
        SidebarItem item = makeItem(entry, state, decision);
        // A locked group is listed as a single line without its inner entries. A tap still finds
        // it in the menu, and tapGroup() hands back the reason.
        if (item.locked) {
            items.append(item);
            continue;
        }
        item.isGroup = !entry.entries.isEmpty();
        item.open = item.isGroup && isOpen(entry, state);
        item.selected = standsFor(entry, compared(state, false));
        // An index rather than a reference, because appending the inner lines may move the list's
        // storage.
        const qsizetype group = items.size();
        items.append(item);
        for (const MenuEntry &inner : entry.entries) {
            SidebarItem child = makeItem(inner, state, state.permission(permissionsOf(inner, state.role)));
            child.inGroup = true;
            child.shown = item.open && !state.collapsed;
            // Hidden lines stay in the list, but their badges are added to the header: 2 offers
            // and 3 drafts make 5 on the closed "content" group.
            if (!child.shown)
                items[group].badge += child.badge;
            // The statistics tabs share one section, so the tab tells them apart: "stats:cursos"
            // is selected while "stats" is highlighted and statsTab is "cursos".
            child.selected = inner.id.startsWith("stats:") ? state.highlight == "stats" && inner.id == "stats:" + state.statsTab
                                                           : standsFor(inner, compared(state, true));
            items.append(child);
        }
    }
    return items;
}

static SidebarTap tapGroup(SidebarState &state, const MenuEntry &group)
{
    const PermissionDecision decision = state.permission(permissionsOf(group, state.role));
    if (!decision.granted())
        return {.lock = decision, .lockTitle = SidebarMenus::tr(group.label)};
    // In a collapsed sidebar the inner lines are out of sight even if the group counts as open, so
    // a tap there unfolds the sidebar and opens the group, never closes it.
    const bool open = state.collapsed || !isOpen(group, state);
    state.collapsed = false;
    state.groups[group.id] = open;
    if (!open || state.byKeyboard)
        return {};
    if (group.id == "stats")
        state.statsTab = "general";
    // Somebody already in one of the group's sections stays there. A group without a landing also
    // gives an empty section, so its header only opens and closes.
    return {.section = standsFor(group, state.section) ? QString() : group.landing};
}

SidebarTap tapSidebarItem(SidebarState &state, const QString &id)
{
    for (const MenuEntry &entry : menuOf(state)) {
        if (entry.id == id)
            return entry.entries.isEmpty() ? SidebarTap{.section = id} : tapGroup(state, entry);
        for (const MenuEntry &inner : entry.entries) {
            if (inner.id != id)
                continue;
            // Recorded as opened by hand, so the group doesn't close by itself when the person
            // later goes to a section outside it.
            state.groups[entry.id] = true;
            if (inner.comingSoon)
                return {.comingSoon = true};
            if (entry.id == "stats") {
                // "stats:cursos" becomes the section "stats" with the tab "cursos".
                state.statsTab = id.section(':', 1);
                return {.section = "stats"};
            }
            // Pressed again, they lead back to the top.
            static const QStringList withFolders = {"instructor_assignments", "instructor_resources", "instructor_videos"};
            // Entries of "assessments" begin anew at each tap; "instructor_videos" does so only
            // when it is already the section shown.
            return {.section = id, .afresh = entry.id == "assessments" || (id == state.section && withFolders.contains(id))};
        }
    }
    return {};
}

#include "moc_sidebar.cpp"
