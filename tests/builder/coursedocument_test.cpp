/*
 * Runs course documents and the screens around them against a test backend, whose connection can
 * be disturbed and whose database is read and changed directly. A test typically opens a course,
 * changes its content, and then compares what the document says with what the database holds.
 * Changes made by SQL stand for other people or for the institution. `disturb` has to come before
 * the call that it is meant for, and `calmDown` ends it. Unsaved work is also kept on disk for
 * each person, so it outlives a document and even the server of one test, and `init` has to clear
 * it.
 */
#include "courseagreementsstore.h"
#include "coursebuilderscreen.h"
#include "coursesstore.h"
#include "coursetransferdialog.h"
#include "datafolder.h"
#include "instructorcoursesscreen.h"
#include "playercourse.h"
#include "snackbars.h"
#include "testbackend.h"
#include "unsavedcourse.h"
#include "userstores.h"

using Document = CourseDocument;

static const QString ownDraft = "c0000000-0000-4000-8000-000000000009"; // the instructor's, in no institution
// Its content can only be edited through a draft, unless a test gives it another status first.
static const QString published = "c0000000-0000-4000-8000-000000000005";

class CourseDocumentTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    // QtTest calls this before each test and each row of a table, so every run begins with its own
    // server. The person has to be signed in first, because unsaved courses are looked up by user
    // id.
    void init()
    {
        m_server.emplace();
        signIn("instructor@demo.test");
        for (const QString &id : unsavedCoursesOf(backend().currentUserId())) // left by another test
            forgetUnsavedCourse(backend().currentUserId(), id);
    }
    // Also called after a test that failed halfway, so its disturbances don't reach the next one.
    void cleanup() { m_server.reset(); }

    // `course` is the part of an SQL update that sets the state, and `draft` is the status of a
    // draft to insert, or empty for none. The mode alone doesn't decide: an archived course is
    // still in direct mode and yet can't be edited.
    void whoMayEdit_data()
    {
        QTest::addColumn<QString>("person");
        QTest::addColumn<QString>("course");
        QTest::addColumn<QString>("draft");
        QTest::addColumn<int>("mode");
        QTest::addColumn<bool>("editable");
        const auto row = [](const char *name, const char *person, const char *course, const char *draft, int mode,
                             bool editable) { QTest::newRow(name) << person << course << draft << mode << editable; };
        row("new", "instructor", "approval_status = 'draft'", "", EditModes::Direct, true);
        row("sent back", "instructor", "approval_status = 'changes_requested'", "", EditModes::Direct, true);
        row("sent", "instructor", "approval_status = 'pending_review'", "", EditModes::CourseUnderReview, false);
        row("approved", "instructor", "approval_status = 'approved'", "", EditModes::NeedsDraft, false);
        row("personal", "instructor", "origin = 'personal_draft', approval_status = 'approved'", "", EditModes::Direct, true);
        row("draft", "instructor", "approval_status = 'approved'", "draft", EditModes::Draft, true);
        row("draft sent", "instructor", "approval_status = 'approved'", "pending_review", EditModes::UnderReview, false);
        row("draft sent back", "instructor", "approval_status = 'approved'", "changes_requested", EditModes::Draft, true);
        // A discarded draft counts as none at all, so the course asks for a new one.
        row("draft is over", "instructor", "approval_status = 'approved'", "discarded", EditModes::NeedsDraft, false);
        row("archived", "instructor", "approval_status = 'draft', is_archived = true", "", EditModes::Direct, false);
        row("in the bin", "instructor", "approval_status = 'draft', lifecycle_state = 'trashed'", "", EditModes::Direct, false);
        row("staff looks on", "coordinacion", "approval_status = 'draft'", "", EditModes::Direct, false);
    }
    void whoMayEdit()
    {
        QFETCH(QString, person);
        QFETCH(QString, course);
        QFETCH(QString, draft);
        // The row supplies whole assignments, which can't be bound as a value, so they are put
        // into the statement itself. This has to happen before the document is opened, as it reads
        // the state while loading.
        m_server->database().run("update courses set " + course.toUtf8() + " where id = ?", {published});
        if (!draft.isEmpty())
            m_server->database().run("insert into course_drafts (course_id, status) values (?, ?)", {published, draft});
        signIn(person + "@demo.test");
        const auto document = open(published);
        // The column was declared as int, and QtTest compares only equal types, hence the
        // conversion.
        QTEST(int(document->mode()), "mode");
        QTEST(document->isEditable(), "editable");
    }

    void savesByItself()
    {
        const auto document = open(ownDraft);
        rename(*document, 1, "Uno");
        QVERIFY(document->isUnsaved());
        // Nobody calls `save` here. The document has to do it on its own within the time that
        // QTRY_VERIFY waits.
        QTRY_VERIFY(!document->isUnsaved());
        QCOMPARE(stored(1), "Uno");
    }

    void aLostConnectionLosesNothing_data()
    {
        // The name of the fault is used as a key for `disturb`: "drop" keeps the request from the
        // backend, "lose" lets it be carried out but withholds the answer.
        QTest::addColumn<QString>("fault");
        QTest::newRow("never arrived") << "drop";
        QTest::newRow("arrived without an answer") << "lose";
    }
    void aLostConnectionLosesNothing()
    {
        QFETCH(QString, fault);
        const auto document = open(ownDraft);
        m_server->disturb({{"call", "rest/courses"}, {fault, true}});
        rename(*document, 1, "Uno");
        wait(document->save());
        if (fault == "drop") { // else the change itself tells that it has arrived
            QVERIFY(!document->saving().failure().isEmpty());
            QVERIFY(document->isUnsaved());
        }
        rename(*document, 2, "Dos"); // the author goes on
        // The second change is made on top of one whose fate may be unknown. Both have to arrive
        // without another call to `save`.
        QTRY_VERIFY(!document->isUnsaved());
        QCOMPARE(stored(1), "Uno");
        QCOMPARE(stored(2), "Dos");
        // A change that did arrive comes back from the server as its own and must not be taken for
        // somebody else's.
        QVERIFY(document->contestedTitle().isEmpty());
    }

    void whatArrivedWithoutAnAnswerIsNobodyElses_data()
    {
        QTest::addColumn<bool>("isNew");
        QTest::newRow("a step") << false;
        QTest::newRow("a new chapter and its step") << true;
    }
    // A save arrives without its answer, another person changes the neighbouring step, and the
    // author goes on writing in the first one. The document has to see that "Uno" in the database
    // is its own earlier text, or it would ask the author to choose against themselves.
    void whatArrivedWithoutAnAnswerIsNobodyElses()
    {
        QFETCH(bool, isNew);
        const auto document = open(ownDraft);
        CourseContent content = document->content();
        // A step belongs to the chapter above it in the flat list, so appending the chapter and
        // then the step is enough. The step is the last item afterwards, which is what `at` points
        // to.
        if (isNew)
            content += {{"here", true, {{"title", "Nuevo"}}}, {"new", false, {{"id", "new"}, {"type", "article"}}}};
        const int at = isNew ? int(content.size()) - 1 : 1;
        content[at].fields["title"] = "Uno";
        m_server->disturb({{"call", "rest/courses"}, {"method", "PATCH"}, {"lose", true}});
        document->change(content);
        document->saveNow();
        m_server->waitUntilDisturbed();
        // Confirms that the lost save was carried out. Only then does the update below build on
        // it.
        QTRY_COMPARE(storedChapters(), writeChapters(content));
        // The time is moved a second ahead so that the row surely counts as newer than the save
        // just made.
        m_server->database().run("update courses set updated_at = now('+1 second'), "
                                 "chapters = json_set(chapters, '$[0].steps[1].title', 'De otro') where id = ?",
            {ownDraft});
        rename(*document, at, "Uno y medio");
        // A question to the author would also end the wait, so a wrong one is reported by its
        // title in the next line and not as a timeout.
        QTRY_VERIFY(!document->isUnsaved() || !document->contestedTitle().isEmpty());
        QCOMPARE(document->contestedTitle(), "");
        content[at].fields["title"] = "Uno y medio";
        // Item 2 is the second step of the first chapter, `steps[1]` in the update above. Both
        // changes have to be stored.
        content[2].fields["title"] = "De otro";
        QCOMPARE(storedChapters(), writeChapters(content));
    }

    // A chapter is added and its save may arrive without an answer. When the content is sent again
    // after one more change, the database must hold one more chapter than before, not two.
    void aChapterThatArrivedWithoutAnAnswerStandsOnce()
    {
        CourseBuilderScreenState state;
        state.setCourseId(ownDraft);
        QTRY_VERIFY(state.document()->isEditable());
        const auto chapters = [&] {
            return m_server->database().value("select json_array_length(chapters) from courses where id = ?", {ownDraft}).toInt();
        };
        const int before = chapters();
        m_server->disturb({{"call", "rest/courses"}, {"lose", true}});
        state.addChapter();
        state.addStep("article");
        wait(state.document()->save());
        state.setFields(state.selected(), {{"title", "Uno"}});
        QTRY_VERIFY(!state.document()->isUnsaved());
        QCOMPARE(chapters(), before + 1);
        QVERIFY(state.document()->contestedTitle().isEmpty());
    }

    // The removal is stored, but the document never heard so. After the undo its content is again
    // what it last knew to be saved, and it still has to send it, or the step would be missing
    // from the database.
    void whatIsUndoneAfterALostAnswerComesBack()
    {
        CourseBuilderScreenState state;
        state.setCourseId(ownDraft);
        QTRY_VERIFY(state.document()->isEditable());
        const QJsonArray before = storedChapters();
        m_server->disturb({{"call", "rest/courses"}, {"method", "PATCH"}, {"lose", true}});
        state.remove(state.document()->content()[1].id);
        state.document()->saveNow();
        m_server->waitUntilDisturbed();
        QTRY_VERIFY(storedChapters() != before);
        state.undo();
        QTRY_COMPARE(storedChapters(), before);
    }

    void whatArrivedAsTheProgramEndedStandsOnce()
    {
        auto document = open(ownDraft);
        const CourseContent content = document->content() + CourseContent{{"here", true, {{"title", "Nuevo"}}}};
        m_server->disturb({{"call", "rest/courses"}, {"method", "PATCH"}, {"lose", true}});
        document->change(content);
        document->saveNow();
        m_server->waitUntilDisturbed();
        // The document is destroyed while the answer is still missing. What it leaves on disk is
        // all that the next one knows of the new chapter.
        document.reset();
        QTRY_COMPARE(storedChapters(), writeChapters(content));
        document = open(ownDraft);
        // The new document finds the kept change and the stored chapter, and has to recognise them
        // as the same thing instead of adding the chapter twice.
        QTRY_VERIFY(!document->isUnsaved());
        QCOMPARE(storedChapters(), writeChapters(content));
    }

    void whatWasNotSavedOutlivesTheProgram_data()
    {
        // A path into the stored chapters. The test renames item 1, which is `[0].steps[0]`, so
        // only the last row touches the same step.
        QTest::addColumn<QString>("other"); // changed by somebody else before the next start
        QTest::addColumn<bool>("contested");
        QTest::newRow("nobody else") << "" << false;
        QTest::newRow("another step") << "[0].steps[1]" << false;
        QTest::newRow("the same step") << "[0].steps[0]" << true;
    }
    // Writes without a connection, ends the program, and starts it again for another person and
    // then for the author. The change must wait on disk, stay hidden from the other person, and be
    // saved or asked about once its author is back.
    void whatWasNotSavedOutlivesTheProgram()
    {
        QFETCH(QString, other);
        QFETCH(bool, contested);
        startTeachingStores(backend().currentUserId());
        auto document = shared<CourseDocuments>().open(ownDraft);
        QTRY_VERIFY(document->isEditable());
        const QString before = stored(1);
        // So many calls are dropped that automatic retries fail too until `calmDown`.
        m_server->disturb({{"call", "*"}, {"times", 1000}, {"drop", true}});
        rename(*document, 1, "Sin conexión");
        // Writing to disk isn't immediate, so the shared objects may only be deleted once it is
        // done.
        wait(finishWritingUserStores());
        QCOMPARE(shared<CourseDocuments>().unsavedNames().size(), 1);
        // The document belongs to the shared `CourseDocuments` and goes with it. `document` must
        // not be used again until it is assigned anew below.
        deleteSharedObjects(); // the program ends
        m_server->calmDown();
        if (!other.isEmpty())
            m_server->database().run(
                "update courses set chapters = json_set(chapters, '$" + other.toUtf8() + ".title', 'De otro') where id = ?",
                {ownDraft});

        // Somebody else comes first.
        signIn("bruno.castro@demo.test");
        startTeachingStores(backend().currentUserId());
        QTRY_VERIFY(shared<CoursesStore>().reading().loaded);
        QVERIFY(shared<CourseDocuments>().unsavedNames().isEmpty());
        QVERIFY(unsavedCoursesOf(backend().currentUserId()).isEmpty());
        stopUserStores();
        // The other person's session must not have sent the author's change either.
        QCOMPARE(stored(1), contested ? "De otro" : before);

        signIn("instructor@demo.test");
        startTeachingStores(backend().currentUserId());
        QTRY_COMPARE(shared<CourseDocuments>().unsavedNames().size(), 1);
        if (contested) {
            // The course isn't open at this point, so the question is announced by a message with
            // the course's name.
            QTRY_VERIFY(snackBars().current().text.contains(shared<CoursesStore>().find(ownDraft)->name));
            snackBars().close();
            document = shared<CourseDocuments>().open(ownDraft);
            QTRY_COMPARE(document->contestedTitle(), "De otro");
            // Opening the course and seeing the question doesn't save anything. Only the decision
            // does.
            QCOMPARE(stored(1), "De otro");
            document->decide(true);
        }
        QTRY_COMPARE(stored(1), "Sin conexión");
        if (!other.isEmpty() && !contested)
            QCOMPARE(stored(2), "De otro");
        QTRY_VERIFY(shared<CourseDocuments>().unsavedNames().isEmpty());
        // Once saved, the copy on disk has to be gone as well, or the next start would bring it up
        // again.
        QVERIFY(unsavedCoursesOf(backend().currentUserId()).isEmpty());
    }

    void whatNoDiskTakesIsSaid()
    {
        startTeachingStores(backend().currentUserId());
        auto document = shared<CourseDocuments>().open(ownDraft);
        QTRY_VERIFY(document->isEditable());
        const QString folder = dataFolder().filePath("unsaved-courses");
        // A plain file takes the place of the folder, so nothing can be written into it. This
        // makes the disk fail in the same way on each system.
        QDir(folder).removeRecursively();
        QFile inTheWay(folder);
        QVERIFY(inTheWay.open(QFile::WriteOnly));
        // A failing check leaves the function early, and the file would then block the folder for
        // the tests that follow.
        const auto clear = qScopeGuard([&] { inTheWay.remove(); });
        m_server->disturb({{"call", "*"}, {"times", 1000}, {"drop", true}});
        rename(*document, 1, "Sin conexión ni lugar");
        wait(finishWritingUserStores());
        QCOMPARE(unkeptOfUserStores().size(), 1);
        m_server->calmDown();
        // As soon as the server has the change, there is nothing left that could be lost, and the
        // notice has to go.
        QTRY_VERIFY(unkeptOfUserStores().isEmpty());
    }

    void whatChangesDuringASaveIsSavedToo()
    {
        const auto document = open(ownDraft);
        // "hold" keeps the request waiting until `calmDown`, so the second change surely falls
        // between sending and answer. The answer confirms "Uno" only, and the document must not
        // take the newer title for saved.
        m_server->disturb({{"call", "rest/courses"}, {"hold", true}});
        rename(*document, 1, "Uno");
        document->saveNow();
        m_server->waitUntilDisturbed();
        rename(*document, 1, "Uno y medio");
        m_server->calmDown();
        QTRY_VERIFY(!document->isUnsaved());
        QCOMPARE(stored(1), "Uno y medio");
    }

    void leavingSavesWhatWasTypedLastAndKeepsThePlace()
    {
        auto state = std::make_unique<CourseBuilderScreenState>();
        state->setCourseId(ownDraft);
        QTRY_VERIFY(state->document()->isEditable());
        state->setFields(state->document()->content()[1].id, {{"title", "Uno"}});
        const QString open = state->document()->content()[2].id;
        state->select(open);
        // Closing the screen right after typing must neither drop the change nor keep the document
        // forever: it is saved first and then released.
        state.reset();
        QTRY_COMPARE(stored(1), "Uno");
        QTRY_VERIFY(shared<CourseDocuments>().findChildren<CourseDocument *>().isEmpty());

        CourseBuilderScreenState back;
        back.setCourseId(ownDraft);
        // The place is remembered for the course and not in the screen that was closed. It can
        // only be selected once the content is loaded, hence the waiting.
        QTRY_COMPARE(back.selected(), open);
    }

    // Saving a new video takes two steps, the course itself and its row in `course_videos`. One
    // row of this table breaks the second step, the other hides the success of the first.
    void aNewVideoCanBePlayedOnceItIsSaved_data()
    {
        QTest::addColumn<QJsonObject>("fault");
        QTest::newRow("not listed") << QJsonObject{{"call", "rest/course_videos"}, {"drop", true}};
        QTest::newRow("saved without an answer") << QJsonObject{{"call", "rest/courses"}, {"lose", true}};
    }
    void aNewVideoCanBePlayedOnceItIsSaved()
    {
        QFETCH(QJsonObject, fault);
        // Takes one of the instructor's videos that the course doesn't have yet, or the count
        // below would be 1 from the start.
        const QString video = m_server->database()
                                  .value("select id from videos where instructor_id = ? and id not in "
                                         "(select video_id from course_videos where course_id = ?)",
                                      {backend().currentUserId(), ownDraft})
                                  .toString();
        const auto isLinked = [&] {
            return m_server->database()
                .value("select count(*) from course_videos where course_id = ? and video_id = ?", {ownDraft, video})
                .toInt();
        };
        startTeachingStores(backend().currentUserId());
        auto state = std::make_unique<CourseBuilderScreenState>();
        state->setCourseId(ownDraft);
        QTRY_VERIFY(state->document()->isEditable() && !state->libraryVideo(video).id.isEmpty());
        m_server->disturb(fault);
        state->takeVideo(state->document()->content()[1].id, video);
        // The screen is gone before the fault strikes, so the rest of the work has to be finished
        // without it.
        state.reset();
        m_server->waitUntilDisturbed();
        QCOMPARE(isLinked(), 0);
        QTRY_COMPARE(isLinked(), 1);
        // The course may count as saved only when the video is listed too.
        QTRY_VERIFY(shared<CourseDocuments>().unsavedNames().isEmpty());
        stopUserStores();
    }

    void twoWindowsKeepBothChanges_data()
    {
        QTest::addColumn<QString>("course");
        QTest::addColumn<QByteArray>("table");
        QTest::newRow("course") << ownDraft << QByteArray("courses");
        QTest::newRow("draft") << published << QByteArray("course_drafts");
    }
    void twoWindowsKeepBothChanges()
    {
        QFETCH(QString, course);
        QFETCH(QByteArray, table);
        // Hides the member of the same name, so the checks below read the same for a course and
        // for a draft.
        const auto stored = [&](int step) { return this->stored(step, table, table == "courses" ? "id" : "course_id", course); };
        m_server->database().run("drop trigger courses_updated"); // nobody knows whether the hosted service has it
        if (table == "course_drafts")
            wait(open(course)->startDraft());
        // Both load the same state before either changes it, so the second save is always based on
        // an outdated one.
        const auto one = open(course), other = open(course);
        rename(*one, 1, "Uno");
        rename(*other, 2, "Dos");
        wait(one->save());
        wait(other->save());
        QCOMPARE(stored(1), "Uno");
        QCOMPARE(stored(2), "Dos");
        // The first window learns of the other's change without being reloaded.
        QTRY_COMPARE(titleOf(*one, 2), "Dos");

        // The same step on both sides: the second window asks.
        rename(*one, 1, "De una");
        rename(*other, 1, "De la otra");
        wait(one->save());
        wait(other->save());
        // The save ends in a question and stores nothing, so the first window's title stays until
        // somebody decides.
        QCOMPARE(other->contestedTitle(), "De una");
        QCOMPARE(stored(1), "De una");
        // True keeps the title of the window that decides, and the other window then follows.
        other->decide(true);
        QTRY_COMPARE(stored(1), "De la otra");
        QTRY_COMPARE(titleOf(*one, 1), "De la otra");

        // What neither has heard of yet isn't saved over.
        m_server->database().run("update " + table + " set updated_at = now('+1 second'), chapters = json_set(chapters, " +
                "'$[0].steps[1].title', 'De otro') where " + (table == "courses" ? "id" : "course_id") + " = ?",
            {course});
        rename(*one, 1, "Uno");
        wait(one->save());
        QTRY_COMPARE(stored(1), "Uno");
        // The first window's change was made without knowledge of this title. Saving has to merge
        // it in and not write the old one back.
        QCOMPARE(stored(2), "De otro");
    }

    void eitherVersionLeavesWhatIsNotContested_data()
    {
        QTest::addColumn<bool>("mine");
        QTest::newRow("mine") << true;
        QTest::newRow("the other one") << false;
    }
    // After the question has come up, the author writes a description in the same step. The
    // decision is about the title alone, so the description has to survive both the choice and its
    // undoing.
    void eitherVersionLeavesWhatIsNotContested()
    {
        QFETCH(bool, mine);
        CourseBuilderScreenState one;
        one.setCourseId(ownDraft);
        QTRY_VERIFY(one.document()->isEditable());
        const auto other = open(ownDraft);
        const QString step = other->content()[1].id;
        rename(*other, 1, "De la otra");
        one.setFields(step, {{"title", "Mío"}});
        wait(other->save());
        wait(one.document()->save());
        QCOMPARE(one.document()->contestedTitle(), "De la otra");
        QCOMPARE(one.document()->contestedText(), "De la otra");
        one.setSettings(step, {{"description", "Escrito después"}});
        one.decide(mine);
        QTRY_VERIFY(!one.document()->isUnsaved());
        QCOMPARE(stored(1), mine ? "Mío" : "De la otra");
        QCOMPARE(one.document()->content()[1].settings()["description"], "Escrito después");
        // Undoing takes the version that wasn't chosen. With `mine` true, "Mío" is stored first
        // and "De la otra" after the undo.
        one.undo(); // who chose the wrong one
        QTRY_VERIFY(!one.document()->isUnsaved());
        QCOMPARE(stored(1), mine ? "De la otra" : "Mío");
        QCOMPARE(one.document()->content()[1].settings()["description"], "Escrito después");
    }

    void saysWhichAnswerIsRightElsewhere()
    {
        const auto one = open(ownDraft), other = open(ownDraft);
        const QString step = one->content()[1].id;
        // Saves a question with three choices, of which only the one at index `right` is correct.
        const auto mark = [&](Document &document, int right) {
            QJsonArray choices;
            for (int i = 0; i < 3; ++i)
                choices.append(
                    QJsonObject{{"id", QString::number(i)}, {"text", QString("Opción %1").arg(i)}, {"correct", i == right}});
            const QJsonArray questions{QJsonObject{{"id", "q"}, {"choices", choices}}};
            document.change(withSettings(document.content(), step, {{"questions", questions}}));
            wait(document.save());
        };
        mark(*one, 0);
        // Both windows need the same question as a starting point. If the second didn't know it
        // yet, the marks below would be changes to different content.
        QTRY_COMPARE(writeChapters(other->content()), writeChapters(one->content()));
        mark(*one, 1);
        mark(*other, 2);
        // The texts of the choices are equal on both sides, so showing them would explain nothing.
        // What the other side has is named by its right answer.
        QCOMPARE(other->contestedText(), "Opción 1");
    }

    void aDraftFromBeforeTheFirstStudentCanStillBeSent()
    {
        const QJsonArray before = storedChapters(published);
        CourseContent content = readChapters(before);
        // The order matters: item 1 is written in first, item 2 is removed, and the insertion then
        // moves the written step to place 2. The draft thus lacks one step of the course and has
        // one that the course doesn't know.
        content[1].fields["title"] = "Escrito";
        content.remove(2);
        content.insert(1, {"new", false, {{"id", "new"}, {"type", "article"}}});
        m_server->database().run("insert into course_drafts (course_id, status, chapters) values (?, 'draft', ?)",
            {published, QString(QJsonDocument(writeChapters(content)).toJson())});
        CourseBuilderScreenState state;
        state.setCourseId(published);
        QTRY_VERIFY(state.isStructureBroken());
        // Brings the removed step back and takes the new one out, but keeps what was written in a
        // step that both have.
        state.restoreStructure();
        QVERIFY(!state.isStructureBroken());
        content = readChapters(before);
        content[1].fields["title"] = "Escrito";
        QCOMPARE(state.chapters(), writeChapters(content));
    }

    void whoeverHasADiscardedDraftOpenIsTold()
    {
        // SQL works out both values before it assigns them, so the instructor moves from
        // `created_by` to `assigned_instructor_id` and a colleague takes the first place.
        m_server->database().run("update courses set assigned_instructor_id = created_by, created_by = "
                                 "(select id from profiles where email = 'bruno.castro@demo.test') where id = ?",
            {published});
        CourseBuilderScreenState state;
        state.setCourseId(published);
        QTRY_VERIFY(state.document()->reading().loaded);
        state.startDraft();
        QTRY_VERIFY(state.document()->isEditable() && !state.deciding().busy);
        QCOMPARE(state.document()->colleagueId(), state.document()->course().createdBy);
        rename(*state.document(), 1, "Guardado");
        wait(state.document()->save());
        const auto other = open(published);
        // This change isn't saved when the draft disappears, so the message is the only way to get
        // it back.
        rename(*state.document(), 1, "Sin guardar");
        wait(other->discardDraft(other->draft().id));
        QTRY_VERIFY(snackBars().current().text.startsWith("El borrador ya no está"));
        QVERIFY(!state.document()->isEditable());
        // Drops the author's own version. The document then shows something else, and the action
        // of the message has to restore the text that was dropped.
        state.decide(false);
        QVERIFY(titleOf(*state.document(), 1) != "Sin guardar");
        snackBars().current().action();
        QCOMPARE(titleOf(*state.document(), 1), "Sin guardar");
    }

    void whatIsClosedAtOnceIsKept()
    {
        auto document = open(ownDraft);
        rename(*document, 1, "Sin conexión");
        // No save was requested, and there was hardly time for an automatic one.
        document.reset(); // such as when the session ends
        document = open(ownDraft);
        // `open` waits for loading only, so the title has to come from the copy that was kept and
        // not from the server.
        QCOMPARE(titleOf(*document, 1), "Sin conexión");
        QTRY_COMPARE(stored(1), "Sin conexión");
    }

    void decidesOnWhatWasShown_data()
    {
        QTest::addColumn<QByteArray>("act");
        QTest::newRow("removes a chapter") << QByteArray("remove");
        QTest::newRow("discards a draft") << QByteArray("discard");
        QTest::newRow("sends for review") << QByteArray("send");
    }
    // The author is asked about something, and somebody else adds a step to it before the answer.
    // The first answer must be refused with the name of that step. The second one holds, since the
    // author has now been told.
    void decidesOnWhatWasShown()
    {
        QFETCH(QByteArray, act);
        m_server->database().run("update courses set content_model = 'evolving' where id = ?", {published});
        CourseBuilderScreenState state;
        state.setCourseId(published);
        QTRY_VERIFY(state.document()->reading().loaded);
        state.startDraft();
        QTRY_VERIFY(state.document()->isEditable() && !state.deciding().busy);
        const QString chapter = state.document()->content()[0].id, draft = state.document()->draft().id;
        // Removing reports its progress apart from the decisions on a draft, so busy and failure
        // have to be read from the matching action.
        const Action &action = act == "remove" ? state.removing() : state.deciding();
        const auto decide = [&] {
            act == "remove" ? state.removeAsked(chapter) : act == "discard" ? state.discardDraft() : state.sendForReview();
            QTRY_VERIFY(!action.busy);
        };
        const auto isDone = [&] {
            return act == "remove" ? indexOf(state.document()->content(), chapter) < 0
                                   : state.document()->mode() != EditModes::Draft;
        };

        // Marks the moment whose content the answer will refer to. It has to come before the
        // change below.
        state.beginQuestion();
        // The path `steps[#]` is the place after the last step, so the step is appended to the
        // chapter in question.
        m_server->database().run(
            "update course_drafts set updated_at = now('+1 second'), chapters = json_insert(chapters, "
            "'$[0].steps[#]', json('{\"id\":\"n\",\"type\":\"article\",\"title\":\"De otro\"}')) where id = ?",
            {draft});
        decide();
        QVERIFY2(action.failure().contains("De otro"), qPrintable(action.failure()));
        QVERIFY(!isDone());
        decide();
        QCOMPARE(action.failure(), "");
        QVERIFY(isDone());
    }

    void whatCannotBeReadIsNotEdited()
    {
        // An object stands where a list of chapters is expected. Treating it as an empty course
        // would let the next save replace whatever is there.
        m_server->database().run("update courses set chapters = '{}' where id = ?", {ownDraft});
        Document document(ownDraft);
        document.reload();
        QTRY_COMPARE(document.reading().failure(), "No se pudo leer el contenido del curso.");
        QVERIFY(!document.isEditable());
    }

    void isNotOfferedWithoutItsLastChanges()
    {
        startTeachingStores(backend().currentUserId());
        CourseDocument *document = shared<CourseDocuments>().open(ownDraft);
        QTRY_VERIFY(document->isEditable());
        // Only writing fails while reading goes on, so the offer can't fail for lack of a
        // connection in general.
        m_server->disturb({{"call", "rest/courses"}, {"method", "PATCH"}, {"times", 1000}, {"drop", true}});
        rename(*document, 1, "Sin guardar");
        CourseTransferDialogState offer;
        offer.setProperty("courseId", ownDraft);
        offer.setProperty("institutionId", "b0000000-0000-4000-8000-000000000001");
        offer.send();
        QTRY_VERIFY(!offer.sending().busy);
        QVERIFY2(offer.sending().failure().contains("sin guardar"), qPrintable(offer.sending().failure()));
        // The refusal has to come before an agreement exists, or the institution would receive the
        // course without its last change.
        QVERIFY(!shared<CourseAgreementsStore>().findPending(ownDraft));
        m_server->calmDown();
        stopUserStores();
    }

    // Follows a published course through a whole round: the draft is made, sent, returned with
    // feedback, sent again and approved. The course itself keeps its old title until the approval.
    void aPublishedCourseChangesThroughItsDraft()
    {
        CourseBuilderScreenState state;
        state.setCourseId(published);
        QTRY_VERIFY(state.document()->reading().loaded);
        const QString step = state.document()->content()[1].id;
        // The draft is created but the answer is lost. Starting one has to end with that draft and
        // without an error.
        m_server->disturb({{"call", "rest/course_drafts"}, {"method", "POST"}, {"times", 1}, {"lose", true}});
        state.startDraft();
        QTRY_VERIFY(state.document()->mode() == EditModes::Draft && !state.deciding().busy);
        QCOMPARE(state.deciding().failure(), "");
        state.setFields(step, {{"title", "Nuevo"}});
        state.sendForReview();
        // This is typed while the draft is being sent. It still has to be part of what the
        // institution receives.
        state.setFields(step, {{"title", "Tarde"}}); // still typing
        QTRY_COMPARE(state.document()->mode(), EditModes::UnderReview);
        QCOMPARE(stored(1, "course_drafts", "course_id", published), "Tarde");
        QVERIFY(stored(1, "courses", "id", published) != "Tarde");

        // The institution answers while the course is open.
        const QString draft = state.document()->draft().id;
        m_server->database().run(
            "update course_drafts set status = 'changes_requested', feedback = 'Otro' where id = ?", {draft});
        // The document notices the answer by itself, as nothing here reloads it.
        QTRY_COMPARE(state.document()->feedback(), "Otro");
        QVERIFY(state.document()->isEditable());
        state.sendForReview();
        QTRY_VERIFY(state.document()->mode() == EditModes::UnderReview && !state.deciding().busy);

        signIn("coordinacion@demo.test");
        wait(backend().call("approve_draft", {{"p_draft_id", draft}}));
        // Approving copies the chapters of the draft into the course.
        QCOMPARE(stored(1, "courses", "id", published), "Tarde");
    }

    void isSentForReviewThoughTheAnswerIsLost()
    {
        CourseBuilderScreenState state;
        state.setCourseId(published);
        QTRY_VERIFY(state.document()->reading().loaded);
        state.startDraft();
        QTRY_VERIFY(state.document()->mode() == EditModes::Draft && !state.deciding().busy);
        m_server->disturb({{"call", "rest/course_drafts"}, {"method", "PATCH"}, {"times", 1}, {"lose", true}});
        // After the lost answer, the next two attempts to look up the draft fail as well, so it
        // takes longer to find out that it was sent.
        m_server->disturb({{"call", "rest/course_drafts"}, {"method", "GET"}, {"times", 2}, {"drop", true}});
        state.sendForReview();
        QTRY_VERIFY(state.document()->mode() == EditModes::UnderReview && !state.deciding().busy);
        // Sending what is already under review must not be reported as a failure.
        state.sendForReview();
        QTRY_VERIFY(!state.deciding().busy);
        QCOMPARE(state.deciding().failure(), "");
    }

    void whatCameTooLateGoesIntoTheNextDraft()
    {
        CourseBuilderScreenState state;
        state.setCourseId(published);
        QTRY_VERIFY(state.document()->reading().loaded);
        state.setFields(state.document()->content()[1].id, {{"title", "Tarde"}});
        // The course can't be edited directly, so this save stores nothing, but it must not throw
        // the change away. Starting a draft then gives it a place to go.
        wait(state.document()->save());
        QVERIFY(state.document()->isUnsaved());
        state.startDraft();
        QTRY_COMPARE(stored(1, "course_drafts", "course_id", published), "Tarde");
    }

    void aDiscardedDraftLeavesNothing()
    {
        CourseBuilderScreenState state;
        state.setCourseId(published);
        QTRY_VERIFY(state.document()->reading().loaded);
        state.startDraft();
        QTRY_VERIFY(state.document()->isEditable() && !state.deciding().busy);
        state.select(state.document()->content()[1].id);
        state.setFields(state.selected(), {{"title", "Nuevo"}});
        // The new title isn't saved yet when the draft is discarded. It has to go with the draft
        // and not wait as an unsaved change for the next one.
        state.discardDraft();
        QTRY_VERIFY(!state.deciding().busy);
        QCOMPARE(state.document()->mode(), EditModes::NeedsDraft);
        QVERIFY(!state.document()->isUnsaved());
        // The step stays selected, so the editor too must show the course's title and not only the
        // document.
        QCOMPARE(state.item()["title"], stored(1, "courses", "id", published));
        QCOMPARE(titleOf(*state.document(), 1), stored(1, "courses", "id", published));
    }

    // Goes the whole way from an empty course to a student's screen: written by the instructor,
    // offered, accepted and approved by the institution, then loaded by somebody enrolled. A
    // setting that any of these stages drops is missed at the end.
    void aCourseMadeFromNothingIsStudiedAsItWasWritten()
    {
        startTeachingStores(backend().currentUserId());
        InstructorCoursesScreenState courses;
        const QString course = InstructorCoursesScreenState::newId();
        QSignalSpy created(&courses, &InstructorCoursesScreenState::created);
        courses.create(course, "De la nada", "", "fixed");
        QTRY_COMPARE(created.size(), 1);

        CourseBuilderScreenState state;
        state.setCourseId(course);
        QTRY_VERIFY(state.document()->isEditable());
        const QJsonObject settings{
            {"video", QJsonObject{{"video_source", "link"}, {"link_embed_url", "https://player.vimeo.com/video/1"}}},
            {"article", QJsonObject{{"content", "Un artículo"}}},
            {"assignment", QJsonObject{{"assignment_title", "Para entregar"}, {"content", "La consigna"}}},
            {"quiz",
                QJsonObject{{"questions",
                    QJsonArray{QJsonObject{{"id", "1"}, {"type", "numeric"}, {"text", "¿2 + 2?"}, {"answer", 4}}}}}},
            {"download", QJsonObject{{"files", QJsonArray{QJsonObject{{"file_id", "f1000000-0000-4000-8000-000000000001"}}}}}},
            {"live_class", QJsonObject{{"title", "En vivo"}, {"scheduled_at", "2027-03-05T12:00:00Z"}}}};
        // A QJsonObject returns its keys sorted, so the steps are article, assignment, download,
        // live_class, quiz and video. The numbers 0 to 5 in the checks at the end follow this
        // order.
        const QStringList types = settings.keys();
        for (const QString &type : types) {
            state.addStep(type);
            state.setSettings(state.selected(), settings[type].toObject());
            // Each entry above holds just enough settings for its type to count as complete.
            QVERIFY2(!isIncomplete(state.document()->content().last()), qPrintable(type));
        }
        // The last step added is still selected, so this concerns the video alone. It explains why
        // step 5 isn't required at the end while step 4 is.
        state.setFields(state.selected(), {{"prerequisite", false}});
        CourseTransferDialogState offer;
        offer.setProperty("courseId", course);
        offer.setProperty("institutionId", "b0000000-0000-4000-8000-000000000001");
        offer.send(); // what isn't saved yet goes along
        QTRY_VERIFY(state.document()->isOffered());
        // Read while the instructor is signed in, because the stores are stopped before the
        // institution accepts.
        const QString sent = shared<CourseAgreementsStore>().findPending(course)->id;

        stopUserStores();
        signIn("coordinacion@demo.test");
        wait(backend().call("accept_course_agreement", {{"p_agreement_id", sent}}));
        // Accepting isn't enough for a student to see the course, so it is also approved,
        // published and given a plan.
        wait(backend()
                .from("courses")
                .eq("id", course)
                .update({{"approval_status", "approved"}, {"is_published", true},
                    {"pricing_plan_id", "d1000000-0000-4000-8000-000000000001"}}));
        m_server->database().run("insert into course_enrollments (course_id, user_id, status)"
                                 " select ?, id, 'approved' from profiles where email = 'estudiante@demo.test'",
            {course});

        signIn("estudiante@demo.test");
        const QJsonArray outline = wait(loadPlayerCourse(course, {})).outline;
        const QJsonArray steps = outline.last()["steps"].toArray();
        QStringList found;
        for (const QJsonValue &step : steps)
            found.append(step["type"].toString());
        QCOMPARE(found, types);
        QCOMPARE(steps[0]["content"], "Un artículo");
        QCOMPARE(steps[1]["content"], "La consigna");
        QCOMPARE(steps[2]["file_ids"], "f1000000-0000-4000-8000-000000000001");
        QCOMPARE(steps[3]["live_class_title"], "En vivo");
        QCOMPARE(steps[5]["link_embed_url"], "https://player.vimeo.com/video/1");
        QCOMPARE(steps[4]["is_required"], true);
        QCOMPARE(steps[5]["is_required"], false);
    }

    void whatWentOnElsewhereIsNotSentAgain_data()
    {
        QTest::addColumn<QString>("status");
        QTest::addColumn<bool>("heard");
        QTest::newRow("approved in the meantime") << "approved" << false;
        QTest::newRow("sent from another window") << "pending_review" << true;
    }
    void whatWentOnElsewhereIsNotSentAgain()
    {
        QFETCH(QString, status);
        QFETCH(bool, heard);
        m_server->database().run("update courses set approval_status = 'draft' where id = ?", {published});
        CourseBuilderScreenState state;
        state.setCourseId(published);
        QTRY_VERIFY(state.document()->isEditable());
        // The claims are cleared so that the following update isn't made in the name of the
        // instructor.
        m_server->database().setClaims({});
        m_server->database().run("update courses set approval_status = ? where id = ?", {status, published});
        if (heard) {
            state.document()->reload();
            QTRY_VERIFY(!state.document()->isEditable());
            // Typed when the course is no longer editable. It can't be saved, but it isn't dropped
            // either, which is why `isUnsaved` has to equal `heard` at the end.
            state.setFields(state.document()->content()[1].id, {{"title", "Tarde"}});
        }
        state.sendForReview();
        QTRY_VERIFY(!state.deciding().failure().isEmpty());
        // A late request must not turn an approved course back into one under review.
        QCOMPARE(m_server->database().value("select approval_status from courses where id = ?", {published}), status);
        QVERIFY(!state.document()->isEditable());
        QCOMPARE(state.document()->isUnsaved(), heard);
    }

    void undoKeepsWhatWasWrittenSince()
    {
        CourseBuilderScreenState state;
        state.setCourseId(ownDraft);
        QTRY_VERIFY(state.document()->isEditable());
        const CourseContent before = state.document()->content();
        state.remove(before[1].id);
        state.setFields(before[2].id, {{"title", "Dos"}});
        // One undo brings back the removed step and leaves the title that was written later in
        // another one.
        state.undo();
        QCOMPARE(state.document()->content().size(), before.size());
        QCOMPARE(state.document()->content()[1], before[1]);
        QCOMPARE(titleOf(*state.document(), 2), "Dos");
        state.redo();
        QCOMPARE(indexOf(state.document()->content(), before[1].id), -1);

        // What is offered right after removing something means just that, and ends with it.
        state.undo();
        QVERIFY(!shared<SnackBars>().showing());
        state.remove(before[1].id);
        state.addChapter();
        state.move(state.selectedRow(), 0);
        // Undoes the removal alone, although a chapter was added and moved since. The new chapter
        // is now item 0 and the old first one item 1, so the step returns as item 2 and is
        // selected.
        shared<SnackBars>().runAction();
        QCOMPARE(indexOf(state.document()->content(), before[1].id), 2);
        QCOMPARE(state.selectedRow(), 2);
    }

    void aRemovedChapterThatSomebodyWroteInStandsOnce()
    {
        CourseBuilderScreenState state;
        state.setCourseId(ownDraft);
        QTRY_VERIFY(state.document()->isEditable());
        const auto other = open(ownDraft);
        const qsizetype chapters = writeChapters(state.document()->content()).size();
        state.remove(state.document()->content()[0].id);
        rename(*other, 1, "Uno");
        wait(state.document()->save());
        QTRY_VERIFY(!state.document()->content().isEmpty());
        // The chapter is already back, because somebody wrote in it. Undoing the removal must find
        // it there and not insert it a second time, nor replace "Uno" with the old title.
        state.undo();
        QCOMPARE(titleOf(*state.document(), 1), "Uno");
        QCOMPARE(writeChapters(state.document()->content()).size(), chapters);
        // Messages are shared by the whole program, so one left open would still be there in the
        // next test.
        snackBars().close();
    }

