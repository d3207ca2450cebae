#pragma once

#include <QPointF>
#include <QQmlEngine>
#include <QSizeF>

/// The zoom and the place of a picture in its viewport: a point p of the picture is shown at `offset + p * factor`.
class ImageZoom : public QObject {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QSizeF viewport MEMBER m_viewport NOTIFY viewportChanged)
    Q_PROPERTY(qreal factor READ factor NOTIFY changed)
    Q_PROPERTY(QPointF offset READ offset NOTIFY changed)

public:
    using QObject::QObject;

    qreal factor() const { return m_factor; }
    QPointF offset() const { return m_offset; }

    /// Zooms while the point under `focus` stays where it is.
    Q_INVOKABLE void zoomAround(const QPointF &focus, qreal by);
    Q_INVOKABLE void zoom(qreal by) { zoomAround({m_viewport.width() / 2, m_viewport.height() / 2}, by); }
    /// Zooms in on a point, or back out when it is zoomed already.
    Q_INVOKABLE void toggle(const QPointF &focus);
    Q_INVOKABLE void reset();
    /// Moves the picture, but not away from the viewport's edges.
    Q_INVOKABLE void pan(const QPointF &by);

Q_SIGNALS:
    void viewportChanged();
    void changed();

private:
    void set(qreal factor, const QPointF &offset);

    QSizeF m_viewport;
    qreal m_factor = 1;
    QPointF m_offset;
};
