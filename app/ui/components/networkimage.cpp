/*
 * Shows a shared picture by drawing it aside at the item's pixel size and handing the result to
 * the scene graph as a texture. A new source or file goes through show(), a finished picture or
 * changed look asks for a polish, and updatePolish() decides whether to draw now or after a pause.
 * The drawn image arrives in take() and becomes a texture in updatePaintNode(). The look last
 * asked for is remembered, so that an unchanged one is not drawn again, and a stop token keeps
 * late results out.
 */
#include "networkimage.h"

#include "shared.h"
#include "whenfinished.h"

#include <QQuickWindow>
#include <QSGImageNode>

static QRectF centred(const QSizeF &size, const QSizeF &in)
{
    return {QPointF(in.width() - size.width(), in.height() - size.height()) / 2, size};
}

/// The part of a picture that covers a box of this size.
static QRectF coveringPart(const QSizeF &picture, const QSizeF &box)
{
    // A 100 × 100 box on a 400 × 200 picture grows to 200 × 200 and is centred, so the part starts
    // at x = 100.
    return centred(box.scaled(picture, Qt::KeepAspectRatio), picture);
}

/// The part of a box that a whole picture fills.
static QRectF containedPart(const QSizeF &picture, const QSizeF &box)
{
    return centred(picture.scaled(box, Qt::KeepAspectRatio), box);
}

NetworkImage::NetworkImage(QQuickItem *parent) : QQuickItem(parent)
{
    setFlag(ItemHasContents);
    connect(this, &NetworkImage::lookChanged, this, &QQuickItem::polish);
}

void NetworkImage::setSource(const QUrl &source)
{
    if (m_source == source)
        return;
    m_source = source;
    // A local file goes before the source, which is only noted here and fetched once the local
    // file is cleared.
    if (m_localFile.isLocalFile())
        Q_EMIT sourceChanged();
    else
        show(source.isEmpty() ? nullptr : shared<Pictures>().at(source));
}

void NetworkImage::setLocalFile(const QUrl &file)
{
    if (m_localFile == file)
        return;
    m_localFile = file;
    if (file.isLocalFile())
        show(Pictures::onThisComputer(file.toLocalFile()));
    else
        show(m_source.isEmpty() ? nullptr : shared<Pictures>().at(m_source));
}

void NetworkImage::show(const std::shared_ptr<Picture> &picture)
{
    if (m_picture)
        disconnect(m_picture.get(), nullptr, this, nullptr);
    m_picture = picture;
    if (m_picture)
        connect(m_picture.get(), &Picture::finished, this, &NetworkImage::pictureFinished);
    m_drawing.request_stop();
    forgetDrawn();
    Q_EMIT sourceChanged();
    // A picture that is ready already will not signal again, so its state is taken over here.
    pictureFinished();
}

void NetworkImage::forgetDrawn()
{
    m_look = {};
    m_drawn = {};
    m_drawnSize = {};
}

void NetworkImage::setFit(Fit fit)
{
    m_fit = fit;
    Q_EMIT lookChanged();
}

void NetworkImage::setRadius(qreal radius)
{
    m_radius = radius;
    Q_EMIT lookChanged();
}

NetworkImage::Status NetworkImage::status() const
{
    if (!m_picture)
        return None;
    // A loaded file counts as loading until its drawing is there. An item without a size gets no
    // drawing, so it reports the picture's own status.
    return m_picture->status == Picture::Ready && m_drawnSize.isEmpty() && !size().isEmpty() ? Loading
                                                                                             : Status(m_picture->status);
}

void NetworkImage::pictureFinished()
{
    const QSizeF size = m_picture ? m_picture->size : QSize();
    setImplicitSize(size.width(), size.height());
    polish();
    update();
    Q_EMIT statusChanged();
}

void NetworkImage::geometryChange(const QRectF &now, const QRectF &before)
{
    QQuickItem::geometryChange(now, before);
    if (now.size() != before.size())
        polish();
    update();
}

void NetworkImage::itemChange(ItemChange change, const ItemChangeData &data)
{
    QQuickItem::itemChange(change, data);
    if (change == ItemDevicePixelRatioHasChanged || change == ItemSceneChange)
        polish();
}

