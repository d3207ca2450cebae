/*
 * Takes away mouse clicks that would hit something other than the person aimed at. An event filter
 * on the application sees a press first on its way to the window, where the decision is made, and
 * then on its way to the items, where the one that gets it is noted for the next click. When a
 * list announces a shift, the row under the pointer is remembered for half a second, and a press
 * in that time is compared with the row that is there by then.
 */
#include "steadypointer.h"

#include "clock.h"
#include "steadylist.h"

#include <QGuiApplication>
#include <QMouseEvent>
#include <QQuickItem>
#include <QStyleHints>

using namespace std::chrono_literals;

SteadyPointer::SteadyPointer()
{
    QCoreApplication::instance()->installEventFilter(this);
    connect(&shared<ListShifts>(), &ListShifts::coming, this, &SteadyPointer::remember);
}

/// The id of the record that a delegate there shows.
static std::optional<QString> rowAt(const QQuickItem *item, const QPointF &place)
{
    // Only a clipping item hides what lies outside its bounds, so the others are searched even
    // where they don't contain the place.
    if (!item->isVisible() || (item->clip() && !item->contains(place)))
        return {};
    // Of siblings with equal z the later ones lie on top, hence backwards.
    const QList<QQuickItem *> children = item->childItems();
    for (auto child = children.rbegin(); child != children.rend(); ++child) {
        if ((*child)->inherits("QQuickOverlay") && !(*child)->childItems().isEmpty())
            return QString(); // a dialog stands over the lists
        if (const auto row = rowAt(*child, item->mapToItem(*child, place)))
            return row;
    }
    const QVariant row = item->contains(place) ? item->property("row") : QVariant();
    const QMetaObject *type = row.metaType().metaObject();
    const int id = type ? type->indexOfProperty("id") : -1;
    return id < 0 ? std::nullopt : std::optional(type->property(id).readOnGadget(row.constData()).toString());
}

QString SteadyPointer::rowUnder() const
{
    return m_window ? rowAt(m_window->contentItem(), m_place).value_or(QString()) : QString();
}

void SteadyPointer::remember()
{
    constexpr auto timeToSee = 500ms;
    const auto now = Clock::steady();
    // Of several shifts in a row the first one counts: with shifts at 0 and 300 ms, the row of 0
    // ms stays remembered until 800 ms.
    if (now >= m_until)
        m_row = rowUnder();
    m_until = now + timeToSee;
}

bool SteadyPointer::isForAnother(const QPointF &place)
{
    const QObjectList &parts = m_window->contentItem()->children();
    const auto overlay = std::ranges::find_if(parts, [](const QObject *part) { return part->inherits("QQuickOverlay"); });
    const QQuickItem *popup =
        overlay == parts.end() ? nullptr : qobject_cast<QQuickItem *>(*overlay)->childAt(place.x(), place.y());
    const QStyleHints *hints = QGuiApplication::styleHints();
    const auto now = Clock::steady();
    const bool isSecond = now < m_pressedUntil && (place - m_pressedAt).manhattanLength() <= hints->mouseDoubleClickDistance();
    m_pressedUntil = now + std::chrono::milliseconds(hints->mouseDoubleClickInterval());
    m_pressedAt = place;
    const bool isThere = m_pressed && m_pressed->isVisible() && m_pressed->contains(m_pressed->mapFromScene(place));
    m_pressed = m_window->contentItem(); // unless an item is told of this click
    // The exchange stands first because the popup must be noted on each press, also when isSecond
    // is false.
    return (std::exchange(m_popup, popup) != popup || !isThere) && isSecond;
}

bool SteadyPointer::eventFilter(QObject *object, QEvent *event)
{
    const QEvent::Type type = event->type();
    const bool isPress = type == QEvent::MouseButtonPress || type == QEvent::MouseButtonDblClick;
    if (!isPress && type != QEvent::MouseMove && type != QEvent::MouseButtonRelease)
        return false;
    auto *window = qobject_cast<QQuickWindow *>(object);
    if (!window) {
        if (type == QEvent::MouseButtonPress) // the last that is told of it takes it
            m_pressed = qobject_cast<QQuickItem *>(object);
        return false;
    }
    const QPointF place = static_cast<QMouseEvent *>(event)->scenePosition();
    // A pointer that moves aims anew, so the remembered row no longer matters.
    if (window != m_window || place != m_place) {
        m_window = window;
        m_place = place;
        m_until = {};
    }
    if (type == QEvent::MouseButtonPress) // of a double click there are two
        m_isLate = isForAnother(place) && static_cast<QMouseEvent *>(event)->button() == Qt::LeftButton;
    if (isPress) {
        // An empty id means no row or an open dialog, and such a press passes. With "7" remembered
        // and "8" there now, it is swallowed, and so is its release, as m_swallowing holds until
        // the next press.
        const QString row = Clock::steady() < m_until ? rowUnder() : m_row;
        m_swallowing = m_isLate || (Clock::steady() < m_until && !row.isEmpty() && row != m_row);
    }
    return m_swallowing && type != QEvent::MouseMove;
}

#include "moc_steadypointer.cpp"
