#pragma once

#include <QAbstractListModel>
#include <QHash>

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
        // Most of a long list stays as it is.
        const QList<Record> &now = m_rows;
        const int most = int(std::min(now.size(), next.size()));
        int first = 0, alike = 0; // the first that differs, and how many at the end don't
        while (first < most && now[first] == next[first])
            ++first;
        while (alike < most - first && now[now.size() - 1 - alike] == next[next.size() - 1 - alike])
            ++alike;
        const int last = int(next.size()) - alike;

        // How often each id is still to come. Lists from outside may name one twice.
        QHash<QString, int> missing;
        for (int at = first; at < last; ++at)
            ++missing[next[at].id];
        for (int at = int(m_rows.size()) - alike - 1, leaving = 0; at >= first - 1; --at) {
            if (at >= first && --missing[m_rows[at].id] < 0) {
                ++leaving;
            } else if (leaving > 0) {
                beginRemoveRows({}, at + 1, at + leaving);
                m_rows.remove(at + 1, std::exchange(leaving, 0));
                endRemoveRows();
            }
        }

        m_rows.reserve(next.size());
        for (int at = first; at < last; ++at) {
            int end = at;
            while (end < last && missing[next[end].id] > 0)
                --missing[next[end++].id];
            if (end > at) {
                beginInsertRows({}, at, end - 1);
                for (int i = at; i < end; ++i)
                    m_rows.insert(i, next[i]);
                endInsertRows();
                at = end - 1;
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
