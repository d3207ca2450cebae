#pragma once

#include <QQuickItem>

/// The first item that is so, among one and all within it.
template <class Is> QQuickItem *findItem(QQuickItem *item, Is is)
{
    if (is(item))
        return item;
    for (QQuickItem *child : item->childItems()) {
        if (QQuickItem *found = findItem(child, is))
            return found;
    }
    return nullptr;
}

/// The same by a QML type of the program.
inline QQuickItem *findItemOf(const QByteArray &type, QQuickItem *item)
{
    return findItem(
        item, [&type](const auto *one) { return QByteArray(one->metaObject()->className()).startsWith(type + "_QML"); });
}
