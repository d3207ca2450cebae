/*
 * Checks what a student sees of a program, career or bundle that was taken: which courses are
 * locked, how far it has got, and what remains when the institution changes it. A TakenProduct is
 * given its kind and id as properties and then read, either by reload() or by being opened; the
 * results arrive later, so the tests wait for its reading. Between readings they write to the
 * server's database, calling setClaims({}) before most of these writes.
 */
#include "notificationsstore.h"
#include "takenproduct.h"
#include "testbackend.h"

class TakenProductTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        m_service = std::make_unique<TestBackend>();
        signIn("estudiante@demo.test");
        m_service->database().run(
            "delete from course_enrollments where user_id = ?", {backend().currentUserId()}); // they lock nothing
    }
    void cleanup() { m_service.reset(); }

    void opensCoursesOneAfterAnother();
    void anUnreadableOneLocksNoMore();
    void saysHowFarACareerIs();
    void keepsWhatTheInstitutionPutAway();
    void shutsOutWhoIsBlocked();
    void staysAsItWasLeft();
    void opensAllOfAThousandCourses();

private:
    void passFirstCourse();

    static constexpr auto program = "d3000000-0000-4000-8000-000000000002";

    std::unique_ptr<TestBackend> m_service;
};

// Writes both things that count towards passing: an approved submission for each assignment of the
// course and a completed state for each of its steps. Steps that already have a state are replaced
// rather than refused.
void TakenProductTest::passFirstCourse()
{
    m_service->database().setClaims({});
    m_service->database().run("insert into assignment_submissions (assignment_id, user_id, attempt_number, status, submitted_at) "
                              "select id, ?, 90, 'approved', now() from assignments where course_id = ?",
        {backend().currentUserId(), "c0000000-0000-4000-8000-000000000004"});
    m_service->database().run("insert or replace into step_progress (user_id, step_id, course_id, status) "
                              "select ?, id, course_id, 'completed' from steps where course_id = ?",
        {backend().currentUserId(), "c0000000-0000-4000-8000-000000000004"});
}

void TakenProductTest::opensCoursesOneAfterAnother()
{
    // Builds a new product for each call, so the second result is read from the server and not
    // left over from the first.
    const auto locked = [] {
        TakenProduct taken;
        taken.setProperty("kind", "program");
        taken.setProperty("productId", program);
        taken.reload();
        // The macro returns without a value on failure, so it needs a lambda of its own inside one
        // that returns text.
        [&] { QTRY_VERIFY(taken.reading().loaded); }();
        QStringList names;
        for (const TakenCourse &course : taken.allCourses()) {
            // Each locked course is written with what it waits for, as "course < needed course".
            if (course.access.state == ProductAccess::Locked)
                names.append(course.name + " < " + course.access.needs);
        }
        return names.join(", ");
    };
    QCOMPARE(locked(), "Introducción al análisis de datos < Planillas que responden preguntas");

    // Passing the first one opens the second.
    passFirstCourse();
    QCOMPARE(locked(), "");
}

void TakenProductTest::anUnreadableOneLocksNoMore()
{
    TakenProduct taken;
    taken.setProperty("kind", "program");
    taken.setProperty("productId", program);
    // Looks at the product at the moment of each call, so the same lambda serves before and after
    // the refresh.
    const auto locked = [&taken] {
        return std::ranges::count(
            taken.allCourses(), ProductAccess::Locked, [](const TakenCourse &course) { return course.access.state; });
    };
    passFirstCourse();
    // One completion state can't be read, once. The other calls go through, which is why all three
    // courses are listed below.
    m_service->disturb({{"call", "rpc/get_course_completion_state"}, {"times", 1}, {"fail", QJsonObject{{"status", 400}}}});
    taken.setOpen(true);
    QTRY_VERIFY(!taken.reading().failure().isEmpty());
    QCOMPARE(taken.allCourses().size(), 3);
    // The first course is passed, yet one stays locked, because what can't be read isn't taken as
    // done. It must not lock the others as well.
    QCOMPARE(locked(), 1);
    // The failure has been used up, so this reading is complete and the lock goes together with
    // the message.
    taken.refresh();
    QTRY_COMPARE(locked(), 0);
    QCOMPARE(taken.reading().failure(), "");

    // What is closed is read again when it opens.
    TakenProduct bundle;
    bundle.setProperty("kind", "bundle");
    bundle.setProperty("productId", "d5000000-0000-4000-8000-000000000001");
    bundle.setOpen(true);
    QTRY_COMPARE(bundle.allCourses().size(), 3);
    bundle.setOpen(false);
    // Asked for while the bundle is closed and before the item is deleted. The two courses at the
    // end therefore come from a reading made on opening, not from the three already in memory.
    bundle.refresh();
    m_service->database().setClaims({});
    m_service->database().run("delete from bundle_items where sort_order = 0");
    bundle.setOpen(true);
    QTRY_COMPARE(bundle.allCourses().size(), 2);
}

