#include "authclient.h"
#include "backendclient.h"
#include "look.h"
#include "measuring.h"
#include "navigator.h"
#include "shared.h"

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
    printf("memory_open %f\n", memory());
    QQuickItem *wall = find(window.contentItem(), "ProductWall");
    scroll(window, *wall, 300.0 / wall->property("columns").toInt() * wall->property("cellHeight").toDouble(), 20'000);
    QTest::qWait(2000);
    printf("memory_after %f\n", memory());
    window.setProperty("source", QUrl());
    QTest::qWait(100);
    deleteSharedObjects();
}
