/*
 * Keeps the open full-window screens as a list of routes, the front one last. push(), pop() and
 * replaceAll() only work out the list they want; show() turns the present one into it.
 * pushAndWait() leaves a promise under its route's id, which show() fulfils when that route is
 * closed. screenUrl() turns a file name into an address and first loads the library that holds the
 * screen.
 */
#include "navigator.h"

#include <QCoreApplication>
#include <QCoroFuture>
#include <QFile>
#include <QLibrary>
#include <QUuid>

struct ListedScreen {
    QString library;
    QString path;
};

static QHash<QString, ListedScreen> readScreens()
{
    QHash<QString, ListedScreen> screens;
    QFile list(":/screens.txt");
    if (!list.open(QFile::ReadOnly))
        qFatal("The list of screens is missing.");
    // A line "area Tavello/area/SomeScreen.qml" is stored under "SomeScreen.qml", with "area" as
    // its library and the rest as its path. If a file name occurs twice, the later line wins.
    for (const QString &line : QString::fromUtf8(list.readAll()).split('\n', Qt::SkipEmptyParts))
        screens[line.section('/', -1)] = {line.section(' ', 0, 0), line.section(' ', 1)};
    return screens;
}

QUrl screenUrl(const QString &screen)
{
    static const QHash<QString, ListedScreen> screens = readScreens();
    // A name that isn't listed is taken to lie in the program itself, directly under Tavello, and
    // needs no library.
    const ListedScreen found = screens.value(screen, {"app", "Tavello/" + screen});
    // The library brings the file, and the types that it uses.
    QLibrary library(QCoreApplication::applicationDirPath() + "/lib" + found.library + ".so");
    if (found.library != "app" && !library.isLoaded() && !library.load())
        qCritical("%s can't be loaded: %s", qPrintable(found.library), qPrintable(library.errorString()));
    return QUrl("qrc:/qt/qml/" + found.path);
}

void Navigator::comeToFront(QWindow *window)
{
    window->setWindowStates(window->windowStates() & ~Qt::WindowMinimized);
    window->raise();
    window->requestActivate();
}

static Route makeRoute(const QString &screen, const QVariantMap &properties)
{
    // The fresh id keeps two openings of the same screen with the same properties apart when
    // routes are compared.
    return {QUuid::createUuid().toString(QUuid::Id128), screenUrl(screen), properties};
}

void Navigator::push(const QString &screen, const QVariantMap &properties)
{
    show(m_routes.all() + QList{makeRoute(screen, properties)});
}

Task<QVariant> Navigator::pushAndWait(QString screen, QVariantMap properties)
{
    push(screen, properties);
    // push() has just put the new route last, so this is its id.
    QPromise<QVariant> &result = m_waiting[m_routes.all().last().id];
    result.start();
    co_return co_await result.future();
}

void Navigator::pop(const QVariant &result)
{
    if (m_routes.all().size() > 1)
        show(m_routes.all().first(m_routes.all().size() - 1), result);
}

void Navigator::replaceAll(const QString &screen, const QVariantMap &properties)
{
    show({makeRoute(screen, properties)});
}

void Navigator::show(const QList<Route> &routes, const QVariant &result)
{
    const QList<Route> before = m_routes.all();
    QList<Route> open = before;
    // The new screen is added before any is removed, so the list is never empty on the way.
    // Replacing A and B by C goes through A B C, then A C, then C. Since C stands behind the
    // others, the indexes of before stay right for open while counting down.
    if (!open.contains(routes.last()))
        open.append(routes.last());
    m_routes.set(open);
    // From the front on, since a screen may use what belongs to the one that opened it.
    for (int i = int(before.size()) - 1; i >= 0; --i) {
        const Route &route = before[i];
        if (routes.contains(route))
            continue;
        open.removeAt(i);
        m_routes.set(open);
        // Taken out of the map, a promise is fulfilled just once. After replaceAll() the waiting
        // code gets an empty QVariant.
        if (auto waiting = m_waiting.extract(route.id)) {
            waiting.mapped().addResult(result);
            waiting.mapped().finish();
        }
    }
}

#include "moc_navigator.cpp"
