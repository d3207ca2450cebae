/*
 * Drives the course outline in a real window with synthetic mouse and key events, then reads the
 * chapters back from the test backend's database. Both tests write the chapters there first and
 * open the window afterwards, so that the list starts from known content. Orders are compared as
 * strings with one letter for a step and a dash between chapters: "AB-D" is a chapter with A and
 * B, then one with D. Rows are found by the text that they show, so titles have to be unique among
 * the steps of a test.
 */
#include "coursebuilderscreen.h"
#include "testbackend.h"
#include "unsavedcourse.h"

#include <QQmlApplicationEngine>
#include <QQuickItem>
#include <QQuickWindow>

static const QString course = "c0000000-0000-4000-8000-000000000009";

class CourseOutlineTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    // The column "meanwhile" has three forms: empty, the word "drop", or a JSON list of steps that
    // replaces the chapter's list while the button is held.
    void whatIsDraggedIsWhatMoves_data()
    {
        QTest::addColumn<QString>("meanwhile");
        QTest::addColumn<QString>("order");
        QTest::newRow("nothing") << "" << "BCA";
        QTest::newRow("the connection is lost") << "drop" << "BCA";
        // N lands in front of the row being dragged, so a move that went by row number would take
        // the wrong step. The result is N, B, C and then A.
        QTest::newRow("another window adds a step")
            << R"([{"id": "n", "title": "N"}, {"id": "a", "title": "A"}, {"id": "b", "title": "B"}, {"id": "c", "title": "C"}])"
            << "NBCA";
        // The dragged step no longer exists when it is let go, and the drop must not bring it
        // back.
        QTest::newRow("another window removes it") << R"([{"id": "b", "title": "B"}, {"id": "c", "title": "C"}])" << "BC";
    }
    void whatIsDraggedIsWhatMoves()
    {
        QFETCH(QString, meanwhile);
        QFETCH(QString, order);
        TestBackend server;
        // json(?) makes SQLite take the bound text as an array; without it the steps would be
        // stored as one string.
        const auto write = [&](const QString &steps) {
            server.database().run(
                "update courses set chapters = json_array(json_object('title', 'Uno', 'steps', json(?))), updated_at = now() where id = ?",
                {steps, course});
        };
        write(R"([{"id": "a", "title": "A"}, {"id": "b", "title": "B"}, {"id": "c", "title": "C"}])");
        QQmlApplicationEngine engine;
        auto &window = open(engine);
        QVERIFY(QTest::qWaitForWindowExposed(&window));
        auto &builder = *window.findChild<CourseBuilderScreenState *>();
        QTRY_COMPARE(builder.stepCount(), 3);
        QTRY_VERIFY(rowOf(window.contentItem(), "C"));

        // Taken once, before anything moves: the later positions are all relative to where A was
        // at the press.
        const QPoint from = placeOf(window, "A");
        QTest::mousePress(&window, Qt::LeftButton, {}, from);
        // Goes down in steps of 10 to 190 pixels, because a single jump would not resemble a drag
        // that handlers can follow. The button stays down until after the disturbance below.
        for (int y = 0; y < 200; y += 10)
            QTest::mouseMove(&window, from + QPoint(0, y));
        if (meanwhile == "drop") {
            server.disturb({{"call", "rest/courses"}, {"drop", true}});
        } else if (!meanwhile.isEmpty()) {
            // The wait relies on the count changing, from 3 to 4 or from 3 to 2. A new data row
            // whose list also has three steps would time out here.
            const int before = builder.stepCount();
            write(meanwhile);
            QTRY_VERIFY(builder.stepCount() != before);
        }
        QTest::mouseMove(&window, from + QPoint(0, 210));
        QTest::mouseRelease(&window, Qt::LeftButton, {}, from + QPoint(0, 210));
        // Polls for up to 15 seconds, as the order reaches the database some time after the
        // release, and later still when the connection was lost.
        QTRY_COMPARE_WITH_TIMEOUT(stored(server), order, 15'000);
    }

    void keysActOnTheRowThatTheyAreOn_data()
    {
        QTest::addColumn<QString>("before");
        QTest::addColumn<QList<QKeyCombination>>("keys");
        QTest::addColumn<QString>("after");
        const QKeyCombination down = Qt::Key_Down, remove = Qt::Key_Delete, fold = Qt::Key_Left, carry = Qt::ALT | Qt::Key_Down;
        // Focus starts on A. Down goes to B, the first Delete removes B and leaves focus on C, and
        // the second removes C: "AD-E".
        QTest::newRow("removing two") << "ABCD-E" << QList{down, remove, remove} << "AD-E";
        // From A, Down twice passes B and reaches the second chapter's own row, where Left folds
        // it. Up returns to B, and carrying it down twice brings it past the folded chapter to the
        // front of the third: "A-D-BE".
        QTest::newRow("into a folded chapter")
            << "AB-D-E" << QList{down, down, fold, QKeyCombination(Qt::Key_Up), carry, carry} << "A-D-BE";
        QTest::newRow("into a folded chapter, open")
            << "AB-D-E" << QList{down, QKeyCombination(Qt::Key_Return), down, fold, QKeyCombination(Qt::Key_Up), carry, carry}
            << "A-D-BE";
    }
    void keysActOnTheRowThatTheyAreOn()
    {
        QFETCH(QString, before);
        QFETCH(QList<QKeyCombination>, keys);
        QFETCH(QString, after);
        TestBackend server;
        QJsonArray chapters;
        for (const QString &steps : before.split('-')) {
            QJsonArray list;
            // Splitting at the empty string gives single characters with an empty piece at both
            // ends, which SkipEmptyParts drops. "AB" becomes "A" and "B".
            for (const QString &step : steps.split("", Qt::SkipEmptyParts))
                list.append(QJsonObject{{"id", step}, {"title", step}});
            chapters.append(QJsonObject{{"title", "Chapter"}, {"steps", list}});
        }
        server.database().run("update courses set chapters = ?, updated_at = now() where id = ?",
            {QString::fromUtf8(QJsonDocument(chapters).toJson()), course});
        QQmlApplicationEngine engine;
        auto &window = open(engine);
        // Being active matters here, not just exposed, since keys go to the item with focus.
        QVERIFY(QTest::qWaitForWindowActive(&window));
        // E is the last step in each data row, so its row is awaited before A's is used without a
        // check.
        QTRY_VERIFY(rowOf(window.contentItem(), "E"));
        rowOf(window.contentItem(), "A")->forceActiveFocus();
        for (const QKeyCombination key : keys) {
            QTest::keyPress(&window, key.key(), key.keyboardModifiers());
            QTest::qWait(20);
            if (key.key() == Qt::Key_Delete) { // held a little long
                // The last argument marks the event as an automatic repeat. Two Delete keys thus
                // send four presses, yet only two steps may go; if repeats counted, "ABCD-E" would
                // lose more than B and C.
                QKeyEvent again(QEvent::KeyPress, key.key(), Qt::NoModifier, {}, true);
                QCoreApplication::sendEvent(&window, &again);
            }
            QTest::keyRelease(&window, key.key(), key.keyboardModifiers());
            QTest::qWait(20);
        }
        QTRY_COMPARE_WITH_TIMEOUT(stored(server), after, 15'000);
    }

private:
    /// The steps of each chapter.
    static QString stored(TestBackend &server)
    {
        // The inner group_concat joins titles without a separator and the outer one joins chapters
        // with a dash. A chapter without steps gives null, which group_concat skips, so it leaves
        // no empty piece between dashes.
        return server.database()
            .value(
                "select group_concat((select group_concat(s.value ->> 'title', '') from json_each(c.value, '$.steps') s), '-') "
                "from courses, json_each(chapters) c where courses.id = ?",
                {course})
            .toString();
    }
    // The engine owns the window, so the reference is good only as long as the engine that was
    // passed in.
    static QQuickWindow &open(QQmlApplicationEngine &engine)
    {
        signIn("instructor@demo.test");
        forgetUnsavedCourse(backend().currentUserId(), course); // left by another test
        engine.addImportPath("qrc:/qt/qml");
        // The courseId in this text repeats the constant at the top of the file. Change both
        // together, or the list will show another course than the one that the tests write and
        // read.
        engine.loadData(R"(
            import QtQuick
            import Tavello
            import Tavello.Instructor
            Window {
                width: 400; height: 600; visible: true
                CourseOutlineList {
                    anchors.fill: parent; editable: true
                    builder: CourseBuilderScreenState { courseId: "c0000000-0000-4000-8000-000000000009" }
                }
            })");
        return *qobject_cast<QQuickWindow *>(engine.rootObjects().value(0));
    }
    // Searches depth first and returns null when nothing matches, which lets callers poll it.
    // Asking for a "row" property tells the row itself from a label inside it that has the same
    // text.
    static QQuickItem *rowOf(QQuickItem *parent, const QString &text)
    {
        for (QQuickItem *item : parent->childItems()) {
            if (item->property("row").isValid() && item->property("text") == text)
                return item;
            if (QQuickItem *below = rowOf(item, text))
                return below;
        }
        return nullptr;
    }
    // Gives the row's centre in scene coordinates, which are the window's own and so fit the mouse
    // events. The row must exist already.
    static QPoint placeOf(QQuickWindow &window, const QString &text)
    {
        const QQuickItem *item = rowOf(window.contentItem(), text);
        return item->mapToScene({item->width() / 2, item->height() / 2}).toPoint();
    }
};

QTEST_MAIN(CourseOutlineTest)
#include "courseoutline_test.moc"
