#include "studenthome.h"
#include "testbackend.h"

class StudentHomeTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void goesOnWith_data();
    void goesOnWith();
    void oneFailureHidesNothingElse();
};

void StudentHomeTest::goesOnWith_data()
{
    QTest::addColumn<QString>("courses"); // its id, per cent, and ! for ended, ~ for not open yet
    QTest::addColumn<QString>("visits");
    QTest::addColumn<QString>("next");
    QTest::newRow("the last visited") << "a40 b60" << "b a" << "b";
    QTest::newRow("not a finished one") << "a40 b100" << "b a" << "a";
    QTest::newRow("all finished") << "a100 b100" << "b a" << "b";
    QTest::newRow("never visited: the newest") << "a0 b0" << "" << "a";
    QTest::newRow("nor one that is closed") << "a40! b10~ c0" << "a b" << "c";
    QTest::newRow("none") << "a40!" << "a" << "";
}

void StudentHomeTest::goesOnWith()
{
    QFETCH(QString, courses);
    QFETCH(QString, visits);
    QList<LearningItem> items;
    for (const QString &word : courses.split(' ')) {
        LearningItem item;
        item.productId = word.left(1);
        item.progressPercent = QString(word).remove(0, 1).remove('!').remove('~').toInt();
        const QDateTime now = QDateTime::currentDateTime();
        if (word.endsWith('!'))
            item.endsAt = now.addDays(-1);
        if (word.endsWith('~'))
            item.startsAt = now.addDays(1);
        items.append(item);
    }
    QTEST(courseToContinue(items, visits.split(' ', Qt::SkipEmptyParts)).productId, "next");
}

void StudentHomeTest::oneFailureHidesNothingElse()
{
    TestBackend service;
    signIn("estudiante@demo.test");
    service.disturb({{"call", "rpc/my_video_seconds"}, {"drop", true}});
    StudentHomeState home;
    QTRY_VERIFY(home.workReading().loaded && home.visits().loaded && !home.hoursReading().busy);
    QVERIFY(!home.hoursReading().failure().isEmpty());
    QTRY_VERIFY(!home.next().productId.isEmpty());
    QVERIFY(home.approved() + home.inReview() > 0);
}

QTEST_MAIN(StudentHomeTest)
#include "studenthome_test.moc"
