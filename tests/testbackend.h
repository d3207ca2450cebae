#pragma once

#include "authclient.h"
#include "backend/localbackend.h"
#include "backendclient.h"
#include "datafolder.h"
#include "refusal.h"
#include "shared.h"
#include "waiting.h"

/// Waits for a call and passes its failure on. Ends the test program when the call takes longer than ten seconds.
template <class T> T wait(Task<T> task)
{
    std::exception_ptr failure;
    std::conditional_t<std::is_void_v<T>, std::monostate, std::optional<T>> answer;
    const auto watch = [&]() -> Task<> {
        try {
            if constexpr (std::is_void_v<T>)
                co_await task;
            else
                answer.emplace(co_await task);
        } catch (...) {
            failure = std::current_exception();
        }
    };
    const Task<> watching = watch();
    if (!waitUntil([&] { return watching.isReady(); }, 10'000, true))
        qFatal("The call does not end");
    if (failure)
        std::rethrow_exception(failure);
    if constexpr (!std::is_void_v<T>)
        return *std::move(answer);
}

/// The error that a call ends with.
template <class T> BackendError failureOf(Task<T> task)
{
    try {
        wait(std::move(task));
    } catch (const BackendError &error) {
        return error;
    } catch (const ::Refusal &refusal) {
        return {BackendError::Kind::State, refusal.what(), refusal.text()};
    }
    return {BackendError::Kind::State, "none", "Nothing failed"};
}

/// A local backend of the test's own, which the program under test talks to. Whatever the program shares and remembers ends
/// with it.
class TestBackend : public LocalBackend {
public:
    explicit TestBackend(const LocalBackendOptions &options = {}) : LocalBackend(options)
    {
        qputenv("TAVELLO_BACKEND", url().toUtf8());
        hosted().tell = [](const QString &text) { QTest::qFail(qPrintable(text), __FILE__, __LINE__); };
    }
    ~TestBackend()
    {
        deleteSharedObjects();
        QFile::remove(dataFolder().filePath("preferences.json"));
    }

    /// An account that can sign in with the password "Aprender2027", as those of the demo data.
    void addAccount(const QString &id, const QString &email)
    {
        database().value("select create_account(?, ?, 'Aprender2027')", {id, email});
        database().run("insert into profiles (id, email) values (?, ?)", {id, email});
    }

    /// For a test that asks for what no service has.
    void answerAnything()
    {
        hosted().tell = [](const QString &) {};
    }

    /// Makes the next call of a name fail, wait or break off, as /control understands it.
    void disturb(const QJsonObject &fault)
    {
        QNetworkRequest request(QUrl(url() + "/control"));
        request.setHeader(QNetworkRequest::ContentTypeHeader, "application/json");
        wait(shared<HttpClient>().send("POST", request, QJsonDocument(fault).toJson()));
    }
    void waitUntilDisturbed() { QTRY_VERIFY(!control().isWaiting()); }
    /// Takes every fault back. The answers that were held have arrived when it ends.
    void calmDown()
    {
        wait(shared<HttpClient>().send("DELETE", QNetworkRequest(QUrl(url() + "/control"))));
        settle();
    }
    /// Lets a call go there and back, behind all that is on its way.
    void settle() { wait(shared<HttpClient>().send("GET", QNetworkRequest(QUrl(url() + "/outbox.json")))); }
};

inline void signIn(const QString &email)
{
    wait(backend().auth().signInWithPassword(email, "Aprender2027", "captcha"));
}
