#pragma once

#include <QPointer>
#include <QQmlEngine>
#include <QQuickItem>

/// Lets the wheel reach the popup on top of an overlay. Qt 6.4 keeps it from all as soon as one of them lies over a modal one.
class TopmostWheel : public QObject {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QQuickItem *overlay MEMBER m_overlay WRITE setOverlay)

public:
    void setOverlay(QQuickItem *overlay);
    bool eventFilter(QObject *object, QEvent *event) override;

private:
    QPointer<QQuickItem> m_overlay;
};