void NetworkImage::updatePolish()
{
    if (!m_picture || m_picture->status != Picture::Ready || size().isEmpty() || !window() || look() == m_look)
        return;
    // The first drawing doesn't wait, as there is nothing to stretch yet; later changes restart
    // the pause, so a resize is drawn once it rests.
    if (m_drawnSize.isEmpty())
        draw();
    else
        m_resting.start(100, this); // until then what there is gets stretched
}

void NetworkImage::timerEvent(QTimerEvent *)
{
    m_resting.stop();
    if (m_picture && !size().isEmpty() && window() && look() != m_look)
        draw();
}

PictureLook NetworkImage::look() const
{
    const qreal pixels = window()->effectiveDevicePixelRatio();
    const QSizeF whole = m_picture->size;
    const QSizeF shown = m_fit == Cover ? coveringPart(whole, size()).size() : whole; // of the picture
    const QSizeF target = m_fit == Cover ? size() : containedPart(whole, size()).size();
    // A 100 × 100 item at pixel ratio 2 that shows 200 × 200 of the picture gives 100 * 2 / 200 =
    // 1.
    qreal scale = target.width() * pixels / shown.width();
    // Corners are as sharp as the display, and only what somebody zooms in on has more.
    if (m_radius <= 0)
        scale = std::min({1., scale * m_detail, 4096 / std::max(shown.width(), shown.height())});
    // Rounding could bring a thin side to 0, so one pixel is the least, and the whole is kept no
    // smaller than its part.
    const QSize part = (shown * scale).toSize().expandedTo({1, 1});
    const QSize all = (whole * scale).toSize().expandedTo(part);
    return {all, {QPoint(all.width() - part.width(), all.height() - part.height()) / 2, part}, m_radius * pixels};
}

void NetworkImage::draw()
{
    m_look = look();
    m_drawing.request_stop();
    // A stopped source stays stopped, so this drawing needs a fresh one.
    m_drawing = {};
    const QFuture<QImage> drawing = shared<Pictures>().draw(*m_picture, m_look, m_drawing.get_token());
    // A drawing kept from before is taken at once, without a round through the event loop.
    if (drawing.isFinished())
        return take(drawing.result());
    whenFinished(drawing, this, [this, stop = m_drawing.get_token()](const QImage &drawn) {
        if (!stop.stop_requested())
            take(drawn);
    });
}

void NetworkImage::take(const QImage &drawn)
{
    // The picture is shared, so it fails for its other items too, and a later request for its
    // address loads it anew.
    if (drawn.isNull())
        m_picture->status = Picture::Failed;
    m_drawn = drawn;
    m_drawnSize = drawn.size();
    update();
    Q_EMIT statusChanged();
}

QSGNode *NetworkImage::updatePaintNode(QSGNode *old, UpdatePaintNodeData *)
{
    auto *node = static_cast<QSGImageNode *>(old);
    if (!node && m_drawn.isNull() && !m_drawnSize.isEmpty()) {
        forgetDrawn(); // the texture went, with its window or with the item's size
        // With a threaded render loop this runs on the render thread, so the polish is left to the
        // item's own thread.
        QMetaObject::invokeMethod(this, &QQuickItem::polish, Qt::QueuedConnection);
    }
    if (m_drawnSize.isEmpty() || size().isEmpty()) {
        delete node;
        return nullptr;
    }
    if (!node) {
        node = window()->createImageNode();
        node->setOwnsTexture(true);
        node->setFiltering(QSGTexture::Linear);
    }
    if (!m_drawn.isNull()) {
        const bool detailed = m_detail > 1;
        node->setTexture(window()->createTextureFromImage(
            m_drawn, detailed ? QQuickWindow::TextureHasMipmaps : QQuickWindow::CreateTextureOptions()));
        node->setMipmapFiltering(detailed ? QSGTexture::Linear : QSGTexture::None);
        m_drawn = {}; // a second copy of every picture on screen would add up
    }
    const QSizeF drawn = m_drawnSize;
    node->setRect(m_fit == Cover ? boundingRect() : containedPart(drawn, size()));
    node->setSourceRect(m_fit == Cover ? coveringPart(drawn, size()) : QRectF({}, drawn));
    return node;
}

#include "moc_networkimage.cpp"
