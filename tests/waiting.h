#pragma once

#include <QtTest>

/// A busy machine may take so many times as long. Nobody waits for it otherwise.
constexpr int patience = 8;

/// Lets events pass until the condition holds, and looks after each. Qt's own waits sleep between two looks, several times for
/// one call to a backend in the same program. A failed test waits for nothing but calls.
template <class Condition> bool waitUntil(Condition holds, int longest = patience * 5000, bool evenWhenFailed = false)
{
    const QDeadlineTimer end(longest);
    QTimer turn; // for what comes without an event
    turn.start(20);
    while (!holds()) {
        if (end.hasExpired() || (!evenWhenFailed && QTest::runningTest() && QTest::currentTestFailed()))
            return false;
        QCoreApplication::processEvents(QEventLoop::WaitForMoreEvents);
        QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
    }
    return true;
}

#undef QTRY_LOOP_IMPL
#define QTRY_LOOP_IMPL(expression, longest, step)                                                                                \
    Q_UNUSED(step)                                                                                                               \
    [[maybe_unused]] const int qt_test_i = waitUntil([&] { return bool(expression); }, patience * longest) ? 0 : longest;
