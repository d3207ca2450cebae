/*
 * Keeps where the signed-in user is in the app: role, institution, section on screen and the way
 * back. startForUser() reads the roles, take() stores them, followRole() picks the first section,
 * and show() puts a visit on screen. Later navigation goes through open(), which checks the
 * permission and lets the page on screen hold it back. Changes in the shared stores come back
 * through update(), which rebuilds the sidebar. After a wait the coroutines compare m_userId with
 * the one they began with, because clear() may have run in between.
 */
#include "homeshell.h"

#include "applocalecontroller.h"
#include "applog.h"
#include "backendclient.h"
#include "clock.h"
#include "courseagreementsstore.h"
#include "coursedraftsstore.h"
#include "coursesstore.h"
#include "institutioncontextstore.h"
#include "membershipchanges.h"
#include "navigator.h"
#include "notificationsstore.h"
#include "pendinginvitationscounter.h"
#include "plandialogs.h"
#include "platformplancatalogue.h"
#include "rolecontext.h"
#include "sections.h"
#include "shellnavigation.h"
#include "snackbars.h"
#include "storecatalogue.h"
#include "storelink.h"
#include "userstores.h"
#include "viewinginstitutionstore.h"

namespace {
/// Staff also need to know for which institution they work: without it their menu and pages would say wrong things.
Task<UserRoles> readAccount(QString userId)
{
    const UserRoles roles = co_await readUserRoles(userId);
    InstitutionContextStore &context = shared<InstitutionContextStore>();
    // Asked twice: first to skip the start when the plan is already known, then to see whether the
    // start has brought it.
    const auto isMissing = [&context] { return context.planAccess() == InstitutionContextStore::UnknownPlan; };
    if (std::ranges::any_of(roles.available, isStaff) && isMissing()) {
        co_await context.start(userId);
        // The text is copied now, so the refusal keeps it whatever the store does afterwards.
        if (isMissing())
            throw Refusal([text = context.failure()] { return text; });
    }
    co_return roles;
}
}

HomeShell::HomeShell() : m_lookUp(this, [this] { return readAccount(m_userId); }, [this](const UserRoles &roles) { take(roles); })
{
    const auto follow = [this](const UserStore &store) { connect(&store, &UserStore::changed, this, &HomeShell::update); };
    follow(shared<PlatformPlanCatalogue>());
    follow(shared<PendingInvitationsCounter>());
    follow(shared<CoursesStore>());
    follow(shared<CourseDraftsStore>());
    follow(shared<CourseAgreementsStore>());
    follow(shared<ViewingInstitutionStore>());
    connect(&shared<FailedLookUps>(), &FailedLookUps::changed, this, [this] {
        update();
        // Sent only when no lasting failure remains, not at every change of the failed look-ups.
        if (m_usable && !isIncomplete())
            Q_EMIT reconnected();
    });
    connect(&shared<RoleContext>(), &RoleContext::changed, this, &HomeShell::followRole);
    connect(&shared<InstitutionContextStore>(), &InstitutionContextStore::changed, this, &HomeShell::followInstitution);
    connect(&shared<AppLocaleController>(), &AppLocaleController::changed, this, &HomeShell::update);
    connect(&shared<MembershipChanges>(), &MembershipChanges::changed, this, &HomeShell::start);
    connect(&shared<NotificationsStore>(), &NotificationsStore::arrived, this, [this](const Notification &notification) {
        // A purchase may make a student of somebody or bring them another institution, which may also be suspended or be back.
        static const QStringList changes{"order_paid", "access_expired", "access_restored"};
        if (changes.contains(notification.type))
            start();
    });
    // Not every service tells who has joined or left an institution: it is noticed when they come back to the window.
    whenBack(this, [this] {
        if (!m_usable)
            return;
        // Coming back 30 seconds after the last reading only checks the institution, and that only
        // for staff. After two minutes the roles are read again.
        if (Clock::steady() - m_rolesReadAt > std::chrono::minutes(1))
            runDetached(lookAround());
        else if (isStaff(m_role)) // they may have paid in the browser
            runDetached(shared<InstitutionContextStore>().check());
    });
    connect(&shared<PendingStoreLink>(), &PendingStoreLink::arrived, this, [this] { runDetached(openStoreLinks()); });
    connect(&shared<ShellNavigation>(), &ShellNavigation::sectionRequested, this, &HomeShell::goToSection);
}

