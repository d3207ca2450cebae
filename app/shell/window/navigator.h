#pragma once

#include "rows.h"
#include "shared.h"
#include "task.h"

#include <QPromise>
#include <QQmlEngine>
#include <QWindow>
#include <map>

/// A full-window screen, opened above another or in place of all.
struct Route {
    Q_GADGET
    QML_VALUE_TYPE(route)
    Q_PROPERTY(QUrl screen MEMBER screen)
    Q_PROPERTY(QVariantMap properties MEMBER properties)

public:
    QString id;
    QUrl screen;
    QVariantMap properties;

    bool operator==(const Route &) const = default;
};

/// Where a screen is, named by its file: "SignInScreen.qml". The folder doesn't matter. The screen's area is loaded then.
QUrl screenUrl(const QString &screen);

/// Leads from one full-window screen to the next.
class Navigator : public QObject {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QAbstractItemModel *routes READ routes CONSTANT)

public:
    static Navigator *create(QQmlEngine *, QJSEngine *) { return &shared<Navigator>(); }

    /// From the lowest to the one in front.
    QAbstractItemModel *routes() { return &m_routes; }

    /// For a Loader whose file is in another module.
    Q_INVOKABLE static QUrl urlOf(const QString &screen) { return screenUrl(screen); }

    /// The person is needed in this window, whichever they are in.
    Q_INVOKABLE static void comeToFront(QWindow *window);

    Q_INVOKABLE void push(const QString &screen, const QVariantMap &properties = {});
    /// Opens a screen and waits until it is closed. Gives what it was closed with.
    Task<QVariant> pushAndWait(QString screen, QVariantMap properties = {});
    /// Closes the screen in front, unless it is the only one.
    Q_INVOKABLE void pop(const QVariant &result = {});
    /// Closes every screen for a new one.
    Q_INVOKABLE void replaceAll(const QString &screen, const QVariantMap &properties = {});

private:
    friend Navigator &shared<Navigator>();
    Navigator() = default;

    void show(const QList<Route> &routes, const QVariant &result = {});

    Rows<Route> m_routes;
    std::map<QString, QPromise<QVariant>> m_waiting; ///< for the result of a route, by its id
};
