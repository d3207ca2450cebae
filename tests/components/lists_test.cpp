/*
 * Shows tables, lists and pagers in a small window and checks what is in sight, what has the
 * keyboard and what is told to the page. setRows() fills m_students and hands it to QML as
 * "students"; table() and reorderList() give the QML text that reads it, and show() makes and lays
 * out the items. After keys, clicks or turns of the wheel, seen() reads the rows from the screen,
 * heard() reads them in the order of the items, and order() reads them from the model. As
 * m_students is shared, a test fills it before it shows anything.
 */
#include "clock.h"
#include "homeshell.h"
#include "rows.h"
#include "shownrows.h"
#include "steadypointer.h"
#include "windowtest.h"

#include <QRawFont>
#include <QSignalSpy>

struct Student {
    // Lets QML read the members by name, as in row.id and row.grade.
    Q_GADGET
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(int grade MEMBER grade)

public:
    QString id;
    int grade = 0;

    bool operator==(const Student &) const = default;
};

/// Counts how often a row is asked for.
struct CountedRows : Rows<Student> {
    QVariant data(const QModelIndex &index, int role) const override
    {
        ++asked;
        return Rows::data(index, role);
    }
    // Mutable, because data() is const and still has to count.
    mutable int asked = 0;
};

/// How tables and other lists behave in a window of 400 by 300.
class ListsTest : public WindowTest {
    Q_OBJECT

public:
    /// Takes the new order at once, as a screen's state does.
    Q_INVOKABLE void move(int from, int to)
    {
        // Called from QML by the list of reorderList(). The rows are changed in a copy and set as
        // a whole.
        QList<Student> students = m_students.all();
        students.move(from, to);
        m_students.set(students);
    }

private Q_SLOTS:
    void tableMakesOnlyTheRowsInSight_data()
    {
        QTest::addColumn<QString>("page");
        QTest::newRow("scrolls by itself") << "Item { %1 }";
        // Here the table gets no height of its own and stands in full length within the page, so
        // it has to find out from the page which rows are in sight.
        QTest::newRow("scrolls with its page") << "ScrollView { width: 400; height: 300; PageHeader { height: 0 } %1 }";
    }
    void tableMakesOnlyTheRowsInSight()
    {
        QFETCH(QString, page);
        setRows(5000);
        show(page.arg(table(page.startsWith("Item") ? "height: 300" : "")));
        QTRY_COMPARE(seen(), "0 1 2 3 4 5");
        // An angle of 120 scrolls by 100 pixels, so ten turns of 132 make 1100 pixels, or 25 rows
        // of 44.
        for (int i = 0; i < 10; ++i)
            turnWheel(-132);
        QTRY_COMPARE(seen(), "25 26 27 28 29 30");
        QTest::mouseClick(m_window.data(), Qt::LeftButton, {}, {50, 100});
        QTest::keyClick(m_window.data(), Qt::Key_End);
        // Compared without waiting: a key leads there at once and does not glide.
        QCOMPARE(seen(), "4994 4995 4996 4997 4998 4999");
        // Far fewer than the 5000 rows, so neither scrolling nor the leap to the end may go
        // through them all.
        QVERIFY(m_students.asked < 200);
        // The heading stays at the upper edge, however far the rows are scrolled.
        QCOMPARE(itemsOf("TableHeading", m_window->contentItem()).first()->mapToScene({}).y(), 0);
    }

    void tableIsWalkedByKeys()
    {
        setRows(40);
        QSignalSpy opened(show(table("height: 300")), SIGNAL(opened(QVariant)));
        // A page is five rows, from 1 to 6 and from 39 to 34. At the last row another Down changes
        // nothing.
        const QList<std::pair<Qt::Key, QString>> way{{Qt::Key_Tab, "0"}, {Qt::Key_Down, "1"}, {Qt::Key_PageDown, "6"},
            {Qt::Key_End, "39"}, {Qt::Key_Down, "39"}, {Qt::Key_PageUp, "34"}, {Qt::Key_Home, "0"}};
        for (const auto &[key, id] : way) {
            QTest::keyClick(m_window.data(), key);
            // Return opens the row that has the keyboard, which tells where the key before it has
            // led.
            QTest::keyClick(m_window.data(), Qt::Key_Return);
            QCOMPARE(opened.last().first().value<Student>().id, id);
        }
    }