void TakenProductTest::saysHowFarACareerIs()
{
    m_service->database().run("delete from product_releases");
    TakenProduct career;
    career.setProperty("kind", "career");
    career.setProperty("productId", "d4000000-0000-4000-8000-000000000001");
    // Takes the end of an SQL condition as it stands: a list of courses, or "true" for every step
    // there is.
    const auto finish = [&](const QByteArray &courses) {
        m_service->database().setClaims({});
        m_service->database().run("insert or replace into step_progress (user_id, step_id, course_id, status) "
                                  "select ?, id, course_id, 'completed' from steps where " +
                courses,
            {backend().currentUserId()});
        // Only steps are completed here, so the assignments are made optional; otherwise they
        // would keep courses unfinished.
        m_service->database().run("update assignments set certificate_required = false");
        career.reload();
        // Waits for the end of the reading, not for loaded, which is already true from the first
        // call on when this runs again.
        [&] { QTRY_VERIFY(!career.reading().busy); }();
    };
    const auto donePrograms = [&career] {
        QStringList names;
        for (const TakenCourse &course : career.allCourses()) {
            // Each course carries its program's state, so a program with several courses would be
            // named several times.
            if (course.isProgramDone && !names.contains(course.program))
                names.append(course.program);
        }
        return names.join(", ");
    };
    finish("course_id in (select course_id from program_courses where program_id = 'd3000000-0000-4000-8000-000000000002')");
    QCOMPARE(donePrograms(), "Datos para decidir");
    QVERIFY(career.progressPercent() > 50 && career.progressPercent() < 100);
    // The finished program doesn't hold this up: the next course is one from the program still to
    // be done.
    QCOMPARE(career.next().name, "Modelado de edificios desde cero");
    finish("true");
    QCOMPARE(career.progressPercent(), 100);
    QCOMPARE(career.next().name, "Modelado de edificios desde cero"); // once more from the start

    // A program without courses is there too, and changes nothing of it.
    m_service->database().run("delete from program_courses where program_id = 'd3000000-0000-4000-8000-000000000002'");
    career.reload();
    // The three courses of the other program and one entry that stands for the empty program.
    QTRY_COMPARE(career.allCourses().size(), 4);
    QCOMPARE(career.allCourses().last().program, "Datos para decidir");
    // The empty program must not pull the percentage down, though it doesn't count as done either,
    // as the next check shows.
    QCOMPARE(career.progressPercent(), 100);
    QCOMPARE(donePrograms(), "Proyecto y documentación digital");
}

void TakenProductTest::keepsWhatTheInstitutionPutAway()
{
    const auto courses = [](const char *kind, const QString &id) {
        TakenProduct taken;
        taken.setProperty("kind", kind);
        taken.setProperty("productId", id);
        taken.reload();
        [&] { QTRY_VERIFY(taken.reading().loaded); }();
        // Returned as a list of its own, since the product ends with this lambda.
        return taken.allCourses();
    };
    const auto change = [this](const QByteArray &sql, const server::Database::Values &values = {}) {
        m_service->database().setClaims({});
        m_service->database().run(sql, values);
    };
    change("update courses set lifecycle_state = 'trashed' where id in"
           " (select course_id from program_courses where program_id = ? and sort_order = 0)",
        {program});
    const QList<TakenCourse> all = courses("program", program);
    QCOMPARE(all.size(), 3);
    QVERIFY(all.first().access.isOpen());
    // The same program in two views: whoever has taken it keeps all three courses, while buyers
    // are shown the two that weren't put away.
    QCOMPARE(wait(loadProductContents("program", program, ContentsFor::Buyers)).items.size(), 2);

    // A bundle's program without courses has its place as well.
    const QString bundle = "d5000000-0000-4000-8000-000000000001";
    // The bundle has three courses, so position 3 puts the program after them.
    change("insert into bundle_items (bundle_id, program_id, sort_order) values (?, ?, 3)", {bundle, program});
    QVERIFY(!courses("bundle", bundle).last().imageUrl.isEmpty());
    change("delete from program_courses");
    change("update courses set lifecycle_state = 'archived'");
    const QList<TakenCourse> kept = courses("bundle", bundle);
    // Three archived courses that the student keeps, and one entry for the program that has lost
    // its courses.
    QCOMPARE(kept.size(), 4);
    QCOMPARE(kept.last().program, "Datos para decidir");
    change("delete from bundle_enrollments");
    // With the enrolment gone nothing entitles the student to the archived courses, and only the
    // program is left of the four.
    QCOMPARE(wait(loadProductContents("bundle", bundle, ContentsFor::Buyers)).items.size(), 1);
}

