#include "homeshell.h"

#include "applocalecontroller.h"
#include "applog.h"
#include "backendclient.h"
#include "coursedraftsstore.h"
#include "membershipchanges.h"
#include "navigator.h"
#include "notificationsstore.h"
#include "institutioncontextstore.h"
#include "institutionfeaturesstore.h"
#include "pendinginvitationscounter.h"
#include "plandialogs.h"
#include "platformplancatalogue.h"
#include "resourceuploads.h"
#include "rolecontext.h"
#include "sections.h"
#include "shellnavigation.h"
#include "snackbars.h"
#include "storecatalogue.h"
#include "storelink.h"
#include "userstores.h"
#include "viewinginstitutionstore.h"

namespace {
/// A section that another one opens.
struct Detail {
    QString home; ///< where its way back leads
    bool toOpener = false; ///< unless it is known what opened it
};

const QHash<QString, Detail> details = {
    {"course_detail", {"mf_resumen", true}},
    {"course_builder", {"instructor_courses", true}},
    {"course_presentation", {"instructor_courses", true}},
    {"quiz_take", {"mf_cursos", true}},
    {"org_student_detail", {"org_users_base", true}},
    {"org_draft_review", {"org_pending_drafts"}},
    {"assignment_submission", {"my_assignments"}},
    {"store_detail", {"store"}},
    {"store_program_detail", {"store"}},
    {"store_career_detail", {"store"}},
    {"store_bundle_detail", {"store"}},
};

constexpr char retryItem[] = "retry"; ///< in the sidebar, for what could not be read

bool isStaff(Role role)
{
    return role == Roles::InstitutionAdmin || role == Roles::Coordinator;
}
}

HomeShell::HomeShell()
    : m_lookUp(this, [this] { return readUserRoles(m_userId); }, [this](const UserRoles &roles) { take(roles); })
{
    const auto follow = [this](
                            const UserStore &store) { connect(&store, &UserStore::changed, this, &HomeShell::update); };
    follow(shared<InstitutionFeaturesStore>());
    follow(shared<PlatformPlanCatalogue>());
    follow(shared<PendingInvitationsCounter>());
    follow(shared<CourseDraftsStore>());
    follow(shared<ViewingInstitutionStore>());
    connect(&shared<FailedLookUps>(), &FailedLookUps::changed, this, &HomeShell::update);
    connect(&shared<RoleContext>(), &RoleContext::changed, this, &HomeShell::followRole);
    connect(
        &shared<InstitutionContextStore>(), &InstitutionContextStore::changed, this, &HomeShell::followInstitution);
    connect(&shared<AppLocaleController>(), &AppLocaleController::changed, this, &HomeShell::update);
    connect(&shared<MembershipChanges>(), &MembershipChanges::changed, this, &HomeShell::start);
    connect(&shared<NotificationsStore>(), &NotificationsStore::arrived, this, [this](const Notification &notification) {
        // The first purchase makes a student of somebody.
        if (notification.type == "order_paid" && !shared<RoleContext>().availableRoles().contains(Roles::Student))
            start();
    });
    connect(&shared<PendingStoreLink>(), &PendingStoreLink::arrived, this, [this] { runDetached(openStoreLinks()); });
    connect(&shared<ShellNavigation>(), &ShellNavigation::sectionRequested, this, &HomeShell::goToSection);
}

Task<> HomeShell::startForUser()
{
    const QString userId = backend().currentUserId();
    if (userId.isEmpty())
        co_return;
    if (m_userId != userId) {
        m_userId = userId;
        startUserStores(userId);
        shared<ResourceUploads>().start(userId);
        m_memberships = backend().realtime().channel("home:" + userId, this);
        m_memberships->onChange(
            "*", "organization_members", "user_id=eq." + userId, [this](const RowChange &) { start(); });
        connect(m_memberships, &RealtimeChannel::subscribed, this, [this](bool again) {
            if (again) {
                start();
                shared<FailedLookUps>().tryNow();
            }
        });
        m_memberships->subscribe();
    }
    co_await m_lookUp.run();
}

void HomeShell::take(const UserRoles &roles)
{
    writeAppLog("home: rol detectado");
    m_premiumStudent = roles.premiumStudent;
    RoleContext &context = shared<RoleContext>();
    if (m_usable) {
        shared<InstitutionContextStore>().refresh();
        shared<ViewingInstitutionStore>().refresh();
    } else {
        context.setActiveRole(context.begunAs().value_or(roles.first));
    }
    context.setAvailableRoles(roles.available);
    m_usable = true;
    followRole();
    runDetached(openStoreLinks());
}

