#pragma once

#include "authclient.h"

#include <QJsonObject>
#include <QPointer>
#include <QSet>
#include <functional>
#include <memory>

class QWebSocket;
class RealtimeClient;

/// A row that changed elsewhere.
struct RowChange {
    QString eventType; ///< INSERT, UPDATE or DELETE
    QString table;
    QJsonObject newRow;
    QJsonObject oldRow;
};

/// A named channel of pushed changes. It joins at subscribe(), comes back by itself after a lost connection and
/// leaves when it is deleted.
class RealtimeChannel : public QObject {
    Q_OBJECT

public:
    using ChangeHandler = std::function<void(const RowChange &)>;
    using BroadcastHandler = std::function<void(const QJsonObject &payload)>;

    /// `event` is INSERT, UPDATE, DELETE or *; `filter` is like "user_id=eq.<id>" or empty.
    RealtimeChannel &onChange(const QString &event, const QString &table, const QString &filter, ChangeHandler handler);
    RealtimeChannel &onBroadcast(const QString &event, BroadcastHandler handler);
    void subscribe();
    ~RealtimeChannel() override;

Q_SIGNALS:
    /// Joined, for the first time or again: what was missed in between must be read anew.
    void subscribed(bool again);
    void failed(const QString &reason);

private:
    friend class RealtimeClient;

    struct Change {
        QString event;
        QString table;
        QString filter;
        ChangeHandler handler;
        int place = 0; ///< among all that the newest join asked for
        qint64 id = 0; ///< the server's, new at each join
    };
    struct Broadcast {
        QString event;
        BroadcastHandler handler;
    };

    RealtimeChannel(RealtimeClient &client, const QString &name, QObject *owner);
    void receive(const QString &event, const QJsonObject &payload);

    const QPointer<RealtimeClient> m_client;
    const QString m_name;
    QList<Change> m_changes;
    QList<Broadcast> m_broadcasts;
    QString m_joinRef; ///< of the join that holds or is awaited
    bool m_joinedBefore = false;
};

/// The one connection that all channels share. It opens with the sign-in, since the home will need it, and closes with the last
/// channel.
class RealtimeClient : public QObject {
    Q_OBJECT

public:
    explicit RealtimeClient(AuthClient &auth);
    ~RealtimeClient() override;

    /// The channel belongs to the owner; deleting it leaves. Several of one name share what the server sends to it.
    RealtimeChannel *channel(const QString &name, QObject *owner);

private:
    friend class RealtimeChannel;

    void add(RealtimeChannel *channel);
    void remove(RealtimeChannel *channel);
    QList<RealtimeChannel *> named(const QString &name) const;
    QSet<QString> joinedNames() const;

    Task<> connectAndJoin();
    Task<> renewToken();
    void joinMissing();
    void join(const QString &name);
    void close();
    void connectionLost();
    void retryLater();
    void authChanged(AuthClient::Event event);

    void send(const QString &name, const QString &event, const QJsonObject &payload, const QString &joinRef = {});
    void heartbeat();
    void receive(const QString &text);
    void receiveJoinAnswer(const QList<QPointer<RealtimeChannel>> &channels, const QJsonObject &payload);

    AuthClient &m_auth;
    std::unique_ptr<QWebSocket> m_socket;
    QList<RealtimeChannel *> m_channels;
    QTimer m_retry;
    QTimer m_heartbeat;
    int m_failures = 0;
    int m_lastRef = 0;
    bool m_heard = false; ///< anything since the last heartbeat
};
