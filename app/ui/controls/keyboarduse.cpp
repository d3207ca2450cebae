/*
 * Filters the events of the whole application to tell keys from pointer, to keep some presses from
 * buttons, and to remember in m_place the control that had the keyboard, with the items around it.
 * When that control is disabled, giveBack() returns to it once it can be used again. When it is
 * hidden or destroyed, m_gone waits and then stayClose() picks a neighbour, while a Tab goes on
 * from there through goOn(). Both rely on left(), which yields nothing once the keyboard has moved
 * elsewhere.
 */
#include "keyboarduse.h"

#include <QAccessible>
#include <QCoreApplication>
#include <QKeyEvent>

using namespace std::chrono_literals;

static bool isText(const QQuickItem *item)
{
    return item->inherits("QQuickTextInput") || item->inherits("QQuickTextEdit");
}

KeyboardUse::KeyboardUse()
{
    QCoreApplication::instance()->installEventFilter(this);
    m_gone.setSingleShot(true);
    m_gone.setInterval(300ms); // what comes in its place may take a moment
    connect(&m_gone, &QTimer::timeout, this, [this] {
        // m_place runs from the control outwards, so this is the innermost item that still exists.
        // It only serves to find the window.
        const auto around = std::ranges::find_if(m_place, [](const auto &item) { return !item.isNull(); });
        // The next letters of whoever was writing there belong into no other field, and press no button.
        if (!m_isText && (m_active || QAccessible::isActive()) && around != m_place.end() && (*around)->window())
            stayClose((*around)->window());
    });
}

/// The space bar would press a button again and again.
static bool isHeldDown(const QObject *control, const QEvent *event)
{
    if (event->type() != QEvent::KeyPress && event->type() != QEvent::KeyRelease)
        return false;
    const auto *press = static_cast<const QKeyEvent *>(event);
    // Repeated releases are held back too, since a button clicks on the release.
    return press->isAutoRepeat() && press->key() == Qt::Key_Space && control->inherits("QQuickAbstractButton");
}

bool KeyboardUse::eventFilter(QObject *object, QEvent *event)
{
    static const QList<int> silent = {Qt::Key_Shift, Qt::Key_Control, Qt::Key_Alt, Qt::Key_AltGr, Qt::Key_Meta};
    const bool isKey = event->type() == QEvent::KeyPress && !silent.contains(static_cast<QKeyEvent *>(event)->key());
    const bool isPointer = event->type() == QEvent::MouseButtonPress || event->type() == QEvent::TouchBegin;
    if ((isKey && !m_active) || (isPointer && m_active)) {
        m_active = isKey;
        Q_EMIT changed();
    }
    // Qt hands every button of the mouse to an item with a HoverHandler, and a control takes any of them for a click.
    if (event->type() == QEvent::MouseButtonPress && static_cast<QMouseEvent *>(event)->button() != Qt::LeftButton &&
        object->inherits("QQuickAbstractButton")) {
        event->ignore();
        return true;
    }
    if (isHeldBack(object, event) || isHeldDown(object, event)) {
        // Accepted, because Qt would offer an ignored event to other items.
        event->accept();
        return true;
    }
    if (event->type() == QEvent::FocusIn) {
        auto *item = qobject_cast<QQuickItem *>(object);
        QList<QPointer<QQuickItem>> place;
        for (; item && !item->inherits("QQuickOverlay"); item = item->parentItem())
            place.append(item);
        // Such as a list that has become empty behind a dialog. What is only loading waits for the keyboard.
        const bool isHidden = static_cast<QFocusEvent *>(event)->reason() == Qt::PopupFocusReason && !place.isEmpty() &&
            !place.first()->isVisible();
        // item is still set when the walk met an overlay. So the controls of a dialog don't
        // replace the place on the page, which is needed when the dialog closes.
        if (!item && !place.isEmpty() && (place.first()->activeFocusOnTab() || isHidden)) {
            m_place = place;
            m_isText = isText(place.first());
            // It is hidden already, so no visibleChanged() would start the wait.
            if (isHidden)
                m_gone.start();
            // These connections stay when another control takes the place. That is why the slots
            // look at m_place and not at the sender.
            connect(place.first(), &QQuickItem::enabledChanged, this, &KeyboardUse::giveBack, Qt::UniqueConnection);
            connect(place.first(), &QQuickItem::visibleChanged, this, &KeyboardUse::noteGone, Qt::UniqueConnection);
            connect(place.first(), &QObject::destroyed, this, &KeyboardUse::noteGone, Qt::UniqueConnection);
        }
    }
    // A key comes to the window before the item in it, so a Tab is caught here before Qt moves the
    // keyboard.
    if (auto *window = isKey ? qobject_cast<QQuickWindow *>(object) : nullptr) {
        const int key = static_cast<QKeyEvent *>(event)->key();
        return (key == Qt::Key_Tab || key == Qt::Key_Backtab) && goOn(window, key == Qt::Key_Tab);
    }
    return false;
}

