/*
 * Drives dialogs in a window with synthesized keys, clicks and wheel turns, and checks where focus
 * goes, what stays open and whether typed input survives. The tests build small QML snippets with
 * make() and reach the objects inside through properties of the returned root item. Opening,
 * closing and destruction finish in later event loop turns, so the checks that depend on them poll
 * with the QTRY_ macros, and the next input is sent only once the state it needs has been reached.
 * A small state object with an action that ends on command lets one test hold a question in its
 * pending phase.
 */
#include "screenstate.h"
#include "snackbars.h"
#include "windowtest.h"

#include <QCoroFuture>
#include <QPromise>
#include <QSignalSpy>
#include <QStyleHints>

/// Something that takes until the test says how it ends.
class Removal : public ScreenState {
    Q_OBJECT
    Q_PROPERTY(Action action READ action NOTIFY changed)

public:
    const Action &action() const { return m_action; }

    // Invokable because the QML callback of the question calls it as state.start(). The action
    // then stays pending until finish() is called.
    Q_INVOKABLE void start()
    {
        // A QPromise can finish only once, so each attempt gets a new one. It must be replaced
        // before future() is taken below, or the work would wait on the promise of the previous
        // attempt.
        m_end = {};
        m_end.start();
        act(m_action, [this] { return work(m_end.future()); });
    }
    // Ends the attempt begun by the last start(): true makes the waiting work throw its refusal,
    // false lets it complete. The result has to be added before finish(), since a finished promise
    // accepts no more results.
    void finish(bool fails)
    {
        m_end.addResult(fails);
        m_end.finish();
    }

private:
    // A static coroutine that takes the future by value: the copy lives in the coroutine frame, so
    // the work doesn't depend on m_end being left alone while it is suspended.
    static Task<> work(QFuture<bool> end)
    {
        if (co_await end)
            throw Refusal([] { return QString("No connection"); });
    }

    Action m_action;
    QPromise<bool> m_end;
};

/// What a question does with the keyboard and the action behind it.
class DialogsTest : public WindowTest {
    Q_OBJECT

private Q_SLOTS:
    // Follows a dangerous question through three outcomes: dismissed with Return, accepted with a
    // failing action, and accepted again with a succeeding one. Only the last accept may close it.
    void questionWaitsForItsAction()
    {
        Removal removal;
        // Qt.binding hands over a live binding, so the dialog follows the action as it changes
        // instead of keeping the value it had when asked. The callbacks read state only on use,
        // which is why it can be set after the snippet is made.
        QQuickItem *page = make("Button { property QtObject state; property Dialog dialog;"
                                "onClicked: dialog = Dialogs.ask(this, {title: 'Delete?', acceptText: 'Delete', danger: true,"
                                "progress: Qt.binding(() => state.action)}, () => state.start()) }");
        page->setProperty("state", QVariant::fromValue<QObject *>(&removal));
        // Read anew on each call, because the property turns null once the dialog is destroyed,
        // and that is what the checks below wait for.
        const auto dialog = [page] { return qvariant_cast<QObject *>(page->property("dialog")); };
        page->forceActiveFocus();
        QTest::keyClick(m_window.data(), Qt::Key_Return);
        QTest::keyClick(m_window.data(), Qt::Key_Return); // a hasty second one, before the question is in sight
        QTRY_VERIFY(dialog()->property("opened").toBool());
        // Had the second Return been taken as an answer, the action would be running by now.
        QVERIFY(!removal.action().busy);
        QTest::keyClick(m_window.data(), Qt::Key_Return); // on the harmless button
        QTRY_VERIFY(!dialog());
        QVERIFY(!removal.action().busy);
        QVERIFY(page->hasActiveFocus());

        QTest::keyClick(m_window.data(), Qt::Key_Return);
        // The failure has to come first: it leaves the dialog open, so the second pass can accept
        // the same one again. After a success there would be no dialog left to accept.
        for (const bool fails : {true, false}) {
            QTRY_VERIFY(dialog()->property("opened").toBool());
            QMetaObject::invokeMethod(dialog(), "tryAccept");
            QVERIFY(removal.action().busy);
            // Gives a dialog that wrongly closes on accept the time to disappear before the check
            // that it is still there.
            QTest::qWait(300);
            QVERIFY(dialog());
            removal.finish(fails);
            QTRY_VERIFY(!removal.action().busy);
            // With fails true the dialog must still exist after the action has ended; with false
            // it must go away.
            QTRY_COMPARE(dialog() != nullptr, fails);
        }
    }

