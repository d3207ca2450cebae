/*
 * Plays out the review of courses, drafts and loaned courses against a test backend with its own
 * database, through the stores and the objects behind the screens. A test signs somebody in with
 * enter(), which starts that person's stores, and then decides through the shared CourseDecisions
 * or a screen state. Statements run straight on the database stand for what others do meanwhile,
 * so many tests check that a decision resting on outdated knowledge is refused. Results arrive
 * asynchronously, hence the QTRY macros. The stores are shared, but the backend is built anew for
 * each test.
 */
#include "applocalecontroller.h"
#include "coursecount.h"
#include "coursedecisions.h"
#include "coursedocument.h"
#include "coursedraftsstore.h"
#include "coursesstore.h"
#include "draftreviewscreen.h"
#include "externalcontentscreen.h"
#include "institutioncontextstore.h"
#include "owncontentscreen.h"
#include "pendingdraftsscreen.h"
#include "snackbars.h"
#include "testbackend.h"
#include "userstores.h"

// The institution that is current once the coordinator has signed in, even when a second one is
// added to the account.
static const QString institute = "b0000000-0000-4000-8000-000000000001";
static const QString analysis = "c0000000-0000-4000-8000-000000000007"; // Paula's; students take it, and a draft of it waits
static const QString energy = "c0000000-0000-4000-8000-000000000008"; // Martín's, sent to its first review

class ReviewTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        // emplace() builds a new server with its own data, so rows changed and disturbances set by
        // one test don't reach the next. The language is fixed because the tests compare Spanish
        // messages word for word.
        m_server.emplace();
        shared<AppLocaleController>().setAppLanguage("es");
    }
    void cleanup() { m_server.reset(); }

    void aCardOffersWhatItsStateAllows_data()
    {
        // The name of each row is also its input: the test reads it as the course's status, so
        // renaming a row changes what is checked. A course that was sent back can still be
        // approved but not sent back again, and an approved one the other way round.
        QTest::addColumn<bool>("approve");
        QTest::addColumn<bool>("sendBack");
        QTest::newRow("draft") << true << true;
        QTest::newRow("pending_review") << true << true;
        QTest::newRow("changes_requested") << true << false;
        QTest::newRow("approved") << false << true;
    }
    void aCardOffersWhatItsStateAllows()
    {
        const Course course{.approvalStatus = QTest::currentDataTag()};
        // QTEST fetches the expected value from the column named in its second argument.
        QTEST(CourseDecisions::canApprove(course), "approve");
        QTEST(CourseDecisions::canSendBack(course), "sendBack");
    }

    void aNewCourseGoesBackAndForth()
    {
        enter("coordinacion");
        // Although this call is disturbed, the decision has to end without a failure and with its
        // feedback in the store. Were it recorded twice on the way, the history read at the end
        // would show it.
        m_server->disturb({{"call", "rest/courses"}, {"lose", true}});
        // The blanks around the feedback are there to be trimmed: the store and the instructor's
        // document both get it without them.
        decisions().sendBack(energy, " Falta una evaluación. ");
        QTRY_VERIFY(!decisions().asked().busy);
        QCOMPARE(decisions().asked().failure(), QString());
        QCOMPARE(shared<CoursesStore>().find(energy)->approvalFeedback, "Falta una evaluación.");

        enter("instructor");
        {
            // The block ends the document's life before enter() replaces the stores for the next
            // person.
            CourseDocument document(energy);
            document.reload();
            QTRY_VERIFY(document.isEditable());
            QCOMPARE(document.feedback(), "Falta una evaluación.");
            wait(document.sendForReview());
        }
        enter("coordinacion");
        QCOMPARE(shared<CoursesStore>().find(energy)->approvalStatus, "pending_review");
        snackBars().close(); // what was told before would go by itself
        // The spy starts after the close, so that closing isn't counted. The one change it may see
        // is the message of the approval; the second press must add none.
        QSignalSpy told(&snackBars(), &SnackBars::changed);
        decisions().approve(energy);
        decisions().approve(energy); // pressed twice
        QTRY_COMPARE(shared<CoursesStore>().find(energy)->approvalStatus, "approved");
        // The store can show the new status while the decision is still under way. "busy" lists
        // the ids being decided, and the message is compared only once the course has left it.
        QTRY_VERIFY(!decisions().property("busy").toStringList().contains(energy));
        QCOMPARE(snackBars().current().text, "Curso aprobado. Ya podés importarlo al catálogo.");
        QCOMPARE(told.size(), 1);
        // The actions come back joined by commas: one rejection and one approval, in spite of the
        // disturbed call and the double press. Sending the course for review again adds no entry
        // of its own.
        QCOMPARE(
            m_server->database().value("select group_concat(action) from course_approval_history where course_id = ?", {energy}),
            "changes_requested,approved");
    }

    void aDecisionIsAboutTheStateThatWasSeen()
    {
        enter("coordinacion");
        const auto status = [this] {
            return m_server->database().value("select approval_status from courses where id = ?", {energy}).toString();
        };
        // No events are handled between this statement and approve(), so the store still believes
        // the course to be pending_review. The approval must then leave the row as it is and tell
        // the status it found.
        m_server->database().run("update courses set approval_status = 'changes_requested' where id = ?", {energy});
        decisions().approve(energy); // before this program hears of it
        QTRY_VERIFY(!decisions().property("busy").toStringList().contains(energy));
        QCOMPARE(status(), "changes_requested");
        QVERIFY2(snackBars().current().text.contains("Estado: Cambios pedidos"), qPrintable(snackBars().current().text));
    }

    void aDecisionIsAboutTheTextThatWasRead()
    {
        enter("coordinacion");
        // Opening the content settles which text the approval is about. settle() comes before the
        // chapters change; otherwise the screen might read the new ones and there would be nothing
        // to refuse.
        OwnContentScreenState content;
        content.open(energy);
        m_server->settle();
        // Another colleague sent it back, and its instructor has written and sent it again.
        m_server->database().run("update courses set chapters = '[]' where id = ?", {energy});
        const auto approve = [] {
            decisions().approve(energy);
            QTRY_VERIFY(!decisions().property("busy").toStringList().contains(energy));
        };
        // The first approval is refused because the chapters differ from those that were read. The
        // second goes through without opening the content again, so a refusal doesn't block the
        // course for good.
        approve();
        QVERIFY2(snackBars().current().text.contains("Contenido: otro"), qPrintable(snackBars().current().text));
        QCOMPARE(shared<CoursesStore>().find(energy)->approvalStatus, "pending_review");
        approve();
        QCOMPARE(shared<CoursesStore>().find(energy)->approvalStatus, "approved");
    }

    void whatIsOnSaleIsWithdrawnWithItsRejection()
    {
        // This runs before enter(), so the coordinator's stores load the course as approved and on
        // sale. The next statement changes it behind them.
        m_server->database().run("update courses set approval_status = 'approved', in_catalog = true, is_published = true, "
                                 "store_visible = true where id = ?",
            {energy});
        enter("coordinacion");
        m_server->database().run("update courses set is_published = false where id = ?", {energy});
        decisions().sendBack(energy, "Falta una evaluación."); // the question said that it is on sale
        QTRY_VERIFY(decisions().asked().failure().contains("Publicado: no"));
        m_server->database().run("update courses set is_published = true where id = ?", {energy});
        // Waits until the store has heard that the course is published again. Sending back earlier
        // could still rest on the unpublished state and be refused like the first time.
        QTRY_VERIFY(CourseDecisions::isPublished(energy));
        decisions().sendBack(energy, "Falta una evaluación.");
        QTRY_COMPARE(shared<CoursesStore>().find(energy)->approvalStatus, "changes_requested");
        // The sum is 0 only if both flags are off, so one query covers both.
        QCOMPARE(
            m_server->database().value("select is_published + store_visible from courses where id = ?", {energy}).toInt(), 0);
    }

    void aDraftReachesStudentsOnceApproved()
    {
        // The draft keeps its id when it is rejected, mended and sent again, so the second review
        // opens it with the same one.
        const QString draft = draftOf(analysis);
        enter("coordinacion");
        {
            DraftReviewScreenState review;
            review.open(draft);
            QTRY_VERIFY(review.reading().loaded);
            QCOMPARE(review.cardChanges().size(), 1);
            // "Corto." has 6 characters, fewer than the 10 required, so it is refused with a
            // message. The spy is created after that, and the one decision it counts is the longer
            // feedback's.
            review.reject("Corto.");
            QTRY_COMPARE(review.deciding().failure(), "El feedback debe tener al menos 10 caracteres.");
            QSignalSpy decided(&review, &DraftReviewScreenState::decided);
            review.reject("Sumá un ejemplo al informe.");
            QTRY_COMPARE(decided.size(), 1);
        }
        enter("paula.gimenez");
        mend("Con un ejemplo");

        enter("coordinacion");
        DraftReviewScreenState review;
        review.open(draft);
        QTRY_VERIFY(review.reading().loaded);
        // Sent again while this is on screen.
        m_server->database().run("update course_drafts set name = 'Otro nombre' where id = ?", {draft});
        // The approval concerns the draft as it was loaded, before the name changed. Instead of
        // deciding, the review reads the draft anew, sets "renewed" and shows the new name among
        // the changes, while students still get the old title.
        QSignalSpy decided(&review, &DraftReviewScreenState::decided);
        review.approve();
        QTRY_VERIFY(review.property("renewed").toBool() && !review.deciding().busy);
        QCOMPARE(review.cardChanges().value(0).after, "Otro nombre");
        QCOMPARE(titleFor("estudiante"), "Preguntas que los datos pueden contestar");
        // titleFor() left the student signed in, so the coordinator has to enter again before
        // approving. The review object has lived through both changes of person.
        enter("coordinacion");
        review.approve();
        QTRY_COMPARE(decided.size(), 1);
        QCOMPARE(titleFor("estudiante"), "Con un ejemplo");
    }

    void whatAFixedCoursePromisedIsntApproved()
    {
        m_server->database().run("update courses set content_model = 'fixed' where id = ?", {analysis});
        enter("coordinacion");
        DraftReviewScreenState review;
        // With the content model "fixed", a draft whose steps differ from the course's meets an
        // obstacle. The text of the obstacle is left open here; it only has to be there.
        review.open(draftOf(analysis));
        QTRY_VERIFY(review.reading().loaded);
        QVERIFY(!review.obstacle().isEmpty()); // it has a step more
        // Inside the subquery "chapters" is the column of courses, so the draft becomes a copy of
        // the course's own chapters with one title changed. A new title is no obstacle, as the
        // steps stay the same.
        m_server->database().run("update course_drafts set chapters = (select json_set(chapters, '$[0].steps[0].title', 'Otro') "
                                 "from courses where id = course_id) where course_id = ?",
            {analysis});
        review.reload();
        QTRY_COMPARE(review.obstacle(), "");
    }

    void aColleagueWasFaster()
    {
        enter("coordinacion");
        PendingDraftsScreenState list;
        QTRY_VERIFY(list.reading().loaded);
        const QStringList waiting = names(list);
        QCOMPARE(waiting.size(), 3);
        QCOMPARE(waiting[0], "Documentación de obra"); // the oldest

        // next() is a position in the list. With three drafts and the second one opened it is 1;
        // once that one is gone, the former third has moved up to 1, so the number is the same but
        // means another draft.
        list.open(static_cast<Rows<PendingDraft> *>(list.drafts())->all()[1]);
        QCOMPARE(list.next(), 1);
        DraftReviewScreenState review;
        review.open(draftOf(analysis));
        QTRY_VERIFY(review.reading().loaded);
        m_server->database().run("update course_drafts set status = 'approved' where id = ?", {draftOf(analysis)});
        QSignalSpy decided(&review, &DraftReviewScreenState::decided);
        review.approve();
        // The review counts as decided although somebody else did it, so whoever listens to the
        // signal can move on. The message tells that this approval wasn't the one that counted.
        QTRY_COMPARE(decided.size(), 1);
        QCOMPARE(snackBars().current().text, "El borrador ya no está en revisión.");
        QTRY_COMPARE(names(list).size(), 2);
        QCOMPARE(list.next(), 1); // the one behind it
    }

    void whatCouldNotBeReadIsToldApart()
    {
        enter("coordinacion");
        // Only the reading of the course fails, so the draft still loads. The review must then say
        // that the material isn't known, which is different from a course without material. The
        // later reload() succeeds because the disturbance has been used up.
        m_server->disturb({{"call", "rest/courses"}, {"fail", QJsonObject{{"status", 403}}}});
        DraftReviewScreenState review;
        review.open(draftOf(analysis));
        QTRY_VERIFY(review.reading().loaded);
        QVERIFY(review.property("course").value<Course>().id.isEmpty());
        QVERIFY(!review.isMaterialKnown());
        review.reload();
        QTRY_VERIFY(review.isMaterialKnown());

        m_server->disturb({{"call", "rpc/course_active_students"}, {"drop", true}});
        CourseCount students;
        students.setCourseId(analysis);
        // The failure has to be seen before the number, as the count asks again by itself and the
        // failed state passes.
        QTRY_VERIFY(students.isFailed());
        QTRY_VERIFY(students.property("number").toInt() > 0); // asked for again
    }

    void eachInstitutionAnswersItsOwnOffers()
    {
        const QString other = "b0000000-0000-4000-8000-000000000002";
        // Both statements run before enter(), so the stores start with the second membership and
        // with one of the two offers moved to that institution.
        m_server->database().run("insert into organization_members (organization_id, user_id, role, is_active, joined_at) "
                                 "select ?, id, 'coordinator', true, now() from profiles where email = 'coordinacion@demo.test'",
            {other});
        m_server->database().run(
            "update course_agreements set organization_id = ? where course_id = 'c0000000-0000-4000-8000-000000000010'", {other});
        enter("coordinacion");
        QCOMPARE(shared<InstitutionContextStore>().current().id, institute);
        ExternalContentScreenState content;
        // The store holds the pending offers of both institutions, 2 in all; the screen counts the
        // 1 that is made to the current institution.
        QTRY_COMPARE(std::ranges::count(shared<CourseAgreementsStore>().all(), "pending", &CourseAgreement::status), 2);
        QCOMPARE(content.offerCount(), 1);
    }

    void aLoanEndsOnceNobodyStudiesIt()
    {
        const QString offered = "c0000000-0000-4000-8000-000000000010";
        enter("coordinacion");
        ExternalContentScreenState content;
        QTRY_COMPARE(content.offerCount(), 2);
        const QString offer =
            m_server->database().value("select id from course_agreements where course_id = ?", {offered}).toString();
        const int loans = content.loanCount();
        const int folders = wait(countSyncedFolders(offered));
        // accept() takes the number of synced folders that the person was shown. One more than the
        // server counts makes it refuse and tell the real number, and the offer stays open for the
        // second try.
        decisions().accept(offer, folders + 1); // the instructor has added some
        QTRY_VERIFY(snackBars().current().text.contains("Carpetas sincronizadas que usa: " + QString::number(folders)));
        QTRY_VERIFY(!decisions().property("busy").toStringList().contains(offer));
        m_server->disturb({{"call", "rpc/accept_course_agreement"}, {"lose", true}});
        decisions().accept(offer, folders);
        QTRY_COMPARE(content.loanCount(), loans + 1);
        QCOMPARE(content.offerCount(), 1);
        decisions().approve(offered);
        QTRY_COMPARE(shared<CoursesStore>().find(offered)->approvalStatus, "approved");

        // One approved enrolment is enough to keep the loan. It is added after the course was
        // accepted and approved, so endLoan() meets a student who has access.
        m_server->database().run("insert into course_enrollments (user_id, course_id, organization_id, status) "
                                 "values ('a0000000-0000-4000-8000-000000000001', ?, ?, 'approved')",
            {offered, institute});
        QSignalSpy kept(&decisions(), &CourseDecisions::loanKept);
        // The refusal comes as the signal loanKept with its reason, not as a failure. The part
        // before the first comma has the number of students, and the loan count stays the same.
        decisions().endLoan(offered);
        QTRY_COMPARE(kept.size(), 1);
        QCOMPARE(kept[0][0].toString().section(',', 0, 0), "1 alumno tiene acceso vigente al curso");
        QCOMPARE(content.loanCount(), loans + 1);

        m_server->database().run("delete from course_enrollments where course_id = ?", {offered});
        // With the enrolment deleted the loan can end. The disturbed call must still come out
        // without a failure, with the count back at its first value.
        m_server->disturb({{"call", "rpc/end_loaned_course"}, {"lose", true}});
        decisions().endLoan(offered);
        QTRY_VERIFY(!decisions().asked().busy);
        QCOMPARE(decisions().asked().failure(), QString());
        QTRY_COMPARE(content.loanCount(), loans);
        QCOMPARE(m_server->database().value("select origin from courses where id = ?", {offered}), "personal_draft");
    }

    void anOfferThatWasTakenBackIsNotAccepted()
    {
        enter("coordinacion");
        // Takes whichever pending offer comes first. Once it is revoked, the same query further
        // down finds the other one.
        const QString offer = m_server->database().value("select id from course_agreements where status = 'pending'").toString();
        m_server->database().run("update course_agreements set status = 'revoked' where id = ?", {offer});
        decisions().accept(offer, 0);
        QTRY_VERIFY(snackBars().current().text.startsWith("No se pudo aceptar la propuesta: La propuesta ya no está pendiente"));
        decisions().decline(offer);
        QTRY_VERIFY(decisions().asked().failure().startsWith("La propuesta ya no está pendiente"));
        decisions().decline(m_server->database().value("select id from course_agreements where status = 'pending'").toString());
        // Exactly one notification: the decline that was refused must not have written any.
        QTRY_COMPARE(m_server->database().value("select count(*) from notifications where type = 'draft_rejected'").toInt(), 1);
    }

    void theInstitutionMakesAndDeletesItsCourses()
    {
        enter("coordinacion");
        OwnContentScreenState content;
        QTRY_VERIFY(content.staffReading().loaded);
        QStringList staff;
        for (const StaffOption &person : content.property("staff").value<QList<StaffOption>>())
            staff.append(person.label);
        QVERIFY(staff.contains("Martín Acosta (instructor@demo.test)") &&
            staff.contains("Carolina Benítez (coordinacion@demo.test)"));
        QVERIFY(!staff.contains("Gabriela Ríos (administracion@demo.test)")); // she doesn't teach

        // The id exists before the course does, so the refused attempt and the next one use the
        // same.
        const QString course = content.newId(), martin = "a0000000-0000-4000-8000-000000000002";
        // With its blanks the title has 4 characters, but only the 2 of "Ab" count, which is below
        // the minimum of 3.
        content.create(course, " Ab ", "", "", "fixed");
        QTRY_COMPARE(content.creating().failure(), "El título debe tener al menos 3 caracteres.");
        QSignalSpy created(&content, &OwnContentScreenState::created);
        content.create(course, "Acústica", "", "", "fixed");
        QTRY_COMPARE(created.size(), 1);
        QTRY_VERIFY(shared<CoursesStore>().find(course));

        // The new instructor shows in the store at once, before the server answers. When the
        // server refuses, the store has to go back to nobody.
        m_server->disturb({{"call", "rest/courses"}, {"fail", QJsonObject{{"status", 403}}}});
        decisions().assign(course, martin);
        QCOMPARE(shared<CoursesStore>().find(course)->assignedInstructorId, martin); // at once
        QTRY_COMPARE(shared<CoursesStore>().find(course)->assignedInstructorId, "");
        QTRY_VERIFY(!decisions().property("busy").toStringList().contains(course));
        decisions().assign(course, martin);
        QTRY_COMPARE(m_server->database().value("select assigned_instructor_id from courses where id = ?", {course}), martin);
        QTRY_VERIFY(!decisions().property("busy").toStringList().contains(course));
        const QString paula = m_server->database().value("select id from profiles where full_name like 'Paula%'").toString();
        m_server->database().run("update courses set assigned_instructor_id = ? where id = ?", {paula, course});
        // Messages may wait behind one another, so the loop closes them until none is left. Then
        // current() below can only be the message of the next decision.
        while (snackBars().showing())
            snackBars().close();
        // Removing the instructor is meant for the one the store still shows. Somebody else has
        // been assigned meanwhile, so nothing is removed and the store takes over the newer
        // assignment.
        decisions().assign(course, ""); // for martin alone
        QTRY_COMPARE(shared<CoursesStore>().find(course)->assignedInstructorId, paula);
        QTRY_VERIFY(snackBars().current().text.contains("Instructor: otra persona"));
        QCOMPARE(m_server->database().value("select assigned_instructor_id from courses where id = ?", {course}), paula);

        // consider() looks up what a deletion would cost before it is asked for; here the answer
        // warns of money to give back.
        decisions().consider(analysis);
        QTRY_VERIFY(decisions().property("lostOrders").toString().contains("vas a tener que devolver"));
        decisions().remove(analysis); // somebody's payment for it waits
        QTRY_VERIFY(decisions().asked().failure().contains("Órdenes"));
        QTRY_VERIFY(!decisions().property("busy").toStringList().contains(analysis));
        m_server->database().run("update orders set status = 'cancelled' where status <> 'paid'");
        // ?1 is numbered so that a single bound value serves in each place it appears. The
        // fragment picks one program of the institution that has the course.
        const QByteArray program = "(select id from programs where organization_id = "
                                   "(select organization_id from courses where id = ?1) limit 1)";
        m_server->database().run(
            "insert or ignore into program_courses (program_id, course_id) values (" + program + ", ?1)", {analysis});
        // Turns a cancelled order into a reported payment that names no course, just a program
        // containing it. Deleting the course must be refused for this as well.
        m_server->database().run("update orders set status = 'payment_reported', course_id = null, program_id = " + program +
                " where id = (select id from orders where status = 'cancelled' limit 1)",
            {analysis});
        decisions().remove(analysis); // or for a program that has it
        QTRY_VERIFY(decisions().asked().failure().contains("Órdenes"));
        QTRY_VERIFY(!decisions().property("busy").toStringList().contains(analysis));
        m_server->database().run("update orders set status = 'cancelled' where status <> 'paid'");
        decisions().remove(analysis);
        QTRY_VERIFY(decisions().asked().failure().startsWith("No se puede eliminar: "));
        QTRY_VERIFY(!decisions().property("busy").toStringList().contains(course));
        // The access starts nine days from now, so nobody is studying yet, but the place is
        // reserved and the course can't go.
        m_server->database().run("insert into course_enrollments (course_id, user_id, organization_id, status, starts_at) "
                                 "select id, ?, organization_id, 'approved', now('+9 days') from courses where id = ?",
            {paula, course});
        decisions().remove(course); // she has paid, and enters later
        QTRY_VERIFY(decisions().asked().failure().contains("reservado"));
        QTRY_VERIFY(!decisions().property("busy").toStringList().contains(course));
        m_server->database().run(
            "update course_enrollments set status = 'suspended', starts_at = null where course_id = ?", {course});
        decisions().remove(course); // she is paused, and may come back
        QTRY_VERIFY(!decisions().property("busy").toStringList().contains(course));
        QVERIFY(decisions().asked().failure().contains("en pausa"));
        m_server->database().run("delete from course_enrollments where course_id = ?", {course});
        m_server->disturb({{"call", "rpc/hard_delete_course"}, {"lose", true}});
        decisions().remove(course);
        QTRY_VERIFY(!decisions().asked().busy);
        QCOMPARE(decisions().asked().failure(), QString());
        QVERIFY(!shared<CoursesStore>().find(course));
    }

