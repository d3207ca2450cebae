#pragma once

#include "shared.h"

#include <QPointer>
#include <QQmlEngine>
#include <QQuickItem>
#include <QQuickWindow>
#include <QTimer>

/// Whether the person works with the keys now, and not with the mouse: then the control that has them shows it.
class KeyboardUse : public QObject {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool active MEMBER m_active NOTIFY changed)

public:
    static KeyboardUse *create(QQmlEngine *, QJSEngine *) { return &shared<KeyboardUse>(); }
    bool eventFilter(QObject *, QEvent *event) override;

    /// A dialog has closed. A button that is still busy with what it began gets the keyboard when that is done.
    Q_INVOKABLE void returnToPage(QQuickWindow *window);

Q_SIGNALS:
    void changed();

private:
    friend KeyboardUse &shared<KeyboardUse>();
    KeyboardUse();

    /// Goes on from a control of the page that was disabled or removed while it had the keyboard. Qt would begin at the
    /// page's first. False when there is none.
    bool goOn(QQuickWindow *window, bool forward);
    /// The same without a key: it goes to what stands closest, and not on to the next part of the window.
    void stayClose(QQuickWindow *window);
    /// The closest item around that control that is still there, when nobody has taken the keyboard since.
    QQuickItem *left(const QQuickWindow *window) const;
    /// The control that had the keyboard was disabled for a while, and nobody else has taken it.
    void giveBack();
    /// The control that had the keyboard has been hidden or removed. Unless somebody else takes it, its neighbours do:
    /// a screen reader would say nothing until the next key.
    void noteGone();

    /// What waits for something that is under way hears nothing of being pressed, up to the release.
    bool isHeldBack(QObject *control, QEvent *event);

    bool m_active = false;
    QPointer<QObject> m_heldBack;
    QTimer m_gone;
    QList<QPointer<QQuickItem>> m_place; ///< the page's control that had the keyboard last, and what it stands in
    bool m_isText = false; ///< it is written in
};