bool KeyboardUse::isHeldBack(QObject *control, QEvent *event)
{
    const QEvent::Type type = event->type();
    // The release goes by its press, even if the control has stopped waiting in between.
    if (type == QEvent::MouseButtonRelease || type == QEvent::KeyRelease)
        return control == m_heldBack;
    if (type != QEvent::KeyPress && type != QEvent::MouseButtonPress && type != QEvent::MouseButtonDblClick)
        return false;
    const bool isBox = control->inherits("QQuickComboBox");
    if (!isBox && !control->inherits("QQuickAbstractButton"))
        return false;
    if (type == QEvent::KeyPress) { // any of them may choose something in a box
        const int key = static_cast<QKeyEvent *>(event)->key();
        // A waiting box lets only Tab and Backtab through; a waiting button is kept from the space
        // bar alone.
        if (isBox ? key == Qt::Key_Tab || key == Qt::Key_Backtab : key != Qt::Key_Space)
            return false;
    }
    m_heldBack = control->property("waiting").toBool() ? control : nullptr;
    return m_heldBack;
}

void KeyboardUse::giveBack()
{
    QQuickItem *item = m_place.value(0);
    // Qt leaves the keyboard to something around a control that gets disabled. If it is still
    // there, nobody else has taken it.
    const QQuickItem *now = item && item->window() ? item->window()->activeFocusItem() : nullptr;
    if (now && item->isEnabled() && now->isAncestorOf(item))
        item->forceActiveFocus(Qt::OtherFocusReason);
}

void KeyboardUse::noteGone()
{
    // A destroyed control is null here. If a hidden one comes back during the wait and is enabled,
    // left() finds nothing to do.
    if (!m_place.value(0) || !m_place.first()->isVisible())
        m_gone.start();
}

void KeyboardUse::returnToPage(QQuickWindow *window)
{
    if (!m_place.value(0) || !m_place.first()->property("busy").toBool())
        stayClose(window);
}

QQuickItem *KeyboardUse::left(const QQuickWindow *window) const
{
    const QQuickItem *now = window->activeFocusItem();
    const QQuickItem *last = m_place.value(0);
    if (!now || (last && last->isEnabled() && last->isVisible()))
        return nullptr;
    // For a button removed from a row, the row is the answer if it is visible and the keyboard is
    // now with it or with something around it.
    for (QQuickItem *item : m_place) {
        // Qt leaves the keyboard to what has been hidden.
        if (item && item->isVisible() && (now == last || now == item || now->isAncestorOf(item)))
            return item;
    }
    return nullptr;
}

bool KeyboardUse::goOn(QQuickWindow *window, bool forward)
{
    QQuickItem *around = left(window);
    if (around)
        around->nextItemInFocusChain(forward)->forceActiveFocus(forward ? Qt::TabFocusReason : Qt::BacktabFocusReason);
    // True makes eventFilter() swallow the Tab, which would otherwise move the keyboard a second
    // time.
    return around;
}

void KeyboardUse::stayClose(QQuickWindow *window)
{
    for (QQuickItem *around = left(window); around; around = around->parentItem()) {
        QQuickItem *next = around->nextItemInFocusChain();
        // The chain may lead out of this item when nothing in it takes the keyboard. Then the next
        // larger one is tried, so the closest neighbour wins.
        if (around->isAncestorOf(next)) // a text would be selected, and the next key take its place
            return next->forceActiveFocus(isText(next) ? Qt::OtherFocusReason : Qt::TabFocusReason);
    }
}

#include "moc_keyboarduse.cpp"
