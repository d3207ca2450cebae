/*
 * Checks validateBirthDate() with a table of dates, under a clock stopped at the day of each row.
 * A date is day, month and year in that order, and an empty error means that it is accepted.
 */
#include "birthdate.h"
#include "clock.h"

#include <QtTest>

class BirthDateTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void isChecked_data()
    {
        QTest::addColumn<QDate>("today");
        QTest::addColumn<QList<int>>("date");
        QTest::addColumn<QString>("error");

        // Puts the limit at 9 March 2009: whoever was born then is 18 today, and one born a day
        // later is still 17.
        const QDate today(2027, 3, 9);
        const QString incomplete = "Completá tu fecha de nacimiento.", impossible = "Esa fecha no existe.",
                      tooYoung = "Tenés que ser mayor de 18 años.";
        QTest::newRow("18 today") << today << QList{9, 3, 2009} << "";
        QTest::newRow("18 tomorrow") << today << QList{10, 3, 2009} << tooYoung;
        // Day 1 is before day 9, but April hasn't come yet, so the month has to count first.
        QTest::newRow("18 next month, on an earlier day") << today << QList{1, 4, 2009} << tooYoung;
        QTest::newRow("18 last month, on a later day") << today << QList{28, 2, 2009} << "";
        // 2022 has no 29 February, so the birthday counts from 1 March.
        QTest::newRow("born on a leap day, 18 tomorrow") << QDate(2022, 2, 28) << QList{29, 2, 2004} << tooYoung;
        QTest::newRow("born on a leap day, 18 now") << QDate(2022, 3, 1) << QList{29, 2, 2004} << "";
        QTest::newRow("no leap year") << today << QList{29, 2, 2005} << impossible;
        QTest::newRow("31 April") << today << QList{31, 4, 2000} << impossible;
        QTest::newRow("only the year") << today << QList{0, 0, 2000} << incomplete;
    }
    void isChecked()
    {
        QFETCH(QDate, today);
        QFETCH(QList<int>, date);
        const StoppedClock clock(today.startOfDay());
        QTEST(validateBirthDate(date[0], date[1], date[2]), "error");
    }
};

QTEST_GUILESS_MAIN(BirthDateTest)
#include "birthdate_test.moc"
