/*
 * Takes a student's course work through upload, hand-in, return and approval against a test server
 * with its own database. Usually open() fetches the assignment and gets its state from the shared
 * HandIns, an action is started on that state, and said() waits for its end and takes the message
 * shown. Faults are set with disturb() before the action they are to hit, and some rows are
 * changed straight in the database to play another window or the storage. The signed-in person is
 * shared by everything here, so decide() switches to the instructor and back, and leaves no state
 * open.
 */
#include "assignmentsscreen.h"
#include "correction.h"
#include "courseprogress.h"
#include "coursework.h"
#include "fakeoutside.h"
#include "handins.h"
#include "homeshell.h"
#include "playerbridge.h"
#include "playerwindowchannel.h"
#include "snackbars.h"
#include "testbackend.h"
#include "userstores.h"

#include <QSignalSpy>
#include <QTemporaryDir>

static const QString modelling = "c0000000-0000-4000-8000-000000000001";
static const QString plans = "c0010303-0000-4000-8000-000000000000"; // behind a video that isn't done yet
static const QString details = "c0020202-0000-4000-8000-000000000000"; // came back for correction

class HandInTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        // The server has to be there before anybody can sign in to it.
        m_server.emplace();
        m_outside.emplace();
        signIn("estudiante@demo.test");
    }

    void cleanup()
    {
        // The state goes first, because its deleter calls the shared HandIns, which may still need
        // the server and the outside.
        m_state.reset();
        m_outside.reset();
        m_server.reset();
    }

    void showsWhatIsDueInAllCourses()
    {
        m_server->database().run("insert into assignment_submissions (assignment_id, user_id, attempt_number) "
                                 "select id, ?, 2 from assignments where step_id = ?",
            {backend().currentUserId(), details}); // the next attempt at what came back is begun
        AssignmentsScreenState state;
        QTRY_VERIFY(state.reading().loaded);
        const auto next = [&state] {
            QStringList titles;
            for (const Assignment &assignment : state.assignments()) {
                // Work that was handed in before counts even in a locked course; work not yet
                // handed in counts only where no lock is set.
                if (assignment.isToHandIn() && (assignment.wasHandedIn() || assignment.courseLock.isEmpty()))
                    titles.append(assignment.title);
            }
            // Sorted, so that the comparison doesn't depend on the order in which the assignments
            // come.
            titles.sort();
            return titles;
        };
        // A career still locks one course, where only what came back can be handed in, and another one opens later.
        const QStringList all{"Juego de planos", "Tres detalles constructivos", "Una pregunta, una tabla"};
        QCOMPARE(next(), all);
        // The locks may arrive after the assignments, so this waits instead of asking once.
        QTRY_VERIFY(state.choice()->locks(plans));

        // What can't be read again stays.
        m_server->disturb({{"call", "rest/assignment_submissions"}, {"drop", true}});
        state.reload();
        QTRY_VERIFY(!state.reading().failure().isEmpty());
        QCOMPARE(next(), all);
    }

    void aLargeFileBreaksOffAndGoesOn()
    {
        open(plans);
        QCOMPARE(m_state->material().size(), 1);
        m_state->startNewAttempt();
        QVERIFY(said().startsWith("Todavía no llegaste a este trabajo práctico"));
        // The video before it is done, but that isn't saved yet.
        m_server->disturb({{"call", "rest/step_progress"}, {"delay_ms", 200}});
        shared<CourseProgress>().stepCompleted(modelling, "c0010301-0000-4000-8000-000000000000");

        attach("plan.exe", 1);
        QCOMPARE(said(), "No se pueden subir programas.");
        // One megabyte above the limit named in the message.
        attach("obra.mov", 201);
        QCOMPARE(said(), "El archivo supera los 200 MB.");

        // In three parts.
        m_server->disturb({{"call", "functions/org-storage-complete-upload"}, {"drop", true}});
        attach("plan.pdf", 21);
        QVERIFY(said().startsWith("No se pudo subir el archivo."));
        QCOMPARE(m_state->upload().name(), "plan.pdf");
        QVERIFY(m_state->files().isEmpty());

        // It goes on from a screen that was opened anew, and while nobody looks.
        open(plans);
        // Holding the same call keeps the upload running for as long as the steps below need,
        // until calmDown().
        m_server->disturb({{"call", "functions/org-storage-complete-upload"}, {"hold", true}});
        m_state->resumeUpload();
        m_server->waitUntilDisturbed();
        QCOMPARE(unkeptOfUserStores(), QStringList{"Juego de planos"}); // the program's end asks
        // Closing the state must not stop the upload: the state opened next finds it still busy
        // and later gets the finished file.
        m_state.reset();
        open(plans);
        QVERIFY(m_state->isBusy());
        m_server->calmDown();
        QTRY_VERIFY(!m_state->isBusy());
        QCOMPARE(m_state->files().size(), 1);
        QVERIFY(m_state->files().first().isReady);
        QVERIFY(m_state->upload().name().isEmpty());
        QCOMPARE(m_server->database()
                     .value("select organization_id from org_storage_files where original_name = 'plan.pdf'")
                     .toString(),
            "b0000000-0000-4000-8000-000000000001");

        // The spy has to exist before submit(), or the one change would be missed.
        const QSignalSpy completed(&shared<CompletedSteps>(), &CompletedSteps::changed);
        m_state->submit();
        QCOMPARE(said(), "Enviaste tu entrega.");
        QCOMPARE(m_state->phase(), AssignmentSubmissionState::InReview);
        QCOMPARE(completed.size(), 1);
        const auto count = [this](const QByteArray &rows) { return m_server->database().value("select count(*) from " + rows); };
        // Handing in also completes the step: the patterns pick the student's id by its end and
        // the step of the plans by its beginning.
        QCOMPARE(count("step_progress where status = 'completed' and user_id like '%01' and step_id like 'c0010303%'"), 1);
        QCOMPARE(count("notifications where type = 'assignment_submitted' and body = 'Juego de planos'"), 1);

        // Too large to be shown as a picture.
        const QSignalSpy sent(&shared<PlayerWindowChannel>(), &PlayerWindowChannel::sent);
        PlayerBridge bridge;
        // The bridge takes the file's id under the key course_id.
        bridge.receive({{"action", "image_load"}, {"course_id", m_state->files().first().id}});
        QTRY_COMPARE(sent.size(), 1);
        QCOMPARE(sent.first().first().toJsonObject()["type"], "image_error");
    }

    // Resuming compares nothing by name alone: the file under the same path has grown from 21 to
    // 22 MB since the upload broke off, and what arrives must be the new one, 22 << 20 = 23068672
    // bytes.
    void aChangedFileStartsAnew()
    {
        open(details);
        m_state->startNewAttempt();
        // Read only to wait and to clear the message, so that the next said() can't take it for
        // its own.
        said();
        m_server->disturb({{"call", "functions/org-storage-complete-upload"}, {"drop", true}});
        attach("detalles.pdf", 21);
        said();
        // Overwrites the file at the same path with another size before the upload is resumed.
        attachable("detalles.pdf", 22);
        m_state->resumeUpload();
        QCOMPARE(said(), "Se completó la subida.");
        QCOMPARE(m_state->files().size(), 1);
        QCOMPARE(m_state->files().first().size, 22 << 20);
    }

    void whatBrokeOffIsLeftOut_data()
    {
        QTest::addColumn<bool>("forgotten");
        QTest::newRow("still there") << false;
        QTest::newRow("cleared away by the storage") << true;
    }

    void whatBrokeOffIsLeftOut()
    {
        open(details);
        // Attached without startNewAttempt(): adding a file to returned work is enough to begin
        // the next attempt.
        attach("uno.pdf", 1);
        said();
        m_server->disturb({{"call", "functions/org-storage-complete-upload"}, {"drop", true}});
        attach("dos.pdf", 21);
        said();
        QFETCH(bool, forgotten);
        // Here the server has lost its record of the upload while the client still remembers it;
        // the outcome must be the same in both cases.
        if (forgotten)
            m_server->database().run("delete from org_storage_files where original_name = 'dos.pdf'");
        const QSignalSpy asked(&*m_state, &AssignmentSubmissionState::lacksFiles);
        m_state->submit();
        // The first submit() only asks, naming the missing files. value(0) gives an empty value if
        // no signal came, so the comparison fails instead of reading past the end.
        QCOMPARE(asked.value(0).value(0).toStringList(), QStringList{"dos.pdf"});
        // With true the person has agreed, so the work goes in with uno.pdf alone and the broken
        // upload is forgotten.
        m_state->submit(true);
        QCOMPARE(said(), "Enviaste tu entrega.");
        QCOMPARE(m_state->files().size(), 1);
        QVERIFY(m_state->upload().name().isEmpty());
    }

    void onlyWhatNeverArrivedIsLeftOut()
    {
        open(details);
        for (const char *name : {"uno.pdf", "dos.pdf", "tres.pdf"}) {
            attach(name, 1);
            said();
        }
        // A file being scanned has arrived and counts as handed in, while a pending one never did.
        m_server->database().run(
            "update org_storage_files set status = 'scanning' where original_name in ('uno.pdf', 'dos.pdf')");
        m_server->database().run("update org_storage_files set status = 'pending' where original_name = 'tres.pdf'");
        // The rows were changed behind the state's back, so it is opened again to read the new
        // statuses.
        open(details);
        const QSignalSpy asked(&*m_state, &AssignmentSubmissionState::lacksFiles);
        m_state->submit();
        QCOMPARE(asked.value(0).value(0).toStringList(), QStringList{"tres.pdf"});
        m_state->submit(true);
        QCOMPARE(said(), "Enviaste tu entrega.");
        QCOMPARE(m_state->files().size(), 2);
    }

    // Follows one piece of work through two rounds. Each decide() closes the state and signs the
    // student in again, so open() has to follow before the state is used.
    void itComesBackAndIsThenApproved()
    {
        open(details);
        handInAnew();
        decide([](Correction &correction) {
            correction.setProperty("reasonNotes", "Falta el tercer detalle.");
            correction.giveBack();
        });
        open(details);
        QCOMPARE(m_state->phase(), AssignmentSubmissionState::Retryable);
        QCOMPARE(m_state->assignment().latest.returnedReason(), "Falta el tercer detalle.");
        handInAnew();
        // accept is passed as a pointer to a method; std::function calls it on the Correction it
        // is given.
        decide(&Correction::accept);
        open(details);
        // Accepting is not yet grading: the work stays in review until a result is saved.
        QCOMPARE(m_state->assignment().latest.status, "in_review");
        decide([](Correction &correction) {
            correction.setProperty("result", "approved");
            correction.setProperty("notes", "Ahora sí.");
            correction.saveGrade({});
        });
        open(details);
        QCOMPARE(m_state->phase(), AssignmentSubmissionState::Closed);
        QCOMPARE(m_state->assignment().latest.reviewNotes, "Ahora sí.");
        // The attempt that had come back at the start and the one returned above; the approved one
        // is the latest.
        QCOMPARE(m_state->earlier().size(), 2);
    }

    void isHandedInThoughTheAnswerIsLost()
    {
        open(details);
        m_state->startNewAttempt();
        said();
        attach("detalles.pdf", 1);
        said();
        m_server->database().run("update assignments set instructions = 'Cinco detalles'"); // which holds nothing up
        const QJsonObject down{{"status", 503}};
        // The server carries out the hand-in, but its answer is lost. The two failing calls after
        // it keep the client from finding that out, so the first submit() reports a failure.
        m_server->disturb({{"call", "rpc/submit_assignment"}, {"times", 1}, {"lose", true}});
        m_server->disturb({{"call", "rest/assignment_submissions"}, {"times", 2}, {"fail", down}});
        m_state->submit();
        QVERIFY(said().startsWith("No se pudo enviar la entrega."));
        // Trying again must find the work handed in and report success, not refuse it or hand it
        // in twice.
        m_state->submit();
        QCOMPARE(said(), "Enviaste tu entrega.");
        QCOMPARE(m_state->phase(), AssignmentSubmissionState::InReview);
    }

    void isHandedInThoughItsPageWasLeft()
    {
        open(details);
        m_state->startNewAttempt();
        said();
        attach("detalles.pdf", 1);
        said();
        m_server->disturb({{"call", "rpc/submit_assignment"}, {"delay_ms", 200}});
        m_state->submit();
        // The page is left while the call is still delayed. The message then names the assignment,
        // since the person may be anywhere by now.
        m_state.reset();
        // said() can't be used here because it asks m_state, which is empty.
        QTRY_COMPARE(snackBars().current().text, "Tres detalles constructivos: Enviaste tu entrega.");
    }

    void theLastAttemptIsUsedUp()
    {
        // The returned attempt is the first, so a limit of 1 leaves exactly one more.
        m_server->database().run("insert into course_assignment_settings (course_id, max_resubmissions) "
                                 "select course_id, 1 from steps where id = ?",
            {details});
        open(details);
        QCOMPARE(m_state->phase(), AssignmentSubmissionState::Retryable);
        QCOMPARE(m_state->resubmissionsLeft(), 1);
        m_state->startNewAttempt();
        said();
        QCOMPARE(m_state->earlier().size(), 1);
        attach("detalles.pdf", 1);
        said();

        // Handed in from another window.
        m_server->database().run(
            "update assignment_submissions set status = 'submitted' where id = ?", {m_state->assignment().latest.id});
        // The state still believes in a draft. The server's refusal must lead to a fresh reading,
        // which brings the phase to InReview.
        m_state->submit();
        QCOMPARE(said(), "Ya entregaste: esperá la devolución del instructor. Actualizamos la pantalla.");
        QCOMPARE(m_state->phase(), AssignmentSubmissionState::InReview);

        m_server->database().run(
            "update assignment_submissions set status = 'not_accepted' where id = ?", {m_state->assignment().latest.id});
        // A change in the database isn't noticed by itself here, and load() returns before the
        // reading has ended, hence the waiting comparison.
        m_state->load();
        QTRY_COMPARE(m_state->phase(), AssignmentSubmissionState::Exhausted);
        QVERIFY(!m_state->assignment().isToHandIn());
        m_state->startNewAttempt();
        QVERIFY(said().startsWith("Se agotaron las reentregas"));
    }

    void theNextPersonFindsNothingOfIt()
    {
        open(details);
        m_state->startNewAttempt();
        said();
        // The upload is stopped just before its completion, so that it is still under way when the
        // student leaves and the instructor signs in.
        m_server->disturb({{"call", "functions/org-storage-complete-upload"}, {"hold", true}});
        attachable("detalles.pdf", 21);
        m_state->attachFile();
        m_server->waitUntilDisturbed();
        // Copied now, because the state is gone by the time the id is needed.
        const QString assignmentId = m_state->assignment().id;
        m_state.reset();
        stopUserStores();
        signIn("instructor@demo.test");
        // Only now does the held call go on; its late answer must not bring the student's upload
        // into the instructor's session.
        m_server->calmDown();
        QVERIFY(shared<SubmissionUploads>().find(assignmentId).name().isEmpty());
    }

    void thePlayerLeadsToTheHandIn()
    {
        wait(shared<HomeShell>().startForUser());
        PlayerBridge bridge;
        const QSignalSpy wanted(&bridge, &PlayerBridge::mainWindowWanted);
        // The bridge takes a step id under the key course_id. For an unknown step the main window
        // is still wanted, to show the message, but the section doesn't change.
        bridge.receive({{"action", "open_assignment"}, {"course_id", "nobody-knows"}});
        QTRY_COMPARE(wanted.size(), 1);
        QCOMPARE(snackBars().current().text, "Este trabajo práctico no está disponible.");
        QCOMPARE_NE(shared<HomeShell>().section(), "assignment_submission");

        bridge.receive({{"action", "open_assignment"}, {"course_id", details}});
        QTRY_COMPARE(wanted.size(), 2);
        QCOMPARE(shared<HomeShell>().section(), "assignment_submission");
        QCOMPARE(shared<HomeShell>().screenProperties()["assignment"].value<Assignment>().title, "Tres detalles constructivos");
    }

