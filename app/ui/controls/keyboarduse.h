#pragma once

#include "shared.h"

#include <QPointer>
#include <QQmlEngine>
#include <QQuickItem>
#include <QQuickWindow>

/// Whether the person works with the keys now, and not with the mouse: then the control that has them shows it.
class KeyboardUse : public QObject {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool active MEMBER m_active NOTIFY changed)

public:
    static KeyboardUse *create(QQmlEngine *, QJSEngine *) { return &shared<KeyboardUse>(); }
    bool eventFilter(QObject *, QEvent *event) override;

    /// Goes on from a control of the page that was disabled or removed while it had the keyboard. Qt would begin at the
    /// page's first. False when there is none.
    Q_INVOKABLE bool goOn(QQuickWindow *window, bool forward);

Q_SIGNALS:
    void changed();

private:
    friend KeyboardUse &shared<KeyboardUse>();
    KeyboardUse();

    bool m_active = false;
    QList<QPointer<QQuickItem>> m_place; ///< the page's control that had the keyboard last, and what it stands in
};
