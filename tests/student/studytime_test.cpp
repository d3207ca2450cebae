/*
 * Checks the sums over study days as pure functions. The date of today is passed in and fixed, so
 * the results don't depend on when the tests run.
 */
#include "studytime.h"

#include <QtTest>

class StudyTimeTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void countsDays();
    void comparesWeeks_data();
    void comparesWeeks();
};

static const QDate today(2027, 3, 1);

void StudyTimeTest::countsDays()
{
    // The month is 30 days counting today: 29 days back is in, 30 is out, so 5 + 10 = 15.
    QCOMPARE(minutesOfMonth({{today, 5}, {today.addDays(-29), 10}, {today.addDays(-30), 20}}, today), 15);

    StudyDays days;
    QCOMPARE(studyStreak(days, today), 0);
    for (int back = 1; back < 400; ++back)
        days[today.addDays(-back)] = 10;
    // 399 days in a row up to yesterday count for nothing while today has no minutes.
    QCOMPARE(studyStreak(days, today), 0);
    days[today] = 1;
    // Now 400 days in a row, but the count stops at 365.
    QCOMPARE(studyStreak(days, today), 365);
    // A day with zero minutes breaks the row like a missing one, which leaves today and yesterday.
    days[today.addDays(-2)] = 0;
    QCOMPARE(studyStreak(days, today), 2);
}

void StudyTimeTest::comparesWeeks_data()
{
    QTest::addColumn<int>("now");
    QTest::addColumn<int>("before");
    QTest::addColumn<std::optional<int>>("change");
    // No percentage can be taken of zero, so there is no value at all.
    QTest::newRow("nothing before") << 90 << 0 << std::optional<int>();
    QTest::newRow("more") << 90 << 60 << std::optional(50);
    QTest::newRow("nothing now") << 0 << 60 << std::optional(-100);
    // (10 - 60) / 60 is -83.3 per cent.
    QTest::newRow("rounded") << 10 << 60 << std::optional(-83);
}

void StudyTimeTest::comparesWeeks()
{
    QFETCH(int, now);
    QFETCH(int, before);
    // Each at the end of its week that is further from the other.
    QTEST(weeklyChange({{today, now}, {today.addDays(-13), before}, {today.addDays(-14), 500}}, today), "change");
}

QTEST_APPLESS_MAIN(StudyTimeTest)
#include "studytime_test.moc"
