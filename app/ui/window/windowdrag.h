#pragma once

#include <QPoint>
#include <QPointer>
#include <QQmlEngine>
#include <QQuickWindow>

/// Moves a window by its own bar. The desktop takes over only once the pressed pointer is dragged, since it then keeps
/// the release for itself: a click or a double click on the bar must stay one.
class WindowDrag : public QObject {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QQuickWindow *window MEMBER m_window REQUIRED)

public:
    /// The pointer has been pressed on the bar.
    Q_INVOKABLE void press();
    /// A window that was maximized comes back maximized.
    Q_INVOKABLE void minimize();

protected:
    bool eventFilter(QObject *window, QEvent *event) override;

private:
    QPointer<QQuickWindow> m_window;
    QPoint m_from;
};
