/*
 * Checks how plans are edited and listed and how an institution's payments are noted, with the
 * operator signed in to a fresh backend for each test. The editor and the billing state are
 * loaded, changed through properties and saved, and the stored row is then compared with what was
 * meant. Much of it concerns what a save must leave alone: another operator's change, a price
 * nobody touched, a day that a time zone could shift. Saving is asynchronous, so a test goes on
 * only when the state is no longer busy.
 */
#include "institutionbilling.h"
#include "plancataloguescreen.h"
#include "planchange.h"
#include "planeditor.h"
#include "testbackend.h"

class OperatorPlansTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        m_server.emplace();
        signIn("operador@demo.test");
    }
    void cleanup() { m_server.reset(); }

    void keepsWhatTwoOperatorsChangeInOnePlan()
    {
        PlanEditorState mine, other;
        // Both editors load the same plan before either saves, as two operators would who open it
        // at the same time.
        for (PlanEditorState *editor : {&mine, &other}) {
            editor->setProperty("code", "MW2");
            editor->load();
            QTRY_VERIFY(editor->reading().loaded);
        }
        // An empty limit means none and is stored as null.
        other.setQuota("max_students", "");
        other.select("community.forums", false);
        save(other);
        QVERIFY(other.saving().failure().isEmpty());
        // The decimal comma is understood: 131.5 is stored. This editor never saw the other's
        // changes, and they have to survive its save, so only what was changed in it may be
        // written.
        mine.setProperty("monthly", "131,5");
        save(mine);
        QVERIFY(mine.saving().failure().isEmpty());
        QCOMPARE(
            stored("monthly_price || ' ' || (max_students is null) || ' ' || (features like '%community.forums%')"), "131.5 1 0");

        other.load();
        QTRY_VERIFY(!other.reading().busy);
        other.setProperty("monthly", "150");
        save(other);
        // This editor last knew 131.5, not 150, so its 99 is refused and the message names the
        // newer price. Having been told, the operator may save again, and then 99 replaces 150.
        mine.setProperty("monthly", "99");
        save(mine);
        QVERIFY(mine.saving().failure().contains("150"));
        QCOMPARE(stored("'' || monthly_price"), "150.0");
        mine.select("community.forums", true);
        save(mine);
        QVERIFY(mine.saving().failure().isEmpty());
        QCOMPARE(stored("'' || monthly_price"), "99.0");
        const QStringList features = QJsonDocument::fromJson(stored("features").toUtf8()).toVariant().toStringList();
        // The feature is put back in its sorted place, not at the end.
        QVERIFY(features.contains("community.forums") && std::ranges::is_sorted(features));
    }

    void theNewestPricesStay()
    {
        PlanCatalogueScreenState page;
        QTRY_VERIFY(page.reading().loaded);
        m_server->disturb({{"call", "rest/tvlo_plans"}, {"hold", true}});
        page.load();
        // The first answer has to be held before the prices change; otherwise it could already
        // carry the new ones and the test would show nothing.
        m_server->waitUntilDisturbed();
        m_server->database().run("update tvlo_plans set monthly_price = 77");
        page.load();
        // The second reading ends while the first is still held. When that one arrives afterwards,
        // its older prices must not replace 77.
        QTRY_VERIFY(!page.reading().busy);
        m_server->calmDown(); // the older answer comes
        QCOMPARE(page.plans().first().monthlyPrice, 77);
    }

    void leavesAPriceAloneThatNobodyTouched()
    {
        // 1000 / 12.0 is 83.333 without end, which no text field shows in full. If saving the new
        // limit also sent the price as displayed, the exact comparison below would fail.
        m_server->database().run("update tvlo_plans set annual_price = 1000 / 12.0 where code = 'MW2'");
        PlanEditorState editor;
        editor.setProperty("code", "MW2");
        editor.load();
        QTRY_VERIFY(editor.reading().loaded);
        QCOMPARE(editor.property("monthly").toString(), "129");
        editor.setQuota("max_students", "501");
        save(editor);
        QCOMPARE(stored("max_students || ' ' || (annual_price = 1000 / 12.0)"), "501 1");
    }

    void takesOnlyRealPricesAndLimits()
    {
        PlanEditorState editor;
        editor.setProperty("code", "MW2");
        editor.load();
        QTRY_VERIFY(editor.reading().loaded);
        for (const char *price : {"", "-1", "inf", "nan", "1e9", "1.00.0"}) {
            editor.setProperty("monthly", price);
            save(editor);
            QVERIFY2(!editor.problemOfPrice(price).isEmpty(), price);
        }
        // A price of 0 is allowed, so from here on only the limit can stand in the way.
        editor.setProperty("monthly", "0");
        // The last of these is a whole number but doesn't fit into 32 bits.
        for (const char *quota : {"-1", "1.5", "muchos", "99999999999"}) {
            editor.setQuota("max_courses", quota);
            save(editor);
            QVERIFY2(!editor.problemOfQuota(quota).isEmpty(), quota);
        }
        // The valid price 0 wasn't stored either: one bad limit holds back the whole save.
        QCOMPARE(stored("'' || monthly_price"), "129.0");
    }

    void notesTheDayThatWasChosenInEveryTimeZone()
    {
        const QString institution =
            m_server->database().value("select id from organizations where plan_code = 'MW1' and is_active").toString();
        // The institution starts without a billing row; the second zone then finds the one saved
        // in the first.
        m_server->database().run("delete from organization_billing where organization_id = ?", {institution});
        const QByteArray before = qgetenv("TZ");
        // These zones lie at UTC+14 and behind UTC. A date that passed through a moment in UTC on
        // its way would move by a day in one of them.
        for (const char *zone : {"Pacific/Kiritimati", "America/Los_Angeles"}) {
            qputenv("TZ", zone);
            // The C library takes up a changed TZ only when told. The old value is put back at the
            // end so that later tests keep their zone.
            tzset();
            InstitutionBillingState billing;
            billing.setProperty("institutionId", institution);
            QTRY_VERIFY(billing.reading().loaded);
            billing.setProperty("paidThrough", QDate(2027, 3, 31));
            QSignalSpy saved(&billing, &InstitutionBillingState::saved);
            billing.save();
            QTRY_VERIFY(!billing.saving().busy && !billing.reading().busy);
            QVERIFY2(saved.size() == 1, qPrintable(billing.saving().failure()));
            QVERIFY2(saved[0][0].toString().contains("31/03/2027"), zone);
            QCOMPARE(billing.property("paidThrough").toDate(), QDate(2027, 3, 31));
            QCOMPARE(m_server->database()
                         .value("select paid_through from organization_billing where organization_id = ?", {institution})
                         .toString(),
                "2027-03-31");
        }
        qputenv("TZ", before);
        tzset();
    }

    void saysWhichDaySuspendsAtOnce()
    {
        const QString institution =
            m_server->database().value("select id from organizations where plan_code = 'MW1' and is_active").toString();
        m_server->database().run("delete from organization_billing where organization_id = ?", {institution});
        InstitutionBillingState billing;
        billing.setProperty("institutionId", institution);
        QTRY_VERIFY(billing.reading().loaded);
        const QSignalSpy asked(&billing, &InstitutionBillingState::suspends);
        // Saves a day so many days ago, counted in UTC, and tells whether the state now has
        // something to say about a suspension.
        const auto save = [&](int daysAgo, bool agreed) {
            billing.setProperty("paidThrough", QDateTime::currentDateTimeUtc().date().addDays(-daysAgo));
            billing.save(agreed);
            waitUntil([&] { return !billing.saving().busy && !billing.reading().busy; });
            return !billing.suspensionText().isEmpty();
        };
        // Seven days late is still tolerated. With eight the state asks through suspends() and
        // shows no suspension yet; the same day saved with consent suspends without asking again.
        QVERIFY(!save(7, false) && asked.isEmpty());
        QVERIFY(!save(8, false) && asked.size() == 1);
        QVERIFY(save(8, true) && asked.size() == 1);
    }

private:
    static void save(PlanEditorState &editor)
    {
        editor.save();
        QTRY_VERIFY(!editor.saving().busy);
    }
    // Takes any SQL expression over the plan's columns. Joining a price to '' turns it into text,
    // which is why 150 reads "150.0".
    QString stored(const QByteArray &columns)
    {
        return m_server->database().value("select " + columns + " from tvlo_plans where code = 'MW2'").toString();
    }

    std::optional<TestBackend> m_server;
};

QTEST_MAIN(OperatorPlansTest)
#include "operatorplans_test.moc"
