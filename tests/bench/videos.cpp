/*
 * Measures an instructor's video library and uploads on a real window: opening the section, how
 * evenly it scrolls alone and during an upload, and how long a file of 2 GB takes and how much
 * memory that adds. A bare window with a moving rectangle is watched first, as the measure of what
 * the display can do. The sections are opened through the shared HomeShell and files go through
 * the shared VideoUploadQueue. The program ends with 1 if the file can't be made or the queue
 * isn't empty in time.
 */
#include "authclient.h"
#include "backendclient.h"
#include "homeshell.h"
#include "look.h"
#include "resourcesscreen.h"
#include "videolibrary.h"
#include "videolibraryscreen.h"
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
    // Gives freed heap memory back to the system first, so that it isn't counted as held.
    malloc_trim(0);
    QFile file("/proc/self/smaps_rollup");
    double sum = 0;
    // If the file can't be opened there are no lines and the sum is 0.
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

/// Opens a section. Gives how long that takes until it is on screen.
template <class State> static double open(const QQuickWindow &window, const QString &section)
{
    QElapsedTimer timer;
    timer.start();
    shared<HomeShell>().goToSection(section);
    // The screen's state comes first, then the next frame that the window swaps.
    waitUntil([&window] { return window.findChild<State *>(); });
    QEventLoop loop;
    QObject::connect(&window, &QQuickWindow::frameSwapped, &loop, &QEventLoop::quit);
    loop.exec();
    return double(timer.nsecsElapsed()) / 1e6;
}

struct Frames {
    double rate; ///< a second
    double late; ///< within how many milliseconds 99 of 100 came
};

// Notes the gaps between frames for three seconds. The first gap runs from the start of the watch
// to the first frame.
static Frames watch(const QQuickWindow &window)
{
    QList<double> times;
    QElapsedTimer frame;
    frame.start();
    const QObject here; // what the drawing thread says later finds nobody
    QObject::connect(&window, &QQuickWindow::frameSwapped, &here, [&] {
        times.append(double(frame.nsecsElapsed()) / 1e6);
        frame.start();
    });
    run(3000);
    std::ranges::sort(times);
    // With 180 frames the rate is 60, and the late one is at index 180 * 99 / 100 = 178, the
    // second longest gap. Without frames both are 0, because value() gives 0 outside the list.
    return {double(times.size()) / 3, times.value(times.size() * 99 / 100)};
}

/// What comes of the display by itself: a moving rectangle.
static Frames watchDisplay()
{
    QQmlApplicationEngine engine;
    engine.loadData(R"(
        import QtQuick
        Window {
            width: 1440; height: 900; visible: true
            Rectangle { width: 300; height: 300; color: "gray"; NumberAnimation on x { to: 1000; duration: 4000 } }
        })");
    // Half a second to settle and three to watch stay within the four seconds of the animation, so
    // the rectangle moves all the while.
    run(500);
    return watch(*qobject_cast<QQuickWindow *>(engine.rootObjects().first()));
}

// Sends wheel events straight to the window while its frames are watched. The timer is local, so
// the scrolling ends when this returns.
static Frames scroll(QQuickWindow &window)
{
    const QPointF middle(window.width() / 2., window.height() * 0.7);
    QTimer wheel;
    QObject::connect(&wheel, &QTimer::timeout, &window, [&] {
        // Half a notch downwards, at 120 to a notch. Every 8 ms that makes up to 125 events a
        // second.
        QWheelEvent event(
            middle, window.mapToGlobal(middle), {}, {0, -60}, Qt::NoButton, Qt::NoModifier, Qt::NoScrollPhase, false);
        QCoreApplication::sendEvent(&window, &event);
    });
    wheel.start(8);
    return watch(window);
}

int main(int argc, char *argv[])
{
    QGuiApplication program(argc, argv);
    prepareLook();
    const Frames display = watchDisplay();
    const auto signingIn = backend().auth().signInWithPassword("instructor@demo.test", "Aprender2027", {});
    waitUntil([&] { return signingIn.isReady(); });

    // In an optional, so that it can be destroyed before the shared objects and not at the end of
    // main.
    std::optional<QQmlApplicationEngine> engine(std::in_place);
    engine->addImportPath("qrc:/qt/qml");
    engine->loadData(R"(
        import QtQuick
        import Tavello
        Window {
            width: 1440; height: 900; visible: true; color: Theme.backgroundColor
            HomeShellView { anchors.fill: parent; focus: true }
        })");
    auto &window = *qobject_cast<QQuickWindow *>(engine->rootObjects().first());
    // The library has to be large before its section is opened, or "first" would measure a shorter
    // list.
    waitUntil([] { return shared<VideoLibraryStore>().all().size() >= 5000; }, 20'000);
    run(3000);

    printf("first %f\n", open<VideoLibraryScreenState>(window, "instructor_videos"));
    run(2000);
    // Another section in between, so that the library is opened anew and "again" can be compared
    // with "first".
    open<ResourcesScreenState>(window, "instructor_resources");
    run(1000);
    printf("again %f\n", open<VideoLibraryScreenState>(window, "instructor_videos"));
    run(1000);
    const auto report = [](const char *name, const Frames &frames) {
        printf("%s_frames %f\n%s_late %f\n", name, frames.rate, name, frames.late);
    };
    report("display", display);
    report("quiet", scroll(window));

    QFile file(QDir::temp().filePath("tavello-bench.mp4"));
    // Gives the file its length without writing the content from here.
    if (!file.open(QFile::WriteOnly) || !file.resize(videoSize))
        return 1;
    file.close();
    VideoUploadQueue &queue = shared<VideoUploadQueue>();
    // Queues the file and gives the id of its upload. Each call makes a new one.
    const auto begin = [&] { return queue.enqueue({{file.fileName(), "bench.mp4", videoSize}}, {})[0]; };
    const QString scrolled = begin();
    report("busy", scroll(window));
    // The upload for the scroll test is cancelled, so that the one measured below has the queue to
    // itself.
    queue.cancel(scrolled);
    run(2000);

    const double before = memory();
    QElapsedTimer timer;
    timer.start();
    begin();
    double most = 0;
    // Looks at the memory about once a second until the queue is empty or two minutes have passed.
    // A shorter peak between two looks isn't noticed.
    for (QDeadlineTimer end(120'000); !queue.all().isEmpty() && !end.hasExpired(); run(1000))
        most = std::max(most, memory());
    printf("upload %f\nmemory %f\n", double(timer.elapsed()) / 1000, most - before);
    file.remove();
    // Read now, since the queue belongs to the shared objects that are deleted below.
    const bool isDone = queue.all().isEmpty();
    engine.reset(); // its screens use what the program shares
    deleteSharedObjects();
    return isDone ? 0 : 1;
}
