#include "navigator.h"

#include <QCoroFuture>
#include <QDirIterator>
#include <QUuid>

static const QString screens = ":/qt/qml/Tavello/";

QUrl screenUrl(const QString &screen)
{
    static const QHash<QString, QString> paths = [] {
        QHash<QString, QString> paths;
        for (QDirIterator file(screens, {"*.qml"}, QDir::Files, QDirIterator::Subdirectories); file.hasNext();) {
            const QString path = file.next();
            paths[file.fileName()] = path;
        }
        return paths;
    }();
    return QUrl("qrc" + paths.value(QFileInfo(screen).fileName(), screens + screen));
}

static Route makeRoute(const QString &screen, const QVariantMap &properties)
{
    return {QUuid::createUuid().toString(QUuid::Id128), screenUrl(screen), properties};
}

void Navigator::push(const QString &screen, const QVariantMap &properties)
{
    show(m_routes.all() + QList{makeRoute(screen, properties)});
}

Task<QVariant> Navigator::pushAndWait(QString screen, QVariantMap properties)
{
    push(screen, properties);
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
        if (auto waiting = m_waiting.extract(route.id)) {
            waiting.mapped().addResult(result);
            waiting.mapped().finish();
        }
    }
}

#include "moc_navigator.cpp"
