/*
 * Compares how fast the course player opens and shows a video in this program and in a Chromium
 * whose path is the first argument. measure() signs in, reads the course and runs both
 * measurements in turn as coroutines. The page reports its progress in messages, which said()
 * turns into values to wait for. The program gets them through PlayerWindowChannel; Chromium gets
 * a script that stands in for that channel and posts them to PageServer.
 */
#include "authclient.h"
#include "backend/httpserver.h"
#include "backendclient.h"
#include "courseplayer.h"
#include "loginsession.h"
#include "nextsignal.h"
#include "playeroutline.h"
#include "playerpage.h"
#include "playerwindowchannel.h"
#include "signedmanifests.h"
#include "webpages.h"

#include <QCoroProcess>
#include <QCoroTimer>
#include <QElapsedTimer>
#include <QGuiApplication>
#include <QMimeDatabase>
#include <QQmlApplicationEngine>
#include <csignal>
#include <sys/prctl.h>

using namespace std::chrono_literals;

static const QString course = "c0000000-0000-4000-8000-000000000001";
// The player opens at this step in both measurements, and the video is pressed only afterwards.
static const QString article = "c0010102-0000-4000-8000-000000000000";
static const QString video = "e0010101-0000-4000-8000-000000000000";

/// Presses the course's first step, a video, and says how long its picture took.
static const QString pressVideo = R"(
    const pressed = performance.now();
    document.getElementById("step-0").click();
    document.querySelector("video").requestVideoFrameCallback(
        () => chrome.webview.postMessage({ action: "first_frame", course_name: String(performance.now() - pressed) }));
)";

/// What Chromium gets in place of the program: it has the video's address already, and opens a second window by itself.
static const QString chromiumBridge = R"(
    const listeners = [];
    const opened = new URLSearchParams(location.search).has("second");
    const say = message => navigator.sendBeacon("/said", JSON.stringify(message));
    window.chrome = { webview: {
        addEventListener: (_, listener) => listeners.push(listener),
        postMessage(message) {
            say(message);
            if (message.action === "retry_video")
                listeners.forEach(listener => listener({ data: { type: "manifest_retry_result", video_id: message.course_id, manifestUrl: "%1" } }));
            if (message.action === "first_frame") {
                document.querySelector("video").pause();
                setTimeout(() => {
                    say({ action: "second_window" });
                    open("/?second", "_blank", "popup,noopener,width=1280,height=800");
                }, 2000);
            }
        },
    } };
    if (!opened) addEventListener("load", () => setTimeout(() => { %2 }, 2000));
)";

/// Serves the player's page to another browser and hears what it says.
class PageServer : public QObject {
    Q_OBJECT

public:
    // No port is given, so the system picks a free one, which url() then reads from the server.
    PageServer(const QByteArray &document) : m_document(document) { m_server.listen(QHostAddress::LocalHost); }
    QString url() const { return QString("http://127.0.0.1:%1/").arg(m_server.serverPort()); }

Q_SIGNALS:
    void said(const QJsonObject &message);

private:
    // The page itself is held in memory and its other files come from the resources. What the page
    // says is answered with an empty 204, as sendBeacon() gives the page no answer to read.
    server::HttpResponse answer(const server::HttpRequest &request)
    {
        if (request.path == "/")
            return {.body = m_document, .headers = {{"Content-Type", "text/html; charset=utf-8"}}};
        if (request.path == "/said") {
            Q_EMIT said(request.json());
            return {.status = 204};
        }
        QFile file(":/pages" + request.path);
        if (!file.open(QFile::ReadOnly))
            return {.status = 404};
        const QByteArray type = QMimeDatabase().mimeTypeForFile(request.path, QMimeDatabase::MatchExtension).name().toUtf8();
        return {.body = file.readAll(), .headers = {{"Content-Type", type}}};
    }

