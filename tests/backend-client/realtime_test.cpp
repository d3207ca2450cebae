/*
 * Runs the realtime client against a test server that is new for each test and checks what its
 * channels hear. Most tests go one way: a channel joins, rows are written straight into the
 * server's database, and the handlers append a line of text to a list that is compared at the end.
 * The rows go past the client under test, so whatever reaches the list came through the channel.
 * Joining must be complete before a row is written, or its change could be missed. The other tests
 * break the connection, age the token, change the user or delay an answer in between.
 */
#include "anaandbeto.h"
#include "clock.h"
#include "realtimeclient.h"

class RealtimeTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        m_server.emplace();
        signIn("ana@example.com");
    }

    void cleanup() { m_server.reset(); }

    // The row for beto must leave no trace in the list, though it is inserted between two changes
    // the channel does hear. A deletion brings no title in the new row, so its entry is "DELETE"
    // and the joining space alone.
    void hearsChangesAndBroadcasts()
    {
        QStringList heard;
        QObject owner;
        RealtimeChannel *channel = listen(&owner, heard);
        notify(ana, "Uno");
        notify(beto, "Ajena");
        m_server->database().run("update notifications set title = 'Dos' where user_id = ?", {ana});
        m_server->database().run("delete from notifications where user_id = ?", {ana});
        m_server->database().value("select broadcast('notifications:ana', 'changed', json_object('n', 7))");
        QTRY_COMPARE(heard, (QStringList{"INSERT Uno", "UPDATE Dos", "DELETE ", "changed 7"}));

        delete channel;
        notify(ana, "Tres");
        // Nothing can be waited for when nothing should come, so a full round trip to the server
        // gives a stray change the time to arrive before the list is counted.
        wait(backend().from("notifications").count());
        QCOMPARE(heard.size(), 4);
    }

    void channelsOfOneNameAllHear()
    {
        QStringList first, second;
        QObject owner, other;
        listen(&owner, first);
        {
            // Owns the second channel, which ends with this block while the first of the same name
            // goes on. The lists are declared outside, as the handlers write to them by reference.
            QObject brief;
            listen(&brief, second);
            notify(ana, "Uno");
            QTRY_COMPARE(second, QStringList{"INSERT Uno"});
        }
        notify(ana, "Dos");
        QTRY_COMPARE(first, (QStringList{"INSERT Uno", "INSERT Dos"}));
        QCOMPARE(second.size(), 1);
    }

    // Two channels share a name but ask for different events. The first has joined; it is deleted
    // while the second still waits for its answer, and that must neither end the second's joining
    // nor leave it with the first one's events.
    void hearsItsOwnWhenAnotherOfItsNameLeavesBeforeTheAnswer()
    {
        QObject owner;
        QStringList heard;
        const auto open = [&](const char *event) {
            RealtimeChannel *channel = backend().realtime().channel("notifications:ana", &owner);
            channel->onChange(event, "notifications", {}, [&](const RowChange &change) { heard.append(change.eventType); });
            channel->subscribe();
            return channel;
        };
        RealtimeChannel *brief = open("INSERT");
        QSignalSpy joined(brief, &RealtimeChannel::subscribed);
        QTRY_VERIFY(!joined.isEmpty());
        QSignalSpy subscribed(open("DELETE"), &RealtimeChannel::subscribed);
        // No event is processed between the opening of the second channel and this line, so its
        // answer can't have been handled yet. Waiting for the second spy first would test another
        // case.
        delete brief;
        QTRY_VERIFY(!subscribed.isEmpty());
        notify(ana, "Uno");
        // The insertion before this must go unheard now that the channel for INSERT is gone; the
        // list has to hold the deletion alone.
        m_server->database().run("delete from notifications");
        QTRY_COMPARE(heard, QStringList{"DELETE"});
    }

    void comesBackAfterALostConnection()
    {
        QStringList heard;
        QObject owner;
        RealtimeChannel *channel = listen(&owner, heard);
        // Made after the first join, so the first signal it records is that of the join after the
        // break, for which the argument must be true.
        QSignalSpy subscribed(channel, &RealtimeChannel::subscribed);
        m_server->disturb({{"close_sockets", true}});
        QTRY_VERIFY(!subscribed.isEmpty());
        QCOMPARE(subscribed.first().first().toBool(), true);
        notify(ana, "Uno");
        QTRY_COMPARE(heard, QStringList{"INSERT Uno"});
    }

    void goesOnWithANewToken()
    {
        QStringList heard;
        QObject owner;
        listen(&owner, heard);
        // Moves the server's clock on by 3700 seconds, 100 more than an hour. The row inserted
        // next must never show up: the list has to end with "Uno" alone.
        m_server->disturb({{"clock_offset_s", 3700}});
        notify(ana, "Vencida");
        wait(backend().auth().refreshSession());
        // The query after the renewal gives the open channel a round trip in which to go over to
        // the new token before the next row is written.
        wait(backend().from("notifications").count());
        notify(ana, "Uno");
        QTRY_COMPARE(heard, QStringList{"INSERT Uno"});
    }

    void joinsWhatComesWhileTheSignInIsRenewed()
    {
        QStringList heard;
        // The temporary owner lives to the end of this statement: long enough for the channel to
        // join, and gone before the clock is moved.
        listen(std::make_unique<QObject>().get(), heard); // whose end closes the connection
        StoppedClock clock;
        // Two hours on, the session is due for renewal, so opening a channel first asks for a new
        // token. The server holds that request back, which keeps the renewal open for as long as
        // the test needs.
        clock.advance(std::chrono::hours(2));
        m_server->disturb({{"call", "auth/token"}, {"hold", true}});
        QObject owner;
        const auto open = [&owner](const char *name) {
            RealtimeChannel *channel = backend().realtime().channel(name, &owner);
            channel->subscribe();
            return channel;
        };
        QSignalSpy first(open("notifications:ana"), &RealtimeChannel::subscribed);
        m_server->waitUntilDisturbed();
        QSignalSpy second(open("notifications:beto"), &RealtimeChannel::subscribed);
        // The second channel is opened while the renewal is known to be held; these 50 ms let it
        // get as far as it can before the answer is let go. Both must then join, not just the one
        // that set the renewal off.
        QTest::qWait(50);
        m_server->calmDown();
        QTRY_VERIFY(!first.isEmpty() && !second.isEmpty());
    }

    void listensAsWhoeverIsSignedIn()
    {
        QStringList heard;
        QObject owner;
        RealtimeChannel *channel = listen(&owner, heard);
        QSignalSpy subscribed(channel, &RealtimeChannel::subscribed);
        // The channel stays the same object and keeps its name with "ana" in it, but joins again
        // for the new user. From then on the rows of beto count, and those of ana are no longer
        // heard.
        signIn("beto@example.com");
        QTRY_VERIFY(!subscribed.isEmpty());
        notify(ana, "Ajena");
        notify(beto, "Propia");
        QTRY_COMPARE(heard, QStringList{"INSERT Propia"});
    }

    void saysWhyAChannelIsRefused()
    {
        m_server->answerAnything();
        QObject owner;
        RealtimeChannel *channel = backend().realtime().channel("x", &owner);
        channel->onChange("*", "unheard_of", {}, [](const RowChange &) {});
        // Set up before subscribing, so that a refusal can't come unnoticed. The first argument of
        // the signal is the reason, and it must not be empty.
        QSignalSpy failed(channel, &RealtimeChannel::failed);
        channel->subscribe();
        QTRY_VERIFY(!failed.isEmpty());
        QVERIFY(!failed.first().first().toString().isEmpty());
    }

