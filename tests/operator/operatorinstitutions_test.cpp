/*
 * Exercises the operator's handling of institutions, and what the people of a suspended one get to
 * see, against a test backend whose database the tests also write and query directly. Apart from
 * the ordering of plain rows, a test signs somebody in, drives a state object, the home shell or a
 * small QML window, and then compares what that shows or what the database holds. Answers come
 * asynchronously, so signals and properties are waited for before anything is compared. Lost,
 * failed and dropped calls are staged with disturb(), which has to run before the call it is meant
 * to hit.
 */
#include "finditem.h"
#include "homeshell.h"
#include "institutioncontextstore.h"
#include "institutionservices.h"
#include "institutionsscreen.h"
#include "institutionstatus.h"
#include "look.h"
#include "newinstitution.h"
#include "studentlearning.h"
#include "suspendedinstitutions.h"
#include "testbackend.h"
#include "userstores.h"

#include <QQmlApplicationEngine>
#include <QQuickWindow>

using enum InstitutionStatusState::Change;

class OperatorInstitutionsTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    // QTest runs this before every test and every data row, and cleanup() after it. The optional
    // lets the backend be built and destroyed each time, while the test object itself lives on.
    void init() { m_server.emplace(); }
    void cleanup() { m_server.reset(); }

    void showsTheLikeliestFirst_data()
    {
        QTest::addColumn<QString>("search");
        QTest::addColumn<QString>("found");
        // The number counts as a number: 2 precedes 10, which plain text order would reverse. The
        // lower-case org-1 follows both, and the one without a number, shown as "-", is last.
        QTest::newRow("by number") << "" << "ORG-2 ORG-10 org-1 -";
        // Lápiz begins with the search and leads. Taller Lapacho has a later word that does and
        // comes second. The two that don't match aren't dropped but follow in the order they have
        // without a search.
        QTest::newRow("names that begin so") << "la" << "ORG-10 org-1 ORG-2 -";
        QTest::newRow("without accents") << "LÁ" << "ORG-10 org-1 ORG-2 -";
        QTest::newRow("the number itself") << "2" << "ORG-2 ORG-10 org-1 -";
    }
    void showsTheLikeliestFirst()
    {
        QFETCH(QString, search);
        QList<ListedInstitution> rows;
        // The first element is spelled out as a pair so that the type of the list can be deduced;
        // the braces after it just convert. The rows go in in an order that no expectation has, so
        // leaving them unsorted can't pass.
        for (const auto &[id, name] :
            {std::pair("ORG-10", "Lápiz y papel"), {"", "Zona"}, {"ORG-2", "Escuela"}, {"org-1", "Taller Lapacho"}})
            rows.append(parseListedInstitution({{"id", name}, {"public_id", id}, {"name", name}}));
        QStringList found;
        for (const ListedInstitution &row : likeliestFirst(rows, search))
            found.append(row.publicId.isEmpty() ? "-" : row.publicId);
        QTEST(found.join(' '), "found");
    }

    void countsAdministratorsAmongThousandsOfMembers()
    {
        signIn("operador@demo.test");
        const auto run = [this](const QByteArray &sql) { m_server->database().run(sql); };
        run("insert into auth_users (email) with recursive n(i) as (select 1 union all select i + 1 from n where i < 1500) select i || '@many.test' from n");
        run("insert into profiles (id) select id from auth_users where email like '%@many.test'");
        // Each new profile gets two memberships, 3000 in all. Those as student are active, those
        // as org_admin only where the rowid is odd, which is 750 of 1500 consecutive ones. The new
        // profiles are told from the others by their missing address.
        run("insert into organization_members (organization_id, user_id, role, is_active) select o.id, p.id, r.value, r.value = 'student' or p.rowid % 2 "
            "from organizations o, profiles p, json_each('[\"org_admin\", \"student\"]') r where o.name = 'Instituto Lapacho' and p.email is null");
        // The state reads by itself once it is made, so it has to come after the rows it should
        // count.
        InstitutionsScreenState screen;
        QTRY_VERIFY(screen.reading().loaded);
        screen.rows()->setSearch("lapa");
        // 750 of the new administrators are active and the institution has one of its own.
        // Counting inactive ones, or counting only within a limited page of members, would give
        // another number.
        QCOMPARE(screen.first().admins, 751);

        // Nor is somebody lost whose address ends a thousand others.
        run("update profiles set email = iif(rowid = (select max(rowid) from profiles), '', rowid) || 'ana@many.test' where email is null");
        QCOMPARE(wait(findProfileByEmail(" Ana@many.test ")).email, "ana@many.test");
    }

    void createsClosesAndReopensAnInstitution()
    {
        signIn("operador@demo.test");
        NewInstitutionState form;
        // Gives the id that tried() reports, or an empty string when nothing was created. The spy
        // has to exist before create() is called. The phone repeats the plan code so that a later
        // query can check both, and the blank email has to end up as null.
        const auto create = [&form](const QString &name, const QString &admin, const QString &plan = "MW2") {
            QSignalSpy tried(&form, &NewInstitutionState::tried);
            form.create({{"name", name}, {"email", " "}, {"phone", plan}}, plan, admin);
            waitUntil([&] { return !tried.isEmpty(); });
            return tried.value(0).value(0).toString();
        };
        // Lapacho exists already with other capitals, which is enough for a refusal.
        QCOMPARE(create("instituto lapacho", ""), "");
        QVERIFY(form.creating().failure().contains("nombre similar"));
        // A colleague was faster by a moment: theirs isn't taken for this one, however often it is tried.
        m_server->disturb({{"call", "rpc/master_create_organization"},
            {"fail", QJsonObject{{"status", 409}, {"body", QJsonObject{{"code", "PT409"}}}}}});
        // The server answers with a conflict although no such row exists yet; the colleague's row
        // is only written afterwards.
        QCOMPARE(create("Taller Sur", ""), "");
        m_server->database().run("insert into organizations (name, slug, phone) values ('Taller Sur', 'taller-sur', 'theirs')");
        // Now the list of institutions can't be read either, so the form can't find out whose
        // Taller Sur it is. The attempt fails, and the one after it, which can read, has to name
        // the conflict instead of returning the colleague's id.
        m_server->disturb({{"call", "rest/organizations"}, {"drop", true}});
        QCOMPARE(create("Taller Sur", ""), "");
        QCOMPARE(create("Taller Sur", ""), "");
        QVERIFY(form.creating().failure().contains("nombre similar"));
        // The phone shows that the colleague's row was neither replaced nor filled with what this
        // form sent.
        QCOMPARE(stored("select phone from organizations where slug = 'taller-sur'"), "theirs");

        // It is made later than anybody waits, and its name is corrected meanwhile.
        m_server->disturb({{"call", "rpc/master_create_organization"}, {"drop", true}});
        // The attempt ends without an answer, and the row is inserted by hand afterwards, as if
        // the server had finished late.
        QCOMPARE(create("Colegio Nrte", ""), "");
        m_server->database().run("insert into organizations (name, slug) values ('Colegio Nrte', 'colegio-nrte')");
        const QString late = stored("select id from organizations where slug = 'colegio-nrte'");
        // The name differs from the one sent before, yet the id of the late row has to come back:
        // the form still has to know what it asked for under the old name. The next line would
        // find two ids joined by a comma if a second institution had been made.
        QCOMPARE(create("Colegio Norte", ""), late);
        QCOMPARE(stored("select group_concat(id) from organizations where name like 'Colegio N%'"), late);

        // Here the call takes effect and only its answer is lost, so create() still has to come
        // back with the id of the new row.
        m_server->disturb({{"call", "rpc/master_create_organization"}, {"lose", true}});
        const QString id = create("Escuela Ñandú", instructor, "MW3");
        // One row must match, with id, plan and phone run together. The slug has lost its accents,
        // and the blank email is stored as null.
        QCOMPARE(
            stored(
                "select group_concat(id || plan_code || phone) from organizations where slug = 'escuela-nandu' and email is null"),
            id + "MW3MW3");

        InstitutionStatusState status;
        // Sums up one change as status, number of administrators and failure, so "suspended 1 "
        // with nothing after the last space means that it went through. Status and number come
        // from a screen made afterwards, which has to read them from the server; they aren't what
        // the changing object believes.
        const auto change = [&](InstitutionStatusState::Change what, const QString &reason) {
            QSignalSpy tried(&status, &InstitutionStatusState::tried);
            status.change(what, id, "Escuela Ñandú", reason);
            waitUntil([&] { return !tried.isEmpty(); });
            InstitutionsScreenState screen;
            waitUntil([&] { return screen.reading().loaded; });
            screen.rows()->setSearch("ñandu");
            return screen.first().status() + ' ' + QString::number(screen.first().admins) + ' ' + status.changing().failure();
        };
        // The suspension is carried out but its answer gets lost once. No failure may be shown for
        // it.
        m_server->disturb({{"call", "rpc/master_set_organization_active"}, {"lose", true}, {"times", 1}});
        QCOMPARE(change(Suspend, "Falta de pago"), "suspended 1 ");
        // A suspended institution can still be closed, and the list goes on calling it suspended.
        // Closing it a second time is refused, as the next line shows.
        QCOMPARE(change(Close, "Se fueron"), "suspended 1 ");
        QCOMPARE(change(Close, ""), "suspended 1 La institución ya está cerrada.");
        QCOMPARE(change(Resume, "Volvieron"), "active 1 ");
        // The inner query fixes the order before the reasons are joined. The suspension whose
        // answer was lost must appear once, and the refused closing not at all.
        QCOMPARE(
            stored(
                "select group_concat(reason) from (select reason from recorded_actions where action like 'institution_%' and reason is not null "
                "and organization_id = '" +
                id.toUtf8() + "' order by rowid)"),
            "Falta de pago,Se fueron,Volvieron");

        // Who brings one back reads that it hasn't paid, and is led to where payments are noted.
        change(Suspend, "Falta de pago");
        // Paid until thirty days ago, so the payment is overdue when the institution is to be
        // resumed.
        m_server->database().run(
            "insert into organization_billing (organization_id, interval, paid_through) values (?, 'year', date(now('-30 days')))",
            {id});
        const QSignalSpy missing(&status, &InstitutionStatusState::paymentMissing);
        // The first attempt is refused with the explanation and doesn't announce a missing
        // payment. Repeating it with the same reason counts as consent: it goes through and
        // paymentMissing comes once.
        const QString refused = change(Resume, "Volvieron");
        QVERIFY2(refused.contains("suspendida por falta de pago"), qPrintable(refused));
        QVERIFY(missing.isEmpty());
        change(Resume, "Volvieron");
        QCOMPARE(status.changing().failure(), "");
        QCOMPARE(missing.size(), 1);

        // So is who wasn't asked.
        change(Suspend, "Falta de pago");
        // resume() needs no second call: the signal count goes from one to two after this one. It
        // returns before the answer is there, hence the wait.
        status.resume(id, "Escuela Ñandú");
        QTRY_COMPARE(missing.size(), 2);

        // Whoever is shut out can't end what their card goes on paying: nobody is shut out before that has been said.
        status.change(Suspend, lapacho, "Lapacho", "Falta de pago");
        QTRY_VERIFY(status.changing().failure().contains("se le sigue cobrando"));
    }

    void closesOnlyTheInstitutionWhoseNameWasTyped()
    {
        signIn("operador@demo.test");
        const QString name = "Taller Sur";
        m_server->database().run("insert into organizations (name, slug) values (?, 'taller-sur')", {name});
        const QString id = stored("select id from organizations where slug = 'taller-sur'");
        prepareLook();
        QQmlApplicationEngine engine;
        engine.addImportPath("qrc:/qt/qml");
        // The initial properties have to be set before loadData(), because the root object hands
        // "about" to the dialog as soon as it is completed.
        engine.setInitialProperties(
            {{"about", QVariantMap{{"institutionId", id}, {"name", name}, {"publicId", ""}, {"admins", 1}}}});
        // The window only hosts the dialog. press() gives the test a way to call tryAccept() from
        // C++ without looking for a button.
        engine.loadData("import QtQuick\nimport Tavello\n"
                        "Window { width: 1280; height: 720; visible: true; property var about; property var dialog\n"
                        "function press() { dialog.tryAccept() }\n"
                        "Item { id: page; anchors.fill: parent }\n"
                        "Component.onCompleted: dialog = Dialogs.showAppDialog(page, "
                        "Qt.createComponent(Navigator.urlOf('CloseInstitutionDialog.qml')), about) }");
        auto &window = *qobject_cast<QQuickWindow *>(engine.rootObjects().first());
        QQuickItem *field = nullptr;
        // The field exists only once the dialog has been built, so the search is repeated until it
        // is found.
        QTRY_VERIFY((field = findItemOf("TextField", window.contentItem())));
        // Tells whether the typed name set the closing in motion. The window lives in this thread,
        // so press() has run by the time "busy" is read.
        const auto closes = [&](const QString &typed) {
            field->setProperty("text", typed);
            QMetaObject::invokeMethod(&window, "press");
            return window.property("dialog").value<QObject *>()->property("busy").toBool();
        };
        // "Taller Su" lacks one letter and starts nothing, while " TALLER SUR" is accepted: case
        // and a leading space are forgiven, a shorter name isn't.
        QVERIFY(!closes(name.chopped(1)));
        QVERIFY(closes(' ' + name.toUpper()));
        // Waits until no active row has this slug any more; stored() then gives an empty string.
        QTRY_COMPARE(stored("select id from organizations where slug = 'taller-sur' and is_active"), "");
    }

    void shutsOutTheStaffOfAnOpenProgram()
    {
        signIn("administracion@demo.test");
        HomeShell &home = shared<HomeShell>();
        wait(home.startForUser());
        QTRY_VERIFY(!home.institutionId().isEmpty());
        QVERIFY(home.open("org_staff"));
        // Made after org_staff is open, so it counts only the sections opened from here on.
        QSignalSpy made(&home, &HomeShell::sectionOpened);

        // What is typed there is still there afterwards.
        suspend(true);
        // suspend() also writes a notification, by which the running shell learns of it although
        // nobody opens a section. The count of zero below proves that the page was kept and not
        // made anew.
        QTRY_VERIFY(home.isShut());
        suspend(false);
        QTRY_VERIFY(!home.isShut());
        QCOMPARE(made.size(), 0);

        // Without being told it is noticed with the next section, whose page is made once it can read something.
        m_server->database().run("update organizations set is_active = false where id = ?", {lapacho});
        // Only the database was changed this time, so the shell finds out while it opens the
        // section. That needs an answer from the server, hence the wait.
        home.open("org_orders");
        QTRY_VERIFY(home.isShut());
        home.open("profile");
        // Being shut depends on the section: the profile stays open to staff whose institution is
        // suspended, the course builder doesn't. Nothing is waited for here, since the shell
        // already knows.
        QVERIFY(!home.isShut());
        home.open("course_builder");
        QVERIFY(home.isShut());
        home.open("org_settings");
        // While the institution is shut no page is made for org_settings. Once access is back it
        // is made without being opened again, and once only.
        QVERIFY(home.screen().isEmpty());
        made.clear();
        suspend(false);
        QTRY_COMPARE(made.size(), 1);
        QVERIFY(!home.screen().isEmpty());
    }

    void tellsWhoLearnsAndWhoTeachesThere()
    {
        for (const char *person : {"estudiante@demo.test", "instructor@demo.test"}) {
            signIn(person);
            wait(shared<HomeShell>().startForUser());
            // Made anew for each person, after the home has started for them, and gone before the
            // next one signs in.
            SuspendedInstitutionsState state;
            m_server->database().run("update organizations set is_active = false where id = ?", {lapacho});
            // No notification is written here, so the store is told to read the person's access
            // again.
            shared<StudentLearning>().accessChanged();
            QTRY_COMPARE(state.institutions().size(), 1);
            // The same institution is listed for both, but as taught only for the instructor.
            QCOMPARE(state.institutions()[0].taught, QByteArray(person).startsWith("instructor"));
            // With an institution set, only that one may be listed, and nobody here belongs to
            // "another".
            state.setProperty("institutionId", "another");
            QVERIFY(state.institutions().isEmpty());
            // Both people share one backend, so the institution has to be active again, and the
            // stores of the first person stopped, before the second signs in.
            m_server->database().run("update organizations set is_active = true");
            stopUserStores();
        }
    }

private:
    // An invalid or null value becomes an empty string, which the tests read as "no such row".
    QString stored(const QByteArray &question) { return m_server->database().value(question).toString(); }
    /// As the operator does it.
    void suspend(bool suspended)
    {
        m_server->database().run("update organizations set is_active = ? where id = ?", {!suspended, lapacho});
        // The update alone changes what the server allows; this row is what tells a program that
        // is already running. Tests that want the change to go unnoticed run the update without
        // it.
        m_server->database().run(
            "insert into notifications (user_id, type) select id, ? from profiles where email = 'administracion@demo.test'",
            {suspended ? "access_expired" : "access_restored"});
    }

    // These ids have to exist in the demo data that the backend starts with.
    static constexpr auto instructor = "a0000000-0000-4000-8000-000000000002";
    static constexpr auto lapacho = "b0000000-0000-4000-8000-000000000001";
    std::optional<TestBackend> m_server;
};

QTEST_MAIN(OperatorInstitutionsTest)
#include "operatorinstitutions_test.moc"
