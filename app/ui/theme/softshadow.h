#pragma once

#include <QQuickItem>

/// The soft shadow of a rounded box that floats above the page. It fills the box and falls outside of it.
class SoftShadow : public QQuickItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(qreal radius MEMBER m_radius NOTIFY changed)
    Q_PROPERTY(qreal blur MEMBER m_blur NOTIFY changed)
    Q_PROPERTY(qreal drop MEMBER m_drop NOTIFY changed)
    Q_PROPERTY(qreal strength MEMBER m_strength NOTIFY changed)

public:
    explicit SoftShadow(QQuickItem *parent = nullptr);

Q_SIGNALS:
    void changed();

protected:
    QSGNode *updatePaintNode(QSGNode *old, UpdatePaintNodeData *) override;
    void geometryChange(const QRectF &now, const QRectF &before) override;

private:
    qreal m_radius = 12;
    qreal m_blur = 24;
    qreal m_drop = 8;
    qreal m_strength = 0.18;
};
