/*
 * Builds small pieces of QML with make(), drives them through the window with mouse, key, wheel
 * and accessibility calls, and checks what they counted, where the keyboard went and what a screen
 * reader is told. Most snippets carry their own counter or object names, which the C++ side reads
 * back as properties. The window and the engine come from the base class. Some controls behave
 * differently after a key than after a click, so the last input before a popup opens is part of a
 * test's set-up. Real waits matter too: they separate clicks from double clicks and let queued
 * focus changes happen.
 */
#include "finditem.h"
#include "heldkeys.h"
#include "windowtest.h"

#include <QAccessible>
#include <QQmlProperty>
#include <QStyleHints>

/// What people with a keyboard or a screen reader meet.
class ControlsTest : public WindowTest {
    Q_OBJECT

private Q_SLOTS:
    // Each snippet is left open, without its closing brace; the test adds the counter, text and
    // size. The numbers differ by how a double click counts: once for the button (1 + 1 + 1 + 1 +
    // 1 = 5), twice for the arrow that steps (1 + 2 + 1 + 1 + 1 = 6). A check box also counts it
    // twice but leaves out Enter, which makes 5 again.
    void everythingIsPressedInEveryWay_data()
    {
        QTest::addColumn<QString>("control");
        QTest::addColumn<int>("presses"); // by a click, a double click, Space, Enter and a screen reader
        QTest::newRow("button") << "Button { onClicked: ++presses; " << 5;
        QTest::newRow("arrow") << "IconButton { steps: true; onClicked: ++presses; " << 6;
        QTest::newRow("row") << "ItemDelegate { onClicked: ++presses; " << 5;
        QTest::newRow("tab") << "TabButton { onClicked: ++presses; " << 6;
        QTest::newRow("menu") << "MenuItem { onTriggered: ++presses; " << 5;
        // There Enter is the form's.
        QTest::newRow("box") << "CheckBox { onToggled: ++presses; " << 5;
        QTest::newRow("switch") << "Switch { onToggled: ++presses; " << 5;
    }
    void everythingIsPressedInEveryWay()
    {
        QFETCH(QString, control);
        QQuickItem *item = make(control + "property int presses; text: 'x'; width: 100; height: 40 }");
        QTest::mouseClick(m_window.data(), Qt::RightButton, {}, {20, 20});
        QCOMPARE(item->property("presses").toInt(), 0);
        QTest::mouseClick(m_window.data(), Qt::LeftButton, {}, {20, 20});
        // Waits out the double click interval, so that this click and the first half of the next
        // double click aren't taken for a pair.
        QTest::qWait(QGuiApplication::styleHints()->mouseDoubleClickInterval() + 50);
        QTest::mouseDClick(m_window.data(), Qt::LeftButton, {}, {20, 20});
        item->forceActiveFocus();
        QTest::keyPress(m_window.data(), Qt::Key_Space);
        // Repeats come as a release and a press, both flagged as auto-repeat. However many arrive,
        // Space counts once in the total.
        for (const QEvent::Type type : {QEvent::KeyRelease, QEvent::KeyPress}) { // held down for long
            QKeyEvent again(type, Qt::Key_Space, {}, " ", true);
            QGuiApplication::sendEvent(m_window.data(), &again);
        }
        QTest::keyRelease(m_window.data(), Qt::Key_Space);
        QTest::keyClick(m_window.data(), Qt::Key_Return);
        // No screen reader runs during the test, so accessibility is switched on by hand before an
        // interface is asked for.
        QAccessible::setActive(true);
        QAccessible::queryAccessibleInterface(item)->actionInterface()->doAction(QAccessibleActionInterface::pressAction());
        QTEST(item->property("presses").toInt(), "presses");
    }

    // Covers repeats that come without the auto-repeat flag. The item ignores flagged presses, so
    // its count shows what the filter made of the plain events.
    void aKeyThatIsHeldDownIsPressedOnce()
    {
        HeldKeys held;
        m_window->installEventFilter(&held);
        QQuickItem *item = make("Item { property int presses; Keys.onPressed: event => presses += event.isAutoRepeat ? 0 : 1 }");
        item->forceActiveFocus();
        // This constructor takes native key codes and leaves auto-repeat at false. The time must
        // be set separately, as it is what tells a repeat from a new press here.
        const auto send = [this](QEvent::Type type, quint64 time) {
            QKeyEvent event(type, Qt::Key_Delete, {}, 119, 0, 0);
            event.setTimestamp(time);
            QGuiApplication::sendEvent(m_window.data(), &event);
        };
        send(QEvent::KeyPress, 1000);
        // The release and press of a repeat share one time, such as 1660 and 1660. The last
        // release at 1750 and the press at 1800 are 50 ms apart, so that press is a new one and
        // raises the count to 2.
        for (const int time : {1660, 1700, 1740}) {
            send(QEvent::KeyRelease, time);
            send(QEvent::KeyPress, time);
        }
        send(QEvent::KeyRelease, 1750);
        QCOMPARE(item->property("presses").toInt(), 1);
        send(QEvent::KeyPress, 1800);
        QCOMPARE(item->property("presses").toInt(), 2);
    }

