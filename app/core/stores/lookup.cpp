#include "lookup.h"

#include "applog.h"
#include "backenderror.h"

#include <QNetworkInformation>

using namespace std::chrono_literals;

constexpr auto longestPause = 60s;

LookUp::LookUp(QObject *owner, const QString &trouble, std::function<Task<>()> read)
    : QObject(owner), m_failed(shared<FailedLookUps>()), m_trouble(trouble), m_read(std::move(read))
{
    m_pause.setSingleShot(true);
    connect(&m_pause, &QTimer::timeout, this, &LookUp::start);
}

LookUp::~LookUp()
{
    m_failed.note(this, false);
}

Task<> LookUp::run()
{
    m_pause.stop();
    m_busy = true;
    Q_EMIT changed();
    try {
        co_await m_read();
        rest(0, {});
        Q_EMIT succeeded();
    } catch (const FlowEnded &) {
        // The owner is gone, or a newer attempt goes on.
    } catch (const std::exception &error) {
        qWarning().noquote() << m_trouble << withoutSecrets(error.what());
        rest(m_failures + 1, errorUserText(error));
        m_pause.start(std::min(longestPause, 1s * (1 << std::min(m_failures - 1, 6))));
    }
}

void LookUp::stop()
{
    m_pause.stop();
    rest(0, {});
}

void LookUp::rest(int failures, const QString &failure)
{
    m_busy = false;
    m_failure = failure;
    m_failures = failures;
    m_failed.note(this, failures > 0);
    Q_EMIT changed();
}

bool FailedLookUps::isLasting() const
{
    return std::ranges::any_of(m_lookUps, &LookUp::isLasting);
}

void FailedLookUps::tryNow()
{
    for (LookUp *lookUp : QSet(m_lookUps)) {
        if (!lookUp->busy())
            lookUp->start();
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
