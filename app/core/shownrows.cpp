/*
 * Keeps the rows of a long list in two steps: m_order holds the records in sort order, and m_shown
 * those of them that pass the search and the filters. A change of search, filter or sort ends in
 * show(), which rebuilds m_shown and tells views through become() where the earlier rows went.
 * When records come or are replaced, grow() and follow() first call learn(), which fills in their
 * letters and sort keys. A row is a position in m_shown, a record one in the subclass's list;
 * ticks go by id and so outlast both.
 */
#include "shownrows.h"

#include "names.h"

#include <QDateTime>

void ShownList::setSearch(const QString &text)
{
    if (text == m_search)
        return;
    m_search = text;
    show();
    Q_EMIT turned();
}

void ShownList::setFilters(const QVariantMap &filters)
{
    m_filters = filters;
    show();
    Q_EMIT turned();
}

void ShownList::filter(const QString &key, const QVariant &value)
{
    QVariantMap filters = m_filters;
    filters.remove(key);
    if (!value.isNull() && value != QString())
        filters[key] = value;
    if (filters != m_filters)
        setFilters(filters);
}

void ShownList::showAll()
{
    m_search.clear();
    setFilters({});
}

void ShownList::sortBy(const QString &key, bool descending)
{
    if (key != m_sortedBy) {
        // The keys were taken from the former property. When only the direction changes they still
        // hold and are kept.
        for (Known &known : m_known)
            known.key.reset();
    }
    m_sortedBy = key;
    m_descending = descending;
    // Starting again from the order of reading lets equal records stand as they were read, and
    // restores that order when the key is empty.
    std::iota(m_order.begin(), m_order.end(), 0);
    sortFrom(0);
    show();
    Q_EMIT turned();
}

int ShownList::rowOf(const QString &id) const
{
    const auto found = std::ranges::find(m_shown, id, [this](int record) { return idOf(record); });
    return found == m_shown.end() ? -1 : int(found - m_shown.begin());
}

void ShownList::setTicking(bool ticking)
{
    m_ticking = ticking;
    untickAll();
}

void ShownList::tick(const QString &id)
{
    if (!m_ticked.ids.remove(id))
        m_ticked.ids.insert(id);
    Q_EMIT changed();
}

void ShownList::tickShown()
{
    QSet<QString> ids;
    for (const int record : std::as_const(m_shown)) {
        if (isTickable(record))
            ids.insert(idOf(record));
    }
    // Ticked rows that are hidden at the moment stay ticked either way.
    if (m_ticked.ids.contains(ids))
        m_ticked.ids -= ids;
    else
        m_ticked.ids += ids;
    Q_EMIT changed();
}

void ShownList::untickAll()
{
    m_ticked.ids.clear();
    Q_EMIT changed();
}

int ShownList::recordAt(int row) const
{
    // A negative place stands for a row that is leaving: -3 gives ~(-3) = 2, the third entry of
    // m_before.
    const int place = placeOf(row);
    return place < 0 ? m_before.at(~place) : m_shown.at(place);
}

void ShownList::follow(const Successors &found, int count, bool complete)
{
    QList<Known> known(count);
    for (int record = 0; record < m_known.size(); ++record) {
        if (const int place = found.places[record]; place >= 0)
            known[place] = m_known[record];
    }
    QList<bool> isChanged(count);
    for (const int record : found.changed) {
        // Empty letters and no key make learn() work both out again; unchanged records keep what
        // was computed for them.
        known[record] = {};
        isChanged[record] = true;
    }
    m_known = known;
    m_order.clear();
    m_complete = complete;
    learn();
    // In a list that is still incomplete a ticked id may yet arrive, so ticks are dropped only
    // once all rows are known.
    if (m_complete && !m_ticked.ids.isEmpty()) {
        QSet<QString> left;
        for (int record = 0; record < count; ++record) {
            if (const QString id = idOf(record); m_ticked.ids.contains(id) && isTickable(record))
                left.insert(id);
        }
        m_ticked.ids = left;
    }
    show(found.places);

    // Rows can be looked up only now, since show() has just given the records their new positions.
    QList<int> rows;
    for (int row = 0; row < m_shown.size(); ++row) {
        if (isChanged[m_shown[row]])
            rows.append(row);
    }
    refresh(rows);
    seek();
}

void ShownList::grow(int count, bool complete)
{
    m_known.resize(count);
    m_complete = complete;
    learn();
    show();
    seek();
}

void ShownList::reveal(const QVariantMap &properties)
{
    m_sought = properties;
    seek();
}

