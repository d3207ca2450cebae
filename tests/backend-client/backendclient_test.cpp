#include "authclient.h"
#include "backend/localbackend.h"
#include "backendclient.h"
#include "backenderror.h"
#include "shared.h"

#include <QtTest>

static const QString ana = "a1a1a1a1-0000-4000-8000-000000000001";
static const QString beto = "b2b2b2b2-0000-4000-8000-000000000002";
static const QString notice = "c3c3c3c3-0000-4000-8000-000000000003";

/// Waits for a call, at most ten seconds, and passes its failure on.
template<class T>
static T wait(Task<T> task)
{
    std::optional<T> answer;
    std::exception_ptr failure;
    const auto watch = [&]() -> Task<> {
        try {
            answer.emplace(co_await task);
        } catch (...) {
            failure = std::current_exception();
        }
    };
    const Task<> watching = watch();
    if (!QTest::qWaitFor([&] { return watching.isReady(); }, 10'000))
        qFatal("The call does not end");
    if (failure)
        std::rethrow_exception(failure);
    return *std::move(answer);
}

class BackendClientTest : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        m_server.emplace(LocalBackendOptions{.demoData = false});
        for (const auto &[id, email] : {std::pair(ana, "ana@example.com"), std::pair(beto, "beto@example.com")}) {
            m_server->database().value("select create_account(?, ?, 'Secreta-2027')", {id, email});
            m_server->database().run("insert into profiles (id, email) values (?, ?)", {id, email});
        }
        m_server->database().run("insert into notifications (id, user_id, type, title) values (?, ?, 'info', 'Uno, \"dos\" + 3')", {notice, ana});
        qputenv("TAVELLO_BACKEND", m_server->url().toUtf8());
    }

    void cleanup()
    {
        deleteSharedObjects();
        m_server.reset();
    }

    void signsInAndReadsRows()
    {
        QCOMPARE(backend().currentUserId(), QString());
        QCOMPARE(wait(backend().from("notifications").rows()).size(), 0);

        signIn("ana");
        QCOMPARE(backend().currentUserId(), ana);
        const QJsonObject row = wait(backend().from("notifications").select("id, title").eq("title", "Uno, \"dos\" + 3").row());
        QCOMPARE(row, (QJsonObject{{"id", notice}, {"title", "Uno, \"dos\" + 3"}}));
        QCOMPARE(wait(backend().from("notifications").in("title", {"x", "Uno, \"dos\" + 3"}).isNull("read_at").count()), 1);
    }

private:
    void signIn(const QString &name) { wait(backend().auth().signInWithPassword(name + "@example.com", "Secreta-2027", "captcha")); }

    std::optional<LocalBackend> m_server;
};

QTEST_GUILESS_MAIN(BackendClientTest)
#include "backendclient_test.moc"
