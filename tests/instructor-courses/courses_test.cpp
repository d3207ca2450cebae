/*
 * Checks the screen with an instructor's courses: folders, archive and trash, creating, offering a
 * course to an institution, and the groups in which institutions sell courses. Most tests act on
 * the screen's state, wait for its lists to change, then ask the database of the test backend what
 * was stored. The backend can fail, hold or lose chosen calls to show what happens to changes
 * shown before they are saved. Changing user means stopping the stores, signing in and starting
 * them again, which enter() does in that order.
 */
#include "courseagreementsstore.h"
#include "coursedocument.h"
#include "coursesstore.h"
#include "coursetransferdialog.h"
#include "inbox.h"
#include "instructorcoursesscreen.h"
#include "json.h"
#include "snackbars.h"
#include "studentstree.h"
#include "testbackend.h"
#include "userstores.h"

static const QString martin = "a0000000-0000-4000-8000-000000000002";
static const QString institute = "b0000000-0000-4000-8000-000000000001";

// The prefix lacks just its last digit, so name has to be a single character: "2" gives an id
// ending in 2.
static QString id(const QString &name)
{
    return "c7000000-0000-4000-8000-00000000000" + name;
}

class CoursesTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        m_server.emplace();
        // Personal courses that come with the test data would get between the four made here and
        // spoil the compared order.
        m_server->database().run("delete from courses where organization_id is null");
        for (const char *name : {"1", "2", "3", "4"}) { // the newest is the first in the list
            // The name serves three times, in the id, as the name and as the age in days. Course
            // "1" is one day old and "4" is four, hence the order "1234".
            m_server->database().run("insert into courses (id, created_by, name, origin, created_at) "
                                     "values (?, ?, ?, 'personal_draft', now('-' || ? || ' days'))",
                {id(name), martin, name, name});
        }
        // Comes after the inserts so that the stores' first reading finds the four courses.
        enter("instructor@demo.test", martin);
        QTRY_COMPARE(names("main"), "1234");
    }

    void cleanup()
    {
        // The screen goes before the server it works with.
        m_screen.reset();
        m_server.reset();
    }

    void foldersKeepTheirOrder()
    {
        const QString folder = makeFolder("Talleres");
        for (const char *name : {"3", "1", "4"})
            m_screen->moveToFolder(id(name), folder);
        QCOMPARE(names(folder), "314"); // at once
        // Moves the first to the third place: "314" becomes "143". Taking out 4 leaves "13", and 2
        // is added at the end, which gives "132".
        m_screen->reorder(folder, 0, 2);
        m_screen->moveToFolder(id("4"), {});
        m_screen->moveToFolder(id("2"), folder); // behind the highest position, not into the gap
        QCOMPARE(names(folder), "132");
        // A reopened screen shows what is stored, so the writes have to be through before it
        // reads.
        waitUntilSaved();
        reopen();
        QTRY_COMPARE(names(folder), "132");
        QCOMPARE(names("main"), "4");

        m_screen->deleteFolder(folder);
        waitUntilSaved();
        reopen();
        // Deleting a folder doesn't delete what is in it; its courses return to the main list.
        QTRY_COMPARE(names("main").size(), 4);
    }

    void onlyTheChangeThatFailedIsUndone()
    {
        const QString folder = makeFolder("Talleres");
        // The failure hits the first of the two writes, the one for course 2. Course 3 must stay
        // in the folder.
        m_server->disturb({{"call", "rest/course_folder_items"}, {"fail", QJsonObject{{"status", 403}}}});
        for (const char *name : {"2", "3"})
            m_screen->moveToFolder(id(name), folder);
        // Both moves show before the service has answered; then the refused one alone is taken
        // back.
        QCOMPARE(names(folder), "23");
        QTRY_COMPARE(names(folder), "3");
        // Course 2 returns to its old place between 1 and 4, not to the end.
        QCOMPARE(names("main"), "124");
        QCOMPARE(snackBars().current().look, SnackBar::Error);
        waitUntilSaved();
        reopen();
        QTRY_COMPARE(names(folder), "3");
    }

    void whatAnotherTeachesNowIsGone()
    {
        const QString other = "a0000000-0000-4000-8000-000000000003";
        // With another author and an institution as owner, only the assignment is left to make
        // this the instructor's course.
        m_server->database().run(
            "update courses set organization_id = ?, created_by = ? where id = ?", {institute, other, id("2")});
        const auto give = [&](const QString &teacher) {
            m_server->database().run("update courses set assigned_instructor_id = ? where id = ?", {teacher, id("2")});
            reopen();
        };
        give(martin);
        // The reading has to be finished as well, so that the next change is met by a new one.
        QTRY_VERIFY(shared<CoursesStore>().find(id("2")) && !m_screen->reading().busy);
        give(other);
        QTRY_VERIFY(!shared<CoursesStore>().find(id("2")));
    }

    void coursesArePutAwayAndBroughtBack()
    {
        // Counts messages: pressing twice must tell the user once.
        QSignalSpy told(&snackBars(), &SnackBars::changed);
        m_screen->archive(id("2"));
        m_screen->archive(id("2")); // pressed twice
        QTRY_COMPARE(names("archived"), "2");
        QCOMPARE(names("main"), "134");
        // Gives the second press time to be answered, so that a second message would be counted
        // below.
        m_server->settle();
        QCOMPARE(told.size(), 1);

        m_screen->trash(id("2"));
        QTRY_COMPARE(names("trashed"), "2");
        m_screen->setTab(InstructorCoursesScreenState::Trashed);
        m_server->settle();
        // Recovering leads back to where the course was before the trash, here the archive and not
        // the main list.
        m_screen->recover(id("2"));
        QTRY_COMPARE(names("archived"), "2");
        QCOMPARE(m_screen->tab(), InstructorCoursesScreenState::Archived); // the empty trash has no tab
        m_server->settle();
        m_screen->restore(id("2"));
        QTRY_COMPARE(names("main"), "1234");
        QCOMPARE(m_server->database().value("select is_archived from courses where id = ?", {id("2")}).toInt(), 0);

        snackBars().close();
        m_server->database().run("update courses set created_by = null where id = ?", {id("3")}); // refused by the row rules
        // The refused change must be told as an error and must leave the stored course active.
        m_screen->archive(id("3"));
        QTRY_VERIFY(snackBars().showing() && snackBars().current().look == SnackBar::Error);
        QCOMPARE(m_server->database().value("select lifecycle_state from courses where id = ?", {id("3")}), "active");
    }

    void aLostAnswerMakesNoSecondCourse()
    {
        QSignalSpy created(m_screen.get(), &InstructorCoursesScreenState::created);
        // The id is made before sending. A repeated request thus names the same course instead of
        // making another.
        const QString course = m_screen->newId();
        // The service carries out the request, but its answer doesn't arrive.
        m_server->disturb({{"call", "rest/courses"}, {"method", "POST"}, {"lose", true}});
        m_screen->create(course, " Maquetas ", "", "fixed");
        QTRY_COMPARE(created.size(), 1);
        QTRY_VERIFY(names("main").contains("Maquetas"));
        // Finding the name from its first letter on also shows that the leading space typed above
        // wasn't stored.
        QCOMPARE(m_server->database().value("select count(*) from courses where name like 'Maquetas%'").toInt(), 1);
    }

    void aLostAnswerMakesNoSecondFolder()
    {
        const QString folder = m_screen->newId();
        m_server->disturb({{"call", "rest/course_folders"}, {"method", "POST"}, {"lose", true}});
        // The first round creates the folder and loses the answer; the second gives the same id a
        // new name. As the query joins the names of all folders, a second folder would show up in
        // it.
        for (const char *name : {"Taller", "Talleres"}) {
            m_screen->nameFolder(folder, name);
            QTRY_VERIFY(!m_screen->naming().busy);
            QCOMPARE(m_server->database().value("select group_concat(name) from course_folders"), name);
        }
        QCOMPARE(groups(m_screen->folders()), QStringList{folder});
    }

    void studentsAreCountedWithoutTheirProcedure()
    {
        // When the procedure is missing, the students have to be counted in another way. Course 2
        // is the second row and has the one enrolled here.
        m_server->disturb({{"call", "rpc/course_student_counts"}, {"fail", QJsonObject{{"status", 404}}}});
        m_server->database().run(
            "insert into course_enrollments (course_id, user_id, status) values (?, ?, 'approved')", {id("2"), martin});
        reopen();
        // A reference into the model, so the repeated check sees rows as they change. It holds
        // only as long as this screen isn't reopened.
        const auto &rows = static_cast<Rows<ListedCourse> *>(m_screen->coursesOf("main"))->all();
        QTRY_VERIFY(rows.size() == 4 && rows[1].studentCount == 1 && rows[0].studentCount == 0);
    }

    void whatIsOfferedIsNotEdited()
    {
        CourseDocument document(id("1"));
        document.reload();
        QTRY_VERIFY(document.isEditable());
        CourseTransferDialogState dialog;
        dialog.setProperty("courseId", id("1"));
        dialog.setProperty("institutionId", institute);
        dialog.send();
        QTRY_VERIFY(document.isOffered());
        // Made while the course is on offer, this change has to be ignored: after the withdrawal
        // nothing is waiting to be saved.
        document.change({{"chapter", true, {{"title", "Tarde"}}}});
        m_screen->withdraw(offer("1"));
        QTRY_VERIFY(document.isEditable() && !document.isUnsaved());

        dialog.send();
        QTRY_VERIFY(!offer("1").isEmpty());
        const QString sent = offer("1");
        // The instructor's stores are stopped before somebody else signs in, as they belong to the
        // user they were started for.
        stopUserStores();
        signIn("coordinacion@demo.test");
        wait(backend().call("accept_course_agreement", {{"p_agreement_id", sent}}));
        enter("instructor@demo.test", martin);
        // An accepted course moves from the main list to the institution's courses that are in no
        // product. Only the "1" is counted because other courses may stand in the same group.
        QTRY_COMPARE(names(institute + "|none").count('1'), 1);
        QCOMPARE(names("main"), "234");
    }

    void agreementsEndAfterWholeMonths()
    {
        // Days that the target month lacks run over into the next: 31 February is 3 March in 2027
        // and 2 March in the leap year 2028. QDate::addMonths() would stop at the end of February
        // instead.
        QCOMPARE(monthsFrom(QDate(2027, 1, 31), 1), QDate(2027, 3, 3));
        QCOMPARE(monthsFrom(QDate(2028, 1, 31), 1), QDate(2028, 3, 2));
        QCOMPARE(monthsFrom(QDate(2027, 5, 15), 12), QDate(2028, 5, 15));
    }

    void anOfferCanBeTakenBackUntilItIsAnswered()
    {
        CourseTransferDialogState dialog;
        dialog.setProperty("courseId", id("1"));
        // Sets one field, sends, and returns the failure known at once, without waiting for the
        // service. Fields keep their values from call to call, so the maximum of "0" set first is
        // complained about once an institution is chosen.
        const auto refusal = [&](const char *field, const QVariant &value) {
            dialog.setProperty(field, value);
            dialog.send();
            return dialog.sending().failure();
        };
        QCOMPARE(refusal("maxStudents", "0"), "Elegí una institución destino.");
        QVERIFY(refusal("institutionId", institute).startsWith("Máximo de alumnos inválido"));
        dialog.setProperty("maxStudents", "");
        QCOMPARE(refusal("duration", "date"), "Elegí una fecha de vencimiento.");
        QCOMPARE(refusal("duration", "months"), "Ingresá una cantidad de meses válida.");
        m_server->disturb({{"call", "rest/course_agreements"}, {"method", "POST"}, {"times", 1}, {"lose", true}});
        // Empty because the sending has only begun; its outcome is checked after the wait.
        QCOMPARE(refusal("months", "12"), "");
        QTRY_VERIFY(!offer("1").isEmpty() && !dialog.sending().busy);
        QCOMPARE(dialog.sending().failure(), "");
        // The offer is stored although its answer was lost, so a second one for the same course is
        // refused.
        dialog.send();
        QTRY_VERIFY(dialog.sending().failure().startsWith("Ya enviaste este curso."));

        m_server->disturb({{"call", "rest/course_agreements"}, {"method", "PATCH"}, {"times", 1}, {"lose", true}});
        m_screen->withdraw(offer("1"));
        QTRY_COMPARE(snackBars().current().text, "Envío cancelado. El curso sigue siendo tuyo.");
        QCOMPARE(offer("1"), "");
        // Once taken back, the course can be offered again.
        dialog.send();
        QTRY_VERIFY(!offer("1").isEmpty());
        snackBars().close();
        // Answered while the list doesn't know yet.
        const QString sent = offer("1");
        // Keeps the withdrawal on its way while the institution rejects the offer in the database.
        m_server->disturb({{"call", "rest/course_agreements"}, {"hold", true}});
        m_screen->withdraw(sent);
        m_server->waitUntilDisturbed();
        m_server->database().run("update course_agreements set status = 'rejected' where id = ?", {sent});
        m_server->calmDown();
        QTRY_VERIFY(snackBars().showing());
        // The one revoked agreement is the offer taken back before; the rejected one must not be
        // overwritten.
        QCOMPARE(m_server->database().value("select count(*) from course_agreements where status = 'revoked'").toInt(), 1);
    }

    void whoComesNextSeesNothingOfTheOneBefore()
    {
        const QString folder = makeFolder("Talleres");
        m_server->disturb({{"call", "rest/course_folder_items"}, {"hold", true}});
        m_screen->moveToFolder(id("1"), folder);
        // This write waits behind the held one and must never be sent after the user has changed.
        // Only course 2 is checked below, since the request for course 1 had already left.
        m_screen->moveToFolder(id("2"), folder);
        m_server->waitUntilDisturbed();
        enter("paula.gimenez@demo.test", "a0000000-0000-4000-8000-000000000006");
        m_server->calmDown();
        m_server->settle();
        QCOMPARE(groups(m_screen->folders()), QStringList());
        QCOMPARE(
            m_server->database().value("select count(*) from course_folder_items where course_id = ?", {id("2")}).toInt(), 0);
        QVERIFY(!snackBars().showing());
    }

    void whatAnInstitutionMadeIsItsOwn_data()
    {
        QTest::addColumn<bool>("open"); ///< the service still lets in whoever wrote a course
        QTest::newRow("a service that knows") << false;
        QTest::newRow("one that doesn't") << true;
    }
    void whatAnInstitutionMadeIsItsOwn()
    {
        QFETCH(bool, open);
        const QString given = "c0000000-0000-4000-8000-000000000001", kept = "c0000000-0000-4000-8000-000000000002";
        if (open) {
            // Stands for a service that still counts the author among the teachers. The rules
            // about who sees a course then have to be kept on this side.
            m_server->database().run("drop view course_teachers");
            m_server->database().run("create view course_teachers as select id course_id, assigned_instructor_id user_id from "
                                     "courses union select id, created_by from courses");
        }
        // A colleague teaches it by now, and its author has left the institution.
        m_server->database().run(
            "update courses set assigned_instructor_id = 'a0000000-0000-4000-8000-000000000006' where id = ?", {given});
        enter("instructor@demo.test", martin);
        // While still a member, the author finds the course though a colleague teaches it. The
        // membership ends below, and entering again makes the stores read anew.
        QVERIFY(shared<CoursesStore>().find(given));
        m_server->database().run(
            "update organization_members set is_active = false where organization_id = ? and user_id = ?", {institute, martin});
        enter("instructor@demo.test", martin);

        QVERIFY(!shared<CoursesStore>().find(given));
        // Looks for the course in the inbox and among the students' enrolments, since either could
        // still name it. Inside this test it hides the method names().
        const auto names = [&](const QString &course) {
            const auto listed = wait(loadInbox());
            const auto enrolments = wait(loadStudentsTree());
            return std::ranges::any_of(listed, [&](const InboxCourse &one) { return one.id == course; }) ||
                std::ranges::any_of(
                    enrolments, [&](const StudentEnrolment &one) { return coursesIn(one.product).contains(course); });
        };
        QVERIFY(!names(given));
        QVERIFY(names(kept));
        const QString told = QString::fromUtf8(writeJson(wait(backend().call("get_instructor_students_tree"))));
        // The raw answer contains the course exactly when the service is the open one, which shows
        // that in this case the lists above were filtered after the answer came.
        QCOMPARE(told.contains(given), open);
        // What they still teach stands under its institution's name.
        QCOMPARE(shared<CoursesStore>().find(kept)->institutionName,
            m_server->database().value("select name from organizations where id = ?", {institute}).toString());
    }

    void institutionsSellCoursesInSeveralWays()
    {
        const auto course = [](const char *id, const char *name, bool published) {
            return Course{.id = id, .name = name, .institutionId = "o2", .isPublished = published};
        };
        const auto product = [](const char *kind, const char *id, const char *name, int sortOrder, const QStringList &courses) {
            return ContainingProduct{kind, id, "o2", name, {}, true, sortOrder, courses};
        };
        QStringList formats;
        // Returns one entry for each group, with its courses in the order in which they are shown.
        for (const SaleFormat &format : saleFormats(
                 {course("a", "Zinc", true), course("b", "arena", true), course("c", "Cal", false), course("d", "Yeso", false)},
                 {product("bundle", "1", "Obra", 0, {"b"}), product("program", "2", "beta", 1, {"c", "other", "a"}),
                     product("program", "3", "Alfa", 1, {"a"}), product("career", "4", "Grado", 9, {"a"}),
                     product("program", "5", "Nada", 0, {"other"}), {"program", "6", "o1", "De otros", {}, true, 0, {"a"}}}))
            formats.append(format.key + " " + format.courseIds.join(""));
        // Kinds come first, so the career leads despite its order of 9. "Alfa" precedes "beta" by
        // name because both have order 1. Programme 2 keeps its own order "ca" and drops the
        // unknown "other"; programme 5 has nothing left and disappears, as does the one of another
        // institution. Published courses are also sold singly, sorted without regard to case:
        // arena, Zinc. Only "d" is neither published nor in a product.
        const QStringList expected{
            "o2|career|4 a", "o2|program|3 a", "o2|program|2 ca", "o2|bundle|1 b", "o2|course|individual ba", "o2|none d"};
        QCOMPARE(formats, expected);
    }

    void theInstitutionsOwnProductsAreFound()
    {
        QTRY_VERIFY(m_screen->formatsReading().loaded);
        // Returns 0 for a group that isn't listed, so the repeated check can also wait for it to
        // appear.
        const auto count = [&](const QString &name) {
            for (const CourseGroup &group : static_cast<Rows<CourseGroup> *>(m_screen->formats())->all()) {
                if (group.name == name)
                    return group.count;
            }
            return 0;
        };
        QTRY_COMPARE(count("Proyecto y documentación digital"), 3);
        QCOMPARE(count("Diplomatura en Gestión de Obras"), 3); // through its programme
        const auto &rows = static_cast<Rows<ListedCourse> *>(m_screen->coursesOf(institute + "|course|individual"))->all();
        QTRY_VERIFY(std::ranges::any_of(rows, [](const ListedCourse &row) { return row.studentCount > 0; }));
    }

    void noCourseOfManyProductsIsMissing()
    {
        // Puts the numbers 1 to 40 before the statement as n. The rest of the statement must have
        // exactly one placeholder, for the institution.
        const auto add = [this](const char *rows) {
            m_server->database().run(
                QByteArray("with recursive n(i) as (select 1 union all select i + 1 from n where i < 40) insert into ") + rows,
                {institute});
        };
        add("courses (organization_id, name) select ?, 'Muchos ' || i from n");
        add("programs (organization_id, name, is_published, store_visible) select ?, 'Muchos ' || i, true, true from n");
        // Joins each of the 40 programmes with each of the 40 courses, 1600 links in all. If the
        // reading ended early, some programme would have fewer than 40.
        add("program_courses (program_id, course_id) select p.id, c.id from programs p join courses c on c.organization_id = p.organization_id"
            " where p.organization_id = ? and p.name like 'Muchos%' and c.name like 'Muchos%'");
        const QList<ContainingProduct> products = wait(loadContainingProducts());
        QCOMPARE(
            std::ranges::count_if(products, [](const ContainingProduct &product) { return product.courseIds.size() == 40; }), 40);
    }

