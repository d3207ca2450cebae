#include "authclient.h"
#include "backendclient.h"
#include "institutioncontextstore.h"
#include "look.h"
#include "measuring.h"
#include "navigator.h"
#include "ordersscreen.h"
#include "userstores.h"

#include <QGuiApplication>
#include <QQmlApplicationEngine>
#include <QTest>

/// From the first answer on.
static double timeToFirstRows(QQuickWindow &window)
{
    QElapsedTimer timer;
    timer.start();
    OrderPages pages(shared<InstitutionContextStore>().current().id);
    const Task<QJsonArray> first = pages.next();
    while (!first.isReady())
        passEvents();
    const double answer = double(timer.nsecsElapsed()) / 1e6;
    timer.start();
    window.setProperty("source", screenUrl("OrdersScreen.qml"));
    timeUntil(window, [&] { return window.findChild<OrdersScreenState *>()->orders()->count() > 0; });
    return double(timer.nsecsElapsed()) / 1e6 - answer;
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
            width: 1440; height: 900; visible: true; color: Theme.backgroundColor
            Loader { id: place; anchors.fill: parent }
        })");
    auto &window = *qobject_cast<QQuickWindow *>(engine.rootObjects().first());
    const auto signingIn = backend().auth().signInWithPassword("administracion@demo.test", "Aprender2027", "captcha");
    while (!signingIn.isReady())
        passEvents();
    startUserStores(backend().currentUserId());
    while (shared<InstitutionContextStore>().current().id.isEmpty())
        passEvents();

    QList<double> firsts;
    for (int i = 0; i < 3; ++i) {
        window.setProperty("source", QUrl());
        QTest::qWait(500);
        firsts.append(timeToFirstRows(window));
        const ShownList &orders = *window.findChild<OrdersScreenState *>()->orders();
        while (!orders.isComplete())
            passEvents();
    }
    std::ranges::sort(firsts);
    printf("first %f\n", firsts[1]);

    ShownList &orders = *window.findChild<OrdersScreenState *>()->orders();
    printf("count %d\n", orders.total());
    double filter = 0;
    for (const char *status : {"payment_reported", "paid", "refunded", ""}) {
        QTest::qWait(300);
        QElapsedTimer timer;
        timer.start();
        orders.filter("status", status);
        timeUntil(window, [] { return true; });
        filter = std::max(filter, double(timer.nsecsElapsed()) / 1e6);
    }
    printf("filter %f\n", filter);
    QTest::qWait(500);
    scroll(window, *find(window.contentItem(), "DataTable")->property("scrolled").value<QQuickItem *>(), 10'000, 5000);
    fflush(stdout);
    window.setProperty("source", QUrl());
    QTest::qWait(100);
    deleteSharedObjects();
}
