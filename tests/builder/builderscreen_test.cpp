/*
 * Tests the course builder through its real QML screen: undoing, merging with what others change
 * at the same time, keeping the focus, and saving while somebody types. Each test gets its own
 * server, engine, window and page. Somebody else is played by a second CourseDocument of the same
 * course, whose saved changes reach the open builder through the server. Since these arrive later,
 * the tests wait for them with QTRY macros, while effects of the builder's own actions are mostly
 * compared at once.
 */
#include "coursebuilderscreen.h"
#include "finditem.h"
#include "navigator.h"
#include "snackbars.h"
#include "testbackend.h"
#include "unsavedcourse.h"
#include "userstores.h"

#include <QQmlComponent>
#include <QQuickItem>
#include <QQuickWindow>

static const QString course = "c0000000-0000-4000-8000-000000000009"; // the instructor's, in no institution

/// The builder with its editors, as it is on screen.
class BuilderScreenTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    // Builds everything anew in the order in which it depends on one another: server, sign-in,
    // stores, engine, window, page. The window has to be active, as the tests rely on keyboard
    // focus.
    void init()
    {
        m_server.emplace();
        signIn("instructor@demo.test");
        forgetUnsavedCourse(backend().currentUserId(), course); // left by another test
        startTeachingStores(backend().currentUserId());
        m_engine.emplace();
        m_engine->addImportPath("qrc:/qt/qml");
        m_window.emplace();
        m_window->resize(1200, 800);
        m_window->show();
        QVERIFY(QTest::qWaitForWindowActive(&*m_window));
        QQmlComponent component(&*m_engine, screenUrl("CourseBuilderScreen.qml"));
        // The parent is given at creation, so the page is in the window's item tree from the
        // start, where `open` looks for editors.
        m_page.reset(component.createWithInitialProperties(
            {{"courseId", course}, {"parent", QVariant::fromValue(m_window->contentItem())}}));
        QVERIFY2(m_page, qPrintable(component.errorString()));
        m_builder = m_page->findChild<CourseBuilderScreenState *>();
        // Ready once the document can be edited and the editor of the selected step is there.
        QTRY_VERIFY(m_builder->document()->isEditable() && open("StepEditor"));
    }
    // Takes things down against the order of init: the page before its window and engine, and the
    // server last, after the stores that use it.
    void cleanup()
    {
        m_page.reset();
        m_window.reset();
        m_engine.reset();
        stopUserStores();
        m_server.reset();
    }

    // Undoing covers moving and removing a question, and text typed just before either must not
    // get lost.
    void aDeletedQuestionComesBack()
    {
        const QString first = m_builder->selected();
        m_builder->addStep("quiz");
        QQuickItem *quiz = open("QuizStepEditor");
        QMetaObject::invokeMethod(quiz, "add");
        QMetaObject::invokeMethod(quiz, "add");
        // Goes to the item with the focus, which is in the question added last: it turns up at
        // index 1 and, once moved, at 0.
        type("¿Cuánto?");
        const QJsonArray questions = this->questions();
        QCOMPARE(questions.size(), 2);
        QMetaObject::invokeMethod(quiz, "move", Q_ARG(int, 1), Q_ARG(int, 0));
        QCOMPARE(questionAt(0)["id"], questions[1]["id"]);
        QCOMPARE(questionAt(0)["text"], "¿Cuánto?"); // though it was typed right before
        // Takes back the move alone. The text typed before it stays, as the comparison after the
        // removal shows.
        m_builder->undo();
        QCOMPARE(questionAt(0)["id"], questions[0]["id"]);
        QMetaObject::invokeMethod(quiz, "remove", Q_ARG(QString, questions[1]["id"].toString()));
        // Deletes right now what was handed to deleteLater(), so the undo has to work without the
        // removed question's editor.
        QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
        QCOMPARE(this->questions().size(), 1);
        QTest::keyClick(&*m_window, Qt::Key_Z, Qt::ControlModifier);
        QCOMPARE(this->questions().size(), 2);
        QCOMPARE(questionAt(1)["text"], "¿Cuánto?"); // though it was deleted right after
        m_builder->select(first);
        QCOMPARE(open("StepEditor")->property("itemId"), first);
    }

    // Three cases in a row: a question removed elsewhere is named in a message, one removed here
    // but changed elsewhere stays, and a link removed elsewhere is named too.
    void aQuestionThatSomebodyElseRemovesOrKeepsIsTold()
    {
        m_builder->addStep("quiz");
        const QString step = m_builder->selected();
        QQuickItem *quiz = open("QuizStepEditor");
        for (const char *text : {"¿Uno?", "¿Dos?"}) {
            QMetaObject::invokeMethod(quiz, "add");
            type(text);
        }
        wait(m_builder->document()->save());
        CourseDocument other(course);
        other.reload();
        QTRY_VERIFY(other.reading().loaded);
        // Replaces the step's questions as somebody else and saves. What isn't in the list is
        // thereby removed for everybody.
        const auto write = [&](const QJsonArray &questions) {
            other.change(withSettings(other.content(), step, {{"questions", questions}}));
            wait(other.save());
        };
        const QJsonObject second = questionAt(1);
        // Leaves out "¿Uno?", which the builder still shows.
        write({second});
        QTRY_COMPARE(snackBars().current().text, "«¿Uno?» se eliminó en otro lugar.");
        // Removed here without waiting for a save. The other side then saves a new text for the
        // same question, so the change wins over the removal.
        QMetaObject::invokeMethod(quiz, "remove", Q_ARG(QString, second["id"].toString()));
        QJsonObject written = second;
        written["text"] = "¿Y dos?";
        write({written});
        QTRY_VERIFY(snackBars().current().text.startsWith("«¿Y dos?» sigue en el curso"));
        snackBars().close();
        m_builder->select("material");
        // First a link is added, then the list is emptied. Waiting for each to arrive makes sure
        // that the builder knew the link before it goes.
        for (const QJsonArray &links : {QJsonArray{QJsonObject{{"id", "l"}, {"title", "Norma"}}}, QJsonArray()}) {
            other.changeMaterial("course_links", links);
            wait(other.save());
            QTRY_COMPARE(m_builder->document()->material()["course_links"], links);
        }
        QTRY_COMPARE(snackBars().current().text, "«Norma» se eliminó en otro lugar.");
        snackBars().close();
    }

    // Text that arrives from somebody else must neither take the focus nor move the cursor of
    // whoever is writing in the same field.
    void whoeverWritesKeepsTheirPlace()
    {
        const QString step = m_builder->document()->content()[2].id;
        m_builder->select(step);
        // The editor of the step selected before is gone only after this. Until then `open` could
        // find its text area.
        QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete); // the editor before it
        QQuickItem *text = open("RichTextArea");
        m_builder->setSettings(step, {{"content", "Uno dos"}, {"content_delta", ""}});
        QCOMPARE(text->property("plainText"), "Uno dos");
        text->forceActiveFocus();
        // After "Uno". The other side adds " tres" at the end, so the place still holds and "!"
        // gives "Uno! dos tres".
        text->setProperty("cursorPosition", 3);

        CourseDocument other(course); // somebody else has it open too
        other.reload();
        QTRY_VERIFY(other.reading().loaded);
        wait(m_builder->document()->save());
        // The other document must have the saved text before it writes, so that its change builds
        // on it and isn't a conflict.
        QTRY_COMPARE(other.content()[2].settings()["content"], "Uno dos");
        // Changes title and content in a single step, to show that both arrive: the text in the
        // open editor and the title in the item.
        other.change(
            withSettings(withFields(other.content(), step, {{"title", "De otro"}}), step, {{"content", "Uno dos tres"}}));
        wait(other.save());
        QTRY_COMPARE(text->property("plainText"), "Uno dos tres");
        QCOMPARE(m_window->activeFocusItem(), text);
        type("!");
        wait(m_builder->document()->save());
        QCOMPARE(settings()["content"], "Uno! dos tres");
        QCOMPARE(m_builder->item()["title"], "De otro");
        QCOMPARE(m_builder->document()->contestedTitle(), "");
    }

    // Both sides write the same text differently, which makes it contested. After the other
    // version is chosen the focus must be back in the text, ready to type on.
    void whoeverChoosesAVersionWritesOnInIt()
    {
        const QString step = m_builder->document()->content()[2].id;
        m_builder->select(step);
        QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
        QQuickItem *text = open("RichTextArea");
        CourseDocument other(course);
        other.reload();
        QTRY_VERIFY(other.reading().loaded);
        text->forceActiveFocus();
        // Not saved before the other side writes, so the two versions meet in the builder.
        type("Mía. ");
        other.change(withSettings(other.content(), step, {{"content", "La otra"}, {"content_delta", ""}}));
        wait(other.save());
        QTRY_VERIFY(!m_builder->document()->contestedTitle().isEmpty());

        // Hidden items are left out, so that the click lands on a button that is on screen.
        const auto isChoice = [](QQuickItem *item) { return item->isVisible() && item->property("text") == "Usar la otra"; };
        QQuickItem *choice = findItem(m_window->contentItem(), isChoice);
        // The middle of the button in the window's coordinates, which mouseClick expects.
        const QPointF middle = choice->mapToScene(QPointF(choice->width() / 2, choice->height() / 2));
        QTest::mouseClick(&*m_window, Qt::LeftButton, {}, middle.toPoint());
        QTRY_COMPARE(text->property("plainText"), "La otra");
        QCOMPARE(m_window->activeFocusItem(), text);
        // After "La", so the typed "!" gives "La! otra".
        text->setProperty("cursorPosition", 2);
        type("!");
        wait(m_builder->document()->save());
        QCOMPARE(settings()["content"], "La! otra");
    }

    // A step disappears while a dialog opened from its editor has the focus. The focus must then
    // go to the outline and not to the editor of whatever step is selected instead.
    void whatIsOpenInTheirPlaceGetsNoKeys()
    {
        m_builder->addStep("download");
        const QString step = m_builder->selected();
        wait(m_builder->document()->save());
        QQuickItem *files = open("StepFiles");
        findItem(files, [](QQuickItem *item) { return item->property("text") == "Elegir de Recursos"; })->forceActiveFocus();
        QTest::keyClick(&*m_window, Qt::Key_Space);
        // The focus leaving the files shows that the dialog has opened and taken it.
        QTRY_VERIFY(!files->hasActiveFocus());

        CourseDocument other(course); // somebody else removes the step behind the open dialog
        other.reload();
        QTRY_VERIFY(indexOf(other.content(), step) >= 0);
        CourseContent left = other.content();
        // The index is looked up in the copy, after the wait above has made sure that the step is
        // there. Otherwise it would be negative.
        left.remove(indexOf(left, step));
        other.change(left);
        wait(other.save());
        QTRY_VERIFY(m_builder->selected() != step);
        qobject_cast<QQuickItem *>(m_page.get())->forceActiveFocus(Qt::PopupFocusReason); // as the window does then
        QVERIFY(open("CourseOutlineList")->hasActiveFocus());
    }

    // Types a letter about every 100 ms, so a save that waits for a longer pause wouldn't come.
    // After at most 20 letters, some two seconds, three of them must have reached the step's
    // settings.
    void whoNeverPausesIsSavedAllTheSame()
    {
        const QString step = m_builder->document()->content()[2].id;
        m_builder->select(step);
        QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
        open("RichTextArea")->forceActiveFocus();
        for (int letter = 0; letter < 20 && !settings()["content"].toString().contains("aaa"); ++letter) {
            type("a");
            QTest::qWait(100);
        }
        QVERIFY(settings()["content"].toString().contains("aaa"));
    }

private:
    QQuickItem *open(const QByteArray &type) { return findItemOf(type, m_window->contentItem()); }
    QJsonObject settings() { return m_builder->item()["config"].toObject(); }
    QJsonArray questions() { return settings()["questions"].toArray(); }
    // A place outside the list gives an empty object, so a comparison fails instead of the test
    // crashing.
    QJsonObject questionAt(int place) { return questions().at(place).toObject(); }
    // Commits the whole text at once, as an input method does, which also works for characters
    // such as "¿" that have no key of their own in QTest. Some item must have the focus.
    void type(const QString &text)
    {
        QInputMethodEvent event;
        event.setCommitString(text);
        QCoreApplication::sendEvent(m_window->activeFocusItem(), &event);
    }

    std::optional<TestBackend> m_server;
    std::optional<QQmlEngine> m_engine;
    std::optional<QQuickWindow> m_window;
    std::unique_ptr<QObject> m_page;
    // Belongs to the page and is gone with it. init sets it again for each test.
    CourseBuilderScreenState *m_builder = nullptr;
};

QTEST_MAIN(BuilderScreenTest)
#include "builderscreen_test.moc"
