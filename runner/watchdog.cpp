/*
 * Finds out from a thread of its own whether the application's event loop still runs. Each round
 * queues a probe into that loop and waits on a condition variable for its answer. A requested stop
 * wakes these waits too, so ending the Watchdog doesn't take a whole interval.
 */
#include "watchdog.h"

#include "nativelog.h"

#include <QCoreApplication>
#include <condition_variable>

namespace {
/// Shared with the probes, since one may still be waiting in the event loop when the watchdog has gone.
struct Answer {
    std::mutex mutex;
    std::condition_variable_any changed;
    bool given = false;

    void give()
    {
        const std::lock_guard lock(mutex);
        given = true;
        changed.notify_all();
    }
};
}

static void watch(const std::stop_token &stop, std::chrono::milliseconds interval, std::chrono::milliseconds patience)
{
    const auto answer = std::make_shared<Answer>();
    const auto given = [&] { return answer->given; };
    const auto stopped = [&] { return stop.stop_requested(); };

    std::unique_lock lock(answer->mutex);
    // Gives the value of the predicate: false after a full interval, which begins a round, and
    // true once a stop is requested.
    while (!answer->changed.wait_for(lock, stop, interval, stopped)) {
        // No earlier probe is still out, since a late one is waited for below, so an answer
        // belongs to this round.
        answer->given = false;
        const auto asked = std::chrono::steady_clock::now();
        QMetaObject::invokeMethod(QCoreApplication::instance(), [answer] { answer->give(); }, Qt::QueuedConnection);
        if (answer->changed.wait_for(lock, stop, patience, given) || stopped())
            continue;
        writeNativeLog("el hilo de la interfaz no responde");
        if (answer->changed.wait(lock, stop, given)) {
            const std::chrono::duration<double> silence = std::chrono::steady_clock::now() - asked;
            writeNativeLog(QString("el hilo de la interfaz responde de nuevo tras %1 s").arg(silence.count(), 0, 'f', 1));
        }
    }
}

Watchdog::Watchdog(std::chrono::milliseconds interval, std::chrono::milliseconds patience)
    : m_thread([=](const std::stop_token &stop) { watch(stop, interval, patience); })
{
}
