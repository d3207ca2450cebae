/*
 * Brings the program from its start to its first screen, and from the closing of its window to its
 * end. startApp() queues the launch link and shows the main window; only after that window's first
 * frame does openHome() choose a screen by session and invitation. Hiding the window leads to
 * leave(), which waits for pending writes before it quits. openLink() handles a link that comes in
 * between, through the same store queue and invitation token as at the start.
 */
#include "appstart.h"

#include "applocalecontroller.h"
#include "applog.h"
#include "authclient.h"
#include "backendclient.h"
#include "homeshell.h"
#include "httpclient.h"
#include "look.h"
#include "navigator.h"
#include "platform.h"
#include "playerwindowchannel.h"
#include "rolecontext.h"
#include "screenstate.h"
#include "storelink.h"
#include "updategate.h"
#include "userstores.h"
#include "windowplace.h"

#include <QDir>
#include <QGuiApplication>
#include <QQmlApplicationEngine>
#include <QQuickWindow>
#include <QStandardPaths>

static Task<> openHome(QString invitation)
{
    // Must be done before session() is asked, or somebody with a stored session would land on the
    // sign-in screen.
    co_await backend().auth().restoreSession();
    auto &navigator = shared<Navigator>();
    if (backend().auth().session())
        navigator.replaceAll("PostLoginRouter.qml");
    else if (!invitation.isEmpty())
        navigator.replaceAll("SignUpScreen.qml", {{"invitationToken", invitation}});
    else
        navigator.replaceAll("SignInScreen.qml");
}

static Task<> leave(QWindow *window)
{
    co_await shared<PlayerWindowChannel>().finishPlayerWindow();
    co_await finishWritingUserStores();
    // Unless the window's mayLose property is true, it is shown again with the question, and the
    // program goes on. With mayLose set, the next closing gets past this check and quits.
    if (const QStringList names = unkeptOfUserStores(); !names.isEmpty() && !window->property("mayLose").toBool()) {
        window->setVisible(true);
        QMetaObject::invokeMethod(window, "askToLose", Q_ARG(QVariant, names));
        co_return;
    }
    QCoreApplication::quit();
}

/// Qt goes on with what it keeps of a compiled component after another one that it contains has changed, and then mixes up
/// their properties. So each build keeps its own.
static void keepComponentsOfThisBuild()
{
    const QFileInfo program(QCoreApplication::applicationFilePath());
    // QDir::Time puts the newest first, so the program or library built last gives the folder its
    // name: modified at second 1700000000, it is "qmlcache-1700000000". Rebuilding a single
    // library is thus enough for a new folder.
    const QFileInfoList built = program.dir().entryInfoList({program.fileName(), "*.so", "*.dll"}, QDir::Files, QDir::Time);
    QDir cache(QStandardPaths::writableLocation(QStandardPaths::CacheLocation));
    const QString own = "qmlcache-" + QString::number(built.value(0).lastModified().toSecsSinceEpoch());
    // Only the first start of a build finds no folder of its own, and that is when the earlier
    // ones are removed.
    if (!cache.exists(own)) {
        for (const QString &earlier : cache.entryList({"qmlcache*"}, QDir::Dirs))
            QDir(cache.filePath(earlier)).removeRecursively();
    }
    qputenv("QML_DISK_CACHE_PATH", cache.filePath(own).toLocal8Bit());
}

static QQuickWindow *openWindow(QQmlApplicationEngine &engine, const QString &file)
{
    // Made first, since a text that is drawn before its language is there would change before the person's eyes.
    shared<AppLocaleController>();
    prepareLook();
    // The cache path and the initial properties have to be set before load(), which compiles the
    // file and creates its root object.
    keepComponentsOfThisBuild();
    engine.addImportPath("qrc:/qt/qml");
    engine.setInitialProperties({{"composited", Platform::isComposited()}});
    engine.load("qrc:/qt/qml/Tavello/shell/window/" + file);
    auto *window = qobject_cast<QQuickWindow *>(engine.rootObjects().value(0));
    // The root objects are empty if the file could not be loaded. qFatal() ends the program, so
    // callers never get null.
    if (!window)
        qFatal("%s can't be made.", qPrintable(file));
    return window;
}

void showAlreadyOpen(QQmlApplicationEngine &engine)
{
    openWindow(engine, "AlreadyOpenWindow.qml")->requestActivate();
}

void openLink(const QString &link)
{
    queueStoreLink(link);
    const QString invitation = launchToken({link});
    if (invitation.isEmpty())
        return;
    auto &navigator = shared<Navigator>();
    const QAbstractItemModel &routes = *navigator.routes();
    // The last row is the screen in front.
    const Route front = routes.data(routes.index(routes.rowCount() - 1, 0), Qt::UserRole).value<Route>();
    const bool teaches = shared<RoleContext>().activeRole() == Roles::Instructor;
    if (front.screen == screenUrl("SignInScreen.qml")) // further on something may have been typed
        navigator.replaceAll("SignUpScreen.qml", {{"invitationToken", invitation}});
    else if (backend().auth().session())
        shared<HomeShell>().interrupt(
            [teaches] { shared<HomeShell>().beginSection(teaches ? "instructor_vinculos" : "guest_vinculos"); });
}

QWindow *startApp(QQmlApplicationEngine &engine, const QStringList &arguments)
{
    writeAppLog("inicio de la app");
    queueLaunchLink(arguments);

    QQuickWindow *window = openWindow(engine, "MainWindow.qml");
    placeWindow(window, window->screen(), {1440, 900}, {1280, 720});
    window->installEventFilter(&shared<HttpClient>());
    // Its end is the program's, whatever other windows are open.
    QGuiApplication::setQuitOnLastWindowClosed(false);
    // Once it has closed: shown again before that, it would never come back.
    const auto afterClosing = [window](bool visible) {
        // Showing the window emits the same signal, so only the change to hidden may start
        // leave().
        if (!visible)
            runDetached(leave(window));
    };
    QObject::connect(window, &QWindow::visibleChanged, window, afterClosing, Qt::QueuedConnection);
    // What the first picture doesn't need waits for it.
    const auto goOn = [invitation = launchToken(arguments)] {
        runDetached(openHome(invitation));
        shared<UpdateGate>().check();
    };
    // The signal comes with every frame, and may come from the render thread. Single-shot keeps
    // openHome() from running again, and the queued connection brings it to the window's own
    // thread.
    QObject::connect(window, &QQuickWindow::afterSynchronizing, window, goOn,
        Qt::ConnectionType(Qt::QueuedConnection | Qt::SingleShotConnection));
    window->setVisible(true);
    window->requestActivate();
    writeAppLog("ventana visible");
    return window;
}
