#pragma once

#include <QColor>
#include <QQuickItem>

/// The upper half of an ellipse as a fine line, from its left end on. Smooth without the memory that a layer with
/// several samples a pixel takes.
class ArcLine : public QQuickItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QColor color MEMBER m_color NOTIFY changed)
    Q_PROPERTY(qreal lineWidth MEMBER m_lineWidth NOTIFY changed)
    /// How much of it is drawn, from 0 to 1.
    Q_PROPERTY(qreal part MEMBER m_part NOTIFY changed)

public:
    explicit ArcLine(QQuickItem *parent = nullptr);

Q_SIGNALS:
    void changed();

protected:
    void geometryChange(const QRectF &now, const QRectF &before) override;
    QSGNode *updatePaintNode(QSGNode *old, UpdatePaintNodeData *) override;

private:
    QColor m_color;
    qreal m_lineWidth = 1;
    qreal m_part = 1;
};
