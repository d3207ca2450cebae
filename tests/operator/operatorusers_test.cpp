/*
 * Checks the operator's list of users, from the parsing of single rows to the search field and
 * table in a real window, along with the operator's home and the guard that refuses everybody
 * else. Parsing is tested on hand-made rows; the rest reads the demo data of a backend that is new
 * for each test. The server's filters are compared with predicates applied here to the complete
 * list. Several tests hold or drop the call for a page to make sure that a late or failed answer
 * doesn't replace what is shown.
 */
#include "config.h"
#include "operatorguard.h"
#include "operatorhome.h"
#include "operatorusers.h"
#include "snackbars.h"
#include "testbackend.h"

#include <QQmlComponent>
#include <QQuickWindow>

class OperatorUsersTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init() { m_service = std::make_unique<TestBackend>(); }
    void cleanup() { m_service.reset(); }

    void tellsRolesApart_data();
    void tellsRolesApart();
    void saysWhoAndWhere_data();
    void saysWhoAndWhere();
    void findsThoseWhoAreAskedFor_data();
    void findsThoseWhoAreAskedFor();
    void countsEverybodyOnce();
    void theLastQuestionIsAnswered();
    void aPageThatCannotBeReadChangesNothing();
    void goesBackToTheLastPage();
    void refreshesOnlyWhileNothingElseIsRead();
    void repairsALibrary();
    void landsOnWhatCouldBeRead();
    void enterOpensWhoeverWasTyped();
    void nobodyElseActsForTheOperator();

private:
    // The names as the page shows them and in its order, which is enough to tell which answer is
    // on display.
    static QStringList names(OperatorUsersState &state)
    {
        QStringList names;
        for (const OperatorUserRow &user : state.page().rows)
            names.append(user.name());
        return names;
    }

    std::unique_ptr<TestBackend> m_service;
};

// The institution's name also serves as its id, so two memberships in "Norte" belong to the same
// one.
static QJsonObject member(const char *role, const char *institution = "Norte", bool active = true)
{
    return {{"organization_id", institution}, {"organization_name", institution}, {"role", role}, {"is_active", active}};
}

void OperatorUsersTest::tellsRolesApart_data()
{
    QTest::addColumn<QJsonObject>("row");
    QTest::addColumn<QString>("seen"); // role, how many more, where, and whether active
    const auto memberships = [](const QJsonArray &all) { return QJsonObject{{"memberships", all}}; };
    QTest::newRow("nobody yet") << QJsonObject() << "guest+0 () inactive";
    // An operator's memberships add their institutions but no further roles.
    QTest::newRow("operator") << QJsonObject{{"is_master", true}, {"memberships", QJsonArray{member("org_admin")}}}
                              << "master+0 (Norte) active";
    // The number follows the rank and not the memberships: a lone instructor already has 1, a
    // coordinator 2 and an administrator 3. Norte is named once despite two memberships.
    QTest::newRow("administrator") << memberships({member("student"), member("org_admin")}) << "org_admin+3 (Norte) active";
    // A membership that has ended gives neither a role nor a place.
    QTest::newRow("former administrator") << memberships({member("org_admin", "Norte", false)}) << "guest+0 () inactive";
    QTest::newRow("coordinator of one, student of another")
        << memberships({member("coordinator"), member("student", "Sur")}) << "coordinator+2 (Norte, Sur) active";
    QTest::newRow("instructor of an institution") << memberships({member("instructor")}) << "instructor+1 (Norte) active";
    QTest::newRow("instructor who learns") << QJsonObject{{"instructor_registered", true}, {"has_enrollment", true}}
                                           << "instructor+1 () active";
    QTest::newRow("buyer") << QJsonObject{{"has_enrollment", true}} << "student+0 () active";
    // The same flag reads "suspended" for somebody with a role and "inactive" for a guest, as the
    // next row shows.
    QTest::newRow("suspended buyer") << QJsonObject{{"has_enrollment", true}, {"is_active", false}} << "student+0 () suspended";
    QTest::newRow("suspended before any role") << QJsonObject{{"is_active", false}} << "guest+0 () inactive";
    // A role this program doesn't know is shown as guest, but the membership still counts for the
    // place and for being active.
    QTest::newRow("a role of later") << memberships({member("auditor")}) << "guest+0 (Norte) active";
}

void OperatorUsersTest::tellsRolesApart()
{
    QFETCH(QJsonObject, row);
    const OperatorUserRow user = parseOperatorUserRow(row);
    QTEST(QString("%1+%2 (%3) %4").arg(user.role()).arg(user.furtherRoles()).arg(user.institutions().join(", "), user.standing()),
        "seen");
}