    // Each row gives the QML put inside the dialog and whether text typed there counts as unsaved
    // input.
    void whatWasTypedIsNotLostByAccident_data()
    {
        QTest::addColumn<QString>("field");
        QTest::addColumn<bool>("asks");
        QTest::newRow("line in a row") << "Row { TextField {} }" << true;
        QTest::newRow("several lines") << "TextArea {}" << true;
        QTest::newRow("search") << "SearchField {}" << false;
    }
    // Tries the ways to leave a form, first untouched, then with a typed letter. The question has
    // to appear only in the second case, and only for fields whose text would be lost.
    void whatWasTypedIsNotLostByAccident()
    {
        QFETCH(QString, field);
        QFETCH(bool, asks);
        m_window->resize(900, 700);
        QQuickItem *page = make("Item { property alias form: form; Dialog { id: form; acceptText: 'Save'; " + field + " } }");
        auto *form = qvariant_cast<QObject *>(page->property("form"));
        const auto question = [form] { return qvariant_cast<QObject *>(form->property("question")); };
        const auto key = [this](Qt::Key key) { QTest::keyClick(m_window.data(), key); };
        // Each click lands 20 further right, so two in a row never hit the same point. The first
        // is at x = 40; the copy stored in the loop's list takes over that count and clicks at 60.
        auto clickBeside = [this, x = 20]() mutable { // no double click
            QTest::mouseClick(m_window.data(), Qt::LeftButton, {}, {x += 20, 650});
        };
        const auto open = [&] {
            QMetaObject::invokeMethod(form, "open");
            QTRY_VERIFY(form->property("opened").toBool());
        };

        // Nothing has been typed yet, so a click beside the form closes it without a question.
        open();
        clickBeside();
        QTRY_VERIFY(!form->property("visible").toBool());

        // The same round for a click beside, closing the window and Escape. Closing the window
        // must also be held back by the question, since the later steps still use that window.
        for (const std::function<void()> &closing : {std::function<void()>(clickBeside),
                 std::function<void()>([this] { m_window->close(); }), std::function<void()>([&] { key(Qt::Key_Escape); })}) {
            open();
            key(Qt::Key_A);
            QCOMPARE(form->property("unsaved").toBool(), asks);
            // The search field raises no question, so there is nothing further to try in the loop.
            if (!asks)
                break;
            closing();
            QTRY_VERIFY(question() && question()->property("opened").toBool());
            key(Qt::Key_Escape); // takes the question back
            QTRY_VERIFY(!question());
            // Taking back the question must leave the form itself open.
            QVERIFY(form->property("opened").toBool());
            key(Qt::Key_Backspace); // as it was, there is nothing to lose
            QVERIFY(!form->property("unsaved").toBool());
        }
        // The break above leaves only the loop; without this return the search row would go on to
        // wait for a question that never comes.
        if (!asks)
            return;
        // This time the question is answered instead of taken back: Tab moves on from the button
        // focused at first, Return presses the next one, and the form closes although it holds
        // typed text.
        key(Qt::Key_A);
        key(Qt::Key_Escape);
        QTRY_VERIFY(question() && question()->property("opened").toBool());
        key(Qt::Key_Tab);
        key(Qt::Key_Return);
        QTRY_VERIFY(!form->property("visible").toBool());
    }

    // Hiding the field stands in for turning to another page of the form. The letter typed before
    // must still count as unsaved while its field is invisible.
    void whatWasTypedOnAnotherPageIsNotLostEither()
    {
        QQuickItem *page =
            make("Item { property alias form: form; property alias field: field; Dialog { id: form; TextField { id: field } } }");
        auto *form = qvariant_cast<QObject *>(page->property("form"));
        QMetaObject::invokeMethod(form, "open");
        QTRY_VERIFY(form->property("opened").toBool());
        QTest::keyClick(m_window.data(), Qt::Key_A);
        qvariant_cast<QObject *>(page->property("field"))->setProperty("visible", false);
        QVERIFY(form->property("unsaved").toBool());
    }