Task<> HomeShell::startForUser()
{
    const QString userId = backend().currentUserId();
    if (userId.isEmpty())
        co_return;
    // The stores and the channel are set up once per user. Further starts for the same user only
    // repeat the look-up.
    if (m_userId != userId) {
        m_userId = userId;
        startOwnStores(userId);
        m_memberships = backend().realtime().channel("home:" + userId, this);
        // A changed membership row takes the same path as other membership changes: the signal
        // leads to start().
        m_memberships->onChange("*", "organization_members", "user_id=eq." + userId,
            [](const RowChange &) { Q_EMIT shared<MembershipChanges>().changed(); });
        connect(m_memberships, &RealtimeChannel::subscribed, this, [this](bool again) {
            // Changes made while the channel was down were not delivered, so everything is read
            // again.
            if (again) {
                start();
                shared<FailedLookUps>().tryNow();
                Q_EMIT reconnected();
            }
        });
        m_memberships->subscribe();
    }
    co_await m_lookUp.run();
}

void HomeShell::take(const UserRoles &roles)
{
    writeAppLog("home: rol detectado");
    m_roles = roles;
    m_rolesReadAt = Clock::steady();
    RoleContext &context = shared<RoleContext>();
    // On the first reading the active role is chosen here. On later ones it is left to the
    // context, and the user is told when their role is gone, unless they were a guest or had begun
    // in that role.
    if (m_usable) {
        if (m_role != Roles::Guest && context.begunAs() != m_role && !roles.available.contains(m_role))
            snackBars().show(tr("Ya no tenés el rol %1.").arg(RoleContext::nameOf(m_role)));
        shared<InstitutionContextStore>().refresh();
        shared<ViewingInstitutionStore>().refresh();
    } else {
        context.setActiveRole(context.begunAs().value_or(roles.first));
    }
    context.setAvailableRoles(roles.available);
    // Until here, on the first reading, a changed signal from the context finds m_usable false and
    // followRole() only updates. Hence the explicit call below, which opens the first section.
    m_usable = true;
    followRole();
    runDetached(openStoreLinks());
}

Task<> HomeShell::lookAround()
{
    const QString userId = m_userId;
    // Set before the wait, so that coming back to the window again meanwhile doesn't start a
    // second reading.
    m_rolesReadAt = Clock::steady();
    const UserRoles roles = co_await whileShown(readUserRoles(userId));
    if (userId != m_userId)
        co_return;
    // start() repeats the look-up, so that different roles go through take() with all its
    // consequences.
    if (roles != m_roles)
        start();
    else
        co_await shared<InstitutionContextStore>().check();
}

void HomeShell::followRole()
{
    // The stores are emptied one after the other when somebody leaves.
    if (backend().currentUserId() != m_userId)
        return;
    // Relies on the order of the role values: one above Student is enough to need the teaching
    // stores, even if it isn't the active role.
    if (m_usable && std::ranges::max(shared<RoleContext>().availableRoles()) > Roles::Student)
        startTeachingStores(m_userId);
    const Role role = shared<RoleContext>().activeRole();
    // The section is empty after clear(), so the first section is opened even if the role is
    // Guest, which is also the value that clear() sets.
    if (!m_usable || (role == m_role && !m_now.section.isEmpty()))
        return update();
    // Becoming a student is no reason to leave the store, a purchase or what is being written to an institution.
    const bool stays =
        m_role == Roles::Guest && role == Roles::Student && !m_now.section.isEmpty() && m_now.section != landingSection(m_role);
    m_role = role;
    // The visits on the way were made in the former role, so they are dropped even when the
    // section stays.
    m_way.clear();
    if (stays)
        return update();
    m_remembered.clear();
    show({firstSection()});
}

QString HomeShell::firstSection() const
{
    // The candidates in order are the landing section, the unlocked sidebar items and the profile.
    // The first that is listed for the role wins, and if none is, the landing section is used
    // regardless.
    QStringList sections{landingSection(m_role)};
    for (const SidebarItem &item : buildSidebarEntries(sidebarState())) {
        if (!item.locked)
            sections.append(item.id);
    }
    sections.append("profile");
    const auto listed =
        std::ranges::find_if(sections, [this](const QString &key) { return findListedSection(key, m_role).has_value(); });
    return listed == sections.end() ? sections.first() : *listed;
}

