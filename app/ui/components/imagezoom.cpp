/*
 * Scales a picture about a focus and shifts it in the viewport, each change handing factor and
 * offset together to one setter that stores both before it signals.
 */
#include "imagezoom.h"

#include <algorithm>

void ImageZoom::zoomAround(const QPointF &focus, qreal by)
{
    // From factor 1 and offset 0, doubling around 100 gives offset 100 - 100 * 2 = -100: the point
    // 100 still shows at 100.
    const qreal target = std::clamp(m_factor * by, 1.0, 8.0);
    if (target == 1)
        reset();
    else
        set(target, focus + (m_offset - focus) * (target / m_factor));
}

void ImageZoom::toggle(const QPointF &focus)
{
    if (m_factor > 1.01)
        reset();
    else
        zoomAround(focus, 2.5);
}

void ImageZoom::reset()
{
    set(1, {});
}

void ImageZoom::pan(const QPointF &by)
{
    // Zooming may have left a gap at an edge: it can only shrink.
    const auto moved = [this](qreal offset, qreal by, qreal length) {
        // At factor 2 and length 300 the offset stays within -300 to 0.
        return std::clamp(offset + by, std::min(offset, length - length * m_factor), std::max(offset, 0.0));
    };
    set(m_factor, {moved(m_offset.x(), by.x(), m_viewport.width()), moved(m_offset.y(), by.y(), m_viewport.height())});
}

void ImageZoom::set(qreal factor, const QPointF &offset)
{
    m_factor = factor;
    m_offset = offset;
    Q_EMIT changed();
}

#include "moc_imagezoom.cpp"
