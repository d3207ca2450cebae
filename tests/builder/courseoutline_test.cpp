#include "coursebuilderscreen.h"
#include "testbackend.h"

#include <QQmlApplicationEngine>
#include <QQuickItem>
#include <QQuickWindow>

static const QString course = "c0000000-0000-4000-8000-000000000009";

class CourseOutlineTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void whatIsDraggedIsWhatMoves_data()
    {
        QTest::addColumn<QString>("meanwhile");
        QTest::addColumn<QString>("order");
        QTest::newRow("nothing") << "" << "BCA";
        QTest::newRow("the connection is lost") << "drop" << "BCA";
        QTest::newRow("another window adds a step")
            << R"([{"id": "n", "title": "N"}, {"id": "a", "title": "A"}, {"id": "b", "title": "B"}, {"id": "c", "title": "C"}])"
            << "NBCA";
        QTest::newRow("another window removes it") << R"([{"id": "b", "title": "B"}, {"id": "c", "title": "C"}])" << "BC";
    }
    void whatIsDraggedIsWhatMoves()
    {
        QFETCH(QString, meanwhile);
        QFETCH(QString, order);
        TestBackend server;
        const auto write = [&](const QString &steps) {
            server.database().run(
                "update courses set chapters = json_array(json_object('title', 'Uno', 'steps', json(?))), updated_at = now() where id = ?",
                {steps, course});
        };
        write(R"([{"id": "a", "title": "A"}, {"id": "b", "title": "B"}, {"id": "c", "title": "C"}])");
        signIn("instructor@demo.test");
        QQmlApplicationEngine engine;
        engine.addImportPath("qrc:/qt/qml");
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
        auto &window = *qobject_cast<QQuickWindow *>(engine.rootObjects().value(0));
        QVERIFY(QTest::qWaitForWindowExposed(&window));
        auto &builder = *window.findChild<CourseBuilderScreenState *>();
        QTRY_COMPARE(builder.stepCount(), 3);
        QTRY_VERIFY(rowOf(window.contentItem(), "C"));

        const QPoint from = placeOf(window, "A");
        QTest::mousePress(&window, Qt::LeftButton, {}, from);
        for (int y = 0; y < 200; y += 10)
            QTest::mouseMove(&window, from + QPoint(0, y));
        if (meanwhile == "drop") {
            server.disturb({{"call", "rest/courses"}, {"drop", true}});
        } else if (!meanwhile.isEmpty()) {
            const int before = builder.stepCount();
            write(meanwhile);
            QTRY_VERIFY(builder.stepCount() != before);
        }
        QTest::mouseMove(&window, from + QPoint(0, 210));
        QTest::mouseRelease(&window, Qt::LeftButton, {}, from + QPoint(0, 210));
        const auto stored = [&] {
            return server.database().value(
                "select group_concat(s.value ->> 'title', '') from courses c, json_each(c.chapters, '$[0].steps') s where c.id = ?",
                {course});
        };
        QTRY_COMPARE_WITH_TIMEOUT(stored(), order, 15'000);
    }

private:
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
    static QPoint placeOf(QQuickWindow &window, const QString &text)
    {
        const QQuickItem *item = rowOf(window.contentItem(), text);
        return item->mapToScene({item->width() / 2, item->height() / 2}).toPoint();
    }
};

QTEST_MAIN(CourseOutlineTest)
#include "courseoutline_test.moc"