private:
    // Makes a document of its own on each call, apart from those in `CourseDocuments`. Two calls
    // with one id therefore behave like two windows on the same course. It returns once the
    // content is loaded, so callers can use it at once.
    std::unique_ptr<Document> open(const QString &id)
    {
        auto document = std::make_unique<Document>(id);
        document->reload();
        waitUntil([&] { return document->reading().loaded; });
        return document;
    }
    // `at` counts chapters and steps in one list: 0 is the first chapter and 1 its first step. The
    // change is only handed to the document, and saving is left to it or to the caller.
    static void rename(Document &document, int at, const QString &title)
    {
        CourseContent content = document.content();
        content[at].fields["title"] = title;
        document.change(content);
    }
    static QString titleOf(const Document &document, int at) { return document.content()[at].fields["title"].toString(); }
    QJsonArray storedChapters(const QString &id = ownDraft)
    {
        // Asks the database directly and not through the connection, so the answer is right even
        // while calls are being dropped or held.
        const QJsonValue stored = m_server->database().value("select chapters from courses where id = ?", {id});
        return QJsonDocument::fromJson(stored.toString().toUtf8()).array();
    }
    /// The title of a step of the first chapter, as the backend has it.
    QString stored(int step, const QByteArray &table = "courses", const QByteArray &key = "id", const QString &id = ownDraft)
    {
        // Steps count from 1 here, which matches the flat list: `stored(1)` reads `steps[0]`, the
        // step that `rename` reaches with 1. Table and column names can't be bound as values, so
        // they are joined into the query.
        return m_server->database()
            .value("select chapters ->> '$[0].steps[" + QByteArray::number(step - 1) + "].title' from " + table + " where " +
                    key + " = ?",
                {id})
            .toString();
    }

    std::optional<TestBackend> m_server;
};

QTEST_MAIN(CourseDocumentTest)
#include "coursedocument_test.moc"