    // Unloading the page while a question is open over its form has to destroy both, so that no
    // question is left behind without its dialog.
    void aQuestionGoesWithItsDialog()
    {
        m_window->resize(900, 700);
        QQuickItem *page =
            make("Loader { sourceComponent: Item { property alias form: form; Dialog { id: form; unsaved: true } } }");
        // QPointer turns null when its object is deleted, which makes the destruction visible to
        // the checks at the end.
        const QPointer<QObject> form = qvariant_cast<QObject *>(page->property("item").value<QObject *>()->property("form"));
        QMetaObject::invokeMethod(form, "open");
        QTRY_VERIFY(form->property("opened").toBool());
        QTest::keyClick(m_window.data(), Qt::Key_Escape);
        // Fetched once, straight after Escape, so the question must already exist when the key has
        // been handled; only its opening is waited for.
        const QPointer<QObject> question = qvariant_cast<QObject *>(form->property("question"));
        QTRY_VERIFY(question && question->property("opened").toBool());
        page->setProperty("active", false); // as when the session ends
        QTRY_VERIFY(!form);
        QTRY_VERIFY(!question);
    }

    // The letter A goes to the first field, so only the second mandatory one is empty. It must
    // show no problem until accepting is tried, then show one and take the focus.
    void saysWhatIsMissing()
    {
        QQuickItem *page = make(
            "Item { property alias form: form; property alias second: second; property int accepted: 0; Dialog { id: form; acceptText: 'Save'; closeOnAccept: false;"
            "onAccepted: ++parent.accepted;"
            "Row { property alias mandatory: first.mandatory; TextField { id: first; mandatory: true } TextArea { id: second; mandatory: true } } } }");
        auto *form = qvariant_cast<QObject *>(page->property("form"));
        auto *second = qvariant_cast<QQuickItem *>(page->property("second"));
        QMetaObject::invokeMethod(form, "open");
        QTRY_VERIFY(form->property("opened").toBool());
        QTest::keyClick(m_window.data(), Qt::Key_A);
        QVERIFY(second->property("problem").toString().isEmpty());
        QMetaObject::invokeMethod(form, "tryAccept");
        QVERIFY(!second->property("problem").toString().isEmpty());
        QVERIFY(second->hasActiveFocus());
        // No click is needed before typing, as the failed accept has moved the focus here. The
        // first letter fills the field and clears the problem.
        QTest::keyClick(m_window.data(), Qt::Key_B);
        QVERIFY(second->property("problem").toString().isEmpty());
    }

    // The mandatory field is hidden until loading is done, so focus starts in the note, past the
    // combo box before it. Once the mandatory field appears it takes the focus, unless the user
    // has already begun to type.
    void beginsWithWhatIsMandatoryOnceItIsThere()
    {
        m_window->resize(900, 700);
        QQuickItem *page = make(
            "Item { id: page; property alias form: form; property bool loaded: false; property alias wanted: wanted; property alias note: note;"
            "Dialog { id: form; acceptText: 'Save'; acceptEnabled: page.loaded;"
            "Row { ComboBox { model: ['+54'] } TextField { id: note } } Column { visible: page.loaded; TextField { id: wanted; mandatory: true } Item { width: 1; height: 2000 } } } }");
        const auto has = [page](
                             const char *field) { return qvariant_cast<QQuickItem *>(page->property(field))->hasActiveFocus(); };
        for (const bool typing : {false, true}) {
            // The second pass needs the mandatory field hidden again before the form opens, so
            // that focus starts in the note once more.
            page->setProperty("loaded", false);
            auto *form = qvariant_cast<QObject *>(page->property("form"));
            QMetaObject::invokeMethod(form, "open");
            QTRY_VERIFY(form->property("opened").toBool());
            QVERIFY(has("note"));
            if (typing)
                QTest::keyClick(m_window.data(), Qt::Key_A);
            page->setProperty("loaded", true);
            QTRY_VERIFY(has(typing ? "note" : "wanted"));
            QMetaObject::invokeMethod(form, "close");
            QTRY_VERIFY(!form->property("visible").toBool());
        }
    }

    // Switching the option on reveals an item 200 high below it, and switching it off hides that
    // again. The switch has to stay in place both times, or a second click at the same spot would
    // hit something else.
    void whatAnOptionShowsMovesNothingFromUnderThePointer()
    {
        m_window->resize(900, 900);
        QQuickItem *page = make("Item { property alias form: form; property alias option: option;"
                                "Dialog { id: form; TextField {} Switch { id: option }"
                                "Item { width: 1; height: 200; visible: option.checked } } }");
        auto *form = qvariant_cast<QObject *>(page->property("form"));
        auto *option = qvariant_cast<QQuickItem *>(page->property("option"));
        QMetaObject::invokeMethod(form, "open");
        QTRY_VERIFY(form->property("opened").toBool());
        // Measured once, before the first click; both clicks and both comparisons use this point.
        const QPointF place = option->mapToScene(option->boundingRect().center());
        for (const bool on : {true, false}) {
            QTest::mouseClick(m_window.data(), Qt::LeftButton, {}, place.toPoint());
            QCOMPARE(option->property("checked").toBool(), on);
            // Leaves time for a layout change or movement to show before the position is compared.
            QTest::qWait(50);
            QCOMPARE(option->mapToScene(option->boundingRect().center()), place);
        }
    }