    void tableIsOneTabStop()
    {
        setRows(40);
        QQuickItem *page = show("Column { Button { objectName: 'before' }" + table("height: 200; button: RowButton {}") +
            "Button { objectName: 'after' } }");
        const auto keyboardAfter = [&](Qt::Key key) {
            QTest::keyClick(m_window.data(), key);
            QQuickItem *item = m_window->activeFocusItem();
            // A button within a row is no TableRow and has no name here, so stopping on one would
            // give an empty text and fail.
            return itemsOf("TableRow", page).contains(item) ? "row" : item->objectName();
        };
        page->findChild<QQuickItem *>("before")->forceActiveFocus();
        QCOMPARE(keyboardAfter(Qt::Key_Tab), "row");
        QCOMPARE(keyboardAfter(Qt::Key_Tab), "after");
        QCOMPARE(keyboardAfter(Qt::Key_Backtab), "row");
        QCOMPARE(keyboardAfter(Qt::Key_Backtab), "before");
    }

    void tabComesBackToAButtonInSight()
    {
        const QQuickItem *page =
            show("Column { ListView { width: 300; height: 100; focus: true; model: 30; delegate: FocusScope {"
                 "width: 300; height: 40; Button { height: 40; visible: index !== 1; text: index } } }"
                 "Button { text: 'after' } }");
        const QQuickItem *list = page->childItems().first();
        const auto keyboardAfter = [&](Qt::Key key) {
            QTest::keyClick(m_window.data(), key);
            // Lets what the key has set off come to its end before the keyboard is looked for.
            QCoreApplication::processEvents();
            return m_window->activeFocusItem()->property("text").toString();
        };
        keyboardAfter(Qt::Key_Down); // to what can only be read
        keyboardAfter(Qt::Key_Tab);
        // Row 1 hides its button, so the keyboard comes back to that of row 2, part of which is in
        // sight.
        QCOMPARE(keyboardAfter(Qt::Key_Backtab), "2");
        keyboardAfter(Qt::Key_Tab);
        // Scrolls by 1000 pixels, which takes row 2 far out of sight while the keyboard is outside
        // the list.
        turnWheel(-1200);
        QTRY_COMPARE(list->property("contentY").toInt(), 1000);
        QCOMPARE(keyboardAfter(Qt::Key_Backtab), "2");
        // The list has come back with the keyboard: two rows of 40 lie above row 2.
        QCOMPARE(list->property("contentY").toInt(), 80);
    }

    void reloadedTableKeepsItsPlace()
    {
        setRows(100);
        QQuickItem *shown = show(table("height: 300"));
        QSignalSpy opened(shown, SIGNAL(opened(QVariant)));
        // Twice 220 pixels, which is ten rows of 44.
        for (int i = 0; i < 2; ++i)
            turnWheel(-264);
        QTRY_COMPARE(seen(), "10 11 12 13 14 15");
        clickRow("11");
        QCOMPARE(opened.last().first().value<Student>().id, "11");

        QList<Student> students = m_students.all();
        // Row 50 comes to the front and pushes the others down by one, so that index 12 is row 11,
        // the one just opened, and index 14 is row 13.
        students.move(50, 0);
        students[12].grade = 7;
        students.removeAt(14);
        m_students.set(students);
        // The list still stands at its tenth place: row 9 has moved in at the top, and with 13
        // gone, 14 and 15 are where they were.
        QTRY_COMPARE(seen(), "9 10 11 12 14 15");
        // The keyboard, however, has gone along with row 11, although its grade and its place have
        // changed.
        QTest::keyClick(m_window.data(), Qt::Key_Return);
        QCOMPARE(opened.last().first().value<Student>().id, "11");

        students = m_students.all();
        std::reverse(students.begin(), students.end());
        m_students.set(students);
        // Even when all rows change places, the list stays where it was scrolled to and does not
        // run after row 11.
        QTRY_COMPARE(seen(), "89 88 87 86 85 84");
    }

