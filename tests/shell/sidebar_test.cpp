/*
 * Checks the sidebar's rules without any window. at() makes a state, buildSidebarEntries() turns
 * it into a list of entries, and tapSidebarItem() changes the state in place and returns where the
 * tap leads. find() and selected() build the list anew at each call, so they show what the state
 * says at that moment. Tests that tap several times therefore pass the same state on from tap to
 * tap.
 */
#include "sidebar.h"

#include <QtTest>

// A locked decision carries the name of what is missing and the plan that has it.
// showsWhatThePlanAllows() looks for both words in the reason that the entry gives.
static PermissionDecision decide(PermissionDecision::State state)
{
    return state == PermissionDecision::Locked ? PermissionDecision{state, {{.label = "Foros"}}, "Pro"}
                                               : PermissionDecision{state};
}

// A state in which everything is granted, until a test puts in its own permission. Without a
// highlight the section stands for itself. The two differ when a detail is opened from some other
// list.
static SidebarState at(Role role, const QString &section, const QString &highlight = {})
{
    return {
        .role = role,
        .section = section,
        .highlight = highlight.isEmpty() ? section : highlight,
        .permission = [](const QStringList &) { return decide(PermissionDecision::Granted); },
    };
}

// Gives an item with an empty id if there is none, so `find(…).id.isEmpty()` means that the
// sidebar doesn't offer the entry.
static SidebarItem find(const SidebarState &state, const QString &id)
{
    for (const SidebarItem &item : buildSidebarEntries(state)) {
        if (item.id == id)
            return item;
    }
    return {};
}

// The ids keep the order of the list, so a group comes before its entry, as in "learning
// mf_cursos". Nothing selected gives an empty text.
static QString selected(const SidebarState &state)
{
    QStringList ids;
    for (const SidebarItem &item : buildSidebarEntries(state)) {
        if (item.selected)
            ids.append(item.id);
    }
    return ids.join(' ');
}

class SidebarTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    // The same section can select different entries: course_detail stands under "catalog" when the
    // highlight is org_courses, and under "learning mf_cursos" when it is mf_cursos. A group can
    // also be selected alone, when none of its entries stands for the section.
    void selectsWhatStandsForTheSection_data()
    {
        QTest::addColumn<Role>("role");
        QTest::addColumn<QString>("section");
        QTest::addColumn<QString>("highlight");
        QTest::addColumn<QString>("ids");

        QTest::newRow("a single entry") << Roles::Guest << "store" << "store" << "store";
        QTest::newRow("a group and its entry") << Roles::Master << "master_users" << "master_users"
                                               << "master_administration master_users";
        QTest::newRow("a detail of an entry") << Roles::InstitutionAdmin << "org_draft_review" << "org_draft_review"
                                              << "content org_pending_drafts";
        QTest::newRow("a detail of the group only") << Roles::Coordinator << "org_student_detail" << "org_student_detail"
                                                    << "users";
        QTest::newRow("a course opened from the catalogue") << Roles::InstitutionAdmin << "course_detail" << "org_courses"
                                                            << "catalog";
        QTest::newRow("a course opened from a student's list") << Roles::Student << "course_detail" << "mf_cursos"
                                                               << "learning mf_cursos";
        QTest::newRow("a product in the store") << Roles::Student << "store_detail" << "store" << "store";
        QTest::newRow("the tab of the statistics") << Roles::Student << "stats" << "stats" << "stats stats:general";
        QTest::newRow("nothing") << Roles::Student << "profile" << "profile" << "";
    }

    void selectsWhatStandsForTheSection()
    {
        QFETCH(Role, role);
        QFETCH(QString, section);
        QFETCH(QString, highlight);
        // QTEST compares with the column "ids" of the current row.
        QTEST(selected(at(role, section, highlight)), "ids");
    }

    // An empty target means that the tap stays where it is. A first tap on a closed group opens it
    // and leads to its first section, unless the current section is already within it or the group
    // has no landing. Groups that begin open close at that tap instead.
    void opensAndGoes_data()
    {
        QTest::addColumn<Role>("role");
        QTest::addColumn<QString>("section");
        QTest::addColumn<bool>("collapsed");
        QTest::addColumn<QStringList>("taps");
        QTest::addColumn<QString>("target"); // of the last tap
        QTest::addColumn<bool>("open"); // the group tapped first, afterwards

        const auto row = [](const char *name, Role role, const char *section, bool collapsed, const QStringList &taps,
                             const char *target,
                             bool open) { QTest::newRow(name) << role << section << collapsed << taps << target << open; };
        row("a closed group leads to its first section", Roles::InstitutionAdmin, "org_dashboard", false, {"commercial"},
            "org_pricing_plans", true);
        row("opened over its own section it stays", Roles::InstitutionAdmin, "org_orders", false, {"commercial"}, "", true);
        row("an open group closes and stays", Roles::InstitutionAdmin, "org_orders", false, {"commercial", "commercial"}, "",
            false);
        row("the operator's groups begin open", Roles::Master, "master_security_sessions", false, {"master_security"}, "", false);
        row("a narrow sidebar opens the group", Roles::Master, "master_dashboard", true, {"master_security"},
            "master_security_sessions", true);
        row("a group without a landing only opens", Roles::InstitutionAdmin, "org_dashboard", false, {"security"}, "", true);
        // The pair of rows shows that this depends on the role: both groups begin open over their
        // own section, and the same single tap leaves the instructor's open and closes the
        // student's.
        row("an instructor's group can't close over its section", Roles::Instructor, "instructor_videos", false,
            {"instructor_content"}, "", true);
        row("a student's group can", Roles::Student, "mf_cursos", false, {"learning"}, "", false);
        row("the statistics open at their first tab", Roles::Student, "dashboard", false, {"stats"}, "stats", true);
        row("and close without leaving", Roles::Student, "stats", false, {"stats", "stats"}, "", false);
        // The tab's id is "stats:modulos", but the section it leads to is plain "stats".
        row("a tab leads to the statistics", Roles::Student, "dashboard", false, {"stats", "stats:modulos"}, "stats", true);
    }

    void opensAndGoes()
    {
        QFETCH(Role, role);
        QFETCH(QString, section);
        QFETCH(bool, collapsed);
        QFETCH(QStringList, taps);
        SidebarState state = at(role, section);
        state.collapsed = collapsed;
        SidebarTap tap;
        // Each tap works on the state that the one before has left, and only the last answer is
        // kept. So {"commercial", "commercial"} opens the group and then closes it.
        for (const QString &id : taps)
            tap = tapSidebarItem(state, id);
        QTEST(tap.section, "target");
        QTEST(find(state, taps.first()).open, "open");
        // Matters for the row that begins narrow: the tap on its group has widened the sidebar.
        QVERIFY(!state.collapsed);
    }

    // By keyboard, opening a group leads nowhere, though the same tap without it goes to
    // org_pricing_plans. The entries are shown so that the next one can be chosen, and choosing an
    // entry does lead to its section.
    void aGroupKeepsTheKeyboard()
    {
        SidebarState state = at(Roles::InstitutionAdmin, "org_dashboard");
        state.byKeyboard = true;
        QVERIFY(tapSidebarItem(state, "commercial").section.isEmpty());
        QVERIFY(find(state, "org_orders").shown);
        QCOMPARE(tapSidebarItem(state, "org_orders").section, "org_orders");
    }

    void showsWhatThePlanAllows()
    {
        SidebarState state = at(Roles::Coordinator, "org_dashboard");
        state.pendingDrafts = 3;
        // The first condition that fits decides. The last one compares the whole list, so it hides
        // only what is asked for with that key alone, and the same key next to others is granted.
        state.permission = [](const QStringList &keys) {
            return decide(keys.contains("community.forums")            ? PermissionDecision::Locked
                    : keys.contains("staff.add_instructor")            ? PermissionDecision::Hidden
                    : keys == QStringList{"content.create_own_course"} ? PermissionDecision::Hidden
                                                                       : PermissionDecision::Granted);
        };
        const SidebarItem forums = find(state, "community");
        // A locked group turns into a plain entry that carries the reason, and its own entries
        // aren't in the list. A hidden one is left out altogether.
        QVERIFY(forums.locked && !forums.isGroup);
        QVERIFY(forums.lockReason.contains("Foros") && forums.lockReason.contains("Pro"));
        QVERIFY(find(state, "org_forums").id.isEmpty());
        QVERIFY(find(state, "staff").id.isEmpty());
        QVERIFY(find(state, "org_own_content").locked);
        QCOMPARE(find(state, "org_pending_drafts").badge, 3);
        state.pendingOffers = 2;
        // A closed group adds up what its entries would show, here 3 drafts and 2 offers. Once it
        // is open they show their own numbers, and the group's goes to 0.
        QCOMPARE(find(state, "content").badge, 5); // closed
        state.groups = {{"content", true}};
        QCOMPARE(find(state, "content").badge, 0);
        // Emptied so that the last check can tell whether the tap on the locked entry has opened
        // anything.
        state.groups.clear();

        // A tap on something locked leads nowhere and changes no group. It hands back the lock, so
        // that the caller can say why.
        const SidebarTap tap = tapSidebarItem(state, "community");
        QVERIFY(tap.section.isEmpty() && tap.lock.locked());
        QVERIFY(state.groups.isEmpty());
    }

    // Some entries depend on the person and not just on the role: a student sees guest_vinculos
    // once there are invitations, and live once premiumStudent is set. The statistics are there
    // for the institution's admin and not for the coordinator.
    void offersWhatConcernsThePerson()
    {
        SidebarState state = at(Roles::Student, "dashboard");
        QVERIFY(find(state, "guest_vinculos").id.isEmpty() && find(state, "live").id.isEmpty());
        QCOMPARE(find(at(Roles::Instructor, ""), "instructor_vinculos").badge, 0);
        QVERIFY(find(at(Roles::Coordinator, ""), "stats").id.isEmpty() &&
            !find(at(Roles::InstitutionAdmin, ""), "stats").id.isEmpty());
        state.invitations = 2;
        state.premiumStudent = true;
        for (const Role role : {Roles::Student, Roles::Coordinator, Roles::Guest}) {
            state.role = role;
            QCOMPARE(find(state, "guest_vinculos").badge, 2);
        }
        // The loop has left the role at Guest.
        state.role = Roles::Student;
        QVERIFY(!find(state, "live").id.isEmpty());
        state.collapsed = true;
        QVERIFY(!find(state, "mf_cursos").shown);
    }
};

QTEST_GUILESS_MAIN(SidebarTest)
#include "sidebar_test.moc"
