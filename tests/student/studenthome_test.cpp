/*
 * Checks which course the student's home offers to continue, first as a pure choice over made-up
 * items, then with the state loaded from a test server. The server tests change its database or
 * disturb a call and watch what the home still shows, so the server and the sign-in have to come
 * before the state.
 */
#include "studenthome.h"
#include "testbackend.h"

class StudentHomeTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void goesOnWith_data();
    void goesOnWith();
    void oneFailureHidesNothingElse();
    void offersOnlyWhatIsOpen();
    void noticesWhatEndsMeanwhile();
};

void StudentHomeTest::goesOnWith_data()
{
    QTest::addColumn<QString>("courses"); // its id, per cent, and ! for ended, ~ for not open yet
    QTest::addColumn<QString>("visits");
    QTest::addColumn<QString>("next");
    // Visits are listed with the latest first, so b wins over a.
    QTest::newRow("the last visited") << "a40 b60" << "b a" << "b";
    QTest::newRow("not a finished one") << "a40 b100" << "b a" << "a";
    QTest::newRow("all finished") << "a100 b100" << "b a" << "";
    // Without visits the order of the items decides, and the first is taken as the newest.
    QTest::newRow("never visited: the newest") << "a0 b0" << "" << "a";
    // Both visited courses are out, a because it ended and b because it hasn't opened; c is chosen
    // though it was never visited.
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
        // Drops the id and the marks, so "b10~" gives 10 and "a40!" gives 40.
        item.progressPercent = QString(word).remove(0, 1).remove('!').remove('~').toInt();
        item.access.state = word.endsWith('!') ? ProductAccess::Ended
            : word.endsWith('~')               ? ProductAccess::Reserved
                                               : ProductAccess::Open;
        items.append(item);
    }
    // Without skipping empty parts, an empty text would give one visit with an empty id instead of
    // none.
    QTEST(courseToContinue(items, visits.split(' ', Qt::SkipEmptyParts)).productId, "next");
}

void StudentHomeTest::oneFailureHidesNothingElse()
{
    TestBackend service;
    signIn("estudiante@demo.test");
    service.disturb({{"call", "rpc/my_video_seconds"}, {"drop", true}});
    StudentHomeState home;
    QTRY_VERIFY(home.workReading().loaded && home.visits().loaded && !home.hoursReading().busy);
    // The hours failed, yet the suggestion and the counts of work below must be there all the
    // same.
    QVERIFY(!home.hoursReading().failure().isEmpty());
    QTRY_VERIFY(!home.next().productId.isEmpty());
    QVERIFY(home.approved() + home.inReview() > 0);
}

void StudentHomeTest::offersOnlyWhatIsOpen()
{
    TestBackend service;
    signIn("estudiante@demo.test");
    service.database().setClaims({});
    // A course that is taken as a part of a program.
    const QString inProgram = "c0000000-0000-4000-8000-000000000004";
    // Dated a minute ahead, so that it is later than any visit that the student already has.
    service.database().run("insert or replace into step_progress (user_id, step_id, course_id, status, last_accessed_at) "
                           "select ?, id, course_id, 'in_progress', now('+1 minutes') from steps where course_id = ? limit 1",
        {backend().currentUserId(), inProgram});
    StudentHomeState home;
    QTRY_COMPARE(home.next().productId, inProgram);

    // The institution's service has been suspended for so long that nobody can study there.
    service.database().run(
        "update organization_billing set status = 'unpaid', managed_by_contract = 0, current_period_end = now('-60 days')");
    home.reload();
    QTRY_COMPARE(home.next().productId, "");
    // The enrolments remain; only the suggestion goes, because none of them can be studied now.
    QVERIFY(home.enrolments() > 0);
}

void StudentHomeTest::noticesWhatEndsMeanwhile()
{
    TestBackend service;
    signIn("estudiante@demo.test");
    // All four kinds of enrolment get an end, so the count can fall whichever kinds the student
    // has.
    for (const char *table : {"course_enrollments", "program_enrollments", "career_enrollments", "bundle_enrollments"})
        service.database().run(
            QByteArray("update ") + table + " set ends_at = now('+2 seconds') where user_id = ?", {backend().currentUserId()});
    StudentHomeState home;
    QTRY_VERIFY(home.enrolments() > 0);
    const int before = home.enrolments();
    // Nothing is reloaded: the home has to notice the time passing, within the five seconds that
    // the macro waits by default.
    QTRY_VERIFY(home.enrolments() < before);
}

QTEST_MAIN(StudentHomeTest)
#include "studenthome_test.moc"