void OperatorUsersTest::saysWhoAndWhere_data()
{
    QTest::addColumn<QJsonObject>("row");
    QTest::addColumn<QString>("seen"); // name, device, place and picture
    // Only the quoted name is to be shown; version and build are left out.
    const QString windows = "\"Windows 11 Pro\" 10.0 (Build 22631)";
    QTest::newRow("all is known") << QJsonObject{{"full_name", " Ana Paz "}, {"email", "ana@x.test"}, {"os_version", windows},
                                         {"screen", "1920x1080"}, {"city", " Rosario"}, {"country", "Argentina"},
                                         {"avatar_url", "media:/ana.png"}}
                                  << "Ana Paz|Windows 11 Pro · 1920x1080|Rosario, Argentina|media:/ana.png";
    // A blank name gives way to the part of the address before the @. What isn't known leaves no
    // separator behind.
    QTest::newRow("only an address") << QJsonObject{{"full_name", " "}, {"email", "ana@x.test"}, {"screen", "1366x768"}}
                                     << "ana|1366x768||";
    // The address begins with the same text, but without a slash after it the host is a different
    // one, so no picture is taken.
    QTest::newRow("a picture of a host that begins like the platform's")
        << QJsonObject{{"email", "ana"}, {"avatar_url", "media:.evil.test/ana.png"}} << "ana|||";
}

void OperatorUsersTest::saysWhoAndWhere()
{
    QFETCH(QJsonObject, row);
    const QString media = config().mediaUrl;
    // The table writes "media:" so that it doesn't depend on the configured address. It is put in
    // here and taken out again before comparing.
    row["avatar_url"] = row["avatar_url"].toString().replace("media:", media);
    const OperatorUserRow user = parseOperatorUserRow(row);
    QTEST(QStringList({user.name(), user.device(), user.place(), user.avatarUrl}).join('|').replace(media, "media:"), "seen");
}

void OperatorUsersTest::findsThoseWhoAreAskedFor_data()
{
    QTest::addColumn<UsersQuestion>("question");
    // States in C++ what the server's filter should let through, so that both can be compared over
    // the same people.
    QTest::addColumn<std::function<bool(const OperatorUserRow &)>>("wanted");
    using Wanted = std::function<bool(const OperatorUserRow &)>;
    const auto row = [](const char *name, const UsersQuestion &question, const Wanted &wanted) {
        QTest::newRow(name) << question << wanted;
    };
    row("everybody", {}, [](const auto &) { return true; });
    row("active", {.status = "active"}, [](const auto &user) { return user.standing() == "active"; });
    row("inactive or suspended", {.status = "inactive"}, [](const auto &user) { return user.standing() != "active"; });
    row("online", {.onlineOnly = true}, &OperatorUserRow::online);
    // An empty list of roles finds nobody, unlike a question that leaves the roles at their
    // default, which finds everybody.
    row("no role", {.roles = {}}, [](const auto &) { return false; });
    row("operators", {.roles = {"master"}}, &OperatorUserRow::isOperator);
    row("administrators", {.roles = {"org_admin"}}, [](const auto &user) { return user.hasRole("org_admin"); });
    row("who teaches", {.roles = {"instructor"}}, &OperatorUserRow::teaches);
    // Students include whoever is enrolled in something, even with a higher role.
    row("students and guests", {.roles = {"student", "guest"}},
        [](const auto &user) { return user.hasEnrolment || user.hasRole("student") || user.role() == "guest"; });
    row("of an institution", {.institutionId = "b0000000-0000-4000-8000-000000000006", .status = "active"},
        [](const auto &user) { return user.institutions().contains("Instituto Quebracho"); });
    // Spaces, capitals and the missing accent must not matter, and a match in either the name or
    // the address is enough.
    row("without accents and capitals", {.search = " GIMENEZ "},
        [](const auto &user) { return user.fullName.contains("Giménez") || user.email.contains("gimenez"); });
}

void OperatorUsersTest::findsThoseWhoAreAskedFor()
{
    QFETCH(UsersQuestion, question);
    QFETCH(std::function<bool(const OperatorUserRow &)>, wanted);
    signIn("operador@demo.test");
    const auto emails = [](const QList<OperatorUserRow> &users) {
        QStringList emails;
        std::ranges::transform(users, std::back_inserter(emails), &OperatorUserRow::email);
        return emails;
    };
    // Reads page after page, "before" being the number of people ahead of the page. It ends with
    // the first empty page, so one call more is made than there are pages with people.
    const auto readAll = [](UsersQuestion asked) {
        QList<OperatorUserRow> all;
        UsersPage page;
        do {
            page = wait(loadOperatorUsersPage(asked));
            all += page.rows;
            asked.before += asked.limit;
        } while (!page.rows.isEmpty());
        return all;
    };
    QList<OperatorUserRow> expected = readAll({});
    // Keeps those who are wanted in the order of the full list, so the comparison also covers the
    // order of the filtered pages.
    expected.removeIf(std::not_fn(wanted));
    QCOMPARE(emails(readAll(question)), emails(expected));
    // The total covers all matches, not just those on the first page.
    QCOMPARE(wait(loadOperatorUsersPage(question)).total, expected.size());
}

