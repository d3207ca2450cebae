/*
 * Carries views from the present rows to those of another list by row signals instead of a reset.
 * become() finds the rows that can stay, counts what has to be told, and hands over to single
 * removals, moves and insertions or to one layout change. Meanwhile m_places holds the place of
 * each row, and rowCount() and placeOf() answer from it, so it changes only between the begin and
 * end signals of a step.
 */
#include "steadylist.h"

#include "shared.h"

/// Views need a moment for each step. Beyond so many all rows take their new places at once.
constexpr int mostSteps = 200;

/// The rows that can stay while the others move: the most of them whose places only rise.
static QList<bool> stayingRows(const QList<int> &places)
{
    // For places 2, 0, 1 the 0 takes the spot of the 2 and the 1 is added behind it, so rows 1 and
    // 2 stay and row 0 moves.
    std::vector<int> ends; // of the choices of each length, the row of the one that ends lowest
    std::vector<int> before(places.size(), -1);
    for (int row = 0; row < places.size(); ++row) {
        if (places[row] < 0)
            continue;
        auto end = ends.end();
        if (!ends.empty() && places[row] < places[ends.back()])
            end = std::ranges::lower_bound(ends, places[row], {}, [&places](int row) { return places[row]; });
        if (end != ends.begin())
            before[row] = *std::prev(end);
        if (end == ends.end())
            ends.push_back(row);
        else
            *end = row;
    }
    QList<bool> staying(places.size());
    for (int row = ends.empty() ? -1 : ends.back(); row >= 0; row = before[row])
        staying[row] = true;
    return staying;
}

int SteadyList::rowCount(const QModelIndex &parent) const
{
    return parent.isValid() ? 0 : m_places ? int(m_places->size()) : m_count;
}

void SteadyList::become(QList<int> places, int count)
{
    const QList<bool> staying = stayingRows(places);
    QList<bool> known(count);
    int steps = 0;
    for (int row = 0; row < places.size(); ++row) {
        const bool leaves = places[row] < 0;
        // A run of leaving rows counts as one step, as it is told in one signal; a moved row
        // counts by itself.
        steps += leaves ? row == 0 || places[row - 1] >= 0 : !staying[row];
        if (!leaves)
            known[places[row]] = true;
    }
    for (int place = 0; place < count; ++place)
        steps += !known[place] && (place == 0 || known[place - 1]);

    if (steps > 0) {
        if (std::ranges::any_of(places, [row = 0](int place) mutable { return place != row++; }))
            Q_EMIT shared<ListShifts>().coming();
        // A leaving row gets ~row, which is negative for row 0 too: ~0 is -1 and ~3 is -4.
        for (int row = 0; row < places.size(); ++row) {
            if (places[row] < 0)
                places[row] = ~row;
        }
        m_places = std::move(places);
        if (steps > mostSteps)
            changeAtOnce(count);
        else
            changeInSteps(staying, count);
        m_places.reset();
    }
    m_count = count;
}

void SteadyList::changeInSteps(QList<bool> staying, int count)
{
    QList<int> &places = *m_places;
    // From the back, so that the numbers of the rows still to be looked at stay right.
    for (int end = int(places.size()); end > 0; --end) {
        int first = end;
        while (first > 0 && places[first - 1] < 0)
            --first;
        if (first == end)
            continue;
        beginRemoveRows({}, first, end - 1);
        places.remove(first, end - first);
        staying.remove(first, end - first);
        endRemoveRows();
        end = first + 1;
    }
    for (int row = 0; row < places.size(); ++row) {
        if (staying[row])
            continue;
        int to = 0;
        while (to < places.size() && (!staying[to] || places[to] < places[row]))
            ++to;
        staying[row] = true;
        if (to == row || to == row + 1)
            continue;
        // The target is counted before the row is taken out: with places 2, 0, 1 row 0 goes to 3
        // and then stands at 2.
        beginMoveRows({}, row, row, {}, to);
        const int there = to > row ? to - 1 : to;
        places.move(row, there);
        staying.move(row, there);
        endMoveRows();
        if (to > row)
            --row; // another one stands here now
    }
    // The places rise by now, so a gap shows where new rows belong: with places 0, 3 and a count
    // of 4, rows 1 and 2 go in together.
    for (int place = 0; place < count; ++place) {
        const int end = place < places.size() ? places[place] : count;
        if (end == place)
            continue;
        beginInsertRows({}, place, end - 1);
        places.insert(place, end - place, 0);
        std::iota(places.begin() + place, places.begin() + end, place);
        endInsertRows();
        place = end;
    }
}

/// The list gets its new length at its end, and there all rows take their places.
void SteadyList::changeAtOnce(int count)
{
    QList<int> &places = *m_places;
    const int before = int(places.size());
    if (count > before) {
        beginInsertRows({}, before, count - 1);
        places.resize(count);
        std::iota(places.begin() + before, places.end(), before);
        endInsertRows();
    }

    // A ListView answers a vertical sort with a step for each row, this one with none.
    Q_EMIT layoutAboutToBeChanged({}, HorizontalSortHint);
    const QModelIndexList from = persistentIndexList();
    QModelIndexList to;
    // A row that leaves or was just added gets an invalid index; the others follow their record.
    for (const QModelIndex &old : from)
        to.append(old.row() < before && places[old.row()] >= 0 ? createIndex(places[old.row()], 0) : QModelIndex());
    for (int row = 0; row < places.size(); ++row)
        places[row] = row < count ? row : ~row;
    changePersistentIndexList(from, to);
    Q_EMIT layoutChanged({}, HorizontalSortHint);
    // Rows added above already had their final place, so telling those up to the shorter length is
    // enough.
    if (count > 0)
        Q_EMIT dataChanged(index(0), index(std::min(before, count) - 1));

    if (count < before) {
        beginRemoveRows({}, count, before - 1);
        places.resize(count);
        endRemoveRows();
    }
}

void SteadyList::refresh(const QList<int> &rows)
{
    // Rows 2, 3, 4 and 7 give two signals, one for 2 to 4 and one for 7.
    for (int i = 0; i < rows.size(); ++i) {
        const int first = rows[i];
        while (i + 1 < rows.size() && rows[i + 1] == rows[i] + 1)
            ++i;
        Q_EMIT dataChanged(index(first), index(rows[i]));
    }
}

#include "moc_steadylist.cpp"