void HomeShell::followRole()
{
    // The stores are emptied one after the other when somebody leaves.
    if (backend().currentUserId() != m_userId)
        return;
    const Role role = shared<RoleContext>().activeRole();
    if (!m_usable || (role == m_role && !m_now.section.isEmpty()))
        return update();
    // Becoming a student in the middle of the store is no reason to leave it.
    const bool isInStore = m_now.section == "store" || details.value(m_now.section).home == "store";
    const bool stays = m_role == Roles::Guest && role == Roles::Student && isInStore;
    m_role = role;
    m_way.clear();
    if (stays)
        return update();
    m_remembered.clear();
    show({firstSection()});
}

QString HomeShell::firstSection() const
{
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
    if (before.isEmpty() || before == institution || !isStaff(m_role) || !m_usable)
        return update();
    // What one institution's page holds must not be taken for the other's.
    const Detail detail = details.value(m_now.section);
    m_way.clear();
    show({detail.home.isEmpty() ? m_now.section : detail.home});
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
    return viewing.selectedId().isEmpty() && viewing.all().size() == 1 ? viewing.all().first().id
                                                                       : viewing.selectedId();
}

void HomeShell::chooseInstitution(const QString &id)
{
    if (id == institutionId())
        return;
    if (isStaff(m_role))
        shared<InstitutionContextStore>().select(id);
    else
        shared<ViewingInstitutionStore>().select(id);
}

QUrl HomeShell::screen() const
{
    return findSection(m_now.section, m_role).screen;
}

QVariantMap HomeShell::screenProperties() const
{
    QVariantMap properties = findSection(m_now.section, m_role).properties;
    properties.insert(m_now.properties);
    return properties;
}

bool HomeShell::goToSection(const QString &section)
{
    return section == m_now.section || open({section});
}

void HomeShell::beginSection(const QString &section)
{
    m_remembered.remove(section);
    open({section});
}

void HomeShell::goToSectionTab(const QString &section, int tab)
{
    open({section, {{"initialTab", tab}}});
}

bool HomeShell::open(const Visit &visit)
{
    if (!m_usable)
        return false;
    if (isStaff(m_role)) {
        const PermissionDecision decision = sectionPermissionDecision(visit.section);
        if (decision.locked())
            shared<PlanDialogs>().showLock(decision);
        if (!decision.granted())
            return false;
    }
    if (!details.contains(visit.section))
        m_way.clear();
    else if (visit.section != m_now.section)
        m_way.append(m_now);
    show(visit);
    return true;
}

void HomeShell::show(const Visit &visit)
{
    m_now = visit;
    update();
    Q_EMIT sectionOpened();
}

void HomeShell::back()
{
    const Detail detail = details.value(m_now.section);
    if (detail.home.isEmpty())
        return;
    if (detail.toOpener && !m_way.isEmpty()) {
        show(m_way.takeLast());
    } else {
        m_way.clear();
        show({detail.home});
    }
}

void HomeShell::openCourseView(const QString &courseId, const QString &title)
{
    open({"course_detail", {{"courseId", courseId}, {"courseTitle", title}}});
}

void HomeShell::openTaken(const QString &kind, const QString &productId)
{
    static const QHash<QString, QString> sections{{"program", "mf_programas"}, {"career", "mf_carreras"}, {"bundle", "mf_bundles"}};
    const QString section = sections.value(kind, "mf_cursos");
    remember(section, productId);
    goToSection(section);
}

void HomeShell::openCourseAtStep(const QString &courseId, const QString &title, const QString &stepId)
{
    open({"course_detail", {{"courseId", courseId}, {"courseTitle", title}, {"stepId", stepId}}});
}

void HomeShell::openCourseInBuilder(const QString &courseId, const QString &courseName, const QString &institutionName)
{
    open({"course_builder",
        {{"courseId", courseId}, {"courseName", courseName}, {"institutionName", institutionName}}});
}

void HomeShell::openCoursePresentation(const QString &courseId)
{
    open({"course_presentation", {{"productId", courseId}}});
}

void HomeShell::openCourseStudents(const QString &courseId, const QString &courseName)
{
    open({"instructor_students", {{"courseId", courseId}, {"courseName", courseName}}});
}

void HomeShell::openAssignmentSubmission(const QVariant &assignment)
{
    open({"assignment_submission", {{"assignment", assignment}}});
}

