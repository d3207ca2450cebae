/*
 * Checks what an institution's overview tells about its plan, staff, courses and students. One
 * test feeds plain numbers into the text and share of a plan's use and needs no server. The other
 * starts a test backend, signs in, waits until the institution is known, and compares the shown
 * counts with the database and with the roster.
 */
#include "fakeoutside.h"
#include "institutioncontextstore.h"
#include "institutionroster.h"
#include "overview.h"
#include "testbackend.h"
#include "userstores.h"

class OverviewTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    // Qt Test runs this after each test function and each data row, so the server goes even when a
    // check returned early. Resetting an empty optional does nothing, which suits the rows that
    // start no server.
    void cleanup() { m_server.reset(); }

    void saysHowMuchIsUsed_data()
    {
        QTest::addColumn<double>("used"); ///< -1 when it isn't known
        QTest::addColumn<int>("limit"); ///< -1 when there is none
        QTest::addColumn<QString>("text");
        QTest::addColumn<double>("share");
        QTest::newRow("part") << 3. << 10 << "3 / 10" << .3;
        // The share stops at 1 while the text keeps the real numbers: 12 of 10 reads "12 / 10".
        QTest::newRow("more than there is") << 12. << 10 << "12 / 10" << 1.;
        QTest::newRow("no limit") << 3. << -1 << "3 / Ilimitado" << -1.;
        // A limit of 0 is a limit, so the text shows it, but there is no ratio to draw and the
        // share is -1.
        QTest::newRow("nothing included") << 0. << 0 << "0 / 0" << -1.;
        QTest::newRow("unknown") << -1. << 10 << "— / 10" << -1.;
    }
    void saysHowMuchIsUsed()
    {
        QFETCH(double, used);
        QFETCH(int, limit);
        // Negative numbers stand for empty optionals in the table. The row "unknown" therefore
        // passes no use with a limit of 10, whereas 0 is passed on as a real value.
        const PlanUse use =
            planUseOf("", used < 0 ? std::nullopt : std::optional(used), limit < 0 ? std::nullopt : std::optional(limit));
        QTEST(use.text, "text");
        QTEST(use.share, "share");
    }

    void countsEverybodyOnceAndNobodyUnread()
    {
        m_server.emplace();
        signIn("administracion@demo.test");
        startOwnStores(backend().currentUserId());
        QTRY_VERIFY(!shared<InstitutionContextStore>().current().id.isEmpty());
        // Gives coordinators a second row as instructors. Counting rows instead of people would
        // now make the staff too large.
        m_server->database().run(
            "insert into organization_members (organization_id, user_id, role)"
            " select organization_id, user_id, 'instructor' from organization_members where role = 'coordinator'"
            " on conflict do nothing");
        // Fails one count of the courses; the use of the plan and the staff have to arrive all the
        // same.
        m_server->disturb({{"call", "rest/courses"}, {"method", "HEAD"}, {"times", 1}, {"fail", QJsonObject{{"status", 400}}}});
        m_server->disturb({{"call", "rpc/org_usage"}, {"times", 2}});
        OverviewState overview;
        // The courses are awaited by busy, not by loaded, because their one reading fails and
        // never gets loaded.
        QTRY_VERIFY(!overview.usage().busy && !overview.courses().busy && overview.staff().loaded);
        QVERIFY(m_server->control().isWaiting()); // for a second reading of the same
        QVERIFY(!overview.courses().loaded);

        QCOMPARE(overview.property("staffCount").toInt(),
            m_server->database()
                .value("select count(distinct user_id) from organization_members where organization_id = ?"
                       " and is_active and role in ('coordinator', 'instructor')",
                    {overview.institutionId()})
                .toInt());

        // The failure was good for one call, so loading again brings the courses.
        overview.load();
        QTRY_VERIFY(overview.courses().loaded && !overview.studentCount().isNull());
        // The figure leads to these.
        const QJsonArray people = wait(allRows(loadInstitutionRoster(overview.institutionId())));
        const auto isActive = [](const QJsonValue &row) { return row["status"] == "active"; };
        QCOMPARE(overview.studentCount().toInt(), int(std::ranges::count_if(people, isActive)));
    }

private:
    std::optional<TestBackend> m_server;
};

QTEST_MAIN(OverviewTest)
#include "overview_test.moc"
