#include "tabstop.h"

#include <QGuiApplication>
#include <QQuickWindow>

void TabStop::componentComplete()
{
    if (!m_enabled)
        return;
    m_list = qobject_cast<QQuickItem *>(parent());
    connect(m_list, &QQuickItem::windowChanged, this, &TabStop::watch);
    watch(m_list->window());
}

void TabStop::watch(QQuickWindow *window)
{
    if (m_window) {
        m_window->removeEventFilter(this);
        m_window->disconnect(this);
    }
    m_window = window;
    if (m_window) {
        m_window->installEventFilter(this);
        // Queued, since the item learns only then how it got the keyboard.
        connect(m_window, &QQuickWindow::activeFocusItemChanged, this, &TabStop::followFocus, Qt::QueuedConnection);
    }
}

void TabStop::followFocus()
{
    QQuickItem *item = m_window ? m_window->activeFocusItem() : nullptr;
    const bool entered = !m_within;
    m_within = item && m_list->isAncestorOf(item);
    if (!m_within) {
        // With the keyboard on something around the list, what had it is gone.
        if (!entered && !isView() && (!item || item->isAncestorOf(m_list)) && !(m_last && m_list->isAncestorOf(m_last)))
            goOnFromWhatIsGone();
        return;
    }
    const auto reason = item->property("focusReason").value<Qt::FocusReason>();
    const bool byTab = reason == Qt::TabFocusReason || reason == Qt::BacktabFocusReason;
    QQuickItem *const inner = item->activeFocusOnTab() ? nullptr : item->nextItemInFocusChain();
    if (entered && byTab && m_last && m_last != item && m_last->isVisible() && m_last->isEnabled()) {
        m_last->forceActiveFocus(reason);
    } else if (inner && item->isAncestorOf(inner)) { // a row that can't be clicked itself, but has buttons
        inner->forceActiveFocus(Qt::OtherFocusReason);
    } else {
        m_last = item;
        if (isView()) {
            goOnFrom(item);
        } else {
            m_neighbours[0] = item->nextItemInFocusChain();
            m_neighbours[1] = item->nextItemInFocusChain(false);
        }
    }
}

void TabStop::goOnFromWhatIsGone()
{
    for (const QPointer<QQuickItem> &neighbour : m_neighbours) {
        if (neighbour && m_list->isAncestorOf(neighbour)) {
            neighbour->forceActiveFocus(Qt::OtherFocusReason);
            return;
        }
    }
}

bool TabStop::isView() const
{
    return m_list->inherits("QQuickListView");
}

void TabStop::goOnFrom(QQuickItem *item)
{
    // The view takes the keyboard for its new current row. A button that loses it while it is pressed is never clicked.
    if (QGuiApplication::mouseButtons())
        return;
    const auto *rows = m_list->property("contentItem").value<QQuickItem *>();
    const QQuickItem *row = item;
    while (row && row->parentItem() != rows)
        row = row->parentItem();
    int index = -1;
    if (row)
        QMetaObject::invokeMethod(m_list, "indexAt", Q_RETURN_ARG(int, index), Q_ARG(qreal, row->x()), Q_ARG(qreal, row->y()));
    if (index >= 0 && index != m_list->property("currentIndex").toInt()) {
        m_list->setProperty("currentIndex", index);
        item->forceActiveFocus(Qt::OtherFocusReason);
    }
}

bool TabStop::eventFilter(QObject *, QEvent *event)
{
    if (event->type() == QEvent::MouseButtonRelease)
        QMetaObject::invokeMethod(this, &TabStop::followFocus, Qt::QueuedConnection);
    if (event->type() != QEvent::KeyPress || !m_list->isAncestorOf(m_window->activeFocusItem()))
        return false;
    const auto *press = static_cast<QKeyEvent *>(event);
    if (press->modifiers() & (Qt::ControlModifier | Qt::AltModifier | Qt::MetaModifier))
        return false;

    const QList<QQuickItem *> stops = this->stops();
    if (stops.isEmpty())
        return false;
    if (press->key() == Qt::Key_Tab || press->key() == Qt::Key_Backtab) {
        const bool forward = press->key() == Qt::Key_Tab;
        QQuickItem *outside = (forward ? stops.last() : stops.first())->nextItemInFocusChain(forward);
        if (!m_list->isAncestorOf(outside))
            outside->forceActiveFocus(forward ? Qt::TabFocusReason : Qt::BacktabFocusReason);
        return true;
    }

    const bool rows = !isView(); // which moves between them by itself
    qsizetype place = stops.indexOf(m_window->activeFocusItem());
    if (press->key() == Qt::Key_Right || (rows && press->key() == Qt::Key_Down))
        ++place;
    else if (press->key() == Qt::Key_Left || (rows && press->key() == Qt::Key_Up))
        --place;
    else if (rows && press->key() == Qt::Key_Home)
        place = 0;
    else if (rows && press->key() == Qt::Key_End)
        place = stops.size() - 1;
    else
        return false;
    if (place < 0 || place >= stops.size())
        return false;
    stops[place]->forceActiveFocus(Qt::OtherFocusReason);
    return true;
}

QList<QQuickItem *> TabStop::stops() const
{
    QList<QQuickItem *> stops;
    for (QQuickItem *item = m_list->nextItemInFocusChain(); m_list->isAncestorOf(item) && !stops.contains(item);
        item = item->nextItemInFocusChain()) {
        // A list with fields is a form, where Tab goes from one to the next.
        if (item->flags() & QQuickItem::ItemAcceptsInputMethod || item->inherits("QQuickComboBox") ||
            item->inherits("QQuickSlider"))
            return {};
        stops.append(item);
    }
    return stops;
}

#include "moc_tabstop.cpp"
