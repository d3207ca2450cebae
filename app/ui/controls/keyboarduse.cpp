#include "keyboarduse.h"

#include <QCoreApplication>
#include <QKeyEvent>

KeyboardUse::KeyboardUse()
{
    QCoreApplication::instance()->installEventFilter(this);
}

bool KeyboardUse::eventFilter(QObject *, QEvent *event)
{
    static const QList<int> silent = {Qt::Key_Shift, Qt::Key_Control, Qt::Key_Alt, Qt::Key_AltGr, Qt::Key_Meta};
    const bool isKey = event->type() == QEvent::KeyPress && !silent.contains(static_cast<QKeyEvent *>(event)->key());
    const bool isPointer = event->type() == QEvent::MouseButtonPress || event->type() == QEvent::TouchBegin;
    if ((isKey && !m_active) || (isPointer && m_active)) {
        m_active = isKey;
        Q_EMIT changed();
    }
    return false;
}