    // The callback opens the next dialog while the question is on its way out. Focus must end up
    // in the new dialog and not be handed back to the button that asked.
    void questionLeavesTheKeyboardToTheNextDialog()
    {
        QQuickItem *page =
            make("Button { property alias next: next; property var question; TextField { id: name; parent: next.body }"
                 "Dialog { id: next } onClicked: question = Dialogs.ask(this, {acceptText: 'On'}, () => next.open()) }");
        page->forceActiveFocus();
        QTest::keyClick(m_window.data(), Qt::Key_Return);
        QTRY_VERIFY(qvariant_cast<QObject *>(page->property("question"))->property("opened").toBool());
        QTest::keyClick(m_window.data(), Qt::Key_Return);
        auto *next = qvariant_cast<QObject *>(page->property("next"));
        QTRY_VERIFY(next->property("opened").toBool());
        QTRY_VERIFY(next->property("activeFocus").toBool());
    }

    // Return on the button opens the first question, and Return on that one opens the second from
    // its callback. When the second is dismissed, focus has to get back to the button, past the
    // first dialog.
    void theKeyboardComesBackFromADialogThatADialogOpened()
    {
        QQuickItem *page = make("Button { property var shown; onClicked: shown = Dialogs.ask(this, {acceptText: 'On'},"
                                "() => shown = Dialogs.ask(this, {acceptText: 'On'}, () => {})) }");
        page->forceActiveFocus();
        const QObject *before = nullptr;
        for (int dialog = 1; dialog <= 2; ++dialog) {
            QTest::keyClick(m_window.data(), Qt::Key_Return);
            const auto shown = [page] { return qvariant_cast<QObject *>(page->property("shown")); };
            // In the first pass any dialog differs from null; in the second it must be another
            // than the first, which may still be closing and report itself as opened.
            QTRY_VERIFY(shown() != before);
            QTRY_VERIFY(shown()->property("opened").toBool());
            before = shown();
        }
        QTest::keyClick(m_window.data(), Qt::Key_Escape);
        QTRY_VERIFY(page->hasActiveFocus());
    }

    // Accepting sets rows to 0, which removes the button that had asked and so the place the focus
    // would return to. The lower dialog must take the focus itself, or Escape would no longer
    // reach it.
    void theKeyboardStaysInADialogWhoseRowWentWithTheAnswer()
    {
        m_window->resize(900, 700);
        QQuickItem *page = make(
            "Button { id: page; property var lower; property var question; property int rows: 1;"
            "onClicked: lower = Dialogs.showAppDialog(this, list, {});"
            "Component { id: list; Dialog { id: dialog; Column { TabStop {} Repeater { model: page.rows; Button { text: 'Accept';"
            "onClicked: page.question = Dialogs.ask(this, {acceptText: 'Accept'}, () => page.rows = 0) } } } } } }");
        const auto dialog = [page](const char *name) { return qvariant_cast<QObject *>(page->property(name)); };
        page->forceActiveFocus();
        QTest::keyClick(m_window.data(), Qt::Key_Return);
        QTRY_VERIFY(dialog("lower")->property("opened").toBool());
        // Walks the tab stops and tries Return on each one until the button in the row is hit and
        // has set the question.
        while (!dialog("question")) {
            QTest::keyClick(m_window.data(), Qt::Key_Tab);
            QTest::keyClick(m_window.data(), Qt::Key_Return);
        }
        QTRY_VERIFY(dialog("question")->property("opened").toBool());
        QTest::keyClick(m_window.data(), Qt::Key_Return);
        QTRY_VERIFY(!dialog("question"));
        QVERIFY(dialog("lower")->property("activeFocus").toBool());
        QTest::keyClick(m_window.data(), Qt::Key_Escape);
        QTRY_VERIFY(!dialog("lower"));
        QTRY_VERIFY(page->hasActiveFocus());
    }