private:
    void open(const QString &stepId)
    {
        const QList<Assignment> assignments = wait(loadMyAssignments());
        // The step must be among the student's assignments, since the result of find is used as it
        // is. The new state is opened before reset() closes the old one, so for a moment both
        // exist.
        m_state.reset(shared<HandIns>().open(*std::ranges::find(assignments, stepId, &Assignment::stepId)));
        QTRY_VERIFY(m_state->reading().loaded && m_state->materialReading().loaded);
    }

    void handInAnew()
    {
        m_state->startNewAttempt();
        said();
        attach("detalles.pdf", 1);
        said();
        m_state->submit();
        QCOMPARE(said(), "Enviaste tu entrega.");
    }

    /// The instructor does something with what was handed in last.
    void decide(const std::function<void(Correction &)> &act)
    {
        // A copy, because the state it comes from is closed on the next line.
        const Assignment assignment = m_state->assignment();
        m_state.reset();
        // Ends the stores of one person before the next signs in; the same happens on the way
        // back.
        stopUserStores();
        signIn("instructor@demo.test");
        const QList<StudentWork> students = wait(loadStudentWork({.id = assignment.id}));
        const auto work = std::ranges::find(students, "estudiante@demo.test", &StudentWork::email);
        QVERIFY(work->isWaiting());
        const auto correction = shared<Corrections>().of(assignment.courseId, *work);
        act(*correction);
        // act() only starts the decision. Signing out before it has ended could cut it off.
        QTRY_VERIFY(!correction->deciding().busy);
        QCOMPARE(correction->deciding().failure(), "");
        stopUserStores();
        signIn("estudiante@demo.test");
    }

    // Makes a file of the given size and queues its path as the answer for the next time a file is
    // asked for. Resizing sets the size without writing contents, and an existing file of that
    // name is replaced.
    void attachable(const QString &name, int megabytes)
    {
        QFile file(m_folder.filePath(name));
        QVERIFY(file.open(QFile::WriteOnly));
        QVERIFY(file.resize(qint64(megabytes) << 20));
        m_outside->answers.append(file.fileName());
    }

    void attach(const QString &name, int megabytes)
    {
        attachable(name, megabytes);
        m_state->attachFile();
    }

    /// What the person reads once the action has ended.
    QString said()
    {
        // Needs an open state. The long limit leaves time for uploads of many megabytes.
        waitUntil([this] { return !m_state->isBusy(); }, 20'000);
        const QString text = snackBars().current().text;
        // Closes all messages in the queue, not just the one read, so that the next call can't
        // return an old one.
        while (snackBars().showing())
            snackBars().close();
        return text;
    }

    QTemporaryDir m_folder;
    std::optional<TestBackend> m_server;
    std::optional<FakeOutside> m_outside;

    // States belong to HandIns, so letting go of one means closing it there instead of deleting
    // it.
    struct Leave {
        void operator()(AssignmentSubmissionState *handIn) const { shared<HandIns>().close(handIn); }
    };
    std::unique_ptr<AssignmentSubmissionState, Leave> m_state;
};

QTEST_MAIN(HandInTest)
#include "handin_test.moc"
