#pragma once

#include "pictures.h"

#include <QBasicTimer>
#include <QQuickItem>

/// A picture from the network, cut to the item's shape. While there is none, the item is empty. Its implicit size is known
/// first; then it is drawn aside at the size that it has on screen, and ready.
class NetworkImage : public QQuickItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QUrl source READ source WRITE setSource NOTIFY sourceChanged)
    /// In place of it, one that the person has picked on this computer.
    Q_PROPERTY(QUrl localFile MEMBER m_localFile WRITE setLocalFile NOTIFY sourceChanged)
    Q_PROPERTY(Fit fit MEMBER m_fit WRITE setFit NOTIFY lookChanged)
    Q_PROPERTY(qreal radius MEMBER m_radius WRITE setRadius NOTIFY lookChanged)
    /// How far somebody can zoom in on it.
    Q_PROPERTY(qreal detail MEMBER m_detail NOTIFY lookChanged)
    Q_PROPERTY(Status status READ status NOTIFY statusChanged)

public:
    enum Fit { Cover, Contain };
    Q_ENUM(Fit)
    enum Status { None = Picture::None, Loading = Picture::Loading, Ready = Picture::Ready, Failed = Picture::Failed };
    Q_ENUM(Status)

    explicit NetworkImage(QQuickItem *parent = nullptr);
    ~NetworkImage() override { m_drawing.request_stop(); }

    QUrl source() const { return m_source; }
    void setSource(const QUrl &source);
    void setLocalFile(const QUrl &file);
    void setFit(Fit fit);
    void setRadius(qreal radius);
    Status status() const;

Q_SIGNALS:
    void sourceChanged();
    void lookChanged();
    void statusChanged();

protected:
    void geometryChange(const QRectF &now, const QRectF &before) override;
    void itemChange(ItemChange change, const ItemChangeData &data) override;
    void timerEvent(QTimerEvent *event) override;
    void updatePolish() override;
    QSGNode *updatePaintNode(QSGNode *old, UpdatePaintNodeData *) override;

private:
    void show(const std::shared_ptr<Picture> &picture);
    void pictureFinished();
    void forgetDrawn();
    PictureLook look() const;
    void draw();
    void take(const QImage &drawn);

    QUrl m_source;
    QUrl m_localFile;
    Fit m_fit = Cover;
    qreal m_radius = 0;
    qreal m_detail = 1;
    std::shared_ptr<Picture> m_picture;
    PictureLook m_look; ///< that it has or will have
    std::stop_source m_drawing;
    QBasicTimer m_resting; ///< while it grows
    QImage m_drawn; ///< until its texture is made
    QSize m_drawnSize;
};