    void aClickIsNotForTheRowThatHasJustComeUnderThePointer()
    {
        shared<SteadyPointer>();
        // Time stands still from here on, so only advance() can make a row old enough to be
        // clicked.
        StoppedClock clock;
        setRows(10);
        QSignalSpy opened(show(table("height: 300")), SIGNAL(opened(QVariant)));
        QTRY_COMPARE(seen(), "0 1 2 3 4 5");
        const auto idAfterClick = [&](const QPoint &place) {
            opened.clear();
            QTest::mouseClick(m_window.data(), Qt::LeftButton, {}, place);
            return opened.isEmpty() ? "none" : opened.last().first().value<Student>().id;
        };
        const QPoint resting{50, 150};
        const int under = idAfterClick(resting).toInt();
        const auto removeFirst = [this] {
            m_students.set(m_students.all().mid(1));
            // Lays out the rows, so that the next one has really come under the pointer before the
            // click.
            m_window->grabWindow();
        };
        removeFirst();
        QCOMPARE(idAfterClick(resting), "none");
        clock.advance(std::chrono::seconds(1)); // the person sees which one it is now
        QCOMPARE(idAfterClick(resting), QString::number(under + 1));
        removeFirst();
        // The pointer has moved by itself, so the click counts although no time has passed since
        // the rows did.
        QCOMPARE(idAfterClick(resting + QPoint(5, 0)), QString::number(under + 2)); // aimed at anew
        m_students.set(m_students.all().mid(0, 6)); // nothing has moved there
        QCOMPARE(idAfterClick(resting + QPoint(5, 0)), QString::number(under + 2));
    }

    void screenReadersFindRowsAsTheyStand()
    {
        setRows(100);
        show(table("height: 300"));
        turnWheel(-264);
        QTRY_COMPARE(seen(), "5 6 7 8 9 10");
        QList<Student> students = m_students.all();
        std::swap(students[6], students[9]);
        m_students.set(students);
        QTRY_COMPARE(seen(), "5 9 7 8 6 10");
        // The items themselves have to change their order, not only their places. Rows out of
        // sight may stand before and after these, hence contains().
        QTRY_VERIFY(heard().contains("5 9 7 8 6 10"));
    }
    void conversationIsHeardFromItsBeginning()
    {
        setRows(100);
        show("ListView { width: 400; height: 300; model: students; verticalLayoutDirection: ListView.BottomToTop;"
             "delegate: ItemDelegate { required property var row; height: 50 } }");
        // Six rows of 50 fit. Row 0 stands at the bottom, but the top one, row 5, is read first.
        QTRY_VERIFY(heard("ItemDelegate").contains("5 4 3 2 1 0"));
    }

    void enterTakesTheOnlyMatchOfAPicker()
    {
        setRows(2);
        QQuickItem *field = show("SearchField { property string taken; found: students; take: row => taken = row.id }");
        field->forceActiveFocus();
        QTest::keyClick(m_window.data(), Qt::Key_A);
        QTest::keyClick(m_window.data(), Qt::Key_Return);
        // With two matches Return cannot know which one is meant, and takes none.
        QCOMPARE(field->property("taken").toString(), "");
        setRows(1);
        QTest::keyClick(m_window.data(), Qt::Key_Return);
        QCOMPARE(field->property("taken").toString(), "0");
        QTest::keyClick(m_window.data(), Qt::Key_B);
        QCOMPARE(field->property("text").toString(), "b"); // it begins anew
    }

