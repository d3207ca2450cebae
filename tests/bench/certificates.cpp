#include "authclient.h"
#include "backendclient.h"
#include "certificate.h"
#include "givencertificates.h"
#include "institutioncontextstore.h"
#include "look.h"
#include "measuring.h"
#include "navigator.h"
#include "userstores.h"

#include <QGuiApplication>
#include <QQmlApplicationEngine>
#include <QTest>

/// From their answer on.
static double timeToFirstRows(QQuickWindow &window)
{
    QElapsedTimer timer;
    timer.start();
    const QByteArray question = R"({"p_org": ")" + shared<InstitutionContextStore>().current().id.toUtf8() + "\"}";
    const auto answer = backend().send("POST", "/rest/v1/rpc/org_certificates", question);
    while (!answer.isReady())
        passEvents();
    const double took = double(timer.nsecsElapsed()) / 1e6;
    timer.start();
    window.setProperty("source", screenUrl("GivenCertificatesScreen.qml"));
    timeUntil(window, [&] { return window.findChild<GivenCertificatesState *>()->certificates()->count() > 0; });
    return double(timer.nsecsElapsed()) / 1e6 - took;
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
    for (int i = 0; i < 5; ++i) {
        window.setProperty("source", QUrl());
        QTest::qWait(500);
        firsts.append(timeToFirstRows(window));
        while (!window.findChild<GivenCertificatesState *>()->certificates()->isComplete())
            passEvents();
    }
    std::ranges::sort(firsts);
    printf("first %f\n", firsts[2]);

    ShownList &certificates = *window.findChild<GivenCertificatesState *>()->certificates();
    printf("count %d\n", certificates.total());
    double letter = 0;
    for (const char *text : {"p", "pe", "persona 19", "tv-0777", ""}) {
        QTest::qWait(300);
        QElapsedTimer timer;
        timer.start();
        certificates.setSearch(text);
        timeUntil(window, [] { return true; });
        letter = std::max(letter, double(timer.nsecsElapsed()) / 1e6);
    }
    printf("letter %f\n", letter);
    QTest::qWait(500);
    scroll(window, *find(window.contentItem(), "DataTable")->property("scrolled").value<QQuickItem *>(), 10'000, 5000);
    fflush(stdout);
    window.setProperty("source", QUrl());
    QTest::qWait(100);
    deleteSharedObjects();
}
