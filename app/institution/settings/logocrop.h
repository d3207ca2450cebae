#pragma once

#include <QQmlEngine>
#include <QRect>

/// The part of a picture that is left when one corner of it (each coordinate -1 or 1) is pulled to a point and the opposite one
/// stays. With a ratio it is so many times as wide as high.
QRectF pullCorner(const QRectF &part, const QPoint &corner, const QPointF &to, const QSizeF &picture, qreal ratio);

/// The part of a picture that somebody wants to keep, in its pixels.
class LogoCrop : public QObject {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QSize picture MEMBER m_picture WRITE setPicture NOTIFY changed REQUIRED)
    /// Width by height, or 0 for any.
    Q_PROPERTY(qreal ratio MEMBER m_ratio WRITE setRatio NOTIFY changed)
    Q_PROPERTY(QRectF part MEMBER m_part NOTIFY changed)
    /// The same in whole pixels.
    Q_PROPERTY(QRect pixels READ pixels NOTIFY changed)

public:
    void setPicture(const QSize &size);
    void setRatio(qreal ratio);
    QRect pixels() const;

    Q_INVOKABLE void move(qreal x, qreal y);
    Q_INVOKABLE void pull(int horizontally, int vertically, const QPointF &to);

Q_SIGNALS:
    void changed();

private:
    QSize m_picture;
    qreal m_ratio = 0;
    QRectF m_part;
};
