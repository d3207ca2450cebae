#pragma once

#include <QObject>

/// Says of every press whether its key is only held down. Under X11 Qt 6.4 takes many of those for new ones.
class HeldKeys : public QObject {
    Q_OBJECT

public:
    using QObject::QObject;
    bool eventFilter(QObject *object, QEvent *event) override;

private:
    int m_key = 0; ///< the one let go last
    quint64 m_time = 0;
};
