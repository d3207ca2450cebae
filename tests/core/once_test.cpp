/*
 * Tests the functions that keep a request from being carried out twice when its answer gets lost.
 * When a try fails they check what is stored, and if that stays open, the next try under the same
 * key checks again before it sends. The first tests imitate the service with the members below,
 * which attempt() wraps into a send and an isDone coroutine; later ones disturb the calls of a
 * TestBackend. Open tries belong to the person signed in, and cleanup deletes the shared objects
 * so that none reaches the next test or data row.
 */
#include "once.h"

#include "clock.h"
#include "screenstate.h"
#include "testbackend.h"

#include <QCoroTimer>

/// Something that is to be done once, the service's side of it and what the person is told.
class OnceTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void cleanup() { deleteSharedObjects(); }
    void tellsHowItEnded_data();
    void tellsHowItEnded();
    void asksBeforeAnotherTry_data();
    void asksBeforeAnotherTry();
    void isntTakenForAnOlderOne();
    void doesNothingForTheNextPerson();
    void isEachPersonsOwn();
    void knowsWhetherALongTextArrived();
    void asksNothingOfAClosedScreen();
    void leavesAloneWhatWasRenamedSince();

private:
    // Without an answer nobody knows whether the request arrived, whereas refused() is a definite
    // answer.
    static BackendError lost() { return {BackendError::Kind::Connection, {}, "no answer"}; }
    static BackendError refused() { return {BackendError::Kind::Database, "23505", "there already", 409}; }

    /// The person tries: how it ended in a word.
    QString attempt(bool isDecision = true)
    {
        // The value is stored before the failure is thrown, so m_arrives together with m_failure
        // means that it was done and only the answer got lost.
        const auto send = [this]() -> Task<> {
            ++m_sent;
            if (m_arrives)
                m_stored = "mine";
            if (m_failure)
                throw BackendError(*m_failure);
            co_return;
        };
        // Three ways to answer: it throws when nothing can be read, throws a Refusal when someone
        // decided otherwise, or else says whether anything is stored.
        const auto isDone = [this]() -> Task<bool> {
            if (!m_readable)
                throw lost();
            if (m_stored == "other")
                throw Refusal([] { return QString("a colleague decided"); });
            co_return !m_stored.isEmpty();
        };
        try {
            // decideOnce gives true if it was done by this person and false if it had been done
            // before; once gives nothing back.
            if (isDecision)
                return wait(detached::decideOnce("something", send, isDone)) ? "done" : "done before";
            wait(detached::once("something", send, isDone));
            return "done";
        } catch (const Refusal &refusal) {
            return refusal.text();
        } catch (const BackendError &error) {
            return error.message;
        }
    }

    QString m_stored;
    bool m_arrives = true, m_readable = true;
    std::optional<BackendError> m_failure;
    int m_sent = 0;
};

void OnceTest::tellsHowItEnded_data()
{
    QTest::addColumn<QString>("stored");
    QTest::addColumn<bool>("arrives");
    QTest::addColumn<QString>("failure");
    QTest::addColumn<QString>("told");
    QTest::newRow("no failure") << "" << true << "" << "done";
    QTest::newRow("only the answer is lost") << "" << true << "lost" << "done";
    QTest::newRow("it never arrived") << "" << false << "lost" << "no answer";
    // The service refuses, but isDone finds the wanted state, so the person hears that it was done
    // already instead of an error.
    QTest::newRow("a colleague had done the same") << "same" << false << "refused" << "done before";
    QTest::newRow("a colleague had decided otherwise") << "other" << false << "refused" << "a colleague decided";
    // isDone finds nothing stored, so the refusal itself is passed on.
    QTest::newRow("refused for another reason") << "" << false << "refused" << "there already";
}

void OnceTest::tellsHowItEnded()
{
    QFETCH(QString, stored);
    QFETCH(bool, arrives);
    QFETCH(QString, failure);
    m_stored = stored;
    m_arrives = arrives;
    m_readable = true;
    m_failure = failure.isEmpty() ? std::nullopt : std::optional(failure == "lost" ? lost() : refused());
    QTEST(attempt(), "told");
}