    void otherRowsAreAllInReach_data()
    {
        QTest::addColumn<int>("first");
        QTest::addColumn<int>("rowHeight");
        QTest::newRow("filtered") << 30 << 44;
        // Rows 40 to 139 have none in common with the first 40, and they are higher too, so
        // nothing known about the old rows helps.
        QTest::newRow("higher ones") << 40 << 56;
    }
    void otherRowsAreAllInReach()
    {
        QFETCH(int, first);
        QFETCH(int, rowHeight);
        setRows(first < 40 ? 40 : 140);
        // Taken before the list is set back to 40 rows: 30 to 39 in the first case, 40 to 139 in
        // the second.
        const QList<Student> next = m_students.all().mid(first);
        setRows(40);
        QQuickItem *shown = show(table("height: 300"));
        // Forty turns of 600 make 20000 pixels, more than the longest list has, so this reaches
        // the end in either direction.
        const auto scroll = [this](int angle) {
            for (int i = 0; i < 40; ++i) {
                turnWheel(angle);
                m_window->grabWindow();
            }
            QTest::qWait(400); // until it has come to rest
        };
        scroll(-600);
        QTRY_COMPARE(seen(), "34 35 36 37 38 39");
        // Changed while the list stands at its end, from where the upper rows have to be found
        // again.
        m_students.set(next);
        shown->setProperty("rowHeight", rowHeight);
        for (int i = 0; i < 20; ++i) { // a page after the other
            turnWheel(240);
            QTest::qWait(50);
        }
        scroll(600);
        QTRY_COMPARE(seen().section(' ', 0, 0), next.first().id);
        scroll(-600);
        QTRY_COMPARE(seen().section(' ', -1), next.last().id);
    }

    void keyboardGoesToARowThatHasJustCome()
    {
        setRows(3);
        QQuickItem *shown = show(table("height: 300"));
        setRows(100);
        // Asked for before the window has been laid out with the new rows, of which only three
        // were there when it was shown.
        QVERIFY(QMetaObject::invokeMethod(shown, "go", Q_ARG(int, 50)));
        // Scrolled just far enough for row 50 to stand at the bottom.
        QTRY_COMPARE(seen(), "45 46 47 48 49 50");
        QCOMPARE(m_window->activeFocusItem()->property("row").value<Student>().id, "50");
    }

    void keysEndTheGlidingOfTheWheel()
    {
        setRows(100);
        show(table("height: 300"));
        QTest::keyClick(m_window.data(), Qt::Key_Tab);
        QTest::keyClick(m_window.data(), Qt::Key_End);
        turnWheel(1200);
        QTest::keyClick(m_window.data(), Qt::Key_End);
        // Waited out in full, because a glide that went on would carry the list away from the end
        // only after a while.
        QTest::qWait(400); // longer than it glides
        QCOMPARE(seen(), "94 95 96 97 98 99");
    }

    void menuBelongsToTheRowThatItWasOpenedFor_data()
    {
        QTest::addColumn<bool>("byKeys");
        QTest::newRow("by keys") << true;
        QTest::newRow("with the right button") << false;
    }
    void menuBelongsToTheRowThatItWasOpenedFor()
    {
        QFETCH(bool, byKeys);
        setRows(3);
        QQuickItem *shown = show(table("property string chosen; menu: Component { RowMenu { id: menu; MenuItem { text: 'x';"
                                       "onTriggered: chosen = menu.row.id } } }"));
        QSignalSpy opened(shown, SIGNAL(opened(QVariant)));
        if (byKeys) {
            // Leads to row 1, where the right button is pressed in the other case too.
            for (const Qt::Key key : {Qt::Key_Tab, Qt::Key_Down, Qt::Key_Menu})
                QTest::keyClick(m_window.data(), key);
        } else {
            QTest::mouseClick(m_window.data(), Qt::RightButton, {}, {50, 100});
        }
        QTest::keyClick(m_window.data(), Qt::Key_Down);
        // Row 1 now stands where row 0 was. The menu has to keep the row itself and not its
        // number.
        m_students.set(m_students.all().mid(1));
        m_window->grabWindow();
        QTest::keyClick(m_window.data(), Qt::Key_Return);
        QCOMPARE(shown->property("chosen").toString(), "1");
        // Neither the right button nor Return within the menu may open the row.
        QCOMPARE(opened.count(), 0);
    }

