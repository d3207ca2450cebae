/*
 * Checks what the backend sends over its websocket when rows change or messages are broadcast.
 * Client signs in and writes over HTTP, while Listener joins topics and stores each message that
 * arrives until next() takes it out. Tests therefore read events in order, and a list that ends up
 * empty shows that nothing unexpected came. Both tests start a backend of their own from the
 * library's SQL, so neither sees the other's changes.
 */
#include "client.h"

#include <QWebSocket>

using namespace Qt::StringLiterals;

/// A client that listens: sends messages and keeps what comes back.
class Listener {
public:
    explicit Listener(const LocalBackend &backend)
    {
        // Connected before the socket opens, so no message can slip by.
        QObject::connect(&m_socket, &QWebSocket::textMessageReceived,
            [this](const QString &text) { received.append(server::parseJson(text.toUtf8())); });
        // Only the start of the scheme changes, so https would become wss.
        m_socket.open(QUrl(backend.url().replace(u"http"_s, u"ws"_s) + u"/realtime/v1/websocket?vsn=1.0.0"_s));
        QSignalSpy(&m_socket, &QWebSocket::connected).wait();
    }

    /// Sends a message and gives the answer to it.
    QJsonValue ask(const QString &topic, const QString &event, const QJsonObject &payload = {})
    {
        // The reference comes back in the answer and tells it apart from events that arrive in
        // between.
        const QString ref = QString::number(++m_ref);
        m_socket.sendTextMessage(QString::fromUtf8(server::toJson(
            QJsonObject{{"topic", topic}, {"event", event}, {"payload", payload}, {"ref", ref}, {"join_ref", ref}})));
        return next([&](const QJsonValue &message) { return message["ref"] == ref; })["payload"];
    }

    // Takes out the oldest stored message that is wanted, waiting up to 3 seconds for it, and
    // leaves the others in place. The wait runs the event loop, which is what lets messages
    // arrive. If none comes the result is null, and looking up a field in it gives an undefined
    // value, so a comparison fails without a crash.
    QJsonValue next(const std::function<bool(const QJsonValue &)> &wanted)
    {
        QJsonValue found;
        (void)QTest::qWaitFor(
            [&] {
                for (qsizetype i = 0; i < received.size(); ++i)
                    if (wanted(received[i])) {
                        found = received.takeAt(i);
                        return true;
                    }
                return false;
            },
            3000);
        return found;
    }

    QJsonValue nextEvent(const QString &event)
    {
        return next([&](const QJsonValue &message) { return message["event"] == event; })["payload"];
    }

    QList<QJsonValue> received;

private:
    QWebSocket m_socket;
    int m_ref = 0;
};

class RealtimeTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void changesFollowRulesAndFilters();
    void broadcasts();
};

static const LocalBackend::Options options{
    .demoData = false, .needsCaptcha = false, .sqlFiles = {backendFolder() + u"/tests/library.sql"_s}};

// The payload for joining a topic: whose rules apply, and which changes of the books are wanted.
// An empty filter asks for all of them.
static QJsonObject joining(const QString &token, const char *filter)
{
    const QJsonObject change{{"event", "*"}, {"schema", "public"}, {"table", "books"}, {"filter", filter}};
    return {{"access_token", token}, {"config", QJsonObject{{"postgres_changes", QJsonArray{change}}}}};
}

