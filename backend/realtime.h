/*
 * Declares the object that holds the WebSocket connections and the channels joined on them.
 * Connections come in through take(), row changes through publish() and messages through
 * broadcast(); the last two go out to the channels that match.
 */
#pragma once

#include "auth.h"
#include "restquery.h"
#include "schema.h"

#include <QWebSocketServer>

class QWebSocket;

namespace server {

/// Channels over WebSockets: what changed in the tables, and what clients tell each other.
class Realtime : public QObject {
    Q_OBJECT

public:
    // Keeps references to all four, so they must outlive this object.
    Realtime(Database &database, const Schema &schema, const Auth &auth, HostedNames &hosted);

    void take(QTcpSocket *socket); ///< its upgrade request is still unread
    void publish(const QList<RowChange> &changes);
    void broadcast(const QString &topic, const QJsonObject &payload, const QWebSocket *except = nullptr);
    void closeAll();
    bool isFollowed(const QString &table) const;

private:
    struct Listening {
        // Drawn from m_lastId, so it is unique over all channels and not just within one.
        qint64 id;
        QString event;
        QString table;
        Condition filter;
    };

    struct Channel {
        // Not owned by the channel, which is removed when the socket disconnects.
        QWebSocket *socket;
        QString topic;
        QJsonValue joinRef;
        // The claims from the access token, and empty after a join without one. Queries for this
        // channel run with them.
        QJsonObject caller;
        QList<Listening> listening;
        bool hearsItself = false;
        bool wantsAnswers = false;
    };

    void greet();
    void receive(QWebSocket *socket, const QJsonObject &message);
    QJsonObject join(QWebSocket *socket, const QJsonObject &message);
    void publish(const RowChange &change, Channel &channel);
    Channel *find(const QWebSocket *socket, const QString &topic);
    void leave(const QWebSocket *socket, const QString &topic = {});
    static void send(QWebSocket *socket, const QString &topic, const QString &event, const QJsonObject &payload,
        const QJsonValue &ref = {}, const QJsonValue &joinRef = {});

    Database &m_database;
    const Schema &m_schema;
    const Auth &m_auth;
    HostedNames &m_hosted;
    QWebSocketServer m_server;
    QList<QWebSocket *> m_sockets;
    QList<Channel> m_channels;
    // Only grows, so the id of a channel that has ended isn't given out again.
    qint64 m_lastId = 0;
};

} // namespace server