void OnceTest::asksBeforeAnotherTry_data()
{
    QTest::addColumn<bool>("arrives");
    QTest::addColumn<bool>("readable");
    QTest::addColumn<bool>("arrivesLate");
    QTest::addColumn<int>("sent");
    // The check after the first try fails, the second try can't check either and sends nothing,
    // and the third finds the value: one request in all.
    QTest::newRow("it was done") << true << false << false << 1;
    // The same way, except that the third try finds nothing stored and sends again.
    QTest::newRow("it wasn't") << false << false << false << 2;
    // The check after the first try says that nothing is stored, yet the request arrives later.
    // The next try has to check anew instead of relying on that.
    QTest::newRow("it is done after the check") << false << true << true << 1;
    QTest::newRow("it is done after a check that failed") << false << false << true << 1;
}

void OnceTest::asksBeforeAnotherTry()
{
    QFETCH(bool, arrives);
    QFETCH(bool, arrivesLate);
    m_stored.clear();
    m_arrives = arrives;
    m_sent = 0;
    m_failure = lost();
    QFETCH(bool, readable);
    m_readable = readable;
    QCOMPARE(attempt(false), "no answer");
    if (!m_readable)
        QCOMPARE(attempt(false), "no answer"); // still nobody can say
    // The second try must not have sent anything while it was unclear what became of the first.
    QCOMPARE(m_sent, 1);
    if (arrivesLate)
        m_stored = "mine";
    m_readable = m_arrives = true;
    m_failure.reset();
    QCOMPARE(attempt(false), "done");
    QTEST(m_sent, "sent");

    // The next one like it is another one, which the service refuses.
    m_failure = refused();
    // m_stored is still "mine", so isDone would say yes, but the earlier try is settled and once
    // reports the refusal.
    QCOMPARE(attempt(false), "there already");
}

void OnceTest::isntTakenForAnOlderOne()
{
    QStringList stored{"older"};
    bool arrives = false;
    int sent = 0;
    // Throws even after storing, so makeOnce has to learn of its success from the list that alike
    // returns.
    const auto make = [&]() -> Task<QString> {
        ++sent;
        if (arrives)
            stored.append("new");
        throw lost();
        // Never reached, but without a co_return the lambda wouldn't be a coroutine.
        co_return {};
    };
    const auto alike = [&]() -> Task<QStringList> { co_return QStringList(stored); };
    QVERIFY_THROWS_EXCEPTION(BackendError, wait(detached::makeOnce("one", make, alike)));
    arrives = true;
    // The first try stored nothing, so this one sends again. "older" was there before, which
    // leaves "new" as the one made here.
    QCOMPARE(wait(detached::makeOnce("one", make, alike)), "new");
    QCOMPARE(sent, 2);
    arrives = false;
    QVERIFY_THROWS_EXCEPTION(BackendError, wait(detached::makeOnce("one", make, alike)));
    stored.append("late");
    // "late" is the only entry added since the third try began, so it is taken for that one's
    // result and sent stays at 3.
    QCOMPARE(wait(detached::makeOnce("one", make, alike)), "late");
    QCOMPARE(sent, 3);
}

void OnceTest::doesNothingForTheNextPerson()
{
    const TestBackend service;
    signIn("estudiante@demo.test");
    int sent = 0;
    bool readable = false;
    const auto send = [&]() -> Task<> {
        ++sent;
        throw lost();
        co_return;
    };
    const auto isDone = [&]() -> Task<bool> {
        if (!readable)
            throw lost();
        // Another person signs in while the check is running. Its answer, not done, would normally
        // lead to a second request.
        co_await backend().auth().signInWithPassword("invitada@demo.test", "Aprender2027", "captcha");
        co_return false;
    };
    QVERIFY_THROWS_EXCEPTION(BackendError, wait(detached::once("something", send, isDone)));
    readable = true;
    QVERIFY_THROWS_EXCEPTION(FlowEnded, wait(detached::once("something", send, isDone)));
    // The second request would have gone out in the name of the new person, so the flow ends
    // instead.
    QCOMPARE(sent, 1);
}

