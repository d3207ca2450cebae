#pragma once

#include "shared.h"

#include <QQmlEngine>

/// Whether the person works with the keys now, and not with the mouse: then the control that has them shows it.
class KeyboardUse : public QObject {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool active MEMBER m_active NOTIFY changed)

public:
    static KeyboardUse *create(QQmlEngine *, QJSEngine *) { return &shared<KeyboardUse>(); }
    bool eventFilter(QObject *, QEvent *event) override;

Q_SIGNALS:
    void changed();

private:
    friend KeyboardUse &shared<KeyboardUse>();
    KeyboardUse();

    bool m_active = false;
};
