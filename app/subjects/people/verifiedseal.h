/*
 * An item that a QPainter paints in two colours, black and white until QML sets others, with one
 * signal announcing a change of either.
 */
#pragma once

#include <QQuickPaintedItem>

/// The ten-lobed seal with a check mark.
class VerifiedSeal : public QQuickPaintedItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QColor color MEMBER m_color NOTIFY changed)
    Q_PROPERTY(QColor checkColor MEMBER m_checkColor NOTIFY changed)

public:
    explicit VerifiedSeal(QQuickItem *parent = nullptr);
    void paint(QPainter *painter) override;

Q_SIGNALS:
    void changed();

private:
    QColor m_color = Qt::black;
    QColor m_checkColor = Qt::white;
};
