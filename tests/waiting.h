#pragma once

#include <QtTest>

/// A busy machine may take so many times as long.
constexpr int patience = 8;

/// For how many milliseconds something on this machine has waited for a processor. Without an answer it may have been always.
inline qint64 crowdedTime()
{
    QFile pressure("/proc/pressure/cpu"); // "some avg10=0.00 avg60=0.00 avg300=0.00 total=<microseconds>"
    if (!pressure.open(QFile::ReadOnly))
        return QDeadlineTimer::current().deadline();
    return pressure.readLine().split('=').last().trimmed().toLongLong() / 1000;
}

/// Lets events pass until the condition holds, and looks after each. Qt's own waits sleep between two looks, several times for
/// one call to a backend in the same program. Only the time counts in which the machine had nothing else to do. A failed test
/// waits for nothing but calls.
template <class Condition> bool waitUntil(Condition holds, int longest = 5000, bool evenWhenFailed = false)
{
    const qint64 before = crowdedTime();
    QElapsedTimer time;
    time.start();
    const auto isOver = [&] {
        const qint64 passed = time.elapsed();
        return passed >= patience * longest || (passed >= longest && passed - (crowdedTime() - before) >= longest);
    };
    QTimer turn; // for what comes without an event
    turn.start(20);
    while (!holds()) {
        if (isOver() || (!evenWhenFailed && QTest::runningTest() && QTest::currentTestFailed()))
            return false;
        QCoreApplication::processEvents(QEventLoop::WaitForMoreEvents);
        QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
    }
    return true;
}

#undef QTRY_LOOP_IMPL
#define QTRY_LOOP_IMPL(expression, longest, step)                                                                                \
    Q_UNUSED(step)                                                                                                               \
    waitUntil([&] { return bool(expression); }, longest);

// Qt would wait twice as long again, to tell how long it takes.
#undef QTRY_TIMEOUT_DEBUG_IMPL
#define QTRY_TIMEOUT_DEBUG_IMPL(expression, longest, step)

/// Runs the tests of an object. One fails when the program's QML prints a warning in it: there something was not done.
inline int runTests(QObject *tests, int argc, char **argv)
{
    static QtMessageHandler tell; // Qt Test's own, which a program has once it is begun
    QTest::qInit(tests, argc, argv);
    tell = qInstallMessageHandler([](QtMsgType type, const QMessageLogContext &context, const QString &text) {
        static const QRegularExpression ofProgram("^(qrc:/\\S+\\.qml:|There is no icon)");
        if (type == QtWarningMsg && text.contains(ofProgram))
            QTest::failOnWarning(ofProgram); // which each test begins without
        tell(type, context, text);
    });
    const int failures = QTest::qRun();
    QTest::qCleanup();
    return failures;
}

#undef QTEST_MAIN_WRAPPER
#define QTEST_MAIN_WRAPPER(Tests, ...)                                                                                           \
    int main(int argc, char *argv[])                                                                                             \
    {                                                                                                                            \
        QTest::Internal::callInitMain<Tests>();                                                                                  \
        __VA_ARGS__                                                                                                              \
        Tests tests;                                                                                                             \
        return runTests(&tests, argc, argv);                                                                                     \
    }
