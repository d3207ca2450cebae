/*
 * Shares one web socket among all realtime channels and brings it back after failures. subscribe()
 * puts a channel on the client's list; the retry timer runs connectAndJoin(), the open socket runs
 * joinMissing(), and the answer to a join reaches receiveJoinAnswer(), after which changes and
 * broadcasts flow through receive() to the channels' handlers. A channel's m_joinRef ties this
 * together: empty means that it still has to join, otherwise it holds the number of its latest
 * join. Channels of the same name share one join. Change handlers belong before subscribe(),
 * because a join lists them for the server.
 */
#include "realtimeclient.h"

#include "applog.h"
#include "backenderror.h"
#include "config.h"
#include "json.h"
#include "screenstate.h"

#include <QJsonArray>
#include <QJsonDocument>
#include <QRegularExpression>
#include <QWebSocket>

using namespace std::chrono_literals;

// Also the measure of silence: a connection is given up at the first beat with nothing heard since
// the beat before, so 25 to 50 seconds after its last message.
constexpr auto heartbeatEvery = 25s;
constexpr auto longestWait = 30s;

RealtimeChannel::RealtimeChannel(RealtimeClient &client, const QString &name, QObject *owner)
    : QObject(owner), m_client(&client), m_name(name)
{
}

RealtimeChannel::~RealtimeChannel()
{
    // The client keeps plain pointers, so a channel has to leave its list before it is gone.
    if (m_client)
        m_client->remove(this);
}

RealtimeChannel &RealtimeChannel::onChange(
    const QString &event, const QString &table, const QString &filter, ChangeHandler handler)
{
    m_changes.append({event, table, filter, std::move(handler)});
    return *this;
}

RealtimeChannel &RealtimeChannel::onBroadcast(const QString &event, BroadcastHandler handler)
{
    // Broadcasts aren't part of the join message; they are matched by name on arrival, so a
    // handler added later works without a new join.
    m_broadcasts.append({event, std::move(handler)});
    return *this;
}

void RealtimeChannel::subscribe()
{
    m_client->add(this);
}

void RealtimeChannel::receive(const QString &event, const QJsonObject &payload)
{
    // A handler may delete the channel.
    const QPointer<RealtimeChannel> alive(this);
    if (event == "broadcast") {
        // Loops over a copy, because the list dies with the channel if a handler deletes it.
        // `alive` is checked before each call, so the remaining handlers are then skipped.
        for (const Broadcast &broadcast : QList(m_broadcasts)) {
            if (alive && broadcast.event == payload["event"].toString())
                broadcast.handler(payload["payload"].toObject());
        }
    } else if (event == "postgres_changes") {
        const QJsonObject data = payload["data"].toObject();
        const RowChange row{
            .eventType = data["type"].toString(),
            .table = data["table"].toString(),
            .newRow = data["record"].toObject(),
            .oldRow = data["old_record"].toObject(),
        };
        const QJsonArray ids = payload["ids"].toArray();
        for (const Change &change : QList(m_changes)) {
            // The ids are those that the server gave out in its answer to the join. One row can
            // match several of them and then reaches each of their handlers.
            if (alive && ids.contains(change.id))
                change.handler(row);
        }
    }
}

RealtimeClient::RealtimeClient(AuthClient &auth) : m_auth(auth)
{
    m_retry.setSingleShot(true);
    // connectAndJoin() is started from this timer alone, also for the first connection, with a
    // wait of 0. Channels added in one go thus lead to a single attempt.
    connect(&m_retry, &QTimer::timeout, this, [this] { runDetached(connectAndJoin()); });
    connect(&m_heartbeat, &QTimer::timeout, this, &RealtimeClient::heartbeat);
    connect(&auth, &AuthClient::stateChanged, this, &RealtimeClient::authChanged);
}

RealtimeClient::~RealtimeClient()
{
    close();
}

RealtimeChannel *RealtimeClient::channel(const QString &name, QObject *owner)
{
    return new RealtimeChannel(*this, name, owner);
}

void RealtimeClient::add(RealtimeChannel *channel)
{
    if (m_channels.contains(channel))
        return;
    m_channels.append(channel);
    // An open socket joins at once, and others of this name join again with it, so their
    // `subscribed` comes once more. A socket that is still connecting, or a retry that is already
    // waiting, will pick the channel up through joinMissing().
    if (m_socket && m_socket->isValid())
        join(channel->m_name);
    else if (!m_socket && !m_retry.isActive())
        m_retry.start(0);
}

void RealtimeClient::remove(RealtimeChannel *channel)
{
    if (!m_channels.removeOne(channel))
        return;
    const bool shared =
        std::any_of(m_channels.begin(), m_channels.end(), [&](auto *other) { return other->m_name == channel->m_name; });
    // Leaving ends the topic for the whole connection, so it waits until the last channel of that
    // name goes.
    if (!shared && !channel->m_joinRef.isEmpty())
        send(channel->m_name, "phx_leave", {}, channel->m_joinRef);
    if (m_channels.isEmpty())
        close();
}

