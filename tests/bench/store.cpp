#include "authclient.h"
#include "backendclient.h"
#include "look.h"
#include "navigator.h"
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
    malloc_trim(0);
    QFile file("/proc/self/smaps_rollup");
    double sum = 0;
    for (const QByteArray &line : file.open(QFile::ReadOnly) ? file.readAll().split('\n') : QList<QByteArray>()) {
        if (line.startsWith("Private_"))
            sum += line.simplified().split(' ').at(1).toDouble() / 1024;
    }
    return sum;
}

static QQuickItem *find(QQuickItem *parent, const char *type)
{
    if (!parent->isVisible() || parent->opacity() < 0.5)
        return nullptr;
    if (QByteArray(parent->metaObject()->className()).startsWith(type))
        return parent;
    for (QQuickItem *child : parent->childItems()) {
        if (QQuickItem *found = find(child, type))
            return found;
    }
    return nullptr;
}

static void passEvents()
{
    QCoreApplication::processEvents();
    QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
}

/// Until something holds and has been drawn, in milliseconds.
template <class Condition> static double timeUntil(QQuickWindow &window, Condition holds)
{
    QElapsedTimer timer;
    timer.start();
    while (!holds() && timer.elapsed() < 30'000)
        passEvents();
    bool drawn = false;
    const QObject here; // what is still on its way ends with it
    QObject::connect(&window, &QQuickWindow::frameSwapped, &here, [&] { drawn = true; });
    while (!drawn)
        passEvents();
    return double(timer.nsecsElapsed()) / 1e6;
}

/// Scrolls a list of cards and notes the time between its frames.
static void scroll(QQuickWindow &window, QQuickItem &wall, double rows, int duration)
{
    QList<qint64> frames;
    QElapsedTimer timer;
    timer.start();
    const QObject here;
    QObject::connect(&window, &QQuickWindow::frameSwapped, &here, [&] { frames.append(timer.nsecsElapsed()); });
    const double from = wall.property("contentY").toDouble(), distance = rows * wall.property("cellHeight").toDouble();
    while (timer.elapsed() < duration) {
        wall.setProperty("contentY", from + distance * double(timer.elapsed()) / duration);
        window.update();
        const qsizetype before = frames.size();
        while (frames.size() == before && timer.elapsed() < duration)
            passEvents();
    }
    QList<double> gaps;
    for (qsizetype i = 1; i < frames.size(); ++i)
        gaps.append(double(frames[i] - frames[i - 1]) / 1e6);
    std::ranges::sort(gaps);
    printf("frames %f\n", double(frames.size()) * 1000 / duration);
    printf("frame %f\n", gaps.value(gaps.size() * 99 / 100));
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
        Window {
            property alias source: place.source
            width: 1200; height: 860; visible: true; color: Theme.backgroundColor
            Loader { id: place; anchors.fill: parent }
        })");
    auto &window = *qobject_cast<QQuickWindow *>(engine.rootObjects().first());
    bool signedIn = false;
    const auto signIn = [&]() -> Task<> {
        co_await backend().auth().signInWithPassword("estudiante@demo.test", "Aprender2027", "captcha");
        signedIn = true;
    };
    const Task<> signing = signIn();
    while (!signedIn)
        passEvents();
    QTest::qWait(1000);
    printf("memory_before %f\n", memory());

    const auto open = [&] { window.setProperty("source", screenUrl("StoreScreen.qml")); };
    const auto hasCards = [&] { return find(window.contentItem(), "StoreProductCard") != nullptr; };
    open();
    printf("first %f\n", timeUntil(window, hasCards));
    QTest::qWait(2000);
    window.setProperty("source", QUrl());
    QTest::qWait(500);
    open();
    printf("again %f\n", timeUntil(window, hasCards));
    QTest::qWait(1000);

    QQuickItem *field = find(window.contentItem(), "SearchField");
    field->forceActiveFocus();
    bool drawn = false; // already while the key is pressed
    QObject::connect(&window, &QQuickWindow::frameSwapped, &window, [&drawn] { drawn = true; }, Qt::SingleShotConnection);
    QElapsedTimer typing;
    typing.start();
    QTest::keyClick(&window, Qt::Key_A);
    const auto results = [&] {
        const QQuickItem *wall = find(window.contentItem(), "ProductWall");
        return wall && wall->property("count").toInt() > 0;
    };
    while (!drawn || !results())
        passEvents();
    printf("search %f\n", double(typing.nsecsElapsed()) / 1e6);

    // 300 posters pass by, at the speed of a quick reader.
    QTest::qWait(2000);
    QQuickItem *wall = find(window.contentItem(), "ProductWall");
    scroll(window, *wall, 300.0 / wall->property("columns").toInt(), 20'000);
    QTest::qWait(2000);
    printf("memory_after %f\n", memory());
    window.setProperty("source", QUrl());
    QTest::qWait(100);
    deleteSharedObjects();
}
