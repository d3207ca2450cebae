#pragma once

#include <QAbstractListModel>
#include <QSet>

/// A list that changes while it is looked at. Given the whole new list, it touches only the rows that
/// differ, told apart by their id, so the view keeps its place and nothing flickers.
/// A delegate takes its record with `required property <record type> row`.
template<class Record>
class Rows : public QAbstractListModel
{
public:
    using QAbstractListModel::QAbstractListModel;

    const QList<Record> &all() const { return m_rows; }

    void set(const QList<Record> &next)
    {
        QSet<QString> staying;
        for (const Record &row : next)
            staying.insert(row.id);
        for (int last = int(m_rows.size()) - 1; last >= 0; --last) {
            if (staying.contains(m_rows[last].id))
                continue;
            int first = last;
            while (first > 0 && !staying.contains(m_rows[first - 1].id))
                --first;
            beginRemoveRows({}, first, last);
            m_rows.remove(first, last - first + 1);
            endRemoveRows();
            last = first;
        }

        QSet<QString> shown;
        for (const Record &row : std::as_const(m_rows))
            shown.insert(row.id);
        m_rows.reserve(next.size());
        for (int at = 0; at < next.size(); ++at) {
            if (!shown.contains(next[at].id)) {
                int last = at;
                while (last + 1 < next.size() && !shown.contains(next[last + 1].id))
                    ++last;
                beginInsertRows({}, at, last);
                for (int i = at; i <= last; ++i)
                    m_rows.insert(i, next[i]);
                endInsertRows();
                at = last;
                continue;
            }
            if (m_rows[at].id != next[at].id) {
                const int from = indexOf(next[at].id, at + 1);
                beginMoveRows({}, from, from, {}, at);
                m_rows.move(from, at);
                endMoveRows();
            }
            if (m_rows[at] != next[at]) {
                m_rows[at] = next[at];
                Q_EMIT dataChanged(index(at), index(at));
            }
        }
    }

    /// Shows one of the rows anew.
    void update(const Record &row)
    {
        const int at = indexOf(row.id, 0);
        if (at < 0 || m_rows[at] == row)
            return;
        m_rows[at] = row;
        Q_EMIT dataChanged(index(at), index(at));
    }

    int rowCount(const QModelIndex &parent = {}) const override { return parent.isValid() ? 0 : int(m_rows.size()); }
    QVariant data(const QModelIndex &index, int role) const override
    {
        return role == Qt::UserRole && index.isValid() ? QVariant::fromValue(m_rows.at(index.row())) : QVariant();
    }
    QHash<int, QByteArray> roleNames() const override { return {{Qt::UserRole, "row"}}; }

private:
    int indexOf(const QString &id, int from) const
    {
        for (int i = from; i < m_rows.size(); ++i) {
            if (m_rows[i].id == id)
                return i;
        }
        return -1;
    }

    QList<Record> m_rows;
};
