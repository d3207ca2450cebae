/*
 * Draws the shadow as a nine-patch: a small picture whose corners keep their size while its middle
 * pixel stretches. updatePaintNode() picks a blur that fits the box, takes the picture from
 * sharedShadowPicture(), which paints a new one only for other values, and lays it around the box.
 * A change of size or property asks for that again.
 */
#include "softshadow.h"

#include <QPainter>
#include <QQuickWindow>
#include <QSGNinePatchNode>
#include <cmath>

namespace {

/// The corners and edges of a shadow, to be stretched in the middle.
QImage shadowPicture(int radius, int blur, qreal strength)
{
    const int corner = radius + 2 * blur;
    const int side = 2 * corner + 1;
    const qreal half = side / 2.0;
    // From the centre to where the rounding starts. Radius 12 and blur 24 give a side of 121 and
    // 24.5 here, so the box ends 24 pixels inside the picture.
    const qreal straight = half - blur - radius;
    QImage image(side, side, QImage::Format_ARGB32_Premultiplied);
    for (int y = 0; y < side; ++y) {
        auto *line = reinterpret_cast<QRgb *>(image.scanLine(y));
        for (int x = 0; x < side; ++x) {
            const qreal dx = std::abs(x + 0.5 - half) - straight;
            const qreal dy = std::abs(y + 0.5 - half) - straight;
            // The distance to the rounded outline, negative inside of it. On the outline the
            // density is 0.5, and one blur further out about 0.01.
            const qreal outside = std::hypot(qMax(dx, 0.0), qMax(dy, 0.0)) + qMin(qMax(dx, dy), 0.0) - radius;
            const qreal density = 0.5 * std::erfc(outside / (blur * 0.62));
            line[x] = qPremultiply(qRgba(0, 0, 0, qRound(255 * strength * density)));
        }
    }
    return image;
}

/// The same as the last time, when that will do: the cards of a list all have one shadow.
const QImage &sharedShadowPicture(int radius, int blur, qreal strength)
{
    using Look = std::tuple<int, int, qreal>;
    thread_local std::pair<Look, QImage> last;
    if (const Look look{radius, blur, strength}; last.second.isNull() || last.first != look)
        last = {look, shadowPicture(radius, blur, strength)};
    return last.second;
}

}

SoftShadow::SoftShadow(QQuickItem *parent) : QQuickItem(parent)
{
    setFlag(ItemHasContents);
    connect(this, &SoftShadow::changed, this, &QQuickItem::update);
}

QSGNode *SoftShadow::updatePaintNode(QSGNode *old, UpdatePaintNodeData *)
{
    if (width() <= 0 || height() <= 0) {
        delete old;
        return nullptr;
    }
    auto *node = static_cast<QSGNinePatchNode *>(old);
    if (!node)
        node = window()->createNinePatchNode();
    // The corners of a wider one would overlap in a small box.
    const qreal blur = std::clamp(std::min(width(), height()) / 2 - m_radius, 1.0, std::max(1.0, m_blur));
    const QImage picture = sharedShadowPicture(qRound(m_radius), qRound(blur), m_strength);
    // A box of 60 by 40 with radius 12 gets at most a blur of 8: two corners of 28 just fill the
    // height of 40 + 2 * 8.
    const qreal corner = (picture.width() - 1) / 2.0;
    node->setTexture(window()->createTextureFromImage(picture));
    node->setBounds(boundingRect().adjusted(-blur, m_drop - blur, blur, m_drop + blur));
    node->setDevicePixelRatio(1);
    node->setPadding(corner, corner, corner, corner);
    node->update();
    return node;
}

void SoftShadow::geometryChange(const QRectF &now, const QRectF &before)
{
    QQuickItem::geometryChange(now, before);
    if (now.size() != before.size())
        update();
}

#include "moc_softshadow.cpp"