    // A million characters, as might come from somebody else's input, must be cut to under 100,000
    // before they are laid out.
    void nobodyElsesTextHoldsUpTheWindow()
    {
        for (const QString control : {"Label", "SelectableText"}) {
            QQuickItem *item = make(control + " { property string said: 'a'; text: said }");
            item->setProperty("said", QString(1'000'000, 'a'));
            QVERIFY(item->property("text").toString().size() < 100'000);
            // The short value shows that the cut left the binding of text to said alive: an
            // assignment to text inside the control would have ended it, and "Hola" would not
            // arrive.
            item->setProperty("said", "Hola");
            QCOMPARE(item->property("text"), "Hola");
        }
    }

    void aDoubleClickLeavesOpenWhatItOpens_data()
    {
        QTest::addColumn<QString>("opener");
        QTest::newRow("dialog")
            << "Button { text: 'x'; onClicked: dialog.open(); property Dialog dialog: Dialog { title: 'x' } }";
        QTest::newRow("picture") << "ZoomableImage { source: ''; Item { width: 40; height: 40 } }";
    }
    // The first click opens the popup, and the second lands 150 ms later in the same place, now
    // outside or on top of what came up. The popup must still be open after that.
    void aDoubleClickLeavesOpenWhatItOpens()
    {
        QFETCH(QString, opener);
        const QQuickItem *item = make(opener);
        for (int click : {1, 2}) {
            QTest::mouseClick(m_window.data(), Qt::LeftButton, {}, {9, 36});
            // 150 ms after the first click, 300 ms after the second, long enough for a closing
            // popup to no longer count as opened.
            QTest::qWait(click * 150); // it would fade
        }
        // children() also holds objects that aren't items, such as popups; childItems() would
        // leave those out.
        QVERIFY(std::ranges::any_of(item->children(), [](const QObject *child) { return child->property("opened").toBool(); }));
    }

    // The button hides itself on the first click, and the answer appears in the same spot, so the
    // second half of the double click falls on it. It must stay unchecked then, yet take a
    // separate click afterwards.
    void aDoubleClickAnswersNothingThatItHasBroughtThere()
    {
        for (const QString control : {"CheckBox", "RadioButton"}) {
            QQuickItem *page = make("Item { Button { id: first; text: 'x'; onClicked: visible = false } " + control +
                " { objectName: 'answer'; visible: !first.visible; text: 'x'; width: 40; height: 40 } }");
            QTest::mouseDClick(m_window.data(), Qt::LeftButton, {}, {9, 9});
            const QObject *answer = page->findChild<QObject *>("answer");
            QVERIFY(answer->property("visible").toBool() && !answer->property("checked").toBool());
            QTest::mouseClick(m_window.data(), Qt::LeftButton, {}, {9, 9});
            QVERIFY(answer->property("checked").toBool());
        }
    }

    // The same walk is made through a column with a TabStop, a view whose delegates are the
    // controls, and a view whose controls lie inside the delegates. The tall views have room for
    // all three rows, so End finds the last one already made.
    void aListIsOneTabStop_data()
    {
        QTest::addColumn<QString>("list");
        QTest::newRow("column") << "Column { TabStop {} Repeater { model: 3; Button { objectName: index } } }";
        QTest::newRow("view") << "ListView { width: 99; height: 999; model: 3; delegate: ItemDelegate { objectName: index } }";
        QTest::newRow("view of cards")
            << "ListView { width: 99; height: 999; model: 3; delegate: Item { width: 9; height: 40; Button { objectName: index } } }";
    }
    void aListIsOneTabStop()
    {
        QFETCH(QString, list);
        QQuickItem *page =
            make("FocusScope { Column { Button { objectName: 'before' } " + list + " Button { objectName: 'after' } } }");
        page->forceActiveFocus();
        QStringList places;
        // Tab reaches "before" and then enters the list at 0; Down goes to 1. Tab leaves the whole
        // list for "after", and Backtab returns to 1, where the keyboard was last, not to the end.
        // End and Home go to 2 and 0, and Backtab leaves for "before".
        for (int key :
            {Qt::Key_Tab, Qt::Key_Tab, Qt::Key_Down, Qt::Key_Tab, Qt::Key_Backtab, Qt::Key_End, Qt::Key_Home, Qt::Key_Backtab})
            places.append(keyboardAfter(key));
        QCOMPARE(places.join(' '), "before 0 1 after 1 2 0 before");
    }

    // The arrow passes over the text field between b and c. Moving there also chooses: c must emit
    // clicked, as a mouse click would, and b must lose its check mark.
    void arrowKeysChooseAmongRadioButtons()
    {
        QQuickItem *page =
            make("FocusScope { property string chosen; Column { TabStop {}"
                 "RadioButton { objectName: 'a' } RadioButton { objectName: 'b'; checked: true }"
                 "TextField { } RadioButton { objectName: 'c'; onClicked: page.chosen = text; text: 'C' } } id: page }");
        page->forceActiveFocus();
        page->findChild<QQuickItem *>("b")->forceActiveFocus();
        QCOMPARE(keyboardAfter(Qt::Key_Down), "c");
        QCOMPARE(page->property("chosen"), "C");
        QVERIFY(!page->findChild<QQuickItem *>("b")->property("checked").toBool());
    }

    // Removing a row destroys the button that has the keyboard. Return on b hands it to c, the
    // next row; Return on c, the last one, hands it to a, the only row left. This gives "abca".
    void aRowThatGoesLeavesTheKeyboardToTheNext()
    {
        make("FocusScope { ListModel { id: rows; ListElement { name: 'a' } ListElement { name: 'b' } ListElement { name: 'c' } }"
             "Column { TabStop {} Repeater { model: rows; Button { objectName: name; onClicked: rows.remove(index) } } } }")
            ->forceActiveFocus();
        QString places;
        for (int key : {Qt::Key_Tab, Qt::Key_Down, Qt::Key_Return, Qt::Key_Return})
            places += keyboardAfter(key);
        QCOMPARE(places, "abca");
    }

    // A press may make the row current and move the focus. The button must still get its click
    // from the release that follows.
    void aButtonInARowNeedsOneClick()
    {
        QQuickItem *list =
            make("ListView { property int clicks; width: 99; height: 99; model: 2; delegate: Item { width: 99; height: 40; "
                 "id: row; Button { text: 'x'; onClicked: ++row.ListView.view.clicks } } }");
        for (int row : {1, 0}) {
            QTest::mousePress(m_window.data(), Qt::LeftButton, {}, {9, 9 + 40 * row});
            // Lets the event loop run between press and release, so that whatever the press sets
            // off in the list has happened before the button is let go.
            QTest::qWait(50);
            QTest::mouseRelease(m_window.data(), Qt::LeftButton, {}, {9, 9 + 40 * row});
        }
        QCOMPARE(list->property("clicks").toInt(), 2);
        QTRY_COMPARE(list->property("currentIndex").toInt(), 0);
    }

    // A text field among the controls changes the rule for the group: Tab stops at each control
    // instead of leaving after the first, since the arrow keys belong to the text.
    void aListOfFieldsIsAForm()
    {
        make("FocusScope { Column { TabStop {} TextField { objectName: 'a' } Button { objectName: 'b' } } }")->forceActiveFocus();
        QCOMPARE(keyboardAfter(Qt::Key_Tab) + keyboardAfter(Qt::Key_Tab), "ab");
    }

    void tabGoesOnFromAControlThatHasGone_data()
    {
        QTest::addColumn<QString>("end");
        QTest::addColumn<QString>("next");
        QTest::newRow("disabled") << "enabled = false" << "c";
        QTest::newRow("hidden") << "visible = false" << "a"; // of the same group
    }
    // The row's code becomes the click handler of b, so Return takes away the very button that has
    // the keyboard. Tab must then go on from there instead of starting over or getting stuck.
    void tabGoesOnFromAControlThatHasGone()
    {
        QFETCH(QString, end);
        QQuickItem *page =
            make("FocusScope { Column { Button { objectName: 'a' } Button { objectName: 'b'; onClicked: " + end.toUtf8() +
                " } Button { objectName: 'c' } } }");
        page->findChild<QQuickItem *>("b")->forceActiveFocus();
        QTest::keyClick(m_window.data(), Qt::Key_Return);
        QTEST(keyboardAfter(Qt::Key_Tab), "next");
    }

    // Hiding the inner column takes b away along with its parent. The keyboard must go to a, in
    // the nearest column still in sight, and not to the last button, whose empty name would fail
    // the comparison.
    void theKeyboardStaysCloseToWhatHasGone()
    {
        QQuickItem *page =
            make("FocusScope { property bool keys: KeyboardUse.active; Column { Column { Button { objectName: 'a' }"
                 "Column { Button { objectName: 'b'; onClicked: parent.visible = false } } } Button {} } }");
        page->findChild<QQuickItem *>("b")->forceActiveFocus();
        QTest::keyClick(m_window.data(), Qt::Key_Return);
        QTRY_COMPARE(m_window->activeFocusItem()->objectName(), "a");
    }

    // After its field has gone, somebody may still be typing. The 2 must be lost rather than end
    // up in the price-like 70 of the other field, even once the time for moving the keyboard is
    // over.
    void whatIsTypedIntoAFieldThatHasGoneGoesIntoNoOther()
    {
        QQuickItem *page = make("FocusScope { property bool keys: KeyboardUse.active; Column {"
                                "TextField { objectName: 'a'; text: '70' } TextField { objectName: 'b' } } }");
        auto *written = page->findChild<QQuickItem *>("b");
        written->forceActiveFocus();
        QTest::keyClick(m_window.data(), Qt::Key_1);
        written->setVisible(false); // such as when a colleague removes what it belongs to
        QTest::qWait(400); // by then the keyboard would stay close to it
        QTest::keyClick(m_window.data(), Qt::Key_2);
        QCOMPARE(page->findChild<QQuickItem *>("a")->property("text"), "70");
    }

    // Here the keyboard does move into a text field, because what went was a button. A second
    // Space may come from somebody who still means the button, so it must not replace a text that
    // is selected on arrival.
    void aKeyForAButtonThatHasGoneOverwritesNoText()
    {
        QQuickItem *page =
            make("FocusScope { property bool keys: KeyboardUse.active; Column {"
                 "TextField { objectName: 'a'; text: '70' } Button { objectName: 'b'; onClicked: visible = false } } }");
        page->findChild<QQuickItem *>("b")->forceActiveFocus();
        QTest::keyClick(m_window.data(), Qt::Key_Space);
        QTRY_COMPARE(m_window->activeFocusItem()->objectName(), "a");
        QTest::keyClick(m_window.data(), Qt::Key_Space);
        // trimmed() allows for a space added beside the 70. Had the space replaced the text, an
        // empty string would be left.
        QCOMPARE(page->findChild<QQuickItem *>("a")->property("text").toString().trimmed(), "70");
    }

    // The row is removed from outside while its text field has the keyboard. If the keyboard went
    // on to the next row's button, the Space meant as text would press it.
    void whoeverWroteInARowThatHasGonePressesNothingInTheNext()
    {
        QQuickItem *page = make("FocusScope { id: page; property int presses; function removeRow() { rows.remove(0); }"
                                "ListModel { id: rows; ListElement { name: 'a' } ListElement { name: 'b' } }"
                                "ListView { width: 300; height: 300; model: rows; delegate: Column {"
                                "Button { onClicked: ++page.presses } TextField { objectName: name } } } }");
        // findItem() looks by a condition on items. findChild() follows QObject parents, which
        // need not lead from the page to the delegates of a view.
        findItem(page, [](const auto *item) { return item->objectName() == "a"; })->forceActiveFocus();
        QTest::qWait(50);
        QMetaObject::invokeMethod(page, "removeRow");
        QTest::qWait(50);
        QTest::keyClick(m_window.data(), Qt::Key_Space);
        QCOMPARE(page->property("presses").toInt(), 0);
    }

    void whatIsWaitingKeepsTheKeyboardAndCantBePressed_data()
    {
        QTest::addColumn<QString>("control");
        QTest::newRow("button") << "Button { onClicked: ++presses";
        QTest::newRow("switch") << "Switch { onToggled: ++presses";
    }
    // The control starts to wait by itself: the first press raises the counter, and waiting is
    // bound to the counter being above 0. All further ways of pressing must then leave it at 1.
    void whatIsWaitingKeepsTheKeyboardAndCantBePressed()
    {
        QFETCH(QString, control);
        QQuickItem *item = make(control.toUtf8() + "; waiting: presses > 0; property int presses; text: 'x' }");
        const auto press = [&] {
            QTest::mouseClick(m_window.data(), Qt::LeftButton, {}, {9, 9});
            QTest::mouseDClick(m_window.data(), Qt::LeftButton, {}, {9, 9});
            QTest::keyClick(m_window.data(), Qt::Key_Space);
            QTest::keyClick(m_window.data(), Qt::Key_Return);
            QAccessible::setActive(true);
            QAccessible::queryAccessibleInterface(item)->actionInterface()->doAction(QAccessibleActionInterface::pressAction());
        };
        item->forceActiveFocus();
        QTest::keyClick(m_window.data(), Qt::Key_Space);
        press();
        QCOMPARE(item->property("presses").toInt(), 1);
        // Waiting must not work like disabling, which would take the keyboard away from the
        // control and leave the user without a place.
        QVERIFY(item->hasActiveFocus());
        // Ends the wait by hand; one more click is then counted, which shows that the earlier ones
        // were held back by the waiting alone.
        item->setProperty("waiting", false);
        QTest::mouseClick(m_window.data(), Qt::LeftButton, {}, {9, 9});
        QCOMPARE(item->property("presses").toInt(), 2);
    }

    // Covers the arrow keys, choosing by a letter, and opening the list to pick from it. None may
    // change the index while the box waits.
    void aBoxThatWaitsKeepsItsChoice()
    {
        QQuickItem *box = make("ComboBox { model: ['a', 'b', 'c']; waiting: true; property bool keys: KeyboardUse.active }");
        box->forceActiveFocus();
        for (const int key : {Qt::Key_Down, Qt::Key_Down, Qt::Key_C, Qt::Key_Space, Qt::Key_Down, Qt::Key_Return})
            QTest::keyClick(m_window.data(), Qt::Key(key));
        QCOMPARE(box->property("currentIndex").toInt(), 0);
        box->setProperty("waiting", false);
        // The same key moves the index from 0 to 1 once the wait is over, so the keys before did
        // reach the box.
        QTest::keyClick(m_window.data(), Qt::Key_Down);
        QCOMPARE(box->property("currentIndex").toInt(), 1);
    }

    // Hidden entries stand first, in the middle and last, and a separator lies between a and b.
    // Down must pass over both kinds, while Home and End must stop at the outermost entries in
    // sight.
    void menuKeysPassOverSeparators()
    {
        QQuickItem *item =
            make("Item { property Menu menu: Menu { MenuItem { visible: false } MenuItem { objectName: 'a' } MenuSeparator {}"
                 " MenuItem { visible: false }"
                 " MenuItem { objectName: 'b' } MenuItem { visible: false } } }");
        QTest::keyClick(m_window.data(), Qt::Key_Return); // opened by the keyboard, it begins at the first entry in sight
        auto *menu = item->property("menu").value<QObject *>();
        QMetaObject::invokeMethod(menu, "open");
        QCOMPARE(m_window->activeFocusItem()->objectName(), "a");
        QCOMPARE(keyboardAfter(Qt::Key_Down), "b");
        QCOMPARE(keyboardAfter(Qt::Key_Home), "a");
        QCOMPARE(keyboardAfter(Qt::Key_End), "b");

        QMetaObject::invokeMethod(menu, "close");
        QTRY_VERIFY(!menu->property("visible").toBool());
        QTest::mouseClick(m_window.data(), Qt::LeftButton); // opened by the mouse, it begins nowhere
        QMetaObject::invokeMethod(menu, "open");
        QCOMPARE(keyboardAfter(Qt::Key_End), "b");
    }

    // Opened after a key, the menu gives the keyboard to the checked second entry instead of the
    // first, so the arrow keys start from the present choice.
    void aMenuOfChoicesBeginsAtTheChosenOne()
    {
        QQuickItem *item = make("Item { property Menu menu: Menu { MenuItem { checkable: true } MenuItem { checkable: true; "
                                "checked: true; objectName: 'now' } } }");
        QTest::keyClick(m_window.data(), Qt::Key_Return);
        QMetaObject::invokeMethod(item->property("menu").value<QObject *>(), "open");
        QCOMPARE(m_window->activeFocusItem()->objectName(), "now");
    }

    // The menu starts at y 20 and so covers the lower half of the 40 pixel button that opens it. A
    // double click there has its second half on the menu's entry, one at y 10 beside the menu.
    // Neither may close the menu or trigger anything.
    void anOpenMenuTakesTheClicks()
    {
        QQuickItem *page = make(
            "Item { id: page; property int clicks; property alias menu: menu; Button { x: 200; y: 200; text: 'x'; onClicked: ++page.clicks }"
            "IconButton { size: 40; onClicked: menu.open(); Menu { id: menu; y: 20; MenuItem { text: 'x'; onTriggered: ++page.clicks } } } }");
        auto *menu = page->property("menu").value<QObject *>();
        const auto click = [this](const QPoint &place) { QTest::mouseClick(m_window.data(), Qt::LeftButton, {}, place); };
        const auto wait = [] { QTest::qWait(QGuiApplication::styleHints()->mouseDoubleClickInterval() + 50); };
        for (const QPoint &place : {QPoint(20, 10), QPoint(20, 35)}) { // beside the menu, and where its first entry comes
            QTest::mouseDClick(m_window.data(), Qt::LeftButton, {}, place);
            wait();
            QVERIFY(menu->property("opened").toBool());
            // This click lies on the opening button but outside the menu. It must close the menu
            // without opening it again, which the second check after the wait would reveal.
            click({20, 10});
            QTRY_VERIFY(!menu->property("visible").toBool());
            wait();
            QVERIFY(!menu->property("visible").toBool());
        }
        click({20, 10});
        wait();
        // The click that closes the menu must not also reach the page's button beneath it; clicks
        // would be 1 otherwise.
        click({210, 210});
        QTRY_VERIFY(!menu->property("visible").toBool());
        QCOMPARE(page->property("clicks"), 0);
    }

    // Two switches lie on top of each other, one on the page and one in the list it opens. The
    // first double click must toggle the page's alone, the second the list's alone, whether the
    // list is coming or going.
    void aDoubleClickDoesNothingToWhatItBringsUnderThePointer()
    {
        QQuickItem *page = make("Item { id: page; property string done; property alias list: list;"
                                "Switch { width: 200; height: 60; onToggled: { page.done += 'page '; list.open(); } }"
                                "DropDown { id: list; contentItem: Switch { implicitWidth: 200; implicitHeight: 60;"
                                "onToggled: { page.done += 'list '; list.close(); } } } }");
        const auto *list = page->property("list").value<QObject *>();
        for (const bool open : {true, false}) {
            for (int click : {1, 2}) {
                QTest::mouseClick(m_window.data(), Qt::LeftButton, {}, {40, 30});
                // Waits until the list is fully open or out of sight before the next click, so the
                // second half of the pair really meets the switch that was not there before.
                QTRY_COMPARE(list->property(open ? "opened" : "visible").toBool(), open);
                // After a pair, the pause keeps its second click from being joined with the first
                // click of the next pair.
                QTest::qWait(click == 2 ? QGuiApplication::styleHints()->mouseDoubleClickInterval() + 50 : 0);
            }
        }
        QCOMPARE(page->property("done"), "page list ");
    }

    // The bubble comes up below the 40 pixel strip, over the point at y 60. Wheel and click there
    // must still reach the mouse area behind it.
    void aToolTipLiesInNobodysWay()
    {
        QQuickItem *page = make("MouseArea { property string heard; property alias tip: tip; width: 400; height: 300;"
                                "onWheel: heard += 'wheel '; onClicked: heard += 'click';"
                                "Item { width: 400; height: 40; ToolTip { id: tip; text: 'abc'; focused: true } } }");
        QTest::keyClick(m_window.data(), Qt::Key_Tab);
        auto *tip = page->property("tip").value<QObject *>();
        // QQmlProperty can follow the dotted name into the bubble, which QObject::property() can't
        // do.
        QTRY_VERIFY(QQmlProperty::read(tip, "bubble.opened").toBool());
        turnWheel(-120, {200, 60});
        QTest::mouseClick(m_window.data(), Qt::LeftButton, {}, {200, 60});
        QCOMPARE(page->property("heard"), "wheel click");
    }

    void anOpenPopupStaysUntilSomebodyScrollsItsList_data()
    {
        QTest::addColumn<QString>("popup");
        QTest::newRow("menu") << "Menu { parent: row; y: 100; MenuItem {} }";
        QTest::newRow("drop-down") << "DropDown { parent: row; y: 100; contentItem: Item { implicitHeight: 40 } }";
    }
    // Content that moves on its own must leave the popup open; a turn of the wheel over the list
    // must close it. The content is 900 high in a view of 300, so there is room to scroll.
    void anOpenPopupStaysUntilSomebodyScrollsItsList()
    {
        QFETCH(QString, popup);
        QQuickItem *list = make("ScrollView { width: 400; height: 300; Item { id: row; width: 400; height: 900 }"
                                "property QtObject popup: " +
            popup + " }");
        auto *shown = list->property("popup").value<QObject *>();
        m_window->grabWindow(); // lays it out
        QMetaObject::invokeMethod(shown, "open");
        QTRY_VERIFY(shown->property("opened").toBool());
        // Sets the position from the program, without any input event, which is what tells it
        // apart from somebody scrolling.
        list->setProperty("contentY", 60); // as for a new row
        QVERIFY(shown->property("opened").toBool());
        turnWheel(-120, {300, 250});
        QTRY_VERIFY(!shown->property("visible").toBool());
    }

    void screenReadersHearWhatThingsAre()
    {
        QQuickItem *page = make(
            "Column { ProgressBar { objectName: 'bar'; value: 0.64 } Label { objectName: 'title'; text: 'x'; Accessible.role: Accessible.Heading }"
            "Link { objectName: 'link'; text: 'x' } SelectableText { objectName: 'value'; text: 'abc' }"
            "TextField { objectName: 'secret'; label: 'Clave'; password: true; text: 'abc' }"
            "TextField { objectName: 'price'; label: 'Precio'; placeholderText: '100'; helpText: 'USD' }"
            "Column { TabStop {} Button {} Row { Button { objectName: 'row'; Accessible.description: 'x' } Button {} } }"
            "ListView { objectName: 'list'; width: 99; height: 99; model: 2; delegate: ItemDelegate {} } }");
        QAccessible::setActive(true);
        const auto read = [page](const char *name) {
            return QAccessible::queryAccessibleInterface(page->findChild<QQuickItem *>(name));
        };
        // The value interface gives the plain number, the description gives the percentage in
        // words.
        QCOMPARE(read("bar")->valueInterface()->currentValue().toDouble(), 0.64);
        QCOMPARE(read("bar")->text(QAccessible::Description), "64 %");
        read("bar")->object()->setProperty("value", 0.996); // as a course of 250 steps whose last one is to do
        // The percentage is rounded down: 0.996 is told as 99 %, as 100 % would claim that nothing
        // is left to do.
        QCOMPARE(read("bar")->text(QAccessible::Description), "99 %");
        QCOMPARE(read("title")->role(), QAccessible::Heading);
        QCOMPARE(read("link")->role(), QAccessible::Link);
        QCOMPARE(read("value")->role(), QAccessible::StaticText);
        QCOMPARE(read("value")->text(QAccessible::Name), "abc");
        // The control's own description comes first, then its place. The column has two entries, a
        // button and a row of buttons, so the first button of that row counts as the second of
        // two.
        QCOMPARE(read("row")->text(QAccessible::Description), "x, 2 de 2");
        QQuickItem *entry = nullptr;
        QMetaObject::invokeMethod(
            page->findChild<QQuickItem *>("list"), "itemAtIndex", Q_RETURN_ARG(QQuickItem *, entry), Q_ARG(int, 1));
        // itemAtIndex() gives null for a row that isn't made, so this is checked before the row is
        // used.
        QVERIFY(entry);
        QCOMPARE(QAccessible::queryAccessibleInterface(entry)->text(QAccessible::Description), "2 de 2");

        QAccessibleInterface *secret = read("secret");
        QCOMPARE(secret->text(QAccessible::Name), "Clave");
        // A password may tell its length but none of its letters, through the value as well as
        // through the text interface.
        for (const QString &told : {secret->text(QAccessible::Value), secret->textInterface()->text(0, 3)})
            QVERIFY2(told.size() == 3 && !told.contains('a'), qPrintable(told));

        QAccessibleInterface *price = read("price");
        // While the field is empty, the help text is followed by the placeholder; once 48 is
        // typed, the placeholder is left out.
        QCOMPARE(price->text(QAccessible::Description), "USD. 100");
        price->object()->setProperty("text", "48");
        QCOMPARE(price->text(QAccessible::Description), "USD");
        int start = -1, end = -1;
        // A reader asks for the stretch of text with the same attributes around a position. It
        // must span the whole text; the -1 values would show that no answer came.
        price->textInterface()->attributes(0, &start, &end);
        QCOMPARE(price->textInterface()->text(start, end), "48");
    }

    // Covers a changed label, an error under the focused field, and a dialog. The first two are
    // announced by items that carry the notification role; the notices in the dialog must add no
    // announcement of their own.
    void screenReadersSayWhatComesUp()
    {
        QQuickItem *page = make(
            "Item { property alias label: label; property alias field: field; property alias dialog: dialog; Label { id: label; Spoken {} }"
            "TextField { id: field } Dialog { id: dialog; Notice { text: 'Antes de comprar' } }"
            "Loader { active: dialog.opened; sourceComponent: Item { visible: !dialog.opened; Notice { text: 'Nadie lo ve' } } } }");
        auto *label = page->property("label").value<QQuickItem *>();
        QAccessible::setActive(true);
        // Collects the names of visible notifications among the direct children of the window's
        // content. Items without an accessible interface yield null and are passed over.
        const auto said = [this] {
            QStringList names;
            for (QQuickItem *item : m_window->contentItem()->childItems()) {
                QAccessibleInterface *read = item->isVisible() ? QAccessible::queryAccessibleInterface(item) : nullptr;
                if (read && read->role() == QAccessible::Notification)
                    names.append(read->text(QAccessible::Name));
            }
            return names;
        };
        label->setProperty("text", "Pago validado");
        QTRY_COMPARE(said(), QStringList("Pago validado"));
        label->setVisible(false);
        QTRY_VERIFY(said().isEmpty());

        auto *field = page->property("field").value<QQuickItem *>();
        field->forceActiveFocus();
        field->setProperty("errorText", "Ingresá la nota.");
        QTRY_COMPARE(said(), QStringList("Ingresá la nota."));

        // A dialog is read as a whole.
        field->setProperty("errorText", "");
        auto *dialog = page->property("dialog").value<QObject *>();
        QMetaObject::invokeMethod(dialog, "open");
        QTRY_VERIFY(dialog->property("opened").toBool());
        QVERIFY(said().isEmpty());
    }

    // Both states are checked, since a control that is told as disabled for good would pass the
    // first check. The name of the kind is the failure message, as the loop has no data rows.
    void screenReadersHearWhatCannotBeUsed()
    {
        QAccessible::setActive(true);
        for (const char *kind : {"Button", "CheckBox", "Choice", "ComboBox", "RadioButton", "Slider", "Switch", "TextField"}) {
            QQuickItem *item = make(kind + QByteArray(" { enabled: false; Accessible.name: 'x' }"));
            QVERIFY2(QAccessible::queryAccessibleInterface(item)->state().disabled, kind);
            item->setEnabled(true);
            QVERIFY2(!QAccessible::queryAccessibleInterface(item)->state().disabled, kind);
        }
    }

    /// Where no graphics card draws, Qt ends the program over what is turned inside out.
    void choosingAnotherOptionEndsNothing()
    {
        // Automatic exclusion is off so that all 200 options can be checked and then unchecked
        // together. The spacing of 0.4 puts them at fractions of a pixel: column 1 is shifted by
        // 0.4, column 2 by 0.8.
        QQuickItem *options = make("Grid { id: options; property bool chosen: true; columns: 20; spacing: 0.4; "
                                   "Repeater { model: 200; RadioButton { autoExclusive: false; checked: options.chosen } } }");
        QTest::qWait(50);
        options->setProperty("chosen", false);
        // Nothing is compared. The test passes if the program is still running after the change
        // has been drawn for 300 ms.
        QTest::qWait(300);
    }

    void aClosedMenuGivesTheKeyboardBack_data()
    {
        QTest::addColumn<QString>("after"); // what became of the button that opened it
        QTest::addColumn<QString>("keyboard");
        QTest::newRow("to what opened it") << "" << "opener";
        QTest::newRow("past what is disabled") << "opener.enabled = false" << "next";
        QTest::newRow("past what is gone") << "opener.destroy()" << "next";
    }
    // The row's code runs in the click handler right after the menu opens, so the opener may
    // already be disabled or destroyed when Escape closes it. The keyboard must then go to the
    // next button.
    void aClosedMenuGivesTheKeyboardBack()
    {
        QFETCH(QString, after);
        QFETCH(QString, keyboard);
        // Uses a main window of its own, owned by made, as the way back for the keyboard is tested
        // there and not in the shared window.
        QQmlComponent component(m_engine.data());
        component.setData("import Tavello; MainWindow { composited: false; visible: true }", {});
        const std::unique_ptr<QObject> made(component.create());
        auto *window = qobject_cast<QQuickWindow *>(made.get());
        window->requestActivate();
        // Focus changes reach the application only from the active window, so the spy below would
        // hear nothing without this wait.
        QVERIFY(QTest::qWaitForWindowActive(window));
        QQuickItem *page =
            make("Column { Menu { id: menu; MenuItem {} } Button { id: opener; objectName: 'opener'; onClicked: { menu.open(); " +
                after + " } } Button { objectName: 'next' } }");
        // make() has put the page in the shared window; this moves it into the item that has the
        // keyboard in the new one.
        page->setParentItem(window->activeFocusItem());
        page->findChild<QQuickItem *>("opener")->forceActiveFocus();
        QTest::keyClick(window, Qt::Key_Return);
        QTRY_VERIFY(window->activeFocusItem()->inherits("QQuickMenuItem"));
        // Starts listening once the menu has the keyboard, so the last signal belongs to the
        // closing. Input methods follow this signal, not the window's own active item, and both
        // must agree.
        QSignalSpy told(qGuiApp, &QGuiApplication::focusObjectChanged);
        QTest::keyClick(window, Qt::Key_Escape);
        QTRY_COMPARE(window->activeFocusItem()->objectName(), keyboard);
        QCOMPARE(told.last()[0].value<QObject *>(), window->activeFocusItem()); // or dead keys write elsewhere
    }

private:
    /// The name of what has the keyboard after a key.
    QString keyboardAfter(int key)
    {
        QTest::keyClick(m_window.data(), Qt::Key(key));
        // Some moves of the keyboard are queued, so pending events are handled before the name is
        // read. An item without a name gives an empty string.
        QCoreApplication::processEvents();
        return m_window->activeFocusItem()->objectName();
    }
};

QTEST_MAIN(ControlsTest)
#include "controls_test.moc"
