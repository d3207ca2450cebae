/*
 * Restacks the items of its parent by their position, as part of each frame of the window that it
 * is in. itemChange() moves the connection along when that window changes.
 */
#include "readingorder.h"

#include <QQuickWindow>

void ReadingOrder::itemChange(ItemChange change, const ItemChangeData &data)
{
    QQuickItem::itemChange(change, data);
    if (change != ItemSceneChange)
        return;
    if (m_window)
        disconnect(m_window, &QQuickWindow::afterAnimating, this, &ReadingOrder::sort);
    m_window = data.window;
    if (m_window)
        connect(m_window, &QQuickWindow::afterAnimating, this, &ReadingOrder::sort);
}

void ReadingOrder::sort()
{
    if (!parentItem())
        return;
    const auto comesBefore = [](const QQuickItem *one, const QQuickItem *other) {
        return one->y() != other->y() ? one->y() < other->y() : one->x() < other->x();
    };
    QList<QQuickItem *> rows = parentItem()->childItems();
    // This runs with every frame, so an order that is right already must cost little.
    if (std::ranges::is_sorted(rows, comesBefore))
        return;
    std::ranges::stable_sort(rows, comesBefore);
    // Each row goes right behind one that is already in place.
    for (int row = 1; row < rows.size(); ++row)
        rows[row]->stackAfter(rows[row - 1]);
}

#include "moc_readingorder.cpp"
