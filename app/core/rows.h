#pragma once

#include "steadylist.h"

/// A list of records that touches only the rows that differ when it is given a whole new list.
template <class Record> class Rows : public SteadyList {
public:
    using SteadyList::SteadyList;

    const QList<Record> &all() const { return m_rows; }

    void set(const QList<Record> &next)
    {
        const Successors found = successors(m_rows, next);
        m_before = m_rows;
        m_rows = next;
        become(found.places, int(m_rows.size()));
        m_before.clear();
        refresh(found.changed);
    }

    /// Shows one of the rows anew.
    void update(const Record &row)
    {
        const auto known = std::ranges::find(std::as_const(m_rows), row.id, &Record::id);
        if (known == m_rows.cend() || *known == row)
            return;
        const int at = int(known - m_rows.cbegin());
        m_rows[at] = row;
        refresh({at});
    }

    QVariant data(const QModelIndex &index, int role) const override
    {
        if (role != Qt::UserRole || !index.isValid())
            return {};
        const int place = placeOf(index.row());
        return QVariant::fromValue(place < 0 ? m_before.at(~place) : m_rows.at(place));
    }

private:
    QList<Record> m_rows;
    QList<Record> m_before; ///< while views are told of the new ones
};
