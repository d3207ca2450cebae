/*
 * Groups course work by product, remembers the picked product and looks up locked steps. set()
 * notes the unfinished courses before it starts the lookup, which reads that list; its result
 * replaces the locks as a whole.
 */
#include "productchoice.h"

#include "steplocks.h"

ProductChoice::ProductChoice()
    : m_lookUp(
          this, [this] { return loadStepLocks(m_unfinished); }, [this](const QHash<QString, QString> &locks) { m_locks = locks; })
{
}

void ProductChoice::set(const QList<CourseWork> &work, const QList<LearningProduct> &products)
{
    m_products.set(groupWorkByProduct(work, products));
    m_unfinished.clear();
    for (const CourseWork &course : work) {
        if (course.done < course.total)
            m_unfinished.append(course.courseId);
    }
    m_lookUp.run();
    Q_EMIT changed();
}

void ProductChoice::choose(const QString &id)
{
    m_chosen = id;
    Q_EMIT changed();
}

Reading ProductChoice::reading() const
{
    Reading reading = m_lookUp.reading();
    // A failed lookup shows neither failure nor busy, so it keeps no page waiting.
    if (!reading.failure().isEmpty()) {
        reading.clearFailure();
        reading.busy = false;
    }
    return reading;
}

LearningProduct ProductChoice::chosen() const
{
    // The chosen id outlives set(), so its product may be gone; an empty product then comes back.
    const auto chosen = std::ranges::find(m_products.all(), m_chosen, &LearningProduct::id);
    return chosen == m_products.all().end() ? LearningProduct() : *chosen;
}

#include "moc_productchoice.cpp"