    // The rows differ in whether the message is shown after the dialog has opened or before it.
    void aMessageIsReachedByKeyOverADialog_data()
    {
        QTest::addColumn<bool>("over");
        QTest::newRow("over it") << true;
        QTest::newRow("below it") << false;
    }
    // F6 may move the focus to a message only if it came after the dialog. In that case Return
    // triggers its action and the focus goes back to where it was; otherwise neither key may touch
    // the message.
    void aMessageIsReachedByKeyOverADialog()
    {
        QFETCH(bool, over);
        make("Item { SnackBarHost {} }");
        QQuickItem *page = make("Item { property Dialog dialog: Dialog { title: 'One' } }");
        auto *dialog = page->property("dialog").value<QObject *>();
        int done = 0;
        const auto offer = [&done] {
            snackBars().show({.text = "Removed", .actionText = "Undo", .action = [&done] { ++done; }});
        };
        if (!over)
            offer();
        QMetaObject::invokeMethod(dialog, "open");
        QTRY_VERIFY(dialog->property("opened").toBool());
        if (over)
            offer();
        // Remembered after the dialog has opened and the message is in place, so that a change can
        // only come from the keys that follow.
        const QPointer begun = m_window->activeFocusItem();
        QTest::keyClick(m_window.data(), Qt::Key_F6);
        QCOMPARE(m_window->activeFocusItem() != begun, over);
        QTest::keyClick(m_window.data(), Qt::Key_Return);
        // One run of the action is expected for a message over the dialog, none for one below it.
        QCOMPARE(done, int(over));
        if (over)
            QTRY_COMPARE(m_window->activeFocusItem(), begun);
    }

    // The wheel must reach the upper of two dialogs, then the open list of a combo box in the
    // lower one, and must close that list when turned beside it.
    void theWheelTurnsWhatStandsOnTop()
    {
        m_window->resize(900, 700);
        QQuickItem *page =
            make("Item { property alias lower: lower; property alias upper: upper; property alias end: end;"
                 "property alias list: list.popup; Dialog { id: lower; acceptText: 'On'; ComboBox { id: list; model: 40 } }"
                 "Dialog { id: upper; Item { width: 10; height: 2000; Item { id: end; y: 1999 } } } }");
        const auto show = [page](const char *name, bool shown) {
            auto *popup = qvariant_cast<QObject *>(page->property(name));
            QMetaObject::invokeMethod(popup, shown ? "open" : "close");
            // Opening is complete when opened becomes true, closing when visible becomes false, so
            // the property to wait for depends on the direction.
            QTRY_COMPARE(popup->property(shown ? "opened" : "visible").toBool(), shown);
        };
        show("lower", true);
        show("upper", true);
        // The marker sits at y 1999 in content far taller than the 700 high window. Scrolling that
        // content down moves the marker up in the scene.
        const auto *end = qvariant_cast<QQuickItem *>(page->property("end"));
        const double before = end->mapToScene({}).y();
        turnWheel(-240, {450, 350});
        QTRY_VERIFY(end->mapToScene({}).y() < before - 100);

        // The upper dialog has to be gone first, so that the list in the lower one is what stands
        // on top.
        show("upper", false);
        show("list", true);
        const auto *rows = qvariant_cast<QQuickItem *>(qvariant_cast<QObject *>(page->property("list"))->property("contentItem"));
        turnWheel(-240, rows->mapToScene({50, 50}));
        QTRY_VERIFY(rows->property("contentY").toDouble() > 100);
        turnWheel(-240, {450, 20}); // beside it
        QTRY_VERIFY(!qvariant_cast<QObject *>(page->property("list"))->property("visible").toBool());
    }

    void aLinkInADialogIsClicked_data()
    {
        QTest::addColumn<QString>("link");
        QTest::newRow("alone") << "Link { text: 'Terms'; onClicked: ++page.clicks }";
        // The handler on the surrounding text adds 9, so the total tells who got the click: 1 is
        // the link alone, 9 the text alone, 10 both.
        QTest::newRow("in a text that is clicked as well")
            << "LinkedText { width: 300; text: '%1'; linkText: 'Terms'; onLinkClicked: ++page.clicks;"
               "TapHandler { onTapped: page.clicks += 9 } }";
    }
    // Clicks close to the top left corner of the dialog's body, where the link text begins, and
    // expects exactly one click to be counted for the link.
    void aLinkInADialogIsClicked()
    {
        QFETCH(QString, link);
        m_window->resize(900, 700);
        QQuickItem *page =
            make("Item { id: page; property int clicks; property alias form: form; Dialog { id: form; " + link + " } }");
        auto *form = qvariant_cast<QObject *>(page->property("form"));
        QMetaObject::invokeMethod(form, "open");
        QTRY_VERIFY(form->property("opened").toBool());
        const auto *body = qvariant_cast<QQuickItem *>(form->property("body"));
        QTest::mouseClick(m_window.data(), Qt::LeftButton, {}, body->mapToScene({9, 9}).toPoint());
        QCOMPARE(page->property("clicks").toInt(), 1);
    }

