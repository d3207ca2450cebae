#include "backendclient.h"
#include "authclient.h"
#include "look.h"
#include "userstores.h"
#include "videolibrary.h"
#include "videouploadqueue.h"
#include "waiting.h"

#include <QElapsedTimer>
#include <QGuiApplication>
#include <QQmlApplicationEngine>
#include <QQuickWindow>
#include <malloc.h>

constexpr qint64 videoSize = 2'000'000'000;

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

/// Lets the program run. Qt's own wait sleeps in between.
static void run(int milliseconds)
{
    QEventLoop loop;
    QTimer::singleShot(milliseconds, &loop, &QEventLoop::quit);
    loop.exec();
}

/// Shows the library. Gives how long that takes until it is on screen.
static double open(QQuickWindow &window)
{
    QElapsedTimer timer;
    timer.start();
    window.setProperty("open", true);
    QEventLoop loop;
    QObject::connect(&window, &QQuickWindow::frameSwapped, &loop, &QEventLoop::quit);
    loop.exec();
    return double(timer.nsecsElapsed()) / 1e6;
}

/// Turns the wheel for three seconds. Gives the frames a second, and within how many milliseconds 99 of 100 came.
static std::pair<double, double> scroll(QQuickWindow &window)
{
    QList<double> times;
    QElapsedTimer frame;
    frame.start();
    const QObject here; // what the drawing thread says later finds nobody
    QObject::connect(&window, &QQuickWindow::frameSwapped, &here, [&] {
        times.append(double(frame.nsecsElapsed()) / 1e6);
        frame.start();
    });
    const QPointF middle(window.width() / 2., window.height() * 0.7);
    QTimer wheel;
    QObject::connect(&wheel, &QTimer::timeout, &window, [&] {
        QWheelEvent event(middle, window.mapToGlobal(middle), {}, {0, -60}, Qt::NoButton, Qt::NoModifier, Qt::NoScrollPhase, false);
        QCoreApplication::sendEvent(&window, &event);
    });
    wheel.start(8);
    run(3000);
    std::ranges::sort(times);
    return {times.size() / 3., times.value(times.size() * 99 / 100)};
}

int main(int argc, char *argv[])
{
    QGuiApplication program(argc, argv);
    prepareLook();
    const auto signingIn = backend().auth().signInWithPassword("instructor@demo.test", "Aprender2027", {});
    waitUntil([&] { return signingIn.isReady(); });
    startUserStores(backend().currentUserId());
    waitUntil([] { return shared<VideoLibraryStore>().all().size() >= 5000; }, 20'000);

    std::optional<QQmlApplicationEngine> engine(std::in_place);
    engine->addImportPath("qrc:/qt/qml");
    engine->loadData(R"(
        import QtQuick
        import Tavello
        Window {
            id: window
            property bool open: false
            width: 1440; height: 900; visible: true; color: Theme.backgroundColor
            Loader { anchors.fill: parent; source: window.open ? Navigator.urlOf("VideoLibraryScreen.qml") : "" }
        })");
    auto &window = *qobject_cast<QQuickWindow *>(engine->rootObjects().first());
    run(1000);

    printf("first %f\n", open(window));
    run(2000);
    window.setProperty("open", false);
    run(500);
    printf("again %f\n", open(window));
    run(1000);
    const auto [frames, late] = scroll(window);
    printf("frames %f\nlate %f\n", frames, late);

    QFile file(QDir::temp().filePath("tavello-bench.mp4"));
    if (!file.open(QFile::WriteOnly) || !file.resize(videoSize))
        return 1;
    file.close();
    VideoUploadQueue &queue = shared<VideoUploadQueue>();
    const auto begin = [&] { return queue.enqueue({{file.fileName(), "bench.mp4", videoSize}}, {})[0]; };
    const QString scrolled = begin();
    const auto [busyFrames, busyLate] = scroll(window);
    printf("busy_frames %f\nbusy_late %f\n", busyFrames, busyLate);
    queue.cancel(scrolled);
    run(2000);

    const double before = memory();
    QElapsedTimer timer;
    timer.start();
    begin();
    double most = 0;
    for (QDeadlineTimer end(120'000); !queue.all().isEmpty() && !end.hasExpired(); run(1000))
        most = std::max(most, memory());
    printf("upload %f\nmemory %f\n", double(timer.elapsed()) / 1000, most - before);
    file.remove();
    const bool isDone = queue.all().isEmpty();
    engine.reset(); // its screens use what the program shares
    deleteSharedObjects();
    return isDone ? 0 : 1;
}
