/*
 * Checks how courses are taken out of the store and put back, and how a month's video deliveries
 * are projected. The moderation tests run against a backend of their own and compare the list's
 * first entry, the failure text and the stored row. A decision carries the entry as the operator
 * saw it, so an outdated one is refused instead of overwriting a colleague's. The projection needs
 * no backend: it is worked out from parsed values and a given time.
 */
#include "storemoderation.h"
#include "testbackend.h"
#include "videodeliveryreport.h"

class OperatorStoreTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void takesACourseOutAndPutsItBackThoughAnAnswerIsLost()
    {
        TestBackend server;
        signIn("operador@demo.test");
        StoreModerationState store;
        QTRY_VERIFY(store.reading().loaded);
        // Reads the entry from the model at each call, so it shows the latest list, while "course"
        // below stays as it was at the start.
        const auto first = [&] {
            return store.courses()->data(store.courses()->index(0, 0), Qt::UserRole).value<ModeratedEntry>();
        };
        const ModeratedEntry course = first();
        const auto stored = [&] {
            return server.database()
                .value("select master_disabled || ' ' || coalesce(master_disabled_reason, '') from courses where id = ?",
                    {course.id})
                .toString();
        };

        // The course is taken out but the answer is lost. The reason arrives without the spaces
        // around it.
        server.disturb({{"call", "rpc/master_toggle_course_disabled"}, {"times", 1}, {"lose", true}});
        store.decide(course, true, "  Contenido copiado ");
        QTRY_VERIFY(!store.deciding().busy && !store.reading().busy);
        QCOMPARE(stored(), "1 Contenido copiado");
        QCOMPARE(first().reason, "Contenido copiado"); // also when the answer said nothing

        // A colleague still sees it in the store.
        store.decide(course, true, "Otro motivo distinto");
        QTRY_VERIFY(!store.deciding().busy);
        // "course" still says that it is in the store. The refusal names the reason it is already
        // out for, and that reason stays.
        QVERIFY(store.deciding().failure().contains("Contenido copiado"));
        QCOMPARE(stored(), "1 Contenido copiado");

        // Nor is it put back when it is out for something else by now.
        server.database().run("update courses set master_disabled_reason = 'Denuncia' where id = ?", {course.id});
        // The list hasn't been read since the reason changed, so the entry still carries the old
        // one and is refused. The refusal brings a fresh list, and the same call below then goes
        // through.
        store.decide(first(), false, {});
        QTRY_VERIFY(!store.deciding().busy && !store.reading().busy);
        QVERIFY(store.deciding().failure().contains("Motivo: Denuncia"));
        QCOMPARE(stored(), "1 Denuncia");

        store.decide(first(), false, {});
        QTRY_VERIFY(!store.deciding().busy);
        // The flag is 0 and nothing follows the space, so the reason has gone too.
        QCOMPARE(stored(), "0 ");
        QVERIFY(!first().disabled);
    }

    void takesNoNonsenseForAnEmptyStore()
    {
        TestBackend server;
        signIn("operador@demo.test");
        // The call succeeds with status 200 but brings an object where a list of courses belongs.
        // That has to count as a failure, or the store would look empty.
        server.disturb({{"call", "rpc/master_list_store_courses"},
            {"fail", QJsonObject{{"status", 200}, {"body", QJsonObject{{"error", "unknown"}}}}}});
        StoreModerationState store;
        QTRY_VERIFY(!store.reading().busy);
        QVERIFY(!store.reading().loaded && !store.reading().failure().isEmpty());
    }

    void projectsTheMonthsDeliveries_data()
    {
        QTest::addColumn<QString>("now");
        QTest::addColumn<QString>("projection");
        // Institution B has used 1 GB. Six hours into March count as one whole day, and 31 days at
        // 1 GB make 31 GB.
        QTest::newRow("on the first day") << "2027-03-01T06:00:00Z" << "31,0 GB (31 %)";
        // 15.5 of 31 days have passed, so the 1 GB doubles.
        QTest::newRow("half way") << "2027-03-16T12:00:00Z" << "2,00 GB (2,0 %)";
        // The time passed is capped at the whole month, so what was used is also the projection.
        QTest::newRow("a clock of next month") << "2027-04-09T00:00:00Z" << "1,00 GB (1,0 %)";
    }
    void projectsTheMonthsDeliveries()
    {
        QFETCH(QString, now);
        const VideoDeliveryReport report = parseVideoDeliveryReport(
            {{"month", "2027-03-01"}, {"unattributed_bytes", "500000000"},
                {"orgs",
                    QJsonArray{QJsonObject{{"name", "A"}, {"included_gb", 0}, {"used_bytes", 10}},
                        QJsonObject{{"name", "B"}, {"included_gb", 100}, {"used_bytes", "1000000000"}}}}},
            QDateTime::fromString(now, Qt::ISODate));
        // Bytes may come as text or as numbers: 500000000 belonging to nobody, 10 and 1000000000
        // make the total.
        QCOMPARE(report.totalBytes, 1'500'000'010);
        // B comes first although it was listed second. A has nothing included, so there is no
        // percentage to show for it.
        QTEST(report.institutions.first().projectionText(), "projection");
        QCOMPARE(report.institutions.last().percentText(), QString());
    }
};

QTEST_MAIN(OperatorStoreTest)
#include "operatorstore_test.moc"
