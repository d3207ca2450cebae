/*
 * Draws the arc as a triangle mesh with a colour at each point. The first updatePaintNode() builds
 * the node and its index list, which depends on Steps alone and is kept; each call writes the
 * points anew. Changes of property or geometry end in update(), which asks for that call.
 */
#include "arcline.h"

#include <QSGGeometryNode>
#include <QSGVertexColorMaterial>
#include <cmath>
#include <numbers>

constexpr int Steps = 180;

ArcLine::ArcLine(QQuickItem *parent) : QQuickItem(parent)
{
    setFlag(ItemHasContents);
    connect(this, &ArcLine::changed, this, &QQuickItem::update);
}

void ArcLine::geometryChange(const QRectF &now, const QRectF &before)
{
    QQuickItem::geometryChange(now, before);
    update();
}

QSGNode *ArcLine::updatePaintNode(QSGNode *old, UpdatePaintNodeData *)
{
    auto *node = static_cast<QSGGeometryNode *>(old);
    if (!node) {
        // Across the line stand four points: its colour begins and ends softly, within a pixel.
        auto *geometry = new QSGGeometry(QSGGeometry::defaultAttributes_ColoredPoint2D(), 4 * (Steps + 1), 18 * Steps);
        geometry->setDrawingMode(QSGGeometry::DrawTriangles);
        quint16 *index = geometry->indexDataAsUShort();
        for (int step = 0; step < Steps; ++step) {
            for (int strip = 0; strip < 3; ++strip) {
                // Strip 0 of step 0 is the triangles 0, 1, 4 and 1, 4, 5. The 724 points fit into
                // 16 bits.
                const int first = 4 * step + strip;
                for (const int corner : {first, first + 1, first + 4, first + 1, first + 4, first + 5})
                    *index++ = quint16(corner);
            }
        }
        node = new QSGGeometryNode;
        node->setGeometry(geometry);
        node->setFlag(QSGNode::OwnsGeometry);
        node->setMaterial(new QSGVertexColorMaterial);
        node->setFlag(QSGNode::OwnsMaterial);
    }

    const QRgb fill = qPremultiply(m_color.rgba());
    QSGGeometry::ColoredPoint2D *point = node->geometry()->vertexDataAsColoredPoint2D();
    for (int step = 0; step <= Steps; ++step) {
        // Begins at pi, the left end. With m_part 0.5 the last step stands at pi / 2, the top.
        const qreal angle = std::numbers::pi * (1 - m_part * step / Steps);
        // The normal of the ellipse, not the ray from its centre, keeps the line equally wide all
        // along.
        const QPointF outward(std::cos(angle) * height(), -std::sin(angle) * width() / 2);
        const qreal length = qMax(std::hypot(outward.x(), outward.y()), 1e-6);
        const QPointF middle(width() / 2 * (1 + std::cos(angle)), height() * (1 - std::sin(angle)));
        const qreal half = m_lineWidth / 2;
        // For a width of 2 these are -1.5, -0.5, 0.5 and 1.5: the inner two get the colour, the
        // outer two nothing.
        for (const qreal distance : {-half - 0.5, -half + 0.5, half - 0.5, half + 0.5}) {
            const QPointF at = middle + outward * (distance / length);
            const QRgb color = std::abs(distance) < half ? fill : 0;
            point++->set(float(at.x()), float(at.y()), uchar(qRed(color)), uchar(qGreen(color)), uchar(qBlue(color)),
                uchar(qAlpha(color)));
        }
    }
    node->markDirty(QSGNode::DirtyGeometry);
    return node;
}

#include "moc_arcline.cpp"
