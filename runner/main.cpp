/*
 * Starts the program, or passes its link to the one that already runs. main() makes its
 * preparations, creates the QGuiApplication and lets SingleInstance decide: the first start goes
 * on to run(), one that was handed over ends at once, and one without an answer shows a message.
 * In run() the visibility of the window decides whether later starts find a listening server.
 */
#include "appstart.h"
#include "datafolder.h"
#include "nativelog.h"
#include "navigator.h"
#include "playerwindowchannel.h"
#include "singleinstance.h"
#include "urlscheme.h"
#include "watchdog.h"
#include "webpages.h"

#include <QGuiApplication>
#include <QQmlApplicationEngine>
#include <QSurfaceFormat>

static QString launchLink(const QStringList &arguments)
{
    // value(1) is empty when there is no argument, so a plain start hands over an empty link.
    const QString first = arguments.value(1);
    return first.startsWith("tavello://") ? first : QString();
}

static int run(QGuiApplication &program, SingleInstance &instance)
{
    registerUrlScheme(program.applicationFilePath());
    QQmlApplicationEngine engine;
    auto &player = shared<PlayerWindowChannel>();
    player.setEngine(&engine);
    QObject::connect(&player, &PlayerWindowChannel::noted, writeNativeLog);

    QWindow *window = startApp(engine, program.arguments());
    QObject::connect(&instance, &SingleInstance::startedAgain, window, [window](const QString &link) {
        openLink(link);
        Navigator::comeToFront(window);
    });
    // The lock stays held while the window is hidden, so a later start gets neither lock nor
    // answer and keeps trying until this process ends or its 5000 ms are up.
    QObject::connect(window, &QWindow::visibleChanged, &instance, [&instance](bool visible) {
        if (visible)
            instance.listen(); // it has come back
        else
            instance.leave();
    });
    const Watchdog watchdog;
    return program.exec();
}

static int tellOfHangingOne(QGuiApplication &program)
{
    writeNativeLog("Tavello ya está abierto, pero no responde");
    QQmlApplicationEngine engine;
    showAlreadyOpen(engine);
    program.exec();
    return 1;
}

int main(int argc, char *argv[])
{
    closeDataFolderToOthers();
    prepareWebPages();
    writeNativeLog("---- arranque ----");
    QGuiApplication program(argc, argv);
    program.setDesktopFileName("tavello");
    if (program.platformName().startsWith("wayland")) {
        // It says itself when to draw. Waiting for that once more, in each swap, would hold up the browser engine.
        QSurfaceFormat format = QSurfaceFormat::defaultFormat();
        format.setSwapInterval(0);
        QSurfaceFormat::setDefaultFormat(format);
    }

    SingleInstance instance;
    const SingleInstance::Start start = instance.start(launchLink(program.arguments()));
    if (start == SingleInstance::Start::HandedOver)
        return 0;
    const int result = start == SingleInstance::Start::First ? run(program, instance) : tellOfHangingOne(program);
    // The engines are local to the functions above and gone by now, while the application object
    // still exists.
    deleteSharedObjects();
    writeNativeLog("salida normal");
    return result;
}