    void aRowThatIsScrolledAwayGoesAfterItsMenu()
    {
        setRows(20);
        QQuickItem *shown = show(table("height: 290; menu: Component { RowMenu { MenuItem { text: 'x' } } }"));
        QTest::mouseClick(m_window.data(), Qt::RightButton, {}, {50, 50});
        // Turns null if the menu is destroyed, which is what the last line looks for.
        const QPointer<QObject> menu = itemsOf("MenuItem", m_window->contentItem()).value(0)->property("menu").value<QObject *>();
        // The first row is 44 high: at 40 its lower edge is still in sight, at 50 the row is gone
        // and the list could let go of it.
        for (const int way : {40, 50}) {
            shown->property("scrolled").value<QObject *>()->setProperty("contentY", way);
            m_window->grabWindow();
        }
        shown->setHeight(289); // as by rounding, while what the menu stands in is told that it moves
        QVERIFY(menu);
    }

    void aListIsAsItWasLeft()
    {
        ShownRows<Student> students{{.searched = {&Student::id}}};
        const auto fill = [&students] {
            QList<Student> all;
            // Each grade from 0 to 99 comes three times, so the order by grade also has to settle
            // rows that are equal.
            for (int i = 0; i < 300; ++i)
                all.append({QString::number(i), i % 100});
            students.set(all);
        };
        // Takes the place of m_students under the same name, so that table() can be used as it is.
        // The next setRows() puts that one back.
        m_engine->rootContext()->setContextProperty("students", &students);
        const QString page =
            "Item { id: page; width: 400; height: 300; property alias table: table; property string folder; SearchField { id: search; list: students }"
            "ListMemory { list: students; view: table; choice: page.folder; onBroughtBack: choice => page.folder = choice }" +
            table("id: table; height: 300") + "}";
        fill();
        QPointer<QQuickItem> shown = show(page);
        shown->setProperty("folder", "2027");
        students.setSearch("1");
        students.sortBy("grade", true);
        QCoreApplication::processEvents(); // it goes to its beginning
        for (int i = 0; i < 2; ++i)
            turnWheel(-264);
        // The list was scrolled by ten rows, so these six of the searched and sorted rows should
        // be in sight.
        QStringList ids;
        for (const Student &student : students.shown().mid(10, 6))
            ids.append(student.id);
        const QString rows = ids.join(' ');
        QTRY_COMPARE(seen(), rows);
        clickRow(ids[1]);
        delete shown;

        // Clears rows, search and order, so that what comes back below can only come from what was
        // remembered.
        students.set({});
        students.showAll();
        students.sortBy({});
        // The page is there before its rows are, so its place can be found again only when fill()
        // brings them.
        shown = show(page);
        fill(); // its answer comes later
        QTRY_COMPARE(seen(), rows);
        QCOMPARE(students.search(), "1");
        QCOMPARE(shown->property("folder").toString(), "2027");
        auto *left = shown->property("table").value<QQuickItem *>();
        // The second row in sight is the one that was clicked before the page went.
        QCOMPARE(left->property("openedId").toString(), rows.section(' ', 1, 1));
    }

    void headingsAskForAnOrder()
    {
        setRows(3);
        // The table only asks for an order. What is shown as sorted is what the page sets here.
        QQuickItem *shown = show(table("onSortRequested: (key, down) => { sortedBy = key; descending = down }"));
        const auto order = [shown] {
            return shown->property("sortedBy").toString() + (shown->property("descending").toBool() ? " down" : " up");
        };
        // The last column is 80 wide, so it begins at 320. A second click on the same heading
        // turns its order round.
        QTest::mouseClick(m_window.data(), Qt::LeftButton, {}, {380, 20});
        QCOMPARE(order(), "grade up");
        QTest::mouseClick(m_window.data(), Qt::LeftButton, {}, {380, 20});
        QCOMPARE(order(), "grade down");
        // Up from the first row leads into the headings, to the first of them.
        for (const Qt::Key key : {Qt::Key_Tab, Qt::Key_Up, Qt::Key_Return})
            QTest::keyClick(m_window.data(), key);
        QCOMPARE(order(), "id up");
    }

