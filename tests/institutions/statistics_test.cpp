/*
 * Checks the figures of an institution's statistics and the periods they cover. The periods are
 * computed from a fixed moment, without a server. The figures come from a StatisticsState on a
 * test backend and are compared with queries on its database, first for the whole institution,
 * then for a programme and a single course. A filter is first selected and then applied; only
 * applying it changes the figures.
 */
#include "coursesstore.h"
#include "institutioncontextstore.h"
#include "statistics.h"
#include "testbackend.h"
#include "userstores.h"

class StatisticsTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void cleanup() { m_server.reset(); }

    void periodsEndWithTheirLastMoment_data()
    {
        QTest::addColumn<StatisticsFilter>("filter");
        QTest::addColumn<QString>("from");
        QTest::addColumn<QString>("to");
        const QString now = "2027-03-18T15:30:00";
        QTest::newRow("today") << StatisticsFilter{.period = "today"} << "2027-03-18T00:00:00" << now;
        // A week goes back seven times 24 hours and keeps the time of day, while today, month and
        // year begin at midnight.
        QTest::newRow("week") << StatisticsFilter{.period = "week"} << "2027-03-11T15:30:00" << now;
        // The filter as it is created means a month, so no period is named here.
        QTest::newRow("month") << StatisticsFilter{} << "2027-02-18T00:00:00" << now;
        QTest::newRow("year") << StatisticsFilter{.period = "year"} << "2026-03-18T00:00:00" << now;
        // The last day counts in full: a period to 2 March ends at 23:59:59 of that day and not at
        // its start.
        QTest::newRow("days") << StatisticsFilter{.period = "custom", .from = {2027, 3, 1}, .to = {2027, 3, 2}}
                              << "2027-03-01T00:00:00" << "2027-03-02T23:59:59";
        // Until days are chosen the period covers 30 days back from now: 18 March less 30 days is
        // 16 February, as February 2027 has 28 days.
        QTest::newRow("no days yet") << StatisticsFilter{.period = "custom"} << "2027-02-16T15:30:00" << now;
    }
    void periodsEndWithTheirLastMoment()
    {
        QFETCH(StatisticsFilter, filter);
        const TimeSpan span = timeSpanOf(filter, QDateTime({2027, 3, 18}, {15, 30}));
        QTEST(span.from.toString(Qt::ISODate), "from");
        QTEST(span.to.toString(Qt::ISODate), "to");
        // The end itself belongs to the period and one millisecond later doesn't. A missing date
        // is let through.
        QVERIFY(span.holds({}) && span.holds(span.to) && !span.holds(span.to.addMSecs(1)));
    }

    void countsTheInstitutionsOwn()
    {
        m_server.emplace();
        signIn("administracion@demo.test");
        startOwnStores(backend().currentUserId());
        startTeachingStores(backend().currentUserId());
        QTRY_VERIFY(!shared<InstitutionContextStore>().current().id.isEmpty() && shared<CoursesStore>().reading().loaded);
        // One failed reading of the questions must not keep the other figures from loading.
        m_server->disturb({{"call", "rpc/forum_feed"}, {"times", 1}, {"fail", QJsonObject{{"status", 400}}}});
        StatisticsState state;
        // Questions are awaited by busy because this reading fails; waiting for loaded would run
        // into the timeout.
        QTRY_VERIFY(state.students().loaded && state.sales().loaded && state.handIns().loaded && state.names().loaded &&
            !state.questions().busy);
        QVERIFY(!state.questions().loaded);
        state.reload();
        QTRY_VERIFY(state.questions().loaded);
        QVERIFY(state.totals().questions > 0);

        // As the list of people and the plan say it, though some are blocked and some wait for the first day.
        const QString institution = shared<InstitutionContextStore>().current().id;
        QCOMPARE(state.totals().activeStudents,
            m_server->database()
                .value("select max_students from organization_usage where organization_id = ?", {institution})
                .toInt());
        const QList<CourseFigures> courses = static_cast<ShownRows<CourseFigures> *>(state.courseRows())->all();
        // Finds the course by its id through the projection; it has to count active students as
        // well.
        const auto reserved = std::ranges::find(courses, "c0000000-0000-4000-8000-000000000026", &CourseFigures::id);
        QVERIFY(reserved->active > 0);

        const QVariantMap program = state.property("programChoices").toList().value(0).toMap();
        const int all = state.courseRows()->total();
        StatisticsFilter filter{.period = "year", .content = program["value"].toString()};
        state.setProperty("selected", QVariant::fromValue(filter));
        // Selecting alone leaves the list as it was. The new filter counts from apply() on.
        QCOMPARE(state.courseRows()->total(), all);
        state.apply();
        QCOMPARE(state.courseRows()->total(),
            m_server->database().value("select count(*) from program_courses where program_id = ?", {filter.content}).toInt());

        // The same field takes the id of a course as well as that of a programme.
        filter.content = "c0000000-0000-4000-8000-000000000001";
        state.setProperty("selected", QVariant::fromValue(filter));
        state.apply();
        // Drafts are no hand-ins, and those handed in before the last 365 days fall outside the
        // selected year.
        QCOMPARE(state.totals().handIns,
            m_server->database()
                .value("select count(*) from assignment_submissions s join assignments a on a.id = s.assignment_id"
                       " where a.course_id = ? and s.status <> 'draft' and s.submitted_at > now('-365 days')",
                    {filter.content})
                .toInt());
    }

private:
    // Empty until a test needs a server; the table of periods runs without one.
    std::optional<TestBackend> m_server;
};

QTEST_MAIN(StatisticsTest)
#include "statistics_test.moc"