void HomeShell::openDraftReview(const QString &draftId)
{
    open({"org_draft_review", {{"draftId", draftId}}});
}

void HomeShell::openPerson(const QString &userId)
{
    open({"org_student_detail", {{"userId", userId}}});
}

void HomeShell::openProduct(const QString &kind, const QString &productId)
{
    static const QStringList others = {"program", "career", "bundle"};
    if (!productId.isEmpty())
        open({others.contains(kind) ? "store_" + kind + "_detail" : "store_detail", {{"productId", productId}}});
}

void HomeShell::openQuiz(const QString &stepId, const QString &courseId)
{
    if (!stepId.isEmpty())
        open({"quiz_take", {{"stepId", stepId}, {"courseId", courseId}}});
}

void HomeShell::openForum(const QString &courseId, const QString &courseName, const QString &topicId, bool asInstructor)
{
    open({asInstructor ? "instructor_forums" : "forum",
        {{"courseId", courseId}, {"courseName", courseName}, {"topicId", topicId}}});
}

void HomeShell::openTicket(const QString &section, const QString &ticketId)
{
    if (ticketId.isEmpty())
        goToSection(section);
    else
        open({section, {{"ticketId", ticketId}}});
}

Task<> HomeShell::openStoreLinks()
{
    if (m_openingStoreLink)
        co_return;
    while (const std::optional<StoreLink> link = m_usable ? shared<PendingStoreLink>().take() : std::nullopt) {
        m_openingStoreLink = true;
        const QString userId = m_userId;
        QString failure;
        try {
            const StoreProduct product = co_await whileShown(shared<StoreCatalogue>().open(*link));
            if (userId == m_userId)
                openProduct(product.kind, product.id);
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
    if (m_now.section == "assignment_submission")
        return "my_assignments";
    if (m_now.section == "quiz_take")
        return "my_quizzes";
    if (m_now.section == "course_detail")
        return m_way.isEmpty() ? "mf_resumen" : m_way.last().section;
    return m_now.section;
}

SidebarState HomeShell::sidebarState() const
{
    return {
        .role = m_role,
        .section = m_now.section,
        .highlight = highlightedSection(),
        .statsTab = m_statsTab,
        .groups = m_groups,
        .collapsed = !m_sidebarLabelsVisible,
        .premiumStudent = m_premiumStudent,
        .invitations = shared<PendingInvitationsCounter>().count(),
        .pendingDrafts = shared<CourseDraftsStore>().pendingReviewCount(),
    };
}

void HomeShell::tapSidebar(const QString &id)
{
    if (id == retryItem) {
        snackBars().showNow(tr("Probando de nuevo…"));
        return shared<FailedLookUps>().tryNow();
    }
    SidebarState state = sidebarState();
    const SidebarTap tap = tapSidebarItem(state, id);
    m_groups = state.groups;
    m_statsTab = state.statsTab;
    if (!m_sidebarLabelsVisible && !state.collapsed)
        m_sidebarExpanded = true;

    if (tap.comingSoon)
        snackBars().showNow(
            SnackBar{.text = tr("Esta sección va a estar disponible pronto."), .duration = std::chrono::seconds(2)});
    shared<PlanDialogs>().showLock(tap.lock, tap.lockTitle);
    if (tap.afresh) {
        beginSection(tap.section);
    } else if (!tap.section.isEmpty()) {
        goToSection(tap.section);
    }
    update();
}

void HomeShell::setSidebarLabelsVisible(bool visible)
{
    if (std::exchange(m_sidebarLabelsVisible, visible) != visible)
        update();
}

void HomeShell::update()
{
    QList<SidebarItem> items;
    if (m_usable)
        items = buildSidebarEntries(sidebarState());
    if (m_usable && shared<FailedLookUps>().isLasting())
        items.prepend({.id = retryItem, .iconName = "refresh-cw", .label = tr("No pudimos cargar todo. Reintentar")});
    m_sidebar.set(items);
    shared<ShellNavigation>().setProperty("available", m_usable);
    Q_EMIT changed();
}

void HomeShell::clear()
{
    delete m_memberships;
    m_userId.clear();
    m_usable = false;
    m_role = Roles::Guest;
    m_institutionId.clear();
    m_premiumStudent = false;
    m_now = {};
    m_way.clear();
    m_remembered.clear();
    m_sidebar.set({});
    m_groups.clear();
    m_statsTab = "general";
}

#include "moc_homeshell.cpp"