void HomeShell::followInstitution()
{
    const QString institution = shared<InstitutionContextStore>().current().id;
    const QString before = std::exchange(m_institutionId, institution);
    // An empty former id means that the institution has only now become known, which is no switch.
    // The same id means that its data changed, such as the plan or a payment.
    if (before.isEmpty() || before == institution || !isStaff(m_role) || !m_usable) {
        update();
        // Only a screen that was withheld is made now. One already in use is left alone, or each
        // refresh would build it anew.
        if (m_screenDue && !isShut())
            makeScreen();
        return leaveLockedSection();
    }
    // What one institution's page holds must not be taken for the other's.
    const QString parent = findSection(m_now.section, m_role).parent;
    m_way.clear();
    // A visit left by beginSection() comes first. Otherwise a section with a parent gives way to
    // that parent, and a top one is opened again without its properties.
    show(std::exchange(m_next, {}).value_or(Visit{parent.isEmpty() ? m_now.section : parent}));
    leaveLockedSection();
}

void HomeShell::leaveLockedSection()
{
    const PermissionDecision decision = sectionPermissionDecision(m_now.section, m_role);
    // open() comes last in the condition, so the lock is explained only after the user has really
    // been moved. If the page holds them back, no dialog appears.
    if (!m_usable || !isStaff(m_role) || !decision.locked() || !open(firstSection()))
        return;
    shared<PlanDialogs>().showLock(decision);
}

QVariantList HomeShell::roles() const
{
    QVariantList roles;
    for (const Role role : shared<RoleContext>().availableRoles())
        roles.append(int(role));
    return roles;
}

QVariantList HomeShell::institutions() const
{
    QVariantList institutions;
    const auto offer = [&institutions](const QString &id, const QString &name) {
        institutions.append(QVariantMap{{"id", id}, {"name", name}});
    };
    if (isStaff(m_role)) {
        const InstitutionContextStore &context = shared<InstitutionContextStore>();
        for (const QString &id : context.administered())
            offer(id, context.find(id).name);
        return institutions;
    }
    const ViewingInstitutionStore &viewing = shared<ViewingInstitutionStore>();
    // The entry for all has an empty id. It is also offered when a single institution is selected,
    // since it is the way to undo that selection.
    if (viewing.all().size() > 1 || !viewing.selectedId().isEmpty())
        offer({}, tr("Todas las instituciones"));
    for (const ViewableInstitution &institution : viewing.all())
        offer(institution.id, institution.name);
    return institutions;
}

QString HomeShell::institutionId() const
{
    if (isStaff(m_role))
        return shared<InstitutionContextStore>().current().id;
    const ViewingInstitutionStore &viewing = shared<ViewingInstitutionStore>();
    // With a single institution and no selection, that one counts as chosen. With two and no
    // selection the result is empty, which is the id of the entry for all.
    return viewing.selectedId().isEmpty() && viewing.all().size() == 1 ? viewing.all().first().id : viewing.selectedId();
}

void HomeShell::chooseInstitution(const QString &id)
{
    if (id == institutionId())
        return;
    if (!isStaff(m_role))
        shared<ViewingInstitutionStore>().select(id);
    else if (!isHeld([this, id] { chooseInstitution(id); }))
        shared<InstitutionContextStore>().select(id);
}

bool HomeShell::isShut() const
{
    const UserInstitution &institution = shared<InstitutionContextStore>().current();
    const Section section = findSection(m_now.section, m_role);
    // Two separate reasons: a suspended institution shuts the sections marked ofInstitution, an
    // unpaid one those marked needsPayment.
    return isStaff(m_role) && !institution.id.isEmpty() &&
        ((!institution.active && section.ofInstitution) || (institution.unpaid && section.needsPayment));
}

QUrl HomeShell::screen() const
{
    // Empty while the section is shut. followInstitution() makes the screen once that has passed.
    return m_screenDue ? QUrl() : screenUrl(findSection(m_now.section, m_role).screen);
}

QVariantMap HomeShell::screenProperties() const
{
    QVariantMap properties = findSection(m_now.section, m_role).properties;
    // The visit's properties go in last and replace those of the section under the same key.
    properties.insert(m_now.properties);
    return properties;
}

bool HomeShell::goToSection(const QString &section)
{
    // Already being there counts as success and keeps the page as it is, whereas open() would show
    // it anew.
    return section == m_now.section || open(section);
}

bool HomeShell::beginSection(const QString &section, const QVariantMap &properties, const QString &institutionId)
{
    if (isHeld([=, this] { beginSection(section, properties, institutionId); }))
        return false;
    m_remembered.remove(section);
    InstitutionContextStore &context = shared<InstitutionContextStore>();
    if (institutionId != context.current().id && context.administered().contains(institutionId)) {
        // Set before the selection, because followInstitution() takes it as soon as the change is
        // signalled, which may be during select().
        if (isStaff(m_role))
            m_next = {section, properties};
        context.select(institutionId);
        // True only if the switch has already brought the section up. Otherwise
        // followInstitution() opens it when the change arrives.
        if (isStaff(m_role))
            return m_now.section == section;
    }
    return open(section, properties);
}