    const QByteArray m_document;
    // The handler reads m_document, which is declared first and so outlives the server.
    server::HttpServer m_server{[this](const auto &request, const auto &send) { send(answer(request)); }};
};

/// What a process and all that it started hold, in megabytes, without the libraries that others use too.
static double memory(const QByteArray &process = QByteArray::number(getpid()))
{
    // A process can end between the listing and the reading; its file then gives nothing and adds
    // 0.
    const auto read = [](const QByteArray &path) {
        QFile file(path);
        return file.open(QFile::ReadOnly) ? file.readAll() : QByteArray();
    };
    double sum = 0;
    for (const QByteArray &line : read("/proc/" + process + "/smaps_rollup").split('\n')) {
        // Pss divides a shared page among those that share it, so it isn't counted twice when the
        // processes are added up. Pages of files are left out.
        if (line.startsWith("Pss_Anon:") || line.startsWith("Pss_Shmem:"))
            sum += line.simplified().split(' ').at(1).toDouble() / 1024;
    }
    for (const QString &other : QDir("/proc").entryList({"[0-9]*"}, QDir::Dirs)) {
        const QByteArray status = read("/proc/" + other.toLatin1() + "/status");
        // The line breaks make the number match as a whole: a search for the parent 12 doesn't
        // find 123. Each child adds its own children in the same way.
        if (status.contains("\nPPid:\t" + process + '\n'))
            sum += memory(other.toLatin1());
    }
    return sum;
}

static void print(const char *what, double value)
{
    printf("%s %f\n", what, value);
    // Each figure is written out at once, so those already measured are there even if a later step
    // hangs.
    fflush(stdout);
}

/// Picks one kind of message out of all that a page says.
class Listener : public QObject {
    Q_OBJECT

Q_SIGNALS:
    void heard(double value);
};

/// Waits for a message of the page and gives its value.
template <class Sender, class Signal> static Task<double> said(Sender *sender, Signal signal, QString action)
{
    // Lives in the coroutine, so the connection ends once the awaited message has come.
    Listener listener;
    QObject::connect(sender, signal, &listener, [&](const QJsonObject &message) {
        // The number travels as text in `course_name`. A text that isn't a number gives 0, which
        // doesn't matter where only the arrival counts.
        if (message["action"] == action)
            Q_EMIT listener.heard(message["course_name"].toString().toDouble());
    });
    co_return *co_await nextSignal(&listener, &Listener::heard);
}

static Task<double> programSaid(QString action)
{
    return said(&shared<PlayerWindowChannel>(), &PlayerWindowChannel::playerWindowMessage, action);
}

static Task<> openCourse(const char *what)
{
    QElapsedTimer timer;
    timer.start();
    // The coroutine runs up to its first wait when it is called, so it listens before the course
    // is opened and can't miss the message.
    Task<double> booted = programSaid("player_booted");
    shared<CoursePlayer>().prepareCoursePlayer(course, "Modelado", article);
    co_await booted;
    print(what, timer.elapsed());
    co_await QCoro::sleepFor(2s);
}

// The order is part of the measurement: memory_after shows what remains once the player is closed,
// and program_again what an opening costs after an earlier one.
static Task<> measureProgram()
{
    print("memory_before", memory());
    co_await openCourse("program_first");
    for (QWindow *window : QGuiApplication::topLevelWindows()) {
        for (QObject *view : window->findChildren<QObject *>()) {
            // The braces keep the script's constant out of the page's own scope, where its name
            // could clash with another.
            if (view->inherits("QQuickWebEngineView"))
                QMetaObject::invokeMethod(view, "runJavaScript", Q_ARG(QString, "{" + pressVideo + "}"));
        }
    }
    print("program_frame", co_await programSaid("first_frame"));
    co_await QCoro::sleepFor(2s);
    print("memory_during", memory());
    shared<CoursePlayer>().close();
    co_await QCoro::sleepFor(3s);
    print("memory_after", memory());
    co_await openCourse("program_again");
    shared<CoursePlayer>().close();
    co_await QCoro::sleepFor(1s);
}