    void boxesTickTheRowsThatHaveOne()
    {
        setRows(3);
        QQuickItem *shown =
            show(table("ticked: []; tickable: row => row.id !== '1'; onTickToggled: row => ticked = ticked.concat(row.id)"));
        QSignalSpy opened(shown, SIGNAL(opened(QVariant)));
        // Row 0 is clicked on its box, the others further right. In row 2 that ticks as well; row
        // 1 has no box, so it is opened instead.
        for (const int y : {50, 100, 150})
            QTest::mouseClick(m_window.data(), Qt::LeftButton, {}, {y == 50 ? 20 : 200, y});
        QCOMPARE(shown->property("ticked").toStringList(), QStringList({"0", "2"}));
        QCOMPARE(opened.count(), 1);
    }

    void typefaceHasDigitsOfOneWidth()
    {
        const QRawFont font = QRawFont::fromFont(QFont("Inter"));
        QString digits;
        for (char16_t digit = 0xE071; digit <= 0xE07A; ++digit)
            digits.append(digit);
        const QList<quint32> glyphs = font.glyphIndexesForString(digits);
        // Glyph 0 stands for a character that the font lacks. Without this check ten missing
        // digits would pass, being of one width too.
        QVERIFY(!glyphs.contains(0));
        for (const QPointF &advance : font.advancesForGlyphIndexes(glyphs))
            QCOMPARE(advance, font.advancesForGlyphIndexes(glyphs).first());
    }

    void pagerLeadsToBothEndsByKeys()
    {
        QQuickItem *pager =
            show("Pager { before: 0; count: 50; total: 120; onNextRequested: before += 50; onPreviousRequested: before -= 50 }");
        QTest::keyClick(m_window.data(), Qt::Key_Tab);
        QStringList places;
        for (int i = 0; i < 5; ++i) {
            QTest::keyClick(m_window.data(), Qt::Key_Return);
            // The last page is shorter: 120 less 100 leaves 20.
            pager->setProperty("count", qMin(50, 120 - pager->property("before").toInt()));
            places.append(pager->property("before").toString());
        }
        // At 100 there is no next page and at 0 none before, so the keyboard has to pass to the
        // other button each time, or Return would do nothing.
        QCOMPARE(places.join(' '), "50 100 50 0 50");
    }

    void rowsAreDraggedToAnotherPlace()
    {
        setRows(5);
        QQuickItem *list = show(reorderList());
        QSignalSpy moved(list, SIGNAL(moved(int, int)));
        // Rows are 44 high: this goes from the middle of the first to the middle of the third.
        drag({15, 22}, {15, 110});
        QCOMPARE(moved.count(), 1);
        QCOMPARE(order(), "1 2 0 3 4");
        QTRY_COMPARE(seen("ReorderItem", 0), "1 2 0 3 4");
        QTest::qWait(400); // until the rows have come to rest
        // Eight pixels do not reach another row, and the drag after it is taken back with Escape,
        // so neither is told.
        drag({15, 22}, {15, 30});
        drag({15, 22}, {15, 110}, true);
        QCOMPARE(moved.count(), 1);
    }

