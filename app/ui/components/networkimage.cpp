#include "networkimage.h"

#include "shared.h"

#include <QPainter>
#include <QPainterPath>
#include <QQuickWindow>
#include <QSGImageNode>

static QRectF centred(const QSizeF &size, const QSizeF &in)
{
    return {QPointF(in.width() - size.width(), in.height() - size.height()) / 2, size};
}

QRectF coveringPart(const QSizeF &picture, const QSizeF &box)
{
    return centred(box.scaled(picture, Qt::KeepAspectRatio), picture);
}

QRectF containedPart(const QSizeF &picture, const QSizeF &box)
{
    return centred(picture.scaled(box, Qt::KeepAspectRatio), box);
}

/// A picture at its size on screen, with rounded corners.
static QImage rounded(const QImage &image, const QRectF &part, const QSizeF &size, qreal radius, qreal pixels)
{
    const QSize target = (size * pixels).toSize().expandedTo({1, 1});
    const QImage scaled =
        image.copy(part.toAlignedRect()).scaled(target, Qt::IgnoreAspectRatio, Qt::SmoothTransformation);
    QImage result(target, QImage::Format_ARGB32_Premultiplied);
    result.fill(Qt::transparent);
    QPainter painter(&result);
    painter.setRenderHint(QPainter::Antialiasing);
    painter.setPen(Qt::NoPen);
    painter.setBrush(scaled);
    painter.drawRoundedRect(result.rect(), radius * pixels, radius * pixels);
    return result;
}

NetworkImage::NetworkImage(QQuickItem *parent) : QQuickItem(parent)
{
    setFlag(ItemHasContents);
}

void NetworkImage::setSource(const QUrl &source)
{
    if (m_source == source)
        return;
    m_source = source;
    show(source.isEmpty() ? nullptr : shared<Pictures>().at(source));
}

void NetworkImage::setLocalFile(const QUrl &file)
{
    if (m_localFile == file)
        return;
    m_localFile = file;
    show(file.isLocalFile() ? Pictures::onThisComputer(file.toLocalFile()) : nullptr);
}

void NetworkImage::show(const std::shared_ptr<Picture> &picture)
{
    if (m_picture)
        disconnect(m_picture.get(), nullptr, this, nullptr);
    m_picture = picture;
    if (m_picture)
        connect(m_picture.get(), &Picture::finished, this, &NetworkImage::pictureFinished);
    Q_EMIT sourceChanged();
    pictureFinished();
}

void NetworkImage::setFit(Fit fit)
{
    m_fit = fit;
    redraw();
}

void NetworkImage::setRadius(qreal radius)
{
    m_radius = radius;
    redraw();
}

void NetworkImage::pictureFinished()
{
    const QSizeF size = m_picture ? m_picture->image.size() : QSize();
    setImplicitSize(size.width(), size.height());
    redraw();
    Q_EMIT statusChanged();
}

void NetworkImage::redraw()
{
    m_textureOld = true;
    update();
    Q_EMIT lookChanged();
}

void NetworkImage::geometryChange(const QRectF &now, const QRectF &before)
{
    QQuickItem::geometryChange(now, before);
    m_textureOld = m_textureOld || (m_radius > 0 && now.size() != before.size());
    update();
}

void NetworkImage::itemChange(ItemChange change, const ItemChangeData &data)
{
    QQuickItem::itemChange(change, data);
    if (change == ItemDevicePixelRatioHasChanged || change == ItemSceneChange)
        m_textureOld = true;
}

QSGNode *NetworkImage::updatePaintNode(QSGNode *old, UpdatePaintNodeData *)
{
    auto *node = static_cast<QSGImageNode *>(old);
    if (status() != Ready || size().isEmpty()) {
        delete node;
        m_textureOld = true;
        return nullptr;
    }
    const QImage &image = m_picture->image;
    const QRectF part = m_fit == Cover ? coveringPart(image.size(), size()) : QRectF(image.rect());
    const QRectF target = m_fit == Cover ? boundingRect() : containedPart(image.size(), size());
    if (!node) {
        node = window()->createImageNode();
        node->setOwnsTexture(true);
        node->setFiltering(QSGTexture::Linear);
        m_textureOld = true;
    }
    if (m_textureOld) {
        if (m_radius > 0) {
            const QImage shown = rounded(image, part, target.size(), m_radius, window()->effectiveDevicePixelRatio());
            node->setTexture(window()->createTextureFromImage(shown));
        } else {
            node->setTexture(window()->createTextureFromImage(image, QQuickWindow::TextureHasMipmaps));
        }
        // Rounded pictures already have the size at which they are shown.
        node->setMipmapFiltering(m_radius > 0 ? QSGTexture::None : QSGTexture::Linear);
        m_textureOld = false;
    }
    node->setRect(target);
    node->setSourceRect(m_radius > 0 ? QRectF({}, node->texture()->textureSize()) : part);
    return node;
}

#include "moc_networkimage.cpp"
