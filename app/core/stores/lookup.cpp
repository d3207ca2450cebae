/*
 * Runs the attempt of a look-up and, when it fails, plans the next one after a growing pause. All
 * look-ups report to one FailedLookUps through count(); when one succeeds after a failure, or the
 * network returns, those still waiting there try at once.
 */
#include "lookup.h"

#include "nextsignal.h"

#include <QNetworkInformation>

using namespace std::chrono_literals;

constexpr auto longestPause = 60s;

LookUp::LookUp(FlowOwner *owner, std::function<Task<>()> attempt)
    : QObject(owner), m_failed(shared<FailedLookUps>()), m_attempt(std::move(attempt))
{
    m_pause.setSingleShot(true);
    connect(&m_pause, &QTimer::timeout, this, &LookUp::run);
}

LookUp::~LookUp()
{
    // The shared set holds plain pointers, so a look-up must leave it before it is gone.
    m_failed.note(this, false);
}

Task<> LookUp::run()
{
    m_pause.stop();
    // The look-up can be destroyed during the wait, and the loop below must notice that.
    const QPointer self(this);
    bool overtaken = false;
    try {
        co_await m_attempt();
    } catch (const FlowEnded &) {
        overtaken = true;
    }
    if (overtaken) { // the owner is gone, or a newer attempt goes on and ends for this one as well
        while (self && m_reading.busy)
            co_await nextSignal(static_cast<FlowOwner *>(parent()), &FlowOwner::changed);
        co_return;
    }
    if (failure().isEmpty()) {
        // Queued, so that count(0) has taken this look-up out of the set by then; a direct call
        // would start it again as well.
        if (m_failures > 0) // the others failed for the same reason, most likely
            QMetaObject::invokeMethod(&m_failed, &FailedLookUps::tryNow, Qt::QueuedConnection);
        count(0);
        Q_EMIT succeeded();
    } else if (m_reading.isRefused()) {
        count(0);
    } else {
        count(m_failures + 1);
        // The first failure gives 1 s, the second 2 s, the sixth 32 s; from the seventh on it is
        // 64 s, cut to 60. The inner limit also keeps the shift small however often it fails.
        m_pause.start(std::min(longestPause, 1s * (1 << std::min(m_failures - 1, 6))));
    }
}

void LookUp::stop()
{
    m_pause.stop();
    m_reading.forget();
    count(0);
}

void LookUp::count(int failures)
{
    // Set before note(), which reads it through isLasting().
    m_failures = failures;
    m_failed.note(this, failures > 0);
}

bool FailedLookUps::isLasting() const
{
    return std::ranges::any_of(m_lookUps, &LookUp::isLasting);
}

void FailedLookUps::tryNow()
{
    // Goes through a copy, because run() can lead to note(), which changes the set.
    for (LookUp *lookUp : QSet(m_lookUps)) {
        if (!lookUp->reading().busy)
            lookUp->run();
    }
}

void FailedLookUps::note(LookUp *lookUp, bool failed)
{
    if (failed) {
        m_lookUps.insert(lookUp);
        followNetwork();
    } else {
        m_lookUps.remove(lookUp);
    }
    const bool lasting = isLasting();
    // Only a flip is told, such as when the first look-up reaches its fourth failure.
    if (std::exchange(m_wasLasting, lasting) != lasting)
        Q_EMIT changed();
}

void FailedLookUps::followNetwork()
{
    // Not before it is needed: loading it takes a moment.
    if (std::exchange(m_followsNetwork, true) || !QNetworkInformation::loadDefaultBackend())
        return;
    connect(QNetworkInformation::instance(), &QNetworkInformation::reachabilityChanged, this, [this](auto reachability) {
        if (reachability != QNetworkInformation::Reachability::Disconnected)
            tryNow();
    });
}

#include "moc_lookup.cpp"
