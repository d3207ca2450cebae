/*
 * Speaks the Phoenix channel protocol over WebSockets: clients join topics, send each other
 * broadcasts and hear of changed rows. take() hands a connection to the WebSocket server, greet()
 * wires it up once the handshake is done, and receive() acts on its messages and keeps m_channels
 * up to date. publish() takes committed changes the other way, querying each row with the claims
 * of the channel's caller. The sockets are held as plain pointers, so their channels must go
 * before they do.
 */
#include "realtime.h"

#include "restsql.h"

#include <QJsonDocument>
#include <QWebSocket>

using namespace Qt::StringLiterals;

namespace server {

Realtime::Realtime(Database &database, const Schema &schema, const Auth &auth, HostedNames &hosted)
    : m_database(database), m_schema(schema), m_auth(auth), m_hosted(hosted),
      m_server(u"local"_s, QWebSocketServer::NonSecureMode)
{
    connect(&m_server, &QWebSocketServer::newConnection, this, &Realtime::greet);
    database.addFunction("broadcast", [this](const Database::Values &values) -> QJsonValue {
        // The arguments are topic, event and payload; a payload that is missing or isn't text
        // counts as an empty object.
        const QJsonObject payload{{"type", "broadcast"}, {"event", values.value(1)},
            {"payload", parseJson(values.value(2).toString(u"{}"_s).toUtf8())}};
        // Waits for the commit, so that nobody hears of work that is rolled back. SQL names the
        // topic without its prefix: `room` reaches those who joined `realtime:room`.
        m_database.afterCommit([=, this, topic = u"realtime:"_s + values.value(0).toString()] { broadcast(topic, payload); });
        return {};
    });
}

void Realtime::take(QTcpSocket *socket)
{
    m_server.handleConnection(socket);
    Q_EMIT socket->readyRead(); // it missed the one that brought the request
}

void Realtime::greet()
{
    while (QWebSocket *socket = m_server.nextPendingConnection()) {
        // The handshake is over by now, so a wrong path can only be told by a close code and no
        // longer by an HTTP status.
        if (socket->requestUrl().path() != "/realtime/v1/websocket"_L1) {
            socket->close(QWebSocketProtocol::CloseCodePolicyViolated);
            socket->deleteLater();
            continue;
        }
        m_sockets.append(socket);
        connect(socket, &QWebSocket::textMessageReceived, this,
            [=, this](const QString &text) { receive(socket, QJsonDocument::fromJson(text.toUtf8()).object()); });
        connect(socket, &QWebSocket::disconnected, this, [=, this] {
            // The channels go first, since a channel left behind would make broadcast() write to a
            // deleted socket.
            leave(socket);
            m_sockets.removeOne(socket);
            socket->deleteLater();
        });
    }
}

void Realtime::closeAll()
{
    // Walks over a copy, because closing can emit disconnected, whose handler removes the socket
    // from m_sockets.
    for (QWebSocket *socket : QList(m_sockets))
        socket->close(QWebSocketProtocol::CloseCodeGoingAway);
}

void Realtime::send(QWebSocket *socket, const QString &topic, const QString &event, const QJsonObject &payload,
    const QJsonValue &ref, const QJsonValue &joinRef)
{
    const QJsonObject message{{"topic", topic}, {"event", event}, {"payload", payload}, {"ref", ref}, {"join_ref", joinRef}};
    socket->sendTextMessage(QString::fromUtf8(QJsonDocument(message).toJson(QJsonDocument::Compact)));
}

Realtime::Channel *Realtime::find(const QWebSocket *socket, const QString &topic)
{
    // The result points into m_channels and is good only until a channel is added or removed.
    for (Channel &channel : m_channels)
        if (channel.socket == socket && channel.topic == topic)
            return &channel;
    return nullptr;
}

void Realtime::leave(const QWebSocket *socket, const QString &topic)
{
    // An empty topic stands for all channels of the socket, as needed when it disconnects.
    m_channels.removeIf(
        [&](const Channel &channel) { return channel.socket == socket && (topic.isEmpty() || channel.topic == topic); });
}

void Realtime::receive(QWebSocket *socket, const QJsonObject &message)
{
    const QString topic = message["topic"_L1].toString();
    const QString event = message["event"_L1].toString();
    const QJsonObject payload = message["payload"_L1].toObject();
    const auto reply = [&](const char *status, const QJsonObject &response) {
        send(socket, topic, u"phx_reply"_s, {{"status", status}, {"response", response}}, message["ref"_L1],
            message["join_ref"_L1]);
    };
    try {
        // Joining and leaving change m_channels, so those branches must not use this pointer
        // afterwards.
        Channel *channel = find(socket, topic);
        if (event == "heartbeat"_L1) {
            reply("ok", {});
        } else if (event == "phx_join"_L1) {
            // A second join to a topic replaces the first; otherwise the client would get its
            // messages twice.
            leave(socket, topic);
            reply("ok", join(socket, message));
        } else if (event == "phx_leave"_L1) {
            leave(socket, topic);
            reply("ok", {});
        } else if (!channel) {
            // From here on the events need a joined channel; the ones above work without.
            reply("error", {{"reason", "unmatched topic"}});
        } else if (event == "access_token"_L1) {
            // Takes effect with the next change, since publish() reads the caller anew each time.
            channel->caller = m_auth.callerByToken(payload["access_token"_L1].toString());
        } else if (event == "broadcast"_L1) {
            broadcast(topic, payload, channel->hearsItself ? nullptr : socket);
            if (channel->wantsAnswers)
                reply("ok", {});
        }
    } catch (const Refusal &refusal) {
        // A refused token or join ends the channel, so it doesn't go on with the claims it had.
        leave(socket, topic);
        reply("error", {{"reason", refusal.message}});
    }
}

QJsonObject Realtime::join(QWebSocket *socket, const QJsonObject &message)
{
    const QJsonObject payload = message["payload"_L1].toObject();
    const QJsonObject config = payload["config"_L1].toObject();
    // The ref of the join is kept because phx_close later has to name the join that it ends.
    Channel channel{socket, message["topic"_L1].toString(), message["ref"_L1]};
    // A JWT has three parts and so two dots. Any other key leaves the caller empty.
    if (const QString token = payload["access_token"_L1].toString(); token.count(u'.') == 2)
        channel.caller = m_auth.callerByToken(token);
    channel.hearsItself = config["broadcast"_L1]["self"_L1].toBool();
    channel.wantsAnswers = config["broadcast"_L1]["ack"_L1].toBool();

    const QJsonArray wishes = config["postgres_changes"_L1].toArray();
    if (wishes.isEmpty())
        m_hosted.has(u"realtime/"_s + channel.topic.section(u':', 1, 1));
    QJsonArray accepted;
    for (const QJsonValue &wish : wishes) {
        const Listening listening{
            ++m_lastId, wish["event"_L1].toString(), wish["table"_L1].toString(), parseFilter(wish["filter"_L1].toString())};
        const Table &table = m_schema.table(listening.table);
        RestSql(m_schema).snapshot(table, {}, listening.filter); // refuses an unknown column now and not at the first change
        if (m_hosted.has(u"realtime/"_s + listening.table)) // the others are never told
            channel.listening.append(listening);
        // The wish is sent back with its id, in the order asked, also when its table was left out
        // above. The client uses the ids to match later changes to its wishes.
        QJsonObject entry = wish.toObject();
        entry["id"_L1] = listening.id;
        accepted.append(entry);
    }
    // Added only after all wishes have passed, so a refusal halfway leaves no channel.
    m_channels.append(channel);
    return {{"postgres_changes", accepted}};
}

void Realtime::broadcast(const QString &topic, const QJsonObject &payload, const QWebSocket *except)
{
    for (const Channel &channel : m_channels)
        if (channel.topic == topic && channel.socket != except)
            send(channel.socket, topic, u"broadcast"_s, payload);
}

bool Realtime::isFollowed(const QString &table) const
{
    return std::ranges::any_of(
        m_channels, [&](const Channel &channel) { return std::ranges::count(channel.listening, table, &Listening::table) > 0; });
}

void Realtime::publish(const QList<RowChange> &changes)
{
    // Suspended users lose their channels before any of these changes is sent. Their socket stays
    // open.
    m_channels.removeIf([this](const Channel &channel) {
        const bool ended = m_auth.isSuspended(channel.caller["sub"_L1].toString());
        if (ended)
            send(channel.socket, channel.topic, u"phx_close"_s, {}, channel.joinRef, channel.joinRef);
        return ended;
    });
    // Changes can be published while a request is still being answered. Its claims are put back at
    // the end, or the rest of it would run as the last channel's caller.
    const QJsonObject asking = m_database.claims();
    for (Channel &channel : m_channels) {
        const qint64 end = channel.caller["exp"_L1].toInteger();
        // A caller without exp gives 0 and doesn't run out. With exp 1000, the channel falls
        // silent at second 1000 but stays joined, so a new access_token can wake it.
        if (end && end <= m_database.clock().seconds())
            continue;
        m_database.setClaims(channel.caller);
        for (const RowChange &change : changes)
            publish(change, channel);
    }
    m_database.setClaims(asking);
}

void Realtime::publish(const RowChange &change, Channel &channel)
{
    // Indexed by the change's type, so the order here must follow that enum.
    static const QString names[]{u"INSERT"_s, u"UPDATE"_s, u"DELETE"_s};
    const QString name = names[change.type];
    const Table *table = m_schema.find(change.table);
    // A deleted row has only its old values to be checked and filtered by.
    const QJsonArray &row = change.type == RowChange::Delete ? change.before : change.after;
    QJsonArray ids;
    QJsonObject record;
    for (const Listening &listening : channel.listening) {
        if (listening.table != QString::fromUtf8(change.table) || (listening.event != "*"_L1 && listening.event != name))
            continue;
        RestSql sql(m_schema);
        const QByteArray statement = sql.snapshot(*table, row, listening.filter);
        // Runs with the claims that the other publish() has set for this channel. Without a
        // result, this listening isn't told of the change.
        const QString text = m_database.value(statement, sql.values()).toString();
        if (text.isEmpty())
            continue;
        // Several matches share one message: if 3 and 5 match, ids is [3, 5] and the record is
        // sent once.
        ids.append(listening.id);
        record = parseJson(text.toUtf8()).toObject();
    }
    if (ids.isEmpty())
        return;

    QJsonObject key; // the old row's key is all that the service tells of it
    // The values in change.before stand in the order of the table's columns. For an insert there
    // are none, and the key stays empty.
    for (qsizetype i = 0; i < table->columns.size(); ++i)
        if (table->columns[i].keyPosition > 0 && !change.before.isEmpty())
            key[QString::fromUtf8(table->columns[i].name)] = answeredValue(table->columns[i].type, change.before[i]);
    QJsonObject data{{"schema", "public"}, {"table", QString::fromUtf8(change.table)}, {"type", name},
        {"commit_timestamp", Clock::text(m_database.clock().now())}, {"errors", {}}};
    if (change.type != RowChange::Delete)
        data["record"_L1] = record;
    if (change.type != RowChange::Insert)
        data["old_record"_L1] = key;
    send(channel.socket, channel.topic, u"postgres_changes"_s, {{"ids", ids}, {"data", data}});
}

} // namespace server
