/*
 * Offers the parts that a product doesn't have yet and hands back the ticked ones in the order of
 * ticking. `load()` fills the list, a change of it brings `m_ticked` up to date, and `chosen()`
 * sorts the ticked rows by that.
 */
#include "partpicker.h"

#include "composition.h"
#include "institutioncontextstore.h"

/// An institution's own courses and those ceded to it, or those lent to it.
static bool comesFrom(const ProductPart &part, const QVariant &origin)
{
    return part.isLent() == (origin == "loaned");
}

PartPickerState::PartPickerState()
    : m_choices({.searched = {&ProductPart::name, &ProductPart::description}, .filters = {{"origin", comesFrom}}})
{
    m_choices.setTicking(true);
    connect(&m_choices, &ShownList::changed, this, [this] {
        // A set has no order of its own, so ids already noted keep their place and new ones go
        // behind them: after B, ticking A gives B, A.
        const QSet<QString> &ticked = m_choices.ticked().ids;
        m_ticked.removeIf([&ticked](const QString &id) { return !ticked.contains(id); });
        for (const QString &id : ticked) {
            if (!m_ticked.contains(id))
                m_ticked.append(id);
        }
    });
}

void PartPickerState::load()
{
    const QString institution = shared<InstitutionContextStore>().current().id;
    read(m_reading, loadPartChoices(m_kind, institution, m_present),
        [this](const QList<ProductPart> &choices) { m_choices.set(choices); });
}

QList<ProductPart> PartPickerState::chosen() const
{
    QList<ProductPart> chosen = m_choices.tickedRows();
    std::ranges::sort(chosen, {}, [this](const ProductPart &part) { return m_ticked.indexOf(part.id); });
    return chosen;
}

#include "moc_partpicker.cpp"