void ShownList::seek()
{
    if (m_sought.isEmpty())
        return;
    const auto isSought = [this](int record) {
        for (auto property = m_sought.cbegin(); property != m_sought.cend(); ++property) {
            if (field(property.key())(record).toString().compare(property->toString(), Qt::CaseInsensitive) != 0)
                return false;
        }
        return true;
    };
    const auto found = std::ranges::find_if(m_order, isSought);
    if (found == m_order.end())
        return;
    // Forgotten before the search and filters change, so that a row is revealed once. What isn't
    // found stays sought until more records come.
    m_sought.clear();
    const int record = *found;
    // The search goes first and the filters only if the record is still hidden, so the person
    // keeps as much of their choice as possible.
    if (!m_shown.contains(record))
        setSearch({});
    if (!m_shown.contains(record))
        showAll();
    const int row = int(m_shown.indexOf(record));
    Q_EMIT revealed(row, data(index(row), Qt::UserRole));
}

void ShownList::refreshRecord(int record)
{
    m_known[record].letters = plainLetters(textOf(record));
    m_known[record].key.reset();
    if (const qsizetype row = m_shown.indexOf(record); row >= 0)
        refresh({int(row)});
    Q_EMIT changed();
}

/// Puts the records that are new into their places.
void ShownList::learn()
{
    // Records already in m_order are left alone. After follow() has cleared it, first is 0 and all
    // are placed anew.
    const qsizetype first = m_order.size();
    m_order.resize(m_known.size());
    std::iota(m_order.begin() + first, m_order.end(), int(first));
    for (int record = int(first); record < m_known.size(); ++record) {
        if (m_known[record].letters.isNull())
            m_known[record].letters = plainLetters(textOf(record));
    }
    sortFrom(first);
}

void ShownList::sortFrom(qsizetype first)
{
    if (m_sortedBy.isEmpty())
        return;
    const Field field = this->field(m_sortedBy);
    for (int record = 0; record < m_known.size(); ++record) {
        if (!m_known[record].key)
            m_known[record].key = staysFirst(record) ? SortKey{SortKey::First} : sortKey(field(record));
    }
    const auto comesBefore = [this](int one, int other) {
        const SortKey &a = *m_known[one].key, &b = *m_known[other].key;
        // Groups are compared before the direction is looked at, so First stays on top and Missing
        // at the bottom in descending order too.
        if (a.group != b.group || a.group != SortKey::Sorted)
            return a.group < b.group;
        // Texts all have the number 0 and are decided by name; numbers and dates have no name, and
        // equal ones count as 0.
        const int order = a.number != b.number ? (a.number < b.number ? -1 : 1) : a.name ? a.name->compare(*b.name) : 0;
        return m_descending ? order > 0 : order < 0;
    };
    // Only the tail is sorted and then merged: with 200 records in order and 50 new ones, first is
    // 200. Both steps are stable, so equal records keep their order.
    std::stable_sort(m_order.begin() + first, m_order.end(), comesBefore);
    std::inplace_merge(m_order.begin(), m_order.begin() + first, m_order.end(), comesBefore);
}

ShownList::SortKey ShownList::sortKey(const QVariant &value)
{
    switch (value.typeId()) {
    case QMetaType::QString:
        return {value.toString().isEmpty() ? SortKey::Missing : SortKey::Sorted, 0, nameSortKey(value.toString())};
    case QMetaType::QDate:
    case QMetaType::QDateTime:
        return {
            value.toDateTime().isValid() ? SortKey::Sorted : SortKey::Missing, double(value.toDateTime().toMSecsSinceEpoch())};
    default:
        return {value.isNull() ? SortKey::Missing : SortKey::Sorted, value.toDouble()};
    }
}

/// `successors` says what the records of before have become, when there are others now.
void ShownList::show(const std::optional<QList<int>> &successors)
{
    const QStringList words = plainLetters(m_search).split(' ', Qt::SkipEmptyParts);
    std::vector<Test> tests;
    for (auto filter = m_filters.cbegin(); filter != m_filters.cend(); ++filter)
        tests.push_back(test(filter.key(), filter.value()));
    const auto isWanted = [&](int record) {
        const QString &letters = m_known[record].letters;
        return std::ranges::all_of(words, [&letters](const QString &word) { return letters.contains(word); }) &&
            std::ranges::all_of(tests, [record](const Test &test) { return test(record); });
    };
    QList<int> next, places(m_known.size(), -1);
    for (const int record : std::as_const(m_order)) {
        if (isWanted(record)) {
            places[record] = int(next.size());
            next.append(record);
        }
    }

    m_before = std::exchange(m_shown, next);
    // For each earlier row, its new row or -1. If records 0 and 2 were shown and now 2 and 1 are,
    // places is {-1, 1, 0} and ways becomes {-1, 0}.
    QList<int> ways;
    ways.reserve(m_before.size());
    for (int &record : m_before) {
        const int now = successors ? successors->at(record) : record;
        ways.append(now < 0 ? -1 : places[now]);
        // These numbers count in the former list. Turned negative, they make the subclass read its
        // earlier records while views are told of the change.
        if (successors)
            record = ~record;
    }
    become(ways, int(m_shown.size()));
    m_before.clear();
    Q_EMIT changed();
}

#include "moc_shownrows.cpp"
