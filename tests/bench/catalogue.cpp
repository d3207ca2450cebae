/*
 * Measures the course catalogue in the whole home screen: the time to the first cards, the memory
 * used, the time a search takes to narrow the list, and the scrolling. It signs in to a backend
 * already running and goes through these steps in order in a single window, each building on the
 * state the last one left.
 */
#include "allrows.h"
#include "authclient.h"
#include "coursesstore.h"
#include "fields.h"
#include "homeshell.h"
#include "look.h"
#include "measuring.h"

#include <QGuiApplication>
#include <QQmlApplicationEngine>
#include <QTest>

int main(int argc, char *argv[])
{
    QGuiApplication program(argc, argv);
    prepareLook();
    QQmlApplicationEngine engine;
    engine.addImportPath("qrc:/qt/qml");
    engine.loadData(R"(
        import QtQuick
        import Tavello
        Window {
            property alias open: home.active
            width: 1440; height: 900; visible: true; color: Theme.backgroundColor
            Loader { id: home; anchors.fill: parent; active: false; sourceComponent: HomeShellView {} }
        })");
    auto &window = *qobject_cast<QQuickWindow *>(engine.rootObjects().first());
    bool signedIn = false;
    const auto signIn = [&]() -> Task<> {
        co_await backend().auth().signInWithPassword("coordinacion@demo.test", "Aprender2027", "captcha");
        signedIn = true;
    };
    // The task is kept in a variable while the events that carry it on are passed; the flag tells
    // when it is through.
    const Task<> signing = signIn();
    while (!signedIn)
        passEvents();

    // What the program does with the answer before its lists hear of it.
    QElapsedTimer answer;
    std::optional<double> parsing;
    const auto parse = [&]() -> Task<> {
        const QJsonArray rows = co_await allRows(backend().from("courses").select(CoursesStore::columns));
        // Starts only once the rows are here, so the network's time stays out and just the parsing
        // is counted.
        answer.start();
        parseRows(rows, parseCourse);
        parsing = double(answer.nsecsElapsed()) / 1e6;
    };
    const Task<> reading = parse();
    while (!parsing)
        passEvents();
    QObject::connect(&shared<CoursesStore>(), &CoursesStore::changed, &window, [&answer] {
        // Starts again at each change before the courses are loaded, so the time to the first
        // cards runs from the last of these and leaves out the earlier waiting.
        if (!shared<CoursesStore>().reading().loaded)
            answer.start();
    });
    const auto hasCards = [&] { return find(window.contentItem(), "CatalogueCourseRow", true) != nullptr; };
    window.setProperty("open", true);
    while (!shared<HomeShell>().isReady())
        passEvents();
    shared<HomeShell>().open("org_courses");
    timeUntil(window, hasCards);
    // The parsing measured above is added, as it happens before the store reports a change.
    printf("first %f\n", *parsing + double(answer.nsecsElapsed()) / 1e6);
    // Lets work that follows the first cards come to rest before memory is read.
    QTest::qWait(3000);
    printf("memory %f\n", memory());

    find(window.contentItem(), "SearchField")->forceActiveFocus();
    const qsizetype before = shared<CoursesStore>().all().size();
    // A row's parent is the view's content item, and that one's parent is the list itself.
    QQuickItem *list = find(window.contentItem(), "CatalogueCourseRow")->parentItem()->parentItem();
    QElapsedTimer typing;
    typing.start();
    QTest::keyClick(&window, Qt::Key_M);
    timeUntil(window, [&] { return list->property("count").toInt() < before; });
    printf("search %f\n", double(typing.nsecsElapsed()) / 1e6);
    // Takes the letter back, so that the scrolling goes through the full list again.
    QTest::keyClick(&window, Qt::Key_Backspace);

    QTest::qWait(1000);
    scroll(window, *list, 300 * 80, 10'000); // 300 courses pass by
    // The view goes first and gets 100 ms to be taken down, as it uses the shared objects deleted
    // next.
    window.setProperty("open", false);
    QTest::qWait(100);
    deleteSharedObjects();
}
