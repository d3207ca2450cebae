/*
 * Shows messages one at a time from a queue whose first entry is on screen until its time runs
 * out, it is closed or another takes its place.
 */
#include "snackbars.h"

SnackBars::SnackBars()
{
    m_timer.setSingleShot(true);
    connect(&m_timer, &QTimer::timeout, this, &SnackBars::close);
}

void SnackBars::show(const SnackBar &bar)
{
    const auto isPast = [](const SnackBar &other) { return other.look != SnackBar::Error && !other.action; };
    // Settled before the queue changes, as the one on screen may be among those removed. With an
    // error showing and a plain bar waiting, a new bar drops the plain one and waits behind the
    // error.
    const bool isNext = !showing() || isPast(current());
    m_queue.removeIf(isPast);
    m_queue.append(bar);
    if (isNext)
        startCurrent();
}

void SnackBars::showNow(const SnackBar &bar)
{
    // Only the one on screen is replaced; the rest keep waiting.
    if (showing())
        m_queue.removeFirst();
    m_queue.prepend(bar);
    startCurrent();
}

void SnackBars::show(const QString &text, Look look)
{
    show(SnackBar{.text = text, .look = SnackBar::Look(look)});
}

void SnackBars::showNow(const QString &text, Look look)
{
    showNow(SnackBar{.text = text, .look = SnackBar::Look(look)});
}

void SnackBars::offer(const QString &text, const QString &actionText, const QJSValue &action)
{
    show(SnackBar{.text = text, .actionText = actionText, .action = [action] { action.call(); }});
}

void SnackBars::runAction()
{
    // Copied first, as closing removes the bar that holds it.
    const auto action = current().action;
    close();
    if (action)
        action();
}

void SnackBars::close()
{
    if (!showing())
        return;
    m_queue.removeFirst();
    startCurrent();
}

void SnackBars::startCurrent()
{
    if (showing())
        m_timer.start(current().duration);
    else
        m_timer.stop();
    Q_EMIT changed();
}

#include "moc_snackbars.cpp"
