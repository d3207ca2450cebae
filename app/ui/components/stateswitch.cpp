#include "stateswitch.h"

#include "clock.h"

void StateSwitch::start(const QString &key, Time now)
{
    shown = key;
    earliest = now + firstStay;
}

void StateSwitch::apply(const QString &key, Time now)
{
    shown = key;
    earliest = now + fade + pause;
}

std::optional<StateSwitch::Time> StateSwitch::waitFor(const QString &key, Time now) const
{
    const auto isError = [](const QString &key) { return key.contains(u"error"); };
    if (key == shown)
        return std::nullopt;
    if (key == u"loading" && !isError(shown)) // loading again doesn't hide what is there
        return std::nullopt;
    if (shown == u"loading" && isError(key))
        return Time(0);
    return std::max(earliest - now, Time(0));
}

StateSwitchTimer::StateSwitchTimer(QObject *parent) : QObject(parent)
{
    m_timer.setSingleShot(true);
    m_timer.setTimerType(Qt::PreciseTimer);
    connect(&m_timer, &QTimer::timeout, this, &StateSwitchTimer::update);
}

void StateSwitchTimer::setKey(const QString &key)
{
    if (m_key == key)
        return;
    m_key = key;
    Q_EMIT keyChanged();
    if (!m_started)
        return;
    if (m_isNew && key == u"loading")
        return start();
    // A list counts its rows with the next frame. Until then a full one looks empty, and would say so for a while.
    if (key == u"empty")
        m_timer.start(40);
    else
        update();
}

void StateSwitchTimer::componentComplete()
{
    m_started = true;
    start();
    // A page often begins to read once all of it is made.
    QTimer::singleShot(0, this, [this] { m_isNew = false; });
}

void StateSwitchTimer::start()
{
    m_switch.start(m_key, Clock::steady());
    Q_EMIT shownKeyChanged();
}

void StateSwitchTimer::update()
{
    m_timer.stop();
    const auto wait = m_switch.waitFor(m_key, Clock::steady());
    if (!wait)
        return;
    if (*wait > StateSwitch::Time(0)) {
        m_timer.start(*wait);
        return;
    }
    m_switch.apply(m_key, Clock::steady());
    Q_EMIT shownKeyChanged();
}

#include "moc_stateswitch.cpp"
