/*
 * Paints an icon file in black once for each name and pixel size, then dyes a copy in the item's
 * colour. updatePaintNode() fetches that drawing, tints it and hands it to the node as a texture;
 * new properties or another pixel ratio of the window lead back there.
 */
#include "tintedicon.h"

#include <QFile>
#include <QHash>
#include <QPainter>
#include <QQuickWindow>
#include <QSGImageNode>
#include <QSvgRenderer>

namespace {

QString fileOf(const QString &name)
{
    return ":/icons/" + name + ".svg";
}

/// The black drawing, kept because a list shows the same few icons again and again.
QImage drawing(const QString &name, int side)
{
    static QHash<std::pair<QString, int>, QImage> drawings;
    QImage &image = drawings[{name, side}];
    if (image.isNull()) {
        image = QImage(side, side, QImage::Format_ARGB32_Premultiplied);
        // A new QImage holds whatever was in its memory.
        image.fill(Qt::transparent);
        QPainter painter(&image);
        QSvgRenderer(fileOf(name)).render(&painter);
    }
    return image;
}

}

TintedIcon::TintedIcon(QQuickItem *parent) : QQuickItem(parent)
{
    setFlag(ItemHasContents);
    connect(this, &TintedIcon::changed, this, &QQuickItem::update);
}

void TintedIcon::setName(const QString &name)
{
    if (name == m_name)
        return;
    if (!name.isEmpty() && !QFile::exists(fileOf(name)))
        qWarning("There is no icon \"%s\". Its name belongs into assets/icons/names.txt.", qPrintable(name));
    m_name = name;
    Q_EMIT changed();
}

QSGNode *TintedIcon::updatePaintNode(QSGNode *old, UpdatePaintNodeData *)
{
    // In pixels of the screen: 24 by 20 at a ratio of 1.5 makes a side of 30.
    const int side = qRound(qMin(width(), height()) * window()->effectiveDevicePixelRatio());
    if (side <= 0 || m_name.isEmpty()) {
        delete old;
        return nullptr;
    }

    QImage image = drawing(m_name, side);
    // Painting detaches this image from the kept one, which stays black for the next colour.
    // SourceIn lays the colour only where the drawing is, by its alpha.
    QPainter painter(&image);
    painter.setCompositionMode(QPainter::CompositionMode_SourceIn);
    painter.fillRect(image.rect(), m_color);
    painter.end();

    auto *node = static_cast<QSGImageNode *>(old);
    if (!node) {
        node = window()->createImageNode();
        // Each call makes a new texture, and the node deletes the one it had.
        node->setOwnsTexture(true);
        node->setFiltering(QSGTexture::Linear);
    }
    node->setTexture(window()->createTextureFromImage(image, QQuickWindow::TextureCanUseAtlas));
    node->setRect(boundingRect());
    return node;
}

void TintedIcon::itemChange(ItemChange change, const ItemChangeData &data)
{
    if (change == ItemDevicePixelRatioHasChanged)
        update();
    QQuickItem::itemChange(change, data);
}

#include "moc_tintedicon.cpp"
