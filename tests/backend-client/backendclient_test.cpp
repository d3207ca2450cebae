/*
 * Checks the backend client against a test server: table queries, procedures and functions,
 * sign-in and stored sessions, the texts made from failures, and the reading of long lists in
 * parts, besides the limit on repeated uses. Each test starts with a new server that holds two
 * notifications of ana, and nobody is signed in until the test does it. Calls are tasks that start
 * on their own: wait() gives their result and failureOf() the error they end with. Faults are set
 * with disturb() before the call they are to hit, and expire() makes the next call refresh the
 * session first.
 */
#include "allrows.h"
#include "anaandbeto.h"
#include "clock.h"
#include "institutionstorage.h"
#include "json.h"
#include "preferences.h"
#include "ratelimit.h"
#include "sessionstorage.h"

using Kind = BackendError::Kind;

class BackendClientTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    // The second title is full of characters that mean something in a filter or an address, so a
    // query that doesn't quote it properly finds nothing.
    void init()
    {
        m_server.emplace();
        m_server->answerAnything();
        for (const char *title : {"Uno", "Dos, \"tres\" + 4 (5)"})
            m_server->database().run("insert into notifications (user_id, type, title) values (?, 'info', ?)", {ana, title});
    }

    void cleanup() { m_server.reset(); }

    void readsRows()
    {
        // Both rows exist, but without a signed-in user none of them is visible, and that is no
        // error.
        QCOMPARE(wait(backend().from("notifications").count()), 0);
        signIn("ana@example.com");
        QCOMPARE(backend().currentUserId(), ana);

        const QString odd = "Dos, \"tres\" + 4 (5)";
        QCOMPARE(wait(backend().from("notifications").select("title, profiles(email)").eq("title", odd).row()),
            (QJsonObject{{"title", odd}, {"profiles", QJsonObject{{"email", "ana@example.com"}}}}));
        QCOMPARE(wait(backend().from("notifications").in("title", {odd, "Tres"}).isNull("read_at").count()), 1);
        // Either condition is enough: "Uno" matches by its title, and neither row has been read.
        QCOMPARE(wait(backend().from("notifications").anyOf("title.eq.Uno,read_at.not.is.null").count()), 1);

        const QJsonArray rows = wait(backend().from("notifications").order("title", TableQuery::Descending).limit(1).rows());
        QCOMPARE(rows.size(), 1);
        // Descending by title, "Uno" comes before "Dos".
        QCOMPARE(rows[0]["title"], "Uno");

        // No match is a plain empty result for maybeRow() and an error for row(). Two matches are
        // an error for maybeRow() too, with the same code.
        QVERIFY(!wait(backend().from("notifications").eq("title", "Tres").maybeRow()));
        QCOMPARE(failureOf(backend().from("notifications").eq("title", "Tres").row()).code, "PGRST116");
        QCOMPARE(failureOf(backend().from("notifications").maybeRow()).code, "PGRST116");
    }

    void writesRows()
    {
        signIn("ana@example.com");
        const QJsonArray changed = wait(
            backend().from("notifications").eq("title", "Uno").select("title").update({{"read_at", "2027-01-01T00:00:00Z"}}));
        // A write returns the rows it changed, cut down to the selected columns.
        QCOMPARE(changed, (QJsonArray{QJsonObject{{"title", "Uno"}}}));
        QCOMPARE(wait(backend().from("notifications").eq("title", "Uno").remove()).size(), 1);

        // The profile exists already, so the conflict on id turns the insert into an update.
        QCOMPARE(wait(backend().from("profiles").upsert(QJsonObject{{"id", ana}, {"first_name", "Ana"}}, "id")).size(), 1);
        QCOMPARE(wait(backend().from("profiles").eq("id", ana).row())["first_name"], "Ana");

        // Somebody else's row: nothing happens and nothing complains, until it is asked for.
        const QJsonArray none = wait(backend().from("notifications").eq("user_id", beto).update({{"title", "x"}}));
        // An update that matches no visible row succeeds with an empty list; requireAffectedRows
        // turns that into an error naming the action.
        try {
            requireAffectedRows(none, "guardar");
            QFAIL("no error");
        } catch (const BackendError &error) {
            QCOMPARE(errorUserText(error), "No se pudo guardar: no tenés permisos o el registro ya no existe.");
        }
    }

    void callsProceduresAndFunctions()
    {
        signIn("ana@example.com");
        // The null has to reach the procedure as a JSON null, beside a value that is set.
        wait(backend().call("set_my_ui_prefs", {{"p_theme_mode", "dark"}, {"p_accent_color", QJsonValue()}}));
        QCOMPARE(m_server->database().value("select ui_prefs ->> 'theme_mode' from profiles where id = ?", {ana}), "dark");

        // Sends the body back as it came, which shows that nested arrays and letters outside ASCII
        // survive both ways.
        m_server->addFunction("echo", [](const QJsonObject &body) { return server::HttpResponse::json(body); });
        QCOMPARE(wait(backend().invoke("echo", {{"a", QJsonArray{1, "ñ"}}})), QJsonValue(QJsonObject{{"a", QJsonArray{1, "ñ"}}}));
    }

    void failures_data()
    {
        QTest::addColumn<QJsonObject>("fault");
        QTest::addColumn<Kind>("kind");
        QTest::addColumn<QString>("code");
        QTest::addColumn<QString>("text");

        const auto fail = [](int status, const QJsonObject &body) {
            return QJsonObject{{"fail", QJsonObject{{"status", status}, {"body", body}}}};
        };
        const QString noConnection = "No hay conexión con el servidor. Revisá tu internet y probá de nuevo.";
        // An answer that can't be read counts like no answer: both are connection failures without
        // a code.
        QTest::newRow("dropped") << QJsonObject{{"drop", true}} << Kind::Connection << "" << noConnection;
        QTest::newRow("garbage") << QJsonObject{{"garbage", true}} << Kind::Connection << "" << noConnection;
        QTest::newRow("refused") << fail(403, {{"code", "42501"}, {"message", "not_authorized"}}) << Kind::Database << "42501"
                                 << "No tenés permisos para hacer esto.";
        // A code without a text of its own gets the general one; "plan_limit" is never shown.
        QTest::newRow("unknown refusal") << fail(400, {{"code", "PT402"}, {"message", "plan_limit"}}) << Kind::Database << "PT402"
                                         << "No se pudo completar la operación. Probá de nuevo.";
    }

    void failures()
    {
        QFETCH(QJsonObject, fault);
        // Limits the fault to the one call made below.
        fault["call"] = "rpc/org_usage";
        m_server->disturb(fault);
        const BackendError error = failureOf(backend().call("org_usage"));
        QTEST(error.kind, "kind");
        QTEST(error.code, "code");
        QTEST(errorUserText(error), "text");
    }

    void theDatabasesOwnWordsAreForNobody()
    {
        const auto text = [](Kind kind, const char *code, const QString &message) {
            return backendErrorOrConnectionText(BackendError(kind, code, message, 400));
        };
        const QString unknown = "No se pudo completar la operación. Probá de nuevo.";
        QCOMPARE(text(Kind::Database, "23514", "new row violates check constraint \"forum_posts_body_check\""), unknown);
        QCOMPARE(text(Kind::Function, "internal", "relation \"videos\" missing"), unknown);
        QCOMPARE(text(Kind::Database, "P0001", "forum_closed_by_owner"), unknown);
        QCOMPARE(text(Kind::Function, "", "Missing required fields"), unknown);
        // The same code P0001 was hidden above and is let through here, so it is the wording that
        // decides: whole sentences meant for people pass, even with English words in quotes.
        for (const char *said : {"El foro está cerrado.", "No se pudo: \"Ready to Code\" ya no existe."})
            QCOMPARE(text(Kind::Database, "P0001", said), said);
    }

    void refusals()
    {
        QCOMPARE(failureOf(backend().call("unheard_of")).code, "PGRST202");

        // The error's name becomes the code, while the status and the other fields stay readable
        // for the caller, such as which limit was reached.
        m_server->addFunction("full", [](const QJsonObject &) {
            return server::HttpResponse::json(QJsonObject{{"error", "quota_exceeded"}, {"limit", "max_students"}}, 402);
        });
        const BackendError full = failureOf(backend().invoke("full"));
        QCOMPARE(full.kind, Kind::Function);
        QCOMPARE(full.code, "quota_exceeded");
        QCOMPARE(full.status, 402);
        QCOMPARE(full.body["limit"], "max_students");

        const BackendError wrong = failureOf(backend().auth().signInWithPassword("ana@example.com", "otra", "captcha"));
        QCOMPARE(wrong.kind, Kind::Auth);
        QCOMPARE(wrong.code, "invalid_credentials");
        // Nobody is signed in, so there is no session whose password could change.
        QCOMPARE(failureOf(backend().auth().updatePassword("Secreta-2027")).message, "Auth session missing!");
    }

    void manyCallsShareOneRefresh()
    {
        signIn("ana@example.com");
        expire();
        // All ten calls are started before the first is waited for, so they find the expired
        // session together.
        std::vector<Task<int>> calls;
        for (int i = 0; i < 10; ++i)
            calls.push_back(backend().from("notifications").count());
        for (Task<int> &call : calls)
            QCOMPARE(wait(std::move(call)), 2);
        // One token from signing in and one from the single refresh; a refresh for each call would
        // leave more.
        QCOMPARE(m_server->database().value("select count(*) from auth_refresh_tokens"), 2);
    }

    void aSessionOutlivesAWrongClock()
    {
        signIn("ana@example.com");
        // For a server two hours ahead the token has run out, though by its own clock the client
        // still trusts it. The call must get through by refreshing after the refusal, without
        // signing ana out.
        m_server->disturb({{"clock_offset_s", 2 * 60 * 60}});
        QCOMPARE(wait(backend().from("notifications").count()), 2);
        QCOMPARE(backend().currentUserId(), ana);
        m_server->disturb({{"clock_offset_s", 4 * 60 * 60}});
        // Moved on again, so that the refreshed token has run out as well. The download may fail
        // for another reason, but not over the token.
        QVERIFY(failureOf(getInstitutionFileDownloadUrl(ana)).status != 401);
    }

    void aRefreshKeepsItsUser()
    {
        signIn("ana@example.com");
        // Holds the refresh, not the count: the expired session makes the count ask for a new
        // token first.
        m_server->disturb({{"call", "auth/token"}, {"hold", true}});
        expire();
        Task<int> anasCall = backend().from("notifications").count();
        m_server->waitUntilDisturbed();
        // Ana leaves and beto signs in while her refresh is still held. When it is answered, it
        // must neither replace beto's session nor let her call go on.
        wait(backend().auth().signOut());
        signIn("beto@example.com");
        m_server->calmDown();

        QCOMPARE(failureOf(std::move(anasCall)).kind, Kind::Auth);
        QCOMPARE(backend().currentUserId(), beto);
    }

    void aCallIsNotRepeatedAsTheNextUser()
    {
        signIn("ana@example.com");
        // The call is held and then refused for its token. Normally it would be repeated after a
        // refresh, but by then beto is signed in, so the 401 is passed on instead.
        m_server->disturb({{"clock_offset_s", 2 * 60 * 60}, {"call", "rest/notifications"}, {"hold", true}});
        Task<QJsonArray> anasCall = backend().from("notifications").rows();
        m_server->waitUntilDisturbed();
        wait(backend().auth().signOut());
        signIn("beto@example.com");
        m_server->calmDown();
        QCOMPARE(failureOf(std::move(anasCall)).status, 401);
    }

    void aRefusedRefreshSignsOut()
    {
        signIn("ana@example.com");
        m_server->disturb({{"call", "auth/token"}, {"drop", true}});
        expire();
        QSignalSpy changes(&backend().auth(), &AuthClient::stateChanged);
        // A refresh that breaks off says nothing about the session, so the call fails and ana
        // stays signed in.
        QCOMPARE(failureOf(backend().from("notifications").count()).kind, Kind::Connection);
        QCOMPARE(backend().currentUserId(), ana);

        // With its session gone the server refuses the refresh, and that ends the session here.
        // The token is still expired, so the next call tries the refresh again.
        m_server->database().run("delete from auth_sessions");
        QCOMPARE(failureOf(backend().from("notifications").count()).kind, Kind::Auth);
        QCOMPARE(backend().currentUserId(), "");
        // Only the sign-out is announced; the broken refresh changed nothing, and expire() blocks
        // its signal.
        QCOMPARE(changes.size(), 1);
    }

    void signsOutWhateverTheServerSays()
    {
        signIn("ana@example.com");
        m_server->disturb({{"call", "auth/logout"}, {"drop", true}});
        // The failure is reported, but the session on this side is gone all the same.
        QCOMPARE(failureOf(backend().auth().signOut()).kind, Kind::Connection);
        QVERIFY(!backend().auth().session());
    }

    void signsUpAndRecovers()
    {
        // Signing up gives no session yet; the code sent by mail has to be verified first.
        QVERIFY(!wait(backend().auth().signUp("eva@example.com", "Primera-2027", {{"first_name", "Eva"}}, "captcha")));
        // Takes the newest mail each time it is called, so the same helper serves the sign-up and
        // the recovery.
        const auto code = [&] {
            return m_server->database().value("select code from mails order by rowid desc limit 1").toString();
        };
        QCOMPARE(wait(backend().auth().verifyCode("eva@example.com", code(), "signup")).email, "eva@example.com");
        wait(backend().auth().signOut());

        wait(backend().auth().requestRecovery("eva@example.com", "captcha"));
        // Created after the sign-out, so the first event can only come from the recovery. The
        // wrong code must not announce anything.
        QSignalSpy changes(&backend().auth(), &AuthClient::stateChanged);
        QCOMPARE(failureOf(backend().auth().verifyCode("eva@example.com", "x", "recovery")).kind, Kind::Auth);
        wait(backend().auth().verifyCode("eva@example.com", code(), "recovery"));
        QCOMPARE(changes.first().first().value<AuthClient::Event>(), AuthClient::Event::PasswordRecovery);
        wait(backend().auth().updatePassword("Segunda-2027"));
        wait(backend().auth().signInWithPassword("eva@example.com", "Segunda-2027", "captcha"));
    }

    void readsALongListInParts()
    {
        // Brackets, a quote, a comma and a backslash inside a string, which must not be taken for
        // the structure of the list.
        const QString letters = "a [ \" ] , \\";
        const QByteArray row = writeJson(QJsonObject{{"text", letters}, {"list", QJsonArray{1, QJsonObject()}}});
        // The counts lie around the limit of 500 rows for each part: 500 may come in one, 501
        // needs at least two.
        for (const int count : {0, 1, 499, 500, 501, 1500}) {
            ListText text(" [ " + QByteArrayList(count, row).join(" ,\n") + "] ");
            qsizetype read = 0, most = 0;
            while (!text.ended()) {
                const QJsonArray rows = wait(text.next());
                // Needs a row in every part, so an empty list has to be ended from the start and
                // give no part at all.
                QCOMPARE(rows.last()["text"], letters);
                read += rows.size();
                most = std::max(most, rows.size());
            }
            QCOMPARE(read, count);
            QVERIFY(most <= 500);
        }
    }

    void takesNothingElseForAList()
    {
        // With 500 good rows in front, the mistake lies behind a whole part and must still be
        // found.
        const QByteArray most = QByteArrayList(500, "{}").join(',');
        for (const QByteArray &text : {QByteArray(), QByteArray("null"), QByteArray("{}"), QByteArray("["), QByteArray("[{},]"),
                 QByteArray("[{}}]"), '[' + most + ",]", '[' + most + ",{]"}) {
            // The list is made inside the coroutine, so a failure in its constructor ends up in
            // the task as well. The lambda holds what the coroutine refers to and must outlive it,
            // which is why it has a name.
            const auto readAll = [&text]() -> Task<> {
                for (ListText list(text); !list.ended();)
                    co_await list.next();
            };
            QCOMPARE(failureOf(readAll()).kind, BackendError::Kind::Connection);
        }
    }

    void oneBrokenConnectionFailsOneCall()
    {
        signIn("ana@example.com");
        for (int round = 0; round < 8; ++round) { // which of them wait for a free one is a matter of chance
            m_server->disturb({{"call", "rest/notifications"}, {"drop", true}});
            std::vector<Task<QJsonArray>> calls;
            // Writes the title the row already has, so each round starts from the same data.
            calls.push_back(backend().from("notifications").eq("title", "Uno").update({{"title", "Uno"}}));
            for (int i = 0; i < 10; ++i) {
                calls.push_back(backend().from("profiles").rows());
                calls.push_back(backend().from("profiles").upsert(QJsonObject{{"id", ana}, {"first_name", "Ana"}}, "id"));
            }
            int failed = 0;
            // failureOf() gives the code "none" for a call that succeeded. A dropped connection
            // has an empty code and is counted, so exactly one of the 21 calls may fail.
            for (Task<QJsonArray> &call : calls)
                failed += failureOf(std::move(call)).code != "none";
            QCOMPARE(failed, 1);
        }
    }

    void signsInThroughABrowser()
    {
        QUrl page =
            backend().auth().authorizeUrl("google", QUrl("http://localhost:9/auth/callback"), {{"prompt", "select_account"}});
        // Adds the consent that a person would give on the page. The query is taken fully encoded,
        // so that its escaped parts stay as they are.
        page.setQuery(page.query(QUrl::FullyEncoded) + "&decision=allow");
        QNetworkAccessManager browser;
        QNetworkRequest request(page);
        // The redirect carries the code in its address, which is read here instead of being
        // followed.
        request.setAttribute(QNetworkRequest::RedirectPolicyAttribute, QNetworkRequest::ManualRedirectPolicy);
        const std::unique_ptr<QNetworkReply> reply(browser.get(request));
        QVERIFY(QSignalSpy(reply.get(), &QNetworkReply::finished).wait());
        const QUrl back = reply->attribute(QNetworkRequest::RedirectionTargetAttribute).toUrl();
        QCOMPARE(back.port(), 9);
        const QString code = QUrlQuery(back).queryItemValue("code");
        QCOMPARE(wait(backend().auth().exchangeCode(code)).email, "google@demo.test");
    }

    void takesUpThePlainSessionOfAnEarlierVersion()
    {
        signIn("ana@example.com");
        // Copied while the session is still in memory, since the shared objects are deleted below.
        QJsonObject old = sessionToJson(*backend().auth().session());
        old["expires_in"] = 3600;
        // Counted in seconds since 1970 this is long past, so the session can only be used after a
        // refresh.
        old["expires_at"] = 1000;
        // Forgets the session in memory, as a new start of the program would, so that only the
        // stored one is left to restore.
        deleteSharedObjects();
        preferences().set("sb-127-auth-token", QString::fromUtf8(QJsonDocument(old).toJson()));

        wait(backend().auth().restoreSession());
        QCOMPARE(backend().currentUserId(), ana);
        QCOMPARE(wait(backend().from("notifications").count()), 2);
        // Once taken up, the plain entry must not stay behind.
        QCOMPARE(preferences().get<QString>("sb-127-auth-token"), "");
    }

    void opensAStoredSessionUnlessTheBackendEndedIt()
    {
        // The tokens are made up and the expiry lies in 2100, so the client sees no need to
        // refresh and it is up to the server to refuse them.
        const QString stored =
            "{\"access_token\":\"x\",\"refresh_token\":\"y\",\"expires_at\":4102444800,\"user\":{\"id\":\"" + ana + "\"}}";
        preferences().set("sb-127-auth-token", stored);
        wait(backend().auth().restoreSession());
        QCOMPARE(backend().currentUserId(), "");

        // A 503 is no verdict on the session, so the stored user is kept, unlike above where the
        // server refused.
        m_server->disturb({{"call", "auth/user"}, {"times", 1}, {"fail", QJsonObject{{"status", 503}}}});
        preferences().set("sb-127-auth-token", stored);
        deleteSharedObjects();
        wait(backend().auth().restoreSession());
        QCOMPARE(backend().currentUserId(), ana);
    }

    void forgetsWhoDoesNotWantToBeRemembered()
    {
        preferences().set("sb-127-auth-token", "{\"refresh_token\":\"x\",\"user\":{\"id\":\"" + ana + "\"}}");
        // This choice wins over a stored session: it is neither restored nor left in the
        // preferences.
        preferences().set("remember_session", false);
        wait(backend().auth().restoreSession());
        QCOMPARE(backend().currentUserId(), "");
        QCOMPARE(preferences().get<QString>("sb-127-auth-token"), "");
        // Removed so that the choice doesn't reach the tests that follow.
        preferences().remove("remember_session");
    }

    void limitsUses()
    {
        using namespace std::chrono_literals;
        // Two uses in five minutes, at 0 and 3 min, fill the limit for "a", while "b" is counted
        // on its own.
        StoppedClock clock;
        QVERIFY(tryConsumeRateLimit("a", 2, 5min));
        clock.advance(3min);
        QVERIFY(tryConsumeRateLimit("a", 2, 5min));
        QVERIFY(!tryConsumeRateLimit("a", 2, 5min));
        QVERIFY(tryConsumeRateLimit("b", 2, 5min));
        // Setting the time of day a day ahead must not free anything; only time that has really
        // passed counts.
        clock.setTime(QDateTime::currentDateTime().addDays(1));
        QVERIFY(!tryConsumeRateLimit("a", 2, 5min));
        clock.advance(3min);
        // 6 min have passed: the use at 0 is out of the window, the one at 3 still counts, so
        // exactly one more fits.
        QVERIFY(tryConsumeRateLimit("a", 2, 5min));
        QVERIFY(!tryConsumeRateLimit("a", 2, 5min));
    }

private:
    // Makes the client take its session for expired while the server still accepts the token. The
    // signal is blocked, so neither listeners nor a spy see this change.
    void expire()
    {
        Session old = *backend().auth().session();
        old.expiresAt = Clock::now();
        const QSignalBlocker quiet(backend().auth());
        backend().auth().adopt(old);
    }

    std::optional<BackendOfAnaAndBeto> m_server;
};

// These tests show no windows, so an application without a GUI is enough.
QTEST_GUILESS_MAIN(BackendClientTest)
#include "backendclient_test.moc"