private:
    // The address and the id must belong to the same person: one signs in, the other says whose
    // stores to start. The old screen goes first, so that it doesn't outlive the stores it shows.
    void enter(const QString &email, const QString &user)
    {
        m_screen.reset();
        stopUserStores();
        signIn(email);
        startTeachingStores(user);
        reopen();
        QTRY_VERIFY(m_screen->reading().loaded && m_screen->foldersReading().loaded);
    }

    // The new state is complete before the old one is destroyed. Models and rows taken from the
    // old one are invalid afterwards.
    void reopen() { m_screen = std::make_unique<InstructorCoursesScreenState>(); }
    void waitUntilSaved() { wait(finishWritingUserStores()); }

    QString makeFolder(const QString &name)
    {
        m_screen->nameFolder(m_screen->newId(), name);
        // Takes the first folder in the list for the new one, so no other may exist yet.
        waitUntil([&] { return !groups(m_screen->folders()).isEmpty(); });
        return groups(m_screen->folders()).value(0);
    }

    static QStringList groups(QAbstractItemModel *model)
    {
        QStringList ids;
        for (const CourseGroup &group : static_cast<Rows<CourseGroup> *>(model)->all()) {
            // The list holds other groups besides folders, and these are left out.
            if (group.kind == "folder")
                ids.append(group.id);
        }
        return ids;
    }

    // Joins the names in the order shown. With names of one digit, "132" tells both which courses
    // are there and how they are sorted.
    QString names(const QString &group)
    {
        QString names;
        for (const ListedCourse &row : static_cast<Rows<ListedCourse> *>(m_screen->coursesOf(group))->all())
            names += row.course.name;
        return names;
    }

    // Returns the id of the offer under way. It is empty when there is none, and also when the
    // course isn't in the main list.
    QString offer(const QString &name)
    {
        for (const ListedCourse &row : static_cast<Rows<ListedCourse> *>(m_screen->coursesOf("main"))->all()) {
            if (row.id == id(name))
                return row.offerId;
        }
        return {};
    }

    std::optional<TestBackend> m_server;
    // Declared after the server and therefore destroyed before it, even without cleanup().
    std::unique_ptr<InstructorCoursesScreenState> m_screen;
};

QTEST_MAIN(CoursesTest)
#include "courses_test.moc"
