/*
 * Keeps the rectangle of a picture that is to be cut out, in fractional picture pixels, while it
 * is moved or pulled by a corner. Changes are clamped to the picture, and pixels rounds the result
 * for the actual cut.
 */
#include "logocrop.h"

constexpr qreal leastSide = 16;

/// How long a side becomes that has so much room.
static qreal sideOf(qreal wanted, qreal room, qreal least = leastSide)
{
    // The lower bound gives way to the room, as std::clamp needs its bounds in order: with 10
    // pixels of room the side is 10, not 16.
    return std::clamp(wanted, std::min(least, room), room);
}

QRectF pullCorner(const QRectF &part, const QPoint &corner, const QPointF &to, const QSizeF &picture, qreal ratio)
{
    const bool isLeft = corner.x() < 0, isTop = corner.y() < 0;
    const QPointF fixed(isLeft ? part.right() : part.left(), isTop ? part.bottom() : part.top());
    const QSizeF room(isLeft ? fixed.x() : picture.width() - fixed.x(), isTop ? fixed.y() : picture.height() - fixed.y());
    const QSizeF wanted(isLeft ? fixed.x() - to.x() : to.x() - fixed.x(), isTop ? fixed.y() - to.y() : to.y() - fixed.y());
    QSizeF size(sideOf(wanted.width(), room.width()), sideOf(wanted.height(), room.height()));
    if (ratio > 0) {
        // The larger demand wins, within both rooms. With ratio 2 and a wanted 60 by 40, the width
        // is max(60, 80) = 80 and the height 40. The least width is 32 here, which keeps the
        // height at 16.
        size.setWidth(sideOf(std::max(wanted.width(), wanted.height() * ratio), std::min(room.width(), room.height() * ratio),
            leastSide * std::max(1., ratio)));
        size.setHeight(size.width() / ratio);
    }
    return {{isLeft ? fixed.x() - size.width() : fixed.x(), isTop ? fixed.y() - size.height() : fixed.y()}, size};
}

void LogoCrop::setPicture(const QSize &size)
{
    m_picture = size;
    m_part = QRectF({}, size);
    Q_EMIT changed();
}

void LogoCrop::setRatio(qreal ratio)
{
    m_ratio = ratio;
    if (ratio > 0) {
        // The largest part of that ratio, centred: ratio 2 in 300 by 100 gives 200 by 100 at x =
        // 50.
        const QSizeF size = QSizeF(ratio, 1).scaled(m_picture, Qt::KeepAspectRatio);
        m_part = {QPointF(m_picture.width() - size.width(), m_picture.height() - size.height()) / 2, size};
    }
    Q_EMIT changed();
}

QRect LogoCrop::pixels() const
{
    const QSize size = m_part.size().toSize().expandedTo({1, 1}).boundedTo(m_picture);
    // Position and size are rounded separately and could pass the edge together. In a width of
    // 101, x 50.5 and width 50.5 both become 51, so x is held at 50.
    return {{std::min(qRound(m_part.x()), m_picture.width() - size.width()),
                std::min(qRound(m_part.y()), m_picture.height() - size.height())},
        size};
}

void LogoCrop::move(qreal x, qreal y)
{
    m_part.moveTo(std::clamp(m_part.x() + x, 0., std::max(0., m_picture.width() - m_part.width())),
        std::clamp(m_part.y() + y, 0., std::max(0., m_picture.height() - m_part.height())));
    Q_EMIT changed();
}

void LogoCrop::pull(int horizontally, int vertically, const QPointF &to)
{
    m_part = pullCorner(m_part, {horizontally, vertically}, to, m_picture, m_ratio);
    Q_EMIT changed();
}

#include "moc_logocrop.cpp"
