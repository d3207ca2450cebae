#include "heldkeys.h"

#include <QCoreApplication>
#include <QKeyEvent>
#include <QWindow>

bool HeldKeys::eventFilter(QObject *object, QEvent *event)
{
    const bool isPress = event->type() == QEvent::KeyPress;
    if ((!isPress && event->type() != QEvent::KeyRelease) || !object->isWindowType())
        return false;
    const auto *key = static_cast<QKeyEvent *>(event);
    // The X server repeats a key by a release and a press of the same moment. What a program presses has no scan code.
    if (!isPress || !key->nativeScanCode() || key->isAutoRepeat() || key->key() != m_key || key->timestamp() != m_time) {
        m_key = key->key();
        m_time = isPress ? 0 : key->timestamp();
        return false;
    }
    QKeyEvent repeated(QEvent::KeyPress, key->key(), key->modifiers(), key->nativeScanCode(), key->nativeVirtualKey(),
        key->nativeModifiers(), key->text(), true, ushort(key->count()));
    repeated.setTimestamp(key->timestamp());
    QCoreApplication::sendEvent(object, &repeated);
    event->setAccepted(repeated.isAccepted());
    return true;
}

#include "moc_heldkeys.cpp"
