/*
 * Drives the state objects behind an instructor's grading pages, without their screens, against a
 * test backend whose database the tests also read and change directly. open() fills m_work with an
 * assignment's students and m_review with one hand-in; a test then sets properties on
 * correction(), asks for a decision and watches status() and failure(). Changes made by SQL play
 * somebody else's part, and disturb() breaks a named call, which brings about conflicts, lost
 * answers and retries. The data-driven tests at the start only check parsing, lateness and the
 * default scale.
 */
#include "coursesstore.h"
#include "fakeoutside.h"
#include "institutioncontextstore.h"
#include "instructorassignmentsscreen.h"
#include "notificationsstore.h"
#include "samplegradesscreen.h"
#include "snackbars.h"
#include "states.h"
#include "studentworkpage.h"
#include "submissionreview.h"
#include "testbackend.h"
#include "userstores.h"

static const QString house = "c0000000-0000-4000-8000-000000000001"; // graded by results
static const QString bathroom = "c0000000-0000-4000-8000-000000000005"; // graded from 0 to 100

// Qt Test calls init() before and cleanup() after each test function, and again for each data row,
// so a test can't count on what another one left in m_server.
class GradingTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void studentsStandInTheirState_data()
    {
        QTest::addColumn<QJsonObject>("row");
        QTest::addColumn<QString>("text");
        QTest::addColumn<QList<bool>>("passes"); // waiting, not handed in, resolved
        // The status serves as the name of the data row too, so a failure names the status it is
        // about.
        const auto row = [](const char *status, const char *text, const QList<bool> &passes) {
            QTest::newRow(status) << QJsonObject{{"submission_id", "s"}, {"status", status}} << QString(text) << passes;
        };
        // A student without any submission gives an empty row, and has to stand exactly where one
        // with a mere draft stands.
        QTest::newRow("nothing") << QJsonObject() << "Sin entregar" << QList{false, true, false};
        row("draft", "Sin entregar", {false, true, false});
        row("submitted", "Para admitir", {true, false, false});
        row("in_review", "Para calificar", {true, false, false});
        row("approved", "Aprobado", {false, false, true});
        row("failed", "Desaprobado", {false, false, true});
        row("needs_correction", "A corregir", {false, false, true});
        row("not_accepted", "No aceptado", {false, false, true});
        // An unknown status reads as not handed in, yet passes only as resolved: it turns up
        // neither among those waiting for the instructor nor among those still owing their work.
        row("newer_than_this_program", "Sin entregar", {false, false, true});
    }

    void studentsStandInTheirState()
    {
        QFETCH(QJsonObject, row);
        const StudentWork work = parseStudentWork(row, {});
        QTEST(stateOf("correction", work.state()).text, "text");
        const QList passes{
            work.passes(StudentWork::Waiting), work.passes(StudentWork::NotHandedIn), work.passes(StudentWork::Resolved)};
        QTEST(passes, "passes");
        // All lets everybody through, the unknown status included, so no student can drop out of
        // the full list.
        QVERIFY(work.passes(StudentWork::All));
    }

    void aHandInIsLateAfterItsLimit_data()
    {
        QTest::addColumn<QJsonObject>("assignment");
        QTest::addColumn<QString>("start");
        QTest::addColumn<QString>("handedIn");
        QTest::addColumn<bool>("late");
        const QJsonObject date{{"due_mode", "date"}, {"due_date", "2027-03-10T12:00:00Z"}};
        // Nine days counted from an access that starts on 1 March at 12:00 UTC end on 10 March at
        // 12:00 UTC, the same moment as the fixed date above. The two kinds of limit can thus be
        // tried with the same hand-in times.
        const QJsonObject access{{"due_mode", "access_time"}, {"due_days_after_access", 9.0}};
        // The limit itself is still in time; one millisecond more, in the next row, is late.
        QTest::newRow("at the limit") << date << "" << "2027-03-10T12:00:00Z" << false;
        QTest::newRow("a moment later") << date << "" << "2027-03-10T12:00:00.001Z" << true;
        // 09:30 at three hours behind UTC is 12:30 UTC, half an hour late. Comparing the clock
        // times without their offsets would let it pass.
        QTest::newRow("elsewhere in the world") << date << "" << "2027-03-10T09:30:00-03:00" << true;
        // Midnight in the local time zone, so the row holds wherever the test runs. A limit at
        // local midnight stands for the whole day: 80,000 seconds later it is 22:13:20 on an
        // ordinary day, and the hand-in is still in time.
        const QDateTime day({2027, 3, 10}, {0, 0});
        const QJsonObject wholeDay{{"due_mode", "date"}, {"due_date", day.toUTC().toString(Qt::ISODate)}};
        QTest::newRow("on a day without a time") << wholeDay << "" << day.addSecs(80'000).toUTC().toString(Qt::ISODate) << false;
        QTest::newRow("days of access") << access << "2027-03-01T12:00:00Z" << "2027-03-10T12:00:00Z" << false;
        QTest::newRow("one more") << access << "2027-03-01T12:00:00Z" << "2027-03-10T12:00:01Z" << true;
        // Days after access can't be counted without a start, so there is no limit yet and nothing
        // is late.
        QTest::newRow("no access yet") << access << "" << "2027-03-30T12:00:00Z" << false;
        // The date alone sets no limit: without a due_mode it is ignored, though the hand-in comes
        // twenty days after it.
        QTest::newRow("no limit") << QJsonObject{{"due_date", "2027-03-10T12:00:00Z"}} << "" << "2027-03-30T12:00:00Z" << false;
        QTest::newRow("not handed in") << date << "" << "" << false;
    }

    void aHandInIsLateAfterItsLimit()
    {
        QFETCH(QJsonObject, assignment);
        QFETCH(QString, start);
        QFETCH(QString, handedIn);
        // An empty submitted_at or access_starts_at stands for a time that isn't there, which is
        // how the rows without access or without a hand-in reach the parser.
        const QJsonObject row{{"submission_id", "s"}, {"submitted_at", handedIn}, {"access_starts_at", start}};
        QTEST(parseStudentWork(row, parseInboxAssignment(assignment)).isLate(), "late");
    }

    void aTypedGradeLeadsToAResult_data()
    {
        QTest::addColumn<QString>("result");
        QTest::newRow("80") << "approved";
        QTest::newRow("79.9") << "needs_correction";
        // A decimal comma counts like a point, and blanks around the number, as in the next row,
        // don't matter.
        QTest::newRow("79,9") << "needs_correction";
        QTest::newRow(" 40 ") << "needs_correction";
        QTest::newRow("39") << "failed";
        // Outside 0 to 100, or no number at all: no result rather than a failing one. "nan" is
        // worth its own row, because Qt's number parsing accepts it and its comparisons with both
        // bounds are false.
        for (const char *none : {"101", "-1", "", "nan"})
            QTest::newRow(none) << "";
    }

    // The name of the data row is itself the typed text. A default GradingScale approves from 80,
    // as 79.9 no longer does, and fails 39 while 40 may still be corrected.
    void aTypedGradeLeadsToAResult() { QTEST(GradingScale().resultOfTyped(QTest::currentDataTag()), "result"); }

    void init()
    {
        m_server.emplace();
        signIn("instructor@demo.test");
    }

    // Goes against the order of creation: the review and the list are gone before the backend they
    // talk to.
    void cleanup()
    {
        m_review.reset();
        m_work.reset();
        m_server.reset();
    }

    void oneHandInIsGraded()
    {
        open(bathroom, "submitted");
        // Taken before anything is decided, to be compared with the count after the grade is
        // saved.
        const int waiting = m_work->counts()[StudentWork::Waiting];
        QTRY_COMPARE(m_review->files().size(), 1);

        correction().accept();
        QTRY_COMPARE(status(), "in_review");
        correction().setProperty("notes", " Muy claro. ");
        // The scale is the one the page has read for this course. No grade has been typed yet, and
        // this is refused at once, without waiting for an answer.
        correction().saveGrade(m_work->property("scale").value<GradingScale>());
        QCOMPARE(correction().deciding().failure(), "Ingresá la nota.");
        correction().setProperty("grade", "101");
        correction().saveGrade({.numeric = true});
        QTRY_COMPARE(correction().deciding().failure(), "La nota tiene que estar entre 0 y 100.");
        // 70.5 is approved by this course's scale, whereas the default one asks for 80. An
        // approval here therefore shows that the course's own limits were used.
        correction().setProperty("grade", "70.5");
        correction().saveGrade(m_work->property("scale").value<GradingScale>());
        QTRY_COMPARE(status(), "approved");
        // Once saved, nothing typed is left over that would have to be kept.
        QCOMPARE(correction().typed(), QJsonObject());
        QCOMPARE(snackBars().current().text, "Calificado: Aprobado.");

        // The list knows at once, and the student too.
        QCOMPARE(m_work->counts()[StudentWork::Waiting], waiting - 1);
        // takeNext() gives the row of another student who is still waiting, and gives it once:
        // asked again, it returns -1.
        const auto next = m_work->students()->index(m_work->takeNext(), 0).data(Qt::UserRole).value<StudentWork>();
        QVERIFY(next.isWaiting());
        QVERIFY(next.id != correction().work().id);
        QCOMPARE(m_work->takeNext(), -1);
        // The id of a StudentWork is the student's user id, which is why it finds the notification
        // addressed to them. The grade has to arrive there as the number 70.5, whatever way it is
        // written on the page.
        QCOMPARE(m_server->database()
                     .value("select payload ->> 'grade' from notifications where type = 'assignment_graded' and user_id = ?",
                         {correction().work().id})
                     .toDouble(),
            70.5);
        // Both pages read again after the decision. Only then do the next lines speak of what the
        // server stored: the notes without their outer blanks, and the grade written with a comma.
        QTRY_VERIFY(!m_review->reading().busy && !m_work->reading().busy);
        QCOMPARE(correction().work().submission.reviewNotes, "Muy claro.");
        QCOMPARE(correction().work().submission.gradeText(), "70,5");
    }

    void aHandInIsSentBackWithAReason()
    {
        open(house, "submitted");
        // The reason "other" explains nothing by itself, so it needs a text, and blanks don't
        // count as one.
        correction().setProperty("reason", "other");
        correction().setProperty("reasonNotes", "  ");
        correction().giveBack();
        QCOMPARE(correction().deciding().failure(), "Contá por qué no se acepta la entrega.");
        correction().setProperty("reasonNotes", "Es de otro curso.");
        correction().giveBack();
        QTRY_COMPARE(status(), "not_accepted");
        QCOMPARE(correction().work().submission.returnedReason(), "Es de otro curso.");
    }

    void somebodyElseWasFaster()
    {
        open(house, "in_review");
        // The page isn't told of this: it still shows "in_review" when the grade is sent, and
        // learns of the conflict from the answer.
        decideElsewhere("failed", "Fuera de tema.");
        correction().setProperty("result", "approved");
        correction().setProperty("notes", "Dos párrafos de observaciones.");
        correction().saveGrade({});
        QTRY_VERIFY(!correction().deciding().failure().isEmpty());
        // The other decision stands, with its own notes. What was typed here isn't lost but moves
        // to leftOver(), where the instructor can still get at it.
        QCOMPARE(status(), "failed");
        QCOMPARE(correction().work().submission.reviewNotes, "Fuera de tema.");
        QCOMPARE(correction().leftOver(), "Dos párrafos de observaciones.");
    }

    void itCameBackAndWasHandedInAgainMeanwhile()
    {
        open(house, "submitted");
        decideElsewhere("not_accepted", "");
        // A new attempt is a row of its own with the next attempt_number. The page is still on the
        // older one, and giving back must not reach the newer.
        m_server->database().run(
            "insert into assignment_submissions (assignment_id, user_id, attempt_number, status) "
            "select assignment_id, user_id, attempt_number + 1, 'submitted' from assignment_submissions where id = ?",
            {correction().work().submission.id});
        correction().giveBack();
        QTRY_VERIFY(!correction().deciding().busy);
        QVERIFY(!correction().deciding().failure().isEmpty());
        QCOMPARE(status(), "not_accepted"); // nothing more to decide about this one
    }

    void aGradeIsAboutWhatThePageShowed()
    {
        open(bathroom, "in_review");
        // The page has to know both the files and the scale before they change, or there would be
        // nothing to compare the later state with.
        QTRY_VERIFY(m_review->reading().loaded && m_work->briefReading().loaded);
        const auto save = [this] {
            correction().saveGrade(m_work->property("scale").value<GradingScale>());
            waitUntil([this] { return !correction().deciding().busy; });
            return correction().deciding().failure();
        };
        // 85 is judged by two different scales in this test: after the next line the course
        // approves from 90 only.
        correction().setProperty("grade", "85");
        m_server->database().run("update course_assignment_settings set pass_min = 90 where course_id = ?", {bathroom});
        m_server->database().run(
            "insert into org_storage_files (instructor_id, course_id, file_type, assignment_key, original_name) "
            "values (?, ?, 'assignment', ?, 'segunda parte.pdf')",
            {correction().work().id, bathroom, correction().work().submission.id});
        // The save is refused and names both changes, so the instructor decides again knowing
        // them. Nothing is stored yet.
        const QString said = save();
        QVERIFY2(said.contains("Escala del curso: 90+ aprueba") && said.contains("segunda parte.pdf"), qPrintable(said));
        QCOMPARE(status(), "in_review");
        m_server->database().run("delete from org_storage_files where original_name = 'segunda parte.pdf'");
        // The new scale was already told and isn't repeated; only the file that has gone since
        // holds up this save.
        const QString saidThen = save();
        QVERIFY2(saidThen.contains("segunda parte.pdf (ya no está)") && !saidThen.contains("Escala"), qPrintable(saidThen));
        QCOMPARE(save(), QString()); // it is on the page by now
        // 85 is below the new 90, so the grade that was typed first now leads to a correction
        // instead of an approval.
        QCOMPARE(status(), "needs_correction");
    }

    void whatIsHandedInMeanwhileShows()
    {
        open(house, "submitted");
        shared<NotificationsStore>().start(backend().currentUserId());
        QTRY_VERIFY(shared<NotificationsStore>().ready());
        const int waiting = m_work->counts()[StudentWork::Waiting];
        // This opens the same assignment again with a new m_work, on a hand-in that isn't waiting.
        // The count taken above still serves as the starting point, since nothing was decided in
        // between.
        open(house, "needs_correction");
        decideElsewhere("submitted", "");
        // No reload is called here: the list has to catch up by itself once the notification
        // arrives.
        m_server->database().run(
            "insert into notifications (user_id, type, title) values (?, 'assignment_submitted', 'Trabajo para corregir')",
            {backend().currentUserId()});
        QTRY_COMPARE(m_work->counts()[StudentWork::Waiting], waiting + 1);
    }

    void onlyTheAnswerGotLost()
    {
        open(house, "in_review");
        // Storing the very same decision by hand and dropping the call looks to the page as if the
        // server had saved it and only the answer went astray.
        decideElsewhere("approved", "Bien.");
        m_server->disturb({{"call", "rpc/grade_assignment"}, {"drop", true}});
        correction().setProperty("result", "approved");
        correction().setProperty("notes", "Bien.");
        correction().saveGrade({});
        QTRY_COMPARE(status(), "approved");
        QTRY_VERIFY(!correction().deciding().busy);
        // What is stored equals what was sent, so this counts as a success and not as somebody
        // else's decision, unlike in somebodyElseWasFaster().
        QCOMPARE(correction().deciding().failure(), "");
        QCOMPARE(correction().typed(), QJsonObject());
    }

    void whatIsTypedOutlivesTheConnectionAndTheProgram()
    {
        open(house, "in_review");
        // Copied now, because correction() goes through m_review, which is gone a few lines below.
        const QString submission = correction().work().submission.id;
        correction().setProperty("result", "needs_correction");
        correction().setProperty("notes", "Revisá las cotas.");
        m_server->disturb({{"call", "rpc/grade_assignment"}, {"drop", true}});
        correction().saveGrade({});
        // The save outlives its page: its failure is still reported in a snack bar, with the
        // student's name.
        m_review.reset(); // without waiting for the answer
        QTRY_VERIFY(snackBars().current().text.startsWith("No se pudo guardar la corrección de "));
        QCOMPARE(m_server->database().value("select status from assignment_submissions where id = ?", {submission}).toString(),
            "in_review");

        // The student's id is made up and only the submission's is real, yet the typed notes are
        // found again.
        const StudentWork work{.id = "student", .submission = {.id = submission}};
        // Asks for the shared Corrections anew at each call, since deleteSharedObjects() does away
        // with the one before.
        const auto typed = [&work] { return shared<Corrections>().of(house, work)->typed()["notes"].toString(); };
        m_work.reset();
        // Typed text has to be written out before the shared objects are deleted, which here
        // stands for the end of the program.
        wait(finishWritingUserStores());
        deleteSharedObjects();
        // Somebody else on the same computer must not see the notes; they come back only to the
        // instructor who typed them.
        signIn("coordinacion@demo.test");
        QCOMPARE(typed(), "");
        stopUserStores();
        signIn("instructor@demo.test");
        QCOMPARE(typed(), "Revisá las cotas.");
    }

    void aLargeCorrectionGoesOnWhereItBrokeOff()
    {
        FakeOutside outside;
        QTemporaryFile file("corrección-XXXXXX.pdf");
        // 21 << 20 is 22,020,096 bytes, or 21 MiB. An upload of this size ends with the
        // complete-upload call that is disturbed below, whereas the 2000 bytes of
        // aCorrectionThatArrivesLate() go through org-storage-upload.
        QVERIFY(file.open() && file.resize(21 << 20));
        outside.answers = {file.fileName()};
        open(house, "in_review");
        m_server->disturb({{"call", "functions/org-storage-complete-upload"}, {"drop", true}});
        QTRY_VERIFY(m_review->reading().loaded);
        correction().addFile();
        auto &uploads = *static_cast<Rows<CorrectionUpload> *>(correction().uploads());
        QTRY_VERIFY(uploads.rowCount() == 1 && uploads.all()[0].started);
        QCOMPARE(unkeptOfUserStores(), QStringList(correction().work().name)); // the program's end asks
        correction().setProperty("result", "approved");
        // A grade can't be saved while one of its files is still on its way; the refusal names the
        // file.
        correction().saveGrade({});
        QVERIFY(correction().deciding().failure().contains(uploads.all()[0].name()));
        QTRY_VERIFY(!uploads.all()[0].failure.isEmpty());
        m_review->reload();
        QTRY_VERIFY(!m_review->reading().busy);
        QCOMPARE(m_review->corrections().size(), 0); // it stands among those on their way
        correction().retryUpload(uploads.all()[0].id);
        QTRY_COMPARE(m_review->corrections().size(), 1);
        // The upload leaves the list of those on their way when it joins the corrections, and
        // there is one stored file, not one for each try.
        QCOMPARE(uploads.rowCount(), 0);
        const QByteArray stored = "select count(*) from org_storage_files where file_type = 'assignment_correction'";
        QCOMPARE(m_server->database().value(stored).toInt(), 1);

        m_review->removeCorrection(m_review->corrections()[0]);
        QTRY_COMPARE(m_review->corrections().size(), 0);
        QCOMPARE(m_server->database().value(stored).toInt(), 0);
    }

    // The upload's answer is lost, but the file turns up on the server after all. Trying again
    // must end with one stored file, and dropping the upload must take away the stored one too.
    void aCorrectionThatArrivesLate_data()
    {
        QTest::addColumn<bool>("dropped");
        QTest::addColumn<int>("stored");
        QTest::newRow("is sent again") << false << 1;
        QTest::newRow("is taken back") << true << 0;
    }
    void aCorrectionThatArrivesLate()
    {
        QFETCH(bool, dropped);
        FakeOutside outside;
        QTemporaryFile file("corrección-XXXXXX.pdf");
        QVERIFY(file.open() && file.resize(2000));
        outside.answers = {file.fileName()};
        open(house, "in_review");
        m_server->disturb({{"call", "functions/org-storage-upload"}, {"times", 1}, {"drop", true}});
        correction().addFile();
        auto &uploads = *static_cast<Rows<CorrectionUpload> *>(correction().uploads());
        QTRY_VERIFY(uploads.rowCount() == 1 && !uploads.all()[0].failure.isEmpty());
        // Plays the late arrival: same owner, hand-in, name and size as the failed upload, so it
        // can be recognised as that file.
        m_server->database().run(
            "insert into org_storage_files (instructor_id, file_type, assignment_key, original_name, size_bytes)"
            " values (?, 'assignment_correction', ?, ?, 2000)",
            {backend().currentUserId(), correction().work().submission.id, uploads.all()[0].name()});
        correction().setProperty("result", "needs_correction");
        correction().saveGrade({});
        QTRY_COMPARE(status(), "needs_correction"); // the file is one's own, and doesn't hold it up
        if (dropped)
            correction().dropUpload(uploads.all()[0].id);
        else
            correction().retryUpload(uploads.all()[0].id);
        QTRY_COMPARE(uploads.rowCount(), 0);
        QTEST(m_server->database()
                  .value("select count(*) from org_storage_files where file_type = 'assignment_correction'")
                  .toInt(),
            "stored");
    }

    void theScaleIsNeverGuessed()
    {
        // With the settings unreadable, the brief must count as not loaded instead of falling back
        // on some default scale. Reading it again then brings the numeric one.
        m_server->disturb({{"call", "rest/course_assignment_settings"}, {"fail", QJsonObject{{"status", 500}}}});
        open(bathroom, "in_review");
        QTRY_VERIFY(!m_work->briefReading().failure().isEmpty());
        QVERIFY(!m_work->briefReading().loaded);
        m_work->reloadBrief();
        QTRY_VERIFY(m_work->briefReading().loaded);
        QVERIFY(m_work->property("scale").value<GradingScale>().numeric);
    }

    void aCourseComesToItsNewInstructor()
    {
        signIn("paula.gimenez@demo.test");
        startTeachingStores(backend().currentUserId());
        InstructorAssignmentsScreenState state;
        QTRY_VERIFY(state.reading().loaded && shared<CoursesStore>().ready());
        const int before = state.courseCount();
        m_server->database().run(
            "update courses set assigned_instructor_id = ? where id = ?", {backend().currentUserId(), house});
        // The state isn't asked to reload: the course must appear by itself, through the stores
        // started above.
        QTRY_COMPARE(state.courseCount(), before + 1);
        stopUserStores();
    }

    void aCourseLostMeanwhileSaysNothingOfAHandIn()
    {
        open(house, "in_review");
        // Taking away both the creator and the assigned instructor leaves this user without any
        // claim to the course.
        m_server->database().run("update courses set (created_by, assigned_instructor_id) = (null, null) where id = ?", {house});
        QTRY_VERIFY(!m_review->reading().failure().isEmpty());
        // The failed reading leaves the status known from the list alone; it must not look as if
        // the hand-in had changed.
        QCOMPARE(status(), "in_review");
    }

    void theSamplesAreFilteredTogether()
    {
        // The institution's context belongs to the user signed in, so the stores are stopped
        // before the change and the new context is awaited before the state is made.
        const auto start = [](const char *email, const char *id) {
            stopUserStores();
            signIn(email);
            wait(shared<InstitutionContextStore>().start(id));
            return std::make_unique<SampleGradesScreenState>();
        };
        const auto state = start("coordinacion@demo.test", "a0000000-0000-4000-8000-000000000003");
        QCOMPARE(state->count(), 5);
        QCOMPARE(state->institutions().size(), 3);
        QCOMPARE(state->courses().size(), 5);
        state->setCourseId("ic_002");
        QCOMPARE(state->count(), 2);
        // An institution without the chosen course clears that choice. Kept together, the two
        // filters would match nothing; instead the institution's 3 samples show.
        state->setInstitutionId("inst_001"); // which doesn't have that course
        QCOMPARE(state->property("courseId"), "");
        QCOMPARE(state->count(), 3);
        QCOMPARE(state->courses().size(), 3);
        QCOMPARE(start("instructor@demo.test", "a0000000-0000-4000-8000-000000000002")->count(), 0);
    }

private:
    /// Opens the first hand-in of a course's first assignment that is in a state.
    void open(const QString &courseId, const QString &status)
    {
        m_work = std::make_unique<StudentWorkPageState>();
        for (const InboxCourse &course : wait(loadInbox())) {
            if (course.id == courseId)
                m_work->open(course, course.assignments[0]);
        }
        QTRY_VERIFY(m_work->reading().loaded);
        m_review = std::make_unique<SubmissionReviewState>();
        // The list has to be loaded by now, as the hand-in is looked for among its rows.
        // isHandedIn() is asked as well as the status.
        for (const StudentWork &work : static_cast<Rows<StudentWork> *>(m_work->students())->all()) {
            if (work.submission.status == status && work.isHandedIn())
                return m_review->open(courseId, work);
        }
        QFAIL("Nobody has such a hand-in");
    }

    Correction &correction() { return *m_review->correction(); }
    // The status as the page knows it, not as the database has it, which is why it is awaited
    // after a decision.
    QString status() { return correction().work().submission.status; }

    // Writes past the page and the server's own calls, to the hand-in open at the moment; open()
    // has to come first.
    void decideElsewhere(const char *status, const char *notes)
    {
        m_server->database().run("update assignment_submissions set status = ?, review_notes = ? where id = ?",
            {status, notes, correction().work().submission.id});
    }

    // Declared first and so destroyed last, in keeping with cleanup().
    std::optional<TestBackend> m_server;
    std::unique_ptr<StudentWorkPageState> m_work;
    std::unique_ptr<SubmissionReviewState> m_review;
};

QTEST_MAIN(GradingTest)
#include "grading_test.moc"