    void rowsAreMovedByKeys_data()
    {
        QTest::addColumn<QList<Qt::Key>>("keys");
        QTest::addColumn<QString>("order");
        QTest::addColumn<int>("told");
        // The list is told once, when the row is put down, and not at each step on the way.
        QTest::newRow("put down") << QList{Qt::Key_Space, Qt::Key_Down, Qt::Key_Down, Qt::Key_Space} << "1 2 0 3 4" << 1;
        QTest::newRow("to the end and one back")
            << QList{Qt::Key_Space, Qt::Key_End, Qt::Key_Up, Qt::Key_Return} << "1 2 3 0 4" << 1;
        QTest::newRow("taken back") << QList{Qt::Key_Space, Qt::Key_Down, Qt::Key_Escape} << "0 1 2 3 4" << 0;
        QTest::newRow("where it was") << QList{Qt::Key_Space, Qt::Key_Down, Qt::Key_Up, Qt::Key_Space} << "0 1 2 3 4" << 0;
        // Tab takes the keyboard away from a row that is still held, which puts it back. The last
        // key must not put it down any more.
        QTest::newRow("left alone") << QList{Qt::Key_Space, Qt::Key_Down, Qt::Key_Tab, Qt::Key_Space} << "0 1 2 3 4" << 0;
        // Keys pressed before Space only choose the row. Here the last one is taken and put first.
        QTest::newRow("another one") << QList{Qt::Key_End, Qt::Key_Space, Qt::Key_Home, Qt::Key_Space} << "4 0 1 2 3" << 1;
    }
    void rowsAreMovedByKeys()
    {
        QFETCH(QList<Qt::Key>, keys);
        setRows(5);
        QSignalSpy moved(show(reorderList()), SIGNAL(moved(int, int)));
        QTest::keyClick(m_window.data(), Qt::Key_Tab);
        for (const Qt::Key key : keys)
            QTest::keyClick(m_window.data(), key);
        QTEST(order(), "order");
        QTEST(int(moved.count()), "told");
        QTRY_COMPARE(seen("ReorderItem", 0), order());
    }

    void orderThatIsRefusedGoesBack()
    {
        setRows(5);
        show(reorderList("onMoved: {}"));
        // The handler stores nothing, so the model keeps its order and the rows have to return to
        // it.
        drag({15, 22}, {15, 110});
        QTRY_COMPARE(seen("ReorderItem", 0), "0 1 2 3 4");
    }

    void pageScrollsUnderADraggedRow()
    {
        setRows(30);
        QQuickItem *page =
            show("ScrollView { width: 400; height: 300; Column { " + reorderList() + "Item { width: 1; height: 900 } } }");
        QTest::mousePress(m_window.data(), Qt::LeftButton, {}, {15, 22});
        // The pointer then rests near the lower edge, and the page has to scroll on without
        // further moves.
        for (const int y : {50, 290})
            QTest::mouseMove(m_window.data(), {15, y});
        // Stops when the end of the list, at 1320, reaches the lower edge, although the page goes
        // on for another 900 below it.
        QTRY_COMPARE(page->property("contentY").toReal(), 30 * 44 - 300.0);
        QTest::mouseRelease(m_window.data(), Qt::LeftButton, {}, {15, 290});
        QCOMPARE(order().section(' ', -1), "0");
    }

    void aRowIsPutDownInAListThatGotShorter()
    {
        setRows(5);
        show(reorderList());
        QTest::keyClick(m_window.data(), Qt::Key_Tab);
        QTest::keyClick(m_window.data(), Qt::Key_Space);
        // Row 0 is held at the fifth place when only three rows remain, so it is put down at the
        // last one that there still is.
        QTest::keyClick(m_window.data(), Qt::Key_End);
        setRows(3);
        QTest::keyClick(m_window.data(), Qt::Key_Space);
        QCOMPARE(order(), "1 2 0");
    }

private:
    QString reorderList(const QString &more = "onMoved: (from, to) => test.move(from, to)")
    {
        m_engine->rootContext()->setContextProperty("test", this);
        // The line break ends whatever stands last in the given text, which would otherwise run
        // into the next item. The handle is at the left, where the tests drag at 15.
        return "ReorderList { width: 400; model: students; " + more +
            "\nReorderItem { required property var row; text: row.id; height: 44; ReorderHandle { y: 6 } Button { x: 36 } } }";
    }
    QString order() const
    {
        QStringList ids;
        for (const Student &student : m_students.all())
            ids.append(student.id);
        return ids.join(' ');
    }
    void drag(const QPoint &from, const QPoint &to, bool takenBack = false)
    {
        QTest::mousePress(m_window.data(), Qt::LeftButton, {}, from);
        // Goes in four steps, as a hand would, the last of which ends exactly on the target: 44,
        // 66, 88 and 110 when coming from 22.
        for (int i = 1; i <= 4; ++i)
            QTest::mouseMove(m_window.data(), from + (to - from) * i / 4);
        // Pressed while the button is still down, as letting go would already put the row down.
        if (takenBack)
            QTest::keyClick(m_window.data(), Qt::Key_Escape);
        QTest::mouseRelease(m_window.data(), Qt::LeftButton, {}, to);
    }

