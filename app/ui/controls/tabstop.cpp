/*
 * Moves the keyboard among the items of its parent item, the list, so that Tab passes them as one.
 * A filter on the list's window handles the keys, while followFocus runs queued after each change
 * of focus and notes the last item and its neighbours. From these it finds where Tab returns to
 * and what follows an item that is gone. Both get the items from stops(), which walks the focus
 * chain. Separately, placeOf climbs from an item to the nearest list with a TabStop and words its
 * row there.
 */
#include "tabstop.h"

#include <QGuiApplication>
#include <QQuickWindow>

constexpr const char *ownProperty = "tabStop";

static bool isRadioButton(const QQuickItem *item)
{
    return item->inherits("QQuickRadioButton");
}

static bool isChoice(const QQuickItem *item)
{
    return isRadioButton(item) || item->inherits("QQuickTabButton");
}

// One such item makes the whole list a form in eventFilter, where the arrow keys, Home and End
// stay with the fields.
static bool isField(const QQuickItem *item)
{
    return item->flags() & QQuickItem::ItemAcceptsInputMethod || item->inherits("QQuickComboBox") ||
        item->inherits("QQuickSlider");
}

// m_enabled is read only here, so it has to be set by the time the component is complete. The
// parent has to be an item, as m_list is used without a check from here on.
void TabStop::componentComplete()
{
    if (!m_enabled)
        return;
    m_list = qobject_cast<QQuickItem *>(parent());
    m_list->setProperty(ownProperty, QVariant::fromValue(this));
    connect(m_list, &QQuickItem::windowChanged, this, &TabStop::watch);
    watch(m_list->window());
}

void TabStop::watch(QQuickWindow *window)
{
    // The old window is left first, or its keys and focus changes would still arrive here after
    // the list has moved to another one.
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
    // m_within still tells of the previous call here, so this has to come before the next line.
    const bool entered = !m_within;
    m_within = item && m_list->isAncestorOf(item);
    // m_last is null once its item is deleted, and it may also have been taken out of the list
    // while it lives on.
    const bool isGone = !entered && !(m_last && m_list->isAncestorOf(m_last));
    const bool wasWriting = isGone && m_isText; // the next letters press no button
    if (!m_within) {
        // With the keyboard on something around the list, what had it is gone.
        if (isGone && !wasWriting && !isView() && (!item || item->isAncestorOf(m_list)))
            goOnFromWhatIsGone();
        return;
    }
    const auto reason = item->property("focusReason").value<Qt::FocusReason>();
    const bool byTab = reason == Qt::TabFocusReason || reason == Qt::BacktabFocusReason;
    QQuickItem *const inner = item->activeFocusOnTab() ? nullptr : item->nextItemInFocusChain();
    // Tab into radio or tab buttons goes to the checked one, even if another had the keyboard
    // last.
    if (entered && byTab && isChoice(item)) { // the chosen one stands for all
        const QList<QQuickItem *> stops = this->stops();
        const auto chosen = std::ranges::find_if(
            stops, [](const QQuickItem *stop) { return isChoice(stop) && stop->property("checked").toBool(); });
        if (chosen != stops.end())
            m_last = *chosen;
    }
    // A row without buttons can only be read: the next one takes the keyboard.
    QQuickItem *const last = m_last && !m_last->activeFocusOnTab() ? m_last->nextItemInFocusChain() : m_last.data();
    // Focusing `last` brings another call of followFocus, but by then m_within is set and
    // `entered` false, so it doesn't go round in circles.
    if (entered && byTab && last && last != item && m_list->isAncestorOf(last) && last->isVisible() && last->isEnabled()) {
        last->forceActiveFocus(reason);
    } else if (inner && item->isAncestorOf(inner) && !wasWriting &&
        item != m_last) { // a row that can't be clicked itself, but has buttons
        inner->forceActiveFocus(Qt::OtherFocusReason);
    } else {
        m_last = item;
        m_isText = item->flags() & QQuickItem::ItemAcceptsInputMethod;
        if (isView()) {
            goOnFrom(item);
        } else {
            // Noted while the item still exists, since a deleted one can't be asked for its
            // neighbours.
            m_neighbours[0] = item->nextItemInFocusChain();
            m_neighbours[1] = item->nextItemInFocusChain(false);
        }
    }
    if (entered && byTab && isView()) { // the wheel may have taken its row out of sight
        constexpr int contain = 4; // as QML's ListView.Contain
        QMetaObject::invokeMethod(
            m_list, "positionViewAtIndex", Q_ARG(int, m_list->property("currentIndex").toInt()), Q_ARG(int, contain));
    }
}

