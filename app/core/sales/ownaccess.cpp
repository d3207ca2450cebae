#include "ownaccess.h"

#include "ornothing.h"
#include "studentlearning.h"

#include <QCoroTimer>

OwnAccess::OwnAccess()
{
    connect(&shared<StudentLearning>(), &StudentLearning::accessChanged, this, &OwnAccess::reload);
    connect(this, &FlowOwner::changed, &shared<StudentLearning>(), &StudentLearning::follow);
}

QList<ProductAccess> OwnAccess::shut() const
{
    QList<ProductAccess> shut;
    for (const Enrolment &own : m_facts.enrolments) {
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
    const auto load = []() -> Task<> { co_await unlessItFails("ACCESS", "reload", shared<OwnAccess>().get()); };
    runDetached(load());
}

Task<AccessFacts> OwnAccess::get(QStringList institutionIds)
{
    if (!m_waiting) {
        m_waiting = std::make_shared<Batch>();
        m_waiting->reading = read(m_waiting);
    }
    const std::shared_ptr<Batch> batch = m_waiting;
    batch->institutionIds += institutionIds;
    co_await batch->reading;
    co_return AccessFacts(batch->facts);
}

Task<> OwnAccess::read(std::weak_ptr<Batch> waiting)
{
    const std::shared_ptr<Batch> batch = waiting.lock();
    co_await whileShown(QCoro::sleepFor(std::chrono::milliseconds(0)));
    if (m_waiting == batch)
        m_waiting.reset();
    const int number = ++m_newest;
    batch->facts = co_await whileShown(loadAccess(batch->institutionIds));
    if (number <= m_shown)
        co_return;
    m_shown = number;
    m_facts = batch->facts;
    Q_EMIT changed();
}

void OwnAccess::clear()
{
    m_shown = m_newest; // what is on its way was asked for somebody else
    m_waiting.reset();
    m_facts = {};
}

#include "moc_ownaccess.cpp"
