#pragma once

#include <QAbstractListModel>
#include <QMultiHash>
#include <QQmlEngine>
#include <numeric>
#include <optional>

/// Tells that rows of some list are about to change their places.
class ListShifts : public QObject {
    Q_OBJECT

Q_SIGNALS:
    void coming();
};

/// A list that becomes another one while it is looked at. Its views are told in few steps, so they keep their place and
/// nothing flickers. A delegate takes its record with `required property <record type> row`.
class SteadyList : public QAbstractListModel {
    Q_OBJECT
    QML_ANONYMOUS

public:
    using QAbstractListModel::QAbstractListModel;

    int rowCount(const QModelIndex &parent = {}) const override;
    QHash<int, QByteArray> roleNames() const override { return {{Qt::UserRole, "row"}}; }

protected:
    /// Becomes a list of `count` rows. `places` says for each row of now where it goes, or -1 when it leaves.
    void become(QList<int> places, int count);
    /// Shows these rows anew, given in their order.
    void refresh(const QList<int> &rows);
    /// Which row of the new list stands there. While views are told, some are still there that leave: ~ of their old row.
    int placeOf(int row) const { return m_places ? m_places->at(row) : row; }

    struct Successors {
        QList<int> places; ///< for each record where it is in the next list, or -1
        QList<int> changed; ///< the places of those that are there and differ
    };
    template <class Record> static Successors successors(const QList<Record> &now, const QList<Record> &next);

private:
    void changeInSteps(QList<bool> staying, int count);
    void changeAtOnce(int count);

    int m_count = 0;
    std::optional<QList<int>> m_places; ///< while views are told
};

/// Records are told apart by their id.
template <class Record> SteadyList::Successors SteadyList::successors(const QList<Record> &now, const QList<Record> &next)
{
    // Most of a long list stays as it is.
    const int more = int(next.size() - now.size());
    int first = 0, last = int(now.size()); // what differs
    while (first < std::min(now.size(), next.size()) && now[first] == next[first])
        ++first;
    while (last > first && last + more > first && now[last - 1] == next[last + more - 1])
        --last;

    Successors found{.places = QList<int>(now.size(), -1)};
    std::iota(found.places.begin(), found.places.begin() + first, 0);
    std::iota(found.places.begin() + last, found.places.end(), last + more);
    QMultiHash<QString, int> ids; // lists from outside may name one twice
    for (int row = last; row-- > first;)
        ids.insert(now[row].id, row);
    for (int place = first; place < last + more; ++place) {
        const auto known = ids.find(next[place].id);
        if (known == ids.end())
            continue;
        found.places[*known] = place;
        if (now[*known] != next[place])
            found.changed.append(place);
        ids.erase(known);
    }
    return found;
}