void RealtimeClient::close()
{
    m_retry.stop();
    m_heartbeat.stop();
    if (m_socket) {
        // Comes before close(), whose change of state would otherwise call connectionLost() and
        // end up here again.
        m_socket->disconnect(this);
        m_socket->close();
        // Deleted later, since this may be running inside a signal of that same socket.
        m_socket.release()->deleteLater();
    }
    // The joins ended with the connection. Empty refs make joinMissing() ask again on the next
    // one.
    for (RealtimeChannel *channel : std::as_const(m_channels))
        channel->m_joinRef.clear();
}

void RealtimeClient::retryLater()
{
    if (m_retry.isActive()) // one pause for all channels that fail together
        return;
    // Waits 1, 2, 4, 8 and 16 seconds, then 30: the sixth step would be 32 and is cut. Holding the
    // exponent at 5 keeps the shift from overflowing. A granted join or a change of user starts
    // over at 1.
    m_retry.start(std::min<std::chrono::milliseconds>(longestWait, 1s * (1 << std::min(m_failures++, 5))));
}

void RealtimeClient::authChanged(AuthClient::Event event)
{
    if (event == AuthClient::Event::TokenRefreshed || event == AuthClient::Event::UserUpdated) {
        // The connection stays; each joined topic gets the new token once, however many channels
        // share it.
        for (const QString &name : joinedNames())
            send(name, "access_token", {{"access_token", m_auth.session()->accessToken}});
        return;
    }
    // The next user starts with a connection of their own.
    close();
    m_failures = 0;
    if (m_auth.session() || !m_channels.isEmpty())
        m_retry.start(0);
}

Task<> RealtimeClient::connectAndJoin()
{
    try {
        // The token itself isn't used here, as join() reads it from the session. The socket is
        // looked at after this wait because another run may have opened one meanwhile.
        co_await m_auth.accessToken();
    } catch (const BackendError &) {
        if (!m_socket && !m_channels.isEmpty())
            retryLater();
        co_return;
    }
    if (m_socket) {
        if (m_socket->isValid()) // otherwise they join once it is
            joinMissing();
        co_return;
    }

    m_socket = std::make_unique<QWebSocket>();
    connect(m_socket.get(), &QWebSocket::connected, this, &RealtimeClient::joinMissing);
    connect(m_socket.get(), &QWebSocket::textMessageReceived, this, &RealtimeClient::receive);
    connect(m_socket.get(), &QWebSocket::stateChanged, this, [this](QAbstractSocket::SocketState state) {
        if (state == QAbstractSocket::UnconnectedState)
            connectionLost();
    });
    QUrl url = config().backendUrl;
    url.setScheme(url.scheme() == "https" ? "wss" : "ws");
    url.setPath(url.path() + "/realtime/v1/websocket");
    // Version 1.0.0 of the protocol writes messages as JSON objects, the form that send() and
    // receive() use.
    url.setQuery({{"apikey", config().backendKey}, {"vsn", "1.0.0"}});
    // The first beat demands a sign of life as well, so connecting and the first message together
    // have 25 seconds.
    m_heard = false;
    m_heartbeat.start(heartbeatEvery);
    m_socket->open(url);
}

Task<> RealtimeClient::renewToken()
{
    try {
        co_await m_auth.refreshSession();
    } catch (const BackendError &error) {
        // Logging is enough: receiveJoinAnswer() plans the next attempt whether or not this works.
        debugLog("REALTIME", QString("no se pudo renovar la sesión: ") + error.what());
    }
}

void RealtimeClient::connectionLost()
{
    // First, because close() also stops the retry timer and would cancel the pause that
    // retryLater() starts.
    close();
    if (!m_channels.isEmpty())
        retryLater();
}

QSet<QString> RealtimeClient::joinedNames() const
{
    QSet<QString> names;
    for (const RealtimeChannel *channel : m_channels) {
        if (!channel->m_joinRef.isEmpty())
            names.insert(channel->m_name);
    }
    return names;
}

void RealtimeClient::joinMissing()
{
    QSet<QString> names;
    for (const RealtimeChannel *channel : std::as_const(m_channels)) {
        if (channel->m_joinRef.isEmpty())
            names.insert(channel->m_name);
    }
    for (const QString &name : names)
        join(name);
}

QList<RealtimeChannel *> RealtimeClient::named(const QString &name) const
{
    QList<RealtimeChannel *> channels;
    std::copy_if(m_channels.begin(), m_channels.end(), std::back_inserter(channels),
        [&](auto *channel) { return channel->m_name == name; });
    return channels;
}

