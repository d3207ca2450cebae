#pragma once

#include <QQuickItem>

/// Hears the wheel over an item, in pixels, and lets go on to the items around it what `function turn(x: real, y: real,
/// exact: bool): bool` has no use for. A WheelHandler would keep all of it.
class WheelOver : public QObject {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QQuickItem *item MEMBER m_item WRITE setItem NOTIFY itemChanged)
    /// Keeps the wheel from what lies below the item, such as a web page.
    Q_PROPERTY(bool covers MEMBER m_covers)

public:
    void setItem(QQuickItem *item);
    bool eventFilter(QObject *, QEvent *event) override;

Q_SIGNALS:
    void itemChanged();

private:
    QPointer<QQuickItem> m_item;
    bool m_covers = false;
};