// Tries the item behind first and then the one before. If both are gone too, the keyboard stays
// where it is.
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

// Setting currentIndex moves the keyboard to the row itself, so the item inside it that had the
// keyboard gets it back afterwards.
void TabStop::goOnFrom(QQuickItem *item)
{
    // The view takes the keyboard for its new current row. A button that loses it while it is pressed is never clicked.
    if (QGuiApplication::mouseButtons())
        return;
    const int index = viewIndexOf(item);
    if (index >= 0 && index != m_list->property("currentIndex").toInt()) {
        m_list->setProperty("currentIndex", index);
        item->forceActiveFocus(Qt::OtherFocusReason);
    }
}

// Climbs to the direct child of the view's content item, whose x and y are what indexAt expects.
// Gives -1 for an item that stands outside of the content.
int TabStop::viewIndexOf(const QQuickItem *item) const
{
    const auto *rows = m_list->property("contentItem").value<QQuickItem *>();
    while (item && item->parentItem() != rows)
        item = item->parentItem();
    int index = -1;
    if (item)
        QMetaObject::invokeMethod(m_list, "indexAt", Q_RETURN_ARG(int, index), Q_ARG(qreal, item->x()), Q_ARG(qreal, item->y()));
    return index;
}

QString TabStop::placeOf(QQuickItem *item)
{
    // Begins with the parent, so an item that has a TabStop of its own counts as part of the list
    // around it.
    for (const QQuickItem *list = item->parentItem(); list; list = list->parentItem()) {
        if (const auto *stop = list->property(ownProperty).value<TabStop *>())
            return stop->place(item);
    }
    return {};
}

// Gives the nearest flickable, which may be the item itself, or else the list. The item has to lie
// within the list, or the climb would run past the root.
const QQuickItem *TabStop::scrolledBy(const QQuickItem *item) const
{
    while (item != m_list && !item->inherits("QQuickFlickable"))
        item = item->parentItem();
    return item;
}

// Counts from zero until the last line. A view is asked for its index and count; elsewhere the
// rows are found from where the stops lie.
QString TabStop::place(QQuickItem *item) const
{
    int row = 0, count = 0;
    if (isView()) {
        if (m_list->property("verticalLayoutDirection").toString() == "BottomToTop")
            return {}; // a conversation, which nobody counts from its end
        row = viewIndexOf(item);
        count = m_list->property("count").toInt();
    } else if (const QList<QQuickItem *> stops = this->stops(); stops.contains(item)) {
        // What stands side by side is one row, unless there is nothing below it. What scrolls has rows of its own, wherever it is.
        QList<std::pair<const QQuickItem *, QList<const QQuickItem *>>> areas;
        // A new area begins whenever the flickable changes from one stop to the next.
        for (const QQuickItem *stop : stops) {
            const QQuickItem *area = scrolledBy(stop);
            if (areas.isEmpty() || areas.last().first != area)
                areas.emplaceBack(area, QList<const QQuickItem *>());
            areas.last().second.append(stop);
        }
        for (const auto &[area, within] : std::as_const(areas)) {
            QList<std::pair<double, double>> rows;
            for (const QQuickItem *stop : within) {
                const double top = stop->mapToItem(m_list, {}).y();
                rows.append({top, top + stop->height()});
            }
            // Looked up before sorting, which changes the order. It is -1 in areas without the
            // item, and these only add to the count.
            const qsizetype own = within.indexOf(item);
            const double place = own < 0 ? 0 : rows[own].first;
            std::ranges::sort(rows);
            double end = rows.first().first;
            // Sorted by their tops, stops from 0 to 40, 0 to 40 and 44 to 84 make two rows: the
            // second begins above 36 and joins the first, while 44 lies beyond 36 and opens a new
            // one. The item's row is the last one begun at or above its top, so the stop at 44 is
            // "2 de 2".
            for (const auto &[top, bottom] : std::as_const(rows)) {
                if (top > end - 4) // rings and edges may lie over the next one
                    ++count;
                if (own >= 0 && top <= place)
                    row = count - 1;
                end = std::max(end, bottom);
            }
        }
        if (isRadioButton(item)) { // a field may belong to one of them
            row = int(std::ranges::count_if(stops.first(stops.indexOf(item)), isRadioButton));
            count = int(std::ranges::count_if(stops, isRadioButton));
        } else if (count == 1) {
            // With a single row the stops themselves are counted, so the middle one of three
            // buttons side by side is "2 de 3".
            row = int(stops.indexOf(item));
            count = int(stops.size());
        }
    }
    return row >= 0 && count > 1 ? tr("%1 de %2").arg(row + 1).arg(count) : QString();
}