    static QString table(const QString &more)
    {
        return "DataTable { width: 400; model: students; " + more +
            "\nTextColumn { title: 'Id'; text: row => row.id; sortKey: 'id' }"
            "NumberColumn { title: 'Nota'; width: 80; text: row => row.grade; sortKey: 'grade' } }";
    }

    QQuickItem *show(const QString &qml)
    {
        QQuickItem *item = make(qml);
        m_window->grabWindow(); // lays it out
        return item;
    }

    /// The items of a QML type, in any depth.
    static QList<QQuickItem *> itemsOf(const QByteArray &type, QQuickItem *parent)
    {
        QList<QQuickItem *> items;
        for (QQuickItem *item : parent->childItems()) {
            // The QML engine names such a class by its type, an underscore and more. With the
            // underscore, "TableRow" does not also find types whose names only begin like that.
            if (QByteArray(item->metaObject()->className()).startsWith(type + '_'))
                items.append(item);
            items += itemsOf(type, item);
        }
        return items;
    }

    /// The ids of the rows that are wholly in sight, from top to bottom.
    QString seen(const QByteArray &type = "TableRow", int top = 30) const
    {
        // Sorted by their height on the screen, as the items may have been made in another order.
        QMap<qreal, QString> ids;
        for (QQuickItem *row : itemsOf(type, m_window->contentItem())) {
            const qreal y = row->mapToScene({}).y();
            // The upper limit of 30 leaves out rows under the heading. At the lower edge half a
            // row is enough: with 300 pixels and rows of 44, it has to begin above 278.
            if (row->isVisible() && y >= top && y < m_window->height() - row->height() / 2)
                ids[y] = row->property("row").value<Student>().id;
        }
        return ids.values().join(' ');
    }

    /// The ids of the rows, in the order in which screen readers find them.
    QString heard(const QByteArray &type = "TableRow") const
    {
        // Keeps the order of the child items, unlike seen(), and includes rows beyond the edges as
        // long as they are visible items.
        QStringList ids;
        for (const QQuickItem *row : itemsOf(type, m_window->contentItem())) {
            if (row->isVisible())
                ids.append(row->property("row").value<Student>().id);
        }
        return ids.join(' ');
    }

    /// Where it is just now: the last pixels may still be scrolled.
    void clickRow(const QString &id)
    {
        // Clicks nothing if no visible row has this id.
        for (QQuickItem *row : itemsOf("TableRow", m_window->contentItem())) {
            if (row->isVisible() && row->property("row").value<Student>().id == id)
                return QTest::mouseClick(m_window.data(), Qt::LeftButton, {}, row->mapToScene({50, 20}).toPoint());
        }
    }

    void setRows(int count)
    {
        QList<Student> students;
        // The id is the number of the row at first, so that a text like "0 1 2" tells both which
        // rows are there and how they stand.
        for (int i = 0; i < count; ++i)
            students.append({QString::number(i), i % 100});
        m_students.set(students);
        m_engine->rootContext()->setContextProperty("students", &m_students);
    }

    CountedRows m_students;
};

QTEST_MAIN(ListsTest)
#include "lists_test.moc"
