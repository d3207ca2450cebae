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
            co_return 0;
        };
        LookUp lookUp(&owner, refused, [](int) {});
        wait(lookUp.run());
        QVERIFY(!lookUp.failure().isEmpty());
        shared<FailedLookUps>().tryNow();
        QTEST(attempts, "attempts");
    }

    void endsWithTheAttemptThatOvertookIt()
    {
        FlowOwner owner;
        std::vector<std::chrono::milliseconds> pauses{40ms, 1ms};
        const auto read = [&]() -> Task<int> {
            const auto pause = pauses.back();
            pauses.pop_back();
            co_await QCoro::sleepFor(pause);
            co_return 1;
        };
        LookUp lookUp(&owner, read, [](int) {});
        Task<> first = lookUp.run();
        runDetached(lookUp.run());
        wait(std::move(first));
        QVERIFY(lookUp.reading().loaded);
    }
};

QTEST_GUILESS_MAIN(LookUpTest)
#include "lookup_test.moc"
