#pragma once

#include <QJsonObject>
#include <QObject>
#include <functional>

/// A row that changed elsewhere.
struct RowChange {
    QString eventType; ///< INSERT, UPDATE or DELETE
    QString table;
    QString commitTimestamp;
    QJsonObject newRow;
    QJsonObject oldRow;
};

/// A named channel of pushed changes. It joins at subscribe(), comes back by itself after a lost connection and
/// leaves when it is deleted.
class RealtimeChannel : public QObject
{
    Q_OBJECT

public:
    using ChangeHandler = std::function<void(const RowChange &)>;
    using BroadcastHandler = std::function<void(const QJsonObject &payload)>;

    /// `event` is INSERT, UPDATE, DELETE or *; `filter` is like "user_id=eq.<id>" or empty.
    RealtimeChannel &onChange(const QString &event, const QString &table, const QString &filter, ChangeHandler handler);
    RealtimeChannel &onBroadcast(const QString &event, BroadcastHandler handler);
    void subscribe();

Q_SIGNALS:
    /// Joined, for the first time or again: what was missed in between must be read anew.
    void subscribed(bool again);
    void failed(const QString &reason);
};

/// The one connection that all channels share; open only while there is a channel.
class RealtimeClient : public QObject
{
    Q_OBJECT

public:
    /// The channel belongs to the owner; deleting it leaves.
    RealtimeChannel *channel(const QString &name, QObject *owner);
};
