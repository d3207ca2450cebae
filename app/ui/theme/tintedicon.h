#pragma once

#include <QColor>
#include <QQuickItem>

/// An icon by its name, drawn in one colour and sharp at its size. SvgIcon is what screens use.
class TintedIcon : public QQuickItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString name MEMBER m_name WRITE setName NOTIFY changed)
    Q_PROPERTY(QColor color MEMBER m_color NOTIFY changed)

public:
    explicit TintedIcon(QQuickItem *parent = nullptr);

    void setName(const QString &name);

Q_SIGNALS:
    void changed();

protected:
    QSGNode *updatePaintNode(QSGNode *old, UpdatePaintNodeData *) override;
    void itemChange(ItemChange change, const ItemChangeData &data) override;

private:
    QString m_name;
    QColor m_color = Qt::black;
};
