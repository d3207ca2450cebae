#include "appstart.h"
#include "nativelog.h"
#include "pageprofile.h"
#include "playerwindowchannel.h"
#include "singleinstance.h"
#include "storelink.h"
#include "urlscheme.h"
#include "watchdog.h"

#include <QGuiApplication>
#include <QQmlApplicationEngine>
#include <cstdio>

static QString launchLink(const QStringList &arguments)
{
    const QString first = arguments.value(1);
    return first.startsWith("tavello://") ? first : QString();
}

static void bringToFront(QWindow *window)
{
    window->setWindowStates(window->windowStates() & ~Qt::WindowMinimized);
    window->raise();
    window->requestActivate();
}

int main(int argc, char *argv[])
{
    prepareWebPages();
    writeNativeLog("---- arranque ----");
    QGuiApplication program(argc, argv);
    program.setDesktopFileName("tavello");

    SingleInstance instance;
    const SingleInstance::Start start = instance.start(launchLink(program.arguments()));
    if (start == SingleInstance::Start::HandedOver)
        return 0;
    if (start == SingleInstance::Start::NoAnswer) {
        writeNativeLog("Tavello ya está abierto, pero no responde");
        std::fputs("Tavello ya está abierto, pero no responde.\n", stderr);
        return 1;
    }
    registerUrlScheme(program.applicationFilePath());

    int result;
    {
        QQmlApplicationEngine engine;
        auto &player = shared<PlayerWindowChannel>();
        player.setEngine(&engine);
        QObject::connect(&player, &PlayerWindowChannel::noted, writeNativeLog);

        QWindow *window = startApp(engine, program.arguments());
        QObject::connect(&instance, &SingleInstance::startedAgain, window, [window](const QString &link) {
            queueStoreLink(link);
            bringToFront(window);
        });
        const Watchdog watchdog;
        result = program.exec();
    }
    deleteSharedObjects();
    writeNativeLog("salida normal");
    return result;
}
