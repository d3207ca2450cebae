#include "topmostwheel.h"

#include <QCoreApplication>
#include <QQuickWindow>
#include <QScopedValueRollback>

static bool passing = false;

void TopmostWheel::setOverlay(QQuickItem *overlay)
{
    m_overlay = overlay;
    if (overlay)
        QCoreApplication::instance()->installEventFilter(this); // before the window's own
    else
        QCoreApplication::instance()->removeEventFilter(this);
}

bool TopmostWheel::eventFilter(QObject *object, QEvent *event)
{
    if (event->type() != QEvent::Wheel || passing || !m_overlay || object != m_overlay->window())
        return false;
    // The overlay looks at the window's events first, and takes this one. Without that the items have it from the top down, as
    // far as what dims the window.
    const QScopedValueRollback pass(passing, true);
    object->removeEventFilter(m_overlay);
    QCoreApplication::sendEvent(object, event);
    if (m_overlay)
        object->installEventFilter(m_overlay);
    return true;
}

#include "moc_topmostwheel.cpp"