    // A running indicator outside the dialog keeps the window rendering. Once the dialog covers
    // it, frames have to stop, while an indicator inside the dialog must still be drawn.
    void nothingIsDrawnForWhatADialogCovers()
    {
        QQuickItem *page = make(
            "Item { property alias dialog: dialog; property alias inside: inside; property alias outside: outside;"
            "BusyIndicator { id: outside; running: true } Dialog { id: dialog; BusyIndicator { id: inside; running: false } } }");
        // Counts the frames rendered within 300 ms. Up to 3 are put down to single updates; more
        // than that means something keeps moving.
        const auto moves = [this] {
            QSignalSpy frames(m_window.data(), &QQuickWindow::afterRendering);
            QTest::qWait(300);
            return frames.size() > 3;
        };
        QVERIFY(moves());
        auto *dialog = qvariant_cast<QObject *>(page->property("dialog"));
        QMetaObject::invokeMethod(dialog, "open");
        // Retried because opening the dialog draws frames of its own; each try measures a new 300
        // ms.
        QTRY_VERIFY(!moves());
        qvariant_cast<QObject *>(page->property("inside"))->setProperty("running", true);
        QVERIFY(moves());
        QMetaObject::invokeMethod(dialog, "close");
        QTRY_VERIFY(!dialog->property("visible").toBool());
        // The outer indicator was never stopped, so it must turn again as soon as nothing covers
        // it.
        QVERIFY(moves());
    }

    // A click beside an open list may close only the list, with the form staying open and no
    // question asked, whether or not a choice was made. A later click beside the form must then
    // raise the question about the changed choice.
    void aClickThatClosesAListLosesNoChoice()
    {
        m_window->resize(900, 700);
        QQuickItem *page =
            make("Item { property alias form: form; property alias list: list; Dialog { id: form; acceptText: 'Save';"
                 "ComboBox { id: list; width: 200; model: ['One', 'Two'] } } }");
        auto *form = qvariant_cast<QObject *>(page->property("form")), *list = qvariant_cast<QObject *>(page->property("list"));
        const auto popup = [list] { return qvariant_cast<QObject *>(list->property("popup")); };
        const auto clickBeside = [this] { QTest::mouseClick(m_window.data(), Qt::LeftButton, {}, {20, 650}); };
        const auto clickList = [&] {
            const auto *item = qobject_cast<QQuickItem *>(list);
            QTest::mouseClick(m_window.data(), Qt::LeftButton, {}, item->mapToScene({100, item->height() / 2}).toPoint());
            QTRY_VERIFY(popup()->property("opened").toBool());
        };
        QMetaObject::invokeMethod(form, "open");
        QTRY_VERIFY(form->property("opened").toBool());
        clickList();
        clickBeside();
        QTRY_VERIFY(!popup()->property("visible").toBool());
        QVERIFY(form->property("opened").toBool());

        // Down and Return move the choice from the first entry to the second, index 1, which gives
        // the form something to lose.
        clickList();
        QTest::keyClick(m_window.data(), Qt::Key_Down);
        QTest::keyClick(m_window.data(), Qt::Key_Return);
        QCOMPARE(list->property("currentIndex"), 1);
        QTRY_VERIFY(!popup()->property("visible").toBool());
        clickList();
        clickBeside();
        QTRY_VERIFY(!popup()->property("visible").toBool());
        // The choice is already unsaved here, so a click that went through to the form would have
        // brought up the question.
        QVERIFY(form->property("opened").toBool() && !qvariant_cast<QObject *>(form->property("question")));
        // The next click falls on the same point as the last one. Waiting out the double click
        // interval makes it count as a click of its own.
        QTest::qWait(QGuiApplication::styleHints()->mouseDoubleClickInterval() + 50);
        clickBeside();
        QTRY_VERIFY(qvariant_cast<QObject *>(form->property("question")));
    }
};

QTEST_MAIN(DialogsTest)
#include "dialogs_test.moc"
