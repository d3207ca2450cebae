/*
 * Turns an item's wheel events into pixels, offers them to the QML function `turn`, and passes on
 * what that leaves.
 */
#include "wheelover.h"

#include <QCoreApplication>
#include <QWheelEvent>

void WheelOver::setItem(QQuickItem *item)
{
    if (m_item)
        m_item->removeEventFilter(this);
    m_item = item;
    if (m_item)
        m_item->installEventFilter(this);
    Q_EMIT itemChanged();
}

bool WheelOver::eventFilter(QObject *, QEvent *event)
{
    if (event->type() != QEvent::Wheel)
        return false;
    const auto *wheel = static_cast<QWheelEvent *>(event);
    const bool exact = !wheel->pixelDelta().isNull();
    // A usual notch has an angle delta of 120, which makes 100 pixels.
    QPointF way = exact ? QPointF(wheel->pixelDelta()) : QPointF(wheel->angleDelta()) / 1.2;
    if (wheel->modifiers() & Qt::ShiftModifier)
        way = way.transposed();
    bool used = false;
    QMetaObject::invokeMethod(
        this, "turn", Q_RETURN_ARG(bool, used), Q_ARG(double, way.x()), Q_ARG(double, way.y()), Q_ARG(bool, exact));
    event->setAccepted(used || m_covers);
    // A covering item accepts the event in any case, which ends Qt's own delivery. So the items
    // around it are each sent a copy, from the inside out, until one accepts it.
    for (QQuickItem *around = m_item->parentItem(); m_covers && !used && around; around = around->parentItem()) {
        const std::unique_ptr<QEvent> copy(event->clone());
        copy->ignore();
        QCoreApplication::sendEvent(around, copy.get());
        used = copy->isAccepted();
    }
    return true;
}

#include "moc_wheelover.cpp"