bool HomeShell::open(const QString &section, const QVariantMap &properties)
{
    if (!m_usable)
        return false;
    if (isStaff(m_role)) {
        // The permission is checked before the page is asked to let go, so nobody is asked to give
        // up their work for a section that wouldn't open.
        const PermissionDecision decision = sectionPermissionDecision(section, m_role);
        if (decision.locked())
            shared<PlanDialogs>().showLock(decision);
        if (!decision.granted())
            return false;
    }
    if (isHeld([=, this] { open(section, properties); }))
        return false;
    // A top section starts a new way, while one with a parent remembers where it was opened from.
    // From A to its child B and on to C, the way is A, B. Opening C again with other properties
    // adds nothing.
    if (findSection(section, m_role).parent.isEmpty())
        m_way.clear();
    else if (section != m_now.section)
        m_way.append(m_now);
    show({section, properties});
    return true;
}

void HomeShell::show(const Visit &visit)
{
    m_now = visit;
    // The state is announced before sectionOpened(), so the sidebar already matches when the new
    // screen is made.
    update();
    makeScreen();
    if (isStaff(m_role))
        runDetached(shared<InstitutionContextStore>().check());
}

void HomeShell::makeScreen()
{
    m_screenDue = isShut();
    Q_EMIT sectionOpened();
}

void HomeShell::back()
{
    const Section shown = findSection(m_now.section, m_role);
    if (shown.parent.isEmpty() || isHeld([this] { back(); }))
        return;
    // The opener is shown again with its own properties if the section asks for that or if it is
    // the parent anyway. Otherwise the parent opens bare and the way, which no longer fits, is
    // dropped.
    if (!m_way.isEmpty() && (shown.toOpener || m_way.last().section == shown.parent)) {
        show(m_way.takeLast());
    } else {
        m_way.clear();
        show({shown.parent});
    }
}

bool HomeShell::isHeld(std::function<void()> way, void (HomeShell::*ask)())
{
    m_held = false;
    // The answer is read right after the signal, so a listener that wants to hold must set m_held
    // while the signal is being sent. A queued connection would come too late.
    Q_EMIT(this->*ask)();
    // A single way is kept, and each new question replaces or clears the earlier one.
    m_heldWay = m_held ? std::move(way) : nullptr;
    return m_held;
}

void HomeShell::goOn()
{
    // Taken out before the call, because the way usually asks isHeld() again and may store itself
    // anew.
    if (const auto way = std::exchange(m_heldWay, {}))
        way();
}

void HomeShell::leave(const QJSValue &way)
{
    if (!isHeld([way] { way.call(); }))
        way.call();
}

void HomeShell::interrupt(const std::function<void()> &way)
{
    // Works as leave() does, but asks through another signal, since here it isn't the user who
    // wants to go.
    if (!isHeld(way, &HomeShell::interrupting))
        way();
}

Task<> HomeShell::openStoreLinks()
{
    // One loop at a time: a link that arrives during a wait is taken by the loop already running.
    if (m_openingStoreLink)
        co_return;
    // While the shell isn't usable no link is taken, so it stays pending until take() calls this
    // again.
    while (const std::optional<StoreLink> link = m_usable ? shared<PendingStoreLink>().take() : std::nullopt) {
        m_openingStoreLink = true;
        const QString userId = m_userId;
        QString failure;
        try {
            const StoreProduct product = co_await whileShown(shared<StoreCatalogue>().open(*link));
            // If another user has come during the wait, the product is not opened for them, and a
            // failure isn't shown to them either.
            if (userId == m_userId)
                interrupt([this, product] { open("store_detail", {{"kind", product.kind}, {"productId", product.id}}); });
        } catch (const std::exception &error) {
            failure = errorUserText(error);
        }
        m_openingStoreLink = false;
        if (!failure.isEmpty() && userId == m_userId)
            snackBars().show(failure, SnackBars::Error);
    }
}

QString HomeShell::highlightedSection() const
{
    QString section = m_now.section;
    // Climbs from the section on screen to one without a parent, reading the way from its end
    // without changing it. With the way A, B and a section C that goes back to its opener, B comes
    // next. If B has a parent but not that mark, its parent follows, not A.
    for (int opener = int(m_way.size()) - 1;;) {
        const Section shown = findSection(section, m_role);
        if (shown.parent.isEmpty())
            return section;
        section = shown.toOpener && opener >= 0 ? m_way[opener--].section : shown.parent;
    }
}