bool TabStop::eventFilter(QObject *, QEvent *event)
{
    // goOnFrom does nothing while a button is pressed. This makes up for it, queued so that the
    // release has reached the item first.
    if (event->type() == QEvent::MouseButtonRelease)
        QMetaObject::invokeMethod(this, &TabStop::followFocus, Qt::QueuedConnection);
    if (event->type() != QEvent::KeyPress || !m_list->isAncestorOf(m_window->activeFocusItem()))
        return false;
    // Shift is left out of these, as Backtab comes with it.
    const auto *press = static_cast<QKeyEvent *>(event);
    if (press->modifiers() & (Qt::ControlModifier | Qt::AltModifier | Qt::MetaModifier))
        return false;

    QList<QQuickItem *> stops = this->stops();
    const bool isForm = std::ranges::any_of(stops, isField);
    if (isForm && !isRadioButton(m_window->activeFocusItem()))
        return false;
    if (isForm) // where the Tab key goes from one to the next
        stops.removeIf([](const QQuickItem *stop) { return !isRadioButton(stop); });
    if (stops.isEmpty() || (isForm && (press->key() == Qt::Key_Tab || press->key() == Qt::Key_Backtab)))
        return false;
    if (press->key() == Qt::Key_Tab || press->key() == Qt::Key_Backtab) {
        const bool forward = press->key() == Qt::Key_Tab;
        // The next item is asked of the outermost stop, not of the current one, so Tab leaves the
        // list at once from wherever the keyboard is.
        QQuickItem *outside = (forward ? stops.last() : stops.first())->nextItemInFocusChain(forward);
        if (!m_list->isAncestorOf(outside))
            outside->forceActiveFocus(forward ? Qt::TabFocusReason : Qt::BacktabFocusReason);
        return true;
    }

    const bool rows = !isView(); // which moves between them by itself
    // This is -1 if the item with the keyboard is no stop itself. Right then goes to the first
    // stop, and Left ends up out of range.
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
    // There is no wrapping round: at either end the key goes on to whoever else wants it.
    if (place < 0 || place >= stops.size())
        return false;
    QQuickItem *next = stops[place];
    // Within a view, Left and Right stay among the buttons of one row.
    if (!rows && viewIndexOf(next) != viewIndexOf(m_window->activeFocusItem()))
        return false;
    next->forceActiveFocus(Qt::OtherFocusReason);
    // Calling toggle from code doesn't emit toggled or clicked, so both are emitted here as a
    // click would, for the handlers that wait for them.
    if (isRadioButton(next) && !next->property("checked").toBool() && !next->property("waiting").toBool()) {
        for (const char *step : {"toggle", "toggled", "clicked"})
            QMetaObject::invokeMethod(next, step);
    }
    return true;
}

QList<QQuickItem *> TabStop::stops() const
{
    QList<QQuickItem *> stops;
    // The focus chain is a ring, so the walk ends on leaving the list or on meeting a stop for the
    // second time.
    for (QQuickItem *item = m_list->nextItemInFocusChain(); m_list->isAncestorOf(item) && !stops.contains(item);
        item = item->nextItemInFocusChain())
        stops.append(item);
    return stops;
}

#include "moc_tabstop.cpp"
