/*
 * Checks that nextSignal gives the first of two signals, even if both came before the wait, and
 * nullopt when its time is up.
 */
#include "nextsignal.h"

#include "testbackend.h"

using namespace std::chrono_literals;

class NextSignalTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void givesTheFirstOfTwoAtOnce()
    {
        auto waiting = nextSignal(this, &NextSignalTest::said);
        Q_EMIT said("uno");
        Q_EMIT said("dos");
        QCOMPARE(wait(std::move(waiting)), "uno");
        // Anything the second signal left behind would run here.
        QCoreApplication::processEvents();
    }

    void endsWithoutOne() { QCOMPARE(wait(nextSignal(this, &NextSignalTest::said, 1ms)), std::nullopt); }

Q_SIGNALS:
    void said(const QString &word);
};

QTEST_GUILESS_MAIN(NextSignalTest)
#include "nextsignal_test.moc"