SidebarState HomeShell::sidebarState() const
{
    const auto isOffer = [institution = institutionId()](const CourseAgreement &agreement) {
        return agreement.status == "pending" && agreement.institutionId == institution;
    };
    return {
        .role = m_role,
        .section = m_now.section,
        .highlight = highlightedSection(),
        .statsTab = m_statsTab,
        .groups = m_groups,
        .collapsed = !m_sidebarLabelsVisible,
        .premiumStudent = m_roles.premiumStudent,
        .hasOnlyOrdered = hasOnlyOrdered(),
        .invitations = shared<PendingInvitationsCounter>().count(),
        .pendingDrafts = isStaff(m_role) ? shared<CourseDraftsStore>().pendingReviewCount(institutionId()) : 0,
        .pendingOffers = isStaff(m_role) ? int(std::ranges::count_if(shared<CourseAgreementsStore>().all(), isOffer)) : 0,
    };
}

bool HomeShell::hasOnlyOrdered() const
{
    return m_roles.hasOrdered && !shared<RoleContext>().availableRoles().contains(Roles::Student);
}

bool HomeShell::isIncomplete() const
{
    return m_usable && shared<FailedLookUps>().isLasting();
}

void HomeShell::complete()
{
    snackBars().showNow(tr("Probando de nuevo…"));
    shared<FailedLookUps>().tryNow();
}

void HomeShell::tapSidebar(const QString &id, bool byKeyboard)
{
    // A copy: tapSidebarItem() changes the groups and the tab in it, and these are taken over
    // below.
    SidebarState state = sidebarState();
    state.byKeyboard = byKeyboard;
    const SidebarTap tap = tapSidebarItem(state, id);
    m_groups = state.groups;
    m_statsTab = state.statsTab;
    // The tap has opened a sidebar that was collapsed, which is noted apart from whether the
    // labels are visible.
    if (!m_sidebarLabelsVisible && !state.collapsed)
        m_sidebarExpanded = true;

    if (tap.comingSoon)
        snackBars().showNow(
            SnackBar{.text = tr("Esta sección va a estar disponible pronto."), .duration = std::chrono::seconds(2)});
    shared<PlanDialogs>().showLock(tap.lock, tap.lockTitle);
    if (tap.lock.locked())
        runDetached(tapOnceUnlocked(id));
    if (tap.afresh) {
        beginSection(tap.section);
    } else if (!tap.section.isEmpty()) {
        goToSection(tap.section);
    }
    // Needed even when no section opens, since the tap may have changed only a group or the tab.
    update();
    if (tap.section == "stats")
        Q_EMIT statsTabChosen();
}

/// The plan may have been paid meanwhile, in the browser or by a colleague.
Task<> HomeShell::tapOnceUnlocked(QString id)
{
    const QString section = m_now.section;
    co_await whileShown(shared<InstitutionContextStore>().check());
    const QList<SidebarItem> items = buildSidebarEntries(sidebarState());
    const auto item = std::ranges::find(items, id, &SidebarItem::id);
    // The tap is repeated only if it still makes sense: the item is there, unlocked and not open,
    // and the user hasn't moved to another section during the check.
    if (item != items.cend() && !item->locked && !item->open && m_now.section == section)
        tapSidebar(id);
}

void HomeShell::setSidebarLabelsVisible(bool visible)
{
    // Setting the same value again doesn't rebuild the sidebar.
    if (std::exchange(m_sidebarLabelsVisible, visible) != visible)
        update();
}

void HomeShell::update()
{
    QList<SidebarItem> items;
    // Until the roles are known the sidebar stays empty.
    if (m_usable)
        items = buildSidebarEntries(sidebarState());
    m_sidebar.set(items);
    shared<ShellNavigation>().setProperty("available", m_usable);
    Q_EMIT changed();
}

void HomeShell::clear()
{
    delete m_memberships;
    // Without this id, coroutines still waiting find another user than their own and stop, and
    // followRole() ignores the stores being emptied as long as somebody is still signed in.
    m_userId.clear();
    m_usable = false;
    m_role = Roles::Guest;
    m_institutionId.clear();
    m_roles = {};
    // The empty section makes the next followRole() open a first section, whatever the role.
    m_now = {};
    m_next.reset();
    m_screenDue = false;
    m_way.clear();
    m_heldWay = {};
    m_remembered.clear();
    m_sidebar.set({});
    m_groups.clear();
    m_statsTab = "general";
}

#include "moc_homeshell.cpp"
