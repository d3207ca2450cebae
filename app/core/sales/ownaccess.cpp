/*
 * Holds the facts about the signed-in person's access that were read last, and renews them when
 * StudentLearning says that access changed or when the next opening or end is reached. get()
 * gathers requests into a batch, read() fetches it, and the newest reading replaces m_facts, sets
 * the timer and emits changed().
 */
#include "ownaccess.h"

#include "clock.h"
#include "ornothing.h"
#include "studentlearning.h"

#include <QCoroTimer>

OwnAccess::OwnAccess()
{
    m_nextChange.setSingleShot(true);
    connect(&m_nextChange, &QTimer::timeout, &shared<StudentLearning>(), &StudentLearning::accessChanged);
    connect(&shared<StudentLearning>(), &StudentLearning::accessChanged, this, &OwnAccess::reload);
    connect(this, &FlowOwner::changed, &shared<StudentLearning>(), &StudentLearning::follow);
}

QList<ProductAccess> OwnAccess::shut() const
{
    QList<ProductAccess> shut;
    for (const Enrolment &own : m_facts.enrolments) {
        // Two enrolments whose access reads the same make one entry.
        const ProductAccess access = to({.id = own.productId, .kind = own.kind});
        const auto isSame = [&access](const ProductAccess &other) { return other.text() == access.text(); };
        if ((access.state == ProductAccess::Paused || access.state == ProductAccess::Blocked) &&
            std::ranges::none_of(shut, isSame))
            shut.append(access);
    }
    return shut;
}

void OwnAccess::reload()
{
    // The lambda captures nothing because it is gone when reload() returns, while its coroutine
    // may still be waiting.
    const auto load = []() -> Task<> { co_await unlessItFails("ACCESS", "reload", shared<OwnAccess>().get()); };
    runDetached(load());
}

Task<AccessFacts> OwnAccess::get(QStringList institutionIds)
{
    if (!m_waiting) {
        m_waiting = std::make_shared<Batch>();
        m_waiting->reading = read(m_waiting);
    }
    // This copy keeps the batch alive once read() has let go of m_waiting.
    const std::shared_ptr<Batch> batch = m_waiting;
    batch->institutionIds += institutionIds;
    co_await batch->reading;
    co_return AccessFacts(batch->facts);
}

Task<> OwnAccess::read(std::weak_ptr<Batch> waiting)
{
    const std::shared_ptr<Batch> batch = waiting.lock();
    // Giving way to the event loop once lets others add their institutions before the batch goes
    // out.
    co_await whileShown(QCoro::sleepFor(std::chrono::milliseconds(0)));
    // After clear() another batch may be waiting, and that one must stay.
    if (m_waiting == batch)
        m_waiting.reset();
    const int number = ++m_newest;
    batch->facts = co_await whileShown(loadAccess(batch->institutionIds));
    // If reading 2 arrives before reading 1, m_shown is 2 and 1 is dropped. Those who asked for 1
    // still get its facts from the batch.
    if (number <= m_shown)
        co_return;
    m_shown = number;
    m_facts = batch->facts;
    waitForNextChange();
    Q_EMIT changed();
}

/// What another day brings is noticed anyhow.
void OwnAccess::waitForNextChange()
{
    const QDateTime now = Clock::ofService(), tomorrow = now.addDays(1);
    QDateTime next = tomorrow;
    const auto consider = [&](const QDateTime &time) {
        if (time.isValid() && time > now)
            next = std::min(next, time);
    };
    for (const Enrolment &own : std::as_const(m_facts.enrolments)) {
        consider(own.startsAt);
        consider(own.endsAt);
    }
    for (const QDateTime &opening : std::as_const(m_facts.openings))
        consider(opening);
    // The extra 100 ms make the timer fire after the moment, not just before it. At 10:00, with an
    // opening at 18:00, it waits eight hours.
    if (next < tomorrow)
        m_nextChange.start(std::chrono::milliseconds(now.msecsTo(next) + 100));
    else
        m_nextChange.stop();
}

void OwnAccess::clear()
{
    m_shown = m_newest; // what is on its way was asked for somebody else
    m_waiting.reset();
    m_nextChange.stop();
    m_facts = {};
}

#include "moc_ownaccess.cpp"