private:
    // The tests read results in two places: approve(), accept() and assign() tell theirs in the
    // snack bar, while sendBack(), decline(), endLoan() and remove() leave theirs in asked().
    static CourseDecisions &decisions() { return shared<CourseDecisions>(); }

    void enter(const QString &person)
    {
        // The stores of the person before are stopped while that session still stands, and the new
        // ones are started after signing in because they need the new user's id.
        stopUserStores();
        signIn(person + "@demo.test");
        startOwnStores(backend().currentUserId());
        startTeachingStores(backend().currentUserId());
        QTRY_VERIFY(shared<CoursesStore>().reading().loaded && shared<CourseDraftsStore>().reading().loaded);
        QTRY_VERIFY(m_server->realtime().isFollowed("courses"));
        // Without waiting for this second reading it could run into the first lines of a test,
        // replace what they look at, or take a disturbance of rest/courses meant for the test's
        // own call.
        m_server->settle(); // the courses are read again once they are followed and the institutions are known
        QTRY_VERIFY(!shared<CoursesStore>().reading().busy);
    }

    QString draftOf(const QString &course)
    {
        return m_server->database().value("select id from course_drafts where course_id = ?", {course}).toString();
    }

    /// Gives the first step another title, and sends the draft.
    static void mend(const QString &title)
    {
        // Needs an instructor signed in who may edit the course. Entry 1 of the flat content is
        // the first chapter's first step, whose title titleFor() reads, and saving comes first so
        // that the draft sent has the new title.
        CourseDocument document(analysis);
        document.reload();
        QTRY_VERIFY(document.isEditable());
        document.change(withFields(document.content(), document.content()[1].id, {{"title", title}}));
        wait(document.save());
        wait(document.sendForReview());
    }

    QString titleFor(const QString &person)
    {
        // Reads the course as that person gets it from the backend, not from a store. The person
        // stays signed in afterwards, so the caller has to enter() again to go on as somebody
        // else.
        enter(person);
        const QJsonObject course = wait(backend().from("courses").select("chapters").eq("id", analysis).row());
        return course["chapters"][0]["steps"][0]["title"].toString();
    }

    static QStringList names(PendingDraftsScreenState &list)
    {
        QStringList names;
        for (const PendingDraft &draft : static_cast<Rows<PendingDraft> *>(list.drafts())->all())
            names.append(draft.courseName);
        return names;
    }

    // Optional so that it can be destroyed and rebuilt around each test; it is set from init() to
    // cleanup().
    std::optional<TestBackend> m_server;
};

QTEST_MAIN(ReviewTest)
#include "review_test.moc"
