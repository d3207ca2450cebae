#pragma once

#include <QPointer>
#include <QQuickItem>

/// Written into a view, keeps its rows in the order in which they stand, which is how screen readers go through them.
/// Views put a row that they use again wherever it is wanted.
class ReadingOrder : public QQuickItem {
    Q_OBJECT
    QML_ELEMENT

protected:
    void itemChange(ItemChange change, const ItemChangeData &data) override;

private:
    void sort();

    QPointer<QQuickWindow> m_window;
};