static Task<> measureChromium(QString path, PlayerCourse opened)
{
    const SignedManifest manifest = co_await shared<SignedManifests>().get(video);
    QString document = buildPlayerPage(opened, findStartStep(opened.outline, article, {}));
    // The script stands ahead of the title, so that `chrome.webview` exists before scripts further
    // down run. Both values go into one arg() call, which leaves percent signs within the address
    // alone; two calls in a row could replace parts of it.
    document.replace("<title>", "<script>" + chromiumBridge.arg(manifest.url, pressVideo) + "</script><title>");
    PageServer page(document.toUtf8());

    // A new profile means an empty cache. Declared before the process, the directory is removed
    // after the process object is gone.
    const QTemporaryDir profile;
    // The page presses the video and opens its second window by script, without a user's gesture,
    // so autoplay has to be allowed and the popup blocking off.
    QStringList arguments{"--disable-gpu", "--disable-quic", "--no-first-run", "--disable-background-networking",
        "--disable-component-update", "--disable-sync", "--disable-popup-blocking", "--autoplay-policy=no-user-gesture-required",
        "--window-size=1280,800", "--user-data-dir=" + profile.path()};
    if (getuid() == 0)
        arguments << "--no-sandbox"; // there is none for root
    QProcess chromium;
    chromium.setStandardErrorFile(QProcess::nullDevice());
    chromium.setChildProcessModifier([] { prctl(PR_SET_PDEATHSIG, SIGTERM); }); // this program may be ended first
    QElapsedTimer timer;
    timer.start();
    chromium.start(path, arguments << page.url());
    co_await said(&page, &PageServer::said, "player_booted");
    // Includes the start of the browser itself, unlike chromium_again, which begins when the
    // running browser is about to open a window.
    print("chromium_first", timer.elapsed());
    print("chromium_frame", co_await said(&page, &PageServer::said, "first_frame"));
    // The page says this right before it opens the window, two seconds after it has reported the
    // first picture and paused the video.
    co_await said(&page, &PageServer::said, "second_window");
    timer.start();
    // The second window only boots: with `second` in its address the script doesn't press the
    // video there.
    co_await said(&page, &PageServer::said, "player_booted");
    print("chromium_again", timer.elapsed());
    chromium.terminate();
    // Gives the browser time to end before its profile is removed, but no more than ten seconds.
    co_await qCoro(chromium).waitForFinished(10s);
}

// The path is taken by value: main() passes a temporary that is gone by the time the coroutine
// continues.
static Task<> measure(QString chromium)
{
    co_await backend().auth().signInWithPassword("estudiante@demo.test", "Aprender2027", "captcha");
    co_await QCoro::sleepFor(1s);
    // Read ahead, so that both start the video from the same place.
    const PlayerCourse opened = co_await loadPlayerCourse(course, "Modelado");
    // Chromium starts only when this is finished, so the two don't compete for the processor.
    co_await measureProgram();
    if (!chromium.isEmpty())
        co_await measureChromium(chromium, opened);
    QCoreApplication::quit();
}

int main(int argc, char *argv[])
{
    prepareWebPages();
    QGuiApplication program(argc, argv);
    QQmlApplicationEngine engine;
    engine.addImportPath("qrc:/qt/qml");
    // Stays open while the player is closed in between; the application would quit when its last
    // window closes.
    engine.loadData("import QtQuick; Window { width: 1440; height: 900; visible: true }");
    shared<PlayerWindowChannel>().setEngine(&engine);
    shared<LoginSession>(); // begins with the sign-in
    // The coroutine runs up to its first wait here and continues inside exec(), which ends when
    // measure() calls quit().
    runDetached(measure(program.arguments().value(1)));
    const int result = program.exec();
    // Done while the engine and the application still exist, as both are destroyed only when
    // main() returns.
    deleteSharedObjects();
    return result;
}

#include "player.moc"