void OperatorUsersTest::countsEverybodyOnce()
{
    signIn("operador@demo.test");
    // This question matches nobody, yet the counters still have to cover everybody. Each is
    // compared with the total of a question of its own.
    const UsersPage page = wait(loadOperatorUsersPage({.roles = {}}));
    const auto total = [](const UsersQuestion &question) { return wait(loadOperatorUsersPage(question)).total; };
    QCOMPARE(page.users, total({}));
    // Somebody with two of these roles must count once, as in a single question for all three.
    QCOMPARE(page.staff, total({.roles = {"org_admin", "coordinator", "instructor"}}));
    QCOMPARE(page.students, total({.roles = {"student"}}));
    QCOMPARE(page.guests, total({.roles = {"guest"}}));
    QCOMPARE(page.online, total({.onlineOnly = true}));
    // Without guests or people online the comparisons above could pass with zeros.
    QVERIFY(page.guests > 0 && page.online > 1);
}

void OperatorUsersTest::theLastQuestionIsAnswered()
{
    signIn("operador@demo.test");
    OperatorUsersState state;
    m_service->disturb({{"call", "rpc/master_users_page"}, {"hold", true}});
    state.ask({{"search", "herrera"}});
    // Makes sure that it is the first question that is held, before the second one is asked.
    m_service->waitUntilDisturbed();
    state.ask({{"search", "silvina"}});
    QTRY_COMPARE(names(state), QStringList{"Silvina Barrera"});
    // Lets the answer about "herrera" through at last; it must not replace the newer result.
    m_service->calmDown();
    QCOMPARE(names(state), QStringList{"Silvina Barrera"});
}

void OperatorUsersTest::aPageThatCannotBeReadChangesNothing()
{
    signIn("operador@demo.test");
    OperatorUsersState state;
    state.ask({});
    QTRY_VERIFY(!state.reading().busy);
    const QStringList first = names(state);
    // Two calls are dropped: that of showNext() and that of the first refresh() below.
    m_service->disturb({{"call", "rpc/master_users_page"}, {"drop", true}, {"times", 2}});
    state.showNext();
    QTRY_VERIFY(!state.turning().failure().isEmpty());
    QCOMPARE(names(state), first);
    // Nobody hears of what fails by itself, and the next time it brings the page that is there.
    state.refresh();
    // The failed refresh has to be over, since another one does nothing while a page is being
    // read.
    m_service->settle();
    state.refresh();
    // The successful refresh also clears the failure left by turning the page, and it stays on the
    // page shown.
    QTRY_COMPARE(state.turning().failure(), "");
    QCOMPARE(names(state), first);
    state.showNext();
    // A page holds 50 people, so the second has 50 before it.
    QTRY_COMPARE(state.page().before, 50);
}

void OperatorUsersTest::goesBackToTheLastPage()
{
    signIn("operador@demo.test");
    OperatorUsersState state;
    state.ask({{"roles", QStringList{"student"}}});
    QTRY_VERIFY(state.page().total > 100);
    state.showNext();
    QTRY_COMPARE(state.page().before, 50);
    // So many students disappear that nobody is left at position 50. The refresh then has to end
    // on an earlier page that has people, instead of showing an empty one.
    m_service->database().run("delete from profiles where id like 'a2%'", {});
    state.refresh();
    QTRY_COMPARE(state.page().before, 0);
    QVERIFY(state.page().count() > 0);
}

void OperatorUsersTest::refreshesOnlyWhileNothingElseIsRead()
{
    signIn("operador@demo.test");
    OperatorUsersState state;
    state.ask({});
    QTRY_VERIFY(!state.reading().busy);
    m_service->disturb({{"call", "rpc/master_users_page"}, {"hold", true}});
    state.refresh();
    m_service->waitUntilDisturbed();
    // A refresh runs unseen: the list isn't marked as being read.
    QVERIFY(!state.reading().busy);
    state.ask({{"search", "silvina"}});
    // The question goes out although the refresh is still held, while this further refresh gives
    // way to it. Neither may bring back the unfiltered list.
    state.refresh();
    QTRY_COMPARE(names(state), QStringList{"Silvina Barrera"});
    m_service->calmDown();
    QCOMPARE(names(state), QStringList{"Silvina Barrera"});
}

