/*
 * Paints a wavy-edged seal with a tick on a grid of 24 by 24 units, and paints it again when a
 * change is signalled.
 */
#include "verifiedseal.h"

#include <QPainter>
#include <cmath>
#include <numbers>

VerifiedSeal::VerifiedSeal(QQuickItem *parent) : QQuickPaintedItem(parent)
{
    setAntialiasing(true);
    connect(this, &VerifiedSeal::changed, this, [this] { update(); });
}

void VerifiedSeal::paint(QPainter *painter)
{
    constexpr int points = 120;
    QPolygonF outline;
    for (int i = 0; i < points; ++i) {
        const double turn = i * 2 * std::numbers::pi / points;
        // The radius swings between about 9.7 and 10.9, within the 12 units from centre to edge.
        // The ten waves get 12 of the 120 points each.
        const double radius = 10.3 * (1 + 0.06 * std::cos(10 * turn));
        outline << QPointF(12 + radius * std::sin(turn), 12 - radius * std::cos(turn));
    }
    painter->setRenderHint(QPainter::Antialiasing);
    // Both axes follow the width, so the seal stays round: at 48 wide, one unit is 2.
    painter->scale(width() / 24, width() / 24);
    painter->setPen(Qt::NoPen);
    painter->setBrush(m_color);
    painter->drawPolygon(outline);
    painter->setPen(QPen(m_checkColor, 2.3, Qt::SolidLine, Qt::RoundCap, Qt::RoundJoin));
    painter->setBrush(Qt::NoBrush);
    painter->drawPolyline(QPolygonF{{7.6, 12.4}, {10.6, 15.3}, {16.4, 9.3}});
}

#include "moc_verifiedseal.cpp"
