/*
 * Drives LookUp with coroutines whose outcome each test decides: refused with a status, cut off
 * until a flag flips, or delayed by a chosen pause. The lambdas capture locals by reference, so
 * counters, flags and pauses are declared before the LookUp that uses them and outlive it.
 */
#include "lookup.h"
#include "testbackend.h"

#include <QCoroTimer>

using namespace std::chrono_literals;

class LookUpTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void leavesRefusalsAlone_data()
    {
        QTest::addColumn<int>("status");
        // Counts the calls of the read over run() and tryNow() together, so 1 means that nothing
        // called it again.
        QTest::addColumn<int>("attempts");
        QTest::newRow("no right to it") << 403 << 1;
        QTest::newRow("unknown there") << 404 << 1;
        QTest::newRow("session is over") << 401 << 2;
        QTest::newRow("too often") << 429 << 2;
        QTest::newRow("outage") << 503 << 2;
    }

    void leavesRefusalsAlone()
    {
        QFETCH(int, status);
        int attempts = 0;
        FlowOwner owner;
        const auto refused = [&]() -> Task<int> {
            ++attempts;
            throw BackendError(BackendError::Kind::Database, "", "", status);
            // Unreachable, but it makes the lambda a coroutine: the exception then travels in the
            // Task instead of leaving the call itself.
            co_return 0;
        };
        LookUp lookUp(&owner, refused, [](int) {});
        wait(lookUp.run());
        QVERIFY(!lookUp.failure().isEmpty());
        shared<FailedLookUps>().tryNow();
        QTEST(attempts, "attempts");
    }

    void oneThatSucceedsAgainBringsTheOthers()
    {
        bool isConnected = false;
        FlowOwner owner;
        const auto read = [&]() -> Task<int> {
            if (!isConnected)
                throw BackendError(BackendError::Kind::Connection, "", "");
            co_return 1;
        };
        LookUp one(&owner, read, [](int) {}), other(&owner, read, [](int) {});
        for (int failures = 0; failures < 4; ++failures) {
            wait(one.run());
            wait(other.run());
        }
        isConnected = true;
        // Only this one is run again, so the other has to load as a consequence, within a second.
        wait(one.run());
        QTRY_VERIFY_WITH_TIMEOUT(other.reading().loaded, 1000);
    }

    void endsWithTheAttemptThatOvertookIt()
    {
        FlowOwner owner;
        std::vector<std::chrono::milliseconds> pauses{40ms, 1ms};
        const auto read = [&]() -> Task<int> {
            // Taken from the back: the first run pauses 1 ms, the second 40 ms.
            const auto pause = pauses.back();
            pauses.pop_back();
            co_await QCoro::sleepFor(pause);
            co_return 1;
        };
        LookUp lookUp(&owner, read, [](int) {});
        Task<> first = lookUp.run();
        runDetached(lookUp.run());
        // The overtaken run is the one waited for. The reading must be loaded by the time it ends,
        // though the later attempt pauses longer.
        wait(std::move(first));
        QVERIFY(lookUp.reading().loaded);
    }
};

QTEST_GUILESS_MAIN(LookUpTest)
#include "lookup_test.moc"