private:
    // Opens a channel that writes down row changes as "EVENT title" and broadcasts as "changed n",
    // and returns once it has joined. The handlers keep a reference to the caller's list, which
    // must therefore outlive the channel. A channel that doesn't join ends the whole program, as
    // QVERIFY can't be used in a function that returns a value.
    RealtimeChannel *listen(QObject *owner, QStringList &heard)
    {
        RealtimeChannel *channel = backend().realtime().channel("notifications:ana", owner);
        channel->onChange("*", "notifications", {},
            [&](const RowChange &change) { heard.append(change.eventType + ' ' + change.newRow["title"].toString()); });
        channel->onBroadcast(
            "changed", [&](const QJsonObject &payload) { heard.append("changed " + QString::number(payload["n"].toInt())); });
        QSignalSpy subscribed(channel, &RealtimeChannel::subscribed);
        channel->subscribe();
        if (!waitUntil([&] { return !subscribed.isEmpty(); }))
            qFatal("The channel doesn't join");
        return channel;
    }

    void notify(const QString &userId, const QString &title)
    {
        m_server->database().run("insert into notifications (user_id, type, title) values (?, 'info', ?)", {userId, title});
    }

    std::optional<BackendOfAnaAndBeto> m_server;
};

QTEST_GUILESS_MAIN(RealtimeTest)
#include "realtime_test.moc"
