#include "tabstop.h"

#include <QCoreApplication>
#include <private/qaccessiblequickitem_p.h>
#include <private/qguiapplication_p.h>
#include <private/qquickitem_p.h>
#include <qpa/qplatformaccessibility.h>
#include <qpa/qplatformintegration.h>

namespace {

/// A control as screen readers see it. Qt 6.4 doesn't tell them when it can't be used, and crashes when it tells them of one
/// that is just being destroyed, as it does of the rows of a hidden list.
class ReadControl : public QAccessibleQuickItem {
public:
    explicit ReadControl(QQuickItem *control) : QAccessibleQuickItem(control)
    {
        QObject::connect(control, &QQuickItem::enabledChanged, control, [control] {
            QAccessible::State changed;
            changed.disabled = true;
            QAccessibleStateChangeEvent event(control, changed);
            QAccessible::updateAccessibility(&event);
        });
    }

    QAccessible::Role role() const override
    {
        const QQuickItem &control = *item();
        const bool isDestroyed = typeid(control) == typeid(QQuickItem);
        return isDestroyed ? QAccessible::NoRole : QAccessibleQuickItem::role();
    }
    QAccessible::State state() const override
    {
        QAccessible::State state = QAccessibleQuickItem::state();
        state.disabled = !item()->isEnabled();
        return state;
    }
    QString text(QAccessible::Text kind) const override
    {
        const QVariant note = kind == QAccessible::Description ? item()->property("spokenNote") : QVariant();
        if (!note.isValid())
            return QAccessibleQuickItem::text(kind);
        // Qt gives the placeholder in its place, also of a field that has been filled in.
        const QString placeholder = item()->property("placeholderText").toString();
        const bool isCovered = !item()->property("text").toString().isEmpty() || placeholder == text(QAccessible::Name) ||
            placeholder.startsWith(u'•'); // it looks like a password, and would sound like one
        QStringList parts{note.toString(), isCovered ? QString() : placeholder};
        parts.removeAll(QString());
        return parts.join(note.toString().endsWith('.') ? " " : ". ");
    }
    QString attributes(int, int *start, int *end) const override
    {
        *start = 0;
        *end = characterCount(); // readers say only what has some
        return {};
    }
};

/// A progress bar as screen readers see it. Qt 6.4 tells them that there is one, and not how far it is.
class ReadProgress : public QAccessibleQuickItem {
public:
    using QAccessibleQuickItem::QAccessibleQuickItem;

    QAccessible::Role role() const override { return QAccessible::ProgressBar; }
    QAccessible::State state() const override
    {
        QAccessible::State state = QAccessibleQuickItem::state();
        state.readOnly = true;
        return state;
    }
    void *interface_cast(QAccessible::InterfaceType type) override
    {
        return type == QAccessible::ValueInterface ? static_cast<QAccessibleValueInterface *>(this) : nullptr;
    }
    QVariant currentValue() const override { return item()->property("value"); }
    QVariant minimumValue() const override { return item()->property("from"); }
    QVariant maximumValue() const override { return item()->property("to"); }
};

/// A field as screen readers see it: what is drawn there. Qt 6.4 gives them a password in clear.
class ReadField : public ReadControl {
public:
    using ReadControl::ReadControl;

    QString text(QAccessible::Text kind) const override { return kind == QAccessible::Value ? shown() : ReadControl::text(kind); }
    QString text(int start, int end) const override { return shown().mid(start, end - start); }
    QString textBeforeOffset(int offset, QAccessible::TextBoundaryType type, int *start, int *end) const override
    {
        return QAccessibleTextInterface::textBeforeOffset(offset, type, start, end);
    }
    QString textAfterOffset(int offset, QAccessible::TextBoundaryType type, int *start, int *end) const override
    {
        return QAccessibleTextInterface::textAfterOffset(offset, type, start, end);
    }
    QString textAtOffset(int offset, QAccessible::TextBoundaryType type, int *start, int *end) const override
    {
        return QAccessibleTextInterface::textAtOffset(offset, type, start, end);
    }

private:
    QString shown() const { return item()->property("displayText").toString(); }
};

/// A button in a list as screen readers see it. Qt 6.4 doesn't tell them which of how many it is.
class ReadButton : public ReadControl {
public:
    using ReadControl::ReadControl;

    QString text(QAccessible::Text kind) const override
    {
        const QString text = ReadControl::text(kind);
        if (kind != QAccessible::Description)
            return text;
        const QString place = TabStop::placeOf(item());
        return text.isEmpty() || place.isEmpty() ? text + place : text + ", " + place;
    }
};

QAccessibleInterface *read(const QString &type, QObject *object)
{
    if (type == "QQuickProgressBar")
        return new ReadProgress(static_cast<QQuickItem *>(object));
    if (type == "QQuickTextField")
        return new ReadField(static_cast<QQuickItem *>(object));
    const bool isButton = type == "QQuickAbstractButton";
    if (!isButton && type != "QQuickControl" && type != "QQuickTextArea")
        return nullptr;
    auto *item = static_cast<QQuickItem *>(object);
    if (!QQuickItemPrivate::get(item)->isAccessible)
        return nullptr;
    return isButton ? new ReadButton(item) : new ReadControl(item);
}

/// Readers say how far each bar is whenever that changes. When a page opens it isn't news.
void tell(QAccessibleEvent *event)
{
    QObject *teller = event->object();
    if (event->type() == QAccessible::ValueChanged && teller && teller->inherits("QQuickProgressBar") &&
        !teller->property("hadValue").toBool()) {
        teller->setProperty("hadValue", true);
        return;
    }
    QGuiApplicationPrivate::platformIntegration()->accessibility()->notifyAccessibilityUpdate(event);
}

void install()
{
    QAccessible::installUpdateHandler(tell);
    QAccessible::installFactory(read);
}

}

Q_COREAPP_STARTUP_FUNCTION(install)