void OperatorUsersTest::repairsALibrary()
{
    signIn("operador@demo.test");
    OperatorUsersState state;
    state.ask({{"search", "silvina"}});
    QTRY_COMPARE(state.page().count(), 1);
    const OperatorUserRow broken = state.page().rows.first();
    QVERIFY(broken.hasLibrary && !broken.libraryWorks());
    // The id has to be listed as soon as repairLibrary() returns and be gone when the message
    // appears. The message is closed so that the next comparison can't meet an old text.
    const auto repaired = [&](const QString &says) {
        state.repairLibrary(broken);
        QCOMPARE(state.property("repairing").toStringList(), QStringList{broken.id});
        QTRY_COMPARE(snackBars().current().text, says);
        snackBars().close();
        QCOMPARE(state.property("repairing").toStringList(), QStringList());
    };
    // This hits one call only; the next repair reaches the real function.
    m_service->disturb({{"call", "functions/bunny-fix-instructor-library"},
        {"fail", QJsonObject{{"status", 502}, {"body", QJsonObject{{"error", "bunny_api_failed"}}}}}});
    repaired("El servidor de video falló. Reintentá más tarde.");
    repaired("Biblioteca de Silvina Barrera reparada.");
    // The list is read again by itself after the repair.
    QTRY_VERIFY(state.page().rows.first().libraryWorks());
    // "broken" is still the old copy, so it is the server that says there was nothing left to do.
    repaired("La biblioteca de Silvina Barrera ya estaba en orden.");
}

void OperatorUsersTest::landsOnWhatCouldBeRead()
{
    signIn("operador@demo.test");
    // Staged before the home is made, because that starts reading at once. The failed list of
    // users must not keep the institutions from showing.
    m_service->disturb({{"call", "rpc/master_users_page"}, {"drop", true}});
    OperatorHomeState home;
    QTRY_VERIFY(home.institutions().loaded && home.recentReading().loaded && !home.users().busy);
    QVERIFY(!home.users().loaded && !home.users().failure().isEmpty());
    // One without a plan is the latest, and counts.
    QCOMPARE(home.recentCount(), 5);
    QCOMPARE(home.recent()->index(0, 0).data(Qt::UserRole).value<ListedInstitution>().planCode, "");
    // "is not" keeps institutions whose plan is null, which "<>" would leave out.
    QCOMPARE(home.property("institutionCount"),
        m_service->database().value("select count(*) from organizations where is_active and plan_code is not 'MW_OP'").toInt());
    // Loading once more is enough to recover from the failure.
    home.load();
    QTRY_VERIFY(home.users().loaded);
}

void OperatorUsersTest::enterOpensWhoeverWasTyped()
{
    signIn("operador@demo.test");
    QQmlEngine engine;
    engine.addImportPath("qrc:/qt/qml");
    QQmlComponent page(&engine);
    // The search field and the table are joined as on a page, and the window exposes the id that
    // was opened and the number of matches for the test to read.
    page.setData(
        "import QtQuick; import Tavello; import Tavello.Operator\n"
        "Window { width: 900; height: 600; visible: true; readonly property string opened: list.view.openedId; readonly property int found: platform.page.total\n"
        "OperatorUsersState { id: platform; Component.onCompleted: ask({}) }\n"
        "UserSearch { table: list } UsersTable { id: list; y: 60; users: platform } }",
        QUrl());
    // Declared after the engine and so destroyed before it.
    const std::unique_ptr<QObject> made(page.create());
    auto *window = qobject_cast<QQuickWindow *>(made.get());
    QVERIFY2(window, qPrintable(page.errorString()));
    // Keys go to the item with the focus, which an inactive window may not have. Nothing is
    // clicked, so the search field has to take the focus itself.
    QVERIFY(QTest::qWaitForWindowActive(window));
    const auto type = [window](const char *text) {
        // Selects what was typed before, so that the first letter replaces it.
        QTest::keyClick(window, Qt::Key_A, Qt::ControlModifier);
        for (const char *letter = text; *letter; ++letter)
            QTest::keyClick(window, *letter);
        QTest::keyClick(window, Qt::Key_Return);
    };
    type("tamara"); // several: the operator chooses
    const auto found = [window] { return window->property("found").toInt(); };
    // Return was pressed before the answer could be there. The check waits until the list has
    // narrowed to several people, and none of them may have been opened.
    QTRY_VERIFY(found() > 1 && found() < 50);
    QCOMPARE(window->property("opened").toString(), "");
    type("estudiante@demo.test");
    // One match is opened by the same key, as soon as the answer brings it.
    QTRY_COMPARE(window->property("opened").toString(), "a0000000-0000-4000-8000-000000000001");
}

void OperatorUsersTest::nobodyElseActsForTheOperator()
{
    signIn("administracion@demo.test");
    QVERIFY_THROWS_EXCEPTION(Refusal, wait(requireOperator()));
    signIn("operador@demo.test");
    // Passes by not throwing; an exception here would fail the test.
    wait(requireOperator());
}

QTEST_MAIN(OperatorUsersTest)
#include "operatorusers_test.moc"