void OnceTest::isEachPersonsOwn()
{
    // Changes the person without asking the service, by adopting a made-up session whose token and
    // user id are the same.
    const auto be = [](const QString &id) {
        backend().auth().adopt({.accessToken = id, .expiresAt = Clock::now().addDays(1), .userId = id});
    };
    be("ana");
    const QString anas = idOfNew("course");
    m_readable = false;
    m_failure = lost();
    QCOMPARE(attempt(), "no answer");

    be("beto");
    QVERIFY(idOfNew("course") != anas);
    m_sent = 0;
    m_readable = true;
    m_failure.reset();
    // The value from Ana's open try is still stored. If Beto's try were taken for hers, it would
    // say "done before" and send nothing.
    QCOMPARE(attempt(), "done");
    QCOMPARE(m_sent, 1);

    bool asked = false;
    const auto leave = [&]() -> Task<> {
        // The person changes while the request is under way. isDone would then ask in the wrong
        // name, so it must not be called at all.
        be("ana");
        throw lost();
        co_return;
    };
    const auto isDone = [&]() -> Task<bool> { co_return asked = true; };
    QVERIFY_THROWS_EXCEPTION(FlowEnded, wait(detached::once("another", leave, isDone)));
    QVERIFY(!asked);
    be("ana");
    // The id for Ana's new course waits for her, so a repeated try after her return uses the same
    // one.
    QCOMPARE(idOfNew("course"), anas);
}

void OnceTest::knowsWhetherALongTextArrived()
{
    TestBackend service;
    signIn("administracion@demo.test");
    const auto write = [](const QJsonObject &values) {
        return changeRow(
            backend().from("organizations").select("id").eq("id", "b0000000-0000-4000-8000-000000000001"), values, "write");
    };
    const QJsonObject values{{"name", "Lapacho"}, {"description", QString(600, 'a')}};
    // The name is right beforehand, so only the long description can tell whether the next write
    // arrived.
    wait(write({{"name", "Lapacho"}}));
    // A dropped call never takes effect: the check finds the old description and the error stays.
    service.disturb({{"call", "rest/organizations"}, {"method", "PATCH"}, {"drop", true}});
    QVERIFY_THROWS_EXCEPTION(BackendError, wait(write(values)));
    // A lost call takes effect but its answer doesn't come back, so the check finds the new text
    // and the row is returned as if nothing had happened.
    service.disturb({{"call", "rest/organizations"}, {"method", "PATCH"}, {"lose", true}});
    QVERIFY(!wait(write(values)).isEmpty());
}

void OnceTest::asksNothingOfAClosedScreen()
{
    struct Screen : ScreenState {
        Task<> leave(bool *isAsked)
        {
            const auto send = []() -> Task<> {
                co_await QCoro::sleepFor(std::chrono::milliseconds(1));
                throw lost();
            };
            // Uses the screen through this, so running it after the screen is gone would read
            // freed memory.
            const auto isDone = [this, isAsked]() -> Task<bool> {
                *isAsked = true;
                co_return objectName().isEmpty();
            };
            co_await decideOnce("leave", send, isDone);
        }
    };
    auto screen = std::make_unique<Screen>();
    bool isAsked = false;
    Task<> leaving = screen->leave(&isAsked);
    // The screen goes while send is still asleep, and the coroutine resumes after that.
    screen.reset();
    QVERIFY_THROWS_EXCEPTION(FlowEnded, wait(std::move(leaving)));
    QVERIFY(!isAsked);
}

void OnceTest::leavesAloneWhatWasRenamedSince()
{
    TestBackend service;
    signIn("instructor@demo.test");
    const TableQuery folders = backend().from("video_folders").select("id, name");
    // Both calls use the same key for idOfNew, so a repeated try could be taken for the first.
    const auto make = [&] {
        return makeRow(folders,
            {{"id", idOfNew("folder Clases")}, {"instructor_id", backend().currentUserId()}, {"name", "Clases"}}, "make");
    };
    // The folder is stored but its answer is lost, and with the check dropped as well the try
    // stays open.
    service.disturb({{"call", "rest/video_folders"}, {"method", "POST"}, {"lose", true}});
    service.disturb({{"call", "rest/video_folders"}, {"method", "GET"}, {"drop", true}});
    QVERIFY_THROWS_EXCEPTION(BackendError, wait(make()));
    TableQuery first = folders;
    const QString id = wait(first.eq("name", "Clases").row())["id"].toString();
    TableQuery renamed = folders;
    wait(renamed.eq("id", id).update({{"name", "Clases de 2026"}}));

    // The row with the first id exists but now has another name. The person asked for "Clases", so
    // a new row with a new id is made and the renamed one stays as it is.
    QVERIFY(wait(make())["id"].toString() != id);
    TableQuery both = folders;
    QCOMPARE(wait(both.in("name", {"Clases", "Clases de 2026"}).rows()).size(), 2);
}

QTEST_MAIN(OnceTest)
#include "once_test.moc"
