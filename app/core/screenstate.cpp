/*
 * Starts flows that nobody waits for: a FlowEnded ends them silently, while a std::exception that
 * they let through is logged.
 */
#include "screenstate.h"

#include <QCoroTimer>
#include <QDebug>

static Task<> guarded(Task<> flow)
{
    try {
        co_await flow;
    } catch (const FlowEnded &) {
    } catch (const std::exception &error) {
        qWarning().noquote() << "A flow failed:" << error.what();
    }
}

void runDetached(Task<> flow)
{
    guarded(std::move(flow));
}

Task<> nextFrame()
{
    co_await QCoro::sleepFor(std::chrono::milliseconds(1));
}

#include "moc_screenstate.cpp"
