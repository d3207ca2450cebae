/*
 * Watches a window's events from press() until the button is released or the pointer has moved far
 * enough for the desktop to take the move over.
 */
#include "windowdrag.h"

#include <QCursor>
#include <QGuiApplication>
#include <QMouseEvent>
#include <QStyleHints>

void WindowDrag::press()
{
    m_from = QCursor::pos();
    m_window->installEventFilter(this);
}

void WindowDrag::minimize()
{
    m_window->setWindowStates(m_window->windowStates() | Qt::WindowMinimized);
}

bool WindowDrag::eventFilter(QObject *, QEvent *event)
{
    if (event->type() == QEvent::MouseButtonRelease) {
        m_window->removeEventFilter(this);
    } else if (event->type() == QEvent::MouseMove) {
        // A move without the left button means that the release went elsewhere, so the watch ends
        // without a drag.
        const bool pressed = static_cast<QMouseEvent *>(event)->buttons() & Qt::LeftButton;
        const bool dragged = (QCursor::pos() - m_from).manhattanLength() >= QGuiApplication::styleHints()->startDragDistance();
        if (!pressed || dragged)
            m_window->removeEventFilter(this);
        if (pressed && dragged)
            m_window->startSystemMove();
    }
    return false;
}

#include "moc_windowdrag.cpp"