void RealtimeClient::join(const QString &name)
{
    QJsonArray changes;
    const QList<RealtimeChannel *> channels = named(name);
    for (RealtimeChannel *channel : channels) {
        for (RealtimeChannel::Change &change : channel->m_changes) {
            // The place in the combined list of all channels of this name. With two changes in the
            // first channel and one in the second, the places are 0, 1 and 2, and the answer's
            // entry 2 belongs to the second channel.
            change.place = int(changes.size());
            QJsonObject wanted{{"event", change.event}, {"schema", "public"}, {"table", change.table}};
            if (!change.filter.isEmpty())
                wanted["filter"] = change.filter;
            changes.append(wanted);
        }
    }
    QJsonObject payload{{"config",
        QJsonObject{
            {"broadcast", QJsonObject{{"ack", false}, {"self", false}}},
            {"presence", QJsonObject{{"key", ""}}},
            {"postgres_changes", changes},
        }}};
    if (m_auth.session())
        payload["access_token"] = m_auth.session()->accessToken;

    // A second join of a name replaces the first.
    const QString ref = QString::number(++m_lastRef);
    // Set before there is an answer, so that receive() can recognise it. A ref therefore means
    // asked for, not yet granted.
    for (RealtimeChannel *channel : channels)
        channel->m_joinRef = ref;
    send(name, "phx_join", payload, ref);
}

void RealtimeClient::send(const QString &name, const QString &event, const QJsonObject &payload, const QString &joinRef)
{
    // Without a socket the message is dropped, not queued; joins are made up for by joinMissing()
    // after connecting.
    if (!m_socket)
        return;
    const QJsonObject message{
        {"topic", name == "phoenix" ? name : "realtime:" + name},
        {"event", event},
        {"payload", payload},
        {"ref", event == "phx_join" ? joinRef : QString::number(++m_lastRef)},
        {"join_ref", joinRef.isEmpty() ? QJsonValue() : joinRef},
    };
    m_socket->sendTextMessage(QString::fromUtf8(QJsonDocument(message).toJson(QJsonDocument::Compact)));
}

void RealtimeClient::heartbeat()
{
    // Reads and resets the flag in one step. The server's reply to the heartbeat sets it again
    // even when no channel has news.
    if (!std::exchange(m_heard, false))
        connectionLost();
    else
        send("phoenix", "heartbeat", {});
}

void RealtimeClient::receive(const QString &text)
{
    // Any text counts as a sign of life, even one that can't be read; that becomes an empty object
    // below.
    m_heard = true;
    const QJsonObject message = parseJson(text.toUtf8()).value_or(QJsonValue()).toObject();
    const QString event = message["event"].toString();
    const QJsonObject payload = message["payload"].toObject();
    const QString ref = message["ref"].toString();

    // Guarded pointers, because a handler of one channel may delete another that is still to come.
    QList<QPointer<RealtimeChannel>> channels;
    for (RealtimeChannel *channel : named(message["topic"].toString().mid(int(strlen("realtime:")))))
        channels.append(channel);

    const bool ended = event == "phx_error" || event == "phx_close";
    if (event == "phx_reply" || ended) {
        // Leaves those whose current join this is about. Replies to a replaced join, a leave or a
        // new token carry other numbers and drop out here.
        channels.removeIf([&](const auto &channel) { return channel->m_joinRef != ref; });
        if (!channels.isEmpty())
            receiveJoinAnswer(channels, ended ? QJsonObject() : payload);
        return;
    }
    for (const auto &channel : channels) {
        if (channel)
            channel->receive(event, payload);
    }
}

void RealtimeClient::receiveJoinAnswer(const QList<QPointer<RealtimeChannel>> &channels, const QJsonObject &payload)
{
    if (payload["status"] != "ok") {
        const QString reason = payload["response"]["reason"].toString();
        // Cleared before the signals: a channel deleted in a slot then sends no leave for a topic
        // that it isn't in.
        for (const auto &channel : channels)
            channel->m_joinRef.clear();
        // The backend's clock decides, and it may have ended the session.
        static const QRegularExpression aboutToken("jwt|token", QRegularExpression::CaseInsensitiveOption);
        if (m_auth.session() && reason.contains(aboutToken))
            runDetached(renewToken());
        // Also before the signals, so that close() can still cancel the retry if a slot deletes
        // the last channel.
        retryLater();
        for (const auto &channel : channels) {
            if (channel)
                Q_EMIT channel->failed(reason);
        }
        return;
    }

    m_failures = 0;
    const QJsonArray granted = payload["response"]["postgres_changes"].toArray();
    // All ids are filled in before the first signal, while no slot can have deleted a channel yet.
    for (const auto &channel : channels) {
        for (RealtimeChannel::Change &change : channel->m_changes)
            change.id = granted[change.place]["id"].toInteger();
    }
    for (const auto &channel : channels) {
        // The argument is false for a channel's first join and true for every later one, such as
        // after a lost connection.
        if (channel)
            Q_EMIT channel->subscribed(std::exchange(channel->m_joinedBefore, true));
    }
}

#include "moc_realtimeclient.cpp"
