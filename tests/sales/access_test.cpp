/*
 * Checks which access somebody has to a product, as a table of short notations. decides() turns
 * the words of a row into AccessFacts (enrolments, products open now, course order, suspensions),
 * calls accessTo() and writes the result back as a short text. Two further tests fix the edges of
 * time: the last day shown to a reader, and whose clock decides that access has ended.
 */
#include "clock.h"
#include "productaccess.h"

#include <QtTest>

/// What somebody may do with a course c of a program p, which is part of a career k and a bundle b.
class AccessTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void decides_data();
    void decides();
    void endsByTheServicesClock();
    void saysItsLastDay();

private:
    // Counted from Clock::now(), so it follows a stopped clock too.
    static QDateTime in(int days) { return Clock::now().addDays(days); }
};

// A word reads kind:days, then optionally status and the days until it starts.
// 'course:90:approved:20' begins in 20 days and ends in 90, hence 'reserved 20 90'. Words with +
// change the facts around the enrolments.
void AccessTest::decides_data()
{
    QTest::addColumn<QString>("ways"); // kind, and the days in which it ends; then + what else is true
    QTest::addColumn<QString>("asked");
    QTest::addColumn<QString>("state"); // where they study it, and for how many days
    const auto row = [](const char *name, const char *ways, const char *asked, const char *state) {
        QTest::newRow(name) << QString(ways) << QString(asked) << QString(state);
    };
    row("nothing", "", "course", "none");
    row("a course", "course:9", "course", "open course 9");
    row("ended", "course:-1", "course", "ended");
    // The later end wins whatever kind it comes from, 290 over 9, and a course given by a bundle
    // still counts as studied as a course.
    row("the longest counts", "course:9 bundle:290", "course", "open course 290");
    row("ended, but a bundle has it", "course:-1 bundle:290", "course", "open course 290");
    row("bought again", "course:-1 course:30", "course", "open course 30");
    row("paused", "course:9:suspended", "course", "paused");
    // A paused enrolment doesn't stand in the way of another one that is valid.
    row("paused, but a program has it", "course:9:suspended program:5", "course", "open course 5");
    row("cancelled", "course:9:cancelled", "course", "none");
    row("reserved", "course:90:approved:20", "course", "reserved 20 90");
    // The date on which the course opens becomes the start, and the end is that of the program.
    row("opens later in a program", "program:90 +later", "course", "reserved 20 90");
    row("opens later in two, the longest counts", "bundle:30 program:90 +later", "course", "reserved 20 90");
    row("and the program is open", "program:90 +later", "program", "open program 90");
    // An enrolment in the course itself isn't held back by the date the program sets.
    row("its own day has come", "course:90 program:90 +later", "course", "open course 90");
    // Course c needs first, which isn't passed. Programs and careers enforce that order; the rows
    // below show that a bundle or a purchase of the course itself doesn't.
    row("locked by the program", "program:90 +unpassed", "course", "locked");
    row("locked by the career", "career:90 +unpassed", "course", "locked");
    // The needed course isn't among those on offer, so it can't be passed and therefore doesn't
    // lock.
    row("nothing is locked by what nobody can take", "program:90 +unpassed +gone", "course", "open course 90");
    row("a bundle locks nothing", "bundle:90 +unpassed", "course", "open course 90");
    row("locked, but bought on its own", "program:90 course:9 +unpassed", "course", "open course 9");
    row("a program with its career", "career:90", "program", "open career 90");
    // Access runs from the whole to its parts and not back: a career opens its program, but a
    // course doesn't open the program around it.
    row("a program with a part of it", "course:90", "program", "none");
    row("a bundle with its program", "program:90", "bundle", "none");
    row("withdrawn", "course:9 +shut", "course", "withdrawn");
    // Withdrawn is reported ahead of locked, and in the row 'blocked' further down a block comes
    // ahead of withdrawn.
    row("withdrawn, though a program locks it as well", "course:9 program:90 +shut +unpassed", "course", "withdrawn");
    row("a program without courses", "program:9 +empty", "program", "open program 9");
    row("blocked", "course:9 +shut +blocked", "course", "blocked");
    row("blocked, and nothing there yet", "+blocked", "course", "blocked");
    row("suspended", "program:90 +suspended", "program", "suspended");
    // The end of the suspended institution's grace period, 7 days, cuts the 90 days of the
    // enrolment short.
    row("suspended, and still open for a while", "course:90 +ending", "course", "open course 7");
    row("nothing there yet, and suspended", "+ending", "course", "suspended");
}

