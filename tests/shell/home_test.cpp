/*
 * Runs the home shell against a local backend and checks which section, menu and role a person
 * gets as roles, institution, plan, connection and links change. Most tests edit or disturb the
 * backend first, sign in through start(), and then read the outcome from the shell and the shared
 * stores. Changes that reach the program by themselves are awaited with the QTRY macros, while
 * plain comparisons state what must already hold at that moment. The shell and the stores are
 * shared objects, so a test that goes through several people stops the user stores between them.
 */
#include "appstart.h"
#include "clock.h"
#include "coursesstore.h"
#include "homeshell.h"
#include "institutioncontextstore.h"
#include "institutionusagestore.h"
#include "notificationsstore.h"
#include "plandialogs.h"
#include "platformplancatalogue.h"
#include "rolecontext.h"
#include "sections.h"
#include "snackbars.h"
#include "storelink.h"
#include "testbackend.h"
#include "userroles.h"
#include "userstores.h"

#include <QQmlApplicationEngine>

// The first 34 characters of a user id. A test appends the last two digits, so "02" or "14"
// completes the 36 characters of a UUID.
static const QString person = "a0000000-0000-4000-8000-0000000000";

class HomeTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    // emplace() destroys a server that is still there before it builds the next, so rows and
    // disturbances of one test do not reach another.
    void init() { m_server.emplace(); }
    void cleanup() { m_server.reset(); }

    // Each row gives the four inputs of decideUserRoles() and the two results: the roles a person
    // can choose from, and the one to begin with. Guest is never in the list; it is only the
    // beginning when the list is empty.
    void findsTheRolesOfAPerson_data()
    {
        QTest::addColumn<QJsonObject>("profile");
        QTest::addColumn<QJsonArray>("memberships");
        QTest::addColumn<bool>("registered");
        QTest::addColumn<bool>("student");
        QTest::addColumn<QList<Role>>("roles");
        QTest::addColumn<Role>("first");

        const auto member = [](const char *role, bool active = true) {
            return QJsonObject{{"role", role}, {"is_role_active", active}};
        };
        using List = QList<Role>;
        QTest::newRow("nobody yet") << QJsonObject() << QJsonArray() << false << false << List() << Roles::Guest;
        // The memberships name the instructor before the administrator, yet the result lists the
        // administrator first: the order comes from rank and not from the rows.
        QTest::newRow("by rank") << QJsonObject() << QJsonArray{member("instructor"), member("org_admin")} << true << true
                                 << List{Roles::InstitutionAdmin, Roles::Instructor, Roles::Student} << Roles::InstitutionAdmin;
        // The default decides only the beginning. The list keeps its rank order, with Instructor
        // ahead of Student.
        QTest::newRow("the default first") << QJsonObject{{"default_role", "student"}} << QJsonArray{member("instructor")} << true
                                           << true << List{Roles::Instructor, Roles::Student} << Roles::Student;
        // A default that no membership bears out is passed over, so the beginning is the first
        // role the person still has.
        QTest::newRow("a default that is gone") << QJsonObject{{"default_role", "org_admin"}} << QJsonArray() << false << true
                                                << List{Roles::Student} << Roles::Student;
        // Both inputs say yes here, and both are overruled: the profile switches the student role
        // off, and the inactive membership outweighs the registration as an instructor.
        QTest::newRow("switched off") << QJsonObject{{"student_role_enabled", false}} << QJsonArray{member("instructor", false)}
                                      << true << true << List() << Roles::Guest;
        // With no membership at all, the registration alone is enough for the instructor role.
        QTest::newRow("an instructor of their own")
            << QJsonObject() << QJsonArray() << true << false << List{Roles::Instructor} << Roles::Instructor;
        // The operator gets that one role; the administrator's membership beside it adds nothing.
        QTest::newRow("the operator") << QJsonObject{{"is_master", true}} << QJsonArray{member("org_admin")} << false << false
                                      << List{Roles::Master} << Roles::Master;
    }

    void findsTheRolesOfAPerson()
    {
        QFETCH(QJsonObject, profile);
        QFETCH(QJsonArray, memberships);
        QFETCH(bool, registered);
        QFETCH(bool, student);
        // Needs no sign-in and no rows in the database, since everything the decision rests on is
        // handed over. The order in the braces is profile, memberships, registered, student.
        const UserRoles roles = decideUserRoles({profile, memberships, registered, student});
        QTEST(roles.available, "roles");
        QTEST(roles.first, "first");
    }

    void beginsWhereThereIsSomething()
    {
        // The same shell serves all four people in turn, which is what makes leftovers of the
        // previous one visible.
        HomeShell &home = shared<HomeShell>();
        for (const char *email :
            {"estudiante@demo.test", "instructor@demo.test", "coordinacion@demo.test", "operador@demo.test"}) {
            signIn(email);
            wait(home.startForUser());
            const Role role = shared<RoleContext>().activeRole();
            const QString landing = landingSection(role);
            QVERIFY(findListedSection(home.section(), role));
            QCOMPARE(shared<CoursesStore>().userId().isEmpty(), role == Roles::Student); // who teaches nothing
            // Holds in both directions: the shell begins at the landing section when the role's
            // list has it, and somewhere else when it does not. The check above makes sure that
            // the other place is listed too.
            QCOMPARE(home.section() == landing, findListedSection(landing, role).has_value());
            // Leaves an open section and a remembered value behind, so that the emptiness checked
            // after stopUserStores() is the result of clearing and not of never having been
            // filled.
            home.goToSection("course_detail");
            home.remember("my_quizzes", email);
            stopUserStores();
            // Whoever comes next finds nothing of it.
            QVERIFY(home.section().isEmpty() && home.sidebarItems().isEmpty());
            QVERIFY(home.remembered("my_quizzes").isEmpty());
        }
    }

    void saysThatTheMenuIsNotWhole()
    {
        // A thousand failures are meant to outlast the shell's own attempts, so the call keeps
        // failing until calmDown().
        m_server->disturb({{"call", "rest/tvlo_plans"}, {"times", 1000}, {"fail", QJsonObject{{"status", 500}}}});
        HomeShell &home = start("administracion@demo.test");
        QVERIFY(!home.isIncomplete());
        // The shell does not report the gap at once: the flag is still false right after the
        // start. The 20 seconds give it longer than the five that QTRY_VERIFY waits by default.
        QVERIFY(waitUntil([&] { return home.isIncomplete(); }, 20'000));
        QVERIFY(!offers(home, "users"));

        m_server->calmDown();
        home.complete();
        // The entry and the cleared flag are checked in one condition, because a menu that calls
        // itself whole without the entry would be as wrong as one that has it and still calls
        // itself incomplete.
        QTRY_VERIFY(offers(home, "users") && !home.isIncomplete());
    }

    // A lookup of roles that fails must not be read as one that found none, because that would
    // open the guest's sections to a student. Until the roles are known there is no section, no
    // menu and no way to go anywhere.
    void takesNobodyForAGuestWithoutAConnection()
    {
        signIn("estudiante@demo.test");
        // Only one answer is dropped, so the next attempt gets through. The test never asks for
        // that attempt.
        m_server->disturb({{"call", "rest/instructor_profiles"}, {"times", 1}, {"drop", true}});
        HomeShell &home = shared<HomeShell>();
        wait(home.startForUser());
        QVERIFY(!home.failure().isEmpty());
        QVERIFY(home.section().isEmpty() && home.sidebarItems().isEmpty());
        QVERIFY(!home.goToSection("store"));

        // By itself.
        QTRY_VERIFY(!home.section().isEmpty());
        QCOMPARE(shared<RoleContext>().activeRole(), Roles::Student);
    }

    void waitsForTheInstitutionOfStaff()
    {
        m_server->disturb({{"call", "rest/organization_members"}, {"times", 1}, {"drop", true}});
        HomeShell &home = start("administracion@demo.test");
        // Whether the institution is known when start() returns is left open. What must hold
        // either way is that the two go together: no section without an institution, and no
        // institution without a section.
        QCOMPARE(home.section().isEmpty(), home.institutionId().isEmpty());
        QTRY_VERIFY(!home.section().isEmpty());
    }

    void leavesARoleThatWasTakenAway()
    {
        HomeShell &home = start("instructor@demo.test");
        home.goToSection("instructor_videos");
        // The registration and the membership both have to go, since a person can be an instructor
        // through either. Nothing is called on the shell afterwards; it has to notice the change
        // while the section is open.
        m_server->database().run("delete from instructor_profiles where user_id = ?", {person + "02"});
        m_server->database().run("update organization_members set is_active = false where user_id = ?", {person + "02"});
        QTRY_COMPARE(shared<RoleContext>().activeRole(), Roles::Guest);
        // Checked without waiting: once the role is Guest, the instructor's section must already
        // have been left.
        QVERIFY(home.section() != "instructor_videos");
    }

    void noticesANewRoleThatNobodyTells()
    {
        // Replaces the server that init() made, and has to come before start() so that the sign-in
        // and the stores work with this one.
        m_server.emplace(LocalBackendOptions{.hostedOnly = true});
        // Time stands still until advance(), so the first activation below happens at the same
        // instant as the start, however slow the machine is.
        StoppedClock clock;
        start("invitada@demo.test");
        m_server->database().run("insert into organization_members (organization_id, user_id, role) "
                                 "values ('b0000000-0000-4000-8000-000000000001', ?, 'coordinator')",
            {person + "14"});
        Q_EMIT qGuiApp->applicationStateChanged(Qt::ApplicationActive);
        // Lets work that is under way come to its end. Without it, the role could still be Guest
        // merely because an answer had not arrived yet.
        m_server->settle();
        QCOMPARE(shared<RoleContext>().activeRole(), Roles::Guest);
        // Coming back to the program looks for new roles only after some time has passed: at zero
        // minutes the person stays a guest, at two minutes the coordinator's role is found.
        clock.advance(std::chrono::minutes(2));
        Q_EMIT qGuiApp->applicationStateChanged(Qt::ApplicationActive);
        QTRY_COMPARE(shared<RoleContext>().activeRole(), Roles::Coordinator);
    }

    void makesAStudentOfWhoBuysInTheStore()
    {
        HomeShell &home = start("invitada@demo.test");
        QCOMPARE(shared<RoleContext>().activeRole(), Roles::Guest);
        // Once the store is ready, the notification inserted below cannot be part of its first
        // load and has to arrive as news.
        QTRY_VERIFY(shared<NotificationsStore>().ready());
        home.open("store_detail", {{"productId", "c0000000-0000-4000-8000-000000000002"}});
        const QString buyer = backend().currentUserId();
        // The enrolment is written before the notification, so that whatever the notification sets
        // off already finds it.
        m_server->database().run("insert into course_enrollments (user_id, course_id, organization_id, status, starts_at) "
                                 "select ?, id, organization_id, 'approved', now() from courses where id like '%02'",
            {buyer});
        m_server->database().run("insert into notifications (user_id, type, title) values (?, 'order_paid', 'Pagado')", {buyer});
        QTRY_COMPARE(shared<RoleContext>().activeRole(), Roles::Student);
        // The change from guest to student must not move the buyer away from the product page that
        // is open.
        QCOMPARE(home.section(), QString("store_detail"));
    }

    void leavesPeopleWhatIsTheirs_data()
    {
        QTest::addColumn<QByteArray>("sql");
        QTest::addColumn<Role>("role");
        QTest::addColumn<bool>("findsOrders");
        // Takes one parameter, the user, and copies the course and its institution from the course
        // row, so the two ids always match.
        const QByteArray enrolled = "insert into course_enrollments (user_id, course_id, organization_id, status) "
                                    "select ?, id, organization_id, '%1' from courses where id like 'c0000000%02'";
        // Works on a copy because replace() changes the array in place. Only "%1" is replaced; the
        // "%02" of the pattern stays as it is.
        const auto with = [&enrolled](const char *status) { return QByteArray(enrolled).replace("%1", status); };
        QTest::newRow("paused") << with("suspended") << Roles::Student << false;
        QTest::newRow("taken away") << with("cancelled") << Roles::Student << false;
        QTest::newRow("left") << QByteArray("insert into organization_members (user_id, organization_id, role, is_active) "
                                            "values (?, 'b0000000-0000-4000-8000-000000000001', 'student', false)")
                              << Roles::Student << false;
        // An enrolment that still awaits its proof gives no role, while suspended and cancelled
        // ones keep theirs: what counts is that the access once began.
        QTest::newRow("never begun") << with("awaiting_proof") << Roles::Guest << false;
        const QByteArray ordered =
            "insert into orders (user_id, organization_id, course_id, amount, currency, payment_method, status) "
            "select ?, organization_id, id, 10, 'USD', 'bank_transfer', 'pending' from courses where id like 'c0000000%02'";
        // An order alone does not make a student, but the person still has to find it, so the
        // purchases are listed for a guest.
        QTest::newRow("ordered") << ordered << Roles::Guest << true;
        // Three statements in one text, which the test splits at the semicolons. The expired
        // enrolment would give the student role, but the profile switches it off, so only the
        // order keeps the purchases in the menu.
        QTest::newRow("ordered without the student's role")
            << ordered + ';' + with("expired") + ";update profiles set student_role_enabled = false where id = ?" << Roles::Guest
            << true;
    }

    void leavesPeopleWhatIsTheirs()
    {
        QFETCH(QByteArray, sql);
        QFETCH(bool, findsOrders);
        // Each statement is run by itself with the same single parameter, so each must contain
        // exactly one placeholder. All of it happens before start(), and the first lookup of roles
        // sees the result.
        for (const QByteArray &statement : sql.split(';'))
            m_server->database().run(statement, {person + "14"});
        HomeShell &home = start("invitada@demo.test");
        QTEST(shared<RoleContext>().activeRole(), "role");
        const bool listed = offers(home, "mf_compras");
        QCOMPARE(listed, findsOrders || shared<RoleContext>().activeRole() == Roles::Student);
        QCOMPARE(home.isSupported(), listed);
    }

    // The roles are set by hand, without touching the database, to look at the menu alone. Someone
    // who can still switch to the student's menu finds the orders there; once that role is gone,
    // the instructor's menu has to offer them.
    void leadsToTheOrdersWithoutTheStudentsMenu()
    {
        HomeShell &home = start("estudiante@demo.test");
        RoleContext &roles = shared<RoleContext>();
        roles.setAvailableRoles({Roles::Student, Roles::Instructor});
        roles.setActiveRole(Roles::Instructor);
        QVERIFY(!offers(home, "mf_compras") && !home.isSupported());
        roles.setAvailableRoles({Roles::Instructor}); // switched off on the profile page
        // The courses store is working for this person as an instructor at the moment when the
        // entry appears.
        QCOMPARE(shared<CoursesStore>().userId(), backend().currentUserId());
        QVERIFY(offers(home, "mf_compras") && home.isSupported());
    }

    void findsTheWayBack()
    {
        HomeShell &home = start("estudiante@demo.test");
        home.goToSection("mf_cursos");
        home.open("course_detail", {{"courseId", "c1"}});
        QCOMPARE(home.screenProperties()["courseId"], QVariant("c1"));
        // The way is now mf_cursos, course_detail with c1, quiz_take with s1. Each step back must
        // bring the section together with the properties it was opened with, not just its name.
        home.open("quiz_take", {{"stepId", "s1"}});
        home.back();
        QCOMPARE(home.screenProperties()["courseId"], QVariant("c1"));
        home.back();
        QCOMPARE(home.section(), QString("mf_cursos"));

        home.open("org_orders", {{"withdrawalsFirst", true}});
        // settle() marks the property as used up. It is dropped from the step itself, so coming
        // back to the orders does not apply it a second time.
        home.settle("withdrawalsFirst");
        home.open("course_detail", {{"courseId", "c1"}});
        home.back();
        QVERIFY(!home.screenProperties().contains("withdrawalsFirst"));

        // The way ends where the person chose another section.
        home.open("course_detail", {{"courseId", "c1"}});
        home.goToSection("store");
        home.open("store_detail", {{"kind", "program"}, {"productId", "p1"}});
        QCOMPARE(home.section(), QString("store_detail"));
        home.back();
        QCOMPARE(home.section(), QString("store"));
        // There is no earlier step left, so going back changes nothing. In particular it does not
        // reach the course_detail that was open before the store was chosen.
        home.back();
        QCOMPARE(home.section(), QString("store"));
    }

    void waitsForWhoWouldLoseSomething()
    {
        HomeShell &home = start("administracion@demo.test");
        home.goToSection("org_settings");
        // The connection is direct, so hold() runs while goToSection() is still emitting the
        // signal. That is how goToSection() can return false and leave the section as it was.
        const auto asking = connect(&home, &HomeShell::leaving, &home, &HomeShell::hold);
        QVERIFY(!home.goToSection("org_orders"));
        QCOMPARE(home.section(), QString("org_settings"));
        disconnect(asking);
        // goOn() completes the move that was held, without being told the target again. The
        // connection is cut first so that nothing can hold it once more.
        home.goOn();
        QCOMPARE(home.section(), QString("org_orders"));
    }

    void keepsTheStaffOfASuspendedInstitutionOut()
    {
        m_server->database().run("update organizations set is_active = false where name = 'Instituto Lapacho'");
        HomeShell &home = start("administracion@demo.test");
        // Whether an institution is suspended is known only with its record, so the loop must not
        // begin before that has arrived.
        QTRY_VERIFY(!shared<InstitutionContextStore>().current().id.isEmpty());
        // A shut section still opens under its own name; isShut() is what keeps its contents back.
        // The notifications stay usable even then.
        for (const auto &[section, isShut] : {std::pair("org_settings", true), {"stats", true}, {"org_notifications", false}}) {
            home.goToSection(section);
            QCOMPARE(std::pair(home.section(), home.isShut()), std::pair(QString(section), isShut));
        }
    }

    void showsNoCoursesAsMissingUntilTheInstitutionPays()
    {
        // Sets the end of the paid period relative to the database's clock. The second statement
        // then turns periods that have ended into past_due: "-20 days" ends there, while "+20
        // days" stays active.
        const auto pay = [this](const char *until) {
            m_server->database().run(QByteArray("update organization_billing set status = 'active', managed_by_contract = false, "
                                                "current_period_end = now('") +
                    until + "') where organization_id = 'b0000000-0000-4000-8000-000000000001'",
                {});
            m_server->database().run("update organization_billing set status = 'past_due' where current_period_end < now()");
        };
        pay("-20 days");
        HomeShell &home = start("administracion@demo.test");
        home.goToSection("org_courses");
        QVERIFY(home.isShut() && home.screen().isEmpty());
        // The section of the plans stays open for an institution that owes, as it needs a place to
        // pay.
        home.goToSection("org_tvlo_plans");
        QVERIFY(!home.isShut());
        home.goToSection("org_courses");
        const CoursesStore &courses = shared<CoursesStore>();
        QTRY_VERIFY(courses.ready());
        // The store is ready and empty at the same time. A page shown in this state would claim
        // that there are no courses, which is why the screen above has to be empty.
        QVERIFY(courses.all().isEmpty());

        pay("+20 days");
        // Asks for the institution's state again instead of waiting for news of the payment. The
        // open section and the courses must then recover without being chosen anew.
        wait(shared<InstitutionContextStore>().check());
        QTRY_VERIFY(!home.isShut() && !home.screen().isEmpty());
        QTRY_VERIFY(!courses.all().isEmpty());
    }

    void opensWhatThePlanIncludes()
    {
        // Counts from before the first refusal, so that the sizes below are 1 after the first
        // locked section and 2 after the second.
        QSignalSpy locks(&shared<PlanDialogs>(), &PlanDialogs::locked);
        m_server->database().run("update organizations set plan_code = 'MW1' where name = 'Instituto Lapacho'");
        HomeShell &home = start("administracion@demo.test");
        // The plan has to be known before the section is tried, since the refusal rests on this
        // decision.
        QTRY_VERIFY(sectionPermissionDecision("org_data_request", Roles::InstitutionAdmin).locked());
        const QString section = home.section();
        QVERIFY(!home.goToSection("org_data_request"));
        QCOMPARE(home.section(), section);
        QCOMPARE(locks.size(), 1);
        QVERIFY(home.goToSection("org_settings"));

        // The operator takes the plan away meanwhile.
        m_server->database().run("update organizations set plan_code = null, plan = 'none' where name = 'Instituto Lapacho'");
        // The shell may still go by the old plan here, so the result of the call is not checked.
        // What matters is that it ends up back where it began and says once more that the section
        // is locked.
        home.goToSection("org_users_active");
        QTRY_COMPARE(home.section(), section);
        QCOMPARE(locks.size(), 2);
        // The -1 tells a limit that is not there from a limit of zero, which is what having no
        // plan gives.
        const auto students = [] { return shared<InstitutionUsageStore>().usage().limits.value("max_students", -1); };
        QTRY_COMPARE(students(), 0);
        m_server->database().run("update organizations set plan_code = 'MW2' where name = 'Instituto Lapacho'");
        home.tapSidebar("users");
        // Awaited because the tap comes right after the plan changed in the database, and the
        // shell has to learn of it before it can let the person in.
        QTRY_COMPARE(home.section(), "org_users_base");
        QTRY_COMPARE(students(), 500);
    }

    void asksForWhatAPlanCanHave()
    {
        start("administracion@demo.test");
        // With a catalogue that has not arrived, every permission would look unknown.
        QTRY_VERIFY(shared<PlatformPlanCatalogue>().loaded());
        QStringList known;
        for (const PlanFeature &feature : shared<PlatformPlanCatalogue>().features())
            known.append(feature.code);
        const QHash<QString, Section> &sections = listedSections();
        for (auto section = sections.begin(); section != sections.end(); ++section) {
            // An unknown one would open the section to all.
            for (const QString &permission : section->permissions)
                QVERIFY2(known.contains(permission), qPrintable(section.key() + ": " + permission));
        }
    }

    void opensStoreLinks()
    {
        const QString course =
            m_server->database().value("select id from products where kind = 'course' and for_sale and store_visible").toString();
        // Queued before anybody has signed in. The link has to be kept until the shell has begun
        // and then win over the landing section.
        queueStoreLink("tavello://open/s/course/" + course);
        HomeShell &home = start("estudiante@demo.test");
        QTRY_COMPARE(home.section(), QString("store_detail"));
        QCOMPARE(home.screenProperties()["productId"].toString(), course);

        // No product has this id. The person gets a message and keeps the page that is open,
        // including its product.
        queueStoreLink("tavello://open/s/course/d4d4d4d4-0000-4000-8000-000000000004");
        QTRY_VERIFY(snackBars().showing());
        QCOMPARE(home.screenProperties()["productId"].toString(), course);

        openLink("tavello://invite?token=abc");
        QCOMPARE(home.section(), QString("guest_vinculos"));

        // Something is being typed in a dialog.
        QSignalSpy asked(&home, &HomeShell::interrupting);
        // Holds the link as a dialog with unsaved text would. The section stays until goOn(),
        // which then opens the link without it being queued again.
        connect(&home, &HomeShell::interrupting, &home, &HomeShell::hold);
        queueStoreLink("tavello://open/s/course/" + course);
        QTRY_COMPARE(asked.size(), 1);
        QCOMPARE(home.section(), QString("guest_vinculos"));
        home.goOn();
        QCOMPARE(home.section(), QString("store_detail"));
    }

    void opensTheNextPersonsLinkWhileTheLastOnesIsStillRead()
    {
        const QString course =
            m_server->database().value("select id from products where kind = 'course' and for_sale and store_visible").toString();
        HomeShell &home = start("estudiante@demo.test");
        // Keeps the answer back without failing it, so the first person's link is still being read
        // when the second person signs in.
        m_server->disturb({{"call", "rpc/store_link_item"}, {"hold", true}});
        queueStoreLink("tavello://open/s/course/" + course);
        // Signing out before the request has reached the server would test a link that was never
        // begun.
        m_server->waitUntilDisturbed();
        wait(backend().auth().signOut());
        stopUserStores();
        // The same course on purpose: the new link must not be taken for the one that is still
        // being read, nor be dropped along with it.
        queueStoreLink("tavello://open/s/course/" + course);
        start("invitada@demo.test");
        m_server->calmDown();
        QTRY_COMPARE(home.section(), QString("store_detail"));
    }

    void loadsNoSectionThatIsPassedBy()
    {
        HomeShell &home = start("coordinacion@demo.test");
        QQmlApplicationEngine engine;
        engine.addImportPath("qrc:/qt/qml");
        engine.loadData("import QtQuick; import Tavello\nWindow { visible: true; SectionArea { anchors.fill: parent } }");
        const QObject *window = engine.rootObjects().first();
        // Looks through everything the window holds at this moment. The names are compared by
        // their beginning because the engine appends a suffix of its own to the class names of QML
        // types.
        const auto shows = [window](const char *page) {
            const QObjectList all = window->findChildren<QObject *>();
            return std::ranges::any_of(
                all, [page](const QObject *object) { return QByteArray(object->metaObject()->className()).startsWith(page); });
        };
        // Both calls happen before the event loop runs again, so the first section is already
        // passed by when loading could begin. Waiting for the second page first gives the other
        // one its chance to appear wrongly.
        home.beginSection("org_users_base");
        home.beginSection("profile");
        QTRY_VERIFY(shows("ProfilePage"));
        QVERIFY(!shows("UserBaseScreen"));
    }

private:
    static bool offers(const HomeShell &home, const QString &id)
    {
        return std::ranges::any_of(home.sidebarItems(), [&id](const SidebarItem &item) { return item.id == id; });
    }

    // Returns when startForUser() has finished, which does not mean that a section is open: a
    // dropped answer can leave it empty, and tests that need the section wait for it themselves.
    static HomeShell &start(const QString &email)
    {
        signIn(email);
        HomeShell &home = shared<HomeShell>();
        wait(home.startForUser());
        return home;
    }

    // Optional so that init() can build it anew for each test, and a test can replace it with one
    // that has other options.
    std::optional<TestBackend> m_server;
};

QTEST_MAIN(HomeTest)
#include "home_test.moc"
