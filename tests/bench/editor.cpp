/*
 * Measures a forum composer that a button loads and unloads in a plain window. It prints the
 * memory before, during and after the composer is open, and twice the time from the click to a
 * drawn letter: for the first opening and for one after the composer was closed.
 */
#include "look.h"
#include "shared.h"

#include <QElapsedTimer>
#include <QGuiApplication>
#include <QQmlApplicationEngine>
#include <QQuickItem>
#include <QQuickWindow>
#include <QTest>
#include <malloc.h>

/// What the process alone holds, in megabytes.
static double memory()
{
    // Gives freed heap pages back to the system, which would otherwise still count as held.
    malloc_trim(0);
    QFile file("/proc/self/smaps_rollup");
    double sum = 0;
    for (const QByteArray &line : file.open(QFile::ReadOnly) ? file.readAll().split('\n') : QList<QByteArray>()) {
        // A line such as "Private_Dirty:   2048 kB" is reduced to single spaces, so its second
        // part is 2048 and adds 2 megabytes.
        if (line.startsWith("Private_"))
            sum += line.simplified().split(' ').at(1).toDouble() / 1024;
    }
    return sum;
}

/// Presses "Responder" and types at once. Gives how long it takes until the letter is on screen.
static double reply(QQuickWindow &window, const QQuickItem &button)
{
    QElapsedTimer timer;
    timer.start();
    // The click toggles the loader, so the composer has to be closed when this is called;
    // otherwise the click would unload it and no letter would ever appear.
    QTest::mouseClick(&window, Qt::LeftButton, {}, button.mapToScene({5, 5}).toPoint());
    // Nothing waits between click and key: the composer has to load and take the focus while the
    // click is handled.
    QTest::keyClick(&window, Qt::Key_H);
    while (window.property("letters").toInt() == 0)
        QCoreApplication::processEvents();
    bool drawn = false;
    // Ends the connection with this function, whose local `drawn` the lambda writes to.
    const QObject here;
    QObject::connect(&window, &QQuickWindow::frameSwapped, &here, [&] { drawn = true; });
    while (!drawn)
        QCoreApplication::processEvents();
    return double(timer.nsecsElapsed()) / 1e6;
}

int main(int argc, char *argv[])
{
    QGuiApplication program(argc, argv);
    prepareLook();
    QQmlApplicationEngine engine;
    engine.addImportPath("qrc:/qt/qml");
    engine.loadData(R"(
        import QtQuick
        import Tavello
        import Tavello.Forums
        Window {
            property int letters: place.item?.draft.isEmpty === false ? 1 : 0
            width: 1100; height: 800; visible: true; color: Theme.backgroundColor
            Button { objectName: "reply"; text: "Responder"; onClicked: place.active = !place.active }
            Loader {
                id: place
                y: 60; width: parent.width; active: false
                onLoaded: item.takeFocus()
                sourceComponent: ForumComposer { kind: "reply"; draft: ForumDraft {} }
            }
        })");
    auto &window = *qobject_cast<QQuickWindow *>(engine.rootObjects().first());
    const auto &button = *window.findChild<QQuickItem *>("reply");
    QTest::qWait(2000);
    printf("memory_before %f\n", memory());
    printf("first %f\n", reply(window, button));
    QTest::qWait(2000);
    printf("memory_during %f\n", memory());
    // Closes the composer again, which the next reply() depends on.
    QTest::mouseClick(&window, Qt::LeftButton, {}, button.mapToScene({5, 5}).toPoint());
    QTest::qWait(2000);
    printf("memory_after %f\n", memory());
    printf("again %f\n", reply(window, button));
    deleteSharedObjects();
}