void RealtimeTest::changesFollowRulesAndFilters()
{
    LocalBackend backend(options);
    Client ana(backend), beto(backend);
    ana.signIn(u"ana@library.test"_s);
    beto.signIn(u"beto@library.test"_s);
    Listener anas(backend), betos(backend), filtered(backend);
    const QJsonValue joined = anas.ask(u"realtime:books"_s, u"phx_join"_s, joining(ana.token, ""));
    QCOMPARE(joined["status"].toString(), u"ok"_s);
    QCOMPARE(betos.ask(u"realtime:books"_s, u"phx_join"_s, joining(beto.token, ""))["status"].toString(), u"ok"_s);
    filtered.ask(u"realtime:books"_s, u"phx_join"_s, joining(ana.token, "pages=gt.200"));
    // A filter on a column that does not exist is refused when joining, not later when a row
    // changes.
    QCOMPARE(anas.ask(u"realtime:x"_s, u"phx_join"_s, joining(ana.token, "nothing=eq.1"))["status"].toString(), u"error"_s);

    ana.call("PATCH", u"/rest/v1/books?id=eq.1"_s, R"({"pages":121})");
    const QJsonValue update = anas.nextEvent(u"postgres_changes"_s);
    // An event names the subscription it belongs to by the id given in the answer to the join.
    QCOMPARE(update["ids"], QJsonValue(QJsonArray{joined["response"]["postgres_changes"][0]["id"]}));
    QCOMPARE(update["data"]["type"].toString(), u"UPDATE"_s);
    // The record is the whole row: lent was not part of the change.
    QCOMPARE(update["data"]["record"]["lent"], QJsonValue(true));
    QCOMPARE(update["data"]["old_record"], server::parseJson(R"({"id":1})"));

    ana.call("POST", u"/rest/v1/books"_s, R"({"title":"Delta"})"); // refused, so nobody hears of it
    ana.call("PATCH", u"/rest/v1/books?id=eq.1"_s, R"({"pages":900})");
    // The change to 121 pages does not pass gt.200, so the first event here is the one with 900.
    QCOMPARE(filtered.nextEvent(u"postgres_changes"_s)["data"]["record"]["pages"], QJsonValue(900));
    ana.call("DELETE", u"/rest/v1/books?id=eq.1"_s);
    // This is still the change to 900 pages; had the refused insert been announced, it would come
    // first. The deletion follows.
    QCOMPARE(anas.nextEvent(u"postgres_changes"_s)["data"]["type"].toString(), u"UPDATE"_s);
    QCOMPARE(anas.nextEvent(u"postgres_changes"_s)["data"]["old_record"], server::parseJson(R"({"id":1})"));
    backend.database().run("UPDATE books SET pages = 13 WHERE id = 4");
    QCOMPARE(anas.nextEvent(u"postgres_changes"_s)["data"]["record"]["pages"], QJsonValue(13));
    // The first event for this listener, so the changes to book 1 never reached it. A write made
    // directly in the database is announced like one over HTTP.
    QCOMPARE(betos.nextEvent(u"postgres_changes"_s)["data"]["record"]["pages"], QJsonValue(13));
    // A websocket keeps the order of messages, so once this is answered, anything sent earlier has
    // arrived and would be in the list.
    betos.ask(u"phoenix"_s, u"heartbeat"_s);
    QVERIFY(betos.received.isEmpty());
}

void RealtimeTest::broadcasts()
{
    LocalBackend backend(options);
    Listener one(backend), other(backend);
    const QString topic = u"realtime:forum:1"_s;
    // Asks for broadcasts to be acknowledged, because ask() waits for an answer to the one sent
    // below.
    one.ask(topic, u"phx_join"_s, {{"config", QJsonObject{{"broadcast", QJsonObject{{"ack", true}}}}}});
    other.ask(topic, u"phx_join"_s);
    QCOMPARE(
        one.ask(topic, u"broadcast"_s, {{"type", "broadcast"}, {"event", "typing"}, {"payload", QJsonObject{{"a", 1}}}})["status"]
            .toString(),
        u"ok"_s);
    QCOMPARE(other.nextEvent(u"broadcast"_s)["payload"]["a"], QJsonValue(1));
    // The sender does not get its own message back.
    QVERIFY(one.received.isEmpty());

    other.ask(topic, u"phx_leave"_s);
    // In SQL the topic goes without the "realtime:" that the sockets put before it.
    backend.database().run("SELECT broadcast('forum:1', 'changed')");
    QCOMPARE(one.nextEvent(u"broadcast"_s)["event"].toString(), u"changed"_s);
    // The same use of the heartbeat as above: after leaving, nothing more was delivered.
    other.ask(u"phoenix"_s, u"heartbeat"_s);
    QVERIFY(other.received.isEmpty());
}

QTEST_GUILESS_MAIN(RealtimeTest)
#include "realtime_test.moc"