void AccessTest::decides()
{
    QFETCH(QString, ways);
    QFETCH(QString, asked);
    // The plus sign is part of the search, which keeps the enrolment status in
    // 'course:9:suspended' apart from the flag +suspended.
    const auto holds = [&ways](const char *what) { return ways.contains(QString("+") + what); };
    // Both courses belong to the program, career and bundle alike, so a difference between those
    // rows comes from the kind alone.
    const QList<AccessFacts::Course> courses{{.id = "first"}, {.id = "c", .needsId = "first"}};
    AccessFacts facts;
    if (!holds("empty"))
        facts.courses = {{"program:p", courses}, {"career:k", courses}, {"bundle:b", courses}};
    const QHash<QString, QString> ids{{"course", "c"}, {"program", "p"}, {"career", "k"}, {"bundle", "b"}};
    for (const QString &word : ways.split(' ', Qt::SkipEmptyParts)) {
        if (word.startsWith('+'))
            continue;
        const QStringList parts = word.split(':');
        // Missing parts fall back to an approved enrolment without a start date.
        facts.enrolments.append({.kind = parts[0],
            .institutionId = "o",
            .productId = ids[parts[0]],
            .status = parts.value(2, "approved"),
            .startsAt = parts.size() > 3 ? in(parts[3].toInt()) : QDateTime(),
            .endsAt = in(parts[1].toInt())});
        // Only a plain enrolment that hasn't ended puts its product among the open ones; a given
        // status or start leaves it out. For +later the product lists first without c, for +gone c
        // without first, otherwise both.
        if (!holds("shut") && !holds("empty") && parts[1].toInt() > 0 && parts.size() == 2)
            facts.open.append({.id = parts[0] + ':' + ids[parts[0]],
                .kind = parts[0],
                .courseIds = parts[0] == "course" ? QStringList("c")
                    : holds("later")              ? QStringList("first")
                    : holds("gone")               ? QStringList("c")
                                                  : QStringList{"first", "c"}});
    }
    if (holds("later"))
        facts.openings["c"] = in(20);
    if (holds("unpassed"))
        facts.unpassed["first"] = {.name = "First"};
    if (holds("blocked"))
        facts.blocking = {"o"};
    // With +ending access lasts 7 more days and isn't blocked; with +suspended there is no such
    // date and it is blocked.
    if (holds("suspended") || holds("ending"))
        facts.suspended = {{.id = "o", .accessUntil = holds("ending") ? in(7) : QDateTime(), .blocked = holds("suspended")}};

    const ProductAccess access = accessTo({.id = ids[asked], .kind = asked, .institutionId = "o"}, facts);
    const auto days = [](const QDateTime &time) {
        // Some time passes between building the facts and this line, so the days are rounded. With
        // the hour taken off, 9 days are about 8.96 and still read as 9.
        return QString::number(qRound(double(Clock::now().secsTo(time.addSecs(-3600))) / 86400));
    };
    QString state = access.stateName();
    // Days are added only to open and reserved results, so the other rows expect the bare name of
    // the state.
    if (access.isOpen())
        state += ' ' + access.kind + ' ' + days(access.until);
    if (access.state == ProductAccess::Reserved)
        state += ' ' + days(access.from) + ' ' + days(access.until);
    QTEST(state, "state");
}

void AccessTest::saysItsLastDay()
{
    // Midnight local time. textOf() passes it on in UTC, so text() has to convert it back to name
    // the right day.
    const QDateTime midnight({2027, 7, 25}, {0, 0});
    const auto textOf = [](const QDateTime &end) {
        return ProductAccess{.state = ProductAccess::Open, .until = end.toUTC()}.text();
    };
    // An end at 0:00 on the 25th leaves nothing of that day, so the 24th is the last one; an end
    // at 1:00 still counts the 25th.
    QCOMPARE(textOf(midnight), QString("Disponible hasta el 24/07/2027"));
    QCOMPARE(textOf(midnight.addSecs(3600)), QString("Disponible hasta el 25/07/2027"));
}

void AccessTest::endsByTheServicesClock()
{
    const StoppedClock late(Clock::now().addDays(-2));
    // The service's time is set two days ahead of the stopped clock, while the enrolment ends one
    // day ahead of it. By the local clock it would still be open; by the service's it has ended.
    Clock::setOfService(in(2));
    const AccessFacts facts{.enrolments = {{.kind = "course", .productId = "c", .status = "approved", .endsAt = in(1)}}};
    QCOMPARE(accessTo({.id = "c", .kind = "course"}, facts).stateName(), "ended");
}

QTEST_MAIN(AccessTest)
#include "access_test.moc"