void TakenProductTest::shutsOutWhoIsBlocked()
{
    TakenProduct taken;
    taken.setProperty("kind", "program");
    taken.setProperty("productId", program);
    taken.reload();
    QTRY_VERIFY(taken.reading().loaded);
    // Has to be open beforehand, so that the later state is known to come from the restriction.
    QVERIFY(taken.next().access.isOpen());
    m_service->database().setClaims({});
    m_service->database().run("insert into student_restrictions (organization_id, user_id, kind, reason) "
                              "select organization_id, ?, 'blocked', 'Compartió su clave' from programs where id = ?",
        {backend().currentUserId(), program});
    // Stands in for a notification from the server. No reload is called, so its arrival must make
    // the product read its access again.
    Q_EMIT shared<NotificationsStore>().arrived({.type = "access_expired"});
    QTRY_COMPARE(taken.next().access.stateName(), "blocked");
}

void TakenProductTest::staysAsItWasLeft()
{
    // Each call makes a new product, as when a screen is entered again. The argument is only the
    // state to start with if none was left behind. It is held by pointer because a QObject can't
    // be copied or moved.
    const auto opens = [](bool open = false) {
        auto taken = std::make_unique<TakenProduct>();
        taken->setProperty("kind", "program");
        taken->setProperty("productId", program);
        taken->start(open);
        return taken;
    };
    QVERIFY(opens(true)->isOpen());
    // Starting open a line earlier was not the student's choice, so it has not been remembered.
    QVERIFY(!opens()->isOpen());
    // This product is gone at the end of the statement; what the next one finds must have been
    // stored outside it.
    opens()->setOpen(true);
    QVERIFY(opens()->isOpen());
    signIn("invitada@demo.test");
    // What was left open belongs to the user who did it, and another one starts from the default.
    QVERIFY(!opens()->isOpen());
}

void TakenProductTest::opensAllOfAThousandCourses()
{
    const QString institution = "b0000000-0000-4000-8000-000000000001", bundle = "d5000000-0000-4000-8000-000000000099";
    auto &database = m_service->database();
    database.run("insert into bundles (id, name, organization_id) values (?, 'Todo', ?)", {bundle, institution});
    // 1100 courses are more than the 1000 rows that one reading brings, so a single page would cut
    // the bundle short.
    database.run("insert into courses (name, organization_id, approval_status) with recursive n(i) as "
                 "(select 1 union all select i + 1 from n where i < 1100) select 'Muchos ' || i, ?, 'approved' from n",
        {institution});
    // Picks just the courses made above by their common prefix and numbers them, which gives each
    // a place of its own in the bundle.
    database.run("insert into bundle_items (bundle_id, course_id, sort_order) select ?, id, row_number() over () from courses "
                 "where name like 'Muchos%'",
        {bundle});
    database.run("insert into bundle_enrollments (bundle_id, user_id, organization_id, status) values (?, ?, ?, 'approved')",
        {bundle, backend().currentUserId(), institution});
    const AccessFacts facts = wait(loadAccess());
    // Products are keyed by kind and id together, with a colon between them.
    QCOMPARE(facts.courses.value("bundle:" + bundle).size(), 1100);
}

QTEST_MAIN(TakenProductTest)
#include "takenproduct_test.moc"
