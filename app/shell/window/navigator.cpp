#include "navigator.h"

#include <QCoroSignal>
#include <QUuid>

static Route makeRoute(const QString &screen, const QVariantMap &properties)
{
    return {QUuid::createUuid().toString(QUuid::Id128), QUrl("qrc:/qt/qml/Tavello/" + screen), properties};
}

void Navigator::push(const QString &screen, const QVariantMap &properties)
{
    show(m_routes.all() + QList{makeRoute(screen, properties)});
}

Task<QVariant> Navigator::pushAndWait(QString screen, QVariantMap properties)
{
    push(screen, properties);
    const QString mine = m_routes.all().last().id;
    for (;;) {
        const auto [ids, result] = co_await qCoro(this, &Navigator::closed);
        if (ids.contains(mine))
            co_return result;
    }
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
    QStringList gone;
    for (const Route &route : m_routes.all()) {
        if (!routes.contains(route))
            gone.append(route.id);
    }
    m_routes.set(routes);
    if (!gone.isEmpty())
        Q_EMIT closed(gone, result);
}
